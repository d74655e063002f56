/*
 * Runs the map dialog against a local TCP server that answers each request with a small script
 * playing the map library, so no outside service is needed. The key and address pass through the
 * settings, which set() must write before a viewer is constructed. One test follows a capture
 * through a failed save and then a good one. The other checks that unsuitable settings leave the
 * capture button disabled and the server unasked.
 */
#include "siteplan/mapviewer.h"

#include "windows.h"

#include <QMessageBox>
#include <QPushButton>
#include <QTcpServer>
#include <QTcpSocket>

namespace {

// Has only characters that a URL query carries without percent-encoding, so the test can compare
// the request line literally.
const QString Key = "0123456789-abcdefghijklmnopqrstuvwxyz_A";

// Stands in for the map service: its map is blue in Munich, red where nobody has been, and tries to get away.
const char Script[] = R"(
google = { maps: {
    MapTypeId: { SATELLITE: 'satellite' },
    StyledMapType: function (styles) { this.labels = styles[0].stylers[0].visibility; },
    Map: function (element, options) {
        this.mapTypes = { set: function (id, type) { this[id] = type.labels; } };
        this.setMapTypeId = function (id) { this.id = id; };
        this.setTilt = function () {};
        this.setCenter = function (place) {
            window.open('/elsewhere');
            location = '/elsewhere';
            if (options.zoom == 18 && this.mapTypes[this.id] == 'off')
                setTimeout(function () { element.style.backgroundColor = place; }, 300);
        };
    },
    Geocoder: function () {
        this.geocode = function (request, done) {
            done([{ geometry: { location: request.address == 'Munich, Germany' ? 'blue' : 'red' } }], 'OK');
        };
    }
} };
initMap();
)";

struct MapService : QTcpServer
{
    MapService()
    {
        // Without a port argument the system picks a free one, so serverPort() is meaningful only
        // after this call.
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, [this] {
            QTcpSocket* client = nextPendingConnection();
            connect(client, &QTcpSocket::readyRead, [this, client] {
                // Keeps the request line, such as "GET /js?key=... HTTP/1.1", and drops the
                // headers.
                requests << QString(client->readAll()).section("\r\n", 0, 0);
                // No length is sent, so closing the connection is what marks the end of the
                // script.
                client->write("HTTP/1.1 200 OK\r\nContent-Type: text/javascript\r\nConnection: close\r\n\r\n");
                client->write(Script);
                client->disconnectFromHost();
            });
        });
    }
    QString address() const { return QString("http://127.0.0.1:%1/js").arg(serverPort()); }

    QStringList requests;
};

void set(const QString& key, const QString& address)
{
    QSettings settings("Orvanta GmbH", "Kavalo");
    settings.setValue("MapKey", key);
    settings.setValue("MapAddress", address);
}

} // namespace

TEST(MapViewer, CapturesWhatTheServiceShows)
{
    MapService service;
    set(Key, service.address());
    mapviewer viewer(nullptr);
    // Unlike exec(), open() returns at once, so the test can go on while the dialog is modal.
    viewer.open();
    EXPECT_EQ(QApplication::activeModalWidget(), &viewer);
    auto* view = viewer.findChild<QWidget*>("webView");
    ASSERT_TRUE(view);
    const auto middle = [&] { return view->grab().toImage().pixelColor(view->width() / 2, view->height() / 2); };
    // Blue needs the address 'Munich, Germany', zoom 18 and a style with labels off, and the page
    // must outlive the script's attempts to leave.
    EXPECT_TRUE(happens([&] { return middle() == QColor(Qt::blue); }));
    EXPECT_EQ(service.requests, QStringList("GET /js?key=" + Key + "&callback=initMap HTTP/1.1"));

    auto& capture = *viewer.findChild<QPushButton*>("pushButtonCapture");
    // A directory under the name of the capture file makes saving fail.
    ASSERT_TRUE(QDir().mkdir(viewer.captureFile()));
    QString text;
    whenShown<QMessageBox>([&](QMessageBox* box) {
        text = box->text();
        box->accept();
    });
    capture.click();
    EXPECT_TRUE(text.contains("KATmp.PNG")) << text.toStdString();
    EXPECT_TRUE(viewer.isVisible());

    QDir().rmdir(viewer.captureFile());
    capture.click();
    EXPECT_EQ(viewer.result(), QDialog::Accepted);
    const QImage picture(viewer.captureFile());
    // The picture is 110 pixels narrower and 72 lower than the view: 800 x 600 would give 690 x
    // 528.
    EXPECT_EQ(picture.size(), view->size() - QSize(110, 72));
    EXPECT_EQ(picture.pixelColor(0, 0), QColor(Qt::blue)) << "without the panel";
}

TEST(MapViewer, AsksNobodyWithoutAKeyOrASafeAddress)
{
    MapService service;
    // In turn: no key, a key that would start another query parameter, a key of the usual length
    // ending in a line break, a host other than this machine, and a scheme other than HTTP.
    const std::pair<QString, QString> cases[] = {{"", service.address()},
                                                 {Key + "&", service.address()},
                                                 {Key.mid(1) + "\n", service.address()},
                                                 {Key, "http://192.0.2.1/js"},
                                                 {Key, "file:///etc/passwd"}};
    for (const auto& [key, address] : cases) {
        set(key, address);
        mapviewer viewer(nullptr);
        EXPECT_FALSE(viewer.findChild<QPushButton*>("pushButtonCapture")->isEnabled()) << key.toStdString();
    }
    EXPECT_TRUE(service.requests.isEmpty());
}

int main(int argc, char** argv)
{
    // Both variables must be set before runWindowTests starts Qt, which reads them while starting
    // up.
    qputenv("QTWEBENGINE_DISABLE_SANDBOX", "1"); // tests may run as root
    qputenv("QT_QUICK_BACKEND", "software");
    return runWindowTests(argc, argv);
}
