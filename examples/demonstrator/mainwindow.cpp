/*
 * Shows up to three sensors in a table and two plots, lets the user change the settings of the
 * selected one, and records targets to a CSV file. Requests leave as signals that carry the
 * system's name and reach the watchers, one for each serial port; their answers come back through
 * queued connections to the slots here. A system enters "systems" when its connection is requested
 * and leaves it when that fails or the system is removed. The selected system's name decides whose
 * answers fill the setting fields, and the running flags decide whether a recording can start.
 */
#include "mainwindow.h"

#include "ui_mainwindow.h"

#include <QCloseEvent>
#include <QDateTime>
#include <QFileDialog>
#include <QMessageBox>
#include <QScreen>
#include <algorithm>

#ifndef Q_OS_WIN
#include <cerrno>
#include <unistd.h>
#endif

namespace {

// More would need further colours in colourOf and another number in the message of
// on_pushButton_add_clicked.
constexpr int MostSystems = 3;

// The same id gives the colour of the bullet, the points and the text, and the sensor number in a
// recording.
QColor colourOf(int id) { return id == 1 ? Qt::red : id == 2 ? Qt::blue : Qt::green; }

void showError(QWidget* parent, const QString& text) { QMessageBox::critical(parent, "zervlink_Demonstrator", text); }

bool mayReplace(QWidget* parent, const QString& file)
{
    const QString text = QDir::toNativeSeparators(file) + " already exists.\nDo you want to replace it?";
    // No is the default, so that a hasty Enter keeps the old file.
    return QMessageBox::question(parent, "zervlink_Demonstrator", text, QMessageBox::Yes | QMessageBox::No,
                                 QMessageBox::No) == QMessageBox::Yes;
}

// False, with errno, when a file server took the data and says only now that it has no room. Windows tells it itself.
bool isOnDisk([[maybe_unused]] const QFile& file)
{
#ifdef Q_OS_WIN
    return true;
#else
    return fdatasync(file.handle()) == 0 || errno == EINVAL; // a device that has no such thing
#endif
}

void setUpPlot(QCustomPlot* plot, const QString& valueLabel)
{
    plot->yAxis->setLabel(valueLabel);
    plot->yAxis->setRange(0, 50);
    plot->xAxis->setLabel("Time in minutes");
    // This ticker reads coordinates as seconds since 1970, which is what slot_TargetListReceived
    // passes.
    const auto ticker = QSharedPointer<QCPAxisTickerDateTime>::create();
    ticker->setDateTimeFormat("hh:mm:ss");
    plot->xAxis->setTicker(ticker);
    plot->axisRect()->setupFullAxesBox();
    // The wheel zooms both axes, but each target list sets the time axis anew, so only the zoom of
    // the values lasts.
    plot->setInteraction(QCP::iRangeZoom);
}

QCPGraph* addGraph(QCustomPlot* plot, int id)
{
    QCPGraph* graph = plot->addGraph();
    graph->setPen(QPen(colourOf(id)));
    // Points only: a line would join targets that need not belong together.
    graph->setLineStyle(QCPGraph::lsNone);
    graph->setScatterStyle({QCPScatterStyle::ssDisc, 6});
    return graph;
}

QCPItemText* addText(QCustomPlot* plot, int id, const QString& text)
{
    auto* item = new QCPItemText(plot); // the plot owns it
    // In pixels of the widget, so that the text stays put while the axes move. Ids 1 to 3 stand at
    // heights 25, 50 and 75, one below the other.
    item->position->setType(QCPItemPosition::ptAbsolute);
    item->position->setCoords(60, 25 * id);
    item->setPositionAlignment(Qt::AlignLeft);
    item->setText(text);
    item->setFont(QFont(plot->font().family(), 12));
    item->setColor(colourOf(id));
    return item;
}

} // namespace

