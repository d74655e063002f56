/*
 * Holds the connection to one sensor and shows its settings on pages that depend on its model. The
 * constructor builds the widgets, fills the combo boxes and registers rows and fields, in this
 * order. openLink() then asks for the product and the serial number, decides whether the shown
 * values still belong to this sensor, marks them as outdated and picks the model, whose change in
 * the combo box rebuilds the tabs. Rows and pages share the list of fields, where field() keeps
 * one entry for each widget.
 */
#include "hwparam/hardwareparameterdialog.h"

#include "common/message.h"
#include "common/timenow.h"
#include "common/windowplace.h"
#include "hwparam/connectcomdialog.h"
#include "hwparam/formsetup.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

#include <QGraphicsPixmapItem>
#include <QRegularExpression>
#include <QScrollArea>
#include <QtMath>
#include <algorithm>

namespace {

// The view is the parent of the scene and deletes it. The scale has to be set before the height is
// taken, because the scene grows with its item: a height of 400.2 with a frame of 1 needs 401 + 2
// = 403 pixels. The view's minimum height is raised if needed, never lowered.
void showDiagram(QGraphicsView* view, const char* picture, double scale)
{
    auto* scene = new QGraphicsScene(view);
    QGraphicsPixmapItem* item = scene->addPixmap(QPixmap(picture));
    item->setScale(scale);
    item->setTransformationMode(Qt::SmoothTransformation);
    view->setScene(scene);
    const int height = qCeil(scene->height()) + 2 * view->frameWidth();
    view->setMinimumHeight(std::max(view->minimumHeight(), height));
}

} // namespace

// The link gets its ways back into the window here: a line for the log, a setting that was
// written, a count of unanswered calls, and the loss of the port. All four capture this, so the
// link must not call them once the window is being taken apart.
HardwareParameterDialog::HardwareParameterDialog()
    : ui(std::make_unique<Ui::HardwareParameterDialog>()),
      link([this](const QString& line) { appendCommandLog(line); },
           [this](const Setting& written) { noteWritten(written); },
           [this](int unanswered) { checkSensor(unanswered); }, [this] { leavePort(); })
{
    setupForm(*ui, this);
    setWindowTitle("Hardware Paramter Dialog v.1.013 (svn rev 14804)");
    shrinkToScreen(*this);
    ui->gridLayout_96->setRowStretch(2, 1); // the pages get all the height, and scroll

    showDiagram(ui->graphicsView_bgt24ltr22_rx, ":/bgt24ltr22_rx.png", 0.5);
    showDiagram(ui->graphicsView_bgt24ltr22_tx, ":/bgt24ltr22_tx.png", 0.5);
    showDiagram(ui->graphicsView_Diagramm, ":/BlockDiagramm.png", 0.3);
    showDiagram(ui->graphicsView_AFE5818_VCA, ":/AFE5818_VCA_Block_Diagram.png", 1);
    showDiagram(ui->graphicsView_CAL60A2T4R_Rx, ":/CAL60A2T4R_Rx_Block_Diagram.png", 1);
    initComboBoxes();
    // Comes after the combo boxes have their items, since the width that a box asks for can depend
    // on them.
    makeRoomForTexts();
    addRows();
    // There is no sensor yet, so the window starts in the same state as after a disconnect.
    setWidgetsEnabled(false);
    setADF5901FunctionMode(true);
    setADF5904FunctionMode(true);

    setTargetListInterfaceVisible(false); // until a sensor has told its interface
    for (QWidget* widget : ui->groupBox_12->findChildren<QWidget*>(QRegularExpression("rcsCalibrationReference")))
        widget->hide(); // Kavalo does not use these values
    // The first item of an empty box becomes the current one, and that change runs the slot for
    // the text. As long as no model is called like this, the slot shows every page.
    ui->comboBox_ShowProductHwParamterDialog->addItem("Show All Tabs");
    // A model without a product code cannot be recognised from a sensor, so it is not offered for
    // choice.
    for (const SensorModel& model : SensorModel::all())
        if (model.productCode) ui->comboBox_ShowProductHwParamterDialog->addItem(model.name);
    // The ADF4159 cannot be read: its words are the user's.
    for (QLineEdit* text : ui->tabWidget->findChildren<QLineEdit*>(QRegularExpression("^lineEdit_")))
        if (!ui->tab_adf4159->isAncestorOf(text)) field(text);
}

HardwareParameterDialog::~HardwareParameterDialog()
{
    link.close(); // while there is a log
}

// ---- The link ----

