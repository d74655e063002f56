// Tells the user something, or asks him.
#pragma once

#include <QMessageBox>

// Waits for the button that he presses, in front of the window that the message speaks for. The text is shown as it is:
// a file, a sensor or a camera may have written any of it.
QMessageBox::StandardButton messageBox(QWidget* window, QMessageBox::Icon icon, const QString& text,
                                       const QString& title = "Kavalo",
                                       QMessageBox::StandardButtons buttons = QMessageBox::Ok,
                                       QMessageBox::StandardButton defaultButton = QMessageBox::NoButton);

// Leaves a message for him and goes on. It waits in the lower right corner of the window that it speaks for: beside the
// site plan, as alarms take pictures of the screen.
QMessageBox* leaveMessage(QWidget* window, const QString& text);

// Whether he says yes. No is preselected.
bool confirm(QWidget* window, const QString& question);
