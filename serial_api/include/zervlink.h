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

/* ---- Power, noise and range calibration (power) ---- */

/* ---- Calibration data (calibrationdata) ---- */

/* ---- Calibration runs (calibrationrun) ---- */

/* ---- Angle calibration of MIMO sensors (mimo) ---- */

/* ---- Receiver chips (receiver) ---- */

/* ---- Transmitter, synthesizer and converter chips (transmitter) ---- */

/* ---- Inputs and outputs of the 3659 board (board) ---- */

/* ---- Doppler simulator (simulator) ---- */

/* ---- Numeric helpers ---- */

#ifdef __cplusplus
}

/* ---- For C++ only ---- */

#endif
#endif
