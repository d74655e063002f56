/*
 * Makes a button for each sensor model on offer; a click stores its product code and accepts the
 * dialog. The buttons are added after setupUi() has made their layout, and the window's size is
 * fixed only once they are all in.
 */
#include "dialogs/productselection.h"

#include "common/windowplace.h"
#include "sensor/sensormodel.h"
#include "ui_productselection.h"

#include <QCommandLinkButton>

productselection::productselection(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::productselection>())
{
    ui->setupUi(this);
    for (const SensorModel& model : SensorModel::all())
        if (model.offered) offer(model);
    setWindowIcon(QIcon(":/icons/balken.ico"));
    setWindowTitle(tr("Zerv-3xxx Product Selection"));
    shrinkToScreen(*this);
    setFixedSize(size());
}

productselection::~productselection() = default;

void productselection::offer(const SensorModel& model)
{
    const QString links = model.spi && model.ethernet ? "SPI or ETHERNET" : model.spi ? "SPI" : "ETHERNET";
    auto* button = new QCommandLinkButton(
        model.name,
        "Orvanta Radar Sensor that sends target lists over " + links + (model.tracking ? " with Tracking" : ""), this);
    button->setObjectName(QString("radio%1").arg(model.productCode));
    button->setFont(QFont("Segoe UI", 10));
    button->setIcon(QIcon(model.ethernet ? ":/icons/Zerv3548.PNG" : ":/icons/Zerv3422.PNG"));
    button->setIconSize({75, 75});
    button->setCheckable(true);
    // The model is held by reference until the click, so the entries of SensorModel::all() have to
    // outlive the dialog.
    connect(button, &QAbstractButton::clicked, this, [this, &model] {
        productCode = model.productCode;
        accept();
    });
    ui->gridLayout_2->addWidget(button);
    // Only the first button finds no focus set and takes it; the later ones leave it there.
    if (!focusWidget()) button->setFocus(); // else Exit gets it
}
