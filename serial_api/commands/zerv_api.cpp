#include "zerv_api.h"

zerv_api myInterFaceDll;
