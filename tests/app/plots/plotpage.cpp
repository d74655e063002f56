/*
 * Feeds lists of targets and tracks to a plotter and compares what its Qwt plot then shows with
 * expected texts and sizes. Page derives from the plotter and reads the items attached to the
 * plot: curves give the points, markers the written values, shapes the sectors. The tests read the
 * plot right after calling a slot, so the items must be up to date when it returns. Holding,
 * hiding and trails depend on the calls made before.
 */
#include "plots/plotter.h"
#include "windows.h"

#include <qwt_plot.h>
#include <qwt_plot_curve.h>
#include <qwt_plot_marker.h>
#include <qwt_plot_shapeitem.h>

namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

struct Page : plotter
{
    explicit Page(int productCode = 3423) : plotter(nullptr, productCode) {}

    // The list holds just items of the asked type, which makes the static_casts in the readers
    // below valid.
    const QwtPlotItemList items(QwtPlotItem::RttiValues type) const { return findChild<QwtPlot*>()->itemList(type); }

    // What is shown of the graphs that hold targets or tracks: name and points.
    std::vector<std::string> dots() const
    {
        std::vector<std::string> dots;
        for (QwtPlotItem* item : items(QwtPlotItem::Rtti_PlotCurve)) {
            const auto& curve = static_cast<QwtPlotCurve&>(*item);
            // Hidden curves, circles and, below, curves without points are left out, so an empty
            // result means that no target or track is on the plot.
            if (!curve.isVisible() || curve.title().text().startsWith("Circle")) continue;
            QString text = curve.title().text();
            for (size_t i = 0; i < curve.dataSize(); ++i)
                text += QString(" (%1, %2)").arg(curve.sample(i).x(), 0, 'f', 1).arg(curve.sample(i).y(), 0, 'f', 1);
            if (curve.dataSize() > 0) dots.push_back(text.toStdString());
        }
        return dots;
    }

    std::vector<std::string> values() const
    {
        std::vector<std::string> values;
        for (QwtPlotItem* item : items(QwtPlotItem::Rtti_PlotMarker)) {
            const QwtText text = static_cast<QwtPlotMarker*>(item)->label();
            if (item->isVisible()) values.push_back((text.text() + " " + text.color().name()).toStdString());
        }
        return values;
    }

    // The sectors shown, by their bounds.
    std::map<std::string, QRect> sectors() const
    {
        std::map<std::string, QRect> sectors;
        // Shapes with the same title share one entry, so the size of the map counts titles.
        for (QwtPlotItem* item : items(QwtPlotItem::Rtti_PlotShape))
            if (item->isVisible()) sectors[item->title().text().toStdString()] = item->boundingRect().toRect();
        return sectors;
    }
};

targetList_vx target(float signal, float range, float velocity, float angle)
{
    return {signal, range, velocity, angle, 0, 0};
}

bt_ext_track_list_t track(uint32_t id, float x, float y)
{
    bt_ext_track_list_t track{};
    track.track_id = id;
    track.x = x;
    track.y = y;
    return track;
}

TEST(PlotPage, ShowsTheBeamAndTheZonesOfTheModel)
{
    struct
    {
        int model;
        int beam, longRange, mainRange, nearRange;
    } const cases[] = {{3422, 50, 55, 41, 3}, {3437, 150, 150, 54, 3}};
    for (const auto& [model, beam, longRange, mainRange, nearRange] : cases) {
        Page page(model);
        EXPECT_EQ(page.sectors().size(), 1u);
        // For a missing title this gives a rectangle of height 0, so the check fails without a
        // crash.
        EXPECT_EQ(page.sectors()["Beam"].height(), beam);
        page.slotShowSensitivityZones(true);
        // Now the sectors lie along the x axis, so the ranges below are read as widths; the beam
        // of 3422 reaches from x = -50 to 0.
        page.slotChangeBeam(0, 0, 90);
        const auto sectors = page.sectors();
        ASSERT_EQ(sectors.size(), 4u);
        EXPECT_EQ(sectors.at("Beam").left(), -beam) << "turned to the left";
        EXPECT_EQ(sectors.at("Beam_Long").width(), longRange);
        EXPECT_EQ(sectors.at("Beam_Main").width(), mainRange);
        EXPECT_EQ(sectors.at("Beam_Near").width(), nearRange);
        page.slotShowSensitivityZones(false);
        EXPECT_EQ(page.sectors().size(), 1u);
    }
}

