#include "tracker_ui/trackertable.h"

#include <QTableView>
#include <QVBoxLayout>
#include <algorithm>

TrackerTable::TrackerTable(TrackerView& view, const QString& title, const QString& icon, int capacity,
                           const QStringList& columns)
    : TrackerWindow(view),
      model(capacity, columns,
            [this](int row, int column) {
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
    table->setModel(&model);
    table->setSelectionBehavior(QTableView::SelectRows);
    table->setSelectionMode(QTableView::SingleSelection);
    connect(table->selectionModel(), &QItemSelectionModel::currentChanged, this, &TrackerTable::slotCellSelected);
}

void TrackerTable::refresh()
{
    records = order();
    model.refresh();

    const auto row = std::find(records.begin(), records.end(), marked());
    const QModelIndex current = table->currentIndex();
    if (row == records.end()) {
        table->selectionModel()->clear();
    } else if (row - records.begin() != current.row()) {
        table->setAutoScroll(false); // the user may be looking elsewhere
        table->setCurrentIndex(model.index(static_cast<int>(row - records.begin()), std::max(current.column(), 0)));
        table->setAutoScroll(true);
    }
}

void TrackerTable::slotCellSelected(const QModelIndex& index)
{
    if (!index.isValid() || index.row() >= static_cast<int>(records.size()) || records[index.row()] == marked()) return;
    mark(records[index.row()]);
    emit signalMarked();
}
