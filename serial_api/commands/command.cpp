#include "command.h"

#include "zerv_api.h"

Value::Decoded Value::decode(const Frame& data) const
{
    const auto integer = [this](int64_t value) { return Decoded{value, static_cast<float>(value) * scale}; };
    switch (kind) {
    case U8:
        return integer(data[position]);
    case S8:
        return integer(static_cast<int8_t>(data[position]));
    case U16:
        return integer(commandAuxiliary::reverseBitShift8To16(data, position));
    case S16:
        return integer(commandAuxiliary::reverseBitShift8To16s(data, position));
    case U32:
        return integer(commandAuxiliary::reverseBitShift8To32(data, position));
    case S32:
        return integer(commandAuxiliary::reverseBitShift8To32s(data, position));
    case F32:
        return {0, commandAuxiliary::reverseBitShift8ToFloat32(data, position)};
    case Echo:
        break;
    }
    return {};
}

int exchange(ZervHandle* handle, const Frame& request, uint32_t timeout, const Frame*& answer)
{
    if (!handle) return ZervNullPointer;
    const auto port = myInterFaceDll.find(handle);
    if (!port) return ZervPortClosed;
    if (const int result = port->sendAndReadCommand(request, timeout)) return result;

    answer = &port->answer;
    const size_t code = codePosition(*answer);
    if (code < answer->size() && (*answer)[code] == Refusal) return ZervRefused;
    return answer->size() < 7 ? ZervAnswerTooShort : ZervSuccess;
}

int set(ZervHandle* handle, const Frame& request, uint32_t timeout)
{
    const Frame* answer;
    return exchange(handle, request, timeout, answer);
}

int get(ZervHandle* handle, const Frame& request, uint32_t timeout, std::initializer_list<Value> values, bool keepPart)
{
    for (const Value& value : values) {
        if (value.kind != Value::Echo && !value.destination) return ZervNullPointer;
    }
    const Frame* answer;
    if (const int result = exchange(handle, request, timeout, answer)) return result;

    const Frame data = withoutTrailer(*answer);
    const Value* end = values.end(); // behind the last value that can be stored
    bool any = false;
    for (const Value& value : values) {
        const bool there = value.position < data.size();
        if (value.kind == Value::Echo) {
            if (!there) return ZervAnswerTooShort;
            if (data[value.position] != value.location) return ZervRefused;
        } else if (!there && (value.kind == Value::U8 || value.kind == Value::S8)) {
            if (!keepPart) return ZervAnswerTooShort;
            end = &value;
            break;
        } else {
            any |= there;
        }
    }
    if (!any) return ZervAnswerTooShort;
    for (const Value* value = values.begin(); value != end; ++value) {
        if (value->kind != Value::Echo) value->assign(value->destination, value->decode(data));
    }
    return end == values.end() ? ZervSuccess : ZervAnswerTooShort;
}

bool isOpen(ZervHandle* handle) { return myInterFaceDll.find(handle) != nullptr; }

sensorInfo* registeredSensor(ZervHandle* handle, uint8_t address)
{
    const auto port = myInterFaceDll.find(handle);
    if (!port) return nullptr;
    const auto sensor = port->sensors.find(address);
    return sensor == port->sensors.end() ? nullptr : &sensor->second;
}

int findSensor(ZervHandle* handle, uint8_t address, const sensorInfo*& sensor)
{
    if (!myInterFaceDll.find(handle)) return handle ? ZervPortClosed : ZervNullPointer;
    sensor = registeredSensor(handle, address);
    return sensor ? ZervSuccess : ZervNullPointer;
}