TEST(PlotPage, ShowsTargetsWhereTheyAreWithTheirSignals)
{
    Page page;
    qRegisterMetaType<QList<targetList_vx>>("QList<targetList_vx>");
    // Angles are degrees from straight ahead: range 20 at 30 gives x = 20 sin 30 = 10.0 and y = 20
    // cos 30 = 17.3. The fourth target, at range 61, is expected neither as a point nor as a
    // value.
    const QList<targetList_vx> list{target(0.5f, 20, 0, 0), target(12.4f, 20, 2.6f, 30), target(-3, 20, -0.5f, -30),
                                    target(20, 61, 1, 0)};
    ASSERT_TRUE(QMetaObject::invokeMethod(&page, "slotPlotTargetData", Q_ARG(QList<targetList_vx>, list)));
    EXPECT_THAT(page.dots(), UnorderedElementsAre("Target31#000000 (0.0, 20.0)", "Target42#ff5020 (-10.0, 17.3)",
                                                  "Target30#144600 (10.0, 17.3)"));
    EXPECT_THAT(page.values(), ElementsAre("0.5 #ffffff", "12 #000000", "-3.0 #ffffff"));

    // With the same list again, the target of velocity 0 loses its point and its value, while -0.5
    // still counts as moving.
    page.slotHideStaticDetections(true);
    page.slotPlotTargetData(list);
    EXPECT_EQ(page.dots().size(), 2u);
    EXPECT_THAT(page.values(), ElementsAre("12 #000000", "-3.0 #ffffff"));
}

TEST(PlotPage, HoldsTargetsOnRequest)
{
    Page page;
    page.slotHoldPlot(true);
    for (const float range : {10.f, 20.f})
        page.slotPlotTargetData({target(0.5f, range, 0, 0)});
    EXPECT_THAT(page.dots(), ElementsAre("Target31#000000 (0.0, 10.0) (0.0, 20.0)"));
    // The points of both lists stay while held, but not the values: there is one, not two.
    EXPECT_EQ(page.values().size(), 1u);
    page.slotHoldPlot(false);
    // Ending the hold empties the plot at once, without another list.
    EXPECT_THAT(page.dots(), IsEmpty());
    EXPECT_THAT(page.values(), IsEmpty());
}

TEST(PlotPage, TakesListsLongerThanItsTexts)
{
    Page page;
    page.slotPlotTargetData(QVector<targetList_vx>(300, target(5, 20, 0, 0)).toList());
    EXPECT_EQ(page.values().size(), 255u);
    page.slotPlotTargetData({});
    EXPECT_THAT(page.values(), IsEmpty());
    EXPECT_THAT(page.dots(), IsEmpty());
}

TEST(PlotPage, ShowsTheTrackersTargetsAndTheTrailsOfItsTracks)
{
    Page page;
    bt_target_list_xy_t target{};
    target.signal = 30;
    target.radial_velocity = 1;
    target.x = 3;
    target.y = 4;
    page.slotPlotTargetXyData({target});
    // The second id is above the largest signed 32-bit number, 2147483647. It is missing from the
    // next list, so nothing of it may remain, while track 7 keeps its earlier place as a trail.
    page.slotPlotTrackData({track(7, 1, 1), track(4000000000u, 5, 5)});
    page.slotPlotTrackData({track(7, 2, 1)});
    EXPECT_THAT(page.dots(), ElementsAre("Target XY 46#9d0000 (3.0, 4.0)", "7 (1.0, 1.0) (2.0, 1.0)"));
    page.slotPlotTrackData({});
    page.clear();
    EXPECT_THAT(page.dots(), IsEmpty());
}

} // namespace

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
