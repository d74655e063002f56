#include "cameras/network/editcam.h"
#include "cameras/network/logindialog.h"
#include "cameras/network/searchdialog.h"
#include "onvifdevice.h"
#include "windows.h"

#include <QListWidget>
#include <QMessageBox>
#include <QPushButton>

namespace {

// The computer has two networks, and the camera hangs on the second one.
class SearchTest : public testing::Test
{
protected:
    static void SetUpTestSuite()
    {
        system("ip address add 10.1.0.1/24 dev host; ip address add 10.2.0.1/24 dev sensors;"
               "ip address add 10.2.0.64/24 dev sensors");
    }

    // From the list of found cameras to its login.
    static void choose(searchdialog& search, const QString& password, int row = 0)
    {
        auto* found = search.findChild<QListWidget*>();
        ASSERT_TRUE(happens([=] { return found->count() > row; }));
        found->setCurrentRow(row);
        logIn(search, password);
    }

    static void logIn(searchdialog& search, const QString& password)
    {
        whenShown<logindialog>([=](logindialog* login) {
            login->findChild<QLineEdit*>("lineEditUsername")->setText("Jörg & <Söhne>");
            login->findChild<QLineEdit*>("lineEditPassword")->setText(password);
            login->findChild<QPushButton*>("pushButtonOk")->click();
        });
        search.findChild<QPushButton*>("pushButtonSelect")->click();
    }
};

} // namespace

TEST_F(SearchTest, FillsInTheCameraThatTheUserChooses)
{
    fake::OnvifDevice camera("10.2.0.64");
    camera.user = "Jörg & <Söhne>";
    camera.password = "gehéim";
    camera.ownAddress = "192.0.2.64";
    camera.streamUri = "rtsp://192.0.2.64:8554/stream?a=1&b=2";
    camera.clockOffset = 3600;

    QList<netCamEntry_t> cameras;
    editcam editor(nullptr, &cameras, -1);
    whenShown<searchdialog>([&](searchdialog* search) {
        choose(*search, "gehéim");
        EXPECT_EQ(search->findChild<QListWidget*>()->count(), 1);
    });
    editor.findChild<QPushButton*>("pushButtonSearch")->click();

    const auto text = [&](const char* field) { return editor.findChild<QLineEdit*>(field)->text(); };
    EXPECT_EQ(text("lineEditAddress"), "rtsp://10.2.0.64:8554/stream?a=1&b=2")
        << camera.questions.join(' ').toStdString();
    EXPECT_EQ(text("lineEditUsername"), "Jörg & <Söhne>");
    EXPECT_EQ(text("lineEditPassword"), "gehéim");
    EXPECT_EQ(text("lineEditName"), "Eye 1");
    EXPECT_EQ(text("lineEditManufacturer"), "Fake & Söhne");
    EXPECT_EQ(text("lineEditFirmwareVersion"), "1.2.3");
    EXPECT_EQ(text("lineEditSerialNumber"), "4711");
    EXPECT_EQ(text("lineEditHardwareID"), "88");
}

TEST_F(SearchTest, TellsWhatTheCameraDoesNotAnswer)
{
    const QByteArray noXml = "HTTP/1.1 200 OK\r\nContent-Length: 5\r\n\r\n<what";
    const auto compress = [](const QByteArray& reply) {
        const int body = reply.indexOf("\r\n\r\n") + 4;
        return "HTTP/1.1 200 OK\r\nContent-Encoding: deflate\r\n\r\n" + qCompress(reply.mid(body)).mid(4);
    };
    const struct
    {
        QString password;
        std::function<QByteArray(QByteArray)> change;
        const char* message; // none: the camera is taken
    } cases[] = {
        {"wrong", {}, "Camera Profile"},
        {"admin", [=](auto) { return noXml; }, "Camera DateTime"},
        {"admin", [](auto reply) { return reply.replace("med:Profiles", "med:Nothings"); }, "Camera Profile"},
        {"admin",
         [](auto reply) {
             reply.replace("Content-Length", "X").replace("</env:Body>", "</env:Body>" + QByteArray(2 << 20, ' '));
             return reply;
         },
         "Camera DateTime"},
        {"admin", compress, "Camera DateTime"}, // it could be of any size
        {"admin", [](auto reply) { return reply.replace("sch:Media>", "sch:Events>"); }, nullptr}, // has GetServices
    };
    fake::OnvifDevice camera("10.2.0.64");
    camera.user = "Jörg & <Söhne>";
    camera.streamUri = "file:///etc/passwd";
    searchdialog search;
    for (const auto& tried : cases) {
        camera.change = tried.change;
        QString message;
        if (tried.message)
            whenShown<QMessageBox>([&](QMessageBox* box) {
                message = box->text();
                box->accept();
            });
        choose(search, tried.password);
        EXPECT_TRUE(message.contains(tried.message)) << tried.message << " " << message.toStdString();
    }
    EXPECT_EQ(search.result(), QDialog::Accepted);
    EXPECT_EQ(search.model, "Eye 1");
    EXPECT_EQ(search.streamUri, "") << "no address of a stream";
}

