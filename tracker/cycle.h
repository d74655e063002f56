#pragma once

#include "bt_handle.h"

// Starts the tracker afresh. False: the cycle time is not above 0, and nothing has changed.
bool bt_init(bt_handle_t& context, float cycle_time);

// Tracks one target list. False: three targets had a wrong checksum; no track has changed, the track list is empty.
bool bt_execute_cycle(bt_handle_t& context, const bt_target_list_rv_t* targets, uint16_t count);

void bt_reset_tracks(bt_handle_t& context);
