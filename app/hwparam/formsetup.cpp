/*
 * Builds the dialog's widgets in the given window.
 */
#include "hwparam/formsetup.h"

#include "ui_hardwareparameterdialog.h"

void setupForm(Ui::HardwareParameterDialog& form, QWidget* window) { form.setupUi(window); }
