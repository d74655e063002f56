/*
 * Manages what a subplot shows besides its curves: filled shapes, a spectrogram, histograms, texts
 * at axis positions and text labels placed on the canvas. Each add call configures a Qwt item,
 * attaches it to the plot and gives ownership to the subplot, and later calls find it again by
 * name. The spectrogram is the exception, as a subplot holds one and its name is not used for
 * lookup. Texts and labels are stored with a master QwtText, which is changed first and then
 * copied to the item, so that colour, font and background survive a change of wording. The helpers
 * makeTextMarker() and makeText() also serve the graphs.
 */
#include "plots/subplot.h"

#include <qwt_color_map.h>
#include <qwt_matrix_raster_data.h>

namespace {

// Maps a value's place within the spectrogram's value range, from 0 to 1, to a colour. A map
// without a case below keeps the blue to yellow range from the base constructor.
class ColorMap : public QwtLinearColorMap
{
public:
    explicit ColorMap(predefinedColorMap_t map) : QwtLinearColorMap(Qt::blue, Qt::yellow)
    {
        switch (map) {
        case ColorsRainbow:
            // setColorInterval() discards existing stops, so it has to come before addStops().
            // With values from 0 to 200 this map shows dark blue at 0, cyan at 50, green at 100,
            // yellow at 150 and red at 200.
            setColorInterval(Qt::darkBlue, Qt::red);
            addStops({{0.25, Qt::cyan}, {0.5, Qt::green}, {0.75, Qt::yellow}});
            break;
        case ColorsWhiteToBlackRainbow:
            setColorInterval(Qt::white, Qt::black);
            // The steps of 0.143 are about one seventh, which spaces the eight colours, white and
            // black included, evenly.
            addStops({{0.143, Qt::magenta},
                      {0.286, Qt::darkBlue},
                      {0.429, Qt::cyan},
                      {0.572, Qt::green},
                      {0.715, Qt::yellow},
                      {0.858, Qt::red}});
            break;
        case ColorsWhiteToBlack:
            setColorInterval(Qt::white, Qt::black);
            break;
        case ColorsWhiteToBlue:
            setColorInterval(Qt::white, Qt::darkBlue);
            break;
        case ColorsBlackToGreen:
            setColorInterval(Qt::black, Qt::darkGreen);
            break;
        case ColorsBlackToWhiteRainbow:
            setColorInterval(Qt::black, Qt::white);
            // These stops are not evenly spaced: black to dark blue takes more than a quarter of
            // the range, while red to white takes only the last tenth.
            addStops({{0.286, Qt::darkBlue}, {0.429, Qt::cyan}, {0.5, Qt::blue}, {0.7, Qt::yellow}, {0.9, Qt::red}});
            break;
        }
    }

private:
    // Adds the inner colours only; the colours at 0 and 1 come from setColorInterval().
    void addStops(std::initializer_list<std::pair<double, Qt::GlobalColor>> stops)
    {
        for (const auto& [value, color] : stops)
            addColorStop(value, color);
    }
};

// Serves two uses. For a marker the flags tell on which side of its position the text stands, so
// AlignTop puts it above the point; for a text label they tell where on the canvas it goes. Values
// without a case are placed at the bottom.
Qt::Alignment alignmentOf(itemTextAlignment_t alignment)
{
    switch (alignment) {
    case TextTop:
        return Qt::AlignTop;
    case TextRight:
        return Qt::AlignRight;
    case TextLeft:
        return Qt::AlignLeft;
    case TextBottomRight:
        return Qt::AlignBottom | Qt::AlignRight;
    case TextBottomLeft:
        return Qt::AlignBottom | Qt::AlignLeft;
    case TextTopRight:
        return Qt::AlignTop | Qt::AlignRight;
    case TextTopLeft:
        return Qt::AlignTop | Qt::AlignLeft;
    case TextTopCenter:
        return Qt::AlignTop | Qt::AlignCenter;
    case TextBottomCenter:
        return Qt::AlignBottom | Qt::AlignCenter;
    case TextCenter:
        return Qt::AlignCenter;
    default:
        return Qt::AlignBottom;
    }
}

// The line style is chosen for its effect on the text position, as makeTextMarker() makes the line
// itself invisible. With HLine, for instance, Qwt aligns the text horizontally to the canvas and
// uses only the y value of the marker's position.
QwtPlotMarker::LineStyle markerStyleOf(itemTextPositionStyle_t position)
{
    switch (position) {
    case TextAlongWidth:
        return QwtPlotMarker::HLine;
    case TextAlongHeight:
        return QwtPlotMarker::VLine;
    case TextAtCross:
        return QwtPlotMarker::Cross;
    default:
        return QwtPlotMarker::NoLine;
    }
}

// Joins the points in order, up to the length of the shorter vector. The path is not closed: the
// brush fills it as if it were, but the outline has no edge from the last point to the first
// unless the first is repeated at the end. Empty input gives an empty path, which draws nothing.
QPainterPath polygon(const QVector<double>& x, const QVector<double>& y)
{
    QPolygonF points;
    for (int i = 0; i < std::min(x.size(), y.size()); ++i)
        points << QPointF(x[i], y[i]);
    QPainterPath path;
    path.addPolygon(points);
    return path;
}

// The two overloads hide that markers and labels name their setter differently, so onText() works
// for both.
void showText(QwtPlotMarker& marker, const QwtText& text) { marker.setLabel(text); }
void showText(QwtPlotTextLabel& label, const QwtText& text) { label.setText(text); }

// Changes a text's master copy and shows it.
template <class Change> auto onText(Change change)
{
    return [change](auto& named) {
        change(named.text);
        showText(*named.item, named.text);
    };
}

} // namespace

