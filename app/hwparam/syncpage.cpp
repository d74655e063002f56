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
    readSync(0, "FREQUENCY_CHANNEL", ui->comboBox_freqChannel);
    readSync(1, "MODE", ui->comboBox_syncMode);
    readSync(2, "GPS_PULSE_ACTIVE", ui->checkBox_GpsAvailable);
    readSync(3, "EXTERN_PULSE_ACTIVE", ui->checkBox_ExternAvailable);
}

void HardwareParameterDialog::readSync(ParameterEnum_u parameter, const char* name, QWidget* widget)
{
    uint16_t value;
    if (command(callFor("Zerv_getParameterUI16", name), Zerv_getParameterUI16, ZervRam, Sync, parameter, &value))
        field(widget).show(value);
}

void HardwareParameterDialog::on_pushButton_WriteSync_clicked()
{
    const auto write = [this](ParameterEnum_u parameter, const char* name, QComboBox* items) {
        const QString call = callFor("Zerv_setParameterUI16", name);
        const std::optional<double> value = field(items).count();
        if (!value) {
            report(call, ZervOutOfRange);
        } else if (command(call, Zerv_setParameterUI16, ZervRam, Sync, parameter, static_cast<uint16_t>(*value))) {
            field(items).show(*value);
        }
    };
    write(0, "FREQUENCY_CHANNEL", ui->comboBox_freqChannel);
    write(1, "MODE", ui->comboBox_syncMode);
}
