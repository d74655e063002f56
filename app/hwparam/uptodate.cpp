// What keeps the windows right about the sensor, and the sensor free of another one's values.
//
// Whatever may have changed in the sensor is marked as outdated where it is shown, and read again in one go as soon as
// the windows are idle: what any window has written, also when only the answer got lost, and all after a new
// connection. Other windows hear of it through signalSettingWritten, and of the time to read through
// signalShowOutdated. Whoever wrote it and was obeyed shows it already, and takes the mark away.
//
// After a silence or a pause the sensor may be another one, exchanged at the cable. From then on, what was read before
// is doubtful, see settingfield.h. The sensor is asked for its number, too. With another number, the fields here are
// emptied, and all else is marked.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

void HardwareParameterDialog::noteWritten(Setting written)
{
    const bool isEvery = Setting(Zerv_setDefaultSettingForProduct).isIn(written);
    if (isEvery) written = Setting::every();
    if (Setting(Zerv_setProductInfo).isIn(written)) shownModel.reset();
    for (ParameterRow& row : rows)
        row.noteWritten(written, replacesEntered);
    // The product page shows these without a row.
    if (Setting(Zerv_setTargetListInterface).isIn(written)) field(ui->radioButtonTargetListInterfaceETH).setOutdated();
    if (Setting(Zerv_setFrequencyChannel).isIn(written)) {
        QComboBox* channels = ui->comboBox_FrequencyChannel;
        field(channels).setOutdated();
        if (!field(channels).isFilled()) channels->setCurrentIndex(channels->count() - 1); // not the form's channel
    }
    if (isEvery) {
        forgetFields();
        numberOutdated |= shownSensor.insert(NotTold).second; // it may have another one by now
    }
    tellOutdated(written);
}

void HardwareParameterDialog::tellOutdated(const Setting& written)
{
    emit signalSettingWritten(written);
    showOutdatedSoon();
}

void HardwareParameterDialog::showOutdatedSoon()
{
    if (!std::exchange(showsSoon, true))
        QMetaObject::invokeMethod(this, &HardwareParameterDialog::showOutdated, Qt::QueuedConnection);
}

void HardwareParameterDialog::showOutdated()
{
    showsSoon = false;
    const SensorLink::Series series(link, SensorLink::GoesOn);
    for (SettingField& field : fields)
        field.readOutdated();
    emit signalShowOutdated();
    // Else the next sensor's number would pass for a new one of this sensor. After a silence it is read anyway.
    if (numberOutdated && !link.isAwaited()) getSerialNumber();
}

// Texts and radio buttons stay, but are read again before they are written.
void HardwareParameterDialog::forgetFields()
{
    for (SettingField& field : fields) {
        const bool stays = qobject_cast<QLineEdit*>(field.widget) || qobject_cast<QRadioButton*>(field.widget);
        stays ? field.doubt() : field.forget();
    }
}

// ---- Which sensor it is ----

// Whoever reads the number learns whether this is still the sensor that the windows show.
int64_t HardwareParameterDialog::getSerialNumber()
{
    uint32_t number;
    const int result = link.call(SERIAL(Zerv_getSerialNumber), 1000, &number);
    lostNumbers = isUnanswered(result) ? lostNumbers + 1 : 0;
    numberOutdated = lostNumbers == 1; // it is asked once more
    if (result != ZervSuccess) return NotTold;
    const bool isKnown = !shownSensor.empty() && !shownSensor.count(NotTold);
    if (isKnown && !shownSensor.count(number)) forgetSensor();
    SettingField& shownNumber = field(ui->lineEdit_serialNumber); // default settings may have changed it
    if (!shownSensor.count(number) && shownNumber.isRead()) shownNumber.forget();
    shownSensor = {number};
    return number;
}

// Whoever answers after a silence or a pause may be another sensor, exchanged at the cable.
void HardwareParameterDialog::checkSensor(int unanswered)
{
    for (SettingField& field : fields)
        field.doubt();
    const bool isKnown = !shownSensor.count(NotTold);
    if (unanswered == 0 && (!isKnown || lostNumbers >= 2)) return; // else every click would wait for the number
    const int64_t serialNumber = getSerialNumber();
    // More than an answer that got lost, and no number to tell: only what the user has typed stays, and radio buttons
    // until they are read again.
    if (unanswered >= 2 && !(isKnown && serialNumber > 0)) {
        for (SettingField& field : fields)
            if (field.isRead()) qobject_cast<QRadioButton*>(field.widget) ? field.setOutdated() : field.forget();
        tellOutdated(Setting::every());
    }
    showOutdatedSoon();
}

// What was read from one sensor, or entered for it, is not for the next one.
void HardwareParameterDialog::forgetSensor()
{
    noteWritten(Setting::every());
    numberOutdated = false; // it has just been read
    setTargetListInterfaceVisible(false);
    for (SettingField& field : fields)
        field.forget();
    for (QTextEdit* table : ui->tab_rcs->findChildren<QTextEdit*>())
        table->clear();
    on_pushButton_errorBuffer_clearBuffer_clicked();
}
