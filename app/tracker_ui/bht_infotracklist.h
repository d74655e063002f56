// All tracks: the confirmed ones first, then those that may still become one.
#pragma once

#include "tracker_ui/trackertable.h"

class bht_infoTrackList : public TrackerTable
{
    Q_OBJECT

public:
    explicit bht_infoTrackList(TrackerView& view);

protected:
    std::vector<int> order() const override;
    Cell cell(int record, int column) const override;
    int marked() const override;
    void mark(int record) override { view.slotSetMarkedTrack(view.tracker().track_slots[record].track_id); }
};
