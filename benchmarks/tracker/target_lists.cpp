// Time for one target list, with up to as many targets as a list can hold.
#include <benchmark/benchmark.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <new>

#include "bht.h"
#include "simulation.h"

static size_t allocations = 0;

[[gnu::noinline]] void* operator new(size_t size)
{
    ++allocations;
    if (void* memory = std::malloc(size)) return memory;
    throw std::bad_alloc();
}

[[gnu::noinline]] void operator delete(void* memory) noexcept { std::free(memory); }
[[gnu::noinline]] void operator delete(void* memory, size_t) noexcept { std::free(memory); }

// Objects in rows, ten metres apart, that walk to and fro together; five or six targets each.
static std::vector<std::vector<bt_target_list_rv_t>> one_round(int targets, int objects)
{
    constexpr int Cycles = 400;
    constexpr double Pi = 3.14159265358979, Reach = 10;
    Random random(1);
    Sensor sensor;
    sensor.range_noise = 0.05;
    std::vector<std::vector<bt_target_list_rv_t>> round(Cycles);
    for (int cycle = 0; cycle < Cycles; ++cycle) {
        const double phase = 2 * Pi * cycle / Cycles;
        const double speed = Reach * 2 * Pi / (Cycles * 0.1) * std::cos(phase);
        for (int i = 0; i < targets; ++i) {
            const int object = i % objects, reflection = i / objects;
            const double x = (object % 8 - 3.5) * 10 + reflection * 0.2;
            const double y = 30 + object / 8 * 10 + Reach * std::sin(phase);
            const double range = std::hypot(x, y);
            sensor.see({x, y, speed * x / range, speed * y / range}, random, round[cycle]);
        }
    }
    return round;
}

static void target_list(benchmark::State& state)
{
    const auto targets = static_cast<int>(state.range(0)), objects = static_cast<int>(state.range(1));
    const auto round = one_round(targets, objects);
    bht_init_tracker(0.1f);
    bht_set_default_values(3437);
    for (const auto& list : round)
        bht_execute_tracker(list.data(), static_cast<uint16_t>(list.size()));

    bt_ext_track_list_t tracks[BHT_MAX_TRACKS];
    uint16_t count = 0;
    size_t cycle = 0;
    double total = 0;
    const size_t before = allocations;
    for (auto _ : state) {
        const auto& list = round[cycle++ % round.size()];
        bht_execute_tracker(list.data(), static_cast<uint16_t>(list.size()));
        bht_receive_track_list(tracks, &count);
        total += count;
    }
    if (allocations != before) state.SkipWithError("a target list must not allocate");
    state.counters["tracks"] = benchmark::Counter(total, benchmark::Counter::kAvgIterations);
}
BENCHMARK(target_list)
    ->ArgNames({"targets", "objects"})
    ->Args({32, 6})
    ->Args({128, 23})
    ->Args({256, 46})
    ->Repetitions(20)
    ->ReportAggregatesOnly()
    ->ComputeStatistics("best",
                        [](const std::vector<double>& times) { return *std::min_element(times.begin(), times.end()); })
    ->Unit(benchmark::kMicrosecond);
