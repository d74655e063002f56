/*
 * Saves the values of a window's widgets as XML and puts them back by object name. The table Kinds
 * knows how to read, check and set each sort of widget, and both directions find their row in it
 * through kindOf(). recordWidgets() collects values, which finish() sorts and writes.
 * slotLoadFile() checks a file completely before it keeps any setting, and applyParameters() sets
 * the widgets afterwards. The settings point to the widgets, so these must still exist by then.
 */
#include "tracker_ui/widgetvalues.h"

#include "common/replacefile.h"
#include "common/timenow.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDir>
#include <QDoubleSpinBox>
#include <QFile>
#include <QGroupBox>
#include <QHash>
#include <QLabel>
#include <QLineEdit>
#include <QRadioButton>
#include <QSlider>
#include <QSpinBox>
#include <QXmlStreamReader>
#include <algorithm>
#include <cmath>
#include <limits>

namespace {

// ---- One kind of widget: its value as text, what it takes, and how it is set ----

enum class Content
{
    Text,
    Integer,
    Number
};

struct Kind
{
    // Chooses what recordWidgets() collects; loading ignores it.
    ParameterWidgets bit;
    const QMetaObject& type;
    Content content;
    QString (*value)(const QWidget& widget);
    bool (*takes)(const QWidget& widget, double number);
    void (*set)(QWidget& widget, const QString& value);
};

// An unchecked cast: the widget must already have matched the type of its Kind.
template <class Widget> const Widget& as(const QWidget& widget) { return static_cast<const Widget&>(widget); }
template <class Widget> Widget& as(QWidget& widget) { return static_cast<Widget&>(widget); }

// Fixed notation without an exponent. With no decimals there is no point either, so the text of an
// integer passes toInt() when it is loaded.
QString plain(double number, int decimals = 0) { return QString::number(number, 'f', decimals); }

// For kinds without a range. A label's words arrive here as the number 0 and must pass.
bool anything(const QWidget&, double) { return true; }

// Asked before setting, because setValue() would silently move the number to the nearest limit.
template <class Widget> bool inRange(const QWidget& widget, double number)
{
    return number >= as<Widget>(widget).minimum() && number <= as<Widget>(widget).maximum();
}

template <class Widget> Kind checkable(ParameterWidgets bit)
{
    return {bit,
            Widget::staticMetaObject,
            Content::Integer,
            [](const QWidget& widget) { return plain(as<Widget>(widget).isChecked()); },
            anything,
            [](QWidget& widget, const QString& value) {
                as<Widget>(widget).setChecked(value.toInt() != 0);
                // setChecked() doesn't emit clicked(), so handlers that wait for the user's click
                // are called this way.
                emit as<Widget>(widget).clicked(as<Widget>(widget).isChecked());
            }};
}

// For combo boxes -1 is a legal index: nothing is chosen.
const Kind Kinds[] = {
    {SpinBoxes, QSpinBox::staticMetaObject, Content::Integer,
     [](const QWidget& widget) { return plain(as<QSpinBox>(widget).value()); }, inRange<QSpinBox>,
     [](QWidget& widget, const QString& value) {
         as<QSpinBox>(widget).setValue(value.toInt());
         // setValue() doesn't emit this by itself.
         emit as<QSpinBox>(widget).editingFinished();
     }},
    {DoubleSpinBoxes, QDoubleSpinBox::staticMetaObject, Content::Number,
     [](const QWidget& widget) { return plain(as<QDoubleSpinBox>(widget).value(), 10); }, inRange<QDoubleSpinBox>,
     [](QWidget& widget, const QString& value) {
         as<QDoubleSpinBox>(widget).setValue(value.toDouble());
         emit as<QDoubleSpinBox>(widget).editingFinished();
     }},
    {ComboBoxes, QComboBox::staticMetaObject, Content::Integer,
     [](const QWidget& widget) { return plain(as<QComboBox>(widget).currentIndex()); },
     [](const QWidget& widget, double index) { return index >= -1 && index < as<QComboBox>(widget).count(); },
     [](QWidget& widget, const QString& value) { as<QComboBox>(widget).setCurrentIndex(value.toInt()); }},
    {Sliders, QSlider::staticMetaObject, Content::Integer,
     [](const QWidget& widget) { return plain(as<QSlider>(widget).value()); }, inRange<QSlider>,
     [](QWidget& widget, const QString& value) { as<QSlider>(widget).setValue(value.toInt()); }},
    checkable<QCheckBox>(CheckBoxes),
    checkable<QRadioButton>(RadioButtons),
    checkable<QGroupBox>(GroupBoxes),
    {Labels, QLabel::staticMetaObject, Content::Text, [](const QWidget& widget) { return as<QLabel>(widget).text(); },
     anything,
     [](QWidget& widget, const QString& value) {
         as<QLabel>(widget).setTextFormat(Qt::PlainText); // whoever wrote the file chose it
         as<QLabel>(widget).setText(value);
     }},
    {LineEdits, QLineEdit::staticMetaObject, Content::Text,
     [](const QWidget& widget) { return as<QLineEdit>(widget).text(); }, anything,
     [](QWidget& widget, const QString& value) {
         as<QLineEdit>(widget).setText(value);
         emit as<QLineEdit>(widget).editingFinished();
     }},
};

// The kind of a widget whose value can be kept, else null.
const Kind* kindOf(const QWidget& widget)
{
    const auto* group = qobject_cast<const QGroupBox*>(&widget);
    // That name belongs to the editor inside every spin box; its text would repeat the box's value
    // under a name they all share. A group box without a check mark has no value.
    if (widget.objectName().isEmpty() || widget.objectName() == "qt_spinbox_lineedit" ||
        (group && !group->isCheckable()))
        return nullptr;
    // cast() accepts subclasses and the first match wins, so a row for a subclass must stand
    // before that of its base.
    const auto kind = std::find_if(std::begin(Kinds), std::end(Kinds),
                                   [&](const Kind& kind) { return kind.type.cast(&widget) != nullptr; });
    return kind == std::end(Kinds) ? nullptr : kind;
}

// "12.5" is no integer, and any text will do for Text.
bool isValid(Content content, const QString& value)
{
    bool number = true;
    if (content == Content::Integer) value.toInt(&number);
    if (content == Content::Number) number = std::isfinite(value.toDouble(&number)) && number;
    return number;
}

} // namespace

