#include "loader.h"

#include "download.h"
#include "errors.h"
#include "hexfile.h"
#include "output.h"

#include <boost/program_options.hpp>
#include <cctype>
#include <charconv>
#include <filesystem>
#include <memory>
#include <optional>

using namespace std::chrono_literals;

namespace {

constexpr int Attempts = 3;

struct Options
{
    bool help = false;
    std::string firmware;
    std::string port;
    std::string derivative;
};

constexpr const char* Usage = R"(Zerv-Loader Version: V1.006
Usage: Zerv-Loader [-/][Switch][:][Value]

Where Switch is one of the following: 
 -h shows help
 -f firmware (Intel Hex File) [-f Firmware.hex]
 -c specify comport [-c COM1] | [-c /dev/tty] |
 -d aurix derivate (e.g. TC26x --> 26) [-d 26]

 Supported devices: 
 -d 26: TC26x
 -d 29: TC29x)";

std::optional<Options> parseCommandLine(int argc, const char* const argv[])
{
    namespace po = boost::program_options;
    using po::command_line_style::style_t;
    Options options;
    po::options_description switches;
    auto add = switches.add_options();
    add(",h", po::bool_switch(&options.help));
    add(",f", po::value(&options.firmware)->required());
    add(",c", po::value(&options.port)->required());
    add(",d", po::value(&options.derivative)->required());
    try {
        po::variables_map values;
        po::store(po::command_line_parser(argc, argv)
                      .options(switches)
                      .style(style_t::allow_short | style_t::allow_dash_for_short | style_t::short_allow_next |
                             style_t::short_allow_adjacent)
                      .allow_unregistered()
                      .run(),
                  values);
        options.help = values["-h"].as<bool>();
        if (!options.help) po::notify(values);
        return options;
    } catch (const po::error&) {
        return std::nullopt;
    }
}

// Returns nothing when the port cannot be opened, and says why.
std::unique_ptr<SerialPort> openPort(const std::string& name)
{
    try {
        return std::make_unique<SerialPort>(name);
    } catch (const boost::system::system_error& error) {
        using boost::system::errc::errc_t;
        if (error.code() == errc_t::no_such_file_or_directory) {
            say("Error: serial port does not exist");
        } else if (error.code() == errc_t::permission_denied) {
            say("Error: access denied");
        } else {
            say("Error: can not initialize serial port");
            if (error.code() == errc_t::device_or_resource_busy || error.code() == errc_t::operation_would_block)
                say("Error: another program uses it");
        }
        return nullptr;
    }
}

// Runs a step that talks to the sensor; what no further attempt can mend ends it at once.
template <typename Step> int talk(Step step)
{
    try {
        return step();
    } catch (const boost::system::system_error&) {
        say("Error: the serial port is gone");
        return PortError;
    } catch (const EndlessInput&) {
        say("Error: the sensor does not stop sending");
        return InvalidAnswer;
    }
}

int enterBootloader(Bootloader& bootloader, int derivative)
{
    for (int attempt = 1;; ++attempt) {
        const int error = bootloader.enterBootloader(derivative);
        if (!error || attempt == Attempts) return error;
        bootloader.drain(1000ms);
        say("INFO: Retry starting firmware update: ");
    }
}

int resetChecksums(Bootloader& bootloader)
{
    int error = NoError;
    for (int attempt = 1; attempt <= Attempts; ++attempt) {
        say("INFO: Resetting checksums");
        error = bootloader.resetChecksums();
        if (!error) return NoError;
    }
    return error;
}

// Returns 0, or an error code with what to say of it.
int checkFirmware(Bootloader& bootloader, const SectorLayout& layout, std::string& failure)
{
    for (int attempt = 1;; ++attempt) {
        failure = "ERROR: sending checksums: ";
        const int error = sendChecksums(bootloader, layout);
        if (!error || attempt == Attempts) return error;
        failure = "ERROR: resetting checksums: ";
        if (const int resetError = resetChecksums(bootloader)) return resetError;
    }
}

