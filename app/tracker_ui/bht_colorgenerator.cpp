/*
 * Searches a fixed pool for an unused colour, going on after the last one given and round to the
 * start, and makes up hues once the pool is used up.
 */
#include "tracker_ui/bht_colorgenerator.h"

#include <algorithm>
#include <cmath>

QColor bht_colorGenerator::nextColor()
{
    static const QColor pool[] = {"red",          "green",         "blue",    "tomato",
                                  "limegreen",    "orangered",     "magenta", "forestgreen",
                                  "lightskyblue", "palevioletred", "gold",    "lightseagreen"};
    for (size_t i = 0; i < std::size(pool); ++i) {
        const QColor& color = pool[(next + i) % std::size(pool)];
        if (std::find(used.begin(), used.end(), color) != used.end()) continue;
        next += i + 1;
        used.push_back(color);
        return color;
    }
    // Successive hues lie well apart: 0.618, 0.236, 0.854. They are not entered in used.
    hue = std::fmod(hue + 0.618033988749895, 1.0);
    return QColor::fromHsv(static_cast<int>(hue * 255), 229, 178);
}

void bht_colorGenerator::releaseColor(const QColor& color)
{
    used.erase(std::remove(used.begin(), used.end(), color), used.end());
}