MainWindow::MainWindow() : ui(std::make_unique<Ui::MainWindow>())
{
    ui->setupUi(this);
    // The form's size is for texts at 96 dpi. On a small screen the rest is for the frame.
    resize((size() * (logicalDpiX() / 96.0)).boundedTo(screen()->availableSize() * 0.95));
    for (QComboBox* output : {ui->comboBox_Output1, ui->comboBox_Output2, ui->comboBox_Output3})
        output->addItems({"Disabled", "Digital", "PWM"}); // in the order of ZervOutput
    setUpPlot(ui->widget_Distance, "Distance in meter");
    setUpPlot(ui->widget_Speed, "Velocity in meter / second");

    // An empty widget that takes all the spare width and so pushes the logo to the right end of
    // the tool bar.
    auto* space = new QWidget(this);
    space->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Preferred);
    ui->toolBar->addWidget(space);
    auto* logo = new QLabel(this);
    logo->setPixmap(QIcon(":/icons/logo.png").pixmap(73, 30));
    ui->toolBar->addWidget(logo);

    // Otherwise an open about window would keep the program running after the main window has
    // closed.
    aboutDialog.setAttribute(Qt::WA_QuitOnClose, false);
    // Brings the buttons and fields into their disabled state, as no system is there yet.
    selectSystem({});
    connect(&comDialog, &selectComDialog::connectNewSystem, this, &MainWindow::slot_AddSystem);
}

MainWindow::~MainWindow()
{
    for (auto& [port, watcher] : watchers)
        watcher.end(); // all at once, so that silent sensors cost their time together
}

// To be called once for each watcher: a second time would deliver every request and every answer
// twice.
void MainWindow::connectWatcher(SerialConnectionWatcher& watcher)
{
    using Watcher = SerialConnectionWatcher;
    // Queued, so that emitting returns at once and the slot runs in the thread that the watcher
    // belongs to. Qt copies the arguments for this, so their types must be known to its meta type
    // system.
    const auto ask = [&](auto signal, auto slot) { connect(this, signal, &watcher, slot, Qt::QueuedConnection); };
    ask(&MainWindow::signal_AddSystem, &Watcher::slot_ConnectSystem);
    // Runs within the emit itself, ahead of requests that still wait in the watcher's queue.
    // slot_ExitSystem takes its turn behind them.
    connect(this, &MainWindow::signal_RemoveSystem, &watcher, &Watcher::announceExit, Qt::DirectConnection);
    ask(&MainWindow::signal_RemoveSystem, &Watcher::slot_ExitSystem);
    ask(&MainWindow::signal_StartAquisition, &Watcher::slot_StartAquisition);
    ask(&MainWindow::signal_StopAquisition, &Watcher::slot_StopAquisition);
    ask(&MainWindow::signal_GetAquisitionState, &Watcher::slot_IsAquisitionRunning);
    ask(&MainWindow::signal_ChangeFilter, &Watcher::slot_SetTargetFilter);
    ask(&MainWindow::signal_GetSerialNumber, &Watcher::slot_GetSerialNumber);
    ask(&MainWindow::signal_GetDeviceName, &Watcher::slot_GetDeviceName);
    ask(&MainWindow::signal_GetFirmwareVersion, &Watcher::slot_GetFirmwareVersion);
    ask(&MainWindow::signal_GetFrequencyChannel, &Watcher::slot_GetFrequencyChannel);
    ask(&MainWindow::signal_SetFrequencyChannel, &Watcher::slot_SetFrequencyChannel);
    ask(&MainWindow::signal_GetOutputSettings, &Watcher::slot_GetOutputSettings);
    ask(&MainWindow::signal_SetOutputSettings, &Watcher::slot_SetOutputSettings);
    ask(&MainWindow::signal_GetDeviceAdress, &Watcher::slot_GetDeviceAdress);
    ask(&MainWindow::signal_SetDeviceAdress, &Watcher::slot_SetDeviceAdress);

    // Queued as well, so that the slots run in the window's thread, the only one that may touch
    // widgets.
    const auto hear = [&](auto signal, auto slot) { connect(&watcher, signal, this, slot, Qt::QueuedConnection); };
    hear(&Watcher::signal_SystemConnected, &MainWindow::slot_SystemAdded);
    hear(&Watcher::signal_NoSystemConnected, &MainWindow::slot_SystemInitFailed);
    hear(&Watcher::signal_SystemDisconnected, &MainWindow::slot_SystemRemoved);
    hear(&Watcher::signal_TargetListReceived, &MainWindow::slot_TargetListReceived);
    hear(&Watcher::signal_NoTargetList, &MainWindow::slot_NoTargetList);
    hear(&Watcher::signal_AquisitionStarted, &MainWindow::slot_AquisitionStarted);
    hear(&Watcher::signal_AquisitionStopped, &MainWindow::slot_AquisitionStopped);
    hear(&Watcher::signal_AqusisitionState, &MainWindow::slot_CheckAquisitionState);
    hear(&Watcher::signal_FilterChanged, &MainWindow::slot_FilterChanged);
    hear(&Watcher::signal_SerialNumberReceived, &MainWindow::slot_SerialNumberReceived);
    hear(&Watcher::signal_DeviceNameReceived, &MainWindow::slot_DeviceNameReceived);
    hear(&Watcher::signal_FirmwareVersionReceived, &MainWindow::slot_FirmwareReceived);
    // The answer to a question and the confirmation of a change go to the same slot, so after a
    // change the field shows what the sensor reported. The output settings work likewise.
    hear(&Watcher::signal_FrequencyChannelReceived, &MainWindow::slot_FrequencyChannelReceived);
    hear(&Watcher::signal_FrequencyChannelSetted, &MainWindow::slot_FrequencyChannelReceived);
    hear(&Watcher::signal_OutputSettingsReceived, &MainWindow::slot_OutputSettingsReceived);
    hear(&Watcher::signal_OutputSettingsSetted, &MainWindow::slot_OutputSettingsReceived);
    hear(&Watcher::signal_GetDeviceAdress, &MainWindow::slot_DeviceAdressReceived);
    hear(&Watcher::signal_DeviceAdressChanged, &MainWindow::slot_DeviceAdressChanged);
    hear(&Watcher::signal_Error, &MainWindow::slot_Error);
}

