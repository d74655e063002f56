// The library of the SPI analyzer's maker, loaded by name when an analyzer is wanted: beagle.dll on Windows,
// libbeagle.so on Linux.
#pragma once

#include <QString>
#include <cstdint>

struct BeagleLibrary
{
    BeagleLibrary();
    const QString& problem() const { return whyUnusable; } // empty when the library can be used

    // Each returns a negative number on failure.
    int (*c_bg_open)(int port);
    int (*c_bg_close)(int beagle);
    int (*c_bg_samplerate)(int beagle, int kHz);
    int (*c_bg_timeout)(int beagle, uint32_t ms);
    int (*c_bg_latency)(int beagle, uint32_t ms);
    int (*c_bg_spi_configure)(int beagle, int ssPolarity, int samplingEdge, int bitOrder);
    int (*c_bg_target_power)(int beagle, int power);
    int (*c_bg_enable)(int beagle, int protocol);
    int (*c_bg_disable)(int beagle);
    // Waits for one transfer and returns its number of bytes.
    int (*c_bg_spi_read)(int beagle, uint32_t* status, uint64_t* start, uint64_t* duration, uint32_t* dataOffset,
                         int mosiSize, uint8_t* mosi, int misoSize, uint8_t* miso);

private:
    QString whyUnusable;
};
