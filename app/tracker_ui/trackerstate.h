// The tracker's state after a cycle: a copy, so that windows need not wait for the tracker.
#pragma once

#include "bt_handle.h"

#include <QMetaType>
#include <memory>

struct TrackerState
{
    TrackerState() = default;
    TrackerState(const bt_handle_t& context, uint32_t start) : context(context), start(start) {}

    bt_handle_t context{};
    uint32_t start = 0; // another one: the tracks of before have ended, even where identifiers are the same
};
using TrackerStatePtr = std::shared_ptr<const TrackerState>;
Q_DECLARE_METATYPE(TrackerStatePtr)
