// Whole runs of the loader against a fake boot loader.
#include "download.h"
#include "errors.h"
#include "fake_bootloader.h"
#include "hex_lines.h"
#include "hexfile.h"
#include "loader.h"
#include "serialport.h"

#include <algorithm>
#include <cstdio>
#include <fcntl.h>
#include <fstream>
#include <gmock/gmock.h>
#include <random>
#include <sys/file.h>
#include <termios.h>
#include <unistd.h>

using namespace std::chrono_literals;
using testing::EndsWith;
using testing::HasSubstr;
using Bytes = std::vector<uint8_t>;

namespace {

// The tests that need one sector use this one, as its 8 KiB make the shortest run.
constexpr uint32_t SmallestSector = 0xAF000000;
constexpr uint32_t SmallestSize = 8 * 1024;

// A firmware file on disk together with the bytes it holds. The file lives as long as the object,
// so the object must outlive the run that reads it. Its name depends on the process alone: two
// objects at the same time would share one file.
struct Firmware
{
    explicit Firmware(const std::vector<uint32_t>& addresses, std::size_t size = 3000) : content(size)
    {
        // The size is the seed, so the same size gives the same bytes in every run, and a failure
        // can be repeated.
        std::mt19937 random(size);
        std::generate(content.begin(), content.end(), [&] { return static_cast<uint8_t>(random()); });
        std::ofstream file(path);
        for (uint32_t address : addresses) {
            file << hexSegment(address);
            // The same content is written at each address, 30 bytes to a line; 3000 bytes make 100
            // lines.
            for (std::size_t i = 0; i < size; i += 30) {
                const auto end = content.begin() + std::min(size, i + 30);
                // A record carries the lower 16 bits of the address, and the upper half is written
                // once before the loop. Content that crosses a 64 KiB border would therefore start
                // again at the bottom of the same segment.
                file << hexRecord(0, static_cast<uint16_t>(address + i), Bytes(content.begin() + i, end));
            }
        }
        file << HexEnd;
    }
    ~Firmware() { std::remove(path.c_str()); }

    // What the flash should hold after programming: a sector is written whole, so 3000 bytes in 8
    // KiB are followed by 5192 zeros. A size below that of the content would cut it off.
    Bytes sector(std::size_t size = SmallestSize) const // the rest of it is zero
    {
        Bytes sector = content;
        sector.resize(size);
        return sector;
    }

    const std::string path = testing::TempDir() + "firmware" + std::to_string(getpid()) + ".hex";
    Bytes content;
};

struct Result
{
    int exitCode;
    std::string output;
    std::string errors;
};

// Runs the loader within this process, as its main program would, and collects both streams. The
// text goes through the capture of the test library, so a test must not have a capture of its own
// open around this call.
Result load(const std::string& port, const std::string& file, const std::string& derivative)
{
    const char* arguments[] = {"Zerv-Loader", "-c", port.c_str(), "-f", file.c_str(), "-d", derivative.c_str()};
    testing::internal::CaptureStdout();
    testing::internal::CaptureStderr();
    const int exitCode = runLoader(static_cast<int>(std::size(arguments)), arguments);
    return {exitCode, testing::internal::GetCapturedStdout(), testing::internal::GetCapturedStderr()};
}

int count(const std::string& text, const std::string& part)
{
    int found = 0;
    // The search goes on one character behind the last hit, so overlapping hits count as well.
    for (auto at = text.find(part); at != std::string::npos; at = text.find(part, at + 1))
        ++found;
    return found;
}

} // namespace

// One sensor and the addresses its firmware file is to cover, each the start of a sector.
struct Controller
{
    // Becomes part of the test's name, where the test library takes letters, digits and
    // underscores.
    const char* name;
    int derivative;
    int flashSizeKiB;
    bool hasApplication;
    std::vector<uint32_t> banks;
};

class EachController : public testing::TestWithParam<Controller>
{};

