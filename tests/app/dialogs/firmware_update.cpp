/*
 * Tests the firmware update in two layers. Small shell scripts in place of the loader show how
 * firmwareUpdateThread turns output, exit code and silence into progress steps and one verdict.
 * Then the real loader programs a FakeBootloader, first through the thread alone and at last
 * through the FirmwareUpdate window. The fixture makes its temporary folder the current one, which
 * is where the log file is looked for.
 */
#include "dialogs/firmwareupdate.h"
#include "dialogs/firmwareupdatethread.h"
#include "fake_bootloader.h"
#include "hex_lines.h"
#include "windows.h"

#include <QDir>
#include <QLabel>
#include <QMessageBox>
#include <QProgressBar>
#include <QPushButton>

using testing::ElementsAreArray;

namespace {

class FirmwareUpdateTest : public testing::Test
{
protected:
    FirmwareUpdateTest() { QDir::setCurrent(folder.path()); } // for the log file

    // Serves for firmware files and for loader scripts, hence the right to execute. The file is
    // closed when the function returns, which has to happen before a script is started, as Linux
    // does not run a file that is open for writing.
    QString write(const QString& name, const std::string& content)
    {
        QFile file(folder.filePath(name));
        file.open(QIODevice::WriteOnly);
        file.write(content.c_str());
        file.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
        return file.fileName();
    }

    // Two bytes at 0xAF000000 are the whole firmware. The blank and the angle brackets in the name
    // check that the window shows it unchanged.
    QString firmware() { return write("firmware <1>.hex", hexSegment(0xAF000000) + hexRecord(0, 0, {1, 2}) + HexEnd); }

    QTemporaryDir folder;
};

struct Verdict
{
    // Must end up as 1: neither a missing nor a repeated verdict would show in the other members.
    int count = 0;
    bool success = false;
    std::string message;
    std::vector<uint> steps;
};

// Runs the loader in its thread until it has finished and collects the signals. The connections
// are made before start(), so even a loader that ends at once is not missed.
Verdict run(const QString& program, const QStringList& arguments = {}, int longestSilence = 60000)
{
    Verdict verdict;
    firmwareUpdateThread thread(program, arguments, 10000, longestSilence);
    // With qApp as context the lambdas run in the main thread, so verdict needs no lock.
    QObject::connect(&thread, &firmwareUpdateThread::signalSetProgessBar, qApp,
                     [&](uint step) { verdict.steps.push_back(step); });
    QObject::connect(&thread, &firmwareUpdateThread::signalFirmwareUpdateSuccess, qApp,
                     [&](bool success, const QString& message) {
                         ++verdict.count;
                         verdict.success = success;
                         verdict.message = message.toStdString();
                     });
    QEventLoop loop;
    // This is queued behind the signals sent earlier, so the loop ends only after they have been
    // handled.
    QObject::connect(&thread, &QThread::finished, &loop, &QEventLoop::quit);
    thread.start();
    loop.exec();
    return verdict;
}

} // namespace

TEST_F(FirmwareUpdateTest, OneVerdictWhateverTheLoaderDoes)
{
    const char* page = "INFO: Programming page at address 0x";
    // On failure the message takes the last line on stderr that is not blank, then the last
    // "Error:" line of stdout, and a general text if there is neither. An exit code of 0 is a
    // success even after an error line. An ordinary line on stdout makes a step of 100, and stderr
    // makes none. With pages 0x100 apart, 262144 bytes are 1024 pages, and 10000 / 1024 gives 9
    // for each. 100 bytes do not fill a page, and the step is then 10.
    const struct
    {
        std::string script;
        bool success;
        const char* message;
        std::vector<uint> steps;
    } cases[] = {
        {"exit 0", true, "firmware successfully flashed", {}},
        {"exit 3", false, "flashing firmware failed", {}},
        {"kill -9 $$", false, "flashing firmware failed", {}},
        {"read pid name state parent group rest < /proc/$$/stat; [ $group = $$ ]", // Ctrl+C is for the group
         true,
         "firmware successfully flashed",
         {}},
        {"echo warning >&2; sleep 0.2; echo text", true, "firmware successfully flashed", {100}},
        {"printf 'first\\r\\nERROR: last\\r\\n \\n' >&2; exit 250", false, "ERROR: last", {}},
        {"echo Error: a; echo Error: b; echo ERROR: c; echo ERROR: last >&2; exit 250",
         false,
         "ERROR: last\nError: b",
         {100, 100, 100}},
        {"echo Error: mended", true, "firmware successfully flashed", {100}},
        {std::string("printf 'Program contains 262144 nr of Bytes\\r\\n\\ndone\\n") + page +
             "0\\nINFO: Progr'; sleep 0.2; printf 'amming page at address 0x100\\nend'",
         true,
         "firmware successfully flashed",
         {100, 9, 9, 100}},
        {std::string("echo Program contains 100 nr of Bytes; echo ") + page,
         true,
         "firmware successfully flashed",
         {100, 10}},
    };
    for (const auto& loader : cases) {
        const Verdict verdict = run(write("loader", "#!/bin/sh\n" + loader.script + "\n"));
        EXPECT_EQ(verdict.count, 1) << loader.script;
        EXPECT_EQ(verdict.success, loader.success) << loader.script;
        EXPECT_EQ(verdict.message, loader.message) << loader.script;
        EXPECT_THAT(verdict.steps, ElementsAreArray(loader.steps)) << loader.script;
    }
    EXPECT_EQ(run("/no/such/loader").message, "program is not starting");
    // sleep prints nothing for 30 seconds, far beyond the silence allowed here.
    EXPECT_EQ(run("/bin/sleep", {"30"}, 100).message, "flashing firmware failed") << "it hangs";
}

