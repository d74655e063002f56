#include "zerv_processserialframe.h"

#include <numeric>

namespace {

constexpr size_t LongestAnswer = 50000;  // what a header may announce; more is noise
constexpr size_t LongestSignals = 65549; // four channels of 2048 complex floats
constexpr size_t SignalsOf3417 = 131088;
constexpr size_t ErrorBuffer = 370;
constexpr uint8_t ListOff = 255; // stands for the count when the list is switched off; no targets follow

} // namespace

int zerv_processSerialFrame::payload(size_t index) const
{
    const size_t position = codePosition(request) + index;
    return position + Trailer < request.size() ? request[position] : -1;
}

bool zerv_processSerialFrame::sentByTheSensor(uint8_t to, uint8_t from) const
{
    if (to != Host || from == Host) return false;
    const bool changesAddress = payload(0) == 0xD3 && payload(1) == 0x00 && payload(2) == 0x01;
    return from == request[codePosition(request) - 2] || (changesAddress && from == payload(3));
}

bool zerv_processSerialFrame::answersTheRequest(uint8_t code) const
{
    // The two tests of the EEPROM have their result where other answers repeat the function code.
    const bool resultInCode = payload(0) == 0xDF && (payload(1) == 0x09 || payload(1) == 0x0A);
    return (code == Refusal && !isQuestion) || code == payload(0) || resultInCode;
}

size_t zerv_processSerialFrame::longFrameLength(const unsigned char* frame, size_t count) const
{
    const auto limited = [](size_t length, size_t longest = LongestAnswer) {
        return length > longest ? size_t{NoAnswer} : length;
    };
    const auto u16 = [frame](size_t position) { return size_t{frame[position]} << 8 | frame[position + 1]; };

    switch (frame[3]) {
    case 0xE2:
        return product == 3417 ? 970 : 7;
    case 0xDE:
        return ErrorBuffer;
    case 0xDC:
        if (count < 6) return Incomplete;
        return limited(size_t{frame[4]} * 48 * frame[5] + 8);
    case 0xDD:
        if (count < 5) return Incomplete;
        return frame[4] & 0x80 ? (frame[4] & 0x7Fu) * 64 + 8 : frame[4] * 64u + 7;
    case 0xDA: {
        const int format = payload(2);
        if (product == 3417) return format == 0 ? 1545 : format == 1 ? 2569 : size_t{NoAnswer};
        if (format >= 0x80) return product == 4176 ? 218 : size_t{NoAnswer};
        if (count < 6) return Incomplete;
        return frame[5] == ListOff ? 8 : frame[5] * 14u + 8;
    }
    case 0xE0: {
        if (count < 7) return Incomplete;
        const size_t announced = size_t{frame[5]} * 16 * frame[4] * frame[6] + 13;
        if (product == 4175) return limited(announced, LongestSignals);
        if (payload(1) == 0x00 && announced <= LongestAnswer) return SignalsOf3417;
        return limited(announced);
    }
    case 0xD1:
        if (payload(1) != 0xED) return 7;
        switch (payload(2)) {
        case 0x39:
        case 0x3F:
        case 0x3E:
            if (count < 8) return Incomplete;
            return limited(u16(4) * u16(6) * (payload(2) == 0x3E ? 4 : 8) + 10);
        case 0x3B:
            if (count < 8) return Incomplete;
            return limited(u16(6) * 12 + 10);
        default:
            return 7;
        }
    default:
        return 7;
    }
}

size_t zerv_processSerialFrame::frameLength(const unsigned char* frame, size_t count) const
{
    if (frame[0] == StartSd2) {
        if (count > 2 && (frame[1] != frame[2] || frame[1] < 3)) return NoAnswer;
        if (count > 3 && frame[3] != StartSd2) return NoAnswer;
        if (count > 5 && !sentByTheSensor(frame[4], frame[5])) return NoAnswer;
        if (count > 6 && !answersTheRequest(frame[6])) return NoAnswer;
        return count > 6 ? frame[2] + 6u : size_t{Incomplete};
    }
    if (count > 2 && !sentByTheSensor(frame[1], frame[2])) return NoAnswer;
    if (count > 3 && !answersTheRequest(frame[3])) return NoAnswer;
    if (count < 4) return Incomplete;
    return frame[0] == StartSd1 ? 6 : longFrameLength(frame, count);
}

Frame zerv_processSerialFrame::processFrame(const unsigned char* received, size_t count, bool silent)
{
    for (size_t position = first; position < count; ++position) {
        const unsigned char* frame = received + position;
        if (*frame == StartSd1 || *frame == StartSd2 || *frame == StartLong) {
            const size_t length = frameLength(frame, count - position);
            if (length == Incomplete || (length != NoAnswer && length > count - position)) {
                if (!silent) return {};
                continue;
            }
            if (length != NoAnswer && frame[length - 1] == End) {
                const size_t summed = *frame == StartSd2 ? 4 : 1;
                if (low(std::accumulate(frame + summed, frame + length - Trailer, 0u)) == frame[length - Trailer]) {
                    return Frame(frame, frame + length);
                }
            }
        }
        if (!silent) first = position + 1;
    }
    return {};
}
