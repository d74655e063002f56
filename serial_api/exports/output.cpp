#include "export.h"

// clang-format off
int Zerv_getOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputEnable, handle, output, enable, address, timeout); }
int Zerv_setOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputEnable, handle, output, enable, address, timeout); }
int Zerv_getOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputRisingDelay, handle, output, delay, address, timeout); }
int Zerv_setOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputRisingDelay, handle, output, delay, address, timeout); }
int Zerv_getOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputFallingDelay, handle, output, delay, address, timeout); }
int Zerv_setOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputFallingDelay, handle, output, delay, address, timeout); }
int Zerv_getOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t* plausibility, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputPlausibility, handle, output, plausibility, address, timeout); }
int Zerv_setOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t plausibility, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputPlausibility, handle, output, plausibility, address, timeout); }
int Zerv_getOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputSetting1, handle, output, setting, address, timeout); }
int Zerv_setOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputSetting1, handle, output, setting, address, timeout); }
int Zerv_getOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputSetting2, handle, output, setting, address, timeout); }
int Zerv_setOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputSetting2, handle, output, setting, address, timeout); }
int Zerv_getOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputAngleMin, handle, output, minimum, address, timeout); }
int Zerv_setOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputAngleMin, handle, output, minimum, address, timeout); }
int Zerv_getOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputAngleMax, handle, output, maximum, address, timeout); }
int Zerv_setOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputAngleMax, handle, output, maximum, address, timeout); }
int Zerv_getOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputRangeMin, handle, output, minimum, address, timeout); }
int Zerv_setOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputRangeMin, handle, output, minimum, address, timeout); }
int Zerv_getOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputRangeMax, handle, output, maximum, address, timeout); }
int Zerv_setOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputRangeMax, handle, output, maximum, address, timeout); }
int Zerv_getOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputSignalMin, handle, output, minimum, address, timeout); }
int Zerv_setOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputSignalMin, handle, output, minimum, address, timeout); }
int Zerv_getOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputSignalMax, handle, output, maximum, address, timeout); }
int Zerv_setOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputSignalMax, handle, output, maximum, address, timeout); }
int Zerv_getOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputVelocityMin, handle, output, minimum, address, timeout); }
int Zerv_setOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputVelocityMin, handle, output, minimum, address, timeout); }
int Zerv_getOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputVelocityMax, handle, output, maximum, address, timeout); }
int Zerv_setOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputVelocityMax, handle, output, maximum, address, timeout); }
int Zerv_getOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type* direction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputDirection, handle, output, direction, address, timeout); }
int Zerv_setOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type direction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputDirection, handle, output, direction, address, timeout); }
int Zerv_getOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputClusteringEnable, handle, output, enable, address, timeout); }
int Zerv_setOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputClusteringEnable, handle, output, enable, address, timeout); }
int Zerv_getOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t* rx, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputClusteringRX, handle, output, rx, address, timeout); }
int Zerv_setOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t rx, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputClusteringRX, handle, output, rx, address, timeout); }
int Zerv_getOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t* ry, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputClusteringRY, handle, output, ry, address, timeout); }
int Zerv_setOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t ry, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputClusteringRY, handle, output, ry, address, timeout); }
int Zerv_getOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t* vx, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputClusteringVX, handle, output, vx, address, timeout); }
int Zerv_setOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t vx, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputClusteringVX, handle, output, vx, address, timeout); }
int Zerv_getOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t* vy, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputClusteringVY, handle, output, vy, address, timeout); }
int Zerv_setOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t vy, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputClusteringVY, handle, output, vy, address, timeout); }
int Zerv_getOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputTrackerEnable, handle, output, enable, address, timeout); }
int Zerv_setOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputTrackerEnable, handle, output, enable, address, timeout); }
int Zerv_getOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter* filter, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputFilter, handle, output, filter, address, timeout); }
int Zerv_setOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter filter, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputFilter, handle, output, filter, address, timeout); }
int Zerv_getOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal* signal, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputSignalFilter, handle, output, signal, address, timeout); }
int Zerv_setOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal signal, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputSignalFilter, handle, output, signal, address, timeout); }
int Zerv_getOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputAlphaFilterVelocity, handle, output, alpha, address, timeout); }
int Zerv_setOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputAlphaFilterVelocity, handle, output, alpha, address, timeout); }
int Zerv_getOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputAlphaFilterRange, handle, output, alpha, address, timeout); }
int Zerv_setOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputAlphaFilterRange, handle, output, alpha, address, timeout); }
int Zerv_getOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputRangeMinExt, handle, output, minimum, address, timeout); }
int Zerv_setOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputRangeMinExt, handle, output, minimum, address, timeout); }
int Zerv_getOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetOutputRangeMaxExt, handle, output, maximum, address, timeout); }
int Zerv_setOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetOutputRangeMaxExt, handle, output, maximum, address, timeout); }
// clang-format on
