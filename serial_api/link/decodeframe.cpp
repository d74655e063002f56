/*
 * Decodes received answers into the structs that callers hand in. The frame decoders check
 * pointers, then the length against the counts that the frame itself states, and read the values
 * only after that, because Reader knows no end. Samples in the general layout go through
 * fillChannels, which asks a function of its caller for one after the other; signals of the 3417
 * take a path of their own. Nothing is kept between calls, but some outputs are written before a
 * later check fails, so they count only after ZervSuccess.
 */
#include "decodeframe.h"

#include "commandAuxiliary.h"

#include <algorithm>
#include <cstring>

static_assert(sizeof(ZervRawData) == 262152, "callers have room for this");

namespace {

constexpr size_t LongHeader = 4; // start, addresses and function code
constexpr size_t SamplesPerBlock = 16;
// Header, 64 * 128 * 2 * 2 values of 4 bytes, and trailer: 14 + 131072 + 2.
constexpr size_t LengthFor3417 = 131088;

bool hasLengthByte(const uint8_t* frame) { return frame[0] == StartSd2; }

// Looks at the first byte, so callers first make sure that the length is not 0.
size_t dataPosition(const uint8_t* frame) { return hasLengthByte(frame) ? 7 : LongHeader; }

// Reads big-endian values one after the other.
class Reader
{
public:
    explicit Reader(const uint8_t* position) : position(position) {}

    // The bits gather in a 32-bit word, so Value may have 4 bytes at most. FF FE gives 65534 as
    // uint16_t and -2 as int16_t.
    template <typename Value> Value next()
    {
        uint32_t bits = 0;
        for (size_t byte = 0; byte < sizeof(Value); ++byte)
            bits = bits << 8 | *position++;
        if constexpr (std::is_same_v<Value, float>) {
            float value;
            std::memcpy(&value, &bits, sizeof value);
            return value;
        } else {
            return static_cast<Value>(bits);
        }
    }

private:
    const uint8_t* position;
};

void clearChannels(ZervRawData* raw) { std::memset(raw->general.channels, 0, sizeof raw->general.channels); }

// Puts samples into their channels as they come: one of each channel, then the next. Each is read by
// next(ZervComplex*).
template <typename Next> int fillChannels(ZervRawData* raw, size_t samples, size_t channels, Next next)
{
    // What the frame does not fill then reads as 0, not as samples of an earlier frame.
    clearChannels(raw);
    raw->general.samples = static_cast<uint32_t>(samples);
    raw->general.channelCount = static_cast<uint32_t>(channels);
    for (size_t sample = 0; sample < samples; ++sample) {
        for (size_t channel = 0; channel < channels; ++channel) {
            if (channel == std::size(raw->general.channels)) return ZervTooManyChannels;
            if (const int result = next(&raw->general.channels[channel][sample])) return result;
        }
    }
    return ZervSuccess;
}

int decodeSignalsOf3417(const uint8_t* frame, size_t length, ZervRawData* raw)
{
    constexpr size_t header = 14;
    if (length < header + Trailer) return ZervWrongLength;
    Reader reader(frame + 6);
    size_t counts[4];
    for (size_t& count : counts)
        count = reader.next<uint16_t>();
    const auto [k1, k2, k3, k4] = counts;
    // Has to come before the product below, which it keeps to 32768 values.
    if (k1 > 64 || k2 > 128 || k3 > 2 || k4 > 2) return ZervTooMany;
    if (length < header + k1 * k2 * k3 * k4 * 4 + Trailer) return ZervWrongLength;

    std::copy(std::begin(counts), std::end(counts), raw->of3417.counts);
    // The loops follow the order of the frame, where j1 runs fastest, then j4, j3 and j2, while
    // the array is laid out otherwise. With counts 2, 1, 1, 2 the third value read goes to
    // values[1][0][0][0]. Values beyond the counts keep what they held.
    for (size_t j2 = 0; j2 < k2; ++j2) {
        for (size_t j3 = 0; j3 < k3; ++j3) {
            for (size_t j4 = 0; j4 < k4; ++j4) {
                for (size_t j1 = 0; j1 < k1; ++j1) {
                    ZervComplex& value = raw->of3417.values[j4][j3][j2][j1];
                    value.real = reader.next<int16_t>();
                    value.imaginary = reader.next<int16_t>();
                }
            }
        }
    }
    return ZervSuccess;
}

// size is the number of bytes that decode reads for one target. The two must agree, since the
// length check relies on size and decode checks nothing.
template <typename List, typename Target>
int decodeTrackerFormat(const uint8_t* frame, size_t length, List* list, size_t size, Target decode)
{
    constexpr size_t header = 7;
    if (!frame || !list) return ZervNullPointer;
    if (length == 0) return ZervWrongLength;
    if (hasLengthByte(frame)) return ZervWrongFrame;
    if (length < header + Trailer) return ZervWrongLength;
    const size_t count = Reader(frame + 5).next<uint16_t>();
    if (count > std::size(list->targets)) return ZervRefused;
    if (length < header + count * size + Trailer) return ZervWrongLength;
    // The list is first touched here, so after an error it still holds the former targets. Those
    // behind count are not cleared.
    list->count = static_cast<uint16_t>(count);
    Reader reader(frame + header);
    std::for_each_n(list->targets, count, [&](auto& target) { decode(reader, target); });
    return ZervSuccess;
}

} // namespace

