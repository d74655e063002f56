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
 * time in milliseconds that it may take. After a time-out the answer may still come. So that it is not taken for
 * another's, the sensor's next command first asks whether the sensor answers again. While it does not, a command may
 * take twice its time and four seconds more, and at a sensor that is not registered once more its time and ten seconds.
 *
 * Any thread may call. Calls on one port wait for each other and are served in the order in which they came; calls on
 * two ports run side by side. pthread_cancel takes effect after the call. After a fork only one of the two processes
 * may use the open ports; that the other one ends or closes them does not matter to it.
 *
 * Enumerations tell the known values; others are passed on to the sensor, which refuses what it does not know.
 */
#ifndef ZERVLINK_H
#define ZERVLINK_H

#include <stdint.h>

/* One function a line, whatever its length. */
/* clang-format off */

#if defined(_WIN32) && defined(ZERVLINK_BUILD)
#define ZERV_API __declspec(dllexport)
#elif defined(_WIN32) && !defined(ZERVLINK_STATIC)
/* For a program that uses the DLL. One that links the library statically on Windows has to define
   ZERVLINK_STATIC, or its calls are compiled as imports. The branch above needs ZERVLINK_BUILD,
   which belongs to the build of the library itself. */
#define ZERV_API __declspec(dllimport)
#elif defined(__GNUC__)
/* Keeps the functions visible when the library is built with -fvisibility=hidden. GCC and Clang
   come here, on Windows too when ZERVLINK_STATIC is defined. */
#define ZERV_API __attribute__((visibility("default")))
#else
#define ZERV_API
#endif

/* An enumeration of 32 bits that may hold other values than those named. */
#ifdef __cplusplus
#define ZERV_ENUM(name) enum name : int32_t
#else
/* C before C23 cannot fix the type of an enumeration. So the name becomes an int32_t, and the
   constants go into an unnamed enum whose braces follow the macro. Both languages thus pass four
   bytes. In C any int converts without a word; C++ wants a cast, such as
   static_cast<ZervOutputNumber>(2). */
#define ZERV_ENUM(name) typedef int32_t name; enum
#endif

/* One whose values are plain numbers, or codes that only the documents of the sensor or chip name. */
#ifdef __cplusplus
#define ZERV_CODE(name) enum name : int32_t {}
#else
/* In C this is one more name for int32_t, so the compiler does not notice when two such codes are
   exchanged. In C++ each is a type of its own without named values, and a number needs a cast. */
#define ZERV_CODE(name) typedef int32_t name
#endif

/* ---- What every function shares ---- */

ZERV_ENUM(ZervResult) {
    /* Callers get these numbers as an int, so they must keep their values, gaps included: 1, 2 and
       7, for example, have no name. Every failure is above 0, so a test for a negative result
       finds nothing. */
    ZervSuccess = 0,
    ZervPortClosed = 3,         /* the handle belongs to no open port */
    ZervPortNotFound = 4,
    ZervPortNotOpened = 5,      /* the port is there but does not open: no right to, or another program has it */
    ZervPortFailed = 6,         /* an input or output error, on Windows also a port that another program has; on closing,
                                 * the port is closed all the same */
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
    ZervNotIdentified = 29,     /* Zerv_initSystem: nobody answers, or not with a modulation and a product code */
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
/* The same type under a second name; values of the two mix freely. */
typedef ZervResult ZervResult_t;

/* Left incomplete here, so a caller can hold and pass the pointer but cannot create, copy or look
   into the object. It comes from Zerv_initComPort and ends with Zerv_exitComPort. */
typedef struct ZervHandle ZervHandle; /* an open port */

/* The sensor's working copy of a parameter, or the one that it keeps without power. */
ZERV_ENUM(ZervSaveLocation) { ZervRam = 0, ZervEeprom = 1 };

/* Counted from 1: a loop over the outputs runs from 1 to 3, and an array with one entry for each
   needs output - 1 as its index. */
ZERV_ENUM(ZervOutputNumber) { ZervOutput1 = 1, ZervOutput2 = 2, ZervOutput3 = 3 };
typedef ZervOutputNumber ZervOutputNumber_t;

/* The values are places in a list and not rates: ZervBaud110 is 0 and ZervBaud115200 is 10. Pass
   the constant; the number 115200 itself is none of them. */
ZERV_ENUM(ZervBaudrate) {
    /* The order is part of the interface and does not follow the speed at the end: 256000 is 11,
       512000 is 12, 230400 is 13 and 1000000 is 14. Comparing two constants therefore does not
       tell which is faster, and a new rate can only be added at the end without moving the others. */
    ZervBaud110, ZervBaud300, ZervBaud600, ZervBaud1200, ZervBaud2400, ZervBaud4800, ZervBaud9600, ZervBaud19200,
    ZervBaud38400, ZervBaud57600, ZervBaud115200, ZervBaud256000, ZervBaud512000, ZervBaud230400, ZervBaud1000000
};
typedef ZervBaudrate ZervBaudrate_t;

/* The number by which the sensor calls its modulation. */
ZERV_CODE(ZervModulation);

#ifdef __cplusplus
extern "C" {
#endif

/* ---- Ports and sensors ---- */

/* Opens a port and gives its handle, or a null one. The name, such as /dev/ttyUSB0, needs no terminating zero. */
#ifdef _WIN32
ZERV_API int Zerv_initComPort(ZervHandle** handle, int number, ZervBaudrate baudrate); /* 3 opens COM3 */
#else
/* length is the number of characters that may be read, 12 in the example above. A zero byte before
   that ends the name early, so a larger length does no harm with a terminated string. A negative
   length gives ZervOutOfRange, a null name ZervNullPointer, and in both cases the handle has been
   made null. */
ZERV_API int Zerv_initComPort(ZervHandle** handle, const char* name, int length, ZervBaudrate baudrate);
#endif
/* Closes the port, whatever it returns; the handle must not be used afterwards. Waits for a running command. */
ZERV_API int Zerv_exitComPort(ZervHandle* handle);
/* Registers the sensor with this address: reads what it is, so that the other functions know its formats. */
ZERV_API int Zerv_initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The counterpart of Zerv_initSystem, for one sensor; the port stays open for the others. Register
   the address again before using functions that need to know the sensor, or they give
   ZervNullPointer. */
ZERV_API int Zerv_exitSystem(ZervHandle* handle, uint8_t address);
/* Restarts the sensor and waits, up to 10.5 seconds, until it answers as the same product; some seconds more when it was
 * silent before. Gives ZervRefused when nobody answers, or another product. */
ZERV_API int Zerv_ResetSensor(ZervHandle* handle, uint8_t address);
/* Concerns the library and not a sensor, so there is no handle, address or timeout. As the version
   comes as a float, compare it with a tolerance or by order, since a number such as 1.1 has no
   exact float. */
ZERV_API int Zerv_getApiVersion(float* version);

/* ---- Target lists ---- */

/* Ranges are in metres, velocities in m/s and above 0 when approaching, angles in degrees, signals in dB. */
typedef struct ZervTarget {
    /* Tells the direction by its sign: -2.5 is a target that moves away at 2.5 m/s. The field
       order differs from ZervTargetVx, which begins with the signal, so copy between the two by
       name and not as a block of memory. */
    float velocity;
    /* Given in metres as a float, while several range settings of the sensor are whole numbers in
       other units; convert before comparing them. */
    float range;
    /* A logarithmic value: 10 more means ten times the power. Adding or averaging signals of
       several targets needs the conversion to linear power first. */
    float signal;
    /* In degrees; the C library's sin and cos take radians, so multiply by pi / 180 first: 30
       degrees is about 0.524. */
    float angle;
} ZervTarget;

/* The size is fixed whatever the number of targets: 12 bytes of head and 35 times 16 bytes, 572 in
   all with the usual alignment. The caller provides the memory and there is nothing to release. */
typedef struct ZervTargetList {
    /* When this is 1 the record has no room to show a further target, so it cannot tell whether
       there was one. */
    uint32_t full; /* 1 when there are 35 targets, the most there can be */
    /* One byte, followed by a byte of padding because count starts at an even address. Do not
       compare whole records with memcmp, since padding has no defined content. */
    uint8_t output;
    /* The bound for a loop over targets, from 0 to 35. */
    uint16_t count;
    /* Must be looked at on each call. If one call gave 12 targets and the list is then switched
       off, the next call succeeds and leaves 12 and the old targets standing in the same record. */
    uint32_t off; /* 1 when the sensor's list is switched off; the rest is then as before */
    /* Stored inside the record, so assigning one ZervTargetList to another copies all 35 entries,
       used or not. */
    ZervTarget targets[35];
} ZervTargetList;

/* Lists for the tracker. Targets behind the count are as before. */
typedef struct ZervTargetVx {
    /* Comes first here and third in ZervTarget; an initialiser list written for one type gives
       wrong fields in the other. */
    float signal;
    float range;
    float velocity;
    float angle;
    /* Kept as 32-bit words, unlike the four measurements before them, which are floats. */
    uint32_t words[2];
} ZervTargetVx;

/* Has no off or full flag as ZervTargetList has, so from the record alone an empty list looks the
   same as one that is switched off. With 4 bytes of head and 64 times 24 bytes it takes 1540. */
typedef struct ZervTargetListVx {
    /* Take this as the bound, from 0 to 64. When a record is used again, the entries from here on
       still hold targets of an earlier call. */
    uint16_t count;
    /* More room than the 35 of ZervTargetList, so a buffer sized for that list is too small for a
       copy of this one. */
    ZervTargetVx targets[64];
} ZervTargetListVx;

/* The numbers in the names are places counted in 32-bit words from 0: word1 is at place 1, words5
   takes 5 and 6, halves shares 7, and words8 takes 8 and 9. Ten words make 40 bytes without
   padding. */
typedef struct ZervTargetVAdvx {
    float angle;
    /* Stands between angle and range, so the measurements do not follow each other and cannot be
       copied to a ZervTarget in one piece. */
    uint32_t word1;
    float range;
    float velocity;
    float signal;
    /* Places 5 and 6 of the record. */
    uint32_t words5[2];
    /* Two 16-bit values in the room of one word, at place 7. They keep words8 on a multiple of
       four bytes without padding. */
    uint16_t halves[2];
    /* Places 8 and 9, the last of the record. */
    uint32_t words8[2];
} ZervTargetVAdvx;

/* Takes 2564 bytes: 4 of head, as count is followed by two bytes of padding, and 64 times 40. */
typedef struct ZervTargetListVAdvx {
    /* Counts targets, not bytes or words; valid indices are 0 to count - 1. */
    uint16_t count;
    /* As with the other tracker list, a target type of its own; code that reads one list does not
       fit the other without a template or a copy by field names. */
    ZervTargetVAdvx targets[64];
} ZervTargetListVAdvx;

/* Zerv_getTargetList takes the format that the registered sensor speaks, the others ask for one. All of them need the
 * sensor to be registered. Look at off before the count: a list that is switched off succeeds, too, but has none. The
 * state of an output is a number of the sensor's. */
ZERV_API int Zerv_getTargetList(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* Fills the same record as the function above, so the code that evaluates the list need not change
   with the format. Here the caller chooses the format and not what is known of the sensor. */
ZERV_API int Zerv_getTargetList16(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* If the answer turns out to be of another kind than the one asked for, the result is
   ZervWrongFrame. */
ZERV_API int Zerv_getTargetList32(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* Still reports the number of valid targets in count, as the record is the same; a fixed length
   does not mean that all 35 are filled. */
ZERV_API int Zerv_getTargetList32FixedLength(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* Needs the larger ZervTargetListVx. In C passing a ZervTargetList here draws a warning at best,
   and the call could then write 1540 bytes into 572. */
ZERV_API int Zerv_getTargetListVx(ZervHandle* handle, ZervTargetListVx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* Needs a ZervTargetListVAdvx, the largest of the three lists; the letters in the type's name are
   in another order than in the function's. */
ZERV_API int Zerv_getTargetListAdvVx(ZervHandle* handle, ZervTargetListVAdvx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout);
/* The pointer comes after the output here. The state is 16 bits with a sign, so it is better
   compared with values known for the sensor than used as a truth value. */
ZERV_API int Zerv_getDigitalOutputState(ZervHandle* handle, ZervOutputNumber output, int16_t* state, uint8_t address, uint32_t timeout);

/* ---- Raw data, spectra and objects ---- */

typedef struct ZervComplex {
    /* Two floats in a row, 8 bytes without padding, the same arrangement as float complex in C99
       and std::complex<float> in C++. */
    float real;      /* or I, in phase */
    /* The magnitude is the root of the sum of both squares: 3 and 4 give 5. */
    float imaginary; /* or Q, in quadrature */
} ZervComplex;

/* Samples of the receive channels; the 3417 sends an array of four dimensions, of which counts tells the used part. */
typedef union ZervRawData {
    /* The record is a union: both arrangements share the same memory, and which one was filled
       depends on the product. Reading the other one gives mixed-up numbers and no error. This part
       takes 65544 bytes, the one for the 3417 131080, and the union is as large as the larger. */
    struct {
        /* The channel is the first index and the sample the second, so one channel's samples lie
           next to each other and channels[k] can be handed to a Fourier transform as it is. */
        ZervComplex channels[4][2048];
        /* Limits the second index, up to 2048; the samples of a channel always start at index 0 of
           its row. */
        uint32_t samples; /* of each channel */
        /* Limits the first index, up to 4. */
        uint32_t channelCount;
    } general;
    /* Of 2 * 2 * 128 * 64 = 16384 complex values, which take 131072 bytes; the four counts add 8. */
    struct {
        /* The order is the reverse of the indices of values: counts[0] bounds the last index and
           counts[3] the first. With counts of 32, 128, 2 and 1, the valid entries are
           values[0][0..1][0..127][0..31]. */
        uint16_t counts[4]; /* the innermost first: up to 64, 128, 2 and 2 */
        /* The dimensions are those of the largest measurement. When counts[0] is less than 64
           there are unused entries at the end of every row, so walk through it by index and not
           with one running pointer. */
        ZervComplex values[2][2][128][64];
    } of3417;
} ZervRawData;

/* Two rows of 16-bit values with a common count. The record takes 8204 bytes whatever the count
   is. */
typedef struct ZervDetection {
    /* 0xFFFF is 65535, the largest value of the field. With 1 here, leave second alone and do not
       take 65535 for a measurement. */
    uint32_t secondUnused; /* 1 when all second values are 0xFFFF */
    /* Entries with the same index in first and second belong together; both are limited by count. */
    uint16_t first[2048];
    /* Look at secondUnused before using these. */
    uint16_t second[2048];
    /* Up to 2048, the size of both arrays. */
    uint32_t count;
    /* A byte is at most 255, so 256 cannot be mistaken for one that was received. That is why the
       field is wider than a byte. */
    uint32_t trailing; /* the byte behind the values, 256 when there is none */
} ZervDetection;

/* The numbers in these records are passed on as the sensor sends them. */
typedef struct ZervRangeList {
    /* The field numbers count the values of the record from 1, so fields4to7 has four entries and
       fields4to7[0] is number 4. */
    uint32_t field1;
    /* This field and the next have a sign and 16 bits, the first one has neither; mind this when
       printing them. */
    int16_t field2;
    int16_t field3;
    /* To find field n take index n - 4: number 6 is fields4to7[2]. */
    int32_t fields4to7[4];
} ZervRangeList;

/* Has 36 bytes with the usual alignment, one of them padding behind field4. Copy it as a type and
   not from a packed block of bytes. */
typedef struct ZervObject3417 {
    uint32_t field1;
    uint16_t field2;
    uint16_t field3;
    /* The only single byte in the record; the byte behind it is padding, so that field5 starts at
       an even address. */
    uint8_t field4;
    uint16_t field5;
    uint32_t field6;
    /* Numbers 7 to 11 are five entries, with number n at index n - 7. */
    uint32_t fields7to11[5];
} ZervObject3417;

/* Takes 1156 bytes: 4 of head and 32 objects of 36 bytes. */
typedef struct ZervObjectList3417 {
    /* Limits the loop over objects, from 0 to 32. */
    uint16_t count;
    /* Stands between the count and the objects and is not needed to walk through them. */
    uint16_t word;
    ZervObject3417 objects[32]; /* those behind the count are as before */
} ZervObjectList3417;

/* The entries are numbers of 16 bits; a text for them has to come from the caller. */
typedef struct ZervErrorBuffer {
    /* The room is fixed at 64. Since count has 32 bits, let a loop end at the smaller of count and
       64. */
    uint16_t entries[64];
    uint32_t count; /* of the errors that the sensor has noted */
} ZervErrorBuffer;

/* The record is 131080 bytes, much for the stack of a small thread; static or allocated memory is
   the better place. The time has to cover the transfer: with ten bits sent for a byte, 131088
   bytes take about 11.4 seconds at 115200 baud and 1.3 seconds at 1000000. */
ZERV_API int Zerv_getRawData(ZervHandle* handle, ZervRawData* data, uint8_t address, uint32_t timeout);
/* The record holds up to 4096 values of 16 bits. As many bytes twice over take about 0.7 seconds
   at 115200 baud, so a short time that does for a parameter may not do here. */
ZERV_API int Zerv_getFftData(ZervHandle* handle, ZervDetection* detection, uint8_t address, uint32_t timeout);
/* Despite the name it fills one record of fixed size, with no count to check. */
ZERV_API int Zerv_getRangeList(ZervHandle* handle, ZervRangeList* list, uint8_t address, uint32_t timeout);
/* The record is made for one product, as its name says; a product without this command gives
   ZervNotSupported. */
ZERV_API int Zerv_getObjectList3417(ZervHandle* handle, ZervObjectList3417* list, uint8_t address, uint32_t timeout);
/* Reads the errors that the sensor has kept. Errors of the call itself, such as ZervTimeout, are
   in the result and not in the buffer. */
ZERV_API int Zerv_readErrorBuffer(ZervHandle* handle, ZervErrorBuffer* buffer, uint8_t address, uint32_t timeout);

/* ---- Lookup tables ---- */

/* The angle table holds pairs of values from -327.68 to 327.67, in steps of 0.01; the table of the oscillator (VCO)
 * pairs of whole numbers. */
ZERV_API int Zerv_loadLookupTable(ZervHandle* handle, uint8_t table, uint8_t address, uint32_t timeout);
/* The range follows from 16 bits with a sign counted in hundredths: 12.34 is 1234, and 327.67 is
   32767, the largest. More decimals than two are lost, so what is read back may differ a little
   from what was passed. */
ZERV_API int Zerv_saveAngleLookupTableArrayElement(ZervHandle* handle, float first, float second, uint16_t index, uint8_t address, uint32_t timeout);
/* Note the order: the pair first, then the index. first has 16 bits and the index too, so
   exchanging them compiles. */
ZERV_API int Zerv_saveVcoLookupTableArrayElement(ZervHandle* handle, uint16_t first, uint32_t second, uint16_t index, uint8_t address, uint32_t timeout);
/* Index first here, unlike the saving function. Both pointers are filled by one call, so the two
   values belong to the same element. */
ZERV_API int Zerv_readAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float* first, float* second, uint8_t address, uint32_t timeout);
/* The two pointers are of different widths, 16 and 32 bits, in the order in which the saving
   function takes the values. */
ZERV_API int Zerv_readVcoLookupTableArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout);
/* Gives one value for an index and not a pair, so the index counts the interpolated table and not
   the pairs that were saved. */
ZERV_API int Zerv_readAngleLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, float* value, uint8_t address, uint32_t timeout);
/* A whole number of 16 bits, where the angle table's counterpart gives a float. */
ZERV_API int Zerv_readVcoLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, uint16_t* value, uint8_t address, uint32_t timeout);

/* ---- Storage and service ---- */

/* Saving stores the working copies in the EEPROM. The results of the EEPROM's tests are codes of the sensor's.
 * Zerv_setDefaultSettingForProduct makes a registered sensor count as that product from then on. */
ZERV_API int Zerv_setDefaultSetting(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* Has no values to pass, so a program that wants its own settings back has to read and keep them
   before. */
ZERV_API int Zerv_setFactorySetting(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* Saves one group of settings. What belongs to the application or the calibration has its own
   function, so a change there is not kept by this call. */
ZERV_API int Zerv_saveSensorSettings(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The counterpart for the application's group. Call both, or the next function, when settings of
   both groups have been changed. */
ZERV_API int Zerv_saveApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* Covers both groups with one command, so that no other thread's command comes between them.
   KPX_saveSettings uses it with five seconds. */
ZERV_API int Zerv_saveSensorAndApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* Kept apart from the ordinary settings, so a program that only changes those never rewrites the
   calibration by saving. */
ZERV_API int Zerv_saveCalibrationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The widest of the saving functions. It takes over whatever the working copies hold at that
   moment, trial values included. */
ZERV_API int Zerv_saveAllValues(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The product code is 16 bits and stands before the address of 8 bits. Exchanged by mistake, the
   code would be cut to its low byte and used as an address. */
ZERV_API int Zerv_setDefaultSettingForProduct(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout);
/* Meant for service; read and keep the parameters first if they may be needed again. */
ZERV_API int Zerv_EEPROM_Reset(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* There are two outcomes to look at: the returned ZervResult says whether the command ran, and
   result, once that is ZervSuccess, what the test found. */
ZERV_API int Zerv_EEPROM_Test(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout);
/* Has the same form as the full test. Do not assume that equal codes mean the same in both. */
ZERV_API int Zerv_EEPROM_FastTest(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout);
/* Gives a code of its own in result too; ZervSuccess alone says that an answer came, not what it
   holds. */
ZERV_API int Zerv_EEPROM_WriteBufferToFlash(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout);
/* Makes the sensor wait for new firmware. */
ZERV_API int Zerv_setBootMode(ZervHandle* handle, uint8_t address, uint32_t timeout);

/* ---- Identity and versions ---- */

/* A version is three numbers: what stands before the point, how many digits stand behind it, and those digits' number:
 * 1, 2, 7 is 1.07. Test dates are passed on as the sensor keeps them. The name's buffer is filled with zeros first; a
 * name as long as the buffer has none behind it, and one that does not fit gives ZervRefused. */

ZERV_API int Zerv_ReadDeviceName(ZervHandle* handle, char* name, uint16_t length, uint8_t address, uint32_t timeout);
/* Needs all three numbers to write the version out: 1, 2, 7 and 1, 1, 7 have the same first and
   last number but are 1.07 and 1.7. In C, printf("%u.%0*u", major, digits, minor) puts the zeros
   in. */
ZERV_API int Zerv_getFirmwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout);
/* Takes the numbers in the order in which they are read, so for 2.015 pass 2, 3, 15. Passing 2, 2,
   15 would mean 2.15. */
ZERV_API int Zerv_setFirmwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout);
/* Versions compare by major first, and then by minor if the number of digits is the same; with
   different digits, bring them to equal length before: 1.5 is 1.50 and so above 1.07. */
ZERV_API int Zerv_getDspHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout);
/* Writes what the sensor reports as its hardware from then on; it is a note and changes nothing in
   the hardware. */
ZERV_API int Zerv_setDspHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout);
/* Kept apart from the DSP's version, as the front end has a version of its own. */
ZERV_API int Zerv_getRfeHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout);
/* The three values have the same type, so the compiler does not notice an exchange of digits and
   minor. */
ZERV_API int Zerv_setRfeHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout);
/* The same kind of code that Zerv_setDefaultSettingForProduct and the decoders of frames take. */
ZERV_API int Zerv_getProductInfo(ZervHandle* handle, uint16_t* productCode, uint8_t address, uint32_t timeout);
/* The code to write comes before the address of the sensor that is to take it. */
ZERV_API int Zerv_setProductInfo(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout);
/* Two bytes and a 16-bit number. Which of them is which part of the date is not told here, so show
   them only with the sensor's documents at hand. */
ZERV_API int Zerv_getDspTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout);
/* Takes the parts in the order in which the getter gives them, so a date can be copied from one
   sensor to another without understanding it. */
ZERV_API int Zerv_setDspTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout);
/* A second date, kept separately from that of the DSP. */
ZERV_API int Zerv_getSystemTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout);
/* Does not touch the date of the DSP test. */
ZERV_API int Zerv_setSystemTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout);

