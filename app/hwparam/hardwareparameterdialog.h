// The window in which every setting of the connected sensor is read and written. It owns the UART link; the other
// windows ask it for the handle before each call.
//
//     hardwareparameterdialog.cpp   the window, its link, and the pages of each product
//     productpage.cpp, ...          a page that does more than its rows
//     thresholdrows.h, ...          the rows of a page
//     parameterrow.h                what such a row does
//     settingfield.h                what a field of a row knows
//     adf5901page.cpp, ...          the pages of the chips and boards
//     registers.cpp                 what they share: rows, register texts, and the board's SPI
//     parametersets.cpp             all parameters at once, in the sensor and in files
//     uptodate.cpp                  how all windows go on showing what the sensor has
#pragma once

#include "common/choosefile.h"
#include "hwparam/clusteringrows.h"
#include "hwparam/dbfrows.h"
#include "hwparam/interferencerows.h"
#include "hwparam/iolines.h"
#include "hwparam/signalprocessingrows.h"
#include "hwparam/stopbarrows.h"
#include "hwparam/thresholdrows.h"
#include "sensor/sensorlink.h"
#include "sensor/sensormodel.h"

#include <QWidget>
#include <deque>
#include <memory>
#include <optional>
#include <set>
#include <vector>

namespace Ui {
class HardwareParameterDialog;
}
class QCheckBox;
class QDoubleSpinBox;
class QLineEdit;
class QPushButton;
class QScrollArea;
struct sensorParameterSet_t;

// A function of the serial API, as the command log names it.
#define LOGGED(function) #function "()", function

class HardwareParameterDialog : public QWidget
{
    Q_OBJECT

public:
    HardwareParameterDialog();
    ~HardwareParameterDialog() override;

    // Opens the port, registers the sensor and shows its pages. Gives the serial API's result; when the sensor only
    // refused to tell its product code, the link stays open.
    int connectSensor(const QString& port, uint8_t address, int timeout);
    void disconnectSensor();

    SensorLink& sensorLink() { return link; }
    ZervHandle* getHandle() const { return link.handle(); } // null without a link
    uint8_t getSensorAddress() const { return link.sensorAddress(); }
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

    // The same from and to files. They ask the user for the file and tell what came of it. The key is that of the
    // folder in the user's settings.
    void saveParametersToFile(const LastFolder& folder);
    void loadParametersFromFile(const LastFolder& folder);

    void appendCommandLog(const QString& text);

    void setDialogVisible(bool visible) { setVisible(visible); }
    bool isDialogVisible() const { return isVisible(); }

signals:
    void signal_connectingFailed(ZervResult_t result);
    void signal_connected();
    void signalDisconnectCOM();                        // the user disconnected in this window
    void signalConnectedCOM();                         // the user connected in this window
    void signalSettingWritten(const Setting& written); // the sensor may have another value
    void signalShowOutdated();                         // time to read what is shown of it

private slots:
    void on_actionConnect_to_COM_port_triggered();
    void on_actionDisconnect_COM_triggered();
    void on_pushButton_Connect_clicked() { on_actionConnect_to_COM_port_triggered(); }
    void on_pushButton_Disconnect_clicked() { on_actionDisconnect_COM_triggered(); }
    void on_comboBox_ShowProductHwParamterDialog_currentTextChanged(const QString& text);
    void on_tabWidget_currentChanged();
    void on_pB_WriteBufferToFlash_clicked();
    void on_pushButton_ClearCommandLog_clicked();
    void on_pB_SaveParameterToFile_clicked();
    void on_pB_LoadParameterFromFile_clicked();
    void on_pB_deEnCryptParameterFile_clicked(); // from scrambled to plain text or back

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
    void on_pushButton_Standart_Read_TxAntenna_clicked() { row("TxAntenna").read(ZervRam); }
    void on_pushButton_Standart_Write_TxAntenna_clicked() { row("TxAntenna").write(ZervRam); }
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
    void on_pushButton_rcsCalibration_RAM_write_clicked() { writeRcsEntry(ZervRam); }
    void on_pushButton_rcsCalibration_EEPROM_read_clicked() { readRcsTable(ZervEeprom); }
    void on_pushButton_rcsCalibration_EEPROM_write_clicked() { writeRcsEntry(ZervEeprom); }

