/*
 * Ties the widgets of a form to the tracker's parameters through one Row per parameter. A finished
 * entry passes through entered to writeChanged, which sends the changed values, reads everything
 * back and names what was refused. Loading a file takes the same path, but the loading flag holds
 * the sending back until the whole file has been applied. Each row remembers the text last shown,
 * to tell an edit from mere rounding, and the value last settled, to tell whether there is
 * something to save.
 */
#include "tracker_ui/bht_parameter.h"

#include "common/choosefile.h"
#include "common/message.h"
#include "common/timenow.h"
#include "sensor/sensormodel.h"
#include "tracker_ui/trackerparameters.h"
#include "tracker_ui/widgetvalues.h"
#include "ui_bht_parameter.h"

#include <QDateTime>
#include <QMetaProperty>
#include <algorithm>

namespace {

// The number or the tick of a widget.
float value(const QWidget& widget) { return widget.metaObject()->userProperty().read(&widget).toFloat(); }
// The user property is the value of a spin box and the checked state of a check or group box, so
// one pair of functions serves them all. Writing it does not emit editingFinished or clicked, so
// showing a value is not taken for an entry.
void setValue(QWidget& widget, float value) { widget.metaObject()->userProperty().write(&widget, value); }

QString text(const QWidget& widget)
{
    const auto* box = qobject_cast<const QAbstractSpinBox*>(&widget);
    return box ? box->text() : QString::number(value(widget));
}

} // namespace

bht_parameter::bht_parameter(SharedTracker& tracker, const SensorModel& model)
    : tracker(tracker), model(model), ui(std::make_unique<Ui::bht_parameter>())
{
    ui->setupUi(this);
    ui->groupBox_RainFilter->hide(); // the tracker has none, but parameter files do

    // The lambdas below keep references to the rows. Without the reserve, growing the vector would
    // move the rows and leave those references dangling.
    rows.reserve(std::size(TrackerParameters));
    for (const TrackerParameter& parameter : TrackerParameters) {
        Row& row = rows.emplace_back(Row{parameter, findChild<QWidget*>(parameter.widget), {}});
        const auto done = [this, &row] { entered(row); };
        if (const auto* spinBox = qobject_cast<QAbstractSpinBox*>(row.widget))
            connect(spinBox, &QAbstractSpinBox::editingFinished, this, done);
        else if (const auto* groupBox = qobject_cast<QGroupBox*>(row.widget))
            connect(groupBox, &QGroupBox::clicked, this, done);
        else
            connect(qobject_cast<QCheckBox*>(row.widget), &QCheckBox::clicked, this, done);
    }

    // No date reads 0, so the release label stays empty if the tracker leaves this value alone.
    uint32_t version[3], released = 0;
    char compiled[11];
    uint16_t length;
    tracker.use([&](bht_tracker& tracker) {
        for (uint32_t part = 0; part < 3; ++part)
            tracker.get_parameter_ui32(BT_PARAMETER_UI32_VERSION_MAJOR + part, &version[part]);
        tracker.get_parameter_ui32(BT_PARAMETER_UI32_RELEASE_DATE, &released);
        return bht_tracker::get_compilation_date(compiled, &length);
    });
    ui->label_ProductCode->setText(model.name);
    // The second part is the width to which the third is padded with zeros: 2, 3 and 7 give
    // v2.007.
    ui->label_TrackerVersion->setText(
        QString("v%1.%2").arg(version[0]).arg(version[2], static_cast<int>(version[1]), 10, QChar('0')));
    ui->label_TrackerReleaseDate->setText(
        QDate::fromString(QString::number(released), "yyyyMMdd").toString("dd.MM.yyyy"));
    ui->label_TrackerCompileDate->setText(QString::fromLatin1(compiled, length));
    updateParameterWidgets();
}

bht_parameter::~bht_parameter()
{
    // The boxes are child widgets and are deleted by the base class, when the rows are already
    // gone. A late editingFinished would then reach a lambda whose row no longer exists.
    for (const Row& row : rows)
        row.widget->disconnect(this); // the box in which somebody types would still tell that this is over
}

void bht_parameter::updateParameterWidgets()
{
    std::vector<float> values(rows.size());
    tracker.use([&](bht_tracker& tracker) {
        for (size_t i = 0; i < rows.size(); ++i)
            tracker.get_parameter(rows[i].parameter.id, &values[i]);
    });
    for (size_t i = 0; i < rows.size(); ++i) {
        Row& row = rows[i];
        // Focus together with a text other than the one last shown means that somebody is typing.
        if (row.widget->hasFocus() && text(*row.widget) != row.shown) continue;
        setValue(*row.widget, values[i]);
        // Taken back from the widget, which may round: 0.123 in a box with two decimals is
        // remembered as 0.12. Leaving the box then changes nothing, and the tracker keeps 0.123.
        row.shown = text(*row.widget);
    }
}