/* ---- Operation and live measurements ---- */

/* The DSP's and the board's (NTC) temperature are in hundredths of a degree Celsius, those in a float in degrees;
 * voltages are in volts, ranges as the function says, flags 1 for on and 0 for off. "raw" is what the converter
 * measured. Transmit antennas are numbered from 1; on the 3659 4 is none. The modulation bandwidth tells which ramp is
 * sent: 0 for A, 1 for B, 2 for both in turn, 3 for either at random. The channels of the ramps go from 0 to 15.
 * When Zerv_getFrequency fails, the frequency and values 2, 3 and 6 become 0. */
ZERV_ENUM(ZervDeviceMode) { ZervSecurityMode = 0, ZervDoorOpenerMode = 1 };
/* Its values have no names here, so in C++ a number has to be cast to it before
   Zerv_EnableTestData takes it. */
ZERV_CODE(ZERVTestOutput);

/* What Zerv_InitExitDspApp and Zerv_InitExitSelfTest can be told to do. */
ZERV_ENUM(ZervDspAppSelector) { Zerv_DSP_APP_INIT = 0, Zerv_DSP_APP_EXIT = 1, Zerv_DSP_APP_START = 2, Zerv_DSP_APP_STOP = 3 };

/* Why the DSP application refused. The text ends at its first zero byte, if it has one. */
typedef struct failureType0_vx {
    /* Stands before the text and needs two bytes; the record has 66 in all. */
    uint16_t failureCode;
    /* May have no zero byte when all 64 are used, so print it with a limit, as in "%.64s", and do
       not call strlen on it. */
    char failureMessage[64];
} failureType0_vx;

/* Takes no mode or channel; what is measured follows from the settings made before. */
ZERV_API int Zerv_StartAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The counterpart of the function above. */
ZERV_API int Zerv_StopAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* result is 32 bits wide and separate from the returned code: ZervSuccess means that the test was
   reported, and the finding is in result. */
ZERV_API int Zerv_StartSelftest(ZervHandle* handle, uint32_t* result, uint8_t address, uint32_t timeout);
/* Returns no finding, only whether the command was taken. */
ZERV_API int Zerv_StartBlockageDetection(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The flag comes before the address and both are bytes. Exchanged, flag 1 would become the
   address. */
ZERV_API int Zerv_StartRawOutput(ZervHandle* handle, uint8_t flag, uint8_t address, uint32_t timeout);
/* The only function here that takes a ZERVTestOutput; the value is 32 bits at the interface,
   whatever the sensor uses. */
ZERV_API int Zerv_EnableTestData(ZervHandle* handle, ZERVTestOutput output, uint8_t address, uint32_t timeout);
/* Gives one of two named modes, but the type can hold others, so a switch over it should have a
   default. */
ZERV_API int Zerv_getDeviceMode(ZervHandle* handle, ZervDeviceMode* mode, uint8_t address, uint32_t timeout);
/* ZervSecurityMode is 0, so a variable filled with zeros selects that mode and not a neutral one. */
ZERV_API int Zerv_setDeviceMode(ZervHandle* handle, ZervDeviceMode mode, uint8_t address, uint32_t timeout);
/* The output is a plain number of 16 bits and not a ZervOutputNumber. */
ZERV_API int Zerv_setCurrentInterfaceOutput(ZervHandle* handle, uint16_t output, uint8_t address, uint32_t timeout);
/* A flag in 16 bits, while most other flags of this section are bytes; a variable read from one
   function may need a cast for another. */
ZERV_API int Zerv_FrequencyRegulationEnable(ZervHandle* handle, uint16_t enable, uint8_t address, uint32_t timeout);
/* Counts in micrometres: 1.5 m is 1500000. In 32 bits this reaches about 4294 m. */
ZERV_API int Zerv_setTestRangeInMicrometer(ZervHandle* handle, uint32_t range, uint8_t address, uint32_t timeout);
/* Switching the list off here is one way to understand why a list later succeeds with off set to
   1. */
ZERV_API int Zerv_enableTargetListOutput(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
/* The number starts at 1, so subtract 1 when it serves as an array index. */
ZERV_API int Zerv_getTxAntenna(ZervHandle* handle, uint8_t* antenna, uint8_t address, uint32_t timeout);
/* Changes the antenna for what is measured next; values that were read before belong to the
   antenna that was set then. */
ZERV_API int Zerv_setTxAntenna(ZervHandle* handle, uint8_t antenna, uint8_t address, uint32_t timeout);
/* A choice from 0 to 3 and not a width in Hz, whatever the name suggests. With 2 or 3 both ramps
   are in use, so both channels below matter. */
ZERV_API int Zerv_getModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t* bandwidth, uint8_t address, uint32_t timeout);
/* For ramp A alone pass 0; the channel of ramp B is then not in use and can be set beforehand. */
ZERV_API int Zerv_setModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t bandwidth, uint8_t address, uint32_t timeout);
/* Has no flag, so the call itself is the whole request. */
ZERV_API int Zerv_setSendRawData(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* One of 16 channels. It only has an effect while the bandwidth setting lets ramp A be sent, that
   is for 0, 2 and 3. */
ZERV_API int Zerv_getFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout);
/* Channel and address are neighbours of the same type; the channel, 0 to 15, comes first. */
ZERV_API int Zerv_setFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout);
/* Separate from the channel of ramp A, so two calls are needed to know both. */
ZERV_API int Zerv_getFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout);
/* Matters for the settings 1, 2 and 3, in which ramp B is sent. */
ZERV_API int Zerv_setFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout);
/* Takes 1 or 0 without a save location. Zerv_setApplRfeEnableRam and its EEPROM counterpart are
   the functions for the stored setting. */
ZERV_API int Zerv_EnableRFE(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
/* In volts, as a float: 1.25 is 1.25 V, not a code of the converter. */
ZERV_API int Zerv_setTxPowerAttenuationVoltage(ZervHandle* handle, float voltage, uint8_t address, uint32_t timeout);
/* The selector is a byte here although its values have an enumeration; in C++ the constants of
   ZervDspAppSelector convert to it without a cast. */
ZERV_API int Zerv_InitExitSelfTest(ZervHandle* handle, uint8_t selector, uint8_t address, uint32_t timeout);
/* A refusal gives ZervRefused or a similar code without a reason. The next function does the same
   and can tell why. */
ZERV_API int Zerv_InitExitDspApp(ZervHandle* handle, uint8_t selector, uint8_t address, uint32_t timeout);
/* Look into failure when the result is ZervRefusedWithRecord, the code for a refusal with a
   reason. With other results do not rely on its content. */
ZERV_API int Zerv_InitExitDspAppFailType0(ZervHandle* handle, uint8_t selector, failureType0_vx* failure, uint8_t address, uint32_t timeout);
/* Sets defaults and also gives three values back, so the pointers are results and not inputs,
   although the name says set. */
ZERV_API int Zerv_SetDefaultTemperatureThreshold(ZervHandle* handle, float* first, float* second, float* third, uint8_t address, uint32_t timeout);
/* In hundredths of a degree with a sign: 2550 is 25.5 and -500 is -5 degrees. Divide by 100.0 and
   not by 100, which would drop the fraction. */
ZERV_API int Zerv_readDSPTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout);
/* The pair comes from one measurement, so raw and temperature belong together. */
ZERV_API int Zerv_readNTCTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout);
/* Has the same arguments as the two before. The unit given above names the DSP and the board, so
   check it for this chip before dividing by 100. */
ZERV_API int Zerv_readMMICTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout);
/* Signed and 32 bits wide, unlike the bandwidth setting above, which is a choice from 0 to 3. */
ZERV_API int Zerv_getSamplingBandwith(ZervHandle* handle, int32_t* bandwidth, uint8_t address, uint32_t timeout);
/* An exception to the rule that a failure leaves the caller's variables alone: four of the six are
   then 0, while values 4 and 5 are not part of that. So a frequency of 0 must not be taken for a
   measurement before the result was checked. */
ZERV_API int Zerv_getFrequency(ZervHandle* handle, float* frequency, float* value2, float* value3, uint16_t* value4, uint16_t* value5, uint32_t* value6,
                               uint8_t address, uint32_t timeout);
/* Measures the power; the setting by that name is read with Zerv_getTxPower. */
ZERV_API int Zerv_getMMICTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout);
/* Sets and reads in one call: the offset goes in as a value, and power is stored through the
   pointer. */
ZERV_API int Zerv_setMMICTxPowerOffset(ZervHandle* handle, uint16_t offset, uint16_t* power, uint8_t address, uint32_t timeout);
/* The first two results have a sign and the other six have none. All eight come with one answer,
   so they belong to one moment as far as the sensor sends them so. */
ZERV_API int Zerv_getAnalogOutputs(ZervHandle* handle, int16_t* value1, int16_t* value2, uint16_t* value3, uint16_t* value4, uint16_t* value5, uint16_t* value6,
                                   uint16_t* value7, uint16_t* value8, uint8_t address, uint32_t timeout);
/* The results come in three pairs, each the converter's number and then the value made of it:
   detector, temperature in degrees, attenuation voltage in volts. The raw ones are uint16_t and
   the others float. */
ZERV_API int Zerv_getTxPwrDetRfeTmpAttVoltage(ZervHandle* handle, uint16_t* detectorRaw, float* detector, uint16_t* temperatureRaw, float* temperature,
                                              uint16_t* voltageRaw, float* voltage, uint8_t address, uint32_t timeout);

/* ---- Sensor parameters ---- */

/* Values are the sensor's own, except: the start of the frequency ramp is in kHz, its sweep in Hz; the chirp period is
 * in seconds; the threshold offset is written as it is and read back times ten. The range area and the measurement mode
 * are two names of one parameter. */
ZERV_ENUM(ZervFrequencyChannel) {
    /* The first value is given and the others count on from it, so channel n has the value n and 0
       is no channel. Calibration channels, in contrast, are numbered from 0. */
    ZervFrequencyChannel1 = 1, ZervFrequencyChannel2, ZervFrequencyChannel3, ZervFrequencyChannel4,
    ZervFrequencyChannel5, ZervFrequencyChannel6, ZervFrequencyChannel7, ZervFrequencyChannel8
};
/* The same type under a second name. */
typedef ZervFrequencyChannel ZervFrequencyChannel_t;
/* A code for a unit. Reading it tells how the sensor counts, which matters when numbers are shown
   to a person. */
