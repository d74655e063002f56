/*
 * Asks for a target list every 100 ms, shows it decoded and keeps its bytes for the recorder.
 */
#include "acquisition/serialread.h"

#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"

#include <QtDebug>
#include <cstring>
#include <utility>

serialread::serialread(ZervHandle* handle, int productCode)
    : TargetReader(100), handle(handle), recorded(SensorModel::of(productCode).uart)
{
    start();
}

void serialread::readTargetList()
{
    constexpr uint8_t SensorAddress = 100;
    ZervTargetListVAdvx list{};
    // Stores the new result and returns the one before, so that an error that repeats is logged
    // only once.
    const int before = std::exchange(result, Zerv_getTargetListAdvVx(handle, &list, ZervOutput1, SensorAddress, 3000));
    if (result != ZervSuccess) {
        if (result != before) qDebug() << "TargetList error" << result;
        return;
    }
    static_assert(sizeof latest == sizeof list);
    std::memcpy(&latest, &list, sizeof list);
    emit signalPlotTargetData(
        decodeFrame(FrameKind::Uart, QByteArray(reinterpret_cast<const char*>(&latest), sizeof latest)).targets);
}

bool serialread::record(qRecordData& recorder)
{
    // A failed request or a model whose lists are not recorded counts as success, as there is
    // nothing to write.
    return result != ZervSuccess || !recorded || recorder.saveFrame(&latest, sizeof latest);
}