// A faultless run has to leave every listed sector equal to the file, with one checksum for each
// bank, no retry and the application running at the end.
TEST_P(EachController, HoldsTheFileByteForByte)
{
    const Controller& controller = GetParam();
    FakeBootloader::Settings settings;
    settings.derivative = controller.derivative;
    settings.flashSizeKiB = controller.flashSizeKiB;
    settings.hasApplication = controller.hasApplication;
    settings.restartTime = 700ms;
    FakeBootloader sensor(settings);
    const Firmware firmware(controller.banks);

    const Result result = load(sensor.port(), firmware.path, std::to_string(controller.derivative));
    EXPECT_EQ(result.exitCode, 0) << result.output;
    EXPECT_EQ(result.errors, "");
    EXPECT_EQ(count(result.output, "Retry"), 0) << result.output;
    EXPECT_THAT(result.output, EndsWith("Firmware download and application start was successfully.\n"));
    for (uint32_t bank : controller.banks) {
        // The first sectors at the 0x80 addresses are 16 KiB, the one at 0xAF000000 is 8 KiB.
        const uint32_t size = bank == SmallestSector ? SmallestSize : 16 * 1024;
        EXPECT_TRUE(sensor.flash(bank, size) == firmware.sector(size)) << std::hex << bank;
        // 0xA5 is what the fake's flash holds where nothing was erased or programmed.
        EXPECT_EQ(sensor.flash(bank + size, 1)[0], 0xA5) << "the next sector is left alone";
    }
    EXPECT_EQ(sensor.seen("checksum"), static_cast<int>(controller.banks.size()));
    EXPECT_TRUE(sensor.applicationRuns());
}

INSTANTIATE_TEST_SUITE_P(
    Loader, EachController,
    testing::Values(Controller{"TC26x", 26, 2560, true, {0x80000000, 0x80100000, 0xAF000000}},
                    Controller{"TC26xWithoutApplication", 26, 2560, false, {0x80000000}},
                    Controller{"TC29x4MiB", 29, 4096, true, {0x80000000, 0x80200000, 0xAF000000}},
                    Controller{
                        "TC29x8MiB", 29, 8192, true, {0x80000000, 0x80200000, 0x80400000, 0x80600000, 0xAF000000}}),
    [](const auto& info) { return std::string(info.param.name); });

// What the sector should hold after a run: the untouched 0xA5 pattern, the file's bytes, or
// something that is not compared because the update broke off.
enum Flash
{
    Old,
    New,
    Incomplete
};

// One disturbed run and its outcome. The exit code and the flash are told apart on purpose: a
// refused start ends with 246 although the new firmware is completely in place.
struct Fault
{
    const char* name;
    // Orders for the fake boot loader. The number after "page" counts from 1 in pages of 256
    // bytes, so "refuse page 5" strikes 0xaf000000 + 4 * 0x100 = 0xaf000400, the address the retry
    // message names.
    std::vector<std::string> faults;
    int exitCode;
    Flash flash;
    const char* says; // on standard error when the run fails, else on standard output
};

// The test library finds this by the type's namespace and prints the name; without it, a failure
// would show the raw bytes of the struct.
void PrintTo(const Fault& fault, std::ostream* out) { *out << fault.name; }

class EachFault : public testing::TestWithParam<Fault>
{};

