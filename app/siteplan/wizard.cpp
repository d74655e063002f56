/*
 * Leads the user through the set-up of a site in a dialog of pages, each a tree entry that carries
 * its tab and the edit mode which the mouse gets on the plan. Input goes into sitePlan->plan,
 * which is then redrawn or sent to the tracker. Changes made on the plan come back as signals and
 * refresh the number boxes and zone lists. The zone lists hold slot numbers as item data, because
 * rows and slots can differ. Changed ignore zones raise a flag that stays until a click in the
 * tree, the send button or closing the dialog sends them.
 */
#include "siteplan/wizard.h"

#include "common/choosefile.h"
#include "common/message.h"
#include "common/windowplace.h"
#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "ui_wizard.h"
#ifdef KAVALO_MAPVIEWER
#include "siteplan/mapviewer.h"
#endif

#include <QCloseEvent>
#include <QDesktopServices>
#include <QDir>
#include <QRegularExpression>
#include <QTabBar>
#include <QUrl>

namespace {

// Of a page in the tree.
enum
{
    TabRole = Qt::UserRole,
    EditModeRole
};

} // namespace

wizard::wizard(QWidget* parent, swplot* sitePlan)
    : QWidget(parent, Qt::Dialog), ui(std::make_unique<Ui::wizard>()), sitePlan(sitePlan)
{
    ui->setupUi(this);
    ui->tabWidget->tabBar()->hide();
    ui->labelChangeFlag->hide();
    ui->labelSensorRollAngle->hide();
    ui->doubleSpinBoxSensorRollAngle->hide();
#ifndef KAVALO_MAPVIEWER
    ui->toolButtonMapCapture->hide();
    ui->labelBackground01->setText(ui->labelBackground01->text().section("<br/>", 0, 1)); // the others are about it
#endif
    fillTree();
    ui->treeWidget->setFixedWidth(ui->treeWidget->maximumWidth() * logicalDpiX() / 96); // the form's is for 96 dpi

    zonePages = {{{EditAlarmZones, ui->comboBoxAlarmZones, ui->toolButtonAlarmZoneAdd, ui->toolButtonAlarmZoneRemove,
                   ui->groupBoxAlarmZones, ui->lineEditAlarmZoneName, ui->listWidgetSubPoints_AlarmZones,
                   ui->toolButtonSubPointAlarmZoneRemove},
                  {EditIgnoreZones, ui->comboBoxIgnoreZones, ui->toolButtonIgnoreZoneAdd,
                   ui->toolButtonIgnoreZoneRemove, ui->groupBoxIgnoreZones, ui->lineEditIgnoreZoneName,
                   ui->listWidgetSubPoints_IgnoreZones, ui->toolButtonSubPointIgnoreZoneRemove}}};
    for (const ZonePage& page : zonePages)
        connectZonePage(page);

    for (QPushButton* next : {ui->pushButtonNext1, ui->pushButtonNext2, ui->pushButtonNext3, ui->pushButtonNext4,
                              ui->pushButtonNext6, ui->pushButtonNext8})
        connect(next, &QPushButton::clicked, this, &wizard::showNextPage);
    int number = 0;
    // Each lambda gets its own copy of the count as it stands when connected, so the buttons show
    // videos 1 to 5 in this order.
    for (QPushButton* video : {ui->pushButtonShowVideo01, ui->pushButtonShowVideo02, ui->pushButtonShowVideo03,
                               ui->pushButtonShowVideo04, ui->pushButtonShowVideo05})
        connect(video, &QPushButton::clicked, this, [this, number = ++number] { showTutorialVideo(number); });
    connect(ui->pushButtonMoveSensorUP, &QPushButton::clicked, this, [this] { moveSensor(0, -1); });
    connect(ui->pushButtonMoveSensorDOWN, &QPushButton::clicked, this, [this] { moveSensor(0, 1); });
    connect(ui->pushButtonMoveSensorLEFT, &QPushButton::clicked, this, [this] { moveSensor(-1, 0); });
    connect(ui->pushButtonMoveSensorRIGHT, &QPushButton::clicked, this, [this] { moveSensor(1, 0); });

    connect(sitePlan, &swplot::signalPlanLoaded, this, &wizard::showPlan);
    connect(sitePlan, &swplot::signalValuesChanged, this, &wizard::showValues);
    connect(sitePlan, &swplot::signalZoneChanged, this, [this](edit_mode_t kind, int zone) {
        if (kind == EditIgnoreZones) ui->labelChangeFlag->show();
        for (const ZonePage& page : zonePages)
            if (page.kind == kind) listZone(page, zone);
    });
    showPlan();
}

