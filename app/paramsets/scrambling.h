// Parameter files are scrambled, so that nobody changes them by mistake. This is no protection: everybody with a Kavalo
// can read and change them. Nothing secret may stand in them.
#pragma once

#include <QByteArray>

QByteArray scrambleParameterText(QByteArray text);
QByteArray unscrambleParameterText(QByteArray text);
bool isScrambledParameterText(const QByteArray& text); // plain text begins with "<"
