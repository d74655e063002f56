// Parameter files: what stands in them, and what they bring back into a sensor.
#include "fakesensor.h"
#include "fulldisk.h"
#include "paramsets/parameterfile.h"
#include "paramsets/parametertable.h"
#include "paramsets/scrambling.h"
#include "paramsets/sensortransfer.h"
#include "windows.h"

#include <QRegularExpression>
#include <set>

namespace {

// A file that cannot be opened fails the test but does not stop it, since ASSERT_TRUE needs a
// function that returns void. The caller then gets empty content.
QByteArray contentOf(const QString& path)
{
    QFile file(path);
    EXPECT_TRUE(file.open(QIODevice::ReadOnly)) << path.toStdString();
    return file.readAll();
}

// The folder and all that is in it are deleted when the object goes out of scope, so it must
// outlive each use of its paths. path() only builds a name, while write() creates the file. The
// QFile is closed when write() returns, so its content is on hand for the caller.
struct Folder : QTemporaryDir
{
    QString path(const char* name) const { return filePath(name); }
    QString write(const char* name, const QByteArray& content) const
    {
        QFile file(filePath(name));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly));
        file.write(content);
        return file.fileName();
    }
};

} // namespace

// Users have such files. Both must stay as they are for ever.
TEST(ParameterFile, IsReadAndWrittenAsEver)
{
    const QString saved = FILES "/saved.log";
    const QByteArray text = contentOf(FILES "/saved.xml");
    // Checked in both directions: scrambling the text must give the saved bytes exactly, so the
    // same text may never be scrambled in two ways.
    EXPECT_EQ(unscrambleParameterText(contentOf(saved)), text);
    EXPECT_EQ(scrambleParameterText(text), contentOf(saved));

    // German writes a decimal comma. Reading and writing must give the same under both default
    // locales, or files could not be passed between users.
    for (const QLocale::Language language : {QLocale::C, QLocale::German}) {
        QLocale::setDefault(language);
        QString reason;
        auto file = readParameterFile(saved, reason);
        // This has to be an ASSERT, because the lines below dereference file.
        ASSERT_TRUE(file) << reason.toStdString();
        EXPECT_EQ(file->model, "Zerv-3548");
        EXPECT_EQ(file->unknown, QStringList());

        const Folder folder;
        const uint16_t version[] = {2, 2, 15};
        std::copy_n(version, 3, file->set.firmwareVersion);
        EXPECT_EQ(writeParameterFile(folder.path("new.log"), 3548, file->set), "");
        QString written = unscrambleParameterText(contentOf(folder.path("new.log")));
        // The written date changes with each run, so it is swapped for the one in saved.xml. The
        // pattern wants four digits, three groups such as _03 and two such as :05. A date of
        // another form stays as it is and fails the comparison.
        written.replace(QRegularExpression("date=\"\\d{4}(_\\d\\d){3}(:\\d\\d){2}\""), "date=\"2026_03_07_14:05:09\"");
        EXPECT_EQ(written.toStdString(), text.toStdString());
    }
    QLocale::setDefault(QLocale::c());
}