ZERV_CODE(ZervVelocity_unit);
ZERV_CODE(ZervRange_unit);
ZERV_CODE(ZervTemperature_unit);
/* The same parameter as ZervMeasurementMode but a different C++ type, so a value read as one needs
   a cast to be written as the other. */
ZERV_CODE(ZervRange_area);
ZERV_CODE(ZervMeasurementMode);
/* A setting for the LED as a number; in C it is an int32_t like the codes above and mixes with
   them unnoticed. */
ZERV_CODE(ZervLedConfiguration);
/* Ends in _t unlike its neighbours; there is no second name without it. */
ZERV_CODE(ZervTemperatureBand_t);

/* Three functions read a serial number: this one for the sensor, others for its DSP and RFE. */
ZERV_API int Zerv_getSerialNumber(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout);
/* Overwrites the number by which a sensor is told apart from others; read and note the old one
   first. */
ZERV_API int Zerv_setSerialNumber(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout);
/* The address appears twice: the last but one argument is where the question goes, and
   deviceAddress is what the sensor reports. */
ZERV_API int Zerv_getDeviceAddress(ZervHandle* handle, uint8_t* deviceAddress, uint8_t address, uint32_t timeout);
/* deviceAddress is the new one and address the present one. Both are bytes, so an exchange
   compiles and goes to the wrong sensor. Two sensors on one port must not end up with the same
   address, as both would answer. */
ZERV_API int Zerv_setDeviceAddress(ZervHandle* handle, uint8_t deviceAddress, uint8_t address, uint32_t timeout);
/* In kHz because a ramp near 24 GHz would not fit in 32 bits as Hz: 24000000 here is 24 GHz, while
   the largest uint32_t in Hz is about 4.29 GHz. */
ZERV_API int Zerv_getFrequencyRampStart(ZervHandle* handle, uint32_t* start, uint8_t address, uint32_t timeout);
/* Forgetting the unit shows in the result: 24000 would be 24 MHz. */
ZERV_API int Zerv_setFrequencyRampStart(ZervHandle* handle, uint32_t start, uint8_t address, uint32_t timeout);
/* Another way to describe the ramp than its start; read it again after changing the start or the
   sweep instead of calculating with an old value. */
ZERV_API int Zerv_getCenterFrequency(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout);
/* Read the start afterwards if the program keeps it, as the two describe the same ramp. */
ZERV_API int Zerv_setCenterFrequency(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
/* The type names eight channels but can hold other numbers; check the range before using it as an
   index. */
ZERV_API int Zerv_getFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel* channel, uint8_t address, uint32_t timeout);
/* Channel 1 is the lowest named value; a variable left at 0 names none. */
ZERV_API int Zerv_setFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel channel, uint8_t address, uint32_t timeout);
/* The code by which the sensor calls its modulation. It is one of the two things that
   Zerv_initSystem needs to recognise a sensor. */
ZERV_API int Zerv_getModulation(ZervHandle* handle, ZervModulation* modulation, uint8_t address, uint32_t timeout);
/* May change what the sensor measures and how it answers. What was read at registration describes
   the state before, so registering again afterwards keeps the two in step. */
ZERV_API int Zerv_setModulation(ZervHandle* handle, ZervModulation modulation, uint8_t address, uint32_t timeout);
/* Readable from C; the setter by that name stands in the part for C++ at the end of this header. */
ZERV_API int Zerv_getSamplingTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout);
/* The time of one cycle, a whole number in the sensor's own unit; do not take it for milliseconds
   without its documents. */
ZERV_API int Zerv_getCycleTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout);
/* A longer cycle can also delay answers that depend on a measurement; choose the timeout of those
   calls accordingly. */
ZERV_API int Zerv_setCycleTime(ZervHandle* handle, uint32_t time, uint8_t address, uint32_t timeout);
/* In Hz, unlike the start: 180000000 is 180 MHz. The end of the ramp is start * 1000 + sweep in
   Hz, which needs 64 bits: 24000000 kHz and 180 MHz give 24180000000. */
ZERV_API int Zerv_getFrequencySweep(ZervHandle* handle, uint32_t* sweep, uint8_t address, uint32_t timeout);
/* The largest sweep that the type can name is 4294967295 Hz, about 4.29 GHz. */
ZERV_API int Zerv_setFrequencySweep(ZervHandle* handle, uint32_t sweep, uint8_t address, uint32_t timeout);
/* Unsigned, so a shift below 0 cannot be expressed. */
ZERV_API int Zerv_getFrequencyShift(ZervHandle* handle, uint32_t* shift, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setFrequencyShift(ZervHandle* handle, uint32_t shift, uint8_t address, uint32_t timeout);
/* A whole number in the sensor's unit, not in ampere. */
ZERV_API int Zerv_getCpCurrent(ZervHandle* handle, uint32_t* current, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCpCurrent(ZervHandle* handle, uint32_t current, uint8_t address, uint32_t timeout);
/* Has a sign, so the variable must not be a uint16_t: -100 would be seen as 65436. */
ZERV_API int Zerv_getThresholdMin(ZervHandle* handle, int16_t* threshold, uint8_t address, uint32_t timeout);
/* Belongs to the older form without a save location; the thresholds further down name one. Save
   the settings if the value is to last. */
ZERV_API int Zerv_setThresholdMin(ZervHandle* handle, int16_t threshold, uint8_t address, uint32_t timeout);
/* The setting of the power in the sensor's unit; the measured power has a function of its own in
   the section above. */
ZERV_API int Zerv_getTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTxPower(ZervHandle* handle, uint16_t power, uint8_t address, uint32_t timeout);
/* Applies to numbers in the sensor's own form. The velocities in ZervTarget are given in m/s. */
ZERV_API int Zerv_getVelocityUnit(ZervHandle* handle, ZervVelocity_unit* unit, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setVelocityUnit(ZervHandle* handle, ZervVelocity_unit unit, uint8_t address, uint32_t timeout);
/* Like the velocity unit, a code and not a factor to multiply by. */
ZERV_API int Zerv_getRangeUnit(ZervHandle* handle, ZervRange_unit* unit, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setRangeUnit(ZervHandle* handle, ZervRange_unit unit, uint8_t address, uint32_t timeout);
/* Does not change the thresholds that this API takes in degrees Celsius. */
ZERV_API int Zerv_getTemperatureUnit(ZervHandle* handle, ZervTemperature_unit* unit, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTemperatureUnit(ZervHandle* handle, ZervTemperature_unit unit, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getRangeArea(ZervHandle* handle, ZervRange_area* area, uint8_t address, uint32_t timeout);
/* Changes what Zerv_getMeasurementMode gives as well, since both names lead to one parameter. */
ZERV_API int Zerv_setRangeArea(ZervHandle* handle, ZervRange_area area, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getMeasurementMode(ZervHandle* handle, ZervMeasurementMode* mode, uint8_t address, uint32_t timeout);
/* Overwrites what Zerv_setRangeArea has set. Use one of the two names throughout a program, so
   that one part does not undo another's setting. */
ZERV_API int Zerv_setMeasurementMode(ZervHandle* handle, ZervMeasurementMode mode, uint8_t address, uint32_t timeout);
/* A counter in 32 bits; it can be read and also set. */
ZERV_API int Zerv_getTimeMeter(ZervHandle* handle, uint32_t* meter, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTimeMeter(ZervHandle* handle, uint32_t meter, uint8_t address, uint32_t timeout);
/* Sixteen bits although a flag would need one; test for 0 or not rather than for 1, unless the
   documents tell the values. */
ZERV_API int Zerv_getTemperDetect(ZervHandle* handle, uint16_t* detect, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTemperDetect(ZervHandle* handle, uint16_t detect, uint8_t address, uint32_t timeout);
/* A number in 16 bits, not limited by an enumeration. */
ZERV_API int Zerv_getBeamNumber(ZervHandle* handle, uint16_t* number, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setBeamNumber(ZervHandle* handle, uint16_t number, uint8_t address, uint32_t timeout);
/* Belongs to the DSP board and may differ from the sensor's own number. */
ZERV_API int Zerv_getSerialNumberDSP(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setSerialNumberDSP(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getSerialNumberRFE(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout);
/* Replaces the front end's number and leaves the other two. */
ZERV_API int Zerv_setSerialNumberRFE(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout);
/* Left and right are separate parameters of the same type; both have to be read for a full
   picture. */
ZERV_API int Zerv_getThresholdSensitivityLeft(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdSensitivityLeft(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdSensitivityRight(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout);
/* A symmetrical setting needs this call and the one for the left side; between them the two sides
   differ for a moment. */
ZERV_API int Zerv_setThresholdSensitivityRight(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout);
/* Gives ten times what was set: after writing 5 this reads 50. Divide by ten before writing a
   value back, or it grows tenfold each time. The highest offset whose tenfold still fits in 16
   bits is 6553. */
ZERV_API int Zerv_getThresholdOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout);
/* Takes the plain value, not the one that was read. */
ZERV_API int Zerv_setThresholdOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdBins(ZervHandle* handle, uint16_t* bins, uint8_t address, uint32_t timeout);
/* A count in 16 bits, while the count of offset bins in the section on detection thresholds is a
   byte. */
ZERV_API int Zerv_setThresholdBins(ZervHandle* handle, uint16_t bins, uint8_t address, uint32_t timeout);
/* A float in seconds, so typical values are small: 500 microseconds are 0.0005. */
ZERV_API int Zerv_getChirpPeriod(ZervHandle* handle, float* period, uint8_t address, uint32_t timeout);
/* Passing milliseconds here by mistake is a thousandfold error: 0.5 is half a second. */
ZERV_API int Zerv_setChirpPeriod(ZervHandle* handle, float period, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getLedConfiguration(ZervHandle* handle, ZervLedConfiguration* configuration, uint8_t address, uint32_t timeout);
/* The code comes from the documents; reading the present one first gives a value to return to. */
ZERV_API int Zerv_setLedConfiguration(ZervHandle* handle, ZervLedConfiguration configuration, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t* band, uint8_t address, uint32_t timeout);
/* The bands themselves are found by Zerv_calibTemperatureModulationBandFrequency, which gives a
   band number with each entry. */
ZERV_API int Zerv_setTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t band, uint8_t address, uint32_t timeout);

/* ---- Network settings ---- */

/* Addresses are four bytes, the first number of 192.168.0.10 first. */
ZERV_ENUM(ZervTargetListInterface) { ZervTargetListOnSpi = 1, ZervTargetListOnEthernet = 2 };

/* Twelve bytes without padding. The bytes are in reading order, so the record is independent of
   the byte order of the computer. */
typedef struct ZervIPConfig {
    uint8_t ipAddress[4];
    /* Four bytes like the address; for a network of 24 bits they are 255, 255, 255 and 0. */
    uint8_t subnetMask[4];
    /* Must lie in the same network as the address, that is agree with it wherever the mask has
       ones, for packets to leave the network. */
    uint8_t gateway[4];
} ZervIPConfig;

/* Where the sensor sends its data. */
typedef struct ZervIPDestination {
    /* One address for both streams; the two ports below tell them apart. */
    uint8_t ipAddress[4];
    /* Plain numbers up to 65535. Give the two streams different ports if one program is to receive
       them on separate sockets. */
    uint16_t targetListPort;
    uint16_t rawDataPort;
} ZervIPDestination;

/* All three parts come with one answer, so they belong together. */
ZERV_API int Zerv_getIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig* config, uint8_t address, uint32_t timeout);
/* The record is passed by value and always holds all three parts. To change the mask alone, read
   the record, change that field and write it back; a part left at zero would be set to zero. */
ZERV_API int Zerv_setIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig config, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination* destination, uint8_t address, uint32_t timeout);
/* Covers the address and both ports at once; the functions below change one of them and leave the
   others. */
ZERV_API int Zerv_setIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination destination, uint8_t address, uint32_t timeout);
/* The port from which the sensor sends, as opposed to the one it sends to. It matters to a
   receiver or firewall that filters by sender. */
ZERV_API int Zerv_getRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout);
/* The same setting as rawDataPort describes, reachable here alone. */
ZERV_API int Zerv_getRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout);
/* The receiving program has to listen on this port; otherwise the data is lost without an error
   here, as the result only covers the serial command. */
ZERV_API int Zerv_setRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout);
/* Works on the list's own source port and leaves that of the raw data. */
ZERV_API int Zerv_setTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout);
/* With location ZervRam the change lasts until the sensor loses power; ZervEeprom changes the copy
   that stays. */
ZERV_API int Zerv_setTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout);
/* Four pointers in reading order, b1 for the first number; the record of Zerv_getIPConfig holds
   the same in an array. */
ZERV_API int Zerv_getSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                                     uint8_t address, uint32_t timeout);
/* Six bytes in a row follow the location, the last being the sensor's serial address and not part
   of the network address. The four numbers go in reading order. */
ZERV_API int Zerv_setSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4,
                                     uint8_t address, uint32_t timeout);
/* Gives the place to which the sensor sends, not its own address. */
ZERV_API int Zerv_getDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                                          uint8_t address, uint32_t timeout);
/* Changes the address alone, so the ports from before stay in use with the new receiver. */
ZERV_API int Zerv_setDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4,
                                          uint8_t address, uint32_t timeout);
/* Tells whether the target list goes out by SPI (1) or Ethernet (2). The ports and addresses above
   matter for the second. */
ZERV_API int Zerv_getTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface* listInterface,
                                         uint8_t address, uint32_t timeout);
/* There is no value 0 for neither, so the type offers no way to switch the list off;
   Zerv_enableTargetListOutput is there for that. */
ZERV_API int Zerv_setTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface listInterface,
                                         uint8_t address, uint32_t timeout);

/* ---- Digital outputs ---- */

/* Each output has its own set of these; values are the sensor's own. */
ZERV_ENUM(ZervOutput) { ZervOutputDisabled = 0, ZervOutputDigital = 1, ZervOutputPwm = 2 };
/* The same type under a second name. */
typedef ZervOutput ZervOutput_t;
/* Has no named values here; the Doppler simulator at the end of this header uses 1 and 2. */
ZERV_CODE(ZervDirection_type);
/* Chooses a filter for the output as a code. */
ZERV_CODE(ZervOutput_filter);
/* Not the same as ZervOutput_filter, although the names resemble each other;
   Zerv_getOutputSignalFilter is the function for this one. */
ZERV_CODE(ZervFilter_signal);

/* Three states and not two: 2 means PWM, so a test for 1 misses an output that is on in that way. */
ZERV_API int Zerv_getOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput* enable, uint8_t address, uint32_t timeout);
/* Disabled is 0; passing a truth value selects digital and can never select PWM. */
ZERV_API int Zerv_setOutputEnable(ZervHandle* handle, ZervOutputNumber output, ZervOutput enable, uint8_t address, uint32_t timeout);
/* Rising and falling edges have separate delays, so a pulse can be lengthened or shortened by
   making them differ. */
ZERV_API int Zerv_getOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout);
/* Has no save location, as all functions of this section; store the settings afterwards if they
   are to last. */
ZERV_API int Zerv_setOutputRisingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t* delay, uint8_t address, uint32_t timeout);
/* A delay of 0 leaves nothing of an earlier setting; reading first is needed if it is to come back
   later. */
ZERV_API int Zerv_setOutputFallingDelay(ZervHandle* handle, ZervOutputNumber output, uint16_t delay, uint8_t address, uint32_t timeout);
/* Belongs to one output, so equal behaviour of all three needs three calls. */
ZERV_API int Zerv_getOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t* plausibility, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputPlausibility(ZervHandle* handle, ZervOutputNumber output, uint16_t plausibility, uint8_t address, uint32_t timeout);
/* What the number means is not told by the name; do not change it without the sensor's documents. */
ZERV_API int Zerv_getOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputSetting1(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout);
/* Independent of setting 1, with a command of its own. */
ZERV_API int Zerv_getOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t* setting, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputSetting2(ZervHandle* handle, ZervOutputNumber output, uint16_t setting, uint8_t address, uint32_t timeout);
/* The angle, range, signal and velocity limits below all come in pairs of a minimum and a maximum,
   each with its own command. No call reads a whole window, so a change by another thread may fall
   between the two reads. */
ZERV_API int Zerv_getOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout);
/* When a window moves up, set the maximum first, and when it moves down the minimum. Going from
   10..20 to 30..40 with the minimum first would leave 30..20 for a moment, a window that nothing
   fits in. */
ZERV_API int Zerv_setOutputAngleMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout);
/* Unsigned, so an angle below 0 has no direct form here; the sensor's own units decide how sides
   are told apart. */
ZERV_API int Zerv_setOutputAngleMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout);
/* Zerv_getOutputRangeMinExt reads a further minimum of the same form; check which one a product
   uses. */
ZERV_API int Zerv_getOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputRangeMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout);
/* The value is not compared with the minimum by this interface, as each command carries one of
   them. */
