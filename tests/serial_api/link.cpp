// Ports, and the way of a command over the line.
#include "commandtable.h"
#include "waiting.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <cstdlib>
#include <fcntl.h>
#include <poll.h>
#include <pthread.h>
#include <sched.h>
#include <sys/file.h>
#include <sys/ioctl.h>
#include <sys/wait.h>
#include <termios.h>
#include <thread>
#include <unistd.h>

using namespace std::chrono_literals;
using Bytes = FakeSensor::Bytes;

namespace {

// Uses EXPECT and starts from 0, so a failed call still returns and callers that expect an error
// can ignore the number. The default timeout of 20 seconds is longer than the limits set on
// timeOf, which lets a test tell an early end from one that waited out the time.
uint32_t serialNumber(ZervHandle* handle, int expected = ZervSuccess, uint32_t timeout = 20000)
{
    uint32_t number = 0;
    EXPECT_EQ(Zerv_getSerialNumber(handle, &number, SensorAddress, timeout), expected);
    return number;
}

// Takes the length from the whole string; a test that needs a shorter length calls
// Zerv_initComPort itself. The system's function of this name is written ::open here.
int open(ZervHandle** handle, const std::string& name, ZervBaudrate baudrate = ZervBaud115200)
{
    return Zerv_initComPort(handle, name.data(), static_cast<int>(name.size()), baudrate);
}

// The steady clock does not move when the system time is changed. The result is cut to whole
// milliseconds, so 50.9 ms counts as 50.
template <typename Action> std::chrono::milliseconds timeOf(Action action)
{
    const auto start = std::chrono::steady_clock::now();
    action();
    return std::chrono::duration_cast<std::chrono::milliseconds>(std::chrono::steady_clock::now() - start);
}

// Gives the next request on the line an answer that has to be waited for.
void answerNext(const PseudoTerminal& line)
{
    char request[64];
    // Any bytes count as the request and their content is not checked, so the answer below fits
    // only a caller that asks for the serial number.
    comes([&] { return read(line.line(), request, sizeof request) > 0; });
    std::this_thread::sleep_for(20ms);
    // The length 7 counts the bytes from 1 to 0x34, and the check sum is the low byte of their
    // sum: 1 + 100 + 0xD2 + 0x12 + 0x34 = 381 = 0x17D, hence 0x7D. Whoever changes the value must
    // change the sum too.
    const Bytes number = {0x68, 7, 7, 0x68, 1, SensorAddress, 0xD2, 0, 0, 0x12, 0x34, 0x7D, 0x16};
    EXPECT_EQ(write(line.line(), number.data(), number.size()), ssize_t(number.size()));
}

// Calls the library after its own end, as a thread may that still runs.
struct LastCall
{
    ZervHandle* handle = nullptr;
    // Runs inside exit(), with the other static objects. The handle is filled only in the child of
    // MayCallTheLibraryWhileTheyEnd, so in other processes this does nothing.
    ~LastCall()
    {
        if (handle) Zerv_exitSystem(handle, SensorAddress);
    }
} lastCall;

// How a process ends that does this and then calls exit().
template <typename Action> int statusOf(Action action)
{
    const pid_t process = fork();
    if (process == 0) {
        action();
        // Unlike _exit(), this runs exit handlers and static destructors. The status is 1 if an
        // expectation failed in the child, or in the parent before the fork, because the child has
        // a copy of that record.
        std::exit(testing::Test::HasFailure());
    }
    // Stays -1 if waitpid fails, so callers that compare with 0 do not take that for a good end.
    int status = -1;
    waitpid(process, &status, 0);
    return status;
}

// The command byte, then the number 0x1234 with its highest byte first. It differs from 20263422,
// which the fake sensor tells when nothing is prepared, so a test can see which of two answers it
// got.
const Bytes answer = {0xD2, 0, 0, 0x12, 0x34};

} // namespace

TEST(Ports, TellWhyTheyDoNotOpen)
{
    ZervHandle* handle;
    const Holdings before = holdings();
    EXPECT_EQ(open(&handle, "/dev/no-such-port"), ZervPortNotFound);
    EXPECT_EQ(open(&handle, ""), ZervPortNotFound);
    EXPECT_EQ(open(&handle, "/etc/passwd"), ZervPortNotOpened);
    EXPECT_EQ(Zerv_initComPort(&handle, nullptr, 5, ZervBaud9600), ZervNullPointer);
    EXPECT_EQ(Zerv_initComPort(nullptr, "x", 1, ZervBaud9600), ZervNullPointer);

    {
        // The inner scope ends the sensor before the descriptors are counted, as those it holds
        // would look like ones left behind.
        const FakeSensor sensor;
        EXPECT_EQ(open(&handle, sensor.port(), ZervBaud256000), ZervPortOption) << "Linux has no such speed";
        EXPECT_EQ(handle, nullptr);
    }
    EXPECT_EQ(holdings().descriptors, before.descriptors) << "a failure leaves nothing behind";
}

