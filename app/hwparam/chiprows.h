// What the rows of the chips' pages share.
#pragma once

#include "hwparam/parameterrow.h"

// How a setting is read and written when the functions take the number of its channel, or of one of several chips. call
// is given a function with its name before it, and its arguments between the handle and the address.
template <class Call, class Number, class Place, class Code>
ParameterRow::Calls
callsOf(Call call, Number number, //
        const char* getter, int (*get)(ZervHandle*, ZervSaveLocation, Place, Code*, uint8_t, uint32_t),
        const char* setter, int (*set)(ZervHandle*, ZervSaveLocation, Place, Code, uint8_t, uint32_t))
{
    const auto place = [=] { return static_cast<Place>(static_cast<int>(number)); };
    return {getter, setter, Setting(set, place()),
            [=](ZervSaveLocation location, double* count) {
                Code code{};
                const int result = call(getter, get, location, place(), &code);
                *count = code;
                return result;
            },
            [=](ZervSaveLocation location, const double* count) {
                return call(setter, set, location, place(), static_cast<Code>(*count));
            }};
}
