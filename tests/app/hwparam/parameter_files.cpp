// The buttons and menu entries for parameter files.
#include "common/guiwait.h"
#include "fulldisk.h"
#include "pagebuttons.h"
#include "paramsets/scrambling.h"

#include <QSpinBox>

namespace {

// Presses the buttons that convert, load and save parameter files and compares the messages, the
// requests at the fake sensor and the files left behind. Most tests build small documents with
// element and document, scramble them and put them in a temporary folder; convert, load and save
// then name the file and press the button. messages.take and requests hand over what has come
// since the last call, so a test empties them before the step it wants to look at. A load that
// succeeds frames its writes with D1 00 01, which stops the measurement, and D1 00 00, which
// starts it again.
constexpr const char* Damaged = "Error: Could not read parameter file. File seems to be corrupted or not valid.";
constexpr const char* Written = "Parameter successfully written to sensor!";
constexpr const char* Saved = "Parameter successfully written to file!\nThey are those of the sensor´s EEPROM.";
constexpr const char* AnotherModel = "File does not match to connected Sensor! Would you like to use these parameters?";

struct ParameterFiles : PageButtons
{
    void convert(const QString& path)
    {
        chooseFile(path);
        press("pB_deEnCryptParameterFile");
    }
    void load(const QString& path)
    {
        chooseFile(path);
        press("pB_LoadParameterFromFile");
    }
    void save(const QString& path)
    {
        chooseFile(path);
        press("pB_SaveParameterToFile");
    }

    // So long that somebody can move the cable. Then Kavalo asks first who the sensor is.
    static void leaveTimeToMoveTheCable() { pause(2200); }
    // For one question
    void plugInAnotherModel()
    {
        // Without the pause the serial number might not be asked for, and the first answer below
        // would go to the wrong question.
        leaveTimeToMoveTheCable();
        // First a reply with serial number 0, then one with product code 3436, which is 0x0D6C.
        // They serve one request apiece; after them the sensor answers as itself again.
        sensor.answerNext({0xD2, 0x00, 0x00, 0x00, 0x00});
        sensor.answerNext({0xD6, 0x0D, 0x6C});
    }
    // Without that question, which comes on a busy computer, too.
    Requests requests()
    {
        // This hides the function of PageButtons and is not virtual, so click still compares the
        // unfiltered list.
        Requests sent = PageButtons::requests();
        sent.erase(std::remove(sent.begin(), sent.end(), "D2 00 00"), sent.end());
        return sent;
    }

    QString write(const char* name, const QByteArray& content) const
    {
        QFile file(folder.filePath(name));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly));
        file.write(content);
        return file.fileName();
    }
    std::string contentOf(const char* name) const
    {
        QFile file(folder.filePath(name));
        return file.open(QIODevice::ReadOnly) ? file.readAll().toStdString() : "no file";
    }
    std::string files() const { return QDir(folder.path()).entryList(QDir::Files).join(' ').toStdString(); }

    // The folder's own name contains _decrypted.log, so a conversion that looked at the whole path
    // instead of the file name would go wrong.
    const QTemporaryDir folder{QDir::tempPath() + "/old_decrypted.log.XXXXXX"};
};

QByteArray document(const QByteArray& elements, const QByteArray& model = "Zerv-3422")
{
    return "<?xml version=\"1.0\"?><parameters type=\"" + model + "\">" + elements + "</parameters>";
}

QByteArray element(const QByteArray& group, const QByteArray& name, const QByteArray& text)
{
    return "<" + group + " type=\"\" parameter=\"" + name + "\">" + text + "</" + group + ">";
}

} // namespace

