// Numeric helpers that both sensor APIs export for their users.
//
// "Float" takes single precision, "Float64" the platform's long double. A 16-bit result is the low half of the 32-bit
// one unless told otherwise. A value beyond the 32-bit range gives the nearest end of it, NaN gives 0.
#pragma once

#include <stdint.h>

#ifdef __cplusplus
extern "C" {
#endif
#ifdef __GNUC__ /* exported on Linux only */
#pragma GCC visibility push(default)
#endif

/* Rounding, halves away from zero. The unsigned ones give 0 for what is below 0. */
int32_t g_orvanta_roundFloatToSint32(float value);
int32_t g_orvanta_roundFloat64ToSint32(long double value);
uint32_t g_orvanta_roundFloatToUint32(float value);
uint32_t g_orvanta_roundFloat64ToUint32(long double value);
int16_t g_orvanta_roundFloatToSint16(float value);
int16_t g_orvanta_roundFloat64ToSint16(long double value);
uint16_t g_orvanta_roundFloatToUint16(float value);
/* Gives 65535 for what is above it. */
uint16_t g_orvanta_roundFloat64ToUint16(long double value);

/* Truncates, and takes 1 off every value below 0, whole ones too: -2.5 and -2.0 give -3. */
int16_t g_orvanta_floorFloatToSint16(float value);
uint16_t g_orvanta_floorFloatToUint16(float value);

/* A random value from min to max; the same seed gives the same sequence. */
void g_orvanta_initRand(uint16_t seed);
float g_orvanta_randFloat(float min, float max);

/* 1, -1 or 0. */
int16_t g_orvanta_signf(float value);

/* 1 when value lies from min to max, give or take 2^-23, else 0. */
int g_orvanta_f32checkMinMaxWithBounds(float value, float min, float max);

#ifdef __GNUC__
#pragma GCC visibility pop
#endif
#ifdef __cplusplus
}
#endif
