// Asks how a sensor with more than one source of target lists is to be reached.
#pragma once

#include "common/interfacemode.h"

#include <QDialog>
#include <memory>

namespace Ui {
class connectiondialog_3436;
}

class connectiondialog_3436 : public QDialog
{
    Q_OBJECT

public:
    explicit connectiondialog_3436(QWidget* parent = nullptr);
    ~connectiondialog_3436() override;

    void hideUart(); // for models that have Ethernet and SPI alone

    InterfaceMode interfaceMode() const;
    QString comPort() const; // for UART

private slots:
    void on_pushButtonOk_clicked() { accept(); }
    void on_pushButtonCancel_clicked() { reject(); }

private:
    std::unique_ptr<Ui::connectiondialog_3436> ui;
};
