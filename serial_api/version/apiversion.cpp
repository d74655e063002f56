#include "apiversion.h"

const float ApiVersion = ZERV_API_VERSION;
