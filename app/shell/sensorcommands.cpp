#include "shell/sensorcommands.h"

#include "common/guiwait.h"
#include "common/hub.h"
#include "common/message.h"
#include "dialogs/networksettings.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensormodel.h"
#include "ui_mainwindow.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {

constexpr uint32_t Timeout = 2000;
constexpr uint32_t LongTimeout = 5000;

using FlagGetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t*, uint8_t, uint32_t);

// Checks the button that the sensor's flag stands for.
bool showFlag(SensorLink& link, const char* name, FlagGetter get, QRadioButton* on, QRadioButton* off)
{
    uint8_t flag;
    if (link.call(name, get, Timeout, ZervRam, &flag) != ZervSuccess) return false;
    (flag ? on : off)->setChecked(true);
    return true;
}

// The ramp's fields show GHz and MHz, of which the sensor counts the millionths.
uint32_t rampValue(const QDoubleSpinBox* field) { return static_cast<uint32_t>(std::lround(field->value() * 1e6)); }

bool showRampValue(SensorLink& link, const char* name, int (*get)(ZervHandle*, uint32_t*, uint8_t, uint32_t),
                   QDoubleSpinBox* field)
{
    uint32_t value;
    if (link.call(name, get, LongTimeout, &value) != ZervSuccess) return false;
    field->setValue(value / 1e6);
    return true;
}

} // namespace

SensorCommands::SensorCommands(Hub* window, Ui::MainWindow& form, HardwareParameterDialog& sensor,
                               const SensorModel& model)
    : window(window), form(form), sensor(sensor), link(sensor.sensorLink()), model(model)
{
    connect(&sensor, &HardwareParameterDialog::signal_connected, this, [this] {
        shown.clear();
        outdated.clear();
        untold.clear();
    });
    connect(&sensor, &HardwareParameterDialog::signalSettingWritten, this, [this](const Setting& written) {
        if (this->model.tracking && Setting::every().isIn(written)) showWhatTheTrackerWants(); // it may be another
        for (const auto& [setting, show] : shown)
            if (setting.isIn(written)) setOutdated(show, Tries);
    });
    connect(&sensor, &HardwareParameterDialog::signalShowOutdated, this, [this] {
        for (const auto& [show, tries] : std::vector(outdated)) {
            // The sensor may never tell it, and would seem to be silent.
            if (link.isAwaited() && std::count(untold.begin(), untold.end(), show)) continue;
            const bool isTold = (this->*show)();
            setOutdated(show, isTold ? 0 : link.isSilent() ? tries : tries - 1);
        }
    });
}

void SensorCommands::showSettings()
{
    const auto showFirst = [this](auto setter, Show show, QFrame* frame, const char* failure) {
        shown.emplace_back(setter, show);
        if (showNow(show)) return;
        frame->setEnabled(false);
        messageBox(window, QMessageBox::Information, failure);
    };
    shown.emplace_back(Zerv_setSerialNumber, &SensorCommands::showSerialNumber);
    if (model.spi && model.ethernet)
        showFirst(Zerv_setTargetListInterface, &SensorCommands::showTargetListInterface, form.fTargetListInterface,
                  "Can not read target list interface setting.");
    if (model.spi && !model.tracking) {
        showFirst(Zerv_setTargetClusteringEnable, &SensorCommands::showTargetClustering, form.fClustering,
                  "Can not read target clustering setting.");
        showFirst(Zerv_setProcessingRcsCalibrationEnable, &SensorCommands::showRcs, form.fRcs,
                  "Can not read rcs setting.");
    }
    shown.emplace_back(Zerv_setFrequencyChannel, &SensorCommands::showFrequencyChannel);
    updateFrequencyChannelActions();
    if (model.tracking) showWhatTheTrackerGets();
}

void SensorCommands::showWhatTheTrackerGets()
{
    form.fClustering->setEnabled(false);
    form.fRcs->setEnabled(false);
    showWhatTheTrackerWants();
    shown.emplace_back(Zerv_setTargetClusteringEnable, &SensorCommands::showTargetClustering);
    shown.emplace_back(Zerv_setProcessingRcsCalibrationEnable, &SensorCommands::showRcs);
    // The user can only look at them: no message tells that they are missing, and a silent sensor is not asked.
    for (const Show show : {&SensorCommands::showTargetClustering, &SensorCommands::showRcs}) {
        untold.push_back(show);
        setOutdated(show, Tries);
        if (!link.isAwaited()) showNow(show);
    }
}

void SensorCommands::showWhatTheTrackerWants()
{
    form.rbClusteringOff->setChecked(true);
    form.actionTarget_Clustering->setChecked(false);
    form.rbRCS->setChecked(true);
}

bool SensorCommands::showNow(Show show)
{
    const bool isTold = (this->*show)();
    if (!isTold) untold.push_back(show);
    setOutdated(show, isTold ? 0 : Tries);
    return isTold;
}

