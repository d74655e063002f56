#include "cameras/network/editcam.h"
#include "cameras/network/mynetcamdialog.h"
#include "cameras/network/passwordstorage.h"
#include "windows.h"

#include <QListWidget>
#include <QMessageBox>
#include <QPushButton>

int main(int argc, char** argv) { return runWindowTests(argc, argv); }

namespace {

class CameraList : public testing::Test
{
protected:
    ~CameraList() override { settings.clear(); }

    void store(const QStringList& cameras)
    {
        settings.setValue("NrOfCams", cameras.size());
        for (int i = 0; i < cameras.size(); ++i)
            settings.setValue(QString("Cam%1").arg(i), cameras[i]);
        settings.sync();
    }

    QStringList stored()
    {
        settings.sync();
        QStringList values;
        for (const QString& key : settings.allKeys())
            values << key + "=" + settings.value(key).toString();
        return values;
    }

    QSettings settings{"Orvanta GmbH", "Network Camera Manager"};
};

void fill(editcam& editor, const char* field, const QString& text)
{
    editor.findChild<QLineEdit*>(field)->setText(text);
}

void click(QWidget& window, const char* button) { window.findChild<QPushButton*>(button)->click(); }

} // namespace

TEST_F(CameraList, ReadsWhatIsStored)
{
    store({"gate;rtsp://10.0.0.1/a;b;c=1;user;old secret;maker;model;1.0;77;hw;1", "nine;fields;;;;;;;0", "",
           "road;rtsp://admin:p@ss:w/#rd@10.0.0.2/s@1;;;;;;;;0"});
    QList<netCamEntry_t> cameras = loadCameraList();
    ASSERT_EQ(cameras.size(), 2);
    EXPECT_EQ(cameras[0].address, "rtsp://10.0.0.1/a;b;c=1");
    EXPECT_EQ(cameras[0].userName, "user");
    EXPECT_EQ(cameras[0].hardwareId, "hw");
    EXPECT_EQ(passwordOf(cameras[0]), "old secret");
    EXPECT_EQ(cameras[1].address, "rtsp://10.0.0.2/s@1");
    EXPECT_EQ(cameras[1].userName, "admin");
    EXPECT_EQ(passwordOf(cameras[1]), "p@ss:w/#rd");

    EXPECT_TRUE(saveCameraList(cameras));
    EXPECT_FALSE(stored().join('\n').contains(QRegularExpression("secret|p@ss")));
    EXPECT_EQ(settings.value("Cam0"), "gate;rtsp://10.0.0.1/a;b;c=1;user;;maker;model;1.0;77;hw;1");
    EXPECT_FALSE(settings.contains("Cam2"));
    cameras = loadCameraList();
    EXPECT_EQ(passwordOf(cameras[0]), "old secret");
    EXPECT_EQ(passwordOf(cameras[1]), "p@ss:w/#rd");

    const QString gate = cameras[0].passwordKey, road = cameras[1].passwordKey;
    cameras.removeFirst();
    saveCameraList(cameras);
    settings.setValue("NrOfCams", 2147483647);
    settings.sync();
    EXPECT_EQ(loadCameraList().size(), 1);
    EXPECT_EQ(readPassword(gate), "");
    EXPECT_EQ(readPassword(road), "p@ss:w/#rd") << "moved up by one";
    EXPECT_EQ(stored().size(), 3) << stored().join('\n').toStdString();
}

TEST_F(CameraList, PutsTheLoginIntoTheAddress)
{
    const struct
    {
        const char *address, *user, *password, *stream;
    } cases[] = {
        {"rtsp://10.0.0.1/s", "", "", "rtsp://10.0.0.1/s"},
        {"rtsp://10.0.0.1/s", "admin", "p@ss/wörd:%", "rtsp://admin:p%40ss%2Fw%C3%B6rd%3A%25@10.0.0.1/s"},
        {"rtsp://10.0.0.1/s", "ad%40min", "100%4", "rtsp://ad%40min:100%254@10.0.0.1/s"},
        {"rtsp://10.0.0.1/?from=rtsp://b", "", "x", "rtsp://:x@10.0.0.1/?from=rtsp://b"},
        {"10.0.0.1/s", "admin", "x", "10.0.0.1/s"},
    };
    for (const auto& tried : cases) {
        netCamEntry_t camera;
        camera.address = tried.address;
        camera.userName = tried.user;
        camera.password = tried.password;
        EXPECT_EQ(buildStreamAddress(camera), tried.stream);
    }
}

