/*
 * Saves the values of one window's widgets to a parameter file and loads them into a second window
 * of the same make. qRecordParams writes the file, and qPlaybackParams reads it and then applies
 * it by object name. The test checks the text of the file, the signals heard while applying, the
 * restored values and a value that no longer fits.
 */
#include "tracker_ui/widgetvalues.h"
#include "windows.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QGroupBox>
#include <QRadioButton>
#include <QSlider>

namespace {

// One widget of each kind.
struct Window : QWidget
{
    // The window owns the widget as its parent. The initializers below run in the order of
    // declaration, after the QWidget base is ready.
    template <class Widget> Widget* add(const char* name)
    {
        auto* widget = new Widget(this);
        widget->setObjectName(name);
        return widget;
    }

    QSpinBox* whole = add<QSpinBox>("b whole");
    QDoubleSpinBox* number = add<QDoubleSpinBox>("A number");
    QComboBox* choice = add<QComboBox>("choice");
    QCheckBox* tick = add<QCheckBox>("tick");
    QSlider* slider = add<QSlider>("slider");
    QRadioButton* radio = add<QRadioButton>("radio");
    QLineEdit* line = add<QLineEdit>("line");
    QGroupBox* group = add<QGroupBox>("group");
    QGroupBox* frame = add<QGroupBox>("frame"); // can not be checked
    QSpinBox* nameless = add<QSpinBox>("");
};

} // namespace

TEST(ParameterFile, BringsEveryKindOfWidgetBack)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("values.ipf");
    Window before, after;
    // Both windows need the entries and the checkable group first: index 2 must exist to be
    // chosen, and a plain group box has no tick to restore.
    for (Window* window : {&before, &after}) {
        window->choice->addItems({"one", "two", "three"});
        window->group->setCheckable(true);
    }
    before.whole->setValue(42);
    before.number->setValue(1.5);
    before.choice->setCurrentIndex(2);
    before.tick->setChecked(true);
    before.slider->setValue(7);
    before.radio->setChecked(true);
    // Quotes, angle brackets and the ampersand must be escaped in an XML attribute, and the umlaut
    // must survive the encoding.
    before.line->setText("<\"Ä\" & co>");
    before.group->setChecked(false);

    qRecordParams recorder("test");
    recorder.recordWidgets(before, AllParameterWidgets);
    ASSERT_EQ(recorder.finish(path), "");
    QFile file(path);
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    QStringList lines = QString::fromUtf8(file.readAll()).split("\n", Qt::SkipEmptyParts);
    EXPECT_EQ(lines.size(), 3 + 8) << "without the frame and the nameless box";
    // The first two lines and the last hold no parameter. "A number" comes before "b whole"
    // although it was created after it.
    EXPECT_EQ(lines[2], "    <Parameter paramID=\"A number\" paramValue=\"1.5000000000\"/>");
    EXPECT_EQ(lines[3], "    <Parameter paramID=\"b whole\" paramValue=\"42\"/>");

    QStringList heard;
    // Neither signal comes from setValue() or setChecked() alone, so the player has to announce
    // values as a user's input would.
    QObject::connect(after.whole, &QSpinBox::editingFinished, [&] { heard << "whole"; });
    QObject::connect(after.group, &QGroupBox::clicked, [&](bool on) { heard << (on ? "group on" : "group off"); });
    qPlaybackParams player(after);
    ASSERT_EQ(player.slotLoadFile(path), "");
    EXPECT_EQ(player.applyParameters(), QStringList());
    EXPECT_EQ(heard, QStringList({"whole", "group off"}));
    EXPECT_EQ(after.whole->value(), 42);
    EXPECT_EQ(after.number->value(), 1.5);
    EXPECT_EQ(after.choice->currentIndex(), 2);
    EXPECT_TRUE(after.tick->isChecked());
    EXPECT_EQ(after.slider->value(), 7);
    EXPECT_TRUE(after.radio->isChecked());
    EXPECT_EQ(after.line->text(), before.line->text());
    EXPECT_FALSE(after.group->isChecked());

    // The file still says 42, which is now out of range. A plain setValue(42) would be cut to 41,
    // so the 3 that remains shows that the value was refused and reported by name.
    after.whole->setMaximum(41);
    after.whole->setValue(3);
    EXPECT_EQ(player.applyParameters(), QStringList("b whole"));
    EXPECT_EQ(after.whole->value(), 3);
}
