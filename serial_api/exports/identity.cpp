#include "export.h"

// clang-format off
int Zerv_ReadDeviceName(ZervHandle* handle, char* name, uint16_t length, uint8_t address, uint32_t timeout)
{
    if (!handle) return myInterFaceDll.cmdReadDeviceName(handle, name, length, address, timeout); // clears the name
    return locked(&zerv_api::cmdReadDeviceName, handle, name, length, address, timeout);
}
int Zerv_getFirmwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFirmwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_setFirmwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFirmwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_getDspHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDspHardwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_setDspHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDspHardwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_getRfeHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRfeHardwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_setRfeHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRfeHardwareVersion, handle, major, digits, minor, address, timeout); }
int Zerv_getProductInfo(ZervHandle* handle, uint16_t* productCode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetProductInfo, handle, productCode, address, timeout); }
int Zerv_setProductInfo(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetProductInfo, handle, productCode, address, timeout); }
int Zerv_getDspTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDspTestDate, handle, first, second, third, address, timeout); }
int Zerv_setDspTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDspTestDate, handle, first, second, third, address, timeout); }
int Zerv_getSystemTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSystemTestDate, handle, first, second, third, address, timeout); }
int Zerv_setSystemTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSystemTestDate, handle, first, second, third, address, timeout); }
// clang-format on