TEST_F(CameraList, TakesTheLoginOutOfTheAddress)
{
    const struct
    {
        const char *typed, *user, *password, *address;
    } cases[] = {
        {"user:pass@host", "user", "pass", "host"},
        {"rtsp://user:p@ss/w#rd?@host:554/path", "user", "p@ss/w#rd?", "rtsp://host:554/path"},
        {"rtsp://admin:/?#@10.0.0.1", "admin", "/?#", "rtsp://10.0.0.1"},
        {"rtsp://admin:1234567/8@10.0.0.1/s", "admin", "1234567/8", "rtsp://10.0.0.1/s"},
        {"rtsp://admin:a/b@c@camera/s", "admin", "a/b@c", "rtsp://camera/s"},
        {"rtsp://admin:x@camera/live@main", "admin", "x", "rtsp://camera/live@main"},
        {"rtsp://admin:x@10.0.0.1/a@b.org?c=d@e.org", "admin", "x", "rtsp://10.0.0.1/a@b.org?c=d@e.org"},
        {"rtsp://admin@[fe80::1]/s@1", "admin", "", "rtsp://[fe80::1]/s@1"},
        {"rtsp://admin:x@camera/a@b.org", "admin", "x", "rtsp://camera/a@b.org"},
        {"rtsp://admin:x@camera?from=rtsp://a:b@10.0.0.1", "admin", "x", "rtsp://camera?from=rtsp://a:b@10.0.0.1"},
        {"rtsp:/admin:x@10.0.0.1/s", "admin", "x", "rtsp:/10.0.0.1/s"},
    };
    QString address, user, password;
    for (const auto& tried : cases) {
        address = tried.typed;
        EXPECT_TRUE(takeLogin(address, user, password)) << tried.typed;
        EXPECT_EQ(address, tried.address);
        EXPECT_EQ(user, tried.user) << tried.typed;
        EXPECT_EQ(password, tried.password) << tried.typed;
    }
    for (const char* withoutLogin :
         {"rtsp://10.0.0.1/s", "rtsp://10.0.0.1/a:b@c", "rtsp://camera:554/s@1", "rtsp://[fe80::1]:554/s@1",
          "rtsp://camera?from=rtsp://admin:x@10.0.0.1", "10.0.0.1/s@1"}) {
        address = withoutLogin;
        EXPECT_FALSE(takeLogin(address, user, password)) << withoutLogin;
        EXPECT_EQ(address, withoutLogin);
    }
}

TEST_F(CameraList, ActsOnTheSelectedCamera)
{
    store({"road;rtsp://10.0.0.1/;;;;;;;;0", "road;rtsp://10.0.0.2/;;;;;;;;0", "gate;rtsp://10.0.0.3/;;;;;;;;0"});
    myNetCamDialog dialog;
    auto& rows = *dialog.findChild<QListWidget*>();
    for (const char* button : {"pushButtonEdit", "pushButtonRemove", "pushButtonConnect"})
        EXPECT_FALSE(dialog.findChild<QPushButton*>(button)->isEnabled()) << "nothing is selected";

    rows.setCurrentRow(1);
    whenShown<editcam>([](editcam* editor) {
        EXPECT_EQ(editor->findChild<QLineEdit*>("lineEditAddress")->text(), "rtsp://10.0.0.2/");
        fill(*editor, "lineEditAddress", "rtsp://admin:ge/he#im@10.0.0.9/");
        click(*editor, "pushButtonOk");
    });
    click(dialog, "pushButtonEdit");
    EXPECT_EQ(settings.value("Cam1"), "road;rtsp://10.0.0.9/;admin;;;;;;;0");
    EXPECT_EQ(rows.currentRow(), 1);

    rows.setCurrentRow(0);
    for (const auto& [answer, left] : {std::pair{QMessageBox::No, 3}, {QMessageBox::Yes, 2}}) {
        whenShown<QMessageBox>([answer = answer](QMessageBox* question) { question->button(answer)->click(); });
        click(dialog, "pushButtonRemove");
        EXPECT_EQ(rows.count(), left);
    }
    EXPECT_FALSE(dialog.findChild<QPushButton*>("pushButtonConnect")->isEnabled());

    whenShown<editcam>([](editcam* editor) {
        fill(*editor, "lineEditName", "yard");
        fill(*editor, "lineEditAddress", "rtsp://10.0.0.4/");
        click(*editor, "pushButtonOk");
    });
    click(dialog, "pushButtonAdd");
    EXPECT_EQ(rows.currentItem()->text(), "yard");
    EXPECT_TRUE(dialog.findChild<QPushButton*>("pushButtonConnect")->isEnabled());

    rows.setCurrentRow(0);
    click(dialog, "pushButtonConnect");
    EXPECT_EQ(dialog.streamAddress, "rtsp://admin:ge%2Fhe%23im@10.0.0.9/");
    EXPECT_EQ(dialog.result(), QDialog::Accepted);
}

TEST_F(CameraList, TakesOnlyWholeEntries)
{
    netCamEntry_t old;
    old.name = "gate";
    QList<netCamEntry_t> cameras{old};
    const struct
    {
        const char *name, *model, *address, *message;
    } cases[] = {
        {"gate", "", "rtsp://10.0.0.1/", "Device Name already exists!"},
        {"road", "a;b", "rtsp://10.0.0.1/", "; is not allowed!"},
        {"road", "", "", "Please enter the rstp address!"},
        {"", "", "rtsp://10.0.0.1/", "Please enter a name!"},
    };
    editcam editor(nullptr, &cameras, -1);
    for (const auto& tried : cases) {
        fill(editor, "lineEditName", tried.name);
        fill(editor, "lineEditModel", tried.model);
        fill(editor, "lineEditAddress", tried.address);
        QString message;
        whenShown<QMessageBox>([&](QMessageBox* box) {
            message = box->text();
            box->accept();
        });
        click(editor, "pushButtonOk");
        EXPECT_EQ(message, tried.message);
    }
    EXPECT_EQ(cameras.size(), 1);
    fill(editor, "lineEditName", "road");
    fill(editor, "lineEditAddress", "rtsp://10.0.0.1/a;b");
    click(editor, "pushButtonOk");
    EXPECT_EQ(cameras.size(), 2);
}