int HardwareParameterDialog::connectSensor(const QString& port, uint8_t address, int time)
{
    // The time is used twice: for the registration in openLink(), and from then on as the timeout
    // of the calls that use the member.
    timeout = time;
    return openLink(port, ZervBaud115200, address, time);
}

// Opens the port, asks for the product and brings the window into line with the sensor. A sensor
// that answers but refuses the product question stays connected under AssumedProductCode; one that
// does not answer is closed again. So the result alone does not tell whether there is a
// connection, and callers look at link.handle().
int HardwareParameterDialog::openLink(const QString& port, ZervBaudrate baudrate, uint8_t address,
                                      uint32_t registrationTimeout)
{
    int result = link.open(port, baudrate, address, registrationTimeout);
    // The product is asked only on an open port, and result then holds the first failure of the
    // two steps.
    if (result == ZervSuccess) result = link.call(SERIAL(Zerv_getProductInfo), timeout, &productCode);
    // Also replaces the code of the last sensor, which would otherwise still stand here after a
    // failure.
    if (result != ZervSuccess) productCode = AssumedProductCode;
    if (isUnanswered(result)) link.close(); // a guess would bring another model's settings into the sensor
    setWidgetsEnabled(link.handle());
    if (!link.handle()) {
        emit signal_connectingFailed(static_cast<ZervResult>(result));
        return result;
    }
    // A copy, because shownSensor is overwritten below and the comparison needs what was shown
    // before.
    const std::set<int64_t> last = shownSensor;
    // Without a shown model there is nothing to contradict, so value_or() makes the comparison
    // true.
    const bool isModelShown = shownModel.value_or(productCode) == productCode;
    const int64_t serialNumber = getSerialNumber();
    const bool isShown = serialNumber > 0 && last.count(serialNumber) && isModelShown; // new sensors all have number 0
    // If 4711 was shown and 4711 of the same model answers, its values stay as a first guess. With
    // another number, another model or a number of 0 they are dropped. On the first connection
    // last is empty and there is nothing to forget.
    if (!last.empty() && !isShown) forgetSensor();
    for (SettingField& field : fields) { // it may have been set up elsewhere meanwhile
        field.doubt();
        field.setOutdated();
    }
    shownSensor = {serialNumber};
    shownModel = productCode;
    // Has to come before selectProduct(), which may build pages that read at once, and these
    // should already use the right parameter.
    useAzimuthCalibrationOf(SensorModel::of(productCode));
    // Works through the combo box: its slot builds the tabs. If the box already has this text
    // there is no signal, and the tabs stay as they are.
    selectProduct(productCode);
    emit signal_connected();
    showOutdatedSoon();
    return result;
}

void HardwareParameterDialog::disconnectSensor()
{
    link.close();
    setWidgetsEnabled(false);
}

void HardwareParameterDialog::on_actionConnect_to_COM_port_triggered()
{
    ConnectCOMDialog chooser(this);
    if (chooser.exec() != QDialog::Accepted) return;
    // Any rate other than 1000000 is opened as 115200. The 5000 is for the registration; the
    // member timeout keeps its earlier value.
    const int result = openLink(chooser.portName(), chooser.baudRate() == 1000000 ? ZervBaud1000000 : ZervBaud115200,
                                chooser.address(), 5000);
    // Asks for the handle and not for the result, because a refused product question still leaves
    // a working connection.
    if (!link.handle()) {
        messageBox(this, QMessageBox::Warning, connectFailure(chooser.portName(), result));
        return;
    }
    on_pushButton_Read_Standart_clicked(); // the page may still name another sensor
    emit signalConnectedCOM();
}

// disconnectSensor() closes the link quietly. This way also emits signalDisconnectCOM(), so other
// windows learn of it.
void HardwareParameterDialog::on_actionDisconnect_COM_triggered()
{
    disconnectSensor();
    emit signalDisconnectCOM();
}

// An unplugged port never comes back on its handle. The call that found it out has to return first.
void HardwareParameterDialog::leavePort()
{
    const auto disconnect = [this, gone = link.handle()] {
        // The handle was noted when the port was lost. If the link has been closed or opened anew
        // before this runs, the handles differ and the new connection is left alone.
        if (link.handle() == gone) on_actionDisconnect_COM_triggered();
    };
    QMetaObject::invokeMethod(this, disconnect, Qt::QueuedConnection);
}