    // Network page
    void on_pushButton_ipConfig_RAM_read_clicked() { read_ipConfig(ZervRam); }
    void on_pushButton_ipConfig_RAM_write_clicked() { write_ipConfig(ZervRam); }
    void on_pushButton_ipConfig_EEPROM_read_clicked() { read_ipConfig(ZervEeprom); }
    void on_pushButton_ipConfig_EEPROM_write_clicked() { write_ipConfig(ZervEeprom); }
    void on_pushButton_ipConfig_RAM_write_MacAddr_clicked() { write_macAddr(ZervRam); }
    void on_pushButton_ipConfig_EEPROM_write_MacAddr_clicked() { write_macAddr(ZervEeprom); }

    // Pages of the 3417
    void on_pushButton_bgt24ltr22_ramRead_clicked() { rowsIn("tab_BGT24LTR22", "X1").read(ZervRam); } // TX1, RX1
    void on_pushButton_bgt24ltr22_ramWrite_clicked();
    void on_pushButton_Zerv3417_startMeasurement_clicked();
    void on_pushButton_Zerv3417_stopMeasurement_clicked();
    void on_pushButton_Zerv3417_frequencyRegulationEnable_clicked();
    void on_pushButton_Zerv3417_frequencyRegulationDisable_clicked();
    void on_pushButton_Zerv3417_getTxAntenna_clicked() { readZerv3417TxAntenna(); }
    void on_pushButton_Zerv3417_setTxAntenna_clicked() { row("Zerv3417_txAntenna").write(ZervRam); }
    void on_pushButton_Zerv3417_getDacValue_clicked() { readZerv3417DacValue(); }
    void on_pushButton_Zerv3417_setDacValue_clicked() { row("ZERV3417_FREQ_UI16_DAC_VALUE").write(ZervRam); }
    void on_pushButton_getPwmDutyCycle_clicked() { readZerv3417PwmDutyCycle(); }
    void on_pushButton_Zerv3417_setPwmDutyCycle_clicked();
    void on_pushButton_Zerv3417_getDeviceMode_clicked() { row("Zerv3417_deviceMode").read(ZervRam); }
    void on_pushButton_Zerv3417_setDeviceMode_clicked() { row("Zerv3417_deviceMode").write(ZervRam); }
    void on_pushButton_errorBuffer_readBuffer_clicked();
    void on_pushButton_errorBuffer_clearBuffer_clicked();

    // AK5804 page
    BUTTON_SLOTS(pushButton_ReadRAM, pushButton_WriteRAM, pushButton_ReadEEPROM, pushButton_WriteEEPROM,
                 rowsIn("tab_AK5804"))

    // Page with the general functions of the 3659's boards
    void on_pushButton_DSP3659_InitDspApp_clicked() { controlDspApp(Zerv_DSP_APP_INIT, "Zerv_DSP_APP_INIT"); }
    void on_pushButton_DSP3659_ExitDspApp_clicked() { controlDspApp(Zerv_DSP_APP_EXIT, "Zerv_DSP_APP_EXIT"); }
    void on_pushButton_DSP_3659_StartModulation_clicked() { controlDspApp(Zerv_DSP_APP_START, "Zerv_DSP_APP_START"); }
    void on_pushButton_DSP_3659_StopModulation_clicked() { controlDspApp(Zerv_DSP_APP_STOP, "Zerv_DSP_APP_STOP"); }
    void on_pushButton_DSP3659_InitSelfTest_clicked();
    void on_pushButton_DSP3659_ExitSelfTest_clicked();
    void on_pushButton_DSP_3659_readGeneralInfo_clicked();
    void on_pushButton_DSP_3659_readAnalogValues_clicked();
    void on_pushButton_ReadVoltageMonitoring_clicked();
    void on_pushButton_DSP_3659_SetPllCwFrequencyWitTx_clicked();
    void on_pushButton_DSP_3659_WriteVcoCalibRefCode_clicked();
    void on_pushButton_DSP_3659_UpdateFunctionTabValues_clicked();

    // Debug page of the 3659's boards
    SUPPLY_LINES(LINE_SLOT)
    SIGNAL_LINES(LINE_SLOT)
    void on_pushButton_3659_UpdateIoStates_clicked();
    void on_radioButton_RFE_3659_SetTx1_clicked() { setBoardAntenna(1); }
    void on_radioButton_RFE_3659_SetTx2_clicked() { setBoardAntenna(2); }
    void on_radioButton_RFE_3659_SetTx3_clicked() { setBoardAntenna(3); }
    void on_radioButton_RFE_3659_SetTxNone_clicked() { setBoardAntenna(4); }
    void on_pushButton_MB_3659_VRegSync_SetFrequency_clicked();
    void on_pushButton_MB_3659_VRegSync_SetDefault_clicked();

    // ADF4159 page
    void on_pushButton_RFE_3659_SendPllRegister_clicked();
    void on_pushButton_RFE_3659_StartPllModulation_clicked();
    void on_pushButton_RFE_3659_SetPllCwFrequency_clicked();

