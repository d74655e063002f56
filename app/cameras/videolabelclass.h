// Shows a picture as large as it fits, and its text when there is none.
#pragma once

#include <QImage>
#include <QLabel>

class videolabelclass : public QLabel
{
public:
    explicit videolabelclass(QWidget* parent = nullptr);

    void setPicture(const QImage& newPicture);

protected:
    void paintEvent(QPaintEvent* event) override;

private:
    QImage picture;
};
