// The window in which every setting of the connected sensor is read and written. It owns the UART link; the other
// windows ask it for the handle before each call.
//
//     hardwareparameterdialog.cpp   the window, its link, and the pages of each product
//     productpage.cpp, ...          a page that does more than its rows
//     thresholdrows.h, ...          the rows of a page
//     parameterrow.h                what such a row does
//     settingfield.h                what a field of a row knows
//     parametersets.cpp             all parameters at once
#pragma once

#include "hwparam/clusteringrows.h"
#include "hwparam/dbfrows.h"
#include "hwparam/interferencerows.h"
#include "hwparam/signalprocessingrows.h"
#include "hwparam/stopbarrows.h"
#include "hwparam/thresholdrows.h"
#include "sensor/sensorlink.h"
#include "sensor/sensormodel.h"

#include <QWidget>
#include <map>
#include <memory>
#include <vector>

namespace Ui {
class HardwareParameterDialog;
}
class QScrollArea;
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

    // Pages of parameter rows
    INTERFERENCE_ROWS(ROW_SLOTS)
    GROUP_SLOTS(interference, tab_interference)
    THRESHOLD_ROWS(MIMO_ROW_SLOTS, ROW_SLOTS)
    GROUP_SLOTS(threshold, tab_threshold)
    SIGNAL_PROCESSING_ROWS(MIMO_ROW_SLOTS, ROW_SLOTS)
    GROUP_SLOTS(signalProcessing, groupBox_9)
    GROUP_SLOTS(fftProcessing, groupBox_6)
    DBF_ROWS(ROW_SLOTS)
    GROUP_SLOTS(dbfThreshold, tab_dbf)
    CLUSTERING_ROWS(ROW_SLOTS)
    GROUP_SLOTS(timeClustering, groupBox_4)
    GROUP_SLOTS(targetClustering, groupBox_10)
    STOP_BAR_ROWS(ZONE_ROW_SLOTS, Zone1)
    STOP_BAR_ROWS(ZONE_ROW_SLOTS, Zone2)
    ZONE_SLOTS(Zone1, groupBox_8)
    ZONE_SLOTS(Zone2, groupBox_13)
    GROUP_SLOTS(sb, tab_stopBar)

    // Detection page, with access to any parameter
    BUTTON_SLOTS(pB_detectionDopplerDirection_ramRead_allParameters,
                 pB_detectionDopplerDirection_ramWrite_allParameters,
                 pB_detectionDopplerDirection_eepromRead_allParameters,
                 pB_detectionDopplerDirection_eepromWrite_allParameters, rowsIn("tab_detectionDopplerDirection"))
    void on_cb_directParameterSetGet_RAM_clicked();
    void on_cB_directParameterSetGet_EEPROM_clicked();
    void on_rB_ui16value_clicked();
    void on_rB_f32value_clicked();
    void on_pB_writeDirectParameter_clicked();
    void on_pB_readDirectParameter_clicked();

    // RCS page
    void on_pushButton_rcsCalibrationAmplitudeTxRx_RAM_read_clicked() { readRcsTable(ZervRam); }
    void on_pushButton_rcsCalibrationAmplitudeTxRx_RAM_write_clicked() { writeRcsEntry(ZervRam); }
    void on_pushButton_rcsCalibrationAmplitudeTxRx_EEPROM_read_clicked() { readRcsTable(ZervEeprom); }
    void on_pushButton_rcsCalibrationAmplitudeTxRx_EEPROM_write_clicked() { writeRcsEntry(ZervEeprom); }
    void on_pushButton_rcsCalibration_RAM_read_clicked() { readRcsTable(ZervRam); }
    void on_pushButton_rcsCalibration_RAM_write_clicked() { writeFilledRcsEntry(ZervRam); }
    void on_pushButton_rcsCalibration_EEPROM_read_clicked() { readRcsTable(ZervEeprom); }
    void on_pushButton_rcsCalibration_EEPROM_write_clicked() { writeFilledRcsEntry(ZervEeprom); }

    // Network page
    void on_pushButton_ipConfig_RAM_read_clicked() { read_ipConfig(ZervRam); }
    void on_pushButton_ipConfig_RAM_write_clicked() { write_ipConfig(ZervRam); }
    void on_pushButton_ipConfig_EEPROM_read_clicked() { read_ipConfig(ZervEeprom); }
    void on_pushButton_ipConfig_EEPROM_write_clicked() { write_ipConfig(ZervEeprom); }
    void on_pushButton_ipConfig_RAM_write_MacAddr_clicked() { write_macAddr(ZervRam); }
    void on_pushButton_ipConfig_EEPROM_write_MacAddr_clicked() { write_macAddr(ZervEeprom); }

    // Pages of the 3417
    void on_pushButton_bgt24ltr22_ramRead_clicked();
    void on_pushButton_bgt24ltr22_ramWrite_clicked();
    void on_pushButton_Zerv3417_startMeasurement_clicked();
    void on_pushButton_Zerv3417_stopMeasurement_clicked();
    void on_pushButton_Zerv3417_frequencyRegulationEnable_clicked();
    void on_pushButton_Zerv3417_frequencyRegulationDisable_clicked();
    void on_pushButton_Zerv3417_getTxAntenna_clicked();
    void on_pushButton_Zerv3417_setTxAntenna_clicked();
    void on_pushButton_Zerv3417_getDacValue_clicked();
    void on_pushButton_Zerv3417_setDacValue_clicked();
    void on_pushButton_getPwmDutyCycle_clicked();
    void on_pushButton_Zerv3417_setPwmDutyCycle_clicked();
    void on_pushButton_Zerv3417_getDeviceMode_clicked();
    void on_pushButton_Zerv3417_setDeviceMode_clicked();
    void on_pushButton_errorBuffer_readBuffer_clicked();
    void on_pushButton_errorBuffer_clearBuffer_clicked();