// Disables all that needs a sensor. What stands behind the tab widget is disabled in the form, too.
void HardwareParameterDialog::setWidgetsEnabled(bool enable)
{
    // The ways to connect are enabled exactly when all the rest is not, so a second connection
    // cannot be opened over the first from here.
    ui->actionConnect_to_COM_port->setEnabled(!enable);
    ui->pushButton_Connect->setEnabled(!enable);
    ui->actionDisconnect_COM->setEnabled(enable);
    ui->pushButton_Disconnect->setEnabled(enable);
    ui->comboBox_ShowProductHwParamterDialog->setEnabled(enable);
    ui->tabWidget->setEnabled(enable);
    ui->pushButton_Read_Standart->setEnabled(enable);
    ui->checkBox_Standart_TargetlistOutput->setEnabled(enable);
    ui->checkBox_Standart_RawDataOutput->setEnabled(enable);
    for (QWidget* widget : {ui->comboBox_txDriverGain, ui->comboBox_txOutputGain, ui->comboBox_rxHpfFreq,
                            ui->comboBox_rxHpfGain, ui->comboBox_rxVgaGain})
        widget->setEnabled(enable);
    ui->pushButton_bgt24ltr22_ramRead->setEnabled(enable);
    ui->pushButton_bgt24ltr22_ramWrite->setEnabled(enable);
    for (QComboBox* field : ui->tab_AK5804->findChildren<QComboBox*>())
        field->setEnabled(enable);
    for (QPushButton* button : ui->tab_AK5804->findChildren<QPushButton*>())
        button->setEnabled(enable);
}

// ---- What other windows ask for ----

QString HardwareParameterDialog::readSerialNumber()
{
    const int64_t number = getSerialNumber();
    SettingField& shown = field(ui->lineEdit_serialNumber);
    // The field shows a failure for NotTold, but the returned text is the number in any case.
    // Callers have to compare it with NotTold themselves.
    number == NotTold ? shown.showFailure() : shown.show(QString::number(number));
    return QString::number(number);
}

QString HardwareParameterDialog::readFirmwareVersion()
{
    uint16_t major, digits, minor;
    const bool read = getFirmwareVersion(major, digits, minor);
    // The minor number is filled up with zeros to the places the sensor tells: major 1, minor 5
    // and digits 2 give "1.05", not "1.5". More than 10 places are not filled.
    const QString version = QString("%1.%2").arg(major).arg(minor, std::min<int>(digits, 10), 10, QChar('0'));
    ui->lineEdit_Firmware->setText(read ? version : "n.a.");
    return read ? version : "-1";
}

// Asks the sensor anew and leaves the member productCode as it is. A failure gives "-1", as with
// the firmware version.
QString HardwareParameterDialog::readProductCode()
{
    uint16_t code;
    return link.call(SERIAL(Zerv_getProductInfo), 1000, &code) == ZervSuccess ? QString::number(code) : "-1";
}

bool HardwareParameterDialog::getFirmwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    // The three numbers are set first, so the caller has defined values even if the call fails.
    // The two methods below do the same.
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getFirmwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

bool HardwareParameterDialog::getRfeHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getRfeHardwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

bool HardwareParameterDialog::getDspHardwareVersion(uint16_t& major, uint16_t& digits, uint16_t& minor)
{
    major = digits = minor = 0;
    return link.call(SERIAL(Zerv_getDspHardwareVersion), 1000, &major, &digits, &minor) == ZervSuccess;
}

void HardwareParameterDialog::appendCommandLog(const QString& text)
{
    QPlainTextEdit* log = ui->plainTextEdit_commandLog;
    // The text goes in at the cursor, which a click of the user may have moved into older lines.
    // The second move, after inserting, scrolls the new line into view.
    log->moveCursor(QTextCursor::End);
    log->insertPlainText(timeNow("dd.MM.yyyy - hh:mm:ss: ") + text + "\n");
    log->moveCursor(QTextCursor::End);
}

void HardwareParameterDialog::on_pushButton_ClearCommandLog_clicked() { ui->plainTextEdit_commandLog->clear(); }

// ---- The pages of a product ----

void HardwareParameterDialog::on_comboBox_ShowProductHwParamterDialog_currentTextChanged(const QString& text)
{
    // Finds the pages by the name in the box, the same name that selectProduct() puts there. A
    // text that is no model's name leads to all pages.
    for (const SensorModel& model : SensorModel::all())
        if (text == model.name) return showProductTabs(model.pages);
    showProductTabs(SensorModel::EveryPage);
}