int decodeTargetFrame(const uint8_t* frame, uint16_t length, uint16_t productCode, uint8_t fieldBits,
                      ZervTargetList* list)
{
    constexpr uint8_t off = 255;
    if (!frame || !list) return ZervNullPointer;
    if (length == 0 || frame[length - 1] != End) return ZervWrongFrame;
    const size_t data = dataPosition(frame);
    if (length < data + 2 + Trailer) return ZervWrongLength;
    const uint8_t output = frame[data];
    const size_t count = frame[data + 1];
    // 255 is a mark and not a count, so it is handled before the check against the list. Only off
    // and full are set; count, output and targets stay as they were, so callers must look at off
    // first.
    if (count == off) {
        list->off = 1;
        list->full = 0;
        return ZervSuccess;
    }
    if (count > std::size(list->targets)) return ZervRefused;
    // 2 + 4 + 4 + 4 bytes, or 1 + 2 + 2 + 2. Any other fieldBits gives 0: no target is read, yet
    // count is set, the targets are zeroed and the result is ZervSuccess.
    const size_t size = fieldBits == 32 ? 14 : fieldBits == 16 ? 7 : 0;
    if (length < data + 2 + count * size + Trailer) return ZervWrongLength;

    std::fill(std::begin(list->targets), std::end(list->targets), ZervTarget{});
    list->count = static_cast<uint16_t>(count);
    list->output = output;
    list->off = 0;
    list->full = count == std::size(list->targets);
    // Used for 16-bit fields only: 1500 gives 1.5 for these two products and 15 for others.
    const float rangeUnit = productCode == 2744 || productCode == 4174 ? 0.001f : 0.01f;
    Reader reader(frame + data + 2);
    for (size_t i = 0; i < count && size; ++i) {
        ZervTarget& target = list->targets[i];
        if (fieldBits == 32) {
            target.signal = static_cast<float>(reader.next<int16_t>()) * 0.01f;
            target.velocity = static_cast<float>(reader.next<int32_t>()) * 0.001f;
            target.range = static_cast<float>(reader.next<int32_t>()) * 0.000001f;
            target.angle = static_cast<float>(reader.next<int32_t>()) * 0.001f;
        } else {
            target.signal = reader.next<uint8_t>();
            target.velocity = static_cast<float>(reader.next<int16_t>()) * 0.01f;
            target.range = static_cast<float>(reader.next<int16_t>()) * rangeUnit;
            target.angle = static_cast<float>(reader.next<int16_t>()) * 0.01f;
        }
    }
    return ZervSuccess;
}

int decodeTargetFrameVx(const uint8_t* frame, uint16_t length, uint16_t, uint8_t, ZervTargetListVx* list)
{
    return decodeTrackerFormat(frame, length, list, 24, [](Reader& reader, ZervTargetVx& target) {
        // The order in this list is the order in the frame, as Reader only moves forward.
        for (float* field : {&target.signal, &target.range, &target.velocity, &target.angle})
            *field = reader.next<float>();
        for (uint32_t& word : target.words)
            word = reader.next<uint32_t>();
    });
}

int decodeTargetFrameAdvVx(const uint8_t* frame, uint16_t length, uint16_t, uint8_t, ZervTargetListVAdvx* list)
{
    return decodeTrackerFormat(frame, length, list, 40, [](Reader& reader, ZervTargetVAdvx& target) {
        // Here the angle comes first and the signal is the last of the floats, unlike in the
        // format above.
        target.angle = reader.next<float>();
        target.word1 = reader.next<uint32_t>();
        for (float* field : {&target.range, &target.velocity, &target.signal})
            *field = reader.next<float>();
        for (uint32_t& word : target.words5)
            word = reader.next<uint32_t>();
        for (uint16_t& half : target.halves)
            half = reader.next<uint16_t>();
        for (uint32_t& word : target.words8)
            word = reader.next<uint32_t>();
    });
}

