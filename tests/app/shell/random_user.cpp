// A user at both windows for a while, with a sensor whose answers get lost, that is away for a moment, or that is
// another one afterwards. Then each control shows what the sensor has.
//
// What that is tells another Kavalo, which has just been connected to a sensor with the same settings and reads them
// all. To look for faults, let it run with other seeds:
//
//     build/debug/tests/random_user --gtest_shuffle --gtest_repeat=100 --gtest_random_seed=1
#include "bench.h"
#include "hwparam/hardwareparameterdialog.h"

#include <QCheckBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QRadioButton>
#include <QRegularExpression>
#include <QTabWidget>
#include <cstring>
#include <random>
#include <set>

namespace {

std::ostream& operator<<(std::ostream& stream, const QString& text) { return stream << text.toStdString(); }

// Fields of the settings window, and the button that reads them from the RAM. The others are named alike.
constexpr struct Group
{
    const char *fields, *readRam;
} groups[] = {
    {"comboBox_ModulationBandwith", "pushButton_Standart_Read_ModulationBandwith"},
    {"comboBox_RampA_ChannelFrequencys", "pushButton_Standart_Read_RampA"},
    {"comboBox_RampB_ChannelFrequencys", "pushButton_Standart_Read_RampB"},
    {"comboBox_Standart_AntennaSwitch", "pushButton_Standart_Read_TxAntenna"},
    {"comboBox_FrequencyChannel", "pushButton_ReadFrequencyChannel"},
    {"tab_AK5804", "pushButton_ReadRAM"},
    {"tab_interference", "pushButton_interference_RAM_read"},
    {"tab_threshold", "pushButton_threshold_RAM_read"},
    {"groupBox_9", "pushButton_signalProcessing_RAM_read"},
    {"checkBox_signalProcessingRcsCalibrationEnable_RAM", "pushButton_signalProcessingRcsCalibrationEnable_RAM_read"},
    {"groupBox_6", "pushButton_fftProcessing_RAM_read"},
    {"groupBox_23", "pB_detectionDopplerDirection_ramRead_allParameters"},
    {"tab_dbf", "pushButton_dbfThreshold_RAM_read"},
    {"groupBox_4", "pushButton_timeClustering_RAM_read"},
    {"groupBox_10", "pushButton_targetClustering_RAM_read"},
    {"comboBox_targetClusteringEnable_RAM", "pushButton_targetClusteringEnable_RAM_read"},
    {"tab_stopBar", "pushButton_sb_RAM_read"},
};

constexpr const char* mainControls[] = {
    "rbTargetListInterface_SPI", "rbTargetListInterface_ETH", "rbClusteringOn",
    "rbClusteringOff",           "actionTarget_Clustering",   "rbRCS",
    "rbScaledAmplitude",         "actionFrequency_Channel_1", "actionFrequency_Channel_2",
};

class Kavalo : public Bench
{
public:
    Kavalo(int model, std::mt19937& random) : Bench(model), random(random)
    {
        window.hide(); // nobody looks
        for (QWidget* window : QApplication::topLevelWidgets())
            if (auto* found = qobject_cast<HardwareParameterDialog*>(window);
                found && found->getPortName().toStdString() == sensor.port())
                dialog = found;
    }

    void reconnect()
    {
        if (isConnected()) press("actionDisconnect2");
        connectUart();
    }

    void settle()
    {
        do {
            sensor.requests();
            QCoreApplication::processEvents();
        } while (!sensor.requests().empty());
    }

    void click(const QString& button)
    {
        auto* found = dialog->findChild<QPushButton*>(button);
        if (!found) throw std::invalid_argument(button.toStdString());
        found->click();
    }

    std::vector<Group> shownGroups()
    {
        std::vector<Group> shown;
        const auto* pages = dialog->findChild<QTabWidget*>("tabWidget");
        for (const Group& group : groups)
            for (int i = 0; i < pages->count(); ++i)
                if (pages->widget(i)->findChild<QWidget*>(group.fields)) shown.push_back(group);
        return shown;
    }

    static QString at(bool eeprom, QString name)
    {
        return eeprom ? name.replace("RAM", "EEPROM").replace("ramRead", "eepromRead") : name;
    }

    std::vector<QWidget*> fieldsOf(const Group& group, bool eeprom)
    {
        auto* place = dialog->findChild<QWidget*>(at(eeprom, group.fields));
        std::vector<QWidget*> fields, both;
        QList<QWidget*> widgets = place->findChildren<QWidget*>();
        widgets += place;
        for (QWidget* widget : widgets) {
            if (!qobject_cast<QAbstractSpinBox*>(widget) && !qobject_cast<QComboBox*>(widget) &&
                !qobject_cast<QCheckBox*>(widget))
                continue;
            both.push_back(widget);
            if (widget->objectName().contains("EEPROM") == eeprom) fields.push_back(widget);
        }
        return eeprom && fields.empty() ? both : fields;
    }

