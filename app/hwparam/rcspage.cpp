// The page with the table from which the sensor gets a target's radar cross section.
#include "common/guiwait.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

namespace {

constexpr uint16_t Entries = 321;
constexpr ZervCalibrationFrequencyChannel Channel{0};
constexpr const char* Setter = "Zerv_setRcsCalibrationAmplitudeTransmitReceive";

} // namespace

void HardwareParameterDialog::readRcsTable(ZervSaveLocation location)
{
    QTextEdit* table = location == ZervRam ? ui->textEdit_rcsCalibrationAmplitudeTxRx_RAM
                                           : ui->textEdit_rcsCalibrationAmplitudeTxRx_EEPROM;
    table->clear();
    const SensorLink::Series series(link);
    bool failed = false;
    for (uint16_t i = 0; i < Entries && !link.isSilent(); ++i) {
        int16_t hundredths;
        const int result =
            link.call(SERIAL(Zerv_getRcsCalibrationAmplitudeTransmitReceive), 1000, Channel, location, i, &hundredths);
        if (result == ZervSuccess)
            table->append(QString("i=%1 amplitude:%2").arg(i).arg(hundredths / 100.0, 0, 'f', 2));
        failed = failed || result != ZervSuccess;
        pause(0); // lets the windows draw
    }
    if (failed) showMessage("Zerv_getRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!");
}

void HardwareParameterDialog::writeRcsEntry(ZervSaveLocation location)
{
    const QSpinBox* index = location == ZervRam ? ui->spinBox_rcsCalibrationAmplitudeTxRx_RAM
                                                : ui->spinBox_rcsCalibrationAmplitudeTxRx_EEPROM;
    const std::optional<double> hundredths = rcsAmplitude(location).count();
    if (!hundredths) return tellNoValue(link, Setter);
    if (link.call(Setter, Zerv_setRcsCalibrationAmplitudeTransmitReceive, 5000, Channel, location,
                  static_cast<uint16_t>(index->value()), static_cast<int16_t>(*hundredths)) != ZervSuccess)
        showMessage("Zerv_setRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!");
}

void HardwareParameterDialog::writeFilledRcsEntry(ZervSaveLocation location)
{
    if (rcsAmplitude(location).isFilled()) return writeRcsEntry(location);
    tellNoValue(link, Setter);
}

SettingField& HardwareParameterDialog::rcsAmplitude(ZervSaveLocation location)
{
    return field(location == ZervRam ? ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM
                                     : ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_EEPROM,
                 100, true);
}
