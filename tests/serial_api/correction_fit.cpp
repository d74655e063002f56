/*
 * Tests a fit that relates measured values to a reference by a line, then finds a sine wave in
 * what remains. The call also changes its input, correcting the measured values and reducing
 * positions to their fractional part.
 */
#include "correction/correctionfit.h"

#include <cmath>
#include <gmock/gmock.h>

using testing::ElementsAre;
using Series = std::vector<double>;

namespace {
struct Fit
{
    Series reference, measured, position;
    // Start at -1 so that a failed fit can be seen to leave them untouched.
    double gain = -1, offset = -1, amplitude = -1, phase = -1;

    int run()
    {
        return calcCorrectionParams(reference.data(), measured.data(), position.data(), int(reference.size()), &gain,
                                    &offset, &amplitude, &phase);
    }
};
} // namespace

TEST(CorrectionFit, CorrectsTheMeasuredValuesAndFindsNoWaveInAStraightLine)
{
    Fit fit{{0, 1, 2, 3}, {1, 3, 5, 7}, {0.25, 1.5, 2.0, 3.75}};
    ASSERT_EQ(fit.run(), 0);
    EXPECT_DOUBLE_EQ(fit.gain, 0.5);
    EXPECT_DOUBLE_EQ(fit.offset, 1);
    EXPECT_NEAR(fit.amplitude, 0, 1e-12);
    EXPECT_THAT(fit.measured, ElementsAre(-0.5, 0.5, 1.5, 2.5));
    EXPECT_THAT(fit.position, ElementsAre(0.25, 0.5, 0, 0.75));
}

TEST(CorrectionFit, FindsThePeriodicError)
{
    // The line through measured over reference has slope 9.85 / 5 = 1.97, so the gain is 1 / 1.97
    // and the offset 4.025 - 1.97 * 1.5 = 1.07.
    Fit fit{{0, 1, 2, 3}, {1, 3.2, 4.9, 7}, {0, 0.25, 0.5, 0.75}};
    ASSERT_EQ(fit.run(), 0);
    EXPECT_NEAR(fit.gain, 0.507614, 5e-7);
    EXPECT_NEAR(fit.offset, 1.07, 5e-7);
    EXPECT_NEAR(fit.amplitude, 0.0369549, 5e-8);
    EXPECT_NEAR(fit.phase, 0.278300, 5e-7);
}

TEST(CorrectionFit, TellsASeriesWithoutAFit)
{
    const Series none, rising = {0, 1, 2, 3};
    // Positions 1 to 4 count as one place, since their fractional parts are all 0.
    struct
    {
        const char* what;
        Fit fit;
    } cases[] = {{"no values", {none, none, none}},
                 {"all measured the same", {rising, {5, 5, 5, 5}, rising}},
                 {"one reference for all", {{2, 2, 2, 2}, rising, rising}},
                 {"one value", {{1}, {2}, {0.5}}},
                 {"one position for all", {rising, {1, 3, 5, 7}, {1, 2, 3, 4}}},
                 {"a position that is no number", {rising, {1, 3, 5, 7}, {0, 0.25, NAN, 0.75}}}};
    for (auto& [what, fit] : cases) {
        EXPECT_EQ(fit.run(), 36) << what;
        EXPECT_EQ(Series({fit.gain, fit.offset, fit.amplitude, fit.phase}), Series(4, -1)) << what;
    }
}
