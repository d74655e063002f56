// A table with numbered rows. Its cells are read when they are drawn; refresh() has them drawn anew.
#pragma once

#include <QAbstractTableModel>
#include <QColor>
#include <QStringList>
#include <functional>

class standartTableModel : public QAbstractTableModel
{
public:
    struct Cell
    {
        QString text;
        QColor color = {}; // invalid: white
    };

    // The model keeps the cell function and calls it on later data() requests, so whatever it
    // captures must live as long as the model is in use.
    standartTableModel(int rows, const QStringList& columns, std::function<Cell(int row, int column)> cell)
        : rows(rows), columns(columns), cell(std::move(cell))
    {}

    // The number of rows is fixed, so new contents count as changed data, not as a reset, and the
    // view's selection survives.
    void refresh() { emit dataChanged(index(0, 0), index(rows - 1, columns.size() - 1)); }

    // A valid parent is a cell, and cells of a table have no rows beneath them.
    int rowCount(const QModelIndex& parent = {}) const override { return parent.isValid() ? 0 : rows; }
    int columnCount(const QModelIndex& parent = {}) const override { return parent.isValid() ? 0 : columns.size(); }
    QVariant data(const QModelIndex& index, int role) const override;
    QVariant headerData(int section, Qt::Orientation orientation, int role) const override;

private:
    const int rows;
    const QStringList columns;
    const std::function<Cell(int row, int column)> cell;
};
