// Asks for a serial port: one of the list, or one whose name is typed in.
#pragma once

#include <QDialog>

class COMDialog : public QDialog
{
    Q_OBJECT

public:
    explicit COMDialog(QWidget* parent = nullptr);

    QString comPort; // once the dialog is accepted
};
