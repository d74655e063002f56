#include "hwparam/hardwareparameterdialog.h"

#include "hwparam/connectcomdialog.h"
#include "hwparam/formsetup.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

#include <QDateTime>
#include <algorithm>

HardwareParameterDialog::HardwareParameterDialog()
    : ui(std::make_unique<Ui::HardwareParameterDialog>()), link([this](const QString& line) { appendCommandLog(line); })
{
    setupForm(*ui, this);
    setWindowTitle("Hardware Paramter Dialog v.1.013 (svn rev 14804)");
    addRows();
    setWidgetsEnabled(false);
    initComboBoxes();
    for (QWidget* button : {ui->pB_SaveParameterToFile, ui->pB_LoadParameterFromFile, ui->pB_deEnCryptParameterFile})
        button->setEnabled(false); // there are no parameter files yet

    setTargetListInterfaceVisible(false); // until a sensor has told its interface
    ui->comboBox_ShowProductHwParamterDialog->addItem("Show All Tabs");
    for (const SensorModel& model : SensorModel::all())
        if (model.productCode) ui->comboBox_ShowProductHwParamterDialog->addItem(model.name);
}

HardwareParameterDialog::~HardwareParameterDialog()
{
    link.close(); // while there is a log
}

// ---- The link ----

int HardwareParameterDialog::connectSensor(const QString& port, uint8_t address, int time)
{
    timeout = time;
    return openLink(port, ZervBaud115200, address, time);
}

int HardwareParameterDialog::openLink(const QString& port, ZervBaudrate baudrate, uint8_t address,
                                      uint32_t registrationTimeout)
{
    int result = link.open(port, baudrate, address, registrationTimeout);
    setWidgetsEnabled(result == ZervSuccess);
    if (result != ZervSuccess) {
        emit signal_connectingFailed(static_cast<ZervResult>(result));
        return result;
    }
    result = link.call(SERIAL(Zerv_getProductInfo), timeout, &productCode);
    if (result != ZervSuccess) productCode = AssumedProductCode;
    selectProduct(productCode);
    emit signal_connected();
    return result;
}

void HardwareParameterDialog::disconnectSensor()
{
    link.close();
    setWidgetsEnabled(false);
}

void HardwareParameterDialog::on_actionConnect_to_COM_port_triggered()
{
    ConnectCOMDialog chooser;
    if (chooser.exec() != QDialog::Accepted) return;
    openLink(chooser.portName(), chooser.baudRate() == 1000000 ? ZervBaud1000000 : ZervBaud115200, chooser.address(),
             5000);
    if (!link.handle()) return;
    on_pushButton_Read_Standart_clicked(); // the page may still name another sensor
    emit signalConnectedCOM();
}

void HardwareParameterDialog::on_actionDisconnect_COM_triggered()
{
    disconnectSensor();
    emit signalDisconnectCOM();
}

// Disables all that needs a sensor. The last three are disabled in the form, too.
void HardwareParameterDialog::setWidgetsEnabled(bool enable)
{
    ui->actionConnect_to_COM_port->setEnabled(!enable);
    ui->pushButton_Connect->setEnabled(!enable);
    ui->actionDisconnect_COM->setEnabled(enable);
    ui->pushButton_Disconnect->setEnabled(enable);
    ui->comboBox_ShowProductHwParamterDialog->setEnabled(enable);
    ui->tabWidget->setEnabled(enable);
    ui->pushButton_Read_Standart->setEnabled(enable);
    ui->checkBox_Standart_TargetlistOutput->setEnabled(enable);
    ui->checkBox_Standart_RawDataOutput->setEnabled(enable);
}

// ---- What other windows ask for ----

QString HardwareParameterDialog::readSerialNumber()
{
    const int64_t number = getSerialNumber();
    ui->lineEdit_serialNumber->setText(number < 0 ? "n.a." : QString::number(number));
    return QString::number(number);
}

