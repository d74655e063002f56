// picture FILE: draws Kavalo at work, for README.md. People and cars cross the site of site.svg.
#include "bench.h"
#include "session.h"
#include "siteplan/swplot.h"
#include "waiting.h"

int main(int argc, char** argv)
{
    QApplication application(argc, argv);
    if (argc != 2) qFatal("usage: picture FILE");
    const QTemporaryDir folder;
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, folder.path());

    Bench bench(3437);
    bench.window.resize(1366, 768);
    bench.window.show();

    auto& view = *bench.window.findChild<swplot*>();
    sw_siteplan_t site = view.plan;
    site.backgroundImage = QPixmap(SITE);
    site.meterPerPixel = 0.125;
    site.sensorPos = {44 * 8 - 3, 74 * 8 - 3}; // where site.svg has 0, 0
    view.setPlan(site);
    bench.find<QDoubleSpinBox>("doubleSpinTrackSize").setValue(7);
    bench.find<QSpinBox>("spinBox_Line1").setValue(30);
    bench.find<QSpinBox>("spinBox_Line2").setValue(60);

    const uint16_t port = freePort();
    const Sensor sensor(port);
    connectOverEthernet(bench.window, port);
    QTimer::singleShot(10000, &application, &QApplication::quit); // both cars are in the middle then
    QApplication::exec();
    return bench.window.grab().save(argv[1]) ? 0 : 1;
}
