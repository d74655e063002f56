// What the hardware parameter dialog does with whole parameter sets, in the sensor and in files.
#include "common/choosefile.h"
#include "common/guiwait.h"
#include "common/message.h"
#include "common/replacefile.h"
#include "hwparam/hardwareparameterdialog.h"
#include "paramsets/parameterfile.h"
#include "paramsets/scrambling.h"
#include "paramsets/sensortransfer.h"

#include <QDir>
#include <QFile>
#include <QScopedValueRollback>
#include <algorithm>

namespace {

// Once the sensor says nothing, the transfer gives false, and what it named stands.
template <class Transfer> bool whileStopped(SensorLink& link, QString* errorText, Transfer transfer)
{
    // Stays false when the stop gets no answer or the transfer loses the sensor. A failed restart
    // is then not named below, so it cannot hide the call that failed first.
    bool answers = false;
    const int started = link.whileStopped(2000, [&](int stopped) {
        // A sensor that refuses to stop is named but still gets its transfer; only silence ends
        // the matter here.
        if (stopped != ZervSuccess) *errorText = "Zerv_StopAcquisition";
        if (isUnanswered(stopped)) return;
        pause(2000);
        answers = transfer();
    });
    // Only after a transfer that was answered to its end does the restart's name replace what was
    // noted before.
    if (started != ZervSuccess && answers) *errorText = "Zerv_StartAcquisition";
    // The text itself is the result, so it must be empty on entry: the write clears it, the read
    // relies on its caller.
    return errorText->isEmpty();
}

void showResult(QWidget* window, QMessageBox::Icon icon, const QString& text, const QString& detail = {},
                const char* title = "Kavalo")
{
    messageBox(window, icon, detail.isEmpty() ? text : text + "\n" + detail, title);
}

// A file may have any number of them.
QString listOf(const QStringList& names)
{
    // Line breaks and runs of spaces within the names become single spaces. Of 1600 characters the
    // first 1500 are shown, followed by the dots, to keep the message box readable.
    const QString text = names.join(", ").simplified();
    return text.size() > 1500 ? text.left(1500) + " ..." : text;
}

constexpr const char* Damaged = "Error: Could not read parameter file. File seems to be corrupted or not valid.";

LastFolder lastFolder() { return {"SaveParameterFile", WindowSettings}; }

bool isWantedForThisSensor(QWidget* window)
{
    return messageBox(window, QMessageBox::Information,
                      "File does not match to connected Sensor! Would you like to use these parameters?",
                      "Parameter Info", QMessageBox::Ok | QMessageBox::Cancel, QMessageBox::Cancel) == QMessageBox::Ok;
}

// The content decides the direction, not the file's name. A second call therefore turns the result
// back, which the conversion of a file uses as its test.
QByteArray convert(const QByteArray& text)
{
    return isScrambledParameterText(text) ? unscrambleParameterText(text) : scrambleParameterText(text);
}

// Plain files are known by their names.
QString convertedName(QString name, bool toPlain)
{
    // To plain, "a.log" becomes "a_decrypted.log", and a name with the mark stays. The other way
    // "a_decrypted.log" becomes "a.log". A name without ".log" is kept whole, since left(-1) gives
    // all of it: "a.txt" becomes "a.txt_decrypted.log".
    const QString mark = "_decrypted";
    if (!toPlain) return name.remove(mark);
    return name.contains(mark) ? name : name.left(name.indexOf(".log")) + mark + ".log";
}

} // namespace

// ---- In the sensor ----

bool HardwareParameterDialog::readParameterSetFromSensor(sensorParameterSet_t* set, QString* errorText)
{
    // What the sensor does not deliver stays in its reset state instead of keeping something from
    // before.
    resetSensorParameterSet(set);
    return whileStopped(link, errorText, [&] { return readParameters(link, productCode, *set, *errorText); });
}

bool HardwareParameterDialog::writeParameterSetToSensor(sensorParameterSet_t set, QString* errorText)
{
    // Loading from a file passes a text that already names a call. Left in place, it would make
    // whileStopped report a failure after a successful write.
    errorText->clear();
    // Holds during the write and the reading back, and returns to its former value on leaving,
    // whatever the outcome.
    const QScopedValueRollback<bool> replacing(replacesEntered, true);
    return whileStopped(link, errorText, [&] {
        // Reading back happens within the same stop, and only after all writing was answered.
        const bool answers = writeParameters(link, productCode, set, *errorText) && readOutdated();
        if (!answers) forgetFields(); // it may have new values all the same
        return answers;
    });
}

// What has been written. False when the sensor does not answer.
bool HardwareParameterDialog::readOutdated()
{
    // Stops at the first field whose reading is not answered, so a silent sensor is not waited for
    // once per field.
    return std::all_of(fields.begin(), fields.end(), [](SettingField& field) { return field.readOutdated(); });
}

bool HardwareParameterDialog::enableRawOutputDebug()
{
    // Each call needs the success of the one before it. Without a handle nothing is sent at all.
    return link.handle() && link.call(SERIAL(Zerv_StopAcquisition), 2000) == ZervSuccess &&
           link.call(SERIAL(Zerv_StartRawOutput), 2000, uint8_t(1)) == ZervSuccess &&
           link.call(SERIAL(Zerv_StartAcquisition), 2000) == ZervSuccess;
}

// ---- In files ----

