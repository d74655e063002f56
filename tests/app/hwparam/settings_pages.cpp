// Every button of the settings pages.
#include "pagebuttons.h"

namespace {

struct Threshold : PageButtons
{
    static Row mimo(const char* name, const char* shown, const char* request, const char* value)
    {
        return {
            QString("pushButton_MIMO_Read_") + name, {{QString("doubleSpinBox_MIMO_") + name, shown}}, request, value};
    }
};

TEST_F(Threshold, Page)
{
    // clang-format off
    const std::vector<Row> rows = {
        mimo("ThresholdDistLongRange",           "200",     "08 2C", "C8"),
        mimo("ThresholdDistNearRange",           "7",       "08 2D", "07"),
        {"pushButtonMIMO_Read_ThresholdOffsetV0R0", {{"doubleSpinBox_MIMO_ThresholdOffsetV0R0", "0.3"}}, "08 2E", "00 03"},
        mimo("ThresholdOffsetBinsV0R0",          "4",       "08 2F", "04"),
        mimo("ThresholdStaticAlpha",             "12.3",    "08 20", "00 7B"),
        mimo("ThresholdStaticBeta",              "-0.7",    "08 21", "FF F9"),
        mimo("ThresholdStaticNearRangeMargin",   "-12.3",   "08 22", "FF 85"),
        mimo("ThresholdStaticMainRangeMargin",   "3276.7",  "08 23", "7F FF"),
        mimo("ThresholdStaticLongRangeMargin",   "-3276.8", "08 24", "80 00"),
        mimo("Interval",                         "255",     "08 25", "FF"),
        mimo("ThresholdMovingAlpha",             "99.9",    "08 26", "03 E7"),
        mimo("ThresholdMovingBeta",              "1.1",     "08 27", "00 0B"),
        mimo("ThresholdMovingNearRangeMargin",   "2.2",     "08 28", "00 16"),
        mimo("ThresholdMovingMainRangeMargin",   "3.3",     "08 29", "00 21"),
        mimo("ThresholdMovingLongRangeMargin",   "4.4",     "08 2A", "00 2C"),
        mimo("Interval_Moving",                  "9",       "08 2B", "09"),
        {"pushButton_MIMO_ThresholdMovingDetectionType_RAM_read",         {{"spinBox_MIMO_ThresholdMovingDetectionType_RAM", "99"}},            "08 32", "63"},
        {"pushButton_MIMO_ThresholdMovingAlphaFilterValue_RAM_read",      {{"doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_RAM", "1.001"}},     "08 30", "03 E9"},
        {"pushButton_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM_read", {{"doubleSpinBox_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM", "0.25"}}, "08 31", "00 FA"},
    };
    // clang-format on
    for (const Row& row : rows)
        clickRow(row);
    clickAll("pushButton_threshold_RAM_read", rows);
    expectAllClicked("tab_threshold");
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
