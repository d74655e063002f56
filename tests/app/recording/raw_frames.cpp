// Raw frames that come through a network adapter; see in_own_network.
#include "bench.h"
#include "common/guiwait.h"
#include "recording/recordingformat.h"
#include "session.h"
#include "waiting.h"

#include <QDirIterator>
#include <cstddef>

namespace {

void run(const char* command) { EXPECT_EQ(std::system(command), 0) << command; }

// The numbers of those that the running recording has.
std::vector<uint32_t> recordedFrames()
{
    // Only the first raw file found is read. Before there is one, next() gives an empty name, open
    // fails and the list stays empty, so callers can compare sizes from the very start.
    std::vector<uint32_t> numbers;
    QDirIterator files(QDir::tempPath(), {"*.raw.bin"}, QDir::Files, QDirIterator::Subdirectories);
    QFile file(files.next());
    if (!file.open(QFile::ReadOnly)) return numbers;
    constexpr qint64 Record = TimeStampSize + sizeof(RawFrame);
    // The file is still growing, so a record whose end is not yet there is left out.
    for (qint64 at = RecordingHeaderSize; at + Record <= file.size(); at += Record) {
        file.seek(at + TimeStampSize + offsetof(RawFrame, rawData.frameNumber));
        uint32_t number;
        file.read(reinterpret_cast<char*>(&number), sizeof number);
        numbers.push_back(number);
    }
    return numbers;
}

} // namespace

TEST(RawFrames, ComeAgainWithTheAdapterThatWasUnplugged)
{
    const uint16_t port = freePort();
    QSettings("Orvanta GmbH", "Kavalo").setValue("adapterName", "host");
    Bench bench(3437); // sends raw data to port 4100
    const MainWindow& window = bench.window;
    connectOverEthernet(bench.window, port);
    bench.press("actionRecord");

    const Sensor lists(port); // on another way
    fake::RawFrame frame;
    frame.number = 0;
    // Sends until the file has grown. The number is raised with each try, so lost frames leave
    // gaps but never a repetition. The sender is made in each call, because the interface
    // "sensors" is deleted and made anew between the two calls.
    const auto come = [&] {
        fake::PacketSensor samples("sensors", "127.0.0.2", 4100);
        const size_t before = recordedFrames().size();
        return happens([&] {
            ++frame.number;
            samples.send(rawFrame(frame));
            return recordedFrames().size() > before;
        });
    };
    ASSERT_TRUE(come()) << "to the port that the sensor tells";

    run("ip link del host");
    EXPECT_TRUE(happens([&] { return hasLabel(window, "No raw data: can´t capture from a network adapter"); }));
    // Deleting one end of a veth pair takes the other end with it, so both are made and set up
    // again.
    run("ip link add sensors type veth peer name host && ip link set sensors up && ip link set host up");
    pause(1500); // it is captured from, and nothing comes yet
    EXPECT_TRUE(come());

    std::vector<uint32_t> numbers = recordedFrames();
    // The 0 in front makes the first recorded number count too. Each must be greater than the one
    // before: 0, 3, 4, 9 passes, while 0, 3, 3 stops at the pair of threes.
    numbers.insert(numbers.begin(), 0);
    EXPECT_EQ(std::adjacent_find(numbers.begin(), numbers.end(), std::greater_equal<>()), numbers.end())
        << testing::PrintToString(numbers);
    const QTemporaryDir folder;
    chooseFile(folder.filePath("walk.bin"));
    bench.press("actionRecord");
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
