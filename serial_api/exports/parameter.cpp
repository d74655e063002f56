#include "export.h"

// clang-format off
int Zerv_getParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t* value,
                          uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetParameterUI16, handle, location, module, parameter, value, address, timeout); }
int Zerv_setParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t value,
                          uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetParameterUI16, handle, location, module, parameter, value, address, timeout); }
int Zerv_getParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float* value,
                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetParameterF32, handle, location, module, parameter, value, address, timeout); }
int Zerv_setParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float value,
                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetParameterF32, handle, location, module, parameter, value, address, timeout); }
// clang-format on