// Runs the loader once against a fake with the faults of the row. The fake keeps its flash and its
// count of telegrams after the loader has returned, so the outcome is read from it directly.
TEST_P(EachFault, EndsAsTold)
{
    const Fault& fault = GetParam();
    FakeBootloader::Settings settings;
    settings.faults = fault.faults;
    FakeBootloader sensor(settings);
    const Firmware firmware({SmallestSector});

    const auto start = std::chrono::steady_clock::now();
    const Result result = load(sensor.port(), firmware.path, "26");
    const auto time = std::chrono::steady_clock::now() - start;

    EXPECT_EQ(result.exitCode, fault.exitCode) << result.output;
    EXPECT_THAT(fault.exitCode ? result.errors : result.output, HasSubstr(fault.says));
    // A failed run says exactly one line on standard error, a good one says nothing there.
    EXPECT_EQ(count(result.errors, "\n"), fault.exitCode ? 1 : 0);
    // The bool turns into 1 or 0: the advice comes once after a broken update and not at all
    // otherwise.
    EXPECT_EQ(count(result.output, "repeat the firmware update"), fault.flash == Incomplete);
    if (fault.flash != Incomplete) {
        const char* wholeSector = "Retry programming complete sector";
        // The row's own text gives the number: 1 where it names this message, as in
        // PageAnswerLost, and 0 elsewhere. A page that is merely refused or not heard must be
        // repeated alone, without starting the sector again.
        EXPECT_EQ(count(result.output, wholeSector), count(fault.says, wholeSector));
        EXPECT_TRUE(sensor.applicationIsValid());
        const Bytes expected = fault.flash == New ? firmware.sector() : Bytes(SmallestSize, 0xA5);
        EXPECT_TRUE(sensor.flash(SmallestSector, SmallestSize) == expected);
    }
    // Checked after the run has returned, so it catches slow retries but does not end a run that
    // hangs.
    EXPECT_LT(time, 60s);
}

INSTANTIATE_TEST_SUITE_P(
    Loader, EachFault,
    testing::Values(
        Fault{"EnterUnanswered", {"ignore enter"}, 0, New, "INFO: Retry starting firmware update: "},
        Fault{"NoSensor", {"ignore enter 1 9"}, 503, Old, "ERROR: starting firmware update: No answer from device"},
        Fault{"InformationGarbled", {"garble information"}, 0, New, "INFO: Retry starting firmware update: "},
        Fault{"EraseUnanswered", {"lose erase"}, 0, New, "Erasing sector 0xaf000000(This may take a few seconds... )"},
        Fault{
            "EraseRefused", {"refuse erase 1 3"}, 250, Incomplete, "Hexfile download failed with error: Program error"},
        Fault{"BlocksRefused",
              {"refuse header 1 2", "refuse page 3", "lose end", "refuse checksum"},
              0,
              New,
              "INFO: Retry programming page at address 0xaf000200"},
        Fault{"PageRefusedForGood", {"refuse page 3 99"}, 250, Incomplete, "failed with error: Program error"},
        Fault{"PageNotHeard", {"ignore page 3"}, 0, New, "INFO: Retry programming page at address 0xaf000200"},
        Fault{"PageAnswerLost", {"lose page 3"}, 0, New, "Retry programming complete sector "},
        Fault{"AnswersDoubled",
              {"refuse page 5", "double page 1 99", "double erase", "double header", "double end"},
              0,
              New,
              "INFO: Retry programming page at address 0xaf000400"},
        Fault{"FillersBeforeAnswers", {"fill page 3", "fill enter", "fill information"}, 0, New, "successfully"},
        Fault{"ChecksumRefusedForGood", {"refuse checksum 1 3"}, 247, Incomplete, "ERROR: sending checksums: "},
        Fault{"ResetRefused", {"refuse commit", "refuse reset 1 3"}, 247, Incomplete, "ERROR: resetting checksums: "},
        Fault{"StartRefused", {"refuse start"}, 246, New, "ERROR: starting application: Program error"},
        Fault{"PortGone", {"vanish page 3"}, 250, Incomplete, "Hexfile download failed with error: Unknown error"},
        Fault{"SensorNeverSilent", {"babble page 3"}, 250, Incomplete, "Invalid answer from device"}),
    [](const auto& info) { return std::string(info.param.name); });