void HardwareParameterDialog::selectProduct(uint16_t product)
{
    const SensorModel& model = SensorModel::of(product);
    // A model without a product code is the sign of an unknown product. The pages of the assumed
    // product are shown in its place.
    const SensorModel& shown = model.productCode ? model : SensorModel::of(AssumedProductCode);
    ui->comboBox_ShowProductHwParamterDialog->setCurrentText(shown.name);
}

// Rebuilds the tabs for one set of pages, prepares the pages that need it and adds them in the
// order of the table. The pages themselves are kept from one product to the next.
void HardwareParameterDialog::showProductTabs(SensorModel::Pages shown)
{
    const SensorLink::Series series(link);
    using M = SensorModel;
    // Each entry of the table lists the sets it belongs to as bits, and a page is added if one of
    // them is shown. tab_cal60a2t4r stands there twice, so that it comes second for a transceiver
    // and far back among all pages, each time with its own caption.
    constexpr int All = M::EveryPage, General = M::GeneralPages, LongRange = M::LongRangePages, Mimo = M::MimoPages,
                  Door = M::DoorPages, Transceiver = M::TransceiverPages, Dsp = M::DspPages;
    // clang-format off
    const struct { QWidget* page; const char* caption; int sets; } pages[] = {
        {ui->tab_product,                   "&Product setting",           All | Door | Mimo | LongRange | Transceiver | General},
        {ui->tab_cal60a2t4r,                "&CALXXA2T4R",                Transceiver},
        {ui->tab_BGT24LTR22,                "&BGT24LTR22",                Door},
        {ui->tab_Zerv3417,                  "&Zerv-3417 Functions",       Door},
        {ui->tab_AK5804,                    "&AK8504 setting",            All | Mimo | LongRange | Transceiver | General},
        {ui->tab_interference,              "&Interference",              All | Door | General},
        {ui->tab_threshold,                 "&Threshold",                 All | Door | LongRange | General},
        {ui->tab_signalProcessing,          "&Signal-Processing",         All | Door | Mimo | LongRange | General},
        {ui->tab_dbf,                       "&DBF",                       All | Door | LongRange | General},
        {ui->tab_clustering,                "&Clustering",                All | Door | Mimo | LongRange | General},
        {ui->tab_rcs,                       "&RCS",                       All | Door | Mimo | LongRange | General},
        {ui->tab_stopBar,                   "&Stop Bar",                  All | General},
        {ui->tab_ethernet_netSettings,      "&Network ipConfig",          All | Mimo | LongRange | Transceiver | General},
        {ui->tab_DSP3659_generalFunctions,  "&DSP3659 Functions",         All | Dsp},
        {ui->tab_DSP3659_debugFunctions,    "&Debug functions",           All | Dsp},
        {ui->tab_adf4159,                   "&ADF4159 (PLL)",             All | Dsp},
        {ui->tab_adf5901,                   "&ADF5901 (VCO)",             All | Dsp},
        {ui->tab_adf5904,                   "&ADF5904 (Mixer)",           All | Dsp},
        {ui->tab_afe5818,                   "&AFE5818",                   All | Dsp},
        {ui->tab_cal60a2t4r,                "&CAL60A2T4R",                All},
        {ui->tab_sync,                      "&Sync",                      All | Dsp},
        {ui->tab_commandLog,                "&Command log",               All | Dsp | Transceiver},
        {ui->tab_detectionDopplerDirection, "&DetectionDopplerDirection", All | Mimo},
        {ui->tab_errorBuffer,               "&Error Buffer",              All | Door},
    };
    // clang-format on
    {
        // No page of the last product asks this sensor anything on its way out.
        const QSignalBlocker blocker(ui->tabWidget);
        // clear() takes the pages out but does not delete them, so scrollAreaOf() can find their
        // scroll areas again.
        ui->tabWidget->clear();
    }
    if (shown & (All | Mimo)) initDirectParameterAccess();
    // These values are read while the tabs are being built. click() does nothing on a disabled
    // button, so the first of these reads needs the widgets enabled, which openLink() does before
    // it selects the product.
    if (shown == Door) {
        ui->pushButton_bgt24ltr22_ramRead->click();
        readZerv3417TxAntenna();
        readZerv3417DacValue();
        readZerv3417PwmDutyCycle();
    }
    if (shown == Dsp) {
        setADF5901FunctionMode(true);
        setADF5904FunctionMode(true);
        QComboBox* mixers = ui->comboBox_adf5904_selMixer;
        // This runs each time the pages are built, so the old items have to go or the list would
        // grow.
        mixers->clear();
        mixers->addItems({"Mixer (all)", "Mixer (Channel 1-4)", "Mixer (Channel 5-8)", "Mixer (Channel 9-12)",
                          "Mixer (Channel 13-16)", "Mixer (Channel 17-20", "Mixer (Channel 21-24)",
                          "Mixer (Channel 25-28)", "Mixer (Channel 29-32)", "none"});
        mixers->setCurrentText("none");
    }
    // The first tab added becomes the current one, and the signals are no longer blocked. For the
    // DSP set that is the page of general functions, so on_tabWidget_currentChanged() reads its
    // values at once.
    for (const auto& [page, caption, sets] : pages)
        if (sets & shown) ui->tabWidget->addTab(scrollAreaOf(page), caption);
    ui->pB_WriteBufferToFlash->setVisible(shown & (All | Door));
}

