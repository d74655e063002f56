/* zervlink: the serial sensor API. */
#ifndef ZERVLINK_H
#define ZERVLINK_H
#endif
