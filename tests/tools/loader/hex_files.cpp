/*
 * Feeds Intel HEX text and hand-made records to the loader's file reader and sector layout. The
 * reader's tests go through a temporary file and check the addresses, the data and the line number
 * in its complaint. The layout's tests skip the file: they hand records to loadHexFile and look at
 * the sector images and used ranges it leaves in the layout. Addresses at the very border of a
 * sector, bank or flash carry most of the checks.
 */
#include "errors.h"
#include "hex_lines.h"
#include "hexfile.h"
#include "sectors.h"

#include <fstream>
#include <gmock/gmock.h>
#include <unistd.h>

using testing::HasSubstr;

namespace {

// As text this is ":0400100001020304e2", 19 characters and a line feed; the cases below cut and
// alter it by position.
const std::string Data = hexRecord(0, 0x10, {1, 2, 3, 4});

// Writes the content, has it validated and removes the file again. The process number in the name
// keeps test programs that run side by side from sharing a file.
int read(const std::string& content, std::vector<HexRecord>& records)
{
    const std::string path = testing::TempDir() + "hexfile" + std::to_string(getpid()) + ".hex";
    // The unnamed stream is closed at the end of this statement, so the text is on disk before it
    // is validated. Binary mode keeps "\r\n" and "\n" as given.
    std::ofstream(path, std::ios::binary) << content;
    const int result = validateHexFile(path, records);
    std::remove(path.c_str());
    return result;
}

} // namespace

TEST(HexFile, GivesItsDataWhereTheLastUpperAddressPutsThem)
{
    std::vector<HexRecord> records;
    const std::string start = hexRecord(5, 0, {0x80, 0, 0, 0}), flatSegment = hexRecord(2, 0, {0, 0});
    // The zero flat segment must not disturb the upper address, so Data lands at 0x80010000 +
    // 0x10. The start address and the empty record add nothing to the result. The handwritten line
    // mixes both cases of digits and ends in "\r\n", and the end record has no line feed.
    ASSERT_EQ(read(hexSegment(0x80010000) + flatSegment + Data + start + hexSegment(0xAF000000) +
                       ":020020000A0bC9\r\n" + hexRecord(0, 0, {}) + ":00000001FF",
                   records),
              NoError);
    ASSERT_EQ(records.size(), 2u);
    EXPECT_EQ(records[0].address, 0x80010010u);
    EXPECT_EQ(records[0].data, (std::vector<uint8_t>{1, 2, 3, 4}));
    EXPECT_EQ(records[1].address, 0xAF000020u);
    EXPECT_EQ(records[1].data, (std::vector<uint8_t>{10, 11}));
}

TEST(HexFile, RefusesWhatIsNotWhole)
{
    // 34 bytes give 1 + 8 + 68 + 2 = 79 characters in a line.
    const std::vector<uint8_t> longData(34);
    const struct
    {
        const char* what;
        std::string content;
        const char* message; // on standard output
    } cases[] = {
        {"an empty file", "", "no data"},
        {"no data", HexEnd, "no data"},
        {"cut off", Data, "end is missing"},
        {"cut off within a line", Data + Data.substr(0, 14), "(sizeError) 2"},
        {"data behind the end", Data + HexEnd + Data, "end is missing"},
        {"an empty line", Data + "\n" + HexEnd, ""},
        {"a short line", Data + ":00\n" + HexEnd, ""},
        {"a wrong count", Data + Data + ":0300100001020304E6\n" + HexEnd, "(sizeError) 3"},
        {"a wrong check sum", Data + Data + ":0400100001020304E1\n" + HexEnd, "(checksumError) 3"},
        {"no colon", "0" + Data.substr(1) + HexEnd, "(characterError) 1"},
        {"a letter that is no digit", Data + ":04001000010203O4E2\n" + HexEnd, "(characterError) 2"},
        {"a segment base", hexRecord(2, 0, {0x10, 0}) + Data + HexEnd, "(segmentError) 1"},
        {"a long upper address", hexRecord(4, 0, {0x80, 0, 0}) + Data + HexEnd, "(sizeError) 1"},
        {"a line of 79 characters and its end", hexRecord(0, 0, longData) + HexEnd, ""},
    };
    for (const auto& file : cases) {
        std::vector<HexRecord> records;
        testing::internal::CaptureStdout();
        EXPECT_EQ(read(file.content, records), InvalidHexFile) << file.what;
        // An empty message is found in any output, so those rows check the error code alone.
        EXPECT_THAT(testing::internal::GetCapturedStdout(), HasSubstr(file.message)) << file.what;
    }
}

TEST(Sectors, DataAcrossABorderAndGapsWithinABankAreProgrammed)
{
    SectorLayout layout = sectorLayout(26, 0);
    // The border of two sectors, and the last sector of the first bank.
    ASSERT_EQ(loadHexFile({{0x80003FFF, {7, 8}}, {0x800E0000, {9}}}, layout), NoError);
    EXPECT_EQ(layout[0].sectors[0].image.back(), 7);
    EXPECT_EQ(layout[0].sectors[1].image.front(), 8);
    // The gap counts too: from the first used sector to the end of the last one it is 0x80000000
    // to 0x800FFFFF, 1 MiB, though the records hold three bytes.
    EXPECT_EQ(countUsedBytes(layout), 1024u * 1024);
    EXPECT_EQ(layout[0].firstUsed, 0x80000000u);
    EXPECT_EQ(layout[0].lastUsed, 0x800FFFFFu);
    EXPECT_EQ(layout[1].firstUsed, layout[1].lastUsed) << "nothing to check in an empty bank";
}

TEST(Sectors, FlashEndsWhereTheControllersEnds)
{
    const struct
    {
        int derivative, flashSizeKiB;
        uint32_t last, behind;
    } cases[] = {
        {26, 0, 0x8027FFFF, 0x80280000},    {26, 0, 0xAF017FFF, 0xAF018000},    {29, 4096, 0x803FFFFF, 0x80400000},
        {29, 4096, 0xAF0BFFFF, 0xAF0C0000}, {29, 8192, 0x807FFFFF, 0x80800000}, {26, 0, 0x80000000, 0xA0000000},
    };
    for (const auto& flash : cases) {
        // Each row gets a fresh layout, which then takes the last address and has to refuse the
        // one behind it.
        SectorLayout layout = sectorLayout(flash.derivative, flash.flashSizeKiB);
        EXPECT_EQ(loadHexFile({{flash.last, {1}}}, layout), NoError) << std::hex << flash.last;
        EXPECT_EQ(loadHexFile({{flash.behind, {1}}}, layout), InvalidHexFile) << std::hex << flash.behind;
    }
    // A size that does not belong to the derivative gives an empty layout instead of a guess; the
    // whole run with 2048 KiB ends with 272.
    EXPECT_TRUE(sectorLayout(29, 2048).empty());
}