void SensorCommands::setOutdated(Show show, int tries)
{
    const auto isThis = [=](const auto& mark) { return mark.first == show; };
    outdated.erase(std::remove_if(outdated.begin(), outdated.end(), isThis), outdated.end());
    if (tries > 0) outdated.emplace_back(show, tries);
}

bool SensorCommands::showSerialNumber()
{
    const int64_t number = sensor.getSerialNumber();
    form.labelSerialNoValueMaster->setText(number < 0 ? "n.a." : QString::number(number));
    return number >= 0;
}

// ---- Target list interface ----

bool SensorCommands::showTargetListInterface()
{
    ZervTargetListInterface output;
    if (link.call(SERIAL(Zerv_getTargetListInterface), Timeout, ZervRam, &output) != ZervSuccess) return false;
    if (output == ZervTargetListOnSpi) form.rbTargetListInterface_SPI->setChecked(true);
    if (output == ZervTargetListOnEthernet) form.rbTargetListInterface_ETH->setChecked(true);
    form.fTargetListInterface->setEnabled(true);
    return true;
}

void SensorCommands::setTargetListInterface(ZervTargetListInterface output)
{
    form.fTargetListInterface->setEnabled(false);
    const char* failure = nullptr;
    const int started = link.whileStopped(1000, [&](int stopped) {
        if (stopped != ZervSuccess)
            failure = "Could not stop Acquisition.";
        else if (link.call(SERIAL(Zerv_setTargetListInterface), 1000, ZervEeprom, output) != ZervSuccess)
            failure = "Could not set TargetListInterface.";
    });
    setOutdated(&SensorCommands::showTargetListInterface, 0);
    if (started != ZervSuccess && !failure) failure = "Could not start Acquisition.";
    if (failure) {
        messageBox(window, QMessageBox::NoIcon, failure);
        showNow(&SensorCommands::showTargetListInterface);
    } else {
        pause(1000);
        messageBox(window, QMessageBox::Information, "Interface successfully changed. Please reconnect your system.");
        form.actionNetwork_Settings->setEnabled(output == ZervTargetListOnEthernet);
    }
    form.fTargetListInterface->setEnabled(true);
}

// ---- Clustering ----

bool SensorCommands::showTargetClustering()
{
    const bool isTold =
        showFlag(link, SERIAL(Zerv_getTargetClusteringEnable), form.rbClusteringOn, form.rbClusteringOff);
    form.actionTarget_Clustering->setChecked(form.rbClusteringOn->isChecked());
    if (isTold) form.fClustering->setEnabled(!model.tracking);
    return isTold;
}

void SensorCommands::setTargetClustering(bool enable, const QString& failure)
{
    const int result = link.call(SERIAL(Zerv_setTargetClusteringEnable), Timeout, ZervEeprom, uint8_t(enable));
    setOutdated(&SensorCommands::showTargetClustering, 0);
    if (result == ZervSuccess) {
        (enable ? form.rbClusteringOn : form.rbClusteringOff)->setChecked(true);
        form.actionTarget_Clustering->setChecked(enable);
        form.fClustering->setEnabled(!model.tracking);
    } else {
        messageBox(window, QMessageBox::Warning, failure);
        showNow(&SensorCommands::showTargetClustering);
    }
}

// ---- Signal of the targets ----

bool SensorCommands::showRcs()
{
    const bool isTold =
        showFlag(link, SERIAL(Zerv_getProcessingRcsCalibrationEnable), form.rbRCS, form.rbScaledAmplitude);
    if (isTold) form.fRcs->setEnabled(!model.tracking);
    return isTold;
}

void SensorCommands::setRcs(bool enable)
{
    const int result = link.call(SERIAL(Zerv_setProcessingRcsCalibrationEnable), Timeout, ZervEeprom, uint8_t(enable));
    setOutdated(&SensorCommands::showRcs, 0);
    if (result != ZervSuccess) {
        messageBox(window, QMessageBox::Warning, "RCS Enable/Disable failed!");
        showNow(&SensorCommands::showRcs);
    }
}

// ---- Frequency channel ----

void SensorCommands::setFrequencyChannel(int Channel)
{
    const int result = link.call(SERIAL(Zerv_setFrequencyChannel), Timeout, static_cast<ZervFrequencyChannel>(Channel));
    setOutdated(&SensorCommands::showFrequencyChannel, 0);
    if (result != ZervSuccess) messageBox(window, QMessageBox::Critical, "Frequency Channel could not be set!");
    updateFrequencyChannelActions();
}

bool SensorCommands::showFrequencyChannel()
{
    ZervFrequencyChannel channel;
    const bool read = link.call(SERIAL(Zerv_getFrequencyChannel), Timeout, &channel) == ZervSuccess;
    form.actionFrequency_Channel_1->setChecked(read && channel == 1);
    form.actionFrequency_Channel_2->setChecked(read && channel == 2);
    return read;
}