// A failed update leaves the sensor as it was, or says that it must be repeated.
void leaveSensor(Bootloader& bootloader, int error)
{
    bool complete = bootloader.firmwareComplete();
    if (complete) {
        if (error == PortError || error == NoAnswer) return;
        const int answer = talk([&] { return bootloader.startApplication(); });
        const bool isRefused = answer >= BlockTypeError && answer <= InvalidMode;
        complete = !isRefused; // an earlier update may have been cut off
    }
    say(complete ? "INFO: Nothing was changed, starting the sensor's application again"
                 : "INFO: The sensor has no complete firmware now, repeat the firmware update"); // Kavalo reads this
}

int updateSensor(SerialPort& port, int derivative, const std::vector<HexRecord>& firmware)
{
    Bootloader bootloader(port);
    const auto fail = [&](const std::string& failure, int error, int exitCode) {
        leaveSensor(bootloader, error);
        complain(failure + errorText(error));
        return exitCode;
    };

    int error = talk([&] { return enterBootloader(bootloader, derivative); });
    if (error) return fail("ERROR: starting firmware update: ", error, BootcodeError);

    SectorLayout layout = sectorLayout(derivative, bootloader.info().flashSizeKiB);
    if (layout.empty()) {
        say("INFO: Unknown flash size " + std::to_string(bootloader.info().flashSizeKiB) + " KiB");
        leaveSensor(bootloader, InvalidDevice);
        return InvalidDevice;
    }

    error = loadHexFile(firmware, layout);
    if (!error) error = talk([&] { return downloadFirmware(bootloader, layout); });
    if (error) return fail("ERROR: Hexfile download failed with error: ", error, ProgramError);
    say("Hexfile download successfully");

    std::string failure;
    error = talk([&] { return checkFirmware(bootloader, layout, failure); });
    if (error) return fail(failure, error, ApplicationInfoError);

    say("INFO: Starting the application"); // Kavalo reads this
    error = talk([&] { return bootloader.startApplication(); });
    if (error) {
        complain(std::string("ERROR: starting application: ") + errorText(error));
        return StartApplicationError;
    }
    say("Firmware download and application start was successfully.");
    return NoError;
}

int run(const Options& options)
{
    std::error_code status;
    if (!std::filesystem::exists(std::filesystem::u8path(options.firmware), status)) {
        complain("ERROR: Invalid firmware file ");
        say(Usage);
        return InvalidParameters;
    }

    const std::string& text = options.derivative;
    if (text.empty() || !std::isdigit(static_cast<unsigned char>(text[0]))) {
        complain("ERROR: Selecting device: unknown device \" " + text + " \" \n ");
        say(Usage);
        return InvalidParameters;
    }
    int derivative = 0; // stays 0 for a number that is too large
    std::from_chars(text.data(), text.data() + text.size(), derivative);
    if (derivative != 26 && derivative != 29) {
        complain(std::string("ERROR: Selecting device: ") + errorText(InvalidDevice));
        return InvalidDevice;
    }

    // The sensor is left alone until the whole file is known to be good and to fit the controller's largest flash.
    std::vector<HexRecord> firmware;
    SectorLayout largest = sectorLayout(derivative, 8192);
    int error = validateHexFile(options.firmware, firmware);
    if (!error) error = loadHexFile(firmware, largest);
    if (error) {
        complain(std::string("ERROR: receiving nr of bytes to transfer failed with error: ") + errorText(error));
        return error;
    }

    const std::unique_ptr<SerialPort> port = openPort(options.port);
    if (!port) {
        complain(std::string("ERROR: COM Port initialization failed - quitting with error: ") +
                 errorText(ComInitError));
        return PortError;
    }
    return updateSensor(*port, derivative, firmware);
}

} // namespace

int runLoader(int argc, const char* const argv[])
{
    const std::optional<Options> options = parseCommandLine(argc, argv);
    if (!options || options->help) {
        say(Usage);
        return options ? NoError : InvalidParameters;
    }
    try {
        return run(*options);
    } catch (const std::bad_alloc&) {
        complain("ERROR: Initialising sectors ");
        return MemoryError;
    }
}
