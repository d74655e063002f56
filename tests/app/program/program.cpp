// The program itself, from its start to its end, with sensors made of software and the user of user.cpp.
#include "fakesensor.h"
#include "session.h"
#include "waiting.h"

#include <QProcess>

TEST(Program, ShowsASensorAndEndsWithItsWindow)
{
    const FakeSensor settings(3437);
    const uint16_t port = freePort();
    const Sensor targets(port);

    const QTemporaryDir home;
    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("HOME", home.path());
    environment.insert("XDG_CONFIG_HOME", home.path());
    environment.insert("LC_ALL", "de_DE.UTF-8");
    environment.insert("QT_PLUGIN_PATH", PLUGINS);
    environment.insert("QT_QPA_GENERIC_PLUGINS", QString("user:%1:%2").arg(port).arg(settings.port().c_str()));

    QProcess kavalo;
    kavalo.setProcessEnvironment(environment);
    kavalo.start(KAVALO, QStringList());
    EXPECT_TRUE(kavalo.waitForFinished(100000));
    EXPECT_EQ(kavalo.exitStatus(), QProcess::NormalExit);
    EXPECT_EQ(kavalo.exitCode(), 0) << kavalo.readAllStandardError().toStdString();
    EXPECT_EQ(kavalo.readAllStandardOutput().toStdString(), "7,3 is 7.3\n");
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
