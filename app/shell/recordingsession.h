// Recording what the sensor sends, from the button to the file that the user names.
#pragma once

#include <QObject>
#include <memory>

class HardwareParameterDialog;
class QAction;
class QWidget;
class TargetSource;
class UartConnection;
class myCamera;
class qRecordData;
struct SensorModel;

class RecordingSession : public QObject
{
    Q_OBJECT

public:
    // The action shows whether a recording runs. Over the sensor's UART link, when it is open, the recording gets to
    // know the sensor. The camera makes a video beside it.
    RecordingSession(QWidget* window, QAction& action, TargetSource& source, const UartConnection& uart,
                     HardwareParameterDialog& sensor, myCamera& camera, const SensorModel& model);
    ~RecordingSession() override; // ends it

    void start();
    void end(); // if one runs; also comes before the source disconnects
    bool isEnding() const { return ending; }

private:
    QWidget* const window;
    QAction& action;
    TargetSource& source;
    const UartConnection& uart;
    HardwareParameterDialog& sensor;
    myCamera& camera;
    const SensorModel& model;
    std::unique_ptr<qRecordData> recorder; // while a recording runs
    bool ending = false;                   // until it is saved
};
