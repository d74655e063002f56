/*
 * Writes a site plan as XML and reads it back. forEachSetting() is the one list of keys and fields
 * for both directions, and the overloads of asText() and read() choose the format by the type of
 * the field. Reading gathers the attributes in a hash, fills a copy of the plan and assigns it at
 * the very end, so a file refused midway leaves the caller's plan untouched. Scale and zones come
 * after the plain settings, because the scale is checked against the reference marks and the zones
 * have keys with numbers in them.
 */
#include "siteplan/configurationfile.h"

#include "common/timenow.h"
#include "siteplan/picture.h"

#include <QBuffer>
#include <QHash>
#include <QRegularExpression>
#include <QXmlStreamReader>
#include <QXmlStreamWriter>
#include <cmath>

namespace {

const char PictureKey[] = "BackgroundImage";
const char ScaleKey[] = "MeterPerPixel";

// Each number and flag with its key, in the order of the file.
template <typename Plan, typename Visit> void forEachSetting(Plan& plan, Visit visit)
{
    // The type of plan is deduced, const when writing and not when reading, so one list serves
    // both. A key changed here no longer finds its value in files already saved, and the field
    // then silently keeps what it had.
    visit("Background_PosX", plan.backgroundPos.x);
    visit("Background_PosY", plan.backgroundPos.y);
    visit("BackgroundImageRotation", plan.backgroundRotation);
    visit("Zoomfaktor", plan.zoomFactor);
    visit("ReferenceLength", plan.referenceLength);
    visit(ScaleKey, plan.meterPerPixel);
    visit("MeterReference0_X", plan.referencePoints[0].x);
    visit("MeterReference0_Y", plan.referencePoints[0].y);
    visit("MeterReference1_X", plan.referencePoints[1].x);
    visit("MeterReference1_Y", plan.referencePoints[1].y);
    visit("Radarsensor_Position_X", plan.sensorPos.x);
    visit("Radarsensor_Position_Y", plan.sensorPos.y);
    visit("Radarsensor_AzimuthAngle", plan.azimuthAngle);
    visit("Radarsensor_ElevationAngle", plan.elevationAngle);
    visit("Radarsensor_InstallationHeight", plan.installationHeight);
    visit("Radarsensor_CircleLine1", plan.circleLine1);
    visit("Radarsensor_CircleLine2", plan.circleLine2);
    visit("PlotPreferences_ShowRadar", plan.showSensor);
    visit("PlotPreferences_ShowReference", plan.showReference);
    visit("PlotPreferences_HideSensorBeam", plan.hideSensorBeam);
    visit("PlotPreferences_PointSizeFaktor", plan.pointSizeFactor);
    visit("PlotPreferences_TrackSizeFaktor", plan.trackSizeFactor);
    visit("PlotPreferences_HideStatic", plan.hideStatic);
    visit("PlotPreferences_HideMoving", plan.hideMoving);
    visit("PlotPreferences_HideTargets", plan.hideTargets);
    visit("PlotPreferences_HideTracks", plan.hideTracks);
    visit("PlotPreferences_HideClass", plan.hideClass);
    visit("PlotPreferences_HideTargetsXY", plan.hideTargetsXY);
    visit("PlotPreferences_HoldTracks", plan.holdTracks);
    visit("PlotPreferences_DistanceYMin", plan.distanceYMin);
    visit("PlotPreferences_DistanceYMax", plan.distanceYMax);
    visit("PlotPreferences_DistanceXMin", plan.distanceXMin);
    visit("PlotPreferences_DistanceXMax", plan.distanceXMax);
    visit("PlotPreferences_StaticMin", plan.staticMin);
    visit("PlotPreferences_StaticMax", plan.staticMax);
    visit("PlotPreferences_RCSMin", plan.rcsMin);
    visit("PlotPreferences_RCSMax", plan.rcsMax);
}

// A float is promoted to double and so picks this overload. An integer field would fit double and
// bool equally well and not compile, so one added to forEachSetting() needs an overload of its
// own.
QString asText(double value) { return QString::number(value, 'f', 2); }
QString asText(bool value) { return value ? "1" : "0"; }

template <typename Number> void read(const QString& text, Number& value)
{
    constexpr double Most = 1e6; // beyond any site, and still pixels that can be counted
    bool valid;
    const double number = text.toDouble(&valid);
    // A key that is absent arrives here as an empty text, does not convert and changes nothing.
    // The comparison is false for NaN as well, so "nan" is refused just as 1e7 is.
    if (valid && std::abs(number) <= Most) value = static_cast<Number>(number);
}

void read(const QString& text, uint32_t& value)
{
    bool valid;
    // Takes whole numbers without a minus sign: "-1" and "4.00" do not convert and leave the value
    // alone.
    const uint32_t number = text.toUInt(&valid);
    if (valid) value = number;
}

void read(const QString& text, bool& value)
{
    bool valid;
    const int number = text.toInt(&valid);
    // Any whole number but 0 counts as true, while a word such as "true" does not convert and
    // leaves the flag as it was.
    if (valid) value = number != 0;
}

using Settings = QHash<QString, QString>;

// The scale has only two decimals in the file. The marks and their length tell it exactly.
void readScale(const Settings& settings, sw_siteplan_t& plan)
{
    const float before = plan.meterPerPixel;
    float stored = before;
    read(settings.value(ScaleKey), stored);
    plan.metersPerPixelFromReference();
    // Rounding to two decimals shifts a value by at most 0.005, and the limit leaves a little room
    // for float errors. A scale of 0.0374 from the marks fits a stored 0.04, being 0.0026 away,
    // and is kept; one of 0.06 does not belong to it, and the stored 0.04 is used.
    const bool agrees = plan.hasReference() && std::abs(plan.meterPerPixel - stored) < 0.0051f;
    // A very small scale is stored as 0.00, which cannot serve as a scale; the former one then
    // stays.
    if (!agrees) plan.meterPerPixel = stored > 0 ? stored : before;
}

void readZone(const QString& setting, const QString& text, SiteZone& zone)
{
    if (setting == "Enable") return read(text, zone.enable);
    if (setting == "ZoneName") {
        zone.name = text;
        return;
    }
    if (setting == "NrOfZonePoints") {
        // Starts one above the limit, so a text that does not convert fails the same check as a
        // count that is too large, and the zone keeps its corners.
        uint32_t count = SiteZone::MaxCorners + 1;
        read(text, count);
        if (count > SiteZone::MaxCorners) return;
        zone.nrOfPoints = count;
        zone.nodes.clear(); // the file does not tell which corners were added
        // Corners 0 to 3 are taken as the zone's own and each later one as added: a count of 6
        // lists 4 and 5.
        for (uint32_t corner = 4; corner < count; ++corner)
            zone.nodes.push_back(corner);
        return;
    }
    static const QRegularExpression corner("^ZonePoint_(\\d)_([XY])$");
    const QRegularExpressionMatch match = corner.match(setting);
    if (!match.hasMatch()) return;
    ZoneCorner& point = zone.point[match.captured(1).toInt()];
    read(text, match.captured(2) == "X" ? point.x : point.y);
}

void readZones(const Settings& settings, sw_siteplan_t& plan)
{
    static const QRegularExpression key("^(Alarm|Ignore)Zone_(\\d{1,2})_(\\w+)$");
    // The hash has no fixed order, so a zone's corners may come before their count. readZone()
    // must therefore handle each setting without relying on another.
    for (auto setting = settings.begin(); setting != settings.end(); ++setting) {
        // AlarmZone_2_ZonePoint_3_X is split into Alarm, 2 and ZonePoint_3_X, and readZone() takes
        // the last part further to corner 3 and X.
        const QRegularExpressionMatch match = key.match(setting.key());
        if (!match.hasMatch()) continue;
        const std::vector<SiteZone*> zones =
            plan.zones(match.captured(1) == "Alarm" ? EditAlarmZones : EditIgnoreZones);
        const size_t index = match.captured(2).toUInt();
        // A zone number beyond those the plan has is passed over. The pointers lead into the plan
        // given, so the zones are changed in place.
        if (index < zones.size()) readZone(match.captured(3), setting.value(), *zones[index]);
    }
}

bool tellsOf(sw_siteplan_t& plan, const Settings& settings)
{
    static const QRegularExpression zone("^(Alarm|Ignore)Zone_");
    // One known key is enough, since whatever else is absent keeps its value. This refuses
    // well-formed XML of another kind, which would otherwise seem to load and change nothing.
    bool known = settings.contains(PictureKey) || !settings.keys().filter(zone).isEmpty();
    forEachSetting(plan, [&](const char* key, auto&) { known = known || settings.contains(key); });
    return known;
}

} // namespace

