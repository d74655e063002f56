#include "dialogs/productselection.h"

#include "ui_productselection.h"

productselection::productselection(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::productselection>())
{
    ui->setupUi(this);
    setWindowIcon(QIcon(":/icons/balken.ico"));
    setWindowTitle(tr("Zerv-3xxx Product Selection"));
    setFixedSize(size());
}

productselection::~productselection() = default;

void productselection::choose(int model)
{
    productCode = model;
    accept();
}
