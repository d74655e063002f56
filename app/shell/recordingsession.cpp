#include "shell/recordingsession.h"

#include "acquisition/targetsource.h"
#include "cameras/mycamera.h"
#include "common/choosefile.h"
#include "hwparam/hardwareparameterdialog.h"
#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"

#include <QAction>
#include <QMessageBox>

namespace {

// What the sensor tells of itself over its UART link.
void identify(HardwareParameterDialog& sensor, recHeader_t& header)
{
    header.serialNumber = static_cast<uint64_t>(sensor.getSerialNumber());
    auto &firmware = header.firmwareVersion, &rfe = header.rfeHardwareVersion, &dsp = header.dspHardwareVersion;
    sensor.getFirmwareVersion(firmware[0], firmware[1], firmware[2]);
    sensor.getRfeHardwareVersion(rfe[0], rfe[1], rfe[2]);
    sensor.getDspHardwareVersion(dsp[0], dsp[1], dsp[2]);
}

} // namespace

RecordingSession::RecordingSession(QWidget* window, QAction& action, TargetSource& source,
                                   HardwareParameterDialog& sensor, myCamera& camera, const SensorModel& model)
    : window(window), action(action), source(source), sensor(sensor), camera(camera), model(model)
{
    connect(&source, &TargetSource::signalDisconnecting, this, &RecordingSession::end);
}

RecordingSession::~RecordingSession() { end(); }

void RecordingSession::start()
{
    const bool spi = source.interfaceMode() == SpiInterface;
    recHeader_t header;
    header.productCode = model.productCode;
    header.frameLength = spi ? sizeof(SpiFrame) : sizeof(ETHTargetList);
    header.reserved[0] = spi && model.ethernet ? SpiFormat : EthernetFormat;
    if (sensor.getHandle()) identify(sensor, header);

    auto newRecorder = std::make_unique<qRecordData>(header);
    if (!newRecorder->isOpen()) {
        action.setChecked(false);
        QMessageBox::warning(window, "Kavalo", "Can´t record to " + newRecorder->errorString());
        return;
    }
    recorder = std::move(newRecorder);
    connect(recorder.get(), &qRecordData::signalEncode, &camera, &myCamera::slotEncode, Qt::DirectConnection);
    connect(recorder.get(), &qRecordData::signalStopEncoder, &camera, &myCamera::slotStopEncoder);
    source.setRecorder(recorder.get());
    action.setText("Stop Recording");
}

void RecordingSession::end()
{
    if (!recorder) return;
    source.setRecorder(nullptr);
    const auto ended = std::move(recorder); // the sensor may get lost while the user chooses
    action.setChecked(false);
    action.setText("Start Recording");

    const QString name = chooseFileToSave(window, QObject::tr("Choose file name for stream data..."),
                                          ended->suggestedName(), "bin", "recording_data_dir", QObject::tr("Discard"));
    if (name.isEmpty()) return;
    const QString problem = ended->keepRecording(name);
    if (!problem.isEmpty()) QMessageBox::warning(window, "Kavalo", problem);
}
