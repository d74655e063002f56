// The digital outputs.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D4.h"
#include "link/zerv_commands_sd2_D5.h"

// Reads and writes the settings of one digital output at a time, chosen by the output argument
// that goes into the request. Each setting has a getter built from zerv_commands_Sd2_D4 and a
// setter built from zerv_commands_Sd2_D5, so a new setting needs a builder in both. Every getter
// takes its value from the 16 bits at byte 7 of the answer, and every setter returns the status
// alone. Values pass through these methods without scaling or range checks. The struct caches
// nothing, so a getter asks the sensor each time.
struct OutputCommands
{
    // clang-format off
    int cmdGetOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputEnable(output, address, Host), timeout, {u16(7, enable)}); }
    // enable has the type ZervOutput here, while the clustering and tracker switches below take a
    // plain 16-bit number. The delays, limits and filters of the output are not sent along and
    // keep their own calls.
    int cmdSetOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputEnable(output, enable, address, Host), timeout); }
    // The delay is the plain number from the answer: 500 there gives 500 in *delay, in whatever
    // unit the sensor uses.
    int cmdGetOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputRisingDelay(output, address, Host), timeout, {u16(7, delay)}); }
    // A number above 65535 is cut by the conversion at the call, before this method sees it: 70000
    // arrives as 4464. Check wider values before calling any setter here that takes a uint16_t.
    int cmdSetOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputRisingDelay(output, delay, address, Host), timeout); }
    int cmdGetOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputFallingDelay(output, address, Host), timeout, {u16(7, delay)}); }
    // Writes the falling delay alone. To change both edges, call cmdSetOutputRisingDelay as well
    // and check both results, since either call can fail by itself.
    int cmdSetOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputFallingDelay(output, delay, address, Host), timeout); }
    int cmdGetOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t* plausibility, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputPlausibility(output, address, Host), timeout, {u16(7, plausibility)}); }
    int cmdSetOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t plausibility, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputPlausibility(output, plausibility, address, Host), timeout); }
    // Settings 1 and 2 differ here only in the builders they call. When copying one of these
    // methods, change the builder name too, or the call still compiles and reaches the other
    // setting.
    int cmdGetOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputSetting1(output, address, Host), timeout, {u16(7, setting)}); }
    int cmdSetOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputSetting1(output, setting, address, Host), timeout); }
    int cmdGetOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputSetting2(output, address, Host), timeout, {u16(7, setting)}); }
    // Sends the whole 16-bit number. To alter a part of it, read it first with
    // cmdGetOutputSetting2, change it and write it back: 0x0012 with the lowest bit set goes out
    // as 0x0013. A change made by someone else between the two calls is overwritten.
    int cmdSetOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputSetting2(output, setting, address, Host), timeout); }
    int cmdGetOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputAngleMin(output, address, Host), timeout, {u16(7, minimum)}); }
    // minimum is unsigned, so an angle of -45 converts to 65491 at the call without an error. The
    // getter hands back an unsigned number too, and any reading of it as signed is up to the
    // caller.
    int cmdSetOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputAngleMin(output, minimum, address, Host), timeout); }
    // Minimum and maximum arrive in two separate answers. If the limits are rewritten between the
    // two reads, the caller can end up with a pair that was never in force together.
    int cmdGetOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputAngleMax(output, address, Host), timeout, {u16(7, maximum)}); }
    int cmdSetOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputAngleMax(output, maximum, address, Host), timeout); }
    int cmdGetOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputRangeMin(output, address, Host), timeout, {u16(7, minimum)}); }
    // Not compared with the maximum, which is written by a call of its own. When a window moves
    // up, write the maximum first: going from 100..200 to 300..400 then passes through 100..400,
    // while writing the minimum first passes through 300..200.
    int cmdSetOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputRangeMin(output, minimum, address, Host), timeout); }
    int cmdGetOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputRangeMax(output, address, Host), timeout, {u16(7, maximum)}); }
    // When a window moves down the order turns round: going from 300..400 to 100..200, write the
    // minimum first to pass through 100..400. With the maximum first, the limits would stand at
    // 300..200 until the second call succeeds.
    int cmdSetOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputRangeMax(output, maximum, address, Host), timeout); }
    int cmdGetOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputSignalMin(output, address, Host), timeout, {u16(7, minimum)}); }
    // The order of writing matters here as it does for the range limits. These signal limits are a
    // different setting from cmdSetOutputSignalFilter below, whose builder has the similar name
    // cmdSetOutputSignal.
    int cmdSetOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputSignalMin(output, minimum, address, Host), timeout); }
    int cmdGetOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputSignalMax(output, address, Host), timeout, {u16(7, maximum)}); }
    int cmdSetOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputSignalMax(output, maximum, address, Host), timeout); }
    // The result is unsigned: 16 bits of 0xFF9C come out as 65436, not as -100. A caller who
    // expects a sign has to convert the number to int16_t.
    int cmdGetOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputVelocityMin(output, address, Host), timeout, {u16(7, minimum)}); }
    int cmdSetOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputVelocityMin(output, minimum, address, Host), timeout); }
    int cmdGetOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputVelocityMax(output, address, Host), timeout, {u16(7, maximum)}); }
    int cmdSetOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputVelocityMax(output, maximum, address, Host), timeout); }
    // u16 stores through the ZervDirection_type pointer, so the caller gets the enum without a
    // cast, as with the enable, filter and signal filter getters.
    int cmdGetOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type* direction, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputDirection(output, address, Host), timeout, {u16(7, direction)}); }
    int cmdSetOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type direction, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputDirection(output, direction, address, Host), timeout); }
    // Clustering is spread over five settings with a command each: this switch, RX, RY, VX and VY.
    // Reading the whole set takes five calls, each with its own status.
    int cmdGetOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputClusteringEnable(output, address, Host), timeout, {u16(7, enable)}); }
    // enable is not reduced to 0 or 1, so 2 goes out as 2. The four clustering values are not sent
    // along; write them before switching clustering on, or it may start with the old ones.
    int cmdSetOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputClusteringEnable(output, enable, address, Host), timeout); }
    int cmdGetOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t* rx, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputClusteringRX(output, address, Host), timeout, {u16(7, rx)}); }
    // Sends RX alone. If a later call for RY, VX or VY fails, nothing here undoes this one, and
    // the sensor can be left with a mix of new and old values.
    int cmdSetOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t rx, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputClusteringRX(output, rx, address, Host), timeout); }
    int cmdGetOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t* ry, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputClusteringRY(output, address, Host), timeout, {u16(7, ry)}); }
    int cmdSetOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t ry, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputClusteringRY(output, ry, address, Host), timeout); }
    int cmdGetOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t* vx, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputClusteringVX(output, address, Host), timeout, {u16(7, vx)}); }
    // VX and VY follow the pattern of RX and RY with builders of their own. All four take a
    // uint16_t, so the compiler does not notice when two of them are mixed up.
    int cmdSetOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t vx, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputClusteringVX(output, vx, address, Host), timeout); }
    int cmdGetOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t* vy, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputClusteringVY(output, address, Host), timeout, {u16(7, vy)}); }
    int cmdSetOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t vy, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputClusteringVY(output, vy, address, Host), timeout); }
    int cmdGetOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputTrackerEnable(output, address, Host), timeout, {u16(7, enable)}); }
    // The tracker has a switch apart from clustering, and no method here sets both. A caller who
    // wants one in place of the other has to write both switches.
    int cmdSetOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputTrackerEnable(output, enable, address, Host), timeout); }
    // The output filter, the signal filter and the two alpha values are four settings with
    // separate commands. Reading one tells nothing about the others.
    int cmdGetOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter* filter, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputFilter(output, address, Host), timeout, {u16(7, filter)}); }
    int cmdSetOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter filter, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputFilter(output, filter, address, Host), timeout); }
    // The builder is called cmdGetOutputSignal although the method speaks of the signal filter.
    // Keep it apart from cmdGetOutputSignalMin and cmdGetOutputSignalMax, which read the limits.
    int cmdGetOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal* signal, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputSignal(output, address, Host), timeout, {u16(7, signal)}); }
    int cmdSetOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal signal, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputSignal(output, signal, address, Host), timeout); }
    int cmdGetOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputAlphaFilterVelocity(output, address, Host), timeout, {u16(7, alpha)}); }
    // alpha is a whole number. A fraction such as 0.5 converts to 0 at the call, so a caller who
    // thinks in fractions has to scale it first to the number the sensor expects.
    int cmdSetOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputAlphaFilterVelocity(output, alpha, address, Host), timeout); }
    int cmdGetOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputAlphaFilterRange(output, address, Host), timeout, {u16(7, alpha)}); }
    int cmdSetOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputAlphaFilterRange(output, alpha, address, Host), timeout); }
    // The Ext limits have builders of their own beside those of cmdGetOutputRangeMin and
    // cmdGetOutputRangeMax. Nothing here keeps the two pairs in step, so read a limit back through
    // the pair it was written with.
    int cmdGetOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputRangeMinExt(output, address, Host), timeout, {u16(7, minimum)}); }
    int cmdSetOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputRangeMinExt(output, minimum, address, Host), timeout); }
    int cmdGetOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetOutputRangeMaxExt(output, address, Host), timeout, {u16(7, maximum)}); }
    // Like the plain range limits, the two Ext limits are written one by one and never compared
    // here, so the same care over the order applies when a window moves.
    int cmdSetOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetOutputRangeMaxExt(output, maximum, address, Host), timeout); }
    // clang-format on
};