// These pages show what the sensor has now.
void HardwareParameterDialog::on_tabWidget_currentChanged()
{
    // The tabs hold scroll areas, not the pages, so the page is fetched from inside. Without a
    // current tab both pointers are null and no comparison fits.
    const auto* area = qobject_cast<QScrollArea*>(ui->tabWidget->currentWidget());
    const QWidget* page = area ? area->widget() : nullptr;
    if (page == ui->tab_DSP3659_debugFunctions) on_pushButton_3659_UpdateIoStates_clicked();
    if (page == ui->tab_adf5901) on_pushButton_adf5901_ReadBackRegisters_clicked();
    if (page == ui->tab_DSP3659_generalFunctions) on_pushButton_DSP_3659_UpdateFunctionTabValues_clicked();
    if (page == ui->tab_sync) on_pushButton_ReadSync_clicked();
}

// A page that is larger than the window scrolls.
QScrollArea* HardwareParameterDialog::scrollAreaOf(QWidget* page)
{
    // Inside a scroll area, the parent of a page is the viewport and the parent of that is the
    // area. A page seen for the first time still has the tab widget's own parts above it, so the
    // cast fails and an area is made.
    if (auto* area = qobject_cast<QScrollArea*>(page->parentWidget()->parentWidget())) return area;
    const QRect content = page->childrenRect();
    // A page without a layout tells no size, and the resizable area would squeeze it to the window
    // instead of scrolling. Its size comes from its children: a right edge at 790 gives a minimum
    // width of 800.
    if (!page->layout()) page->setMinimumSize(content.right() + 10, content.bottom() + 10);
    auto* area = new QScrollArea(ui->tabWidget);
    area->setFocusPolicy(Qt::NoFocus);
    area->setFrameShape(QFrame::NoFrame);
    area->setWidgetResizable(true);
    // The area takes over the page here and becomes its owner.
    area->setWidget(page);
    page->show(); // the tab widget has hidden it
    return area;
}

// The form tells some limits in pixels. Where the desktop enlarges the texts, those that are too small are lifted.
void HardwareParameterDialog::makeRoomForTexts()
{
    QList<QWidget*> widgets = ui->tabWidget->findChildren<QWidget*>();
    // findChildren() lists a parent before its children. Turned round, the inner widgets are
    // corrected first, and the outer ones are measured with these corrections.
    std::reverse(widgets.begin(), widgets.end()); // how much one needs depends on those in it
    for (QWidget* widget : widgets) {
        const auto isTooLittle = [=](int width) { return width < widget->minimumSizeHint().width(); };
        const int least = widget->minimumWidth(), most = widget->maximumWidth();
        // A minimum of 0 counts as none, so the layout goes by the widget's own hint again.
        if (least > 0 && isTooLittle(least)) widget->setMinimumWidth(0);
        // An upper limit is lifted only for a widget with a layout, whose hint comes from what it
        // holds. Other widgets keep the limit set in the form.
        if (most < QWIDGETSIZE_MAX && widget->layout() && isTooLittle(most)) widget->setMaximumWidth(QWIDGETSIZE_MAX);
    }
    // The boxes of the stop bar have no layout.
    const QSize lacking = (ui->layoutWidget->minimumSizeHint() - ui->layoutWidget->size()).expandedTo({0, 0});
    // All five grow by the same amount, which is never negative, so nothing shrinks where the
    // texts already fit.
    for (QWidget* box : std::initializer_list<QWidget*>{ui->groupBox_8, ui->layoutWidget, ui->groupBox_13,
                                                        ui->layoutWidget_2, ui->groupBox_14})
        box->resize(box->size() + lacking);
    ui->groupBox_13->move(ui->groupBox_13->pos() + QPoint(0, lacking.height()));
    // Two boxes above this one have grown, so it moves twice as far: if 12 pixels are lacking,
    // groupBox_13 goes down by 12 and this one by 24.
    ui->groupBox_14->move(ui->groupBox_14->pos() + QPoint(0, 2 * lacking.height()));
}

