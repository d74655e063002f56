// The receiver chips AK5804 and AFE5818.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

struct ReceiverCommands
{
    // clang-format off
    int cmdSetAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t value, uint8_t address,
                             uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFaGain(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t* value, uint8_t address,
                             uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFaGain(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t value, uint8_t address,
                             uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFbGain(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t* value, uint8_t address,
                             uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFbGain(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address,
                               uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFaCutoffFrequency(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address,
                               uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFaCutoffFrequency(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address,
                               uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFbCutoffFrequency(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address,
                               uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFbCutoffFrequency(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address,
                               uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFaBypass(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address,
                               uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFaBypass(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address,
                               uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804HPFbBypass(location, channel, value, address, Host), timeout); }
    int cmdGetAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address,
                               uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804HPFbBypass(location, channel, address, Host), timeout, {u8(9, value)}); }
    int cmdSetAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t count, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804DelayCount(location, count, address, Host), timeout); }
    int cmdGetAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t* count, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804DelayCount(location, address, Host), timeout, {u16(9, count)}); }
    int cmdSetAK5804StandbyMode(ZervHandle* handle, ak5804_Standby_t mode, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804StandbyMode(mode, address, Host), timeout); }
    int cmdSetAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAK5804Decimation(value, address, Host), timeout); }
    int cmdGetAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAK5804Decimation(address, Host), timeout, {u8(9, value)}); }
    int cmdSetAFE5818VCAPowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t value,
                                  uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VCAPowerMode(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VCAPowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t* value,
                                  uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VCAPowerMode(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t value, uint8_t address,
                              uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLowNF(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t* value, uint8_t address,
                              uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLowNF(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t value,
                                  uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaPowerDown(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t* value,
                                  uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaPowerDown(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t value,
                                uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLnaGain(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t* value,
                                uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLnaGain(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t value,
                               uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLnaHPF(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t* value,
                               uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLnaHPF(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_3x_Red_t value,
                                    uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLnaHPF3xRed(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_3x_Red_t* value,
                                    uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLnaHPF3xRed(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t value,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLnaClamp(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLnaClamp(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                        Zerv_afe5818_VCA_VCAT_Attenuation_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaVcatAttenuation(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                        Zerv_afe5818_VCA_VCAT_Attenuation_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaVcatAttenuation(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t value,
                                uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaPgaGain(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t* value,
                                uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaPgaGain(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t value,
                               uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaPgaHPF(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t* value,
                               uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaPgaHPF(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_V2I_Clamp_t value,
                                    uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaPgaV2IClamp(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_V2I_Clamp_t* value,
                                    uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaPgaV2IClamp(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t value,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaPgaClamp(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaPgaClamp(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t value, uint8_t address,
                            uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaLPF(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t* value, uint8_t address,
                            uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818VcaLPF(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_ADC_TestPattern_t value,
                                    uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818AdcTestPattern(location, device, value, address, Host), timeout); }
    int cmdGetAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_ADC_TestPattern_t* value,
                                    uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818AdcTestPattern(location, device, address, Host), timeout, {u8(7, value)}); }
    int cmdSetAFE5818VcaInit(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAFE5818VcaInit(location, device, address, Host), timeout); }
    int cmdGetAFE5818SpiRegister(ZervHandle* handle, Zerv_afe5818_DeviceNo_t device, uint8_t registerNumber, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAFE5818SpiRegister(device, registerNumber, address, Host), timeout, {u16(7, value)}); }
    // clang-format on
};
