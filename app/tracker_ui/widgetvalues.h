// Parameter files (.ipf) keep the values of a window's widgets under the widgets' object names.
#pragma once

#include <QList>
#include <QString>
#include <QStringList>

class QObject;
class QWidget;

// Which widgets are kept; may be combined.
enum ParameterWidgets
{
    SpinBoxes = 0x001,
    DoubleSpinBoxes = 0x002,
    ComboBoxes = 0x004,
    CheckBoxes = 0x008,
    Sliders = 0x010,
    Labels = 0x020,
    RadioButtons = 0x040,
    LineEdits = 0x080,
    GroupBoxes = 0x100, // those that can be checked
    AllParameterWidgets = 0x1FF
};

class qRecordParams
{
public:
    explicit qRecordParams(const QString& id) : id(id) {}

    // Takes the values of all widgets below the window that have a name.
    void recordWidgets(const QObject& window, int kinds);
    void addParameter(const QString& paramID, const QString& paramValue)
    {
        parameters << Parameter{paramID, paramValue};
    }

    // Gives an empty text, or tells why there is no new file.
    QString finish(const QString& fileName);

private:
    struct Parameter
    {
        QString id, value;
    };

    const QString id;
    QList<Parameter> parameters;
};

class qPlaybackParams
{
public:
    explicit qPlaybackParams(const QObject& window) : window(window) {}

    // Reads the whole file. Gives an empty text, or tells what is wrong with it; there is nothing to apply then.
    QString slotLoadFile(const QString& fileName);

    // Sets the widgets; each one tells of its value as if the user had set it. Gives the names of those that do not go
    // as far as their value. They stay as they are.
    QStringList applyParameters() const;

private:
    struct Setting
    {
        QWidget* widget;
        QString value;
    };

    const QObject& window;
    QList<Setting> settings;
};
