/*
 * Collects sensor frames from single SPI transfers in the worker's thread. run() waits for a
 * transfer and hands it to takeTransfer(), which tells by the first word whether it starts a
 * frame, ends one or holds a target. finishFrame() passes a list on and records it only when
 * checksum and count agree. The frame being collected belongs to that thread alone and needs no
 * lock, while runFlag is atomic because the destructor clears it from another thread.
 */
#include "acquisition/beagleread.h"

#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"

#include <QtEndian>
#include <algorithm>
#include <cstring>
#include <numeric>

namespace {

constexpr int Spi = 4;
constexpr uint32_t NoTransfer = 0x100; // in the status of a read
constexpr int MaxErrors = 100;         // one after the other
constexpr int MaxTargets = 4096;       // in a frame; no sensor sends as many

constexpr uint32_t EndWord = 0xFEED0000;

// 0xFEED3436 gives the text "3436" and so the decimal model number 3436, not the value of 0x3436.
bool isStartWord(uint32_t word)
{
    // Its last four digits are the model.
    return word >> 16 == EndWord >> 16 && SensorModel::of(QString::number(word & 0xFFFF, 16).toInt()).spi;
}

} // namespace

beagleRead::beagleRead() { ready = library.problem().isEmpty() && openAnalyzer(); }

beagleRead::~beagleRead()
{
    // run() never gets back to the thread's event loop by itself, so stop() would wait for ever
    // without this. The analyzer is closed only after the thread has ended, as a read may still be
    // using it.
    runFlag = false;
    stop();
    if (analyzer > 0) {
        library.c_bg_disable(analyzer);
        library.c_bg_close(analyzer);
    }
}

bool beagleRead::openAnalyzer()
{
    analyzer = library.c_bg_open(0);
    // A later failure leaves analyzer above 0, so that the destructor still closes it.
    if (analyzer <= 0) return false;
    if (library.c_bg_samplerate(analyzer, 50000) < 0) return false;
    if (library.c_bg_timeout(analyzer, 100) != 0) return false;
    if (library.c_bg_latency(analyzer, 500) != 0) return false;
    library.c_bg_spi_configure(analyzer, 0, 1, 0);
    library.c_bg_target_power(analyzer, 0);
    return library.c_bg_enable(analyzer, Spi) == 0;
}

void beagleRead::startReading()
{
    // Before start(), or run() could find the flag false and end at once.
    runFlag = true;
    start();
}

void beagleRead::run()
{
    int errors = 0;
    while (runFlag) {
        uint32_t status = 0, dataOffset = 0;
        uint64_t start = 0, duration = 0;
        const int length = library.c_bg_spi_read(analyzer, &status, &start, &duration, &dataOffset,
                                                 int(transfer.size()), transfer.data(), 0, sensorInput.data());
        // A read in which nothing was sent is no error, even with a negative length. So a quiet
        // sensor is not taken for a lost analyzer, and 99 failures followed by one such read count
        // from 0 again.
        if (length >= 0 || status & NoTransfer) {
            errors = 0;
            if (length > 0 && !(status & NoTransfer)) takeTransfer(std::min(length, int(transfer.size())));
        } else if (++errors == MaxErrors) {
            emit signalWriteStatusbar("Analyzer lost, no more targets!");
            emit signalAnalyzerLost();
            return;
        }
    }
}

void beagleRead::takeTransfer(int length)
{
    // Nothing of the transfer before counts as part of a shorter one.
    if (length < 8) std::fill(transfer.begin() + length, transfer.begin() + 8, 0);
    const auto word = qFromBigEndian<uint32_t>(transfer.data());
    const auto number = qFromBigEndian<uint32_t>(transfer.data() + 4);

    if (isStartWord(word)) {
        synchronized = inFrame = true;
        expectedTargets = number;
        sum = 0;
        targets.clear();
    } else if (word == EndWord) {
        inFrame = false;
        if (synchronized) finishFrame(number);
    } else if (inFrame && length == sizeof(targetList_vx) && targets.size() < MaxTargets) {
        // Sums single bytes, so their order does not matter: 24 bytes of 1 add 24.
        sum = std::accumulate(transfer.begin(), transfer.begin() + length, sum);
        targetList_vx target;
        // Swaps the target as 24 / 4 = 6 words of 32 bits.
        qFromBigEndian<uint32_t>(transfer.data(), sizeof target / sizeof(uint32_t), &target);
        targets.append(target);
    }
}

void beagleRead::finishFrame(uint32_t checksum)
{
    if (checksum != sum)
        emit signalWriteStatusbar("Wrong Checksum, Frame lost!");
    else if (expectedTargets != uint32_t(targets.size()))
        emit signalWriteStatusbar("Number of Targets doesn´t match!");
    else {
        emit signalPlotTargetData(targets);
        recordFrame();
    }
}

bool beagleRead::record(qRecordData& recorder)
{
    // Starts as zeros, since the whole frame is written however few targets it has. A list longer
    // than the array is cut here, though the windows got all of it.
    SpiFrame frame{};
    frame.nrOfTargets = std::min<uint32_t>(targets.size(), std::size(frame.targets));
    std::copy_n(targets.begin(), frame.nrOfTargets, frame.targets);
    return recorder.saveFrame(&frame, sizeof frame);
}