// ---- Adding and removing systems ----

void MainWindow::on_pushButton_add_clicked()
{
    // Systems that are still being connected count too, as slot_AddSystem enters them before the
    // sensor has answered.
    if (systems.size() < MostSystems)
        comDialog.show();
    else
        showError(this, "Can not connect to more than 3 systems!");
}

void MainWindow::slot_AddSystem(const QString& port, ZervBaudrate baudrate, uint8_t adress, const QString& systemKey)
{
    if (systems.contains(systemKey)) {
        showStatus(systemKey + " is connected already.");
        return;
    }
    // Stays until slot_SystemAdded or slot_SystemInitFailed sets the arrow again.
    setCursor(Qt::WaitCursor);
    const int id = lowestFreeId();
    // Entered before the sensor has answered, so that its slots find the graphs and texts. If the
    // connection fails, slot_SystemInitFailed takes the entry out again.
    systems.insert(systemKey, {id, addGraph(ui->widget_Distance, id), addGraph(ui->widget_Speed, id),
                               addText(ui->widget_Distance, id, "0 m"), addText(ui->widget_Speed, id, "0 ms")});
    replot();
    // Systems on one port share its watcher, which is built in place and only when the port is
    // new. It must be connected before the emit below, or it would miss its first request.
    const auto [watcher, isNew] = watchers.try_emplace(port, port);
    if (isNew) connectWatcher(watcher->second);
    emit signal_AddSystem(port, baudrate, adress, systemKey);
}

int MainWindow::lowestFreeId() const
{
    // With ids 1 and 3 in use this gives 2, so the colour of a removed system is used again and
    // ids never exceed the number of systems.
    int id = 1;
    while (std::any_of(systems.begin(), systems.end(), [=](const System& system) { return system.id == id; }))
        ++id;
    return id;
}

