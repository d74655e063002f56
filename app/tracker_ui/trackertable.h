// What the lists of targets and tracks have in common: a table, whose highlighted row is the marked record.
#pragma once

#include "tracker_ui/standarttablemodel.h"
#include "tracker_ui/trackerwindow.h"

class QTableView;

class TrackerTable : public TrackerWindow
{
    Q_OBJECT

protected:
    using Cell = standartTableModel::Cell;

    TrackerTable(TrackerView& view, const QString& title, const QString& icon, int capacity,
                 const QStringList& columns);

    // Records by their places in the tracker's own lists.
    virtual std::vector<int> order() const = 0; // of the table's rows, from the top
    virtual Cell cell(int record, int column) const = 0;
    virtual int marked() const = 0; // -1: none
    virtual void mark(int record) = 0;

    void refresh() override;

private slots:
    void slotCellSelected();

private:
    int selectedRow() const; // -1: none

    std::vector<int> records; // as shown
    standartTableModel model;
    QTableView* table;
};

template <class Record> struct TableColumn
{
    const char* label;
    standartTableModel::Cell (*of)(const Record& record, const TrackerView& view);
};

template <class Record, size_t count> QStringList labels(const TableColumn<Record> (&columns)[count])
{
    QStringList all;
    for (const TableColumn<Record>& column : columns)
        all << column.label;
    return all;
}

inline QString number(double value) { return QString::number(value, 'f', 2); }