namespace {

// What to expect of one product. Groups go by their element in the table, except that all elements
// starting with "Mimo" count as "MIMO". A parameter comes back if its group is listed and its name
// is neither in missing nor in inNoFile.
struct Model
{
    uint16_t product;
    std::set<std::string> groups;  // that come back from a file
    std::set<std::string> missing; // from these
};

// clang-format off
const Model models[] = {
    {3422, {"interferenceCanceling", "signalProcessing", "fftParameter", "detectionThreshold", "dbfThreshold", "targetClustering"}, {"spAzimuthAngleCalculationType"}},
    {3423, {"interferenceCanceling", "signalProcessing", "fftParameter", "MIMO", "targetClustering"}, {"spAzimuthAngleCalculationType", "spAzimuthAngleCalibrationEnable"}},
    {3436, {"signalProcessing", "fftParameter", "detectionThreshold", "dbfThreshold", "targetClustering"}, {"spAzimuthAngleCalculationType"}},
    {3437, {"signalProcessing", "fftParameter", "MIMO"}, {"spAzimuthAngleCalculationType", "spAzimuthAngleCalibrationEnable"}},
    {3417, {"signalProcessing", "fftParameter", "detectionThreshold", "dbfThreshold", "targetClustering", "MIMO"}, {}},
    {3548, {"signalProcessing", "fftParameter", "detectionThreshold", "dbfThreshold", "targetClustering", "MIMO"}, {}},
};
// These come back for no product, even where their group does. That concerns files written here:
// the reader does take dbfThldMagicIndex, as a later test shows.
const std::set<std::string> inNoFile = {"faWorstChannel", "faDeltaNoise", "dbfThldMagicIndex", "dbfThldMaxMagnitude", "dbfThldMaxMagnitudeDelta",
                                        "dbfThldMaxMagnitudeDeltaMoving", "dbfThldMovingCorrection", "dbfThldAzimuthFactor"};
// clang-format on

// As many digits as the sensor's type has.
double awkwardCount(const Parameter& parameter, int number)
{
    if (parameter.type.isSwitch) return number % 2;
    if (!parameter.sensor.isWhole) return static_cast<float>(number) / 7;
    for (const int count : {9876543, 23456, 101})
        if (parameter.sensor.fits(count + number)) return count + number;
    throw std::logic_error(parameter.name);
}

} // namespace

// The sensor gets a first set of values, which is saved to a file, then a second set, and then the
// file is written back. Each parameter must end with its first value if the file carries it, and
// otherwise keep its second.
TEST(ParameterFile, BringsBackWhatTheSensorHadToTheLastStep)
{
    for (const Model& model : models) {
        SCOPED_TRACE(model.product);
        FakeSensor sensor(model.product);
        SensorLink link([](const QString&) {});
        ASSERT_EQ(link.open(QString::fromStdString(sensor.port()), ZervBaud115200, 100, 1000), 0);
        // Numbers the parameters that have a getter from 1 in table order. Each pass gives a
        // parameter the same number, so the check at the end can work out again what was set.
        const auto forEachParameter = [&](auto action) {
            int number = 0;
            for (const ParameterGroup& group : parameterTable())
                for (const Parameter& parameter : group.parameters)
                    if (parameter.sensor.getter) action(parameter, std::string(group.element), ++number);
        };
        const auto setAll = [&](int first) {
            // A failed ASSERT leaves only this lambda, so the remaining parameters are still set.
            forEachParameter([&](const Parameter& parameter, const std::string&, int number) {
                const double count = awkwardCount(parameter, first + number);
                ASSERT_EQ(parameter.sensor.set(link, ZervEeprom, count), 0) << parameter.name;
            });
        };

        const Folder folder;
        const QString path = folder.path("sensor.log");
        QString failure;
        sensorParameterSet_t set;
        setAll(0);
        ASSERT_TRUE(readParameters(link, model.product, set, failure));
        ASSERT_EQ(writeParameterFile(path, model.product, set), "");
        EXPECT_EQ(missingParameters(model.product, set), QStringList());
        // Every value must change here. Otherwise a parameter that the file fails to bring back
        // would go unnoticed.
        setAll(1);
        const auto file = readParameterFile(path, failure);
        ASSERT_TRUE(file) << failure.toStdString();
        EXPECT_EQ(file->model, QString("Zerv-%1").arg(model.product));
        ASSERT_TRUE(writeParameters(link, model.product, file->set, failure));
        EXPECT_EQ(failure, "");

        forEachParameter([&](const Parameter& parameter, const std::string& element, int number) {
            const bool isBack = model.groups.count(element.find("Mimo") == 0 ? "MIMO" : element) &&
                                !model.missing.count(parameter.name) && !inNoFile.count(parameter.name);
            double count;
            ASSERT_EQ(parameter.sensor.get(link, ZervEeprom, count), 0);
            // The third parameter, if not whole, holds 3/7 when it came back and 4/7 when not. So
            // this also catches a write that touches parameters the file does not carry.
            EXPECT_EQ(count, awkwardCount(parameter, number + (isBack ? 0 : 1))) << parameter.name;
            // An empty set must report each parameter that comes back as missing. The reverse is
            // not demanded.
            EXPECT_TRUE(!isBack || missingParameters(model.product, {}).contains(parameter.name)) << parameter.name;
        });
    }
}

