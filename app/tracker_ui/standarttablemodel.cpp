#include "tracker_ui/standarttablemodel.h"

#include <QBrush>
#include <QFont>

QVariant standartTableModel::data(const QModelIndex& index, int role) const
{
    if (role == Qt::DisplayRole) return cell(index.row(), index.column()).text;
    if (role != Qt::BackgroundRole) return {};
    const QColor color = cell(index.row(), index.column()).color;
    return color.isValid() ? color : QColor("white");
}

QVariant standartTableModel::headerData(int section, Qt::Orientation orientation, int role) const
{
    switch (role) {
    case Qt::DisplayRole:
        return orientation == Qt::Horizontal ? columns.value(section) : QString::number(section);
    case Qt::FontRole:
        return QFont("Times", 10, 1);
    case Qt::TextAlignmentRole:
        return Qt::AlignCenter;
    case Qt::BackgroundRole:
        return QBrush(Qt::blue);
    case Qt::ForegroundRole:
        return QBrush(Qt::black);
    default:
        return {};
    }
}
