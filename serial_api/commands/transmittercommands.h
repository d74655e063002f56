// The transceiver CAL60A2T4R, and the synthesizer, transmitter, receiver and converter chips of other sensors.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

struct TransmitterCommands
{
    // clang-format off
    int cmdSetCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t value,
                                uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTiaGain(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t* value,
                                uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTiaGain(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA1_Gain_t value,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RVga1Gain(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA1_Gain_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RVga1Gain(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA2_Gain_t value,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RVga2Gain(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA2_Gain_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RVga2Gain(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t value,
                             uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RHpf1(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t* value,
                             uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RHpf1(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t value,
                             uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RHpf2(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t* value,
                             uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RHpf2(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_RX_Output_t value,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RRxOutPut(location, channel, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_RX_Output_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RRxOutPut(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t power, uint8_t address,
                                uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxPower(location, channel, power, address, Host), timeout); }
    int cmdGetCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t* power, uint8_t address,
                                uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTxPower(location, channel, address, Host), timeout, {u8(7, power)}); }
    int cmdSetCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, Zerv_cal60a2t4r_Tx_Enable_t state,
                                 uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxEnable(location, channel, state, address, Host), timeout); }
    int cmdGetCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, Zerv_cal60a2t4r_Tx_Enable_t* value,
                                 uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTxEnable(location, channel, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t filter, uint8_t address,
                                            uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxPllLoopBandFilter(location, filter, address, Host), timeout); }
    int cmdGetCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t* value, uint8_t address,
                                            uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTxPllLoopBandFilter(location, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, uint16_t value,
                                         uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxModulationMode(location, mode, value, address, Host), timeout); }
    int cmdGetCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t* value, uint8_t address,
                                         uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTxModulationMode(location, address, Host), timeout, {u8(7, value)}); }
    int cmdSetCALxxA2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, int32_t kilohertz,
                                         uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCALxxA2T4RTxModulationMode(location, mode, kilohertz, address, Host), timeout); }
    int cmdSetCAL60A2T4RSensorInit(ZervHandle* handle, ZervSaveLocation location, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RSensorInit(location, address, Host), timeout); }
    int cmdSetCAL60A2T4RTxModulationStart(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxModulationStart(address, Host), timeout); }
    int cmdSetCAL60A2T4RTxModulationStop(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RTxModulationStop(address, Host), timeout); }
    int cmdSetCAL60A2T4RRegisterWrite(ZervHandle* handle, uint8_t registerNumber, uint8_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RRegisterWrite(registerNumber, value, address, Host), timeout); }
    int cmdSetCAL60A2T4RRegisterRead(ZervHandle* handle, uint8_t registerNumber, uint8_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdSetCAL60A2T4RRegisterRead(registerNumber, address, Host), timeout, {u8(7, value)}); }
    int cmdGetCAL60A2T4RTxPowerDetector(ZervHandle* handle, Zerv_cal60a2t4r_Tx_Channel_t channel, float* level, uint8_t address, uint32_t timeout)
    {
        if (!level) return ZervNullPointer;
        int16_t hundredths;
        const int result = get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTxPowerDetector(channel, address, Host), timeout, {s16(7, &hundredths)});
        if (result == ZervSuccess) *level = static_cast<float>(hundredths) / 100;
        return result;
    }
    int cmdGetCAL60A2T4RTemperature(ZervHandle* handle, int16_t* temperature, uint8_t address, uint32_t timeout)
    {
        if (!temperature) return ZervNullPointer;
        int8_t highByte;
        uint8_t lowByte;
        const int result = get(handle, zerv_commands_Sd2_D1::cmdGetCAL60A2T4RTemperature(address, Host), timeout, {s8(7, &highByte), u8(8, &lowByte)});
        if (result == ZervSuccess) *temperature = static_cast<int16_t>(highByte * 256 + lowByte);
        return result;
    }
    int cmdSetPLLADF4158initalize(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdPLLADF4158initalize(frequency, address, Host), timeout); }
    int cmdsetPLLAinitializeWithTxAntenna(ZervHandle* handle, uint32_t frequency, uint8_t antenna, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdsetPLLAinitializeWithTxAntenna(frequency, antenna, address, Host), timeout); }
    int cmdADF5901InitRecalibrate(ZervHandle* handle, uint8_t mode, float frequency, uint8_t reference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdADF5901InitRecalibrate(mode, frequency, reference, address, Host), timeout); }
    int cmdADF5901EnableTx(ZervHandle* handle, uint8_t transmitter, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdADF5901EnableTx(transmitter, address, Host), timeout); }
    int cmdADF5901SetPowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdADF5901SetPowerStep(step, address, Host), timeout); }
    int cmdADF5904Init(ZervHandle* handle, uint8_t mixer, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdADF5904Init(mixer, address, Host), timeout); }
    int cmdADF5904EnDisChannel(ZervHandle* handle, uint8_t mixer, uint8_t channel, uint16_t enable, uint8_t address, uint32_t timeout)
    {
        if (!fits<uint8_t>(enable)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D1::cmdADF5904EnDisChannel(mixer, channel, enable, address, Host), timeout);
    }
    int cmdsetVoltageRegulatorSyncFrequency(ZervHandle* handle, uint16_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdsetVoltageRegulatorSyncFrequency(frequency, address, Host), timeout); }
    int cmdInitAD9837(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdInitAD9837(frequency, phase, address, Host), timeout); }
    int cmdSetAD9837Frequency(ZervHandle* handle, uint8_t selector, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAD9837Frequency(selector, frequency, address, Host), timeout); }
    int cmdSetAD9837Phase(ZervHandle* handle, uint8_t selector, uint16_t phase, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAD9837Phase(selector, phase, address, Host), timeout); }
    int cmdEnableAD9837(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdEnableAD9837(first, second, address, Host), timeout); }
    int cmdSetAD5162(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetAD5162(first, second, address, Host), timeout); }
    int cmdSetTQL58PowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetTQL58PowerStep(step, address, Host), timeout); }
    // clang-format on
};
