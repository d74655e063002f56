/*
 * Forwards the exported board functions to their zerv_api commands through locked, which refuses a
 * null handle, holds the port's mutex while the command runs and turns an exception into
 * ZervPortFailed.
 */
#include "export.h"

// clang-format off
int Zerv_ria3659SetIO(ZervHandle* handle, uint16_t line, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdRia3659SetIO, handle, line, value, address, timeout); }
// A second name for the function above; it calls that export, so the port is still locked only
// once.
int Zerv_riaSetIO(ZervHandle* handle, uint16_t line, uint16_t value, uint8_t address, uint32_t timeout)
{ return Zerv_ria3659SetIO(handle, line, value, address, timeout); }
int Zerv_ria3659GetIO(ZervHandle* handle, uint16_t line, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdRia3659GetIO, handle, line, value, address, timeout); }
int Zerv_riaGetIO(ZervHandle* handle, uint16_t line, uint16_t* value, uint8_t address, uint32_t timeout)
{ return Zerv_ria3659GetIO(handle, line, value, address, timeout); }
int Zerv_ria3659SendSpi(ZervHandle* handle, uint16_t device, uint16_t bits, uint32_t data, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdRia3659SendSpi, handle, device, bits, data, address, timeout); }
int Zerv_riaSendSpi(ZervHandle* handle, uint16_t device, uint16_t bits, uint32_t data, uint8_t address, uint32_t timeout)
{ return Zerv_ria3659SendSpi(handle, device, bits, data, address, timeout); }
// Has no ria3659 twin, so it goes to its command directly.
int Zerv_riaGetSpiRegister(ZervHandle* handle, uint16_t device, uint16_t registerNumber, uint16_t* word, uint32_t* content, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdRiaGetSpiRegister, handle, device, registerNumber, word, content, address, timeout); }
