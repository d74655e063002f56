#include "export.h"

// clang-format off
int Zerv_setAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFaGain, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t* value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFaGain, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFbGain, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t* value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFbGain, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFaCutoff, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFaCutoff, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFbCutoff, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFbCutoff, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFaBypass, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFaBypass, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804HPFbBypass, handle, location, channel, value, address, timeout); }
int Zerv_getAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804HPFbBypass, handle, location, channel, value, address, timeout); }
int Zerv_setAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804DelayCount, handle, location, count, address, timeout); }
int Zerv_getAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t* count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804DelayCount, handle, location, count, address, timeout); }
int Zerv_setAK5804StandbyMode(ZervHandle* handle, ak5804_Standby_t mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804StandbyMode, handle, mode, address, timeout); }
int Zerv_setAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAK5804Decimation, handle, value, address, timeout); }
int Zerv_getAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAK5804Decimation, handle, value, address, timeout); }
int Zerv_setAFE5818PowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t value,
                             uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VCAPowerMode, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818PowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t* value,
                             uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VCAPowerMode, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t value, uint8_t address,
                            uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLowNF, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t* value, uint8_t address,
                            uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLowNF, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t value,
                                uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaPowerDown, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t* value,
                                uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaPowerDown, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLnaGain, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t* value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLnaGain, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t value, uint8_t address,
                             uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLnaHPF, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t* value,
                             uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLnaHPF, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_3x_Red_t value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLnaHPF3xRed, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_3x_Red_t* value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLnaHPF3xRed, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t value, uint8_t address,
                               uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLnaClamp, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLnaClamp, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                      Zerv_afe5818_VCA_VCAT_Attenuation_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaVcatAttenuation, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                      Zerv_afe5818_VCA_VCAT_Attenuation_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaVcatAttenuation, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaPgaGain, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t* value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaPgaGain, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t value, uint8_t address,
                             uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaPgaHPF, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t* value,
                             uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaPgaHPF, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_V2I_Clamp_t value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaPgaV2IClamp, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_V2I_Clamp_t* value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaPgaV2IClamp, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaPgaClamp, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaPgaClamp, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t value, uint8_t address,
                          uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaLPF, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t* value, uint8_t address,
                          uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818VcaLPF, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_ADC_TestPattern_t value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818AdcTestPattern, handle, location, device, value, address, timeout); }
int Zerv_getAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_ADC_TestPattern_t* value,
                                  uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818AdcTestPattern, handle, location, device, value, address, timeout); }
int Zerv_setAFE5818VcaInit(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAFE5818VcaInit, handle, location, device, address, timeout); }
int Zerv_getAFE5818SpiRegister(ZervHandle* handle, Zerv_afe5818_DeviceNo_t device, uint8_t registerNumber, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetAFE5818SpiRegister, handle, device, registerNumber, value, address, timeout); }
