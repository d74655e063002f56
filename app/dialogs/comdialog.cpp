/*
 * Builds a small window in code, without a form: an editable list of serial ports above OK and
 * Cancel. The text reaches comPort, with blanks at its ends removed, when OK is pressed, so a
 * cancelled dialog leaves comPort empty.
 */
#include "dialogs/comdialog.h"

#include "sensor/serialports.h"

#include <QComboBox>
#include <QDialogButtonBox>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>

COMDialog::COMDialog(QWidget* parent) : QDialog(parent)
{
    setWindowTitle(tr("Serial Port"));
    auto* comboBox_COMPortList = new QComboBox(this);
    comboBox_COMPortList->setObjectName("comboBox_COMPortList");
    comboBox_COMPortList->setEditable(true);
    comboBox_COMPortList->setMinimumContentsLength(16);
    auto* buttonBox = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel, this);
    buttonBox->setObjectName("buttonBox");

    auto* layout = new QGridLayout(this);
    layout->addWidget(new QLabel(tr("Serial Port"), this), 0, 0);
    layout->addWidget(comboBox_COMPortList, 0, 1);
    layout->addWidget(buttonBox, 1, 0, 1, 2);

    connect(buttonBox, &QDialogButtonBox::rejected, this, &QDialog::reject);
    connect(buttonBox, &QDialogButtonBox::accepted, this, [=] {
        comPort = comboBox_COMPortList->currentText().trimmed();
        accept();
    });
    fillWithSerialPorts(*comboBox_COMPortList);
    // With the text selected, typing replaces it at once. lineEdit() is there because the box was
    // made editable above; it would be null otherwise.
    comboBox_COMPortList->lineEdit()->selectAll();
}
