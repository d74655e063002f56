// What the sensor supervises: the extremes seen and the limits allowed; potentiometers and the values E1 to P4.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D6.h"
#include "link/zerv_commands_sd2_D7.h"

// Reads and writes the calibration values of a sensor: E1 to P4 for each channel, the
// potentiometers, and the extremes and limits of voltages, temperatures and transmit power. Each
// method makes one exchange for one value, with a request from zerv_commands_Sd2_D6 passed to
// get() or one from zerv_commands_Sd2_D7 passed to set(). The methods with a channel test its
// number first, since it takes part in choosing the parameter. Values are raw 16 bit numbers
// without a scale, signed except for the potentiometers. No state is kept here, so what belongs
// together must be held together by the caller.
struct LimitCommands
{
    // Each channel has a block of codes for E1 to P4. That of channel 8 begins with those of the potentiometers.
    // clang-format off
    int cmdGetCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      // Reached only with a channel from 0 to 8. As that test comes first, a bad channel together
      // with a null value gives ZervOutOfRange, and ZervNullPointer only shows once the channel is
      // right.
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataE1(channel, address, Host), timeout, {s16(7, value)}); }
    // The test of the channel also catches negative numbers: as uint32_t, -1 becomes 4294967295,
    // which is above 8. Channel 8 itself passes and 9 is the first one refused.
    int cmdSetCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      // ZervOutOfRange from this method speaks of the channel and never of the value, which is
      // handed on untested.
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataE1(channel, value, address, Host), timeout); }
    // E1 and P1 of a channel are separate parameters with separate requests. Reading such a pair
    // takes two calls, and another write can come between them.
    int cmdGetCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      // Read with a sign: the bits 0xFF38 give -200, where u16() would give 65336.
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataP1(channel, address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      // One call writes one value of one channel. The complete set of 8 values for the 9 channels
      // from 0 to 8 takes 72 exchanges, and a failure on the way leaves the earlier ones written.
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataP1(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataE2(channel, address, Host), timeout, {s16(7, value)}); }
    // Nothing returns the value that is replaced. To be able to go back, read it first with
    // cmdGetCalibrationDataE2() and the same channel.
    int cmdSetCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataE2(channel, value, address, Host), timeout); }
    // The last channel, 8, is written out in each of the sixteen methods from E1 to P4. If it
    // changes, it has to change in all of them, or a channel could be read but not written.
    int cmdGetCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataP2(channel, address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataP2(channel, value, address, Host), timeout); }
    // When the channel is refused, get() is not called and value is left alone. The caller must
    // look at the result before using the number.
    int cmdGetCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      // The list has no echo(), so the answer is not compared with the channel asked for. Pairing
      // an answer with its request is left to the exchange below get().
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataE3(channel, address, Host), timeout, {s16(7, value)}); }
    // A bad channel is reported even with a closed handle, because the handle is first looked at
    // behind the test.
    int cmdSetCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataE3(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataP3(channel, address, Host), timeout, {s16(7, value)}); }
    // Channel and value are both numbers in the request, but ZervFrequencyChannel and int16_t keep
    // them apart in the signature. Keep the enum type, as it helps to show a swapped pair.
    int cmdSetCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataP3(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataE4(channel, address, Host), timeout, {s16(7, value)}); }
    // Works on the same parameter as the getter for E4 only if both are given the same channel;
    // the method keeps no channel from an earlier call.
    int cmdSetCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataE4(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataP4(channel, address, Host), timeout, {s16(7, value)}); }
    // With channel 8 the setters from E1 to P4 write into the block that begins with the codes of
    // the potentiometers. Such a write can therefore change a value that the potentiometer
    // commands below read.
    int cmdSetCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 8)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataP4(channel, value, address, Host), timeout); }
    // The potentiometers are read without a sign, unlike E1 to P4: the same 16 bits give 40000
    // here and -25536 through s16(). Keep u16() together with the uint16_t pointer.
    int cmdGetCalibrationDataPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPotis(address, Host), timeout, {u16(7, value)}); }
    // The product code is not looked at here. The test with hasPotis() belongs to cmdSetPotis() of
    // InstallationCommands, which sends another command.
    int cmdSetCalibrationDataPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPotis(value, address, Host), timeout); }
    // There is no channel, so the first thing tested is the pointer, inside get(): a null value
    // gives ZervNullPointer before the handle is looked at.
    int cmdGetCalibrationDataPoti1(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPoti1(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataPoti1(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPoti1(value, address, Host), timeout); }
    int cmdGetCalibrationDataPoti2(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPoti2(address, Host), timeout, {u16(7, value)}); }
    // This value and the one behind cmdSetPoti2() are set by different commands, from
    // zerv_commands_Sd2_D7 and zerv_commands_Sd2_D5. Take care which of the two a caller means, as
    // the names are close.
    int cmdSetCalibrationDataPoti2(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPoti2(value, address, Host), timeout); }
    int cmdGetCalibrationDataPoti3(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPoti3(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataPoti3(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPoti3(value, address, Host), timeout); }
    // Each potentiometer has its own command instead of an index, so no number can run past the
    // last one and no call of beyond() is needed.
    int cmdGetCalibrationDataPoti4(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPoti4(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataPoti4(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPoti4(value, address, Host), timeout); }
    // From here on each quantity has four values: maxHold and limit, each for max and min. Reading
    // all four takes four exchanges, so they are not a picture of a single moment.
    int cmdGetCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_analog_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    // The held extreme can be written as well as read. The value replaces it as it stands; it is
    // not compared here with the extreme held so far.
    int cmdSetCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_analog_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_analog_max_limit(address, Host), timeout, {s16(7, value)}); }
    // The limit is not compared with the matching minimum. A caller who moves both should see to
    // it that the maximum stays above the minimum between the two calls too.
    int cmdSetCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_analog_max_limit(value, address, Host), timeout); }
    // The name keeps maxHold for the minimum too: min says which extreme is meant, and maxHold
    // only that it is the held value and not the limit.
    int cmdGetCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_analog_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_analog_min_maxHold(value, address, Host), timeout); }
    // Same position and type as the held value, so a mix-up of limit and maxHold would not show in
    // the result. Only the name of the request tells them apart.
    int cmdGetCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_analog_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_analog_min_limit(value, address, Host), timeout); }
    // The digital supply has four parameters of its own beside those of the analog one. Setting a
    // limit for one leaves the other as it was.
    int cmdGetCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_digital_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_digital_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_digital_max_limit(address, Host), timeout, {s16(7, value)}); }
    // The number goes out as given, with no factor. The unit is that of the sensor, so a caller
    // who holds volts as a float has to convert before the call.
    int cmdSetCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_digital_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_digital_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_digital_min_maxHold(value, address, Host), timeout); }
    // If the answer holds no value at all, the result is ZervAnswerTooShort and not a limit of 0.
    // A 0 in value after success can thus be a real limit.
    int cmdGetCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V3_digital_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V3_digital_min_limit(value, address, Host), timeout); }
    // The request is a temporary that is built before get() is entered and lives until it returns.
    // It may be passed by reference here, but a pointer to it must not be kept.
    int cmdGetCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V5_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V5_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationData3V5_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V5_max_limit(address, Host), timeout, {s16(7, value)}); }
    // Setting a limit does not touch the held extreme, which has its own command. After such a
    // change the extreme may already lie beyond the new limit.
    int cmdSetCalibrationData3V5_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V5_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V5_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    // To start a new observation a caller has to write both held values, this one and the maximum,
    // in two calls. Which numbers to start from is not laid down here.
    int cmdSetCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V5_min_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationData3V5_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationData3V5_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationData3V5_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationData3V5_min_limit(value, address, Host), timeout); }
    // Unlike the temperature thresholds of InstallationCommands, this one has no factor of 0.01:
    // 8550 in the answer reaches the caller as 8550 and not as 85.5.
    int cmdGetCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataDSP_Temp_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataDSP_Temp_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataDSP_Temp_max_limit(address, Host), timeout, {s16(7, value)}); }
    // Takes an int16_t, so a float given by mistake is cut to a whole number by the conversion:
    // 85.5 becomes 85. There is no fits() here to notice a value that is too large.
    int cmdSetCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataDSP_Temp_max_limit(value, address, Host), timeout); }
    // Temperatures below zero need the sign of s16(): the bits 0xFFF6 give -10, not 65526.
    int cmdGetCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataDSP_Temp_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataDSP_Temp_min_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataDSP_Temp_min_limit(address, Host), timeout, {s16(7, value)}); }
    // The conversion to int16_t happens at the call, before this method can test anything. A
    // caller with a wider number should check it with fits<int16_t>() first.
    int cmdSetCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataDSP_Temp_min_limit(value, address, Host), timeout); }
    // Works like the supplies and temperatures above, one signed number at position 7. As
    // elsewhere in this struct, nothing says in which unit it is.
    int cmdGetCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataTX_Power_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataTX_Power_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataTX_Power_max_limit(address, Host), timeout, {s16(7, value)}); }
    // Only the stored limit is written by this request. The maximum of the transmit power that was
    // held so far is a different parameter and needs cmdSetCalibrationDataTX_Power_max_maxHold().
    int cmdSetCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataTX_Power_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataTX_Power_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataTX_Power_min_maxHold(value, address, Host), timeout); }
    // Extreme and limit come from separate calls. For a comparison both results must be
    // successful, or an old number in one variable is compared with a new one in the other.
    int cmdGetCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataTX_Power_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataTX_Power_min_limit(value, address, Host), timeout); }
    // The front end and the processor have separate temperatures, and the getters agree in
    // position, type and missing scale. Only the request decides which one is read.
    int cmdGetCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRFE_Temp_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRFE_Temp_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRFE_Temp_max_limit(address, Host), timeout, {s16(7, value)}); }
    // timeout is given to each call anew. A caller who sets all four values of a quantity should
    // plan for four such waits in the worst case.
    int cmdSetCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRFE_Temp_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRFE_Temp_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRFE_Temp_min_maxHold(value, address, Host), timeout); }
    // The address goes into the request as well as the handle into get(): the handle selects the
    // port, the address the sensor on it. Limits of several sensors need a call for each address.
    int cmdGetCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRFE_Temp_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRFE_Temp_min_limit(value, address, Host), timeout); }
    // Signed like the other supervised values, although a supply voltage may not need it. The type
    // must stay in step with the setter, which takes an int16_t too.
    int cmdGetCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVin_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVin_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataVin_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVin_max_limit(address, Host), timeout, {s16(7, value)}); }
    // A result other than success does not prove that the old limit is still there, since an
    // answer can also get lost after the write. Read it back with
    // cmdGetCalibrationDataVin_max_limit() when it matters.
    int cmdSetCalibrationDataVin_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVin_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVin_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVin_min_maxHold(value, address, Host), timeout); }
    // The four values of Vin are told apart by max or min and by maxHold or limit in the name. All
    // have the same signature, so a wrong choice compiles.
    int cmdGetCalibrationDataVin_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVin_min_limit(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataVin_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVin_min_limit(value, address, Host), timeout); }
    // Follows the pattern of the other quantities. A further one would need the same eight methods
    // and a matching request for each in the two headers included above.
    int cmdGetCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVtune_max_maxHold(address, Host), timeout, {s16(7, value)}); }
    int cmdSetCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVtune_max_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVtune_max_limit(address, Host), timeout, {s16(7, value)}); }
    // Writes this one limit and nothing else; the minimum keeps its old value until
    // cmdSetCalibrationDataVtune_min_limit() is called.
    int cmdSetCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVtune_max_limit(value, address, Host), timeout); }
    int cmdGetCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVtune_min_maxHold(address, Host), timeout, {s16(7, value)}); }
    // As with every setter here, success is reported by set() and the value is not read back. A
    // caller who needs proof compares it through the matching getter.
    int cmdSetCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVtune_min_maxHold(value, address, Host), timeout); }
    int cmdGetCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataVtune_min_limit(address, Host), timeout, {s16(7, value)}); }
    // A negative number is a valid argument and goes out with its sign. Whether such a limit makes
    // sense for this voltage is not tested here.
    int cmdSetCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataVtune_min_limit(value, address, Host), timeout); }
    // clang-format on
};