ZERV_API int Zerv_setOutputRangeMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout);
/* A higher minimum makes the output ignore weaker targets. */
ZERV_API int Zerv_setOutputSignalMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout);
/* Limits from above, so strong targets beyond it no longer count for this output. */
ZERV_API int Zerv_setOutputSignalMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout);
/* Unsigned: the sign that ZervTarget uses for the direction has no place here, and the direction
   is a setting of its own below. */
ZERV_API int Zerv_setOutputVelocityMin(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout);
/* In the sensor's own unit; do not pass the m/s of a ZervTarget without converting. */
ZERV_API int Zerv_setOutputVelocityMax(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout);
/* The KPX functions read and set this for output 1. */
ZERV_API int Zerv_getOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type* direction, uint8_t address, uint32_t timeout);
/* Any code is passed on here, while KPX_setDirection stops everything but 1 and 2. */
ZERV_API int Zerv_setOutputDirection(ZervHandle* handle, ZervOutputNumber output, ZervDirection_type direction, uint8_t address, uint32_t timeout);
/* A flag in 16 bits. The four values that follow describe the clustering and stay as they are when
   it is switched off and on. */
ZERV_API int Zerv_getOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputClusteringEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout);
/* This value and the three after it have the same type and differ by two letters in the function's
   name, so a wrong call compiles; check the name when copying lines. */
ZERV_API int Zerv_getOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t* rx, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputClusteringRX(ZervHandle* handle, ZervOutputNumber output, uint16_t rx, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t* ry, uint8_t address, uint32_t timeout);
/* Set the four values before switching the clustering on, so that it does not start with an old
   mixture. */
ZERV_API int Zerv_setOutputClusteringRY(ZervHandle* handle, ZervOutputNumber output, uint16_t ry, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t* vx, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputClusteringVX(ZervHandle* handle, ZervOutputNumber output, uint16_t vx, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t* vy, uint8_t address, uint32_t timeout);
/* The last of the four; each one takes a command, so another thread's command may run while the
   set is half changed. */
ZERV_API int Zerv_setOutputClusteringVY(ZervHandle* handle, ZervOutputNumber output, uint16_t vy, uint8_t address, uint32_t timeout);
/* Separate from the clustering flag, so one can be on without the other. */
ZERV_API int Zerv_getOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputTrackerEnable(ZervHandle* handle, ZervOutputNumber output, uint16_t enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter* filter, uint8_t address, uint32_t timeout);
/* Selects the kind of filter; the two alpha values below are set on their own. */
ZERV_API int Zerv_setOutputFilter(ZervHandle* handle, ZervOutputNumber output, ZervOutput_filter filter, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal* signal, uint8_t address, uint32_t timeout);
/* Takes a ZervFilter_signal. In C the compiler accepts a ZervOutput_filter here as well, since
   both are int32_t. */
ZERV_API int Zerv_setOutputSignalFilter(ZervHandle* handle, ZervOutputNumber output, ZervFilter_signal signal, uint8_t address, uint32_t timeout);
/* A whole number of 16 bits in the sensor's scale; an alpha from 0 to 1 has to be scaled first and
   would otherwise become 0 or 1. */
ZERV_API int Zerv_getOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputAlphaFilterVelocity(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t* alpha, uint8_t address, uint32_t timeout);
/* Velocity and range have separate alphas, so one can be smoothed more than the other. */
ZERV_API int Zerv_setOutputAlphaFilterRange(ZervHandle* handle, ZervOutputNumber output, uint16_t alpha, uint8_t address, uint32_t timeout);
/* Reads a parameter apart from Zerv_getOutputRangeMin; a value written by one setter need not show
   up in the other getter. */
ZERV_API int Zerv_getOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setOutputRangeMinExt(ZervHandle* handle, ZervOutputNumber output, uint16_t minimum, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t* maximum, uint8_t address, uint32_t timeout);
/* As with the other windows, choose the order of the two calls so that the minimum does not pass
   the maximum in between. */
ZERV_API int Zerv_setOutputRangeMaxExt(ZervHandle* handle, ZervOutputNumber output, uint16_t maximum, uint8_t address, uint32_t timeout);

/* ---- Installation, front end and general settings ---- */

/* Temperature thresholds are in degrees Celsius, the noise difference between channels in tenths of a dB; all other
 * values are the sensor's own. Window functions: 0 Hanning, 1 Hamming, 2 Blackman, 3 rectangular. */
ZERV_ENUM(ZervApplicationMode) { ZervApplicationTargetList = 0, ZervApplicationRawData = 1 };
/* A code and not an angle: it tells how the mounting is corrected, while the angle has its own
   functions below. */
ZERV_CODE(ZervElevation_mounting_correction);
/* In C interchangeable with the type above without a warning; in C++ not. */
ZERV_CODE(ZervAzimuth_mounting_correction);
ZERV_CODE(ZervDetection_Processing);
ZERV_CODE(ZervThreshold_Algorithm);
/* Read through this type, but written as a byte by Zerv_setRangeTemperatureWarningThresholdSwitch. */
ZERV_CODE(ZERVWarningMode);

/* The three values come with one answer and belong together. */
ZERV_API int Zerv_getLineFilter1(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout);
/* Always writes all three. To change one, read the others first and pass them again; two threads
   doing so at once could undo each other's change, because the port is shared between the two
   calls. */
ZERV_API int Zerv_setLineFilter1(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout);
/* The second filter with the same three values; the filter's number is in the name and not an
   argument. */
ZERV_API int Zerv_getLineFilter2(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setLineFilter2(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction* correction, uint8_t address, uint32_t timeout);
/* Switching the correction on makes use of the elevation angle below, so set that one too. */
ZERV_API int Zerv_setEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction correction, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction* correction, uint8_t address, uint32_t timeout);
/* Elevation and azimuth are corrected independently of each other. */
ZERV_API int Zerv_setEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction correction, uint8_t address, uint32_t timeout);
/* Unsigned, in the sensor's own unit; a mounting that leans the other way cannot be written as a
   negative number. */
ZERV_API int Zerv_getInstallationAngleElevation(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setInstallationAngleElevation(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getInstallationAngleAzimuth(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout);
/* Does not switch the azimuth correction on; that is a setting of its own. */
ZERV_API int Zerv_setInstallationAngleAzimuth(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getInstallationHeight(ZervHandle* handle, uint16_t* height, uint8_t address, uint32_t timeout);
/* Sixteen bits in the sensor's own unit; a height in metres with a fraction has to be converted
   before. */
ZERV_API int Zerv_setInstallationHeight(ZervHandle* handle, uint16_t height, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getInstallationLateralOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout);
/* Unsigned like the height, so the side of the offset is not told by a sign. */
ZERV_API int Zerv_setInstallationLateralOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getMountingOffsetValue(ZervHandle* handle, uint32_t* offset, uint8_t address, uint32_t timeout);
/* Twice as wide as the other mounting values, 32 bits, so do not pass it through a uint16_t
   variable. */
ZERV_API int Zerv_setMountingOffsetValue(ZervHandle* handle, uint32_t offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDetectionProcessing(ZervHandle* handle, ZervDetection_Processing* processing, uint8_t address, uint32_t timeout);
/* The codes are from the sensor's documents; the C++ type keeps them apart from the threshold
   algorithm below. */
ZERV_API int Zerv_setDetectionProcessing(ZervHandle* handle, ZervDetection_Processing processing, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm* algorithm, uint8_t address, uint32_t timeout);
/* The meaning of other threshold values may depend on the algorithm, so choose it before setting
   them. */
ZERV_API int Zerv_setThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm algorithm, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdInterval(ZervHandle* handle, uint16_t* interval, uint8_t address, uint32_t timeout);
/* Sixteen bits here and without a save location, unlike the intervals for stationary and moving
   targets, which are bytes. */
ZERV_API int Zerv_setThresholdInterval(ZervHandle* handle, uint16_t interval, uint8_t address, uint32_t timeout);
/* The name is in the plural but the value is one number; the four single potentiometers follow. */
ZERV_API int Zerv_getPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Takes the sensor's own number; read it first to be able to return to it. */
ZERV_API int Zerv_setPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getPoti1(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout);
/* The potentiometer's number is part of the name, so a loop over all four needs a table of
   functions or a switch. */
ZERV_API int Zerv_setPoti1(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getPoti2(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setPoti2(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getPoti3(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout);
/* Each call sets one potentiometer and leaves the other three. */
ZERV_API int Zerv_setPoti3(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getPoti4(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setPoti4(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout);
/* Six pointers of the same type, filled from one answer; their order is that of the setter below. */
ZERV_API int Zerv_getNFamplification(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint16_t* fourth, uint16_t* fifth, uint16_t* sixth,
                                     uint8_t address, uint32_t timeout);
/* Writes all six at once. Read them, change the one that matters and write all of them back. */
ZERV_API int Zerv_setNFamplification(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint16_t fourth, uint16_t fifth, uint16_t sixth,
                                     uint8_t address, uint32_t timeout);
/* In this group the storage is named at the end of the function, Ram or Eeprom, and there is no
   location argument. */
ZERV_API int Zerv_getApplFrequencyBandRam(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setApplFrequencyBandRam(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout);
/* May differ from the RAM value as long as a change has not been saved, so comparing the two tells
   whether something is unsaved. */
ZERV_API int Zerv_getApplFrequencyBandEeprom(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout);
/* Changes the kept copy. Set the RAM copy too if the change is to count for the running sensor as
   well. */
ZERV_API int Zerv_setApplFrequencyBandEeprom(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplAmplificationRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
/* For trying a value out: the kept one stays and can be read to go back to it. */
ZERV_API int Zerv_setApplAmplificationRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplAmplificationEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setApplAmplificationEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
/* The Doppler simulator's frequency is this value; KPX_getFrequency calls it with one second. */
ZERV_API int Zerv_getApplFrequencyRam(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout);
/* Takes 32 bits, while the frequency band above is 16; the two are separate settings. */
ZERV_API int Zerv_setApplFrequencyRam(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplFrequencyEeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout);
/* Writes a memory that wears with each write, so use the RAM setter for values that change often. */
ZERV_API int Zerv_setApplFrequencyEeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
/* The selector, which comes before the pointer, says which of several values is read. */
ZERV_API int Zerv_getApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout);
/* Three bytes in a row: selector, value and address. The compiler does not notice an exchange. */
ZERV_API int Zerv_setApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout);
/* Covers one selector; the others keep their stored value. */
ZERV_API int Zerv_setApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplLnaEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout);
/* The amplifier's switch, apart from its high or low setting above. */
ZERV_API int Zerv_setApplLnaEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplLnaEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setApplLnaEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
/* KPX_getOutputEnable reads this byte and widens it to 16 bits for its caller. */
ZERV_API int Zerv_getApplRfeEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout);
/* On a Doppler simulator this is what KPX_setOutputEnable switches. */
ZERV_API int Zerv_setApplRfeEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getApplRfeEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout);
/* Decides the kept copy of the switch and so leaves the running state to the RAM function. */
ZERV_API int Zerv_setApplRfeEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout);
/* From here on the storage is an argument again, in second place. */
ZERV_API int Zerv_getTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float* first, float* second, float* third,
                                          uint8_t address, uint32_t timeout);
/* All three go together in degrees Celsius, so read the present ones before changing a single one. */
ZERV_API int Zerv_setTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float first, float second, float third,
                                          uint8_t address, uint32_t timeout);
/* Tells whether target lists (0) or raw data (1) are the sensor's business; it explains why one of
   the two kinds of request may fail. */
ZERV_API int Zerv_getApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode* mode, uint8_t address, uint32_t timeout);
/* Set the mode before asking for the data that belongs to it. */
ZERV_API int Zerv_setApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode mode, uint8_t address, uint32_t timeout);
/* index picks one of several warnings; the mode is stored as 32 bits, so the variable must be a
   ZERVWarningMode and not a byte. */
ZERV_API int Zerv_getRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, ZERVWarningMode* mode,
                                                            uint8_t address, uint32_t timeout);
/* Takes a byte where the getter gives 32 bits: a mode above 255 would lose its upper part on the
   way back, 256 becoming 0. */
ZERV_API int Zerv_setRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t mode,
                                                            uint8_t address, uint32_t timeout);
/* Degrees Celsius as a float, chosen by the same kind of index as the switch above. */
ZERV_API int Zerv_getTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float* threshold,
                                                 uint8_t address, uint32_t timeout);
/* Sets the limit and leaves the switch, so the warning has to be switched on separately. */
ZERV_API int Zerv_setTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float threshold,
                                                 uint8_t address, uint32_t timeout);
/* A whole number of 32 bits in the sensor's unit, unlike the temperature's float. */
ZERV_API int Zerv_getRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t* threshold,
                                           uint8_t address, uint32_t timeout);
/* Check the index and address: both are bytes, with the threshold between them. */
ZERV_API int Zerv_setRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t threshold, uint8_t address, uint32_t timeout);
/* The window for the transform along the range; the one for the velocity has its own setting. */
ZERV_API int Zerv_getWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout);
/* A window lowers the side lobes of strong targets at the price of a wider peak; rectangular, 3,
   is the one with the narrowest peak and the highest side lobes. */
ZERV_API int Zerv_setWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout);
/* The numbers are the same as for the range direction, but the two settings need not agree. */
ZERV_API int Zerv_setWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout);
/* Reads a uint8_t while the setter takes an int8_t. For 0 and 1 this makes no difference; a value
   above 127 would change its sign. */
ZERV_API int Zerv_getEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
/* The only flag setter here with a signed type; pass 0 or 1. */
ZERV_API int Zerv_setEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, int8_t enable, uint8_t address, uint32_t timeout);
/* One byte of tenths: 15 is 1.5 dB and 255, or 25.5 dB, the most that fits. */
ZERV_API int Zerv_getDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* delta, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t delta, uint8_t address, uint32_t timeout);

/* ---- Detection thresholds ---- */

/* Alphas, betas, margins and the offset are in tenths of a dB, distances in metres, the alpha filter's two values in
 * thousandths. */

ZERV_API int Zerv_getThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout);
/* Whole tenths only: 12.34 dB can be set as 123, that is 12.3 dB. With 16 bits the type reaches
   from -3276.8 to 3276.7 dB. */
ZERV_API int Zerv_setThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout);
/* Read alpha and beta from the same location when comparing them; one from RAM and one from EEPROM
   need not belong together. */
ZERV_API int Zerv_getThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout);
/* Which ranges count as near is set by Zerv_setThresholdDistNearRange. */
ZERV_API int Zerv_getThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin,
                                                               uint8_t address, uint32_t timeout);
/* The change lasts without power only for location ZervEeprom, or once the settings have been
   saved. */
ZERV_API int Zerv_setThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin,
                                                               uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin,
                                                               uint8_t address, uint32_t timeout);
/* Covers what lies between the near and the long range. */
ZERV_API int Zerv_setThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin,
                                                               uint8_t address, uint32_t timeout);
/* Each of the three margins is read by its own call; a program that shows all of them should
   expect that another thread changes one in between. */
ZERV_API int Zerv_getThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin,
                                                               uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin,
                                                               uint8_t address, uint32_t timeout);
/* A byte and not scaled in tenths like the margins before it. */
ZERV_API int Zerv_getThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout);
/* The set for moving targets starts here. It has the same units as the one for stationary targets,
   so one conversion serves both. */
ZERV_API int Zerv_getThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout);
/* Uses the near range in the same way as the stationary margin, so a change of the distance shifts
   where both apply. */
ZERV_API int Zerv_getThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout);
/* Raising a margin by 30 is 3 dB, which is about twice the power. */
ZERV_API int Zerv_setThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout);
/* Independent of the interval for stationary targets and of Zerv_setThresholdInterval. */
ZERV_API int Zerv_setThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout);
/* Whole metres up to 255; a distance such as 12.5 m has to be rounded by the caller. */
ZERV_API int Zerv_getThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout);
/* Keep it below the long range distance, as this call does not know the other value. When both
   grow, set the long one first. */
ZERV_API int Zerv_setThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout);
/* Tenths of a dB with a sign: 15 raises by 1.5 dB. */
ZERV_API int Zerv_setThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t* bins, uint8_t address, uint32_t timeout);
/* A count and not a distance or a velocity, so it covers a different width when the resolution
   changes. */
ZERV_API int Zerv_setThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t bins, uint8_t address, uint32_t timeout);
/* Divide by 1000.0 to get the factor; an integer division of 250 by 1000 gives 0. */
ZERV_API int Zerv_getThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t* value, uint8_t address, uint32_t timeout);
/* Takes whole thousandths, so 0.25 is 250, and 0.0004 cannot be set. */
ZERV_API int Zerv_setThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t value, uint8_t address, uint32_t timeout);
/* Scaled like the filter value above, whatever the word bins suggests. */
ZERV_API int Zerv_getThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t* bins,
                                                                 uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t bins,
                                                                 uint8_t address, uint32_t timeout);
/* The kind of filter is a number; the type gives no hint when a wrong one is passed. */
ZERV_API int Zerv_getThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout);

/* ---- Clustering, beam forming, interference and stop bar ---- */

