// A parameter of the sensor in the hardware parameter dialog: a field for its value in the sensor's RAM, another for
// that in its EEPROM, and what the buttons behind each of them do.
#pragma once

#include "sensor/sensorparameter.h"

#include <QVariant>
#include <QWidget>
#include <optional>

// The slots of a row's four buttons, of which the first is called pushButton_<name>_RAM_read, ...
#define ROW_SLOTS(name, ...)                                                                                           \
    void on_pushButton_##name##_RAM_read_clicked() { row(#name).read(ZervRam); }                                       \
    void on_pushButton_##name##_RAM_write_clicked() { row(#name).write(ZervRam); }                                     \
    void on_pushButton_##name##_EEPROM_read_clicked() { row(#name).read(ZervEeprom); }                                 \
    void on_pushButton_##name##_EEPROM_write_clicked() { row(#name).write(ZervEeprom); }

// ... or <prefix>_Read_<name>, with another name for the EEPROM.
#define MIMO_ROW_SLOTS(prefix, name, eepromName, ...)                                                                  \
    void on_##prefix##_Read_##name##_clicked() { row(#name).read(ZervRam); }                                           \
    void on_##prefix##_Write_##name##_clicked() { row(#name).write(ZervRam); }                                         \
    void on_##prefix##_Read_##eepromName##_clicked() { row(#name).read(ZervEeprom); }                                  \
    void on_##prefix##_Write_##eepromName##_clicked() { row(#name).write(ZervEeprom); }

class ParameterRow
{
public:
    // What a failure shows: nothing, -1 in the field, or a message.
    enum Failure
    {
        Silent,
        MinusOne,
        Message
    };

    // The fields are spin boxes or check boxes.
    ParameterRow(const char* name, SensorLink& link, const SensorParameter& parameter, QWidget* ramField,
                 QWidget* eepromField, Failure readFailure, Failure writeFailure)
        : name(name), link(link), parameter(parameter), sides{Side(ramField), Side(eepromField)},
          readFailure(readFailure), writeFailure(writeFailure)
    {}

    void read(ZervSaveLocation location);
    void write(ZervSaveLocation location);
    // As write, but only when the field shows a value, not what a failed call left there.
    void writeValue(ZervSaveLocation location);

    bool isCalled(const char* wanted) const { return qstrcmp(name, wanted) == 0; }
    bool isIn(const QWidget* group) const { return group->isAncestorOf(sides[ZervRam].field); }

private:
    struct Side
    {
        explicit Side(QWidget* field) : field(field), shown(value()) {}

        QVariant value() const;
        void show(double value);
        bool isUntouched() const { return value() == shown; } // by the user

        QWidget* field;
        QVariant shown;              // by the last call, or at first
        std::optional<double> count; // what the sensor has for it
        bool failed = false;         // the last call
    };
    void showFailure(Side& side, Failure failure, const char* function);

    const char* name;
    SensorLink& link;
    const SensorParameter& parameter;
    Side sides[2]; // by location
    Failure readFailure;
    Failure writeFailure;
};

// Waits until the user has read it.
void showMessage(const QString& text);