// Returns a marker that is not attached and has no text or position; the caller supplies these and
// keeps ownership.
std::unique_ptr<QwtPlotMarker> makeTextMarker(itemTextAlignment_t alignment, itemTextPositionStyle_t position)
{
    auto marker = std::make_unique<QwtPlotMarker>();
    marker->setLineStyle(markerStyleOf(position));
    // NoPen keeps the helper line from being drawn while its style still steers the label.
    marker->setLinePen(Qt::black, 0, Qt::NoPen);
    marker->setLabelAlignment(alignmentOf(alignment));
    return marker;
}

QwtText makeText(const QString& string, const QColor& color, int size, const char* font)
{
    QwtText text(string);
    // Colour and font set on the text itself take precedence over those of the painter that draws
    // it.
    text.setColor(color);
    text.setFont(QFont(font, size));
    return text;
}

// The new item has no outline yet, so even a visible one shows nothing until setShapeItem() or
// setShapeItemValues() supplies the points.
int plottingWidget::addShapeItem(int row, int col, const QString& name, const QPen& pen, const QBrush& brush,
                                 bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) {
        auto shape = std::make_unique<QwtPlotShapeItem>(name);
        shape->setRenderHint(QwtPlotItem::RenderAntialiased);
        shape->setPen(pen);
        shape->setBrush(brush);
        shape->setVisible(visible);
        shape->attach(subplot.plot);
        subplot.shapeItems.add({name, std::move(shape)});
    });
}

int plottingWidget::setShapeItem(int row, int col, const QString& name, const QVector<double>& x,
                                 const QVector<double>& y, bool visible)
{
    return with(&subplotData_t::shapeItems, row, col, name, [&](subplotData_t::Shape& shape) {
        shape.item->setShape(polygon(x, y));
        shape.item->setVisible(visible);
    });
}

// Replaces the outline and leaves visibility as it was, which suits updates of a shape that may be
// hidden.
int plottingWidget::setShapeItemValues(int row, int col, const QString& name, const QVector<double>& x,
                                       const QVector<double>& y)
{
    return with(&subplotData_t::shapeItems, row, col, name,
                [&](subplotData_t::Shape& shape) { shape.item->setShape(polygon(x, y)); });
}

int plottingWidget::setShapeItemVisible(int row, int col, const QString& name, bool visible)
{
    return with(&subplotData_t::shapeItems, row, col, name,
                [&](subplotData_t::Shape& shape) { shape.item->setVisible(visible); });
}

