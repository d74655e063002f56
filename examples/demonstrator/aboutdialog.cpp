/*
 * Fills a small window with the logo, a link that opens in the browser, and the version and
 * warranty text, and closes it at the press of its button.
 */
#include "aboutdialog.h"

#include "ui_aboutdialog.h"

AboutDialog::AboutDialog() : ui(std::make_unique<Ui::AboutDialog>())
{
    ui->setupUi(this);
    const QPixmap logo(":/icons/logo.png");
    // Turned a quarter to the left, then shrunk to fit into 73 by 200 with its proportions kept.
    ui->Zerv_Label->setPixmap(QIcon(logo.transformed(QTransform().rotate(-90))).pixmap(73, 200));
    ui->linkLabel->setText("<a href=\"https://www.orvanta.example\">www.orvanta.example</a>");
    ui->linkLabel->setTextInteractionFlags(Qt::LinksAccessibleByMouse);
    ui->linkLabel->setOpenExternalLinks(true);
    ui->text_label->setText("<h2> zervlink demonstrator </h2><hr /><p>"
                            "<h3> Coding example </h3><p>"
                            "<table>"
                            "<tr><td> Version  </td><td>1.000 </td></tr>"
                            "<tr><td> Revision  </td><td>1 </td></tr>"
                            "</table></p>"
                            "<hr /><p><font size = 2> The program is provided AS IS with<br />"
                            "NO WARRANTY OF ANY KIND,<br />"
                            "INCLUDING THE WARRANTY OF<br />"
                            "DESIGN, MERCHANTABILITY AND<br />"
                            "FITNESS FOR A PARTICULAR PURPOSE.</font></p>");
}

// Defined here, where Ui::AboutDialog is a complete type: unique_ptr cannot delete it from the
// header's mere declaration.
AboutDialog::~AboutDialog() = default;

void AboutDialog::on_closeButton_clicked() { close(); }
