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
    double hidden_bias[Hidden];
    float output_weights[Hidden][2];
    float output_bias[2];

    // The probabilities of the two classes.
    std::array<float, 2> operator()(const std::array<float, Inputs>& inputs) const
    {
        double output[2] = {output_bias[0], output_bias[1]};
        for (size_t i = 0; i < Hidden; ++i) {
            double sum = hidden_bias[i];
            for (size_t k = 0; k < Inputs; ++k)
                sum += input_weights[k][i] * ((inputs[k] - offset[k]) * gain[k]);
            const double activation = 2 / (1 + std::exp(-2 * sum)) - 1;
            output[0] += output_weights[i][0] * activation;
            output[1] += output_weights[i][1] * activation;
        }
        const double highest = std::fmax(output[0], output[1]);
        const double first = std::exp(output[0] - highest);
        const double second = std::exp(output[1] - highest);
        return {static_cast<float>(first / (first + second)), static_cast<float>(second / (first + second))};
    }
};

#include "class_networks.inc"

struct Scores
{
    float first, second, third;
};

// Whether a track moves like a person or a vehicle (second) or not (third).
Scores bt_feature_network(float direction_mean, float acceleration_variance)
{
    const auto [steady, unsteady] = FeatureNetwork({direction_mean, acceleration_variance});
    return {0, (steady + 1) * 0.5f, (unsteady + 1) / 1.8182167f};
}

template <typename ClassNetwork> Scores class_scores(const ClassNetwork& network, const bt_track_slot_t& slot)
{
    const auto [pedestrian, vehicle] =
        network({slot.velocity_mean, slot.width_mean, slot.length_mean, slot.surface_mean});
    return {(pedestrian + 1) * 0.5f, (vehicle + 1) * 0.5f, 0};
}

Scores bt_class_network_3423(const bt_track_slot_t& slot) { return class_scores(ClassNetwork3423, slot); }

Scores bt_class_network_3437(const bt_track_slot_t& slot) { return class_scores(ClassNetwork3437, slot); }

void classify(bt_track_slot_t& slot, Scores (*class_network)(const bt_track_slot_t&))
{
    slot.pedestrian_score = 0;
    slot.vehicle_score = 0;
    slot.third_score = 0;
    const Scores motion = bt_feature_network(slot.direction_mean, slot.acceleration_variance);
    if (motion.third > 2 * motion.second) {
        slot.class_id = BHT_CLASS_OTHER;
        return;
    }
    if (slot.max_signal_mean > 5) {
        slot.class_id = BHT_CLASS_VEHICLE;
        return;
    }
    const Scores scores = class_network(slot);
    slot.pedestrian_score = scores.first;
    slot.vehicle_score = scores.second;
    if (scores.first > scores.second)
        slot.class_id = BHT_CLASS_PEDESTRIAN;
    else if (scores.second > scores.first)
        slot.class_id = BHT_CLASS_VEHICLE;
}

} // namespace

void bt_classify_tracks(bt_handle_t& context)
{
    const uint16_t model = context.parameters.sensor_type;
    if (model != 3423 && model != 3437) return;
    for (int i = 0; i < context.track_order_count; ++i) {
        bt_track_slot_t& slot = context.track_slots[context.track_order[i].slot];
        if (slot.shared_cluster || !slot.nm_initialised) continue;
        classify(slot, model == 3423 ? bt_class_network_3423 : bt_class_network_3437);
    }
}

void bt_features_and_classification(bt_handle_t& context)
{
    bt_update_track_features(context);
    bt_classify_tracks(context);
}
