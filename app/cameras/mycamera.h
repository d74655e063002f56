// The panel with the picture of one camera: one of this computer or one of the network. While a recording runs, it
// makes a video with a picture for each frame of the recording.
#pragma once

#include "cameras/camera.h"
#include "cameras/network/networkcamera.h"
#include "cameras/qvideoencoder.h"

#include <QWidget>

namespace Ui {
class myCamera;
}

class myCamera : public QWidget
{
    Q_OBJECT

public:
    explicit myCamera(QWidget* parent = nullptr);
    ~myCamera() override;

public slots:
    void slotSetCamera(int index); // of the list of cameras, whose last entry opens the list of network cameras

    void slotEncode();                      // appends the picture of the moment; comes in the recorder's thread
    void slotStopEncoder(QString fileName); // where the video is to be; empty when nobody wants it

private slots:
    void on_comboBoxCameraSelection_activated(int index) { slotSetCamera(index); }
    void on_pushButtonDisconnect_clicked() { network.slotStopNetworkCamera(); }
    void on_pushButtonReconnect_clicked() { network.slotInitNetworkStream(streamAddress); }
    void showNetworkState(networkCamera::State state);

private:
    void chooseNetworkCamera();
    void encodeNext();

    const std::unique_ptr<Ui::myCamera> ui;
    LatestPicture latest; // of the camera that is shown
    camera local;
    networkCamera network;
    QString streamAddress; // of the network camera
    int shownCamera = 0;   // of the list

    QMutex videoMutex; // of what stands below
    qVideoEncoder encoder;
    QImage encoded;          // the latest picture for the video; null before the first one
    int missingPictures = 0; // the video has so many less than the recording has frames
};
