#include "download.h"

#include "errors.h"
#include "output.h"

namespace {

constexpr int Attempts = 3;

int eraseSector(Bootloader& bootloader, const SectorEntry& sector)
{
    int error = NoError;
    for (int attempt = 1; attempt <= Attempts; ++attempt) {
        say("Erasing sector " + hex(sector.start) + "(This may take a few seconds... )"); // Kavalo reads this
        if (attempt > 1) {
            bootloader.drain();
            bootloader.sendEndOfTransmission(); // a run that was cut off may have left a sector open
        }
        error = bootloader.eraseSector(sector.start, sector.size);
        if (!error) return NoError;
    }
    say("Erasing sector " + hex(sector.start) + " failed");
    return error;
}

int startSector(Bootloader& bootloader, const SectorEntry& sector)
{
    int error = bootloader.startProgramming(sector.start, sector.size);
    for (int attempt = 2; error && attempt <= Attempts; ++attempt) {
        bootloader.drain();
        say("INFO: Retry sending header for page at address " + hex(sector.start));
        bootloader.sendEndOfTransmission();
        error = bootloader.startProgramming(sector.start, sector.size);
    }
    if (error) say("Send header failed");
    return error;
}

int endSector(Bootloader& bootloader)
{
    int error = NoError;
    for (int attempt = 1; attempt <= Attempts; ++attempt) {
        error = bootloader.sendEndOfTransmission();
        if (!error) return NoError;
    }
    say(std::string("ERROR: Send EOT failed with error: ") + errorText(error));
    return error;
}

int programPage(Bootloader& bootloader, const SectorEntry& sector, uint32_t offset)
{
    const uint32_t address = sector.start + offset;
    const uint8_t* page = sector.image.data() + offset;
    say("INFO: Programming page at address " + hex(address)); // Kavalo reads this
    int error = bootloader.sendDataBlock(page);
    for (int attempt = 2; error && attempt <= Attempts; ++attempt) {
        bootloader.drain();
        say("INFO: Retry programming page at address " + hex(address));
        bootloader.sendEndOfTransmission();
        bootloader.drain();
        error = bootloader.startProgramming(address, sector.size);
        if (error) continue;
        bootloader.drain();
        error = bootloader.sendDataBlock(page);
    }
    return error;
}

// Stops at the first page that fails and tells its offset.
int programPages(Bootloader& bootloader, const SectorEntry& sector, uint32_t& offset)
{
    for (offset = 0; offset < sector.size; offset += Bootloader::PageSize) {
        if (const int error = programPage(bootloader, sector, offset)) return error;
    }
    return NoError;
}

int programSector(Bootloader& bootloader, const SectorEntry& sector)
{
    uint32_t offset = 0;
    if (const int error = startSector(bootloader, sector)) return error;
    if (programPages(bootloader, sector, offset)) {
        bootloader.sendEndOfTransmission();
        say("ERROR: Programming data block to address " + hex(sector.start + offset));
        say("Retry programming complete sector ");
        bootloader.drain();
        if (const int error = eraseSector(bootloader, sector)) return error;
        if (const int error = startSector(bootloader, sector)) return error;
        if (const int error = programPages(bootloader, sector, offset)) {
            say("ERROR: Programming data block to address " + hex(sector.start + offset) +
                " failed with error: " + errorText(error));
            return error;
        }
    }
    return endSector(bootloader);
}

template <typename Step> int forEachUsedSector(const SectorLayout& layout, Step step)
{
    for (const Bank& bank : layout) {
        for (const SectorEntry& sector : bank.sectors) {
            if (!sector.used) continue;
            if (const int error = step(sector)) return error;
        }
    }
    return NoError;
}

} // namespace

int downloadFirmware(Bootloader& bootloader, const SectorLayout& layout)
{
    say("Program contains " + std::to_string(countUsedBytes(layout)) + " nr of Bytes"); // Kavalo reads this
    const auto erase = [&](const SectorEntry& sector) { return eraseSector(bootloader, sector); };
    const auto program = [&](const SectorEntry& sector) { return programSector(bootloader, sector); };
    if (const int error = forEachUsedSector(layout, erase)) return error;
    return forEachUsedSector(layout, program);
}

int sendChecksums(Bootloader& bootloader, const SectorLayout& layout)
{
    for (const Bank& bank : layout) {
        if (bank.firstUsed == bank.lastUsed) continue;
        say("INFO: Sending checksum of " + hex(bank.firstUsed) + " to " + hex(bank.lastUsed));
        const int error = bootloader.sendChecksumRange(bankChecksum(bank), bank.firstUsed, bank.lastUsed);
        if (error) return error;
    }
    say("INFO: Committing checksums");
    return bootloader.commitChecksums();
}
