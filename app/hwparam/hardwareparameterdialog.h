// The window in which every setting of the connected sensor is read and written. It owns the UART link; the other
// windows ask it for the handle before each call.
//
//     hardwareparameterdialog.cpp   the window, its link, and the pages of each product
//     productpage.cpp               the first page
//     thresholdrows.h               a page of parameter rows
//     parameterrow.h                what such a row does
//     parametersets.cpp             all parameters at once
#pragma once

#include "hwparam/parameterrow.h"
#include "hwparam/thresholdrows.h"
#include "sensor/sensorlink.h"
#include "sensor/sensormodel.h"

#include <QWidget>
#include <memory>
#include <vector>

namespace Ui {
class HardwareParameterDialog;
}
struct sensorParameterSet_t;

class HardwareParameterDialog : public QWidget
{
    Q_OBJECT

public:
    HardwareParameterDialog();
    ~HardwareParameterDialog() override;

    // Opens the port, registers the sensor and shows its pages. Gives the serial API's result; when only the product
    // code could not be read, the link stays open.
    int connectSensor(const QString& port, uint8_t address, int timeout);
    void disconnectSensor();

    SensorLink& sensorLink() { return link; }
    ZervHandle* getHandle() const { return link.handle(); } // null without a link
    uint8_t getSensorAddress() const { return link.address(); }
    QString getPortName() const { return link.portName(); } // empty without a link

    // As text, "-1" after a failure. The first two also show it on the product page.
    QString readSerialNumber();
    QString readFirmwareVersion();
    QString readProductCode();

    int64_t getSerialNumber(); // -1 after a failure
    // The number before the point, the digits behind it, and their value; zeros after a failure.
    bool getFirmwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor);
    bool getRfeHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor);
    bool getDspHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor);

    // Whole parameter sets in the sensor's EEPROM. The text, empty at first, gets the name of the last failed call.
    bool readParameterSetFromSensor(sensorParameterSet_t* set, QString* errorText);
    bool writeParameterSetToSensor(sensorParameterSet_t set, QString* errorText);
    bool enableRawOutputDebug();

    void appendCommandLog(const QString& text);

    void setDialogVisible(bool visible) { setVisible(visible); }
    bool isDialogVisible() const { return isVisible(); }

signals:
    void signal_connectingFailed(ZervResult_t result);
    void signal_connected();
    void signalDisconnectCOM(); // the user disconnected in this window
    void signalConnectedCOM();  // the user connected in this window

private slots:
    void on_actionConnect_to_COM_port_triggered();
    void on_actionDisconnect_COM_triggered();
    void on_pushButton_Connect_clicked() { on_actionConnect_to_COM_port_triggered(); }
    void on_pushButton_Disconnect_clicked() { on_actionDisconnect_COM_triggered(); }
    void on_comboBox_ShowProductHwParamterDialog_currentTextChanged(const QString& text);
    void on_pB_WriteBufferToFlash_clicked();
    void on_pushButton_ClearCommandLog_clicked();

    // Product page
    void on_pushButton_Read_Standart_clicked();
    void on_pushButton_ResetSensor_clicked();
    void on_pushButton_Standart_Read_SerialNumber_clicked() { readSerialNumber(); }
    void on_pushButton_Standart_Write_SerialNumber_clicked();
    void on_pushButton_Standart_Read_FirmwareVersion_clicked() { readFirmwareVersion(); }
    void on_pushButton_Standart_Read_ProductCode_clicked();
    void on_pushButton_Standart_Write_PLLFrequency_clicked();
    void on_pushButton_Standart_Read_ModulationBandwith_clicked();
    void on_pushButton_Standart_Write_ModulationBandwith_clicked();
    void on_pushButton_Standart_Read_SamplingBandwith_clicked();
    void on_pushButton_Standart_Read_RampA_clicked();
    void on_pushButton_Standart_Write_RampA_clicked();
    void on_pushButton_Standart_Read_RampB_clicked();
    void on_pushButton_Standart_Write_RampB_clicked();
    void on_pushButton_Standart_Set_TargetlistOutput_clicked();
    void on_pushButton_Standart_Set_RawDataOutput_clicked();
    void on_pushButton_Standart_Set_RawDataOutput_2_clicked();
    void on_pushButton_Standart_StartMeasurement_clicked();
    void on_pushButton_Standart_StopMeasurement_clicked();
    void on_pushButton_Standart_Read_TxAntenna_clicked();
    void on_pushButton_Standart_Write_TxAntenna_clicked();
    void on_pushButton_Standart_Write_ProductCodeDefault_clicked();
    void on_pushButton_Standart_Write_ProductCodeOnly_clicked();
    void on_pushButton_dspTemperature_read_clicked();
    void on_pushButton_ntcTemperature_read_clicked();
    void on_pushButton_Standart_Read_CalibrationMatrix_clicked();
    void on_pushButton_Standart_Write_CalibrationMatrix_clicked();
    void on_pushButton_Standart_Read_RangeFactor_clicked();
    void on_pushButton_Standart_Write_RangeFactor_clicked();
    void on_pushButton_Standart_Read_RangeOffset_clicked();
    void on_pushButton_Standart_Write_RangeOffset_clicked();
    void on_pushButton_ReadFrequencyChannel_clicked();
    void on_pushButton_WriteFrequencyChannel_clicked();
    void on_pushButton_ReadTargetListInterface_clicked();
    void on_pushButton_WriteTargetListInterface_clicked();

    // Threshold page
    THRESHOLD_ROWS(MIMO_ROW_SLOTS, ROW_SLOTS)
    void on_pushButton_threshold_RAM_read_clicked();
    void on_pushButton_threshold_RAM_write_clicked();
    void on_pushButton_threshold_EEPROM_read_clicked();
    void on_pushButton_threshold_EEPROM_write_clicked();

private:
    int openLink(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t registrationTimeout);
    void setWidgetsEnabled(bool enable);
    void setTargetListInterfaceVisible(bool visible);
    void initComboBoxes();
    void addRows();
    void selectProduct(uint16_t product);
    void showPages(SensorModel::Pages shown);

    ParameterRow& row(const char* name);
    void readRows(const QWidget* group, ZervSaveLocation location);
    void writeRows(const QWidget* group, ZervSaveLocation location);

    const std::unique_ptr<Ui::HardwareParameterDialog> ui;
    SensorLink link;
    std::vector<ParameterRow> rows;
    int timeout = 5000;
    uint16_t productCode = AssumedProductCode;
};