// Another sensor may have been plugged in since the link was opened, perhaps of another model. One that refuses to tell
// it is taken for the same.
bool HardwareParameterDialog::askForModel()
{
    link.askAfterPause();
    return !isUnanswered(link.call(SERIAL(Zerv_getProductInfo), 2000, &productCode));
}

void HardwareParameterDialog::saveParametersToFile(const LastFolder& folder)
{
    const QString path =
        chooseFileToSave(this, tr("Save Parameter to file"), {}, "log", folder, tr("Parameterfile(*.log)"));
    // Cancelling ends it before the sensor is asked or its acquisition stopped.
    if (path.isEmpty()) return;

    sensorParameterSet_t set;
    QString failedCall;
    // The model has to be known first, because the product code decides how the set is read.
    const bool isRead = askForModel() && readParameterSetFromSensor(&set, &failedCall);
    // An empty set lacks everything this model can have. If the set just read lacks exactly the
    // same, nothing came from the sensor and no file is written. If it lacks only some, the file
    // is written and the message lists them.
    const QStringList missing = missingParameters(productCode, set), all = missingParameters(productCode, {});
    if (!isRead || missing == all)
        return showResult(this, QMessageBox::Critical, "Error: Could not read all parameter from sensor.");
    const QString problem = writeParameterFile(path, productCode, set);
    if (!problem.isEmpty())
        return showResult(this, QMessageBox::Critical, "Error: Could not write parameter to file.", problem);
    showResult(this, QMessageBox::Information, "Parameter successfully written to file!",
               "They are those of the sensor´s EEPROM." + (missing.isEmpty() ? "" : " Missing: " + listOf(missing)));
}

void HardwareParameterDialog::loadParametersFromFile(const LastFolder& folder)
{
    const QString path = chooseFileToOpen(this, tr("Read parameter from file"), tr("Parameterfile (*.log)"), folder);
    if (path.isEmpty()) return;

    // Names the call for the case that the sensor does not tell its model, when the write that
    // would set the text is never reached.
    QString reason, failedCall = "Zerv_getProductInfo";
    // Read before the sensor is asked, so a damaged file leaves the sensor alone.
    const std::optional<ParameterFile> file = readParameterFile(path, reason);
    if (!file) return showResult(this, QMessageBox::Critical, Damaged, reason);
    bool isKnown = askForModel();
    // With product code 12 the file has to say "Zerv-12". A silent sensor skips the question and
    // ends in the error below.
    if (isKnown && file->model != QString("Zerv-%1").arg(productCode)) {
        if (!isWantedForThisSensor(this)) return;
        isKnown = askForModel(); // the user may have plugged in the right one
    }
    // After the second asking the models are not compared again: the user has agreed, and the set
    // is written with the product code known by now.
    if (!isKnown || !writeParameterSetToSensor(file->set, &failedCall))
        return showResult(this, QMessageBox::Critical, "Error: Could not write parameter to sensor. " + failedCall);
    showResult(this, QMessageBox::Information, "Parameter successfully written to sensor!",
               file->unknown.isEmpty() ? "" : "Unknown and not written: " + listOf(file->unknown));
}

void HardwareParameterDialog::on_pB_SaveParameterToFile_clicked()
{
    if (isConnected()) saveParametersToFile(lastFolder());
}

void HardwareParameterDialog::on_pB_LoadParameterFromFile_clicked()
{
    if (isConnected()) loadParametersFromFile(lastFolder());
}

// Tells the user when there is no sensor.
bool HardwareParameterDialog::isConnected()
{
    if (!link.handle()) messageBox(this, QMessageBox::Warning, tr("No UART Connection. Please connect to UART first!"));
    return link.handle();
}

void HardwareParameterDialog::on_pB_deEnCryptParameterFile_clicked()
{
    const char* title = "Zerv Hardware Parameter Dialog";
    const QString path = chooseFileToOpen(this, tr("Read parameters from file and De/Encrypte"),
                                          tr("Parameterfile (*.log)"), lastFolder());
    if (path.isEmpty()) return;

    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return showResult(this, QMessageBox::Critical, "Error: Could not read parameter file.", file.errorString(),
                          title);
    const QByteArray text = file.readAll(), converted = convert(text);
    // The file has to be closed before it is replaced, as some systems refuse to replace an open
    // one.
    file.close();
    // Converting back must give the same bytes, or content would be lost. Until here the file on
    // disk is untouched.
    if (convert(converted) != text) return showResult(this, QMessageBox::Critical, Damaged, {}, title);

    const bool toPlain = isScrambledParameterText(text);
    QString problem = replaceFile(path, converted);
    if (!problem.isEmpty())
        return showResult(this, QMessageBox::Critical,
                          toPlain ? "Error: Could not write decrypted parameter file."
                                  : "Error: Could not write encrypted parameter file.",
                          problem, title);

    const QFileInfo info(path);
    const QString name = convertedName(info.fileName(), toPlain);
    // QFile does not rename over an existing file. The content is converted by then, so a failure
    // here is only a warning and the file keeps its old name.
    if (name != info.fileName() && !file.rename(info.dir().filePath(name)))
        problem = QString("It could not be renamed to %1: %2").arg(name, file.errorString());
    showResult(this, problem.isEmpty() ? QMessageBox::Information : QMessageBox::Warning,
               toPlain ? "Decrypted parameters successfully and written to file!"
                       : "Encrypted parameters successfully and written to file!",
               problem, title);
}
