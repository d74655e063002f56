// Nobody loses work when Kavalo ends, and who only thinks of logging out keeps all as it is.
#include "bench.h"
#include "session.h"
#include "siteplan/configurationfile.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_parameter.h"
#include "waiting.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusObjectPath>
#include <QDBusVirtualObject>
#include <QDoubleSpinBox>
#include <QScopedValueRollback>
#include <QSessionManager>

namespace {

const char Question[] = "Do you want to save the site plan?";
const char TrackerQuestion[] = "Do you want to save the tracker´s parameters?";

// Kept outside of functions because the two QSessionManager methods defined below have to reach
// them.
bool mayAsk, cancelled; // during this logout

// Whether the desktop may go on with it.
bool logOut()
{
    // Both start as false and get their old values back at the end. This lets one logout run
    // inside another, as when a test logs out while the question of an earlier logout is still
    // open.
    const QScopedValueRollback<bool> asksAnew(mayAsk, false), thisOne(cancelled, false);
    emit qApp->commitDataRequest(*qApp->findChild<QSessionManager*>());
    if (QGuiApplication::isFallbackSessionManagementEnabled()) QApplication::closeAllWindows(); // as Qt does then
    return !cancelled;
}

// Whether the program ends with it.
template <typename Action> bool ends(Action action)
{
    // Owns both timers. If the program ends early, they go with it, and no late exit(1) reaches
    // the event loop of a later call.
    QObject here;
    // Starts the action from within the event loop, since ending the program has no effect before
    // exec runs.
    QTimer::singleShot(0, &here, [&] {
        action();
        // Counts from the action's return, so a dialog inside it may take longer. If nothing has
        // ended the loop 100 ms later, exit code 1 makes the result false.
        QTimer::singleShot(100, &here, [] { QCoreApplication::exit(1); });
    });
    return QApplication::exec() == 0;
}

// GNOME, with a name as distributions change it.
struct Gnome
{
    // The variable is a list separated by colons, so GNOME has to be found behind another entry.
    Gnome() { qputenv("XDG_CURRENT_DESKTOP", "ubuntu:GNOME"); }
    ~Gnome() { qunsetenv("XDG_CURRENT_DESKTOP"); }
};

// GNOME's session manager, as far as Kavalo speaks with it.
class SessionManager : QDBusVirtualObject
{
public:
    SessionManager()
    {
        // SubPath lets this one object answer for the paths below it too, such as Client1.
        bus.registerVirtualObject("/org/gnome/SessionManager", this, QDBusConnection::SubPath);
        EXPECT_TRUE(bus.registerService("org.gnome.SessionManager"));
    }
    // Connections are kept by name, so this one must be dropped for a later manager to get a new
    // one under the same name.
    ~SessionManager() override { QDBusConnection::disconnectFromBus(bus.name()); }

    void send(const char* signal) { bus.send(QDBusMessage::createSignal(client, interface, signal) << 0u); }

    // Whether Kavalo agrees to the end of the session. Otherwise it says nothing.
    bool mayEndSession()
    {
        // An answer from an earlier question must not count for this one.
        agreed = false;
        send("QueryEndSession");
        // D-Bus keeps the order between two connections. The reply to the first call reaches
        // Kavalo after the signal, and the second call reaches the manager after any answer Kavalo
        // has sent by then.
        awaitKavalo(); // has heard it
        awaitKavalo(); // has answered
        return agreed;
    }

private:
    // Until both have what the other one sent.
    void awaitKavalo()
    {
        const auto call = QDBusMessage::createMethodCall(bus.baseService(), client, interface, "Ping");
        // Manager and Kavalo share one thread. Blocking without running events would keep the
        // manager from answering the call.
        QDBusConnection::sessionBus().call(call, QDBus::BlockWithGui);
    }

