/*
 * Builds main windows for given product codes, works their controls by object name as a user
 * would, and checks what reaches the site plan, the plot page, the status bar and the saved
 * settings. Each window test makes its own window and finds the parts in it through find(), so a
 * control that is renamed makes the test fail with its name. Dialogs that block are answered by
 * handlers set up before the click that opens them. The last test needs no main window: it checks
 * an event filter through which numbers are typed and pasted.
 */
#include "common/guiwait.h"
#include "plots/plotter.h"
#include "shell/decimalpoint.h"
#include "shell/mainwindow.h"
#include "siteplan/swplot.h"
#include "windows.h"

#include <QAction>
#include <QCheckBox>
#include <QClipboard>
#include <QDockWidget>
#include <QDoubleSpinBox>
#include <QKeyEvent>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QTabBar>
#include <QTabWidget>
#include <QToolButton>
#include <qwt_plot.h>

namespace {

// Global because Qt takes a plain function as message handler, which cannot capture a list of the
// test. Whoever installs keepMessage() clears this first.
QStringList messages; // what Qt wrote to the console

void keepMessage(QtMsgType, const QMessageLogContext&, const QString& message)
{
    if (!message.startsWith("This plugin does not support")) messages.append(message); // drawn off screen
}

// Gives a reference, so that a test can go on without asking for null; a wrong name or type
// throws, and the exception carries the name. The children of a const window come back writable,
// so tests can work the controls of a window they hold as const.
template <typename Widget> Widget& find(const QObject& window, const char* name)
{
    auto* widget = window.findChild<Widget*>(name);
    if (!widget) throw std::invalid_argument(name);
    return *widget;
}

} // namespace

TEST(MainWindow, ShowsWhatTheModelHas)
{
    // One row for each model. The distances stand for a range that is symmetric in X and begins at
    // 0 in Y: 60 and 225 mean -60 to 60 and 0 to 225.
    const struct
    {
        int productCode;
        const char* connect;
        bool networkSettings, sensitivity, targetListInterface, tracks;
        int circle1, circle2;
        double distanceX, distanceY;
        const char* link;
    } models[] = {{3422, "Connect SPI", false, true, false, false, 25, 50, 60, 60, "SPI: Disconnected"},
                  {3423, "Connect SPI", false, true, false, true, 25, 50, 60, 60, "SPI: Disconnected"},
                  {3436, "Connect", true, true, true, false, 50, 150, 150, 225, "SPI: Disconnected"},
                  {3437, "Connect", true, true, true, true, 50, 150, 150, 225, "SPI: Disconnected"},
                  {3548, "Connect ETHERNET", true, false, false, false, 100, 200, 60, 225, "ETHERNET: Disconnected"}};
    for (const auto& model : models) {
        SCOPED_TRACE(model.productCode);
        messages.clear();
        // The handler covers the construction and the first round of events, since part of the
        // work is done only then. The former one is put back before the checks, so what they cause
        // is not collected.
        const QtMessageHandler before = qInstallMessageHandler(keepMessage);
        const MainWindow window(nullptr, model.productCode);
        QCoreApplication::processEvents();
        qInstallMessageHandler(before);
        // Joined to one text, so that a failure prints the messages themselves and not just how
        // many there were.
        EXPECT_EQ(messages.join("\n").toStdString(), "");

        // isHidden() tells whether the widget itself was hidden. isVisible() would also be false
        // for each child of a window that is not on the screen.
        const auto shown = [&](const char* name) { return !find<QWidget>(window, name).isHidden(); };
        EXPECT_THAT(window.windowTitle().toStdString(), testing::MatchesRegex("Kavalo v\\.1\\.[0-9]{3}"));
        EXPECT_EQ(find<QDockWidget>(window, "dockInformation").windowTitle(),
                  QString("Zerv-%1").arg(model.productCode));
        EXPECT_EQ(find<QAction>(window, "actionConnect").text(), model.connect);
        EXPECT_EQ(find<QAction>(window, "actionNetwork_Settings").isVisible(), model.networkSettings);
        EXPECT_EQ(find<QAction>(window, "actionChange_Sensitivity").isVisible(), model.sensitivity);
        EXPECT_EQ(shown("fTargetListInterface"), model.targetListInterface);
        for (const char* name : {"dockWidgetTrigger", "checkHideTracks", "checkHideClass", "doubleSpinTrackSize"})
            EXPECT_EQ(shown(name), model.tracks) << name;
        EXPECT_TRUE(hasLabel(window, model.link));

        // The site plan begins with what the controls show.
        const sw_siteplan_t& plan = window.findChild<swplot*>()->plan;
        EXPECT_EQ(plan.circleLine1, model.circle1);
        EXPECT_EQ(plan.circleLine2, model.circle2);
        EXPECT_EQ(plan.distanceXMin, -model.distanceX);
        EXPECT_EQ(plan.distanceXMax, model.distanceX);
        EXPECT_EQ(plan.distanceYMin, 0);
        EXPECT_EQ(plan.distanceYMax, model.distanceY);
        EXPECT_EQ(plan.pointSizeFactor, 0.2);
        EXPECT_EQ(find<QDoubleSpinBox>(window, "doubleSpinDistanceX_Max").value(), model.distanceX);
        EXPECT_EQ(find<QSpinBox>(window, "spinBox_Line2").value(), model.circle2);
    }
}

