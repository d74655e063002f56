// The program itself, from its start to its end, with sensors made of software and the user of user.cpp.
#include "fakesensor.h"
#include "session.h"
#include "waiting.h"

#include <QProcess>
#include <csignal>

// On desktops that show their texts in this size, in per cent: at 100 a light one, as most people have, else dark ones.
struct Program : testing::TestWithParam<int>
{};

TEST_P(Program, ShowsASensorAndItsSettingsAndEndsWithItsWindow)
{
    const FakeSensor settings(3437);
    const uint16_t port = freePort();
    const Sensor targets(port);

    // An installation whose Updater only tells that it was started.
    const QTemporaryDir folder;
    const QString program = folder.filePath("Kavalo"), updater = folder.filePath("Updater");
    ASSERT_TRUE(QFile::copy(KAVALO, program));
    QFile script(updater);
    ASSERT_TRUE(script.open(QFile::WriteOnly));
    script.write("#!/bin/sh\ntouch \"$0 was started\"\n");
    script.setPermissions(QFile::ReadOwner | QFile::ExeOwner);
    script.close();

    QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
    environment.insert("HOME", folder.path());
    environment.insert("LOCPATH", LOCALES);
    environment.insert("LC_ALL", "de_DE.UTF-8");
    environment.insert("QT_FONT_DPI", QString::number(GetParam() * 96 / 100));
    environment.insert("QT_PLUGIN_PATH", PLUGINS);
    const QString colours = GetParam() == 100 ? "light" : "dark";
    const int signal = GetParam() == 100 ? SIGHUP : GetParam() == 150 ? SIGINT : SIGTERM;
    environment.insert("QT_QPA_GENERIC_PLUGINS",
                       QString("user:%1:%2:%3:%4").arg(port).arg(settings.port().c_str(), colours).arg(signal));

    QProcess kavalo;
    kavalo.setProcessEnvironment(environment);
    kavalo.start(program, QStringList());
    EXPECT_TRUE(kavalo.waitForFinished(500000));
    EXPECT_EQ(kavalo.exitStatus(), QProcess::NormalExit);
    EXPECT_EQ(kavalo.exitCode(), 0) << kavalo.readAllStandardError().toStdString();
    // Before that, zervlan may complain of the first network adapter.
    EXPECT_THAT(kavalo.readAllStandardOutput().toStdString(),
                testing::EndsWith("7,3 is 7,3\ntexts are #000000\nDo you want to save the site plan?\n"))
        << "in German, and no text is cut";
    EXPECT_TRUE(happens([&] { return QFile::exists(updater + " was started"); }));
}

INSTANTIATE_TEST_SUITE_P(, Program, testing::Values(100, 150, 200), testing::PrintToStringParamName());

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