/* Thresholds and offsets of the beam forming are in tenths of a dB, its angle factor in tenths, alphas in millionths.
 * Target clustering: tenths of a metre and of a degree, velocities in mm/s, the distinction between moving and static
 * in 0.1 mm/s; time clustering: tenths of a percent. Stop bar, for zone 0 and 1: metres, degrees and dB. The azimuth
 * angle is calculated by beam forming (0) or compressive sensing (1); time clustering is off (0) or relative (1). */

ZERV_API int Zerv_getClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout);
/* Selects the method; Zerv_setTargetClusteringEnable further down is the switch for clustering
   targets. */
ZERV_API int Zerv_setClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout);
/* A byte without a unit given in this interface; take the scale from the sensor's documents. */
ZERV_API int Zerv_getClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t* threshold, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t threshold, uint8_t address, uint32_t timeout);

/* A flag for using the calibration, not the calibration data itself, which the calibration
   functions read and write. */
ZERV_API int Zerv_getProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
/* Tells which method is used, 0 or 1, so it also tells whether the beam forming settings below
   have a part in the result. */
ZERV_API int Zerv_getProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout);
/* Both methods are numbers in a byte; another number goes to the sensor, which decides about it. */
ZERV_API int Zerv_setProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
/* Switches the use of the range calibration; its factors and offsets stay stored when it is off. */
ZERV_API int Zerv_setProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
/* Comparing results with the flag on and off shows what the calibration contributes. */
ZERV_API int Zerv_setProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
/* Whether the RCS is put out; whether it is calibrated is the flag before this one. */
ZERV_API int Zerv_getRcsOutputEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setRcsOutputEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);

/* An index with a sign and no dB value, unlike most of its neighbours. */
ZERV_API int Zerv_getDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t* index, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t index, uint8_t address, uint32_t timeout);
/* Tenths of a dB: 60 is 6 dB, which is about four times the power. */
ZERV_API int Zerv_getDBFThresholdRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFThresholdRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t* magnitude, uint8_t address, uint32_t timeout);
/* An absolute limit, whereas the delta below is a difference; both are in tenths of a dB and easy
   to confuse. */
ZERV_API int Zerv_setDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t magnitude, uint8_t address, uint32_t timeout);
/* There are two deltas, this one and one for moving targets; changing one leaves the other. */
ZERV_API int Zerv_getDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout);
/* Has the same form as the setter without Moving in its name. */
ZERV_API int Zerv_setDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout);
/* The setter is in the C++ part at the end of this header, so a C program can read this value but
   not write it. */
ZERV_API int Zerv_getDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t* correction, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t* optimizer, uint8_t address, uint32_t timeout);
/* A byte that is passed on as it is, with no unit. */
ZERV_API int Zerv_setDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t optimizer, uint8_t address, uint32_t timeout);
/* A number of steps in 16 bits. More steps make a finer search and more work for the sensor. */
ZERV_API int Zerv_getDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t* steps, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t steps, uint8_t address, uint32_t timeout);
/* In tenths: 15 is a factor of 1.5. */
ZERV_API int Zerv_getDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t* factor, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t factor, uint8_t address, uint32_t timeout);
/* In millionths and therefore 32 bits: 50000 is 0.05 and 1000000 is 1. */
ZERV_API int Zerv_getDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout);
/* Multiply and round, do not truncate: 0.07f * 1000000 may lie just below or above 70000. */
ZERV_API int Zerv_setDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout);

/* Time clustering has only two settings, off and relative; the relative distance below matters for
   the second. */
ZERV_API int Zerv_getDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout);
/* Tenths of a percent: 125 is 12.5 percent and 1000 is the whole. */
ZERV_API int Zerv_getDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t* distance, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t distance, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout);
/* A count in a byte, so 255 is the longest. A higher count keeps an object longer after it is no
   longer seen. */
ZERV_API int Zerv_setDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout);
/* The other count: it governs how often something must appear before it is held. Set both to suit
   the cycle time, as they count and do not measure time. */
ZERV_API int Zerv_setDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout);

/* The main switch for clustering targets; static targets have a further one below. */
ZERV_API int Zerv_getTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
/* Static targets can be left out while moving ones are clustered, so look at both flags. */
ZERV_API int Zerv_getTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
/* In 0.1 mm/s: 2500 is 0.25 m/s. The velocity difference below counts in mm/s, where the same
   speed is 250. */
ZERV_API int Zerv_getTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t* distinction,
                                                             uint8_t address, uint32_t timeout);
/* Sets the speed below which a target counts as static, and so which set of differences applies to
   it. */
ZERV_API int Zerv_setTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t distinction,
                                                             uint8_t address, uint32_t timeout);
/* Tenths of a metre: 15 lets targets 1.5 m apart belong together. */
ZERV_API int Zerv_getTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout);
/* Larger differences merge more targets into one; two real objects closer than this may become
   one. */
ZERV_API int Zerv_setTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout);
/* Tenths of a degree. The same angle is a longer way at a greater range: 5 degrees are about 0.87
   m at 10 m and 8.7 m at 100 m. */
ZERV_API int Zerv_getTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout);
/* A distance again in tenths of a metre, which complements the angle limit where that gets wide. */
ZERV_API int Zerv_getTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                              uint8_t address, uint32_t timeout);
/* The widest that fits is 65535, or 6553.5 m. */
ZERV_API int Zerv_setTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                              uint8_t address, uint32_t timeout);
/* In mm/s: 500 is 0.5 m/s, and 65535 about 65.5 m/s. */
ZERV_API int Zerv_getTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout);
/* Uses whole mm/s, ten times coarser than the distinction between moving and static. */
ZERV_API int Zerv_setTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout);
/* The static set has the same units as the moving one but no velocity difference. */
ZERV_API int Zerv_getTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                           uint8_t address, uint32_t timeout);
/* Has an effect when clustering and clustering of static targets are both on. */
ZERV_API int Zerv_setTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                           uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                           uint8_t address, uint32_t timeout);
/* Same unit as for moving targets: 25 is 2.5 degrees. */
ZERV_API int Zerv_setTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                           uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                                    uint8_t address, uint32_t timeout);
/* The last of the static set; with the range and the angle there are three values, each with its
   own command. */
ZERV_API int Zerv_setTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                                    uint8_t address, uint32_t timeout);

/* Switches the treatment of interference; the values below keep their setting while it is off. */
ZERV_API int Zerv_getInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout);
/* A byte without a sign, whereas the magic index of the beam forming is an int16_t. */
ZERV_API int Zerv_getInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t* index, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t address, uint32_t timeout);
/* In millionths, as the alpha of the curve fitting: 250000 is 0.25. */
ZERV_API int Zerv_getInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout);
/* Signed, from -128 to 127; read into a uint8_t, -1 would appear as 255. */
ZERV_API int Zerv_getInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout);
/* Start and end are set one after the other. Keep the order of the calls such that the start does
   not pass the end in between. */
ZERV_API int Zerv_setInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout);

/* Zones are 0 and 1, unlike outputs and antennas, which start at 1. */
ZERV_API int Zerv_getStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t* enable, uint8_t address, uint32_t timeout);
/* Four bytes are involved: zone, enable and address stand next to each other, so an exchange does
   not show when compiling. */
ZERV_API int Zerv_setStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t enable, uint8_t address, uint32_t timeout);
/* Whole metres in both limits, read together from one answer. */
ZERV_API int Zerv_getStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t* minimum, uint16_t* maximum,
                                  uint8_t address, uint32_t timeout);
/* Writes both limits with one command, so a zone never stands with one new and one old limit. */
ZERV_API int Zerv_setStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t minimum, uint16_t maximum,
                                  uint8_t address, uint32_t timeout);
/* Floats in degrees, while the range limits are whole numbers. */
ZERV_API int Zerv_getStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* minimum, float* maximum,
                                  uint8_t address, uint32_t timeout);
/* minimum comes first. Exchanged limits would compile, and the interface has no check that is told
   here. */
ZERV_API int Zerv_setStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float minimum, float maximum, uint8_t address, uint32_t timeout);
/* In dB as a float and not in tenths as in the detection thresholds: 12.5 is 12.5 dB. */
ZERV_API int Zerv_getStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* threshold, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float threshold, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* offset, uint8_t address, uint32_t timeout);
/* Dividing by ten, as is needed for the beam forming's offset, would be wrong here, since this one
   is in whole dB. */
ZERV_API int Zerv_setStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float offset, uint8_t address, uint32_t timeout);

/* ---- Parameters by module and number ---- */

/* For parameters without a function of their own; the sensor's documents tell the numbers. */
typedef uint32_t ModuleEnum_u;
/* In C and C++ an ordinary uint32_t, as is ModuleEnum_u, so exchanging module and parameter
   compiles and addresses another value. */
typedef uint32_t ParameterEnum_u;

/* The caller chooses the function by the type of the parameter. The numbers alone do not say
   whether it is a 16-bit whole number or a float. */
ZERV_API int Zerv_getParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t* value,
                                   uint8_t address, uint32_t timeout);
/* Works outside the named functions, so units and limits are not described anywhere in this
   header. */
ZERV_API int Zerv_setParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t value,
                                   uint8_t address, uint32_t timeout);
/* For parameters kept as single precision; do not read them as UI16. */
ZERV_API int Zerv_getParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float* value,
                                  uint8_t address, uint32_t timeout);
/* Passing a double converts it to float first, with about seven significant digits left. */
ZERV_API int Zerv_setParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float value,
                                  uint8_t address, uint32_t timeout);

/* ---- Monitoring limits ---- */

/* What the sensor supervises: the highest and lowest value seen (maxHold) and allowed (limit), in its own units.
 * Poti1 to Poti4 are the potentiometers' settings. E1 to P4 exist for each frequency channel; one above 8 gives
 * ZervOutOfRange. E1 to E3 of channel 8 are the same values as Potis to Poti4. */

ZERV_API int Zerv_getCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
/* The channel is counted from 1 here and the value has a sign. In C++ a
   ZervCalibrationFrequencyChannel, which starts at 0, is not accepted. */
ZERV_API int Zerv_setCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
/* Each of these values has a getter and a setter for one channel, so a full copy of one of them
   over all channels takes eight calls. */
ZERV_API int Zerv_getCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
/* Only the chosen channel changes. */
ZERV_API int Zerv_setCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
/* For channel 8 this shares its storage with a potentiometer setting, so the two getters show the
   same bits. */
ZERV_API int Zerv_getCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
/* Writing channel 8 here also changes a potentiometer setting; copy the channels in a known order
   and do not write the potentiometers again with old values afterwards. */
ZERV_API int Zerv_setCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
/* Not among the values that channel 8 shares with the potentiometers. */
ZERV_API int Zerv_getCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout);
/* Unsigned, while E1 to E3 are signed: the same 16 bits read as 65535 here are -1 there. */
ZERV_API int Zerv_getCalibrationDataPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Also changes what the E functions give for channel 8. */
ZERV_API int Zerv_setCalibrationDataPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPoti1(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* The same warning holds for each potentiometer: restoring E1 to E3 of channel 8 later overwrites
   it. */
ZERV_API int Zerv_setCalibrationDataPoti1(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPoti2(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataPoti2(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPoti3(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataPoti3(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPoti4(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataPoti4(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
/* The names below are built alike: the quantity, then max or min, then maxHold or limit. maxHold
   is what was seen, also in min_maxHold, where it is the lowest value and not the highest. */
ZERV_API int Zerv_getCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Writing a held value lets the search for the extreme start anew; for a maximum pass something
   low, for a minimum something high. */
ZERV_API int Zerv_setCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Sets what is allowed and leaves what was seen, so an extreme noted earlier may lie outside the
   new limit. */
ZERV_API int Zerv_setCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* The lowest value seen, despite maxHold in the name. */
ZERV_API int Zerv_getCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Keep it below the maximum's limit; the two are set by separate commands. */
ZERV_API int Zerv_setCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* The digital supply is watched apart from the analog one, with four values of its own. */
ZERV_API int Zerv_getCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Compare it with max_maxHold: a held value above this limit means that the supply was too high at
   some time. */
ZERV_API int Zerv_setCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* A supply that drops below this was too low; min_maxHold tells how low it got. */
ZERV_API int Zerv_setCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* The 3.5 V supply; it resembles 3V3 in the name, so check the digit when copying a line. */
ZERV_API int Zerv_getCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V5_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* All four values of this supply are in the sensor's own units, not in volts by this interface. */
ZERV_API int Zerv_setCalibrationData3V5_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationData3V5_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationData3V5_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* Signed like the others, which matters here, as a temperature may be below zero. */
ZERV_API int Zerv_getCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Does not change the temperature warnings, which have thresholds of their own in degrees Celsius. */
ZERV_API int Zerv_setCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* To start anew write a high value, since the lowest is searched for. */
ZERV_API int Zerv_setCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* The extremes of the transmit power; the present power is a measurement of its own. */
ZERV_API int Zerv_getCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Below this limit the power counts as too low. */
ZERV_API int Zerv_setCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* Belongs to the front end, the DSP's temperature is watched separately above. */
ZERV_API int Zerv_getCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* The lower limit of the front end's temperature, in the sensor's unit and not in hundredths of a
   degree unless its documents say so. */
ZERV_API int Zerv_setCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* For the supply voltage at the input, as opposed to the regulated ones above. */
ZERV_API int Zerv_getCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVin_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVin_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVin_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* Reading limit and held value together shows how much room is left: the difference of the two. */
ZERV_API int Zerv_setCalibrationDataVin_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
/* The tuning voltage, the last of the supervised values. */
ZERV_API int Zerv_getCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout);
/* As with every limit here, the sensor supervises it; the library only passes the number on. */
ZERV_API int Zerv_setCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout);

/* ---- Power, noise and range calibration ---- */

/* Calibration channels and power steps are numbered from 0 to 15; range factors and offsets have the channels 0 to
 * 14. Others give ZervOutOfRange. Values are in the sensor's own units, those of Zerv_getCalibrationRangeFactor and
 * Zerv_getCalibrationRangeOffset and their setters in millionths. */
ZERV_CODE(ZervCalibrationFrequencyChannel);
/* Counts from 0, so there are 16 steps with 15 as the last. */
ZERV_CODE(ZervMMIC_Power_Steps);

/* One value for each power step; a whole table takes 16 calls. */
ZERV_API int Zerv_getCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t* value, uint8_t address, uint32_t timeout);
/* A step of 16 gives ZervOutOfRange and nothing is sent. */
ZERV_API int Zerv_setCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t value, uint8_t address, uint32_t timeout);
/* Indexed by channel and not by power step; in C the two types are the same to the compiler. */
ZERV_API int Zerv_getCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address,
                                                uint32_t timeout);
/* All channels from 0 to 15 are allowed here, while the range factors stop at 14. */
ZERV_API int Zerv_setCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Switches the regulation; the hysteresis below says how far the power may stray before it acts. */
ZERV_API int Zerv_setCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Too small a value makes a regulation switch to and fro, too large a one makes it slow to react. */
ZERV_API int Zerv_setCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
/* A whole number of 16 bits; the functions that measure a slope give floats in units of their own. */
ZERV_API int Zerv_getCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Independent of the power regulation's switch. */
ZERV_API int Zerv_setCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* The noise regulation has its own hysteresis, apart from that of the power. */
ZERV_API int Zerv_setCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* The level that the noise regulation works with, in the sensor's unit. */
ZERV_API int Zerv_setCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Two further alphas follow with UK and US in the name; this call changes neither of them. */
ZERV_API int Zerv_setCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout);
/* Has its own storage, so a program that serves several variants has to set the right one of the
   three. */
ZERV_API int Zerv_setCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
/* A factor in 16 bits without a sign. The functions ending in 32 and
   Zerv_getCalibrationRangeFactor read 32 bits with a sign, so the numbers are not interchangeable. */
ZERV_API int Zerv_getCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address,
                                                uint32_t timeout);
/* Channel 15 is refused with ZervOutOfRange, although the same channel is valid for the power
   offset. */
ZERV_API int Zerv_setCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout);
/* Unsigned, so an offset below 0 needs one of the 32-bit functions. */
ZERV_API int Zerv_getCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address,
                                                uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout);
/* The channel comes before the location here, and the location is a byte in the getter while the
   setter takes a ZervSaveLocation. */
ZERV_API int Zerv_getCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value,
                                                  uint8_t address, uint32_t timeout);
/* In C++ the compiler notices when channel and location are exchanged; in C both are int32_t and
   it does not. */
ZERV_API int Zerv_setCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                                  uint8_t address, uint32_t timeout);
/* Signed, so it can hold offsets in both directions. */
ZERV_API int Zerv_getCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value,
                                                  uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                                  uint8_t address, uint32_t timeout);
/* Takes the location as a byte like the other getters of this group; ZervRam and ZervEeprom
   convert to it without a cast. */
ZERV_API int Zerv_getCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                             uint32_t timeout);
ZERV_API int Zerv_setCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                             uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                             uint32_t timeout);
/* Channels end at 14 in this group, so loop while channel is below 15. */
ZERV_API int Zerv_setCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                             uint8_t address, uint32_t timeout);
/* Has the location first and a plain byte as the channel, the reverse of the functions above. The
   value is in millionths: 1000000 is a factor of 1. */
