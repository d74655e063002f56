/*
 * Assembles target lists from a header and the target datagrams that follow it, and hands the
 * latest good one to the user. The size of a datagram decides between readHeader and readTargets;
 * the bits in missing tell which pieces are still to come. When the last one is in, the byte sum
 * is compared and publish swaps the list in. A damaged list leaves the former one in place and
 * only sets a flag.
 */
#include "targetlist.h"

#include <algorithm>
#include <boost/endian/conversion.hpp>
#include <cstring>
#include <numeric>

using boost::endian::load_little_u16;
using boost::endian::load_little_u32;

namespace {

uint32_t byteSum(const ETHTargetList& list)
{
    const auto* bytes = reinterpret_cast<const unsigned char*>(list.targets);
    return std::accumulate(bytes, bytes + list.nrOfTargets * sizeof(ETHTarget), uint32_t{0});
}

} // namespace

ETHHandleTargetList::ETHHandleTargetList(std::shared_ptr<SensorPort> listener, uint32_t address)
    : subscription(std::move(listener), address, [this](const Datagram& datagram) { targetListDecoder(datagram); })
{}

ETHResult ETHHandleTargetList::getTargetList(ETHTargetList& list)
{
    std::unique_lock lock(mutex);
    // Holding a share keeps the list alive, and a published list is no longer written to, so it
    // can be copied after unlocking.
    const std::shared_ptr<const ETHTargetList> latest = latestList;
    const bool repeated = latest->frameId == lastFrameId;
    const ETHResult result = damaged ? ETH_DAMAGED_LIST : ETH_OK;
    lastFrameId = latest->frameId;
    lock.unlock();

    list = *latest;
    list.status = list.frameId == 0                     ? ETH_LIST_WITHOUT_NUMBER
                  : repeated                            ? ETH_LIST_REPEATED
                  : list.nrOfTargets >= ETH_MAX_TARGETS ? ETH_LIST_NEW_AND_FULL
                                                        : ETH_LIST_NEW;
    return result;
}

void ETHHandleTargetList::targetListDecoder(const Datagram& datagram)
{
    if (datagram.length == HeaderBytes) readHeader(datagram.payload);
    if (datagram.length == TargetsBytes) readTargets(datagram.payload);
}

void ETHHandleTargetList::readHeader(const unsigned char* datagram)
{
    const uint16_t frameId = load_little_u16(datagram);
    const uint16_t nrOfTargets = load_little_u16(datagram + 10);
    const uint16_t bytesPerTarget = load_little_u16(datagram + 16);
    const uint16_t nrOfDataPackets = load_little_u16(datagram + 18);

    // Only the frame number tells a late header from a new one; a sensor need not count.
    const auto is = [datagram](const Header& other) { return std::equal(other.begin(), other.end(), datagram); };
    // A second copy of the header must not discard the targets collected so far.
    const bool repeated = missing.any() && is(header);
    const bool late = frameId != 0 && frameId != load_little_u16(header.data()) && is(previousHeader);
    if (repeated || late) return;
    missing.reset(); // first, in case that there is no memory for a list
    collectedList = std::make_shared<ETHTargetList>();
    collectedList->frameId = frameId;
    collectedList->nrOfTargets = nrOfTargets;
    previousHeader = header;
    std::copy_n(datagram, HeaderBytes, header.begin());
    // Rounds up: 100 targets take (100 + 41) / 42 = 3 datagrams.
    datagrams = (nrOfTargets + TargetsPerDatagram - 1) / TargetsPerDatagram;
    if (nrOfTargets == 0) {
        // Nothing more will come for an empty list, so it is complete now.
        publish(true);
    } else if (nrOfTargets > ETH_MAX_TARGETS || bytesPerTarget != sizeof(ETHTarget) || nrOfDataPackets != datagrams) {
        // With missing left empty, the targets that follow are ignored.
        publish(false);
    } else {
        for (size_t i = 0; i < datagrams; ++i)
            missing.set(i);
    }
}

void ETHHandleTargetList::readTargets(const unsigned char* datagram)
{
    const uint16_t frameId = load_little_u16(datagram);
    const uint16_t packetIndex = load_little_u16(datagram + 2);
    if (missing.none() || frameId != collectedList->frameId) return;
    if (packetIndex >= datagrams) {
        missing.reset();
        return;
    }
    if (!missing[packetIndex]) return;

    const size_t first = packetIndex * TargetsPerDatagram;
    // Of 100 targets, datagram 2 begins at 84 and holds 16.
    const size_t count = std::min(TargetsPerDatagram, collectedList->nrOfTargets - first);
    std::memcpy(collectedList->targets + first, datagram + 4, count * sizeof(ETHTarget));
    missing.reset(packetIndex);
    if (missing.none()) publish(byteSum(*collectedList) == load_little_u32(header.data() + 12));
}

void ETHHandleTargetList::publish(bool good)
{
    const std::lock_guard lock(mutex);
    // collectedList now holds the former list, which a user may still be copying; readHeader makes
    // a new one before anything is written.
    if (good) latestList.swap(collectedList);
    damaged = !good;
}
