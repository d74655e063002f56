/*
 * Passes reads and writes of calibration values on to the zerv_api commands, one export for each
 * command. Getters take pointers for the results and setters take values; locked hands both to the
 * command, with the handle first and address and timeout last. It checks only the handle, so the
 * other arguments reach the command unexamined. The mutex it holds belongs to the port and not to
 * the address, so calls for two sensors on one port run one after the other. Waiting for that
 * mutex comes before the command starts, and timeout does not cover it.
 */
#include "export.h"

// clang-format off
int Zerv_getCalibrationDdsAll_Ram(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ, uint8_t address,
                                  uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAllRam, handle, frequency, phase, amplitudeI, amplitudeQ, address, timeout); }
// Hands over the four values in one command, under one hold of the port. Setting them with the
// single-value functions below takes four calls, and a call from another thread can come between
// any two of them.
int Zerv_setCalibrationDdsAll_Ram(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                  uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAllRam, handle, frequency, phase, amplitudeI, amplitudeQ, address, timeout); }
// Takes the same arguments as the Ram getter. Only the command name in the body tells the two
// apart, so a copied line with the wrong name still compiles.
int Zerv_getCalibrationDdsAll_Eeprom(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ, uint8_t address,
                                     uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAllEeprom, handle, frequency, phase, amplitudeI, amplitudeQ, address, timeout); }
// The parameter widths limit what a caller can pass: an amplitude of 256 arrives as 0, and so does
// a phase of 65536.
int Zerv_setCalibrationDdsAll_Eeprom(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                     uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAllEeprom, handle, frequency, phase, amplitudeI, amplitudeQ, address, timeout); }
// Value and error travel apart: frequency is for the value, and the return value is the command's
// code. For a handle without an open port it is ZervPortClosed, unless the command reports
// ZervNullPointer.
int Zerv_getCalibrationDdsFrequency_Ram(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsFrequencyRam, handle, frequency, address, timeout); }
// Reading a value, changing it and writing it back takes two calls and so two holds of the mutex.
// Threads that do this to the same value need a lock of their own, or one change can overwrite the
// other.
int Zerv_setCalibrationDdsFrequency_Ram(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsFrequencyRam, handle, frequency, address, timeout); }
int Zerv_getCalibrationDdsFrequency_Eeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsFrequencyEeprom, handle, frequency, address, timeout); }
// Runs the Eeprom command alone; nothing here follows it with the Ram one.
int Zerv_setCalibrationDdsFrequency_Eeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsFrequencyEeprom, handle, frequency, address, timeout); }
int Zerv_getCalibrationDdsPhase_Ram(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsPhaseRam, handle, phase, address, timeout); }
// Integers convert silently, so the frequency setter's command would compile in this line too. In
// the getters the compiler objects, because a uint16_t pointer does not convert to a uint32_t
// pointer.
int Zerv_setCalibrationDdsPhase_Ram(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsPhaseRam, handle, phase, address, timeout); }
int Zerv_getCalibrationDdsPhase_Eeprom(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsPhaseEeprom, handle, phase, address, timeout); }
int Zerv_setCalibrationDdsPhase_Eeprom(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsPhaseEeprom, handle, phase, address, timeout); }
int Zerv_getCalibrationDdsAmpI_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAmplitude_I_Ram, handle, amplitude, address, timeout); }
int Zerv_setCalibrationDdsAmpI_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAmplitude_I_Ram, handle, amplitude, address, timeout); }
int Zerv_getCalibrationDdsAmpI_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAmplitude_I_Eeprom, handle, amplitude, address, timeout); }
int Zerv_setCalibrationDdsAmpI_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAmplitude_I_Eeprom, handle, amplitude, address, timeout); }
int Zerv_getCalibrationDdsAmpQ_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAmplitude_Q_Ram, handle, amplitude, address, timeout); }
int Zerv_setCalibrationDdsAmpQ_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAmplitude_Q_Ram, handle, amplitude, address, timeout); }
int Zerv_getCalibrationDdsAmpQ_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDdsAmplitude_Q_Eeprom, handle, amplitude, address, timeout); }
int Zerv_setCalibrationDdsAmpQ_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDdsAmplitude_Q_Eeprom, handle, amplitude, address, timeout); }
// Min and Max, each for Ram and Eeprom, make four getters with identical parameters and four such
// setters. When adding or changing one, compare both words with the command name.
int Zerv_getCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDacAmplificationMinRam, handle, amplification, address, timeout); }
int Zerv_setCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDacAmplificationMinRam, handle, amplification, address, timeout); }
int Zerv_getCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDacAmplificationMinEeprom, handle, amplification, address, timeout); }
int Zerv_setCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDacAmplificationMinEeprom, handle, amplification, address, timeout); }
int Zerv_getCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDacAmplificationMaxRam, handle, amplification, address, timeout); }
// The maximum is set without a look at the minimum: a minimum of 900 and a maximum of 100 would
// both be passed on.
int Zerv_setCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDacAmplificationMaxRam, handle, amplification, address, timeout); }
int Zerv_getCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDacAmplificationMaxEeprom, handle, amplification, address, timeout); }
int Zerv_setCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDacAmplificationMaxEeprom, handle, amplification, address, timeout); }
// The channel needs no special handling, since locked takes any number of arguments after the
// handle. They must stand in the order of the command's own parameters.
int Zerv_getCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPowerstepNumber, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPowerstepNumber, handle, channel, value, address, timeout); }
// The location is a plain uint8_t here, while the setter below takes a ZervSaveLocation. The
// number goes on as given, without a check of its range.
int Zerv_getCalibrationDataTempSensor(ZervHandle* handle, uint8_t location, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataTempSensor, handle, location, first, second, address, timeout); }
// first is signed and second is not. A caller that exchanges them turns -1 into 65535 and 40000
// into -25536.
int Zerv_setCalibrationDataTempSensor(ZervHandle* handle, ZervSaveLocation location, int16_t first, uint16_t second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataTempSensor, handle, location, first, second, address, timeout); }
// Reads one element, chosen by channel and angle. Reading more takes a call for each pair, and
// other calls on the port can change elements in between. The channel is a plain uint8_t, not a
// ZervCalibrationFrequencyChannel.
int Zerv_getCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t* real, int32_t* imaginary, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationMatrix, handle, channel, angle, real, imaginary, address, timeout); }
// Both parts go out in one command, so no other exported call on the port can run between writing
// the one and the other.
int Zerv_setCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t real, int32_t imaginary, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationMatrix, handle, channel, angle, real, imaginary, address, timeout); }
// The four results have the same type, so the compiler does not notice when two of the pointers
// are exchanged.
int Zerv_getCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t* first,
                                               uint16_t* second, uint16_t* third, uint16_t* fourth, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataDetectionHysteresis, handle, channel, location, first, second, third, fourth, address, timeout); }
