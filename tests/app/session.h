// A main window at work with a sensor.
#pragma once

#include "dialogs/connectiondialog_3436.h"
#include "dialogs/myipaddressdialog.h"
#include "scene.h"
#include "senders.h"
#include "shell/mainwindow.h"
#include "windows.h"

#include <QAction>
#include <QPushButton>
#include <QSpinBox>
#include <atomic>
#include <thread>

// Sends ten lists a second, whatever the window does: people and cars.
class Sensor
{
public:
    explicit Sensor(uint16_t port) : line("127.0.0.2", port), thread([this] { run(); }) {}
    ~Sensor()
    {
        ends = true;
        thread.join();
    }

    static std::vector<fake::Target> targets(uint16_t frameId) { return fake::movingTargets(frameId * 0.1); }

private:
    void run()
    {
        auto next = std::chrono::steady_clock::now();
        for (uint16_t frameId = 1; !ends; ++frameId) {
            line.send(fake::targetList(frameId, targets(frameId)));
            std::this_thread::sleep_until(next += std::chrono::milliseconds(100));
        }
    }

    fake::UdpSensor line;
    std::atomic<bool> ends{false};
    std::thread thread;
};

// Answers the question for the sensor's address.
inline void tellAddress(uint16_t port)
{
    whenShown<myIpAddressDialog>([=](myIpAddressDialog* dialog) {
        const int address[] = {127, 0, 0, 2};
        for (int i = 0; i < 4; ++i)
            dialog->findChild<QSpinBox*>(QString("ip%1").arg(i + 1))->setValue(address[i]);
        dialog->findChild<QSpinBox*>("spinBoxUdpPort")->setValue(port);
        dialog->findChild<QPushButton*>("ok")->click();
    });
}

// For models that have other links, too.
inline void connectOverEthernet(MainWindow& window, uint16_t port)
{
    whenShown<connectiondialog_3436>([=](connectiondialog_3436* choice) {
        tellAddress(port);
        choice->findChild<QPushButton*>("pushButtonOk")->click();
    });
    window.findChild<QAction*>("actionConnect")->trigger();
}

// Connected from the start.
struct Session : MainWindow
{
    Session(int productCode, uint16_t port) : MainWindow(nullptr, productCode) { connectOverEthernet(*this, port); }

    QAction& action(const char* name) { return *findChild<QAction*>(name); }
};

// Lets the window run until it got so many target lists. An empty one also comes when a sensor has been silent.
inline void awaitLists(const MainWindow& window, int count)
{
    QObject counter;
    int lists = 0;
    QObject::connect(&window, &MainWindow::signalPlotTargetData, &counter,
                     [&](const QList<targetList_vx>& list) { lists += !list.isEmpty(); });
    EXPECT_TRUE(happens([&] { return lists >= count; })) << lists;
}
