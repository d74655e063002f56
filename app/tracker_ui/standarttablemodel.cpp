/*
 * Answers a view's questions about a table by asking the cell function again for each role, so no
 * cell is stored here.
 */
#include "tracker_ui/standarttablemodel.h"

#include <QBrush>
#include <QFont>

QVariant standartTableModel::data(const QModelIndex& index, int role) const
{
    const auto color = [&] {
        const QColor color = cell(index.row(), index.column()).color;
        return color.isValid() ? color : QColor(Qt::white);
    };
    switch (role) {
    case Qt::DisplayRole:
        return cell(index.row(), index.column()).text;
    case Qt::BackgroundRole:
        return color();
    case Qt::ForegroundRole: // readable on the colours of tracks, too
        // White text needs an opaque, dark background. Pure blue has a qGray of 39, below 110, and
        // gets white; a translucent colour keeps black, however dark its own red, green and blue
        // are.
        return color().alpha() == 255 && qGray(color().rgb()) < 110 ? QColor(Qt::white) : QColor(Qt::black);
    default:
        return {};
    }
}

QVariant standartTableModel::headerData(int section, Qt::Orientation orientation, int role) const
{
    switch (role) {
    case Qt::DisplayRole:
        // Beyond the last column value() gives an empty title.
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
