// Where a sensor with an Ethernet interface sends its data.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D2.h"
#include "link/zerv_commands_sd2_D3.h"

struct NetworkCommands
{
    // clang-format off
    int cmdGetIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig* config, uint8_t address, uint32_t timeout)
    {
        if (!config) return ZervNullPointer;
        auto& [ip, mask, gateway] = *config;
        return get(handle, zerv_commands_Sd2_D2::cmdGetIPConfig(location, address, Host), timeout,
                   {u8(7, &ip[0]), u8(8, &ip[1]), u8(9, &ip[2]), u8(10, &ip[3]),
                    u8(11, &mask[0]), u8(12, &mask[1]), u8(13, &mask[2]), u8(14, &mask[3]),
                    u8(15, &gateway[0]), u8(16, &gateway[1]), u8(17, &gateway[2]), u8(18, &gateway[3])}, KeepPart);
    }
    int cmdSetIPConfig(ZervHandle* handle, ZervSaveLocation location, ZervIPConfig config, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetIPConfig(location, config, address, Host), timeout); }
    int cmdGetIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination* destination, uint8_t address, uint32_t timeout)
    {
        if (!destination) return ZervNullPointer;
        auto& [ip, targetListPort, rawDataPort] = *destination;
        return get(handle, zerv_commands_Sd2_D2::cmdGetIPDestination(location, address, Host), timeout,
                   {u8(7, &ip[0]), u8(8, &ip[1]), u8(9, &ip[2]), u8(10, &ip[3]), u16(11, &targetListPort), u16(13, &rawDataPort)}, KeepPart);
    }
    int cmdSetIPDestination(ZervHandle* handle, ZervSaveLocation location, ZervIPDestination destination, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetIPDestination(location, destination, address, Host), timeout); }
    int cmdGetRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetRawDataSourcePort(location, address, Host), timeout, {u16(7, port)}); }
    int cmdSetRawDataSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetRawDataSourcePort(location, port, address, Host), timeout); }
    int cmdGetRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetRawDataDestinationPort(location, address, Host), timeout, {u16(7, port)}); }
    int cmdSetRawDataDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetRawDataDestinationPort(location, port, address, Host), timeout); }
    int cmdGetTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTargetListSourcePort(location, address, Host), timeout, {u16(7, port)}); }
    int cmdSetTargetListSourcePort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTargetListSourcePort(location, port, address, Host), timeout); }
    int cmdGetTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t* port, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTargetListDestinationPort(location, address, Host), timeout, {u16(7, port)}); }
    int cmdSetTargetListDestinationPort(ZervHandle* handle, ZervSaveLocation location, uint16_t port, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTargetListDestinationPort(location, port, address, Host), timeout); }
    int cmdGetSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                              uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetSourceIPAddress(location, address, Host), timeout,
                 {u8(7, b1), u8(8, b2), u8(9, b3), u8(10, b4)}, KeepPart); }
    int cmdSetSourceIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetSourceIPAddress(location, b1, b2, b3, b4, address, Host), timeout); }
    int cmdGetDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t* b1, uint8_t* b2, uint8_t* b3, uint8_t* b4,
                                   uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetDestinationIPAddress(location, address, Host), timeout,
                 {u8(7, b1), u8(8, b2), u8(9, b3), u8(10, b4)}, KeepPart); }
    int cmdSetDestinationIPAddress(ZervHandle* handle, ZervSaveLocation location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4,
                                   uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetDestinationIPAddress(location, b1, b2, b3, b4, address, Host), timeout); }
    int cmdGetTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface* listInterface, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTargetListInterface(location, address, Host), timeout, {u8(7, listInterface)}); }
    int cmdSetTargetListInterface(ZervHandle* handle, ZervSaveLocation location, ZervTargetListInterface listInterface, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTargetListInterface(location, listInterface, address, Host), timeout); }
    // clang-format on
};