TEST(ParameterFile, LeavesOutWhatIsNoFiniteNumber)
{
    sensorParameterSet_t set;
    set.dddMargin = INFINITY;
    set.dndrdMargin = -INFINITY;
    set.f32_mimo_parameter_dbf_relative_offset_db10 = NAN;
    // The finite value must survive, or a file without any values would pass too.
    set.f32_mimo_parameter_dbf_alpha_value_curvefitting = 1.5f;
    for (const uint16_t product : {3423, 3437}) {
        const Folder folder;
        const QString path = folder.path("sensor.log");
        ASSERT_EQ(writeParameterFile(path, product, set), "");
        QString reason;
        const auto file = readParameterFile(path, reason);
        ASSERT_TRUE(file) << reason.toStdString();
        EXPECT_EQ(file->set.dddMargin, float(NotRead));
        EXPECT_EQ(file->set.dndrdMargin, float(NotRead));
        EXPECT_EQ(file->set.f32_mimo_parameter_dbf_relative_offset_db10, float(NotRead));
        EXPECT_EQ(file->set.f32_mimo_parameter_dbf_alpha_value_curvefitting, 1.5f);
    }
}

TEST(ParameterFile, TakesMoreThanIsEverWritten)
{
    const Folder folder;
    // The XML declaration must be the very first thing in the text, so no line break may come
    // before it.
    const QString path = folder.write("more.log", scrambleParameterText(R"(<?xml version="1.0"?>
        <parameters type="Zerv-3422">
            <future type="vector" parameter="icEnable">1 2 3</future>
            <signalProcessing type="" parameter="icEnable">7</signalProcessing>
            <dbfThreshold type="uint32_t" parameter="dbfThldMagicIndex">4294967294</dbfThreshold>
            <timeClustering type="float32_t" parameter="ticRelativeDistance">-1.5e-1</timeClustering>
            <stopBar type="float32_t" parameter="Zone2_maxAngle">30</stopBar>
            <targetClustering type="uint32_t" parameter="tacEnable">0</targetClustering>
            <targetClustering type="uint32_t" parameter="tacEnable">1</targetClustering>
            <targetClustering type="uint32_t" parameter="tacStaticTargetsEnable">4294967295</targetClustering>
        </parameters>)"));
    QString reason;
    const auto file = readParameterFile(path, reason);
    ASSERT_TRUE(file) << reason.toStdString();
    const sensorParameterSet_t& set = file->set;
    // A name counts only inside its own element. Under the two others icEnable is left unread and
    // is listed in unknown, in file order.
    EXPECT_EQ(set.icEnable, uint32_t(NotRead));
    // 4294967294 is 2^32 - 2, which is -2 in a signed 32-bit field.
    EXPECT_EQ(set.dbfThldMagicIndex, -2);
    EXPECT_EQ(set.ticRelativeDistance, -0.15f);
    // Zones count from 1 in the file and from 0 in the array.
    EXPECT_EQ(set.stopBarZone[1].maxAngle, 30);
    // Of two entries for the same parameter, the later one wins.
    EXPECT_EQ(set.tacEnable, 1u);
    EXPECT_EQ(set.tacStaticTargetsEnable, uint32_t(NotRead));
    EXPECT_EQ(file->unknown, (QStringList{"future icEnable", "signalProcessing icEnable"}));
}

TEST(ParameterFile, IsReplacedOnlyByAWholeOne)
{
    const Folder folder;
    const QString path = folder.write("sensor.log", "old");
    QString failure;
    {
        // The limit lasts only for this block, so it is gone before the results are checked.
        const FileSizeLimit full(100);
        failure = writeParameterFile(path, 3422, {});
    }
    EXPECT_TRUE(failure.contains("sensor.log")) << failure.toStdString();
    EXPECT_EQ(contentOf(path), "old");
    // No half-written file may stay behind next to the old one.
    EXPECT_EQ(QDir(folder.filePath(".")).entryList(QDir::Files), QStringList("sensor.log"));
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