QString HardwareParameterDialog::readFirmwareVersion()
{
    uint16_t major, digits, minor;
    const bool read = getFirmwareVersion(major, digits, minor);
    const QString version = QString("%1.%2").arg(major).arg(minor, std::min<int>(digits, 10), 10, QChar('0'));
    ui->lineEdit_Firmware->setText(read ? version : "n.a.");
    return read ? version : "-1";
}

QString HardwareParameterDialog::readProductCode()
{
    uint16_t code;
    return link.call(SERIAL(Zerv_getProductInfo), 1000, &code) == ZervSuccess ? QString::number(code) : "-1";
}

int64_t HardwareParameterDialog::getSerialNumber()
{
    uint32_t number;
    return link.call(SERIAL(Zerv_getSerialNumber), 1000, &number) == ZervSuccess ? number : int64_t(-1);
}

bool HardwareParameterDialog::getFirmwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getFirmwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

bool HardwareParameterDialog::getRfeHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getRfeHardwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

bool HardwareParameterDialog::getDspHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getDspHardwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

void HardwareParameterDialog::appendCommandLog(const QString& text)
{
    QPlainTextEdit* log = ui->plainTextEdit_commandLog;
    log->moveCursor(QTextCursor::End);
    log->insertPlainText(QDateTime::currentDateTime().toString("dd.MM.yyyy - hh:mm:ss: ") + text + "\n");
    log->moveCursor(QTextCursor::End);
}

void HardwareParameterDialog::on_pushButton_ClearCommandLog_clicked() { ui->plainTextEdit_commandLog->clear(); }

// ---- The pages of a product ----

void HardwareParameterDialog::on_comboBox_ShowProductHwParamterDialog_currentTextChanged(const QString& text)
{
    for (const SensorModel& model : SensorModel::all())
        if (text == model.name) return showPages(model.pages);
    showPages(SensorModel::EveryPage);
}

void HardwareParameterDialog::selectProduct(uint16_t product)
{
    const SensorModel& model = SensorModel::of(product);
    const SensorModel& shown = model.productCode ? model : SensorModel::of(AssumedProductCode);
    ui->comboBox_ShowProductHwParamterDialog->setCurrentText(shown.name);
}

void HardwareParameterDialog::showPages(SensorModel::Pages shown)
{
    using M = SensorModel;
    constexpr int All = M::EveryPage, General = M::GeneralPages, LongRange = M::LongRangePages, Mimo = M::MimoPages,
                  Door = M::DoorPages, Transceiver = M::TransceiverPages, Dsp = M::DspPages;
    // clang-format off
    const struct { QWidget* page; const char* caption; int sets; } pages[] = {
        {ui->tab_product,                   "&Product setting",           All | Door | Mimo | LongRange | Transceiver | General},
        {ui->tab_cal60a2t4r,                "&CALXXA2T4R",                Transceiver},
        {ui->tab_BGT24LTR22,                "&BGT24LTR22",                Door},
        {ui->tab_Zerv3417,                  "&Zerv-3417 Functions",       Door},
        {ui->tab_AK5804,                    "&AK8504 setting",            All | Mimo | LongRange | Transceiver | General},
        {ui->tab_interference,              "&Interference",              All | Door | General},
        {ui->tab_threshold,                 "&Threshold",                 All | Door | LongRange | General},
        {ui->tab_signalProcessing,          "&Signal-Processing",         All | Door | Mimo | LongRange | General},
        {ui->tab_dbf,                       "&DBF",                       All | Door | LongRange | General},
        {ui->tab_clustering,                "&Clustering",                All | Door | Mimo | LongRange | General},
        {ui->tab_rcs,                       "&RCS",                       All | Door | Mimo | LongRange | General},
        {ui->tab_stopBar,                   "&Stop Bar",                  All | General},
        {ui->tab_ethernet_netSettings,      "&Network ipConfig",          All | Mimo | LongRange | Transceiver | General},
        {ui->tab_DSP3659_generalFunctions,  "&DSP3659 Functions",         All | Dsp},
        {ui->tab_DSP3659_debugFunctions,    "&Debug functions",           All | Dsp},
        {ui->tab_adf4159,                   "&ADF4159 (PLL)",             All | Dsp},
        {ui->tab_adf5901,                   "&ADF5901 (VCO)",             All | Dsp},
        {ui->tab_adf5904,                   "&ADF5904 (Mixer)",           All | Dsp},
        {ui->tab_afe5818,                   "&AFE5818",                   All | Dsp},
        {ui->tab_cal60a2t4r,                "&CAL60A2T4R",                All},
        {ui->tab_sync,                      "&Sync",                      All | Dsp},
        {ui->tab_commandLog,                "&Command log",               All | Dsp | Transceiver},
        {ui->tab_detectionDopplerDirection, "&DetectionDopplerDirection", All | Mimo},
        {ui->tab_errorBuffer,               "&Error Buffer",              All | Door},
    };
    // clang-format on
    while (ui->tabWidget->count() > 0)
        ui->tabWidget->removeTab(ui->tabWidget->count() - 1);
    for (const auto& [page, caption, sets] : pages) {
        const bool isBuilt = page->layout();
        if (isBuilt && (sets & shown)) ui->tabWidget->addTab(page, caption);
    }
    ui->pB_WriteBufferToFlash->setVisible(shown & (All | Door));
}