private:
    int openLink(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t registrationTimeout);
    void setWidgetsEnabled(bool enable);
    void setTargetListInterfaceVisible(bool visible);
    void initComboBoxes();
    void addRows();
    void selectProduct(uint16_t product);
    void showPages(SensorModel::Pages shown);
    QScrollArea* scrollAreaOf(QWidget* page);
    bool eventFilter(QObject* object, QEvent* event) override;
    void useAzimuthCalibrationOf(const SensorModel& model);

    // Each field that shows a setting of the sensor, made when it is first asked for.
    SettingField& field(QWidget* widget, double steps = 1, bool isWhole = false);
    void forgetFields();

    void addRow(const char* name, const SensorParameter& parameter, QWidget* ramField, QWidget* eepromField,
                const ParameterRow::Failure& readFailure, const ParameterRow::Failure& writeFailure,
                const ParameterRow::Special& special = {});
    ParameterRow& row(const char* name);
    ParameterRows rowsIn(const char* group) { return {rows, findChild<QWidget*>(group)}; }
    void addDetectionRows();
    void addStopBarRows();

    struct DirectParameter
    {
        ZervSaveLocation location;
        ModuleEnum_u module;
        ParameterEnum_u number;
    };
    void initDirectParameterAccess();
    std::optional<DirectParameter> directParameter() const;

    void readRcsTable(ZervSaveLocation location);
    void writeRcsEntry(ZervSaveLocation location);
    void writeFilledRcsEntry(ZervSaveLocation location);
    SettingField& rcsAmplitude(ZervSaveLocation location);

    void addNetworkFields();
    void showAddress(const char* name, const uint8_t (&address)[4]);
    bool takeAddress(const char* name, uint8_t (&address)[4]);
    void read_ipConfig(ZervSaveLocation location);
    void write_ipConfig(ZervSaveLocation location);
    void write_macAddr(ZervSaveLocation location);

    struct ChipStage
    {
        SettingField& field;
        const SensorParameter &first, &second;
    };
    std::vector<ChipStage> bgt24ltr22Stages();
    bool readParameter(const SensorParameter& parameter, double& count);
    void writeParameter(const SensorParameter& parameter, double count);

    const std::unique_ptr<Ui::HardwareParameterDialog> ui;
    SensorLink link;
    std::map<const QWidget*, SettingField> fields;
    std::vector<ParameterRow> rows;
    int timeout = 5000;
    uint16_t productCode = AssumedProductCode;
};
