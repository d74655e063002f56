// Gives out colours that can be told apart, as long as there are any; after that, more or less similar ones.
#pragma once

#include <QColor>
#include <vector>

class bht_colorGenerator
{
public:
    QColor nextColor();
    void releaseColor(const QColor& color);

private:
    std::vector<QColor> used;
    size_t next = 0;
    double hue = 0;
};
