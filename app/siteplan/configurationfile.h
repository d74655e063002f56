// The configuration file (.kaf): the site plan with its picture, sensor, zones and view settings, as XML.
//
//     <Config date="2026_04_01_12:00:00" Version="1.0">
//         <ProductInformation ProductCode="3437"/>
//         <Configuration Zoomfaktor="1.20"/>    one element for each setting
//
// Numbers have a point and two decimals, whatever the user's language.
#pragma once

#include "siteplan/siteplan.h"

#include <QByteArray>

QByteArray writeConfiguration(const sw_siteplan_t& plan);

// Takes over what a file tells; what it leaves out, or tells in a way that makes no sense, stays. Gives an empty text,
// or what is wrong with the file as a whole: then the plan is as it was.
QString readConfiguration(const QByteArray& file, sw_siteplan_t& plan);