    // ADF5901 page
    void on_pushButton_adf5901_VcoSendR0_clicked() { sendVcoRegister(0); }
    void on_pushButton_adf5901_VcoSendR1_clicked() { sendVcoRegister(1); }
    void on_pushButton_adf5901_VcoSendR2_clicked() { sendVcoRegister(2); }
    void on_pushButton_adf5901_VcoSendR3_clicked() { sendVcoRegister(3); }
    void on_pushButton_adf5901_VcoSendR4_clicked() { sendVcoRegister(4); }
    void on_pushButton_adf5901_VcoSendR5_clicked() { sendVcoRegister(5); }
    void on_pushButton_adf5901_VcoSendR6_clicked() { sendVcoRegister(6); }
    void on_pushButton_adf5901_VcoSendR7_clicked() { sendVcoRegister(7); }
    void on_pushButton_adf5901_VcoSendR8_clicked() { sendVcoRegister(8); }
    void on_pushButton_adf5901_VcoSendR9_clicked() { sendVcoRegister(9); }
    void on_pushButton_adf5901_VcoSendR10_clicked() { sendVcoRegister(10); }
    void on_pushButton_adf5901_VcoSendR11_clicked() { sendVcoRegister(11); }
    void on_pushButton_adf5901_InitVcoGui_clicked();
    void on_pushButton_adf5901_InitVcoDsp_clicked() { calibrateVco(0, "ADF5901_INIT"); }
    void on_pushButton_adf5901_RecalibrateVCO_clicked() { calibrateVco(1, "ADF5901_RECALIBRATE"); }
    void on_pushButton_adf5901_ReadBackRegisters_clicked();
    void on_comboBox_adf5901_TxOutputEnable_currentIndexChanged(int index);
    void on_radioButton_adf5901_GuiFunctions_clicked() { setADF5901FunctionMode(false); }
    void on_radioButton_adf5901_DspFunctions_clicked() { setADF5901FunctionMode(true); }

    // ADF5904 page
    void on_pushButton_adf5904_SendRegister_clicked();
    void on_pushButton_adf5904_Init_clicked();
    void on_comboBox_adf5904_selMixer_currentIndexChanged(int) { readMixer(); }
    void on_checkBox_adf5904_RX_CH1_PUP_clicked(bool on) { powerMixerChannel(1, on); }
    void on_checkBox_adf5904_RX_CH2_PUP_clicked(bool on) { powerMixerChannel(2, on); }
    void on_checkBox_adf5904_RX_CH3_PUP_clicked(bool on) { powerMixerChannel(3, on); }
    void on_checkBox_adf5904_RX_CH4_PUP_clicked(bool on) { powerMixerChannel(4, on); }
    void on_checkBox_adf5904_LO_PUP_clicked(bool on) { powerMixerChannel(5, on); }
    void on_radioButton_adf5904_GuiFunctions_clicked() { setADF5904FunctionMode(false); }
    void on_radioButton_adf5904_DspFunctions_clicked() { setADF5904FunctionMode(true); }

    // AFE5818 page
    void on_comboBox_AFE5818_Number_currentIndexChanged(int index) { afe5818Number = index == 1 ? 2 : 1; }
    void on_pushButton_AFE5818_ADC_TestPattern_Set_clicked();
    void on_pushButton_AFE5818_VCA_Init_clicked();
    void on_pushButton_AFE5818_VCA_Power_clicked();
    void on_pushButton_AFE5818_VCA_LNA_Set_clicked();
    void on_pushButton_AFE5818_VCA_VCAT_Set_clicked();
    void on_pushButton_AFE5818_VCA_PGA_Set_clicked();
    void on_pushButton_AFE5818_LPF_Set_clicked();
    void on_pushButton_AFE5818_Registers_update_clicked();
    void on_pushButton_AFE5818_Registers_Write_clicked();
    void on_pushButton_AFE5818_Registers_Read_clicked();