void bht_parameter::entered(Row& row)
{
    // A box shows fewer digits than the tracker may have: what nobody has changed is not written.
    row.changed = text(*row.widget) != row.shown;
    // While a file is being applied the row is just marked, and writeChanged sends the values
    // together afterwards. The mark is set for unchanged rows too, as they also count as settled
    // then.
    row.loaded = loading;
    if (!loading) writeChanged();
}

void bht_parameter::writeChanged(QStringList refused)
{
    const bool loaded = std::exchange(loading, false);
    std::vector<bt_parameter_value_t> values;
    for (Row& row : rows) {
        if (!std::exchange(row.changed, false)) continue;
        values.push_back({row.parameter.id, value(*row.widget)});
        // Otherwise a box that still has the focus would pass for one being typed in, and a
        // refused value would stay in it.
        row.shown = text(*row.widget);
    }
    const bool any = !values.empty();
    tracker.use([&](bht_tracker& tracker) {
        if (tracker.set_parameters(values.data(), values.size()) == BHT_OK) return values.clear();
        // Some do not fit the others. What is refused now may be taken when another one has been.
        size_t before;
        // Tries the values singly, pass after pass, until a pass takes none. If A fits only after
        // B, the first pass takes B, the second takes A, and a third finds nothing left and ends
        // the loop.
        do {
            before = values.size();
            values.erase(std::remove_if(values.begin(), values.end(),
                                        [&](const auto& value) { return tracker.set_parameters(&value, 1) == BHT_OK; }),
                         values.end());
        } while (values.size() < before);
    });
    for (const Row& row : rows)
        if (std::any_of(values.begin(), values.end(), [&](const auto& value) { return value.id == row.parameter.id; }))
            refused << row.parameter.name;

    updateParameterWidgets();
    // Comes after the widgets have been refreshed, so what counts as settled is the tracker's
    // value and not a refused one from the file.
    for (Row& row : rows)
        if (std::exchange(row.loaded, false)) row.settled = value(*row.widget);
    if (any) emit signalParametersSet(loaded);
    if (!refused.isEmpty())
        messageBox(this, QMessageBox::Warning, "Can not set value for " + refused.join(", "), "Library Set Function");
}

bool bht_parameter::isSettled() const
{
    // Comparing floats exactly is fine here, because both sides were read from the same widget in
    // the same way.
    return std::all_of(rows.begin(), rows.end(), [](const Row& row) {
        return value(*row.widget) == row.settled || row.parameter.id == BT_PARAMETER_F32_INSTALLATION_HEIGHT ||
               row.parameter.id == BT_PARAMETER_F32_INSTALLATION_PITCH_ANGLE;
    });
}

void bht_parameter::settle()
{
    for (Row& row : rows)
        row.settled = value(*row.widget);
}

void bht_parameter::on_commandLinkButton_SetDefaultParameter_clicked()
{
    // The window cannot set the defaults alone: whoever receives the signal also has to restore
    // the height and angle of the site.
    if (model.trackerDefaults)
        emit signalSetDefaultParameter();
    else
        messageBox(this, QMessageBox::Warning, "Invalid Product Code", "Tracking Parameter");
}

// ---- Parameter files ----

bool bht_parameter::save()
{
    const QString id = QString(model.name) + "_Velluto";
    qRecordParams recorder(id);
    // The values are recorded before the dialog opens, so the file holds what was shown when
    // saving began.
    recorder.recordWidgets(*this, AllParameterWidgets & ~Labels);
    const QString name = chooseFileToSave(this, tr("Choose file name for parameter file..."),
                                          timeNow("yyyyMMdd_hhmmss_") + id + "_Parameter.ipf", "ipf",
                                          {"recording params dir", RecordingSettings});
    // An empty name means that no file was chosen; the values then remain unsettled.
    if (name.isEmpty()) return false;
    const QString problem = recorder.finish(name);
    if (problem.isEmpty())
        settle();
    else
        messageBox(this, QMessageBox::Warning, problem, "Tracker Parameter");
    return problem.isEmpty();
}

void bht_parameter::on_commandLinkButton_LoadParameterFile_clicked()
{
    const QString name = chooseFileToOpen(this, tr("Choose parameter file"), tr("Parameter (*.ipf)"),
                                          {"playback params dir", RecordingSettings});
    if (name.isEmpty()) return;
    qPlaybackParams player(*this);
    const QString problem = player.slotLoadFile(name);
    if (!problem.isEmpty()) {
        messageBox(this, QMessageBox::Warning, problem, "Tracker Parameter");
        return;
    }
    // Set only after the file could be read, so a bad file leaves widgets and tracker as they
    // were. writeChanged clears it again.
    loading = true;
    QStringList refused = player.applyParameters();
    // The player reports names of widgets; people are told the parameter's name instead, where a
    // row has one.
    for (QString& widget : refused)
        for (const Row& row : rows)
            if (widget == row.parameter.widget) widget = row.parameter.name;
    writeChanged(refused);
}
