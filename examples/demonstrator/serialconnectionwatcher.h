// Talks to the sensors on one serial port. Every call of zervlink runs on this object's own thread, so that neither a
// window nor the sensors on other ports ever wait for a sensor: a window asks through the slots and gets the answers as
// signals.
//
// A connected sensor is a system, and known by the name that it was connected under. Requests for other names are
// ignored.
#pragma once

#include <QDeadlineTimer>
#include <QHash>
#include <QMutex>
#include <QObject>
#include <QSet>
#include <QThread>
#include <QTimer>
#include <zervlink.h>

// These travel from thread to thread.
Q_DECLARE_METATYPE(ZervResult)
Q_DECLARE_METATYPE(ZervBaudrate)
Q_DECLARE_METATYPE(ZervFrequencyChannel)
Q_DECLARE_METATYPE(ZervOutputNumber)
Q_DECLARE_METATYPE(ZervOutput)
Q_DECLARE_METATYPE(ZervOutput_filter)
Q_DECLARE_METATYPE(ZervTargetList)

class SerialConnectionWatcher : public QObject
{
    Q_OBJECT

public:
    explicit SerialConnectionWatcher(const QString& port);
    ~SerialConnectionWatcher() override; // waits for the call that runs

    void end(); // after that call, and without waiting for it

    // Before slot_ExitSystem, from any thread: what still waits for a silent system is then dropped.
    void announceExit(const QString& systemKey);

public slots:
    // Requests for other ports are ignored, too.
    void slot_ConnectSystem(const QString& wantedPort, ZervBaudrate baudrate, uint8_t adress, const QString& systemKey);
    void slot_ExitSystem(const QString& systemKey);
    void slot_StartAquisition(const QString& systemKey);
    void slot_StopAquisition(const QString& systemKey);
    void slot_IsAquisitionRunning(const QString& systemKey);
    void slot_GetDeviceName(const QString& systemKey);
    void slot_GetSerialNumber(const QString& systemKey);
    void slot_GetFirmwareVersion(const QString& systemKey);
    void slot_GetFrequencyChannel(const QString& systemKey);
    void slot_SetFrequencyChannel(const QString& systemKey, ZervFrequencyChannel channel);
    void slot_SetTargetFilter(const QString& systemKey, ZervOutput_filter filter);
    void slot_GetOutputSettings(const QString& systemKey, ZervOutputNumber outputNumber);
    void slot_SetOutputSettings(const QString& systemKey, ZervOutputNumber outputNumber, ZervOutput output);
    void slot_GetDeviceAdress(const QString& systemKey);
    void slot_SetDeviceAdress(const QString& systemKey, uint8_t adress);

signals:
    // One of the two answers every slot_ConnectSystem.
    void signal_SystemConnected(const QString& systemKey);
    void signal_NoSystemConnected(const QString& systemKey);
    void signal_COMPortConnected();
    void signal_SystemDisconnected(const QString& systemKey);

    // Come by themselves while the acquisition runs, one or the other each time.
    void signal_TargetListReceived(const QString& systemKey, const ZervTargetList& targetlist);
    void signal_NoTargetList(const QString& systemKey);

    void signal_AquisitionStarted(const QString& systemKey);
    void signal_AquisitionStopped(const QString& systemKey);
    void signal_AqusisitionState(const QString& systemKey, bool running); // also whenever it may have changed
    void signal_DeviceNameReceived(const QString& systemKey, const QString& deviceName);
    void signal_SerialNumberReceived(const QString& systemKey, uint32_t serialnumber);
    void signal_FirmwareVersionReceived(const QString& systemKey, const QString& firmwareVersion);
    void signal_FrequencyChannelReceived(const QString& systemKey, ZervFrequencyChannel channel);
    void signal_FrequencyChannelSetted(const QString& systemKey, ZervFrequencyChannel channel);
    void signal_FilterChanged(const QString& systemKey);
    void signal_OutputSettingsReceived(const QString& systemKey, ZervOutputNumber outputNumber, ZervOutput setting);
    void signal_OutputSettingsSetted(const QString& systemKey, ZervOutputNumber outputNumber, ZervOutput setting);
    void signal_GetDeviceAdress(const QString& systemKey, int adress);
    void signal_DeviceAdressChanged(const QString& systemKey, int adress); // this object goes on with the old one

    // A call failed, and its answer will not come. Target lists tell the first of equal failures.
    void signal_Error(const QString& systemKey, ZervResult result);

private:
    struct system
    {
        uint8_t address;
        bool isSilent = false; // it did not answer the last request
        bool acquisitionRunning = false;
        int lastFetch = ZervSuccess; // the last target list's result
        QDeadlineTimer rest{};       // after a failure no target list is fetched before it ends
    };

    bool event(QEvent* event) override;
    template <class Function, class... Arguments>
    bool call(const QString& systemKey, Function* function, Arguments... arguments);
    bool isLeaving(const QString& systemKey);
    void setAcquisitionRunning(const QString& systemKey, bool running);
    void slot_GetTargetList();
    int closeUnusedPort();
    void closePort();

    const QString port;
    ZervHandle* handle = nullptr; // of the port while it is open
    QThread workerThread;
    QTimer nextTargetLists{this};
    QHash<QString, system> systems; // by their names
    QMutex mutex;                   // guards the names below
    QSet<QString> leaving;          // systems that are about to be removed
};
