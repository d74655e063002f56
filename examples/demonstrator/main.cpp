#include "mainwindow.h"

#include <QApplication>

int main(int argc, char** argv)
{
    // Where the desktop enlarges its texts to 200 % or more, everything grows with them. Other policies blur at 104 %.
    QApplication::setHighDpiScaleFactorRoundingPolicy(Qt::HighDpiScaleFactorRoundingPolicy::Floor);
    QApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    QApplication application(argc, argv);
    MainWindow window;
    window.show();
    return QApplication::exec();
}
