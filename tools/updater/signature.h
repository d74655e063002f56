// Whether a downloaded release comes from those who make Kavalo. script/sign-release makes the signature.
#pragma once

#include <QString>

// Of <number>.zip, by <number>.zip.sig and UpdateKey.pem, all in the folder. Another release's signature does not
// count.
bool isSigned(const QString& folder, const QString& number);