wizard::~wizard() = default;

void wizard::closeEvent(QCloseEvent* event)
{
    // A close event for a window that is already hidden sends nothing and leaves the edit mode
    // alone.
    if (isHidden()) return;
    sendSiteToTracker();
    sitePlan->slotSetEditMode(EditNothing);
    QWidget::closeEvent(event);
}

void wizard::sendSiteToTracker()
{
    ui->labelChangeFlag->hide();
    sitePlan->sendSiteToTracker();
}

void wizard::on_pushButtonSendIgnoreZones_clicked()
{
    ui->labelChangeFlag->hide();
    sitePlan->slotSendIgnoreZonesToTracker();
}

// ---- Pages ----

void wizard::fillTree()
{
    // The parent is generic because a top entry hangs in the tree widget and a page below it in
    // another item; either one owns the new item. The tab is stored as QWidget*, the very type
    // that showPage() asks the QVariant for.
    const auto add = [](auto* parent, const QString& text, QWidget* tab, edit_mode_t mode, const char* icon) {
        auto* item = new QTreeWidgetItem(parent, {text});
        item->setIcon(0, QIcon(icon));
        item->setData(0, TabRole, QVariant::fromValue(tab));
        item->setData(0, EditModeRole, mode);
        return item;
    };
    add(ui->treeWidget, "Welcome", ui->tabWelcome, EditNothing, ":/icons/balken.ico");
    auto* plan = add(ui->treeWidget, "Site Plan", ui->tabSitePlan, EditNothing, ":/icons/balken.ico");
    const char* const icon = ":/icons/Config.ico";
    add(plan, "Background", ui->tabBackground, EditBackground, icon);
    add(plan, "Sensor Position", ui->tabSensorPosition, EditSensorPosition, icon);
    add(plan, "Reference Length", ui->tabReferenceLength, EditReferenceLength, icon);
    const bool hasZones = SensorModel::of(sitePlan->plan.productCode).zones;
    ui->pushButtonNext4->setEnabled(hasZones); // else its page is the last one
    if (hasZones) {
        add(plan, "Alarm Zones", ui->tabLanesAndLines, EditAlarmZones, icon);
        add(plan, "Ignore Zones", ui->tab, EditIgnoreZones, icon);
    }
    ui->treeWidget->expandAll();
}

void wizard::restart()
{
    showPage(ui->treeWidget->topLevelItem(0));
    // On a low screen the empty lines are hidden and an explicit minimum height replaces that of
    // the layout, which would keep the window too tall. This comes before adjustSize(), which
    // works with the new limits.
    if (const int room = roomOnScreen(*this).height(); minimumSizeHint().height() > room) {
        for (QLabel* emptyLine : findChildren<QLabel*>(QRegularExpression("^labelSpacer")))
            emptyLine->hide();
        setMinimumHeight(room); // gaps and lists shrink
    }
    adjustSize();
    // The lower right corners are to coincide: for a parent of 1000 by 800 at 0,0 and a wizard of
    // 400 by 300, 999,799 less 399,299 gives 600,500.
    if (parentWidget())
        moveInside(*this, parentWidget()->geometry().bottomRight() - rect().bottomRight()); // beside the plan
    show();
    raise();
    activateWindow();
}

void wizard::showPage(QTreeWidgetItem* item)
{
    // Without this, setCurrentItem() would emit currentItemChanged, whose slot calls this method
    // again.
    const QSignalBlocker quiet(ui->treeWidget);
    ui->treeWidget->setCurrentItem(item);
    ui->tabWidget->setCurrentWidget(item->data(0, TabRole).value<QWidget*>());
    // Clearing a selection runs chooseZoneCorner() with -1, so no corner stays marked when its
    // page is left.
    for (const ZonePage& page : zonePages)
        page.nodes->clearSelection();
    sitePlan->slotSetEditMode(item->data(0, EditModeRole).toInt());
}

void wizard::on_treeWidget_itemClicked(QTreeWidgetItem* item, int)
{
    sendSiteToTracker();
    showPage(item);
}

void wizard::on_treeWidget_currentItemChanged(QTreeWidgetItem* item) { showPage(item); }