    QString introspect(const QString&) const override { return {}; }
    bool handleMessage(const QDBusMessage& message, const QDBusConnection& connection) override
    {
        // A response without an argument counts as false.
        if (message.member() == "EndSessionResponse") agreed = message.arguments().value(0).toBool();
        // All calls get the client's path as reply, whichever method was called, so registering
        // and Ping need no code of their own.
        return connection.send(message.createReply(QVariant::fromValue(QDBusObjectPath(client))));
    }

    const QString client = "/org/gnome/SessionManager/Client1", interface = "org.gnome.SessionManager.ClientPrivate";
    // A connection of its own, so that the manager is another party on the bus than Kavalo's
    // sessionBus.
    QDBusConnection bus = QDBusConnection::connectToBus(QDBusConnection::SessionBus, "GNOME");
    bool agreed = false;
};

// In the tracker's parameter window.
void tune(const char* name, double value)
{
    auto* box = topLevel<bht_parameter>()->findChild<QDoubleSpinBox*>(name);
    // Setting a value from code does not emit editingFinished as typing does, so the signal is
    // sent by hand.
    box->setValue(value);
    emit box->editingFinished();
}

// With a plan on which the user has begun.
struct Window : MainWindow
{
    // One alarm zone is drawn at once, so the plan has something to save from the start.
    Window() : MainWindow(nullptr, 3437) { draw(); }

    void draw() { findChild<swplot*>()->addZone(EditAlarmZones); }
    int zones() const { return findChild<QComboBox*>("comboBoxAlarmZones")->count(); }
    void load(const QString& file)
    {
        chooseFile(file);
        findChild<QAction*>("actionLoad_Kavalo_Configuration_from_File")->trigger();
    }
};

} // namespace

// Off screen there is no desktop that would let Kavalo ask its user. Only who was allowed to ask can cancel.
bool QSessionManager::allowsInteraction() { return mayAsk = true; }
// Without a call of allowsInteraction before it, cancelling has no effect and logOut returns true.
void QSessionManager::cancel() { cancelled = mayAsk; }

TEST(SitePlan, IsNotLostWhenKavaloEnds)
{
    const QTemporaryDir folder;
    const QString file = folder.filePath("site.kaf");
    Window window;
    QWidget another; // does not keep the program
    another.show();
    Messages messages;
    const std::pair<const char*, std::function<bool()>> ways[] = {
        {"close button", [&] { return ends([&] { window.close(); }); }},
        {"menu", [&] { return ends([&] { window.findChild<QAction*>("actionExit")->trigger(); }); }},
        {"logout", logOut}};
    // All ways share one window, so a way must leave nothing unsaved for the next.
    for (const auto& [way, ends] : ways) {
        SCOPED_TRACE(way);
        // A way that succeeded has closed the window, so it is shown again and given new work.
        window.show();
        window.draw();
        messages.answer = QMessageBox::Cancel;
        EXPECT_FALSE(ends());
        EXPECT_EQ(messages.take(), Question);
        messages.answer = QMessageBox::Save;
        // Answering Save is not enough: when no file is chosen or it can't be written, the program
        // must go on and the plan stays unsaved.
        chooseFile({});
        EXPECT_FALSE(ends());
        chooseFile("/proc/site.kaf");
        EXPECT_FALSE(ends());
        EXPECT_THAT(messages.take(), testing::HasSubstr("Can´t save /proc/site.kaf"));
        EXPECT_TRUE(window.isVisible());

        chooseFile(file);
        EXPECT_TRUE(ends());
        // Proves that the file was written, and makes the next way write it anew.
        EXPECT_TRUE(QFile::remove(file));
        // Cancel would stop the end if the question came again, so ending shows that nothing was
        // asked.
        messages.answer = QMessageBox::Cancel;
        EXPECT_TRUE(ends()) << "it is saved";
        window.draw();
        messages.take();
        messages.answer = QMessageBox::Discard;
        EXPECT_TRUE(ends());
        // Discarding holds for later ends too: two of them bring a single question.
        EXPECT_TRUE(ends());
        EXPECT_EQ(messages.take(), Question) << "once";
    }
}

