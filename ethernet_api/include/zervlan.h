/*
 * zervlan: the Ethernet sensor API.
 *
 * A program opens sensors on the network and always has each one's latest target list and, for the models that stream
 * them, the latest frame of raw samples:
 *
 *     ETHHandle* sensor;
 *     static ETHTargetList list;
 *     if (ETH_initSystem(&sensor, 192, 168, 1, 100, 2050) == ETH_OK) {
 *         ETH_getTargetList(sensor, &list);     as often as wanted; list.status tells a new list from a repeat
 *         ETH_exitSystem(sensor);
 *     }
 *
 * Functions may be called from any thread. One that opens or closes a sensor takes seconds; meanwhile the others go on,
 * and no list is lost. pthread_cancel takes effect after the call. After a fork the sensors stay with the parent: to a
 * child their handles are not open, and it may open sensors of its own.
 *
 * The caller owns all records; the library fills them by copy. Numbers are little-endian, as in memory.
 */
#ifndef ZERVLAN_H
#define ZERVLAN_H

#include <stdint.h>
#ifdef __cplusplus
#include <memory>
#endif

#if defined(_WIN32) && defined(ZERVLAN_BUILD)
#define ETH_API __declspec(dllexport)
#elif defined(__GNUC__) && !defined(_WIN32)
#define ETH_API __attribute__((visibility("default")))
#else
#define ETH_API
#endif

#ifdef __cplusplus
extern "C" {
#endif

/* ---- Results ---- */

/* What every function returns. */
typedef int ETHResult;

enum
{
    ETH_OK = 0,
    ETH_UNKNOWN_HANDLE = 1,    /* null, or not open; raw data: no streaming set up for it */
    ETH_ALREADY_OPEN = 2,      /* ETH_initSystem: the handle given is good and counts one user more */
    ETH_FAILED = 3,            /* initialising: the port, which another program may have, or the capture could not be
                                  opened, and nothing is left behind;
                                  exiting: the handle is not open */
    ETH_OUT_OF_MEMORY = 4,     /* nothing is left behind */
    ETH_NULL_POINTER = 5,      /* a place for the result is missing */
    ETH_ALREADY_STREAMING = 7, /* raw data: set up before for this sensor, port and device */
    ETH_PORT_SHARED = 8,       /* raw data: set up, on the capture that runs there for another sensor */
    ETH_DAMAGED_LIST = 15,     /* the list was copied, but the sensor's last one was damaged and is not it */
    ETH_MISSED_FRAME = 18,     /* the frame was copied, but the sensor's last one was missed and is not it */
    ETH_BUSY = 20,             /* nothing was done: the library was busy for too long */
    ETH_NO_NETWORK_DEVICE = 21 /* the capture library knows no device */
};

/* ---- Sensors and their target lists ---- */

/* An open sensor. Valid from ETH_initSystem to the last ETH_exitSystem; later calls with it do no harm. */
typedef struct ETHHandle ETHHandle;

typedef struct ETHTarget
{
    float signal;   /* signal level */
    float range;    /* m */
    float velocity; /* radial, m/s, above 0 when approaching */
    float angle;    /* degrees */
    uint32_t word4; /* as the sensor sends them */
    uint32_t word5;
} ETHTarget;

enum
{
    ETH_MAX_TARGETS = 512
};

/* What ETHTargetList.status tells. Readers of one sensor take new lists away from each other; frameId tells each what
   is new to it. A sensor that falls silent leaves its last targets in the list: repeats tell that they are old, and
   nothing does when the sensor does not count. */
enum
{
    ETH_LIST_NEW = 0,
    ETH_LIST_NEW_AND_FULL = 1,  /* new, with 512 targets */
    ETH_LIST_REPEATED = 2,      /* the one that this handle gave before, to whichever thread */
    ETH_LIST_WITHOUT_NUMBER = 3 /* frameId is 0: nothing received yet, or the sensor does not count */
};

typedef struct ETHTargetList
{
    uint32_t status;
    ETHTarget targets[ETH_MAX_TARGETS]; /* those beyond nrOfTargets are 0 */
    uint16_t nrOfTargets;
    uint16_t frameId;
} ETHTargetList;

/* Opens the sensor at ip1.ip2.ip3.ip4, which sends its target lists to the UDP port udpPort of this computer. Sensors
   may share a port. Takes up to 2.5 s. */
ETH_API ETHResult ETH_initSystem(ETHHandle** handle, uint8_t ip1, uint8_t ip2, uint8_t ip3, uint8_t ip4,
                                 uint32_t udpPort);

/* Takes back one ETH_initSystem. The last one closes the sensor, raw data included, which takes some seconds. */
ETH_API ETHResult ETH_exitSystem(ETHHandle* handle);

/* Copies the latest whole list. */
ETH_API ETHResult ETH_getTargetList(ETHHandle* handle, ETHTargetList* list);

/* 1.3 */
ETH_API ETHResult ETH_getApiVersion(float* version);

/* ---- Raw samples, captured from a network adapter ---- */

enum
{
    ETH_MAX_NETWORK_DEVICES = 255,
    ETH_RAW_PLANES = 4,
    ETH_RAW_BLOCKS = 4,
    ETH_RAW_BLOCK_SAMPLES = 32768
};

typedef struct ETHNetworkDeviceList
{
    uint8_t index; /* what ETH_initRawDataStreaming takes */
    char name[256];
    char description[256];
} ETHNetworkDeviceList;

typedef struct ETHRawData
{
    float sampleDimension1; /* the product of the two is the number of samples in each block of a plane */
    float sampleDimension2;
    float blockCount; /* 1 to 4 */
    float blockAttribute;
    float planes[ETH_RAW_PLANES][ETH_RAW_BLOCKS][ETH_RAW_BLOCK_SAMPLES]; /* what the frame does not fill is 0 */
    uint32_t frameNumber;                                                /* 0: none received yet */
    uint32_t lostPackets;
    uint32_t incomplete; /* 0 when every block is whole, else 1 */
    float headerValues[7];
    uint32_t productCode;
    uint32_t reserved[2];
} ETHRawData;

/* Lists the capture library's devices, entry i with index i. Their order changes with their cables; an index means the
   device of the latest list. Raw data come from those that are Ethernet adapters. list has room for 255 entries; count
   gets their number. */
ETH_API ETHResult ETH_getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count);