void wizard::showNextPage()
{
    ui->treeWidget->expandAll(); // there is nothing below an entry that is folded away
    // From Welcome the row below is Site Plan, which has children, so Background comes next. After
    // the last entry there is no row below, and the page stays.
    QTreeWidgetItem* next = ui->treeWidget->itemBelow(ui->treeWidget->currentItem());
    if (next && next->childCount() > 0) next = next->child(0);
    if (next) showPage(next);
}

void wizard::showTutorialVideo(int number)
{
    const QString path = QString("%1/videos/%2.mp4").arg(QCoreApplication::applicationDirPath()).arg(number);
    if (!QFile::exists(path) || !QDesktopServices::openUrl(QUrl::fromLocalFile(path)))
        messageBox(this, QMessageBox::Information, "Can´t show the video " + QDir::toNativeSeparators(path));
}

// ---- Values ----

void wizard::showPlan()
{
    showValues();
    for (const ZonePage& page : zonePages) {
        const std::vector<SiteZone*> zones = sitePlan->plan.zones(page.kind);
        // Clearing and adding the first entry change the current index, which already runs
        // showZone(). The call after the loop is still needed: further entries leave the index
        // alone, but the Add button depends on their count.
        page.list->clear();
        // Slots 0 and 2 in use give rows 0 and 1 with the data 0 and 2.
        for (int i = 0; i < int(zones.size()); ++i)
            if (zones[i]->enable) page.list->addItem(defaultZoneName(page.kind, i), i);
        showZone(page);
    }
}

void wizard::showValues()
{
    const sw_siteplan_t& plan = sitePlan->plan;
    const std::pair<QDoubleSpinBox*, float> values[] = {
        {ui->doubleSpinBoxBackgroundRotation, plan.backgroundRotation},
        {ui->doubleSpinBoxReferenceLength, plan.referenceLength},
        {ui->doubleSpinBoxSensorAzimuthAngle, plan.azimuthAngle},
        {ui->doubleSpinBoxSensorInstallationHeight, plan.installationHeight},
        {ui->doubleSpinBoxSensorElevationAngle, plan.elevationAngle}};
    for (const auto& [box, value] : values) {
        // With signals on, setValue() would run the valueChanged slots, which write the value back
        // into the plan, rounded to the decimals of the box, and redraw or send it.
        const QSignalBlocker quiet(box);
        box->setValue(value);
    }
}

void wizard::on_doubleSpinBoxBackgroundRotation_valueChanged(double value)
{
    sitePlan->plan.turnBackground(float(value));
    sitePlan->drawBackgroundLayer(true);
    sitePlan->redraw();
}

void wizard::on_doubleSpinBoxReferenceLength_valueChanged(double value)
{
    sitePlan->plan.referenceLength = float(value);
    sitePlan->plan.metersPerPixelFromReference();
    sitePlan->redraw();
}

void wizard::on_doubleSpinBoxSensorAzimuthAngle_valueChanged(double value)
{
    sitePlan->plan.azimuthAngle = float(value);
    sitePlan->redraw();
}

void wizard::on_doubleSpinBoxSensorInstallationHeight_valueChanged(double value)
{
    sitePlan->plan.installationHeight = float(value);
    sitePlan->slotSendInstallationHeightToTracker();
}

void wizard::on_doubleSpinBoxSensorElevationAngle_valueChanged(double value)
{
    sitePlan->plan.elevationAngle = float(value);
    sitePlan->slotSendElevationAngleToTracker();
}

void wizard::moveSensor(int right, int down)
{
    if (!sitePlan->plan.sensorPos.isSet()) return;
    // The box holds metres, the plan pixels: 2 m at 0.1 m per pixel are 20 pixels.
    const float step = float(ui->doubleSpinBoxSensorMoveValue->value()) / sitePlan->plan.meterPerPixel;
    sitePlan->plan.sensorPos.x += right * step;
    sitePlan->plan.sensorPos.y += down * step;
    sitePlan->redraw();
}

void wizard::on_toolButtonImagePath_clicked()
{
    // Some desktops' dialogs tell capitals apart.
    const QString path =
        chooseFileToOpen(this, tr("Open Background Image"), tr("PNG (*.png *.PNG);;JPEG (*.jpg *.jpeg *.JPG *.JPEG)"),
                         {"BGImagePath", WindowSettings});
    // An empty path must not go on, since the slot takes it as a request to show the image that
    // the plan already holds.
    if (!path.isEmpty()) sitePlan->slotSetBackgroundImage(path);
}

