#include "cameras/network/digestlogin.h"

#include <QCryptographicHash>
#include <QMap>
#include <QRegularExpression>
#include <QUrl>
#include <QUuid>

namespace {

using Values = QMap<QString, QString>;

// A server may offer several kinds of login in one header. Gives the values of the first one that can be answered.
Values findOffer(const QString& challenge)
{
    static const QString name = "(\\w+)\\s*=\\s*", value = "(?:\"((?:[^\"\\\\]|\\\\.)*)\"|([^\\s\",]+))";
    static const QRegularExpression digest("(?:^|,)\\s*Digest\\s((?:[\\s,]*" + name + value + ")+)",
                                           QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression pair(name + value);
    for (auto offers = digest.globalMatch(challenge); offers.hasNext();) {
        Values values;
        for (auto pairs = pair.globalMatch(offers.next().captured(1)); pairs.hasNext();) {
            const QRegularExpressionMatch match = pairs.next();
            values[match.captured(1).toLower()] = match.captured(match.lastCapturedIndex());
        }
        const QStringList qualities = values.value("qop", "auth").split(QRegularExpression("[\\s,]+"));
        if (values.value("algorithm", "MD5").toUpper() == "MD5" && qualities.contains("auth")) return values;
    }
    return {};
}

QString hash(const QStringList& texts)
{
    return QCryptographicHash::hash(texts.join(':').toUtf8(), QCryptographicHash::Md5).toHex();
}

} // namespace

QByteArray digestLogin(const QByteArray& challenge, const QUrl& url, const QString& userName, const QString& password)
{
    const Values offer = findOffer(QString::fromUtf8(challenge));
    if (offer.isEmpty()) return {};
    const QString uri = url.toEncoded(QUrl::RemoveScheme | QUrl::RemoveAuthority | QUrl::RemoveFragment);
    const QString secret = hash({userName, offer["realm"], password});
    const QString question = hash({"POST", uri});
    const QString nonce = offer["nonce"], ownNonce = QUuid::createUuid().toString(QUuid::Id128);

    QString login =
        QString("Digest username=\"%1\", realm=\"%2\", nonce=\"%3\", uri=\"%4\"")
            .arg(QString(userName).replace(QRegularExpression("([\\\\\"])"), "\\\\1"), offer["realm"], nonce, uri);
    if (offer.contains("opaque")) login += ", opaque=\"" + offer["opaque"] + '"';
    if (offer.contains("algorithm")) login += ", algorithm=" + offer["algorithm"];
    if (offer.contains("qop")) // older servers do not know it
        login += ", qop=auth, nc=00000001, cnonce=\"" + ownNonce + "\", response=\"" +
                 hash({secret, nonce, "00000001", ownNonce, "auth", question}) + '"';
    else
        login += ", response=\"" + hash({secret, nonce, question}) + '"';
    return login.toUtf8();
}
