// Target lists, raw data and the other long answers: which request each product gets, and what is made of the answer.
#include "commandtable.h"

#include <memory>

using Bytes = FakeSensor::Bytes;
using Requests = std::vector<Bytes>;

namespace {

// Pads with zeros up to the length, which counts the payload without the frame around it.
Bytes zeros(const std::string& start, size_t length)
{
    Bytes result = bytes(start);
    result.resize(length);
    return result;
}

// Here the length is that of the whole frame, including the last two bytes; 0 leaves the payload
// as it is. The check sum is simply 0, which suits decoders called directly but not an answer sent
// over the line.
Bytes longFrame(const std::string& payload, size_t length = 0)
{
    Bytes frame = bytes("A2 01 64 " + payload);
    if (length) frame.resize(length - 2);
    frame.insert(frame.end(), {0, 0x16});
    return frame;
}

} // namespace

TEST(TargetLists, ComeInTheFormatOfTheProduct)
{
    const struct
    {
        uint16_t product;
        const char* request;
    } cases[] = {{3422, "DA 01 20"}, {4174, "DA 01 20"}, {4176, "DA 01 A0"}, {4281, "DA 01 20"},
                 {2741, "DA 01"},    {3423, "DA 01"},    {3437, "DA 01"}};
    for (const auto& [product, request] : cases) {
        SCOPED_TRACE(product);
        RegisteredLine line(product);
        ZervTargetList list;
        EXPECT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), 0);
        // One request is enough: the product is known from the registration and is not asked for
        // again.
        EXPECT_EQ(line.sensor.requests(), Requests{bytes(request)});
        EXPECT_EQ(list.count, 3);
        EXPECT_FLOAT_EQ(list.targets[2].range, 45);
        EXPECT_FLOAT_EQ(list.targets[2].signal, 62);
        EXPECT_FLOAT_EQ(list.targets[0].angle, -12);
    }
    RegisteredLine line(3417);
    ZervTargetList list;
    EXPECT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), ZervNotSupported);
    EXPECT_EQ(Zerv_exitSystem(line.handle, SensorAddress), 0);
    EXPECT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), ZervNullPointer);
    // Neither the product without such a list nor the address that is no longer registered causes
    // a request.
    EXPECT_EQ(line.sensor.requests(), Requests{});
}

TEST(TargetLists, FollowAChangeOfTheProduct)
{
    RegisteredLine line(2741);
    line.sensor.answerNext({0xFD, 0});
    EXPECT_EQ(Zerv_setDefaultSettingForProduct(line.handle, 4176, SensorAddress, 1000), ZervRefused);
    EXPECT_EQ(Zerv_setDefaultSettingForProduct(line.handle, 3422, SensorAddress, 1000), 0);
    line.sensor.requests();
    ZervTargetList list;
    EXPECT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), 0);
    // The line was registered as 2741, whose request is DA 01. The added 20 shows that the
    // accepted change replaced the stored product without a new registration.
    EXPECT_EQ(line.sensor.requests(), Requests{bytes("DA 01 20")});
}

TEST(TargetLists, ForTheTrackerComeWithRoomFor64Targets)
{
    RegisteredLine line(3417);
    // The answer has room for all 64 targets whatever the count: 4 bytes in front and 64 records
    // of 24 bytes, four floats and two words each, make 1540.
    line.sensor.answerNext(
        zeros("DA 01 00 01 41 20 00 00 42 C8 00 00 BF 80 00 00 40 00 00 00 00 00 00 07 00 00 00 08", 1540));
    ZervTargetListVx list;
    EXPECT_EQ(Zerv_getTargetListVx(line.handle, &list, ZervOutput1, SensorAddress, 1000), 0);
    EXPECT_EQ(list.count, 1);
    const ZervTargetVx& target = list.targets[0];
    EXPECT_EQ(std::tie(target.signal, target.range, target.velocity, target.angle), std::tuple(10, 100, -1, 2));
    EXPECT_EQ(target.words[1], 8u);

    line.sensor.answerNext(zeros("DA 01 00 40", 2564));
    ZervTargetListVAdvx advanced;
    EXPECT_EQ(Zerv_getTargetListAdvVx(line.handle, &advanced, ZervOutput1, SensorAddress, 1000), 0);
    EXPECT_EQ(advanced.count, 64);
    // The count 0x41 is 65, one more than the record holds, and must be refused before anything is
    // copied for it.
    line.sensor.answerNext(zeros("DA 01 00 41", 2564));
    EXPECT_EQ(Zerv_getTargetListAdvVx(line.handle, &advanced, ZervOutput1, SensorAddress, 1000), ZervRefused);
    line.sensor.answerNext(bytes("DA 01 00 00"));
    EXPECT_EQ(Zerv_getTargetListVx(line.handle, &list, ZervOutput1, SensorAddress, 1000), ZervWrongFrame);
}

