// The page with what every sensor has: its identity, its radio settings, its calibration, and its measurement.
#include "common/guiwait.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

namespace {

template <class Value> using Setter = int (*)(ZervHandle*, Value, uint8_t, uint32_t);
using MillionthsGetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t, int32_t*, uint8_t, uint32_t);
using MillionthsSetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t, int32_t, uint8_t, uint32_t);
using TemperatureGetter = int (*)(ZervHandle*, int16_t*, uint16_t*, uint8_t, uint32_t);

constexpr uint32_t Timeout = 1000;

ZervSaveLocation location(const QComboBox* chooser) { return chooser->currentText() == "RAM" ? ZervRam : ZervEeprom; }

// "-1" stands for a failure until the user types it.
std::optional<int32_t> millionths(const QLineEdit* field)
{
    bool isNumber;
    const double number = field->text().replace(',', '.').toDouble(&isNumber);
    if (!isNumber || (field->text() == "-1" && !field->isModified())) return {};
    return fitting<int32_t>(std::round(number * 1e6));
}

QString textOfMillionths(int32_t value) { return QString::number(value / 1e6, 'f', 6); }

template <class Value>
int writeNumber(SensorLink& link, const char* name, Setter<Value> set, QLineEdit* field, const char* failure)
{
    const std::optional<Value> value = wholeNumber<Value>(field->text());
    if (!value) tellNoValue(link, name);
    const int result = value ? link.call(name, set, Timeout, *value) : ZervOutOfRange;
    field->setText(result == ZervSuccess ? QString::number(*value) : failure);
    return result;
}

void readTemperature(SensorLink& link, const char* name, TemperatureGetter get, QLineEdit* field)
{
    int16_t temperature;
    uint16_t count;
    const bool read = link.call(name, get, Timeout, &temperature, &count) == ZervSuccess;
    field->setText(read ? QString::number(temperature / 100.0) + " °C" : "cannot read temperature!");
}

void readRange(SensorLink& link, const char* name, MillionthsGetter get, const QComboBox* place,
               const QSpinBox* channel, QLineEdit* field)
{
    int32_t value;
    const auto number = fitting<uint8_t>(channel->value());
    if (!number) link.logFailure(name, "no such channel");
    const bool read = number && link.call(name, get, Timeout, location(place), *number, &value) == ZervSuccess;
    field->setText(read ? textOfMillionths(value) : "n.a.");
}

void writeRange(SensorLink& link, const char* name, MillionthsSetter set, const QComboBox* place,
                const QSpinBox* channel, QLineEdit* field)
{
    const auto number = fitting<uint8_t>(channel->value());
    const auto value = millionths(field);
    if (!number || !value) link.logFailure(name, "no such channel or value");
    if (number && value && link.call(name, set, Timeout, location(place), *number, *value) == ZervSuccess) {
        field->setText(textOfMillionths(*value));
    } else {
        showMessage("Setting Factor failed.");
    }
}

} // namespace

// They have one field for both locations.
void HardwareParameterDialog::addProductRows()
{
    using namespace tables;
    const Failure notSet{false, "Setting Frequency Channel failed."};
    const struct
    {
        const SensorParameter& parameter;
        QComboBox* items;
        const Failure& notWritten;
    } lists[] = {
        {parameters::ModulationBandwith, ui->comboBox_ModulationBandwith, Silent},
        {parameters::FrequencyChannelOfRampA, ui->comboBox_RampA_ChannelFrequencys, notSet},
        {parameters::FrequencyChannelOfRampB, ui->comboBox_RampB_ChannelFrequencys, notSet},
    };
    for (const auto& [parameter, items, notWritten] : lists) {
        for (int item = 0; item < items->count() - 1; ++item) // the last one stands for no value
            items->setItemData(item, item);
        addRow(parameter.name, parameter, items, items, Mark, notWritten);
    }
    for (int item = 0; item < ui->comboBox_FrequencyChannel->count() - 1; ++item)
        ui->comboBox_FrequencyChannel->setItemData(item, item + 1);
    const ParameterRow::Fields antenna = {&field(ui->comboBox_Standart_AntennaSwitch)};
    rows.emplace_back("TxAntenna", link,
                      ParameterRow::callsOf(link, SERIAL(Zerv_getTxAntenna), SERIAL(Zerv_setTxAntenna)), antenna,
                      antenna, Mark, Mark);
}

