// Changing where an Ethernet sensor is and sends to, with a sensor made of software.
#include "bench.h"
#include "dialogs/connectiondialog_3436.h"
#include "dialogs/myipaddressdialog.h"
#include "dialogs/networksettings.h"
#include "hwparam/hardwareparameterdialog.h"
#include "waiting.h"

#include <QRadioButton>
#include <QSpinBox>

namespace {

// The expected traffic is put together from these pieces in the order of sending. Each piece but
// this one begins with its comma, so they can simply be added.
const std::string Read = "D2 00 29 01, D2 00 2A 01, D2 00 29 01, D2 00 2A 01"; // again after Ok
const std::string Stop = ", D1 00 01", Start = ", D1 00 00";
const std::string Sensor = ", D3 00 29 01 7F 00 00 03 FF 00 00 00 7F 00 00 01"; // 127.0.0.3, and the rest as it was
// The ports are sent with the high byte first: FF FD is 65533 and FF FC is 65532, as
// changeAddress() types them.
const std::string Destination = ", D3 00 2A 01 7F 00 00 01 FF FD FF FC";
const std::string Question = ", D6 01 04"; // after a silence
const std::string Changed = "Network settings successfully changed.\nPlease reconnect your system!";
const std::string Failed = "Changing Network settings failed.\nPlease reconnect your system!";

// Changes the last byte of the address, and both ports, of a sensor that sends to the highest ones.
std::string changeAddress(Bench& bench)
{
    // One round of answers for filling the dialog and one for the check after Ok. Both are alike,
    // since nothing is written if the second differs from what was shown.
    for (int read = 0; read < 2; ++read) {
        bench.sensor.answerNext({0xD2, 127, 0, 0, 2, 255, 0, 0, 0, 127, 0, 0, 1});
        // Ports 65535 and 65534, the upper end of what 16 bits hold. The fields have to take them
        // without cutting them off.
        bench.sensor.answerNext({0xD2, 127, 0, 0, 1, 0xFF, 0xFF, 0xFF, 0xFE});
    }
    // Has to be waiting before press(), during which the dialog opens and is answered.
    whenShown<networkSettings>([](networkSettings* dialog) {
        auto* last = dialog->findChild<QSpinBox*>("spinBox_ipConfig_ipAddressByte4");
        EXPECT_EQ(last->value(), 2);
        last->setValue(3);
        dialog->findChild<QSpinBox*>("spinBox_ipDestination_targetListPort")->setValue(65533);
        dialog->findChild<QSpinBox*>("spinBox_ipDestination_rawDataPort")->setValue(65532);
        dialog->findChild<QPushButton*>("okButton")->click();
    });
    return bench.press("actionNetwork_Settings");
}

} // namespace

TEST(NetworkSettings, HoldWhenTheSensorIsConnectedAgain)
{
    for (const int model : {3436, 3437, 3548}) {
        Bench bench(model);
        // The order matters: the sensor is stopped before the first record is written and started
        // only after the second.
        EXPECT_EQ(changeAddress(bench), Read + Stop + Sensor + Destination + Start);
        EXPECT_EQ(bench.messages(), Changed);

        std::string address;
        // Reads what the dialog offers and rejects it, so no connection is tried. Every byte gets
        // a point behind it, hence the one at the end of "127.0.0.3." below.
        const auto readAddress = [&address](myIpAddressDialog* dialog) {
            for (const char* byte : {"ip1", "ip2", "ip3", "ip4"})
                address += dialog->findChild<QSpinBox*>(byte)->text().toStdString() + ".";
            dialog->reject();
        };
        // This model asks for the address at once; the others first ask for the kind of
        // connection.
        if (model == 3548)
            whenShown<myIpAddressDialog>(readAddress);
        else
            whenShown<connectiondialog_3436>([=](connectiondialog_3436* choice) {
                // Set up before accept(), which leads on to the address dialog. The copied handler
                // still refers to the text outside, which lives until press() has returned.
                whenShown<myIpAddressDialog>(readAddress);
                choice->accept();
            });
        bench.press("actionConnect");
        EXPECT_EQ(address, "127.0.0.3.");
    }
}

TEST(NetworkSettings, LeaveTheSensorRunningWhenTheyFail)
{
    // Each case names the last request before the sensor is started again. With the first record
    // refused, for example, the second must not be sent any more. Where the sensor is silent
    // instead of refusing, the question after a silence comes in between.
    const struct
    {
        FakeSensor::Manners manners;
        std::string last;
    } cases[] = {
        {refusing({0xD3, 0x00, 0x29}), Sensor},
        {refusing({0xD3, 0x00, 0x2A}), Destination},
        {silent({0xD1, 0x00, 0x01}), Stop + Question},
        {silent({0xD3, 0x00, 0x29}), Sensor + Question},
    };
    for (const auto& [manners, last] : cases) {
        Bench bench(3437);
        bench.sensor.behave(manners);
        // Start has to follow every failure, even that of the stop itself: without an answer
        // nobody knows whether the sensor has stopped.
        EXPECT_THAT(changeAddress(bench), testing::EndsWith(last + Start));
        EXPECT_EQ(bench.messages(), Failed);
        EXPECT_TRUE(hasLabel(bench.window, "ERROR: Change Network settings failed!"));
    }
}

