#include "paramsets/scrambling.h"

#include <algorithm>
#include <iterator>

namespace {

struct Step
{
    QByteArray text, replacement;
};

// These tables must never change: users have files that were written with them.
//
// What stands in for characters of the text occurs in no XML, and what stands in for hexadecimal digits is none. So
// each step can be undone.
const Step textSteps[] = {
    {"\"", "\x01"},
    {"=", "\x02\x03"},
};
const Step digitSteps[] = {
    {"2020", "Zx"}, // two blanks
    {"0", "k"},     {"1", "T"}, {"2", "w"}, {"3", "J"}, {"4", "q"},        {"5", "M"}, {"6", "z"}, {"7", "H"},
    {"8", "r"},     {"9", "V"}, {"a", "y"}, {"b", "P"}, {"c", "\xC3\xB8"}, {"d", "g"}, {"e", "S"},
};

template <size_t count> void apply(const Step (&steps)[count], QByteArray& text)
{
    for (const Step& step : steps)
        text.replace(step.text, step.replacement);
}

template <size_t count> void undo(const Step (&steps)[count], QByteArray& text)
{
    std::for_each(std::rbegin(steps), std::rend(steps),
                  [&](const Step& step) { text.replace(step.replacement, step.text); });
}

} // namespace

QByteArray scrambleParameterText(QByteArray text)
{
    apply(textSteps, text);
    text = text.toHex();
    apply(digitSteps, text);
    return text;
}

QByteArray unscrambleParameterText(QByteArray text)
{
    undo(digitSteps, text);
    text = QByteArray::fromHex(text);
    undo(textSteps, text);
    return text;
}

bool isScrambledParameterText(const QByteArray& text) { return !text.startsWith('<'); }
