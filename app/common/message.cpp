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

bool confirm(QWidget* window, const QString& question)
{
    return messageBox(window, QMessageBox::Question, question, "Kavalo", QMessageBox::Yes | QMessageBox::No,
                      QMessageBox::No) == QMessageBox::Yes;
}