ZERV_API int Zerv_getCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout);
/* For a correction of 1.0025 pass 1002500. The type reaches to about 2147 in both directions. */
ZERV_API int Zerv_setCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout);
/* Also in millionths: -250000 is -0.25. */
ZERV_API int Zerv_getCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout);
/* Factor and offset are two commands; between them a measurement may use the new one with the old
   other. */
ZERV_API int Zerv_setCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout);

/* ---- Calibration data ---- */

/* Values are in the sensor's own units; the calibration matrix is in millionths, the amplitudes of the RCS
 * calibration are in hundredths of a dB. The power regulation exists in RAM only, and its first value is sent as a
 * whole number. Detection hysteresis and peak suppression are the same for every channel. */
typedef struct ZervMacAddress { uint8_t byte[6]; } ZervMacAddress; /* as written: byte[0] comes first */

/* Reads four settings at once, which the functions below give one by one. */
ZERV_API int Zerv_getCalibrationDdsAll_Ram(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ,
                                           uint8_t address, uint32_t timeout);
/* Writes all four, so they change together. The two amplitudes are neighbours of the same type as
   the address that follows. */
ZERV_API int Zerv_setCalibrationDdsAll_Ram(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                           uint32_t timeout);
/* The kept copy of the same four values; compare with the RAM version to find what has not been
   saved. */
ZERV_API int Zerv_getCalibrationDdsAll_Eeprom(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ,
                                              uint8_t address, uint32_t timeout);
/* Meant for a finished calibration; for trying values out use the RAM version. */
ZERV_API int Zerv_setCalibrationDdsAll_Eeprom(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                              uint32_t timeout);
/* One of the four values alone. Four such calls are not the same as one call for all, as other
   commands may come in between. */
ZERV_API int Zerv_getCalibrationDdsFrequency_Ram(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout);
/* Leaves phase and amplitudes as they are. */
ZERV_API int Zerv_setCalibrationDdsFrequency_Ram(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsFrequency_Eeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout);
/* Changes the kept value and not necessarily what the sensor is using now. */
ZERV_API int Zerv_setCalibrationDdsFrequency_Eeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsPhase_Ram(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout);
/* A whole number of 16 bits, not in degrees by this interface. */
ZERV_API int Zerv_setCalibrationDdsPhase_Ram(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsPhase_Eeprom(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDdsPhase_Eeprom(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsAmpI_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDdsAmpI_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsAmpI_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDdsAmpI_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsAmpQ_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout);
/* Pass the amplitude first and then the address; both are bytes. */
ZERV_API int Zerv_setCalibrationDdsAmpQ_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDdsAmpQ_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDdsAmpQ_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout);
/* Minimum and maximum are separate parameters, each in RAM and in EEPROM, which makes four pairs
   of functions. */
ZERV_API int Zerv_getCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
/* Keep it below the kept maximum; neither command sees the other's value. */
ZERV_API int Zerv_setCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
/* When both limits go up, set this one first. */
ZERV_API int Zerv_setCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout);
/* Not the same as Zerv_getCalibrationDataPowerstep: this one takes a channel, that one a step. */
ZERV_API int Zerv_getCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address,
                                                    uint32_t timeout);
/* Channels 0 to 15; another gives ZervOutOfRange. */
ZERV_API int Zerv_setCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address,
                                                    uint32_t timeout);
/* The pair has different signs: first is an int16_t and second a uint16_t. The location is a byte
   here and an enumeration in the setter. */
ZERV_API int Zerv_getCalibrationDataTempSensor(ZervHandle* handle, uint8_t location, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout);
/* Writes both values together, as they are read. */
ZERV_API int Zerv_setCalibrationDataTempSensor(ZervHandle* handle, ZervSaveLocation location, int16_t first, uint16_t second, uint8_t address,
                                               uint32_t timeout);
/* One complex entry of the matrix, found by channel and angle index; the whole matrix takes a call
   for each pair. */
ZERV_API int Zerv_getCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t* real, int32_t* imaginary, uint8_t address,
                                       uint32_t timeout);
/* In millionths: 0.5 - 0.25i is 500000 and -250000. Scale and round before the conversion to
   int32_t. */
ZERV_API int Zerv_setCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t real, int32_t imaginary, uint8_t address, uint32_t timeout);
/* The channel is passed but does not matter, as all channels share the four values. */
ZERV_API int Zerv_getCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location,
                                                        uint16_t* first, uint16_t* second, uint16_t* third, uint16_t* fourth, uint8_t address, uint32_t timeout);
/* Since the values are common, a call for one channel changes them for all. There is no need to
   repeat it, and no way to have them differ. */
ZERV_API int Zerv_setCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location,
                                                        uint16_t first, uint16_t second, uint16_t third, uint16_t fourth, uint8_t address, uint32_t timeout);
/* The third value has a sign and the first two have none. */
ZERV_API int Zerv_getCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t* first,
                                                    uint16_t* second, int16_t* third, uint8_t address, uint32_t timeout);
/* Common to all channels as well. Zerv_calibratePeakSuppression finds such values; this function
   stores given ones. */
ZERV_API int Zerv_setCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t first,
                                                    uint16_t second, int16_t third, uint8_t address, uint32_t timeout);
/* In hundredths of a dB: 1234 is 12.34 dB. The index selects an entry of the channel's table. */
ZERV_API int Zerv_getRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location,
                                                            uint16_t index, int16_t* value, uint8_t address, uint32_t timeout);
/* Three selectors come before the value: channel, location and index. The scale is ten times finer
   than that of the detection thresholds. */
ZERV_API int Zerv_setRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location,
                                                            uint16_t index, int16_t value, uint8_t address, uint32_t timeout);
/* Six bytes in the order in which the address is printed, so they can be shown in a loop from 0 to
   5. */
ZERV_API int Zerv_getCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress* mac, uint8_t address, uint32_t timeout);
/* Passed by value. Two devices in one network must not have the same address, so do not copy this
   with the rest of a calibration. */
ZERV_API int Zerv_setCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress mac, uint8_t address, uint32_t timeout);
/* The reference code that Zerv_ADF5901InitRecalibrate takes as its reference is of the same size,
   one byte. */
ZERV_API int Zerv_getCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t* code, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t code, uint8_t address, uint32_t timeout);
/* The location is an argument although the regulation is kept in RAM only, so its setting is gone
   after a loss of power. */
ZERV_API int Zerv_getTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t* enable, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_setTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t enable, uint8_t address, uint32_t timeout);
/* A float, an unsigned 16-bit number and a byte, filled from one answer. */
ZERV_API int Zerv_getTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float* first, uint16_t* second, uint8_t* third, uint8_t address,
                                             uint32_t timeout);
/* The first value loses its fraction on the way, so reading it back after writing 2.5 does not
   give 2.5. */
ZERV_API int Zerv_setTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float first, uint16_t second, uint8_t third, uint8_t address,
                                             uint32_t timeout);

/* ---- Calibration runs ---- */

/* The sensor runs a calibration or measurement; the timeout must cover it. Tuning voltages are in volts, other values
 * in the sensor's own units. Zerv_calibratePeakSuppression sends what first and second point to and replaces it.
 * Zerv_calibTemperatureModulationBandFrequency fills params, which holds `capacity` bands. */
typedef struct ZervCalibEP { int16_t values[8]; } ZervCalibEP;
/* Has 22 values with a sign, 44 bytes; ZervCalibEP has 8 of the same kind. */
typedef struct ZervReadAmpPhase { int16_t values[22]; } ZervReadAmpPhase;
/* The first two fields have 16 bits and the last three 32; together 16 bytes without padding. */
typedef struct ZervValidate { int16_t first, second; int32_t third, fourth, fifth; } ZervValidate;
/* Unsigned, unlike the values of the two records with int16_t above. */
typedef struct ZervMeasureBias { uint16_t values[12]; } ZervMeasureBias;
/* Has two bytes of padding behind second, so it takes 12 bytes and not 10. */
typedef struct ZervCalibTarget { int32_t first; uint16_t second; uint32_t third; } ZervCalibTarget;
/* One element of the array that the temperature calibration fills. */
typedef struct ZervTemperatureBandModulationParams_t {
    uint32_t values[4];
    /* Tells to which band the four values belong. The element takes 20 bytes, two of them padding,
       so step through the array by index. */
    uint16_t band;
} ZervTemperatureBandModulationParams_t;

/* Runs and gives the eight values; the next function takes the same two numbers but has no result
   record. */
ZERV_API int Zerv_calibEP(ZervHandle* handle, uint8_t first, uint16_t second, ZervCalibEP* result, uint8_t address, uint32_t timeout);
/* Without a record, only the returned code tells whether the calibration went well. */
ZERV_API int Zerv_setCalibrateEP(ZervHandle* handle, uint8_t first, uint16_t second, uint8_t address, uint32_t timeout);
/* The record has room for 22 values, all of which belong to this one measurement. */
ZERV_API int Zerv_readAmplitudePhase(ZervHandle* handle, uint8_t first, uint16_t second, ZervReadAmpPhase* result, uint8_t address, uint32_t timeout);
/* Takes the same two numbers as the calibration, so a calibration can be checked with the
   arguments it was made with. */
ZERV_API int Zerv_Validate(ZervHandle* handle, uint8_t first, uint16_t second, ZervValidate* result, uint8_t address, uint32_t timeout);
/* Three bytes in a row, the last being the address. */
ZERV_API int Zerv_setCalibratePotis(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout);
/* Both pointers are results of different widths, 16 and 32 bits. */
ZERV_API int Zerv_CalibrateChargePumpCurrent(ZervHandle* handle, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout);
/* Fills all twelve values; the record has no count. */
ZERV_API int Zerv_MeasureBias(ZervHandle* handle, ZervMeasureBias* result, uint8_t address, uint32_t timeout);
/* Gives nothing back but the result code; read the power steps afterwards to see what has changed. */
ZERV_API int Zerv_CalibrateTxPowerStep(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout);
/* Takes one value and gives two, of the same types that Zerv_getCalibrationDataTempSensor reads. */
ZERV_API int Zerv_calibTempSensorOffset(ZervHandle* handle, uint16_t value, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout);
/* value goes in and result comes out, both bytes. result is the sensor's verdict and says
   something only after ZervSuccess. */
ZERV_API int Zerv_calibEOLEnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout);
/* Two records of the same type in a fixed order; they need to be two variables, or the second
   overwrites the first. */
ZERV_API int Zerv_getCalibTarget(ZervHandle* handle, ZervCalibTarget* first, ZervCalibTarget* second, uint8_t address, uint32_t timeout);
/* Has the same form as Zerv_calibEOLEnvelope and differs by the middle of its name; take care
   which one is meant. */
ZERV_API int Zerv_calibUSEREnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout);
/* Chooses by a number and runs no calibration with a result. */
ZERV_API int Zerv_setEnvelope(ZervHandle* handle, uint8_t value, uint8_t address, uint32_t timeout);
/* The outcome is in result; the characteristic itself is read element by element with the next
   function. */
ZERV_API int Zerv_calibVcoCharacteristic(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout);
/* The element is a pair of 16 and 32 bits, like an entry of the VCO lookup table, so it can be
   passed on to Zerv_saveVcoLookupTableArrayElement. */
ZERV_API int Zerv_getVcoCharacteristicArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout);
/* The index comes before the angle, and one float comes back for it. */
ZERV_API int Zerv_calibAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float angle, float* result, uint8_t address, uint32_t timeout);
/* first and second must hold values before the call, as they are also inputs; third is a result
   alone. Keep a copy of the inputs if they are needed later. */
ZERV_API int Zerv_calibratePeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t a, uint8_t b, uint16_t* first,
                                           uint16_t* second, int16_t* third, uint8_t address, uint32_t timeout);
/* Four values with one command: two floats and two 16-bit numbers. The order is factor, offset,
   first, second. */
ZERV_API int Zerv_setFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float factor, float offset, uint16_t first, uint16_t second,
                                     uint8_t address, uint32_t timeout);
/* Gives the values in the order in which the setter takes them; read before setting to change only
   one. */
ZERV_API int Zerv_getFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float* factor, float* offset, uint16_t* first, uint16_t* second,
                                     uint8_t address, uint32_t timeout);
/* The voltage is an input in volts, the four floats are results. */
ZERV_API int Zerv_measureFrequencySlopeVTuneFine(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth, uint8_t address,
                                                 uint32_t timeout);
/* The coarse counterpart with the same arguments; results of the two must not be mixed in one
   evaluation without knowing their scales. */
ZERV_API int Zerv_measureFrequencySlopeVTuneCoarse(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth,
                                                   uint8_t address, uint32_t timeout);
/* count and params are results. capacity is the number of elements in params, not of bytes: an
   array of 8 bands is 8 and takes 160 bytes. A sensor with more bands than that gives ZervTooMany. */
ZERV_API int Zerv_calibTemperatureModulationBandFrequency(ZervHandle* handle, float first, float second, float third, uint8_t* count,
                                                          ZervTemperatureBandModulationParams_t* params, uint8_t capacity, uint8_t address, uint32_t timeout);

/* ---- Angle calibration of MIMO sensors ---- */

/* Matrices are stored row by row in the caller's array, which holds `capacity` entries. The numbers of rows and
 * columns are stored as soon as they are known, also when the array is too small.
 * Zerv_mimoCal_measureAmplitudeNoisePhase sends what value points to and replaces it. */
ZERV_ENUM(Zerv_MimoCalibMatrix_t) {
    /* The plain layout holds what the sensor sends. The other adds an entry to each row: 4 rows of
       8 become 4 rows of 9, so the array needs 36 entries and not 32. */
    ZervMimoMatrixPlain = 0,
    ZervMimoMatrixWithUnitColumn = 1 /* every row begins with 1 + 0i, which counts as a column */
};
/* Three 32-bit words of 4 bytes each. They are the bits as they came, so whether to read them as
   float or whole numbers is up to the caller, who should convert with memcpy. */
typedef struct Zerv_AmpNoisePhase { uint32_t amplitude, noise, phase; } Zerv_AmpNoisePhase; /* the sensor's bits */

/* Three numbers about the matrix, the last in 32 bits. Ask for them before allocating the array. */
ZERV_API int Zerv_getAngleCalibrationMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address, uint32_t timeout);
/* capacity counts complex entries of 8 bytes. Entry r, c is at r * columns + c, with the columns
   that this call stored. If the array is too small, rows * columns tells the capacity for a second
   call. */
ZERV_API int Zerv_getAngleCalibrationMatrix(ZervHandle* handle, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns,
                                            Zerv_MimoCalibMatrix_t layout, uint8_t address, uint32_t timeout);
/* Five values of mixed types and signs; check the order, as C converts between them without
   notice. The measurements below belong to the calibration started here. */
ZERV_API int Zerv_mimoCal_startCalibration(ZervHandle* handle, int16_t first, int16_t second, uint16_t third, uint32_t fourth, int16_t fifth, uint8_t address,
                                           uint32_t timeout);
/* value is read and then overwritten, so set it before every call. results has room for capacity
   elements of 12 bytes, and count tells how many were filled. */
ZERV_API int Zerv_mimoCal_measureAmplitudeNoisePhase(ZervHandle* handle, uint16_t* value, uint16_t* count, Zerv_AmpNoisePhase* results, uint16_t capacity,
                                                     uint8_t address, uint32_t timeout);
/* Here value is an input passed by value and not replaced, unlike in the function above. */
ZERV_API int Zerv_mimoCal_measurePhase(ZervHandle* handle, int16_t value, uint16_t* phase, uint8_t address, uint32_t timeout);
/* The phase matrix has a size of its own; do not use the numbers of the complex matrix for it. */
ZERV_API int Zerv_mimoCal_getAngleCalibrationPhaseMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address,
                                                             uint32_t timeout);
/* One float for each entry, so capacity entries take 4 bytes each, half of what the complex matrix
   needs. There is no layout argument and so no added column. */
ZERV_API int Zerv_mimoCal_getAngleCalibrationPhaseMatrix(ZervHandle* handle, float* phases, uint32_t capacity, uint16_t* rows, uint16_t* columns,
                                                         uint8_t address, uint32_t timeout);
/* Calculates and returns the matrix in the same call, stored row by row as by
   Zerv_getAngleCalibrationMatrix but without a choice of layout. */
ZERV_API int Zerv_mimoCal_calcCalibMatrix(ZervHandle* handle, uint8_t mode, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns,
                                          uint8_t address, uint32_t timeout);

/* ---- Receiver chips ---- */

/* AK5804: a receiver with channels 1 to 4, each with the high-pass stages a and b. AFE5818: an analog front end,
 * device 1 or 2 of the board. */
ZERV_CODE(ak5804_Channel_t);
/* Steps of 3 dB from 0 on: the gain is 3 * (value + 1), so 12 dB is the value 3. Passing 12 for 12
   dB would be outside the list. */
