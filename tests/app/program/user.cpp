// The user of the real program: a plug-in that Qt loads into it. Clicks and types in a thread of its own, and writes
// what the program shows to the standard output.
#include <QAbstractButton>
#include <QAction>
#include <QApplication>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QGenericPlugin>
#include <QLabel>
#include <QMessageBox>
#include <QTabWidget>
#include <QTest>
#include <QTimer>
#include <algorithm>
#include <csignal>
#include <cstdio>
#include <thread>

namespace {

template <class Action> void inWindows(Action action)
{
    QMetaObject::invokeMethod(qApp, action, Qt::BlockingQueuedConnection);
}

// Looks at the windows until there is something, for a minute at most.
template <class Look> auto await(const QString& name, Look look)
{
    for (int attempt = 0; attempt < 1200; ++attempt) {
        decltype(look()) found{};
        inWindows([&] { found = look(); });
        if (found) return found;
        std::this_thread::sleep_for(std::chrono::milliseconds(50));
    }
    std::printf("no %s\n", qPrintable(name));
    std::fflush(stdout);
    std::_Exit(1);
}

// An object that a user can reach now.
QObject* reach(const QString& name)
{
    QWidgetList windows = QApplication::topLevelWidgets();
    if (QWidget* modal = QApplication::activeModalWidget()) windows = {modal};
    for (const QWidget* window : windows) {
        auto* object = window->isVisible() ? window->findChild<QObject*>(name) : nullptr;
        if (object && object->property("visible").toBool() && object->property("enabled").toBool()) return object;
    }
    return nullptr;
}

// Does not wait for the end: a window that it opens may stay in there.
void click(const QString& name)
{
    QObject* object = await(name, [=] { return reach(name); });
    const char* slot = qobject_cast<QAction*>(object) ? "trigger" : "click";
    QMetaObject::invokeMethod(object, slot, Qt::QueuedConnection);
}

QWidget* type(const QString& name, const QString& text, Qt::Key end = Qt::Key_Tab)
{
    auto* field = static_cast<QWidget*>(await(name, [=] { return reach(name); }));
    QMetaObject::invokeMethod(
        field,
        [=] {
            QTest::keyClick(field, Qt::Key_A, Qt::ControlModifier);
            QTest::keyClicks(field, text);
            QTest::keyClick(field, end);
        },
        Qt::BlockingQueuedConnection);
    return field;
}

void awaitLabel(const QString& text)
{
    await(text, [=] {
        for (const QWidget* widget : QApplication::allWidgets())
            if (const auto* label = qobject_cast<const QLabel*>(widget); label && label->text() == text) return true;
        return false;
    });
}

// Texts of the settings that are larger than their place.
QString cutTexts()
{
    const QWidgetList windows = QApplication::topLevelWidgets();
    QWidget* settings = *std::find_if(windows.begin(), windows.end(), [](const QWidget* window) {
        return window->objectName() == "HardwareParameterDialog";
    });
    settings->show();
    // Pages ask the sensor. On a busy computer it may answer too late, and then a message waits for the user.
    QTimer closesMessages;
    QObject::connect(&closesMessages, &QTimer::timeout, [] {
        if (QWidget* message = QApplication::activeModalWidget()) message->close();
    });
    closesMessages.start(50);
    QString cut;
    auto* products = settings->findChild<QComboBox*>("comboBox_ShowProductHwParamterDialog");
    auto* pages = settings->findChild<QTabWidget*>("tabWidget");
    for (const char* product : {"Zerv-3417", "Show All Tabs"}) {
        products->setCurrentText(product);
        for (int page = 0; page < pages->count(); ++page) {
            pages->setCurrentIndex(page);
            QApplication::sendPostedEvents();
            for (const QWidget* widget : pages->currentWidget()->findChildren<QWidget*>()) {
                const QString text = widget->property("text").toString();
                const QSize size = widget->fontMetrics().size(Qt::TextShowMnemonic, text);
                const bool isCut = !text.isEmpty() && size.boundedTo(widget->size()) != size;
                const bool isPart = widget->objectName().startsWith("qt_"); // the field in a spin box
                if (isCut && !isPart && widget->isVisible()) cut += text + '\n';
            }
        }
    }
    return cut;
}

void use(const QString& udpPort, const QString& serialPort, int signal)
{
    inWindows([] { QApplication::setFont(QFont("Sans Serif", 9)); }); // as on the screen

    click("radio3437");

    click("actionConnect");
    click("pushButtonOk");
    for (const auto& [field, number] : {std::pair{"ip1", "127"}, {"ip2", "0"}, {"ip3", "0"}, {"ip4", "2"}})
        type(field, number);
    type("spinBoxUdpPort", udpPort);
    click("ok");
    awaitLabel("ETHERNET: Listening for 127.0.0.2 on Port " + udpPort);

    click("actionConnect2");
    type("comboBox_COMPortList", serialPort, Qt::Key_Return);
    awaitLabel("UART: Connected to " + serialPort);

    auto* size = static_cast<QDoubleSpinBox*>(type("doubleSpinPointSize", "7.3"));
    inWindows([=] { // the wheel scrolls past it
        QWheelEvent notch({5, 5}, {5, 5}, {}, {0, -120}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QApplication::sendEvent(size, &notch);
    });
    std::printf("%s is %g\n", qPrintable(size->text()), size->value());
    inWindows([] {
        std::printf("texts are %s\n", qPrintable(QApplication::palette().windowText().color().name()));
        std::printf("%s", qPrintable(cutTexts()));
    });
    std::fflush(stdout);

    inWindows([] {
        for (QWidget* widget : QApplication::allWidgets())
            if (widget->objectName() == "toolButtonAlarmZoneAdd") static_cast<QAbstractButton*>(widget)->click();
        auto* answers = new QTimer(qApp);
        QObject::connect(answers, &QTimer::timeout, [] {
            auto* question = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
            if (!question) return;
            std::printf("%s\n", qPrintable(question->text()));
            question->done(QMessageBox::Discard);
        });
        answers->start(50);
    });
    std::raise(SIGPIPE); // whoever reads the output has ended
    std::raise(signal);  // closes the window, as Updater does before it installs
}

class User : public QObject
{
public:
    User(const QString& udpPort, const QString& serialPort, int signal) : thread(use, udpPort, serialPort, signal) {}
    ~User() override { thread.join(); }

private:
    std::thread thread;
};

} // namespace

class UserPlugin : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "user.json")

public:
    QObject* create(const QString&, const QString& specification) override
    {
        qunsetenv("QT_QPA_GENERIC_PLUGINS"); // the programs that this one starts have no such user
        const QStringList parts = specification.split(':');
        if (parts[2] == "dark") QApplication::setPalette(Qt::black);
        return new User(parts[0], parts[1], parts[3].toInt());
    }
};

#include "user.moc"
