// Shows one network camera at a time. A thread of its own reads the pictures and waits for a camera that is away, until
// it comes back; no function here waits for a camera.
#pragma once

#include "cameras/latestpicture.h"

#include <QObject>
#include <atomic>
#include <condition_variable>
#include <mutex>
#include <thread>

class networkCamera : public QObject
{
    Q_OBJECT

public:
    enum State
    {
        Closed,
        Connecting,
        Live,
        Away,
        Refused, // the camera does not accept the login; it is not asked again
        Failed   // the camera could not be reached
    };
    Q_ENUM(State)

    explicit networkCamera(LatestPicture& latest);
    ~networkCamera() override;

    void slotInitNetworkStream(const QString& address);
    void slotStopNetworkCamera();

signals:
    void signalPicture(QImage picture);
    void signalState(networkCamera::State state);

private:
    void request(const QString& newAddress);
    void run();
    void receive(const QString& address, int number);
    void publish(int number, State newState, const QImage& picture = {});
    void show();

    LatestPicture& latest;

    std::mutex mutex; // of what stands below
    std::condition_variable requested;
    std::atomic<int> requestNumber{0}; // read without the lock by what waits for a camera
    QString address;                   // empty: no camera
    bool ends = false;
    State state = Closed;
    QImage newPicture;
    bool showIsDue = false;

    State shownState = Closed;
    std::thread thread;
};