void SensorCommands::updateFrequencyChannelActions()
{
    if (!showNow(&SensorCommands::showFrequencyChannel))
        messageBox(window, QMessageBox::Critical, "Can not read active frequency channel.");
}

// ---- Network ----

bool SensorCommands::changeNetworkSettings()
{
    struct
    {
        ZervIPConfig sensor;
        ZervIPDestination destination;
    } shown, present;
    const auto read = [this](auto& records) {
        return link.call(SERIAL(Zerv_getIPConfig), LongTimeout, ZervEeprom, &records.sensor) == ZervSuccess &&
               link.call(SERIAL(Zerv_getIPDestination), LongTimeout, ZervEeprom, &records.destination) == ZervSuccess;
    };
    const auto leave = [this](const char* reason) {
        messageBox(window, QMessageBox::Information, reason);
        return false;
    };
    if (!read(shown)) return leave("Actual Network settings cannot read.\nPlease reconnect your system!");
    networkSettings dialog(shown.sensor, shown.destination, window);
    if (!dialog.exec()) return false;

    // A sensor that was plugged in meanwhile does not get the address of the last one.
    if (!read(present) || std::memcmp(&shown, &present, sizeof shown) != 0)
        return leave("Nothing was written: the sensor no longer tells what was shown. Is it another one?\n"
                     "Please open the settings again.");

    bool changed = false;
    const int started = link.whileStopped(LongTimeout, [&](int stopped) {
        changed = stopped == ZervSuccess &&
                  link.call(SERIAL(Zerv_setIPConfig), LongTimeout, ZervEeprom, dialog.sensor) == ZervSuccess &&
                  link.call(SERIAL(Zerv_setIPDestination), LongTimeout, ZervEeprom, dialog.destination) == ZervSuccess;
    });
    const bool failed = !changed || started != ZervSuccess;
    if (failed) window->slotWriteStatusbar("ERROR: Change Network settings failed!");
    messageBox(window, QMessageBox::Information,
               failed ? "Changing Network settings failed.\nPlease reconnect your system!"
                      : "Network settings successfully changed.\nPlease reconnect your system!");
    return true;
}

// ---- Ramp and output ----

void SensorCommands::setModulation()
{
    link.whileStopped(LongTimeout, [&](int) {
        if (link.call(SERIAL(Zerv_setFrequencyRampStart), LongTimeout, rampValue(form.dsbRampStart)) != ZervSuccess) {
            messageBox(window, QMessageBox::Warning, "Can't set ramp start frequency!");
            showRampValue(link, SERIAL(Zerv_getFrequencyRampStart), form.dsbRampStart);
        }
        if (link.call(SERIAL(Zerv_setFrequencySweep), LongTimeout, rampValue(form.dsbRampSweep)) != ZervSuccess) {
            messageBox(window, QMessageBox::Warning, "Can't set frequency sweep!");
            showRampValue(link, SERIAL(Zerv_getFrequencySweep), form.dsbRampSweep);
        }
    });
}

void SensorCommands::setApplicationMode(ZervApplicationMode mode)
{
    const bool rawData = mode == ZervApplicationRawData;
    link.whileStopped(LongTimeout, [&](int) {
        if (link.call(SERIAL(Zerv_setApplicationMode), LongTimeout, ZervEeprom, mode) != ZervSuccess) {
            messageBox(window, QMessageBox::Warning,
                       rawData ? "Can't set adc raw data output mode!" : "Can't set target list output mode!");
            if (link.call(SERIAL(Zerv_getApplicationMode), LongTimeout, ZervRam, &mode) == ZervSuccess)
                (mode == ZervApplicationRawData ? form.rbAdcOutput : form.rbTargetList)->setChecked(true);
        } else {
            form.fModulationParameter->setEnabled(rawData);
            if (rawData && !showRampValue(link, SERIAL(Zerv_getFrequencyRampStart), form.dsbRampStart))
                messageBox(window, QMessageBox::Warning, "Can't read start frequency!");
            if (rawData && !showRampValue(link, SERIAL(Zerv_getFrequencySweep), form.dsbRampSweep))
                messageBox(window, QMessageBox::Warning, "Can't read frequency sweep!");
        }
    });
}

void SensorCommands::setPllFrequency(uint32_t kHz)
{
    if (link.call(SERIAL(Zerv_StopAcquisition), Timeout) != ZervSuccess) {
        messageBox(window, QMessageBox::Critical, "Could not stop Acquisition!");
        return;
    }
    pause(1000);
    if (link.call(SERIAL(Zerv_setPLLADF4158initialize), Timeout, kHz) != ZervSuccess) {
        messageBox(window, QMessageBox::Critical, "Could not set PLL frequency!");
        return;
    }
    pause(1000);
    messageBox(window, QMessageBox::Information, "PLL frequency successfully set!");
}
