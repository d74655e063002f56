// The correction of a series of distance measurements: a line through them and a sine that repeats with the position.
#pragma once

// Takes `count` reference values, measured values and positions in cycles. Replaces each measured value by the
// corrected one, gain * measured - offset, and each position by its fraction of a cycle. What is then left of the error
// is about amplitude * sin(2 pi * position + phase).
//
// Gives 0, or 36 when the values have no such fit; the four results are then not written.
int calcCorrectionParams(const double* reference, double* measured, double* position, int count, double* gain,
                         double* offset, double* amplitude, double* phase);