void MainWindow::slot_SystemAdded(const QString& systemName)
{
    QTableWidget* table = ui->tableWidget_Devices;
    auto* bullet = new QTableWidgetItem("●");
    bullet->setForeground(colourOf(systems[systemName].id));
    bullet->setFont(QFont("Sageo UI", 15));
    // The newest system goes on top. Column 1 holds the name, by which the other methods find the
    // row.
    table->insertRow(0);
    table->setRowHeight(0, 20);
    table->setItem(0, 0, bullet);
    table->setItem(0, 1, new QTableWidgetItem(systemName));
    table->resizeColumnToContents(0);

    showStatus(systemName + " added.");
    emit signal_ChangeFilter(systemName, ZervOutput_filter(0));
    // Comes after the row was filled, so that the new name can be set in bold.
    selectSystem(systemName);
    emit signal_StopAquisition(systemName);
    setCursor(Qt::ArrowCursor);
}

void MainWindow::slot_SystemInitFailed(const QString& systemName)
{
    setCursor(Qt::ArrowCursor);
    // The table has no row for it yet, so only the plots and the entry have to go.
    removePlots(systemName);
    showStatus("initialation for " + systemName + "failed.");
    // Last, because the message box waits for the user, and by then the window is in order again.
    showError(this, "Can not connect to this adress, there is no sensor!");
}

void MainWindow::on_pushButton_remove_clicked()
{
    // Before the selection is cleared, which empties selectedSystem. The row and the plots stay
    // until slot_SystemRemoved reports that the system is gone.
    emit signal_RemoveSystem(selectedSystem);
    selectSystem({});
}

void MainWindow::slot_SystemRemoved(const QString& systemName)
{
    if (systemName == selectedSystem) selectSystem({});
    for (QTableWidgetItem* item : ui->tableWidget_Devices->findItems(systemName, Qt::MatchExactly))
        ui->tableWidget_Devices->removeRow(item->row());
    removePlots(systemName);
    // After removePlots, as it looks at the systems that are left: without a running one, no
    // recording can be started.
    updateRecordActions();
    showStatus(systemName + " removed.");
}

void MainWindow::removePlots(const QString& systemName)
{
    // Takes the entry out but keeps its pointers for the calls below. These delete the graphs and
    // texts, so no copy of the pointers may be used afterwards.
    const System system = systems.take(systemName);
    ui->widget_Distance->removeGraph(system.distanceGraph);
    ui->widget_Distance->removeItem(system.lcdDistance);
    ui->widget_Speed->removeGraph(system.speedGraph);
    ui->widget_Speed->removeItem(system.lcdSpeed);
    replot();
}

// Soon, and once for all that has changed until then.
void MainWindow::replot()
{
    ui->widget_Distance->replot(QCustomPlot::rpQueuedReplot);
    ui->widget_Speed->replot(QCustomPlot::rpQueuedReplot);
}

// ---- The selected system and its settings ----

void MainWindow::on_tableWidget_Devices_itemClicked(QTableWidgetItem* item)
{
    // Whichever cell was clicked, the name is in column 1 of its row.
    selectSystem(ui->tableWidget_Devices->item(item->row(), 1)->text());
}

// An empty name selects nothing. Otherwise the fields are emptied and the settings asked for; the
// answers arrive later through the showSetting methods.
void MainWindow::selectSystem(const QString& systemName)
{
    selectedSystem = systemName;
    const bool selected = !systemName.isEmpty();
    for (int row = 0; row < ui->tableWidget_Devices->rowCount(); ++row) {
        QTableWidgetItem* name = ui->tableWidget_Devices->item(row, 1);
        name->setFont(QFont("Sageo UI", 9, name->text() == systemName ? QFont::Bold : QFont::Normal));
    }
    for (QPushButton* button : {ui->pushButton_remove, ui->pushButton_SetValues, ui->pushButton_StartAquisition})
        button->setEnabled(selected);
    // A first guess, until slot_CheckAquisitionState brings the real state.
    ui->pushButton_StartAquisition->setText("Start Aquisition");

    // A setting is empty and disabled until this system has told it.
    for (QLabel* label : {ui->label_ValueDeviceName, ui->label_ValueFirmwareVersion, ui->label_ValueSerialNumber})
        label->clear();
    // The values in "told" may still be those of the system selected before, but takeChange passes
    // over disabled fields.
    for (QSpinBox* field : {ui->spinBox_DeviceAdress, ui->spinBox_FrequencyChannel}) {
        field->setEnabled(false);
        field->clear();
    }
    for (QComboBox* field : {ui->comboBox_Output1, ui->comboBox_Output2, ui->comboBox_Output3}) {
        field->setEnabled(false);
        field->setCurrentIndex(-1);
    }
    if (!selected) return;

    emit signal_GetAquisitionState(systemName);
    emit signal_GetDeviceAdress(systemName);
    emit signal_GetDeviceName(systemName);
    emit signal_GetSerialNumber(systemName);
    emit signal_GetFirmwareVersion(systemName);
    emit signal_GetFrequencyChannel(systemName);
    for (const ZervOutputNumber output : {ZervOutput1, ZervOutput2, ZervOutput3})
        emit signal_GetOutputSettings(systemName, output);
}

