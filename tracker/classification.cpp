/*
 * Sorts tracks into pedestrian, vehicle or other with small neural networks fed by each track's
 * running statistics. bt_features_and_classification refreshes those statistics first; classify
 * then takes the first test that decides: odd movement, a strong signal, and last the network for
 * the sensor model. Tracks that share their cluster are passed over and keep their class and
 * scores.
 */
#include <array>
#include <cmath>
#include <cstddef>

#include "stages.h"

namespace {

// A feed-forward network with one hidden layer that tells two classes apart.
template <size_t Inputs, size_t Hidden> struct Network
{
    std::array<float, Inputs> offset, gain;
    float input_weights[Inputs][Hidden];
    std::array<double, Hidden> hidden_bias;
    float output_weights[Hidden][2];
    float output_bias[2];

    // The probabilities of the two classes.
    std::array<float, 2> operator()(const std::array<float, Inputs>& inputs) const
    {
        std::array<double, Hidden> sums = hidden_bias;
        for (size_t k = 0; k < Inputs; ++k) {
            const float scaled = (inputs[k] - offset[k]) * gain[k];
            for (size_t i = 0; i < Hidden; ++i)
                sums[i] += input_weights[k][i] * scaled;
        }
        double output[2] = {output_bias[0], output_bias[1]};
        for (size_t i = 0; i < Hidden; ++i) {
            // This equals tanh of the sum, so activation stays between -1 and 1.
            const double activation = 2 / (1 + std::exp(-2 * sums[i])) - 1;
            output[0] += output_weights[i][0] * activation;
            output[1] += output_weights[i][1] * activation;
        }
        // Taking off the highest output keeps exp from overflowing and does not change the ratio:
        // outputs of 1000 and 998 become exponents 0 and -2, which give about 0.88 and 0.12.
        const double highest = std::fmax(output[0], output[1]);
        const double first = std::exp(output[0] - highest);
        const double second = std::exp(output[1] - highest);
        return {static_cast<float>(first / (first + second)), static_cast<float>(second / (first + second))};
    }
};

#include "class_networks.inc"

// Whether a track moves neither like a person nor like a vehicle.
bool moves_otherwise(const bt_track_slot_t& slot)
{
    const auto [steady, unsteady] = bt_feature_network({slot.direction_mean, slot.acceleration_variance});
    // The two sum to 1, so this holds once unsteady exceeds about 0.9355: at 0.94 it compares
    // 1.067 with 1.06, at 0.93 it compares 1.061 with 1.07.
    return (unsteady + 1) / 1.8182167f > 2 * ((steady + 1) * 0.5f);
}

template <typename ClassNetwork> void set_scores(const ClassNetwork& network, bt_track_slot_t& slot)
{
    const auto [pedestrian, vehicle] =
        network({slot.velocity_mean, slot.width_mean, slot.length_mean, slot.surface_mean});
    // Maps a probability to the range 0.5 to 1, so 0.8 gives 0.9. A score of 0 therefore means
    // that classify decided without a class network.
    slot.pedestrian_score = (pedestrian + 1) * 0.5f;
    slot.vehicle_score = (vehicle + 1) * 0.5f;
}

void classify(uint16_t model, bt_track_slot_t& slot)
{
    slot.pedestrian_score = 0;
    slot.vehicle_score = 0;
    slot.third_score = 0;
    if (moves_otherwise(slot)) {
        slot.class_id = BHT_CLASS_OTHER;
        return;
    }
    if (slot.max_signal_mean > 5) {
        slot.class_id = BHT_CLASS_VEHICLE;
        return;
    }
    if (model == 3423)
        set_scores(bt_class_network_3423, slot);
    else
        set_scores(bt_class_network_3437, slot);
    // On a tie neither branch runs and the track keeps the class it had.
    if (slot.pedestrian_score > slot.vehicle_score)
        slot.class_id = BHT_CLASS_PEDESTRIAN;
    else if (slot.vehicle_score > slot.pedestrian_score)
        slot.class_id = BHT_CLASS_VEHICLE;
}

} // namespace

void bt_classify_tracks(bt_handle_t& context)
{
    const uint16_t model = context.parameters.sensor_type;
    if (model != 3423 && model != 3437) return;
    for (int i = 0; i < context.track_order_count; ++i) {
        bt_track_slot_t& slot = context.track_slots[context.track_order[i].slot];
        if (!slot.shared_cluster && slot.nm_initialised) classify(model, slot);
    }
}

void bt_features_and_classification(bt_handle_t& context)
{
    bt_update_track_features(context);
    bt_classify_tracks(context);
}
