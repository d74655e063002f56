#include "shell/sensorcommands.h"

#include "common/guiwait.h"
#include "hwparam/parameterrow.h"
#include "sensor/sensorlink.h"
#include "sensor/sensormodel.h"
#include "ui_mainwindow.h"

#include <QMessageBox>

namespace {

constexpr uint32_t Timeout = 2000;

using FlagGetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t*, uint8_t, uint32_t);

// Checks the button that the sensor's flag stands for.
bool showFlag(SensorLink& link, const char* name, FlagGetter get, QRadioButton* on, QRadioButton* off)
{
    uint8_t flag;
    if (link.call(name, get, Timeout, ZervRam, &flag) != ZervSuccess) return false;
    (flag ? on : off)->setChecked(true);
    return true;
}

} // namespace

SensorCommands::SensorCommands(QWidget* window, Ui::MainWindow& form, SensorLink& link, const SensorModel& model)
    : window(window), form(form), link(link), model(model)
{}

void SensorCommands::showSettings()
{
    const auto show = [this](bool read, QFrame* frame, const char* failure) {
        frame->setEnabled(read);
        if (!read) QMessageBox::information(window, "Kavalo", failure);
    };
    if (model.spi && model.ethernet)
        show(showTargetListInterface(), form.fTargetListInterface, "Can not read target list interface setting.");
    if (model.tracking) { // the tracker wants single targets with their RCS
        form.fClustering->setEnabled(false);
        form.fRcs->setEnabled(false);
        form.rbClusteringOff->setChecked(true);
        form.rbRCS->setChecked(true);
    } else if (model.spi) {
        show(showTargetClustering(), form.fClustering, "Can not read target clustering setting.");
        show(showRcs(), form.fRcs, "Can not read rcs setting.");
    }
    updateFrequencyChannelActions();
}

// ---- Target list interface ----

bool SensorCommands::showTargetListInterface()
{
    ZervTargetListInterface output;
    if (link.call(SERIAL(Zerv_getTargetListInterface), Timeout, ZervRam, &output) != ZervSuccess) return false;
    if (output == ZervTargetListOnSpi) form.rbTargetListInterface_SPI->setChecked(true);
    if (output == ZervTargetListOnEthernet) form.rbTargetListInterface_ETH->setChecked(true);
    return true;
}

void SensorCommands::setTargetListInterface(ZervTargetListInterface output)
{
    const char* failure = nullptr;
    form.fTargetListInterface->setEnabled(false);
    if (link.call(SERIAL(Zerv_StopAcquisition), 1000) != ZervSuccess) {
        failure = "Could not stop Acquisition.";
    } else {
        if (link.call(SERIAL(Zerv_setTargetListInterface), 1000, ZervEeprom, output) != ZervSuccess)
            failure = "Could not set TargetListInterface.";
        if (link.call(SERIAL(Zerv_StartAcquisition), 1000) != ZervSuccess && !failure)
            failure = "Could not start Acquisition.";
    }
    if (failure) {
        showMessage(failure);
        showTargetListInterface();
    } else {
        pause(1000);
        QMessageBox::information(window, "Kavalo", "Interface successfully changed. Please reconnect your system.");
    }
    form.fTargetListInterface->setEnabled(true);
}

// ---- Clustering ----

bool SensorCommands::showTargetClustering()
{
    const bool read = showFlag(link, SERIAL(Zerv_getTargetClusteringEnable), form.rbClusteringOn, form.rbClusteringOff);
    form.actionTarget_Clustering->setChecked(form.rbClusteringOn->isChecked());
    return read;
}

void SensorCommands::setTargetClustering(bool enable, const QString& failure)
{
    if (link.call(SERIAL(Zerv_setTargetClusteringEnable), Timeout, ZervEeprom, uint8_t(enable)) == ZervSuccess) {
        (enable ? form.rbClusteringOn : form.rbClusteringOff)->setChecked(true);
        form.actionTarget_Clustering->setChecked(enable);
    } else {
        QMessageBox::warning(window, "Kavalo", failure);
        showTargetClustering();
    }
}

// ---- Signal of the targets ----

bool SensorCommands::showRcs()
{
    return showFlag(link, SERIAL(Zerv_getProcessingRcsCalibrationEnable), form.rbRCS, form.rbScaledAmplitude);
}

void SensorCommands::setRcs(bool enable)
{
    if (link.call(SERIAL(Zerv_setProcessingRcsCalibrationEnable), Timeout, ZervEeprom, uint8_t(enable)) !=
        ZervSuccess) {
        QMessageBox::warning(window, "Kavalo", "RCS Enable/Disable failed!");
        showRcs();
    }
}

// ---- Frequency channel ----

void SensorCommands::setFrequencyChannel(int Channel)
{
    if (link.call(SERIAL(Zerv_setFrequencyChannel), Timeout, static_cast<ZervFrequencyChannel>(Channel)) != ZervSuccess)
        QMessageBox::critical(window, "Kavalo", "Frequency Channel could not be set!");
    updateFrequencyChannelActions();
}

void SensorCommands::updateFrequencyChannelActions()
{
    ZervFrequencyChannel channel;
    const bool read = link.call(SERIAL(Zerv_getFrequencyChannel), Timeout, &channel) == ZervSuccess;
    form.actionFrequency_Channel_1->setChecked(read && channel == 1);
    form.actionFrequency_Channel_2->setChecked(read && channel == 2);
    if (!read) QMessageBox::critical(window, "Kavalo", "Can not read active frequency channel.");
}
