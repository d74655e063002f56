// Asks a sensor for its target lists over the UART link. Nothing in Kavalo starts it yet.
#pragma once

#include "acquisition/targetreader.h"
#include "recording/recordingformat.h"

#include <zervlink.h>

class serialread final : public TargetReader
{
    Q_OBJECT

public:
    // The handle stays open as long as the worker lives.
    serialread(ZervHandle* handle, int productCode);
    ~serialread() override { stop(); }

private:
    void readTargetList() override;
    bool record(qRecordData& recorder) override;

    ZervHandle* const handle;
    const bool recorded; // the model's target lists
    UartFrame latest{};
    int result = ZervSuccess; // of the latest request
};
