// A field of the hardware parameter dialog that shows a setting of the sensor. It knows whether what it shows was read
// from the sensor, was entered by the user, or is neither: what stands there at first, and after a failed call.
//
// Whoever writes a setting takes it from its field, which keeps one rule for all of them: what the user has not entered
// himself is written only after it was read from the sensor that is there now.
//
// The field is a spin box, a check box, a combo box whose items have their value as data ("n.a." has none), a line
// edit, or a radio button that is one of two.
#pragma once

#include "sensor/sensorlink.h"

#include <QObject>
#include <functional>
#include <optional>

class QWidget;

class SettingField : public QObject
{
public:
    // The sensor counts so many steps in each unit that the field shows, whole ones or not.
    SettingField(QWidget* widget, SensorLink& link, double steps, bool isWhole);

    bool isFilled() const { return state >= Entered; }
    bool isEntered() const { return state == Entered; }
    bool isRead() const { return state >= Told; } // or written, and not changed by the user since
    bool isUntouched() const { return state == NoValue; }
    // To be written. None for a failure that is shown, for a field that nobody has filled, when no item with a value is
    // chosen, and when the sensor does not tell what must be read again, which stays. What was read comes back as it
    // was until the user changes the field: that may show fewer decimals, or the end of its range.
    std::optional<double> count();
    QString text(); // likewise, in a line edit; empty for none

    void show(double count);
    void show(const QString& text);
    // In a line edit. Others show -1 or "n.a.", or nothing where they begin above -1.
    void showFailure(const QString& text = "n.a.");
    void showUnwritten(); // marks what stands there, until something else does
    void forget();        // leaves the field empty, or with its first text

    // How to read again what the field shows, from where it was read. Without it, the sensor does not tell it.
    void setReader(std::function<void()> again) { reader = std::move(again); }
    // The sensor may be another one by now: what was read is read again before it is written.
    void doubt();
    // The sensor may have another value by now: what was read is read again as soon as the windows are idle.
    void setOutdated(bool replacesEntered = false);
    bool isOutdated() const { return outdated; }
    bool readOutdated(); // false when the sensor does not answer

    QWidget* const widget;

private:
    enum State
    {
        NoValue, // the form's at first, or a failure
        Empty,
        Entered, // by the user
        Told,    // by the sensor, or written to it
        Doubtful // likewise, but perhaps it was another one
    };

    void enter();
    bool mayBeWritten();
    void readAgain();
    void showValue(const QVariant& value, State shown);
    void setMarked(bool marked);

    SensorLink& link;
    const double steps;
    const bool isWhole;
    const QString firstText; // in a line edit
    State state = NoValue;
    double sensorCount = 0; // once it is told
    bool outdated = false;
    std::function<void()> reader;
    bool showing = false;
    std::optional<QString> ownStyle; // while it is marked
};