TEST_F(SearchTest, LogsInOverHttpWithoutTellingThePassword)
{
    const struct
    {
        QString kind, password;
        int tries;
        bool isAccepted;
    } cases[] = {
        {"Digest", "wrong", 2, false},
        {"Basic", "gehéim", 3, false}, // at both paths, and with a digest in the question
        {"Digest", "gehéim", 2, true},
        {"Basic realm=\"x, Digest\", Digest algorithm=SHA-256, realm=\"y\", nonce=\"z\", "
         "Digest opaque=\"5c=\", qop=\"auth-int,auth\",",
         "gehéim", 2, true},
    };
    for (const auto& tried : cases) {
        fake::OnvifDevice camera("10.2.0.64", 8080);
        camera.user = "Jörg & <Söhne>";
        camera.password = "gehéim";
        camera.httpLogin = tried.kind;
        searchdialog search;
        if (!tried.isAccepted) whenShown<QMessageBox>([](QMessageBox* box) { box->accept(); });
        choose(search, tried.password);
        EXPECT_EQ(search.result() == QDialog::Accepted, tried.isAccepted) << tried.kind.toStdString();
        EXPECT_EQ(search.serialNumber, tried.isAccepted ? "4711" : "");
        EXPECT_FALSE(camera.questions.contains("password in clear"));
        EXPECT_EQ(camera.questions.count("GetSystemDateAndTime"), tried.tries) << tried.kind.toStdString();
    }
}

TEST_F(SearchTest, FindsTheServiceOfATypedAddress)
{
    const struct
    {
        const char *typed, *path;
        quint16 port;
    } cases[] = {
        {"10.2.0.64", "/onvif/device_service", 80},    {"10.2.0.64", "/onvif/device_service", 8080},
        {"10.2.0.64", "/onvif/services", 80},          {"10.2.0.64", "/onvif/services", 8080},
        {"10.2.0.64:99", "/onvif/device_service", 99}, {"::1", "/onvif/device_service", 80},
        {"[::1]:99", "/onvif/device_service", 99},     {"10.2.0.64:80/", "/onvif/device_service", 80},
        {"http://10.2.0.64/", "/onvif/services", 80},  {"HTTP://me@[::1]:99/a", "/onvif/device_service", 99},
    };
    for (const auto& tried : cases) {
        fake::OnvifDevice camera(QString(tried.typed).contains("::1") ? "::1" : "10.2.0.64", tried.port);
        camera.user = "Jörg & <Söhne>";
        camera.path = tried.path;
        searchdialog search;
        search.findChild<QLineEdit*>("lineEditIpAddress")->setText(tried.typed);
        logIn(search, "admin");
        EXPECT_EQ(search.model, "Eye 1") << tried.typed << tried.path;
    }
}

TEST_F(SearchTest, AsksOnlyThePortThatIsTyped)
{
    fake::OnvifDevice other("10.2.0.64", 8080);
    for (const char* typed : {"10.2.0.64:99", "10.2.0.64:8O80"}) {
        searchdialog search;
        search.findChild<QLineEdit*>("lineEditIpAddress")->setText(typed);
        whenShown<QMessageBox>([](QMessageBox* box) { box->accept(); });
        logIn(search, "admin");
        EXPECT_EQ(search.result(), QDialog::Rejected) << typed;
        EXPECT_FALSE(other.questions.contains("GetSystemDateAndTime")) << typed;
    }
}