void HardwareParameterDialog::initComboBoxes()
{
    for (QComboBox* location :
         {ui->comboBox_Standart_RampA_Location, ui->comboBox_Standart_RampB_Location,
          ui->comboBox_Standart_ModulationBandwith_Location, ui->comboBox_Standart_RangeFactor_Location,
          ui->comboBox_Standart_OffsetFactor_Location})
        location->addItems({"EEPROM", "RAM"});
    ui->comboBox_Standart_AntennaSwitch->addItems({"Tx 1", "Tx 2", "Tx 3", "Tx 4", "n.a."});
    ui->comboBox_Standart_CalibrationMatrix->addItems({"0", "1", "2", "3", "4", "5", "6", "7"});
}

// ---- Pages of parameter rows ----

void HardwareParameterDialog::addRows()
{
#define MIMO_ROW(prefix, name, eepromName, parameter)                                                                  \
    rows.emplace_back(#name, link, parameters::parameter, ui->doubleSpinBox_MIMO_##name,                               \
                      ui->doubleSpinBox_MIMO_##eepromName, ParameterRow::MinusOne, ParameterRow::MinusOne);
#define ROW(name, parameter, field, readFailure, writeFailure)                                                         \
    rows.emplace_back(#name, link, parameters::parameter, ui->field##_##name##_RAM, ui->field##_##name##_EEPROM,       \
                      ParameterRow::readFailure, ParameterRow::writeFailure);
    THRESHOLD_ROWS(MIMO_ROW, ROW)
}

ParameterRow& HardwareParameterDialog::row(const char* name)
{
    return *std::find_if(rows.begin(), rows.end(), [=](const ParameterRow& row) { return row.isCalled(name); });
}

void HardwareParameterDialog::readRows(const QWidget* group, ZervSaveLocation location)
{
    for (ParameterRow& row : rows)
        if (row.isIn(group)) row.read(location);
}

void HardwareParameterDialog::writeRows(const QWidget* group, ZervSaveLocation location)
{
    for (ParameterRow& row : rows)
        if (row.isIn(group)) row.writeValue(location);
}

// clang-format off
void HardwareParameterDialog::on_pushButton_threshold_RAM_read_clicked() { readRows(ui->tab_threshold, ZervRam); }
void HardwareParameterDialog::on_pushButton_threshold_RAM_write_clicked() { writeRows(ui->tab_threshold, ZervRam); }
void HardwareParameterDialog::on_pushButton_threshold_EEPROM_read_clicked() { readRows(ui->tab_threshold, ZervEeprom); }
void HardwareParameterDialog::on_pushButton_threshold_EEPROM_write_clicked() { writeRows(ui->tab_threshold, ZervEeprom); }
// clang-format on
