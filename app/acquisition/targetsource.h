// Where the sensor's target lists come from: an Ethernet sensor or the analyzer. Asks the user how the sensor is
// reached, and passes each list on to all windows. When no more come, it takes the last targets from them.
#pragma once

#include "acquisition/ethernetlink.h"
#include "common/interfacemode.h"

#include <QElapsedTimer>
#include <QHostAddress>
#include <QObject>
#include <QTimer>
#include <functional>
#include <memory>
#include <zervlink.h>

class Hub;
class SensorLink;
class Setting;
class TargetWorker;
class qRecordData;
struct SensorModel;

class TargetSource : public QObject
{
    Q_OBJECT

public:
    // isUartOpen tells whether the UART link leads to the sensor whose targets are wanted.
    TargetSource(Hub& window, SensorLink& uart, std::function<bool()> isUartOpen, const SensorModel& model);
    ~TargetSource() override;

    void connectSensor();
    void disconnectSensor();

    InterfaceMode interfaceMode() const { return mode; }

    // Reads over UART where an Ethernet sensor is and sends to. The user hears of what it does not tell.
    void readNetworkSettings();
    void slotSettingWritten(const Setting& written); // over UART

    void setRecorder(qRecordData* recorder); // as TargetWorker's

signals:
    void signalConnected(bool connected, QString state); // also when target lists stay out, or come again
    void signalDisconnecting();                          // still connected

private:
    struct NetworkSettings // what the sensor has not told is zero
    {
        ZervIPConfig sensorIpConfig;
        ZervIPDestination sensorIpDestination;
        bool isSilent; // it answered neither question
    };

    void use(std::unique_ptr<TargetWorker> newWorker, const QString& newState);
    void slotListCame();
    void slotNoListCame();
    QString otherDestination() const;
    void setNetwork(const NetworkSettings& settings);
    void slotNoRawData();
    void connectAnalyzer();
    void connectEthernet();
    void stopRawDataOutput(uint32_t timeout = 5000);

    Hub& window;
    SensorLink& uart;
    const std::function<bool()> isUartOpen;
    const SensorModel& model;
    InterfaceMode mode;

    EthernetLink ethernetLink;
    std::unique_ptr<TargetWorker> worker; // while connected
    QString state;                        // of the connection, when all is well
    QHostAddress sensorAddress;           // of the Ethernet sensor
    NetworkSettings network{};            // as last read over UART, until a list comes

    QTimer patience; // runs while target lists come
    QElapsedTimer sinceLastList;
    qint64 period = 0; // ms between the last two lists
};