TEST(SitePlan, IsNotLostWhenAnotherOneIsLoaded)
{
    const QTemporaryDir folder;
    const QString other = folder.filePath("other.kaf"), broken = folder.filePath("broken.kaf");
    // One file holds a valid plan without zones, the other breaks off within its first tag.
    for (const auto& [name, content] :
         {std::pair(other, writeConfiguration(sw_siteplan_t(3437))), {broken, "<Config"}}) {
        QFile file(name);
        ASSERT_TRUE(file.open(QFile::WriteOnly));
        file.write(content);
    }
    Window window;
    {
        Messages messages;
        // A file that can't be read replaces nothing, so the user is told of it without being
        // asked about his plan.
        window.load(broken);
        EXPECT_THAT(messages.take(), testing::StartsWith("Can´t load")) << "no question before";

        messages.answer = QMessageBox::Cancel;
        window.load(other);
        EXPECT_EQ(messages.take(), Question);
        // One zone is left after Cancel and none after Discard, which shows whether the other plan
        // was taken.
        EXPECT_EQ(window.zones(), 1);
        messages.answer = QMessageBox::Discard;
        window.load(other);
        EXPECT_EQ(window.zones(), 0);
        messages.take();
        // No zone was drawn since the last load, so neither this load nor the logout may ask.
        window.load(other);
        EXPECT_TRUE(logOut());
        EXPECT_EQ(messages.take(), "") << "only loaded";
    }
    window.draw();
    whenShown<QMessageBox>([&](QMessageBox* question) {
        // The load's question is still open here. The logout must be refused, or the program could
        // end before the answer.
        EXPECT_FALSE(logOut()) << "while it is open";
        question->button(QMessageBox::Save)->click();
        chooseFile(other);
        // The file exists already, so saving to it asks once more whether to replace it.
        whenShown<QMessageBox>([](QMessageBox* replace) { replace->button(QMessageBox::Yes)->click(); });
    });
    window.load(other);
    // The file held no zones before. Finding one shows that it was read after the plan had been
    // saved to it, not before.
    EXPECT_EQ(window.zones(), 1) << "as he has just saved it";
}

TEST(TrackerParameters, AreNotLost)
{
    const QTemporaryDir folder;
    const QString file = folder.filePath("tuned.ipf");
    MainWindow window(nullptr, 3437);
    const auto press = [](const char* button) {
        topLevel<bht_parameter>()->findChild<QAbstractButton*>(button)->click();
    };
    Messages messages;
    // Parameters as they were at the start are not worth a question.
    EXPECT_TRUE(logOut()) << "never touched";

    tune("doubleSpinBox_CycleTime", 0.2);
    messages.answer = QMessageBox::Cancel;
    EXPECT_FALSE(logOut());
    EXPECT_EQ(messages.take(), TrackerQuestion);
    // Loading another tracker would lose the changes as well, so it asks the same question.
    window.findChild<QAction*>("actionLoad_Tracker_dll")->trigger();
    EXPECT_EQ(messages.take(), TrackerQuestion);
    messages.answer = QMessageBox::Save;
    chooseFile({});
    EXPECT_FALSE(logOut());
    chooseFile(file);
    EXPECT_TRUE(logOut());
    EXPECT_TRUE(QFile::exists(file));
    messages.take();

    // These run in order and build on the file saved above with a cycle time of 0.2. None may
    // leave a question behind.
    const std::pair<const char*, std::function<void()>> nothingToLose[] = {
        {"saved", [] {}},
        {"put back",
         [&] {
             // Goes to 0.3 and back to the saved 0.2, so what counts is the difference from the
             // file and not that something was touched.
             tune("doubleSpinBox_CycleTime", 0.3);
             tune("doubleSpinBox_CycleTime", 0.2);
         }},
        {"loaded, with another height",
         [&] {
             tune("doubleSpinBox_CycleTime", 0.3);
             tune("doubleSpinBox_InstallationHeight", 7);
             chooseFile(file);
             press("commandLinkButton_LoadParameterFile");
         }},
        {"defaults",
         [&] {
             tune("doubleSpinBox_CycleTime", 0.3);
             press("commandLinkButton_SetDefaultParameter");
         }},
        {"height of the site", [&] { window.findChild<swplot*>()->setPlan(sw_siteplan_t(3437)); }}};
    for (const auto& [name, act] : nothingToLose) {
        act();
        EXPECT_TRUE(logOut()) << name;
        EXPECT_EQ(messages.take(), "") << name;
    }

    QFile older(folder.filePath("older.ipf"));
    ASSERT_TRUE(older.open(QFile::WriteOnly));
    // This file has a single parameter and no cycle time, so loading it does not cover the 0.3 set
    // below.
    older.write("<Root id=''><Parameter paramID='spinBox_MinNumberTargets' paramValue='3'/></Root>");
    older.close();
    tune("doubleSpinBox_CycleTime", 0.3);
    chooseFile(older.fileName());
    press("commandLinkButton_LoadParameterFile");
    // The height belongs to the plan, which therefore has a change of its own, and its question
    // comes first.
    tune("doubleSpinBox_InstallationHeight", 7);
    messages.answer = QMessageBox::Discard;
    EXPECT_TRUE(logOut());
    EXPECT_EQ(messages.take(), std::string(Question) + "\n" + TrackerQuestion) << "height is the plan's";
    // Discarding settles both, so a second logout asks nothing.
    EXPECT_TRUE(logOut());
    EXPECT_EQ(messages.take(), "") << "once";
}

