#include "hexfile.h"

#include "errors.h"
#include "output.h"

#include <algorithm>
#include <boost/algorithm/hex.hpp>
#include <cctype>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <numeric>

namespace {

constexpr std::size_t LongestLine = 79; // with its line end

enum RecordType : uint8_t
{
    Data = 0,
    End = 1,
    SegmentBase = 2,
    UpperAddress = 4
};

std::string readLine(std::istream& file)
{
    std::string line;
    for (char c; line.size() < LongestLine && file.get(c);) {
        line += c;
        if (c == '\n') break;
    }
    return line;
}

bool isControl(unsigned char c) { return std::iscntrl(c); }
bool isHexDigit(unsigned char c) { return std::isxdigit(c); }

void trimEnd(std::string& line)
{
    line.erase(std::find_if_not(line.rbegin(), line.rend(), isControl).base(), line.end());
}

int invalid(const std::string& fault, int lineNumber)
{
    say("Error in line (" + fault + ") " + std::to_string(lineNumber));
    return InvalidHexFile;
}

int invalid(const std::string& fault)
{
    say("Error in file: " + fault);
    return InvalidHexFile;
}

} // namespace

int validateHexFile(const std::string& path, std::vector<HexRecord>& records)
{
    std::ifstream file(std::filesystem::u8path(path));
    if (!file) return InvalidHexFile;

    records.clear();
    uint32_t upperAddress = 0;
    int lastType = -1;
    int number = 1;
    for (std::string line; !(line = readLine(file)).empty(); ++number) {
        trimEnd(line);
        if (line.size() < 11) return InvalidHexFile;
        if (line[0] != ':' || !std::all_of(line.begin() + 1, line.end(), isHexDigit)) {
            return invalid("characterError", number);
        }
        const std::size_t count = std::stoul(line.substr(1, 2), nullptr, 16);
        if (line.size() != 2 * count + 11) return invalid("sizeError", number);

        std::vector<uint8_t> bytes; // count, address (2), type, data, check byte
        boost::algorithm::unhex(line.begin() + 1, line.end(), std::back_inserter(bytes));
        if (std::accumulate(bytes.begin(), bytes.end(), 0u) % 256 != 0) return invalid("checksumError", number);

        const std::vector<uint8_t> data(bytes.begin() + 4, bytes.end() - 1);
        lastType = bytes[3];
        if (lastType == Data && count > 0) {
            records.push_back({upperAddress | uint32_t{bytes[1]} << 8 | bytes[2], data});
        } else if (lastType == UpperAddress) {
            if (count != 2) return invalid("sizeError", number);
            upperAddress = uint32_t{data[0]} << 24 | uint32_t{data[1]} << 16;
        } else if (lastType == SegmentBase &&
                   std::any_of(data.begin(), data.end(), [](uint8_t byte) { return byte; })) {
            return invalid("segmentError", number);
        }
    }
    if (file.bad()) return InvalidHexFile;
    if (records.empty()) return invalid("it holds no data");
    if (lastType != End) return invalid("its end is missing");
    return NoError;
}
