/*
 * Runs each model that has SPI or Ethernet through live display, recording and playback on each of
 * its links. A Walker sends the same target over both links, and Window finds it by the colour of
 * its pixels and by the signal for new tracks. Models that can not record get a file from
 * writeRecording instead, so playback is tried for them as well. Before playing, the sensor is
 * disconnected and the walker destroyed, so what is then seen comes from the file.
 */
#include "sensor/sensormodel.h"

#include "recording/playbackcontrol.h"
#include "recording/qrecorddata.h"
#include "session.h"
#include "siteplan/swplot.h"
#include "spitargetlist.h"
#include "waiting.h"

#include <QRadioButton>
#include <QToolButton>

namespace {

// Somebody who walks towards the sensor, again and again.
class Walker
{
public:
    Walker(int productCode, uint16_t port) : ethernet("127.0.0.2", port), spi("127.0.0.1", fake::analyzerPort())
    {
        QObject::connect(&timer, &QTimer::timeout, [this, productCode] {
            // The range falls from 30 m by 0.12 m a step to 6.12 m at step 199, and step 200
            // begins at 30 m again. That is one walk every 4 seconds, sent only while events are
            // handled.
            const std::vector<fake::Target> targets{fake::targetAt(30 - 0.12f * (++frameId % 200), 0, 1.2f)};
            ethernet.send(fake::targetList(frameId, targets));
            spi.send(fake::spiTargetList(static_cast<uint16_t>(productCode), targets));
        });
        timer.start(20);
    }

private:
    fake::UdpSensor ethernet, spi;
    QTimer timer;
    uint16_t frameId = 0;
};

struct Window : MainWindow
{
    explicit Window(int productCode) : MainWindow(nullptr, productCode)
    {
        showNormal();
        resize(1366, 768);
        findChild<QDoubleSpinBox*>("doubleSpinPointSize")->setValue(1);
        QObject::connect(&plan, &swplot::signalNewTrackColor, [this] { ++tracks; });
    }

    QAction& action(const char* name) { return *findChild<QAction*>(name); }
    QImage view() const { return plan.findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage(); }

    bool showsSensor() const
    {
        // The centre is scaled by the zoom factor to get its pixel in the picture, which must lie
        // within its edges.
        return view().rect().contains((plan.plan.sensorCentre() * plan.plan.zoomFactor).toPoint());
    }
    bool showsWalker() const
    {
        // In this format each pixel fills 32 bits, so the lines follow each other without gaps and
        // can be searched as one array. The alpha byte is 0xff, just as qRgb gives it.
        const QImage image = view().convertToFormat(QImage::Format_RGB32);
        const auto* pixels = reinterpret_cast<const QRgb*>(image.constBits());
        const QRgb* const end = pixels + image.width() * image.height();
        return std::find(pixels, end, qRgb(0xbf, 0, 0)) != end; // the colour of a target at this speed
    }

    // Waits until all is there that the model has.
    void expectTargets(const SensorModel& model)
    {
        // Clears what an earlier link or the live display left, and checks that it is gone;
        // otherwise old targets would pass for new ones.
        plan.clearTargetsAndTracks();
        tracks = 0;
        EXPECT_FALSE(showsWalker());
        // For a model without tracking the coloured target alone is enough.
        EXPECT_TRUE(happens([&] { return showsWalker() && (tracks > 0 || !model.tracking); })) << tracks;
    }

    // The base class has built its widgets before this is initialized, so the constructor can
    // already use it.
    swplot& plan = *findChild<swplot*>();
    int tracks = 0;
};

void connectOver(InterfaceMode link, Window& window, const SensorModel& model, uint16_t port)
{
    // Only a model with both links asks which one to use. The address is prepared before the click
    // on Ok, or before the trigger where Ethernet is the only link.
    if (model.spi && model.ethernet)
        whenShown<connectiondialog_3436>([=](connectiondialog_3436* choice) {
            if (link == EthernetInterface) tellAddress(port);
            choice->findChild<QRadioButton*>(link == SpiInterface ? "radioButtonSPI" : "radioButtonEthernet")->click();
            choice->findChild<QPushButton*>("pushButtonOk")->click();
        });
    else if (link == EthernetInterface)
        tellAddress(port);
    window.action("actionConnect").trigger();
}

// As another program would have written it.
void writeRecording(const SensorModel& model, const QString& fileName)
{
    recHeader_t header;
    header.productCode = static_cast<uint32_t>(model.productCode);
    header.frameLength = sizeof(ETHTargetList);
    qRecordData recorder(header);
    ETHTargetList list{};
    list.nrOfTargets = 1;
    // Has the walker's speed of 1.2, because showsWalker looks for the colour that belongs to it.
    list.targets[0] = {70, 30, 1.2f, 0, 0, 0};
    for (int frame = 0; frame < 100; ++frame)
        recorder.saveFrame(&list, sizeof list);
    EXPECT_EQ(recorder.keepRecording(fileName), "");
}

void play(const QString& recording)
{
    auto* control = topLevel<playbackControl>();
    // Prepared before the click on the file button, which asks for it. The control must be open
    // already.
    chooseFile(recording);
    control->findChild<QPushButton*>("bFile")->click();
    control->findChild<QToolButton*>("bStart")->click();
}

std::vector<int> modelsWithTargets()
{
    std::vector<int> models;
    for (const SensorModel& model : SensorModel::all())
        if (model.spi || model.ethernet) models.push_back(model.productCode);
    return models;
}

class Models : public testing::TestWithParam<int>
{};

} // namespace

TEST_P(Models, ShowTheirTargetsLiveAndFromARecording)
{
    const SensorModel& model = SensorModel::of(GetParam());
    const QTemporaryDir folder;
    const uint16_t port = freePort();
    Window window(model.productCode);
    EXPECT_TRUE(window.showsSensor());

    for (const InterfaceMode link : {SpiInterface, EthernetInterface}) {
        if (!(link == SpiInterface ? model.spi : model.ethernet)) continue;
        SCOPED_TRACE(link);
        const QString recording = folder.filePath(QString("%1.bin").arg(link));
        auto walker = std::make_unique<Walker>(model.productCode, port);
        connectOver(link, window, model, port);
        window.expectTargets(model);

        EXPECT_EQ(window.action("actionRecord").isEnabled(), model.recorded);
        if (model.recorded) {
            window.action("actionRecord").trigger();
            awaitLists(window, 100);
            // The name waits for the disconnect below, which ends the recording. In the other
            // branch no dialog comes, so none is prepared.
            chooseFile(recording);
        } else {
            writeRecording(model, recording);
        }
        window.action("actionDisconnect").trigger();
        walker.reset();

        window.action("actionPlayback").trigger();
        play(recording);
        window.expectTargets(model);
    }
}

// Names each test after its product code, so that a failure tells the model.
INSTANTIATE_TEST_SUITE_P(OfTheTable, Models, testing::ValuesIn(modelsWithTargets()),
                         [](const auto& model) { return std::to_string(model.param); });

int main(int argc, char** argv)
{
    qputenv("FAKE_BEAGLE_PORT", QByteArray::number(freePort()));
    return runWindowTests(argc, argv);
}
