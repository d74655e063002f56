// The frames of the sensor protocol, and the values in them: big-endian, floats as their IEEE 754 bits.
//
//   SD1   10 to from code sum 16
//   SD2   68 length length 68 to from code data... sum 16        length counts from "to" to the last data byte
//   A2    A2 to from code data... sum 16                         long answers
#pragma once

#include <cstddef>
#include <cstdint>
#include <initializer_list>
#include <type_traits>
#include <vector>

using Frame = std::vector<unsigned char>;

constexpr uint8_t Host = 1; // our own address
constexpr uint8_t StartSd1 = 0x10;
constexpr uint8_t StartSd2 = 0x68;
constexpr uint8_t StartLong = 0xA2;
constexpr uint8_t End = 0x16;
constexpr uint8_t Refusal = 0xFD; // stands in a refusal where the function code was
constexpr size_t Trailer = 2;     // check sum and end byte

// Where a frame of this kind keeps its function code; its data begin behind it.
inline size_t codePosition(const Frame& frame) { return !frame.empty() && frame[0] == StartSd2 ? 6 : 3; }

class commandAuxiliary
{
public:
    static Frame bitShift16To8(uint16_t value);
    static Frame bitShift16To8s(int16_t value) { return bitShift16To8(static_cast<uint16_t>(value)); }
    static Frame bitShift32To8(uint32_t value);
    static Frame bitShift32To8s(int32_t value) { return bitShift32To8(static_cast<uint32_t>(value)); }
    static Frame bitShiftFloat32To8(float value);

    // These give 0 when the frame ends before the value does.
    static uint16_t reverseBitShift8To16(const Frame& frame, size_t position);
    static int16_t reverseBitShift8To16s(const Frame& frame, size_t position);
    static uint32_t reverseBitShift8To32(const Frame& frame, size_t position);
    static int32_t reverseBitShift8To32s(const Frame& frame, size_t position);
    static float reverseBitShift8ToFloat32(const Frame& frame, size_t position);

    static uint8_t calcChecksum_SD1(const Frame& frame);
    static uint8_t calcChecksum_SD2(const Frame& frame);
    static Frame buildRS232Command_SD2(const Frame& payload, uint8_t to, uint8_t from);
};

// The low byte of a number or enumeration, as requests carry it.
template <typename Number> constexpr uint8_t low(Number value) { return static_cast<uint8_t>(value); }

// value * factor in single precision, rounded with halves away from zero: how requests carry tenths and hundredths.
int32_t scaled(float value, float factor);

// Without its fraction; below 0, and for what is no number, 0; above 32 bits the highest value.
uint32_t whole(long double value);

// Puts a value behind a payload, as wide as its type; of an enumeration the low byte.
template <typename Field> void append(Frame& payload, Field value)
{
    if constexpr (std::is_enum_v<Field> || sizeof(Field) == 1) {
        payload.push_back(low(value));
    } else {
        Frame bytes;
        if constexpr (std::is_same_v<Field, float>) {
            bytes = commandAuxiliary::bitShiftFloat32To8(value);
        } else if constexpr (sizeof(Field) == 2) {
            bytes = commandAuxiliary::bitShift16To8(static_cast<uint16_t>(value));
        } else {
            static_assert(sizeof(Field) == 4 && std::is_integral_v<Field>, "fields have 8, 16 or 32 bits");
            bytes = commandAuxiliary::bitShift32To8(static_cast<uint32_t>(value));
        }
        payload.insert(payload.end(), bytes.begin(), bytes.end());
    }
}

// The request frame of a command: the bytes of its code, then its values, each as wide as its type.
//
//   request(to, from, {0xD5, low(output), 0x01}, delay)
template <typename... Fields>
Frame request(uint8_t to, uint8_t from, std::initializer_list<uint8_t> code, Fields... fields)
{
    Frame payload(code);
    (append(payload, fields), ...);
    return commandAuxiliary::buildRS232Command_SD2(payload, to, from);
}
