#include "recorder.h"

#include <type_traits>
#include <zervlink.h>

Recorder recorder;

namespace {

// Overload for output parameters. The target is written only if the call is to succeed, so on a
// nonzero result the caller's variable keeps its old content. The text is "*" in both cases.
template <class Value> std::string note(Value* read)
{
    if (recorder.result == 0) *read = static_cast<Value>(recorder.answer);
    return "*";
}

// The enable_if leaves pointers to the overload above, so this one sees numbers and enums.
template <class Value, class = std::enable_if_t<!std::is_pointer_v<Value>>> std::string note(Value sent)
{
    // The cast lets enums and integers share one conversion: a uint8_t of 2 becomes "2", not a
    // character.
    return std::to_string(static_cast<long>(sent));
}

template <class... Arguments> int record(const char* function, Arguments... arguments)
{
    // The comma fold runs from left to right, so 2, 100 and 1000 give "2, 100, 1000". Without
    // arguments the list stays empty and the line ends in "()".
    std::string list;
    ((list += (list.empty() ? "" : ", ") + note(arguments)), ...);
    recorder.calls.push_back(function + ("(" + list + ")"));
    return recorder.result;
}

} // namespace

// Written by hand because the name comes with a length and the handle is itself an output.
int Zerv_initComPort(ZervHandle** handle, const char* name, int length, ZervBaudrate baudrate)
{
    // Its address serves as a handle that is not null; nothing here reads through it.
    static int port;
    *handle = recorder.result == 0 ? reinterpret_cast<ZervHandle*>(&port) : nullptr;
    recorder.calls.push_back("Zerv_initComPort(" + std::string(name, name + length) + ", " + std::to_string(baudrate) +
                             ")");
    return recorder.result;
}
int Zerv_exitComPort(ZervHandle*) { return record("Zerv_exitComPort"); }
int Zerv_ResetSensor(ZervHandle*, uint8_t a) { return record("Zerv_ResetSensor", a); }

// clang-format off
#define FUNCTION(name, parameters, ...) int name parameters { return record(#name, __VA_ARGS__); }
// The name is pasted before FUNCTION gets it, so #name yields the full "Zerv_initSystem".
#define COMMAND(name) FUNCTION(Zerv_##name, (ZervHandle*, uint8_t a, uint32_t t), a, t)
// A pointer type makes a getter that records "*", a plain type a setter that records the number.
#define VALUE(name, type) FUNCTION(Zerv_##name, (ZervHandle*, type v, uint8_t a, uint32_t t), v, a, t)
#define PARAMETER(name, type) \
    FUNCTION(Zerv_get##name, (ZervHandle*, ZervSaveLocation l, type* v, uint8_t a, uint32_t t), l, v, a, t) \
    FUNCTION(Zerv_set##name, (ZervHandle*, ZervSaveLocation l, type v, uint8_t a, uint32_t t), l, v, a, t)
#define CHANNEL(name) \
    FUNCTION(Zerv_get##name, (ZervHandle*, ZervSaveLocation l, uint8_t c, int32_t* v, uint8_t a, uint32_t t), l, c, v, a, t) \
    FUNCTION(Zerv_set##name, (ZervHandle*, ZervSaveLocation l, uint8_t c, int32_t v, uint8_t a, uint32_t t), l, c, v, a, t)

// Each line expands to complete function definitions, hence no semicolons.
COMMAND(initSystem)
COMMAND(StartAcquisition)
COMMAND(StopAcquisition)
COMMAND(setSendRawData)
VALUE(getProductInfo, uint16_t*)
VALUE(setProductInfo, uint16_t)
VALUE(setDefaultSettingForProduct, uint16_t)
VALUE(getSerialNumber, uint32_t*)
VALUE(setSerialNumber, uint32_t)
VALUE(setPLLADF4158initialize, uint32_t)
VALUE(getSamplingBandwith, int32_t*)
VALUE(getTxAntenna, uint8_t*)
VALUE(setTxAntenna, uint8_t)
VALUE(getFrequencyChannel, ZervFrequencyChannel*)
VALUE(setFrequencyChannel, ZervFrequencyChannel)
VALUE(enableTargetListOutput, uint8_t)
VALUE(StartRawOutput, uint8_t)
VALUE(EEPROM_WriteBufferToFlash, uint8_t*)
FUNCTION(Zerv_getFirmwareVersion, (ZervHandle*, uint16_t* x, uint16_t* y, uint16_t* z, uint8_t a, uint32_t t), x, y, z, a, t)
FUNCTION(Zerv_readDSPTemperature, (ZervHandle*, int16_t* x, uint16_t* y, uint8_t a, uint32_t t), x, y, a, t)
FUNCTION(Zerv_readNTCTemperature, (ZervHandle*, int16_t* x, uint16_t* y, uint8_t a, uint32_t t), x, y, a, t)
FUNCTION(Zerv_getCalibrationMatrix, (ZervHandle*, uint8_t c, uint16_t i, int32_t* x, int32_t* y, uint8_t a, uint32_t t), c, i, x, y, a, t)
FUNCTION(Zerv_setCalibrationMatrix, (ZervHandle*, uint8_t c, uint16_t i, int32_t x, int32_t y, uint8_t a, uint32_t t), c, i, x, y, a, t)
CHANNEL(CalibrationRangeFactor)
CHANNEL(CalibrationRangeOffset)
PARAMETER(ModulationBandwith, uint8_t)
PARAMETER(FrequencyChannelOfRampA, uint8_t)
PARAMETER(FrequencyChannelOfRampB, uint8_t)
PARAMETER(TargetListInterface, ZervTargetListInterface)
PARAMETER(ThresholdDistLongRange, uint8_t)
PARAMETER(ThresholdDistNearRange, uint8_t)
PARAMETER(ThresholdOffsetV0R0, int16_t)
PARAMETER(ThresholdNumberOfOffsetBinsV0R0, uint8_t)
PARAMETER(ThresholdStationaryTargetsAlpha, int16_t)
PARAMETER(ThresholdStationaryTargetsBeta, int16_t)
PARAMETER(ThresholdStationaryTargetsNearRangeMargin, int16_t)
PARAMETER(ThresholdStationaryTargetsMainRangeMargin, int16_t)
PARAMETER(ThresholdStationaryTargetsLongRangeMargin, int16_t)
PARAMETER(ThresholdStationaryTargetsInterval, uint8_t)
PARAMETER(ThresholdMovingTargetsAlpha, int16_t)
PARAMETER(ThresholdMovingTargetsBeta, int16_t)
PARAMETER(ThresholdMovingTargetsNearRangeMargin, int16_t)
PARAMETER(ThresholdMovingTargetsMainRangeMargin, int16_t)
PARAMETER(ThresholdMovingTargetsLongRangeMargin, int16_t)
PARAMETER(ThresholdMovingTargetsInterval, uint8_t)
PARAMETER(ThresholdMovingTargetsDetectionFilterType, uint8_t)
PARAMETER(ThresholdMovingTargetsAlphaFilterValue, int16_t)
PARAMETER(ThresholdMovingTargetsAlphaFilterV0SideBins, int16_t)
// clang-format on
