#include "cameras/mycamera.h"
#include "cameras/network/mynetcamdialog.h"
#include "common/guiwait.h"
#include "windows.h"

#include <QComboBox>
#include <QPushButton>
#include <QTcpServer>

int main(int argc, char** argv)
{
    QCoreApplication::addLibraryPath(FAKE_PLUGINS);
    return runWindowTests(argc, argv);
}

TEST(LocalCameras, AreShownUpright)
{
    myCamera panel;
    auto& cameras = *panel.findChild<QComboBox*>();
    ASSERT_EQ(cameras.count(), 3);
    EXPECT_EQ(cameras.itemText(1), "Fake camera 1");
    EXPECT_EQ(cameras.itemText(2), "choose network camera...");

    auto& picture = *panel.findChild<QWidget*>("labelPicture");
    const auto isUpright = [&] {
        const QImage seen = picture.grab().toImage();
        const QPoint middle = seen.rect().center();
        return qGray(seen.pixel(middle - QPoint(20, 20))) == 255 && qGray(seen.pixel(middle + QPoint(20, 20))) == 0;
    };
    EXPECT_TRUE(happens(isUpright)) << "the first one, from the start";
    panel.slotSetCamera(1);
    EXPECT_FALSE(isUpright()) << "no picture of the old one";
    EXPECT_TRUE(happens(isUpright));

    whenShown<myNetCamDialog>([](myNetCamDialog* list) { list->findChild<QPushButton*>("pushButtonCancel")->click(); });
    cameras.setCurrentIndex(2);
    panel.slotSetCamera(2);
    EXPECT_EQ(cameras.currentIndex(), 1) << "the camera goes on";

    QTcpServer silent;
    ASSERT_TRUE(silent.listen(QHostAddress::LocalHost));
    whenShown<myNetCamDialog>([&](myNetCamDialog* list) {
        list->streamAddress = QString("rtsp://127.0.0.1:%1/").arg(silent.serverPort());
        list->accept();
    });
    panel.slotSetCamera(2);
    pause(200);
    EXPECT_FALSE(isUpright()) << "the network camera has its place";
    panel.slotSetCamera(0);
    EXPECT_TRUE(panel.findChild<QWidget*>("pushButtonDisconnect")->isHidden()) << "and gives it back";
}