int plottingWidget::setShapeItemColor(int row, int col, const QString& name, const QPen& pen, const QBrush& brush,
                                      bool visible)
{
    const int result = setShapeItemColor(row, col, name, pen, brush);
    // The value 1 means the colours were set; another result is passed on and visibility stays
    // untouched.
    return result == 1 ? setShapeItemVisible(row, col, name, visible) : result;
}

int plottingWidget::setShapeItemColor(int row, int col, const QString& name, const QPen& pen, const QBrush& brush)
{
    return with(&subplotData_t::shapeItems, row, col, name, [&](subplotData_t::Shape& shape) {
        shape.item->setBrush(brush);
        shape.item->setPen(pen);
    });
}

int plottingWidget::deleteShapeItem(int row, int col, const QString& name)
{
    return with(row, col, [&](subplotData_t& subplot) {
        // Destroying the stored item also detaches it from the plot, so it disappears with its
        // entry.
        return subplot.shapeItems.remove(subplot.shapeItems.find(name)) ? 1 : -1;
    });
}

int plottingWidget::addSpectrogram(int row, int col, const QString& name, predefinedColorMap_t cMap, resamplingMode_t)
{
    return with(row, col, [&](subplotData_t& subplot) {
        // Assigning destroys an earlier spectrogram of this subplot, which takes it off the plot.
        // The name serves only as the title, and the unnamed resampling argument is not used.
        subplot.spectrogram = std::make_unique<QwtPlotSpectrogram>(name);
        subplot.spectrogram->setRenderThreadCount(0);
        // The spectrogram takes ownership of the colour map, and likewise of the data object
        // below.
        subplot.spectrogram->setColorMap(new ColorMap(cMap));
        // Qwt keeps the rendered image and reuses it until the data, the scales or the canvas size
        // change.
        subplot.spectrogram->setCachePolicy(QwtPlotRasterItem::PaintCache);
        // An empty matrix stands in until setSpectrogram() delivers values.
        subplot.spectrogram->setData(new QwtMatrixRasterData);
        subplot.spectrogram->attach(subplot.plot);
    });
}

// Needs an earlier addSpectrogram() and gives -1 without one. The name is ignored, since there is
// only one spectrogram to choose.
int plottingWidget::setSpectrogram(int row, int col, const QString&, const spectroData_t& spectroData)
{
    return with(row, col, [&](subplotData_t& subplot) {
        if (!subplot.spectrogram) return -1;
        const QVector<double>& values = spectroData.values;
        // A new object is built for each update instead of editing the old one, because it is the
        // exchange in setData() that makes Qwt drop its cached image. The old object is deleted
        // there.
        auto* data = new QwtMatrixRasterData;
        // The values are read row by row: 6 values with 3 columns form 2 rows, and index 4 is the
        // middle value of the second row.
        data->setValueMatrix(values, spectroData.numColumns);
        data->setInterval(Qt::XAxis, {spectroData.xMin, spectroData.xMax, QwtInterval::ExcludeBorders});
        data->setInterval(Qt::YAxis, {spectroData.yMin, spectroData.yMax, QwtInterval::ExcludeBorders});
        // For an empty vector minmax_element() returns end(), which must not be dereferenced, so
        // the value range is then left unset.
        if (!values.isEmpty()) {
            const auto [least, greatest] = std::minmax_element(values.begin(), values.end());
            // Stretches the colour map over the values present: with 3, 7 and 5 the value 3 gets
            // the first colour and 7 the last. The same value can therefore change colour from one
            // update to the next.
            data->setInterval(Qt::ZAxis, {*least, *greatest});
        }
        // Blends neighbouring cells, so the picture has smooth transitions instead of visible
        // blocks.
        data->setResampleMode(QwtMatrixRasterData::BilinearInterpolation);
        subplot.spectrogram->setData(data);
        return 1;
    });
}

