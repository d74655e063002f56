// A parameter of the sensor in the hardware parameter dialog: a field for its value in the sensor's RAM, another for
// that in its EEPROM, and what the buttons behind each of them do.
//
// The rows of a page stand in a table of its own, for example interferencerows.h, one line each:
//
//     ROW(kind of field, name in the widgets, parameter, what a failed read shows, a failed write[, what is special])
//     MIMO_ROW(prefix of the buttons, kind of field, name in the widgets, and for the EEPROM, ...as above)
#pragma once

#include "hwparam/settingfield.h"
#include "sensor/sensorparameter.h"

#include <QWidget>
#include <deque>
#include <functional>
#include <vector>

// The slots of four buttons. The object reads and writes.
#define BUTTON_SLOTS(readRam, writeRam, readEeprom, writeEeprom, object)                                               \
    void on_##readRam##_clicked() { object.read(ZervRam); }                                                            \
    void on_##writeRam##_clicked() { object.write(ZervRam); }                                                          \
    void on_##readEeprom##_clicked() { object.read(ZervEeprom); }                                                      \
    void on_##writeEeprom##_clicked() { object.write(ZervEeprom); }

#define ROW_SLOTS(field, name, ...)                                                                                    \
    BUTTON_SLOTS(pushButton_##name##_RAM_read, pushButton_##name##_RAM_write, pushButton_##name##_EEPROM_read,         \
                 pushButton_##name##_EEPROM_write, row(#name))

#define MIMO_ROW_SLOTS(prefix, field, name, eepromName, ...)                                                           \
    BUTTON_SLOTS(prefix##_Read_##name, prefix##_Write_##name, prefix##_Read_##eepromName, prefix##_Write_##eepromName, \
                 row(#name))

// The buttons that run all rows in a group box or on a page.
#define GROUP_SLOTS(name, group)                                                                                       \
    BUTTON_SLOTS(pushButton_##name##_RAM_read, pushButton_##name##_RAM_write, pushButton_##name##_EEPROM_read,         \
                 pushButton_##name##_EEPROM_write, rowsIn(#group))

class ParameterRow
{
public:
    // What a failed call shows. In messages {function} and {name} stand for the names of the serial API's function and
    // of the row, {location} for RAM or EEPROM, and {switch} for TRUE or FALSE.
    struct Failure
    {
        bool mark = false; // -1 or "n.a." in the field
        const char* message = nullptr;
        const char* noChoiceMessage = nullptr; // when no item is chosen that has a value
        const char* eepromMessage = message;
    };

    // What only few rows have.
    struct Special
    {
        bool isReadOnly = false;
        uint32_t writeTimeout = 1000;
        uint32_t eepromReadTimeout = 1000;
        double unit = 1; // the field shows this for one unit of the parameter
    };

    // How the sensor gives the counts of a row's fields, and gets them. Both give the serial API's result.
    struct Calls
    {
        const char* getter;
        const char* setter;
        Setting setting; // that the setter writes
        std::function<int(ZervSaveLocation, double* counts)> get;
        std::function<int(ZervSaveLocation, const double* counts)> set; // empty when it is not written
    };
    static Calls callsOf(const SensorParameter& parameter, SensorLink& link, const Special& special);
    // The same for a setting that has no location.
    template <class Value>
    static Calls callsOf(SensorLink& link, const char* getter, int (*get)(ZervHandle*, Value*, uint8_t, uint32_t),
                         const char* setter, int (*set)(ZervHandle*, Value, uint8_t, uint32_t))
    {
        return {getter, setter, Setting(set),
                [=, &link](ZervSaveLocation, double* count) {
                    Value value{};
                    const int result = link.call(getter, get, 1000, &value);
                    *count = value;
                    return result;
                },
                [=, &link](ZervSaveLocation, const double* count) {
                    return link.call(setter, set, 1000, static_cast<Value>(*count));
                }};
    }
    // The same where the functions take the number of a channel, or of one of several chips. call is given a function
    // with its name before it, and its arguments between the handle and the address.
    template <class Call, class Place, class Value>
    static Calls callsOf(Call call, int number, //
                         const char* getter,
                         int (*get)(ZervHandle*, ZervSaveLocation, Place, Value*, uint8_t, uint32_t),
                         const char* setter, int (*set)(ZervHandle*, ZervSaveLocation, Place, Value, uint8_t, uint32_t))
    {
        const auto place = static_cast<Place>(number);
        return {getter, setter, Setting(set, place),
                [=](ZervSaveLocation location, double* count) {
                    Value value{};
                    const int result = call(getter, get, location, place, &value);
                    *count = value;
                    return result;
                },
                [=](ZervSaveLocation location, const double* count) {
                    return call(setter, set, location, place, static_cast<Value>(*count));
                }};
    }
    void useCalls(const Calls& other) { calls = other; }
    void addToName(const QString& ending) { name += ending; }

    using Fields = std::vector<SettingField*>;
    ParameterRow(QString name, SensorLink& link, Calls calls, Fields ramFields, Fields eepromFields,
                 const Failure& readFailure, const Failure& writeFailure);
    ParameterRow(const ParameterRow&) = delete; // its fields know where it is
    ParameterRow& operator=(const ParameterRow&) = delete;

    using Counts = std::vector<double>;
    std::optional<Counts> countsIn(ZervSaveLocation location); // to be written; none when a field has no value

    void read(ZervSaveLocation location); // a sensor that has fallen silent is not asked, nor a message shown
    void write(ZervSaveLocation location) { write(location, countsIn(location)); }
    void write(ZervSaveLocation location, const std::optional<Counts>& counts);
    // As write, but without a message: gives the row's name and the reason when it was not written. Its fields are
    // marked then, and keep what was entered.
    QString writeFilled(ZervSaveLocation location);
    // When the sensor has got another value: notes which fields show the old one. What the user has entered stays,
    // unless it is replaced.
    void noteWritten(const Setting& written, bool replacesEntered);
    void forgetRam(); // what was read from there

    bool isFilled(ZervSaveLocation location) const;
    bool isRead(ZervSaveLocation location) const; // one of its fields
    bool isUntouched(ZervSaveLocation location) const { return fields[location].front()->isUntouched(); }
    bool isCalled(const char* wanted) const { return name == QLatin1String(wanted); }
    bool hasInName(const QString& part) const { return name.contains(part); }
    bool isIn(const QWidget* group) const { return group->isAncestorOf(fields[ZervRam].front()->widget); }
    template <class Widget> bool isA() const { return qobject_cast<Widget*>(fields[ZervRam].front()->widget); }
    QString noChoiceText() const; // for the command log
    void logFailure(const char* reason) const { link.logFailure(calls.setter, reason); }

private:
    void mark(const Failure& failure, ZervSaveLocation location);
    bool isShown(ZervSaveLocation location) const;
    void show(ZervSaveLocation location, const Counts& counts);
    void setReaders(ZervSaveLocation location);
    void readAgain(ZervSaveLocation location);
    void showFailure(const Failure& failure, const char* function, ZervSaveLocation location, double count = 0);

    QString name;
    SensorLink& link;
    Calls calls;
    Fields fields[2]; // by location; some rows have the same for both
    ZervSaveLocation shown = ZervRam;
    Failure readFailure;
    Failure writeFailure;
};

// What the tables of rows name. Pages add their own.
namespace tables {

using Failure = ParameterRow::Failure;
using Special = ParameterRow::Special;

inline constexpr Failure Silent{};
inline constexpr Failure Mark{true};
inline constexpr Failure Message{false, "{function} failed. Stop Measurement before!"};

inline constexpr Special ReadOnly{true};
inline constexpr Special SlowWrite{false, 5000};

} // namespace tables

// The rows in a group box or on a page, or others that belong together, in the order of their table. A row that fails
// does not stop the others, but a sensor that falls silent does.
class ParameterRows
{
public:
    ParameterRows(SensorLink& link, std::deque<ParameterRow>& rows, std::function<bool(const ParameterRow&)> belongs)
        : link(link), rows(rows), belongs(std::move(belongs))
    {}

    void read(ZervSaveLocation location);
    // Leaves out what no field was filled with. One message tells in the end what was not written.
    void write(ZervSaveLocation location);
    // Writes them all, and first reads what nobody has read or entered yet; but nothing when a chooser is empty. Gives
    // the text for the command log then. An empty check box stands for what the sensor has, and so does what it refuses
    // to tell again.
    QString writeShown(ZervSaveLocation location);

private:
    SensorLink& link;
    std::deque<ParameterRow>& rows;
    const std::function<bool(const ParameterRow&)> belongs;
};

// Waits until the user has read it.
void showMessage(const QString& text);

// Tells the user, and the command log, why the field beside the button has no value to write.
void tellNoValue(SensorLink& link, const char* setter, const SettingField& field, const char* message = nullptr);

// True when the serial API gave a success. A failure is shown, unless the sensor was not even asked.
bool succeeded(int result, const QString& failure);
