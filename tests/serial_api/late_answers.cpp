// What callers may rely on when a sensor is away, silent or busy for a while:
// - a value is the answer to this command, never to an earlier one;
// - ZervSuccess is for a setting that the sensor made, ZervRefused for one that it refused;
// - no setting is sent twice, and while all is well a command is one request;
// - every command ends, and a sensor that is back is heard by the next one.
//
// Answers look alike. So each of these sensors reads out the running number of the request, whatever it is asked for,
// and each setting has a value of its own.
#include "commandtable.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <deque>
#include <list>
#include <mutex>
#include <poll.h>
#include <random>
#include <thread>
#include <unistd.h>

using namespace std::chrono_literals;
using std::chrono::milliseconds;
using std::chrono::steady_clock;
using Bytes = FakeSensor::Bytes;

namespace {

// What is wrong with a sensor at first. Until it is well, it also refuses every other setting.
enum Trouble
{
    Away,       // what is sent to it is never heard
    Silent,     // hears everything, and answers it afterwards
    Busy,       // now and then, and answers later
    Deaf,       // while it is busy
    RoomForOne, // has room for one more request while it is busy
    Loses,      // requests and answers
    Restarts    // and forgets what it was asked; hears nothing for a moment
};

enum Kind
{
    Registered,
    NotRegistered,
    KnowsNoQuestion // not registered, and tells neither its product code nor its modulation
};

struct Manners
{
    const char* name;
    Trouble trouble;
    milliseconds lasts; // the trouble
    milliseconds delay; // before each answer
    uint32_t firstTimeout, timeout;
    int settings = 0; // in a row and alike; with 0 it gets commands of all sorts
    Kind kind = Registered;
};

constexpr Manners table[] = {
    {"healthy", Away, 0ms, 0ms, 2000, 2000},
    {"away under a row of settings", Away, 3500ms, 0ms, 2000, 2000, 19},
    {"away under a command that has all the time in the world", Away, 1500ms, 0ms, 1000, UINT32_MAX},
    {"away, then slow", Away, 2500ms, 600ms, 1000, 4000},
    {"silent", Silent, 4000ms, 80ms, 160, 160},
    {"silent, its caller less hasty", Silent, 4000ms, 80ms, 240, 240},
    {"silent and slow", Silent, 4000ms, 150ms, 450, 450},
    {"silent and slower, its caller hasty", Silent, 4000ms, 250ms, 325, 325},
    {"busy", Busy, 6500ms, 20ms, 100, 100},
    {"deaf while busy", Deaf, 6500ms, 20ms, 300, 300},
    {"room for one request", RoomForOne, 6500ms, 20ms, 100, 100},
    {"loses requests and answers", Loses, 6500ms, 20ms, 300, 300},
    {"restarts", Restarts, 6500ms, 20ms, 100, 100},
    {"not registered, silent", Silent, 2500ms, 80ms, 160, 160, 0, NotRegistered},
    {"knows no question, silent under a row of settings", Silent, 4000ms, 80ms, 240, 240, 19, KnowsNoQuestion},
    {"knows no question, busy", Busy, 4000ms, 20ms, 300, 300, 0, KnowsNoQuestion},
};

class Sensor
{
public:
    explicit Sensor(const Manners& manners) : manners(manners), random(manners.firstTimeout) {}

    const Manners& manners;
    PseudoTerminal terminal;

    struct State
    {
        bool isWell;
        int requests;      // so many were sent to it
        int made, refused; // the last settings that were
    };

    State state()
    {
        const std::lock_guard lock(mutex);
        return {steady_clock::now() >= std::max(well, ready) && answers.empty(), requests, made, refused};
    }

    void beginTrouble()
    {
        const std::lock_guard lock(mutex);
        well = steady_clock::now() + manners.lasts;
    }

    // Hears what has come, and answers what is due.
    void play()
    {
        const std::lock_guard lock(mutex);
        uint8_t bytes[4096];
        for (ssize_t count; (count = read(terminal.line(), bytes, sizeof bytes)) > 0;)
            input.insert(input.end(), bytes, bytes + count);
        while (input.size() > 1 && input.size() >= input[1] + 6u) {
            const auto end = input.begin() + input[1] + 4;
            hear(Bytes(input.begin() + 6, end), steady_clock::now());
            input.erase(input.begin(), end + 2);
        }
        for (; !answers.empty() && answers.front().due <= steady_clock::now(); answers.pop_front())
            answer(answers.front());
    }

private:
    struct Answer
    {
        steady_clock::time_point due;
        Bytes payload;
        int setting;
        bool isLost;
    };

    void hear(const Bytes& request, steady_clock::time_point now)
    {
        ++requests;
        const bool isSetting = request[0] & 1;
        const int setting = isSetting ? request.end()[-2] << 8 | request.end()[-1] : 0;
        if (isSetting) {
            EXPECT_GT(setting, lastSetting) << manners.name << ": a setting came twice";
            lastSetting = setting;
        }
        const bool isQuestion = request == Bytes{0xD6, 1, 4} || request == Bytes{0xD2, 0, 5};
        if (isQuestion && manners.kind == KnowsNoQuestion) return;
        const bool isWell = now >= well;
        if (!isWell && !hearsInTrouble(now)) return;

        ready = std::max(ready, now) + manners.delay;
        Bytes payload = {request[0]};
        if (!isSetting) payload.insert(payload.end(), {uint8_t(requests >> 8), uint8_t(requests)});
        if (isSetting && !isWell && setting % 2 == 0) payload = {0xFD, 0};
        answers.push_back({ready, payload, setting, !isWell && manners.trouble == Loses && random() % 4 == 0});
    }

