// Stands in for the library of the SPI analyzer's maker, with the functions that Kavalo calls. There is one analyzer;
// what it sees on the SPI line comes as datagrams over loopback.
#include "libbeagle.h"
#include "spitargetlist.h"

#include <atomic>
#include <cstring>
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

constexpr int TheAnalyzer = 1;
// Failures are negative, so they can't be mistaken for a number of bytes read or a sample rate.
constexpr int NoSuchAnalyzer = -1, Refused = -2, WrongOrder = -3;

// The socket while the analyzer is open and -1 otherwise; this alone decides whether it counts as
// open.
int line = -1;
int timeOut = 0;
bool spiEnabled = false;
// Only the pointer is kept, so the text has to live on, as a literal does. It is atomic because a
// test may change it while another thread calls the library.
std::atomic<const char*> failing{""};

bool fails(const char* function) { return std::strcmp(failing, function) == 0; }

int answer(int beagle, const char* function)
{
    if (beagle != TheAnalyzer || line < 0) return NoSuchAnalyzer;
    return fails(function) ? Refused : 0;
}

} // namespace

extern "C" {

// Told to fail, it reports a lower version instead of an error.
int bg_c_version() { return fails(__func__) ? 0x05090509 : 0x050A050A; }

int c_bg_open(int port)
{
    if (port != 0 || line >= 0 || fails(__func__)) return NoSuchAnalyzer;
    sockaddr_in here{};
    here.sin_family = AF_INET;
    here.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    here.sin_port = htons(fake::analyzerPort());
    line = socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
    // A list arrives as many datagrams in quick succession, and those that find the buffer full
    // are lost. The system may grant less than this 1 MiB.
    const int wholeLists = 1 << 20;
    setsockopt(line, SOL_SOCKET, SO_RCVBUF, &wholeLists, sizeof wholeLists);
    // Another program on the port makes bind fail, which looks like an analyzer that isn't there.
    // Resetting the socket lets a later call try again.
    if (bind(line, reinterpret_cast<const sockaddr*>(&here), sizeof here) == 0) return TheAnalyzer;
    close(line);
    line = -1;
    return NoSuchAnalyzer;
}

int c_bg_close(int beagle)
{
    // A refused close leaves the analyzer open.
    if (const int result = answer(beagle, __func__)) return result;
    close(line);
    line = -1;
    spiEnabled = false;
    return 1;
}

int c_bg_samplerate(int beagle, int kHz)
{
    const int result = answer(beagle, __func__);
    return result ? result : kHz;
}

int c_bg_timeout(int beagle, uint32_t ms)
{
    timeOut = static_cast<int>(ms);
    return answer(beagle, __func__);
}

int c_bg_latency(int beagle, uint32_t) { return answer(beagle, __func__); }
int c_bg_spi_configure(int beagle, int, int, int) { return answer(beagle, __func__); }
int c_bg_target_power(int beagle, int) { return answer(beagle, __func__); }

int c_bg_enable(int beagle, int protocol)
{
    const int result = answer(beagle, __func__);
    // A refusal or another protocol also ends reading that was enabled before.
    spiEnabled = result == 0 && protocol == 4;
    return result;
}

int c_bg_disable(int beagle)
{
    spiEnabled = false;
    return answer(beagle, __func__);
}

int c_bg_spi_read(int beagle, uint32_t* status, uint64_t* start, uint64_t* duration, uint32_t* dataOffset, int mosiSize,
                  uint8_t* mosi, int, uint8_t*)
{
    *status = 0;
    *start = *duration = *dataOffset = 0;
    if (const int result = answer(beagle, __func__)) return result;
    if (!spiEnabled) return WrongOrder;
    pollfd waiting{line, POLLIN, 0};
    // Waits as long as c_bg_timeout() last said. Silence isn't an error: it gives no bytes and a
    // status.
    if (poll(&waiting, 1, timeOut) <= 0) {
        *status = 0x100;
        return 0;
    }
    return static_cast<int>(recv(line, mosi, static_cast<size_t>(mosiSize), 0));
}

void fake_beagle_fail(const char* function) { failing = function; }
int fake_beagle_is_open() { return line >= 0; }
}
