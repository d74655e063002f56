/*
 * Holds one table of sensor models and finds a model's row by its product code. The table is built
 * once, at the first call, and lives until the program ends, so callers may keep a reference to a
 * row instead of a copy. A lookup walks the rows from the top and falls back to the last one, so
 * it gives a usable model for whatever number it is asked.
 */
#include "sensor/sensormodel.h"

#include <algorithm>

// The rows are filled by position. A field put into the middle of SensorModel needs its value at
// the same place in every row, or the values behind it slip into the wrong fields.
const std::vector<SensorModel>& SensorModel::all()
{
    constexpr bool yes = true, no = false;
    // In the order of Plot: beam, long, main and near range, axis. Near thus has its zones at
    // 54.9, 40.7 and 2.7 m, on axes of 60 m.
    constexpr Plot Near{50, 54.9, 40.7, 2.7, 60}, Far{150, 150, 54, 2.7, 170}, Plain{50, 50, 50, 50, 0};

    // clang-format off
    static const std::vector<SensorModel> models = {
        // code name        start SPI  Eth. UART raw  stop rec. poll track zones set    circles   x    y    zoom  beam     tracks   plot   parameters      sensitivity        azim. stop bar pages             TC
        {3417, "Zerv-3417", no,   no,  no,  yes, no,  no,  yes, 120, no,   yes,  3417,  25,  50,  60,  60,  0,    55, 20,   60,  75, Plain, AllParameters,  NoMargins,         no,   no,      DoorPages,        26},
        {3422, "Zerv-3422", yes,  yes, no,  no,  no,  no,  yes, 120, no,   no,   3423,  25,  50,  60,  60,  2.6f, 55, 50,   60,  75, Near,  ShortRange,     ShortRangeMargins, no,   no,      GeneralPages,     26},
        {3423, "Zerv-3423", yes,  yes, no,  no,  no,  no,  yes, 120, yes,  yes,  3423,  25,  50,  60,  60,  2.6f, 55, 50,   60,  75, Near,  ShortRangeMimo, OneMargin,         yes,  no,      MimoPages,        26},
        {3436, "Zerv-3436", yes,  yes, yes, no,  no,  no,  yes, 10,  no,   no,   3437,  50,  150, 150, 225, 1,    55, 150,  150, 75, Far,   LongRange,      LongRangeMargins,  no,   no,      LongRangePages,   29},
        {3437, "Zerv-3437", yes,  yes, yes, no,  yes, no,  yes, 10,  yes,  yes,  3437,  50,  150, 150, 225, 1,    55, 150,  150, 75, Far,   LongRangeMimo,  OneMargin,         no,   no,      MimoPages,        29},
        {3548, "Zerv-3548", no,   no,  yes, no,  yes, yes, no,  120, no,   no,   3437,  100, 200, 60,  225, 0.8f, 55, 200,  215, 70, Near,  AllParameters,  NoMargins,         no,   yes,     GeneralPages,     29},
        {3659, "DSP-3659",  no,   no,  no,  no,  no,  no,  no,  120, no,   no,   0,     25,  50,  60,  60,  0,    55, 50,   60,  75, Plain, AllParameters,  NoMargins,         no,   no,      DspPages,         26},
        {4281, "Zerv-4281", no,   no,  no,  no,  no,  no,  no,  120, no,   no,   0,     25,  50,  60,  60,  0,    55, 50,   60,  75, Plain, AllParameters,  NoMargins,         no,   no,      TransceiverPages, 26},
        {8893, "Zerv-8893", no,   no,  no,  no,  no,  no,  no,  120, no,   no,   0,     25,  50,  60,  60,  0,    55, 50,   60,  75, Plain, AllParameters,  NoMargins,         no,   no,      TransceiverPages, 26},
        {0,    "",          no,   no,  no,  no,  no,  no,  no,  120, no,   no,   0,     25,  50,  60,  60,  0,    55, 50,   60,  75, Plain, AllParameters,  NoMargins,         no,   no,      GeneralPages,     26},
    };
    // clang-format on
    return models;
}

const SensorModel& SensorModel::of(int productCode)
{
    const std::vector<SensorModel>& models = all();
    const auto row = std::find_if(models.begin(), models.end(),
                                  [=](const SensorModel& model) { return model.productCode == productCode; });
    // of(3423) gives the third row. of(9999) gives the last, whose productCode is 0 and not 9999,
    // so a new row must go above the last one.
    return row == models.end() ? models.back() : *row;
}
