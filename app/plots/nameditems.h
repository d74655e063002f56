// Items in the order of their making, found by their member `name`; of several that share a name, the first.
#pragma once

#include <QHash>
#include <QString>
#include <QVector>
#include <list>

template <class Item> class NamedItems
{
public:
    using iterator = typename std::list<Item>::iterator;

    void add(Item item)
    {
        items.push_back(std::move(item));
        byName[items.back().name].append(std::prev(items.end()));
    }

    // end() when there is none.
    iterator find(const QString& name)
    {
        const auto found = byName.constFind(name);
        return found == byName.constEnd() ? items.end() : found->first();
    }

    iterator at(int index) { return index < 0 || index >= size() ? items.end() : std::next(items.begin(), index); }

    // False for end().
    bool remove(iterator item)
    {
        if (item == items.end()) return false;
        QVector<iterator>& sameName = byName[item->name];
        sameName.removeOne(item);
        if (sameName.isEmpty()) byName.remove(item->name);
        items.erase(item);
        return true;
    }

    void clear()
    {
        byName.clear();
        items.clear();
    }

    int size() const { return int(items.size()); }
    iterator begin() { return items.begin(); }
    iterator end() { return items.end(); }

private:
    std::list<Item> items;
    QHash<QString, QVector<iterator>> byName;
};
