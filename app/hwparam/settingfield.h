// A field of the hardware parameter dialog that shows a setting of the sensor. It knows whether what it shows was read
// from this sensor, was entered by the user, or is neither: what stands there at first, and after a failed call.
//
// The field is a spin box, a check box, or a combo box whose items have their value as data; "n.a." has none.
#pragma once

#include <QObject>
#include <optional>

class QWidget;

class SettingField : public QObject
{
public:
    // The sensor counts so many steps in each unit that the field shows, whole ones or not.
    SettingField(QWidget* widget, double steps, bool isWhole);

    bool isFilled() const { return entered || sensorCount; }
    bool isRead() const { return sensorCount && !entered; } // or written, and not changed by the user since
    // None for a failure that is shown, for an empty field, and when no item with a value is chosen. What was read
    // comes back as it was until the user changes the field: that may show fewer decimals, or the end of its range.
    std::optional<double> count() const;

    void show(double count);
    void showFailure();   // -1 or "n.a."
    void showUnwritten(); // marks what stands there, until something else does
    void forget();        // leaves the field empty
    // The sensor may have another value by now. So it is until the field shows or gets one again.
    void setOutdated(bool outdated) { this->outdated = outdated; }
    bool isOutdated() const { return outdated; }

    QWidget* const widget;

private:
    void enter();
    void showValue(const QVariant& value);
    void setMarked(bool marked);

    enum Content
    {
        Value,
        Failure,
        Nothing
    };

    const double steps;
    const bool isWhole;
    Content content = Value; // the form's at first
    bool entered = false;    // by the user
    bool showing = false;
    std::optional<QString> ownStyle; // while it is marked
    bool outdated = false;
    std::optional<double> sensorCount;
};
