// The main window on the test bench: a sensor made of software sits at the other end of its UART link. The test presses
// what a user presses, by object name, and sees what goes over the line and what the window shows.
//
//     Bench bench(3436);                                   // a Zerv-3436, connected
//     EXPECT_EQ(bench.press("rbClusteringOff"), "D5 08 80 01 00");
//     EXPECT_EQ(bench.shown("actionTarget_Clustering"), "off");
//     EXPECT_EQ(bench.messages(), "");
//
// The sensor can also refuse or say nothing, to all requests or to those that begin so:
//
//     bench.sensor.behave(refusing({0xD5, 0x08}));
//     bench.sensor.behave(silent());
//
// Message boxes close by themselves. Other modal windows are answered through whenShown() of windows.h, before the
// press that opens them.
#pragma once

#include "dialogs/comdialog.h"
#include "fakesensor.h"
#include "shell/mainwindow.h"
#include "windows.h"

#include <QAbstractButton>
#include <QAction>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QMessageBox>
#include <QPushButton>

inline FakeSensor::Manners refusing(const FakeSensor::Bytes& only = {})
{
    FakeSensor::Manners manners;
    manners.refuses = true;
    manners.only = only;
    return manners;
}

inline FakeSensor::Manners silent(const FakeSensor::Bytes& only = {}, size_t spared = 0)
{
    FakeSensor::Manners manners;
    manners.silent = true;
    manners.only = only;
    manners.spared = spared;
    return manners;
}

// Its answers come so late that nobody waits for them any more.
inline FakeSensor::Manners late(const FakeSensor::Bytes& only = {})
{
    FakeSensor::Manners manners;
    manners.delay = std::chrono::milliseconds(1300);
    manners.only = only;
    return manners;
}

// Closes message boxes and keeps their texts.
class Messages : public QObject
{
public:
    Messages() { qApp->installEventFilter(this); }

    QMessageBox::StandardButton answer = QMessageBox::NoButton; // clicked in the boxes that have it

    std::string take() { return std::exchange(texts, {}).join("\n").toStdString(); }

private:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if (auto* box = qobject_cast<QMessageBox*>(object); box && event->type() == QEvent::Show) {
            texts += box->text();
            QTimer::singleShot(0, box, [=] { box->button(answer) ? box->button(answer)->click() : box->accept(); });
        }
        return false;
    }

    QStringList texts;
};

class Bench
{
public:
    explicit Bench(int model) : Bench(model, model) { connectUart(); }
    Bench(int model, int sensorModel) // not connected
        : sensor(static_cast<uint16_t>(sensorModel)), window(nullptr, model)
    {}

    std::string connectUart() // gives the requests
    {
        const QString port = QString::fromStdString(sensor.port());
        whenShown<COMDialog>([=](COMDialog* chooser) {
            chooser->findChild<QComboBox*>()->setCurrentText(port);
            chooser->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
        });
        return press("actionConnect2");
    }
    bool isConnected() const { return find<QAction>("actionDisconnect2").isEnabled(); }

    // Presses a button or a menu entry. Gives the requests that the sensor got meanwhile: "D1 00 01, D1 00 00".
    std::string press(const char* name)
    {
        sensor.requests();
        auto& control = find<QObject>(name);
        EXPECT_TRUE(control.property("enabled").toBool()) << name;
        if (auto* action = qobject_cast<QAction*>(&control))
            action->trigger();
        else
            find<QAbstractButton>(name).click();
        return requests();
    }

    // Those since the last call.
    std::string requests()
    {
        QStringList requests;
        for (const FakeSensor::Bytes& request : sensor.requests())
            requests += QByteArray(reinterpret_cast<const char*>(request.data()), int(request.size())).toHex(' ');
        return requests.join(", ").toUpper().toStdString();
    }

    // The text of a label or field; "on" or "off" for what can be checked.
    std::string shown(const char* name) const
    {
        const auto& field = find<QObject>(name);
        const QVariant checked = field.property("checked");
        if (checked.isValid()) return checked.toBool() ? "on" : "off";
        return field.property("text").toString().toStdString();
    }

    // The texts of the message boxes since the last call, one a line.
    std::string messages() { return messageBoxes.take(); }

    template <class Object> Object& find(const char* name) const
    {
        auto* object = window.findChild<Object*>(name);
        if (!object) throw std::invalid_argument(name);
        return *object;
    }

    FakeSensor sensor;
    MainWindow window;

private:
    Messages messageBoxes;
};
