// The targets of the latest list as the tracker sees them, cluster by cluster.
#pragma once

#include "tracker_ui/trackertable.h"

class bht_infoTargetList : public TrackerTable
{
    Q_OBJECT

public:
    explicit bht_infoTargetList(TrackerView& view);

protected:
    std::vector<int> order() const override;
    Cell cell(int record, int column) const override;
    int marked() const override { return view.markedTarget(); }
    void mark(int record) override { view.slotSetMarkedTarget(record); }
};
