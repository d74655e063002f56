/*
 * Checks the owner and the text format of message boxes, and that moveInside() keeps a window with
 * its frame on the free part of the screen.
 */
#include "common/message.h"
#include "common/windowplace.h"
#include "windows.h"

#include <QPushButton>
#include <QScreen>

TEST(MessageBox, StaysInFrontOfItsWindowAndShowsTextAsItIs)
{
    QWidget main, dialog;
    main.show();
    main.activateWindow();
    ASSERT_TRUE(happens([&] { return main.isActiveWindow(); }));
    for (QWidget* owner : {&main, &dialog}) {
        whenShown<QMessageBox>([&](QMessageBox* box) {
            EXPECT_EQ(box->parentWidget(), owner) << "the hidden dialog has none but the active one";
            EXPECT_EQ(box->findChild<QLabel*>("qt_msgbox_label")->textFormat(), Qt::PlainText);
            box->button(QMessageBox::No)->click();
        });
        EXPECT_EQ(messageBox(&dialog, QMessageBox::Question, "<img src='/dev/null'>", "", //
                             QMessageBox::Yes | QMessageBox::No),
                  QMessageBox::No);
        // Shown only after the first round, so that round expects the active main window as parent
        // and the second one the dialog itself.
        dialog.show();
    }
}

TEST(Window, IsPlacedInsideTheScreenWithItsTitleBar)
{
    QWidget main;
    main.showMaximized();
    QWidget window(&main, Qt::Dialog);
    window.resize(300, 200);
    const QRect free = main.screen()->availableGeometry();
    // The first place puts the bare window exactly into the corner, so its frame would stick out.
    // The last one already fits and must stay as it is.
    for (const QPoint place : {free.bottomRight() - window.rect().bottomRight(), QPoint(-50, -50), QPoint(100, 100)}) {
        moveInside(window, place);
        window.show();
        EXPECT_TRUE(free.contains(window.frameGeometry())) << place.x();
        window.hide();
    }
    EXPECT_EQ(window.pos(), QPoint(100, 100));
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