TEST(TargetLists, ThatAreSwitchedOffAreToldInAnyFrame)
{
    RegisteredLine line(3422);
    // The same three bytes come once in a short and once in a long frame; 0xFF stands where the
    // count would be.
    for (const Bytes& answer : {line.sensor.frame(bytes("DA 01 FF")), line.sensor.longFrame(bytes("DA 01 FF"))}) {
        line.sensor.answerNextWithLine(answer);
        ZervTargetList list = {};
        EXPECT_EQ(Zerv_getTargetList(line.handle, &list, ZervOutput1, SensorAddress, 1000), 0);
        EXPECT_EQ(list.off, 1u);
    }
}

TEST(TargetLists, KeepTheirRecordWhenTheAnswerIsWrong)
{
    const auto decode = [](const Bytes& frame, ZervTargetList& list, uint8_t bits = 16) {
        return decodeTargetFrame(frame.data(), static_cast<uint16_t>(frame.size()), 2744, bits, &list);
    };
    // The output 9 and the count 7 occur in none of the frames that fail below, so finding them
    // afterwards proves that those left the record alone.
    ZervTargetList list = {0, 9, 7, 0, {{1, 2, 3, 4}}};
    // The frame is long enough for 0x24 = 36 targets, so it is the limit of 35 that refuses it and
    // not the length.
    EXPECT_EQ(decode(longFrame("DA 02 24", 500), list), ZervRefused);
    EXPECT_EQ(decode(longFrame("DA 02 02", 20), list), ZervWrongLength) << "two targets need 22 bytes";
    EXPECT_EQ(decode(bytes("A2 01 64 DA 02 00 00 17"), list), ZervWrongFrame);
    EXPECT_EQ(decode(longFrame("DA 02 FF"), list), 0);
    EXPECT_EQ(std::tuple(list.off, list.full, list.count, list.output), std::tuple(1, 0, 7, 9)) << "the list is off";
    // 35 targets are the most: 6 bytes in front, 35 times 7 and 2 behind make 253. The full mark
    // is set at this count.
    EXPECT_EQ(decode(longFrame("DA 02 23", 253), list), 0);
    EXPECT_EQ(std::tuple(list.off, list.full, list.count, list.output), std::tuple(0, 1, 35, 2));
    EXPECT_EQ(decode(longFrame("DA 02 01 50 FF 38 03 E8 00 64"), list), 0);
    EXPECT_FLOAT_EQ(list.targets[0].range, 1) << "this product sends millimetres";
    // The same bytes, read for 8 bits instead of 16, no longer give a range of 1.
    EXPECT_EQ(decode(longFrame("DA 02 01 50 FF 38 03 E8 00 64"), list, 8), 0);
    EXPECT_EQ(list.targets[0].range, 0);
}

TEST(RawData, IsAskedForAsProductAndFirmwareNeedIt)
{
    // Only 2742 is asked for its firmware first: the version that begins with 2 leads to E0, the
    // one that begins with 1 to DC. An empty version means that no such answer is prepared.
    const struct
    {
        uint16_t product;
        const char* version;
        std::vector<const char*> requests;
    } cases[] = {{2742, "D6 00 02 00 00 00 05", {"D6 01 01", "E0"}},
                 {2742, "D6 00 01 00 03 00 0C", {"D6 01 01", "DC"}},
                 {2744, "", {"DC"}},
                 {4176, "", {"E0"}},
                 {4374, "", {"E0"}},
                 {3417, "", {"E0 00 02"}}};
    // The record takes 262152 bytes, so it is kept off the stack.
    const auto data = std::make_unique<ZervRawData>();
    for (const auto& [product, version, requests] : cases) {
        SCOPED_TRACE(product);
        RegisteredLine line(product);
        if (*version) line.sensor.answerNext(bytes(version));
        EXPECT_EQ(Zerv_getRawData(line.handle, data.get(), SensorAddress, 5000), 0);
        Requests expected;
        for (const char* request : requests)
            expected.push_back(bytes(request));
        EXPECT_EQ(line.sensor.requests(), expected);
    }
}

