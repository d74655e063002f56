// Clicks the buttons of the hardware parameter dialog's pages with the fake sensor at the other end of the line, and
// compares the requests that arrive there and what the fields then show.
//
// To add a page, write a test that clicks each of its buttons, and end it with expectAllClicked:
//
//     TEST_F(PageButtons, Sync)
//     {
//         click({"pushButton_WriteSync", {{"comboBox_syncMode", "SYNC_MANUAL"}}, {"D5 08 B0 00 ..."}});
//         click({"pushButton_ReadSync", {}, {"D4 08 B0 00 ..."}, {{"comboBox_syncMode", "SYNC_MANUAL"}}});
//         expectAllClicked("tab_sync");
//     }
//
// What is written to the fake sensor is read from it again; any other answer is given with sensor.answerNext. Rows with
// a field for the RAM and one for the EEPROM need one line each, see PageButtons::Row.
#pragma once

#include "bench.h"
#include "hwparam/hardwareparameterdialog.h"

#include <QCheckBox>
#include <QKeyEvent>
#include <QMetaProperty>
#include <QPlainTextEdit>
#include <QRadioButton>
#include <QTextEdit>
#include <set>

struct PageButtons : testing::Test
{
    using Fields = std::vector<std::pair<QString, QString>>; // names and contents
    using Requests = std::vector<std::string>;               // in hexadecimal, from the function code on

    struct Click
    {
        QString button;
        Fields before{}; // what the user enters first
        Requests requests{};
        Fields after{};
        std::vector<std::string> messages{}; // the message boxes
    };

    // A parameter that the sensor has in its RAM and in its EEPROM, with four buttons. Names are those of the RAM; the
    // others follow from them.
    struct Row
    {
        QString readButton;
        Fields fields;       // with what they show for the value
        std::string request; // "08 90" for D4 08 90 and D5 08 90
        std::string value;   // as the sensor gets it
        std::string place{}; // what stands between location and value
    };

    // The message box when there is nothing to write.
    static constexpr const char* NoValue = "Nothing was written: there is no value. Read it or enter one first.";