TEST(Loader, SaysEachStepOnce)
{
    FakeBootloader::Settings settings;
    // The erase takes its time but is answered. The expected text has no retry between erasing and
    // the first page, so the loader has to wait this long without giving up.
    settings.eraseTime = 4s;
    FakeBootloader sensor(settings);
    const Firmware firmware({SmallestSector}, 100);
    const std::string output = load(sensor.port(), firmware.path, "26").output;
    EXPECT_THAT(output, testing::StartsWith("Program contains 8192 nr of Bytes\n"
                                            "Erasing sector 0xaf000000(This may take a few seconds... )\n"
                                            "INFO: Programming page at address 0xaf000000\n"
                                            "INFO: Programming page at address 0xaf000100\n"));
    // 8192 / 256 = 32 pages: the 100 bytes fill part of the first, and the zeros behind them are
    // programmed too.
    EXPECT_EQ(count(output, "INFO: Programming page"), 32);
}

// Whatever does not fit has to be noticed before anything is erased, and a sensor that had an
// application must run it again afterwards. How soon it shows differs: 0x90000000 is refused
// without a telegram, while 0x80400000 would fit 8 MiB of flash and is refused once the sensor is
// known to have 4 MiB.
TEST(Loader, LeavesASensorAloneWhoseFlashTheFileDoesNotFit)
{
    const struct
    {
        int flashSizeKiB;
        // What the command line claims; the fake is a 29 in every row, so "26" is the mismatch.
        const char* derivative;
        uint32_t address;
        int exitCode;
        // Zero means that the sensor was not even spoken to.
        int telegrams; // to the sensor
        const char* errors;
        const char* output;
        // Rows that leave this out get true; the last one has no application to go back to, so the
        // loader says so instead of starting it.
        bool hasApplication = true;
    } cases[] = {
        {8192, "29", 0x90000000, 497, 0, "receiving nr of bytes to transfer failed with error: Invalid hexfile",
         "Error in file: this controller has no flash at 0x90000000\n"},
        {4096, "29", 0x80400000, 250, 2, "Hexfile download failed with error: Invalid hexfile",
         "no flash at 0x80400000\nINFO: Nothing was changed, starting the sensor's application again\n"},
        {2048, "29", 0x80000000, 272, 2, "", "INFO: Nothing was changed"},
        {8192, "26", 0x80000000, 503, 3, "Selected device and device from bootloader missmatch",
         "INFO: Nothing was changed"},
        {4096, "29", 0x80400000, 250, 2, "", "no flash at 0x80400000\nINFO: The sensor has no complete firmware now",
         false},
    };
    for (const auto& fit : cases) {
        FakeBootloader::Settings settings;
        settings.derivative = 29;
        settings.flashSizeKiB = fit.flashSizeKiB;
        settings.hasApplication = fit.hasApplication;
        FakeBootloader sensor(settings);
        const Firmware firmware({fit.address});
        const Result result = load(sensor.port(), firmware.path, fit.derivative);
        EXPECT_EQ(result.exitCode, fit.exitCode) << result.output;
        EXPECT_THAT(result.errors, HasSubstr(fit.errors));
        EXPECT_THAT(result.output, HasSubstr(fit.output));
        EXPECT_EQ(sensor.seen("enter"), fit.telegrams);
        EXPECT_EQ(sensor.seen("erase"), 0);
        EXPECT_EQ(sensor.applicationRuns(), fit.hasApplication) << fit.exitCode;
    }
}

// Needs a process of its own, since the pipe's reader goes away in the middle of the run. The
// loader must neither die from a write to the closed pipe nor stop programming because of it.
TEST(Loader, GoesOnWhenNobodyReadsItsOutputAnyMore)
{
    FakeBootloader sensor({});
    const Firmware firmware({SmallestSector});
    // EMULATOR and LOADER are string literals from the build, joined with their neighbours before
    // the first plus. The quotes keep paths with spaces in one piece for the shell.
    const std::string command = EMULATOR " \"" LOADER "\" -d 26 -c " + sensor.port() + " -f \"" + firmware.path + "\"";
    std::FILE* output = popen(command.c_str(), "r");
    char line[100];
    EXPECT_STREQ(std::fgets(line, sizeof line, output), "Program contains 8192 nr of Bytes\n");
    // If the output were held back until the end, the start telegram would already have been seen
    // when the first line arrives.
    EXPECT_EQ(sensor.seen("start"), 0) << "each line comes as it is said";
    // Closes the reading end first and then waits for the loader, so the rest of the update runs
    // without a reader. Zero also shows that no signal ended it.
    EXPECT_EQ(pclose(output), 0);
    EXPECT_TRUE(sensor.flash(SmallestSector, SmallestSize) == firmware.sector());
    EXPECT_TRUE(sensor.applicationRuns());
}