void MainWindow::showSetting(const QString& systemName, QLabel* label, const QString& text)
{
    // An answer can arrive after the user has selected another system, and must not appear among
    // that one's settings.
    if (systemName == selectedSystem) label->setText(text);
}

// What a field cannot show stays disabled, so that it is not overwritten.
void MainWindow::showSetting(const QString& systemName, QSpinBox* field, int value)
{
    if (systemName != selectedSystem) return;
    // Keeps the sensor's value as it came, for takeChange to compare with. The field cuts a value
    // to its range: with a maximum of 10, a 12 would show as 10, differ, and stay disabled.
    told[field] = value;
    field->setValue(value);
    field->setEnabled(field->value() == value);
}

void MainWindow::showSetting(const QString& systemName, QComboBox* field, int index)
{
    if (systemName != selectedSystem) return;
    told[field] = index;
    // Of three entries, 0 to 2 can be shown. For any other value the first entry appears, but
    // disabled, so it is never sent as a choice.
    const bool known = index >= 0 && index < field->count();
    field->setCurrentIndex(known ? index : 0);
    field->setEnabled(known);
}

void MainWindow::slot_DeviceNameReceived(const QString& systemName, const QString& devName)
{
    showSetting(systemName, ui->label_ValueDeviceName, devName);
}

void MainWindow::slot_FirmwareReceived(const QString& systemName, const QString& firmware)
{
    showSetting(systemName, ui->label_ValueFirmwareVersion, firmware);
}

void MainWindow::slot_SerialNumberReceived(const QString& systemName, uint32_t serial)
{
    showSetting(systemName, ui->label_ValueSerialNumber, QString::number(serial));
}

void MainWindow::slot_DeviceAdressReceived(const QString& systemName, int adress)
{
    showSetting(systemName, ui->spinBox_DeviceAdress, adress);
}

void MainWindow::slot_DeviceAdressChanged(const QString& systemName, int adress)
{
    // The system goes on under the name it was connected with, so table, plots and requests still
    // find it.
    QMessageBox::information(this, "zervlink_Demonstrator",
                             QString("%1 now has the address %2. When it no longer answers, remove it here and connect "
                                     "it again with its new address.")
                                 .arg(systemName)
                                 .arg(adress));
}

void MainWindow::slot_FrequencyChannelReceived(const QString& systemName, ZervFrequencyChannel channel)
{
    showSetting(systemName, ui->spinBox_FrequencyChannel, channel);
}

void MainWindow::slot_OutputSettingsReceived(const QString& systemName, ZervOutputNumber outputNumber,
                                             ZervOutput setting)
{
    // The value serves directly as the index, so the entries added in the constructor must keep
    // the order of ZervOutput.
    if (outputNumber == ZervOutput1) showSetting(systemName, ui->comboBox_Output1, setting);
    if (outputNumber == ZervOutput2) showSetting(systemName, ui->comboBox_Output2, setting);
    if (outputNumber == ZervOutput3) showSetting(systemName, ui->comboBox_Output3, setting);
}

