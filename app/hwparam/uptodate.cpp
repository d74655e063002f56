// What keeps the windows right about the sensor. A write sets this in motion:
//
//  1. SensorLink tells what was written, by whichever window, also when only the answer got lost.
//  2. All that shows it is marked as outdated: here, and in other windows at signalSettingWritten. Whoever wrote it and
//     was obeyed shows it already, and takes the mark away.
//  3. As soon as the windows are idle, what is still marked is read and shown, in one go: showOutdated().
//
// So does a restart. A sensor that was silent is asked who it is as soon as it answers, and one that nobody has called
// for a while before a page is read or written; 3. follows. If it is another one, or may be, the fields here are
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
    if (Setting(Zerv_setTargetListInterface).isIn(written)) targetListInterfaceOutdated = true;
    if (Setting(Zerv_setFrequencyChannel).isIn(written)) {
        QComboBox* channels = ui->comboBox_FrequencyChannel;
        field(channels).setOutdated(field(channels).isRead());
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
    for (ParameterRow& row : rows)
        row.readOutdated();
    if (field(ui->comboBox_FrequencyChannel).isOutdated()) on_pushButton_ReadFrequencyChannel_clicked();
    if (targetListInterfaceOutdated && !ui->radioButtonTargetListInterfaceSPI->isHidden())
        on_pushButton_ReadTargetListInterface_clicked();
    emit signalShowOutdated();
    // Else the next sensor's number would pass for a new one of this sensor. After a silence it is read anyway.
    if (numberOutdated && !link.isAwaited()) getSerialNumber();
}

void HardwareParameterDialog::forgetFields()
{
    for (auto& [widget, field] : fields)
        field.forget();
}

// ---- Which sensor it is ----

// Whoever reads the number learns whether this is still the sensor that the windows show.
int64_t HardwareParameterDialog::getSerialNumber()
{
    uint32_t number;
    numberOutdated = false;
    if (link.call(SERIAL(Zerv_getSerialNumber), 1000, &number) != ZervSuccess) return -1;
    const bool isKnown = !shownSensor.empty() && !shownSensor.count(NotTold);
    if (isKnown && !shownSensor.count(number)) forgetSensor();
    QLineEdit* shownNumber = ui->lineEdit_serialNumber; // default settings may have changed it
    if (!shownSensor.count(number) && !shownNumber->isModified()) shownNumber->clear();
    shownSensor = {number};
    return number;
}

// Whoever answers after a silence or a pause may be another sensor, exchanged at the cable.
void HardwareParameterDialog::checkSensor(int unanswered)
{
    const bool wasTold = !shownSensor.count(NotTold);
    if (unanswered == 0 && !wasTold) return; // else every click would wait for a number that does not come
    const int64_t serialNumber = getSerialNumber();
    if (wasTold && link.isAwaited()) ++unanswered;
    // More than an answer that got lost, and no number to tell: only what the user has typed stays.
    if (unanswered >= 2 && !(wasTold && serialNumber > 0)) {
        for (auto& [widget, field] : fields)
            if (field.isRead()) field.forget();
        targetListInterfaceOutdated = true;
        shownSensor = {serialNumber};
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
    for (const auto& [field, text] : texts)
        field->setText(text);
    for (QTextEdit* table : ui->tab_rcs->findChildren<QTextEdit*>())
        table->clear();
    on_pushButton_errorBuffer_clearBuffer_clicked();
}
