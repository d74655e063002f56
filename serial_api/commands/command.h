// What all commands have in common: get() reads values, set() writes them, exchange() is for commands with an answer of
// their own kind. They return a ZervResult.
//
//   return get(handle, zerv_commands_Sd2_D4::cmdGetDelay(output, address, Host), timeout, {u16(7, delay)});
//   return set(handle, zerv_commands_Sd2_D5::cmdSetDelay(output, delay, address, Host), timeout);
#pragma once

#include "link/commandAuxiliary.h"
#include "link/port.h"

#include <limits>

// A value in an answer: its width and sign, its position in the frame, where it goes, and what it is multiplied by, in
// single precision.
class Value
{
public:
    enum Kind
    {
        U8,
        S8,
        U16,
        S16,
        U32,
        S32,
        F32,
        Echo
    };

    template <typename Number>
    Value(Kind kind, size_t position, Number* destination, float scale = 1)
        : kind(kind), position(position), destination(destination), scale(scale), assign(&assignTo<Number>)
    {
        static_assert(std::is_arithmetic_v<Number> || std::is_enum_v<Number>);
    }

    // The answer must repeat this location here.
    Value(size_t position, ZervSaveLocation location)
        : kind(Echo), position(position), location(static_cast<uint32_t>(location))
    {}

private:
    friend int get(ZervHandle*, const Frame&, uint32_t, std::initializer_list<Value>, bool);

    struct Decoded
    {
        int64_t integer;
        float real;
    };

    template <typename Number> static void assignTo(void* destination, Decoded value)
    {
        if constexpr (std::is_floating_point_v<Number>) {
            *static_cast<Number*>(destination) = value.real;
        } else {
            *static_cast<Number*>(destination) = static_cast<Number>(value.integer);
        }
    }

    Decoded decode(const Frame& data) const;

    Kind kind;
    size_t position;
    void* destination = nullptr;
    float scale = 1;
    uint32_t location = 0;
    void (*assign)(void*, Decoded) = nullptr;
};

// clang-format off
template <typename Number> Value u8(size_t position, Number* to, float scale = 1) { return {Value::U8, position, to, scale}; }
template <typename Number> Value s8(size_t position, Number* to, float scale = 1) { return {Value::S8, position, to, scale}; }
template <typename Number> Value u16(size_t position, Number* to, float scale = 1) { return {Value::U16, position, to, scale}; }
template <typename Number> Value s16(size_t position, Number* to, float scale = 1) { return {Value::S16, position, to, scale}; }
template <typename Number> Value u32(size_t position, Number* to, float scale = 1) { return {Value::U32, position, to, scale}; }
template <typename Number> Value s32(size_t position, Number* to, float scale = 1) { return {Value::S32, position, to, scale}; }
inline Value f32(size_t position, float* to) { return {Value::F32, position, to}; }
inline Value echo(size_t position, ZervSaveLocation location) { return {position, location}; }
// clang-format on

// Stores the values once the whole answer has passed its checks. A null destination gives ZervNullPointer before
// anything else. An answer that ends within the values gives 0 for a missing value of 16 or 32 bits; a missing byte, or
// an answer without any of them, is ZervAnswerTooShort; with KeepPart the values before that byte are stored even so.
constexpr bool KeepPart = true;
int get(ZervHandle* handle, const Frame& request, uint32_t timeout, std::initializer_list<Value> values,
        bool keepPart = false);

int set(ZervHandle* handle, const Frame& request, uint32_t timeout);

// Gives the whole answer frame, valid until the port's next exchange, unless the sensor refused.
int exchange(ZervHandle* handle, const Frame& request, uint32_t timeout, const Frame*& answer);

// Behind the last data byte stand the check sum and the end byte, which are no data.
inline size_t dataEnd(const Frame& answer) { return answer.size() < Trailer ? 0 : answer.size() - Trailer; }
inline Frame withoutTrailer(const Frame& answer) { return Frame(answer.data(), answer.data() + dataEnd(answer)); }

bool isOpen(ZervHandle* handle);

// What the port knows of a registered sensor; null for an address that is not registered or a closed handle.
sensorInfo* registeredSensor(ZervHandle* handle, uint8_t address);

// The same for commands that need it: gives the ZervResult for its lack.
int findSensor(ZervHandle* handle, uint8_t address, const sensorInfo*& sensor);

// Whether a value fits the field that the sensor has for it. What does not would be stored wrapped, so it is not sent:
//
//   if (!fits<uint16_t>(frequency)) return ZervOutOfRange;
//   if (!fits<int16_t>(temperature, 100)) return ZervOutOfRange;       // sent in hundredths
template <typename Field> constexpr bool fits(int64_t value)
{
    return value >= std::numeric_limits<Field>::min() && value <= std::numeric_limits<Field>::max();
}

template <typename Field> bool fits(float value, float factor)
{
    const float sent = value * factor;
    return sent >= -0x1p31f && sent < 0x1p31f && fits<Field>(scaled(value, factor));
}

// Whether the number of a channel or power step is above the last one. It is added to the parameter's code, so that
// such a number would reach another parameter.
template <typename Number> constexpr bool beyond(Number number, uint32_t last)
{
    return static_cast<uint32_t>(number) > last;
}