// Sends only what the user has changed: another sensor may be at the cable by now, and keeps the rest of its settings.
void MainWindow::on_pushButton_SetValues_clicked()
{
    bool isChanged = false;
    // True for an enabled field whose value differs from what the sensor last told. Told 5 and now
    // showing 7, it is sent once and forgotten; the answer then enters the new value through
    // showSetting.
    const auto takeChange = [&](const QWidget* field, int value) {
        if (!field->isEnabled() || told.value(field, -1) == value) return false;
        told.remove(field); // it may have either value until it answers
        return isChanged = true;
    };
    const int channel = ui->spinBox_FrequencyChannel->value();
    if (takeChange(ui->spinBox_FrequencyChannel, channel))
        emit signal_SetFrequencyChannel(selectedSystem, ZervFrequencyChannel(channel));
    const auto setOutput = [&](ZervOutputNumber output, const QComboBox* field) {
        if (takeChange(field, field->currentIndex()))
            emit signal_SetOutputSettings(selectedSystem, output, ZervOutput(field->currentIndex()));
    };
    setOutput(ZervOutput1, ui->comboBox_Output1);
    setOutput(ZervOutput2, ui->comboBox_Output2);
    setOutput(ZervOutput3, ui->comboBox_Output3);
    // The address goes last: once it has changed, the sensor may no longer answer under the old
    // one, and settings sent after it could be lost.
    const int address = ui->spinBox_DeviceAdress->value();
    if (takeChange(ui->spinBox_DeviceAdress, address)) emit signal_SetDeviceAdress(selectedSystem, uint8_t(address));

    if (!isChanged) showStatus("Nothing was set: no value was changed.");
}

void MainWindow::slot_FilterChanged(const QString& systemName)
{
    showStatus("Filter changed for system " + systemName + ".");
}

// ---- Target lists ----

void MainWindow::on_pushButton_StartAquisition_clicked()
{
    // The button's text is the only memory of what the next click does, so its wording must match
    // wherever it is set. It changes at once, and slot_CheckAquisitionState corrects it if the
    // sensor's state differs.
    const bool running = ui->pushButton_StartAquisition->text() == "Stop Aquisition";
    ui->pushButton_StartAquisition->setText(running ? "Start Aquisition" : "Stop Aquisition");
    if (running)
        emit signal_StopAquisition(selectedSystem);
    else
        emit signal_StartAquisition(selectedSystem);
}

void MainWindow::slot_CheckAquisitionState(const QString& systemName, bool running)
{
    // Kept for systems that are not selected, too, as one running system is enough to allow a
    // recording.
    systems[systemName].running = running;
    updateRecordActions();
    if (systemName == selectedSystem)
        ui->pushButton_StartAquisition->setText(running ? "Stop Aquisition" : "Start Aquisition");
}

void MainWindow::slot_AquisitionStarted(const QString& systemName)
{
    showStatus("Aquisition startet for system " + systemName + ".");
}

void MainWindow::slot_AquisitionStopped(const QString& systemName)
{
    showStatus("Aquisition stopped for system " + systemName + ".");
}

// Shows the first target. Without targets, its values are 0.
void MainWindow::slot_TargetListReceived(const QString& systemName, const ZervTargetList& targetlist)
{
    const System& system = systems[systemName];
    const ZervTarget& target = targetlist.targets[0];
    // The time of arrival in this window, in seconds with their fraction.
    const double now = double(QDateTime::currentMSecsSinceEpoch()) / 1000.0;

    system.distanceGraph->addData(now, double(target.range));
    system.speedGraph->addData(now, double(target.velocity));
    // Sign, leading zeros and two decimals in at least six characters: 3.5 becomes "+03.50 m", so
    // the text keeps its width up to 99.99.
    system.lcdDistance->setText(QString::asprintf("%+06.2f m", double(target.range)));
    system.lcdSpeed->setText(QString::asprintf("%+06.2f m/s", double(target.velocity)));
    // The right end lies 2 s ahead of now and the axis spans 30 s, so it runs from 28 s ago to
    // just past the newest point.
    for (QCustomPlot* plot : {ui->widget_Distance, ui->widget_Speed})
        plot->xAxis->setRange(now + 2, 30, Qt::AlignRight);
    replot();
    if (recordFile.isOpen()) record(system.id, target);
}

