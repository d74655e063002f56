// Edits where an Ethernet sensor is and where it sends its data. The owner reads and writes the sensor.
#pragma once

#include <QDialog>
#include <memory>
#include <vector>
#include <zervlink.h>

class QSpinBox;
namespace Ui {
class networkSettings;
}

class networkSettings : public QDialog
{
    Q_OBJECT

public:
    networkSettings(const ZervIPConfig& sensor, const ZervIPDestination& destination, QWidget* parent);
    ~networkSettings() override;

    // As edited, once the dialog is accepted
    ZervIPConfig sensor;
    ZervIPDestination destination;

private slots:
    void on_okButton_clicked();
    void on_abortButton_clicked() { reject(); }

private:
    std::vector<std::pair<QSpinBox*, uint8_t*>> addressBytes();

    std::unique_ptr<Ui::networkSettings> ui;
};
