#include "shell/recordingsession.h"

#include "acquisition/targetsource.h"
#include "cameras/mycamera.h"
#include "common/choosefile.h"
#include "common/message.h"
#include "common/version.h"
#include "hwparam/hardwareparameterdialog.h"
#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"
#include "shell/uartconnection.h"

#include <QAction>
#include <QFileDialog>
#include <QScopedValueRollback>

namespace {

// Empty when the user does not want the recording.
QString chooseName(QWidget* parent, const qRecordData& recording)
{
    const LastFolder folder{"recording_data_dir", RecordingSettings};
    QFileDialog dialog(parent, QObject::tr("Choose file name for stream data..."), readSettingsPath(folder));
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setFileMode(QFileDialog::AnyFile);
    dialog.setOption(QFileDialog::DontConfirmOverwrite); // it knows of one file alone
    dialog.setDefaultSuffix("bin");
    dialog.setLabelText(QFileDialog::Reject, QObject::tr("Discard"));
    QString name = recording.suggestedName();
    do {
        dialog.selectFile(name);
        while (!dialog.exec())
            if (confirm(parent, "Do you want to throw the recording away?")) return {};
        name = dialog.selectedFiles().first();
        if (!name.endsWith(".bin", Qt::CaseInsensitive)) name += ".bin";
    } while (!mayReplace(parent, recording.filesOf(name)));
    writeSettingsPath(folder, name);
    return name;
}

// What the sensor tells of itself over its UART link.
void identify(HardwareParameterDialog& sensor, recHeader_t& header)
{
    const SensorLink::Series series(sensor.sensorLink());
    header.serialNumber = static_cast<uint64_t>(sensor.getSerialNumber());
    auto &firmware = header.firmwareVersion, &rfe = header.rfeHardwareVersion, &dsp = header.dspHardwareVersion;
    sensor.getFirmwareVersion(firmware[0], firmware[1], firmware[2]);
    sensor.getRfeHardwareVersion(rfe[0], rfe[1], rfe[2]);
    sensor.getDspHardwareVersion(dsp[0], dsp[1], dsp[2]);
}

} // namespace

RecordingSession::RecordingSession(QWidget* window, QAction& action, TargetSource& source, const UartConnection& uart,
                                   HardwareParameterDialog& sensor, myCamera& camera, const SensorModel& model)
    : window(window), action(action), source(source), uart(uart), sensor(sensor), camera(camera), model(model)
{
    connect(&source, &TargetSource::signalDisconnecting, this, &RecordingSession::end);
}

RecordingSession::~RecordingSession() { end(); }

void RecordingSession::start()
{
    const bool spi = source.interfaceMode() == SpiInterface;
    recHeader_t header;
    header.appVersion = {KavaloRelease / 1000, 3, KavaloRelease % 1000};
    header.productCode = model.productCode;
    header.frameLength = spi ? sizeof(SpiFrame) : sizeof(ETHTargetList);
    header.reserved[0] = spi && model.ethernet ? SpiFormat : EthernetFormat;
    if (uart.isOpen()) identify(sensor, header);

    auto newRecorder = std::make_unique<qRecordData>(header);
    if (!newRecorder->isOpen()) {
        action.setChecked(false);
        messageBox(window, QMessageBox::Warning, "Can´t record to " + newRecorder->errorString());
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
    const QScopedValueRollback<bool> untilSaved(ending, true);
    source.setRecorder(nullptr);
    const auto ended = std::move(recorder); // the sensor may get lost while the user chooses
    action.setChecked(false);
    action.setText("Start Recording");

    const QString loss = ended->loss();
    if (!loss.isEmpty()) messageBox(window, QMessageBox::Warning, "The recording is not whole.\n" + loss);
    const QString name = chooseName(window, *ended);
    if (name.isEmpty()) return;
    const QString problem = ended->keepRecording(name);
    if (!problem.isEmpty()) messageBox(window, QMessageBox::Warning, problem);
}
