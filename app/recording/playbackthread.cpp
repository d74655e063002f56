/*
 * Drives a qPlaybackData by a timer and sends out the frames it yields. Loading reports the file,
 * its length and its cycle time and then shows the first frame; after that timer ticks, steps and
 * jumps end in show, which sends the targets and then the position. Tracks are reset ahead of the
 * targets when playback comes to the first frame or passes a pause. In between, the sensor's own
 * frame numbers are checked and gaps are logged.
 */
#include "recording/playbackthread.h"

#include "common/choosefile.h"
#include "sensor/sensormodel.h"

#include <QDebug>
#include <QFile>

namespace {

// Empty when its frames can be shown.
QString obstacle(const qPlaybackData& recording)
{
    const recHeader_t& header = recording.getRecordingHeader();
    if (recording.getNumberOfFrames() == 0) return "The recording has no frames.";
    if (frameKind(header) != FrameKind::Unknown) return {};
    return QString("Playback File not supported. Unkown product code: %1 and/or reserved[0] Flag: %2")
        .arg(header.productCode)
        .arg(header.reserved[0]);
}

void logHeader(const recHeader_t& header)
{
    qDebug() << "Product Code" << header.productCode;
    qDebug() << "SerialNumber" << header.serialNumber;
    const std::pair<const char*, const Version&> versions[] = {
        {"FW", header.firmwareVersion}, {"RFE", header.rfeHardwareVersion}, {"DSP", header.dspHardwareVersion}};
    for (const auto& [name, version] : versions) {
        qDebug() << name << "Version Major" << version[0];
        qDebug() << name << "Version Fixed" << version[1];
        qDebug() << name << "Version Minor" << version[2];
    }
}

} // namespace

playbackThread::playbackThread()
{
    timer.setInterval(100);
    // The default coarse timer may be 5 % off, which would show in the playback speed.
    timer.setTimerType(Qt::PreciseTimer);
    connect(&timer, &QTimer::timeout, this, &playbackThread::slotNextFrame);
}

void playbackThread::slotLoadFile(QString fileName)
{
    const LastFolder folder{"playback data dir", RecordingSettings};
    if (QFile::exists(fileName))
        writeSettingsPath(folder, fileName);
    else
        fileName = chooseFileToOpen(nullptr, tr("Choose playback file"), tr("Logfiles (*.bin)"), folder);
    // The dialog was cancelled: the recording loaded before stays.
    if (fileName.isEmpty()) return;

    const bool valid = recording.slotLoadFile(fileName);
    emit signalFileLoaded(fileName, valid);
    // The header and frames in the recording are still those of the file before, so nothing more
    // may be told about them.
    if (!valid) return;
    logHeader(recording.getRecordingHeader());
    const int frames = recording.getNumberOfFrames();
    // Goes out before the first frame, as the window needs the cycle time and the slider's range
    // to show a position.
    emit signalSetFileInfo(frames, recording.getCycleTime(), recording.getDelay(frames));
    slotChangeCycleTime(recording.getCycleTime());
    const QString why = obstacle(recording);
    if (why.isEmpty()) return slotRewind();
    // Takes away what the recording before has left in the plots, as no frame of this one will
    // replace it.
    emit signalResetAllTracks();
    emit signalPlotTargetData({});
    emit signalCurrentFrame(0, 0);
    emit signalNothingToShow(why);
}

// A period this close to 200 ms is that of a sensor which sends every 200 ms.
void playbackThread::slotChangeCycleTime(int ms)
{
    // 181 to 219 become 200, while 180 and 220 stay as they are.
    if (ms > 180 && ms < 220) {
        qDebug("set cycle time to 200");
        ms = 200;
    }
    timer.setInterval(ms);
    emit signalSetCycleTime(ms);
}

void playbackThread::slotNextFrame()
{
    const auto frame = recording.getNextFrame();
    // Numbers start anew with the first frame; otherwise going from the last frame back to it
    // would be logged as an error.
    if (frame && recording.getCurrentFrameNumber() == 1) expectedNumber.reset();
    if (frame && recording.followsPause()) emit signalResetAllTracks();
    show(frame);
}

void playbackThread::slotRewind()
{
    // Goes by way of frame 0, so that slotNextFrame does the resets that belong to frame 1.
    recording.rewind();
    slotNextFrame();
}

void playbackThread::show(const std::optional<SensorFrame>& frame)
{
    // Nothing to read, as at the end without auto rewind: display and position stay as they are.
    if (!frame) return;
    const recHeader_t& header = recording.getRecordingHeader();
    const FrameKind kind = frameKind(header);
    if (kind == FrameKind::Unknown) {
        qDebug().noquote() << obstacle(recording);
    } else {
        if (kind == FrameKind::Spi || SensorModel::of(header.productCode).recorded) checkFrameNumber(*frame);
        emit signalPlotTargetData(frame->targets);
    }
    const int number = recording.getCurrentFrameNumber();
    emit signalCurrentFrame(number, recording.getDelay(number));
}

void playbackThread::checkFrameNumber(const SensorFrame& frame)
{
    // The mask makes the expected number wrap as the counter does: 255 is followed by 0 for Spi,
    // 65535 by 0 otherwise.
    const uint16_t counted = frameKind(recording.getRecordingHeader()) == FrameKind::Spi ? 0xFF : 0xFFFF;
    if (frame.number && expectedNumber && *frame.number != *expectedNumber)
        qDebug() << "Frame Number Error" << *expectedNumber << "-" << *frame.number;
    if (frame.number) expectedNumber = frame.number;
    // Going on from the number received reports a gap once: 10 in place of 8 is logged, then 11 is
    // expected. A frame without a number still counts as one.
    if (expectedNumber) expectedNumber = (*expectedNumber + 1) & counted;
}
