// The sensitivity dialog on a sensor made of software, whose margins are 3.0, 2.0 and 1.0 dB.
#include "bench.h"
#include "dialogs/sensitivitydialog.h"
#include "hwparam/hardwareparameterdialog.h"

#include <QDoubleSpinBox>
#include <QKeyEvent>
#include <QSlider>

namespace {

// Puts the dialog on the link of a bench whose sensor is of the given model, so that a test can
// move the widgets and compare the exact bytes that reach the sensor. Models with three margins
// send each in tenths of a dB: 4.0 dB is 40, so its request ends in 00 28.
struct Sensitivity : Bench
{
    // The base is built before the members, so the settings window whose link is borrowed here
    // exists by then.
    explicit Sensitivity(int model) : Bench(model), dialog(link(), model) {}

    static SensorLink& link() { return topLevel<HardwareParameterDialog>()->sensorLink(); }

    // The name must belong to a child of just this class, as the pointer is used without a check.
    template <class Widget> Widget& find(const char* name) { return *dialog.findChild<Widget*>(name); }
    std::string margins()
    {
        QStringList texts;
        for (const char* name : {"labelNearValue", "labelMainValue", "labelLongValue"})
            texts += find<QLabel>(name).text();
        return texts.join(" ").toStdString();
    }
    // The requests that follow.
    std::string click(const char* name)
    {
        // Drops the older requests, so that only those caused by the click are returned.
        sensor.requests();
        find<QPushButton>(name).click();
        return requests();
    }
    bool canSet() { return find<QPushButton>("pushButtonSet").isEnabled(); }

    sensitivitydialog dialog;
};

} // namespace

TEST(SensitivityDialog, WritesOnlyTheZonesThatTheUserMoves)
{
    Sensitivity test(3422);
    EXPECT_EQ(test.margins(), "3.0 2.0 1.0") << "the last one lies beyond its slider";
    // Filling the widgets from the sensor must not count as a move by the user.
    EXPECT_FALSE(test.canSet());

    test.find<QSlider>("horizontalSliderMain").setValue(-4);
    EXPECT_EQ(test.margins(), "3.0 4.0 1.0");
    EXPECT_EQ(test.click("pushButtonSet"), "D5 08 29 01 00 28");
    EXPECT_FALSE(test.canSet());
}

TEST(SensitivityDialog, ResetsEveryZoneEvenWhereTheSliderDoesNotMove)
{
    const struct
    {
        int model;
        const char *margins, *requests;
    } cases[] = {{3422, "2.5 3.6 3.5", "D5 08 28 01 00 19, D5 08 29 01 00 24, D5 08 2A 01 00 23"},
                 {3436, "6.0 2.9 2.4", "D5 08 28 01 00 3C, D5 08 29 01 00 1D, D5 08 2A 01 00 18"}};
    for (const auto& [model, margins, requests] : cases) {
        Sensitivity test(model);
        // The second round starts with the defaults already in the sensor and the sliders in
        // place. All three margins still have to be written.
        for (int round = 0; round < 2; ++round) {
            EXPECT_EQ(test.click("pushButtonDefault"), "") << "until Set";
            EXPECT_EQ(test.margins(), margins);
            EXPECT_EQ(test.click("pushButtonSet"), requests);
        }
    }
}

TEST(SensitivityDialog, KeepsWhatTheSensorDidNotTakeForAnotherTry)
{
    Sensitivity test(3436);
    // 40 lies above the slider's range. QSlider cuts it to its maximum, which goes out below as
    // hex 14, or 2.0 dB.
    test.find<QSlider>("horizontalSliderNear").setValue(40);
    test.find<QSlider>("horizontalSliderLong").setValue(0);
    // Refuses the write of the near zone alone. The long one is taken, so the next Set may send
    // only what is left.
    test.sensor.behave(refusing({0xD5, 0x08, 0x28}));
    test.click("pushButtonSet");
    EXPECT_EQ(test.messages(), "Error: Could not save NearRangeMargin Value");
    EXPECT_TRUE(test.canSet());

    test.sensor.behave({});
    EXPECT_EQ(test.click("pushButtonSet"), "D5 08 28 01 00 14");
    EXPECT_FALSE(test.canSet());
}

TEST(SensitivityDialog, SetsTheOnlyMarginOfModelsWithTracking)
{
    for (const int model : {3423, 3437}) {
        Sensitivity test(model);
        auto& margin = test.find<QDoubleSpinBox>("dSB_sensitivity");
        // QDialog hands Return to its default button only while that button is visible.
        test.dialog.show();
        margin.setValue(2.5);
        test.requests();
        QKeyEvent enter(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier);
        QCoreApplication::sendEvent(&margin, &enter);
        // The last four bytes, 40 20 00 00, are 2.5 as a big-endian float.
        EXPECT_EQ(test.requests(), "D5 08 B1 01 00 00 00 10 00 00 01 10 40 20 00 00");
        EXPECT_FALSE(test.canSet());

        // Default writes at once here, without Set. When the write is refused, the field has to
        // keep 2.5.
        test.sensor.behave(refusing({0xD5}));
        test.click("pushButtonDefault");
        EXPECT_EQ(test.messages(), "Error: Could not save Sensitivity Value");
        EXPECT_EQ(margin.value(), 2.5);

        test.sensor.behave({});
        test.click("pushButtonDefault");
        EXPECT_EQ(margin.value(), 4);
        EXPECT_FALSE(test.canSet());
        // A second dialog reads the sensor anew, which proves that the 4 is there and not just in
        // the field.
        EXPECT_EQ(sensitivitydialog(test.link(), model).findChild<QDoubleSpinBox*>()->value(), 4);
    }
}

TEST(SensitivityDialog, SaysOnceWhatItCouldNotRead)
{
    // 3422 has three margins to read and 3437 has one, but both must give a single message.
    for (const int model : {3422, 3437}) {
        Bench bench(model);
        bench.sensor.behave(silent());
        whenShown<sensitivitydialog>([](sensitivitydialog* dialog) { dialog->reject(); });
        bench.press("actionChange_Sensitivity");
        EXPECT_EQ(bench.messages(), "Can not read sensitivity setting.");
    }
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
