/* The tracker's whole state, for reading in place between two calls of the tracker.
 *
 * bht_get_tracker_handle gives its address. The layout is fixed. Only interference_filter_active may be written.
 */
#ifndef BT_HANDLE_H
#define BT_HANDLE_H

#include "bht.h"

/* ---- Targets ---- */

/* What may still happen to a target in this cycle. */
enum
{
    BT_TARGET_FREE = 0,     /* any track may take it; left over, it starts a track */
    BT_TARGET_TAKEN = 1,    /* taken by a track, or outside the limits */
    BT_TARGET_STATIC = 2,   /* stands still or lies in an ignore zone: only a confirmed track may take it */
    BT_TARGET_RESERVED = 3, /* a track took another target of its cluster: only a confirmed track may take it */
};

enum
{
    BT_CLUSTER_NOT_VISITED = -1,
    BT_CLUSTER_NOISE = -2, /* too few neighbours */
    BT_CLUSTER_STATIC = -4 /* targets that stand still are in no cluster */
};

/* A target of the current cycle. */
typedef struct bt_target_list_xy_t
{
    float signal;
    float range; /* m, as measured */
    float angle; /* degrees */
    uint32_t reserved;
    float radial_velocity; /* m/s, positive away from the sensor; 0 for a static target */
    float angle_corrected;
    float range_corrected;           /* m along the ground */
    float radial_velocity_corrected; /* m/s along the ground */
    float x, y;                      /* m */
    float vx, vy;                    /* m/s; the radial velocity as a vector */
    uint16_t valid;                  /* 0: outside the limits, or interference */
    uint16_t in_ignore_zone;
    int32_t track_slot; /* of the track that took it, -1: none */
    uint32_t track_id;
    int16_t cluster_id;    /* from 0, or a BT_CLUSTER_ value */
    uint16_t cluster_size; /* targets with the same cluster_id */
    uint8_t target_state;  /* BT_TARGET_ */
    uint8_t unused[3];
} bt_target_list_xy_t;

/* ---- Tracks ---- */

enum
{
    BT_TRACK_FREE = 0,
    BT_TRACK_NEW = 1,    /* started in this cycle */
    BT_TRACK_SECOND = 2, /* in its second cycle */
    BT_TRACK_RUNNING = 3
};

typedef struct bt_track_kinematics_t
{
    float x, y;            /* m */
    float vx, vy;          /* m/s */
    float speed;           /* m/s */
    float radial_velocity; /* m/s; the velocity seen from the sensor, positive away from it */
    float direction_x, direction_y;
    float acceleration_x, acceleration_y; /* m/s^2 */
    float speed_change;                   /* m/s^2 */
    float range;                          /* m along the ground */
    float angle;                          /* degrees, of the target that the track started from */
    float filtered_radial_velocity;       /* m/s; from the measured radial velocities alone */
} bt_track_kinematics_t;

/* Kalman filter of position and velocity; its state is x, y, vx, vy. */
typedef struct bt_position_filter_t
{
    float dt;
    float F[4][4]; /* transition */
    float x[4];
    float x_pred[4];
    float P[4][4]; /* covariance */
    float Q[4][4]; /* process noise */
    float R[2][2]; /* measurement noise */
    float K[4][2]; /* gain */
    float H[2][4]; /* measurement */
    float direction[2];
    float predicted_direction[2];
} bt_position_filter_t;

/* Kalman filter of the radial velocity; its state is the velocity and its rate. */
typedef struct bt_radial_velocity_filter_t
{
    float dt;
    float F[2][2];
    float x[2];
    float x_pred[2];
    float P[2][2];
    float Q[2][2];
    float R;
    float K[2];
    float H[2];
} bt_radial_velocity_filter_t;

typedef struct bt_running_mean_t
{
    uint16_t count; /* of values so far, plus 1 */
    uint16_t unused;
    float mean;
} bt_running_mean_t;

typedef struct bt_running_variance_t
{
    uint16_t count; /* of values so far, plus 1 */
    uint16_t unused;
    float mean;
    float mean_of_squares;
} bt_running_variance_t;

#define BT_HISTORY_LENGTH 50

