// The page with the table from which the sensor gets a target's radar cross section.
#include "common/guiwait.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

namespace {

constexpr uint16_t Entries = 321;
constexpr ZervCalibrationFrequencyChannel Channel{0};

} // namespace

void HardwareParameterDialog::readRcsTable(ZervSaveLocation location)
{
    QTextEdit* table = location == ZervRam ? ui->textEdit_rcsCalibrationAmplitudeTxRx_RAM
                                           : ui->textEdit_rcsCalibrationAmplitudeTxRx_EEPROM;
    table->clear();
    bool failed = false;
    for (uint16_t i = 0; i < Entries; ++i) {
        int16_t hundredths;
        const int result =
            link.call(SERIAL(Zerv_getRcsCalibrationAmplitudeTransmitReceive), 1000, Channel, location, i, &hundredths);
        if (result == ZervSuccess)
            table->append(QString("i=%1 amplitude:%2").arg(i).arg(hundredths / 100.0, 0, 'f', 2));
        failed = failed || result != ZervSuccess;
        if (isUnanswered(result)) break; // nobody waits for 321 time-outs
        pause(0);                        // lets the windows draw
    }
    if (failed) showMessage("Zerv_getRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!");
}

void HardwareParameterDialog::writeRcsEntry(ZervSaveLocation location)
{
    const QSpinBox* index = location == ZervRam ? ui->spinBox_rcsCalibrationAmplitudeTxRx_RAM
                                                : ui->spinBox_rcsCalibrationAmplitudeTxRx_EEPROM;
    const auto hundredths = static_cast<int16_t>(*rcsAmplitude(location).count());
    if (link.call(SERIAL(Zerv_setRcsCalibrationAmplitudeTransmitReceive), 5000, Channel, location,
                  static_cast<uint16_t>(index->value()), hundredths) != ZervSuccess)
        showMessage("Zerv_setRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!");
}

void HardwareParameterDialog::writeFilledRcsEntry(ZervSaveLocation location)
{
    if (rcsAmplitude(location).isFilled()) return writeRcsEntry(location);
    link.logFailure("Zerv_setRcsCalibrationAmplitudeTransmitReceive", "the field was not filled in");
}

SettingField& HardwareParameterDialog::rcsAmplitude(ZervSaveLocation location)
{
    return field(location == ZervRam ? ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM
                                     : ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_EEPROM,
                 100, true);
}