int decodeRawFrame(const uint8_t* frame, uint16_t length, ZervRawData* raw)
{
    if (!frame || !raw) return ZervNullPointer;
    const size_t data = length ? dataPosition(frame) : 0;
    if (length < data + 2 + Trailer) return ZervWrongLength;
    const size_t channels = frame[data];
    const size_t samples = frame[data + 1] * SamplesPerBlock;
    if (samples > std::size(raw->general.channels[0])) return ZervTooMany;
    // Two channels of 16 samples in an SD2 frame make 7 + 2 + 2 * 16 * 3 + 2 = 107 bytes, and no
    // other length will do.
    if (length != data + 2 + channels * samples * 3 + Trailer) return ZervWrongLength;

    const uint8_t* next = frame + data + 2;
    return fillChannels(raw, samples, channels, [&next](ZervComplex* sample) {
        // Two unsigned 12-bit numbers share three bytes: AB CD EF gives ABC, 2748, and DEF, 3567.
        sample->real = static_cast<float>(next[0] << 4 | next[1] >> 4);
        sample->imaginary = static_cast<float>((next[1] & 0x0F) << 8 | next[2]);
        next += 3;
        return ZervSuccess;
    });
}

int decodeRawIQElemE0(const uint8_t* element, uint8_t elementSize, ZervComplex* sample, uint16_t productCode)
{
    if (!element || !sample) return ZervNullPointer;
    if (elementSize != 2 && elementSize != 4) return ZervRefused;
    Reader reader(element);
    for (float* value : {&sample->real, &sample->imaginary}) {
        // Read as unsigned, so FF FF becomes 65535 and not -1.
        const uint32_t word = elementSize == 2 ? reader.next<uint16_t>() : reader.next<uint32_t>();
        if (productCode == 4175) {
            std::memcpy(value, &word, sizeof word); // it sends floats
        } else {
            *value = static_cast<float>(word);
        }
    }
    return ZervSuccess;
}

int decodeSignals(const uint8_t* frame, size_t length, ZervRawData* raw, uint16_t productCode)
{
    if (!frame || !raw) return ZervNullPointer;
    if (productCode == 3417) return decodeSignalsOf3417(frame, length, raw);
    constexpr size_t header = 7;
    const size_t data = length ? dataPosition(frame) : 0;
    if (length < data + header + Trailer) return ZervWrongLength;
    const size_t values = frame[data]; // two of each channel
    const size_t samples = frame[data + 1] * SamplesPerBlock;
    const uint8_t size = frame[data + 2];
    if (samples > std::size(raw->general.channels[0])) return ZervTooMany;
    if (length != data + header + values * samples * size + Trailer) return ZervWrongLength;
    if (values % 2) return ZervRefused;

    const uint8_t* next = frame + data + header;
    return fillChannels(raw, samples, values / 2, [&next, size, productCode](ZervComplex* sample) {
        const uint8_t* element = next;
        next += 2 * size;
        // A size other than 2 or 4 can pass the checks above and is refused here at the first
        // sample, before any of it is read. By then raw has been cleared.
        return decodeRawIQElemE0(element, size, sample, productCode);
    });
}

int decodeRawFrameE0(const uint8_t* frame, uint16_t length, ZervRawData* raw, uint16_t productCode)
{
    // The 3417's only length does not fit 16 bits; what is left of it tells that the frame is whole.
    const bool whole = productCode == 3417 && length == static_cast<uint16_t>(LengthFor3417);
    // 131088 - 2 * 65536 = 16, so for a 3417 the length 16 stands for the whole frame, and all
    // 131088 bytes must lie behind the pointer.
    return decodeSignals(frame, whole ? LengthFor3417 : length, raw, productCode);
}