// Takes model 3437 because it has the track controls as well. The plan is read right after each
// change, without processing events in between: a control that reached it only through a queued
// call would fail here.
TEST(MainWindow, ViewControlsReachTheSitePlanAtOnce)
{
    MainWindow window(nullptr, 3437);
    const sw_siteplan_t& plan = window.findChild<swplot*>()->plan;

    find<QSpinBox>(window, "spinBox_Line2").setValue(70);
    // The first circle keeps its 50, so changing one line does not reset the other.
    EXPECT_EQ(plan.circleLine1, 50);
    EXPECT_EQ(plan.circleLine2, 70);

    const std::pair<const char*, const bool*> boxes[] = {
        {"checkBoxHoldPlot", &plan.holdTracks},       {"checkHideStatic", &plan.hideStatic},
        {"checkHideMoving", &plan.hideMoving},        {"checkHideTargets", &plan.hideTargets},
        {"checkHideTracks", &plan.hideTracks},        {"checkHideClass", &plan.hideClass},
        {"checkHideClassOther", &plan.hideClassOther}};
    // One click must turn the option on, so each box has to begin unticked; one that began ticked
    // would end at false.
    for (const auto& [name, option] : boxes) {
        find<QCheckBox>(window, name).click();
        EXPECT_TRUE(*option) << name;
    }
    const std::pair<const char*, const double*> fields[] = {{"doubleSpinPointSize", &plan.pointSizeFactor},
                                                            {"doubleSpinTrackSize", &plan.trackSizeFactor},
                                                            {"doubleSpinDistanceX_Min", &plan.distanceXMin},
                                                            {"doubleSpinDistanceX_Max", &plan.distanceXMax},
                                                            {"doubleSpinDistanceY_Min", &plan.distanceYMin},
                                                            {"doubleSpinDistanceY_Max", &plan.distanceYMax},
                                                            {"doubleSpinDefineStatic_Min", &plan.staticMin},
                                                            {"doubleSpinDefineStatic_Max", &plan.staticMax},
                                                            {"doubleSpinRCS_Min", &plan.rcsMin},
                                                            {"doubleSpinRCS_Max", &plan.rcsMax}};
    double value = 1;
    for (const auto& [name, option] : fields) {
        // The fields get 2, 3, 4 and so on up to 11. As no two are alike, a field that is wired to
        // the option of another one is noticed. Each minimum also stays below its maximum, as with
        // 4 and 5 for X.
        find<QDoubleSpinBox>(window, name).setValue(++value);
        EXPECT_EQ(*option, value) << name;
    }
}