void HardwareParameterDialog::on_pushButton_Read_Standart_clicked()
{
    const SensorLink::Series series(link);
    readSerialNumber();
    readFirmwareVersion();
    on_pushButton_Standart_Read_ModulationBandwith_clicked();
    on_pushButton_Standart_Read_ProductCode_clicked();
}

void HardwareParameterDialog::on_pushButton_ResetSensor_clicked()
{
    QPushButton* button = ui->pushButton_ResetSensor;
    button->setText("waiting");
    button->repaint();
    link.check("Zerv_ResetSensor", Zerv_ResetSensor(link.handle(), link.sensorAddress()));
    for (int seconds = 5; seconds > 0; --seconds) {
        button->setText(QString("waiting (%1s)").arg(seconds));
        pause(1000);
    }
    for (ParameterRow& row : rows)
        row.forgetRam();
    if (field(ui->comboBox_FrequencyChannel).isRead()) field(ui->comboBox_FrequencyChannel).forget();
    tellOutdated(Setting::every());
    uint16_t code;
    if (link.call(SERIAL(Zerv_getProductInfo), Timeout, &code) != ZervSuccess)
        showMessage("trying to reconnet with sensor failed");
    button->setText("RESET SENSOR");
}

void HardwareParameterDialog::on_pB_WriteBufferToFlash_clicked()
{
    uint8_t status;
    if (link.call(SERIAL(Zerv_EEPROM_WriteBufferToFlash), Timeout, &status) != ZervSuccess)
        showMessage("Zerv_EEPROM_WriteBufferToFlash failed");
}

// ---- Identity ----

void HardwareParameterDialog::on_pushButton_Standart_Write_SerialNumber_clicked()
{
    const QString typed = ui->lineEdit_serialNumber->text();
    if (link.isAwaited()) {
        getSerialNumber(); // it may be another sensor by now
        ui->lineEdit_serialNumber->setText(typed);
    }
    const std::set<int64_t> before = shownSensor;
    const auto number = wholeNumber<uint32_t>(typed);
    if (number && !link.isAwaited()) shownSensor.insert(*number);
    const int result = writeNumber(link, SERIAL(Zerv_setSerialNumber), ui->lineEdit_serialNumber, "n.a.");
    if (result == ZervSuccess) {
        shownSensor = {*number};
    } else if (!isUnanswered(result)) {
        shownSensor = before;
    }
}

void HardwareParameterDialog::on_pushButton_Standart_Read_ProductCode_clicked()
{
    const QString code = readProductCode();
    ui->lineEdit_ProductCode->setText(code);
    const SensorModel& model = SensorModel::of(code.toInt());
    if (model.spi && model.ethernet) on_pushButton_ReadTargetListInterface_clicked();
}

void HardwareParameterDialog::on_pushButton_Standart_Write_ProductCodeDefault_clicked()
{
    writeNumber(link, SERIAL(Zerv_setDefaultSettingForProduct), ui->lineEdit_SetProductCode, "-1");
}

void HardwareParameterDialog::on_pushButton_Standart_Write_ProductCodeOnly_clicked()
{
    writeNumber(link, SERIAL(Zerv_setProductInfo), ui->lineEdit_SetProductCode, "-1");
}

// ---- Radio ----

void HardwareParameterDialog::on_pushButton_Standart_Write_PLLFrequency_clicked()
{
    writeNumber(link, SERIAL(Zerv_setPLLADF4158initialize), ui->lineEdit_frequency, "n.a.");
}

void HardwareParameterDialog::on_pushButton_Standart_Read_ModulationBandwith_clicked()
{
    row("ModulationBandwith").read(location(ui->comboBox_Standart_ModulationBandwith_Location));
}

void HardwareParameterDialog::on_pushButton_Standart_Write_ModulationBandwith_clicked()
{
    row("ModulationBandwith").write(location(ui->comboBox_Standart_ModulationBandwith_Location));
}

