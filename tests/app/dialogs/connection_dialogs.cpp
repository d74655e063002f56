/*
 * Drives the dialogs for serial port, IP address and product through their child widgets, found by
 * object name or type, and compares the public results they leave behind. The tests of the address
 * dialog also read and write the stored settings, which outlive each dialog. Their order therefore
 * counts: the first one expects the built-in defaults, which an accepted dialog would replace.
 */
#include "dialogs/comdialog.h"
#include "dialogs/myipaddressdialog.h"
#include "dialogs/productselection.h"
#include "sensor/serialports.h"
#include "windows.h"

#include <QComboBox>
#include <QDialogButtonBox>
#include <QKeyEvent>
#include <QPushButton>
#include <QSpinBox>

namespace {

QSettings settings() { return QSettings("Orvanta GmbH", "Kavalo"); }

// A call such as shownIn({-1, 0, 0, 0}) builds a dialog just for this reading. A first part of -1
// stands for no address, so the dialog falls back to the stored answers or its defaults.
std::vector<int> shownIn(const myIpAddressDialog& dialog)
{
    std::vector<int> values;
    for (const char* name : {"ip1", "ip2", "ip3", "ip4", "spinBoxUdpPort"})
        values.push_back(dialog.findChild<QSpinBox*>(name)->value());
    return values;
}

} // namespace

TEST(SerialPorts, SelectTheFirstOneOfTheSensorsConverter)
{
    // The sensor's converter is recognised by its manufacturer, in upper or lower case and with
    // more text behind it. Of several the first in the list wins, so ttyUSB1 comes before ttyUSB0
    // in the second case. Without one the first port is selected, and an empty list selects
    // nothing.
    const struct
    {
        QList<SerialPort> ports;
        const char *selected, *manufacturer;
    } cases[] = {
        {{{"ttyS0", ""}, {"ttyUSB0", "FTDI"}}, "ttyS0", ""},
        {{{"ttyS0", ""}, {"ttyUSB1", "Silicon Labs"}, {"ttyUSB0", "Silicon Labs"}}, "ttyUSB1", "Silicon Labs"},
        {{{"ttyUSB0", "silicon labs"}, {"ttyUSB1", "Silicon Labs Inc."}}, "ttyUSB0", "silicon labs"},
        {{}, "", ""},
    };
    for (const auto& [ports, selected, manufacturer] : cases) {
        QComboBox list;
        fillWithSerialPorts(list, ports);
        EXPECT_EQ(list.count(), ports.size());
        EXPECT_EQ(list.currentText(), selected);
        EXPECT_EQ(list.currentData(Qt::ToolTipRole).toString(), manufacturer);
    }
}

TEST(SerialPortChooser, TakesATypedName)
{
    COMDialog dialog;
    // The name is not in the list and ends in a blank, which has to be cut off.
    dialog.findChild<QComboBox*>()->setEditText("/dev/pts/3 ");
    dialog.findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
    EXPECT_EQ(dialog.result(), QDialog::Accepted);
    EXPECT_EQ(dialog.comPort, "/dev/pts/3");
}

TEST(SerialPortChooser, TakesTheFirstEnter)
{
    COMDialog dialog;
    auto& list = *dialog.findChild<QComboBox*>();
    // Known names replace the ports of this computer, so the expected result is the same
    // everywhere.
    list.clear();
    list.addItems({"ttyS10", "ttyUSB0"});
    list.lineEdit()->selectAll();
    dialog.show();
    QKeyEvent enter(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier);
    QCoreApplication::sendEvent(list.lineEdit(), &enter);
    EXPECT_EQ(dialog.result(), QDialog::Accepted);
    EXPECT_EQ(dialog.comPort, "ttyS10");
}

