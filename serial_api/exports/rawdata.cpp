#include "export.h"

// clang-format off
int Zerv_getRawData(ZervHandle* handle, ZervRawData* data, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRawData, handle, data, address, timeout); }
int Zerv_getFftData(ZervHandle* handle, ZervDetection* detection, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFftData, handle, detection, address, timeout); }
int Zerv_getRangeList(ZervHandle* handle, ZervRangeList* list, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRangeList, handle, list, address, timeout); }
int Zerv_getObjectList3417(ZervHandle* handle, ZervObjectList3417* list, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetObjectList, handle, list, address, timeout); }
int Zerv_readErrorBuffer(ZervHandle* handle, ZervErrorBuffer* buffer, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadErrorBuffer, handle, buffer, address, timeout); }
// clang-format on
