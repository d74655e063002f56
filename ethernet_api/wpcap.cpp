// Raw data need a capture library, which people install themselves. It is looked for when first needed: whoever has
// none gets target lists all the same.
#include <cstdio>
#include <pcap/pcap.h>
#include <string>
#include <windows.h>

namespace {

// Only from the system's folder, where nobody but an administrator can put one.
HMODULE findLibrary()
{
    wchar_t folder[MAX_PATH];
    if (!GetSystemDirectoryW(folder, MAX_PATH)) return nullptr;
    for (const wchar_t* name : {L"\\Npcap\\wpcap.dll", L"\\wpcap.dll"}) {
        const std::wstring path = std::wstring(folder) + name;
        if (const HMODULE found = LoadLibraryExW(path.c_str(), nullptr, LOAD_WITH_ALTERED_SEARCH_PATH)) return found;
    }
    return nullptr;
}

HMODULE library()
{
    static const HMODULE found = findLibrary();
    return found;
}

// The library's own function of this name and type.
template <typename Function> Function* real(Function&, const char* name)
{
    return reinterpret_cast<Function*>(reinterpret_cast<void*>(GetProcAddress(library(), name)));
}

} // namespace

int pcap_findalldevs(pcap_if_t** devices, char* error)
{
    if (library()) return real(pcap_findalldevs, "pcap_findalldevs")(devices, error);
    std::snprintf(error, PCAP_ERRBUF_SIZE, "no capture library is installed");
    return PCAP_ERROR;
}

// What follows is called only with what the library gave.

void pcap_freealldevs(pcap_if_t* devices) { real(pcap_freealldevs, "pcap_freealldevs")(devices); }

pcap_t* pcap_open_live(const char* device, int length, int promiscuous, int timeout, char* error)
{
    return real(pcap_open_live, "pcap_open_live")(device, length, promiscuous, timeout, error);
}

int pcap_datalink(pcap_t* capture) { return real(pcap_datalink, "pcap_datalink")(capture); }

int pcap_dispatch(pcap_t* capture, int count, pcap_handler handler, u_char* user)
{
    return real(pcap_dispatch, "pcap_dispatch")(capture, count, handler, user);
}

void pcap_breakloop(pcap_t* capture) { real(pcap_breakloop, "pcap_breakloop")(capture); }

void pcap_close(pcap_t* capture) { real(pcap_close, "pcap_close")(capture); }