// ---- Writing ----

void qRecordParams::recordWidgets(const QObject& window, int kinds)
{
    for (const QWidget* widget : window.findChildren<QWidget*>())
        if (const Kind* kind = kindOf(*widget); kind && kind->bit & kinds)
            addParameter(widget->objectName(), kind->value(*widget));
}

QString qRecordParams::finish(const QString& fileName)
{
    // Stable, so of two equal names the one recorded first stays first, and that is the one
    // slotLoadFile() takes.
    std::stable_sort(parameters.begin(), parameters.end(),
                     [](const Parameter& a, const Parameter& b) { return a.id.toUpper() < b.id.toUpper(); });
    QByteArray content;
    QXmlStreamWriter xml(&content);
    xml.setAutoFormatting(true);
    xml.writeStartDocument();
    xml.writeStartElement("Root");
    xml.writeAttribute("date", timeNow("yyyy_MM_dd_hh:mm:ss"));
    xml.writeAttribute("id", id);
    xml.writeAttribute("paramsRecordingVersion", "1.000");
    for (const Parameter& parameter : qAsConst(parameters)) {
        xml.writeEmptyElement("Parameter");
        xml.writeAttribute("paramID", parameter.id);
        xml.writeAttribute("paramValue", parameter.value);
    }
    xml.writeEndDocument();
    return replaceFile(fileName, content);
}

// ---- Reading ----

QString qPlaybackParams::slotLoadFile(const QString& fileName)
{
    // After a failure applyParameters() finds nothing to set.
    settings.clear();
    const auto failure = [&](const QString& reason) {
        return QString("Can´t load %1: %2").arg(QDir::toNativeSeparators(fileName), reason);
    };
    QFile file(fileName);
    if (!file.open(QIODevice::ReadOnly)) return failure(file.errorString());

    QXmlStreamReader xml(&file);
    const bool root = xml.readNextStartElement() && xml.name() == "Root";
    // Read while the reader still stands on the root's start tag.
    const QXmlStreamAttributes about = xml.attributes();
    // One of the three attributes is enough. A syntax error passes here, to be reported below with
    // its line.
    if (!xml.hasError() && !(root && (about.hasAttribute("date") || about.hasAttribute("id") ||
                                      about.hasAttribute("paramsRecordingVersion"))))
        return failure("it is no parameter file");
    QHash<QString, QString> values;
    // An error ends the loop, too.
    while (!xml.atEnd()) {
        if (xml.readNext() != QXmlStreamReader::StartElement || xml.name() != "Parameter") continue;
        const QString id = xml.attributes().value("paramID").toString();
        if (!values.contains(id)) values[id] = xml.attributes().value("paramValue").toString();
    }
    if (xml.hasError()) return failure(QString("line %1: %2").arg(xml.lineNumber()).arg(xml.errorString()));

    QList<Setting> found;
    for (QWidget* widget : window.findChildren<QWidget*>()) {
        const auto value = values.constFind(widget->objectName());
        const Kind* kind = kindOf(*widget);
        // Widgets that the file doesn't name keep their values, and names without a widget are
        // ignored.
        if (!kind || value == values.constEnd()) continue;
        if (!isValid(kind->content, *value))
            return failure(QString("the value \"%1\" of %2 is no number").arg(*value, widget->objectName()));
        found << Setting{widget, *value};
    }
    if (found.isEmpty()) return failure("it has no values for this window");
    // Reached when every value found has passed, so no half-read file is applied.
    settings = found;
    return {};
}

QStringList qPlaybackParams::applyParameters() const
{
    QStringList outOfRange;
    for (const Setting& setting : settings) {
        // slotLoadFile() kept widgets that had a kind. They must not lose their names, or group
        // boxes their check marks, before this call.
        const Kind& kind = *kindOf(*setting.widget);
        // With a range of 0 to 99, a value of 150 leaves the spin box as it is and reports its
        // name; the remaining settings are still applied.
        if (kind.takes(*setting.widget, setting.value.toDouble()))
            kind.set(*setting.widget, setting.value);
        else
            outOfRange << setting.widget->objectName();
    }
    return outOfRange;
}
