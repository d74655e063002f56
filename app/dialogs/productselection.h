// The first window of Kavalo: the user picks the sensor model, which then stays until the program ends.
#pragma once

#include <QDialog>
#include <memory>

namespace Ui {
class productselection;
}
struct SensorModel;

class productselection : public QDialog
{
    Q_OBJECT

public:
    explicit productselection(QWidget* parent = nullptr);
    ~productselection() override;

    int productCode = 0; // of the chosen model, once the dialog is accepted

private slots:
    void on_cancel_clicked() { reject(); }

private:
    void offer(const SensorModel& model);

    std::unique_ptr<Ui::productselection> ui;
};
