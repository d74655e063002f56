/*
 * Reads the margins from the sensor's EEPROM into sliders or a single box, depending on the model,
 * and writes back those that were changed. Each margin has a Setting that joins the parameter to a
 * function reading its control. The controls' signals mark it through setChanged(), which keeps
 * the Set button enabled while something is unwritten. Failed reads are gathered in allRead, so
 * the constructor warns once for all.
 */
#include "dialogs/sensitivitydialog.h"

#include "common/message.h"
#include "sensor/sensormodel.h"
#include "sensor/sensorparameters.h"
#include "ui_sensitivitydialog.h"

#include <QRegularExpression>
#include <algorithm>

// The margin is the default minus the slider: in the first zone 25 at 0, 5 at the right end (20)
// and 45 at the left end (-20). The label shows a tenth of it, 2.5 at 0.
const sensitivitydialog::Zone sensitivitydialog::shortRange[] = {{-20, 20, 25}, {-20, 20, 36}, {-20, 20, 35}};
const sensitivitydialog::Zone sensitivitydialog::longRange[] = {{-30, 40, 60}, {-51, 19, 29}, {-56, 14, 24}};

sensitivitydialog::sensitivitydialog(SensorLink& link, int productCode, QWidget* parent)
    : QDialog(parent), ui(std::make_unique<Ui::sensitivitydialog>()), link(link),
      hasZones(SensorModel::of(productCode).sensitivity != SensorModel::OneMargin)
{
    ui->setupUi(this);
    layout()->setSizeConstraint(QLayout::SetFixedSize);
    for (QWidget* widget : findChildren<QWidget*>(QRegularExpression("^(label|horizontalSlider)")))
        widget->setVisible(hasZones);
    // Has to follow the loop, whose pattern also matches this label and would give it the opposite
    // state.
    ui->labelSensitivity34x3->setVisible(!hasZones);
    ui->dSB_sensitivity->setVisible(!hasZones);

    if (hasZones) {
        const Zone* zones =
            SensorModel::of(productCode).sensitivity == SensorModel::LongRangeMargins ? longRange : shortRange;
        addZone("NearRangeMargin", parameters::ThresholdMovingTargetsNearRangeMargin, zones[0],
                ui->horizontalSliderNear, ui->labelNearValue);
        addZone("MainRangeMargin", parameters::ThresholdMovingTargetsMainRangeMargin, zones[1],
                ui->horizontalSliderMain, ui->labelMainValue);
        addZone("LongRangeMargin", parameters::ThresholdMovingTargetsLongRangeMargin, zones[2],
                ui->horizontalSliderLong, ui->labelLongValue);
    } else {
        addSingleMargin();
    }
    if (!allRead) messageBox(this, QMessageBox::Warning, "Can not read sensitivity setting.");
}

sensitivitydialog::~sensitivitydialog() = default;

void sensitivitydialog::addZone(const char* name, const SensorParameter& parameter, const Zone& zone, QSlider* slider,
                                QLabel* text)
{
    const auto show = [text](double margin) { text->setText(QString::number(margin / 10, 'f', 1)); };
    slider->setRange(zone.lowest, zone.highest);
    if (double margin; read(parameter, margin)) {
        // A margin of 30 with a default of 25 puts the slider at -5. The signal is connected only
        // further down, so loading does not count as a change.
        slider->setValue(zone.defaultMargin - static_cast<int>(margin));
        show(margin); // it may lie beyond the slider's end
    }
    const int defaultMargin = zone.defaultMargin;
    // The slot below keeps a reference to this element. A std::list leaves its elements in place
    // when more are added; a vector could move them.
    Setting& setting = settings.emplace_back(Setting{name, parameter, [=] { return defaultMargin - slider->value(); }});
    connect(slider, &QSlider::valueChanged, this, [=, &setting](int value) {
        show(defaultMargin - value);
        setChanged(setting, true);
    });
}

void sensitivitydialog::addSingleMargin()
{
    const SensorParameter& parameter = parameters::MIMO_PARAMETER_F32_DD_MARGIN_DB;
    if (double margin; read(parameter, margin)) ui->dSB_sensitivity->setValue(margin);
    Setting& setting =
        settings.emplace_back(Setting{"Sensitivity", parameter, [this] { return ui->dSB_sensitivity->value(); }});
    connect(ui->dSB_sensitivity, QOverload<double>::of(&QDoubleSpinBox::valueChanged), this,
            [this, &setting] { setChanged(setting, true); });
}

bool sensitivitydialog::read(const SensorParameter& parameter, double& count)
{
    const bool isRead = parameter.get(link, ZervEeprom, count, 2000) == ZervSuccess;
    // One failed read keeps this false, whatever the later ones give.
    allRead = allRead && isRead;
    return isRead;
}

bool sensitivitydialog::write(const Setting& setting, double count)
{
    if (setting.parameter.set(link, ZervEeprom, count, 2000) == ZervSuccess) return true;
    messageBox(this, QMessageBox::Critical, QString("Error: Could not save %1 Value").arg(setting.name));
    return false;
}

void sensitivitydialog::setChanged(Setting& setting, bool changed)
{
    setting.changed = changed;
    ui->pushButtonSet->setEnabled(
        std::any_of(settings.begin(), settings.end(), [](const Setting& each) { return each.changed; }));
}

void sensitivitydialog::on_pushButtonSet_clicked()
{
    // A setting that could not be written stays marked, so Set remains enabled for another try,
    // and the others are still attempted.
    for (Setting& setting : settings)
        if (setting.changed && write(setting, setting.chosen())) setChanged(setting, false);
}

void sensitivitydialog::on_pushButtonDefault_clicked()
{
    if (hasZones) {
        for (QSlider* slider : findChildren<QSlider*>()) {
            slider->setValue(0);
            // setValue() emits nothing when the slider is already at 0. The label may show another
            // margin then, and the default would not be marked for writing. Nothing goes to the
            // sensor until Set is clicked.
            emit slider->valueChanged(0); // also where it stood there
        }
        return;
    }
    // Unlike the sliders, the single margin is written at once, then read back to show what the
    // sensor holds.
    Setting& margin = settings.front();
    double count = 4;
    if (!write(margin, count)) return;
    read(margin.parameter, count);
    ui->dSB_sensitivity->setValue(count);
    // Comes last because setValue() may just have marked the margin as changed.
    setChanged(margin, false);
}