    // Reads or writes all fields of a group.
    using Bench::press;
    void press(const Group& group, bool eeprom, bool writes)
    {
        for (QComboBox* location : dialog->findChildren<QComboBox*>(QRegularExpression("_Location$")))
            location->setCurrentText(eeprom ? "EEPROM" : "RAM");
        QString button = at(eeprom, group.readRam);
        if (writes) button.replace("read", "write").replace("Read", "Write");
        click(button);
    }

    void readAll(bool eeprom)
    {
        click("pushButton_Read_Standart");
        for (const Group& group : shownGroups())
            press(group, eeprom, false);
        settle();
    }

    void writeSerialNumber(int number)
    {
        dialog->findChild<QLineEdit*>("lineEdit_serialNumber")->setText(QString::number(number));
        click("pushButton_Standart_Write_SerialNumber");
    }

    void ask() { click("pushButton_Standart_Read_FirmwareVersion"); }

    // False for a field that is only read.
    bool type(QWidget* field)
    {
        const auto* button =
            dialog->findChild<QPushButton*>("pushButton_" + field->objectName().section('_', 1) + "_write");
        if (!field->isEnabledTo(dialog) || (button && !button->isEnabledTo(dialog))) return false;
        const int number = 1 + int(random() % 7);
        if (auto* items = qobject_cast<QComboBox*>(field)) {
            const int item = number % (items->count() - 1); // the last one may stand for no value
            items->setCurrentIndex(item);
            emit items->activated(item);
        } else if (auto* box = qobject_cast<QCheckBox*>(field)) {
            box->click();
        } else if (auto* whole = qobject_cast<QSpinBox*>(field)) {
            whole->setValue(number);
        } else if (auto* decimal = qobject_cast<QDoubleSpinBox*>(field)) {
            decimal->setValue(number);
        }
        return true;
    }

    // By name, what a user sees in the settings window; nothing where it shows no value.
    std::map<QString, QString> settings()
    {
        std::map<QString, QString> contents;
        const QRegularExpression none("^(-1|n\\.a\\.|not available|Not Supported)$");
        const auto add = [&](const QWidget* widget, const QString& content) {
            contents[widget->objectName()] = none.match(content).hasMatch() ? "" : content;
        };
        for (const Group& group : shownGroups())
            for (const bool eeprom : {false, true})
                for (const QWidget* field : fieldsOf(group, eeprom)) {
                    // A failure is shown as -1, or as what comes next to it.
                    if (auto* whole = qobject_cast<const QSpinBox*>(field))
                        add(field, whole->value() == std::max(-1, whole->minimum()) ? "" : whole->cleanText());
                    if (auto* decimal = qobject_cast<const QDoubleSpinBox*>(field))
                        add(field, decimal->value() == std::max(-1., decimal->minimum()) ? "" : decimal->cleanText());
                    if (auto* items = qobject_cast<const QComboBox*>(field)) add(field, items->currentText());
                    if (auto* box = qobject_cast<const QCheckBox*>(field))
                        add(field, box->checkState() == Qt::PartiallyChecked ? "" : box->isChecked() ? "on" : "off");
                }
        for (const char* name : {"radioButtonTargetListInterfaceSPI", "radioButtonTargetListInterfaceETH"}) {
            auto* button = dialog->findChild<QRadioButton*>(name);
            add(button, button->isHidden() ? "" : button->isChecked() ? "on" : "off");
        }
        auto* number = dialog->findChild<QLineEdit*>("lineEdit_serialNumber");
        add(number, number->text());
        return contents;
    }

    bool canPress(const char* control)
    {
        if (control == std::string("actionTarget_Clustering")) control = "rbClusteringOn"; // which the tracker disables
        return isShown(control) && find<QObject>(control).property("enabled").toBool();
    }
    bool isShown(const char* control)
    {
        const auto* widget = qobject_cast<QWidget*>(&find<QObject>(control));
        return !widget || widget->isVisibleTo(&window);
    }

    std::map<QString, QString> mainWindow()
    {
        std::map<QString, QString> contents;
        for (const char* name : mainControls)
            if (isShown(name))
                contents[name] = QString::fromStdString(shown(name)) +
                                 (find<QObject>(name).property("enabled").toBool() ? "" : ", disabled");
        contents["labelSerialNoValueMaster"] = QString::fromStdString(shown("labelSerialNoValueMaster"));
        return contents;
    }

    std::mt19937& random;
    HardwareParameterDialog* dialog = nullptr;
};

struct RandomUser : testing::TestWithParam<int>
{
    RandomUser()
    {
        for (const bool eeprom : {false, true})
            kavalo.readAll(eeprom);
    }

    template <class Items> auto& pick(Items& items) { return items[random() % std::size(items)]; }
    template <class Item> Item pick(std::vector<Item>&& items) { return items[random() % items.size()]; }

