/*
 * Holds the version text that the About box shows.
 */
#pragma once

constexpr const char* KavaloVersion = "1.049";
