// Recording files: everything that a sensor sent, frame by frame.
//
//     168 bytes   header
//     8 bytes     when the first frame was written, in ms since 1970 (UTC)
//     L bytes     the frame
//                 ... and so on, time and frame
//
// L stands in the header and holds for the whole file. A frame is one of the records below, as the worker that reads
// the sensor holds it in memory. Numbers are little-endian, as on every computer that Kavalo runs on.
#pragma once

#include "sensor/targetlist.h"
#include "zervlan.h"

#include <QByteArray>
#include <array>
#include <optional>

// Before the point, number of digits behind it, and their value: {1, 3, 49} is version 1.049.
using Version = std::array<uint16_t, 3>;

struct recHeader_t
{
    std::array<uint32_t, 3> appVersion{}; // Kavalo's
    uint32_t productCode = 0;
    Version firmwareVersion{}; // this and the next ones stay 0 when nobody could ask the sensor
    Version rfeHardwareVersion{};
    Version dspHardwareVersion{};
    Version extraVersion{};
    uint64_t serialNumber = 0;           // all ones when the sensor did not tell
    uint32_t frameLength = 0;            // L
    std::array<uint32_t, 20> reserved{}; // the first one is a FrameFormat
};

enum FrameFormat : uint32_t
{
    EthernetFormat = 0, // of models without Ethernet: SPI
    SpiFormat = 1,
    SpiFormatOfAnyModel = 2,
    UartFormat = 3
};

constexpr int RecordingHeaderSize = 168;
constexpr int TimeStampSize = 8;

QByteArray recordingHeaderToBytes(const recHeader_t& header);
std::optional<recHeader_t> recordingHeaderFromBytes(const QByteArray& bytes); // nothing when it is none

// ---- Frames ----

// ETHTargetList is the frame of an Ethernet sensor.
QList<targetList_vx> ethTargetListToTargetList(const ETHTargetList& list);

struct SpiFrame
{
    uint32_t nrOfTargets;
    targetList_vx targets[256]; // those beyond nrOfTargets are 0
};

// Ethernet sensors that stream raw samples; recorded in a file of its own.
struct RawFrame
{
    ETHTargetList targetList; // the latest one when the samples came
    ETHRawData rawData;
};

struct UartFrame
{
    uint16_t nrOfTargets;
    uint16_t unused;
    struct
    {
        float angle;
        float unused1;
        float range;
        float velocity;
        float signal;
        float unused2[5];
    } targets[64];
};

static_assert(sizeof(SpiFrame) == 6148 && sizeof(RawFrame) == 2109516 && sizeof(UartFrame) == 2564);

enum class FrameKind
{
    Unknown,
    Ethernet,
    Spi,
    Uart
};

FrameKind frameKind(const recHeader_t& header);
uint32_t frameSize(FrameKind kind); // longer frames have something else behind the targets

struct SensorFrame
{
    QList<targetList_vx> targets;
    std::optional<uint16_t> number; // the sensor counts its frames; SPI: the lower 8 bits, and only with a target
};

// frame: at least frameSize(kind) bytes
SensorFrame decodeFrame(FrameKind kind, const QByteArray& frame);
