/*
 * Sends wheel events to fields inside and beside a scroll area, with a WheelGuard filtering the
 * whole application. Each test compares how far the area scrolled with whether the field changed
 * its value.
 */
#include "common/wheelguard.h"
#include "windows.h"

#include <QComboBox>
#include <QScrollArea>
#include <QScrollBar>
#include <QSpinBox>
#include <QTableWidget>
#include <QTest>
#include <QVBoxLayout>

namespace {

class Wheel : public testing::Test
{
protected:
    Wheel()
    {
        qApp->installEventFilter(&guard);
        auto* contents = new QWidget;
        contents->setMinimumHeight(5000);
        area.setWidget(contents);
        area.setWidgetResizable(true);
        auto* layout = new QVBoxLayout(&window);
        layout->addWidget(&area);
        layout->addWidget(&beside);
        window.show();
        window.activateWindow();
        EXPECT_TRUE(happens([&] { return window.isActiveWindow(); }));
    }

    // One notch down, as from the mouse. How far it scrolled.
    int turnOver(QWidget& widget)
    {
        const int before = area.verticalScrollBar()->value();
        QWheelEvent event({5, 5}, widget.mapToGlobal(QPoint(5, 5)), {}, {0, -120}, Qt::NoButton, Qt::NoModifier,
                          Qt::NoScrollPhase, false);
        // sendEvent() would clear this mark of an event from the window system, so the event goes
        // to notify() directly.
        QSpontaneKeyEvent::setSpontaneous(&event);
        qApp->notify(&widget, &event);
        return area.verticalScrollBar()->value() - before;
    }

    template <class Field> Field& add(Field* field)
    {
        // Changing the parent hides a widget, hence show(). The contents own the field from here
        // on.
        field->setParent(area.widget());
        field->show();
        return *field;
    }

    WheelGuard guard;
    QWidget window;
    // A child of window, but also a member: declared after it, it is destroyed first and window
    // does not try to delete it.
    QScrollArea area{&window};
    QSpinBox beside{&window};
};

} // namespace

TEST_F(Wheel, ScrollsOverFieldsThatTheUserIsNotIn)
{
    auto& number = add(new QSpinBox); // made while the window is open
    auto& choice = add(new QComboBox);
    choice.addItems({"first", "second"});
    auto& table = add(new QTableWidget(1, 1));
    auto* cell = new QSpinBox;
    table.setCellWidget(0, 0, cell);
    beside.setFocus();
    for (QWidget* field : std::initializer_list<QWidget*>{&number, &choice, cell})
        EXPECT_GT(turnOver(*field), 0) << field->metaObject()->className();
    EXPECT_TRUE(beside.hasFocus());
    EXPECT_EQ(number.value() + choice.currentIndex() + cell->value(), 0);
}

TEST_F(Wheel, TurnsTheFieldThatTheUserIsIn)
{
    auto& number = add(new QSpinBox);
    number.setValue(50);
    number.setFocus();
    EXPECT_EQ(turnOver(number), 0);
    EXPECT_EQ(number.value(), 49);

    // Once the contents have begun to scroll, a field that arrives below the mouse does not take
    // over, even with the focus. Only the mouse move ends this, and the next notch turns 49 into
    // 48.
    EXPECT_GT(turnOver(*area.widget()), 0);
    EXPECT_GT(turnOver(number), 0) << "it has only come below the mouse";
    EXPECT_EQ(number.value(), 49);
    QTest::mouseMove(&window);
    EXPECT_EQ(turnOver(number), 0);
    EXPECT_EQ(number.value(), 48);
}

TEST_F(Wheel, TurnsWhatDoesNotScroll)
{
    // No scroll area lies around this field, so a notch has nothing else to move.
    beside.setValue(50);
    turnOver(beside);
    EXPECT_EQ(beside.value(), 49);
}
