/*
 * Pins down how the number helpers round, wrap, floor, draw random values and compare. Many cases
 * sit on edges where a helper departs from its standard counterpart, so a tidier formula can
 * change a result that is expected here. The random test alone depends on the order of its calls,
 * since the seed decides what is drawn next.
 */
#include "zervlink.h"

#include <cmath>
#include <gtest/gtest.h>

TEST(NumericHelpers, RoundHalvesAwayFromZero)
{
    EXPECT_EQ(g_orvanta_roundFloatToSint32(0.5f), 1);
    EXPECT_EQ(g_orvanta_roundFloatToSint32(-1.5f), -2);
    EXPECT_EQ(g_orvanta_roundFloatToSint32(0.49999997f), 1) << "the sum in single precision is 1";
    // The long double has room for 0.99999997, so here the sum stays below 1 and is cut to 0.
    EXPECT_EQ(g_orvanta_roundFloat64ToSint32(0.49999997L), 0);
    EXPECT_EQ(g_orvanta_roundFloatToUint32(-0.1f), 0u);
    EXPECT_EQ(g_orvanta_roundFloat64ToUint32(1.5L), 2u);
}

TEST(NumericHelpers, SixteenBitResultsWrapUnlessTold)
{
    EXPECT_EQ(g_orvanta_roundFloatToSint16(32767.5f), -32768);
    EXPECT_EQ(g_orvanta_roundFloat64ToSint16(40000.0L), -25536);
    EXPECT_EQ(g_orvanta_roundFloatToUint16(65535.5f), 0);
    // This one stops at the upper limit, where wrapping would give 70000 - 65536 = 4464.
    EXPECT_EQ(g_orvanta_roundFloat64ToUint16(70000.0L), 65535);
    EXPECT_EQ(g_orvanta_roundFloat64ToUint16(-1.0L), 0);
}

TEST(NumericHelpers, FloorTakesOneOffEveryNegativeValue)
{
    EXPECT_EQ(g_orvanta_floorFloatToSint16(2.7f), 2);
    EXPECT_EQ(g_orvanta_floorFloatToSint16(-0.5f), -1);
    // Whole numbers lose one as well: a mathematical floor would stay at -3.
    EXPECT_EQ(g_orvanta_floorFloatToSint16(-3.0f), -4);
    EXPECT_EQ(g_orvanta_floorFloatToSint16(-0.0f), 0);
    EXPECT_EQ(g_orvanta_floorFloatToUint16(-2.0f), 0);
}

TEST(NumericHelpers, RandomValuesStayBetweenTheirBoundsAndRepeatWithTheSeed)
{
    g_orvanta_initRand(7);
    const float first = g_orvanta_randFloat(1, 3);
    for (int i = 0; i < 1000; ++i) {
        const float value = g_orvanta_randFloat(1, 3);
        ASSERT_TRUE(value >= 1 && value <= 3) << value;
        ASSERT_EQ(g_orvanta_randFloat(3, 1), 3) << "reversed bounds give the first";
    }
    g_orvanta_initRand(7);
    EXPECT_EQ(g_orvanta_randFloat(1, 3), first);
}

TEST(NumericHelpers, SignAndRange)
{
    EXPECT_EQ(g_orvanta_signf(-1e-30f), -1);
    EXPECT_EQ(g_orvanta_signf(-0.0f), 0);
    EXPECT_EQ(g_orvanta_signf(NAN), 0);
    EXPECT_EQ(g_orvanta_f32checkMinMaxWithBounds(2, 1, 2), 1);
    EXPECT_EQ(g_orvanta_f32checkMinMaxWithBounds(0.9f, 1, 2), 0);
    // NaN fails both comparisons, so it counts as outside.
    EXPECT_EQ(g_orvanta_f32checkMinMaxWithBounds(NAN, 1, 2), 0);
}