// The rows show the order of the checks as well: "none" is no port, yet a bad device or file is
// reported first with 272 or 497. The last row reaches the port and ends with 275, so an unknown
// option, a stray word and "26x" do not stop the loader.
TEST(Loader, RefusesACommandLineThatCannotWork)
{
    const Firmware firmware({SmallestSector}, 16);
    const std::string file = "-f" + firmware.path;
    const struct
    {
        std::vector<const char*> arguments;
        int exitCode;
        // Compared with the number of usage texts, so true asks for exactly one.
        bool usage;
        const char* errors;
    } cases[] = {
        {{}, 273, true, ""},
        {{"-h"}, 0, true, ""},
        {{"-cnone", file.c_str()}, 273, true, ""},
        {{"-cnone", "-cnone", file.c_str(), "-d26"}, 273, true, ""},
        {{"-cnone", "-d26", "-f", "/no/such/file"}, 273, true, "ERROR: Invalid firmware file \n"},
        {{"-cnone", file.c_str(), "-d", "TC26"}, 273, true, "ERROR: Selecting device: unknown device \" TC26 \" \n \n"},
        {{"-cnone", file.c_str(), "-d", "27"}, 272, false, "ERROR: Selecting device: invalid device selected\n"},
        {{"-cnone", "-d26", "-f", "/"},
         497,
         false,
         "ERROR: receiving nr of bytes to transfer failed with error: Invalid hexfile\n"},
        {{"-x", "-c", "/no/such/port", "more", file.c_str(), "-d26x"},
         275,
         false,
         "ERROR: COM Port initialization failed - quitting with error: COM-Init error\n"},
    };
    for (const auto& line : cases) {
        std::vector<const char*> arguments = line.arguments;
        // The loader expects the program's name in front, as in main. The row is constant, hence
        // the copy.
        arguments.insert(arguments.begin(), "Zerv-Loader");
        testing::internal::CaptureStdout();
        testing::internal::CaptureStderr();
        EXPECT_EQ(runLoader(static_cast<int>(arguments.size()), arguments.data()), line.exitCode);
        EXPECT_EQ(count(testing::internal::GetCapturedStdout(), "Usage: "), line.usage);
        EXPECT_EQ(testing::internal::GetCapturedStderr(), line.errors);
    }
}

