// The first window of Kavalo: the user picks the sensor model, which then stays until the program ends.
#pragma once

#include <QDialog>
#include <memory>

namespace Ui {
class productselection;
}

class productselection : public QDialog
{
    Q_OBJECT

public:
    explicit productselection(QWidget* parent = nullptr);
    ~productselection() override;

    int productCode = 0; // of the chosen model, once the dialog is accepted

private slots:
    void on_cancel_clicked() { reject(); }
    void on_radio3422_clicked() { choose(3422); }
    void on_radio3436_clicked() { choose(3436); }
    void on_radio3423_clicked() { choose(3423); }
    void on_radio3437_clicked() { choose(3437); }

private:
    void choose(int model);

    std::unique_ptr<Ui::productselection> ui;
};