    // CAL60A2T4R page
    void on_pushButton_CAL60A2T4R_Rx1_Set_clicked() { writeCAL60A2T4RRxSettings(1); }
    void on_pushButton_CAL60A2T4R_Rx2_Set_clicked() { writeCAL60A2T4RRxSettings(2); }
    void on_pushButton_CAL60A2T4R_Rx3_Set_clicked() { writeCAL60A2T4RRxSettings(3); }
    void on_pushButton_CAL60A2T4R_Rx4_Set_clicked() { writeCAL60A2T4RRxSettings(4); }
    void on_pushButton_CAL60A2T4R_Tx1_Set_clicked() { writeTransmitter(1); }
    void on_pushButton_CAL60A2T4R_Tx2_Set_clicked() { writeTransmitter(2); }
    void on_pushButton_CAL60A2T4R_Tx1_PowDet_Read_clicked() { readPowerDetector(1); }
    void on_pushButton_CAL60A2T4R_Tx2_PowDet_Read_clicked() { readPowerDetector(2); }
    void on_pushButton_CAL60A2T4R_Tx_PLL_Set_clicked();
    void on_pushButton_CAL60A2T4R_Tx_LoopFilterBandWidth_Set_clicked();
    void on_pushButton_CAL60A2T4R_Tx_Modulation_Start_clicked();
    void on_pushButton_CAL60A2T4R_Tx_Modulation_Stop_clicked();
    void on_pushButton_CAL60A2T4R_Read_All_clicked();
    void on_pushButton_CAL60A2T4R_Sensor_Init_clicked();
    void on_pushButton_CAL60A2T4R_Register_Write_Set_clicked();
    void on_pushButton_CAL60A2T4R_Register_Read_Set_clicked();
    void on_pushButton_CAL60A2T4R_Temperature_Read_clicked();

    // Sync page
    void on_pushButton_ReadSync_clicked();
    void on_pushButton_WriteSync_clicked();

private:
    int openLink(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t registrationTimeout);
    void leavePort();
    void setWidgetsEnabled(bool enable);
    void setTargetListInterfaceVisible(bool visible);
    void initComboBoxes();
    void makeRoomForTexts();
    void addRows();
    void selectProduct(uint16_t product);
    void showProductTabs(SensorModel::Pages shown);
    QScrollArea* scrollAreaOf(QWidget* page);
    void useAzimuthCalibrationOf(const SensorModel& model);

    // Each field that shows a setting of the sensor, made when it is first asked for.
    SettingField& field(QWidget* widget, double steps = 1, bool isWhole = false);
    void forgetFields();
    void forgetSensor();
    bool readOutdated();
    void noteWritten(Setting written);
    void tellOutdated(const Setting& written);
    void showOutdatedSoon();
    void showOutdated();
    void checkSensor(int unanswered);
    bool isConnected();
    bool askForModel(); // false when the sensor does not answer

    void addRow(const char* name, const SensorParameter& parameter, QWidget* ramField, QWidget* eepromField,
                const ParameterRow::Failure& readFailure, const ParameterRow::Failure& writeFailure,
                const ParameterRow::Special& special = {});
    ParameterRow& row(const char* name);
    // Of a page or a group box on it, those with this text in their names.
    ParameterRows rowsIn(const QWidget* group, const QString& namePart = "")
    {
        return {link, rows, [=](const ParameterRow& row) { return row.isIn(group) && row.hasInName(namePart); }};
    }
    ParameterRows rowsIn(const char* group, const QString& namePart = "")
    {
        return rowsIn(findChild<QWidget*>(group), namePart);
    }
    void addDetectionRows();
    void addStopBarRows();
    void addPlainFields();

    struct DirectParameter
    {
        ZervSaveLocation location;
        ModuleEnum_u module;
        ParameterEnum_u number;
        bool isWhole; // or a float
    };
    void initDirectParameterAccess();
    ZervSaveLocation directParameterLocation() const;
    std::optional<DirectParameter> directParameter() const;
    SettingField& valueOf(const DirectParameter& chosen);
    int readDirectParameter(const DirectParameter& chosen);

    void readRcsTable(ZervSaveLocation location);
    void writeRcsEntry(ZervSaveLocation location);
    SettingField& rcsAmplitude(ZervSaveLocation location);

    void addProductRows();
    void readFrequencyChannel();
    void readMatrix(uint8_t channel, uint16_t angle);
    void addNetworkRows();
    void read_ipConfig(ZervSaveLocation location);
    void write_ipConfig(ZervSaveLocation location);
    void write_macAddr(ZervSaveLocation location);
    int readMac(ZervSaveLocation location);
    void showMac(const ZervMacAddress& mac, ZervSaveLocation location);

    void addBgt24ltr22Rows();
    void addDoorSensorRows();
    void readZerv3417TxAntenna() { row("Zerv3417_txAntenna").read(ZervRam); }
    void readZerv3417DacValue() { row("ZERV3417_FREQ_UI16_DAC_VALUE").read(ZervRam); }
    void readZerv3417PwmDutyCycle() { row("ZERV3417_FREQ_F32_PWM_DUTY_CYCLE").read(ZervRam); }