TEST_F(SearchTest, LogsInForTheClockWhereTheCameraWantsThat)
{
    const auto byFault = [](const QByteArray& reply) {
        return reply.startsWith("HTTP/1.1 401")
                   ? QByteArray("HTTP/1.1 400 Bad Request\r\n\r\n<e:Envelope><e:Body><e:Fault><e:Code><e:Subcode>"
                                "<e:Value>ter:NotAuthorized</e:Value></e:Subcode></e:Code></e:Fault></e:Body>"
                                "</e:Envelope>")
                   : reply;
    };
    const struct
    {
        std::function<QByteArray(QByteArray)> change;
        const char* password;
    } cases[] = {{{}, "admin"}, {byFault, "admin"}, {byFault, "wrong"}};
    for (const auto& tried : cases) {
        fake::OnvifDevice camera("10.2.0.64", 8080);
        camera.user = "Jörg & <Söhne>";
        camera.hidesClock = true;
        camera.change = tried.change;
        searchdialog search;
        const bool isRight = camera.password == tried.password;
        whenShown<QMessageBox>([](QMessageBox* box) { box->accept(); });
        choose(search, tried.password);
        EXPECT_EQ(search.model, isRight ? "Eye 1" : "");
        EXPECT_EQ(camera.questions.count("password"), isRight ? 0 : 1) << "it may lock the user out";
    }
}

TEST_F(SearchTest, FindsTheStreamWhereverTheCameraSays)
{
    const struct
    {
        const char *told, *taken;
        bool isSimple = false;
    } cases[] = {
        {"rtsp://192.0.2.64:554/s", "rtsp://10.2.0.64:554/s"}, // where its media service is, too
        {"rtsp://0.0.0.0/s", "rtsp://10.2.0.64/s"},
        {"rtsp://127.0.0.1/s", "rtsp://10.2.0.64/s"},
        {"rtsp://localhost/s", "rtsp://10.2.0.64/s"},
        {"rtsp://192.0.2.7:8554/s", "rtsp://192.0.2.7:8554/s"},
        {"rtsp://recorder.example/s", "rtsp://recorder.example/s"},
        {"rtsp://192.0.2.64/s", "rtsp://10.2.0.64/s", true}, // it names no host to compare with
    };
    for (const auto& tried : cases) {
        fake::OnvifDevice camera("10.2.0.64");
        camera.user = "Jörg & <Söhne>";
        camera.ownAddress = "192.0.2.64";
        camera.streamUri = tried.told;
        camera.isSimple = tried.isSimple;
        camera.change = [](auto reply) { return reply.replace("sch:Uri", "any:Uri"); }; // a namespace of its own
        searchdialog search;
        choose(search, "admin");
        EXPECT_EQ(search.streamUri, tried.taken) << tried.told;
    }
}

TEST_F(SearchTest, TellsTheCamerasOfARecorderApart)
{
    fake::OnvifDevice first("10.2.0.64", 8001), second("10.2.0.64", 8011);
    first.user = second.user = "Jörg & <Söhne>";
    second.streamUri = "rtsp://10.2.0.64/2";
    searchdialog search;
    auto* found = search.findChild<QListWidget*>();
    ASSERT_TRUE(happens([=] { return found->count() == 2; }));
    const QList<QListWidgetItem*> rows = found->findItems(":8010/onvif/device_service", Qt::MatchContains);
    ASSERT_EQ(rows.size(), 1);
    choose(search, "admin", found->row(rows.first()));
    EXPECT_EQ(search.streamUri, "rtsp://10.2.0.64/2");
}

TEST_F(SearchTest, CancelEndsAQuestion)
{
    fake::OnvifDevice camera("10.2.0.64");
    camera.change = [](auto) { return QByteArray(); };
    searchdialog search;
    search.show();
    QTimer cancel;
    QObject::connect(&cancel, &QTimer::timeout, [&] {
        if (!camera.questions.contains("GetSystemDateAndTime")) return;
        cancel.stop();
        search.findChild<QPushButton*>("pushButtonCancel")->click();
    });
    cancel.start(10);
    QElapsedTimer clock;
    clock.start();
    choose(search, "admin");
    EXPECT_LT(clock.elapsed(), 4000);
    EXPECT_TRUE(search.isVisible());
    EXPECT_TRUE(search.findChild<QPushButton*>("pushButtonSelect")->isEnabled());
    search.reject();
    EXPECT_FALSE(search.isVisible());
}
