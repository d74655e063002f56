#include <gtest/gtest.h>

#include "observe.h"

namespace {

constexpr uint32_t UnseenInTraining = 2000000;

struct Case
{
    uint32_t model;
    Kind kind;
    uint32_t class_id;
};

void PrintTo(const Case& test, std::ostream* out) { *out << "model " << test.model << ", class " << test.class_id; }

class Classes : public testing::TestWithParam<Case>
{};

TEST_P(Classes, NinetyFiveOfAHundredGetTheirs)
{
    int right = 0;
    for (uint32_t i = 0; i < 100; ++i)
        right += final_class(GetParam().kind, GetParam().model, UnseenInTraining + i) == GetParam().class_id;
    EXPECT_GE(right, 95);
}

INSTANTIATE_TEST_SUITE_P(
    , Classes,
    testing::Values(Case{3423, Kind::Walker, BHT_CLASS_PEDESTRIAN}, Case{3423, Kind::Car, BHT_CLASS_VEHICLE},
                    Case{3437, Kind::Walker, BHT_CLASS_PEDESTRIAN}, Case{3437, Kind::Car, BHT_CLASS_VEHICLE}),
    [](const auto& info) {
        return (info.param.kind == Kind::Walker ? "Walkers" : "Cars") + std::to_string(info.param.model);
    });

TEST(ClassesOfModel3417, DoNotExist)
{
    EXPECT_EQ(final_class(Kind::Car, 3417, UnseenInTraining), BHT_CLASS_UNCLASSIFIED);
}

} // namespace
