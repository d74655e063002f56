/*
 * Connects main windows to simulated sensors over UDP and to a fake Beagle analyzer, and checks
 * what the user then sees: status labels, enabled menu entries and the colours of targets in the
 * site plan. Targets go out as datagrams to a local port and are looked for as pixels, so the
 * whole way through reader and drawing is covered. Arrival takes time, so checks that depend on it
 * wait with happens. Other tests use EthernetLink and beagleRead without a window, for ownership
 * of the handle and for damaged transfers. The fake analyzer's failure setting and port are shared
 * by the process.
 */
#include "acquisition/beagleread.h"
#include "acquisition/ethernetlink.h"
#include "common/guiwait.h"
#include "libbeagle.h"
#include "session.h"
#include "siteplan/swplot.h"
#include "spitargetlist.h"
#include "waiting.h"

#include <QCheckBox>
#include <QMessageBox>
#include <QRadioButton>
#include <cmath>
#include <cstring>

namespace {

// The main window and whoever sits before it.
struct Window : MainWindow
{
    explicit Window(int productCode) : MainWindow(nullptr, productCode)
    {
        showNormal();
        resize(1600, 1000);
    }

    QAction& action(const char* name) { return *findChild<QAction*>(name); }
    // Both entries are looked at, so this is not the mere opposite of isDisconnected: with both
    // enabled or both disabled, neither is true.
    bool isConnected() { return action("actionDisconnect").isEnabled() && !action("actionConnect").isEnabled(); }
    bool isDisconnected() { return !action("actionDisconnect").isEnabled() && action("actionConnect").isEnabled(); }

    // Where the site plan must show a target.
    std::string colorAt(float range, float angle)
    {
        const auto* sitePlan = findChild<swplot*>();
        const sw_siteplan_t& plan = sitePlan->plan;
        // The angle counts from straight up, positive to the left. A target at range 10 and angle
        // -40 lies 10 * sin 40 = 6.4 to the right and 10 * cos 40 = 7.7 up, each divided by
        // meterPerPixel. The zoom comes last, since the plan's coordinates are unzoomed.
        const double radians = angle * M_PI / 180, pixels = range / plan.meterPerPixel;
        const double x = plan.sensorPos.x + 3 - pixels * std::sin(radians);
        const double y = plan.sensorPos.y + 3 - pixels * std::cos(radians);
        const QImage view = sitePlan->findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage();
        const QColor color = view.pixelColor(int(x * plan.zoomFactor), int(y * plan.zoomFactor));
        // A colour counts as red when its red is more than twice its green, so blended edges still
        // pass. Anything else returns its name, which the failure message then shows.
        return color.red() > 2 * color.green()   ? "red"
               : color.green() > 2 * color.red() ? "green"
                                                 : color.name().toStdString();
    }
};

// Sends the same targets all the time.
struct EthernetSensor
{
    explicit EthernetSensor(uint16_t port) : line("127.0.0.2", port)
    {
        // The timer runs in the window's thread, so lists go out only while events are processed,
        // and a test can stop and restart them at an exact point. Its function keeps this, so the
        // object must stay where it was created.
        QObject::connect(&timer, &QTimer::timeout, [this] {
            line.send(fake::targetList(
                ++frameId, {fake::targetAt(10, -40, 2), fake::targetAt(30, 0, -2), fake::targetAt(100, 40, 2)}));
        });
        timer.start(20);
    }

    fake::UdpSensor line;
    QTimer timer;
    // Counted up before each list, so the first one has number 1; after 65535 it goes on with 0.
    uint16_t frameId = 0;
};

} // namespace

TEST(EthernetConnection, ShowsTargetsInTheirPlacesAndLeavesNothingBehind)
{
    const uint16_t port = freePort();
    EthernetSensor sensor(port);
    Window window(3436);
    // Filled after the first disconnect rather than before connecting, so that what is set up once
    // and kept does not count as left behind. The second round must not end with more.
    Holdings before{};
    for (int round = 0; round < 2; ++round) {
        connectOverEthernet(window, port);
        EXPECT_TRUE(window.isConnected());
        EXPECT_TRUE(hasLabel(window, QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port)));
        // Waiting for one target is enough, as all three come in the same list. A third value of 2
        // is drawn red and -2 green.
        EXPECT_TRUE(happens([&] { return window.colorAt(10, -40) == "red"; })) << window.colorAt(10, -40);
        EXPECT_EQ(window.colorAt(30, 0), "green");
        EXPECT_EQ(window.colorAt(100, 40), "red");

        window.action("actionDisconnect").trigger();
        EXPECT_TRUE(window.isDisconnected());
        EXPECT_TRUE(hasLabel(window, "ETHERNET: Disconnected"));
        if (round == 0) before = holdings();
    }
    EXPECT_LE(holdings().threads, before.threads); // Qt ends idle ones after a while
    EXPECT_LE(holdings().descriptors, before.descriptors);
}

