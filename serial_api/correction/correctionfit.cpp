/*
 * Fits measured values against reference values by least squares, first with a straight line and
 * then with a sine over the position for what the line leaves. calcCorrectionParams checks the
 * arguments and turns a failed allocation into NoFit, while fit does the work. Matrix lends vector
 * storage to GSL, and invert turns singular matrices away before GSL would stop on them.
 */
#include "correction/correctionfit.h"

#include "zervlink.h"

#include <cmath>
#include <gsl/gsl_blas.h>
#include <gsl/gsl_fit.h>
#include <gsl/gsl_linalg.h>
#include <new>
#include <vector>

namespace {
constexpr int NoFit = ZervNotImplemented; // the only failure that callers know

// GSL ends the process when an allocation of its own fails or when it is asked to invert a singular matrix, and its
// error handler belongs to the whole process. So the storage is ours, and singular matrices never get that far.
class Matrix
{
public:
    Matrix(size_t rows, size_t columns)
        : values(rows * columns), view(gsl_matrix_view_array(values.data(), rows, columns))
    {}
    // The view points into this object's values; a copied view would still point into the
    // original's.
    Matrix(const Matrix&) = delete;
    Matrix& operator=(const Matrix&) = delete;

    operator gsl_matrix*() { return &view.matrix; }
    double& operator()(size_t row, size_t column) { return values[row * view.matrix.tda + column]; }

private:
    std::vector<double> values;
    gsl_matrix_view view;
};

void multiply(Matrix& a, Matrix& b, Matrix& product)
{
    gsl_blas_dgemm(CblasNoTrans, CblasNoTrans, 1, a, b, 0, product);
}

bool invert(Matrix& matrix, Matrix& inverse)
{
    size_t order[2];
    gsl_permutation permutation{2, order};
    int sign;
    gsl_linalg_LU_decomp(matrix, &permutation, &sign);
    // L has ones on its diagonal, so U's diagonal gives the determinant up to its sign, which the
    // test does not need.
    const double determinant = matrix(0, 0) * matrix(1, 1);
    return determinant != 0 && std::isfinite(determinant) && gsl_linalg_LU_invert(matrix, &permutation, inverse) == 0;
}

int fit(const double* reference, double* measured, double* position, size_t count, double* gain, double* offset,
        double* amplitude, double* phase)
{
    double intercept, slope, covariance00, covariance01, covariance11, squares;
    gsl_fit_linear(reference, 1, measured, 1, count, &intercept, &slope, &covariance00, &covariance01, &covariance11,
                   &squares);
    // A single value or equal references have no spread, so the slope is not finite.
    if (slope == 0 || !std::isfinite(slope)) return NoFit;

    const double factor = 1 / slope;
    // Allocated before the loop, so running out of memory leaves measured and position unchanged.
    Matrix waves(count, 2), residuals(count, 1), transposed(2, count), square(2, 2), inverse(2, 2), solver(2, count),
        coefficients(2, 1);
    for (size_t i = 0; i < count; ++i) {
        measured[i] = factor * measured[i] - intercept;
        residuals(i, 0) = measured[i] - reference[i];
        // 2.25 becomes 0.25, and -0.25 becomes 0.75.
        position[i] -= std::floor(position[i]);
        waves(i, 0) = std::sin(6.283185307179586 * position[i]);
        waves(i, 1) = std::cos(6.283185307179586 * position[i]);
    }

    gsl_matrix_transpose_memcpy(transposed, waves);
    multiply(transposed, waves, square);
    // Positions that are all whole cycles, for example, make the sine column zero and square
    // singular.
    if (!invert(square, inverse)) return NoFit;
    multiply(inverse, transposed, solver);
    multiply(solver, residuals, coefficients);

    *gain = factor;
    *offset = intercept;
    // With sine 3 and cosine 4 the amplitude is 5 and the phase atan2(4, 3), about 0.927.
    const double sine = coefficients(0, 0), cosine = coefficients(1, 0);
    *amplitude = std::sqrt(sine * sine + cosine * cosine);
    *phase = std::atan2(cosine, sine);
    return 0;
}
} // namespace

int calcCorrectionParams(const double* reference, double* measured, double* position, int count, double* gain,
                         double* offset, double* amplitude, double* phase)
{
    if (count <= 0 || !reference || !measured || !position || !gain || !offset || !amplitude || !phase) return NoFit;
    try {
        return fit(reference, measured, position, size_t(count), gain, offset, amplitude, phase);
    } catch (const std::bad_alloc&) {
        return NoFit;
    }
}