int decodeFftFrame(const uint8_t* frame, uint16_t length, ZervDetection* detection)
{
    if (!frame || !detection) return ZervNullPointer;
    // Cleared ahead of the length checks, so a frame of wrong length leaves zeros here but the
    // former count.
    std::fill(std::begin(detection->first), std::end(detection->first), uint16_t{0});
    std::fill(std::begin(detection->second), std::end(detection->second), uint16_t{0});
    const size_t data = length ? dataPosition(frame) : 0;
    if (length < data + 1 + Trailer) return ZervWrongLength;
    // The top bit tells of one more byte behind the pairs, the other seven give the pairs in
    // blocks: 0x88 means 128 pairs and a trailing byte.
    const bool trailing = frame[data] & 0x80;
    const size_t count = (frame[data] & 0x7F) * SamplesPerBlock;
    if (length != data + 1 + count * 4 + trailing + Trailer) return ZervWrongLength;

    detection->count = static_cast<uint32_t>(count);
    detection->secondUnused = 1;
    Reader reader(frame + data + 1);
    for (size_t i = 0; i < count; ++i) {
        detection->first[i] = reader.next<uint16_t>();
        detection->second[i] = reader.next<uint16_t>();
        // The flag stays 1 only if every second value is FFFF or there are no pairs.
        if (detection->second[i] != 0xFFFF) detection->secondUnused = 0;
    }
    // 256 is no byte value, so it marks that the byte was not sent.
    detection->trailing = trailing ? reader.next<uint8_t>() : 256;
    return ZervSuccess;
}

int decodeAngleCalibationMatrixFrame(const uint8_t* frame, uint32_t length, ZervComplex* entries, uint32_t capacity,
                                     uint16_t* rows, uint16_t* columns, Zerv_MimoCalibMatrix_t layout)
{
    constexpr size_t header = 8;
    if (!frame || !entries || !rows || !columns) return ZervNullPointer;
    if (length == 0 || frame[0] != StartLong) return ZervNotLongData;
    if (length < header + Trailer) return ZervAnswerTooShort;
    Reader reader(frame + LongHeader);
    *rows = reader.next<uint16_t>();
    *columns = reader.next<uint16_t>();
    // In 64 bits, since 65535 * 65535 * 8 does not fit 32. The caller's rows and columns already
    // hold the frame's numbers, even if a check below fails.
    const uint64_t count = uint64_t{*rows} * *columns;
    if (length != header + count * 8 + Trailer) return ZervWrongLength;
    if (layout != 0 && layout != 1) return ZervOutOfRange;
    const bool unitColumn = layout == 1;
    // For 2 rows of 3 columns, layout 0 needs room for 6 entries and layout 1 for 8.
    if (count + (unitColumn ? *rows : 0) > capacity) return ZervTooMany;

    for (size_t row = 0; row < *rows; ++row) {
        // The frame does not carry this column: a row of a, b, c becomes 1, a, b, c.
        if (unitColumn) *entries++ = {1, 0};
        for (size_t column = 0; column < *columns; ++column, ++entries) {
            entries->real = reader.next<float>();
            entries->imaginary = reader.next<float>();
        }
    }
    // Only now, since the loop needs the number of columns that the frame has.
    if (unitColumn) ++*columns;
    return ZervSuccess;
}

int decodeObjects(const uint8_t* frame, size_t length, ZervObjectList3417* list)
{
    constexpr size_t header = 8;
    if (!frame || !list) return ZervNullPointer;
    if (length == 0) return ZervWrongLength;
    if (hasLengthByte(frame)) return ZervWrongFrame;
    if (length < header + Trailer) return ZervWrongLength;
    Reader reader(frame + LongHeader);
    const size_t count = reader.next<uint16_t>();
    if (count > std::size(list->objects)) return ZervRefused;
    // An object takes 4 + 1 + 1 + 1 + 2 + 1 + 5 * 4 = 30 bytes. A longer frame is accepted.
    if (length < header + count * 30 + Trailer) return ZervWrongLength;

    list->count = static_cast<uint16_t>(count);
    list->word = reader.next<uint16_t>();
    std::for_each_n(list->objects, count, [&reader](ZervObject3417& object) {
        object.field1 = reader.next<uint32_t>();
        object.field2 = reader.next<uint8_t>();
        object.field3 = reader.next<uint8_t>();
        object.field4 = reader.next<uint8_t>();
        object.field5 = reader.next<uint16_t>();
        object.field6 = reader.next<uint8_t>();
        for (uint32_t& field : object.fields7to11)
            field = reader.next<uint32_t>();
    });
    return ZervSuccess;
}

int decodeObjectFrame(const uint8_t* frame, ZervObjectList3417* list)
{
    // 8 + 32 * 30 + 2. The caller tells no length, so the length check lets up to 32 objects pass,
    // and the frame must really hold as many as its count says.
    constexpr size_t onlyLength = 970;
    return decodeObjects(frame, onlyLength, list);
}