/* Starts to capture the raw data that the sensor sends to the UDP port rawPort, from a device of
   ETH_getNetworkDevices. Another port or device takes the place of the one before. A device that is unplugged
   ends it; start it again when the device is back. Needs the right to capture. Takes up to 2 s. */
ETH_API ETHResult ETH_initRawDataStreaming(ETHHandle* handle, uint8_t deviceIndex, uint32_t rawPort);

/* Ends it. Takes up to 2 s. */
ETH_API ETHResult ETH_exitRawDataStreaming(ETHHandle* handle);

/* Copies the latest frame; frameNumber tells a new one. */
ETH_API ETHResult ETH_getRawData(ETHHandle* handle, ETHRawData* data);

/* The sensor's model, 0 until its first raw frame. */
ETH_API ETHResult ETH_getProductCode(ETHHandle* handle, uint16_t* productCode);

/* From now on each raw frame is also put, as a whole ETHRawData, into the caller's ringBuffer, a bRingBuffer. A frame
   that finds no room is left out. Null ends it: when the call returns, the buffer is no longer used. The end of the raw
   data ends it too, and with it a wait for the buffer's data. */
ETH_API ETHResult ETH_setEngineeringTool(ETHHandle* handle, void* ringBuffer);

/* ---- Numeric helpers, the same as zervlink's ---- */

/* "Float" takes single precision, "Float64" the platform's long double. A 16-bit result is the low half of the 32-bit
   one unless told otherwise. A value beyond the 32-bit range gives the nearest end of it, NaN gives 0. */

/* Rounding, halves away from zero. The unsigned ones give 0 for what is below 0. */
ETH_API int32_t g_orvanta_roundFloatToSint32(float value);
ETH_API int32_t g_orvanta_roundFloat64ToSint32(long double value);
ETH_API uint32_t g_orvanta_roundFloatToUint32(float value);
ETH_API uint32_t g_orvanta_roundFloat64ToUint32(long double value);
ETH_API int16_t g_orvanta_roundFloatToSint16(float value);
ETH_API int16_t g_orvanta_roundFloat64ToSint16(long double value);
ETH_API uint16_t g_orvanta_roundFloatToUint16(float value);
/* Gives 65535 for what is above it. */
ETH_API uint16_t g_orvanta_roundFloat64ToUint16(long double value);

/* Truncates, and takes 1 off every value below 0, whole ones too: -2.5 and -2.0 give -3. */
ETH_API int16_t g_orvanta_floorFloatToSint16(float value);
ETH_API uint16_t g_orvanta_floorFloatToUint16(float value);

/* A random value from min to max; the same seed gives the same sequence. */
ETH_API void g_orvanta_initRand(uint16_t seed);
ETH_API float g_orvanta_randFloat(float min, float max);

/* 1, -1 or 0. */
ETH_API int16_t g_orvanta_signf(float value);

/* 1 when value lies from min to max, give or take 2^-23, else 0. */
ETH_API int g_orvanta_f32checkMinMaxWithBounds(float value, float min, float max);

#ifdef __cplusplus
} /* extern "C" */

/* A ring of bytes from one thread to another. */
class ETH_API bRingBuffer
{
public:
    explicit bRingBuffer(unsigned int size);
    ~bRingBuffer();

    /* Appends length bytes and returns 0. Without room for all of them nothing is stored, length becomes 0 and the
       result is -1. */
    int putBuffer(const void* data, unsigned int* length);

    /* Takes up to length bytes, or with all set whatever is there, tells in length how many, and returns 0. An empty
       ring, and a length above its size, give -1 and length 0. */
    int getBuffer(void* destination, unsigned int* length, bool all);

    uint64_t getFillLevel();
    void cleanRingBuffer();

    /* Waits until there is something to read, or setValidDataEvent was called. */
    void waitForDataToRead();

    /* Tells at once, whatever the time-out: 1 when waitForDataToRead would return, else 0. */
    int waitForDataToReadTimeOut(int timeOut);

    /* Ends the present wait and the next ones, until data come into the empty ring. */
    void setValidDataEvent();

private:
    struct Ring;
    std::unique_ptr<Ring> ring;
};

static_assert(sizeof(ETHTargetList) == 12296 && sizeof(ETHRawData) == 2097220 && sizeof(ETHNetworkDeviceList) == 513,
              "the layout is part of the interface, and of recordings");
#endif

#endif
