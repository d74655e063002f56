/* The shared library as a C program has it. */
#include "zervlink.h"

#include <stdio.h>

/* Hands the result back unchanged and names the check on stderr when it is 0, so main can combine
   the calls. */
static int check(const char* what, int right)
{
    if (!right) fprintf(stderr, "%s\n", what);
    return right;
}

int main(void)
{
    float version = 0;
    int right = check("the version is told", Zerv_getApiVersion(&version) == ZervSuccess && version == 7.018f);
    /* The bitwise &= calls check even after an earlier failure, so one run names every expectation
       that does not hold. */
    right &= check("a null pointer is told", Zerv_getApiVersion(NULL) == ZervNullPointer);
#ifndef _WIN32
    right &= check("there is no fit on Linux",
                   Zerv_calcCorrectionParams(NULL, NULL, NULL, 5, NULL, NULL, NULL, NULL) == ZervNotImplemented);
    right &= check("the numeric helpers are there", g_orvanta_roundFloatToSint32(-1.5f) == -2);
#endif
    right &= check("records have the size that callers rely on", sizeof(ZervRawData) == 262152);
    return !right;
}
