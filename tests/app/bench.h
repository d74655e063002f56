// A window on the test bench: a sensor made of software sits at the other end of its UART link. The test presses what a
// user presses, by object name, and sees what goes over the line and what the window shows.
//
//     DialogBench bench(3436);                       // the hardware parameter dialog, connected to a Zerv-3436
//     bench.set("doubleSpinBox_MIMO_Interval", 9);
//     EXPECT_EQ(bench.press("pushButton_MIMO_Write_Interval"), "D5 08 25 00 09");
//     EXPECT_EQ(bench.shown("doubleSpinBox_MIMO_Interval"), "9");
//     EXPECT_EQ(bench.messages(), "");
//
// WindowBench has the main window instead. The sensor can also refuse or say nothing, to all or only to some requests:
//
//     bench.sensor.behave(refusing({0xD5, 0x08}));
//     bench.sensor.behave(silent());
//
// Message boxes close by themselves. Other modal windows are answered through whenShown() of windows.h, before the
// press that opens them.
#pragma once

#include "dialogs/comdialog.h"
#include "fakesensor.h"
#include "hwparam/hardwareparameterdialog.h"
#include "shell/mainwindow.h"
#include "windows.h"

#include <QAbstractButton>
#include <QAction>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QMessageBox>
#include <QMetaProperty>
#include <QPushButton>

inline FakeSensor::Manners refusing(const FakeSensor::Bytes& only = {})
{
    FakeSensor::Manners manners;
    manners.refuses = true;
    manners.only = only;
    return manners;
}

inline FakeSensor::Manners silent(const FakeSensor::Bytes& only = {})
{
    FakeSensor::Manners manners;
    manners.silent = true;
    manners.only = only;
    return manners;
}

// Closes message boxes and keeps their texts.
class Messages : public QObject
{
public:
    Messages() { qApp->installEventFilter(this); }

    // Those since the last call, one a line.
    std::string take() { return std::exchange(texts, {}).join("\n").toStdString(); }

private:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if (auto* box = qobject_cast<QMessageBox*>(object); box && event->type() == QEvent::Show) {
            texts += box->text();
            QTimer::singleShot(0, box, &QDialog::accept);
        }
        return false;
    }

    QStringList texts;
};

class Bench
{
public:
    FakeSensor sensor;

    // Presses a button or a menu entry. Gives the requests that the sensor got meanwhile, "D1 00 01, D1 00 00".
    std::string press(const char* name)
    {
        requests();
        QObject& control = find<QObject>(name);
        if (!control.property("enabled").toBool()) ADD_FAILURE() << name << " is disabled";
        if (auto* action = qobject_cast<QAction*>(&control))
            action->trigger();
        else
            find<QAbstractButton>(name).click();
        return requests();
    }

    // The value of a field, as the user sees it; of what can be checked "on" or "off".
    std::string shown(const char* name) const
    {
        const QObject& field = find<QObject>(name);
        const QVariant checked = field.property("checked");
        if (checked.isValid()) return checked.toBool() ? "on" : "off";
        const char* property = qobject_cast<const QComboBox*>(&field) ? "currentText" : "text";
        return field.property(property).toString().toStdString();
    }

    void set(const char* name, const QVariant& value) const
    {
        QObject& field = find<QObject>(name);
        if (!field.metaObject()->userProperty().write(&field, value)) ADD_FAILURE() << name << " takes no value";
    }

    std::string messages() { return messageBoxes.take(); }

    template <class Object> Object& find(const char* name) const
    {
        auto* object = window.findChild<Object*>(name);
        if (!object) throw std::invalid_argument(std::string("no object ") + name);
        return *object;
    }

    // Since the last call or press
    std::string requests()
    {
        QStringList all;
        for (const FakeSensor::Bytes& request : sensor.requests())
            all += QByteArray(reinterpret_cast<const char*>(request.data()), int(request.size())).toHex(' ').toUpper();
        return all.join(", ").toStdString();
    }

protected:
    Bench(const QWidget& window, int model) : sensor(static_cast<uint16_t>(model)), window(window) {}

    QString port() const { return QString::fromStdString(sensor.port()); }

private:
    const QWidget& window;
    Messages messageBoxes;
};

// Answers the question for a serial port.
inline void choosePort(const QString& port)
{
    whenShown<COMDialog>([=](COMDialog* chooser) {
        chooser->findChild<QComboBox*>()->setCurrentText(port);
        chooser->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
    });
}

class WindowBench : public Bench
{
public:
    explicit WindowBench(int model) : WindowBench(model, model) { connectUart(); }
    WindowBench(int model, int sensorModel) : Bench(window, sensorModel), window(nullptr, model) {} // not connected

    void connectUart()
    {
        choosePort(port());
        press("actionConnect2");
    }
    bool isConnected() const { return find<QAction>("actionDisconnect2").isEnabled(); }

    MainWindow window;
};

class DialogBench : public Bench
{
public:
    explicit DialogBench(int model) : Bench(dialog, model) { dialog.connectSensor(port(), 100, 1000); }

    HardwareParameterDialog dialog;
};
