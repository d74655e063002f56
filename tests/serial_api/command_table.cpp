// Walks every row of the families' tables (commands_*.cpp).
#include "commandtable.h"

#include <set>

TEST(Commands, SendTheirRequestAndGiveWhatTheSensorAnswers)
{
    Line line;
    for (const Row& row : allCommands()) {
        SCOPED_TRACE(row.name);
        const auto request = bytes(row.request);
        const auto answer = bytes(row.answer);
        line.sensor.answerNext(answer.empty() ? FakeSensor::Bytes{request.at(0), 0} : answer);
        EXPECT_EQ(row.call(line.handle, true), 0);
        EXPECT_EQ(line.sensor.requests(), std::vector<FakeSensor::Bytes>{request});
    }
}

TEST(Commands, TellARefusal)
{
    Line line;
    line.sensor.behave({false, true});
    for (const Row& row : allCommands()) EXPECT_EQ(row.call(line.handle, false), ZervRefused) << row.name;
}

TEST(Commands, TellANullAndAClosedHandle)
{
    ZervHandle* closed;
    {
        Line line;
        closed = line.handle;
    }
    const Line other;
    for (const Row& row : allCommands()) {
        EXPECT_EQ(row.call(nullptr, false), ZervNullPointer) << row.name;
        EXPECT_EQ(row.call(closed, false), ZervPortClosed) << row.name;
    }
}
