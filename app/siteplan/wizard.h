// The configuration wizard: page by page the user sets up the site plan, here in numbers and on the plan with the
// mouse.
//
// The plan's data stay in swplot. The wizard writes into them, and shows what the mouse or a file has changed.
#pragma once

#include "siteplan/siteplan.h"

#include <QWidget>
#include <array>
#include <memory>

class QComboBox;
class QGroupBox;
class QLineEdit;
class QListWidget;
class QToolButton;
class QTreeWidgetItem;
class swplot;
namespace Ui {
class wizard;
}

class wizard : public QWidget
{
    Q_OBJECT

public:
    // Stays in front of its parent.
    wizard(QWidget* parent, swplot* sitePlan);
    ~wizard() override;

    void restart(); // shows itself with the first page

protected:
    void closeEvent(QCloseEvent* event) override;

private slots:
    void on_treeWidget_itemClicked(QTreeWidgetItem* item, int column);
    void on_treeWidget_currentItemChanged(QTreeWidgetItem* item); // by the user
    void on_pushButtonSendIgnoreZones_clicked();
    void on_toolButtonImagePath_clicked();
    void on_toolButtonMapCapture_clicked();
    void on_doubleSpinBoxBackgroundRotation_valueChanged(double value);
    void on_doubleSpinBoxReferenceLength_valueChanged(double value);
    void on_doubleSpinBoxSensorAzimuthAngle_valueChanged(double value);
    void on_doubleSpinBoxSensorInstallationHeight_valueChanged(double value);
    void on_doubleSpinBoxSensorElevationAngle_valueChanged(double value);

private:
    // The widgets for one kind of zones.
    struct ZonePage
    {
        edit_mode_t kind;
        QComboBox* list; // data: the zone's index
        QToolButton* add;
        QToolButton* remove;
        QGroupBox* settings;
        QLineEdit* name;
        QListWidget* nodes; // the corners that were added
        QToolButton* removeNode;
    };

    void fillTree();
    void showPage(QTreeWidgetItem* item);
    void showNextPage();
    void showPlan();
    void showValues();
    void connectZonePage(const ZonePage& page);
    void listZone(const ZonePage& page, int zone);
    void showZone(const ZonePage& page); // the one chosen in the list
    void sendSiteToTracker();
    void moveSensor(int right, int down); // steps
    void showTutorialVideo(int number);

    std::unique_ptr<Ui::wizard> ui;
    swplot* const sitePlan;
    std::array<ZonePage, 2> zonePages;
};
