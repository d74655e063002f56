/*
 * Shows a map page in a browser view and saves a cut-out of it as a PNG file. The constructor
 * reads the key and the script's address from the settings, checks both and loads either the page
 * or a sentence that says what to enter. A click on the capture button then writes the file and
 * accepts the dialog. Callers have to ask isAllowed() before they construct it.
 */
#include "siteplan/mapviewer.h"

#include "common/message.h"
#include "common/replacefile.h"
#include "common/settingsstore.h"
#include "ui_mapviewer.h"

#include <QFile>
#include <QHostAddress>
#include <QPainter>
#include <QRegularExpression>
#include <QUrlQuery>
#include <QWebEnginePage>
#include <QWebEngineSettings>
#include <QWebEngineView>
#ifdef Q_OS_LINUX
#include <unistd.h>
#endif

namespace {

// Shows one page, which cannot be left.
class MapPage : public QWebEnginePage
{
public:
    MapPage(QWebEngineProfile* profile, QObject* parent) : QWebEnginePage(profile, parent)
    {
        settings()->setAttribute(QWebEngineSettings::LocalContentCanAccessFileUrls, false);
        settings()->setAttribute(QWebEngineSettings::JavascriptCanOpenWindows, false);
        settings()->setAttribute(QWebEngineSettings::AutoLoadIconsForPage, false);
    }

protected:
    bool acceptNavigationRequest(const QUrl&, NavigationType type, bool isMainFrame) override
    {
        // The program's own setHtml arrives as a typed navigation and passes. Links and the like
        // in the main frame have other types and are refused, while frames inside the page may
        // load what they need.
        return !isMainFrame || type == NavigationTypeTyped;
    }
    // The service's messages tell the key.
    void javaScriptConsoleMessage(JavaScriptConsoleMessageLevel, const QString&, int, const QString&) override {}
};

bool isSafe(const QUrl& address)
{
    // QHostAddress parses only numeric addresses, so the name localhost needs a test of its own.
    const bool loopback = address.host() == "localhost" || QHostAddress(address.host()).isLoopback();
    return address.isValid() && (address.scheme() == "https" || (address.scheme() == "http" && loopback));
}

} // namespace

bool mapviewer::isAllowed()
{
#ifdef Q_OS_LINUX
    return geteuid() != 0 || qEnvironmentVariableIsSet("QTWEBENGINE_DISABLE_SANDBOX");
#else
    return true;
#endif
}

mapviewer::mapviewer(QWidget* parent)
    : QDialog(parent,
              Qt::Dialog | Qt::WindowMinimizeButtonHint | Qt::WindowMaximizeButtonHint | Qt::WindowCloseButtonHint),
      ui(std::make_unique<Ui::mapviewer>()), view(std::make_unique<QWebEngineView>())
{
    ui->setupUi(this);
    // The page needs its profile to the end: view is declared after profile, so it is destroyed
    // first and takes the page with it.
    view->setPage(new MapPage(&profile, view.get()));
    view->setObjectName("webView");
    view->setContextMenuPolicy(Qt::NoContextMenu);
    ui->gridLayout->addWidget(view.get());

    const QSettings settings = WindowSettings.open();
    const QString key = settings.value("MapKey").toString();
    QUrl address = settings.value("MapAddress", "https://maps.googleapis.com/maps/api/js").toUrl();
    // Unlike $, \z allows no newline after the 39 characters.
    static const QRegularExpression validKey("\\A[A-Za-z0-9_-]{39}\\z");
    if (validKey.match(key).hasMatch() && isSafe(address)) {
        // Replaces any query that MapAddress had.
        address.setQuery(QUrlQuery{{"key", key}, {"callback", "initMap"}});
        QFile page(":/icons/mapviewer.html");
        page.open(QIODevice::ReadOnly);
        const QString script = address.toString(QUrl::FullyEncoded).toHtmlEscaped();
        view->setHtml(QString(page.readAll()).replace("@script@", script), address.resolved(QUrl("/")));
    } else {
        const QString sentence = isSafe(address)
                                     ? "Please enter your key for the Maps JavaScript API of Google, "
                                       "39 characters, as MapKey under [General] in %1."
                                     : "Please enter a MapAddress that begins with https:// in %1, or none.";
        view->setHtml(sentence.arg(settings.fileName().toHtmlEscaped()));
        ui->pushButtonCapture->setEnabled(false);
    }
    setWindowState(Qt::WindowMaximized);
}

mapviewer::~mapviewer() = default;

void mapviewer::on_pushButtonCapture_clicked()
{
    // Without what the service shows at the edges.
    QPixmap picture(view->size() - QSize(110, 72));
    // Cuts off 50 rows at the top, 22 at the bottom and 110 columns at the right: a view of 1920 x
    // 1000 gives a picture of 1810 x 928.
    QPainter(&picture).drawPixmap(QRect(QPoint(0, -50), view->size()), view->grab());
    const QString error = replaceFile(captureFile(), [&](QIODevice& file) { return picture.save(&file, "PNG"); });
    // After an error the dialog stays open for another try.
    if (error.isEmpty()) return accept();
    messageBox(this, QMessageBox::Warning, error);
}