void HardwareParameterDialog::initComboBoxes()
{
    for (QComboBox* location :
         {ui->comboBox_Standart_RampA_Location, ui->comboBox_Standart_RampB_Location,
          ui->comboBox_Standart_ModulationBandwith_Location, ui->comboBox_Standart_RangeFactor_Location,
          ui->comboBox_Standart_OffsetFactor_Location})
        location->addItems({"EEPROM", "RAM"});
    ui->comboBox_Standart_CalibrationMatrix->addItems({"0", "1", "2", "3", "4", "5", "6", "7"});

    // Items that stand for a value of the sensor: these from 0 on, or from another first value.
    const auto fill = [](const std::vector<QComboBox*>& boxes, const QStringList& items, int first = 0, int step = 1) {
        // The data of an item is first + step * its position, and "n.a." gets none, so it cannot
        // be mistaken for a value. The position counts "n.a." as well, so it has to stand last or
        // the items behind it would be off by one step.
        for (QComboBox* box : boxes)
            for (int i = 0; i < items.size(); ++i)
                box->addItem(items[i], items[i] == "n.a." ? QVariant() : first + step * i);
    };
    // Starts at 1, so "Tx 1" stands for 1 and "Tx 4" for 4.
    fill({ui->comboBox_Standart_AntennaSwitch}, {"Tx 1", "Tx 2", "Tx 3", "Tx 4", "n.a."}, 1);
    fill({ui->comboBox_MIMO_RangeWindow, ui->comboBox_MIMO_RangeWindow_EEPROM, ui->comboBox_MIMO_DopplerWindow,
          ui->comboBox_MIMO_DopplerWindow_EEPROM},
         {"Hanning", "Hamming", "Blackman", "Rect", "n.a."});
    fill({ui->comboBox_signalProcessingAzimuthAngleCalculationType_RAM,
          ui->comboBox_signalProcessingAzimuthAngleCalculationType_EEPROM},
         {"DBF-Classic", "Compressive Sensing", "n.a."});
    // Starting at -1 makes each value equal to its text: "-1" is item 0 and "7" is item 8, which
    // gives -1 + 8 = 7.
    fill({ui->comboBox_MIMO_EnableWorstChannel, ui->comboBox_MIMO_EnableWorstChannel_EEPROM},
         {"-1", "0", "1", "2", "3", "4", "5", "6", "7"}, -1);
    // Counts down from 1, so that On, the first item, stands for 1 and Off for 0.
    fill({ui->comboBox_targetClusteringEnable_RAM, ui->comboBox_targetClusteringEnable_EEPROM,
          ui->comboBox_targetClusteringStaticTargetEnable_RAM, ui->comboBox_targetClusteringStaticTargetEnable_EEPROM},
         {"On", "Off", "n.a."}, 1, -1);
    fill({ui->comboBox_timeClusteringType_RAM, ui->comboBox_timeClusteringType_EEPROM},
         {"Off", "relative Clustering", "n.a."});
    fill({ui->comboBox_txDriverGain}, {"Low", "Medium Low", "Medium High", "High"});
    fill({ui->comboBox_txOutputGain},
         {"0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12", "13", "14", "15"});
    fill({ui->comboBox_rxHpfFreq}, {"20kHz", "50kHz", "80kHz", "100kHz"});
    fill({ui->comboBox_rxHpfGain}, {"30dB", "18dB"});
    fill({ui->comboBox_rxVgaGain}, {"0dB", "5dB", "10dB", "15dB", "20dB", "25dB", "30dB"});
    fill({ui->comboBox_Zerv3417_txAntenna}, {"Tx off", "Tx 1", "Tx 2"});
    fill({ui->comboBox_Zerv3417_deviceMode}, {"Mode Security", "Mode DoorOpener"});

    // Collects the boxes of channels 1 to 4 for a name with %1 in the channel's place, so that all
    // four get the same items.
    const auto channels = [this](const char* name) {
        std::vector<QComboBox*> boxes;
        for (int channel = 1; channel <= 4; ++channel)
            boxes.push_back(numbered<QComboBox>(name, channel));
        return boxes;
    };
    fill(channels("comboBox_Channel_%1_HPFa_Gain"),
         {"AK5804_HPFa_3dB", "AK5804_HPFa_6dB", "AK5804_HPFa_9dB", "AK5804_HPFa_12dB", "AK5804_HPFa_15dB",
          "AK5804_HPFa_18dB", "AK5804_HPFa_21dB", "AK5804_HPFa_24dB", "AK5804_HPFa_27dB", "AK5804_HPFa_30dB",
          "AK5804_HPFa_33dB", "n.a."});
    fill(channels("comboBox_Channel_%1_HPFb_Gain"),
         {"AK5804_HPFb_0dB", "AK5804_HPFb_6dB", "AK5804_HPFb_12dB", "AK5804_HPFb_18dB", "AK5804_HPFb_24dB", "n.a."});
    for (const char* name : {"comboBox_Channel_%1_HPFa_Cutoff", "comboBox_Channel_%1_HPFb_Cutoff"})
        fill(channels(name),
             {"AK5804_Cutoff_50KHz", "AK5804_Cutoff_71KHz", "AK5804_Cutoff_100KHz", "AK5804_Cutoff_141KHz",
              "AK5804_Cutoff_200KHz", "AK5804_Cutoff_283KHz", "AK5804_Cutoff_400KHz", "AK5804_Cutoff_566KHz", "n.a."});
    for (const char* name : {"comboBox_Channel_%1_HPFa_Bypass", "comboBox_Channel_%1_HPFb_Bypass"})
        fill(channels(name), {"AK5804_BypassOFF", "AK5804_BypassON", "n.a."});
    fill({ui->comboBox_Decimation},
         {"AK5804_Decimation_1d4", "AK5804_Decimation_1d8", "AK5804_Decimation_1d16", "AK5804_Decimation_1d24",
          "AK5804_Decimation_1d32", "AK5804_Decimation_1d64", "n.a."});

    // No sensor has this parameter.
    for (QComboBox* box : {ui->comboBox_timeClusteringEnable_RAM, ui->comboBox_timeClusteringEnable_EEPROM})
        box->addItem("OFF");
    for (QWidget* widget : ui->groupBox_4->findChildren<QWidget*>(QRegularExpression("_timeClusteringEnable_")))
        widget->setEnabled(false);
}