QByteArray writeConfiguration(const sw_siteplan_t& plan)
{
    QByteArray file;
    QXmlStreamWriter xml(&file);
    const auto write = [&](const QString& key, const QString& value) {
        xml.writeEmptyElement("Configuration");
        xml.writeAttribute(key, value);
    };
    xml.setAutoFormatting(true);
    xml.writeStartDocument();
    xml.writeStartElement("Config");
    xml.writeAttribute("date", timeNow("yyyy_MM_dd_hh:mm:ss"));
    xml.writeAttribute("Version", "1.0");
    xml.writeEmptyElement("ProductInformation");
    xml.writeAttribute("ProductCode", QString::number(plan.productCode));

    // Picture bytes kept from an earlier load are written as they came; the image is encoded as
    // PNG only when there are none. With neither, the key is written with an empty text.
    QByteArray picture = plan.backgroundFile;
    if (QBuffer buffer(&picture); picture.isEmpty() && !plan.backgroundImage.isNull())
        plan.backgroundImage.save(&buffer, "PNG");
    write(PictureKey, picture.toBase64());
    forEachSetting(plan, [&](const char* key, auto value) { write(key, asText(value)); });

    const auto writeZones = [&](const auto& zones, const QString& kind) {
        for (size_t i = 0; i < zones.size(); ++i) {
            // The second alarm zone gives keys such as AlarmZone_1_Enable and
            // AlarmZone_1_ZonePoint_0_X. The patterns in readZones() and readZone() take them
            // apart again, so both sides must change together.
            const QString prefix = QString("%1_%2_").arg(kind).arg(i);
            write(prefix + "Enable", QString::number(zones[i].enable));
            write(prefix + "ZoneName", zones[i].name);
            write(prefix + "NrOfZonePoints", QString::number(zones[i].nrOfPoints));
            for (uint32_t corner = 0; corner < zones[i].nrOfPoints; ++corner) {
                const QString point = QString("%1ZonePoint_%2_").arg(prefix).arg(corner);
                write(point + "X", asText(zones[i].point[corner].x));
                write(point + "Y", asText(zones[i].point[corner].y));
            }
        }
    };
    writeZones(plan.alarmZones, "AlarmZone");
    writeZones(plan.ignoreZones, "IgnoreZone");
    xml.writeEndElement();
    return file;
}

