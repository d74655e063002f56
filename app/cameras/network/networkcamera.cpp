/*
 * A worker thread receives the camera's pictures, while the calls that start or stop it only store
 * an address under the mutex and raise requestNumber. The worker wakes, opens the stream and hands
 * states and pictures to publish(), which queues show() in the object's own thread, where the
 * signals are emitted. The number ties a result to its request: once it has moved on, the worker
 * gives up and its late results are dropped.
 */
#include "cameras/network/networkcamera.h"

#include "cameras/network/ffmpegnetworkcamera.h"

using namespace std::chrono_literals;

// thread is declared last, so what run() uses is there before it starts.
networkCamera::networkCamera(LatestPicture& latest) : latest(latest), thread([this] { run(); }) {}

networkCamera::~networkCamera()
{
    {
        const std::lock_guard<std::mutex> lock(mutex);
        ends = true;
        // This makes isStopped() true in receive(), so that join() does not wait for a camera that
        // is live.
        ++requestNumber;
    }
    requested.notify_one();
    thread.join();
}

void networkCamera::slotInitNetworkStream(const QString& address) { request(address); }

void networkCamera::slotStopNetworkCamera() { request({}); }

void networkCamera::request(const QString& newAddress)
{
    {
        const std::lock_guard<std::mutex> lock(mutex);
        address = newAddress;
        ++requestNumber;
        state = address.isEmpty() ? Closed : Connecting;
        newPicture = {};
        latest.set({});
    }
    requested.notify_one();
    show();
}

void networkCamera::run()
{
    std::unique_lock<std::mutex> lock(mutex);
    for (int done = 0;;) {
        requested.wait(lock, [&] { return ends || requestNumber != done; });
        if (ends) return;
        done = requestNumber;
        const QString wanted = address;
        if (wanted.isEmpty()) continue;
        lock.unlock();
        receive(wanted, done);
        lock.lock();
    }
}

void networkCamera::receive(const QString& address, int number)
{
    const auto isStopped = [=] { return requestNumber != number; };
    ffmpegNetworkCamera camera(isStopped);
    bool wasLive = false;
    for (int attempt = 1; !isStopped(); ++attempt) {
        const ffmpegNetworkCamera::Result result = camera.openStream(address);
        if (result == ffmpegNetworkCamera::Refused) return publish(number, Refused);
        for (QImage picture = camera.captureFrame(); !picture.isNull(); picture = camera.captureFrame()) {
            publish(number, Live, picture);
            wasLive = true;
        }
        if (wasLive) {
            publish(number, Away);
            std::unique_lock<std::mutex> lock(mutex);
            // A new request ends this pause early. After a first picture the attempts are no
            // longer counted; a camera that never gave one is given up after the second.
            requested.wait_for(lock, 4s, isStopped);
        } else if (attempt == 2) {
            return publish(number, Failed);
        }
    }
}

void networkCamera::publish(int number, State newState, const QImage& picture)
{
    const std::lock_guard<std::mutex> lock(mutex);
    if (requestNumber != number) return;
    state = newState;
    if (!picture.isNull()) {
        newPicture = picture;
        latest.set(picture);
    }
    // However many pictures come before show() runs, one call is queued.
    if (!std::exchange(showIsDue, true)) QMetaObject::invokeMethod(this, &networkCamera::show, Qt::QueuedConnection);
}

// Of several pictures that came while the window was busy, only the last one is shown.
void networkCamera::show()
{
    std::unique_lock<std::mutex> lock(mutex);
    showIsDue = false;
    const QImage picture = std::exchange(newPicture, {});
    const State newState = state;
    lock.unlock();
    if (!picture.isNull()) emit signalPicture(picture);
    if (std::exchange(shownState, newState) != newState) emit signalState(newState);
}