// Both checks look at the port through a second descriptor of this process, once as a rival that
// holds it and once as an observer.
TEST(SerialPort, OpensWith115200BaudForOneProgramAlone)
{
    const FakeBootloader sensor({});
    const int other = open(sensor.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    // This kind of lock belongs to the opened file and not to the process, so it keeps out the
    // loader's own open even though both run here.
    ASSERT_EQ(flock(other, LOCK_EX | LOCK_NB), 0);
    // The unnamed firmware lives until the end of this statement, so its file is there during the
    // run.
    const Result refused = load(sensor.port(), Firmware({SmallestSector}, 16).path, "26");
    EXPECT_EQ(refused.exitCode, 275);
    EXPECT_EQ(refused.output, "Error: can not initialize serial port\nError: another program uses it\n");
    // Without this the port below could not be opened either.
    flock(other, LOCK_UN);

    const SerialPort port(sensor.port());
    termios settings;
    // The settings belong to the terminal and not to a descriptor, so this one sees the speed that
    // SerialPort has set.
    tcgetattr(other, &settings);
    EXPECT_EQ(cfgetospeed(&settings), speed_t{B115200});
    close(other);
}

TEST(SerialPort, AReadThatIsOverdueReturnsWhatCame)
{
    FakeBootloader sensor({});
    SerialPort port(sensor.port());
    // A whole telegram: 0x0A counts the ten bytes from 0x64 on, and their sum 0x341 leaves 0x41 as
    // the check byte before the closing 0x16.
    port.writeBlock({0x68, 0x0A, 0x0A, 0x68, 0x64, 0x01, 0xDE, 0xFF, 0xFF, 0, 0, 0, 0, 0, 0x41, 0x16});
    uint8_t answer[100];
    // Waiting for one byte makes sure that the answer has begun; the pause then lets the rest
    // arrive.
    ASSERT_EQ(port.readBytes(answer, 1, 5s), 1u);
    std::this_thread::sleep_for(100ms);
    // With no time left and far more bytes asked for than come, the read must still hand over what
    // is already there and not report nothing.
    EXPECT_GE(port.readBytes(answer, sizeof answer, 0ms), 8u);
}

TEST(SerialPort, ReadsWhatComesInPieces)
{
    const PseudoTerminal line;
    SerialPort port(line.port());
    // The pause splits the answer, so a read that returned after the first piece would deliver 2
    // bytes instead of 4.
    std::thread sensor([&line] {
        EXPECT_EQ(write(line.line(), "ab", 2), 2);
        std::this_thread::sleep_for(50ms);
        EXPECT_EQ(write(line.line(), "cd", 2), 2);
    });
    uint8_t answer[4] = {};
    EXPECT_EQ(port.readBytes(answer, sizeof answer, 60s), sizeof answer);
    EXPECT_THAT(answer, testing::ElementsAre('a', 'b', 'c', 'd'));
    // The thread uses the line by reference and has to end before the line goes; a thread that is
    // not joined would also end the whole program when it is destroyed.
    sensor.join();
}

// Drives the download without the command line, to reach the fake's timing. If a late answer to an
// earlier page were taken for page 15, its refusal would go unnoticed and its bytes would be
// missing from the flash.
TEST(Loader, ADoubledAnswerHeldBackDoesNotCountForTheNextPage)
{
    // The content fills the sector, so no page is mere padding and the flash can be compared with
    // it directly.
    const Firmware firmware({SmallestSector}, SmallestSize);
    std::vector<HexRecord> records;
    SectorLayout layout = sectorLayout(26, 2560);
    ASSERT_EQ(validateHexFile(firmware.path, records), 0);
    ASSERT_EQ(loadHexFile(records, layout), 0);

    // On a busy computer the fake may send later than any converter; such a run tells nothing.
    std::string output;
    bool isRight = false, isInTime = false;
    const auto end = std::chrono::steady_clock::now() + 60s;
    // Runs are repeated only while they are wrong and the fake was late. A right run ends the
    // loop, and so does a wrong one in time, which is a real failure. The time limit ends it on a
    // computer that stays too busy, and the test then fails too.
    while (!isRight && !isInTime && std::chrono::steady_clock::now() < end) {
        FakeBootloader::Settings settings;
        settings.baud = 115200;
        settings.faults = {"refuse page 15", "late page 9 6"};
        FakeBootloader sensor(settings);
        SerialPort port(sensor.port());
        Bootloader bootloader(port);
        ASSERT_EQ(bootloader.enterBootloader(26), 0);
        testing::internal::CaptureStdout();
        const int error = downloadFirmware(bootloader, layout);
        output = testing::internal::GetCapturedStdout();
        // Page 15 starts at 14 * 256 = 0xe00. Exactly one retry there means that its refusal was
        // heard and not repeated for a stale answer.
        isRight = !error && sensor.flash(SmallestSector, SmallestSize) == firmware.content &&
                  count(output, "INFO: Retry programming page at address 0xaf000e00") == 1;
        isInTime = sensor.line().late < 8ms; // the loader waits for 5 of them
    }
    EXPECT_TRUE(isRight) << output;
}
