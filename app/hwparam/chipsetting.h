// A setting of a chip in the hardware parameter dialog: the combo box or check box that shows it, and the code that the
// chip has for each of its items. The items of a check box are "not checked" and "checked".
#pragma once

#include "sensor/sensorlink.h"

#include <QCheckBox>
#include <QComboBox>
#include <algorithm>
#include <vector>

class ChipSetting
{
public:
    // The functions take this channel, or this one of several chips. An item behind the last code stands for no value.
    template <class Place, class Code>
    ChipSetting(QWidget* field, std::vector<int> codes, int place, //
                const char* getter, int (*get)(ZervHandle*, ZervSaveLocation, Place, Code*, uint8_t, uint32_t),
                const char* setter, int (*set)(ZervHandle*, ZervSaveLocation, Place, Code, uint8_t, uint32_t))
        : field(field), getter(getter), setter(setter), codes(std::move(codes))
    {
        const auto chip = static_cast<Place>(place);
        getCode = [=](SensorLink& link, uint32_t timeout, ZervSaveLocation location, int& code) {
            Code answer{};
            const int result = link.ask(get, timeout, location, chip, &answer);
            code = answer;
            return result;
        };
        setCode = [=](SensorLink& link, uint32_t timeout, ZervSaveLocation location, int code) {
            return link.ask(set, timeout, location, chip, static_cast<Code>(code));
        };
    }

    // The code of the item that is chosen, if it has one.
    std::optional<int> code() const
    {
        const auto* box = qobject_cast<const QCheckBox*>(field);
        if (box && box->checkState() == Qt::PartiallyChecked) return {};
        const int item = box ? box->isChecked() : static_cast<const QComboBox*>(field)->currentIndex();
        if (item < 0 || item >= static_cast<int>(codes.size())) return {};
        return codes[static_cast<size_t>(item)];
    }

    // Chooses the item with this code. False when there is none.
    bool show(int code) const
    {
        const auto found = std::find(codes.begin(), codes.end(), code);
        if (found == codes.end()) return false;
        const auto item = static_cast<int>(found - codes.begin());
        if (auto* box = qobject_cast<QCheckBox*>(field)) {
            box->setChecked(item == 1);
        } else {
            static_cast<QComboBox*>(field)->setCurrentIndex(item);
        }
        return true;
    }

    QWidget* field;
    const char* getter;
    const char* setter;
    // These give the serial API's result.
    std::function<int(SensorLink&, uint32_t timeout, ZervSaveLocation, int& code)> getCode;
    std::function<int(SensorLink&, uint32_t timeout, ZervSaveLocation, int code)> setCode;

private:
    std::vector<int> codes;
};
