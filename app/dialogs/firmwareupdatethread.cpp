/*
 * Runs the loader from a thread with an event loop of its own; the process and the silence timer
 * are created in run(), so their signals are handled there. Output is cut into lines, which go to
 * the log and to handleLine(), where they become progress steps, a failure reason and the mark of
 * an incomplete firmware. The loop ends when the loader finishes, is silent too long, or the
 * destructor calls quit(). Then run() kills a loader that still runs, reads what is left and emits
 * the verdict.
 */
#include "dialogs/firmwareupdatethread.h"

#include "common/timenow.h"

#include <QFile>
#include <QProcess>
#include <QTimer>

#ifndef Q_OS_WIN
#include <unistd.h>
#endif

namespace {

constexpr int StartTimeout = 2000;

// Takes the whole lines from what has come so far; half a line stays.
QByteArray takeLines(QByteArray& text)
{
    // Without a line end lastIndexOf() gives -1, so nothing is taken. "ab\ncd" yields "ab\n" and
    // leaves "cd".
    const QByteArray lines = text.left(text.lastIndexOf('\n') + 1);
    text.remove(0, lines.size());
    return lines;
}

// Ctrl+C in Kavalo's terminal, or the end of that, is not for the loader: the sensor would have half a firmware.
class Loader : public QProcess
{
#ifndef Q_OS_WIN
    // Called in the child before the loader's program begins. It makes the child the leader of a
    // new process group, which the terminal's signals to Kavalo's group do not reach.
    void setupChildProcess() override { setpgid(0, 0); }
#endif
};

QString lastLine(const QByteArray& text)
{
    const QStringList lines = QString::fromLocal8Bit(text).split('\n');
    for (auto line = lines.rbegin(); line != lines.rend(); ++line) {
        if (!line->trimmed().isEmpty()) return line->trimmed();
    }
    return {};
}

} // namespace

// pageStep is a thousandth of the bar until the loader has told the program's size. It needs the
// member progressMaximum, which is declared before it and therefore already set.
firmwareUpdateThread::firmwareUpdateThread(QString program, QStringList arguments, int progressMaximum,
                                           int longestSilence)
    : program(std::move(program)), arguments(std::move(arguments)), progressMaximum(uint(progressMaximum)),
      longestSilence(longestSilence), pageStep(this->progressMaximum / 1000)
{}

firmwareUpdateThread::~firmwareUpdateThread()
{
    quit();
    wait();
}

void firmwareUpdateThread::run()
{
    QFile log("Firmwareupdate.log");
    log.open(QIODevice::Append);
    log.write("\n" + timeNow("yyyy.MM.dd hh:mm:ss:zzz").toLatin1() + "\r\n");
    log.flush();

    Loader loader;
    QTimer silence;
    silence.setSingleShot(true);
    silence.setInterval(longestSilence);
    QByteArray output, errors;

    const auto readOutput = [&] {
        // Each sign of life starts the time anew, so the limit counts from the last output and not
        // from the start.
        silence.start();
        output += loader.readAllStandardOutput();
        const QByteArray lines = takeLines(output);
        if (lines.isEmpty()) return;
        log.write(lines + "\n");
        log.flush();
        // The text ends with a line end, so the split gives an empty last piece, which
        // handleLine() ignores.
        for (const QByteArray& line : lines.split('\n'))
            handleLine(QString::fromLatin1(line).trimmed());
    };
    const auto readErrors = [&] {
        silence.start();
        errors += loader.readAllStandardError();
    };
    connect(&loader, &QProcess::readyReadStandardOutput, &loader, readOutput);
    connect(&loader, &QProcess::readyReadStandardError, &loader, readErrors);
    connect(&loader, qOverload<int, QProcess::ExitStatus>(&QProcess::finished), &loader, [this] { quit(); });
    connect(&silence, &QTimer::timeout, &loader, [this] { quit(); });

    loader.start(program, arguments);
    if (!loader.waitForStarted(StartTimeout)) {
        emit signalFirmwareUpdateSuccess(false, "program is not starting");
        return;
    }
    silence.start();
    exec(); // until the loader ends, is silent for too long, or this thread is asked to stop

    if (loader.state() != QProcess::NotRunning) {
        loader.kill();
        loader.waitForFinished();
    }
    // Reads what was still buffered when the loop ended. A last line without a line end stays in
    // output and is handled below.
    readOutput();
    readErrors();
    if (!output.isEmpty()) {
        log.write(output + "\n");
        handleLine(QString::fromLatin1(output).trimmed());
    }
    log.close();

    // A loader killed above counts as crashed, so it cannot pass for a success.
    const bool success = loader.exitStatus() == QProcess::NormalExit && loader.exitCode() == 0;
    const QString failure = lastLine(errors);
    emit signalFirmwareUpdateSuccess(success,
                                     success ? "firmware successfully flashed"
                                             : (failure.isEmpty() ? "flashing firmware failed" : failure) + reason);
}

void firmwareUpdateThread::handleLine(const QString& line)
{
    if (line.isEmpty() || line.startsWith("done")) return;
    if (line.startsWith("Error")) reason = '\n' + line;
    if (line.startsWith("Erasing sector") || line.startsWith("INFO: The sensor has no complete firmware"))
        incomplete = true;
    if (line == "INFO: Starting the application") incomplete = false;
    if (line.startsWith("Program contains")) {
        // The third word is the size, counted in pages of 256. A size of 51200 gives 200 pages, so
        // with a maximum of 1000 each page adds 5. Below 256, or when the word is no number, pages
        // is 0 and the former step stays.
        const uint pages = line.section(' ', 2, 2).toUInt() / 256;
        if (pages > 0) pageStep = progressMaximum / pages;
    }
    const bool isPage = line.startsWith("INFO: Programming page at address");
    emit signalSetProgessBar(isPage ? pageStep : progressMaximum / 100);
}
