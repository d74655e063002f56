// The main window's half of the UART link, with a sensor made of software.
#include "shell/mainwindow.h"
#include "fakesensor.h"

#include <QAction>
#include <QApplication>
#include <QComboBox>
#include <QDialog>
#include <QDialogButtonBox>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QRadioButton>
#include <QTimer>
#include <gtest/gtest.h>

namespace {

// Chooses the sensor's port when asked, closes message boxes, and keeps their texts.
struct User : QObject
{
    QString port;
    std::vector<std::string> messages;

    explicit User(const FakeSensor& sensor) : port(QString::fromStdString(sensor.port()))
    {
        qApp->installEventFilter(this);
    }
    bool eventFilter(QObject* object, QEvent* event) override
    {
        auto* dialog = qobject_cast<QDialog*>(object);
        if (!dialog || event->type() != QEvent::Show) return false;
        if (const auto* box = qobject_cast<QMessageBox*>(dialog)) {
            messages.push_back(box->text().toStdString());
            QTimer::singleShot(0, dialog, &QDialog::accept);
        } else {
            dialog->findChild<QComboBox*>("comboBox_COMPortList")->setCurrentText(port);
            auto* ok = dialog->findChild<QDialogButtonBox*>("buttonBox")->button(QDialogButtonBox::Ok);
            QTimer::singleShot(0, ok, &QPushButton::click);
        }
        return false;
    }
};

struct Window : MainWindow
{
    explicit Window(int productCode) : MainWindow(nullptr, productCode) {}

    template <class Widget> Widget& find(const char* name) const { return *findChild<Widget*>(name); }
    void trigger(const char* action) const { find<QAction>(action).trigger(); }
    std::string text(const char* label) const { return find<QLabel>(label).text().toStdString(); }
    bool isConnected() const { return find<QAction>("actionDisconnect2").isEnabled(); }
};

TEST(MainWindow, ShowsTheSensorAndItsSettings)
{
    const FakeSensor sensor(3436);
    User user(sensor);
    const Window window(3436);
    window.trigger("actionConnect2");
    EXPECT_EQ(user.messages, std::vector<std::string>());
    ASSERT_TRUE(window.isConnected());
    EXPECT_EQ(window.text("labelProductCodeValue"), "3436");
    EXPECT_EQ(window.text("labelSensorFirmwareValueMaster"), "v 2.15");
    EXPECT_EQ(window.text("labelSerialNoValueMaster"), "20263436");
    EXPECT_EQ(window.text("labelSDKVersionValue"), "v 7.017");
    EXPECT_TRUE(window.find<QRadioButton>("rbTargetListInterface_ETH").isChecked());

    EXPECT_TRUE(window.find<QAction>("actionTarget_Clustering").isChecked());
    window.find<QRadioButton>("rbClusteringOff").click();
    EXPECT_FALSE(window.find<QAction>("actionTarget_Clustering").isChecked());
    window.trigger("actionFrequency_Channel_2");
    EXPECT_TRUE(window.find<QAction>("actionFrequency_Channel_2").isChecked());
    EXPECT_FALSE(window.find<QAction>("actionFrequency_Channel_1").isChecked());

    window.trigger("actionDisconnect2");
    EXPECT_FALSE(window.isConnected());
    EXPECT_EQ(user.messages, std::vector<std::string>());
}

TEST(MainWindow, RefusesAnotherModelAndFreesItsPort)
{
    const FakeSensor sensor(3423);
    User user(sensor);
    const Window window(3436);
    window.trigger("actionConnect2");
    EXPECT_EQ(user.messages, std::vector<std::string>{"Productcode does not match!"});
    EXPECT_FALSE(window.isConnected());

    const Window right(3423);
    right.trigger("actionConnect2");
    EXPECT_TRUE(right.isConnected());
}

TEST(MainWindow, ShowsTheSensorsStateAfterAFailedChange)
{
    FakeSensor sensor(3422);
    User user(sensor);
    const Window window(3422);
    window.trigger("actionConnect2");
    ASSERT_TRUE(window.find<QRadioButton>("rbClusteringOn").isChecked());
    sensor.answerNext({0xFD, 0x00}); // refused
    window.find<QRadioButton>("rbClusteringOff").click();
    EXPECT_EQ(user.messages, std::vector<std::string>{"Target Clustering Enable/Disable failed!"});
    EXPECT_TRUE(window.find<QRadioButton>("rbClusteringOn").isChecked());
}

TEST(MainWindow, FollowsWhenTheDialogDisconnects)
{
    const FakeSensor sensor(3422);
    User user(sensor);
    const Window window(3422);
    window.trigger("actionConnect2");
    ASSERT_TRUE(window.isConnected());
    window.find<QPushButton>("pushButtonShowHWparm").click();
    for (QWidget* dialog : QApplication::topLevelWidgets())
        if (dialog->objectName() == "HardwareParameterDialog" && dialog->isVisible())
            dialog->findChild<QPushButton*>("pushButton_Disconnect")->click();
    EXPECT_FALSE(window.isConnected());
}

} // namespace

int main(int count, char** arguments)
{
    testing::InitGoogleTest(&count, arguments);
    const QApplication application(count, arguments);
    return RUN_ALL_TESTS();
}
