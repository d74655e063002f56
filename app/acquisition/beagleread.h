// Reads a sensor's target lists from its SPI output through a protocol analyzer and passes on each whole one.
//
// Each item of a list is one SPI transfer, its numbers big-endian:
//     start    0xFEED and the model (0xFEED3436), number of targets
//     target   24 bytes, the fields of a targetList_vx
//     end      0xFEED0000, sum of all bytes of the targets
#pragma once

#include "acquisition/beaglelibrary.h"
#include "acquisition/targetworker.h"

#include <array>
#include <atomic>

class beagleRead final : public TargetWorker
{
    Q_OBJECT

public:
    beagleRead(); // opens the first analyzer
    ~beagleRead() override;

    bool isReady() const { return ready; }
    const QString& libraryProblem() const { return library.problem(); }
    void startReading();

signals:
    void signalAnalyzerLost(); // nothing more will come

private:
    void run() override;
    bool openAnalyzer();
    void takeTransfer(int length);
    void finishFrame(uint32_t checksum);
    bool record(qRecordData& recorder) override;

    const BeagleLibrary library;
    int analyzer = 0; // above 0 when open
    bool ready = false;
    std::atomic<bool> runFlag{false};

    std::array<uint8_t, 4096> transfer{};    // what the sensor sent
    std::array<uint8_t, 4096> sensorInput{}; // of the other direction, not read

    bool synchronized = false; // the first words may come from the middle of a frame

    // The frame being collected.
    bool inFrame = false;
    uint32_t expectedTargets = 0;
    uint32_t sum = 0;
    QList<targetList_vx> targets;
};
