/*
 * Checks an Ed25519 signature over a short text that names the release and the SHA-512 hash of its
 * archive. Files that cannot be read, or are not of the expected form, count as not signed.
 */
#include "signature.h"

#include <QCryptographicHash>
#include <QFile>
#include <sodium.h>

namespace {

// An Ed25519 key in a PEM file: these bytes, then the key itself.
const QByteArray KeyHead = QByteArray::fromHex("302a300506032b6570032100");

const unsigned char* bytes(const QByteArray& array) { return reinterpret_cast<const unsigned char*>(array.data()); }

} // namespace

bool isSigned(const QString& folder, const QString& number)
{
    QFile archive(folder + "/" + number + ".zip"), signatureFile(archive.fileName() + ".sig");
    QFile keyFile(folder + "/UpdateKey.pem");
    for (QFile* file : {&archive, &signatureFile, &keyFile})
        if (!file->open(QIODevice::ReadOnly)) return false;

    // Reads one byte more than a signature has, so a longer file fails the size check instead of
    // being cut to fit.
    const QByteArray signature = signatureFile.read(crypto_sign_BYTES + 1);
    // The second line of the PEM file, after its BEGIN line.
    const QByteArray key = QByteArray::fromBase64(keyFile.readAll().split('\n').value(1));
    if (signature.size() != crypto_sign_BYTES || !key.startsWith(KeyHead) ||
        key.size() != KeyHead.size() + int(crypto_sign_PUBLICKEYBYTES))
        return false;

    QCryptographicHash hash(QCryptographicHash::Sha512);
    if (!hash.addData(&archive)) return false;
    // With the number in the text, the signature for 1002 does not fit the same archive renamed to
    // 1003.
    const QByteArray message = "Kavalo " + number.toUtf8() + " " + hash.result().toHex() + "\n";
    // sodium_init gives 1 when it was called before; only a negative result is a failure.
    return sodium_init() >= 0 && crypto_sign_verify_detached(bytes(signature), bytes(message), message.size(),
                                                             bytes(key) + KeyHead.size()) == 0;
}