// No value can be left out. To change just one, a caller reads all four with the getter and passes
// the other three back.
int Zerv_setCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t first,
                                               uint16_t second, uint16_t third, uint16_t fourth, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataDetectionHysteresis, handle, channel, location, first, second, third, fourth, address, timeout); }
// Only third can come back negative; first and second are unsigned.
int Zerv_getCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t* first,
                                           uint16_t* second, int16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPeakSuppression, handle, channel, location, first, second, third, address, timeout); }
// A first or second of -1 arrives as 65535; only third keeps a sign.
int Zerv_setCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t first,
                                           uint16_t second, int16_t third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPeakSuppression, handle, channel, location, first, second, third, address, timeout); }
// No unit or scale is applied here; the caller gets the signed number that the command delivers.
int Zerv_getRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRcsCalibrationRangeReference, handle, channel, location, value, address, timeout); }
int Zerv_setRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value,
                                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRcsCalibrationRangeReference, handle, channel, location, value, address, timeout); }
// Has exactly the parameters of the range reference getter, so a mix-up of the two shows only in
// the values and not when compiling.
int Zerv_getRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                       uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRcsCalibrationRcsReference, handle, channel, location, value, address, timeout); }
int Zerv_setRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value, uint8_t address,
                                       uint32_t timeout)
{ return locked(&zerv_api::cmdSetRcsCalibrationRcsReference, handle, channel, location, value, address, timeout); }
// index picks one value and is not checked against a bound here, so a loop over it has to know its
// own end.
int Zerv_getRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t index,
                                                   int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRcsCalibrationAmplitudeTransmitReceive, handle, channel, location, index, value, address, timeout); }
// index and value are neighbouring 16-bit integers. Exchanged, an index of 5 and a value of -1
// become index 65535 and value 5 without a compile error.
int Zerv_setRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t index,
                                                   int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRcsCalibrationAmplitudeTransmitReceive, handle, channel, location, index, value, address, timeout); }
// From here to the end the functions have no channel, and the location follows the handle
// directly.
int Zerv_getCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress* mac, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationMacAddress, handle, location, mac, address, timeout); }
// The address goes on as one argument, and nothing here looks at its bytes.
int Zerv_setCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress mac, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationMacAddress, handle, location, mac, address, timeout); }
int Zerv_getCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t* code, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationADF5901TxPowerCalRefCode, handle, location, code, address, timeout); }
int Zerv_setCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t code, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationADF5901TxPowerCalRefCode, handle, location, code, address, timeout); }
int Zerv_getTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTxPowerRegulationEnable, handle, location, enable, address, timeout); }
// enable is a number and not a bool: a 2 is passed on as 2, not reduced to 1.
int Zerv_setTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTxPowerRegulationEnable, handle, location, enable, address, timeout); }
// The three pointers have three different types, so exchanging two of them does not compile.
int Zerv_getTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float* first, uint16_t* second, uint8_t* third, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdGetTxPowerRegulationValues, handle, location, first, second, third, address, timeout); }
// Here an exchange does compile, since numbers convert: 1.5 passed as second is cut to 1, and 300
// passed as third becomes 44.
int Zerv_setTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float first, uint16_t second, uint8_t third, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdSetTxPowerRegulationValues, handle, location, first, second, third, address, timeout); }
