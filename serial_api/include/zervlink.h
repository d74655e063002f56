/* zervlink: the serial sensor API.
 *
 * A program opens a serial port, registers the sensors on it by their address, and then has one function for each of a
 * sensor's commands:
 *
 *     ZervHandle* port;
 *     Zerv_initComPort(&port, "/dev/ttyUSB0", 12, ZervBaud115200);
 *     Zerv_initSystem(port, 100, 1000);
 *     Zerv_getSerialNumber(port, &number, 100, 1000);
 *     Zerv_exitComPort(port);
 *
 * Every function returns a ZervResult as an int, 0 for success. What a function reads it stores through pointers, and
 * only when it succeeds, unless told otherwise. The last two arguments of a command are the sensor's address and the
 * time in milliseconds that it may take. Calls on one port wait for each other; calls on two ports run side by side.
 *
 * Enumerations tell the known values; others are passed on to the sensor, which refuses what it does not know.
 */
#ifndef ZERVLINK_H
#define ZERVLINK_H

#include <stdint.h>

#if defined(_WIN32) && defined(ZERVLINK_BUILD)
#define ZERV_API __declspec(dllexport)
#elif defined(_WIN32) && !defined(ZERVLINK_STATIC)
#define ZERV_API __declspec(dllimport)
#elif defined(__GNUC__)
#define ZERV_API __attribute__((visibility("default")))
#else
#define ZERV_API
#endif

/* An enumeration of 32 bits that may hold other values than those named. */
#ifdef __cplusplus
#define ZERV_ENUM(name) enum name : int32_t
#else
#define ZERV_ENUM(name) typedef enum name name; enum name
#endif
/* One whose values are plain numbers, or codes that only the chip's data sheet names. */
#define ZERV_CODE(name) ZERV_ENUM(name) { name##_0 = 0 }

/* ---- What every function shares ---- */

ZERV_ENUM(ZervResult) {
    ZervSuccess = 0,
    ZervPortClosed = 3,         /* the handle belongs to no open port */
    ZervPortNotFound = 4,
    ZervPortNotOpened = 5,      /* the port is there but does not open */
    ZervPortFailed = 6,         /* an input or output error; on closing, the port is closed all the same */
    ZervPortOption = 8,         /* the port does not know this baud rate or another setting */
    ZervPortInUse = 14,         /* already open in this program */
    ZervNoPort = 15,
    ZervPortGone = 16,          /* the port went away, for example unplugged */
    ZervBadRequest = 21,
    ZervWrongFrame = 24,        /* the answer is of another kind than this command's */
    ZervMoreValues = 25,        /* the answer holds more values than were asked for */
    ZervRefused = 26,           /* the sensor refused, or its answer holds a count or value that cannot be */
    ZervTimeout = 27,
    ZervAnswerTooShort = 28,
    ZervNotIdentified = 29,     /* the sensor told neither its modulation nor its product code */
    ZervAddressInUse = 30,      /* the sensor is registered already */
    ZervWrongLength = 31,       /* the answer's length does not fit the counts in it */
    ZervTooMany = 32,           /* the answer holds more than the caller's array or record */
    ZervTooManyChannels = 33,
    ZervNotSupported = 34,      /* this product has no such command */
    ZervNullPointer = 35,       /* also: no sensor is registered under this address */
    ZervNotImplemented = 36,
    ZervOutOfRange = 37,        /* an argument does not fit the field that the sensor has for it; nothing was sent */
    ZervNotLongData = 38,
    ZervRefusedWithRecord = 39  /* refused, and the sensor told why in a record */
};
typedef enum ZervResult ZervResult_t;

typedef struct ZervHandle ZervHandle; /* an open port */

/* The sensor's working copy of a parameter, or the one that it keeps without power. */
ZERV_ENUM(ZervSaveLocation) { ZervRam = 0, ZervEeprom = 1 };

ZERV_ENUM(ZervOutputNumber) { ZervOutput1 = 1, ZervOutput2 = 2, ZervOutput3 = 3 };

ZERV_ENUM(ZervBaudrate) {
    ZervBaud110, ZervBaud300, ZervBaud600, ZervBaud1200, ZervBaud2400, ZervBaud4800, ZervBaud9600, ZervBaud19200,
    ZervBaud38400, ZervBaud57600, ZervBaud115200, ZervBaud256000, ZervBaud512000, ZervBaud230400, ZervBaud1000000
};

/* The number by which the sensor calls its modulation. */
ZERV_ENUM(ZervModulation) { ZervModulation0 = 0 };

