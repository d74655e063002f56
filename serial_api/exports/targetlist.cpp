/*
 * Forwards the requests for target lists and for an output's state to the API object through
 * locked. The first four functions fill the same ZervTargetList and differ in the format they ask
 * for; the last two lists have record types of their own. The result code is returned as it comes.
 */
#include "export.h"

// clang-format off
int Zerv_getTargetList(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetList, handle, list, output, address, timeout); }
// Asks for one format whatever the sensor was registered with, unlike the function above.
int Zerv_getTargetList16(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetList16, handle, list, output, address, timeout); }
int Zerv_getTargetList32(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetList32, handle, list, output, address, timeout); }
int Zerv_getTargetList32FixedLength(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetList32FixedLength, handle, list, output, address, timeout); }
// Fills a ZervTargetListVx, with room for 64 targets and without the off flag.
int Zerv_getTargetListVx(ZervHandle* handle, ZervTargetListVx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetListVx, handle, list, output, address, timeout); }
int Zerv_getTargetListAdvVx(ZervHandle* handle, ZervTargetListVAdvx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetListAdvVx, handle, list, output, address, timeout); }
// Here the output comes before the pointer, while the list functions have the pointer first.
int Zerv_getDigitalOutputState(ZervHandle* handle, ZervOutputNumber output, int16_t* state, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDigitalOutputState, handle, output, state, address, timeout); }
// clang-format on
