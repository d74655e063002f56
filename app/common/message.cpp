/*
 * Builds the message boxes. messageBox blocks until a button is pressed, and confirm asks through
 * it; leaveMessage returns while its box is still open.
 */
#include "common/message.h"

#include "common/windowplace.h"

QMessageBox::StandardButton messageBox(QWidget* window, QMessageBox::Icon icon, const QString& text,
                                       const QString& title, QMessageBox::StandardButtons buttons,
                                       QMessageBox::StandardButton defaultButton)
{
    QMessageBox box(icon, title, text, buttons, ownerFor(window));
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(defaultButton);
    return static_cast<QMessageBox::StandardButton>(box.exec());
}

// The window must not be null. The box deletes itself when closed, so a kept pointer does not stay
// valid.
QMessageBox* leaveMessage(QWidget* window, const QString& text)
{
    auto* box = new QMessageBox(QMessageBox::Warning, "Kavalo", text, QMessageBox::Ok, window->window());
    box->setTextFormat(Qt::PlainText);
    box->setModal(false);
    box->setAttribute(Qt::WA_DeleteOnClose);
    box->setAttribute(Qt::WA_ShowWithoutActivating); // he may be typing
    box->show();                                     // it has its size only then
    // Puts corner on corner: a window ending at (1919, 1079) and a box of 300 x 150 give (1620,
    // 930).
    moveInside(*box, window->window()->geometry().bottomRight() - box->rect().bottomRight());
    return box;
}

bool confirm(QWidget* window, const QString& question)
{
    return messageBox(window, QMessageBox::Question, question, "Kavalo", QMessageBox::Yes | QMessageBox::No,
                      QMessageBox::No) == QMessageBox::Yes;
}
