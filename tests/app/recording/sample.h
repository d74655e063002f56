// A recording of a 3437 over Ethernet, byte by byte.
#pragma once

#include <QByteArray>
#include <QFile>
#include <cstdint>
#include <cstring>

template <class Value> void put(QByteArray& bytes, int offset, Value value)
{
    std::memcpy(bytes.data() + offset, &value, sizeof value);
}

constexpr int FrameLength = 12296;

inline QByteArray sampleHeader()
{
    const char* const text = "1aa155ca ed0ddcba 01000000 03000000 00000000" // magic, version of the format
                             "01000000 03000000 31000000 6d0d0000"          // Kavalo 1.049, model
                             "0100 0200 0700  0200 0100 0300  0300 0100 0500  0000 0000 0000" // firmware, RFE, DSP
                             "00000000 8877665544332211 08300000";                            // serial number, length
    return QByteArray::fromHex(text) + QByteArray(80, 0) + QByteArray::fromHex("1aa155ca ed0ddcba 00000000");
}

// A frame with one target at the given range, and the sensor's number for it.
inline QByteArray sampleFrame(float range, uint16_t number)
{
    QByteArray frame(FrameLength, 0);
    put(frame, 4, 2.5f); // signal
    put(frame, 8, range);
    put(frame, 12, -1.5f); // velocity
    put(frame, 16, 30.f);  // angle
    put(frame, 20, uint32_t(7));
    put(frame, 24, uint32_t(8));
    put(frame, 12292, uint16_t(1));
    put(frame, 12294, number);
    return frame;
}

inline QByteArray record(uint64_t time, const QByteArray& frame)
{
    QByteArray bytes(8, 0);
    put(bytes, 0, time);
    return bytes + frame;
}

// Frame n shows the target at n * 10 m and was written n * 100 ms after the start.
inline QByteArray sampleRecording(int frames)
{
    QByteArray bytes = sampleHeader();
    for (int n = 1; n <= frames; ++n)
        bytes += record(1700000000000 + n * 100, sampleFrame(n * 10.f, static_cast<uint16_t>(n)));
    return bytes;
}

inline QString writeFile(const QString& name, const QByteArray& content)
{
    QFile file(name);
    file.open(QIODevice::WriteOnly);
    file.write(content);
    return name;
}

inline QByteArray readFile(const QString& name)
{
    QFile file(name);
    file.open(QIODevice::ReadOnly);
    return file.readAll();
}
