// Shows a picture as large as it fits, and its text when there is none.
#pragma once

#include <QImage>
#include <QLabel>

class videolabelclass : public QLabel
{
public:
    explicit videolabelclass(QWidget* parent = nullptr);

    void setPicture(const QImage& newPicture);
    bool hasPicture() const { return !picture.isNull(); }

    QSize sizeHint() const override { return {320, 240}; }
    QSize minimumSizeHint() const override { return {128, 72}; }

protected:
    void paintEvent(QPaintEvent* event) override;

private:
    QImage picture;
};
