#include "export.h"

// clang-format off
int Zerv_getIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig* config, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetIPConfig, handle, location, config, address, timeout); }
int Zerv_setIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig config, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetIPConfig, handle, location, config, address, timeout); }
int Zerv_getIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination* destination, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetIPDestination, handle, location, destination, address, timeout); }
int Zerv_setIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination destination, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetIPDestination, handle, location, destination, address, timeout); }
int Zerv_getRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRawDataSourcePort, handle, location, port, address, timeout); }
int Zerv_setRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRawDataSourcePort, handle, location, port, address, timeout); }
int Zerv_getRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRawDataDestinationPort, handle, location, port, address, timeout); }
int Zerv_setRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRawDataDestinationPort, handle, location, port, address, timeout); }
int Zerv_getTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetListSourcePort, handle, location, port, address, timeout); }
int Zerv_setTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetListSourcePort, handle, location, port, address, timeout); }
int Zerv_getTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetListDestinationPort, handle, location, port, address, timeout); }
int Zerv_setTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetListDestinationPort, handle, location, port, address, timeout); }
int Zerv_getSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                            uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSourceIPAddress, handle, location, b1, b2, b3, b4, address, timeout); }
int Zerv_setSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSourceIPAddress, handle, location, b1, b2, b3, b4, address, timeout); }
int Zerv_getDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                                 uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDestinationIPAddress, handle, location, b1, b2, b3, b4, address, timeout); }
int Zerv_setDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4,
                                 uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDestinationIPAddress, handle, location, b1, b2, b3, b4, address, timeout); }
int Zerv_getTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface* listInterface, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetListInterface, handle, location, listInterface, address, timeout); }
int Zerv_setTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface listInterface, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetListInterface, handle, location, listInterface, address, timeout); }
// clang-format on