    explicit PageButtons(int model = 3422) : sensor(static_cast<uint16_t>(model))
    {
        EXPECT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 5000), 0);
        sensor.requests();
    }

    void click(const Click& expected)
    {
        enter(expected.before);
        messages.take();
        press(expected.button);
        EXPECT_EQ(requests(), expected.requests) << expected.button.toStdString();
        EXPECT_EQ(messages.take(), lines(expected.messages)) << expected.button.toStdString();
        expect(expected.after);
    }

    // Writes a row's value to both locations and reads it back.
    void clickRow(const Row& row)
    {
        for (const int location : {0, 1}) {
            Fields fields = row.fields;
            for (auto& [name, content] : fields)
                name = at(location, name);
            const QString readButton = at(location, row.readButton);
            click({writeButton(readButton), fields, {write(row, location)}, fields});
            for (const auto& [name, content] : fields)
                change(name);
            click({readButton, {}, {read(row, location)}, fields});
        }
    }

    // The buttons that run all these rows, in this order.
    void clickAll(const QString& readButton, const std::vector<Row>& rows)
    {
        for (const int location : {0, 1}) {
            Requests writes, reads;
            for (const Row& row : rows) {
                writes.push_back(write(row, location));
                reads.push_back(read(row, location));
            }
            click({writeButton(at(location, readButton)), {}, writes});
            click({at(location, readButton), {}, reads});
        }
    }

    // Those are left out that can never be clicked.
    void expectAllClicked(const QString& name)
    {
        std::set<std::string> left;
        const auto* page = find<QWidget>(name);
        for (const QPushButton* button : page->findChildren<QPushButton*>())
            if (!clicked.count(button->objectName()) && button->isEnabledTo(page) && button->isVisibleTo(page))
                left.insert(button->objectName().toStdString());
        EXPECT_EQ(left, std::set<std::string>());
    }

    void press(const QString& button)
    {
        clicked.insert(button);
        auto* found = find<QAbstractButton>(button);
        EXPECT_TRUE(found->isEnabled()) << button.toStdString();
        found->click();
    }

    // As a user does, who may also enter what the field shows already.
    void enter(const Fields& fields)
    {
        for (const auto& [name, content] : fields) {
            auto* field = find<QWidget>(name);
            if (auto* items = qobject_cast<QComboBox*>(field)) {
                items->setCurrentText(content);
                emit items->activated(items->currentIndex());
            } else if (auto* button = qobject_cast<QRadioButton*>(field)) {
                button->setChecked(content == "true");
            } else if (auto* box = qobject_cast<QCheckBox*>(field)) {
                box->click();
                if (box->isChecked() != (content == "true")) box->click();
            } else {
                type(field, content);
            }
        }
    }

    void expect(const Fields& fields)
    {
        for (const auto& [name, content] : fields)
            EXPECT_EQ(shown(name).toStdString(), content.toStdString()) << name.toStdString();
    }

    QString shown(const QString& name)
    {
        auto* field = find<QWidget>(name);
        if (const auto* text = qobject_cast<QTextEdit*>(field)) return text->toPlainText();
        if (const auto* text = qobject_cast<QPlainTextEdit*>(field)) return text->toPlainText();
        if (const auto* text = qobject_cast<QLabel*>(field)) return text->text();
        return field->metaObject()->userProperty().read(field).toString();
    }

    // Since the last call
    Requests requests()
    {
        Requests texts;
        for (const FakeSensor::Bytes& request : sensor.requests()) {
            const QByteArray payload(reinterpret_cast<const char*>(request.data()), static_cast<int>(request.size()));
            texts.push_back(payload.toHex(' ').toUpper().toStdString());
        }
        return texts;
    }

    static std::string lines(const std::vector<std::string>& texts)
    {
        QStringList list;
        for (const std::string& text : texts)
            list += QString::fromStdString(text);
        return list.join("\n").toStdString();
    }

    static FakeSensor::Bytes bytes(const char* hexadecimal)
    {
        const QByteArray bytes = QByteArray::fromHex(hexadecimal);
        return {bytes.begin(), bytes.end()};
    }

    template <class Widget> Widget* find(const QString& name)
    {
        auto* widget = dialog.findChild<Widget*>(name);
        if (!widget) throw std::invalid_argument(name.toStdString());
        return widget;
    }

    FakeSensor sensor;
    HardwareParameterDialog dialog;
    Messages messages;

private:
    static QString at(int location, QString name)
    {
        if (location == 0) return name;
        if (name.contains("_RAM")) return name.replace("_RAM", "_EEPROM");
        return name.endsWith("Interval_Moving") ? name.replace("_Moving", "_EEPROM_Moving") : name + "_EEPROM";
    }
    static QString writeButton(QString name) { return name.replace("read", "write").replace("Read", "Write"); }
    static std::string place(const Row& row, int location)
    {
        return row.request + (location == 0 ? " 00" : " 01") + (row.place.empty() ? "" : " " + row.place);
    }
    static std::string read(const Row& row, int location) { return "D4 " + place(row, location); }
    static std::string write(const Row& row, int location) { return "D5 " + place(row, location) + " " + row.value; }

    static void type(QWidget* field, const QString& text)
    {
        QMetaObject::invokeMethod(field, "selectAll");
        QKeyEvent erase(QEvent::KeyPress, Qt::Key_Delete, Qt::NoModifier);
        QCoreApplication::sendEvent(field, &erase);
        for (const QChar character : text) {
            QKeyEvent key(QEvent::KeyPress, 0, Qt::NoModifier, character);
            QCoreApplication::sendEvent(field, &key);
        }
    }

    // Lets a field show something else.
    void change(const QString& name)
    {
        auto* field = find<QWidget>(name);
        if (auto* items = qobject_cast<QComboBox*>(field)) return items->setCurrentIndex(items->count() - 1);
        const QMetaProperty property = field->metaObject()->userProperty();
        property.write(field, property.type() == QVariant::Bool ? !property.read(field).toBool() : 0);
    }

    std::set<QString> clicked;
};