int plottingWidget::addHistogram(int row, int col, const QString& graphName, const QColor& color, bool legendEntry)
{
    const int result = with(row, col, [&](subplotData_t& subplot) {
        QColor fill = color;
        // An alpha of 180 out of 255 is about 71 percent opaque, so items behind the columns shine
        // through. It replaces the alpha of the colour passed in.
        fill.setAlpha(180);
        auto histogram = std::make_unique<QwtPlotHistogram>(graphName);
        histogram->setStyle(QwtPlotHistogram::Columns);
        histogram->setBrush(fill);
        histogram->setItemAttribute(QwtPlotItem::Legend, legendEntry);
        histogram->attach(subplot.plot);
        subplot.histograms.add({graphName, std::move(histogram)});
    });
    // Turns the success value 1 into 0, the value addGraph() uses, and passes other results on.
    return result == 1 ? 0 : result;
}

// Replaces all columns of the histogram. Both limit vectors must be equally long, while yValue may
// be longer: with 3 intervals and 4 values the last value is ignored.
int plottingWidget::addDataHist(int row, int col, const QString& graphName, const QVector<double>& minLimits,
                                const QVector<double>& maxLimits, const QVector<double>& yValue)
{
    if (minLimits.size() != maxLimits.size() || yValue.size() < minLimits.size()) return -1;
    QVector<QwtIntervalSample> samples;
    for (int i = 0; i < minLimits.size(); ++i)
        samples << QwtIntervalSample(yValue[i], {minLimits[i], maxLimits[i], QwtInterval::ExcludeMaximum});
    return with(&subplotData_t::histograms, row, col, graphName,
                [&](subplotData_t::Histogram& histogram) { histogram.item->setSamples(samples); });
}

int plottingWidget::addExtraItemText(int row, int col, const QString& name, itemTextAlignment_t itemTextAlign,
                                     itemTextPositionStyle_t pos, const QColor& itemTextColor, uchar size, bool visible,
                                     const QString& text, double xPos, double yPos)
{
    return with(row, col, [&](subplotData_t& subplot) {
        const QwtText label = makeText(text, itemTextColor, size);
        auto marker = makeTextMarker(itemTextAlign, pos);
        marker->setValue(xPos, yPos);
        marker->setLabel(label);
        marker->setVisible(visible);
        marker->attach(subplot.plot);
        // The label is stored next to the marker as the master copy that later text and colour
        // changes start from.
        subplot.itemTexts.add({name, std::move(marker), label});
    });
}

int plottingWidget::setExtraItemTextVisible(int row, int col, const QString& name, bool visible)
{
    return with(&subplotData_t::itemTexts, row, col, name,
                [&](subplotData_t::ItemText& text) { text.item->setVisible(visible); });
}

int plottingWidget::setExtraItemText(int row, int col, const QString& name, double xPos, double yPos,
                                     const QString& text, bool visible)
{
    return with(&subplotData_t::itemTexts, row, col, name, [&](subplotData_t::ItemText& named) {
        // Only the wording of the master copy changes, so colour, font and background carry over
        // to the marker.
        named.text.setText(text);
        named.item->setLabel(named.text);
        named.item->setValue(xPos, yPos);
        named.item->setVisible(visible);
    });
}

// Keeps the position but makes a hidden text visible, unlike setExtraItemTextColor() and
// setExtraItemTextBackground(), which leave visibility alone.
int plottingWidget::setExtraItemText(int row, int col, const QString& name, const QString& text)
{
    return with(&subplotData_t::itemTexts, row, col, name, [&](subplotData_t::ItemText& named) {
        named.text.setText(text);
        named.item->setLabel(named.text);
        named.item->show();
    });
}

int plottingWidget::setExtraItemTextPosition(int row, int col, const QString& name, double xPos, double yPos)
{
    return with(&subplotData_t::itemTexts, row, col, name,
                [&](subplotData_t::ItemText& text) { text.item->setValue(xPos, yPos); });
}

int plottingWidget::setExtraItemTextBackground(int row, int col, const QString& name, const QColor& color)
{
    return with(&subplotData_t::itemTexts, row, col, name,
                onText([&](QwtText& text) { text.setBackgroundBrush(color); }));
}

