#include "mainwindow.h"

#include <QApplication>
#include <QBackingStore>
#include <QScreen>
#include <QWindow>

// The desktop shows its texts at another size from now on. Under X, Qt draws by that, but tells no window.
static void fitWindows()
{
    for (QWidget* const widget : QApplication::topLevelWidgets()) {
        if (!widget->backingStore() || widget->windowHandle()->size() == widget->size()) continue;
        widget->backingStore()->resize({1, 1}); // else it is kept as it was
        widget->update();
        widget->windowHandle()->resize(widget->size());
    }
}

int main(int argc, char** argv)
{
    // Where the desktop enlarges its texts to 200 % or more, everything grows with them. Other policies blur at 104 %.
    QApplication::setHighDpiScaleFactorRoundingPolicy(Qt::HighDpiScaleFactorRoundingPolicy::Floor);
    QApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    QApplication application(argc, argv);
    const auto follow = [](const QScreen* screen) {
        QObject::connect(screen, &QScreen::logicalDotsPerInchChanged, fitWindows);
    };
    for (const QScreen* const screen : QApplication::screens())
        follow(screen);
    QObject::connect(&application, &QApplication::screenAdded, follow);
    MainWindow window;
    window.show();
    return QApplication::exec();
}
