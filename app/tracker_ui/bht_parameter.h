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

    // Whether nobody has tuned the values since they were saved, loaded, set to the defaults or thrown away. Height and
    // elevation are the site plan's.
    bool isSettled() const;
    void settle();
    bool save(); // to a file that the user chooses

signals:
    void signalParametersSet(bool loaded); // by the user, or from his file
    void signalSetDefaultParameter();
    void signalResetAllTracks();

private slots:
    void on_commandLinkButton_ResetTracks_clicked() { emit signalResetAllTracks(); }
    void on_commandLinkButton_SetDefaultParameter_clicked();
    void on_commandLinkButton_SaveParameterFile_clicked() { save(); }
    void on_commandLinkButton_LoadParameterFile_clicked();

private:
    struct Row
    {
        const TrackerParameter& parameter;
        QWidget* widget;
        QString shown; // of the tracker's value
        bool changed = false;
        bool loaded = false;
        float settled = 0;
    };

    void entered(Row& row);
    void writeChanged(QStringList refused = {}); // refused: what is to be told besides

    SharedTracker& tracker;
    const SensorModel& model;
    std::unique_ptr<Ui::bht_parameter> ui;
    std::vector<Row> rows;
    bool loading = false; // until the tracker has the file's values
};