// ---- Pages of parameter rows ----

void HardwareParameterDialog::addRows()
{
// Takes the name of the EEPROM widget separately, for pages where it does not follow from the
// other name. The row itself is called after the first.
#define MIMO_ROW(prefix, kind, name, eepromName, parameter, ...)                                                       \
    addRow(#name, parameters::parameter, ui->kind##_MIMO_##name, ui->kind##_MIMO_##eepromName, __VA_ARGS__);
// Builds both widget names from one: comboBox and targetClusteringEnable give
// comboBox_targetClusteringEnable_RAM and comboBox_targetClusteringEnable_EEPROM. The bare name
// becomes the name of the row, by which row() finds it.
#define ROW(kind, name, parameter, ...)                                                                                \
    addRow(#name, parameters::parameter, ui->kind##_##name##_RAM, ui->kind##_##name##_EEPROM, __VA_ARGS__);
    using namespace tables;
    INTERFERENCE_ROWS(ROW)
    THRESHOLD_ROWS(MIMO_ROW, ROW)
    SIGNAL_PROCESSING_ROWS(MIMO_ROW, ROW)
    DBF_ROWS(ROW)
    CLUSTERING_ROWS(ROW)
    addStopBarRows();
    // Rows are kept in the order in which they are added, so these calls and the tables above also
    // fix the order within the list.
    addDetectionRows();
    addAk5804Rows();
    addAfe5818Rows();
    addCal60a2t4rRows();

    rcsAmplitude(ZervRam);
    rcsAmplitude(ZervEeprom);
    addProductRows();
    addNetworkRows();
    addBgt24ltr22Rows();
    addDoorSensorRows();
    addPlainFields();
}

// What shows the sensor beside the rows.
void HardwareParameterDialog::addPlainFields()
{
    // A reader is what a field calls to get its value from the sensor again. Each of these reuses
    // the method that also serves the page, so a refresh and a click show the same.
    field(ui->lineEdit_serialNumber).setReader([this] { readSerialNumber(); });
    field(ui->comboBox_FrequencyChannel).setReader([this] { readFrequencyChannel(); });
    field(ui->radioButtonTargetListInterfaceETH).setReader([this] { on_pushButton_ReadTargetListInterface_clicked(); });
    field(ui->radioButton_CAL60A2T4R_Tx_CW_Mode).setReader([this] { readModulationMode(); });
    field(ui->spinBox_DSP_3659_VcoCalibRefCode).setReader([this] { readVcoCalibrationCode(); });
    field(ui->spinBox_adf5901_VcoTxAmpCalRefCode).setReader([this] { readVcoRegister(1); });
    // The lambda copies number, so each of the registers 0 to 11 is asked for by its own reader.
    for (int number = 0; number <= 11; ++number)
        vcoRegister(number).setReader([=] {
            const QSignalBlocker quiet(ui->comboBox_adf5901_TxOutputEnable); // its change would be sent
            readVcoRegister(number);
        });
    field(ui->comboBox_adf5901_TxOutputEnable);
    field(ui->comboBox_freqChannel).setReader([this] { readSync(0, "FREQUENCY_CHANNEL", ui->comboBox_freqChannel); });
    field(ui->comboBox_syncMode).setReader([this] { readSync(1, "MODE", ui->comboBox_syncMode); });
    // The items come from the form without values. The channels count from 1, so the first item
    // gets 1, while the modes count from 0.
    for (const auto& [items, first] : {std::pair(ui->comboBox_freqChannel, 1), std::pair(ui->comboBox_syncMode, 0)})
        for (int item = 0; item < items->count(); ++item)
            items->setItemData(item, item + first);
    for (QWidget* page : {ui->tab_DSP3659_generalFunctions, ui->tab_DSP3659_debugFunctions, ui->tab_adf5904,
                          ui->tab_sync, ui->tab_ethernet_netSettings}) {
        for (QCheckBox* box : page->findChildren<QCheckBox*>())
            field(box);
        // Spin boxes that the user can edit are inputs for a command and not the sensor's values,
        // so they are left out here.
        for (QAbstractSpinBox* box : page->findChildren<QAbstractSpinBox*>())
            if (box->isReadOnly()) field(box);
    }
}

void HardwareParameterDialog::addRow(const char* name, const SensorParameter& parameter, QWidget* ramField,
                                     QWidget* eepromField, const ParameterRow::Failure& readFailure,
                                     const ParameterRow::Failure& writeFailure, const ParameterRow::Special& special)
{
    // A larger unit means fewer steps in the field: 1000 steps with a unit of 100 leave 10. The
    // division applies to the fields of both locations.
    const double steps = parameter.steps / special.unit;
    rows.emplace_back(name, link, ParameterRow::callsOf(parameter, link, special),
                      ParameterRow::Fields{&field(ramField, steps, parameter.isWhole)},
                      ParameterRow::Fields{&field(eepromField, steps, parameter.isWhole)}, readFailure, writeFailure);
    // The buttons are found by the name of the row, as in
    // pushButton_dbfThresholdAzimuthSteps_RAM_write. A row marked as read-only needs both buttons
    // in the form, because the result of findChild() is used unchecked.
    if (special.isReadOnly)
        for (const char* button : {"pushButton_%1_RAM_write", "pushButton_%1_EEPROM_write"})
            findChild<QPushButton*>(QString(button).arg(name))->setEnabled(false);
}

// The name must belong to a row that has been added, since the result of the search is used
// without a check. If two rows had one name, the first would be found.
ParameterRow& HardwareParameterDialog::row(const char* name)
{
    return *std::find_if(rows.begin(), rows.end(), [=](const ParameterRow& row) { return row.isCalled(name); });
}

// Returns the entry of the widget, or makes one on the first call. For a known widget steps and
// isWhole are ignored, so the first call decides them: the rows have to be added before anything
// asks for the same widget without these values.
SettingField& HardwareParameterDialog::field(QWidget* widget, double steps, bool isWhole)
{
    for (SettingField& field : fields)
        if (field.widget == widget) return field;
    // Rows keep pointers to these entries and readers keep references, so the list must be of a
    // kind that leaves its elements in place when it grows.
    return fields.emplace_back(widget, link, steps, isWhole);
}

void HardwareParameterDialog::useAzimuthCalibrationOf(const SensorModel& model)
{
    // One row serves two kinds of models: those with mimoAzimuth keep the switch in another
    // parameter. Exchanging the calls leaves the row's fields and its place in the list untouched.
    row("signalProcessingAzimutAngleCalibrationEnable")
        .useCalls(
            model.mimoAzimuth
                ? ParameterRow::callsOf(parameters::MIMO_PARAMETER_UI16_DBF_ENABLE_CALIBRATION, link, {})
                : ParameterRow::callsOf(parameters::ProcessingAzimuthAngleCalibrationEnable, link, tables::SlowWrite));
}