TEST(SitePlan, IsKeptWhenTheSecondQuestionIsCancelled)
{
    Window window;
    tune("doubleSpinBox_CycleTime", 0.3);
    whenShown<QMessageBox>([](QMessageBox* plan) {
        plan->button(QMessageBox::Discard)->click();
        // Arranged while the first question is being answered, so that it meets the second box and
        // not the first.
        whenShown<QMessageBox>([](QMessageBox* parameters) { parameters->button(QMessageBox::Cancel)->click(); });
    });
    EXPECT_FALSE(logOut());
    Messages messages;
    messages.answer = QMessageBox::Discard;
    // The plan was discarded in a logout that did not happen, so it must still be asked about.
    EXPECT_TRUE(logOut());
    EXPECT_EQ(messages.take(), std::string(Question) + "\n" + TrackerQuestion);
}

TEST(Gnome, IsToldAtOnceToWaitWhenThereIsWorkToSave)
{
    const Gnome gnome;
    Window window;
    Messages messages;
    messages.answer = QMessageBox::Discard;
    // In the first round the plan alone is unsaved. It is discarded there and the tracker is
    // changed at the end, so the second round asks just about the tracker.
    for (const std::string question : {Question, TrackerQuestion}) {
        EXPECT_TRUE(ends([&] {
            // Must return at once with a refusal and no question. The question follows from the
            // event loop, and the program ends after its answer.
            EXPECT_FALSE(logOut());
            EXPECT_EQ(messages.take(), "") << "it would not wait for the answer";
            std::string asked;
            EXPECT_TRUE(happens([&] { return !(asked = messages.take()).empty(); }));
            EXPECT_EQ(asked, question);
        }));
        EXPECT_TRUE(logOut()) << "the second time";
        tune("doubleSpinBox_CycleTime", 0.3);
    }
}