TEST(Ports, OpenOnceWithNameOfGivenLengthAndAgainAfterClosing)
{
    const FakeSensor sensor;
    const std::string longer = sensor.port() + "/and/more";
    ZervHandle *first, *second;
    // The length stops before "/and/more", so the open succeeds only if the library keeps to it.
    // The baud rate 99 is no obstacle either.
    ASSERT_EQ(Zerv_initComPort(&first, longer.data(), static_cast<int>(sensor.port().size()), ZervBaudrate(99)), 0);
    EXPECT_EQ(open(&second, sensor.port()), ZervPortInUse);
    EXPECT_EQ(second, nullptr);
    serialNumber(first);
    EXPECT_EQ(Zerv_exitComPort(first), 0);
    EXPECT_EQ(Zerv_exitComPort(first), ZervPortClosed);

    ASSERT_EQ(open(&second, sensor.port()), 0);
    // The port is open again, but through the second handle: the first must stay closed and not
    // come back to life with it.
    serialNumber(first, ZervPortClosed);
    serialNumber(second);
    EXPECT_EQ(Zerv_exitComPort(second), 0);
}

TEST(Ports, OpenForRawBytesAndForOneProgramAlone)
{
    const FakeSensor sensor;
    const int other = ::open(sensor.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    termios settings;
    ASSERT_EQ(tcgetattr(other, &settings), 0);
    // These flags are set first so that finding them cleared further down proves that the library
    // did it.
    settings.c_lflag |= ICANON | ECHO; // as the system leaves a port
    settings.c_iflag |= ICRNL | IXON;
    ASSERT_EQ(tcsetattr(other, TCSANOW, &settings), 0);
    ASSERT_EQ(flock(other, LOCK_EX | LOCK_NB), 0);
    ZervHandle* handle;
    EXPECT_EQ(open(&handle, sensor.port()), ZervPortNotOpened);
    flock(other, LOCK_UN);

    ASSERT_EQ(open(&handle, sensor.port()), 0);
    // A flock lock belongs to the open file description, not to the process, so this second
    // descriptor is refused although the same process holds both. LOCK_NB turns the wait into a
    // result of -1.
    EXPECT_EQ(flock(other, LOCK_EX | LOCK_NB), -1);
    tcgetattr(other, &settings);
    EXPECT_EQ(settings.c_lflag & (ICANON | ECHO), 0u);
    EXPECT_EQ(settings.c_iflag & (INPCK | ICRNL | IXON), 0u) << "a pseudo terminal shows parity only by INPCK";
    EXPECT_EQ(cfgetospeed(&settings), speed_t{B115200});
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    EXPECT_EQ(flock(other, LOCK_EX | LOCK_NB), 0);
    close(other);
}

TEST(Ports, AreClosedToProgramsThatKnowNoLocks)
{
    const FakeSensor sensor;
    // This has to be opened before the library opens the port, because an exclusive terminal
    // refuses further opens by ordinary users. The descriptor stays usable for asking afterwards.
    const int other = ::open(sensor.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    int exclusive = -1;
    if (ioctl(other, TIOCGEXCL, &exclusive) < 0) GTEST_SKIP() << "an emulated system does not tell";

    ZervHandle* handle;
    ASSERT_EQ(open(&handle, sensor.port()), 0);
    ioctl(other, TIOCGEXCL, &exclusive);
    EXPECT_EQ(exclusive, 1);
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    ioctl(other, TIOCGEXCL, &exclusive);
    EXPECT_EQ(exclusive, 0);
    close(other);
}

TEST(Ports, AreNotInheritedByOtherPrograms)
{
    const Line line;
    // Starts behind the three standard streams. Numbers that are not open and descriptors that are
    // no terminals pass, so only terminals without FD_CLOEXEC fail.
    for (int descriptor = 3; descriptor < 64; ++descriptor) {
        const int flags = fcntl(descriptor, F_GETFD);
        EXPECT_TRUE(flags < 0 || !isatty(descriptor) || flags & FD_CLOEXEC) << descriptor;
    }
}

TEST(Library, TellsTheVersionOfTheProgramItIsCompiledInto)
{
    float version;
    EXPECT_EQ(Zerv_getApiVersion(&version), 0);
    EXPECT_EQ(version, 7.017f);
}

TEST(Sensors, AreRegisteredOnceOnEachPort)
{
    Line line, other;
    line.sensor.behave({true});
    EXPECT_EQ(Zerv_initSystem(line.handle, SensorAddress, 20), ZervNotIdentified);
    line.sensor.behave({});
    // requests() hands over what has come since its last call, so this also empties the record for
    // the checks that follow.
    EXPECT_EQ(line.sensor.requests(), (std::vector<Bytes>{{0xD2, 0, 5}})) << "the product code is not asked for";
    EXPECT_EQ(Zerv_exitSystem(line.handle, SensorAddress), ZervNullPointer);
    EXPECT_EQ(Zerv_initSystem(line.handle, SensorAddress, 1000), 0);
    EXPECT_EQ(line.sensor.requests().back(), (Bytes{0xD6, 1, 4}));
    EXPECT_EQ(Zerv_initSystem(line.handle, SensorAddress, 1000), ZervAddressInUse);
    // The second registration is refused from what the library knows, without a byte on the line.
    EXPECT_EQ(line.sensor.requests().size(), 0u);
    EXPECT_EQ(Zerv_initSystem(other.handle, SensorAddress, 1000), 0);
    EXPECT_EQ(Zerv_exitSystem(line.handle, SensorAddress), 0);
    EXPECT_EQ(Zerv_exitSystem(line.handle, SensorAddress), ZervNullPointer);
}

TEST(Sensors, ComeBackAfterAReset)
{
    RegisteredLine line;
    line.sensor.answerNextWithLine({}); // it restarts without an answer
    EXPECT_EQ(Zerv_ResetSensor(line.handle, SensorAddress), 0);
    EXPECT_EQ(line.sensor.requests(), (std::vector<Bytes>{{0xBC, 0, 1}, {0xD6, 1, 4}}));

    line.sensor.answerNext({0xBC, 0});
    // 0x0D5F is 3423, which is not the product this line was registered with, so the reset does
    // not count as done.
    line.sensor.answerNext({0xD6, 0x0D, 0x5F});
    EXPECT_EQ(Zerv_ResetSensor(line.handle, SensorAddress), ZervRefused) << "another product answers";

    line.sensor.requests();
    line.sensor.answerNext({0xFD, 0});
    EXPECT_EQ(Zerv_ResetSensor(line.handle, SensorAddress), ZervRefused) << "it does not restart";
    // After a refusal the product code is not asked for: the reset is the only request.
    EXPECT_EQ(line.sensor.requests(), (std::vector<Bytes>{{0xBC, 0, 1}}));

    FakeSensor::Manners slow;
    slow.delay = 60ms;
    slow.busy = 1300ms;
    slow.only = {0xD6, 1, 4};
    line.sensor.behave(slow);
    EXPECT_EQ(Zerv_ResetSensor(line.handle, SensorAddress), 0);
    uint16_t major, digits, minor;
    // Product code and firmware version are both answered under 0xD6, so a late product answer
    // could pass for the version. A major number of 2 shows that it did not.
    EXPECT_EQ(Zerv_getFirmwareVersion(line.handle, &major, &digits, &minor, SensorAddress, 20000), 0);
    EXPECT_EQ(major, 2) << "it was asked twice for its product code, and had answered once";

    FakeSensor::Manners busy;
    busy.delay = 80ms;
    busy.busy = 3300ms;
    line.sensor.behave(busy);
    // Both commands give up long before the sensor is ready, so two answers are still due when the
    // reset begins.
    serialNumber(line.handle, ZervTimeout, 300);
    serialNumber(line.handle, ZervTimeout, 300);
    EXPECT_EQ(Zerv_ResetSensor(line.handle, SensorAddress), 0);
    EXPECT_EQ(Zerv_getFirmwareVersion(line.handle, &major, &digits, &minor, SensorAddress, 20000), 0);
    EXPECT_EQ(major, 2) << "it was still to answer earlier questions";
}

TEST(Answers, AreFoundInPiecesAndNoiseWithoutWaitingOutTheTime)
{
    Line line;
    const Bytes good = line.sensor.frame(answer);
    Bytes wrongSum = good;
    wrongSum[9] ^= 1;
    Bytes otherSender = good; // the sums stay right
    // Raising the sender and lowering the last value byte by one cancel out in the sum. Otherwise
    // this frame would be dropped for its sum and the sender would go untested.
    ++otherSender[5];
    --otherSender[10];
    const auto then = [&good](Bytes first) {
        first.insert(first.end(), good.begin(), good.end());
        return first;
    };
    // False starts must not swallow the good frame. In "half a header" the bytes 68 05 05 and the
    // first 68 of the good frame look like a whole header, so the search has to go back into bytes
    // that were already read.
    const struct
    {
        const char* name;
        Bytes sent;
    } cases[] = {
        {"noise in front", then({0x00, 0xFF, 0x16})},
        {"a stray start byte", then({0x68})},
        {"a stray start of a long answer", then({0xA2})},
        {"a stray start of a short answer", then({0x10})},
        {"half a header", then({0x68, 0x05, 0x05})},
        {"a damaged copy", then(wrongSum)},
        {"a copy that was cut off", then({0x68, 0x07, 0x07, 0x68, 0x01, 0x64, 0xD2, 0x00})},
        {"the answer of another command", then(line.sensor.frame({0xD4, 1, 2, 3, 4}))},
        {"another sensor's answer", then(otherSender)},
        {"a request of another host", then({0x68, 0x05, 0x05, 0x68, 0x64, 0x01, 0xD2, 0x00, 0x00, 0x37, 0x16})},
        {"noise behind",
         [&] {
             Bytes sent = good;
             sent.push_back(0x42);
             return sent;
         }()},
    };
    for (const auto& [name, sent] : cases) {
        // Pieces of 1 and 3 bytes put breaks inside headers, values and sums, so a frame has to be
        // joined from several reads.
        for (const size_t piece : {0, 1, 3}) {
            SCOPED_TRACE(std::string(name) + ", pieces of " + std::to_string(piece));
            line.sensor.behave({false, false, 0ms, piece});
            line.sensor.answerNextWithLine(sent);
            // The command may wait 20 seconds. Ending within 10 shows that the answer was found as
            // it came, not when the time ran out.
            EXPECT_LT(timeOf([&] { EXPECT_EQ(serialNumber(line.handle), 0x1234u); }), 10s);
        }
    }
}

TEST(Answers, ThatDoNotComeOrAreRefusedAreTold)
{
    Line line;
    line.sensor.behave({true});
    const auto silent = timeOf([&] { serialNumber(line.handle, ZervTimeout, 50); });
    EXPECT_GE(silent, 49ms);
    EXPECT_LT(silent, 5s);
    // A timeout of 0 is allowed and ends as a timeout, not as an error in the arguments.
    serialNumber(line.handle, ZervTimeout, 0);
    line.sensor.behave({});
    serialNumber(line.handle);

    Bytes garbled = line.sensor.frame(answer);
    garbled[9] ^= 1;
    line.sensor.answerNextWithLine(garbled);
    serialNumber(line.handle, ZervTimeout, 500);
    EXPECT_LT(timeOf([&] { serialNumber(line.handle); }), 1500ms) << "a garbled answer was one";

    Bytes behindAHeader = line.sensor.frame(answer);
    // The false header promises 0x40 = 64 bytes, which with header, sum and end byte makes 70, but
    // only 20 come. The good frame inside must be found before the timeout of 1000 ms.
    behindAHeader.insert(behindAHeader.begin(), {0x68, 0x40, 0x40, 0x68, 0x01, 0x64, 0xD2});
    line.sensor.answerNextWithLine(behindAHeader);
    EXPECT_EQ(serialNumber(line.handle, ZervSuccess, 1000), 0x1234u) << "found when nothing else comes";

    line.sensor.behave({false, true});
    serialNumber(line.handle, ZervRefused);
    line.sensor.behave({});
    // A short frame has no length bytes; its sum is 1 + 0x64 + 0xFD = 0x162, hence 0x62. The
    // command 0xFD in place of 0xD2 means refusal.
    line.sensor.answerNextWithLine({0x10, 0x01, 0x64, 0xFD, 0x62, 0x16});
    serialNumber(line.handle, ZervRefused);
    line.sensor.answerNextWithLine({0x10, 0x01, 0x64, 0xD2, 0x37, 0x16});
    serialNumber(line.handle, ZervAnswerTooShort);
    // The same lack of a value as above, but in the frame that the fake sensor builds itself.
    line.sensor.answerNext({0xD2});
    serialNumber(line.handle, ZervAnswerTooShort);
    line.sensor.answerNext({0xD2, 1, 2});
    EXPECT_EQ(serialNumber(line.handle), 0u) << "the check sum is not part of the value";
}

TEST(Answers, ThatComeTooLateAreNotTakenForTheNext)
{
    Line line;
    for (const auto delay : {60ms, 2300ms}) {
        // The prepared answer and the sensor's own carry the same command, so only their numbers
        // differ: 0x1234 after the first call has given up would be the late one.
        line.sensor.answerNext(answer);
        line.sensor.behave({false, false, delay});
        serialNumber(line.handle, ZervTimeout, 20);
        line.sensor.behave({});
        EXPECT_EQ(serialNumber(line.handle, ZervSuccess, 1000), 20263422u) << delay.count();
    }
}

TEST(Answers, ThatCameTwiceAreNotTakenForTheNext)
{
    const PseudoTerminal line;
    const int other = ::open(line.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    ZervHandle* handle;
    ASSERT_EQ(open(&handle, line.port()), 0);
    const Bytes earlier = FakeSensor().frame({0xD2, 0, 0, 0, 1});
    EXPECT_EQ(write(line.line(), earlier.data(), earlier.size()), ssize_t(earlier.size()));
    // Waits until the early frame has arrived at the port. Without this it could come after the
    // question and be a proper answer to it.
    pollfd input{other, POLLIN, 0};
    EXPECT_EQ(poll(&input, 1, 60000), 1);

    std::thread sensor([&line] { answerNext(line); });
    EXPECT_EQ(serialNumber(handle), 0x1234u);
    sensor.join();
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    close(other);
}

TEST(Answers, OfASensorThatWasBusyAreNotTakenForThoseToOtherCommands)
{
    const auto check = [](bool isRegistered) {
        SCOPED_TRACE(isRegistered);
        Line line;
        EXPECT_EQ(isRegistered ? Zerv_initSystem(line.handle, SensorAddress, 1000) : 0, 0);
        FakeSensor::Manners manners;
        manners.delay = 60ms;
        manners.busy = 2400ms;
        line.sensor.behave(manners);
        int row = 0; // of commands that succeeded
        // Ends after eight successes in a row, which is two full rounds of the four commands, or
        // after 60 seconds. One failure starts the count again.
        for (const auto end = std::chrono::steady_clock::now() + 60s;
             row < 8 && std::chrono::steady_clock::now() < end;) {
            // The variables already hold the right answers, so a command that times out and leaves
            // them alone passes. Only an answer that belongs to another command can change them
            // and fail the test.
            uint32_t number = 20263422, frequency = 24125000;
            uint16_t firmware = 15, hardware = 3, ignored;
            const int results[] = {
                Zerv_getSerialNumber(line.handle, &number, SensorAddress, 200),
                Zerv_getCenterFrequency(line.handle, &frequency, SensorAddress, 200),
                Zerv_getFirmwareVersion(line.handle, &ignored, &ignored, &firmware, SensorAddress, 200),
                Zerv_getDspHardwareVersion(line.handle, &ignored, &ignored, &hardware, SensorAddress, 200),
            };
            ASSERT_EQ(number, 20263422u);
            ASSERT_EQ(frequency, 24125000u);
            ASSERT_EQ(firmware, 15);
            ASSERT_EQ(hardware, 3);
            for (const int result : results)
                row = result ? 0 : row + 1;
        }
        EXPECT_GE(row, 8);
    };
    // Both variants run at the same time, each on its own line. An ASSERT that fails inside leaves
    // only the lambda, so the thread is still joined.
    std::thread neverRegistered(check, false);
    check(true);
    neverRegistered.join();
}

TEST(Answers, ThatComeBehindNoiseOrAreCutOffByTheTimeoutAreNotTakenForTheNext)
{
    Line line;
    line.sensor.behave({false, false, 0ms, 1}); // each byte takes a millisecond
    // At one byte per millisecond the zeros take about 300 ms, so the command with a timeout of 20
    // has ended before the answer even starts.
    Bytes noiseFirst(300, 0);
    for (const uint8_t byte : line.sensor.frame(answer))
        noiseFirst.push_back(byte);
    line.sensor.answerNextWithLine(noiseFirst);
    serialNumber(line.handle, ZervTimeout, 20);
    EXPECT_EQ(serialNumber(line.handle), 20263422u);

    Bytes ofManyBytes(200, 0);
    ofManyBytes[0] = 0xD2;
    line.sensor.answerNext(ofManyBytes);
    line.sensor.answerNext(answer);
    serialNumber(line.handle, ZervTimeout, 20);
    uint32_t perhapsTold;
    // May time out or tell 0x1234, depending on how far the long answer has got, so the result is
    // not checked. Only the command after it must get the sensor's own number.
    Zerv_getSerialNumber(line.handle, &perhapsTold, SensorAddress, 20);
    EXPECT_EQ(serialNumber(line.handle), 20263422u);
}

TEST(Answers, ToAllQuestionsDuringASilenceAreDropped)
{
    const FakeSensor frames;
    const PseudoTerminal line;
    ZervHandle* handle;
    ASSERT_EQ(open(&handle, line.port()), 0);
    std::thread sensor([&] {
        std::this_thread::sleep_for(2300ms);
        // The first answer belongs to the serial number, the others bear the command of the
        // product question. Each came from before or without that question: {0xD6, 1, 1} would be
        // told as product 257 if it were believed.
        for (const Bytes& late : {answer, {0xD6, 1, 1}, {0xD6, 2, 2}, {0xD6, 3, 3}, {0xD6, 4, 4}}) {
            const Bytes bytes = frames.frame(late);
            EXPECT_EQ(write(line.line(), bytes.data(), bytes.size()), ssize_t(bytes.size()));
            std::this_thread::sleep_for(100ms);
        }
    });
    for (int command = 0; command < 4; ++command)
        serialNumber(handle, ZervTimeout, 20);
    uint16_t product;
    EXPECT_EQ(Zerv_getProductInfo(handle, &product, SensorAddress, 3000), ZervTimeout);
    sensor.join();
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
}

TEST(Answers, ThatNeverComeAreWaitedForOnce)
{
    Line line;
    line.sensor.behave({true});
    EXPECT_LT(timeOf([&] {
                  // Forty timeouts of 20 ms make 0.8 seconds. The limit of 5 leaves room for one
                  // wait for missing answers, but not for one before each command.
                  for (int command = 0; command < 40; ++command)
                      serialNumber(line.handle, ZervTimeout, 20);
              }),
              5s);
    EXPECT_LT(timeOf([&] { // another sensor's are not among them
                  uint32_t number;
                  EXPECT_EQ(Zerv_getSerialNumber(line.handle, &number, 101, 20), ZervTimeout);
              }),
              1s);
    line.sensor.behave({});
    EXPECT_EQ(serialNumber(line.handle), 20263422u);

    line.sensor.answerNextWithLine({}); // it ignores what it does not know
    serialNumber(line.handle, ZervTimeout, 20);
    EXPECT_LT(timeOf([&] { EXPECT_EQ(serialNumber(line.handle), 20263422u); }), 3500ms);
}

TEST(Answers, ThatNeverComeDoNotHoldBackLaterCommandsForGood)
{
    Line line;
    line.sensor.behave({true});
    serialNumber(line.handle, ZervTimeout, 20);
    line.sensor.behave({true, false, 0ms, 0, {}, {}, {0xD6, 1, 4}}); // a device that knows few commands
    EXPECT_EQ(serialNumber(line.handle, ZervSuccess, 500), 20263422u);
    line.sensor.requests();
    EXPECT_EQ(serialNumber(line.handle, ZervSuccess, 500), 20263422u);
    EXPECT_EQ(line.sensor.requests(), (std::vector<Bytes>{{0xD2, 0, 0}})) << "no answer is missing any more";

    line.sensor.answerNextWithLine({});
    serialNumber(line.handle, ZervTimeout, 20);
    line.sensor.requests();
    EXPECT_EQ(Zerv_setDeviceAddress(line.handle, 5, SensorAddress, 500), ZervTimeout)
        << "nobody knows whose yes it was";
    // Other requests may go out to find where the answers stand, but the change of address itself
    // must be sent once and not repeated.
    const std::vector<Bytes> requests = line.sensor.requests();
    EXPECT_EQ(std::count(requests.begin(), requests.end(), Bytes{0xD3, 0, 1, 5}), 1);
}

TEST(Answers, ThatNeverComeDoNotKeepCommandsFromASensor)
{
    RegisteredLine line;
    line.sensor.behave({true});
    // With a timeout of 0 there is no time for an answer, yet the request must still reach the
    // line, as must the stop after it.
    EXPECT_EQ(Zerv_StartAcquisition(line.handle, SensorAddress, 0), ZervTimeout);
    EXPECT_EQ(Zerv_StopAcquisition(line.handle, SensorAddress, 0), ZervTimeout);
    std::vector<Bytes> requests;
    EXPECT_TRUE(comes([&] {
        // requests() empties the record, so the parts are collected over repeated calls until the
        // last one seen is the stop.
        for (const Bytes& request : line.sensor.requests())
            requests.push_back(request);
        return !requests.empty() && requests.back() == Bytes{0xD1, 0, 1};
    }));

    line.sensor.behave({});
    EXPECT_LT(timeOf([&] { EXPECT_EQ(serialNumber(line.handle), 20263422u); }), 10s) << "the silence is over";
}

TEST(Answers, ToAChangeOfAddressComeFromTheOldOrTheNewOne)
{
    for (const uint8_t sender : {100, 5}) {
        Line line;
        // The sum is cut to its low byte: for sender 100, 1 + 100 + 0xD3 = 312 = 0x138, which
        // gives 0x38; for sender 5 it is 0xD9.
        line.sensor.answerNextWithLine(
            {0x68, 3, 3, 0x68, 1, sender, 0xD3, static_cast<uint8_t>(1 + sender + 0xD3), 0x16});
        EXPECT_EQ(Zerv_setDeviceAddress(line.handle, 5, SensorAddress, 200), 0) << int(sender);
    }
}

TEST(Answers, OfAChatteringLineEndWithTheTimeout)
{
    Line line;
    // 0xA2 is the first byte of a long answer, so every byte looks like a new start and none leads
    // to a frame. Neither the stream nor the search may outlast the timeout.
    line.sensor.answerNextWithLine(Bytes(300000, 0xA2));
    serialNumber(line.handle, ZervTimeout, 100);
}

TEST(Threads, ShareNothingWhenTheyUseTwoPorts)
{
    RegisteredLine lines[] = {RegisteredLine(3422), RegisteredLine(3423)};
    std::thread threads[2];
    for (int i : {0, 1}) {
        // The number told by the sensor ends in the product code, 20263422 for 3422 and 20263423
        // for 3423, so an answer that strays to the other port shows.
        threads[i] = std::thread([&line = lines[i], expected = 20263422u + i] {
            for (int call = 0; call < 300; ++call) {
                ASSERT_EQ(serialNumber(line.handle), expected);
                ZervTargetList list;
                ASSERT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), 0);
                ASSERT_EQ(list.count, 3);
            }
        });
    }
    for (int i = 0; i < 20; ++i)
        Line(); // a third port comes and goes
    for (std::thread& thread : threads)
        thread.join();
}

TEST(Threads, ClosingWaitsForTheCommandThatRuns)
{
    FakeSensor sensor;
    sensor.answerNext(answer);
    sensor.behave({false, false, 100ms});
    ZervHandle* handle;
    ASSERT_EQ(open(&handle, sensor.port()), 0);
    std::thread command([handle] { EXPECT_EQ(serialNumber(handle), 0x1234u); });
    // Closing may start only once the command is on the line; the delay of 100 ms then keeps it
    // waiting while the port is closed.
    while (sensor.requests().empty())
        std::this_thread::yield();
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    command.join();
    serialNumber(handle, ZervPortClosed);
}

TEST(Threads, AnUnpluggedPortFailsAtOnceAndCloses)
{
    Line line;
    line.sensor.behave({true});
    std::thread unplug([&line] {
        while (line.sensor.requests().empty())
            std::this_thread::yield();
        line.sensor.unplug();
    });
    EXPECT_LT(timeOf([&] { serialNumber(line.handle, ZervPortGone, 20000); }), 10s);
    unplug.join();
    // The error must last: a second command fails as quickly, and closing still succeeds after it.
    EXPECT_LT(timeOf([&] { serialNumber(line.handle, ZervPortGone, 20000); }), 10s);
    EXPECT_EQ(Zerv_exitComPort(line.handle), 0);
}

TEST(Threads, TakeTurnsOnAPort)
{
    Line line;
    line.sensor.behave({false, false, 100ms}); // time enough for the other thread to ask
    std::atomic<bool> stop = false;
    std::thread poller([&] {
        uint32_t number;
        for (int call = 0; call < 300 && !stop; ++call)
            Zerv_getSerialNumber(line.handle, &number, SensorAddress, 20000);
    });
    comes([&] { return !line.sensor.requests().empty(); });
    std::thread([&] {
        const sched_param none{};
        pthread_setschedparam(pthread_self(), SCHED_IDLE, &none); // the last to run when both could
        uint16_t product;
        for (int command = 0; command < 10; ++command)
            EXPECT_EQ(Zerv_getProductInfo(line.handle, &product, SensorAddress, 20000), 0);
    }).join();
    // With fair turns ten polls go with the ten product commands. A poller that took the port
    // again each time would get far more of its 300 calls in between.
    EXPECT_LT(line.sensor.requests().size(), 100u) << "twenty, and more only where every processor is busy";
    stop = true;
    poller.join();
}

TEST(Threads, DoNotWaitForASensorOnAnotherPort)
{
    Line silent;
    silent.sensor.behave({true});
    std::atomic<bool> waits = true;
    std::thread registering([&] {
        EXPECT_EQ(Zerv_initSystem(silent.handle, SensorAddress, 20000), ZervNotIdentified);
        waits = false;
    });
    comes([&] { return !silent.sensor.requests().empty(); });
    {
        // Opens, registers and closes on another port while the first registration still waits. If
        // the two shared a lock, waits would be false by the time this ends.
        const RegisteredLine other;
    }
    EXPECT_TRUE(waits);
    // Ends the registration early, which could otherwise wait for its 20 seconds.
    silent.sensor.unplug();
    registering.join();
}

TEST(Threads, AreCancelledAfterTheCall)
{
    Line line;
    line.sensor.behave({false, false, 100ms});
    // Static because a lambda that is passed to pthread_create as a function pointer cannot
    // capture.
    static uint32_t number;
    number = 0;
    pthread_t thread;
    const auto command = [](void* handle) -> void* {
        number = serialNumber(static_cast<ZervHandle*>(handle));
        // The cancellation is requested while the command waits for its answer and must stay
        // pending until here. Acting on it inside the library would leave number at 0.
        pthread_testcancel();
        return nullptr;
    };
    ASSERT_EQ(pthread_create(&thread, nullptr, command, line.handle), 0);
    comes([&] { return !line.sensor.requests().empty(); });
    pthread_cancel(thread);
    void* end;
    pthread_join(thread, &end);
    EXPECT_EQ(end, PTHREAD_CANCELED);
    EXPECT_EQ(number, 20263422u);
    // Shows that the cancelled thread did not leave the port locked.
    serialNumber(line.handle);
}

// No thread runs when they fork: the sanitizers' own locks do not outlive that.
TEST(Processes, ThatEndLeaveTheirParentsPortAlone)
{
    const PseudoTerminal line;
    ZervHandle* handle;
    ASSERT_EQ(open(&handle, line.port()), 0);
    EXPECT_EQ(statusOf([] {}), 0);
    // The child has a copy of the handle. Even closing it there must not spoil the port for the
    // parent, which the exchange below proves.
    EXPECT_EQ(statusOf([handle] { EXPECT_EQ(Zerv_exitComPort(handle), 0); }), 0);
    std::thread sensor([&line] { answerNext(line); });
    EXPECT_EQ(serialNumber(handle), 0x1234u);
    sensor.join();
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
}

TEST(Processes, OpenAPortAgainThatAChildStillHas)
{
    const PseudoTerminal line;
    ZervHandle* handle;
    ASSERT_EQ(open(&handle, line.port()), 0);
    int end[2];
    ASSERT_EQ(pipe(end), 0);
    const pid_t child = fork();
    if (child == 0) {
        // The child has its own copy of the write end. If that stayed open, the read below would
        // never see the end of the pipe and the child would not finish.
        close(end[1]);
        char nothing;
        _exit(static_cast<int>(read(end[0], &nothing, 1)));
    }
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    // A flock lock lasts as long as any copy of the descriptor is open, and the child still has
    // one. Opening again works only if closing gave up the lock explicitly.
    EXPECT_EQ(open(&handle, line.port()), 0);
    // Must come before waitpid, because the child ends only when the write end is closed.
    close(end[1]);
    close(end[0]);
    waitpid(child, nullptr, 0);
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
}

TEST(Processes, KeepTheirPortWhenTheyGoToTheBackground)
{
    const PseudoTerminal line;
    int report[2];
    ASSERT_EQ(pipe(report), 0);
    const int status = statusOf([&] {
        ZervHandle* handle;
        int parent[2];
        // fork() gives the opening process a nonzero result, so it returns and goes through
        // exit(). The new process goes on with the inherited handle.
        if (open(&handle, line.port()) || pipe(parent) || fork()) return;
        close(parent[1]);
        char nothing;
        // Blocks until the opener has ended and its write end is gone, so that the command runs
        // after all exit handlers of the opener.
        EXPECT_EQ(read(parent[0], &nothing, 1), 0) << "the parent has ended";
        const uint32_t number = serialNumber(handle);
        EXPECT_EQ(write(report[1], &number, sizeof number), ssize_t(sizeof number));
        _exit(0);
    });
    EXPECT_EQ(status, 0);
    // Without this, the read at the end would hang instead of giving 0 if the background process
    // died without a report.
    close(report[1]);
    answerNext(line);
    uint32_t number = 0;
    EXPECT_EQ(read(report[0], &number, sizeof number), ssize_t(sizeof number));
    EXPECT_EQ(number, 0x1234u);
    close(report[0]);
}

TEST(Processes, ThatCloseNothingLeaveThePortToTheNext)
{
    const PseudoTerminal line;
    const int other = ::open(line.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    const auto isExclusive = [other] {
        int exclusive = 0;
        ioctl(other, TIOCGEXCL, &exclusive); // an emulated system does not tell
        return exclusive != 0;
    };
    ZervHandle* handle;
    // The child ends with the port open. The other descriptor keeps the terminal alive, so an
    // exclusive mode that was left set would still show.
    EXPECT_EQ(statusOf([&] { EXPECT_EQ(open(&handle, line.port()), 0); }), 0);
    EXPECT_FALSE(isExclusive());

    ASSERT_EQ(open(&handle, line.port()), 0);
    const bool before = isExclusive();
    EXPECT_EQ(statusOf([] {}), 0);
    EXPECT_EQ(isExclusive(), before) << "it was not the child's";
    EXPECT_EQ(Zerv_exitComPort(handle), 0);
    close(other);
}

TEST(Processes, MayCallTheLibraryWhileTheyEnd)
{
    const PseudoTerminal line;
    // The handle is filled in the child only. Its exit() then runs the destructor of lastCall, and
    // a crash or hang there would keep the status from being 0.
    EXPECT_EQ(statusOf([&line] { open(&lastCall.handle, line.port()); }), 0);
}

TEST(Requests, ThatTheLineDoesNotTakeEndWithTheTimeout)
{
    const auto fill = [](const PseudoTerminal& line, size_t most) {
        const int other = ::open(line.port().c_str(), O_WRONLY | O_NOCTTY | O_NONBLOCK | O_CLOEXEC);
        size_t count = 0;
        // Writes the zero that ends the empty string, one byte at a time, until enough are in or
        // the line is full. O_NONBLOCK makes the full line fail the write rather than block it.
        while (count < most && write(other, "", 1) == 1)
            ++count;
        close(other);
        return count;
    };
    const size_t room = fill(PseudoTerminal(), SIZE_MAX);
    // The request is 11 bytes long in its frame. With no room nothing of it gets out, with 5 bytes
    // free only its beginning does, and both must end in a timeout.
    for (const size_t free : {0, 5}) {
        for (const uint32_t timeout : {0, 20}) {
            const PseudoTerminal line;
            ZervHandle* handle;
            ASSERT_EQ(open(&handle, line.port()), 0);
            fill(line, room - free);
            EXPECT_LT(timeOf([&] { serialNumber(handle, ZervTimeout, timeout); }), 5s);
            EXPECT_EQ(Zerv_exitComPort(handle), 0);
        }
    }
}
