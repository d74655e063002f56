/*
 * On Windows hands its arguments to calcCorrectionParams; elsewhere it gives ZervNotImplemented
 * and touches none of them. Having no handle, it takes no port lock.
 */
#include "zervlink.h"

#ifdef _WIN32
#include "correction/correctionfit.h"

int Zerv_calcCorrectionParams(double* reference, double* measured, double* position, int count, double* gain,
                              double* offset, double* amplitude, double* phase)
{
    return calcCorrectionParams(reference, measured, position, count, gain, offset, amplitude, phase);
}
#else
int Zerv_calcCorrectionParams(double*, double*, double*, int, double*, double*, double*, double*)
{
    return ZervNotImplemented;
}
#endif
