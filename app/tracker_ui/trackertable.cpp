/*
 * Keeps the highlighted row and the marked record the same, in both directions. refresh() takes
 * the mark to the selection; slotCellSelected() takes a selection back through mark() and tells
 * others by a signal. The comparison with marked() ends the circle, because refresh() sets off the
 * slot as well.
 */
#include "tracker_ui/trackertable.h"

#include <QTableView>
#include <QVBoxLayout>
#include <algorithm>

TrackerTable::TrackerTable(TrackerView& view, const QString& title, const QString& icon, int capacity,
                           const QStringList& columns)
    : TrackerWindow(view),
      model(capacity, columns,
            [this](int row, int column) {
                // The table keeps its full capacity of rows; those past the last record are blank.
                return row < static_cast<int>(records.size()) ? cell(records[row], column) : Cell();
            }),
      table(new QTableView)
{
    setWindowTitle(title);
    setWindowIcon(QIcon(icon));
    auto* layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(table);
    table->setObjectName("tableView");
    // Must come before connect(), since setModel() gives the table a new selection model.
    table->setModel(&model);
    table->setSelectionBehavior(QTableView::SelectRows);
    table->setSelectionMode(QTableView::SingleSelection);
    connect(table->selectionModel(), &QItemSelectionModel::selectionChanged, this, &TrackerTable::slotCellSelected);
}

void TrackerTable::refresh()
{
    records = order();
    model.refresh();

    const auto record = std::find(records.begin(), records.end(), marked());
    const auto row = static_cast<int>(record - records.begin());
    // The slot then finds row -1 and leaves the mark alone.
    if (record == records.end()) {
        table->selectionModel()->clear();
    } else if (row != selectedRow()) {
        table->setAutoScroll(false); // the user may be looking elsewhere
        // Without a current cell column() is -1, hence the 0.
        table->setCurrentIndex(model.index(row, std::max(table->currentIndex().column(), 0)));
        table->setAutoScroll(true);
    }
}

int TrackerTable::selectedRow() const
{
    const QModelIndexList rows = table->selectionModel()->selectedRows();
    return rows.isEmpty() ? -1 : rows.first().row();
}

// By the user, or by refresh(). Qt makes a cell the current one by itself, but selects none.
void TrackerTable::slotCellSelected()
{
    const int row = selectedRow();
    if (row < 0 || row >= static_cast<int>(records.size()) || records[row] == marked()) return;
    mark(records[row]);
    emit signalSetMarkedTrack();
}
