// The window in which people tune the tracker while it runs. Each value goes to the tracker when it has been entered;
// the window always shows what the tracker has.
#pragma once

#include "tracker_ui/sharedtracker.h"

#include <QWidget>
#include <memory>
#include <vector>

struct SensorModel;
struct TrackerParameter;
namespace Ui {
class bht_parameter;
}

class bht_parameter : public QWidget
{
    Q_OBJECT

public:
    bht_parameter(SharedTracker& tracker, const SensorModel& model);
    ~bht_parameter() override;

    // Shows the tracker's values. A box in which somebody types keeps its text until that is done.
    void updateParameterWidgets();

signals:
    void signalParametersSet(); // by the user
    void signalSetDefaultParameter();
    void signalResetAllTracks();

private slots:
    void on_commandLinkButton_ResetTracks_clicked() { emit signalResetAllTracks(); }
    void on_commandLinkButton_SetDefaultParameter_clicked();
    void on_commandLinkButton_SaveParameterFile_clicked();
    void on_commandLinkButton_LoadParameterFile_clicked();

private:
    struct Row
    {
        const TrackerParameter& parameter;
        QWidget* widget;
        QString shown; // of the tracker's value
        bool changed = false;
    };

    void entered(Row& row);
    void writeChanged(QStringList refused = {}); // refused: what is to be told besides

    SharedTracker& tracker;
    const SensorModel& model;
    std::unique_ptr<Ui::bht_parameter> ui;
    std::vector<Row> rows;
    bool loading = false;
};
