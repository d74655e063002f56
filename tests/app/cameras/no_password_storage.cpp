#include "cameras/network/mynetcamdialog.h"
#include "windows.h"

#include <QInputDialog>
#include <QListWidget>
#include <QPushButton>

int main(int argc, char** argv)
{
    qputenv("DBUS_SESSION_BUS_ADDRESS", "unix:path=/nowhere");
    return runWindowTests(argc, argv);
}

TEST(NoPasswordStorage, KeepsPasswordsUntilTheProgramEnds)
{
    QSettings settings("Orvanta GmbH", "Network Camera Manager");
    settings.setValue("NrOfCams", 1);
    settings.setValue("Cam0", "gate;rtsp://10.0.0.1/;admin;old secret;;;;;;0");
    settings.sync();
    QList<netCamEntry_t> cameras = loadCameraList();
    cameras << netCamEntry_t();
    setPassword(cameras[1], "new secret");
    EXPECT_TRUE(saveCameraList(cameras));

    cameras = loadCameraList();
    EXPECT_EQ(passwordOf(cameras[0]), "old secret");
    EXPECT_EQ(passwordOf(cameras[1]), "new secret");
    settings.sync();
    EXPECT_TRUE(settings.value("Cam0").toString().contains("old secret")) << "it would be lost";
    EXPECT_FALSE(settings.value("Cam1").toString().contains("new secret"));
    EXPECT_TRUE(myNetCamDialog().findChild<QLabel*>("labelSpacer")->text().contains("forgets the passwords"));
}

TEST(NoPasswordStorage, AsksForAForgottenPassword)
{
    QSettings settings("Orvanta GmbH", "Network Camera Manager");
    settings.setValue("NrOfCams", 1);
    settings.setValue("Cam0", "gate;rtsp://10.0.0.1/;admin;;;;;;;0");
    settings.setValue("Cam0Key", "of yesterday");
    settings.sync();
    myNetCamDialog dialog;
    dialog.findChild<QListWidget*>()->setCurrentRow(0);
    auto* connect = dialog.findChild<QPushButton*>("pushButtonConnect");
    whenShown<QInputDialog>([](QInputDialog* question) { question->reject(); });
    connect->click();
    EXPECT_EQ(dialog.streamAddress, "");
    whenShown<QInputDialog>([](QInputDialog* question) {
        question->setTextValue("secret");
        question->accept();
    });
    connect->click();
    EXPECT_EQ(dialog.streamAddress, "rtsp://admin:secret@10.0.0.1/");
    EXPECT_EQ(passwordOf(loadCameraList()[0]), "secret") << "and does not ask again before it ends";
}
