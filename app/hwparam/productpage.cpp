// The page with what every sensor has: its identity, its radio settings, its calibration, and its measurement.
#include "common/guiwait.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

namespace {

// These types have to match the library's functions. The call through the link is given only the
// values in the middle; the handle, the address and the timeout are not among them.
template <class Value> using Setter = int (*)(ZervHandle*, Value, uint8_t, uint32_t);
using MillionthsGetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t, int32_t*, uint8_t, uint32_t);
using MillionthsSetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t, int32_t, uint8_t, uint32_t);
using TemperatureGetter = int (*)(ZervHandle*, int16_t*, uint16_t*, uint8_t, uint32_t);

// Shorter than the 2000 used for whole parameter sets.
constexpr uint32_t Timeout = 1000;

// Compares the text shown in the chooser. Anything but exactly "RAM" means EEPROM, so a renamed or
// translated item would silently change where values are read and written.
ZervSaveLocation location(const QComboBox* chooser) { return chooser->currentText() == "RAM" ? ZervRam : ZervEeprom; }

// The sensor takes calibration values as whole millionths: "0,5" and "0.5" both give 500000.
// Rounding is needed because the product can lie just beside the whole number. Text that is no
// number gives nothing, and neither does a value too large for 32 bits, such as 2200, which would
// be 2200000000.
std::optional<int32_t> millionths(QString text)
{
    bool isNumber;
    const double number = text.replace(',', '.').toDouble(&isNumber);
    return isNumber ? fitting<int32_t>(std::round(number * 1e6)) : std::nullopt;
}

// The reverse of millionths(): 500000 becomes "0.500000". Six decimals show every millionth, so
// the text can be written again without changing the value.
QString textOfMillionths(int32_t value) { return QString::number(value / 1e6, 'f', 6); }

// The type of the value comes from the setter that is passed in, and with it the range that the
// typed number must fit. The result is returned so that the caller can tell a refusal from a
// missing answer.
template <class Value>
int writeNumber(SensorLink& link, const char* name, Setter<Value> set, SettingField& field, const char* failure)
{
    const std::optional<Value> value = wholeNumber<Value>(field.text());
    if (!value) tellNoValue(link, name, field);
    // Without a valid number nothing is sent, and ZervOutOfRange takes the place of the sensor's
    // answer. Success therefore implies that there is a value, on which the next line and the
    // writing of the serial number rely.
    const int result = value ? link.call(name, set, Timeout, *value) : ZervOutOfRange;
    result == ZervSuccess ? field.show(QString::number(*value)) : field.showFailure(failure);
    return result;
}

// The sensor gives hundredths of a degree: 2345 is shown as "23.45 °C". The count is required by
// the call but not shown. Both variables hold something only after success.
void readTemperature(SensorLink& link, const char* name, TemperatureGetter get, QLineEdit* field)
{
    int16_t temperature;
    uint16_t count;
    const bool read = link.call(name, get, Timeout, &temperature, &count) == ZervSuccess;
    field->setText(read ? QString::number(temperature / 100.0) + " °C" : "cannot read temperature!");
}

// A factor or an offset of the calibration, and where it is.
struct Range
{
    // SERIAL fills in a name and its function together, so each name has to stand directly before
    // its function. The names serve the messages and the log.
    const char* getter;
    MillionthsGetter get;
    const char* setter;
    MillionthsSetter set;
    ZervSaveLocation location;
    // As wide as the spin box gives it. It is narrowed only when used, so that 256 is refused
    // instead of becoming channel 0.
    int channel;
};

// Without a value, what was read before stays, unless the sensor may have another one by now.
void showMillionths(SettingField& field, const int32_t* value, const QString& failure)
{
    if (value) {
        field.show(textOfMillionths(*value));
    } else if (!field.isRead() || field.isOutdated()) {
        field.showFailure(failure);
    }
}

void readRange(SensorLink& link, const Range& range, SettingField& field)
{
    // The reader keeps its own copy of the range. A later reading thus asks for the same location
    // and channel, even if the user has chosen others since. The link and the field are only
    // referred to and must outlive it.
    field.setReader([=, &link, &field] { readRange(link, range, field); });
    int32_t value;
    const auto channel = fitting<uint8_t>(range.channel);
    if (!channel) link.logFailure(range.getter, "no such channel");
    // Without a channel the call is skipped and counts as a failed reading. The value is used only
    // after success.
    const bool read =
        channel && link.call(range.getter, range.get, Timeout, range.location, *channel, &value) == ZervSuccess;
    showMillionths(field, read ? &value : nullptr, "n.a.");
}

