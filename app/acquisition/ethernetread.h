// Reads the target lists and the raw data of an Ethernet sensor from the Ethernet API.
#pragma once

#include "acquisition/targetreader.h"
#include "recording/recordingformat.h"
#include "zervlan.h"

class ethernetread final : public TargetReader
{
    Q_OBJECT

public:
    // The handle stays open as long as the worker lives.
    ethernetread(ETHHandle* handle, int productCode);
    ~ethernetread() override { stop(); }

private:
    void readTargetList() override;
    bool record(qRecordData& recorder) override;
    // Lists of a sensor that does not number them are recorded but not shown. The same one comes at each poll.
    bool isOtherWithoutNumber();
    bool recordRawFrame(qRecordData& recorder);

    ETHHandle* const handle;
    RawFrame latest;
    bool isNew = false; // the target list
    uint32_t lastRawFrame = 0;
    ETHTargetList lastWithoutNumber{ETH_LIST_WITHOUT_NUMBER, {}, 0, 0};
};
