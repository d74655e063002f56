// The About box: the version and the way to the maker.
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
    explicit AboutDialog(QWidget* parent);
    ~AboutDialog() override;

    void showInMiddle(); // of the screen

private slots:
    void on_closeButton_clicked() { close(); }

private:
    std::unique_ptr<Ui::AboutDialog> ui;
};
