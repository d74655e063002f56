/*
 * Forwards the commands for the transceiver, synthesizer, transmitter, receiver and converter
 * chips to the API object by way of locked. The CAL60A2T4R comes first: its settings take a save
 * location and mostly a channel, then the value, or a pointer to it when reading. The commands
 * after these act on the chip at once and have no save location. The code only keeps the arguments
 * in the member's order; ranges and units are not looked at here.
 */
#include "export.h"

// clang-format off
int Zerv_setCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTiaGain, handle, location, channel, value, address, timeout); }
// Reads what the function above sets. Value and pointer are of the same enumeration, so what was
// read can be written back without a cast.
int Zerv_getCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t* value,
                              uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTiaGain, handle, location, channel, value, address, timeout); }
// Receive settings belong to one channel; setting all four takes four calls.
int Zerv_setCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA1_Gain_t value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RVga1Gain, handle, location, channel, value, address, timeout); }
int Zerv_getCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA1_Gain_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RVga1Gain, handle, location, channel, value, address, timeout); }
// VGA1 and VGA2 have separate enumerations because equal codes mean different gains: 1 is 6 dB
// there and 9 dB here.
int Zerv_setCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA2_Gain_t value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RVga2Gain, handle, location, channel, value, address, timeout); }
int Zerv_getCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_VGA2_Gain_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RVga2Gain, handle, location, channel, value, address, timeout); }
// The codes run against the frequency: 1 is the highest corner, 166 kHz, and 7 the lowest, 30 kHz.
int Zerv_setCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RHpf1, handle, location, channel, value, address, timeout); }
int Zerv_getCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t* value,
                           uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RHpf1, handle, location, channel, value, address, timeout); }
// Has its own type for the same reason as the gains: code 1 is 1.5 MHz here and 166 kHz for the
// first filter.
int Zerv_setCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t value, uint8_t address,
                           uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RHpf2, handle, location, channel, value, address, timeout); }
int Zerv_getCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t* value,
                           uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RHpf2, handle, location, channel, value, address, timeout); }
// Chooses the stage behind which the signal is taken, so the stages after that one no longer shape
// it.
int Zerv_setCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_RX_Output_t value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RRxOutPut, handle, location, channel, value, address, timeout); }
int Zerv_getCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_RX_Output_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RRxOutPut, handle, location, channel, value, address, timeout); }
// From here the channel is a transmit channel, a type of its own with the numbers 1 and 2; in C++
// a receive channel is not accepted in its place.
int Zerv_setCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t power, uint8_t address,
                              uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxPower, handle, location, channel, power, address, timeout); }
// The power is a plain byte, not an enumeration like the receive settings.
int Zerv_getCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t* power, uint8_t address,
                              uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTxPower, handle, location, channel, power, address, timeout); }
// Off is 2 and not 0, so a C truth value cannot be passed on as it is.
int Zerv_setCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, Zerv_cal60a2t4r_Tx_Enable_t state,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxEnable, handle, location, channel, state, address, timeout); }
int Zerv_getCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, Zerv_cal60a2t4r_Tx_Enable_t* value,
                               uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTxEnable, handle, location, channel, value, address, timeout); }
// The loop filter belongs to the chip as a whole and has no channel.
int Zerv_setCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t filter, uint8_t address,
                                          uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxPllLoopBandFilter, handle, location, filter, address, timeout); }
int Zerv_getCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t* value, uint8_t address,
                                          uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTxPllLoopBandFilter, handle, location, value, address, timeout); }
// Sends the mode together with a 16-bit value, while the getter below gives back the mode alone. A
// program that needs the value later has to remember it.
int Zerv_setCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, uint16_t value,
                                       uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxModulationMode, handle, location, mode, value, address, timeout); }
int Zerv_getCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t* value, uint8_t address,
                                       uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTxModulationMode, handle, location, value, address, timeout); }
// Takes kilohertz in 32 bits where the function above has 16: 1000000 kHz, that is 1 GHz, fits
// here but not in a uint16_t, whose end is 65535.
int Zerv_setCALxxA2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, int32_t kilohertz,
                                       uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCALxxA2T4RTxModulationMode, handle, location, mode, kilohertz, address, timeout); }
