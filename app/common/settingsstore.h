// Where the user's settings are. Earlier releases keep them there, too: under another name, people no longer have their
// folders and cameras.
#pragma once

#include <QSettings>

struct SettingsStore
{
    const char* organisation;
    const char* application;

    QSettings open() const { return QSettings(organisation, application); }
};

inline constexpr SettingsStore MainWindowSettings{"Orvanta", "Kavalo"};
inline constexpr SettingsStore WindowSettings{"Orvanta GmbH", "Kavalo"}; // of the other windows
inline constexpr SettingsStore CameraSettings{"Orvanta GmbH", "Network Camera Manager"};
inline constexpr SettingsStore RecordingSettings{"Orvanta", "Mirelka"}; // of the tracker's parameter files, too