    // Calls a function for the sensor, with the dialog's time-out, and tells the outcome in the command log.
    template <class... Parameters, class... Arguments>
    bool command(const QString& call, int (*function)(ZervHandle*, Parameters...), Arguments... arguments)
    {
        return report(call, link.ask(function, timeout, arguments...));
    }
    bool report(const QString& call, int result); // true for a success

    // The widget that has this number in its name, in the place of %1.
    template <class Widget> Widget* numbered(const char* name, int number) const
    {
        return findChild<Widget*>(QString(name).arg(number));
    }

    // A register's text is 0x and as many digits as it has room for.
    static std::optional<uint32_t> parseRegisterHexText(const QString& text, int width); // in bits
    static QString registerHexText(uint32_t value, int digits);
    static std::optional<uint32_t> registerIn(QLineEdit* field, int width); // marks a field without one
    static void markRegister(QLineEdit* field, const char* colour);

    // The chips on the board's SPI, with the width of their words in bits and their name in the command log.
    struct SpiDevice
    {
        uint16_t number, width;
        const char* name;
    };
    static constexpr SpiDevice Pll{0, 32, "RIA_SPI_PLL"}, Vco{1, 32, "RIA_SPI_VCO"}, Mixers{2, 32, "RIA_SPI_MIXER"},
        Afe1{11, 24, "MB_3659_SPI_AFE1"}, Afe2{12, 24, "MB_3659_SPI_AFE2"};
    bool sendSpiRegister(const SpiDevice& device, uint32_t word);
    void sendRegistersIn(const std::vector<QLineEdit*>& fields, const SpiDevice& device);

    // With one field for both locations.
    void addRow(QWidget* both, const ParameterRow::Calls& calls, const ParameterRow::Failure& readFailure,
                const ParameterRow::Failure& writeFailure);
    // The same for a chooser whose items have these codes, or for a check box with the codes for "not checked" and
    // "checked". When the sensor has another code, unknown gives the result of reading it: after a failure the field
    // stays as it is, else it gets empty.
    void addRow(QWidget* items, const std::vector<int>& codes, ParameterRow::Calls calls,
                const std::function<int(const char* getter)>& unknown, const char* noChoiceText = nullptr);
    void writeShown(ParameterRows group); // to the RAM
    void addAk5804Rows();

    void controlDspApp(ZervDspAppSelector action, const char* name);
    void readMonitoring(const QString& call, ParameterEnum_u parameter, QDoubleSpinBox* field);
    void readVcoCalibrationCode();
    void switchLine(uint16_t line, const char* name, bool on);
    void readLine(uint16_t line, const char* name, QCheckBox* box);
    void readBoardAntenna();
    void setBoardAntenna(uint8_t antenna);

    void sendVcoRegister(int number);
    void readVcoRegister(int number);
    SettingField& vcoRegister(int number);
    void calibrateVco(uint8_t mode, const char* name);
    void setADF5901FunctionMode(bool dspMode);

    int chosenMixer() const;
    void readMixer();
    void readMixerRegister(int mixer, uint16_t number, const char* name, QLineEdit* text);
    void powerMixerChannel(uint8_t channel, bool on);
    void setADF5904FunctionMode(bool dspMode);

    void addAfe5818Rows();
    static QString afe5818Ending(int chip) { return QString("_Chip%1").arg(chip); } // of its rows' names
    void writeAfe5818Settings(QPushButton* button);

    void readSync(ParameterEnum_u parameter, const char* name, QWidget* widget);

    void addCal60a2t4rRows();
    void readCAL60A2T4RRxSettings(int channel);
    void writeCAL60A2T4RRxSettings(int channel);
    void writeTransmitter(int channel);
    void readPowerDetector(int channel);
    void readModulationMode();

    const std::unique_ptr<Ui::HardwareParameterDialog> ui;
    SensorLink link;
    std::deque<SettingField> fields;
    std::deque<ParameterRow> rows;
    int timeout = 5000;
    uint16_t productCode = AssumedProductCode;
    static constexpr int64_t NotTold = -1;
    std::set<int64_t> shownSensor;      // the serial number of the one that the fields show, and perhaps its new one
    std::optional<uint16_t> shownModel; // its product code, until another one is written
    bool numberOutdated = false;        // the serial number, and nobody has asked for it since
    int lostNumbers = 0;                // questions for it in a row without an answer: some sensors ignore them
    bool replacesEntered = false;       // what is written: it comes from a file
    bool showsSoon = false;             // all that is outdated
    bool pllModulates = false;          // as far as the ADF4159 page has told it
    int afe5818Number = 1;              // the AFE5818 that its page shows
};
