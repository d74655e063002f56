// Shows a button as disabled while the sensor does what it asked for.
#pragma once

#include <QPushButton>

class BusyButton
{
public:
    explicit BusyButton(QPushButton* button) : button(button)
    {
        button->setEnabled(false);
        button->repaint();
    }
    ~BusyButton() { button->setEnabled(true); }
    BusyButton(const BusyButton&) = delete;
    BusyButton& operator=(const BusyButton&) = delete;

private:
    QPushButton* const button;
};
