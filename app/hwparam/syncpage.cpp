// The page that tells how several 3659s take turns.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

namespace {

constexpr ModuleEnum_u Sync = 19;

QString callFor(const char* function, const char* parameter)
{
    return QString("%1(ZERV3659_SYNC_UI16_%2)").arg(function, parameter);
}

} // namespace

void HardwareParameterDialog::on_pushButton_ReadSync_clicked()
{
    const SensorLink::Series series(link);
    const auto read = [this](ParameterEnum_u parameter, const char* name, auto show) {
        uint16_t value;
        if (command(callFor("Zerv_getParameterUI16", name), Zerv_getParameterUI16, ZervRam, Sync, parameter, &value))
            show(value);
    };
    read(0, "FREQUENCY_CHANNEL", [this](int channel) { ui->comboBox_freqChannel->setCurrentIndex(channel - 1); });
    read(1, "MODE", [this](int mode) { ui->comboBox_syncMode->setCurrentIndex(mode); });
    read(2, "GPS_PULSE_ACTIVE", [this](int active) { ui->checkBox_GpsAvailable->setChecked(active); });
    read(3, "EXTERN_PULSE_ACTIVE", [this](int active) { ui->checkBox_ExternAvailable->setChecked(active); });
}

void HardwareParameterDialog::on_pushButton_WriteSync_clicked()
{
    const auto write = [this](ParameterEnum_u parameter, const char* name, const QComboBox* items, int first) {
        const QString call = callFor("Zerv_setParameterUI16", name);
        if (items->currentIndex() < 0) { // the sensor has a value that is not in the list
            report(call, ZervOutOfRange);
        } else {
            command(call, Zerv_setParameterUI16, ZervRam, Sync, parameter, items->currentIndex() + first);
        }
    };
    write(0, "FREQUENCY_CHANNEL", ui->comboBox_freqChannel, 1);
    write(1, "MODE", ui->comboBox_syncMode, 0);
}