QString readConfiguration(const QByteArray& file, sw_siteplan_t& plan)
{
    // The elements' names play no part: attributes of all of them share this hash, and of a key
    // that occurs twice the last value counts.
    Settings settings;
    QXmlStreamReader xml(file);
    while (!xml.atEnd())
        if (xml.readNext() == QXmlStreamReader::StartElement)
            for (const QXmlStreamAttribute& attribute : xml.attributes())
                settings[attribute.name().toString()] = attribute.value().toString();
    if (xml.hasError()) return QString("line %1: %2").arg(xml.lineNumber()).arg(xml.errorString());

    sw_siteplan_t loaded = plan;
    if (!tellsOf(loaded, settings)) return "it is no configuration of a site plan";
    if (settings.contains(PictureKey)) {
        QBuffer file;
        file.setData(QByteArray::fromBase64(settings[PictureKey].toLatin1()));
        const Picture picture = readPicture(file);
        // An empty text stands for a plan without a picture and is let through; a text that yields
        // no pixels makes the whole file fail.
        if (!settings[PictureKey].isEmpty() && picture.pixels.isNull())
            return "its picture can´t be read" + picture.problem;
        loaded.backgroundImage = picture.pixels;
        loaded.backgroundScale = picture.scale;
        loaded.backgroundFile = picture.scale > 1 ? file.data() : QByteArray();
    }
    forEachSetting(loaded, [&](const char* key, auto& value) { read(settings.value(key), value); });
    // read() lets through anything up to a million either way, so fields with a narrower range are
    // checked here and fall back to the plan's former value.
    if (loaded.zoomFactor <= 0 || loaded.zoomFactor > 100) loaded.zoomFactor = plan.zoomFactor;
    if (loaded.referenceLength <= 0) loaded.referenceLength = plan.referenceLength;
    loaded.hideTargetsXY = plan.hideTargetsXY; // each model keeps its own
    // The list above has already read the rounded scale into this field. The former one is put
    // back, because readScale() falls back on it when the file has no scale or one of zero.
    loaded.meterPerPixel = plan.meterPerPixel;
    readScale(settings, loaded);
    readZones(settings, loaded);
    plan = loaded;
    return {};
}