TEST_F(ParameterFiles, LeaveTheSensorAloneWhenTheyAreDamaged)
{
    // In many cases this valid element comes before the bad one, so a load that sent values while
    // still reading would show up in the requests at the end.
    const QByteArray good = element("targetClustering", "tacEnable", "1");
    // Some numbers lie just outside a range: 256 does not fit a byte, 3276.8 and -3276.9 are 32768
    // and -32769 in tenths and so one step beyond 16 bits with a sign, and 1e39 is more than a
    // float holds. chopped(13) takes off exactly the closing tag. Where parameter stays null, the
    // message names none.
    const struct
    {
        QByteArray text;
        const char* parameter = nullptr; // that the user is told
    } cases[] = {
        {""},
        {"no document"},
        {document(good).chopped(13)},
        {document(good) + "<"},
        {document(good + "<targetClustering")},
        {document(good).replace("parameters", "settings")},
        {document(good).replace(" type=\"Zerv-3422\"", "")},
        {document(good).replace(" type=\"\"", "")},
        {document(good).replace(" parameter=\"tacEnable\"", "")},
        {document(good + element("targetClustering", "tacEnable", ""))},
        {document(good + element("targetClustering", "tacEnable", "abc")), "tacEnable"},
        {document(good + element("targetClustering", "tacEnable", "256")), "tacEnable"},
        {document(good + element("targetClustering", "tacRangeDifference", "nan")), "tacRangeDifference"},
        {document(good + element("targetClustering", "tacRangeDifference", "inf")), "tacRangeDifference"},
        {document(good + element("targetClustering", "tacRangeDifference", "1,5")), "tacRangeDifference"},
        {document(good + element("targetClustering", "tacRangeDifference", "-0.1")), "tacRangeDifference"},
        {document(good + element("detectionThreshold", "thldMovingAlpha", "3276.8")), "thldMovingAlpha"},
        {document(good + element("dbfThreshold", "dbfThldMagicIndex", "-2")), "dbfThldMagicIndex"},
        {document(good + element("interferenceCanceling", "icOffsetEndIndex", "128")), "icOffsetEndIndex"},
        {document(good + element("MimoDetectionDopplerDirection_ui16", "dddMagicIndex", "70000")), "dddMagicIndex"},
        {document(good + element("MimoDBF_f32", "f32_mimo_parameter_dbf_relative_offset_db10", "1e39")),
         "f32_mimo_parameter_dbf_relative_offset_db10"},
        {document(good + element("stopBar", "Zone1_enable", "256")), "Zone1_enable"},
        {document(good + element("stopBar", "Zone2_minAngle", "-3276.9")), "Zone2_minAngle"},
    };
    for (const auto& [text, parameter] : cases) {
        load(write("damaged.log", scrambleParameterText(text)));
        const std::string detail =
            parameter ? std::string("\n") + parameter + " has a value that is not possible." : "";
        EXPECT_EQ(messages.take(), Damaged + detail) << text.toStdString();
    }
    // A sound document in plain text: loading insists on scrambled content, while converting takes
    // both.
    load(write("plain.log", document(good)));
    EXPECT_EQ(messages.take(), Damaged) << "not scrambled";
    // The file is checked as a whole before the sensor is even asked for its product code.
    EXPECT_EQ(requests(), Requests());
}

TEST_F(ParameterFiles, OfAnotherModelAreLoadedOnlyWhenTheUserWantsIt)
{
    const QString path =
        write("other.log", scrambleParameterText(document(element("targetClustering", "tacEnable", "1"), "Zerv-3423")));
    messages.answer = QMessageBox::Cancel;
    load(path);
    EXPECT_EQ(messages.take(), AnotherModel);
    EXPECT_EQ(requests(), Requests{"D6 01 04"});

    press("pushButton_AFE5818_Registers_update"); // which the file does not change
    // Drops the requests of that button, so the next comparison has the load alone.
    requests();
    messages.answer = QMessageBox::Ok;
    load(path);
    EXPECT_EQ(messages.take(), lines({AnotherModel, Written}));
    // The model is asked for again after the answer, as the cable may have moved while the
    // question was open. Then the measurement stops, tacEnable is written with 01 for the EEPROM
    // and 01 as its value, and the measurement starts.
    EXPECT_EQ(requests(), (Requests{"D6 01 04", "D6 01 04", "D1 00 01", "D5 08 80 01 01", "D1 00 00"}));
}

TEST_F(ParameterFiles, AreForTheModelThatIsAtTheCableNow)
{
    const QString path =
        write("first.log", scrambleParameterText(document(element("interferenceCanceling", "icEnable", "1"))));

    // The right one is plugged in behind the question.
    plugInAnotherModel();
    messages.answer = QMessageBox::Ok;
    // The file fits the 3422 of the fixture, but the first reply says 3436, so the question comes
    // up; the second reply is 3422 again.
    load(path);
    EXPECT_EQ(messages.take(), lines({AnotherModel, Written}));
    EXPECT_EQ(requests(), (Requests{"D6 01 04", "D6 01 04", "D1 00 01", "D5 08 90 01 01", "D1 00 00"}));

    plugInAnotherModel();
    // Saving asks for the model too: the file gets the 3436 of the reply, not the 3422 that was
    // connected.
    save(folder.filePath("next.log"));
    EXPECT_EQ(messages.take(), Saved);
    EXPECT_THAT(unscrambleParameterText(contentOf("next.log").c_str()).toStdString(),
                testing::HasSubstr("type=\"Zerv-3436\""));

    sensor.behave(silent({0xD6, 0x01, 0x04}));
    requests();
    load(path);
    EXPECT_EQ(messages.take(), "Error: Could not write parameter to sensor. Zerv_getProductInfo");
    // The question may be repeated, and how often is left open; what counts is that nothing else
    // is sent.
    for (const std::string& request : requests())
        EXPECT_EQ(request, "D6 01 04");
}

