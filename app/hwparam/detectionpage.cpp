// The page for the detection of the MIMO models, and for any parameter that has a number in a module.
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

// These parameters have one field for both locations, and only the buttons for all of them.
void HardwareParameterDialog::addDetectionRows()
{
    using namespace parameters;
    const struct
    {
        // A reference, because addRow() is to get the parameter's own entry and its name, not a
        // copy of them.
        const SensorParameter& parameter;
        QWidget* field;
    } settings[] = {
        {MIMO_PARAMETER_UI16_ENABLE_RANGE_INTERPOLATION, ui->cb_detectionDopplerDirection_rangeInterpolation},
        {MIMO_PARAMETER_UI16_ENABLE_INTERFERENCE_CANCELING, ui->cb_detectionDopplerDirection_interferenceCanceling},
        {MIMO_PARAMETER_UI16_DD_MAGIC_INDEX, ui->dsb_detectionDopplerDirection_magicIndex},
        {MIMO_PARAMETER_F32_DD_MARGIN_DB, ui->dsb_detectionDopplerDirection_margin},
        {MIMO_PARAMETER_UI16_DD_MEDIAN_WINDOW_SIZE, ui->dsb_detectionDopplerDirection_median},
        {MIMO_PARAMETER_F32_NRD_MARGIN_DB, ui->dsb_detectionNulldopplerRangeDirection_margin},
        {MIMO_PARAMETER_UI16_NRD_SLIDING_WINDOW_INTERVAL, ui->dsb_detectionNulldopplerRangeDirection_slidingWindow},
        {MIMO_PARAMETER_UI16_DBF_ENABLE_CALIBRATION, ui->cb_dbf_enableCalibration},
        {MIMO_PARAMETER_UI16_DBF_CODE_OPTIMIZER, ui->dsb_dbf_codeOptimizer},
        {MIMO_PARAMETER_F32_DBF_RELATIVE_OFFSET_DB10, ui->dsb_dbf_relativOffset},
        {MIMO_PARAMETER_F32_DBF_ALPHA_VALUE_CURVEFITTING, ui->dsb_dbf_alphaCurvefittingValue},
    };
    // The same widget is given for RAM and EEPROM. field() returns one SettingField for one
    // widget, so both locations of the row share it, and whichever was read last is what it shows.
    for (const auto& [parameter, field] : settings)
        addRow(parameter.name, parameter, field, field, {false, "Could not get {name}"},
               {true, "Could not set {name}"});
}

// ---- Any parameter ----

void HardwareParameterDialog::initDirectParameterAccess()
{
    ui->label_detectionDopplerDirection_magixIndex->setEnabled(false);
    ui->dsb_detectionDopplerDirection_magicIndex->setEnabled(false);

    // setChecked() does not emit clicked(), so the slots that keep the two boxes apart do not run
    // here. Both boxes are set by hand, and the slot of the radio button is called directly to
    // enable the matching line.
    ui->cb_directParameterSetGet_RAM->setChecked(true);
    ui->cB_directParameterSetGet_EEPROM->setChecked(false);
    ui->rB_ui16value->setChecked(true);
    on_rB_ui16value_clicked();
    for (QLineEdit* field : {ui->lineEdit_modul, ui->lineEdit_parameter}) {
        // The mask takes up to four hexadecimal digits, which keeps a number within 16 bits. The
        // text has to follow the mask, as it is checked against it.
        field->setInputMask("HHHH");
        field->setText("0000");
    }
}

// The two boxes exclude each other, but a second click on the same box can clear both.
// directParameterLocation() settles that case.
void HardwareParameterDialog::on_cb_directParameterSetGet_RAM_clicked()
{
    ui->cB_directParameterSetGet_EEPROM->setChecked(false);
}

void HardwareParameterDialog::on_cB_directParameterSetGet_EEPROM_clicked()
{
    ui->cb_directParameterSetGet_RAM->setChecked(false);
}

void HardwareParameterDialog::on_rB_ui16value_clicked()
{
    ui->lineEdit_ui16value->setEnabled(true);
    ui->lineEdit_f32value->setEnabled(false);
}

void HardwareParameterDialog::on_rB_f32value_clicked()
{
    ui->lineEdit_ui16value->setEnabled(false);
    ui->lineEdit_f32value->setEnabled(true);
}

// EEPROM needs a clear choice: it is used when its box alone is checked. With both boxes checked,
// or neither, the answer is RAM.
ZervSaveLocation HardwareParameterDialog::directParameterLocation() const
{
    const bool onlyEeprom =
        ui->cB_directParameterSetGet_EEPROM->isChecked() && !ui->cb_directParameterSetGet_RAM->isChecked();
    return onlyEeprom ? ZervEeprom : ZervRam;
}