TEST(RawData, OfThe3417FillsFourDimensions)
{
    RegisteredLine line(3417);
    Bytes payload = zeros("E0 00 00 00 40 00 80 00 02 00 02", 131083);
    // Numbers each element in the low byte of its real part. Element n starts at 11 + 4n, so i / 4
    // is n + 2. The prime 251 keeps the pattern from repeating in step with dimensions that are
    // powers of two.
    for (size_t i = 11; i < payload.size(); i += 4)
        payload[i + 1] = static_cast<uint8_t>(i / 4 % 251);
    line.sensor.answerNext(payload);
    const auto data = std::make_unique<ZervRawData>();
    ASSERT_EQ(Zerv_getRawData(line.handle, data.get(), SensorAddress, 5000), 0);
    EXPECT_EQ(data->of3417.counts[1], 128);
    // The second and third dimension change places on the way.
    const size_t element = 5 * 256 + 1 * 128 + 0 * 64 + 7; // j2 = 5, j3 = 1, j4 = 0, j1 = 7
    // The element is 1280 + 128 + 7 = 1415, and (1415 + 2) % 251 gives 162. On the line j2 has the
    // widest stride, while in the record j3 stands before it.
    EXPECT_EQ(data->of3417.values[0][1][5][7].real, static_cast<float>((element + 2) % 251));

    // Byte 8 is the low byte of the third count, so this asks for 3 where the record has room for
    // 2.
    payload[8] = 3;
    line.sensor.answerNext(payload);
    EXPECT_EQ(Zerv_getRawData(line.handle, data.get(), SensorAddress, 5000), ZervTooMany);
}

TEST(RawData, OfThe4175IsFloatsAndAsLongAsItsHeaderSays)
{
    RegisteredLine line(4175);
    // 16 samples of 2 channels take 8 bytes each, two floats, which with 8 bytes in front makes
    // 264. The first pair is 1 and 2.
    line.sensor.answerNextWithLine(
        line.sensor.longFrame(zeros("E0 04 01 04 00 00 00 00 3F 80 00 00 40 00 00 00", 264)));
    const auto data = std::make_unique<ZervRawData>();
    ASSERT_EQ(Zerv_getRawData(line.handle, data.get(), SensorAddress, 1000), 0);
    EXPECT_EQ(line.sensor.requests(), Requests{bytes("E0 00 01")});
    EXPECT_EQ(std::tuple(data->general.samples, data->general.channelCount), std::tuple(16, 2));
    EXPECT_EQ(std::tuple(data->general.channels[0][0].real, data->general.channels[0][0].imaginary), std::tuple(1, 2));

    // Four channels of 2048 samples: the most that fits the record.
    line.sensor.answerNext(zeros("E0 08 80 04", 65544));
    EXPECT_EQ(Zerv_getRawData(line.handle, data.get(), SensorAddress, 5000), 0);
    EXPECT_EQ(std::tuple(data->general.samples, data->general.channelCount), std::tuple(2048, 4));
}

