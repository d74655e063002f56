// The error codes of the loader. Those from 244 to 255 are the boot loader's own answers.
#pragma once

enum Error
{
    NoError = 0,
    BlockTypeError = 244,
    UnknownCommand = 245,
    StartApplicationError = 246,
    ApplicationInfoError = 247,
    ProtectionError = 248,
    VerificationError = 249,
    ProgramError = 250,
    EraseError = 251,
    InvalidAddress = 252,
    ChecksumError = 253,
    InvalidMode = 254,
    OldBlockTypeError = 255,
    InvalidDevice = 272,
    InvalidParameters = 273,
    MemoryError = 274,
    PortError = 275,
    DeviceMismatch = 276,
    InvalidHexFile = 497,
    ComInitError = 499,
    NoAnswer = 500,
    InvalidAnswer = 501,
    BootcodeError = 503,
};

const char* errorText(int code);
