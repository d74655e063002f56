// Updates from a server on this machine.
#include "fulldisk.h"
#include "installation.h"
#include "latedisk.h"
#include "mainwindow.h"
#include "releases.h"
#include "updateserver.h"

#include <QLockFile>
#include <QPushButton>
#include <unistd.h>

namespace {

using Files = std::map<std::string, std::string>;

// What is in a folder. Folders are there with an empty content.
Files filesIn(const QString& folder)
{
    // A folder and an empty file both map to an empty text, so two snapshots tell them apart by
    // nothing but the names below the folder.
    Files files;
    // Hidden entries count too, so that a leftover file with a leading dot makes a comparison
    // fail.
    QDirIterator entry(folder, QDir::AllEntries | QDir::Hidden | QDir::NoDotAndDotDot, QDirIterator::Subdirectories);
    while (entry.hasNext()) {
        const QString path = entry.next();
        files[QDir(folder).relativeFilePath(path).toStdString()] =
            entry.fileInfo().isDir() ? "" : read(path).toStdString();
    }
    return files;
}

// Release 1001 in a folder, and a key that signs newer ones.
struct Installation
{
    // The body runs once all members are built, so the server already listens and its address can
    // be written down. The private key goes into work, beside the folder and not inside it, while
    // the public one goes where the updater looks for it.
    Installation()
    {
        write(folder + "/UpdateServer.txt", server.address().toUtf8() + "\n");
        write(folder + "/Version.txt", "1001      \n");
        write(folder + "/Kavalo", "old");
        write(folder + "/styles/old", "old");
        write(folder + "/styles/plain", "old");
        write(folder + "/users/notes", "mine");
        run("openssl", {"genpkey", "-algorithm", "ed25519", "-out", key()});
        // The writes above have made the folder by now. openssl creates a file but no folders.
        run("openssl", {"pkey", "-in", key(), "-pubout", "-out", folder + "/UpdateKey.pem"});
    }

    QString key() const { return work.filePath("key"); }

    // The signature is served under the name for 1002 whatever the number is. Signing with 1001
    // therefore offers another release's signature for 1002. The program leaves its result beside
    // the archive, with .sig added to the name.
    void sign(const QByteArray& archive, const QString& number = "1002")
    {
        const QString file = work.filePath("archive");
        write(file, archive);
        run(SIGN_RELEASE, {key(), number, file});
        server.put("1002.zip.sig", read(file + ".sig"));
    }

    // Serves a matching pair. A test that needs a mismatch calls this first and then replaces one
    // half with put() or sign().
    void publish(const QByteArray& archive)
    {
        server.put("1002.zip", archive);
        sign(archive);
    }

    // Returns an empty text on success, or else the first problem. Installing starts only after a
    // download without a problem.
    QString update() const
    {
        // A server with a delay is meant to be given up on, so 100 ms of silence are enough.
        // Otherwise a minute keeps a slow machine from failing the test.
        const std::chrono::milliseconds silence(server.delay ? 100 : 60000);
        const QString problem = fetchRelease(
            folder, "1002", [](qint64, qint64) {}, silence);
        return problem.isEmpty() ? installRelease(folder, "1002") : problem;
    }

    // The order of these members counts: folder is made from work. They go in reverse order, so
    // the server ends before the temporary folder is deleted.
    const QTemporaryDir work;
    const QString folder = work.filePath("Kavalo für alle");
    UpdateServer server;
};

// The 12000 equal letters compress to far less than they take up unpacked. That lets the archive
// pass a limit of 11000 bytes at which the unpacked file fails.
const std::vector<Entry> Release = {{"Kavalo", "new", 0100755},
                                    {"Updater", "new"},
                                    {"styles/plain", QByteArray(12000, 'n')},
                                    {"styles/more/new", "new"}};

// A program of that name which runs until its input ends.
struct Program : QProcess
{
    // A file that can be run is used as it is, so several programs can share one path. Anything
    // else there, such as the text "old", gives way to a copy of the shell. The script has to
    // print something first, because the constructor waits for it.
    explicit Program(const QString& path, const QString& script = "echo; read line", uid_t user = geteuid())
        : user(user)
    {
        if (!QFileInfo(path).isExecutable()) {
            QFile::remove(path);
            EXPECT_TRUE(QFile::copy("/bin/sh", path));
        }
        setWorkingDirectory(QFileInfo(path).path()); // another user may not enter those above it
        start("./" + QFileInfo(path).fileName(), {"-c", script});
        // The output shows that the script has come this far. Whatever stands before the echo,
        // such as a trap, is in force when the constructor returns.
        EXPECT_TRUE(waitForReadyRead());
    }
    ~Program() override
    {
        // A script may ignore the polite signal, so this sends the one that no program can ignore.
        // Waiting afterwards keeps QProcess from being destroyed with a running child.
        kill();
        waitForFinished();
    }
    void setupChildProcess() override
    {
        // This runs in the child, after the fork and before the program starts. _exit() leaves
        // without the exit handlers and buffers inherited from the test, which would otherwise be
        // run a second time.
        if (setuid(user)) _exit(1);
    }