ZERV_ENUM(ak5804_HPFa_GainControl_t) {
    /* The order gives the values, so none may be inserted or left out. */
    AK5804_HPFa_3dB, AK5804_HPFa_6dB, AK5804_HPFa_9dB, AK5804_HPFa_12dB, AK5804_HPFa_15dB, AK5804_HPFa_18dB,
    AK5804_HPFa_21dB, AK5804_HPFa_24dB, AK5804_HPFa_27dB, AK5804_HPFa_30dB, AK5804_HPFa_33dB
};
/* Here the gain is 6 * value, so the value 2 is 12 dB, where the other stage has 9 dB for 2. */
ZERV_ENUM(ak5804_HPFb_GainControl_t) {
    /* Only five values, from 0 to 4, and with a gain of 0 dB that the first stage lacks. */
    AK5804_HPFb_0dB, AK5804_HPFb_6dB, AK5804_HPFb_12dB, AK5804_HPFb_18dB, AK5804_HPFb_24dB
};
/* Each step is higher by a factor of about 1.41, so two steps double the frequency: value 2 is 100
   kHz and value 4 is 200 kHz. */
ZERV_ENUM(ak5804_Cutoff_t) {
    /* Shared by both stages, unlike the gains. */
    AK5804_Cutoff_50KHz, AK5804_Cutoff_71KHz, AK5804_Cutoff_100KHz, AK5804_Cutoff_141KHz, AK5804_Cutoff_200KHz,
    AK5804_Cutoff_283KHz, AK5804_Cutoff_400KHz, AK5804_Cutoff_566KHz
};
/* OFF is 0, which means that the filter is in use; ON leads the signal around it. */
ZERV_ENUM(ak5804_Bypass_t) { AK5804_BypassOFF, AK5804_BypassON };
/* The value is a place in the list, not the divisor: a decimation by 16 is the value 2. */
ZERV_ENUM(ak5804_Decimation_t) {
    /* Not all powers of two: 24 stands between 16 and 32, so the divisor cannot be calculated by
       shifting. */
    AK5804_Decimation_1d4, AK5804_Decimation_1d8, AK5804_Decimation_1d16, AK5804_Decimation_1d24,
    AK5804_Decimation_1d32, AK5804_Decimation_1d64
};
/* Belongs to the whole chip; the function for it has neither a channel nor a location. */
ZERV_CODE(ak5804_Standby_t);

/* The numbers start at 1, so a variable left at 0 names no device. */
ZERV_CODE(Zerv_afe5818_DeviceNo_t);             /* 1 and 2 */
ZERV_CODE(Zerv_afe5818_VCA_PowerMode_t);        /* 0 low noise, 1 low power, 2 medium power */
/* Counts the other way round than most switches here: 1 turns it off. The same is true for the
   reduction of the high-pass, its counterpart in the PGA and the V2I clamp below. */
ZERV_CODE(Zerv_afe5818_VCA_LowNF_t);            /* low noise figure: 0 on, 1 off */
ZERV_CODE(Zerv_afe5818_VCA_PowerDown_t);        /* 0 nothing, 1 all, 2 partly, 3 LNA, 4 PGA */
/* The gain is 12 + 6 * value in dB. */
ZERV_CODE(Zerv_afe5818_VCA_LNA_Gain_t);         /* 0 to 2: 12, 18, 24 dB */
/* For the values 1 to 4 the corner is 50 * value in kHz. */
ZERV_CODE(Zerv_afe5818_VCA_LNA_HPF_t);          /* 0 off, 1 to 4: 50, 100, 150, 200 kHz */
/* With the value 0 a corner of 150 kHz becomes 50 kHz. */
ZERV_CODE(Zerv_afe5818_VCA_LNA_HPF_3x_Red_t);   /* a third of that frequency: 0 on, 1 off */
/* The higher the value from 1 to 3, the lower the voltage at which the input is limited. */
ZERV_CODE(Zerv_afe5818_VCA_Clamp_t);            /* 0 automatic, 1 to 3: 1.5, 1.15, 0.6 V */
/* Off and an attenuation of 0 dB are two different values, 0 and 1. From 1 on it is 6 * (value -
   1) in dB, so 4 means 18 dB. */
ZERV_CODE(Zerv_afe5818_VCA_VCAT_Attenuation_t); /* 0 off, 1 to 8: 0 to 42 dB in steps of 6 dB */
/* Only two gains, 6 dB apart, which is about a factor of two in voltage. */
ZERV_CODE(Zerv_afe5818_VCA_PGA_Gain_t);         /* 0 and 1: 24, 30 dB */
ZERV_CODE(Zerv_afe5818_VCA_PGA_HPF_t);          /* 0 on (80 kHz), 1 off */
ZERV_CODE(Zerv_afe5818_VCA_PGA_V2I_Clamp_t);    /* 0 on, 1 off */
/* -2 dBFS is about 0.79 of full scale, so this setting limits the signal before the converter
   does. */
ZERV_CODE(Zerv_afe5818_VCA_PGA_Clamp_t);        /* 0 off, 1 and 2: 0, -2 dBFS */
/* The steps are uneven: 20 MHz is followed by 30, and 35 by 50, so use a table and not a formula. */
ZERV_CODE(Zerv_afe5818_VCA_LPF_t);              /* 0 to 6: 5, 10, 15, 20, 30, 35, 50 MHz */
/* Anything but 0 replaces the measured signal by a pattern, so switch it back to 0 after a test of
   the data path. */
ZERV_CODE(Zerv_afe5818_ADC_TestPattern_t);      /* 0 to 7: off, sync, alternate, custom, ones, toggle, zeros, ramp */

/* Stage and property are in the name, HPFa or HPFb; channel and location are arguments. All four
   channels take four calls. */
ZERV_API int Zerv_setAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t value, uint8_t address,
                                    uint32_t timeout);
/* The pointer is to the enumeration, which has 32 bits; a byte variable would be overrun. */
ZERV_API int Zerv_getAK5804HPFaGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFa_GainControl_t* value,
                                    uint8_t address, uint32_t timeout);
/* Takes the other gain type. In C++ a constant of the first stage is refused here, in C it passes
   and means another gain. */
ZERV_API int Zerv_setAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t value, uint8_t address,
                                    uint32_t timeout);
/* Total gain of both stages is the sum of their values in dB, here as elsewhere with logarithmic
   gains. */
ZERV_API int Zerv_getAK5804HPFbGain(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_HPFb_GainControl_t* value,
                                    uint8_t address, uint32_t timeout);
/* The same cutoff type serves both stages, so the name of the function alone decides which one is
   meant. */
ZERV_API int Zerv_setAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address,
                                      uint32_t timeout);
ZERV_API int Zerv_getAK5804HPFaCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address,
                                      uint32_t timeout);
/* Has the same signature as for stage a; the compiler does not help when the letter is wrong. */
ZERV_API int Zerv_setAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t value, uint8_t address,
                                      uint32_t timeout);
ZERV_API int Zerv_getAK5804HPFbCutoff(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Cutoff_t* value, uint8_t address,
                                      uint32_t timeout);
/* With the bypass on, gain and cutoff of this stage have no part in the signal. */
ZERV_API int Zerv_setAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address,
                                      uint32_t timeout);
/* Read it before drawing conclusions from a gain that was read. */
ZERV_API int Zerv_getAK5804HPFaBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address,
                                      uint32_t timeout);
/* Each stage has its own bypass, so one or both may be left out. */
ZERV_API int Zerv_setAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t value, uint8_t address,
                                      uint32_t timeout);
ZERV_API int Zerv_getAK5804HPFbBypass(ZervHandle* handle, ZervSaveLocation location, ak5804_Channel_t channel, ak5804_Bypass_t* value, uint8_t address,
                                      uint32_t timeout);
/* One count for the whole chip, without a channel. */
ZERV_API int Zerv_setAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t count, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAK5804DelayCount(ZervHandle* handle, ZervSaveLocation location, uint16_t* count, uint8_t address, uint32_t timeout);
/* Has no getter beside it, so a program has to remember what it set. */
ZERV_API int Zerv_setAK5804StandbyMode(ZervHandle* handle, ak5804_Standby_t mode, uint8_t address, uint32_t timeout);
/* Neither a location nor a channel: it holds for all channels of the chip. */
ZERV_API int Zerv_setAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t value, uint8_t address, uint32_t timeout);
/* Gives the place in the list; turn it into the divisor with a table of 4, 8, 16, 24, 32 and 64. */
ZERV_API int Zerv_getAK5804Decimation(ZervHandle* handle, ak5804_Decimation_t* value, uint8_t address, uint32_t timeout);
/* All functions for the AFE5818 that take a value have the same order: location, device, value. A
   board with both devices needs two calls. */
ZERV_API int Zerv_setAFE5818PowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t value,
                                      uint8_t address, uint32_t timeout);
/* Reads one device; the other may be set differently. */
ZERV_API int Zerv_getAFE5818PowerMode(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerMode_t* value,
                                      uint8_t address, uint32_t timeout);
/* Pass 0 to switch the low noise figure on. */
ZERV_API int Zerv_setAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t value,
                                     uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLowNF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LowNF_t* value,
                                     uint8_t address, uint32_t timeout);
/* Value 1 shuts down everything and 0 returns to normal work, so a simple truth value does the
   reverse of an enable flag. */
ZERV_API int Zerv_setAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t value,
                                         uint8_t address, uint32_t timeout);
/* Worth reading when a channel gives no signal, since 3 and 4 shut down a single stage. */
ZERV_API int Zerv_getAFE5818VcaPowerDown(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PowerDown_t* value,
                                         uint8_t address, uint32_t timeout);
/* The LNA is the first stage, so its gain also matters to the stages behind: a strong signal may
   reach their limits. */
ZERV_API int Zerv_setAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t value,
                                       uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLnaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_Gain_t* value,
                                       uint8_t address, uint32_t timeout);
/* Choose together with the reduction below, as the corner results from both. */
ZERV_API int Zerv_setAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t value,
                                      uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLnaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LNA_HPF_t* value,
                                      uint8_t address, uint32_t timeout);
/* Pass 0 for a third of the corner and 1 for the full one. */
ZERV_API int Zerv_setAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_VCA_LNA_HPF_3x_Red_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLnaHPF3xRed(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_VCA_LNA_HPF_3x_Red_t* value, uint8_t address, uint32_t timeout);
/* The type is named without LNA, but the function belongs to that stage; the PGA has a clamp type
   of its own. */
ZERV_API int Zerv_setAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t value,
                                        uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLnaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_Clamp_t* value,
                                        uint8_t address, uint32_t timeout);
/* Remember that the value 1 attenuates by 0 dB; pass 0 for none at all. */
ZERV_API int Zerv_setAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                               Zerv_afe5818_VCA_VCAT_Attenuation_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaVcatAttenuation(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                               Zerv_afe5818_VCA_VCAT_Attenuation_t* value, uint8_t address, uint32_t timeout);
/* Pass 0 for 24 dB or 1 for 30 dB, not the gain itself. */
ZERV_API int Zerv_setAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t value,
                                       uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaPgaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Gain_t* value,
                                       uint8_t address, uint32_t timeout);
/* 0 leaves the filter on, in contrast to the LNA's high-pass, where 0 is off. */
ZERV_API int Zerv_setAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t value,
                                      uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaPgaHPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_HPF_t* value,
                                      uint8_t address, uint32_t timeout);
/* Also inverted, with 0 for on. */
ZERV_API int Zerv_setAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_VCA_PGA_V2I_Clamp_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaPgaV2IClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_VCA_PGA_V2I_Clamp_t* value, uint8_t address, uint32_t timeout);
/* Not inverted: 0 is off here, unlike in the function above. */
ZERV_API int Zerv_setAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t value,
                                        uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaPgaClamp(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_PGA_Clamp_t* value,
                                        uint8_t address, uint32_t timeout);
/* Pass the place in the list, so 15 MHz is 2. */
ZERV_API int Zerv_setAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t value,
                                   uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818VcaLPF(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, Zerv_afe5818_VCA_LPF_t* value,
                                   uint8_t address, uint32_t timeout);
/* Takes a location like the others, so a pattern written to the EEPROM would stay through a loss
   of power; ZervRam is the better choice for a test. */
ZERV_API int Zerv_setAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_ADC_TestPattern_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getAFE5818AdcTestPattern(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device,
                                           Zerv_afe5818_ADC_TestPattern_t* value, uint8_t address, uint32_t timeout);
/* Names location and device but no value. */
ZERV_API int Zerv_setAFE5818VcaInit(ZervHandle* handle, ZervSaveLocation location, Zerv_afe5818_DeviceNo_t device, uint8_t address, uint32_t timeout);
/* Goes straight to the chip's register, so there is no location. The number is a byte and the
   content 16 bits. */
ZERV_API int Zerv_getAFE5818SpiRegister(ZervHandle* handle, Zerv_afe5818_DeviceNo_t device, uint8_t registerNumber, uint16_t* value, uint8_t address,
                                        uint32_t timeout);

/* ---- Transmitter, synthesizer and converter chips ---- */

/* CAL60A2T4R: a transceiver. ADF4158, ADF5901 and ADF5904: synthesizer, transmitter and receivers. Frequencies of the
 * synthesizer and the regulator are in kHz, that of the ADF5901 is in Hz. The ADF5901's mode is 0 to initialise it and
 * 1 to calibrate it again, with the reference code of its amplitude; transmitter 0 is none. Mixer 1 to 8 is one
 * ADF5904, 0 all of them; its channels are 1 to 4, and 5 for the local oscillator. Zerv_setCALxxA2T4RTxModulationMode
 * takes the bandwidth for FMCW and the frequency for CW. */
ZERV_CODE(Zerv_cal60a2t4r_Rx_Channel_t);         /* 1 to 4 */
/* Only two transmit channels, while there are four for receiving. */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Channel_t);         /* 1 and 2 */
/* The codes are not in the order of the resistance: 1 is 500 ohms, 2 is 1000 and 3 is 330.
   Comparing codes says nothing about the gain. */
ZERV_CODE(Zerv_cal60a2t4r_TIA_t);                /* 15, 3, 5, 1, 6, 2, 4: 250, 330, 400, 500, 660, 1000, 2000 ohms */
/* The gain is 1.5 + 4.5 * value in dB: 3 gives 15 dB. */
ZERV_CODE(Zerv_cal60a2t4r_VGA1_Gain_t);          /* 1 to 6: 6 to 28.5 dB in steps of 4.5 dB */
/* The gain is 4.5 + 4.5 * value in dB, so the same code is 3 dB more than in the first amplifier. */
ZERV_CODE(Zerv_cal60a2t4r_VGA2_Gain_t);          /* 1 to 6: 9 to 31.5 dB in steps of 4.5 dB */
/* Higher codes mean lower corners, and the last step is the largest, from 62 to 30 kHz. */
ZERV_CODE(Zerv_cal60a2t4r_HPF1_t);               /* 1 to 7: 166, 125, 100, 83, 71, 62, 30 kHz */
ZERV_CODE(Zerv_cal60a2t4r_HPF2_t);               /* 1 to 6: 1.5, 1.2, 1, 0.85, 0.75, 0.66 MHz */
/* Each code is a single bit, but they name alternatives; add no two of them. */
ZERV_CODE(Zerv_cal60a2t4r_RX_Output_t);          /* taken behind: 1 VGA2, 2 VGA1, 4 HPF1, 8 TIA */
/* The code is the frequency in MHz, one of the few here that need no table. */
ZERV_CODE(Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t);  /* 1 to 3 MHz */
/* Also decides what the number passed with the mode means, a bandwidth or a frequency. */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Modulation_Mode_t); /* 1 FMCW, 2 CW */
/* Neither value is 0, so test for 1 and not for a truth value: 2, which is off, counts as true in
   C. */
ZERV_CODE(Zerv_cal60a2t4r_Tx_Enable_t);          /* 1 on, 2 off */

/* The setters stand before the getters in this section. The value here is a code, so 500 ohms is
   passed as 1. */
ZERV_API int Zerv_setCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t value,
                                       uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RTiaGain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_TIA_t* value,
                                       uint8_t address, uint32_t timeout);
/* Together with the second amplifier it gives from 15 to 60 dB: 6 + 9 up to 28.5 + 31.5. */
ZERV_API int Zerv_setCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_VGA1_Gain_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RVga1Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_VGA1_Gain_t* value, uint8_t address, uint32_t timeout);
/* Both gains are set by separate commands; when shifting gain from one stage to the other, lower
   one before raising the other to stay below the limits. */
ZERV_API int Zerv_setCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_VGA2_Gain_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RVga2Gain(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_VGA2_Gain_t* value, uint8_t address, uint32_t timeout);
/* The two high-passes have types of their own with corners far apart, kilohertz here and megahertz
   in the second. */
ZERV_API int Zerv_setCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t value,
                                    uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RHpf1(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF1_t* value,
                                    uint8_t address, uint32_t timeout);
/* The value 3 is a corner of 1 MHz. */
ZERV_API int Zerv_setCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t value,
                                    uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RHpf2(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel, Zerv_cal60a2t4r_HPF2_t* value,
                                    uint8_t address, uint32_t timeout);
/* Chooses where the signal leaves the chain; with 8 it is taken behind the first amplifier and the
   later gains and filters do not count. */