TEST_F(ParameterFiles, AreSavedWithTheNamesOfWhatTheSensorDidNotTell)
{
    const QString path = folder.filePath("sensor.log");
    sensor.behave(refusing({0xD4, 0x08, 0x92}));
    save(path);
    EXPECT_EQ(messages.take(), Saved + std::string(" Missing: icAlpha"));

    const std::string before = contentOf("sensor.log");
    sensor.behave(refusing({0xD4, 0x08}));
    messages.answer = QMessageBox::Yes; // it is to be replaced
    save(path);
    // Only the end is compared, as the question about replacing the file comes before it.
    EXPECT_THAT(messages.take(), testing::EndsWith("Error: Could not read all parameter from sensor."));
    EXPECT_EQ(contentOf("sensor.log"), before);
}

TEST_F(ParameterFiles, AreLoadedWithTheNamesThatMeanNothing)
{
    // Neither the misspelt name nor the unknown group stops the load, and abc is no error here
    // because no known parameter takes it.
    load(write("sensor.log", scrambleParameterText(document(element("targetClustering", "tacEnable", "1") +
                                                            element("targetClustering", "tacEnabel", "1") +
                                                            element("future", "x", "abc")))));
    EXPECT_EQ(messages.take(),
              Written + std::string("\nUnknown and not written: targetClustering tacEnabel, future x"));

    // A thousand names at some ten characters each, separators included, would make about 10000.
    // The list has to be cut, and the line feed in &#10; must not reach the box: the one line
    // break left is that before Unknown.
    QByteArray many;
    for (int i = 0; i < 1000; ++i)
        many += element("future", "x&#10;", "1");
    load(write("sensor.log", scrambleParameterText(document(many))));
    const std::string text = messages.take();
    EXPECT_LT(text.size(), 1600u);
    EXPECT_EQ(std::count(text.begin(), text.end(), '\n'), 1) << "it has room on a small screen";
}

TEST_F(ParameterFiles, LeaveWhatIsTypedBehindThemForTheNextSensor)
{
    const QString path =
        write("sensor.log", scrambleParameterText(document(element("interferenceCanceling", "icEnable", "1"))));
    // The dialog learns number 9 this way; after the pause the sensor gives its own number, so the
    // load meets a new sensor.
    sensor.answerNext({0xD2, 0x00, 0x00, 0x00, 0x09}); // the last one's number
    press("pushButton_Standart_Read_SerialNumber");
    leaveTimeToMoveTheCable();
    load(path);
    // Typed after the load has met the new sensor. The write comes after another pause and must
    // still find the 3, not an emptied field.
    enter({{"spinBox_interferenceMagicIndex_RAM", "3"}});
    leaveTimeToMoveTheCable();
    requests();
    press("pushButton_interference_RAM_write");
    EXPECT_EQ(requests(), Requests{"D5 08 91 00 03"});
}

TEST_F(ParameterFiles, AreNotWaitedForWhenTheSensorFallsSilent)
{
    const QString path = write(
        "sensor.log", scrambleParameterText(document(element("signalProcessing", "spRangeCalibrationEnable", "1") +
                                                     element("signalProcessing", "spRcsCalibrationEnable", "1") +
                                                     element("targetClustering", "tacEnable", "1"))));
    // Silence at the second of three values: the third must not be tried any more.
    sensor.behave(silent({0xD5, 0x08, 0x53}));
    load(path);
    EXPECT_EQ(messages.take(), "Error: Could not write parameter to sensor. Zerv_setProcessingRcsCalibrationEnable");
    Requests sent = requests();
    EXPECT_EQ(std::count(sent.begin(), sent.end(), "D5 08 80 01 01"), 0);
    EXPECT_EQ(sent.back(), "D1 00 00") << "it may measure again";

    sensor.behave(silent({0xD4, 0x08}));
    save(folder.filePath("new.log"));
    EXPECT_EQ(messages.take(), "Error: Could not read all parameter from sensor.");
    sent = requests();
    // One unanswered read is enough: it is neither repeated nor followed by those of the other
    // parameters.
    EXPECT_EQ(std::count_if(sent.begin(), sent.end(), [](auto& request) { return request.find("D4 08") == 0; }), 1);
    EXPECT_EQ(files(), "sensor.log");

    sensor.unplug();
    QElapsedTimer time;
    time.start();
    load(path);
    EXPECT_EQ(messages.take(), "Error: Could not write parameter to sensor. Zerv_getProductInfo");
    // The waiting times of several requests must not add up when the line is dead.
    EXPECT_LT(time.elapsed(), 10000);
}

TEST_F(ParameterFiles, NeedAConnectedSensor)
{
    dialog.disconnectSensor();
    // No file is named here, so the check for a connection has to come before the question for a
    // file.
    for (const char* button : {"pB_SaveParameterToFile", "pB_LoadParameterFromFile"}) {
        press(button);
        EXPECT_EQ(messages.take(), "No UART Connection. Please connect to UART first!");
    }
}

