/*
 * Forwards the lookup table commands to the API object by way of locked, which gets the member and
 * its arguments in the member's order. One pair of functions writes single elements, two pairs
 * read them, plain or interpolated, and one function loads a table by its number. Nothing is
 * converted or checked here.
 */
#include "export.h"

// clang-format off
int Zerv_loadLookupTable(ZervHandle* handle, uint8_t table, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdLoadLookupTable, handle, table, address, timeout); }
// When saving, the two values come before the index; when reading, the index comes first. The
// order here must stay that of the member.
int Zerv_saveAngleLookupTableArrayElement(ZervHandle* handle, float first, float second, uint16_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveAngleLookupTableArrayElement, handle, first, second, index, address, timeout); }
// The elements of this table are whole numbers of different widths, 16 bits and then 32, where the
// angle table has two floats.
int Zerv_saveVcoLookupTableArrayElement(ZervHandle* handle, uint16_t first, uint32_t second, uint16_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveVcoLookupTableArrayElement, handle, first, second, index, address, timeout); }
int Zerv_readAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float* first, float* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadAngleLookupTableArrayElement, handle, index, first, second, address, timeout); }
int Zerv_readVcoLookupTableArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadVcoLookupTableArrayElement, handle, index, first, second, address, timeout); }
// Interpolated elements are single values, so there is one pointer here and not a pair.
int Zerv_readAngleLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, float* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadAngleLookupTableInterpolatedArrayElement, handle, index, value, address, timeout); }
int Zerv_readVcoLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdReadVcoLookupTableInterpolatedArrayElement, handle, index, value, address, timeout); }
// clang-format on
