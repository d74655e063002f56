// Runs, measurements and modes of the sensor, and the settings of the chips on its boards.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

#include <cmath>

class zerv_commands_Sd2_D1
{
public:
    // clang-format off
    static Frame cmdStartAcquisition(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x00, 0x00}); }
    static Frame cmdStopAcquisition(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x00, 0x01}); }
    static Frame cmdStartSelftest(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x00, 0x02}); }
    static Frame cmdStartBlockageDetection(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x00, 0x03}); }
    static Frame cmdGetMMICTxPower(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x00}); }
    static Frame cmdSetMMICPowerOffset(uint16_t offset, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x01}, offset); }
    static Frame cmdSetCalibratePotis(uint8_t first, uint8_t second, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x02}, first, second); }
    static Frame cmdSetCalibrateEP(uint8_t first, uint16_t second, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x03}, first, second); }
    static Frame cmdCalibEP(uint8_t first, uint16_t second, uint8_t to, uint8_t from) { return cmdSetCalibrateEP(first, second, to, from); }
    static Frame cmdReadAmplitudePhase(uint8_t first, uint16_t second, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0x01, 0x04}, first, second); }
    static Frame cmdValidate(uint8_t first, uint16_t second, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x06}, first, second); }
    static Frame cmdGetAnalogOutputs(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x08}); }
    static Frame cmdReadDSPTemperature(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x09}); }
    static Frame cmdCalibrateChargePumpCurrent(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x13}); }
    static Frame cmdMeasureBias(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x14}); }
    static Frame cmdCalibrateTxPowerStep(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x17}, value); }
    static Frame cmdCalibTempSensorOffset(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2A}, value); }
    static Frame cmdCalibEOLEnvelope(uint8_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2B}, value); }
    static Frame cmdGetCalibTarget(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2C}); }
    static Frame cmdCalibUSEREnvelope(uint8_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2D}, value); }
    static Frame cmdSetEnvelope(uint8_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2E}, value); }
    static Frame cmdCalibVcoCharacteristic(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x2F}); }
    static Frame cmdGetVcoCharacteristicArrayElement(uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x30}, index); }
    static Frame cmdCalibAngleLookupTableArrayElement(uint16_t index, float angle, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0x01, 0x31}, index, uint16_t(rounded(angle, 100))); }
    static Frame cmdSetDefaultTemperatureThreshold(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x33}); }
    static Frame cmdReadNTCTemperature(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x34}); }
    static Frame cmdEnableTestData(uint8_t testOutput, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x35}, testOutput); }
    static Frame cmdSetDeviceMode(ZervDeviceMode mode, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x36}, uint16_t(mode)); }
    static Frame cmdGetDeviceMode(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0x01, 0x37}); }
    static Frame cmdPLLADF4158initalize(uint32_t frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xE0, 0x00}, frequency); }
    static Frame cmdsetPLLAinitializeWithTxAntenna(uint32_t frequency, uint8_t antenna, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xE0, 0x09}, frequency, antenna); }
    static Frame cmdStartRawOutput(uint8_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xE1, 0x01}, value); }
    static Frame cmdEnableRFE(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xE9, 0x00}, enable); }
    static Frame cmdInitAD9837(uint32_t frequency, uint16_t phase, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xEB, 0x08}, frequency, phase); }
    static Frame cmdSetAD9837Frequency(uint8_t selector, uint32_t frequency, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xEB, 0x09}, selector, frequency); }
    static Frame cmdSetAD9837Phase(uint8_t selector, uint16_t phase, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xEB, 0x0A}, selector, phase); }
    static Frame cmdEnableAD9837(uint8_t first, uint8_t second, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xEB, 0x0B}, first, second); }
    static Frame cmdSetAD5162(uint8_t first, uint8_t second, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xEB, 0x0E}, first, second); }
    static Frame cmdSetTQL58PowerStep(uint8_t step, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xEB, 0x12}, step); }
    static Frame cmdSetCurrentInterfaceOutput(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xEB, 0x16}, value); }
    static Frame cmdCalibratePeakSuppression(uint8_t a, uint8_t b, const uint16_t* first, const uint16_t* second, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xEB, 0x17, 0x00}, a, b, *first, *second); }
    static Frame cmdGetTxAntenna(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x22}); }
    static Frame cmdSetTxAntenna(uint8_t antenna, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x23}, antenna); }
    static Frame cmdEnableTargetListOutput(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x24}, enable); }
    static Frame cmdGetModulationBandwith(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x25}, location); }
    static Frame cmdSetModulationBandwith(ZervSaveLocation location, uint8_t bandwidth, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x26}, location, bandwidth); }
    static Frame cmdSetSendRawData(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x27}); }
    static Frame cmdGetFrequencyChannelFromRampA(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x28}, location); }
    static Frame cmdSetFrequencyChannelFromRampA(ZervSaveLocation location, uint8_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x29}, location, channel); }
    static Frame cmdGetFrequencyChannelFromRampB(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x30}, location); }
    static Frame cmdSetFrequencyChannelFromRampB(ZervSaveLocation location, uint8_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x31}, location, channel); }
    static Frame cmdGetSamplingBandwith(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x32}); }
    static Frame cmdSetTestRangeInMicrometer(uint32_t range, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x35}, range); }
    static Frame cmdSetFactorAndOffset(ZervSaveLocation location, float factor, float offset, uint16_t first, uint16_t second, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x36}, location, rounded(factor, 1e8f), rounded(offset, 1e8f), first, second); }
    static Frame cmdGetFactorAndOffset(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x37}, location); }
    static Frame cmdGetAngleCalibrationMatrixSize(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x38}); }
    static Frame cmdGetAngleCalibrationMatrix(Zerv_MimoCalibMatrix_t layout, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x39}, layout); }
    static Frame cmdMimoCalStartCalibration(int16_t first, int16_t second, uint16_t third, uint32_t fourth, int16_t fifth, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x3A}, first, second, third, fourth, fifth); }
    static Frame cmdMimoMeasureAmplitudeNoisePhase(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x3B}, value); }
    static Frame cmdMimoMeasurePhase(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x3C}, value); }
    static Frame cmdMimoGetAngleCalibrationPhaseMatrixSize(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x3D}); }
    static Frame cmdMimoGetAngleCalibrationPhaseMatrix(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x3E}); }
    static Frame cmdMimoCalcCalibMatrix(uint8_t mode, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x3F}, mode); }
    static Frame cmdRia3659SetIO(uint16_t line, uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x40}, line, value); }
    static Frame cmdRia3659GetIO(uint16_t line, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x41}, line); }
    static Frame cmdRia3659SendSpi(uint16_t device, uint16_t bits, uint32_t data, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x42}, device, bits, data); }
    static Frame cmdSetTxPowerAttenuationVoltage(float voltage, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x43}, voltage); }
    static Frame cmdGetTxPwrDetRfeTmpAttVoltage(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x44}); }
    static Frame cmdsetVoltageRegulatorSyncFrequency(uint16_t frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x45}, frequency); }
    static Frame cmdRiaGetSpiRegister(uint16_t device, uint16_t registerNumber, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x46}, device, registerNumber); }
    static Frame cmdADF5901InitRecalibrate(uint8_t mode, float frequency, uint8_t reference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x47}, mode, frequency, reference); }
    static Frame cmdADF5901EnableTx(uint8_t transmitter, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x48}, transmitter); }
    static Frame cmdADF5904Init(uint8_t mixer, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x49}, mixer); }
    static Frame cmdADF5904EnDisChannel(uint8_t mixer, uint8_t channel, uint16_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x4A}, mixer, channel, low(enable)); }
    static Frame cmdInitExitDspApp(uint8_t mode, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x4B}, mode); }
    static Frame cmdInitExitSelfTest(uint8_t mode, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x4C}, mode); }
    static Frame cmdADF5901SetPowerStep(uint8_t step, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x8B}, step); }
    static Frame cmdCalibTemperatureModulationBandFrequency(float first, float second, float third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x8C}, first, second, third); }
    static Frame cmdGetFrequency(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x8D}); }
    static Frame cmdReadVTuneFine(float voltage, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x8E}, uint16_t(whole(voltage * 1000))); }
    static Frame cmdReadVTuneCoarse(float voltage, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x8F}, uint16_t(whole(voltage * 1000))); }
    static Frame cmdReadMMICTemperature(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x90}); }
    static Frame cmdFrequencyRegulationEnable(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x91}, enable); }
    static Frame cmdGetAK5804HPFaGain(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0A}, location, channel); }
    static Frame cmdSetAK5804HPFaGain(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0B}, location, channel, value); }
    static Frame cmdGetAK5804HPFbGain(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0C}, location, channel); }
    static Frame cmdSetAK5804HPFbGain(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0D}, location, channel, value); }
    static Frame cmdGetAK5804HPFaCutoffFrequency(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0E}, location, channel); }
    static Frame cmdSetAK5804HPFaCutoffFrequency(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x0F}, location, channel, value); }
    static Frame cmdGetAK5804HPFbCutoffFrequency(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x10}, location, channel); }
    static Frame cmdSetAK5804HPFbCutoffFrequency(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x11}, location, channel, value); }
    static Frame cmdGetAK5804HPFaBypass(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x12}, location, channel); }
    static Frame cmdSetAK5804HPFaBypass(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x13}, location, channel, value); }
    static Frame cmdGetAK5804HPFbBypass(ZervSaveLocation location, ak5804_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x14}, location, channel); }
    static Frame cmdSetAK5804HPFbBypass(ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x15}, location, channel, value); }
    static Frame cmdGetAK5804DelayCount(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x16}, location); }
    static Frame cmdSetAK5804DelayCount(ZervSaveLocation location, uint16_t count, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x17}, location, count); }
    static Frame cmdSetAK5804StandbyMode(ak5804_Standby_t mode, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x18}, mode); }
    static Frame cmdGetAK5804Decimation(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x20}); }
    static Frame cmdSetAK5804Decimation(ak5804_Decimation_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x21}, value); }
    static Frame cmdSetAFE5818VCAPowerMode(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t value, uint8_t to,
                                           uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x4D}, location, device, value); }
    static Frame cmdGetAFE5818VCAPowerMode(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x4E}, location, device); }
    static Frame cmdSetAFE5818VcaLowNF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x4F}, location, device, value); }
    static Frame cmdGetAFE5818VcaLowNF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x50}, location, device); }
    static Frame cmdSetAFE5818VcaPowerDown(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t value, uint8_t to,
                                           uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x51}, location, device, value); }
    static Frame cmdGetAFE5818VcaPowerDown(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x52}, location, device); }
    static Frame cmdSetAFE5818VcaLnaGain(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x53}, location, device, value); }
    static Frame cmdGetAFE5818VcaLnaGain(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x54}, location, device); }
    static Frame cmdSetAFE5818VcaLnaHPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x55}, location, device, value); }
    static Frame cmdGetAFE5818VcaLnaHPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x56}, location, device); }
    static Frame cmdSetAFE5818VcaLnaHPF3xRed(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_3x_Red_t value,
                                             uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x57}, location, device, value); }
    static Frame cmdGetAFE5818VcaLnaHPF3xRed(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x58}, location, device); }
    static Frame cmdSetAFE5818VcaLnaClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x59}, location, device, value); }
    static Frame cmdGetAFE5818VcaLnaClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5A}, location, device); }
    static Frame cmdSetAFE5818VcaVcatAttenuation(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_VCAT_Attenuation_t value,
                                                 uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5B}, location, device, value); }
    static Frame cmdGetAFE5818VcaVcatAttenuation(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5C}, location, device); }
    static Frame cmdSetAFE5818VcaPgaGain(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5D}, location, device, value); }
    static Frame cmdGetAFE5818VcaPgaGain(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5E}, location, device); }
    static Frame cmdSetAFE5818VcaPgaHPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x5F}, location, device, value); }
    static Frame cmdGetAFE5818VcaPgaHPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x60}, location, device); }
    static Frame cmdSetAFE5818VcaPgaV2IClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_V2I_Clamp_t value,
                                             uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x61}, location, device, value); }
    static Frame cmdGetAFE5818VcaPgaV2IClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x62}, location, device); }
    static Frame cmdSetAFE5818VcaPgaClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t value, uint8_t to,
                                          uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x63}, location, device, value); }
    static Frame cmdGetAFE5818VcaPgaClamp(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x64}, location, device); }
    static Frame cmdSetAFE5818VcaLPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x65}, location, device, value); }
    static Frame cmdGetAFE5818VcaLPF(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x66}, location, device); }
    static Frame cmdSetAFE5818AdcTestPattern(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_ADC_TestPattern_t value, uint8_t to,
                                             uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x67}, location, device, value); }
    static Frame cmdGetAFE5818AdcTestPattern(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x68}, location, device); }
    static Frame cmdSetAFE5818VcaInit(ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x69}, location, device); }
    static Frame cmdGetAFE5818SpiRegister(Zerv_afe5818_DeviceNo_t device, uint8_t registerNumber, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x6A}, device, registerNumber); }
    static Frame cmdSetCAL60A2T4RTiaGain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x70}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RTiaGain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x71}, location, channel); }
    static Frame cmdSetCAL60A2T4RVga1Gain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA1_Gain_t value, uint8_t to,
                                          uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x72}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RVga1Gain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x73}, location, channel); }
    static Frame cmdSetCAL60A2T4RVga2Gain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA2_Gain_t value, uint8_t to,
                                          uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x74}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RVga2Gain(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x75}, location, channel); }
    static Frame cmdSetCAL60A2T4RHpf1(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x76}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RHpf1(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x77}, location, channel); }
    static Frame cmdSetCAL60A2T4RHpf2(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x78}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RHpf2(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x79}, location, channel); }
    static Frame cmdSetCAL60A2T4RRxOutPut(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_RX_Output_t value, uint8_t to,
                                          uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7A}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RRxOutPut(ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7B}, location, channel); }
    static Frame cmdSetCAL60A2T4RTxPower(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t power, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7C}, location, channel, power); }
    static Frame cmdGetCAL60A2T4RTxPower(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7D}, location, channel); }
    static Frame cmdSetCAL60A2T4RTxPllLoopBandFilter(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7E}, location, value); }
    static Frame cmdGetCAL60A2T4RTxPllLoopBandFilter(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x7F}, location); }
    static Frame cmdSetCAL60A2T4RTxModulationMode(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, uint16_t value, uint8_t to,
                                                  uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x80}, location, mode, value); }
    static Frame cmdGetCAL60A2T4RTxModulationMode(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x81}, location); }
    static Frame cmdSetCAL60A2T4RSensorInit(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x82}, location); }
    static Frame cmdSetCAL60A2T4RTxModulationStart(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x83}); }
    static Frame cmdSetCAL60A2T4RTxModulationStop(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x84}); }
    static Frame cmdSetCAL60A2T4RRegisterWrite(uint8_t registerNumber, uint8_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x85}, registerNumber, value); }
    static Frame cmdSetCAL60A2T4RRegisterRead(uint8_t registerNumber, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x86}, registerNumber); }
    static Frame cmdGetCAL60A2T4RTxPowerDetector(Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x87}, channel); }
    static Frame cmdGetCAL60A2T4RTemperature(uint8_t to, uint8_t from) { return request(to, from, {0xD1, 0xED, 0x88}); }
    static Frame cmdSetCAL60A2T4RTxEnable(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, Zerv_cal60a2t4r_Tx_Enable_t value, uint8_t to,
                                          uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x89}, location, channel, value); }
    static Frame cmdGetCAL60A2T4RTxEnable(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x8A}, location, channel); }
    static Frame cmdSetCALxxA2T4RTxModulationMode(ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD1, 0xED, 0x8B}, location, mode, value); }
    // clang-format on

private:
    // value * factor with halves away from zero. Product and half are added in one step, with no rounding between them.
    static int32_t rounded(float value, float factor)
    {
        return g_orvanta_roundFloat64ToSint32(std::trunc(std::fma(value, factor, value < 0 ? -0.5f : 0.5f)));
    }
};
