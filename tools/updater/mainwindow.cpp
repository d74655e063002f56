/*
 * Leads the user through one update: close Kavalo, download, install, tell the result and close.
 * The waiting is done in nested event loops, so the window stays alive and can be closed in the
 * middle of a step. The code therefore asks isVisible after waiting, and takes a closed window as
 * the wish to stop.
 */
#include "mainwindow.h"

#include "installation.h"
#include "processes.h"
#include "releases.h"
#include "ui_mainwindow.h"

#include <QDeadlineTimer>
#include <QEventLoop>
#include <QTimer>

MainWindow::MainWindow(const QString& folder, const QString& remoteVersion)
    : folder(folder), remoteVersion(remoteVersion), ui(std::make_unique<Ui::MainWindow>())
{
    ui->setupUi(this);
    setWindowTitle("Kavalo Updater v.1.001");
    // The number 1002 is shown as 1.002.
    ui->labelInfo->setText(
        tr("There is a new Update to Version %1.%2 available ").arg(remoteVersion.left(1), remoteVersion.right(3)));
    ui->progressBar->hide();
    ui->labelDownloading->hide();
    // The window takes its size from the layout, and so grows when the progress bar and its label
    // appear.
    layout()->setSizeConstraint(QLayout::SetFixedSize);
}

// Defined here, where Ui::MainWindow is complete; the unique_ptr could not delete it in the
// header.
MainWindow::~MainWindow() = default;

void MainWindow::on_pushButtonClose_clicked() { close(); }

void MainWindow::on_pushButtonUpdate_clicked()
{
    // Events are still handled while this method runs, so a second click would start a second
    // update inside the first.
    ui->pushButtonClose->setEnabled(false);
    ui->pushButtonUpdate->setEnabled(false);
    if (!closeKavalo()) return;

    ui->progressBar->setRange(0, 100);
    ui->progressBar->setValue(0);
    ui->progressBar->show();
    ui->labelDownloading->show();
    QString problem = fetchRelease(folder, remoteVersion,
                                   [this](qint64 received, qint64 total) { slotUpdateProgressBar(received, total); });
    // Closed during the download: neither an installation nor a message follows.
    if (!isVisible()) return;

    if (problem.isEmpty()) {
        ui->labelDownloading->setText(tr("Installing..."));
        // Lets the label be painted before installRelease blocks this thread; user input waits, so
        // the window is not closed here.
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        problem = installRelease(folder, remoteVersion);
    }
    if (problem.isEmpty())
        tell(QMessageBox::Information, tr("Update successfully installed!"));
    else
        tell(QMessageBox::Warning, tr("Kavalo was not updated.") + "\n\n" + problem);
    close();
}

void MainWindow::slotUpdateProgressBar(qint64 received, qint64 total)
{
    // A maximum of 0 makes the bar show activity without a percentage, and the label then gives
    // only the received amount, such as "2 KB" for 2048 bytes.
    total = qMax(total, 0LL); // it is -1 when the server does not tell it
    ui->progressBar->setMaximum(static_cast<int>(total));
    ui->progressBar->setValue(static_cast<int>(received));
    ui->labelDownloading->setText(received > total ? tr("%1 KB").arg(received / 1024)
                                                   : tr("%1 KB from %2 KB").arg(received / 1024).arg(total / 1024));
}

bool MainWindow::closeKavalo()
{
    const std::filesystem::path kavalo = (folder + "/" + KavaloProgram).toStdU16String();
    while (isVisible()) {
        askToClose(kavalo);
        const QDeadlineTimer end(4000);
        while (isProcessRunning(kavalo) && isVisible() && !end.hasExpired()) {
            // Waits 100 ms between two looks at the processes while events go on being handled.
            QEventLoop loop;
            QTimer::singleShot(100, &loop, &QEventLoop::quit);
            loop.exec();
        }
        // Kavalo has ended, but the user may have closed this window in the same time.
        if (!isProcessRunning(kavalo)) return isVisible();
        if (isVisible())
            tell(QMessageBox::Information,
                 tr("The application Kavalo.exe is still started. Please close the application"));
    }
    return false;
}

void MainWindow::tell(QMessageBox::Icon icon, const QString& text)
{
    QMessageBox box(icon, "Updater", text, QMessageBox::Ok, this);
    box.setTextFormat(Qt::PlainText); // some of it may come from the server
    box.exec();
}