TEST_F(ParameterFiles, AreConvertedToPlainTextAndBack)
{
    const QByteArray plain = document(element("future", "x", "\xC3\xA4")), scrambled = scrambleParameterText(plain);
    // The content decides the direction, the name only what the result is called: scrambled text
    // in a_decrypted.log is still decrypted and keeps its name. a.log.log loses both endings,
    // while the capitals in a.LOG do not count as one.
    const struct
    {
        const char* before;
        const char* after;
        QByteArray text, converted;
    } cases[] = {
        {"a.log", "a_decrypted.log", scrambled, plain},
        {"a_decrypted.log", "a.log", plain, scrambled},
        {"a_decrypted.log", "a_decrypted.log", scrambled, plain},
        {"a.log", "a.log", plain, scrambled},
        {"a.log.log", "a_decrypted.log", scrambled, plain},
        {"a.LOG", "a.LOG_decrypted.log", scrambled, plain},
        {"empty.log", "empty_decrypted.log", "", ""},
    };
    for (const auto& [before, after, text, converted] : cases) {
        convert(write(before, text));
        // One name in the list means that the source was renamed and not copied, and that no
        // temporary file stayed.
        EXPECT_EQ(files(), after);
        EXPECT_EQ(contentOf(after), converted.toStdString());
        EXPECT_EQ(messages.take(), text == plain ? "Encrypted parameters successfully and written to file!"
                                                 : "Decrypted parameters successfully and written to file!");
        QFile::remove(folder.filePath(after));
    }

    // What could not be converted back
    for (const char* text : {"12:00:00 firmware written\n", "kkk", "HHHH", "<a>\x01</a>", "<a>\x02\x03</a>"}) {
        convert(write("other.log", text));
        EXPECT_EQ(messages.take(), Damaged);
        // The conversion replaces the file, so text that would not come back the same is left
        // alone.
        EXPECT_EQ(contentOf("other.log"), text);
    }
}

TEST_F(ParameterFiles, StayWhenTheyCannotBeConverted)
{
    const QByteArray plain = document({}), scrambled = scrambleParameterText(plain);
    const QString path = write("a_decrypted.log", plain);
    {
        // The limit lasts for this block only; the second conversion below has to be able to
        // write.
        const FileSizeLimit full(100);
        convert(path);
    }
    EXPECT_THAT(messages.take(), testing::StartsWith("Error: Could not write encrypted parameter file.\n"));
    EXPECT_EQ(contentOf("a_decrypted.log"), plain.toStdString());

    write("a.log", "of somebody else");
    convert(path);
    EXPECT_THAT(messages.take(), testing::HasSubstr("It could not be renamed to a.log: "));
    EXPECT_EQ(contentOf("a.log"), "of somebody else");
    // The content is converted before the rename, so after a failed rename the scrambled text
    // stands under the old name.
    EXPECT_EQ(contentOf("a_decrypted.log"), scrambled.toStdString());
}

TEST(ParameterFile, ShowsInAllWindowsWhatItBroughtBack)
{
    const QTemporaryDir folder;
    Bench bench(3422);
    const auto* dialog = topLevel<HardwareParameterDialog>();
    auto* field = dialog->findChild<QSpinBox*>("spinBox_interferenceMagicIndex_EEPROM");
    const auto write = [&](int value) {
        field->setValue(value);
        dialog->findChild<QPushButton*>("pushButton_interferenceMagicIndex_EEPROM_write")->click();
    };

    write(200);
    // Named without the ending: the part after the dot must not pass for one, and the load below
    // finds site.1.log.
    chooseFile(folder.filePath("site.1"));
    bench.press("actionSave_Parameter_to_File");
    EXPECT_EQ(bench.messages(), Saved);

    // Neither the written 7 nor the unwritten 8 may remain: the load brings back 200 in the dialog
    // and turns clustering on again in the main window.
    write(7);
    field->setValue(8); // not written yet
    bench.press("rbClusteringOff");
    chooseFile(folder.filePath("site.1.log")); // so it was named
    bench.press("actionLoad_Parameter_from_File");
    EXPECT_EQ(bench.messages(), Written);
    EXPECT_EQ(field->value(), 200);
    EXPECT_EQ(bench.shown("rbClusteringOn"), "on");

    // A field that cannot be read again does not bring its old value back.
    bench.sensor.behave(refusing({0xD4, 0x08, 0x91}));
    chooseFile(folder.filePath("site.1.log"));
    bench.press("actionLoad_Parameter_from_File");
    bench.sensor.requests();
    // With its read refused the field is empty, so the button has nothing to send. An old value
    // left there would go out as if it were current.
    dialog->findChild<QPushButton*>("pushButton_interferenceMagicIndex_EEPROM_write")->click();
    EXPECT_TRUE(bench.sensor.requests().empty());
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