// An empty field is reported as having no value, while text that is no number is logged and ends
// in the message below. On success the field takes the standard form, so "0,5" becomes "0.500000".
void writeRange(SensorLink& link, const Range& range, SettingField& field)
{
    const QString text = field.text();
    if (text.isEmpty()) return tellNoValue(link, range.setter, field);
    const auto channel = fitting<uint8_t>(range.channel);
    const auto value = millionths(text);
    if (!channel || !value) link.logFailure(range.setter, "no such channel or value");
    if (channel && value &&
        link.call(range.setter, range.set, Timeout, range.location, *channel, *value) == ZervSuccess) {
        field.show(textOfMillionths(*value));
        // Only now does the field belong to this range. After a failure the earlier reader stays,
        // together with what the user typed.
        field.setReader([=, &link, &field] { readRange(link, range, field); });
    } else {
        showMessage("Setting Factor failed.");
    }
}

// Takes the location and the channel as they are chosen at this moment; later changes of the
// choosers do not reach the range.
Range rangeFactor(const Ui::HardwareParameterDialog& ui)
{
    return {SERIAL(Zerv_getCalibrationRangeFactor), SERIAL(Zerv_setCalibrationRangeFactor),
            location(ui.comboBox_Standart_RangeFactor_Location), ui.spinBox_Standart_RangeFactor_Channel->value()};
}

Range rangeOffset(const Ui::HardwareParameterDialog& ui)
{
    return {SERIAL(Zerv_getCalibrationRangeOffset), SERIAL(Zerv_setCalibrationRangeOffset),
            location(ui.comboBox_Standart_OffsetFactor_Location), ui.spinBox_Standart_OffsetFactor_Channel->value()};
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
    // The number of each item is also the value for the sensor. With five items, 0 to 3 get a
    // value and the last one none.
    for (const auto& [parameter, items, notWritten] : lists) {
        for (int item = 0; item < items->count() - 1; ++item) // the last one stands for no value
            items->setItemData(item, item);
        // The same box is passed for both locations, so a value read from one replaces what was
        // shown of the other.
        addRow(parameter.name, parameter, items, items, Mark, notWritten);
    }
    // Channels count from 1 here: with five items the first holds 1 and the fourth holds 4. That
    // is why readFrequencyChannel can compare with the index of the last item.
    for (int item = 0; item < ui->comboBox_FrequencyChannel->count() - 1; ++item)
        ui->comboBox_FrequencyChannel->setItemData(item, item + 1);
    const ParameterRow::Fields antenna = {&field(ui->comboBox_Standart_AntennaSwitch)};
    // This row is built directly from its getter and setter instead of from a SensorParameter,
    // again with one list of fields for both locations.
    rows.emplace_back("TxAntenna", link,
                      ParameterRow::callsOf(link, SERIAL(Zerv_getTxAntenna), SERIAL(Zerv_setTxAntenna)), antenna,
                      antenna, Mark, Mark);
}