typedef struct bt_track_slot_t
{
    uint32_t state;                /* BT_TRACK_ */
    uint16_t confirmed;            /* 1: in the track list */
    uint16_t confirmation_pending; /* 1: enough targets for a confirmation, or confirmed in this cycle */
    uint16_t established;          /* 1: outlives cycles without a target */
    uint16_t stopped;              /* 1: held in its place */
    uint16_t nm_initialised;       /* 1: had N targets in M cycles */

    uint16_t hit_history[BT_HISTORY_LENGTH]; /* 1: the cycle had a target; this cycle's is [(age - 1) % 50] */
    uint8_t termination_n, termination_m;
    uint8_t confirmation_n, confirmation_m;
    uint16_t confirmation_age; /* age at the confirmation */
    uint16_t nm_met_age;       /* age at which confirmation_n was met */

    uint16_t age;          /* cycles */
    uint16_t assignments;  /* cycles with a target */
    uint16_t predictions;  /* rises in cycles without a target, falls in those with one */
    uint16_t static_count; /* cycles for which a stopped track is still held */
    uint16_t unused1;

    float gate_distance; /* m */
    float gate_velocity; /* m/s */
    uint32_t track_id;   /* stays after the track's end, until the slot is used again */
    uint32_t slot_index;
    bt_position_filter_t position_filter;
    bt_radial_velocity_filter_t radial_velocity_filter;

    float decision;       /* how far off the last target was, 0 (met exactly) to 2 */
    float quality;        /* 0 to 100 */
    int16_t target_index; /* of this cycle's target, -1: none */
    uint16_t unused2;
    bt_target_list_xy_t target; /* the last target */

    bt_track_kinematics_t start;     /* the target that the track started from */
    bt_track_kinematics_t track;     /* in this cycle */
    bt_track_kinematics_t predicted; /* for the next cycle */

    /* Features that tell the classes apart. The first ones are of the last target's cluster; each mean and variance
       is taken over the track's life, and its statistics stand behind it. */
    uint16_t shared_cluster; /* 1: another track has targets of the cluster too */
    uint16_t nr_targets;
    float width, length; /* m, across and along the track's direction */
    float min_velocity, max_velocity, velocity_spread;
    float max_signal;
    float max_speed;
    float acceleration_variance;
    bt_running_variance_t acceleration_stats;
    float previous_direction[2];
    float direction_variance;
    bt_running_variance_t direction_stats;
    float direction_mean;
    bt_running_mean_t direction_mean_stats;
    float velocity_mean;
    bt_running_mean_t velocity_mean_stats;
    float width_mean;
    bt_running_mean_t width_mean_stats;
    float length_mean;
    bt_running_mean_t length_mean_stats;
    float surface_mean;
    bt_running_mean_t surface_mean_stats;
    float max_signal_mean;
    bt_running_mean_t max_signal_mean_stats;
    float velocity_spread_mean;
    bt_running_mean_t velocity_spread_mean_stats;
    float pedestrian_score, vehicle_score;
    float third_score; /* always 0 */
    uint16_t class_id; /* BHT_CLASS_ */
    uint16_t unused3;
} bt_track_slot_t;

/* ---- Parameters ---- */

/* A value that changes evenly from min at min_dist to max at max_dist. */
typedef struct bt_value_by_range_t
{
    float min, max;
    float min_dist, max_dist; /* m */
} bt_value_by_range_t;

typedef struct bt_count_by_range_t
{
    uint16_t min, max;
    float min_dist, max_dist; /* m */
} bt_count_by_range_t;

typedef struct bt_parameters_t
{
    uint16_t checksum_active;
    float cycle_time;
    float inverse_cycle_time;
    uint16_t sensor_type;
    float installation_height;
    float angle_min, angle_max;
    float range_min, range_max;
    float radial_velocity_min, radial_velocity_max;
    float installation_pitch_angle;
    uint16_t use_angle_correction;

    bt_value_by_range_t epsilon_distance, epsilon_velocity;
    uint16_t min_number_targets;
    bt_value_by_range_t gate_distance, gate_velocity;

    uint16_t nm_initialization_active;
    uint16_t nm_termination_active;
    bt_count_by_range_t release_n, release_m;
    bt_count_by_range_t termination_n, termination_m;
    uint16_t initialisation_count;
    int16_t prediction_count;
    uint16_t prediction_count_decrement;

    uint16_t plausibilisation_max_assignments;
    float plausibilisation_distance_max;
    float plausibilisation_direction_max; /* radians */
    float plausibilisation_velocity_max;
    uint16_t wind_filter_active;
    float wind_filter_distance;
    float plausibilisation_radial_velocity_diff;

    uint16_t stop_and_go_max_static_frames;
    uint16_t stop_and_go_min_age_counter;
    float stop_and_go_min_activation_speed;
    float stop_and_go_min_distance_covered;
    float stop_and_go_window_size;
    float stop_and_go_exclusion_range;
} bt_parameters_t;

/* ---- The whole ---- */

typedef struct bt_cluster_order_t
{
    uint16_t target;
    int16_t cluster_id;
} bt_cluster_order_t;

typedef struct bt_track_order_t
{
    uint16_t slot;
    uint16_t unused;
    float key;
} bt_track_order_t;

#define BT_INTERFERENCE_ANGLES 32
#define BT_INTERFERENCE_VELOCITIES 40

struct bt_handle_t
{
    uint16_t track_capacity;
    uint16_t target_capacity;
    uint16_t target_count;
    uint16_t group_count; /* clusters and single targets */
    uint16_t cluster_count;
    uint16_t track_list_count;
    uint16_t ended_track_count;
    uint16_t unused1;
    uint32_t track_counter; /* identifier of the next track */

    bt_target_list_xy_t targets[BHT_MAX_TARGETS]; /* in the order of the target list */
    bt_track_slot_t track_slots[BHT_MAX_TRACKS];
    bt_ext_track_list_t track_list[BHT_MAX_TRACKS];
    uint32_t ended_tracks[BHT_MAX_TRACKS];      /* slots whose track ended in this cycle */
    uint8_t association_marks[BHT_MAX_TARGETS]; /* not used */

    uint16_t cluster_order_count;
    bt_cluster_order_t cluster_order[BHT_MAX_TARGETS]; /* targets by cluster, highest cluster_id first */
    uint16_t free_slot_count;
    uint16_t free_slots[BHT_MAX_TRACKS];
    uint16_t track_order_count;
    uint16_t unused2;
    bt_track_order_t track_order[BHT_MAX_TRACKS]; /* slots in use; earlier tracks choose their targets first */

    bt_ignore_zone_t ignore_zones[BHT_MAX_IGNORE_ZONES];
    bt_parameters_t parameters;

    uint16_t interference_measure;
    uint16_t interference_threshold;
    uint8_t interference_angle_histogram[BT_INTERFERENCE_ANGLES];
    uint16_t interference_detected;
    uint16_t interference_filter_active;
    uint8_t interference_cells[BT_INTERFERENCE_ANGLES][BT_INTERFERENCE_VELOCITIES];
};

#endif
