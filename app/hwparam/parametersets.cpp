// What the hardware parameter dialog does with whole parameter sets.
#include "common/guiwait.h"
#include "hwparam/hardwareparameterdialog.h"
#include "paramsets/sensortransfer.h"

namespace {

template <class Transfer> bool whileStopped(SensorLink& link, QString* errorText, Transfer transfer)
{
    if (link.call(SERIAL(Zerv_StopAcquisition), 2000) != ZervSuccess) *errorText = "Zerv_StopAcquisition";
    pause(2000);
    transfer();
    if (link.call(SERIAL(Zerv_StartAcquisition), 2000) != ZervSuccess) *errorText = "Zerv_StartAcquisition";
    return errorText->isEmpty();
}

} // namespace

bool HardwareParameterDialog::readParameterSetFromSensor(sensorParameterSet_t* set, QString* errorText)
{
    resetSensorParameterSet(set);
    return whileStopped(link, errorText, [&] { readParameters(link, productCode, *set, *errorText); });
}

bool HardwareParameterDialog::writeParameterSetToSensor(sensorParameterSet_t set, QString* errorText)
{
    errorText->clear();
    return whileStopped(link, errorText, [&] { writeParameters(link, productCode, set, *errorText); });
}

bool HardwareParameterDialog::enableRawOutputDebug()
{
    return link.handle() && link.call(SERIAL(Zerv_StopAcquisition), 2000) == ZervSuccess &&
           link.call(SERIAL(Zerv_StartRawOutput), 2000, uint8_t(1)) == ZervSuccess &&
           link.call(SERIAL(Zerv_StartAcquisition), 2000) == ZervSuccess;
}