TEST(NetworkSettings, AreNotChangedWhenTheyCannotBeRead)
{
    Bench bench(3436);
    bench.sensor.behave(silent());
    bench.press("actionNetwork_Settings");
    EXPECT_EQ(bench.messages(), "Actual Network settings cannot read.\nPlease reconnect your system!");
}

TEST(NetworkSettings, AreNotWrittenToASensorThatWasPluggedInBehindTheDialog)
{
    const struct
    {
        FakeSensor::Bytes answer; // to the second question for one of the records
        FakeSensor::Manners manners;
    } cases[] = {
        {{0xD2, 127, 0, 0, 9, 255, 0, 0, 0, 127, 0, 0, 1}, {}},
        {{}, refusing({0xD2, 0x00, 0x2A})},
        {{}, silent()},
    };
    Bench bench(3436);
    for (const auto& [answer, manners] : cases) {
        // The two values are captured under their own names again because a lambda cannot capture
        // structured bindings directly before C++20.
        whenShown<networkSettings>([&, answer = answer, manners = manners](networkSettings* dialog) {
            dialog->findChild<QSpinBox*>("spinBox_ipConfig_ipAddressByte4")->setValue(3);
            // Changed only while the dialog is open. The first reading has been answered by then,
            // so the trouble hits the one after Ok.
            bench.sensor.behave(manners);
            if (!answer.empty()) bench.sensor.answerNext(answer);
            dialog->findChild<QPushButton*>("okButton")->click();
        });
        // Neither a stop nor a write: the sensor keeps running as it was.
        EXPECT_THAT(bench.press("actionNetwork_Settings"), testing::Not(testing::ContainsRegex("D1|D3")));
        EXPECT_EQ(bench.messages(), "Nothing was written: the sensor no longer tells what was shown. "
                                    "Is it another one?\nPlease open the settings again.");
        // The bench serves all cases, so the next one must begin with a sensor that answers again.
        bench.sensor.behave({});
    }
}

TEST(NetworkSettings, AreForSensorsThatSendByEthernet)
{
    Bench bench(3436);
    const auto& action = bench.find<QAction>("actionNetwork_Settings");
    EXPECT_TRUE(action.isEnabled());
    // The action follows the interface of the target list at once, in both directions, and goes
    // off with the connection.
    bench.press("rbTargetListInterface_SPI");
    EXPECT_FALSE(action.isEnabled());
    bench.press("rbTargetListInterface_ETH");
    EXPECT_TRUE(action.isEnabled());
    bench.press("actionDisconnect2");
    EXPECT_FALSE(action.isEnabled());
}

TEST(NetworkSettings, AreThereForAnEthernetSensorAfterSpiWasTried)
{
    Bench bench(3436, 3436);
    // Chooses the kind of connection and accepts whatever address is offered next.
    const auto connectTo = [&](const char* choice) {
        whenShown<connectiondialog_3436>([=](connectiondialog_3436* dialog) {
            dialog->findChild<QRadioButton*>(choice)->click();
            whenShown<myIpAddressDialog>([](myIpAddressDialog* address) { address->accept(); });
            dialog->accept();
        });
        bench.press("actionConnect");
    };
    connectTo("radioButtonSPI");
    EXPECT_EQ(bench.messages(), "Error: Can´t connect to the Beagle SPI device!\n"
                                "Its library libbeagle.so is missing or can´t be loaded.");
    bench.connectUart();
    const auto& action = bench.find<QAction>("actionNetwork_Settings");
    EXPECT_FALSE(action.isEnabled());
    SensorLink& link = topLevel<HardwareParameterDialog>()->sensorLink();
    // Sends to this computer, with a target list port that is free, so the test does not depend on
    // a fixed one.
    const ZervIPDestination destination = {{127, 0, 0, 1}, freePort(), 4100};
    // An assertion that ends the test, since the Ethernet connection below relies on this
    // destination.
    ASSERT_EQ(link.call(SERIAL(Zerv_setIPDestination), 1000, ZervRam, destination), 0);
    connectTo("radioButtonEthernet");
    EXPECT_TRUE(action.isEnabled());

    changeAddress(bench);
    EXPECT_FALSE(bench.find<QAction>("actionDisconnect").isEnabled()) << "it is elsewhere now";
    // Connecting by Ethernet is not enough: with the target list on SPI the action has to stay
    // off.
    bench.press("rbTargetListInterface_SPI");
    connectTo("radioButtonEthernet");
    EXPECT_FALSE(action.isEnabled()) << "it does not send by Ethernet";
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
