/*
 * Rounds, truncates, compares and draws numbers for callers in C. The rounding functions move the
 * value by half and hand it to truncate, which keeps it within 32 bits; the 16-bit ones then cast
 * that result down. initRand and randFloat share the state of the C library's rand, so other users
 * of rand in the process change the sequence.
 */
#include "../include/zervlink.h" // also compiled into the Ethernet API, which lies beside

#include <cstdlib>
#include <limits>

namespace {

constexpr float SingleEpsilon = std::numeric_limits<float>::epsilon();
constexpr double DoubleEpsilon = std::numeric_limits<double>::epsilon();

// Converting a value that the integer cannot hold is undefined, so it is brought into range first.
template <typename Integer, typename Float> Integer truncate(Float value)
{
    using Limits = std::numeric_limits<Integer>;
    // NaN fails both range checks below and would reach the cast, so it is caught first.
    if (value != value) return 0;
    if (value <= static_cast<Float>(Limits::min())) return Limits::min();
    // Has to be >=: the highest int32_t becomes 2147483648 as a float, which no longer fits.
    if (value >= static_cast<Float>(Limits::max())) return Limits::max();
    return static_cast<Integer>(value);
}

template <typename Float> int32_t roundSigned(Float value)
{
    return truncate<int32_t>(value < 0 ? value - Float(0.5) : value + Float(0.5));
}

template <typename Float> uint32_t roundUnsigned(Float value)
{
    return value < 0 ? 0 : truncate<uint32_t>(value + Float(0.5));
}

} // namespace

int32_t g_orvanta_roundFloatToSint32(float value) { return roundSigned(value); }
int32_t g_orvanta_roundFloat64ToSint32(long double value) { return roundSigned(value); }
uint32_t g_orvanta_roundFloatToUint32(float value) { return roundUnsigned(value); }
uint32_t g_orvanta_roundFloat64ToUint32(long double value) { return roundUnsigned(value); }
int16_t g_orvanta_roundFloatToSint16(float value) { return static_cast<int16_t>(roundSigned(value)); }
int16_t g_orvanta_roundFloat64ToSint16(long double value) { return static_cast<int16_t>(roundSigned(value)); }
uint16_t g_orvanta_roundFloatToUint16(float value) { return static_cast<uint16_t>(roundUnsigned(value)); }

uint16_t g_orvanta_roundFloat64ToUint16(long double value)
{
    if (value <= -DoubleEpsilon) return 0;
    // Without this, 65535.5 would round to 65536 and be cut to 0.
    if (value - 65535 >= DoubleEpsilon) return 65535;
    return static_cast<uint16_t>(roundUnsigned(value));
}

int16_t g_orvanta_floorFloatToSint16(float value)
{
    // Widened to 64 bits, since taking 1 off the lowest int32_t would overflow.
    return static_cast<int16_t>(int64_t{truncate<int32_t>(value)} - (value >= 0 ? 0 : 1));
}

uint16_t g_orvanta_floorFloatToUint16(float value) { return static_cast<uint16_t>(truncate<uint32_t>(value)); }

void g_orvanta_initRand(uint16_t seed) { std::srand(seed); }

float g_orvanta_randFloat(float min, float max)
{
    const float part = static_cast<float>(std::rand()) / static_cast<float>(RAND_MAX);
    const float value = min + part * (max - min);
    // With min 5 and max 1 the result is 5, whatever part is.
    if (value - max >= SingleEpsilon) return max - min <= -SingleEpsilon ? min : max;
    return value - min > -SingleEpsilon ? value : min;
}

int16_t g_orvanta_signf(float value) { return static_cast<int16_t>((value > 0) - (value < 0)); }

int g_orvanta_f32checkMinMaxWithBounds(float value, float min, float max)
{
    return value - min > -SingleEpsilon && max - value > -SingleEpsilon;
}
