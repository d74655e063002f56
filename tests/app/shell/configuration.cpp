/*
 * Saves the configuration of one main window, loads it into another and compares the two, then
 * checks that a failed load or save names its file to the user. Both tests work through Window,
 * whose use arranges the answer to the file dialog before it triggers the menu entry. The file is
 * the one thing the two windows share. Values are chosen so that rounding, swapped fields and a
 * second load that adds instead of replacing would show.
 */
#include "shell/mainwindow.h"
#include "siteplan/configurationfile.h"
#include "siteplan/swplot.h"
#include "siteplan/wizard.h"
#include "windows.h"

#include <QAction>
#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLocale>
#include <QMessageBox>
#include <QRegularExpression>

namespace {

const char Save[] = "actionSave_Kavalo_Configuration_to_File", Load[] = "actionLoad_Kavalo_Configuration_from_File";

struct Window : MainWindow
{
    explicit Window(int productCode = 3437) : MainWindow(nullptr, productCode) {}

    void use(const char* action, const QString& file)
    {
        // Has to come first, as the trigger below is what asks for the file.
        chooseFile(file);
        findChild<QAction*>(action)->trigger();
    }
    swplot& view() { return *findChild<swplot*>(); }
    sw_siteplan_t& plan() { return view().plan; }
    // How the view is drawn, and what of it.
    QList<QDoubleSpinBox*> viewFields() { return findChildren<QDoubleSpinBox*>(QRegularExpression("^doubleSpin[^B]")); }
};

} // namespace

TEST(Configuration, ComesBackFromItsFile)
{
    // German writes 33.5 as 33,5, so numbers saved or read by the user's locale would show up
    // here. The default holds for the rest of the process.
    QLocale::setDefault(QLocale(QLocale::German));
    const QTemporaryDir folder;
    {
        Window window;
        window.findChild<QAction*>("actionConfiguration")->trigger();
        auto* wizard = window.findChild<class wizard*>();
        EXPECT_TRUE(wizard->isVisible());
        window.view().addZone(EditAlarmZones);
        window.plan().circleLine1 = 33.5f;
        window.plan().circleLine2 = 44.5f;
        window.findChild<QCheckBox*>("checkBoxHoldPlot")->click();
        window.findChild<QCheckBox*>("checkHideMoving")->click();
        // The fields get 1.5, 2.5 and so on, all different, so that swapped ones are noticed.
        double number = 0.5;
        for (QDoubleSpinBox* field : window.viewFields())
            field->setValue(++number);
        // Saved as site and loaded as site.kaf: saving adds the ending.
        window.use(Save, folder.filePath("site"));
        EXPECT_FALSE(wizard->isVisible());
    }
    Window window;
    std::vector<bool> held, hidden;
    QObject::connect(&window, &MainWindow::signalHoldPlot, [&](bool hold) { held.push_back(hold); });
    QObject::connect(&window, &MainWindow::signalHideStaticDetections, [&](bool hide) { hidden.push_back(hide); });
    // The second load must replace the first. If it added to it, two alarm zones would be counted.
    for (int round = 0; round < 2; ++round) {
        window.use(Load, folder.filePath("site.kaf"));
        EXPECT_EQ(window.findChild<QComboBox*>("comboBoxAlarmZones")->count(), 1);
        EXPECT_TRUE(window.findChild<QCheckBox*>("checkBoxHoldPlot")->isChecked());
        EXPECT_TRUE(window.findChild<QCheckBox*>("checkHideMoving")->isChecked());
        double number = 0.5;
        for (QDoubleSpinBox* field : window.viewFields())
            EXPECT_EQ(field->value(), ++number) << field->objectName().toStdString();
        // Ten fields were found, as 0.5 + 10 = 10.5; with none found the loop would have checked
        // nothing.
        EXPECT_EQ(number, 10.5);
        // The box shows whole numbers while the plan keeps 33.5, so filling the box must not write
        // its 33 back.
        EXPECT_EQ(window.findChild<QSpinBox*>("spinBox_Line1")->value(), 33);
        EXPECT_EQ(window.findChild<QSpinBox*>("spinBox_Line2")->value(), 44);
        EXPECT_EQ(window.plan().circleLine1, 33.5f);
    }
    // One signal for each of the two loads, even though the second changes nothing.
    EXPECT_EQ(held, std::vector<bool>(2, true));
    EXPECT_EQ(hidden, std::vector<bool>(2, false));
}

TEST(Configuration, TellsWhatWentWrong)
{
    const QTemporaryDir folder;
    const QString file = folder.filePath("site.kaf");
    Window window;
    window.use(Save, file);
    // Cuts the file short, so that loading meets an incomplete one.
    QFile::resize(file, 500);
    for (const auto& [action, name] : {std::pair(Load, file), {Save, QString("/proc/site.kaf")}}) {
        QString text;
        chooseFile(name);
        QObject::connect(&window, &MainWindow::signalHoldPlot, [] { ADD_FAILURE() << "something was loaded"; });
        // The message box holds up trigger until it is accepted, so a timer has to find and answer
        // it meanwhile.
        auto* const answer = new QTimer(&window);
        QObject::connect(answer, &QTimer::timeout, [&] {
            auto* box = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
            if (!box) return;
            text = box->text();
            box->accept();
        });
        answer->start(20);
        window.findChild<QAction*>(action)->trigger();
        // The timer's function refers to text, which ends with this turn of the loop.
        delete answer;
        EXPECT_TRUE(text.contains(name)) << text.toStdString();
    }
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
