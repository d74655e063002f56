/*
 * Lets the user choose a .hex file and has an external loader write it, run by a worker thread.
 * The thread's signals come back to this window's slots as progress steps and one verdict. A
 * non-null updateThread marks a running update: it blocks closing and keeps reset() from clearing
 * the fields. After the verdict the window closes itself and reset() forgets file and port, so the
 * port has to be set again before the next update.
 */
#include "dialogs/firmwareupdate.h"

#include "common/settingsstore.h"
#include "sensor/sensormodel.h"
#include "ui_firmwareupdate.h"

#include <QCloseEvent>
#include <QCoreApplication>
#include <QDebug>
#include <QFileDialog>
#include <QFileInfo>
#include <QMessageBox>
#include <QTextDocument>

namespace {

#ifdef Q_OS_WIN
constexpr const char* LoaderName = "Zerv-Loader.exe";
constexpr const char* LoaderFilter = "executable (*.exe)";
QString portPath(const QString& name) { return name; }
#else
constexpr const char* LoaderName = "Zerv-Loader";
constexpr const char* LoaderFilter = "executable (*)";
// "ttyUSB0" becomes "/dev/ttyUSB0"; a name that is already absolute comes back unchanged.
QString portPath(const QString& name) { return QDir("/dev").absoluteFilePath(name); } // Qt calls it just "ttyUSB0"
#endif

// Looks in the bin folder beside the program first and asks the user only if the loader is not
// there. The result is empty when the user cancels, and the caller then gives up before it has
// changed anything in the window.
QString findLoader(QWidget* window)
{
    const QString loader = QCoreApplication::applicationDirPath() + "/bin/" + LoaderName;
    if (QFileInfo::exists(loader)) return loader;
    const QString title = QString("choose upload program (%1)").arg(LoaderName);
    return QFileDialog::getOpenFileName(window, title, QDir::homePath(), LoaderFilter);
}

// A message box takes text with a tag in it for HTML.
QString asPlainText(const QString& text) { return Qt::mightBeRichText(text) ? Qt::convertFromPlainText(text) : text; }

} // namespace

FirmwareUpdate::FirmwareUpdate(QWidget* parent) : QWidget(parent), ui(std::make_unique<Ui_FirmwareUpdate>())
{
    ui->setupUi(this);
    setWindowIcon(QIcon(":/icons/Zerv.ico"));
    // CustomizeWindowHint drops the default title bar buttons, so of these only the close button
    // is asked for.
    setWindowFlags(Qt::Window | Qt::CustomizeWindowHint | Qt::WindowCloseButtonHint);
}

FirmwareUpdate::~FirmwareUpdate() = default;

void FirmwareUpdate::on_pushbuttonFirmware_clicked()
{
    QSettings settings = WindowSettings.open();
    QString directory = settings.value("FirmwarePath").toString();
    if (directory.isEmpty() || !QFileInfo::exists(directory)) directory = QDir::homePath();

    const QString name = QFileDialog::getOpenFileName(this, "choose firmware file", directory, "Firmware (*.hex)");
    const QFileInfo file(name);
    // A cancelled file dialog gives an empty name, which is no file; an earlier choice then stays
    // in force.
    if (!file.isFile()) return;
    firmwareFile = name;
    settings.setValue("FirmwarePath", file.absolutePath());
    settings.sync();
    ui->lineEditFirmware->setText(file.fileName());
    ui->pushButtonFlashFirmware->setEnabled(true);
}

void FirmwareUpdate::on_pushButtonFlashFirmware_clicked()
{
    if (firmwareFile.isEmpty()) return;
    if (comPort.isEmpty()) {
        ui->labelStatusFlashing->setText("no serial port chosen");
        return;
    }
    const QString loader = findLoader(this);
    if (loader.isEmpty()) return;

    // Both buttons are off while the loader runs, so a second click cannot replace updateThread.
    // The verdict turns the first one on again; the flash button waits for a newly chosen file.
    ui->pushbuttonFirmware->setEnabled(false);
    ui->pushButtonFlashFirmware->setEnabled(false);
    ui->labelStatusFlashing->clear();
    ui->progressBarFlashSensor->setValue(0);

    const QString controller = QString::number(SensorModel::of(productCode).controller);
    const QStringList arguments{"-c", portPath(comPort), "-f", firmwareFile, "-d", controller};
    // The thread gets the bar's maximum so that it can give its steps in the bar's own units.
    updateThread = std::make_unique<firmwareUpdateThread>(loader, arguments, ui->progressBarFlashSensor->maximum());
    connect(updateThread.get(), &firmwareUpdateThread::signalFirmwareUpdateSuccess, this,
            &FirmwareUpdate::slotFirmwareUpdateSuccess);
    connect(updateThread.get(), &firmwareUpdateThread::signalSetProgessBar, this, &FirmwareUpdate::slotSetProgessBar);
    updateThread->start();
}

void FirmwareUpdate::slotSetProgessBar(uint percent)
{
    const int value = ui->progressBarFlashSensor->value() + int(percent);
    // A step that would reach the maximum is dropped, so the bar fills up only on success. With a
    // maximum of 1000, a step of 5 at 995 changes nothing.
    if (value < ui->progressBarFlashSensor->maximum()) ui->progressBarFlashSensor->setValue(value);
}

void FirmwareUpdate::slotFirmwareUpdateSuccess(bool success, QString message)
{
    ui->labelStatusFlashing->setText(message);
    // The verdict is emitted from within run(), so the thread may still be on its way out. It has
    // to end before its result is read and the object is deleted.
    updateThread->wait();
    const bool mustRepeat = !success && updateThread->leftIncomplete();
    // This has to come before close(), since closeEvent() refuses as long as updateThread is set.
    updateThread.reset();

    QMessageBox box(this);
    box.setWindowIcon(QIcon(":/pictures/Zerv.ico"));
    box.setStandardButtons(QMessageBox::Ok);
    box.setDefaultButton(QMessageBox::Ok);
    if (success) {
        ui->progressBarFlashSensor->setValue(ui->progressBarFlashSensor->maximum());
        box.setText("<b>Firmware Update successful !!!<b>");
    } else {
        box.setText("<b>Flashing Sensor Failed  !!!<b>");
        if (mustRepeat) message += "\n\nThe sensor has no complete firmware now. Repeat the update.";
        box.setInformativeText(asPlainText(message));
    }
    box.exec();

    ui->pushbuttonFirmware->setEnabled(true);
    qDebug() << "close pFirmware";
    close();
}

void FirmwareUpdate::closeEvent(QCloseEvent* event)
{
    // During an update the event is refused and the window stays open with its fields intact.
    event->setAccepted(!updateThread);
    if (!updateThread) reset();
}

void FirmwareUpdate::hideEvent(QHideEvent* event)
{
    if (!isVisible() && !updateThread) reset(); // else only minimised
    QWidget::hideEvent(event);
}

void FirmwareUpdate::showEvent(QShowEvent* event)
{
    qDebug() << "ShowEvent";
    QWidget::showEvent(event);
}

void FirmwareUpdate::reset()
{
    ui->lineEditFirmware->clear();
    ui->pushButtonFlashFirmware->setEnabled(false);
    ui->labelStatusFlashing->clear();
    ui->progressBarFlashSensor->setValue(0);
    firmwareFile.clear();
    comPort.clear();
}
