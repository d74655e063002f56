// Nobody loses work when Kavalo ends.
#include "bench.h"
#include "siteplan/configurationfile.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_parameter.h"

#include <QDoubleSpinBox>

namespace {

const char Question[] = "Do you want to save the site plan?";

// Whether the program ends with it.
template <typename Action> bool ends(Action action)
{
    QObject here;
    QTimer::singleShot(0, &here, [&] {
        action();
        QTimer::singleShot(100, &here, [] { QCoreApplication::exit(1); });
    });
    return QApplication::exec() == 0;
}

// With a plan on which the user has begun.
struct Window : MainWindow
{
    Window() : MainWindow(nullptr, 3437) { draw(); }

    void draw() { findChild<swplot*>()->addZone(EditAlarmZones); }
    int zones() const { return findChild<QComboBox*>("comboBoxAlarmZones")->count(); }
    void load(const QString& file)
    {
        chooseFile(file);
        findChild<QAction*>("actionLoad_Kavalo_Configuration_from_File")->trigger();
    }
};

} // namespace

TEST(SitePlan, IsNotLostWhenKavaloEnds)
{
    const QTemporaryDir folder;
    const QString file = folder.filePath("site.kaf");
    Window window;
    Messages messages;
    const std::pair<const char*, std::function<bool()>> ways[] = {
        {"close button", [&] { return ends([&] { window.close(); }); }},
        {"menu", [&] { return ends([&] { window.findChild<QAction*>("actionExit")->trigger(); }); }}};
    for (const auto& [way, ends] : ways) {
        SCOPED_TRACE(way);
        window.show();
        window.draw();
        messages.answer = QMessageBox::Cancel;
        EXPECT_FALSE(ends());
        EXPECT_EQ(messages.take(), Question);
        messages.answer = QMessageBox::Save;
        chooseFile({});
        EXPECT_FALSE(ends());
        chooseFile("/proc/site.kaf");
        EXPECT_FALSE(ends());
        EXPECT_THAT(messages.take(), testing::HasSubstr("Can´t save /proc/site.kaf"));
        EXPECT_TRUE(window.isVisible());

        chooseFile(file);
        EXPECT_TRUE(ends());
        EXPECT_TRUE(QFile::remove(file));
        window.draw();
        messages.take();
        messages.answer = QMessageBox::Discard;
        EXPECT_TRUE(ends());
        EXPECT_TRUE(ends());
        EXPECT_EQ(messages.take(), Question) << "once";
    }
}

TEST(SitePlan, IsNotLostWhenAnotherOneIsLoaded)
{
    const QTemporaryDir folder;
    const QString other = folder.filePath("other.kaf"), broken = folder.filePath("broken.kaf");
    for (const auto& [name, content] :
         {std::pair(other, writeConfiguration(sw_siteplan_t(3437))), {broken, "<Config"}}) {
        QFile file(name);
        ASSERT_TRUE(file.open(QFile::WriteOnly));
        file.write(content);
    }
    Window window;
    {
        Messages messages;
        window.load(broken);
        EXPECT_THAT(messages.take(), testing::StartsWith("Can´t load")) << "no question before";

        messages.answer = QMessageBox::Cancel;
        window.load(other);
        EXPECT_EQ(messages.take(), Question);
        EXPECT_EQ(window.zones(), 1);
        messages.answer = QMessageBox::Discard;
        window.load(other);
        EXPECT_EQ(window.zones(), 0);
        messages.take();
        window.load(other);
        auto* height = topLevel<bht_parameter>()->findChild<QDoubleSpinBox*>("doubleSpinBox_InstallationHeight");
        height->setValue(7);
        emit height->editingFinished();
        EXPECT_EQ(window.findChild<swplot*>()->plan.installationHeight, 7);
        EXPECT_TRUE(ends([&] { window.close(); }));
        EXPECT_EQ(messages.take(), "") << "only loaded, and the tracker's settings tried";
    }
    window.draw();
    whenShown<QMessageBox>([=](QMessageBox* question) {
        question->button(QMessageBox::Save)->click();
        chooseFile(other);
        whenShown<QMessageBox>([](QMessageBox* replace) { replace->button(QMessageBox::Yes)->click(); });
    });
    window.load(other);
    EXPECT_EQ(window.zones(), 1) << "as he has just saved it";
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
