#include "errors.h"

const char* errorText(int code)
{
    switch (code) {
    case NoError:
        return "No error";
    case BlockTypeError:
        return "Block type error";
    case UnknownCommand:
        return "bootloader unknown command error";
    case StartApplicationError:
        return "start application error";
    case ApplicationInfoError:
        return "Progam appl info Error";
    case ProtectionError:
        return "Protection error";
    case VerificationError:
        return "Verification error";
    case ProgramError:
        return "Program error";
    case EraseError:
        return "Erase error";
    case InvalidAddress:
        return "Invalid address";
    case ChecksumError:
        return "Checksum error";
    case InvalidMode:
        return "Invalid mode";
    case OldBlockTypeError:
        return "Block type error (depricated)";
    case InvalidDevice:
        return "invalid device selected";
    case InvalidParameters:
        return "invalid parameters";
    case MemoryError:
        return "memory error";
    case DeviceMismatch:
        return "Selected device and device from bootloader missmatch";
    case InvalidHexFile:
        return "Invalid hexfile";
    case ComInitError:
        return "COM-Init error";
    case NoAnswer:
        return "No answer from device";
    case InvalidAnswer:
        return "Invalid answer from device";
    case BootcodeError:
        return "Bootcode error";
    default:
        return "Unknown error";
    }
}