void HardwareParameterDialog::on_pushButton_Standart_Read_SamplingBandwith_clicked()
{
    int32_t bandwidth;
    const bool read = link.call(SERIAL(Zerv_getSamplingBandwith), Timeout, &bandwidth) == ZervSuccess;
    ui->lineEdit_SamplingBandwith->setText(read ? QString::number(bandwidth) : "n.a.");
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RampA_clicked()
{
    row("FrequencyChannelOfRampA").read(location(ui->comboBox_Standart_RampA_Location));
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RampA_clicked()
{
    row("FrequencyChannelOfRampA").write(location(ui->comboBox_Standart_RampA_Location));
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RampB_clicked()
{
    row("FrequencyChannelOfRampB").read(location(ui->comboBox_Standart_RampB_Location));
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RampB_clicked()
{
    row("FrequencyChannelOfRampB").write(location(ui->comboBox_Standart_RampB_Location));
}

void HardwareParameterDialog::on_pushButton_ReadFrequencyChannel_clicked()
{
    ZervFrequencyChannel channel;
    QComboBox* channels = ui->comboBox_FrequencyChannel;
    const int last = channels->count() - 1;
    const bool read = link.call(SERIAL(Zerv_getFrequencyChannel), Timeout, &channel) == ZervSuccess;
    if (read && channel <= last) {
        field(channels).show(channel);
    } else {
        channels->setCurrentIndex(last);
    }
}

void HardwareParameterDialog::on_pushButton_WriteFrequencyChannel_clicked()
{
    QComboBox* channels = ui->comboBox_FrequencyChannel;
    const std::optional<double> channel = field(channels).count();
    if (!channel) tellNoValue(link, "Zerv_setFrequencyChannel");
    if (channel &&
        link.call(SERIAL(Zerv_setFrequencyChannel), Timeout, ZervFrequencyChannel(*channel)) == ZervSuccess) {
        field(channels).show(*channel);
    } else {
        channels->setCurrentIndex(channels->count() - 1);
    }
}

// ---- Measurement and output ----

void HardwareParameterDialog::on_pushButton_Standart_Set_TargetlistOutput_clicked()
{
    const uint8_t enable = ui->checkBox_Standart_TargetlistOutput->isChecked();
    if (link.call(SERIAL(Zerv_enableTargetListOutput), Timeout, enable) != ZervSuccess)
        showMessage("enable/disable targetlist failed");
}

void HardwareParameterDialog::on_pushButton_Standart_Set_RawDataOutput_clicked()
{
    const uint8_t enable = ui->checkBox_Standart_RawDataOutput->isChecked();
    if (link.call(SERIAL(Zerv_StartRawOutput), Timeout, enable) != ZervSuccess)
        showMessage("enable / disable acquisition failed");
}

void HardwareParameterDialog::on_pushButton_Standart_Set_RawDataOutput_2_clicked()
{
    const bool sent = link.call(SERIAL(Zerv_setSendRawData), Timeout) == ZervSuccess;
    showMessage(sent ? "Raw Data send" : "Sending Raw Data failed. Stop Measurement before!");
}

void HardwareParameterDialog::on_pushButton_Standart_StartMeasurement_clicked()
{
    if (link.call(SERIAL(Zerv_StartAcquisition), Timeout) != ZervSuccess) showMessage("enable acquisition failed");
}

void HardwareParameterDialog::on_pushButton_Standart_StopMeasurement_clicked()
{
    if (link.call(SERIAL(Zerv_StopAcquisition), Timeout) != ZervSuccess) showMessage("disable acquisition failed");
}

void HardwareParameterDialog::on_pushButton_dspTemperature_read_clicked()
{
    readTemperature(link, SERIAL(Zerv_readDSPTemperature), ui->lineEdit_dspTemperature);
}

void HardwareParameterDialog::on_pushButton_ntcTemperature_read_clicked()
{
    readTemperature(link, SERIAL(Zerv_readNTCTemperature), ui->lineEdit_ntcTemperature);
}

void HardwareParameterDialog::on_pushButton_ReadTargetListInterface_clicked()
{
    ZervTargetListInterface output;
    if (link.call(SERIAL(Zerv_getTargetListInterface), Timeout, ZervEeprom, &output) != ZervSuccess) return;
    if (output == ZervTargetListOnSpi) ui->radioButtonTargetListInterfaceSPI->setChecked(true);
    if (output == ZervTargetListOnEthernet) ui->radioButtonTargetListInterfaceETH->setChecked(true);
    targetListInterfaceOutdated = false;
    setTargetListInterfaceVisible(true);
}

void HardwareParameterDialog::setTargetListInterfaceVisible(bool visible)
{
    ui->label_Standart_TargetListInterface->setVisible(visible);
    ui->radioButtonTargetListInterfaceSPI->setVisible(visible);
    ui->radioButtonTargetListInterfaceETH->setVisible(visible);
    ui->pushButton_ReadTargetListInterface->setVisible(visible);
    ui->pushButton_WriteTargetListInterface->setVisible(visible);
}

void HardwareParameterDialog::on_pushButton_WriteTargetListInterface_clicked()
{
    const ZervTargetListInterface output =
        ui->radioButtonTargetListInterfaceETH->isChecked() ? ZervTargetListOnEthernet : ZervTargetListOnSpi;
    const int started = link.whileStopped(Timeout, [&](int stopped) {
        if (stopped != ZervSuccess) showMessage("Could not stop Acquisition.");
        if (link.call(SERIAL(Zerv_setTargetListInterface), Timeout, ZervEeprom, output) == ZervSuccess)
            targetListInterfaceOutdated = false;
        else
            showMessage("Could not set TargetListInterface.");
    });
    if (started != ZervSuccess) showMessage("Could not start Acquisition.");
    pause(1000);
}

// ---- Calibration ----

void HardwareParameterDialog::on_pushButton_Standart_Read_CalibrationMatrix_clicked()
{
    const auto channel = static_cast<uint8_t>(ui->comboBox_Standart_CalibrationMatrix->currentIndex());
    const auto angle = static_cast<uint16_t>(ui->spinBox_Standart_AngleIndex->value());
    int32_t real, imaginary;
    const bool read =
        link.call(SERIAL(Zerv_getCalibrationMatrix), Timeout, channel, angle, &real, &imaginary) == ZervSuccess;
    ui->lineEdit_CalibrationMatrix_Real->setText(read ? textOfMillionths(real) : "-1");
    ui->lineEdit_CalibrationMatrix_Imag->setText(read ? textOfMillionths(imaginary) : "-1");
}

void HardwareParameterDialog::on_pushButton_Standart_Write_CalibrationMatrix_clicked()
{
    const auto channel = static_cast<uint8_t>(ui->comboBox_Standart_CalibrationMatrix->currentIndex());
    const auto angle = static_cast<uint16_t>(ui->spinBox_Standart_AngleIndex->value());
    const auto real = millionths(ui->lineEdit_CalibrationMatrix_Real);
    const auto imaginary = millionths(ui->lineEdit_CalibrationMatrix_Imag);
    if (!real || !imaginary) tellNoValue(link, "Zerv_setCalibrationMatrix");
    const bool written =
        real && imaginary &&
        link.call(SERIAL(Zerv_setCalibrationMatrix), Timeout, channel, angle, *real, *imaginary) == ZervSuccess;
    ui->lineEdit_CalibrationMatrix_Real->setText(written ? textOfMillionths(*real) : "-1");
    ui->lineEdit_CalibrationMatrix_Imag->setText(written ? textOfMillionths(*imaginary) : "-1");
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RangeFactor_clicked()
{
    readRange(link, SERIAL(Zerv_getCalibrationRangeFactor), ui->comboBox_Standart_RangeFactor_Location,
              ui->spinBox_Standart_RangeFactor_Channel, ui->lineEdit_RangeFactor);
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RangeFactor_clicked()
{
    writeRange(link, SERIAL(Zerv_setCalibrationRangeFactor), ui->comboBox_Standart_RangeFactor_Location,
               ui->spinBox_Standart_RangeFactor_Channel, ui->lineEdit_RangeFactor);
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RangeOffset_clicked()
{
    readRange(link, SERIAL(Zerv_getCalibrationRangeOffset), ui->comboBox_Standart_OffsetFactor_Location,
              ui->spinBox_Standart_OffsetFactor_Channel, ui->lineEdit_RangeOffset);
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RangeOffset_clicked()
{
    writeRange(link, SERIAL(Zerv_setCalibrationRangeOffset), ui->comboBox_Standart_OffsetFactor_Location,
               ui->spinBox_Standart_OffsetFactor_Channel, ui->lineEdit_RangeOffset);
}
