// What the tests of Kavalo's windows share.
#pragma once

#include <QAbstractButton>
#include <QApplication>
#include <QElapsedTimer>
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QListView>
#include <QMessageBox>
#include <QPointer>
#include <QSettings>
#include <QTemporaryDir>
#include <QTimer>
#include <gmock/gmock.h>

// Waits for a modal window and hands it over.
template <typename Window, typename Answer> void whenShown(Answer answer)
{
    auto* timer = new QTimer(qApp);
    QObject::connect(timer, &QTimer::timeout, qApp, [=] {
        auto* window = qobject_cast<Window*>(QApplication::activeModalWidget());
        if (!window) return;
        timer->deleteLater();
        timer->stop();
        answer(window);
    });
    timer->start(10);
}

// Answers the next file dialog; an empty name cancels it.
inline void chooseFile(const QString& name)
{
    whenShown<QFileDialog>([=](QFileDialog* dialog) {
        if (name.isEmpty()) return dialog->reject();
        dialog->findChild<QListView*>("listView")->clearSelection(); // as typing does where the field has the focus
        dialog->findChild<QLineEdit*>("fileNameEdit")->setText(name);
        QMetaObject::invokeMethod(dialog, "accept");
    });
}

// The window of a class, visible or not.
template <typename Window> Window* topLevel()
{
    for (QWidget* window : QApplication::topLevelWidgets())
        if (auto* found = qobject_cast<Window*>(window)) return found;
    return nullptr;
}

inline bool hasLabel(const QWidget& window, const QString& text)
{
    const QList<QLabel*> labels = window.findChildren<QLabel*>();
    return std::any_of(labels.begin(), labels.end(), [&](QLabel* label) { return label->text() == text; });
}

// Lets the program run until poll gives true, for a minute at most. What it gave in the end.
template <typename Poll> bool happens(Poll poll)
{
    QElapsedTimer timer;
    for (timer.start(); !poll(); QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents, 10))
        if (timer.elapsed() > 60000) return false;
    return true;
}

// A test that fails ends, also when a question is left that nobody answers.
inline void endLeftQuestions()
{
    auto* timer = new QTimer(qApp);
    QObject::connect(timer, &QTimer::timeout, [question = QPointer<QWidget>(), shown = QElapsedTimer()]() mutable {
        QWidget* const window = QApplication::activeModalWidget();
        if (!window || window != question) {
            question = window;
            shown.start();
        } else if (shown.elapsed() > (testing::Test::HasFailure() ? 1000 : 120000)) {
            auto* box = qobject_cast<QMessageBox*>(window);
            ADD_FAILURE() << "Nobody answers: " << (box ? box->text() : window->windowTitle()).toStdString();
            if (box && box->button(QMessageBox::Yes)) return box->button(QMessageBox::Yes)->click();
            window->close();
        }
    });
    timer->start(500);
}

// In place of GoogleTest's main(). The tests find no settings, and leave nothing.
inline int runWindowTests(int argc, char** argv)
{
    testing::InitGoogleMock(&argc, argv);
    const QTemporaryDir folder;
    if (!folder.isValid()) qFatal("No folder for the tests: %s", qPrintable(folder.errorString()));
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, folder.path());
    qputenv("TMPDIR", QFile::encodeName(folder.path()));
    QApplication application(argc, argv);
    QApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
    endLeftQuestions();
    return RUN_ALL_TESTS();
}
