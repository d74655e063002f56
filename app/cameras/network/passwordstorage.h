// Passwords in the protected storage of the operating system. Where there is none, or the user does not open it, they
// are kept until the program ends. The storage may ask the user something; all functions wait for it, while the windows
// go on drawing.
#pragma once

#include <QString>

QString readPassword(const QString& key);                        // empty when there is none
bool storePassword(const QString& key, const QString& password); // false: kept until the program ends
void removePassword(const QString& key);
bool keepsPasswordsForThisRun(); // is there any that the storage did not take
