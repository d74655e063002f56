#include "port.h"

int ZervHandleIntern::open(ZervBaudrate) { return ZervPortNotOpened; }
int ZervHandleIntern::close() { return ZervPortFailed; }
int ZervHandleIntern::sendAndReadCommand(const Frame&, uint32_t) { return ZervPortGone; }
std::shared_ptr<ZervHandleIntern> Ports::find(ZervHandle*) const { return nullptr; }
