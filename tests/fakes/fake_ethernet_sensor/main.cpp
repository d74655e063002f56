// A sensor for whoever has none: people and cars for Kavalo, until it is ended.
#include "scene.h"
#include "senders.h"

#include <boost/program_options.hpp>
#include <chrono>
#include <iostream>
#include <optional>
#include <thread>

namespace options = boost::program_options;
using namespace std::chrono;

namespace {

// The third conversion catches whatever follows the angle: "30,-40" gives two matches and passes,
// "30,-40x" gives three and "30" gives one, so both of these are refused. Signal and velocity stay
// at the defaults of targetAt, 70 and 0.
fake::Target parseTarget(const std::string& text)
{
    float range, angle;
    char rest;
    if (std::sscanf(text.c_str(), "%f,%f%c", &range, &angle, &rest) != 2)
        throw std::invalid_argument("not a target: " + text + " (give range,angle, for example 30,-40)");
    return fake::targetAt(range, angle);
}

// A tone on each of the four channels.
fake::RawFrame rawFrame(uint32_t number, uint16_t model)
{
    fake::RawFrame frame;
    frame.number = number;
    frame.productCode = model;
    frame.dimension1 = 256;
    frame.dimension2 = 32;
    // A square wave with a period of 32 samples, the same in each block. Its height tells the
    // channels apart: 500 on channel 0, 2000 on channel 3.
    frame.value = [](int channel, int, int sample) { return (sample % 32 < 16 ? 500 : -500) * (channel + 1); };
    return frame;
}

void run(int argc, char** argv)
{
    std::string address, rawDevice;
    uint16_t model, port, rawPort;
    int period;
    std::vector<std::string> fixed;
    fake::Faults faults;
    options::options_description known("Options");
    auto add = known.add_options();
    add("help", "show this text");
    add("model", options::value(&model)->default_value(3437), "3436, 3437 or 3548");
    add("address", options::value(&address)->default_value("127.0.0.2"), "an address of this computer to send from");
    add("port", options::value(&port)->default_value(2050), "UDP port to send target lists to");
    add("period", options::value(&period)->default_value(100), "ms from one list to the next");
    add("target", options::value(&fixed)->multitoken(),
        "targets that stand still, each as range,angle in m and degrees");
    add("crowd", "64 people in place of the few people and cars");
    add("raw", options::value(&rawDevice), "also send raw data, on this network device, for example lo (needs root)");
    add("raw-port", options::value(&rawPort)->default_value(2048), "UDP port to send raw data to");
    add("lose", options::value(&faults.lost)->default_value(0), "part of the datagrams that get lost, 0 to 1");
    add("double", options::value(&faults.doubled)->default_value(0), "part that comes twice");
    add("reorder", options::value(&faults.reordered)->default_value(0), "part that comes late");
    add("damage", options::value(&faults.damaged)->default_value(0), "part that comes with a wrong byte");
    options::variables_map given;
    options::store(options::parse_command_line(argc, argv, known), given);
    // Help leaves before notify, while the variables above still have no values.
    if (given.count("help")) {
        std::cout << known;
        return;
    }
    // Only here do the options and their defaults reach the variables, so nothing may use these
    // earlier.
    options::notify(given);

    std::vector<fake::Target> standing;
    for (const std::string& target : fixed)
        standing.push_back(parseTarget(target));
    fake::UdpSensor sensor(address, port);
    // Stays empty without --raw, so that target lists alone need no root rights.
    std::optional<fake::PacketSensor> rawSensor;
    if (!rawDevice.empty()) rawSensor.emplace(rawDevice, address, rawPort);

    std::cout << "Ethernet sensor: choose Zerv-" << model << " in Kavalo and connect to IP address " << address
              << ", UDP port " << port << std::endl;

    // Starts from the default seed, so each run begins with the same sequence of random numbers.
    std::mt19937 random;
    const auto start = steady_clock::now();
    for (uint32_t cycle = 1;; ++cycle) {
        // Each cycle has its time counted from the start, not from the end of the cycle before, so
        // the time that sending takes does not add up. A late cycle starts at once and the next
        // ones catch up.
        std::this_thread::sleep_until(start + cycle * milliseconds(period));
        // Cycle 65535 gives 65535 and cycle 65536 gives 1 again.
        const auto frameId = static_cast<uint16_t>(1 + (cycle - 1) % 0xFFFF); // 0 would say that it does not count
        const double seconds = cycle * period / 1000.0;
        // Targets given by hand come before the crowd, and without either the people and cars
        // move.
        const auto targets = !standing.empty()      ? standing
                             : given.count("crowd") ? fake::crowd(seconds)
                                                    : fake::movingTargets(seconds);
        sensor.send(withFaults(fake::targetList(frameId, targets), faults, random));
        // Counts with the cycle in 32 bits, while the number of the target list starts again after
        // 65535.
        if (rawSensor) rawSensor->send(withFaults(fake::rawFrame(rawFrame(cycle, model)), faults, random));
    }
}

} // namespace

int main(int argc, char** argv)
{
    try {
        run(argc, argv);
        return 0;
    } catch (const std::exception& error) {
        std::cerr << "fake_ethernet_sensor: " << error.what() << "\n";
        return 1;
    }
}