    bool hearsInTrouble(steady_clock::time_point now)
    {
        const bool happens = random() % 4 == 0;
        const milliseconds time(random() % 1000);
        switch (manners.trouble) {
        case Away:
            return false;
        case Silent:
            ready = std::max(ready, well);
            return true;
        case Deaf:
        case RoomForOne:
            if (answers.size() > (manners.trouble == RoomForOne)) return false;
            [[fallthrough]];
        case Busy:
            if (happens) ready = std::max(ready, now) + time;
            return true;
        case Loses:
            return !happens;
        case Restarts:
            if (answers.empty() && now < ready) return false;
            if (!happens) return true;
            answers.clear();
            ready = now + time;
        }
        return false;
    }

    void answer(const Answer& answer)
    {
        static const FakeSensor frames;
        if (answer.setting) (answer.payload[0] == 0xFD ? refused : made) = answer.setting;
        if (answer.isLost) return;
        const Bytes frame = frames.frame(answer.payload);
        EXPECT_EQ(write(terminal.line(), frame.data(), frame.size()), ssize_t(frame.size()));
    }

    std::mutex mutex; // guards all below
    std::mt19937 random;
    steady_clock::time_point well;
    steady_clock::time_point ready; // with all that it has heard
    Bytes input;
    std::deque<Answer> answers;
    int requests = 0, lastSetting = 0, made = 0, refused = 0;
};

int getModulation(ZervHandle* port, uint16_t* value, uint8_t address, uint32_t timeout)
{
    ZervModulation modulation{};
    const int result = Zerv_getModulation(port, &modulation, address, timeout);
    *value = static_cast<uint16_t>(modulation);
    return result;
}

// Gives a sensor one command after the other, until it is well and some more have succeeded.
void command(Sensor& sensor, ZervHandle* port)
{
    constexpr decltype(&getModulation) reads[] = {Zerv_getTxPower, Zerv_getInstallationHeight, Zerv_getProductInfo,
                                                  getModulation};
    constexpr decltype(&Zerv_setTxPower) settings[] = {Zerv_setTxPower, Zerv_setInstallationHeight,
                                                       Zerv_setCalibrationDataPotis};
    const Manners& manners = sensor.manners;
    std::mt19937 random(manners.firstTimeout);
    int last = ZervSuccess;
    for (uint16_t number = 1, heard = 0; number <= manners.settings || heard < 3; ++number) {
        const Sensor::State before = sensor.state();
        // One that was only away comes back under the second command, which has time enough to notice.
        const bool isHeard = before.isWell || (manners.trouble == Away && number > 1);
        uint32_t timeout = number == 1 ? manners.firstTimeout : manners.timeout;
        if (before.isWell) timeout = std::max(timeout, 2000u);

        // Nobody can tell whose yes it is that a device gives after a silence, unless it is registered.
        const bool mustRead = manners.kind != Registered && before.isWell && last;
        const bool sets = !mustRead && (manners.settings || random() % 3 == 0);
        uint16_t value = 0;
        int result;
        if (sets) {
            result = settings[manners.settings ? 0 : random() % 3](port, number, SensorAddress, timeout);
        } else {
            result = reads[random() % (manners.kind == KnowsNoQuestion ? 2 : 4)](port, &value, SensorAddress, timeout);
        }

        const Sensor::State after = sensor.state();
        SCOPED_TRACE(std::string(manners.name) + ", command " + std::to_string(number));
        ASSERT_NE(result, ZervPortGone) << "it did not end by itself";
        if (isHeard) {
            EXPECT_EQ(result, ZervSuccess);
            ++heard;
        }
        if (!last) {
            EXPECT_LE(after.requests - before.requests, 1) << "there was nothing to ask";
        }
        if (result == ZervSuccess) {
            EXPECT_EQ(sets ? after.made : value, sets ? number : after.requests) << "another's answer";
        } else if (result != ZervTimeout) {
            EXPECT_EQ(result, ZervRefused);
            EXPECT_TRUE(sets && after.refused == number) << "another's refusal";
        }
        last = result;
    }
}

} // namespace

TEST(Answers, ThatComeLateAreNobodyElsesAndASensorThatIsBackIsHeard)
{
    std::list<Sensor> sensors(std::begin(table), std::end(table));
    std::atomic<size_t> callers = sensors.size();
    std::vector<std::thread> threads;
    for (Sensor& sensor : sensors) {
        threads.emplace_back([&sensor, &callers] {
            const std::string& name = sensor.terminal.port();
            ZervHandle* port;
            EXPECT_EQ(Zerv_initComPort(&port, name.data(), static_cast<int>(name.size()), ZervBaud115200), 0);
            EXPECT_EQ(sensor.manners.kind == Registered ? Zerv_initSystem(port, SensorAddress, 5000) : 0, 0);
            sensor.beginTrouble();
            command(sensor, port);
            EXPECT_EQ(Zerv_exitComPort(port), 0);
            --callers;
        });
    }
    for (const auto end = steady_clock::now() + 30s; callers;) {
        std::vector<pollfd> lines;
        for (Sensor& sensor : sensors) {
            if (steady_clock::now() < end) {
                sensor.play();
            } else {
                sensor.terminal.unplug(); // which ends every command
            }
            lines.push_back({sensor.terminal.line(), POLLIN, 0});
        }
        poll(lines.data(), lines.size(), 5);
    }
    for (std::thread& thread : threads)
        thread.join();
}
