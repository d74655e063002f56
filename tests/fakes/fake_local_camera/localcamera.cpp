// Two cameras of this computer, for programs that look for them through Qt Multimedia: a plug-in that is found when the
// folder above its own is in QT_PLUGIN_PATH. Both see a white sky over a black road; the second one sends its bottom
// line first.
#include <QAbstractVideoSurface>
#include <QCameraControl>
#include <QMediaService>
#include <QMediaServiceProviderPlugin>
#include <QTimer>
#include <QVideoDeviceSelectorControl>
#include <QVideoRendererControl>
#include <QVideoSurfaceFormat>

namespace {

// The place in this list is the index that the selector uses, so "fake1" is the upside-down camera
// 1.
const QList<QByteArray> Devices{"fake0", "fake1"};

class Selector : public QVideoDeviceSelectorControl
{
public:
    int deviceCount() const override { return Devices.size(); }
    QString deviceName(int index) const override { return Devices[index]; }
    QString deviceDescription(int index) const override { return QString("Fake camera %1").arg(index); }
    int defaultDevice() const override { return 0; }
    int selectedDevice() const override { return selected; }
    // Is only remembered here; the camera asks for it at each picture.
    void setSelectedDevice(int index) override { selected = index; }

private:
    int selected = 0;
};

// Holds the surface that the program hands over, without owning it. The camera looks it up each
// time it films, so it may be set before or after the camera starts.
class Renderer : public QVideoRendererControl
{
public:
    QAbstractVideoSurface* surface() const override { return target; }
    void setSurface(QAbstractVideoSurface* surface) override { target = surface; }

private:
    QAbstractVideoSurface* target = nullptr;
};

class Camera : public QCameraControl
{
public:
    Camera(const Selector& selector, const Renderer& renderer) : selector(selector), renderer(renderer)
    {
        connect(&timer, &QTimer::timeout, this, &Camera::film);
    }

    QCamera::State state() const override { return now; }
    QCamera::Status status() const override
    {
        return now == QCamera::ActiveState ? QCamera::ActiveStatus : QCamera::UnloadedStatus;
    }
    // The new state is stored before the signals go out, so that whoever asks for state or status
    // on hearing them gets the new one. There is no loading in between: the status follows from
    // the state at once.
    void setState(QCamera::State state) override
    {
        now = state;
        // A picture every 40 ms is 25 a second.
        state == QCamera::ActiveState ? timer.start(40) : timer.stop();
        // A stopped surface gets its format anew from film when the camera starts again.
        if (state != QCamera::ActiveState && renderer.surface()) renderer.surface()->stop();
        emit stateChanged(now);
        emit statusChanged(status());
    }
    QCamera::CaptureModes captureMode() const override { return QCamera::CaptureViewfinder; }
    void setCaptureMode(QCamera::CaptureModes) override {}
    bool isCaptureModeSupported(QCamera::CaptureModes mode) const override { return mode == captureMode(); }
    bool canChangeProperty(PropertyChangeType, QCamera::Status) const override { return true; }

private:
    void film()
    {
        // 321 pixels of 4 bytes are 1284 bytes, and with 60 more a line takes 1344. A program that
        // takes the width for the line length shows a slanted picture.
        constexpr int Width = 321, Height = 240, LineLength = Width * 4 + 60;
        QAbstractVideoSurface* const surface = renderer.surface();
        // Without a surface the timer runs on, and pictures start as soon as there is one.
        if (!surface) return;
        const bool upsideDown = selector.selectedDevice() == 1;
        // The format, with the direction of the lines, is told once when the surface starts. The
        // device therefore has to be chosen before the first picture.
        if (!surface->isActive()) {
            QVideoSurfaceFormat format({Width, Height}, QVideoFrame::Format_RGB32);
            format.setScanLineDirection(upsideDown ? QVideoSurfaceFormat::BottomToTop
                                                   : QVideoSurfaceFormat::TopToBottom);
            surface->start(format);
        }
        QVideoFrame frame(LineLength * Height, {Width, Height}, LineLength, QVideoFrame::Format_RGB32);
        // The memory of a frame can be reached only while it is mapped, and it has to be unmapped
        // before the surface gets it.
        frame.map(QAbstractVideoBuffer::WriteOnly);
        for (int line = 0; line < Height; ++line)
            std::fill_n(frame.bits() + line * LineLength, LineLength, (line < Height / 2) != upsideDown ? 255 : 0);
        frame.unmap();
        surface->present(frame);
    }

    const Selector& selector;
    const Renderer& renderer;
    QTimer timer;
    QCamera::State now = QCamera::UnloadedState;
};

class Service : public QMediaService
{
public:
    Service() : QMediaService(nullptr) {}

    // Hands out pointers to members: the controls live as long as the service, and whoever asks
    // must not delete them. An unknown name gives null.
    QMediaControl* requestControl(const char* name) override
    {
        if (!qstrcmp(name, QCameraControl_iid)) return &camera;
        if (!qstrcmp(name, QVideoRendererControl_iid)) return &renderer;
        if (!qstrcmp(name, QVideoDeviceSelectorControl_iid)) return &selector;
        return nullptr;
    }
    void releaseControl(QMediaControl* control) override
    {
        // The renderer outlives its release, so it has to forget a surface that may soon be gone.
        if (control == &renderer) renderer.setSurface(nullptr);
    }

private:
    Selector selector;
    Renderer renderer;
    // Declared last because it refers to the other two: they are built before it and destroyed
    // after it.
    Camera camera{selector, renderer};
};

} // namespace

class FakeLocalCameras : public QMediaServiceProviderPlugin, public QMediaServiceSupportedDevicesInterface
{
    Q_OBJECT
    Q_INTERFACES(QMediaServiceSupportedDevicesInterface)
    Q_PLUGIN_METADATA(IID "org.qt-project.qt.mediaserviceproviderfactory/5.0" FILE "localcamera.json")

public:
    // The caller owns the service until it gives it back to release. The key does not matter, as
    // each service offers both cameras through its selector.
    QMediaService* create(const QString&) override { return new Service; }
    void release(QMediaService* service) override { delete service; }
    QList<QByteArray> devices(const QByteArray&) const override { return Devices; }
    QString deviceDescription(const QByteArray&, const QByteArray& device) override
    {
        return QString("Fake camera %1").arg(Devices.indexOf(device));
    }
};

#include "localcamera.moc"
