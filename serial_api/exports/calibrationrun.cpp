/*
 * Runs calibration and measuring commands and brings back what they deliver, each export through
 * locked. The port's mutex is held until the command returns, so other exported calls on that port
 * wait for the whole run, whatever address they use. A handle without an open port still reaches
 * the command, though without a lock, and the caller then gets ZervPortClosed, or ZervNullPointer
 * if the command reports that. Functions without a result pointer answer only through the return
 * value.
 */
#include "export.h"

// clang-format off
int Zerv_calibEP(ZervHandle* handle, uint8_t first, uint16_t second, ZervCalibEP* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibEP, handle, first, second, result, address, timeout); }
// Takes the same two inputs as Zerv_calibEP but gives no data back, only the code.
int Zerv_setCalibrateEP(ZervHandle* handle, uint8_t first, uint16_t second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrateEP, handle, first, second, address, timeout); }
int Zerv_readAmplitudePhase(ZervHandle* handle, uint8_t first, uint16_t second, ZervReadAmpPhase* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadAmplitudePhase, handle, first, second, result, address, timeout); }
// The inputs have the types of those of Zerv_calibEP and Zerv_readAmplitudePhase. The type of the
// result pointer is what keeps the compiler from accepting one of their commands here.
int Zerv_Validate(ZervHandle* handle, uint8_t first, uint16_t second, ZervValidate* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdValidate, handle, first, second, result, address, timeout); }
int Zerv_setCalibratePotis(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibratePotis, handle, first, second, address, timeout); }
int Zerv_CalibrateChargePumpCurrent(ZervHandle* handle, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibrateChargePumpCurrent, handle, first, second, address, timeout); }
int Zerv_MeasureBias(ZervHandle* handle, ZervMeasureBias* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdMeasureBias, handle, result, address, timeout); }
int Zerv_CalibrateTxPowerStep(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibrateTxPowerStep, handle, value, address, timeout); }
// first and second have the types that Zerv_setCalibrationDataTempSensor takes. Nothing here
// passes them on to it; that is a separate call.
int Zerv_calibTempSensorOffset(ZervHandle* handle, uint16_t value, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibTempSensorOffset, handle, value, first, second, address, timeout); }
int Zerv_calibEOLEnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibEOLEnvelope, handle, value, result, address, timeout); }
// Both results have one type, so exchanged pointers compile and swap the two targets.
int Zerv_getCalibTarget(ZervHandle* handle, ZervCalibTarget* first, ZervCalibTarget* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibTarget, handle, first, second, address, timeout); }
// Has the same parameters as Zerv_calibEOLEnvelope; the command name alone separates the two.
int Zerv_calibUSEREnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibUSEREnvelope, handle, value, result, address, timeout); }
int Zerv_setEnvelope(ZervHandle* handle, uint8_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetEnvelope, handle, value, address, timeout); }
int Zerv_calibVcoCharacteristic(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibVcoCharacteristic, handle, result, address, timeout); }
// Reads one element for each call, so other calls on the port can run between two elements.
int Zerv_getVcoCharacteristicArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetVcoCharacteristicArrayElement, handle, index, first, second, address, timeout); }
int Zerv_calibAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float angle, float* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibAngleLookupTableArrayElement, handle, index, angle, result, address, timeout); }
// The results have the types of the values that Zerv_setCalibrationDataPeakSuppression takes, with
// only third signed. That setter also wants a save location, which is not asked for here.
int Zerv_calibratePeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t a, uint8_t b, uint16_t* first, uint16_t* second,
                                  int16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibratePeakSuppression, handle, channel, a, b, first, second, third, address, timeout); }
int Zerv_setFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float factor, float offset, uint16_t first, uint16_t second, uint8_t address,
                            uint32_t timeout)
{ return locked(&zerv_api::cmdSetFactorAndOffset, handle, location, factor, offset, first, second, address, timeout); }
int Zerv_getFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float* factor, float* offset, uint16_t* first, uint16_t* second, uint8_t address,
                            uint32_t timeout)
{ return locked(&zerv_api::cmdGetFactorAndOffset, handle, location, factor, offset, first, second, address, timeout); }
// The names differ here: the command is cmdReadVTuneFine, and cmdReadVTuneCoarse for the function
// below.
int Zerv_measureFrequencySlopeVTuneFine(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth, uint8_t address,
                                        uint32_t timeout)
{ return locked(&zerv_api::cmdReadVTuneFine, handle, voltage, first, second, third, fourth, address, timeout); }
int Zerv_measureFrequencySlopeVTuneCoarse(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth, uint8_t address,
                                          uint32_t timeout)
{ return locked(&zerv_api::cmdReadVTuneCoarse, handle, voltage, first, second, third, fourth, address, timeout); }
// A bare pointer does not tell the length of params, so capacity travels beside it. As a uint8_t
// it ends at 255, and 256 would arrive as 0. count is a pointer, so a number can come back apart
// from the error code.
int Zerv_calibTemperatureModulationBandFrequency(ZervHandle* handle, float first, float second, float third, uint8_t* count,
                                                 ZervTemperatureBandModulationParams_t* params, uint8_t capacity, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdCalibTemperatureModulationBandFrequency, handle, first, second, third, count, params, capacity, address, timeout); }
