#include "tracker_ui/bht_interface.h"

#include "sensor/sensormodel.h"

bht_interface::bht_interface(int productCode) : productCode(productCode) { slotLoadLibrary(); }

void bht_interface::slotLoadLibrary()
{
    constexpr float CycleTime = 0.1f; // s
    tracker.use([this](bht_tracker& tracker) {
        tracker.init_tracker(CycleTime);
        return tracker.set_default_values(SensorModel::of(productCode).trackerDefaults);
    });
}