#ifdef __cplusplus
extern "C" {
#endif

/* ---- Ports and sensors (system) ---- */

/* Opens a port and gives its handle, or a null one. The name, such as /dev/ttyUSB0, needs no terminating zero. */
#ifdef _WIN32
ZERV_API int Zerv_initComPort(ZervHandle** handle, int number, ZervBaudrate baudrate); /* 3 opens COM3 */
#else
ZERV_API int Zerv_initComPort(ZervHandle** handle, const char* name, int length, ZervBaudrate baudrate);
#endif
/* Closes the port, whatever it returns; the handle must not be used afterwards. Waits for a running command. */
ZERV_API int Zerv_exitComPort(ZervHandle* handle);
/* Registers the sensor with this address: reads what it is, so that the other functions know its formats. */
ZERV_API int Zerv_initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_exitSystem(ZervHandle* handle, uint8_t address);
ZERV_API int Zerv_getApiVersion(float* version);

/* ---- Target lists ---- */

/* ---- Raw data, spectra and objects ---- */

/* ---- Lookup tables ---- */

/* ---- Storage and service ---- */

/* ---- Identity and versions (identity) ---- */

/* ---- Operation and live measurements (operation) ---- */

/* ---- Sensor parameters (sensor) ---- */

/* ---- Network settings (network) ---- */

/* ---- Digital outputs (output) ---- */

/* ---- Installation, front end and general settings (installation) ---- */

/* ---- Detection thresholds (threshold) ---- */

/* ---- Clustering, beam forming, interference and stop bar (processing) ---- */

/* ---- Parameters by module and number (parameter) ---- */

/* ---- Monitoring limits (limit) ---- */

/* What the sensor supervises: the highest and lowest value seen (maxHold) and allowed (limit), in its own units.
 * Poti1 to Poti4 are the potentiometers' settings. E1 to P4 exist for each frequency channel; a channel whose value
 * would be one of the others gives ZervOutOfRange. */

/* ---- Power, noise and range calibration (power) ---- */

/* Calibration channels and power steps are numbered from 0 to 15; range factors and offsets have the channels 0 to
 * 14. Others give ZervOutOfRange. Values are in the sensor's own units, those of Zerv_getCalibrationRangeFactor and
 * Zerv_getCalibrationRangeOffset and their setters in millionths. */
ZERV_CODE(ZervCalibrationFrequencyChannel);
ZERV_CODE(ZervMMIC_Power_Steps);

/* ---- Calibration data (calibrationdata) ---- */

/* Values are in the sensor's own units; the calibration matrix is in millionths, the amplitudes of the RCS
 * calibration are in hundredths of a dB. The power regulation exists in RAM only, and its first value is sent as a
 * whole number. */
typedef struct ZervMacAddress { uint8_t byte[6]; } ZervMacAddress; /* as written: byte[0] comes first */

/* ---- Calibration runs (calibrationrun) ---- */

/* The sensor runs a calibration or measurement; the timeout must cover it. Values are in the sensor's own units
 * unless told otherwise. */
typedef struct ZervCalibEP { int16_t values[8]; } ZervCalibEP;
typedef struct ZervReadAmpPhase { int16_t values[22]; } ZervReadAmpPhase;
typedef struct ZervValidate { int16_t first, second; int32_t third, fourth, fifth; } ZervValidate;
typedef struct ZervMeasureBias { uint16_t values[12]; } ZervMeasureBias;
typedef struct ZervCalibTarget { int32_t first; uint16_t second; uint32_t third; } ZervCalibTarget;
typedef struct ZervTemperatureBandModulationParams_t {
    uint32_t values[4];
    uint16_t band;
} ZervTemperatureBandModulationParams_t;

/* ---- Angle calibration of MIMO sensors (mimo) ---- */

/* Matrices are stored row by row in the caller's array, which holds `capacity` entries. The numbers of rows and
 * columns are stored as soon as they are known, also when the array is too small. */
ZERV_ENUM(Zerv_MimoCalibMatrix_t) {
    ZervMimoMatrixPlain = 0,
    ZervMimoMatrixWithUnitColumn = 1 /* every row begins with 1 + 0i, which counts as a column */
};
typedef struct Zerv_AmpNoisePhase { uint32_t amplitude, noise, phase; } Zerv_AmpNoisePhase; /* the sensor's bits */

/* ---- Receiver chips (receiver) ---- */

/* AK5804: a receiver with channels 1 to 4, each with the high-pass stages a and b. AFE5818: an analog front end,
 * device 1 or 2 of the board. */
ZERV_CODE(ak5804_Channel_t);
ZERV_ENUM(ak5804_HPFa_GainControl_t) {
    AK5804_HPFa_3dB, AK5804_HPFa_6dB, AK5804_HPFa_9dB, AK5804_HPFa_12dB, AK5804_HPFa_15dB, AK5804_HPFa_18dB,
    AK5804_HPFa_21dB, AK5804_HPFa_24dB, AK5804_HPFa_27dB, AK5804_HPFa_30dB, AK5804_HPFa_33dB
};
ZERV_ENUM(ak5804_HPFb_GainControl_t) {
    AK5804_HPFb_0dB, AK5804_HPFb_6dB, AK5804_HPFb_12dB, AK5804_HPFb_18dB, AK5804_HPFb_24dB
};
ZERV_ENUM(ak5804_Cutoff_t) {
    AK5804_Cutoff_50KHz, AK5804_Cutoff_71KHz, AK5804_Cutoff_100KHz, AK5804_Cutoff_141KHz, AK5804_Cutoff_200KHz,
    AK5804_Cutoff_283KHz, AK5804_Cutoff_400KHz, AK5804_Cutoff_566KHz
};
ZERV_ENUM(ak5804_Bypass_t) { AK5804_BypassOFF, AK5804_BypassON };
ZERV_ENUM(ak5804_Decimation_t) {
    AK5804_Decimation_1d4, AK5804_Decimation_1d8, AK5804_Decimation_1d16, AK5804_Decimation_1d24,
    AK5804_Decimation_1d32, AK5804_Decimation_1d64
};
ZERV_CODE(ak5804_Standby_t);

ZERV_CODE(Zerv_afe5818_DeviceNo_t);             /* which AFE5818 device of the board: 1 and 2 */
ZERV_CODE(Zerv_afe5818_VCA_PowerMode_t);        /* power mode: 0 to 2 */
ZERV_CODE(Zerv_afe5818_VCA_LowNF_t);            /* low-noise-figure mode: 0 and 1 */
ZERV_CODE(Zerv_afe5818_VCA_PowerDown_t);        /* power-down setting: 0 to 4 */
ZERV_CODE(Zerv_afe5818_VCA_LNA_Gain_t);         /* LNA gain: 0 to 2 */
ZERV_CODE(Zerv_afe5818_VCA_LNA_HPF_t);          /* LNA high-pass filter: 0 to 4 */
ZERV_CODE(Zerv_afe5818_VCA_LNA_HPF_3x_Red_t);   /* 3x reduction of the LNA high-pass corner: 0 and 1 */
ZERV_CODE(Zerv_afe5818_VCA_Clamp_t);            /* LNA input clamp: 0 to 3 */
ZERV_CODE(Zerv_afe5818_VCA_VCAT_Attenuation_t); /* VCAT attenuation: 0 to 8 */
ZERV_CODE(Zerv_afe5818_VCA_PGA_Gain_t);         /* PGA gain: 0 and 1 */
ZERV_CODE(Zerv_afe5818_VCA_PGA_HPF_t);          /* PGA high-pass filter: 0 and 1 */
ZERV_CODE(Zerv_afe5818_VCA_PGA_V2I_Clamp_t);    /* PGA V2I clamp: 0 and 1 */
ZERV_CODE(Zerv_afe5818_VCA_PGA_Clamp_t);        /* PGA clamp: 0 to 2 */
ZERV_CODE(Zerv_afe5818_VCA_LPF_t);              /* low-pass filter: 0 to 6 */
ZERV_CODE(Zerv_afe5818_ADC_TestPattern_t);      /* ADC test pattern: 0 to 7 */

/* ---- Transmitter, synthesizer and converter chips (transmitter) ---- */

/* CAL60A2T4R: a transceiver. ADF4158, ADF5901 and ADF5904: synthesizer, transmitter and receivers. Frequencies of
 * the synthesizer and the regulator are in kHz, that of the ADF5901 is in Hz. */
ZERV_CODE(Zerv_cal60a2t4r_Rx_Channel_t);         /* receive channel: 1 to 4 (Rx1 to Rx4) */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Channel_t);         /* transmit channel: 1 and 2 (Tx1, Tx2) */
ZERV_CODE(Zerv_cal60a2t4r_TIA_t);                /* transimpedance amplifier gain code: 15, 3, 5, 1, 6, 2, 4 */
ZERV_CODE(Zerv_cal60a2t4r_VGA1_Gain_t);          /* first variable-gain amplifier gain: 0 to 5 */
ZERV_CODE(Zerv_cal60a2t4r_VGA2_Gain_t);          /* second variable-gain amplifier gain: 0 to 5 */
ZERV_CODE(Zerv_cal60a2t4r_HPF1_t);               /* first high-pass filter setting: 1 to 7 */
ZERV_CODE(Zerv_cal60a2t4r_HPF2_t);               /* second high-pass filter setting: 1 to 6 */
ZERV_CODE(Zerv_cal60a2t4r_RX_Output_t);          /* receive output setting: 1 and 2 */
ZERV_CODE(Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t);  /* transmit PLL loop-filter bandwidth: 1 to 3 */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Modulation_Mode_t); /* transmit modulation mode: 1 and 2 */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Enable_t);          /* transmitter state: 1 and 2 */

/* ---- Inputs and outputs of the 3659 board (board) ---- */

/* Lines are 0 (off) or 1 (on). Zerv_riaSetIO, Zerv_riaGetIO and Zerv_riaSendSpi are other names for the functions
 * above them. */

/* ---- Doppler simulator (simulator) ---- */

/* ---- Numeric helpers ---- */

#ifdef __cplusplus
}

/* ---- For C++ only ---- */

#endif
#endif
