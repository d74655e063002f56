#include "dialogs/productselection.h"
#include "shell/mainwindow.h"
#include "shell/splash.h"

#include <QApplication>

int main(int argc, char* argv[])
{
    QApplication application(argc, argv);
    QApplication::setApplicationName("Kavalo");

    playSplash();

    productselection selection;
    if (!selection.exec()) return 0;

    MainWindow window(nullptr, selection.productCode);
    window.show();
    return QApplication::exec();
}
