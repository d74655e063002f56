/*
 * Runs the window tests with Qt scaling everything by two.
 */
#include "windows.h"

int main(int argc, char** argv)
{
    qputenv("QT_SCALE_FACTOR", "2");
    return runWindowTests(argc, argv);
}
