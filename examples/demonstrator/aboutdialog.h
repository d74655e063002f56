/*
 * A window that owns its form and has one slot, for the close button.
 */
#pragma once

#include <QWidget>
#include <memory>

namespace Ui {
class AboutDialog;
}

class AboutDialog : public QWidget
{
    Q_OBJECT

public:
    AboutDialog();
    ~AboutDialog() override;

private slots:
    void on_closeButton_clicked();

private:
    const std::unique_ptr<Ui::AboutDialog> ui;
};