// Has a save location but no value, unlike the setters before it.
int Zerv_setCAL60A2T4RSensorInit(ZervHandle* handle, ZervSaveLocation location, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RSensorInit, handle, location, address, timeout); }
// Start and stop act on the running sensor, so they take neither a location nor a channel.
int Zerv_setCAL60A2T4RTxModulationStart(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxModulationStart, handle, address, timeout); }
int Zerv_setCAL60A2T4RTxModulationStop(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RTxModulationStop, handle, address, timeout); }
// Register access goes past the named settings above: number and content are passed as plain
// bytes.
int Zerv_setCAL60A2T4RRegisterWrite(ZervHandle* handle, uint8_t registerNumber, uint8_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RRegisterWrite, handle, registerNumber, value, address, timeout); }
// Reads, although its name says set: the register's content is stored through value.
int Zerv_setCAL60A2T4RRegisterRead(ZervHandle* handle, uint8_t registerNumber, uint8_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCAL60A2T4RRegisterRead, handle, registerNumber, value, address, timeout); }
// A measurement and not a stored setting, so there is no location.
int Zerv_getCAL60A2T4RTxPowerDetector(ZervHandle* handle, Zerv_cal60a2t4r_Tx_Channel_t channel, float* level, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTxPowerDetector, handle, channel, level, address, timeout); }
// A signed value, as temperatures may lie below zero.
int Zerv_getCAL60A2T4RTemperature(ZervHandle* handle, int16_t* temperature, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCAL60A2T4RTemperature, handle, temperature, address, timeout); }
// The member's name is spelled differently from this function's; the member pointer must follow
// the class, while callers depend on the spelling here.
int Zerv_setPLLADF4158initialize(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPLLADF4158initalize, handle, frequency, address, timeout); }
// Does the same kind of start as the function above and names the transmit antenna in addition.
int Zerv_setPLLinitializeWithTxAntenna(ZervHandle* handle, uint32_t frequency, uint8_t antenna, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdsetPLLAinitializeWithTxAntenna, handle, frequency, antenna, address, timeout); }
// The frequency is a float in Hz. Near 24 GHz neighbouring floats are 2048 Hz apart, so finer
// steps are lost before the value gets here. The reference matters for mode 1, which calibrates
// again.
int Zerv_ADF5901InitRecalibrate(ZervHandle* handle, uint8_t mode, float frequency, uint8_t reference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdADF5901InitRecalibrate, handle, mode, frequency, reference, address, timeout); }
// Transmitter 0 stands for none, so this function also switches the transmitters off.
int Zerv_ADF5901EnableTx(ZervHandle* handle, uint8_t transmitter, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdADF5901EnableTx, handle, transmitter, address, timeout); }
int Zerv_ADF5901SetPowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdADF5901SetPowerStep, handle, step, address, timeout); }
// With mixer 0 all the ADF5904s are meant, so one call is enough to initialise them.
int Zerv_ADF5904Init(ZervHandle* handle, uint8_t mixer, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdADF5904Init, handle, mixer, address, timeout); }
// mixer and channel are both bytes and easy to swap; channel 5 is the local oscillator and not a
// fifth receiver.
int Zerv_ADF5904EnDisChannel(ZervHandle* handle, uint8_t mixer, uint8_t channel, uint16_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdADF5904EnDisChannel, handle, mixer, channel, enable, address, timeout); }
// In kHz and 16 bits, so 65535 kHz is the highest that can be asked for.
int Zerv_setVoltageRegulatorSyncFrequency(ZervHandle* handle, uint16_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdsetVoltageRegulatorSyncFrequency, handle, frequency, address, timeout); }
// Frequency and phase go in one command here; the two functions below change them one by one, with
// a selector in front.
int Zerv_InitAD9837(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdInitAD9837, handle, frequency, phase, address, timeout); }
int Zerv_SetAD9837Frequency(ZervHandle* handle, uint8_t selector, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAD9837Frequency, handle, selector, frequency, address, timeout); }
// The phase has 16 bits and the frequency above 32, so the two calls are not interchangeable
// although they look alike.
int Zerv_SetAD9837Phase(ZervHandle* handle, uint8_t selector, uint16_t phase, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAD9837Phase, handle, selector, phase, address, timeout); }
// Both bytes are always sent together; to change one, the caller has to know the other.
int Zerv_EnableAD9837(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEnableAD9837, handle, first, second, address, timeout); }
// Again two bytes in one command, so neither can be set alone.
int Zerv_SetAD5162(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetAD5162, handle, first, second, address, timeout); }
int Zerv_setTQL58PowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTQL58PowerStep, handle, step, address, timeout); }