void wizard::on_toolButtonMapCapture_clicked()
{
#ifdef KAVALO_MAPVIEWER
    if (!mapviewer::isAllowed()) {
        messageBox(this, QMessageBox::Information,
                   "The map can´t be shown to root. Please start Kavalo as another user.");
        return;
    }
    mapviewer viewer(this);
    if (viewer.exec()) sitePlan->slotSetBackgroundImage(viewer.captureFile());
#endif
}

// ---- Zones ----

void wizard::connectZonePage(const ZonePage& page)
{
    // The slot number, not the row. An empty list has no current data and gives 0, which is why
    // Remove looks at the count first.
    const auto zone = [page] { return page.list->currentData().toInt(); };
    const auto chosenCorner = [=] {
        const QList<QListWidgetItem*> chosen = page.nodes->selectedItems();
        if (chosen.isEmpty()) return -1;
        // Rows become corner indexes through the zone's nodes, so the list must have as many rows
        // as the zone has nodes.
        return int(sitePlan->plan.zones(page.kind).at(zone())->nodes.at(page.nodes->row(chosen.first())));
    };
    connect(page.add, &QToolButton::clicked, this, [=] { sitePlan->addZone(page.kind); });
    connect(page.remove, &QToolButton::clicked, this, [=] {
        if (page.list->count() == 0) return;
        if (page.kind == EditIgnoreZones) ui->labelChangeFlag->show();
        // Has to come before removeItem(), as zone() reads the current entry, which is another one
        // afterwards.
        sitePlan->removeZone(page.kind, zone());
        page.list->removeItem(page.list->currentIndex());
        if (page.list->currentIndex() < 0) page.list->setCurrentIndex(0); // the first one was removed
    });
    connect(page.list, qOverload<int>(&QComboBox::currentIndexChanged), this, [=] {
        // Two zones can have equally many nodes, and showZone() then keeps the rows; clearing them
        // first makes it build the list anew, without the old selection.
        page.nodes->clear();
        showZone(page);
    });
    // textEdited comes from typing alone, so setText() in showZone() does not write a name back.
    connect(page.name, &QLineEdit::textEdited, this, [=](const QString& name) {
        sitePlan->plan.zones(page.kind).at(zone())->name = name;
        sitePlan->redrawZones();
    });
    connect(page.nodes, &QListWidget::itemSelectionChanged, this,
            [=] { sitePlan->chooseZoneCorner(zone(), chosenCorner()); });
    connect(page.removeNode, &QToolButton::clicked, this, [=] {
        const int corner = chosenCorner();
        if (corner >= 0) sitePlan->removeZoneCorner(page.kind, zone(), corner);
    });
    showZone(page);
}

void wizard::listZone(const ZonePage& page, int zone)
{
    if (page.list->findData(zone) < 0) page.list->addItem(defaultZoneName(page.kind, zone), zone);
    // An unchanged index emits nothing, so showZone() is called directly; this refreshes the nodes
    // when a corner was added to the zone already shown.
    page.list->setCurrentIndex(page.list->findData(zone));
    showZone(page);
}

void wizard::showZone(const ZonePage& page)
{
    const std::vector<SiteZone*> zones = sitePlan->plan.zones(page.kind);
    page.add->setEnabled(page.list->count() < int(zones.size()));
    page.settings->setEnabled(page.list->currentIndex() >= 0);
    if (page.list->currentIndex() < 0) return;

    const SiteZone& zone = *zones.at(page.list->currentData().toInt());
    // setText() moves the cursor to the end and drops the undo history even if the text is the
    // same.
    if (page.name->text() != zone.name) page.name->setText(zone.name);
    // While a zone is dragged this runs at each step; the same count leaves the rows and the
    // chosen one in place.
    if (page.nodes->count() == int(zone.nodes.size())) return;
    page.nodes->clear();
    // The numbers end at nrOfPoints: with 6 points and 2 nodes the rows are Node 5 and Node 6.
    // There may not be more nodes than points, or the unsigned subtraction wraps.
    for (size_t node = zone.nrOfPoints - zone.nodes.size(); node < zone.nrOfPoints; ++node)
        page.nodes->addItem(QString("Node %1").arg(node + 1));
}
