// A network camera for whoever has none, until it is ended: the search finds it, and it streams a number that counts up
// ten times a second.
#include "onvifdevice.h"
#include "rtspcamera.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QTimer>
#include <iostream>

int main(int argc, char** argv)
{
    try {
        QCoreApplication application(argc, argv);
        const QString address = application.arguments().value(1, "127.0.0.1");
        const QString port = application.arguments().value(2, "8554");
        fake::RtspCamera camera(address.toStdString(), port.toUShort(), "admin", "admin");
        fake::OnvifDevice device(address, 8080);
        device.streamUri = "rtsp://" + address + ":" + port + "/stream";
        std::cout << "Network camera at " << device.streamUri.toStdString() << ", user admin, password admin"
                  << std::endl;

        QTimer clock;
        QObject::connect(&clock, &QTimer::timeout,
                         [&] { camera.show(uint16_t(QDateTime::currentMSecsSinceEpoch() / 100)); });
        clock.start(10);
        return QCoreApplication::exec();
    } catch (const std::exception& error) {
        std::cerr << "fake_camera: " << error.what() << "\n";
        return 1;
    }
}