    // What another Kavalo shows otherwise.
    std::string wrong()
    {
        fresh.sensor.become(kavalo.sensor);
        fresh.messages();
        fresh.reconnect();
        fresh.readAll(false);
        const auto ram = fresh.settings();
        fresh.readAll(true);
        const auto both = fresh.settings();
        EXPECT_EQ(fresh.messages(), "");

        std::ostringstream wrong;
        for (const auto& [name, content] : kavalo.settings())
            if (!content.isEmpty() && !typed.count(name) && content != ram.at(name) && content != both.at(name))
                wrong << name << " shows " << content << ", not " << both.at(name) << "\n";
        const auto expected = fresh.mainWindow();
        for (const auto& [name, content] : kavalo.mainWindow())
            if (content != expected.at(name))
                wrong << "main window: " << name << " shows " << content << ", not " << expected.at(name) << "\n";
        return wrong.str();
    }

    // Does one thing in one of the windows.
    void act(bool isWell)
    {
        const size_t kind = random() % 20;
        std::vector<QWidget*> shownAnew;
        if (kind < 11) {
            shownAnew = changeSettings();
        } else if (kind < 17) {
            const char* control = pick(mainControls);
            if (!kavalo.canPress(control)) return;
            if (strstr(control, "TargetList") && random() % 4) return; // takes a second
            steps << control;
            kavalo.press(control);
        } else if (kind < 18) {
            steps << "write serial number " << ++serialNumber;
            kavalo.writeSerialNumber(serialNumber);
        } else {
            steps << "connect again";
            kavalo.reconnect();
        }
        kavalo.settle();
        const QString messages = QString::fromStdString(kavalo.messages()).replace('\n', ' ');
        steps << (messages.isEmpty() ? "" : " -> ") << messages << "\n";
        if (!isWell || !messages.isEmpty()) return; // they may still show what was typed
        for (const QWidget* field : shownAnew)
            typed.erase(field->objectName());
    }

    // Types into some fields, and perhaps writes or reads a group of them then.
    std::vector<QWidget*> changeSettings()
    {
        const Group group = pick(kavalo.shownGroups());
        const bool eeprom = random() % 2;
        const std::vector<QWidget*> fields = kavalo.fieldsOf(group, eeprom);
        for (size_t count = random() % 3; count > 0; --count) {
            QWidget* field = pick(fields);
            if (!kavalo.type(field)) continue;
            typed.insert(field->objectName());
            steps << "type " << field->objectName() << ", ";
        }
        const size_t button = random() % 4;
        if (button == 0) return {};
        steps << (button == 1 ? "read " : "write ") << (eeprom ? "EEPROM " : "RAM ") << group.fields;
        kavalo.press(group, eeprom, button != 1);
        return fields;
    }

    void loseAnswers()
    {
        std::string fates;
        for (size_t count = 1 + random() % 2; count > 0; --count)
            fates += std::string(random() % 5, ' ') + "-~"[random() % 2];
        steps << "\"" << fates << "\" ";
        kavalo.sensor.lose(fates);
    }

    // Sets up another sensor, which then comes to the cable.
    void prepareAnother()
    {
        for (int count = 0; count < 5; ++count) {
            const Group group = pick(fresh.shownGroups());
            for (QWidget* field : fresh.fieldsOf(group, true))
                fresh.type(field);
            fresh.press(group, true, true);
        }
        fresh.writeSerialNumber(++serialNumber);
        fresh.settle();
        steps << "another sensor, ";
    }

    void exchangeSilent()
    {
        prepareAnother();
        kavalo.sensor.lose("-");
        kavalo.ask();
        kavalo.sensor.become(fresh.sensor);
    }

    void restart()
    {
        const bool isExchanged = random() % 2;
        if (isExchanged) prepareAnother();
        steps << "restart, ";
        QTimer::singleShot(0, [&] { // while it counts down
            if (isExchanged) kavalo.sensor.become(fresh.sensor);
        });
        kavalo.click("pushButton_ResetSensor");
        kavalo.settle();
    }

    std::mt19937 random{uint32_t(100000 * GetParam() + testing::UnitTest::GetInstance()->random_seed())};
    Kavalo kavalo{GetParam(), random}, fresh{GetParam(), random};
    std::set<QString> typed; // fields that show what the user typed
    std::ostringstream steps;
    int serialNumber = 100;
};

} // namespace

TEST_P(RandomUser, SeesWhatTheSensorHas)
{
    for (int round = 0; round < 4; ++round) {
        for (int step = 0; step < 12; ++step)
            act(true);
        ASSERT_EQ(wrong(), "") << steps.str();

        const size_t trouble = random() % 8;
        if (trouble == 0) restart();
        if (trouble > 4) exchangeSilent();
        if (trouble < 7) loseAnswers();
        for (int step = 0; step < 3; ++step)
            act(false);
        kavalo.sensor.lose({});
        if (!kavalo.isConnected()) kavalo.reconnect();
        kavalo.ask();
        kavalo.settle();
        ASSERT_EQ(wrong(), "") << steps.str();
    }
}

INSTANTIATE_TEST_SUITE_P(Model, RandomUser, testing::Values(3422, 3423, 3436, 3437), testing::PrintToStringParamName());

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
