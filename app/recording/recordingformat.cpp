/*
 * Converts recording headers to bytes and back, and frames of three layouts into one list of
 * targets. One table of offsets serves both directions of the header. The header's product code
 * and format give the frame kind, the kind gives the least size, and decodeFrame then copies the
 * bytes into the matching struct, converts them and drops targets with numbers that are not
 * finite.
 */
#include "recording/recordingformat.h"

#include "sensor/sensormodel.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {

constexpr uint32_t Magic[] = {0xCA55A11A, 0xBADC0DED};
// The reserved words fill bytes 76 to 155, so the second mark follows them directly; the 4 bytes
// from 164 on stay 0.
constexpr int MagicAtEnd = 156;

// Calls field(offset, member) for every member of the header; what lies between them is 0.
template <class Header, class Field> void forEachField(Header& header, Field field)
{
    // Changing an offset makes existing files unreadable. The four versions of 6 bytes fill 36 to
    // 59, then 60 to 63 are a gap before the serial number.
    field(20, header.appVersion);
    field(32, header.productCode);
    field(36, header.firmwareVersion);
    field(42, header.rfeHardwareVersion);
    field(48, header.dspHardwareVersion);
    field(54, header.extraVersion);
    field(64, header.serialNumber);
    field(72, header.frameLength);
    field(76, header.reserved);
}

template <class Frame> Frame as(const QByteArray& bytes)
{
    // Copied rather than cast, as the bytes need not be aligned for Frame. They must be at least
    // sizeof(Frame) long; nothing checks it here.
    Frame frame;
    std::memcpy(&frame, bytes.constData(), sizeof frame);
    return frame;
}

bool isFinite(const targetList_vx& target)
{
    return std::isfinite(target.signal) && std::isfinite(target.range) && std::isfinite(target.velocity) &&
           std::isfinite(target.angle);
}

SensorFrame decodeEthernet(const ETHTargetList& list) { return {ethTargetListToTargetList(list), list.frameId}; }

SensorFrame decodeSpi(const SpiFrame& list)
{
    SensorFrame frame;
    // The count comes from the data, so it is capped at the 256 places of the array.
    for (uint32_t i = 0; i < std::min<uint32_t>(list.nrOfTargets, std::size(list.targets)); ++i)
        frame.targets.append(list.targets[i]);
    // The frame number is taken from the first target; without one, number stays unset.
    if (frame.targets.isEmpty()) return frame;
    float number;
    std::memcpy(&number, &frame.targets[0].word4, sizeof number);
    // The bits of word4 are read as a float. The range is tested before the cast, which would be
    // undefined outside it, and NaN fails the test. Then it is rounded and cut to 8 bits: 258.0
    // gives 2.
    if (number >= 0 && number < 0xFFFF) frame.number = static_cast<uint16_t>(number + 0.5f) & 0xFF;
    return frame;
}

SensorFrame decodeUart(const UartFrame& list)
{
    SensorFrame frame;
    for (size_t i = 0; i < std::min<size_t>(list.nrOfTargets, std::size(list.targets)); ++i) {
        const auto& target = list.targets[i];
        // The UART record has its members in another order, so they are picked by name. The last
        // two become 0, and the frame gets no number.
        frame.targets.append({target.signal, target.range, target.velocity, target.angle, 0, 0});
    }
    return frame;
}

SensorFrame decode(FrameKind kind, const QByteArray& frame)
{
    switch (kind) {
    case FrameKind::Ethernet:
        return decodeEthernet(as<ETHTargetList>(frame));
    case FrameKind::Spi:
        return decodeSpi(as<SpiFrame>(frame));
    case FrameKind::Uart:
        return decodeUart(as<UartFrame>(frame));
    case FrameKind::Unknown:
        break;
    }
    return {};
}

} // namespace

QByteArray recordingHeaderToBytes(const recHeader_t& header)
{
    constexpr uint32_t formatVersion[] = {1, 3, 0};
    // The gaps must be 0, as headers are also compared byte by byte to find the raw frames of a
    // recording.
    QByteArray bytes(RecordingHeaderSize, 0);
    const auto put = [&bytes](int offset, const auto& value) {
        std::memcpy(bytes.data() + offset, &value, sizeof value);
    };
    put(0, Magic);
    put(8, formatVersion);
    forEachField(header, put);
    put(MagicAtEnd, Magic);
    return bytes;
}

std::optional<recHeader_t> recordingHeaderFromBytes(const QByteArray& bytes)
{
    if (bytes.size() < RecordingHeaderSize) return {};
    for (const int offset : {0, MagicAtEnd})
        if (std::memcmp(bytes.constData() + offset, Magic, sizeof Magic) != 0) return {};
    recHeader_t header;
    forEachField(header,
                 [&bytes](int offset, auto& value) { std::memcpy(&value, bytes.constData() + offset, sizeof value); });
    return header;
}

QList<targetList_vx> ethTargetListToTargetList(const ETHTargetList& list)
{
    // The targets are copied as bytes, so both structs must also keep the same order of members,
    // which this does not check.
    static_assert(sizeof(targetList_vx) == sizeof(ETHTarget));
    QList<targetList_vx> targets;
    const int count = std::min<int>(list.nrOfTargets, ETH_MAX_TARGETS);
    targets.reserve(count);
    for (int i = 0; i < count; ++i) {
        targetList_vx target;
        std::memcpy(&target, &list.targets[i], sizeof target);
        targets.append(target);
    }
    return targets;
}

FrameKind frameKind(const recHeader_t& header)
{
    const SensorModel& model = SensorModel::of(header.productCode);
    const uint32_t format = header.reserved[0];
    // Comes first because this format overrides what the model says.
    if (format == SpiFormatOfAnyModel) return FrameKind::Spi;
    if (model.uart) return format == UartFormat ? FrameKind::Uart : FrameKind::Unknown;
    if (model.spi && model.ethernet)
        return format == EthernetFormat ? FrameKind::Ethernet
               : format == SpiFormat    ? FrameKind::Spi
                                        : FrameKind::Unknown;
    // With one interface the format is not consulted: format 0 of a model with SPI alone gives
    // Spi.
    return model.spi ? FrameKind::Spi : model.ethernet ? FrameKind::Ethernet : FrameKind::Unknown;
}

uint32_t frameSize(FrameKind kind)
{
    switch (kind) {
    case FrameKind::Ethernet:
        return sizeof(ETHTargetList);
    case FrameKind::Spi:
        return sizeof(SpiFrame);
    case FrameKind::Uart:
        return sizeof(UartFrame);
    case FrameKind::Unknown:
        break;
    }
    return 0;
}

SensorFrame decodeFrame(FrameKind kind, const QByteArray& frame)
{
    // Decoded before the filter, so an SPI frame keeps its number even when the first target,
    // which carries it, is dropped.
    SensorFrame decoded = decode(kind, frame);
    QList<targetList_vx>& targets = decoded.targets;
    targets.erase(std::remove_if(targets.begin(), targets.end(), [](const auto& target) { return !isFinite(target); }),
                  targets.end());
    return decoded;
}
