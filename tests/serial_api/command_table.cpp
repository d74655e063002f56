// Walks every row of the families' tables (commands_*.cpp).
#include "commandtable.h"

#include <set>

TEST(Commands, SendTheirRequestAndGiveWhatTheSensorAnswers)
{
    RegisteredLine line;
    for (const Row& row : allCommands()) {
        SCOPED_TRACE(row.name);
        const auto request = bytes(row.request);
        auto answer = bytes(row.answer);
        // A row without an answer gets its function code and a 0 back.
        if (answer.empty()) answer = {request.at(0), 0};
        // A2 in front is not sent: it marks an answer that has to go out in a long frame.
        if (answer[0] == 0xA2) {
            answer.erase(answer.begin());
            line.sensor.answerNextWithLine(line.sensor.longFrame(answer));
        } else {
            line.sensor.answerNext(answer);
        }
        EXPECT_EQ(row.call(line.handle, true), 0);
        EXPECT_EQ(line.sensor.requests(), std::vector<FakeSensor::Bytes>{request});
    }
}

TEST(Commands, TellARefusal)
{
    RegisteredLine line;
    line.sensor.behave({false, true});
    // With false, a row leaves its outputs unchecked, as a refusal brings no values.
    for (const Row& row : allCommands())
        EXPECT_EQ(row.call(line.handle, false), ZervRefused) << row.name;
}

TEST(Commands, TellANullAndAClosedHandle)
{
    ZervHandle* closed;
    {
        Line line;
        closed = line.handle;
    }
    // While this line is open, the old handle must still be told as closed.
    const Line other;
    for (const Row& row : allCommands()) {
        EXPECT_EQ(row.call(nullptr, false), ZervNullPointer) << row.name;
        EXPECT_EQ(row.call(closed, false), ZervPortClosed) << row.name;
    }
}