TEST_F(FirmwareUpdateTest, TheLoaderProgramsASensor)
{
    FakeBootloader sensor({});
    const QString port = QString::fromStdString(sensor.port());
    const Verdict verdict = run(LOADER, {"-c", port, "-f", firmware(), "-d", "26"});
    EXPECT_TRUE(verdict.success) << verdict.message;
    // The firmware is programmed as 32 pages, the last at 0xaf001f00, and each moves the bar by
    // 10000 / 32 = 312.
    EXPECT_EQ(std::count(verdict.steps.begin(), verdict.steps.end(), 10000u / 32), 32);
    // The third byte lies behind the two of the file and has to be filled with 0.
    EXPECT_EQ(sensor.flash(0xAF000000, 3), (std::vector<uint8_t>{1, 2, 0}));

    QFile log("Firmwareupdate.log");
    ASSERT_TRUE(log.open(QIODevice::ReadOnly));
    EXPECT_TRUE(log.readAll().contains("\nINFO: Programming page at address 0xaf001f00\n"));
}

TEST_F(FirmwareUpdateTest, AnUpdateThatWasCutOffCanBeRepeated)
{
    FakeBootloader sensor({});
    const QStringList arguments{"-c", QString::fromStdString(sensor.port()), "-f", firmware(), "-d", "26"};
    {
        firmwareUpdateThread thread(LOADER, arguments, 10000);
        thread.start();
        // Goes on until three pages have arrived. wait(1) also ends the loop if the thread
        // finishes early, which would otherwise hang the test. The block then destroys the thread
        // in the middle of the work.
        while (sensor.seen("page") < 3 && !thread.wait(1)) {
        }
    }
    EXPECT_FALSE(sensor.applicationIsValid());
    EXPECT_LT(sensor.seen("page"), 32) << "the loader ends with its thread";
    const Verdict verdict = run(LOADER, arguments);
    EXPECT_TRUE(verdict.success) << verdict.message;
    EXPECT_TRUE(sensor.applicationRuns());
}

TEST_F(FirmwareUpdateTest, TheWindowGoesFromFileToVerdict)
{
    // The advice to repeat the update belongs to the two cases that leave the firmware incomplete.
    // In the last case only the start of the application is refused, so the advice must be
    // missing.
    const struct
    {
        std::vector<std::string> faults;
        const char* text;
        const char* reason;
    } cases[] = {
        {{}, "<b>Firmware Update successful !!!<b>", ""},
        {{"vanish page 2"},
         "<b>Flashing Sensor Failed  !!!<b>",
         "ERROR: Hexfile download failed with error: Unknown error\n"
         "Error: the serial port is gone\n\n"
         "The sensor has no complete firmware now. Repeat the update."},
        {{"garble information 1 3", "refuse start"},
         "<b>Flashing Sensor Failed  !!!<b>",
         "ERROR: starting firmware update: Invalid answer from device\n\n"
         "The sensor has no complete firmware now. Repeat the update."},
        {{"refuse start"}, "<b>Flashing Sensor Failed  !!!<b>", "ERROR: starting application: Program error"},
    };
    for (const auto& update : cases) {
        FakeBootloader::Settings settings;
        settings.derivative = 29;
        settings.flashSizeKiB = 8192;
        settings.faults = update.faults;
        FakeBootloader sensor(settings);
        FirmwareUpdate window;
        auto* file = window.findChild<QLineEdit*>("lineEditFirmware");
        auto* choose = window.findChild<QPushButton*>("pushbuttonFirmware");
        auto* flash = window.findChild<QPushButton*>("pushButtonFlashFirmware");
        auto* progress = window.findChild<QProgressBar*>("progressBarFlashSensor");
        auto* status = window.findChild<QLabel*>("labelStatusFlashing");
        window.setProductCode(3548);
        window.show();

        // The answer for the file dialog is prepared before the click that opens it.
        chooseFile(firmware());
        choose->click();
        EXPECT_EQ(file->text(), "firmware <1>.hex");
        chooseFile({});
        choose->click();
        EXPECT_EQ(file->text(), "firmware <1>.hex") << "cancelling changes nothing";

        flash->click();
        EXPECT_EQ(status->text(), "no serial port chosen");
        window.setComPort(QString::fromStdString(sensor.port()).remove("/dev/")); // as Qt lists them
        // The flash button asks for the loader program, so this answer is for a second file dialog
        // and must not change the firmware's name.
        chooseFile(LOADER);
        flash->click();
        EXPECT_FALSE(flash->isEnabled());
        EXPECT_FALSE(window.close()) << "the loader runs";
        // Hiding and showing the window during the update must not reset it.
        window.hide();
        EXPECT_EQ(file->text(), "firmware <1>.hex");
        window.show();

        QString text, reason;
        int value = 0;
        QEventLoop loop;
        // Text and progress are read while the box is open, because the window closes and clears
        // its fields once the box is accepted.
        whenShown<QMessageBox>([&](QMessageBox* box) {
            text = box->text();
            reason = box->informativeText();
            value = progress->value();
            box->accept();
            loop.quit();
        });
        loop.exec();
        // Lets the window finish its work behind the box before its state is checked.
        QCoreApplication::processEvents();
        EXPECT_EQ(text, update.text);
        EXPECT_EQ(reason, update.reason);
        EXPECT_EQ(value == progress->maximum(), update.faults.empty());
        EXPECT_FALSE(window.isVisible());
        EXPECT_EQ(file->text(), "");
        EXPECT_TRUE(choose->isEnabled());
    }
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