TEST(MainWindow, ViewControlsReachThePlotPage)
{
    MainWindow window(nullptr, 3437);
    const auto& plot = *window.findChild<plotter*>()->findChild<QwtPlot*>();
    // Finds a plot item by its title and gives the space it takes. Without such an item the
    // rectangle is empty, with a width of 0, and the comparison fails.
    const auto bounds = [&](const QString& name) {
        for (const QwtPlotItem* item : plot.itemList())
            if (item->title().text() == name) return item->boundingRect().toRect();
        return QRect();
    };
    // The titles are fixed names and say nothing about the size. This model begins with circles of
    // 50 and 150, so they are 100 and 300 wide.
    EXPECT_EQ(bounds("Circle_25m").width(), 100);
    EXPECT_EQ(bounds("Circle_50m").width(), 300);
    find<QSpinBox>(window, "spinBox_Line1").setValue(70);
    EXPECT_EQ(bounds("Circle_25m").width(), 140);
    find<QSpinBox>(window, "spinBox_Angle1").setValue(90);
    // With 90 degrees the beam reaches straight to the side, as far as the outer circle, whose
    // radius is 150.
    EXPECT_EQ(bounds("Beam").left(), -150);

    // Clearing must keep what the controls have set: the circle of 70 and the beam of 90 degrees,
    // not those the window began with.
    find<QPushButton>(window, "pushButtonClear").click();
    EXPECT_EQ(bounds("Circle_25m").width(), 140);
    EXPECT_EQ(bounds("Beam").left(), -150);
}

TEST(MainWindow, EngineeringModeEndsOnTheSitePlan)
{
    MainWindow window(nullptr, 3422);
    auto& tabs = find<QTabWidget>(window, "tabWidget");
    // Called by name through the meta-object, which works whatever the access of the slot is. Each
    // call turns the mode to its other state.
    const auto toggle = [&] { QMetaObject::invokeMethod(&window, "slotEngineeringMode"); };
    EXPECT_TRUE(tabs.tabBar()->isHidden());

    toggle();
    EXPECT_FALSE(tabs.tabBar()->isHidden());
    EXPECT_FALSE(find<QDockWidget>(window, "dockWidgetEngineering").isHidden());
    // Leaves the site plan on purpose. Otherwise the check for index 1 below could pass without
    // any switch back.
    tabs.setCurrentIndex(0);

    toggle();
    EXPECT_EQ(tabs.currentIndex(), 1);
    EXPECT_TRUE(tabs.tabBar()->isHidden());
    EXPECT_TRUE(find<QDockWidget>(window, "dockWidgetEngineering").isHidden());
}

TEST(MainWindow, AStatusTextGoesFiveSecondsAfterTheLastOne)
{
    MainWindow window(nullptr, 3422);
    window.slotWriteStatusbar("first");
    // Tells a timer that starts anew from one that runs on. If the one of the first text ran on,
    // the second would go after 3 seconds, well below the 4500 ms asked for below.
    pause(2000);
    QElapsedTimer time;
    time.start();
    window.slotWriteStatusbar("second");
    EXPECT_TRUE(hasLabel(window, "second"));
    EXPECT_TRUE(happens([&] { return !hasLabel(window, "second"); }));
    EXPECT_GE(time.elapsed(), 4500) << "the timer may be a little early";
}

TEST(MainWindow, TellsWhichElevationTheTrackerTakes)
{
    const MainWindow window(nullptr, 3437);
    // Just outside the range of 0 to 90, so the hint has to appear as soon as the value is set.
    find<QDoubleSpinBox>(window, "doubleSpinBoxSensorElevationAngle").setValue(-5);
    EXPECT_TRUE(hasLabel(window, "The tracker refuses this elevation angle: 0 to 90° only"));
}

TEST(MainWindow, FitsALaptopWhateverItSays)
{
    MainWindow window(nullptr, 3437);
    QMetaObject::invokeMethod(&window, "slotEngineeringMode");
    // A text far wider than the screen. If the label asked for its full width, the minimum width
    // of the window would grow with it.
    window.slotWriteStatusbar(QString(300, 'w'));
    QCoreApplication::processEvents();
    EXPECT_LE(window.minimumSizeHint().width(), 1366);
    EXPECT_LE(window.minimumSizeHint().height(), 700);

    // An ordinary monitor with texts of 200 %, less the desktop's bars.
    window.setFont(QFont(window.font().family(), 9));
    window.showNormal();
    // A screen of 1920 x 1080 at 200 % has 960 x 540 units, and 470 leaves 70 of them for the
    // bars.
    window.resize(960, 470);
    QCoreApplication::processEvents();
    // A window does not get smaller than its layout allows, so any other height here means that
    // the contents need more room.
    EXPECT_EQ(window.height(), 470);
    EXPECT_LE(window.minimumSizeHint().height(), 500) << "else the docks cover the camera's picture";
    // A layout that is short of room may squeeze labels below the height of their text, which the
    // height of the window would not tell.
    for (const char* heading : {"labelApproaching", "labelReceding"})
        EXPECT_GE(find<QLabel>(window, heading).height(), find<QLabel>(window, heading).sizeHint().height()) << heading;
}