TEST(Decoders, CheckCountsAgainstTheLength)
{
    const auto data = std::make_unique<ZervRawData>();
    const auto raw = [&](const Bytes& frame) {
        return decodeRawFrame(frame.data(), static_cast<uint16_t>(frame.size()), data.get());
    };
    // Three bytes hold two values of 12 bits: AB CD EF is 0xABC = 2748 and 0xDEF = 3567. The 16
    // samples take 48 bytes, and 8 around them make 56.
    EXPECT_EQ(raw(longFrame("DC 01 01 AB CD EF", 56)), 0);
    EXPECT_EQ(std::tuple(data->general.channels[0][0].real, data->general.channels[0][0].imaginary),
              std::tuple(2748, 3567));
    EXPECT_EQ(raw(longFrame("DC 01 01 AB CD EF", 57)), ZervWrongLength);
    EXPECT_EQ(raw(longFrame("DC 01 81", 56)), ZervTooMany);
    // The length is right for five channels, 8 + 5 * 48 = 248, so the channel count alone is the
    // reason to refuse.
    EXPECT_EQ(raw(longFrame("DC 05 01 AB CD EF", 248)), ZervTooManyChannels);

    const auto signals = [&](const Bytes& frame, uint16_t product) {
        return decodeRawFrameE0(frame.data(), static_cast<uint16_t>(frame.size()), data.get(), product);
    };
    // The values are unsigned here: 0x8000 is 32768 and not a negative number.
    EXPECT_EQ(signals(longFrame("E0 04 01 02 00 00 00 00 80 00 00 01", 141), 4176), 0);
    EXPECT_EQ(std::tuple(data->general.channels[0][0].real, data->general.channels[0][0].imaginary),
              std::tuple(32768, 1));
    EXPECT_EQ(signals(longFrame("E0 04 01 03", 205), 4176), ZervRefused);
    EXPECT_EQ(signals(longFrame("E0 03 01 02", 109), 4176), ZervRefused);
    // The cast to 16 bits makes 16 of the 131088 bytes, and the decoder has to accept that as the
    // right length, but not 200.
    EXPECT_EQ(signals(longFrame("E0 00 00 00 40 00 80 00 02 00 02", 131088), 3417), 0);
    EXPECT_EQ(signals(longFrame("E0 00 00 00 40 00 80 00 02 00 02", 200), 3417), ZervWrongLength);

    ZervDetection spectrum;
    const auto fft = [&](const Bytes& frame) {
        return decodeFftFrame(frame.data(), static_cast<uint16_t>(frame.size()), &spectrum);
    };
    // With the high bit set in the second byte the frame is one byte longer, 72 instead of 71.
    // Without it the trailing value is told as 256, which no single byte can hold.
    EXPECT_EQ(fft(longFrame("DD 81 12 34 FF FF", 72)), 0);
    EXPECT_EQ(std::tuple(spectrum.count, spectrum.first[0], spectrum.secondUnused, spectrum.trailing),
              std::tuple(16, 0x1234, 0, 0));
    EXPECT_EQ(fft(longFrame("DD 01", 71)), 0);
    EXPECT_EQ(spectrum.trailing, 256u);
    EXPECT_EQ(fft(longFrame("DD 01", 72)), ZervWrongLength);

    RegisteredLine line(3417);
    line.sensor.answerNextWithLine(longFrame("DD 01", 71)); // with a wrong check sum
    // The decoder took this frame above, but the line does not: the check sum is tested while
    // reading and not in the decoder.
    EXPECT_EQ(Zerv_getFftData(line.handle, &spectrum, SensorAddress, 50), ZervTimeout);
    EXPECT_EQ(Zerv_getFftData(line.handle, &spectrum, SensorAddress, 1000), 0);
    EXPECT_EQ(spectrum.count, 16u);

    ZervObjectList3417 objects = {};
    // 965 bytes are 5 in front and 32 records of 30. The count 0x21 further down is 33, one too
    // many.
    line.sensor.answerNext(zeros("E2 00 01 12 34 00 00 00 01 02 03 04 00 05 06 00 00 00 07", 965));
    EXPECT_EQ(Zerv_getObjectList3417(line.handle, &objects, SensorAddress, 1000), 0);
    const ZervObject3417& object = objects.objects[0];
    EXPECT_EQ(std::tuple(objects.count, objects.word, object.field1, object.field2, object.field3, object.field4),
              std::tuple(1, 0x1234, 1, 2, 3, 4));
    EXPECT_EQ(std::tuple(object.field5, object.field6, object.fields7to11[0]), std::tuple(5, 6, 7));
    line.sensor.answerNext(zeros("E2 00 21", 965));
    EXPECT_EQ(Zerv_getObjectList3417(line.handle, &objects, SensorAddress, 1000), ZervRefused);
}

TEST(Decoders, PutAUnitColumnBeforeAMatrix)
{
    const Bytes frame = longFrame("D1 00 02 00 03 3F 80 00 00 40 00 00 00", 58);
    ZervComplex entries[8] = {};
    uint16_t rows = 0, columns = 0;
    const auto decode = [&](uint32_t capacity, int layout) {
        return decodeAngleCalibationMatrixFrame(frame.data(), static_cast<uint32_t>(frame.size()), entries, capacity,
                                                &rows, &columns, Zerv_MimoCalibMatrix_t(layout));
    };
    // Two rows of three columns need 6 entries, and the capacity counts entries, not bytes.
    EXPECT_EQ(decode(5, 0), ZervTooMany);
    EXPECT_EQ(decode(6, 0), 0);
    EXPECT_EQ(std::tuple(rows, columns, entries[0].real, entries[0].imaginary), std::tuple(2, 3, 1, 2));
    EXPECT_EQ(decode(7, 1), ZervTooMany);
    EXPECT_EQ(decode(8, 1), 0);
    // Layout 1 makes each row one entry longer, so 8 are needed. The first sent entry moves to
    // index 1, and index 4 is the added 1 that starts the second row.
    EXPECT_EQ(std::tuple(rows, columns, entries[1].imaginary, entries[4].real), std::tuple(2, 4, 2, 1));
    EXPECT_EQ(decode(8, 2), ZervOutOfRange);
}
