/*
 * Runs simulated scenes through the tracker and checks the classes it gives to the tracks. For two
 * models the right class has to prevail in each kind of scene, while model 3417 must give none at
 * all.
 */
#include <gtest/gtest.h>

#include "observe.h"

void PrintTo(const KindOfScene& scene, std::ostream* out) { *out << scene.name; }

namespace {

constexpr uint32_t UnseenInTraining = 2000000;

class Classes : public testing::TestWithParam<std::tuple<uint32_t, KindOfScene>>
{};

TEST_P(Classes, AreRightMostOfTheTime)
{
    const auto& [model, scene] = GetParam();
    const std::array<double, 4> share = time_by_class(scene.kind, model, UnseenInTraining, 200);
    // People of a group who share a cluster get no class, whatever the networks say.
    EXPECT_GT(share[scene.class_id], 0.8 * (1 - share[BHT_CLASS_UNCLASSIFIED]));
}

INSTANTIATE_TEST_SUITE_P(, Classes,
                         testing::Combine(testing::Values(3423, 3437),
                                          testing::ValuesIn(std::begin(Kinds), std::end(Kinds) - 1)), // not the others
                         [](const auto& info) {
                             return std::get<1>(info.param).name + std::to_string(std::get<0>(info.param));
                         });

TEST(ClassesOfModel3417, DoNotExist)
{
    int cycles = 0;
    for (uint32_t i = 0; i < 20; ++i)
        observe(Scene(Kind::Walker, 3417, UnseenInTraining + i), 3417, [&](const bt_track_slot_t& slot) {
            ++cycles;
            ASSERT_EQ(slot.class_id, uint32_t{BHT_CLASS_UNCLASSIFIED});
        });
    // Without a single track the check above would never have run.
    EXPECT_GT(cycles, 0);
}

} // namespace
