/*
 * Saves twice over an existing file, once typed without its suffix, and checks that
 * chooseFileToSave() asks its question for the full name.
 */
#include "common/choosefile.h"

#include "windows.h"

#include <QPushButton>

TEST(File, IsNotReplacedWithoutKavalosQuestion)
{
    const QTemporaryDir folder;
    const QString file = folder.filePath("site.kaf");
    ASSERT_TRUE(QFile(file).open(QIODevice::WriteOnly));
    for (const char* typed : {"site", "site.kaf"}) {
        const QString name = folder.filePath(typed);
        std::vector<std::string> questions;
        chooseFile(name);
        whenShown<QMessageBox>([&](QMessageBox* first) {
            questions.push_back(first->text().toStdString());
            // The next file name has to be ready before the click below, since the default button
            // leads back to the file dialog. That is why the question comes twice, and only Yes
            // ends it.
            chooseFile(name);
            whenShown<QMessageBox>([&](QMessageBox* second) {
                questions.push_back(second->text().toStdString());
                second->button(QMessageBox::Yes)->click();
            });
            first->defaultButton()->click();
        });
        EXPECT_EQ(chooseFileToSave(nullptr, {}, {}, "kaf", {"Folder"}), file);
        const std::string question = "There is already:\n" + file.toStdString() + "\n\nDo you want to replace it?";
        EXPECT_THAT(questions, testing::ElementsAre(question, question));
    }
}