// What the user chose, once both numbers are there.
std::optional<HardwareParameterDialog::DirectParameter> HardwareParameterDialog::directParameter() const
{
    DirectParameter chosen;
    chosen.location = directParameterLocation();
    bool isNumber;
    // The base is 16, so "0011" means module 17. An emptied field is no number and ends the whole
    // request with a message, before anything is sent.
    chosen.module = ui->lineEdit_modul->text().toUInt(&isNumber, 16);
    if (!isNumber) {
        showMessage("Modul input is missing");
        return {};
    }
    chosen.number = ui->lineEdit_parameter->text().toUInt(&isNumber, 16);
    if (!isNumber) {
        showMessage("Parameter input is missing");
        return {};
    }
    chosen.isWhole = ui->rB_ui16value->isChecked();
    return chosen;
}

// Each kind of number has its own line, and so its own SettingField. Writing and reading both come
// through here, so they use the same one.
SettingField& HardwareParameterDialog::valueOf(const DirectParameter& chosen)
{
    return field(chosen.isWhole ? ui->lineEdit_ui16value : ui->lineEdit_f32value);
}

// Takes the choice and the text, sends the value in the chosen type, and then leaves the text
// standing as the field's value. Each failure returns before show(), so a value that was not
// accepted is not marked as the sensor's.
void HardwareParameterDialog::on_pB_writeDirectParameter_clicked()
{
    const auto chosen = directParameter();
    if (!chosen) return;
    const auto& [location, module, number, isWhole] = *chosen;
    SettingField& shown = valueOf(*chosen);
    const QString text = shown.text();
    // An empty text in a field that has been read differs from one where the user has typed
    // nothing yet, so it gets the message for fields without a value.
    if (text.isEmpty() && shown.isRead())
        return tellNoValue(link, isWhole ? "Zerv_setParameterUI16" : "Zerv_setParameterF32", shown);
    if (isWhole) {
        const std::optional<uint16_t> value = wholeNumber<uint16_t>(text);
        if (!value) return showMessage("uint16 Value input is missing");
        if (link.call(SERIAL(Zerv_setParameterUI16), 1000, location, module, number, *value) != ZervSuccess)
            return showMessage("Could not set this new ui16 Parameter");
    } else {
        bool isNumber;
        // toFloat() knows the point only, so "2,5" becomes "2.5" first. It also accepts texts such
        // as "inf" and "nan", which isfinite() keeps from the sensor.
        const float value = QString(text).replace(',', '.').toFloat(&isNumber);
        if (!isNumber || !std::isfinite(value)) return showMessage("float32 Value input is missing");
        if (link.call(SERIAL(Zerv_setParameterF32), 1000, location, module, number, value) != ZervSuccess)
            return showMessage("Could not set this new f32 Parameter");
    }
    shown.show(text);
    // Some parameters can only be written. The text is the user's as long as this is the same sensor.
    shown.setReader([=, &shown, sensor = shownSensor] {
        // Runs when the field is read again. If the parameter cannot be read but the sensor still
        // tells a serial number and is the one written to, the typed text comes back. The choice
        // and the set of serial numbers are copies from the time of writing, while shown is a
        // reference and has to outlive this reader.
        if (readDirectParameter(*chosen) != ZervSuccess && getSerialNumber() > 0 && shownSensor == sensor)
            shown.show(text);
    });
}

void HardwareParameterDialog::on_pB_readDirectParameter_clicked()
{
    const auto chosen = directParameter();
    if (!chosen) return;
    // Drops the old value before the question, so that a failed read cannot leave it standing as
    // if it belonged to the new numbers.
    valueOf(*chosen).forget();
    succeeded(readDirectParameter(*chosen),
              chosen->isWhole ? "Could not get this new ui16 parameter" : "Could not get this new f32 parameter");
}

// Returns the result instead of reporting it, because its callers differ: the button shows a
// message, the reader set after writing falls back to the typed text.
int HardwareParameterDialog::readDirectParameter(const DirectParameter& chosen)
{
    const auto& [location, module, number, isWhole] = chosen;
    uint16_t whole = 0;
    float value = 0;
    const int result = isWhole ? link.call(SERIAL(Zerv_getParameterUI16), 1000, location, module, number, &whole)
                               : link.call(SERIAL(Zerv_getParameterF32), 1000, location, module, number, &value);
    if (result != ZervSuccess) return result;
    const QString rounded = isWhole ? QString::number(whole) : QString::number(value, 'f', 3);
    // Three decimals are shown if they give back the same float. 0.125 becomes "0.125" and stays;
    // 0.0001 becomes "0.000", which reads back as 0, so exactText() is used instead.
    valueOf(chosen).show(isWhole || rounded.toFloat() == value ? rounded : exactText(value));
    // Set after a success only. It captures the choice by value, so a later refresh asks for this
    // parameter even if the user has typed other numbers meanwhile.
    valueOf(chosen).setReader([=] { readDirectParameter(chosen); });
    return result;
}
