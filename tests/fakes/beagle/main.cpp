// A sensor on the SPI line for whoever has none: people and cars for Kavalo, until it is ended.
#include "scene.h"
#include "senders.h"
#include "spitargetlist.h"

#include <chrono>
#include <iostream>
#include <thread>

int main()
{
    std::cout << "SPI sensor: choose Zerv-3422 or Zerv-3423 in Kavalo and connect" << std::endl;
    fake::UdpSensor line("127.0.0.1", fake::analyzerPort());
    constexpr std::chrono::milliseconds Period(100);
    const auto start = std::chrono::steady_clock::now();
    for (int cycle = 1;; ++cycle) {
        std::this_thread::sleep_until(start + cycle * Period);
        line.send(fake::spiTargetList(3422, fake::movingTargets(cycle * 0.1)));
    }
}