// Some models have none that zervlink reads as such, and in others it can be switched off.
void MainWindow::slot_NoTargetList(const QString& systemName)
{
    // Stands until the next target list writes its values over it.
    for (QCPItemText* text : {systems[systemName].lcdDistance, systems[systemName].lcdSpeed})
        text->setText("no target list");
    replot();
}

// ---- Recording ----

void MainWindow::on_actionRecord_triggered()
{
    QFileDialog dialog(this, "Save File", {}, "CSV (*.csv)");
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setDefaultSuffix("csv");
    dialog.setOption(QFileDialog::DontConfirmOverwrite); // it may look for the name without its suffix
    QString name;
    // Declining to replace a file opens the dialog again with that name filled in. Cancelling
    // leaves the name empty, which ends the loop.
    do {
        dialog.selectFile(name);
        name = dialog.exec() ? dialog.selectedFiles().first() : QString();
    } while (QFile::exists(name) && !mayReplace(this, name));
    recordFile.setFileName(name);
    // Unbuffered, so that a full disk shows at once, and a crash loses nothing.
    if (!recordFile.open(QIODevice::WriteOnly | QIODevice::Text | QIODevice::Unbuffered)) {
        showError(this, "Can not create playback file");
        return;
    }
    // The columns, and the semicolon after the last one, match the lines that record() writes.
    recordFile.write("Time;Sensor;Range;Velocity;\n");
    updateRecordActions();
    // Has no time limit, unlike showStatus, so it stays until another message takes its place.
    ui->statusBar->showMessage("started recording.");
}

void MainWindow::on_actionStop_triggered()
{
    // Checked while the file is still open, as its handle is needed. The error text is fetched
    // straight after, before another call can change errno.
    endRecording(isOnDisk(recordFile) ? QString() : "The recording is not whole: " + qt_error_string());
}

void MainWindow::endRecording(const QString& problem)
{
    // Closed before the actions are updated, which depend on it, and before the message box. While
    // that waits, target lists can still arrive, and they must find no open file to write to.
    recordFile.close();
    updateRecordActions();
    showStatus("stopped recording.");
    if (!problem.isEmpty()) showError(this, problem);
}

void MainWindow::record(int id, const ZervTarget& target)
{
    // Without C, the digits are those of the computer's language.
    const QString time = QLocale::c().toString(QDateTime::currentDateTime(), "yyyy.MM.dd hh:mm:ss");
    // Numbers get up to six significant digits and a decimal point whatever the language: sensor 1
    // at 3.5 with velocity -0.25 ends its line with ";1;3.5;-0.25;".
    const QByteArray line =
        QString("%1;%2;%3;%4;\n").arg(time).arg(id).arg(double(target.range)).arg(double(target.velocity)).toLatin1();
    // A failed write gives -1 and a full disk perhaps fewer bytes. The error text is put together
    // before endRecording closes the file, which would clear it.
    if (recordFile.write(line) != line.size()) endRecording("The recording ends here: " + recordFile.errorString());
}

void MainWindow::updateRecordActions()
{
    // A recording takes in all systems, so one that runs is enough to start it. It can be stopped
    // as long as the file is open, even if none runs any more.
    const bool running =
        std::any_of(systems.begin(), systems.end(), [](const System& system) { return system.running; });
    ui->actionRecord->setEnabled(running && !recordFile.isOpen());
    ui->actionStop->setEnabled(recordFile.isOpen());
}

// ---- The rest ----

void MainWindow::slot_Error(const QString& systemName, ZervResult result)
{
    showStatus(QString("%1: error %2").arg(systemName).arg(result));
}

// Gone after 5 seconds.
void MainWindow::showStatus(const QString& text) { ui->statusBar->showMessage(text, 5000); }

void MainWindow::on_actionAbout_triggered() { aboutDialog.show(); }

void MainWindow::on_actionExit_triggered() { close(); }

void MainWindow::closeEvent(QCloseEvent* event)
{
    // Ends the recording as the Stop action does, so a file that is not whole is still reported
    // before the window closes.
    if (recordFile.isOpen()) on_actionStop_triggered();
    event->accept();
}