ZERV_API int Zerv_setCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_RX_Output_t value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RRxOutPut(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Rx_Channel_t channel,
                                        Zerv_cal60a2t4r_RX_Output_t* value, uint8_t address, uint32_t timeout);
/* A plain byte without a unit in dB; power and address are neighbours of the same type. */
ZERV_API int Zerv_setCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t power, uint8_t address,
                                       uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RTxPower(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel, uint8_t* power, uint8_t address,
                                       uint32_t timeout);
/* Pass 2 to switch off; 0 is not one of the known values. */
ZERV_API int Zerv_setCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel,
                                        Zerv_cal60a2t4r_Tx_Enable_t state, uint8_t address, uint32_t timeout);
/* Compare the result with 1. */
ZERV_API int Zerv_getCAL60A2T4RTxEnable(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Channel_t channel,
                                        Zerv_cal60a2t4r_Tx_Enable_t* value, uint8_t address, uint32_t timeout);
/* One setting for the chip and so no channel. */
ZERV_API int Zerv_setCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t filter, uint8_t address,
                                                   uint32_t timeout);
ZERV_API int Zerv_getCAL60A2T4RTxPllLoopBandFilter(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t* value, uint8_t address,
                                                   uint32_t timeout);
/* The value has 16 bits and cannot be read back by the getter, which stores the mode alone. */
ZERV_API int Zerv_setCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, uint16_t value,
                                                uint8_t address, uint32_t timeout);
/* Despite its name, value receives the mode. */
ZERV_API int Zerv_getCAL60A2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t* value, uint8_t address,
                                                uint32_t timeout);
/* Takes the number as kilohertz with a sign and 32 bits: a bandwidth of 250 MHz is 250000, which
   would not fit in the 16 bits of the function above. */
ZERV_API int Zerv_setCALxxA2T4RTxModulationMode(ZervHandle* handle, ZervSaveLocation location, Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode, int32_t kilohertz,
                                                uint8_t address, uint32_t timeout);
/* Initialises with the settings of the chosen location. */
ZERV_API int Zerv_setCAL60A2T4RSensorInit(ZervHandle* handle, ZervSaveLocation location, uint8_t address, uint32_t timeout);
/* Set mode and bandwidth first; this call carries neither. */
ZERV_API int Zerv_setCAL60A2T4RTxModulationStart(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* The counterpart of the start, with the same arguments. */
ZERV_API int Zerv_setCAL60A2T4RTxModulationStop(ZervHandle* handle, uint8_t address, uint32_t timeout);
/* Bypasses the named settings, so what their getters report may no longer match the chip. */
ZERV_API int Zerv_setCAL60A2T4RRegisterWrite(ZervHandle* handle, uint8_t registerNumber, uint8_t value, uint8_t address, uint32_t timeout);
/* Stores the content in value although the name begins with set. */
ZERV_API int Zerv_setCAL60A2T4RRegisterRead(ZervHandle* handle, uint8_t registerNumber, uint8_t* value, uint8_t address, uint32_t timeout);
/* For one transmit channel; the level is a float whose unit is not told here. */
ZERV_API int Zerv_getCAL60A2T4RTxPowerDetector(ZervHandle* handle, Zerv_cal60a2t4r_Tx_Channel_t channel, float* level, uint8_t address, uint32_t timeout);
/* Gives the converted value alone, without a raw one as the readings of the other temperatures do. */
ZERV_API int Zerv_getCAL60A2T4RTemperature(ZervHandle* handle, int16_t* temperature, uint8_t address, uint32_t timeout);
/* Frequency in kHz: 24125000 is 24.125 GHz. */
ZERV_API int Zerv_setPLLADF4158initialize(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout);
/* Also in kHz, with the antenna as an additional byte before the address. */
ZERV_API int Zerv_setPLLinitializeWithTxAntenna(ZervHandle* handle, uint32_t frequency, uint8_t antenna, uint8_t address, uint32_t timeout);
/* In Hz and as a float, unlike the synthesizer: 24.125e9f here is 24125000 there. At this size a
   float moves in steps of 2048 Hz, so do not compare for equality. */
ZERV_API int Zerv_ADF5901InitRecalibrate(ZervHandle* handle, uint8_t mode, float frequency, uint8_t reference, uint8_t address, uint32_t timeout);
/* One transmitter at a time, or 0 for none; choosing another replaces the first. */
ZERV_API int Zerv_ADF5901EnableTx(ZervHandle* handle, uint8_t transmitter, uint8_t address, uint32_t timeout);
/* A number of a step and not a power in dB. */
ZERV_API int Zerv_ADF5901SetPowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout);
/* Mixer 0 reaches all of them, so it suits the start of the board. */
ZERV_API int Zerv_ADF5904Init(ZervHandle* handle, uint8_t mixer, uint8_t address, uint32_t timeout);
/* enable has 16 bits and the two selectors 8. Channel 5 switches the local oscillator, on which
   the receiving channels depend. */
ZERV_API int Zerv_ADF5904EnDisChannel(ZervHandle* handle, uint8_t mixer, uint8_t channel, uint16_t enable, uint8_t address, uint32_t timeout);
/* Kilohertz in 16 bits: 2000 is 2 MHz. */
ZERV_API int Zerv_setVoltageRegulatorSyncFrequency(ZervHandle* handle, uint16_t frequency, uint8_t address, uint32_t timeout);
/* Sets a frequency and a phase to begin with; the two functions below change them later. */
ZERV_API int Zerv_InitAD9837(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t address, uint32_t timeout);
/* The selector says which of the chip's frequency registers is meant, so a second frequency can be
   prepared while the first is in use. */
ZERV_API int Zerv_SetAD9837Frequency(ZervHandle* handle, uint8_t selector, uint32_t frequency, uint8_t address, uint32_t timeout);
/* Has a selector of its own kind for the phase registers. */
ZERV_API int Zerv_SetAD9837Phase(ZervHandle* handle, uint8_t selector, uint16_t phase, uint8_t address, uint32_t timeout);
/* Two bytes whose meaning is not told by the names; both are sent with each call. */
ZERV_API int Zerv_EnableAD9837(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout);
/* Like the function before it, two unnamed bytes and then the address, so a wrong order does not
   show when compiling. */
ZERV_API int Zerv_SetAD5162(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout);
/* A step and not a power in dB, as with the ADF5901. */
ZERV_API int Zerv_setTQL58PowerStep(ZervHandle* handle, uint8_t step, uint8_t address, uint32_t timeout);

/* ---- Inputs and outputs of the 3659 board ---- */

/* Lines are 0 (off) or 1 (on). SPI devices to send to: 0 the synthesizer, 1 the ADF5901, 2 the ADF5904s, with words of
 * 32 bits; 11 and 12 the AFE5818s, with 24 bits. To read from: 1 the ADF5901, 2 all ADF5904s, 3 to 10 each of them.
 * Zerv_riaSetIO, Zerv_riaGetIO and Zerv_riaSendSpi are other names for the functions above them. */

ZERV_API int Zerv_ria3659SetIO(ZervHandle* handle, uint16_t line, uint16_t value, uint8_t address, uint32_t timeout);
/* Does the same as the function above it; use one name throughout so that a search finds all
   places. */
ZERV_API int Zerv_riaSetIO(ZervHandle* handle, uint16_t line, uint16_t value, uint8_t address, uint32_t timeout);
/* value receives 0 or 1 although it has 16 bits. */
ZERV_API int Zerv_ria3659GetIO(ZervHandle* handle, uint16_t line, uint16_t* value, uint8_t address, uint32_t timeout);
ZERV_API int Zerv_riaGetIO(ZervHandle* handle, uint16_t line, uint16_t* value, uint8_t address, uint32_t timeout);
/* bits must fit the device: 32 for the devices 0 to 2 and 24 for 11 and 12. data has 32 bits in
   both cases, so for 24 the upper byte carries nothing. */
ZERV_API int Zerv_ria3659SendSpi(ZervHandle* handle, uint16_t device, uint16_t bits, uint32_t data, uint8_t address, uint32_t timeout);
/* Another name with the same arguments. */
ZERV_API int Zerv_riaSendSpi(ZervHandle* handle, uint16_t device, uint16_t bits, uint32_t data, uint8_t address, uint32_t timeout);
/* The numbers of the devices differ from those for sending: 3 to 10 are the single ADF5904s here,
   so number 5 is the third of them. Both results are filled, a 16-bit word and the 32-bit content. */
ZERV_API int Zerv_riaGetSpiRegister(ZervHandle* handle, uint16_t device, uint16_t registerNumber, uint16_t* word, uint32_t* content, uint8_t address,
                                    uint32_t timeout);

/* ---- Correction of measured values ---- */

/* Fits a line and a periodic error to `count` measured values: the reference values are what should have been measured,
 * the positions are in cycles of the error. Replaces each measured value by gain * measured - offset and each position
 * by its fraction of a cycle; what is left of the error is about amplitude * sin(2 pi * position + phase). Only the
 * library for Windows has it, others give ZervNotImplemented, as does a series without such a fit. */
ZERV_API int Zerv_calcCorrectionParams(double* reference, double* measured, double* position, int count, double* gain, double* offset, double* amplitude,
                                       double* phase);

/* ---- Doppler simulator ---- */

/* A device that sounds like a moving target. Its direction is 1 or 2, or 3 when it could not be read. These functions
 * wait for one second, KPX_saveSettings for five. */
ZERV_API int KPX_getDirection(ZervHandle* handle, int32_t* direction, uint8_t address);
/* Any value but 1 and 2 gives ZervOutOfRange before something is sent, so the 3 of a failed read
   cannot be set. */
ZERV_API int KPX_setDirection(ZervHandle* handle, uint32_t direction, uint8_t address);
/* Reads the working copy, which may differ from what is kept without power until the settings are
   saved. */
ZERV_API int KPX_getFrequency(ZervHandle* handle, uint32_t* frequency, uint8_t address);
/* Changes the working copy, which suits a sweep through many frequencies. Save once at the end and
   not after each step. */
ZERV_API int KPX_setFrequency(ZervHandle* handle, uint32_t frequency, uint8_t address);
/* Stores 0 on failure, so check the result before taking 0 for off. The getter uses 16 bits and
   the setter 8. */
ZERV_API int KPX_getOutputEnable(ZervHandle* handle, uint16_t* enable, uint8_t address);
/* Passes the byte on as it is, without reducing it to 0 or 1. */
ZERV_API int KPX_setOutputEnable(ZervHandle* handle, uint8_t enable, uint8_t address);
/* Keeps direction, frequency and enable in one go, along with all other sensor and application
   settings. */
ZERV_API int KPX_saveSettings(ZervHandle* handle, uint8_t address);

/* ---- Decoders of answers ---- */

/* The library for Windows does not export what follows. */
#ifdef _WIN32
#undef ZERV_API
#define ZERV_API
#endif

/* For programs that have an answer frame, from its start byte to its end byte, from elsewhere. The functions above use
 * them themselves. fieldBits is 16 or 32, as the format says. */
ZERV_API int decodeTargetFrame(const uint8_t* frame, uint16_t length, uint16_t productCode, uint8_t fieldBits, ZervTargetList* list);
/* Needs the frame and nothing of a port, so recorded data can be evaluated without a sensor. The
   product code must be that of the sensor that sent it. */
ZERV_API int decodeTargetFrameVx(const uint8_t* frame, uint16_t length, uint16_t productCode, uint8_t fieldBits, ZervTargetListVx* list);
/* All three decoders of target lists take the same arguments and differ in the record they fill;
   choose by the command with which the frame was asked for. */
ZERV_API int decodeTargetFrameAdvVx(const uint8_t* frame, uint16_t length, uint16_t productCode, uint8_t fieldBits, ZervTargetListVAdvx* list);
/* Has no product code, in contrast to decodeRawFrameE0. The length of 16 bits cannot hold 131088,
   the frame of the 3417: its low half is 131088 - 2 * 65536 = 16, and that is what the other
   function expects. */
ZERV_API int decodeRawFrame(const uint8_t* frame, uint16_t length, ZervRawData* raw);
/* A frame of the 3417 has 131088 bytes; give the low 16 bits of that. */
ZERV_API int decodeRawFrameE0(const uint8_t* frame, uint16_t length, ZervRawData* raw, uint16_t productCode);
/* One complex value of such a frame, of two elements of 2 or 4 bytes. */
ZERV_API int decodeRawIQElemE0(const uint8_t* element, uint8_t elementSize, ZervComplex* value, uint16_t productCode);
/* Sets secondUnused and trailing by the contents of the frame, so the caller need not know
   beforehand whether there are second values. */
ZERV_API int decodeFftFrame(const uint8_t* frame, uint16_t length, ZervDetection* detection);
/* The length has 32 bits here, unlike in the other decoders. The function's name lacks two letters
   but callers link against it as it stands. capacity counts entries, and with the unit column one
   more is needed for each row. */
ZERV_API int decodeAngleCalibationMatrixFrame(const uint8_t* frame, uint32_t length, ZervComplex* entries, uint32_t capacity, uint16_t* rows, uint16_t* columns, Zerv_MimoCalibMatrix_t layout);
/* The frame has the 970 bytes that the 3417 sends. */
ZERV_API int decodeObjectFrame(const uint8_t* frame, ZervObjectList3417* list);

/* ---- Numeric helpers ---- */

/* "Float" takes single precision, "Float64" the platform's long double. A 16-bit result is the low half of the 32-bit
 * one unless told otherwise. A value beyond the 32-bit range gives the nearest end of it, NaN gives 0. */

/* Rounding, halves away from zero. The unsigned ones give 0 for what is below 0. */
ZERV_API int32_t g_orvanta_roundFloatToSint32(float value);
/* Halves go away from zero: 2.5 gives 3 and -2.5 gives -3, where rounding to even would give 2 and
   -2. The width of long double depends on the platform, so a value that lies on a half in one may
   not in another. */
ZERV_API int32_t g_orvanta_roundFloat64ToSint32(long double value);
/* -0.4 and -7 both give 0, and 4294967296 or more gives 4294967295. */
ZERV_API uint32_t g_orvanta_roundFloatToUint32(float value);
/* The long double holds every 32-bit whole number exactly, while a float only does so up to
   16777216. */
ZERV_API uint32_t g_orvanta_roundFloat64ToUint32(long double value);
/* Keeps the low half and does not stop at the end of the range: 40000 gives -25536. A value beyond
   32 bits is limited first, so 3e9 becomes 2147483647, whose low half is -1. */
ZERV_API int16_t g_orvanta_roundFloatToSint16(float value);
/* Wraps in the same way; check the range before if a value beyond -32768 to 32767 can occur. */
ZERV_API int16_t g_orvanta_roundFloat64ToSint16(long double value);
/* 70000 gives 4464, the low half, while the function below gives 65535 for it. Values below 0 give
   0 in both. */
ZERV_API uint16_t g_orvanta_roundFloatToUint16(float value);
/* Gives 65535 for what is above it. */
ZERV_API uint16_t g_orvanta_roundFloat64ToUint16(long double value);

/* Truncates, and takes 1 off every value below 0, whole ones too: -2.5 and -2.0 give -3. */
ZERV_API int16_t g_orvanta_floorFloatToSint16(float value);
/* The low half of the same result, so a negative one turns up at the top: -2.5 becomes -3 and then
   65533. 2.9 gives 2. */
ZERV_API uint16_t g_orvanta_floorFloatToUint16(float value);

/* A random value from min to max; the same seed gives the same sequence. */
ZERV_API void g_orvanta_initRand(uint16_t seed);
/* Pass the lower bound first. Call g_orvanta_initRand before it when a run has to be repeatable,
   for example in a test. */
ZERV_API float g_orvanta_randFloat(float min, float max);

/* 1, -1 or 0. */
ZERV_API int16_t g_orvanta_signf(float value);

/* 1 when value lies from min to max, give or take 2^-23, else 0. */
ZERV_API int g_orvanta_f32checkMinMaxWithBounds(float value, float min, float max);

#ifdef __cplusplus
}

/* ---- For C++ only: commands of the sensor and its application, and of its calibration ---- */

ZERV_API int Zerv_setSamplingTime(ZervHandle* handle, ZervModulation time, uint8_t address, uint32_t timeout);
/* Stands outside extern "C", so its name is mangled and C programs cannot link to it, although its
   getter is in the C part. The correction is in the unit that the getter gives. */
ZERV_API int Zerv_setDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t correction, uint8_t address, uint32_t timeout);
/* The channel comes before the location here, as in the other functions of the RCS calibration. */
ZERV_API int Zerv_getRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                                  uint8_t address, uint32_t timeout);
/* Signed and 16 bits like the amplitudes, but without an index: there is one reference for each
   channel. */
ZERV_API int Zerv_setRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value,
                                                  uint8_t address, uint32_t timeout);
/* The second reference of the channel, read apart from that of the range. */
ZERV_API int Zerv_getRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                                uint8_t address, uint32_t timeout);
/* Range and RCS reference differ by one word in the function's name and have the same arguments,
   so the compiler does not notice a mix-up. */
ZERV_API int Zerv_setRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value,
                                                uint8_t address, uint32_t timeout);

#endif
#endif