TEST(EthernetConnection, ShowsNoTargetsThatAreNotThere)
{
    for (const int model : {3436, 3437}) { // its own targets, and the tracker's
        const uint16_t port = freePort();
        EthernetSensor sensor(port);
        Window window(model);
        connectOverEthernet(window, port);
        const QString state = QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port);
        // Asks for the label as well, which must have lost its "No target lists! " again.
        const auto isShown = [&] { return window.colorAt(10, -40) == "red" && hasLabel(window, state); };
        const auto isGone = [&] { return window.colorAt(10, -40) != "red"; };
        auto& hold = *window.findChild<QCheckBox*>("checkBoxHoldPlot");

        EXPECT_TRUE(happens(isShown)) << model;
        // Silence is not a disconnection: targets go and the label warns, but the window stays
        // connected.
        sensor.timer.stop();
        EXPECT_TRUE(happens(isGone)) << model;
        EXPECT_TRUE(happens([&] { return hasLabel(window, "No target lists! " + state); })) << model;
        EXPECT_TRUE(window.isConnected());

        sensor.timer.start();
        EXPECT_TRUE(happens(isShown)) << "again";
        // While the plot is held, the last targets must outlast the silence, and go once it is
        // released.
        hold.click();
        sensor.timer.stop();
        EXPECT_TRUE(happens([&] { return hasLabel(window, "No target lists! " + state); })) << model;
        // The label has changed already; the pause gives a wrongly cleared target time to vanish
        // before it is checked.
        pause(100);
        EXPECT_FALSE(isGone()) << "held";
        hold.click();
        EXPECT_TRUE(happens(isGone)) << model;

        sensor.timer.start();
        EXPECT_TRUE(happens(isShown)) << "again";
        window.action("actionDisconnect").trigger();
        EXPECT_TRUE(happens(isGone)) << model;
    }
}

TEST(EthernetConnection, CanBeTriedAgain)
{
    const uint16_t port = freePort();
    // Occupies the port as another program would, until it is closed below.
    const int taken = takePort(port);
    Window window(3436);
    // Arranged before connecting, because the box appears while the connection is being tried.
    whenShown<QMessageBox>([=](QMessageBox* box) {
        EXPECT_EQ(box->text(), QString("Can´t open udp for IP-Address 127.0.0.2\n"
                                       "Is UDP port %1 in use by another program?")
                                   .arg(port));
        // No waiting cursor may be left over the box while the user reads it.
        EXPECT_EQ(QGuiApplication::overrideCursor(), nullptr);
        box->accept();
    });
    connectOverEthernet(window, port);
    EXPECT_TRUE(window.isDisconnected());

    close(taken);
    connectOverEthernet(window, port);
    EXPECT_TRUE(window.isConnected());
}

TEST(EthernetConnection, TakesOverASensorThatIsStillOpen)
{
    const uint16_t port = freePort();
    ETHHandle* left;
    // Opens the same address and port that the link asks for below. The link must take over this
    // very handle, not open a second one.
    ASSERT_EQ(ETH_initSystem(&left, 127, 0, 0, 2, port), ETH_OK);
    EthernetLink link;
    EXPECT_TRUE(link.open({127, 0, 0, 2}, port));
    EXPECT_EQ(link.handle(), left);
    link.close();
    // The link's close has already ended the handle, so ending it again must fail.
    EXPECT_EQ(ETH_exitSystem(left), ETH_FAILED) << "closed for good";
}

TEST(EthernetConnection, MayStillBringTargetsWhenTheWindowGoes)
{
    const uint16_t port = freePort();
    EthernetSensor sensor(port);
    // Declared after the sensor and therefore destroyed first, here while still connected and with
    // lists possibly under way.
    Window window(3436);
    connectOverEthernet(window, port);
    EXPECT_TRUE(happens([&] { return window.colorAt(10, -40) == "red"; }));
}

TEST(AnalyzerConnection, ShowsTargetsAndSaysWhenTheAnalyzerIsLost)
{
    fake::UdpSensor line("127.0.0.1", fake::analyzerPort());
    Window window(3422);
    window.action("actionConnect").trigger();
    EXPECT_TRUE(window.isConnected());
    EXPECT_TRUE(hasLabel(window, "SPI: Connected to Beagle"));
    // Sent a single time, so both targets must come from this one list.
    line.send(fake::spiTargetList(3422, {fake::targetAt(20, 30, 2), fake::targetAt(40, -10, -2)}));
    EXPECT_TRUE(happens([&] { return window.colorAt(20, 30) == "red"; })) << window.colorAt(20, 30);
    EXPECT_EQ(window.colorAt(40, -10), "green");

    // Makes reading fail in the middle of a connection. The window has to notice by itself, close
    // the device and say why.
    fake_beagle_fail("c_bg_spi_read");
    EXPECT_TRUE(happens([&] { return window.isDisconnected(); }));
    EXPECT_TRUE(hasLabel(window, "SPI: Disconnected"));
    EXPECT_TRUE(hasLabel(window, "Analyzer lost, no more targets!"));
    EXPECT_FALSE(fake_beagle_is_open());
    // The failure stays set until it is changed and would reach the tests that follow.
    fake_beagle_fail("");
}

