#pragma once

class QWidget;
namespace Ui {
class HardwareParameterDialog;
}

// The form's setupUi(). It has many thousand lines, which take minutes to compile with optimisation: it is compiled
// once, and without.
void setupForm(Ui::HardwareParameterDialog& form, QWidget* window);
