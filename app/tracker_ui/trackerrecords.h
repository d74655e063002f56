// The tracker's records, for files that know Qt too: one of their members has the name of a Qt keyword.
#pragma once

#pragma push_macro("slots")
#undef slots
#include "bt_handle.h"
#pragma pop_macro("slots")

#include <QList>
#include <QMetaType>

Q_DECLARE_METATYPE(bt_ext_track_list_t)
Q_DECLARE_METATYPE(bt_target_list_xy_t)