TEST(AnalyzerConnection, CanBeTriedAgain)
{
    Window window(3423);
    // Lets the steps of opening fail one after the other. An old library gets an extra line in the
    // message, the other steps do not.
    for (const auto& [function, reason] : {std::pair{"bg_c_version", "\nIts library libbeagle.so is too old."},
                                           {"c_bg_open", ""},
                                           {"c_bg_samplerate", ""},
                                           {"c_bg_timeout", ""},
                                           {"c_bg_latency", ""},
                                           {"c_bg_enable", ""}}) {
        fake_beagle_fail(function);
        // Stays false when no box appears, so a silent failure is caught too.
        bool told = false;
        // The copy is needed because C++17 lambdas cannot capture a structured binding.
        whenShown<QMessageBox>([&, reason = reason](QMessageBox* box) {
            told = box->text() == QString("Error: Can´t connect to the Beagle SPI device!") + reason;
            box->accept();
        });
        window.action("actionConnect").trigger();
        EXPECT_TRUE(told) << function;
        EXPECT_TRUE(window.isDisconnected()) << function;
        // Steps that fail after c_bg_open must close the device again, or the next try would find
        // it open.
        EXPECT_FALSE(fake_beagle_is_open()) << function;
    }
    fake_beagle_fail("");
    window.action("actionConnect").trigger();
    EXPECT_TRUE(window.isConnected());
}

TEST(AnalyzerReader, PassesOnWholeTargetListsAlone)
{
    const std::vector<fake::Target> three = {{1, 2, 3, 4, 5, 6}, {10, 20, 30, 40, 50, 60}, {7, 7, 7, 7, 7, 7}};
    const auto list = fake::spiTargetList(3436, three);
    // Damages a copy, so that each case starts from the same whole list.
    const auto with = [&](auto change) {
        auto changed = list;
        change(changed);
        return changed;
    };
    const struct
    {
        const char* name;
        std::vector<fake::Datagram> transfers;
        // The number of targets passed on, or the text for the status bar.
        const char* outcome;
    } cases[] = {
        {"begun in the middle", with([&](auto& l) { l.erase(l.begin()), l.insert(l.end(), list.begin(), list.end()); }),
         "3"},
        {"whole", list, "3"},
        {"no targets", fake::spiTargetList(3422, {}), "0"},
        {"more than a recording holds", fake::spiTargetList(3437, std::vector<fake::Target>(300, three[1])), "300"},
        {"lost target", with([](auto& l) { l.erase(l.begin() + 2); }), "Wrong Checksum, Frame lost!"},
        {"lost zeros", with([](auto& l) { l[0][7] = 4; }), "Number of Targets doesn´t match!"},
        {"long target", with([](auto& l) { l[2].push_back(0); }), "Wrong Checksum, Frame lost!"},
        {"another transfer between", with([](auto& l) { l.insert(l.begin() + 2, fake::Datagram(12)); }), "3"},
        {"target before the start", with([&](auto& l) { l.insert(l.begin(), list[1]); }), "3"},
        {"empty transfers", with([](auto& l) { l.insert(l.begin() + 1, 3, fake::Datagram()); }), "3"},
    };

    beagleRead reader;
    ASSERT_TRUE(reader.isReady());
    QStringList outcomes;
    QList<targetList_vx> targets;
    // With qApp as context the functions run in the main thread, so the reader's thread does not
    // touch outcomes.
    QObject::connect(&reader, &beagleRead::signalWriteStatusbar, qApp, [&](QString text) { outcomes.append(text); });
    QObject::connect(&reader, &beagleRead::signalPlotTargetData, qApp, [&](QList<targetList_vx> list) {
        outcomes.append(QString::number(list.size()));
        // The last list of three is kept for the comparison at the end.
        if (list.size() == 3) targets = list;
    });
    reader.startReading();

    fake::UdpSensor line("127.0.0.1", fake::analyzerPort());
    for (const auto& [name, transfers, outcome] : cases) {
        outcomes.clear();
        line.send(transfers);
        EXPECT_TRUE(happens([&] { return !outcomes.isEmpty(); })) << name;
        // Compares all outcomes so far, so a damaged list must not bring both an error and
        // targets.
        EXPECT_EQ(outcomes, QStringList(outcome)) << name;
    }
    ASSERT_EQ(targets.size(), 3);
    // Compares the raw bytes of the middle target, so its six values must arrive in their places
    // and unchanged.
    EXPECT_EQ(std::memcmp(&targets[1], &three[1], sizeof three[1]), 0);
}

int main(int argc, char** argv)
{
    // Set before a test runs, so that the fake analyzer and the senders agree on the port.
    qputenv("FAKE_BEAGLE_PORT", QByteArray::number(freePort()));
    // Qt must know the type to carry such lists through queued connections between threads.
    qRegisterMetaType<QList<targetList_vx>>();
    return runWindowTests(argc, argv);
}
