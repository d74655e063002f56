// Trains the networks that tell walkers, vehicles and other moving things apart, on simulated scenes run through the
// tracker itself. Run by hand; it writes the weights that the library compiles:
//
//     build/release/tracker/training/train_class_networks tracker/class_networks.inc
//
// The classes of a track influence how it takes targets, so train, build and train again. Then look at the results with
//
//     build/release/tracker/training/train_class_networks --held-out
#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>
#include <fstream>
#include <iomanip>
#include <numeric>
#include <string>

#include "observe.h"

namespace {

struct Model
{
    uint32_t number;
    double slow_car_weight; // they look much like groups of people; with this weight, both are right equally often
};
// The order counts: train() collects samples into objects[i] for Models[i], then feeds objects[0]
// to the 3423 network and objects[1] to the 3437 one.
constexpr Model Models[] = {{3423, 1.9}, {3437, 2.2}};
constexpr uint32_t TrainingScenes = 6000; // of each kind and model
constexpr uint32_t HeldOutSeed = 1000000; // training seeds lie below
constexpr uint32_t HeldOutScenes = 1000;

// How much each kind of scene counts, however many tracks it gives.
double weight_of(Kind kind, const Model& model)
{
    // The tracker takes a track for "other" only when the network is 93.55 percent sure. With less weight it never is.
    if (kind == Kind::Other) return 12;
    return kind == Kind::SlowCar ? model.slow_car_weight : 1;
}

// One moment of one track. The inputs stay raw here, and the trainer normalizes them.
template <size_t Inputs> struct Sample
{
    std::array<float, Inputs> inputs;
    // In the motion samples 1 means "other"; in the object samples 1 means vehicle and 0 any class
    // that is neither vehicle nor "other".
    int label; // index of the right output
    Kind kind;
    // Starts as the weight of the whole kind. After share_weights() it is the sample's own share,
    // which scales its error in add_gradient().
    double weight;
};

// Shares the weight of a kind among its samples; they weigh 1 on average.
template <size_t Inputs> void share_weights(std::vector<Sample<Inputs>>& samples)
{
    // Dividing by the count makes a kind's total independent of how many samples it gave. With 100
    // samples of weight 12 and 300 of weight 1, the shares are 0.12 and 0.0033, the sum is 13, and
    // scaling by 400 / 13 gives about 3.69 and 0.103, which again add up to 400.
    double count[std::size(Kinds)] = {}, sum = 0;
    for (const Sample<Inputs>& sample : samples)
        ++count[static_cast<size_t>(sample.kind)];
    for (Sample<Inputs>& sample : samples)
        sum += sample.weight /= count[static_cast<size_t>(sample.kind)];
    for (Sample<Inputs>& sample : samples)
        sample.weight *= static_cast<double>(samples.size()) / sum;
}

// One hidden layer of hyperbolic tangents and two outputs, trained by stochastic gradient descent (Adam).
template <size_t Inputs> class Trainer
{
public:
    Trainer(size_t hidden, std::array<float, Inputs> offset, std::array<float, Inputs> gain, Random& random)
        : hidden(hidden), offset(offset), gain(gain), weights(hidden * (Inputs + 3) + 2)
    {
        // The start must be random: hidden units with equal weights would get equal gradients and
        // stay copies of each other.
        std::normal_distribution<double> start(0, 0.5);
        for (double& weight : weights)
            weight = start(random);
    }

    // Takes the samples by value because each epoch shuffles them.
    void train(std::vector<Sample<Inputs>> samples, int epochs, Random& random)
    {
        constexpr size_t Batch = 64;
        std::vector<double> gradient(weights.size()), momentum(weights.size()), scale(weights.size());
        double step = 0;
        for (int epoch = 0; epoch < epochs; ++epoch) {
            // The rate falls smoothly from 0.003 towards a twentieth of that; halfway through it
            // is about 0.00067.
            const double rate = 0.003 * std::pow(0.05, static_cast<double>(epoch) / epochs);
            std::shuffle(samples.begin(), samples.end(), random);
            // A last batch of fewer than 64 samples is skipped. The shuffle leaves out different
            // ones in each epoch, but fewer than 64 samples in all would train nothing.
            for (size_t first = 0; first + Batch <= samples.size(); first += Batch) {
                std::fill(gradient.begin(), gradient.end(), 0);
                for (size_t i = first; i < first + Batch; ++i)
                    add_gradient(samples[i], gradient);
                // Counted before the update, because the corrections below would divide by zero at
                // step 0.
                ++step;
                for (size_t i = 0; i < weights.size(); ++i) {
                    // The mean gradient of the batch plus a slight pull of every weight, biases
                    // included, towards zero.
                    const double slope = gradient[i] / Batch + 1e-5 * weights[i];
                    momentum[i] = 0.9 * momentum[i] + 0.1 * slope;
                    scale[i] = 0.999 * scale[i] + 0.001 * slope * slope;
                    // Both running averages start at zero and are too small at first, so they are
                    // divided by what they have gathered so far. At step 1 momentum is 0.1 *
                    // slope, and dividing by 1 - 0.9 gives back the slope.
                    weights[i] -= rate * momentum[i] / (1 - std::pow(0.9, step)) /
                                  (std::sqrt(scale[i] / (1 - std::pow(0.999, step))) + 1e-8);
                }
            }
        }
    }

    // Writes the fields as an aggregate initializer, in the order offset, gain, input weights,
    // hidden biases, output weights, output biases. Offset and gain go along because the weights
    // only fit inputs normalized with them.
    void write(std::ostream& out, const std::string& name) const
    {
        out << "const Network<" << Inputs << ", " << hidden << "> " << name << " = {\n";
        write_row(out, offset.data(), Inputs);
        write_row(out, gain.data(), Inputs);
        out << "{\n";
        for (size_t k = 0; k < Inputs; ++k)
            write_row(out, &weights[k * hidden], hidden);
        out << "},\n";
        write_row(out, &weights[Inputs * hidden], hidden, "");
        out << "{\n";
        for (size_t i = 0; i < hidden; ++i)
            write_row(out, &weights[(Inputs + 1) * hidden + 2 * i], 2);
        out << "},\n";
        write_row(out, &weights[(Inputs + 3) * hidden], 2);
        out << "};\n";
    }

private:
    // Runs the network forward on one sample, then adds the slopes of its weighted cross-entropy
    // loss to the gradient. The weights stay fixed until the whole batch is summed.
    void add_gradient(const Sample<Inputs>& sample, std::vector<double>& gradient) const
    {
        std::array<double, Inputs> inputs;
        for (size_t k = 0; k < Inputs; ++k)
            inputs[k] = (sample.inputs[k] - offset[k]) * gain[k];
        // Start of each block in the flat weights. With 2 inputs and 39 hidden units, the hidden
        // biases start at 78, the output weights at 117 and the output biases at 195, 197 values
        // in all.
        const size_t bias = Inputs * hidden, output = bias + hidden, output_bias = output + 2 * hidden;
        std::vector<double> activation(hidden);
        double outputs[2] = {weights[output_bias], weights[output_bias + 1]};
        for (size_t i = 0; i < hidden; ++i) {
            double sum = weights[bias + i];
            for (size_t k = 0; k < Inputs; ++k)
                sum += weights[k * hidden + i] * inputs[k];
            activation[i] = std::tanh(sum);
            outputs[0] += weights[output + 2 * i] * activation[i];
            outputs[1] += weights[output + 2 * i + 1] * activation[i];
        }
        // The softmax probability of output 1, which depends only on the difference of the
        // outputs. Equal outputs give 0.5; with label 1 and weight 1 the errors are then 0.5 and
        // -0.5.
        const double second = 1 / (1 + std::exp(outputs[0] - outputs[1]));
        const double error[2] = {sample.weight * (1 - second - (sample.label == 0)),
                                 sample.weight * (second - (sample.label == 1))};
        for (size_t j = 0; j < 2; ++j)
            gradient[output_bias + j] += error[j];
        for (size_t i = 0; i < hidden; ++i) {
            double back = 0;
            for (size_t j = 0; j < 2; ++j) {
                gradient[output + 2 * i + j] += error[j] * activation[i];
                back += error[j] * weights[output + 2 * i + j];
            }
            // The slope of tanh, expressed by its own value.
            back *= 1 - activation[i] * activation[i];
            gradient[bias + i] += back;
            for (size_t k = 0; k < Inputs; ++k)
                gradient[k * hidden + i] += back * inputs[k];
        }
    }

    template <typename Value>
    static void write_row(std::ostream& out, const Value* values, size_t count, const char* suffix = "f")
    {
        out << "{";
        // showpoint keeps the decimal point that a literal needs before the suffix f, and nine
        // digits are enough to restore any float.
        for (size_t i = 0; i < count; ++i)
            out << (i ? ", " : "") << std::showpoint << std::setprecision(9) << values[i] << suffix;
        out << "},\n";
    }

    size_t hidden;
    std::array<float, Inputs> offset, gain;
    std::vector<double> weights; // input by input, hidden biases, pairs of output weights, output biases
};

void train(const char* file)
{
    // One generator with a fixed seed serves all three networks in turn, so changing the training
    // of one also changes the later ones.
    Random random(1);
    std::vector<Sample<2>> motions;
    // Motions of both models are pooled for one network, while objects are kept apart by model.
    std::vector<Sample<4>> objects[2];
    for (int i = 0; i < 2; ++i)
        for (const KindOfScene& scene : Kinds) {
            const Kind kind = scene.kind;
            const int is_other = scene.class_id == BHT_CLASS_OTHER, is_vehicle = scene.class_id == BHT_CLASS_VEHICLE;
            const double weight = weight_of(kind, Models[i]);
            for (uint32_t seed = 0; seed < TrainingScenes; ++seed) {
                int cycle = 0;
                observe(Scene(kind, Models[i].number, seed), Models[i].number, [&](const bt_track_slot_t& slot) {
                    if (slot.shared_cluster) return; // the tracker does not classify it then
                    // Takes calls 0, 16, 32 and so on of each scene, since neighbouring cycles are
                    // much alike. Shared clusters return earlier and do not advance the count.
                    if (cycle++ % 16 != 0) return;
                    motions.push_back({{slot.direction_mean, slot.acceleration_variance}, is_other, kind, weight});
                    if (!is_other && slot.confirmed)
                        objects[i].push_back(
                            {{slot.velocity_mean, slot.width_mean, slot.length_mean, slot.surface_mean},
                             is_vehicle,
                             kind,
                             weight});
                });
            }
        }
    std::printf("%zu motions, %zu and %zu objects\n", motions.size(), objects[0].size(), objects[1].size());

    share_weights(motions);
    for (auto& samples : objects)
        share_weights(samples);

    std::ofstream out(file);
    out << "// Written by training/train_class_networks.\n";
    out << "// clang-format off\n";
    // Offset and gain bring the inputs to a similar range: a direction_mean of 1 becomes (1 -
    // 0.817) * 5.09, about 0.93.
    Trainer<2> feature(39, {0.8173891f, 2.004355f}, {5.094516f, 0.74491316f}, random);
    feature.train(motions, 30, random);
    feature.write(out, "bt_feature_network");
    Trainer<4> class_3423(39, {2.0264306f, 1.0953609f, 2.5558493f, 3.486691f},
                          {0.6888751f, 1.6108696f, 0.54321027f, 0.23764144f}, random);
    class_3423.train(objects[0], 40, random);
    class_3423.write(out, "bt_class_network_3423");
    Trainer<4> class_3437(33, {2.7588444f, 1.0572208f, 2.3953214f, 3.2018676f},
                          {0.5888379f, 1.5874194f, 0.53539747f, 0.24197751f}, random);
    class_3437.train(objects[1], 40, random);
    class_3437.write(out, "bt_class_network_3437");
}

// Prints one row for each model and kind of scene, from seeds that training never used.
void print_held_out()
{
    std::printf("%% of the time  %14s%12s%10s%8s\n", "unclassified", "pedestrian", "vehicle", "other");
    for (const Model& model : Models)
        for (const KindOfScene& scene : Kinds) {
            const std::array<double, 4> share = time_by_class(scene.kind, model.number, HeldOutSeed, HeldOutScenes);
            std::printf("%-6u%-9s%14.1f%12.1f%10.1f%8.1f\n", model.number, scene.name, 100 * share[0], 100 * share[1],
                        100 * share[2], 100 * share[3]);
        }
}

} // namespace

int main(int argc, char** argv)
{
    if (argc != 2) {
        std::fprintf(stderr, "usage: %s --held-out | <file to write the weights to>\n", argv[0]);
        return 2;
    }
    // Any other argument is taken as the name of the output file, which is overwritten.
    if (std::string(argv[1]) == "--held-out")
        print_held_out();
    else
        train(argv[1]);
}