    const uid_t user;
};

// As for a user without the right to write. Root has it everywhere, and becomes somebody else.
struct NotWritable
{
    // An empty name makes the object do nothing, so that a case can switch it off. The rights must
    // change before the user does, because only the owner or root may change them. Others get the
    // right to read and enter, since 65534 is neither owner nor root.
    explicit NotWritable(const QString& folder) : folder(folder)
    {
        if (folder.isEmpty()) return;
        QFile::setPermissions(folder, QFile::ReadOwner | QFile::ExeOwner | QFile::ReadOther | QFile::ExeOther);
        EXPECT_EQ(seteuid(user ? user : 65534), 0);
    }
    ~NotWritable()
    {
        if (folder.isEmpty()) return;
        // The way back is the reverse: the first user has to return before the rights can be
        // restored. Only the effective user was changed, which is why root can become root again.
        EXPECT_EQ(seteuid(user), 0);
        QFile::setPermissions(folder, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    }

    const QString folder;
    // Taken before the constructor's body runs, and so before seteuid() changes the answer.
    const uid_t user = geteuid();
};

TEST(Updater, OffersOnlyANewerRelease)
{
    const struct
    {
        // An empty offer means that there is nothing to install. Blanks inside and around a number
        // do not matter: " 10 02\r\n" is 1002. An installed text that is no number still gets an
        // offer, but an empty one gets none. Answers with a path, with ten digits or after 100000
        // blanks are turned down.
        QByteArray installed, answer, offered;
    } cases[] = {
        {"1001", "1002", "1002"},   {" 1001\n", " 10 02\r\n", "1002"},
        {"unknown", "1", "1"},      {"1002", "1002", ""},
        {"1003", "1002", ""},       {"", "1002", ""},
        {"1001", "", ""},           {"1001", "../1002", ""},
        {"1001", "1234567890", ""}, {"1001", QByteArray(100000, ' ') + "1002", ""},
    };
    Installation kavalo;
    EXPECT_EQ(newerRelease(kavalo.folder), "") << "the server knows no release";
    for (const auto& [installed, answer, offered] : cases) {
        write(kavalo.folder + "/Version.txt", installed);
        kavalo.server.put("Version.txt", answer);
        EXPECT_EQ(newerRelease(kavalo.folder), offered) << installed.data() << " and " << answer.left(20).data();
    }
    // 1002, compressed. A short answer can become one that fills the memory.
    const QByteArray compressed = QByteArray::fromHex("1f8b08000000000002033334303002003bc2295a04000000");
    kavalo.server.put("Version.txt", compressed, "Content-Encoding: gzip\r\n");
    EXPECT_EQ(newerRelease(kavalo.folder), "");
    kavalo.server.put("Moved.txt", "1002");
    // Set directly, because put() writes nothing but answers with status 200. The new address is
    // relative and has to be resolved against the old one.
    kavalo.server.answers["Version.txt"] = "HTTP/1.1 301 Moved\r\nLocation: Moved.txt\r\nContent-Length: 0\r\n\r\n";
    EXPECT_EQ(newerRelease(kavalo.folder), "1002");
    kavalo.server.delay = 10000;
    // The answer would come after ten seconds, so the call has to give up after 100 ms of silence
    // and offer nothing.
    EXPECT_EQ(newerRelease(kavalo.folder, std::chrono::milliseconds(100)), "");
}

TEST(Updater, InstallsAReleaseOverRunningPrograms)
{
    Installation kavalo;
    // Starting from what is there makes the test also demand that files unknown to the release,
    // styles/old and users/notes, stay as they are, and that no working folders are left behind.
    Files expected = filesIn(kavalo.folder);
    for (const Entry& entry : Release)
        expected[entry.name.toStdString()] = entry.content.toStdString();
    // The archive has no entry for this folder. It has to be made for the file inside it.
    expected["styles/more"] = "";
    expected["Version.txt"] = "1002";

    kavalo.publish(zip(Release));
    // No Updater is installed yet, so this puts a running shell there. The system refuses to write
    // into the file of a running program, and the update can succeed only by putting another file
    // in its place.
    const Program updater(kavalo.folder + "/Updater");
    EXPECT_EQ(kavalo.update(), "");
    EXPECT_EQ(filesIn(kavalo.folder), expected);
    EXPECT_TRUE(QFileInfo(kavalo.folder + "/Kavalo").isExecutable());
    EXPECT_EQ(updater.state(), QProcess::Running);
}

// Each case spoils one thing in a fresh installation. The update then has to name the problem and
// leave every file as it was. Cases about the content of an archive sign it properly, since a bad
// signature would stop the update before it looks inside.
TEST(Updater, LeavesTheInstallationAloneWhenAnythingIsWrong)
{
    const auto with = [](const Entry& entry) {
        std::vector<Entry> entries = Release;
        entries.push_back(entry);
        return zip(entries);
    };
    const QByteArray release = zip(Release);
    QByteArray damaged = zip({{"Kavalo", "new"}, {"plain", QByteArray(100, 'n')}});
    // The name has six letters and the compressed content follows it, so this hits the third byte
    // of the content. The list of entries at the archive's end stays intact, and the fault shows
    // only when the entry is unpacked.
    damaged[damaged.indexOf("Kavalo") + 8] = '!';

    const struct
    {
        const char* name;
        std::function<void(Installation&)> prepare;
        // A part of the message is enough, as the rest may depend on the system.
        const char* told;
        // In bytes. The default of 1048576 is far more than these archives and their files need.
        rlim_t diskSpace = 1 << 20;
        bool writable = true;
        bool onFileServer = false; // that has no room
    } cases[] = {
        {"no archive", [&](auto& kavalo) { kavalo.sign(release); }, "download 1002.zip:"},
        {"no signature", [&](auto& kavalo) { kavalo.server.put("1002.zip", release); }, "download 1002.zip.sig:"},
        {"no answer in time", [&](auto& kavalo) { kavalo.server.delay = 10000; }, "1002.zip.sig: Operation canceled"},
        {"cut off",
         [&](auto& kavalo) {
             // The server announces the full size but sends 200 bytes and closes the connection.
             kavalo.sign(release);
             kavalo.server.put("1002.zip", release.left(200), "", release.size());
         },
         "download 1002.zip:"},
        {"another archive's signature",
         [&](auto& kavalo) {
             // The signature stays that of the plain release while the archive gets one more file.
             kavalo.publish(release);
             kavalo.server.put("1002.zip", with({"evil", "evil"}));
         },
         "not genuine"},
        {"another release's signature",
         [&](auto& kavalo) {
             // The archive is the right one, and just the signed number differs. Without the
             // number in the signature, an old release could be passed off as a new one.
             kavalo.publish(release);
             kavalo.sign(release, "1001");
         },
         "not genuine"},
        {"another key's signature",
         [&](auto& kavalo) {
             // The new private key replaces the old one before anything is signed, while
             // UpdateKey.pem still belongs to the old one.
             run("openssl", {"genpkey", "-algorithm", "ed25519", "-out", kavalo.key()});
             kavalo.publish(release);
         },
         "not genuine"},
        {"an empty signature",
         [&](auto& kavalo) {
             kavalo.publish(release);
             kavalo.server.put("1002.zip.sig", "");
         },
         "not genuine"},
        {"no key",
         [&](auto& kavalo) {
             kavalo.publish(release);
             QFile::remove(kavalo.folder + "/UpdateKey.pem");
         },
         "not genuine"},
        {"no archive at all", [&](auto& kavalo) { kavalo.publish("<html>"); }, "damaged"},
        {"damaged archive", [&](auto& kavalo) { kavalo.publish(damaged); }, "damaged"},
        {"for another system",
         [&](auto& kavalo) {
             kavalo.publish(zip({{"Kavalo.exe", "new"}}));
         },
         "another system"},
        {"link",
         [&](auto& kavalo) {
             // The type 0120777 is that of a symbolic link, and its content is the target. Files
             // unpacked below such a link would land in /etc.
             kavalo.publish(with({"link", "/etc", 0120777}));
         },
         "get out of its folder: link"},
        {"parent",
         [&](auto& kavalo) {
             // One step down and two up ends beside the installation, in work, where the snapshot
             // would show the file.
             kavalo.publish(with({"styles/../../evil", "evil"}));
         },
         "get out of its folder"},
        {"absolute name",
         [&](auto& kavalo) {
             kavalo.publish(with({"/tmp/evil", "evil"}));
         },
         "get out of its folder"},
        {"Windows' parent",
         [&](auto& kavalo) {
             // Only Windows takes the backslash for a separator, but the name is refused here too.
             kavalo.publish(with({"..\\evil", "evil"}));
         },
         "get out of its folder"},
        {"Windows' drive",
         [&](auto& kavalo) {
             kavalo.publish(with({"C:evil", "evil"}));
         },
         "get out of its folder"},
        {"a folder is in the way, late",
         [&](auto& kavalo) {
             // The folder users holds a file, so no file can take its name. This entry comes last,
             // and whatever the earlier ones changed has to be undone.
             kavalo.publish(with({"users", "new"}));
         },
         "users: "},
        {"no space for the archive", [&](auto& kavalo) { kavalo.publish(release); }, "1002.zip: File too large", 100},
        {"no space for its files", [&](auto& kavalo) { kavalo.publish(release); }, "the disk is full", 11000},
        {"not writable", [&](auto& kavalo) { kavalo.publish(release); }, "save", 1 << 20, false},
        {"no space, told late", [&](auto& kavalo) { kavalo.publish(release); }, "quota exceeded", 1 << 20, true, true},
    };
    for (const auto& [name, prepare, told, diskSpace, writable, onFileServer] : cases) {
        SCOPED_TRACE(name);
        Installation kavalo;
        prepare(kavalo);
        // Taken after prepare(), which leaves keys and archives in work. It covers all of work, so
        // that a file written beside the installation is noticed as well.
        const Files before = filesIn(kavalo.work.path());
        QString problem;
        {
            // The limits hold for the update alone. They end with this block, before the files are
            // read again, and in reverse order, so that the user and the rights are back first.
            const FileSizeLimit full(diskSpace);
            const NotWritable folder(writable ? "" : kavalo.folder);
            const auto server = onFileServer ? std::make_unique<LateDisk>() : nullptr;
            problem = kavalo.update();
        }
        EXPECT_THAT(problem.toStdString(), testing::HasSubstr(told));
        EXPECT_EQ(filesIn(kavalo.work.path()), before);
    }
}

TEST(Updater, AsksKavaloToCloseBeforeItInstalls)
{
    Installation kavalo;
    kavalo.publish(zip(Release));
    // Under root, the updater learns from SUDO_UID who called it. That user's programs are to be
    // closed as well as root's, so 65533 plays the caller and 65534, below, a stranger.
    const uid_t caller = geteuid() ? geteuid() : 65533; // of sudo
    qputenv("SUDO_UID", QByteArray::number(caller));
    // It has the same name but lies outside the installation, so it must be left running.
    const Program elsewhere(kavalo.work.filePath("Kavalo"));
    const Program willing(kavalo.folder + "/Kavalo", "echo; read line", caller);
    // This one ignores the request to end, so the user has to be asked. It ends once its input is
    // closed.
    Program busy(kavalo.folder + "/Kavalo", "trap '' TERM; echo; read line");
    const Program others(kavalo.folder + "/Kavalo", "echo; read line", geteuid() ? geteuid() : 65534);

    MainWindow window(kavalo.folder, "1002");
    window.show();
    EXPECT_TRUE(hasLabel(window, "There is a new Update to Version 1.002 available "));
    std::vector<std::string> told;
    // This has to be set up before the click, as the whole update, with both its messages, is over
    // when click() returns.
    whenShown<QMessageBox>([&](QMessageBox* stillStarted) {
        told.push_back(stillStarted->text().toStdString());
        EXPECT_EQ(willing.state(), QProcess::NotRunning);
        // Does what the user is asked for: with its input closed, read returns and the script
        // ends.
        busy.closeWriteChannel();
        // The handler for the next message must be in place before this one is accepted, because
        // the installation goes on from there.
        whenShown<QMessageBox>([&](QMessageBox* installed) {
            told.push_back(installed->text().toStdString());
            installed->accept();
        });
        stillStarted->accept();
    });
    window.findChild<QPushButton*>("pushButtonUpdate")->click();
    // The variable belongs to the whole process and would reach the tests that follow.
    qunsetenv("SUDO_UID");
    EXPECT_THAT(told, testing::ElementsAre("The application Kavalo.exe is still started. Please close the application",
                                           "Update successfully installed!"));
    EXPECT_FALSE(window.isVisible());
    EXPECT_EQ(read(kavalo.folder + "/Kavalo"), "new");
    EXPECT_EQ(elsewhere.state(), QProcess::Running);
    // Without root, this program has the same user as the others and is closed like willing. Under
    // root it belongs to 65534, keeps running and does not hold up the update.
    EXPECT_EQ(others.state(), geteuid() ? QProcess::NotRunning : QProcess::Running) << "only root can start another's";
}

TEST(Updater, ShowsHowMuchWasDownloaded)
{
    const struct
    {
        // In bytes, shown as KB of 1024: 524288 becomes 512. A total of -1 is an unknown one and
        // is left out, except before the first byte, where both are shown as 0.
        qint64 received, total;
        const char* shown;
    } cases[] = {{524288, 2097152, "512 KB from 2048 KB"}, {524288, -1, "512 KB"}, {0, -1, "0 KB from 0 KB"}};
    MainWindow window("", "1002");
    for (const auto& [received, total, shown] : cases) {
        // The slot is called by its name, so the argument types have to match its declaration. A
        // mismatch would show up merely as a label that did not change.
        QMetaObject::invokeMethod(&window, "slotUpdateProgressBar", Q_ARG(qint64, received), Q_ARG(qint64, total));
        EXPECT_TRUE(hasLabel(window, shown)) << shown;
    }
}

TEST(Updater, EndsWithoutAWindowWhenThereIsNothingNew)
{
    Installation kavalo;
    kavalo.server.put("Version.txt", "1001");
    // Taken before the traces of a broken installation are laid, because this is the state the
    // updater has to restore.
    const Files before = filesIn(kavalo.folder);
    // Kavalo has already been replaced and its old file set aside, while styles/plain still waits
    // in Update.new. Going back means restoring the one and dropping the other.
    write(kavalo.folder + "/Update.old/Kavalo", "old"); // the power was cut while it installed
    write(kavalo.folder + "/Update.new/styles/plain", "new");
    write(kavalo.folder + "/Kavalo", "new");
    const auto filesAfterwards = [&kavalo] {
        const QString program = kavalo.folder + "/Updater";
        EXPECT_TRUE(QFile::copy(UPDATER, program));
        QProcess updater;
        updater.start(program, QStringList());
        // The server answers from the event loop of this thread, which waitForFinished() would
        // block.
        EXPECT_TRUE(happens([&] { return updater.state() == QProcess::NotRunning; }));
        EXPECT_EQ(updater.exitCode(), 0) << updater.readAllStandardError().toStdString();
        // The copy is removed so that it does not appear in the comparison.
        QFile::remove(program);
        return filesIn(kavalo.folder);
    };

    QLockFile other(kavalo.folder + "/Updater.lock");
    EXPECT_TRUE(other.tryLock());
    // The snapshot includes the lock file, which is there while the lock is held. unlock() removes
    // it, so it is absent from the last comparison.
    const Files halfDone = filesIn(kavalo.folder);
    EXPECT_EQ(filesAfterwards(), halfDone) << "another updater is at work";
    other.unlock();
    EXPECT_EQ(filesAfterwards(), before);
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
