// The library beside a bare receive loop on the same traffic: one or four sensors send lists of 42 or 512 targets, each
// as soon as the one before has arrived, so that none is lost.
//
// "lists" is the rate; "receiving_us" the processor time for one list of the threads that receive.
#include "datagrams.h"
#include "senders.h"
#include "zervlan.h"

#include <atomic>
#include <benchmark/benchmark.h>
#include <ctime>
#include <memory>
#include <netinet/in.h>
#include <stdexcept>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace {

constexpr uint16_t BarePort = 19050, LibraryPort = 19051;

double seconds(clockid_t clock)
{
    timespec time{};
    clock_gettime(clock, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

double othersTime() { return seconds(CLOCK_PROCESS_CPUTIME_ID) - seconds(CLOCK_THREAD_CPUTIME_ID); }

class Sensors
{
public:
    Sensors(const benchmark::State& state, uint16_t port) : targets(state.range(1))
    {
        for (int i = 0; i < state.range(0); ++i)
            sensors.push_back(std::make_unique<fake::UdpSensor>("127.0.0." + std::to_string(2 + i), port));
        for (int frameId = 0; frameId < 256; ++frameId)
            lists.push_back(fake::targetList(static_cast<uint16_t>(frameId + 1), targets));
    }

    // Gives the frame's number.
    uint16_t send()
    {
        const auto& list = lists[next++ % lists.size()];
        for (const auto& sensor : sensors)
            sensor->send(list);
        return static_cast<uint16_t>(list[0][0] | list[0][1] << 8);
    }

    size_t datagrams() const { return lists[0].size() * sensors.size(); }

private:
    std::vector<std::unique_ptr<fake::UdpSensor>> sensors;
    std::vector<fake::Target> targets;
    std::vector<std::vector<fake::Datagram>> lists;
    size_t next = 0;
};

// Calls turn for each list of every sensor.
template <typename Turn> void measure(benchmark::State& state, Turn turn)
{
    const double before = othersTime();
    for (auto _ : state)
        turn();
    const auto lists = static_cast<double>(state.iterations() * state.range(0));
    state.counters["lists"] = benchmark::Counter(lists, benchmark::Counter::kIsRate);
    state.counters["receiving_us"] = (othersTime() - before) * 1e6 / lists;
}

void bareLoop(benchmark::State& state)
{
    Sensors sensors(state, BarePort);
    const int socket = ::socket(AF_INET, SOCK_DGRAM, 0);
    sockaddr_in all{};
    all.sin_family = AF_INET;
    all.sin_port = htons(BarePort);
    const int bytes = 1 << 20;
    setsockopt(socket, SOL_SOCKET, SO_RCVBUF, &bytes, sizeof bytes);
    if (bind(socket, reinterpret_cast<const sockaddr*>(&all), sizeof all) != 0)
        return state.SkipWithError("port taken");

    std::atomic<size_t> received{0};
    std::thread receiver([&] {
        char datagram[2048];
        while (recv(socket, datagram, sizeof datagram, 0) > 0)
            ++received;
    });
    size_t sent = 0;
    measure(state, [&] {
        sensors.send();
        sent += sensors.datagrams();
        while (received < sent) {
        }
    });
    shutdown(socket, SHUT_RDWR);
    receiver.join();
    close(socket);
}

// Opened once, as that takes seconds.
const std::vector<ETHHandle*>& openSensors()
{
    static const std::vector<ETHHandle*> opened = [] {
        std::vector<ETHHandle*> handles(4);
        for (size_t i = 0; i < handles.size(); ++i)
            if (ETH_initSystem(&handles[i], 127, 0, 0, static_cast<uint8_t>(2 + i), LibraryPort) != ETH_OK)
                throw std::runtime_error("port taken");
        return handles;
    }();
    return opened;
}

void library(benchmark::State& state)
{
    const auto& handles = openSensors();
    Sensors sensors(state, LibraryPort);
    ETHTargetList list;
    measure(state, [&] {
        const uint16_t frameId = sensors.send();
        for (int i = 0; i < state.range(0); ++i)
            while (ETH_getTargetList(handles[i], &list) != ETH_OK || list.frameId != frameId) {
            }
    });
}

BENCHMARK(bareLoop)->ArgNames({"sensors", "targets"})->ArgsProduct({{1, 4}, {42, 512}})->UseRealTime();
BENCHMARK(library)->ArgNames({"sensors", "targets"})->ArgsProduct({{1, 4}, {42, 512}})->UseRealTime();

} // namespace

BENCHMARK_MAIN();
