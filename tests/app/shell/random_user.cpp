// A user at both windows, who types, writes, reads and connects at random. Now and then an answer gets lost, or the
// sensor restarts, or is another one when it answers again. After that each control shows what the sensor has.
//
// What it has tells a second Kavalo, which is connected anew to a sensor with the same settings, and reads them all.
//
// Other users, to look for faults:
//
//     random_user --gtest_shuffle --gtest_random_seed=1 --gtest_repeat=100
#include "bench.h"
#include "hwparam/hardwareparameterdialog.h"

#include <QCheckBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QRadioButton>
#include <QRegularExpression>
#include <QTabWidget>
#include <random>
#include <set>
#include <sstream>

namespace {

// A std::ostream cannot print a QString by itself, and both the log of steps and the list of wrong
// controls contain many.
std::ostream& operator<<(std::ostream& stream, const QString& text) { return stream << text.toStdString(); }

// Fields of the settings window and the button that reads them from the RAM. Those for the EEPROM, and the buttons that
// write, are named alike.
constexpr struct Group
{
    // The first name may be that of a page, a box or a single control; fieldsOf() copes with all
    // of them.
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

// Some of these are buttons and others are actions, which are no widgets. canPress() treats them
// differently.
constexpr const char* mainControls[] = {
    "rbClusteringOn",           "rbClusteringOff",           "actionTarget_Clustering",   "rbRCS",
    "rbScaledAmplitude",        "actionFrequency_Channel_1", "actionFrequency_Channel_2", "rbTargetListInterface_SPI",
    "rbTargetListInterface_ETH"};

using Shown = std::map<QString, QString>; // by the names of the controls

// Both windows, and their sensor.
class Kavalo : public Bench
{
public:
    explicit Kavalo(int model) : Bench(model)
    {
        // More than one Kavalo exists at a time, each with a settings window among the top-level
        // widgets. The port tells which one belongs to this sensor.
        for (QWidget* each : QApplication::topLevelWidgets())
            if (auto* found = qobject_cast<HardwareParameterDialog*>(each);
                found && found->getPortName().toStdString() == sensor.port())
                dialog = found;
        window.hide(); // drawing takes long
    }

    void connectAgain()
    {
        if (isConnected()) press("actionDisconnect2");
        connectUart();
    }

    // Until all is read that the windows read by themselves.
    void settle()
    {
        // Events come first, as they may cause new requests. The loop ends after a round in which
        // the sensor was asked nothing.
        do
            QCoreApplication::processEvents();
        while (!sensor.requests().empty());
    }

    void click(const QString& button) { find(button)->click(); }
    // A question that changes nothing in the sensor, for when an answer, or the lack of one, is
    // all that matters.
    void ask() { click("pushButton_Standart_Read_FirmwareVersion"); }

    void writeSerialNumber(int number)
    {
        dialog->findChild<QLineEdit*>("lineEdit_serialNumber")->setText(QString::number(number));
        click("pushButton_Standart_Write_SerialNumber");
    }

    // On the pages of this model
    std::vector<Group> shownGroups() const
    {
        std::vector<Group> shown;
        const auto* pages = dialog->findChild<QTabWidget*>("tabWidget");
        // Searches the pages that the tab widget holds and not the whole dialog, because a page
        // that is removed from a tab widget is not deleted and could still be found.
        for (const Group& group : groups)
            for (int i = 0; i < pages->count(); ++i)
                if (pages->widget(i)->findChild<QWidget*>(group.fields)) shown.push_back(group);
        return shown;
    }

    std::vector<QWidget*> fieldsOf(const Group& group, bool eeprom) const
    {
        auto* place = dialog->findChild<QWidget*>(at(eeprom, group.fields));
        QWidgetList widgets = place->findChildren<QWidget*>();
        // findChildren() leaves out the widget it starts from, which is itself the field where the
        // group names a single control.
        widgets += place;
        std::vector<QWidget*> fields, all;
        for (QWidget* widget : widgets) {
            if (!qobject_cast<QAbstractSpinBox*>(widget) && !qobject_cast<QComboBox*>(widget) &&
                !qobject_cast<QCheckBox*>(widget))
                continue;
            all.push_back(widget);
            // Keeps the fields whose name fits the memory. comboBox_ModulationBandwith, for
            // example, names neither, so for the EEPROM nothing is left and all are given instead.
            if (widget->objectName().contains("EEPROM") == eeprom) fields.push_back(widget);
        }
        return fields.empty() ? all : fields; // some stand for both
    }

    void read(const Group& group, bool eeprom)
    {
        // Some groups have one button for both memories, which goes by the location chosen in a
        // list. So the choice has to come before the click.
        chooseLocation(eeprom);
        click(at(eeprom, group.readRam));
    }
    void write(const Group& group, bool eeprom)
    {
        chooseLocation(eeprom);
        // The name for reading turns into that for writing: pushButton_ReadRAM becomes
        // pushButton_WriteRAM, and ramRead becomes ramWrite.
        click(at(eeprom, group.readRam).replace("read", "write").replace("Read", "Write"));
    }

    // False where nothing can be written.
    bool type(QWidget* field, int number)
    {
        // A field may have a write button of its own, named after what follows its first
        // underscore: checkBox_signalProcessingRcsCalibrationEnable_RAM leads to
        // pushButton_signalProcessingRcsCalibrationEnable_RAM_write. Without such a button only
        // the field itself counts.
        const auto* button = find("pushButton_" + field->objectName().section('_', 1) + "_write");
        if (!field->isEnabledTo(dialog) || (button && !button->isEnabledTo(dialog))) return false;
        if (auto* items = qobject_cast<QComboBox*>(field)) {
            // With 4 items the number 7 gives index 1, as 7 % 3 is 1. The list needs at least two
            // items.
            items->setCurrentIndex(number % (items->count() - 1)); // the last one may stand for no value
            // Setting the index by code does not emit activated(), which a choice by the user
            // does.
            emit items->activated(items->currentIndex());
        }
        if (auto* box = qobject_cast<QCheckBox*>(field)) box->click();
        if (auto* whole = qobject_cast<QSpinBox*>(field)) whole->setValue(number);
        // Spin boxes bring a number outside their range to the nearest limit, so what is shown may
        // differ from the number given.
        if (auto* decimal = qobject_cast<QDoubleSpinBox*>(field)) decimal->setValue(number);
        return true;
    }

    Shown readSettings(bool eeprom)
    {
        click("pushButton_Read_Standart"); // also shows the target list interface
        for (const Group& group : shownGroups())
            read(group, eeprom);
        settle();
        return settings();
    }

    // What the settings window shows; nothing where that is no value, or the mark of a failure.
    Shown settings() const
    {
        Shown shown;
        // Lists the fields of both memories, whichever was read last. A field that stands for both
        // has one entry, with what was read last.
        for (const Group& group : shownGroups())
            for (const bool eeprom : {false, true})
                for (const QWidget* field : fieldsOf(group, eeprom))
                    shown[field->objectName()] = content(field);
        for (const char* name : {"radioButtonTargetListInterfaceSPI", "radioButtonTargetListInterfaceETH"}) {
            const auto* button = dialog->findChild<QRadioButton*>(name);
            // A hidden button counts as showing nothing, whatever its state is.
            shown[name] = button->isHidden() ? "" : button->isChecked() ? "on" : "off";
        }
        const QString number = dialog->findChild<QLineEdit*>("lineEdit_serialNumber")->text();
        shown["lineEdit_serialNumber"] = number == "n.a." ? "" : number;
        return shown;
    }

    Shown mainWindow() const
    {
        Shown shown;
        // The state of each control is part of its text, so one that is wrongly disabled differs
        // even if it shows the right value.
        for (const char* name : {"labelSerialNoValueMaster", "rbClusteringOn", "actionTarget_Clustering", "rbRCS",
                                 "actionFrequency_Channel_1", "actionFrequency_Channel_2", "rbTargetListInterface_SPI"})
            shown[name] = QString::fromStdString(Bench::shown(name)) + (isEnabled(name) ? "" : ", disabled");
        return shown;
    }

    bool canPress(const char* control) const
    {
        // An action gives null here, and then it is enough that it is enabled. Buttons are asked
        // whether they would show if the window did, since the constructor has hidden it.
        const auto* button = qobject_cast<QWidget*>(&Bench::find<QObject>(control));
        return isEnabled(control) && (!button || button->isVisibleTo(&window));
    }

private:
    static QString at(bool eeprom, QString name)
    {
        // Case matters: RAM is replaced, but the letters in RampA are left alone. The second step
        // is for the names that write ramRead.
        return eeprom ? name.replace("RAM", "EEPROM").replace("ramRead", "eepromRead") : name;
    }

    QPushButton* find(const QString& button) const { return dialog->findChild<QPushButton*>(button); }
    // Read as a property, because widgets and actions both have it while their common base class
    // has no such method.
    bool isEnabled(const char* control) const { return Bench::find<QObject>(control).property("enabled").toBool(); }

    void chooseLocation(bool eeprom)
    {
        // Sets every list whose name ends in _Location, so the caller need not know which one
        // belongs to a group.
        for (QComboBox* location : dialog->findChildren<QComboBox*>(QRegularExpression("_Location$")))
            location->setCurrentText(eeprom ? "EEPROM" : "RAM");
    }

    // With a minimum of 0 the mark of a failure is 0, and with one of -10 it is -1. A true value
    // that equals the mark counts as nothing, too, which is why number() gives neither.
    static QString content(const QWidget* field)
    {
        // A failure is -1, or the nearest number that the field can show.
        if (const auto* whole = qobject_cast<const QSpinBox*>(field))
            return whole->value() == std::max(-1, whole->minimum()) ? "" : whole->cleanText();
        if (const auto* decimal = qobject_cast<const QDoubleSpinBox*>(field))
            return decimal->value() == std::max(-1., decimal->minimum()) ? "" : decimal->cleanText();
        // The pattern has to fit the whole text, so an item that merely contains one of these
        // words is kept.
        if (const auto* items = qobject_cast<const QComboBox*>(field))
            return items->currentText().remove(QRegularExpression("^(-1|n\\.a\\.|not available|Not Supported)$"));
        // The last kind that fieldsOf() lets through, so the cast succeeds for its fields.
        const auto* box = qobject_cast<const QCheckBox*>(field);
        return box->checkState() == Qt::PartiallyChecked ? "" : box->isChecked() ? "on" : "off";
    }

    HardwareParameterDialog* dialog = nullptr;
};

struct RandomUser : testing::TestWithParam<int>
{
    // Reads both memories once, so that the first comparison already has values to start from.
    RandomUser()
    {
        kavalo.readSettings(false);
        kavalo.readSettings(true);
    }

    // The list must not be empty, as the number is taken modulo its size. The result refers into
    // the list and lives no longer than that.
    template <class Items> const auto& pick(const Items& items) { return items[random() % std::size(items)]; }

    // Does something in one of the windows.
    void act(bool isWell)
    {
        std::vector<QWidget*> shownAnew;
        // Of 20 numbers, 11 change settings, 6 press a control of the main window, 1 writes a
        // serial number and 2 connect again.
        const size_t kind = random() % 20;
        if (kind < 11) {
            shownAnew = changeSettings();
        } else if (kind < 17) {
            const char* control = pick(mainControls);
            const bool takesLong = strstr(control, "TargetList");
            // Three out of four tries at the target list interface are dropped to save time. Such
            // a step does nothing and leaves no trace in the log.
            if (!kavalo.canPress(control) || (takesLong && random() % 4)) return;
            steps << control;
            kavalo.press(control);
        } else if (kind < 18) {
            // Counts up, so an old number that is still shown cannot be mistaken for the new one.
            steps << "write serial number " << ++serialNumber;
            kavalo.writeSerialNumber(serialNumber);
        } else {
            steps << "connect again";
            kavalo.connectAgain();
        }
        // Waits for the answers before the messages are fetched, so that a complaint is logged
        // with the step that caused it.
        kavalo.settle();
        const QString messages = QString::fromStdString(kavalo.messages()).replace('\n', ' ');
        steps << (messages.isEmpty() ? "" : ": ") << messages << "\n";
        if (!isWell || !messages.isEmpty()) return; // they may still show what was typed
        // After a reading or writing without complaint these fields must show what the sensor has,
        // so they are compared again.
        for (const QWidget* field : shownAnew)
            typed.erase(field->objectName());
    }

    // Types into fields of a group, or reads or writes them all, or both. Gives those that were read or written.
    std::vector<QWidget*> changeSettings()
    {
        // A copy, because pick() refers into a temporary list that is gone after this line.
        const Group group = pick(kavalo.shownGroups());
        const bool eeprom = random() % 2;
        const std::vector<QWidget*> fields = kavalo.fieldsOf(group, eeprom);
        for (size_t count = random() % 3; count > 0; --count) {
            QWidget* field = pick(fields);
            if (!kavalo.type(field, number())) continue;
            // Noted before any reading or writing. Only act() takes the name out again, and only
            // if all went well.
            typed.insert(field->objectName());
            steps << "type " << field->objectName() << ", ";
        }
        // 0 leaves the typed values unsent, 1 reads, and 2 and 3 write, so writing is twice as
        // likely as reading.
        const size_t button = random() % 4;
        if (button == 0) return {};
        steps << (button == 1 ? "read " : "write ") << (eeprom ? "EEPROM " : "RAM ") << group.fields;
        button == 1 ? kavalo.read(group, eeprom) : kavalo.write(group, eeprom);
        return fields;
    }

    void beginTrouble()
    {
        const size_t kind = random() % 8;
        // 0 is a restart, which in half of the cases brings another sensor; 1 to 4 only lose
        // answers; 5 to 7 exchange the sensor without a restart.
        const bool isRestart = kind == 0, isExchange = kind > 4 || (isRestart && random() % 2);
        if (isExchange) setUpAnother();
        const auto exchange = [=] {
            if (!isExchange) return;
            kavalo.sensor.become(fresh.sensor);
            typed.clear(); // that was for the last one
        };
        if (isRestart) {
            steps << "restart, ";
            QTimer::singleShot(0, exchange); // while it counts down
            kavalo.click("pushButton_ResetSensor");
            kavalo.settle();
        } else if (isExchange) {
            // One answer gets lost first, so the exchange happens during a silence, as when a
            // sensor is unplugged.
            kavalo.sensor.lose("-");
            kavalo.ask();
            exchange();
        }
        // Here the new sensor answers everything from the start, so the exchange is tried without
        // further trouble.
        if (kind == 7) return;
        std::string fates;
        // One or two marks, each after up to four blanks, as in "  - ~". The blanks move the
        // trouble to different places in the steps that follow.
        for (size_t count = 1 + random() % 2; count > 0; --count)
            fates += std::string(random() % 5, ' ') + "-~"[random() % 2];
        steps << '"' << fates << "\", ";
        kavalo.sensor.lose(fates);
    }

    void endTrouble()
    {
        // Drops what is left of the planned losses, which would otherwise disturb the comparison.
        kavalo.sensor.lose({});
        if (!kavalo.isConnected()) kavalo.connectAgain();
        // Asked even if the connection still stands, so that the windows have heard from the
        // sensor once more before they are compared.
        kavalo.ask();
        kavalo.settle();
    }

    void setUpAnother()
    {
        for (int count = 0; count < 5; ++count) {
            const Group group = pick(fresh.shownGroups());
            // Prepares the sensor of the second Kavalo, from which beginTrouble() then copies. The
            // one under test sees nothing of this.
            for (QWidget* field : fresh.fieldsOf(group, true))
                fresh.type(field, number());
            fresh.write(group, true);
        }
        // Also unlike every number given before, so the two sensors can be told apart.
        fresh.writeSerialNumber(++serialNumber);
        fresh.settle();
        // Fetched only to be dropped: random values may be refused, and that is no fault here.
        fresh.messages();
        steps << "another sensor, ";
    }

    // Tells the controls that show something else. Those that had a value before still have one.
    testing::AssertionResult showsWhatTheSensorHas(const Shown& before = {})
    {
        fresh.messages(); // it hears those of the first one, too
        // The second Kavalo gets the state of the sensor under test and connects anew, so nothing
        // it showed earlier can pass for an answer.
        fresh.sensor.become(kavalo.sensor);
        fresh.connectAgain();
        // Initialised from left to right, so the main window is read after both memories.
        const Shown ram = fresh.readSettings(false), eeprom = fresh.readSettings(true), main = fresh.mainWindow();
        EXPECT_EQ(fresh.messages(), "");

        std::ostringstream wrong;
        for (const auto& [name, content] : kavalo.settings()) {
            const auto old = before.find(name);
            // An empty field is wrong only if it had a value before: "5" that became "" is
            // reported, while "" that stayed "" is passed over. Without an earlier state every
            // empty field is let through.
            const bool hasValue = !content.isEmpty() || (old != before.end() && !old->second.isEmpty());
            // It is enough to match one of the memories, because a field that stands for both
            // shows the one read last.
            if (hasValue && !typed.count(name) && content != ram.at(name) && content != eeprom.at(name))
                wrong << name << " shows \"" << content << "\", not \"" << eeprom.at(name) << "\"\n";
        }
        for (const auto& [name, content] : kavalo.mainWindow())
            if (content != main.at(name))
                wrong << name << " shows \"" << content << "\", not \"" << main.at(name) << "\"\n";
        if (wrong.str().empty()) return testing::AssertionSuccess();
        return testing::AssertionFailure() << "\n" << wrong.str() << "\nSeed " << seed << ":\n" << steps.str();
    }

    // From 1 to 7, which avoids -1 and 0, the values that content() may take for a failure.
    int number() { return 1 + static_cast<int>(random() % 7); }

    // The same user on every run, unless shuffling is asked for; then the seed is that of the test
    // program. It must be declared before the generator, which is initialised with it.
    const int seed = GTEST_FLAG_GET(shuffle) ? testing::UnitTest::GetInstance()->random_seed() : 29;
    // Each model gets a range of its own: 3422 with seed 29 gives 342200029. So the models do not
    // repeat each other's steps.
    std::mt19937 random{static_cast<uint32_t>(100000 * GetParam() + seed)};
    Kavalo kavalo{GetParam()}, fresh{GetParam()};
    std::set<QString> typed; // fields that may show what the user typed
    int serialNumber = 100;
    std::ostringstream steps;
};

} // namespace

TEST_P(RandomUser, SeesWhatTheSensorHas)
{
    for (int round = 0; round < 3; ++round) {
        // Taken anew in each round, so that a value lost during the trouble of one round is not
        // held against the next.
        const Shown before = kavalo.settings();
        for (int step = 0; step < 12; ++step)
            act(true);
        // Ends the test at the first difference, as later steps would only bury it in the log.
        ASSERT_TRUE(showsWhatTheSensorHas(before));

        beginTrouble();
        for (int step = 0; step < 3; ++step)
            act(false);
        endTrouble();
        // Compared without the earlier state, since after lost answers a field may rightly show
        // the mark of a failure.
        ASSERT_TRUE(showsWhatTheSensorHas());
    }
}

// The tests are named after the product code instead of an index, so one model can be chosen with
// a filter.
INSTANTIATE_TEST_SUITE_P(Model, RandomUser, testing::Values(3422, 3423, 3436, 3437), testing::PrintToStringParamName());

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