TEST(Gnome, WaitsWithItsQuestionUntilNothingIsLeftToSave)
{
    const QTemporaryDir folder;
    const Gnome gnome;
    SessionManager manager;
    const uint16_t port = freePort();
    const Sensor sensor(port);
    Session window(3436, port);
    // Repeated because silence and refusal look the same here, and Kavalo may need a while before
    // it answers the manager.
    EXPECT_TRUE(happens([&] { return manager.mayEndSession(); }));

    const auto nameRecording = [&](const QString& name) {
        // The name is copied since this function runs after nameRecording has returned.
        whenShown<QFileDialog>([&, name](QFileDialog*) {
            EXPECT_FALSE(manager.mayEndSession()) << "it has no name yet";
            chooseFile(folder.filePath(name));
        });
    };
    window.action("actionRecord").trigger();
    EXPECT_FALSE(manager.mayEndSession());
    // Arranged before the second trigger, which stops the recording and asks for its file.
    nameRecording("walk.bin");
    window.action("actionRecord").trigger();
    EXPECT_TRUE(happens([&] { return manager.mayEndSession(); }));

    window.findChild<swplot*>()->addZone(EditAlarmZones);
    EXPECT_FALSE(manager.mayEndSession());
    Messages messages;
    messages.answer = QMessageBox::Discard;
    // Once the session really ends, the question is asked even though Kavalo has not agreed, and
    // the program ends after the answer.
    EXPECT_TRUE(ends([&] {
        manager.send("EndSession");
        EXPECT_TRUE(happens([&] { return !messages.take().empty(); })) << "it waits for a minute and a half";
    }));

    // This recording is still running when the test ends. Its dialog comes while the window is
    // destroyed, when the manager and the folder declared before it still exist.
    window.action("actionRecord").trigger();
    nameRecording("run.bin"); // when the window goes
}

TEST(Recording, IsSavedBeforeItsUserIsLoggedOut)
{
    const QTemporaryDir folder;
    const QString recording = folder.filePath("walk.bin");
    const uint16_t port = freePort();
    const Sensor sensor(port);
    Session window(3436, port);
    window.action("actionRecord").trigger();

    window.findChild<swplot*>()->addZone(EditAlarmZones);
    // Cancelling the plan's question must leave the recording untouched, as the logout is off.
    whenShown<QMessageBox>([](QMessageBox* question) { question->button(QMessageBox::Cancel)->click(); });
    EXPECT_FALSE(logOut());
    EXPECT_TRUE(window.action("actionRecord").isChecked()) << "it goes on";

    whenShown<QMessageBox>([](QMessageBox* question) { question->button(QMessageBox::Discard)->click(); });
    // While the recording has no name, another logout and closing the window must both be refused
    // with the dialog left open.
    whenShown<QFileDialog>([&](QFileDialog* dialog) {
        ASSERT_FALSE(logOut()) << "a second time";
        EXPECT_FALSE(window.close()) << "as when the session ends all the same";
        EXPECT_TRUE(dialog->isVisible());
        chooseFile(recording);
    });
    EXPECT_TRUE(logOut());
    EXPECT_TRUE(QFile::exists(recording));
    EXPECT_TRUE(window.isVisible()) << "its user may stay";
    // The logout may still be called off elsewhere, so the window must keep receiving lists after
    // saving.
    awaitLists(window, 3);

    const Gnome gnome;
    const QString another = folder.filePath("run.bin");
    window.action("actionRecord").trigger();
    EXPECT_TRUE(ends([&] {
        // The name is arranged before the logout, which is refused at once. The recording is saved
        // afterwards from the event loop, and then the program ends.
        chooseFile(another);
        EXPECT_FALSE(logOut());
        EXPECT_TRUE(happens([&] { return QFile::exists(another); }));
    }));
}

TEST(FirmwareUpdate, IsNotCutOffByALogout)
{
    const QTemporaryDir folder;
    QDir::setCurrent(folder.path()); // for the log file
    Bench bench(3422);
    bench.press("actionUpdate_Firmware");
    QWidget& update = *QApplication::activeModalWidget();
    // Serves for both files asked for. Run as a program, it succeeds at once and does nothing.
    chooseFile("/bin/true");
    update.findChild<QPushButton*>("pushbuttonFirmware")->click();
    chooseFile("/bin/true");
    update.findChild<QPushButton*>("pushButtonFlashFirmware")->click();
    // A logout is refused while the update is at work and possible again once its window has
    // closed by itself.
    EXPECT_FALSE(logOut());
    EXPECT_TRUE(happens([&] { return !update.isVisible(); }));
    EXPECT_TRUE(logOut());
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
