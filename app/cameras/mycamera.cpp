#include "cameras/mycamera.h"

#include "cameras/network/mynetcamdialog.h"
#include "common/message.h"
#include "ui_mycamera.h"

#include <QCameraInfo>

myCamera::myCamera(QWidget* parent)
    : QWidget(parent), ui(std::make_unique<Ui::myCamera>()), local(latest), network(latest)
{
    ui->setupUi(this);
    showNetworkState(networkCamera::Closed);
    connect(&local, &camera::signalPicture, ui->labelPicture, &videolabelclass::setPicture);
    connect(&local, &camera::signalCameraError, ui->labelState, &QLabel::setText);
    connect(&network, &networkCamera::signalPicture, ui->labelPicture, &videolabelclass::setPicture);
    connect(&network, &networkCamera::signalState, this, &myCamera::showNetworkState);

    for (const QCameraInfo& info : QCameraInfo::availableCameras())
        ui->comboBoxCameraSelection->addItem(info.description(), info.deviceName());
    ui->comboBoxCameraSelection->addItem(tr("choose network camera..."));
    if (ui->comboBoxCameraSelection->count() > 1) slotSetCamera(0);
}

myCamera::~myCamera() = default;

void myCamera::slotSetCamera(int index)
{
    const QVariant deviceName = ui->comboBoxCameraSelection->itemData(index);
    if (deviceName.isNull()) return chooseNetworkCamera();
    network.slotStopNetworkCamera();
    ui->labelPicture->setPicture({});
    ui->labelState->clear();
    local.activateCamera(deviceName.toByteArray());
    shownCamera = index;
}

void myCamera::chooseNetworkCamera()
{
    myNetCamDialog dialog(this);
    if (!dialog.exec()) {
        ui->comboBoxCameraSelection->setCurrentIndex(shownCamera); // which goes on
        return;
    }
    local.stop();
    streamAddress = dialog.streamAddress;
    shownCamera = ui->comboBoxCameraSelection->count() - 1;
    network.slotInitNetworkStream(streamAddress);
}

void myCamera::showNetworkState(networkCamera::State state)
{
    const bool isWatched =
        state == networkCamera::Connecting || state == networkCamera::Live || state == networkCamera::Away;
    ui->pushButtonDisconnect->setVisible(isWatched);
    ui->pushButtonReconnect->setVisible(isWatched);
    ui->labelState->setText(state == networkCamera::Connecting ? tr("Connecting...")
                            : state == networkCamera::Away     ? tr("The camera is away")
                                                               : "");
    if (state == networkCamera::Closed || state == networkCamera::Connecting) ui->labelPicture->setPicture({});
    if (state != networkCamera::Failed && state != networkCamera::Refused) return;

    network.slotStopNetworkCamera();
    auto* const message = new QMessageBox(QMessageBox::Information, tr("Network Camera Manager"),
                                          tr("Can´t connect to camera!"), QMessageBox::Ok, this);
    if (state == networkCamera::Refused) message->setInformativeText(tr("It refuses the user name or the password."));
    message->setAttribute(Qt::WA_DeleteOnClose);
    message->open();
}

void myCamera::slotEncode()
{
    const QImage picture = latest.get();
    const QMutexLocker lock(&videoMutex);
    if (!picture.isNull()) encoded = picture; // a camera that is away goes on with its last one
    ++missingPictures;
    // A few at a time, as the sensor does not wait.
    for (int i = 0; i < 10 && !encoded.isNull() && missingPictures > 0; ++i)
        encodeNext();
}

// Black for a frame from before there was a camera.
void myCamera::encodeNext()
{
    QImage picture = encoded;
    if (--missingPictures > 0) picture.fill(Qt::black);
    encoder.encodeImage(picture);
}

void myCamera::slotStopEncoder(QString fileName)
{
    QMutexLocker lock(&videoMutex);
    while (!fileName.isEmpty() && !encoded.isNull() && missingPictures > 0)
        encodeNext();
    encoded = {};
    missingPictures = 0;
    lock.unlock();
    const QString problem = encoder.stopEncoding(fileName);
    if (!problem.isEmpty()) messageBox(this, QMessageBox::Warning, problem);
}
