/*
 * The exit status is what bht_init_tracker returns for 0.1.
 */
#include <bht.h>

int main(void) { return (int)bht_init_tracker(0.1f); }
