#include "paramsets/parameterfile.h"

#include "common/replacefile.h"
#include "common/timenow.h"
#include "paramsets/parametertable.h"
#include "paramsets/scrambling.h"

#include <QFile>
#include <QXmlStreamReader>
#include <map>

namespace {

QString textOf(const Parameter& parameter, double value)
{
    if (parameter.type.isSwitch) return value != 0 ? "1" : "0";
    if (parameter.decimals == Parameter::AsNeeded) return exactText(static_cast<float>(value));
    return QString::number(value, 'f', parameter.decimals);
}

QString textOf(const uint16_t (&firmwareVersion)[3])
{
    const auto [number, digits, fraction] = firmwareVersion;
    return QString("%1.%2").arg(number, 4, 10, QChar('0')).arg(fraction, std::min<int>(digits, 10), 10, QChar('0'));
}

struct Element
{
    const char* name;
    const Parameter* parameter;
};

// What the file of this product may have, by its place.
std::map<int, Element> elementsOf(uint16_t product)
{
    std::map<int, Element> elements;
    for (const ParameterGroup& group : parameterTable())
        for (const Parameter& parameter : group.parameters)
            if (parameter.models & SensorModel::of(product).parameters)
                elements[parameter.place] = {group.element, &parameter};
    return elements;
}

QByteArray documentOf(uint16_t product, const sensorParameterSet_t& set)
{
    QByteArray text;
    QXmlStreamWriter xml(&text);
    xml.setAutoFormatting(true);
    xml.writeStartDocument();
    xml.writeStartElement("parameters");
    xml.writeAttribute("type", QString("Zerv-%1").arg(product));
    xml.writeAttribute("date", timeNow("yyyy_MM_dd_hh:mm:ss"));
    xml.writeAttribute("Firmwareversion", textOf(set.firmwareVersion));
    xml.writeAttribute("HWD_version", "1.013");
    xml.writeAttribute("HWD_revision", "14804");
    for (const auto& [place, element] : elementsOf(product)) {
        if (!element.parameter->isRead(set)) continue;
        xml.writeStartElement(element.name);
        xml.writeAttribute("type", element.parameter->type.name);
        xml.writeAttribute("parameter", element.parameter->name);
        xml.writeCharacters(textOf(*element.parameter, element.parameter->value(set)));
        xml.writeEndElement();
    }
    xml.writeEndDocument();
    return text;
}

const Parameter* findParameter(const QString& element, const QString& name)
{
    for (const ParameterGroup& group : parameterTable())
        for (const Parameter& parameter : group.parameters)
            if (element == group.element && name == parameter.name) return &parameter;
    return nullptr;
}

// False for what the sensor cannot take.
bool take(const Parameter& parameter, const QString& text, sensorParameterSet_t& set)
{
    const std::optional<double> number = parameter.type.number(text);
    if (!number) return false;
    parameter.setValue(set, *number);
    return !parameter.isRead(set) || !parameter.sensor.fits || parameter.sensor.fits(parameter.count(set));
}

} // namespace

std::optional<ParameterFile> readParameterFile(const QString& path, QString& reason)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly)) {
        reason = file.errorString();
        return {};
    }
    const QByteArray content = file.readAll();
    if (!isScrambledParameterText(content)) return {};

    QXmlStreamReader xml(unscrambleParameterText(content));
    if (!xml.readNextStartElement() || xml.name() != "parameters" || !xml.attributes().hasAttribute("type")) return {};
    ParameterFile result{xml.attributes().value("type").toString(), {}, {}};
    while (xml.readNextStartElement()) {
        const QString element = xml.name().toString();
        const QXmlStreamAttributes attributes = xml.attributes();
        const QString name = attributes.value("parameter").toString(), text = xml.readElementText();
        if (!attributes.hasAttribute("type") || !attributes.hasAttribute("parameter") || text.isEmpty()) return {};
        const Parameter* parameter = findParameter(element, name);
        if (parameter && !take(*parameter, text, result.set)) {
            reason = name + " has a value that is not possible.";
            return {};
        }
        if (!parameter) result.unknown += element + " " + name;
    }
    while (!xml.atEnd())
        xml.readNext();
    if (xml.hasError()) return {};
    return result;
}

QString writeParameterFile(const QString& path, uint16_t product, const sensorParameterSet_t& set)
{
    return replaceFile(path, scrambleParameterText(documentOf(product, set)));
}

QStringList missingParameters(uint16_t product, const sensorParameterSet_t& set)
{
    QStringList names;
    for (const auto& [place, element] : elementsOf(product)) {
        const Parameter& parameter = *element.parameter;
        // Of several rows for one parameter, the first has the sensor's functions.
        const bool isTold = findParameter(element.name, parameter.name)->sensor.getter;
        if (isTold && !parameter.isRead(set)) names += parameter.name;
    }
    return names;
}
