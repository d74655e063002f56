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
    const QSpinBox* chosen = location == ZervRam ? ui->spinBox_rcsCalibrationAmplitudeTxRx_RAM
                                                 : ui->spinBox_rcsCalibrationAmplitudeTxRx_EEPROM;
    const auto index = static_cast<uint16_t>(chosen->value());
    SettingField& amplitude = rcsAmplitude(location);
    const std::optional<double> hundredths = amplitude.count();
    if (!hundredths) return tellNoValue(link, Setter, amplitude);
    if (!succeeded(link.call(Setter, Zerv_setRcsCalibrationAmplitudeTransmitReceive, 5000, Channel, location, index,
                             static_cast<int16_t>(*hundredths)),
                   "Zerv_setRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!"))
        return;
    amplitude.show(*hundredths);
    amplitude.setReader([=, &amplitude] {
        int16_t read;
        if (link.call(SERIAL(Zerv_getRcsCalibrationAmplitudeTransmitReceive), 1000, Channel, location, index, &read) ==
            ZervSuccess)
            amplitude.show(read);
    });
}

SettingField& HardwareParameterDialog::rcsAmplitude(ZervSaveLocation location)
{
    return field(location == ZervRam ? ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM
                                     : ui->doubleSpinBox_rcsCalibrationAmplitudeTxRx_EEPROM,
                 100, true);
}