TEST(IpAddressDialog, BeginsWithTheLastAnswers)
{
    const std::vector<int> first{192, 168, 178, 253, 2050};
    EXPECT_EQ(shownIn({-1, 0, 0, 0}), first);
    // A stored part that is no number must give its default again and not 0.
    settings().setValue("IP2", "no number");
    EXPECT_EQ(shownIn({-1, 0, 0, 0}), first);

    // An address given to the dialog goes before the stored one, while the port still has its
    // default of 2050.
    myIpAddressDialog dialog(10, 0, 255, 7);
    EXPECT_EQ(shownIn(dialog), std::vector<int>({10, 0, 255, 7, 2050}));
    dialog.findChild<QPushButton*>("ok")->click();
    EXPECT_EQ(dialog.ipAddress, (std::array<uint8_t, 4>{10, 0, 255, 7}));

    myIpAddressDialog::rememberUdpPort(65535);
    EXPECT_EQ(shownIn({-1, 0, 0, 0}), std::vector<int>({10, 0, 255, 7, 65535}));
}

TEST(IpAddressDialog, FindsTheNetworkAdapterInWhateverRow)
{
    myIpAddressDialog first(10, 0, 0, 1);
    auto& adapters = *first.findChild<QComboBox*>("cbNetworkAdapter");
    const int last = adapters.count() - 1;
    // At least two rows are needed, or the first and the last one could not be told apart below.
    ASSERT_GT(last, 0);
    adapters.setCurrentIndex(last);
    first.findChild<QPushButton*>("ok")->click();
    EXPECT_EQ(settings().value("adapter"), last);
    const QVariant remembered = settings().value("adapterName");

    // The stored name goes before the stored row, and the row counts only if the name is missing
    // or not found. Accepting without a new choice keeps the name of an unplugged adapter, so it
    // is found again later. Choosing another row replaces it.
    const struct
    {
        const char* name;
        int row;
        QVariant adapterName;
        int found, chosen;
        QVariant stored;
    } cases[] = {
        {"moved", 0, remembered, last, last, remembered},
        {"unplugged", last, "no such adapter", last, last, "no such adapter"},
        {"unplugged, and another one chosen", 0, "no such adapter", 0, last, remembered},
        {"remembered by an older version", last, {}, last, last, remembered},
    };
    for (const auto& [name, row, adapterName, found, chosen, stored] : cases) {
        settings().setValue("adapter", row);
        settings().setValue("adapterName", adapterName);
        const myIpAddressDialog dialog(10, 0, 0, 1);
        auto& list = *dialog.findChild<QComboBox*>("cbNetworkAdapter");
        EXPECT_EQ(list.currentIndex(), found) << name;
        list.setCurrentIndex(chosen);
        dialog.findChild<QPushButton*>("ok")->click();
        EXPECT_EQ(settings().value("adapterName"), stored) << name;
    }
}

TEST(IpAddressDialog, TakesAnAddressTypedInOneGo)
{
    myIpAddressDialog dialog(192, 168, 178, 253);
    dialog.show();
    QApplication::setActiveWindow(&dialog);
    // The focus is looked up again for each character, because typing the address moves on from
    // one field to the next.
    for (const QChar character : QString("127.0.0.2")) {
        QKeyEvent key(QEvent::KeyPress, 0, Qt::NoModifier, character);
        QCoreApplication::sendEvent(dialog.focusWidget(), &key);
    }
    dialog.findChild<QPushButton*>("ok")->click();
    EXPECT_EQ(dialog.ipAddress, (std::array<uint8_t, 4>{127, 0, 0, 2}));
}

TEST(ProductSelection, GivesTheModelThatIsChosen)
{
    for (const int model : {3422, 3423, 3436, 3437}) {
        productselection dialog;
        // Choosing a model closes the dialog at once, with no further button.
        dialog.findChild<QAbstractButton*>(QString("radio%1").arg(model))->click();
        EXPECT_EQ(dialog.result(), QDialog::Accepted);
        EXPECT_EQ(dialog.productCode, model);
    }
}

TEST(ProductSelection, GivesTheFirstModelToTheKeyboard)
{
    for (const Qt::Key key : {Qt::Key_Return, Qt::Key_Space}) {
        productselection dialog;
        dialog.show();
        QApplication::setActiveWindow(&dialog);
        // Both halves of a key press are sent, since a button reacts to the space bar only when it
        // is released.
        for (const QEvent::Type type : {QEvent::KeyPress, QEvent::KeyRelease}) {
            QKeyEvent event(type, key, Qt::NoModifier);
            QCoreApplication::sendEvent(dialog.focusWidget(), &event);
        }
        EXPECT_EQ(dialog.productCode, 3422) << key;
    }
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
