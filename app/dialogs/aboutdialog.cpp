/*
 * Fills the About box once in the constructor; showInMiddle then sizes, places and opens it. The
 * parent must not be null, as it decides the screen.
 */
#include "dialogs/aboutdialog.h"

#include "common/version.h"
#include "common/windowplace.h"
#include "ui_aboutdialog.h"

#include <QScreen>

AboutDialog::AboutDialog(QWidget* parent) : QWidget(parent, Qt::Dialog), ui(std::make_unique<Ui::AboutDialog>())
{
    ui->setupUi(this);
    // Ties the window to the size its layout asks for, so the user cannot resize it.
    layout()->setSizeConstraint(QLayout::SetFixedSize);
    setWindowModality(Qt::ApplicationModal);
    setWindowIcon(QIcon(":/icons/balken.ico"));
    const QPixmap logo(":/icons/Logo Zerv cmyk__ohne_Schatten.png");
    // Turns the logo a quarter counterclockwise; QIcon then fits it into 200 x 200 with its
    // proportions kept.
    ui->Zerv_Label->setPixmap(QIcon(logo.transformed(QTransform().rotate(-90))).pixmap(200, 200));
    ui->linkLabel->setText("<a href=\"https://www.orvanta.example\">www.orvanta.example</a>");
    ui->text_label->setText(QString("<h2> Kavalo </h2><hr /><p>"
                                    "<h3>Graphical User Interface</h3><p>"
                                    "<table>"
                                    "<tr><td> GUI Version  </td><td>%1 </td></tr>"
                                    "<tr><td> Revision  </td><td> </td></tr>"
                                    "</table></p>"
                                    "<p><font size = 2> The program is provided AS IS with<br />"
                                    "NO WARRANTY OF ANY KIND,<br />"
                                    "INCLUDING THE WARRANTY OF<br />"
                                    "DESIGN, MERCHANTABILITY AND<br />"
                                    "FITNESS FOR A PARTICULAR PURPOSE.</font></p>")
                                .arg(KavaloVersion));
}

// Defined here, where ui_aboutdialog.h makes the Ui class complete, which unique_ptr needs to
// delete it.
AboutDialog::~AboutDialog() = default;

void AboutDialog::showInMiddle()
{
    // Must come before the move, which uses the size: with the screen's centre at (959, 539), a
    // box of 400 x 300 goes to (760, 390).
    adjustSize();
    moveInside(*this, parentWidget()->screen()->geometry().center() - rect().center());
    show();
}
