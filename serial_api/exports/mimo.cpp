#include "export.h"

// clang-format off
int Zerv_getAngleCalibrationMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAngleCalibrationMatrixSize, handle, first, second, third, address, timeout); }
int Zerv_getAngleCalibrationMatrix(ZervHandle* handle, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns,
                                   Zerv_MimoCalibMatrix_t layout, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAngleCalibrationMatrix, handle, matrix, capacity, rows, columns, layout, address, timeout); }
int Zerv_mimoCal_startCalibration(ZervHandle* handle, int16_t first, int16_t second, uint16_t third, uint32_t fourth, int16_t fifth, uint8_t address,
                                  uint32_t timeout)
{ return locked(&zerv_api::cmdMimoCalStartCalibration, handle, first, second, third, fourth, fifth, address, timeout); }
int Zerv_mimoCal_measureAmplitudeNoisePhase(ZervHandle* handle, uint16_t* value, uint16_t* count, Zerv_AmpNoisePhase* results, uint16_t capacity,
                                            uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdMimoMeasureAmplitudeNoisePhase, handle, value, count, results, capacity, address, timeout); }
int Zerv_mimoCal_measurePhase(ZervHandle* handle, int16_t value, uint16_t* phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdMimoMeasurePhase, handle, value, phase, address, timeout); }
int Zerv_mimoCal_getAngleCalibrationPhaseMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdMimoGetAngleCalibrationPhaseMatrixSize, handle, first, second, third, address, timeout); }
int Zerv_mimoCal_getAngleCalibrationPhaseMatrix(ZervHandle* handle, float* phases, uint32_t capacity, uint16_t* rows, uint16_t* columns, uint8_t address,
                                                uint32_t timeout)
{ return locked(&zerv_api::cmdMimoGetAngleCalibrationPhaseMatrix, handle, phases, capacity, rows, columns, address, timeout); }
int Zerv_mimoCal_calcCalibMatrix(ZervHandle* handle, uint8_t mode, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns, uint8_t address,
                                 uint32_t timeout)
{ return locked(&zerv_api::cmdMimoCalcCalibMatrix, handle, mode, matrix, capacity, rows, columns, address, timeout); }