void HardwareParameterDialog::on_pushButton_Read_Standart_clicked()
{
    // Lives until the end of the method and so spans all four readings. The product code comes
    // last, as it may lead to one more reading, that of the target list interface.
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
    // Draws the new text at once, since the reset below runs before the event loop gets its turn.
    button->repaint();
    // This call has no timeout to pass, so it is made directly and only its result goes through
    // the link.
    link.check("Zerv_ResetSensor", Zerv_ResetSensor(link.handle(), link.sensorAddress()));
    // Gives the sensor five seconds to start again. The pause keeps the countdown visible but
    // holds back clicks, so no other call gets in between.
    for (int seconds = 5; seconds > 0; --seconds) {
        button->setText(QString("waiting (%1s)").arg(seconds));
        pause(1000);
    }
    // A restart loses what was only in RAM, while the values read from EEPROM are still worth
    // showing.
    for (ParameterRow& row : rows)
        row.forgetRam();
    // This field belongs to none of the rows, so the loop above does not reach it.
    if (field(ui->comboBox_FrequencyChannel).isRead()) field(ui->comboBox_FrequencyChannel).forget();
    tellOutdated(Setting::every());
    uint16_t code;
    // Asked only to see whether the sensor is back; the code itself is not used.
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
    SettingField& shown = field(ui->lineEdit_serialNumber);
    // Kept because asking for the serial number may overwrite the field, and writeNumber takes its
    // number from there.
    const QString typed = shown.text();
    if (link.isAwaited()) {
        getSerialNumber(); // it may be another sensor by now
        ui->lineEdit_serialNumber->setText(typed);
    }
    const std::set<int64_t> before = shownSensor;
    const auto number = wholeNumber<uint32_t>(typed);
    // Until the answer comes, the sensor may have either number. With 7 known and 9 written the
    // set is {7, 9}: success leaves {9}, a refusal brings back {7}, and silence keeps both, so
    // that the sensor is recognised under either. While an answer is still awaited the new number
    // is not added, as it is uncertain which sensor receives it.
    if (number && !link.isAwaited()) shownSensor.insert(*number);
    const int result = writeNumber(link, SERIAL(Zerv_setSerialNumber), shown, "n.a.");
    if (result == ZervSuccess) {
        if (!shownSensor.count(*number)) { // nobody knows which one has got it
            // The fields may belong to another sensor, so they are forgotten. The number just
            // written is known and has to be shown again afterwards.
            forgetSensor();
            shown.show(QString::number(*number));
        }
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
    // Only a model with both interfaces offers a choice, so only then is the setting read and its
    // controls shown.
    if (model.spi && model.ethernet) on_pushButton_ReadTargetListInterface_clicked();
}

void HardwareParameterDialog::on_pushButton_Standart_Write_ProductCodeDefault_clicked()
{
    // Shares its field with the button for the code only; the two differ in nothing but the call.
    writeNumber(link, SERIAL(Zerv_setDefaultSettingForProduct), field(ui->lineEdit_SetProductCode), "-1");
}

void HardwareParameterDialog::on_pushButton_Standart_Write_ProductCodeOnly_clicked()
{
    writeNumber(link, SERIAL(Zerv_setProductInfo), field(ui->lineEdit_SetProductCode), "-1");
}

// ---- Radio ----

void HardwareParameterDialog::on_pushButton_Standart_Write_PLLFrequency_clicked()
{
    writeNumber(link, SERIAL(Zerv_setPLLADF4158initialize), field(ui->lineEdit_frequency), "n.a.");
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
    // Goes straight into the line edit without the bookkeeping of a setting, as nothing on this
    // page writes it.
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
    // Makes a failed reading show the item without a value. Called by itself, readFrequencyChannel
    // would keep a channel read earlier.
    field(ui->comboBox_FrequencyChannel).forget();
    readFrequencyChannel();
}

void HardwareParameterDialog::readFrequencyChannel()
{
    ZervFrequencyChannel channel;
    QComboBox* channels = ui->comboBox_FrequencyChannel;
    SettingField& shown = field(channels);
    const int last = channels->count() - 1;
    const bool read = link.call(SERIAL(Zerv_getFrequencyChannel), Timeout, &channel) == ZervSuccess;
    // With five items the last index is 4. Channel 3 is shown; channel 9 has no item and selects
    // the last one. If the call fails, a channel that was read and is not outdated stays.
    if (read && channel <= last) {
        shown.show(channel);
    } else if (read || !shown.isRead() || shown.isOutdated()) {
        channels->setCurrentIndex(last);
    }
}

void HardwareParameterDialog::on_pushButton_WriteFrequencyChannel_clicked()
{
    QComboBox* channels = ui->comboBox_FrequencyChannel;
    const std::optional<double> channel = field(channels).count();
    if (!channel) tellNoValue(link, "Zerv_setFrequencyChannel", field(channels));
    // A field that was read is left as it is. One that never was goes on to the item without a
    // value, still without a call.
    if (!channel && field(channels).isRead()) return;
    if (channel &&
        link.call(SERIAL(Zerv_setFrequencyChannel), Timeout, ZervFrequencyChannel(*channel)) == ZervSuccess) {
        field(channels).show(*channel);
    } else {
        // After a failed write the box no longer claims a channel.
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
    // On failure the controls stay as they are, so for a sensor that does not answer they do not
    // appear.
    if (link.call(SERIAL(Zerv_getTargetListInterface), Timeout, ZervEeprom, &output) != ZervSuccess) return;
    // One field stands for both buttons: 1 is Ethernet and 0 is SPI. Any other output leaves the
    // choice alone, but the controls still appear, so that one of the two can be written.
    if (output == ZervTargetListOnSpi || output == ZervTargetListOnEthernet)
        field(ui->radioButtonTargetListInterfaceETH).show(output == ZervTargetListOnEthernet);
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
    SettingField& shown = field(ui->radioButtonTargetListInterfaceETH);
    const std::optional<double> isEthernet = shown.count();
    // Checked before the stop, so that a missing choice does not interrupt the measurement.
    if (!isEthernet) return tellNoValue(link, "Zerv_setTargetListInterface", shown);
    const ZervTargetListInterface output = *isEthernet ? ZervTargetListOnEthernet : ZervTargetListOnSpi;
    // The setting is tried even when the stop fails, and each of the three steps reports its own
    // failure. The field changes only once the sensor has accepted the value.
    const int started = link.whileStopped(Timeout, [&](int stopped) {
        if (stopped != ZervSuccess) showMessage("Could not stop Acquisition.");
        if (link.call(SERIAL(Zerv_setTargetListInterface), Timeout, ZervEeprom, output) == ZervSuccess)
            shown.show(*isEthernet);
        else
            showMessage("Could not set TargetListInterface.");
    });
    if (started != ZervSuccess) showMessage("Could not start Acquisition.");
    pause(1000);
}

// ---- Calibration ----

void HardwareParameterDialog::on_pushButton_Standart_Read_CalibrationMatrix_clicked()
{
    // readMatrix skips what the user has entered. Forgetting both parts first makes this button
    // replace typed text as well.
    for (QLineEdit* part : {ui->lineEdit_CalibrationMatrix_Real, ui->lineEdit_CalibrationMatrix_Imag})
        field(part).forget();
    readMatrix(static_cast<uint8_t>(ui->comboBox_Standart_CalibrationMatrix->currentIndex()),
               static_cast<uint16_t>(ui->spinBox_Standart_AngleIndex->value()));
}

// Leaves what the user has entered.
void HardwareParameterDialog::readMatrix(uint8_t channel, uint16_t angle)
{
    int32_t real, imaginary;
    const bool read =
        link.call(SERIAL(Zerv_getCalibrationMatrix), Timeout, channel, angle, &real, &imaginary) == ZervSuccess;
    // One call delivers both parts, but each field is treated by itself: with a typed real part,
    // only the imaginary one is updated.
    for (const auto& [part, value] : {std::pair(ui->lineEdit_CalibrationMatrix_Real, &real),
                                      std::pair(ui->lineEdit_CalibrationMatrix_Imag, &imaginary)}) {
        SettingField& shown = field(part);
        if (shown.isEntered()) continue;
        showMillionths(shown, read ? value : nullptr, "-1");
        // Channel and angle are copied, so a later reading asks for the same element even if the
        // choosers have moved. As the reader fetches both parts, refreshing one field can refresh
        // the other too.
        shown.setReader([=] { readMatrix(channel, angle); });
    }
}

void HardwareParameterDialog::on_pushButton_Standart_Write_CalibrationMatrix_clicked()
{
    const auto channel = static_cast<uint8_t>(ui->comboBox_Standart_CalibrationMatrix->currentIndex());
    const auto angle = static_cast<uint16_t>(ui->spinBox_Standart_AngleIndex->value());
    SettingField &realField = field(ui->lineEdit_CalibrationMatrix_Real),
                 &imaginaryField = field(ui->lineEdit_CalibrationMatrix_Imag);
    const auto real = millionths(realField.text()), imaginary = millionths(imaginaryField.text());
    if (!real || !imaginary) {
        // If both parts are lacking, the real one is named.
        const SettingField& lacking = real ? imaginaryField : realField;
        tellNoValue(link, "Zerv_setCalibrationMatrix", lacking);
        // Both fields then stay as they are. Otherwise it goes on without a call, and both show
        // the failure.
        if (lacking.isRead()) return;
    }
    // The parts travel in one call, so an element is not sent with only one of them.
    const bool written =
        real && imaginary &&
        link.call(SERIAL(Zerv_setCalibrationMatrix), Timeout, channel, angle, *real, *imaginary) == ZervSuccess;
    for (const auto& [shown, value] : {std::pair(&realField, real), std::pair(&imaginaryField, imaginary)}) {
        // The value is looked at only after a successful write, which implies that both parts
        // exist.
        written ? shown->show(textOfMillionths(*value)) : shown->showFailure("-1");
        // Set after a failure too, since a write without an answer may still have reached the
        // sensor, and a later reading can tell.
        shown->setReader([=] { readMatrix(channel, angle); });
    }
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RangeFactor_clicked()
{
    // What was read before may belong to another channel or location. Once forgotten, it cannot
    // survive a failed reading, and the field shows "n.a." instead.
    field(ui->lineEdit_RangeFactor).forget();
    readRange(link, rangeFactor(*ui), field(ui->lineEdit_RangeFactor));
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RangeFactor_clicked()
{
    writeRange(link, rangeFactor(*ui), field(ui->lineEdit_RangeFactor));
}

void HardwareParameterDialog::on_pushButton_Standart_Read_RangeOffset_clicked()
{
    field(ui->lineEdit_RangeOffset).forget();
    readRange(link, rangeOffset(*ui), field(ui->lineEdit_RangeOffset));
}

void HardwareParameterDialog::on_pushButton_Standart_Write_RangeOffset_clicked()
{
    // Nothing is forgotten before a write: the field holds the value to be sent, and after a
    // failure it is still there for another try.
    writeRange(link, rangeOffset(*ui), field(ui->lineEdit_RangeOffset));
}