int plottingWidget::setExtraItemTextColor(int row, int col, const QString& name, const QColor& color)
{
    return with(&subplotData_t::itemTexts, row, col, name, onText([&](QwtText& text) { text.setColor(color); }));
}

int plottingWidget::deleteExtraItemText(int row, int col, const QString& name)
{
    return with(row, col, [&](subplotData_t& subplot) {
        return subplot.itemTexts.remove(subplot.itemTexts.find(name)) ? 1 : -1;
    });
}

// Removes only the texts at axis positions; text labels and the texts belonging to graphs stay.
int plottingWidget::deleteExtraItemTextAll(int row, int col)
{
    return with(row, col, [](subplotData_t& subplot) { subplot.itemTexts.clear(); });
}

int plottingWidget::getExtraItemTextHandles(int row, int col, QList<QString>* pExtraItemTextHandles)
{
    return with(row, col, [&](subplotData_t& subplot) {
        // Emptied first, so the list holds just the current names and not those from an earlier
        // call. These names are what the other calls for extra texts expect.
        pExtraItemTextHandles->clear();
        for (const subplotData_t::ItemText& text : subplot.itemTexts)
            pExtraItemTextHandles->append(text.name);
    });
}

// Creates a text fixed to the canvas, so it stays in place when the axes are zoomed or moved.
// Texts from addExtraItemText() follow their axis position instead.
int plottingWidget::addExtraTextLabel(int row, int col, const QString& name, itemTextAlignment_t itemTextAlign,
                                      const QColor& itemTextColor, uchar size, bool visible, const QString& text)
{
    return with(row, col, [&](subplotData_t& subplot) {
        // Courier New has a fixed character width, so columns in texts of several lines stay
        // aligned.
        QwtText labelText = makeText(text, itemTextColor, size, "Courier New");
        // The placement is part of the text, so it must be set before setText() copies it into the
        // label; the master copy keeps it for later changes.
        labelText.setRenderFlags(int(alignmentOf(itemTextAlign)));
        auto label = std::make_unique<QwtPlotTextLabel>();
        label->setText(labelText);
        label->setVisible(visible);
        label->attach(subplot.plot);
        subplot.textLabels.add({name, std::move(label), labelText});
    });
}

int plottingWidget::setExtraTextLabelVisible(int row, int col, const QString& name, bool visible)
{
    return with(&subplotData_t::textLabels, row, col, name,
                [&](subplotData_t::TextLabel& label) { label.item->setVisible(visible); });
}

int plottingWidget::setExtraTextLabelColor(int row, int col, const QString& name, const QColor& itemColor)
{
    return with(&subplotData_t::textLabels, row, col, name, onText([&](QwtText& text) { text.setColor(itemColor); }));
}

int plottingWidget::setExtraTextLabelSize(int row, int col, const QString& name, int size)
{
    return with(&subplotData_t::textLabels, row, col, name, onText([&](QwtText& text) {
        // font() returns a copy, which has to be set again to take effect; family and other font
        // settings are kept. Qt expects a point size above zero.
        QFont font = text.font();
        font.setPointSize(size);
        text.setFont(font);
    }));
}

int plottingWidget::setExtraTextLabel(int row, int col, const QString& name, const QString& text, bool visible)
{
    return with(&subplotData_t::textLabels, row, col, name, [&](subplotData_t::TextLabel& label) {
        label.text.setText(text);
        label.item->setText(label.text);
        label.item->setVisible(visible);
    });
}

int plottingWidget::setExtraTextLabelBackground(int row, int col, const QString& name, const QColor& color)
{
    // The explicit QBrush selects the other overload; passing the colour itself would call this
    // function again without end.
    return setExtraTextLabelBackground(row, col, name, QBrush(color));
}

// Takes a brush, so gradients and patterns are possible besides plain colours. The background is
// kept in the master copy and survives setExtraTextLabel().
int plottingWidget::setExtraTextLabelBackground(int row, int col, const QString& name, const QBrush& brush)
{
    return with(&subplotData_t::textLabels, row, col, name,
                onText([&](QwtText& text) { text.setBackgroundBrush(brush); }));
}