TEST(MainWindow, ScreenshotsNeedAFolder)
{
    const QTemporaryDir folder;
    MainWindow window(nullptr, 3437);
    auto& path = find<QLineEdit>(window, "lineEditScreenshotPath");
    auto& enable = find<QCheckBox>(window, "checkEnableScreenshot");
    // Each signal becomes one entry, "on " or "off " and the folder, so the order and the number
    // of signals can be compared as well.
    QStringList sent;
    QObject::connect(&window, &MainWindow::signalSetEnableScreenshots, &window,
                     [&](bool on, const QString& folder) { sent.append((on ? "on " : "off ") + folder); });

    // No folder at all, and one that does not exist. The box must answer both alike: complain,
    // untick itself and send "off" without a folder.
    for (const QString& missing : {QString(), folder.filePath("missing")}) {
        path.setText(missing);
        // Set up before the click, because click() returns only after the message box has been
        // closed.
        whenShown<QMessageBox>([](QMessageBox* box) {
            EXPECT_EQ(box->text(), "Directory does not exists!");
            box->accept();
        });
        enable.click();
        EXPECT_FALSE(enable.isChecked());
    }
    EXPECT_EQ(sent, QStringList({"off ", "off "})) << "they do not go on into the folder of before";
    sent.clear();

    path.setText(folder.path());
    enable.click();
    for (const bool typed : {true, false}) {
        const QString other = folder.filePath(typed ? "typed" : "chosen");
        QDir().mkdir(other);
        if (typed) {
            path.selectAll();
            // insert() marks the text as modified, as typing does, while setText() would clear
            // that mark. Leaving the field would emit editingFinished, which is done by hand
            // below.
            path.insert(other);
            emit path.editingFinished();
        } else {
            chooseFile(other);
            find<QToolButton>(window, "toolButtonScreenshotPath").click();
        }
        // Takes out just the last entry. If a change of folder sent two signals, the other one
        // would remain and spoil the comparison at the end.
        EXPECT_EQ(sent.takeLast(), "on " + other);
        EXPECT_EQ(QSettings("Orvanta", "Kavalo").value("ScreenshotPath"), other) << "for the next start";
    }
    enable.click();
    EXPECT_EQ(sent, QStringList({"on " + folder.path(), "off "}));
}

TEST(Numbers, AreTypedAndPastedWithAPointOrAComma)
{
    DecimalPoint decimalPoint;
    qApp->installEventFilter(&decimalPoint);
    // One language that writes a point, one that writes a comma, and one with digits and a decimal
    // sign of its own.
    for (const QLocale::Language language : {QLocale::English, QLocale::German, QLocale::Persian}) {
        QDoubleSpinBox field;
        field.setLocale(language);
        field.setRange(-10000, 10000);
        field.setSuffix(" m");
        field.ensurePolished();
        auto* edit = field.findChild<QLineEdit*>();
        // Selecting everything in the spin box leaves out the suffix, so the pasted text replaces
        // the number alone and " m" remains.
        const auto paste = [&](const QString& text) {
            QApplication::clipboard()->setText(text);
            field.selectAll();
            edit->paste();
            return field.value();
        };
        for (const auto& [text, value] : {std::pair{"12.3", 12.3}, {"-12,3", -12.3}, {"5", 5}}) {
            EXPECT_EQ(paste(text), value) << text << ", " << language;
            // Without this the value just pasted would still stand there, and typing that had no
            // effect would pass.
            field.setValue(0);
            field.selectAll();
            for (const char* sign = text; *sign; ++sign) {
                // Carries only the character and no key code, so it is the text of the event that
                // counts.
                QKeyEvent key(QEvent::KeyPress, 0, Qt::NoModifier, QChar(*sign));
                QApplication::sendEvent(&field, &key);
            }
            EXPECT_EQ(field.value(), value) << text << " typed, " << language;
        }
        // Here the other sign separates thousands: "1,234.5" in English and "1.234,5" in German.
        // It must not be taken for the decimal one.
        EXPECT_EQ(paste(field.locale().toString(1234.5)), 1234.5) << language;
    }
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
