// A network camera that streams H.264 over RTSP. It shows a number: sixteen stripes from left to right, the highest bit
// first, white for 1.
#pragma once

#include <QImage>
#include <QSize>
#include <atomic>
#include <mutex>
#include <string>
#include <thread>

typedef struct _GMainContext GMainContext;
typedef struct _GMainLoop GMainLoop;
typedef struct _GstElement GstElement;
typedef struct _GstRTSPServer GstRTSPServer;

namespace fake {

class RtspCamera
{
public:
    // Needs a login when it has a user.
    RtspCamera(const std::string& address, uint16_t port, const std::string& user = "",
               const std::string& password = "");
    ~RtspCamera(); // cuts off who is watching
    RtspCamera(const RtspCamera&) = delete;

    void show(uint16_t newNumber) { number = newNumber; }
    void setSize(QSize newSize);                    // multiples of 16
    void serveOnlyUdp();                            // to who comes from now on
    void stall(bool stalls) { isStalled = stalls; } // keeps its connections and sends nothing

private:
    void film();

    GMainContext* const context;
    GMainLoop* const loop;
    GstRTSPServer* const server;
    unsigned id;

    std::mutex mutex;
    GstElement* source = nullptr; // while somebody watches
    QSize size{640, 368};

    std::atomic<uint16_t> number{0};
    std::atomic<bool> isStalled{false}, ends{false};
    std::thread serverThread, filmThread;
};

// The number that a picture of the camera shows, whatever its size.
int numberIn(const QImage& picture);

} // namespace fake
