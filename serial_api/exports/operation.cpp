#include "export.h"

// clang-format off
int Zerv_StartAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdStartAcquisition, handle, address, timeout); }
int Zerv_StopAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdStopAcquisition, handle, address, timeout); }
int Zerv_StartSelftest(ZervHandle* handle, uint32_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdStartSelftest, handle, result, address, timeout); }
int Zerv_StartBlockageDetection(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdStartBlockageDetection, handle, address, timeout); }
int Zerv_StartRawOutput(ZervHandle* handle, uint8_t flag, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdStartRawOutput, handle, flag, address, timeout); }
int Zerv_EnableTestData(ZervHandle* handle, ZERVTestOutput output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEnableTestData, handle, output, address, timeout); }
int Zerv_getDeviceMode(ZervHandle* handle, ZervDeviceMode* mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDeviceMode, handle, mode, address, timeout); }
int Zerv_setDeviceMode(ZervHandle* handle, ZervDeviceMode mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDeviceMode, handle, mode, address, timeout); }
int Zerv_setCurrentInterfaceOutput(ZervHandle* handle, uint16_t output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCurrentInterfaceOutput, handle, output, address, timeout); }
int Zerv_FrequencyRegulationEnable(ZervHandle* handle, uint16_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdFrequencyRegulationEnable, handle, enable, address, timeout); }
int Zerv_setTestRangeInMicrometer(ZervHandle* handle, uint32_t range, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTestRangeInMicrometer, handle, range, address, timeout); }
int Zerv_enableTargetListOutput(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEnableTargetListOutput, handle, enable, address, timeout); }
int Zerv_getTxAntenna(ZervHandle* handle, uint8_t* antenna, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTxAntenna, handle, antenna, address, timeout); }
int Zerv_setTxAntenna(ZervHandle* handle, uint8_t antenna, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTxAntenna, handle, antenna, address, timeout); }
int Zerv_getModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t* bandwidth, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetModulationBandwith, handle, location, bandwidth, address, timeout); }
int Zerv_setModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t bandwidth, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetModulationBandwith, handle, location, bandwidth, address, timeout); }
int Zerv_setSendRawData(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSendRawData, handle, address, timeout); }
int Zerv_getFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencyChannelOfRampA, handle, location, channel, address, timeout); }
int Zerv_setFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencyChannelOfRampA, handle, location, channel, address, timeout); }
int Zerv_getFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencyChannelOfRampB, handle, location, channel, address, timeout); }
int Zerv_setFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencyChannelOfRampB, handle, location, channel, address, timeout); }
int Zerv_EnableRFE(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEnableRFE, handle, enable, address, timeout); }
int Zerv_setTxPowerAttenuationVoltage(ZervHandle* handle, float voltage, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTxPowerAttenuationVoltage, handle, voltage, address, timeout); }
int Zerv_InitExitSelfTest(ZervHandle* handle, uint8_t selector, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdInitExitSelfTest, handle, selector, address, timeout); }
int Zerv_InitExitDspApp(ZervHandle* handle, uint8_t selector, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdInitExitDspApp, handle, selector, nullptr, address, timeout); }
int Zerv_InitExitDspAppFailType0(ZervHandle* handle, uint8_t selector, failureType0_vx* failure, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdInitExitDspApp, handle, selector, failure, address, timeout); }
int Zerv_SetDefaultTemperatureThreshold(ZervHandle* handle, float* first, float* second, float* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDefaultTemperatureThreshold, handle, first, second, third, address, timeout); }
int Zerv_readDSPTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadDSPTemperature, handle, temperature, raw, address, timeout); }
int Zerv_readNTCTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadNTCTemperature, handle, temperature, raw, address, timeout); }
int Zerv_readMMICTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadMMICTemperature, handle, temperature, raw, address, timeout); }
int Zerv_getSamplingBandwith(ZervHandle* handle, int32_t* bandwidth, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSamplingBandwith, handle, bandwidth, address, timeout); }
int Zerv_getFrequency(ZervHandle* handle, float* frequency, float* value2, float* value3, uint16_t* value4, uint16_t* value5, uint32_t* value6,
                      uint8_t address, uint32_t timeout)
{
    if (!frequency || !value2 || !value3 || !value6) return ZervNullPointer;
    uint32_t thousands = 0;
    int16_t second = 0, third = 0;
    uint8_t sixth = 0;
    const int result = locked(&zerv_api::cmdGetFrequency, handle, &thousands, &second, &third, value4, value5, &sixth, address, timeout);
    *frequency = static_cast<float>(thousands * 1000.0);
    *value2 = second * 0.01f;
    *value3 = third * 0.01f;
    *value6 = sixth;
    return result;
}
int Zerv_getMMICTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetMMICTxPower, handle, power, address, timeout); }
int Zerv_setMMICTxPowerOffset(ZervHandle* handle, uint16_t offset, uint16_t* power, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetMMICTxPowerOffset, handle, offset, power, address, timeout); }
int Zerv_getAnalogOutputs(ZervHandle* handle, int16_t* value1, int16_t* value2, uint16_t* value3, uint16_t* value4, uint16_t* value5, uint16_t* value6,
                          uint16_t* value7, uint16_t* value8, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAnalogOutputs, handle, value1, value2, value3, value4, value5, value6, value7, value8, address, timeout); }
int Zerv_getTxPwrDetRfeTmpAttVoltage(ZervHandle* handle, uint16_t* detectorRaw, float* detector, uint16_t* temperatureRaw, float* temperature,
                                     uint16_t* voltageRaw, float* voltage, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTxPwrDetRfeTmpAttVoltage, handle, detectorRaw, detector, temperatureRaw, temperature, voltageRaw, voltage, address, timeout); }
// clang-format on
