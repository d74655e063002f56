/* bht: turns the target lists of a Zerv radar sensor into a list of classified tracks.
 *
 * Call bht_init_tracker once and bht_set_default_values for the sensor's model. Then, for every target list that the
 * sensor sends, bht_execute_tracker followed by bht_receive_track_list. Parameters, ignore zones and resets may be set
 * between two target lists.
 *
 * Every function returns 0 on success and one of the BHT_ results otherwise. A null pointer is refused, except for a
 * list with a count of 0. The library has one tracker and no lock: make all calls from one thread at a time.
 *
 * Positions are metres in the sensor's ground plane: the sensor stands at (0, 0), y points away from it along its beam,
 * and x grows towards negative angles.
 */
#ifndef BHT_H
#define BHT_H

#include <stdint.h>

#if !defined(_WIN32)
#define BHT_API __attribute__((visibility("default")))
#elif defined(BHT_BUILD)
#define BHT_API __declspec(dllexport)
#else
#define BHT_API /* the same for the DLL and for programs that have the tracker in them */
#endif

#ifdef __cplusplus
extern "C" {
#endif

/* ---- Results ---- */

enum
{
    BHT_OK = 0,
    BHT_ERROR = 1,          /* not initialised, a null pointer, or more than BHT_MAX_TARGETS targets */
    BHT_OUT_OF_MEMORY = 2,  /* the tracker could not be allocated */
    BHT_REFUSED = 3,        /* unknown parameter, or a value that it does not take */
    BHT_TOO_MANY_ZONES = 4, /* more than BHT_MAX_IGNORE_ZONES ignore zones */
    BHT_BAD_CHECKSUM = 5    /* three targets of the list had a wrong checksum; no track has changed */
};

/* ---- Records ---- */

#define BHT_MAX_TARGETS 256
#define BHT_MAX_TRACKS 64
#define BHT_MAX_IGNORE_ZONES 10
#define BHT_MAX_ZONE_POINTS 10

/* A target as the sensor reports it. */
typedef struct bt_target_list_rv_t
{
    float signal; /* the lowest 6 bits hold the target's checksum; see BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE */
    float range;  /* m */
    float velocity; /* m/s along the line of sight; positive towards the sensor, 0 for a target that stands still */
    float angle;    /* degrees */
    uint32_t reserved[2];
} bt_target_list_rv_t;

/* What moves there. */
enum
{
    BHT_CLASS_UNCLASSIFIED = 0,
    BHT_CLASS_PEDESTRIAN = 1,
    BHT_CLASS_VEHICLE = 2, /* also a person whose signal is above 5 on average */
    BHT_CLASS_OTHER = 3
};

/* A confirmed track. */
typedef struct bt_ext_track_list_t
{
    uint32_t track_id;
    uint16_t age;          /* target lists since the track started */
    uint16_t predictions;  /* rises with every list that has no target for the track, falls with every one that has */
    uint16_t static_count; /* lists for which a standing track is still kept */
    uint16_t unused;
    float quality;                  /* 0 to 100 */
    uint32_t class_id;              /* BHT_CLASS_ */
    float x, y;                     /* m */
    float vx, vy;                   /* m/s */
    float direction_x, direction_y; /* the velocity's direction, of length 1; (0, 0) for a standing track */
} bt_ext_track_list_t;

typedef struct bt_point_t
{
    float x, y; /* m */
} bt_point_t;

/* An area whose targets start no track. Zones are looked at up to the first one that is not active. */
typedef struct bt_ignore_zone_t
{
    uint16_t active;                        /* not 0: the zone is in use */
    uint16_t nr_of_points;                  /* at most BHT_MAX_ZONE_POINTS */
    float x_min, y_min, x_max, y_max;       /* filled by the tracker */
    bt_point_t points[BHT_MAX_ZONE_POINTS]; /* corners in drawing order; the last is joined to the first */
} bt_ignore_zone_t;

/* The tracker's state, which bt_handle.h lays open. */
typedef struct bt_handle_t bt_handle_t;

/* ---- Tracking ---- */

/* Starts the tracker, or starts it afresh: built-in parameter values, no ignore zones, no tracks.
   When it fails, there is no tracker any more. cycle_time: seconds between two target lists, above 0. */
BHT_API uint32_t bht_init_tracker(float cycle_time);

/* Takes the next target list, at most BHT_MAX_TARGETS targets. A list without targets counts too: tracks then move on
   as predicted. */
BHT_API uint32_t bht_execute_tracker(const bt_target_list_rv_t* targets, uint16_t count);

/* Copies the confirmed tracks after the last target list; none after BHT_BAD_CHECKSUM. tracks: room for
   BHT_MAX_TRACKS. */
BHT_API uint32_t bht_receive_track_list(bt_ext_track_list_t* tracks, uint16_t* count);

/* Ends all tracks; the next one gets the identifier 0. */
BHT_API uint32_t bht_reset_tracks(void);

/* ---- Setting up ---- */

/* Sets the parameters for a sensor model: 3417, 3437, or any other number for model 3423. The cycle time, the
   installation height and angle and the ignore zones stay. These sets switch the check of the target checksums on. */
BHT_API uint32_t bht_set_default_values(uint32_t sensor_model);

/* Height of the sensor above the ground in metres, 0 to 99. */
BHT_API uint32_t bht_set_installation_height(float height);
BHT_API uint32_t bht_get_installation_height(float* height);

/* Downward tilt of the sensor in degrees, 0 to 90. Kept for the caller; tracking does not depend on it. */
BHT_API uint32_t bht_set_installation_angle(float angle);
BHT_API uint32_t bht_get_installation_angle(float* angle);

/* Replaces all ignore zones by the given ones, at most BHT_MAX_IGNORE_ZONES. A zone of more than BHT_MAX_ZONE_POINTS
   points is refused with BHT_ERROR; the zones before it are then set, and those after it are not. */
BHT_API uint32_t bht_set_ignore_zones(const bt_ignore_zone_t* zones, uint16_t count);

/* Copies all ignore zones. zones: room for BHT_MAX_IGNORE_ZONES. */
BHT_API uint32_t bht_get_ignore_zones(bt_ignore_zone_t* zones);

/* ---- Parameters ----
 *
 * The name of a parameter tells the functions that serve it: F32, UI16, SI16 or UI32.
 *
 * Several parameters are a pair of values, MIN and MAX, that hold at the distances MIN_DIST and MAX_DIST from the
 * sensor. Between the two the value changes evenly with the distance. MIN_DIST may not exceed MAX_DIST.
 */

typedef uint32_t bt_parameter_t;
enum
{
    /* About the library; read only */
    BT_PARAMETER_UI32_VERSION_MAJOR = 1,
    BT_PARAMETER_UI32_VERSION_MINOR = 2,
    BT_PARAMETER_UI32_VERSION_PATCH = 3,
    BT_PARAMETER_UI32_RELEASE_DATE = 4, /* yyyymmdd */

    /* Sensor and installation */
    BT_PARAMETER_F32_CYCLE_TIME = 16,               /* s, 0.001 to 1 */
    BT_PARAMETER_F32_INSTALLATION_HEIGHT = 32,      /* m, 0 to 99 */
    BT_PARAMETER_F32_INSTALLATION_PITCH_ANGLE = 33, /* degrees, 0 to 90 */
    BT_PARAMETER_UI16_USE_ANGLE_CORRECTION = 34,    /* not 0: ranges and velocities are corrected for the height */
    BT_PARAMETER_UI16_SENSOR_TYPE = 35,             /* model number; models 3423 and 3437 classify; write only */

    /* Commands; write only */
    BT_PARAMETER_UI16_RESET_PARAMETERS = 48,       /* 1: all built-in values but the cycle time */
    BT_PARAMETER_UI16_CLEAR_ALL_IGNORE_ZONES = 80, /* 1 */
    BT_PARAMETER_UI16_CLEAR_IGNORE_ZONE = 81,      /* index of the zone, 0 to 9 */

    /* 1: the third target of a list whose signal does not end in the number of bits set in its range, velocity and
       angle makes the list fail */
    BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE = 64,

    /* Targets outside these limits are left out */
    BT_PARAMETER_F32_TARGET_LIMIT_ANGLE_MIN = 256,           /* degrees, -90 to 0 */
    BT_PARAMETER_F32_TARGET_LIMIT_ANGLE_MAX = 257,           /* degrees, 0 to 90 */
    BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MIN = 258,           /* m, 0 to 999 */
    BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MAX = 259,           /* m, 0 to 999 */
    BT_PARAMETER_F32_TARGET_LIMIT_VELOCITY_RADIAL_MIN = 260, /* m/s without its sign, 0 to 99 */
    BT_PARAMETER_F32_TARGET_LIMIT_VELOCITY_RADIAL_MAX = 261, /* m/s without its sign, 0 to 99 */

    /* Targets this close to each other, in place and in velocity, are one object */
    BT_PARAMETER_UI16_CLUSTERING_DB_SCAN_MIN_NUMBER_TARGETS = 336,   /* neighbours that a cluster needs, 1 to 99 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN = 337,      /* m, 0 to 99 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN_DIST = 338, /* m, 0 to 999 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX = 339,      /* m, 0 to 99 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX_DIST = 340, /* m, 0 to 999 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MIN = 341,       /* m/s, 0 to 99 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MIN_DIST = 342,  /* m, 0 to 999 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MAX = 343,       /* m/s, 0 to 99 */
    BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MAX_DIST = 344,  /* m, 0 to 999 */

    /* A track takes targets this close to where and how fast it is expected */
    BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN = 512,      /* m, 0 to 99 */
    BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN_DIST = 513, /* m, 0 to 999 */
    BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MAX = 514,      /* m, 0 to 99 */
    BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MAX_DIST = 515, /* m, 0 to 999 */
    BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN = 517,      /* m/s, 0 to 99 */
    BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN_DIST = 518, /* m, 0 to 999 */
    BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX = 519,      /* m/s, 0 to 99 */
    BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX_DIST = 520, /* m, 0 to 999 */

    /* How tracks are confirmed and ended: by N target lists out of M in which the track had a target, or by counts */
    BT_PARAMETER_UI16_NM_INITIALIZATION_ACTIVE = 768,   /* 1: confirm a track by RELEASE N out of M */
    BT_PARAMETER_UI16_NM_TERMINATION_ACTIVE = 769,      /* 1: end a track by TERMINATION N out of M */
    BT_PARAMETER_UI16_INITIALISATION_COUNT = 770,       /* without N out of M: lists before a confirmation, 4 to 99 */
    BT_PARAMETER_SI16_PREDICTION_COUNT = 771,           /* without N out of M: lists without a target, 0 to 99 */
    BT_PARAMETER_UI16_PREDICTION_COUNT_DECREMENT = 772, /* what one target takes off that count; at most the count */

    /* N may not exceed M at any of the four distances */
    BT_PARAMETER_UI16_RELEASE_N_MIN = 773,         /* 0 to 50 */
    BT_PARAMETER_F32_RELEASE_N_MIN_DIST = 774,     /* m, at most 999 */
    BT_PARAMETER_UI16_RELEASE_N_MAX = 775,         /* 0 to 50 */
    BT_PARAMETER_F32_RELEASE_N_MAX_DIST = 776,     /* m, 0 to 999 */
    BT_PARAMETER_UI16_RELEASE_M_MIN = 777,         /* 0 to 50 */
    BT_PARAMETER_F32_RELEASE_M_MIN_DIST = 778,     /* m, 0 to 999 */
    BT_PARAMETER_UI16_RELEASE_M_MAX = 779,         /* 0 to 50 */
    BT_PARAMETER_F32_RELEASE_M_MAX_DIST = 780,     /* m, 0 to 999 */
    BT_PARAMETER_UI16_TERMINATION_N_MIN = 781,     /* 0 to 50 */
    BT_PARAMETER_F32_TERMINATION_N_MIN_DIST = 782, /* m, 0 to 999 */
    BT_PARAMETER_UI16_TERMINATION_N_MAX = 783,     /* 0 to 50 */
    BT_PARAMETER_F32_TERMINATION_N_MAX_DIST = 784, /* m, 0 to 999 */
    BT_PARAMETER_UI16_TERMINATION_M_MIN = 785,     /* 0 to 50 */
    BT_PARAMETER_F32_TERMINATION_M_MIN_DIST = 786, /* m, 0 to 999 */
    BT_PARAMETER_UI16_TERMINATION_M_MAX = 787,     /* 0 to 50 */
    BT_PARAMETER_F32_TERMINATION_M_MAX_DIST = 788, /* m, 0 to 999 */

    /* Two tracks that differ by less than this are one */
    BT_PARAMETER_F32_PLAUSIBILISATION_DISTANCE_MAX = 1024,     /* m, 0 to 99 */
    BT_PARAMETER_F32_PLAUSIBILISATION_DIRECTION_MAX = 1025,    /* degrees, 0 to 180 */
    BT_PARAMETER_UI16_PLAUSIBILISATION_MAX_ASSIGNMENTS = 1026, /* a track with more targets is kept; from the
                                                                  initialisation count to 9999 */
    BT_PARAMETER_F32_PLAUSIBILISATION_VELOCITY_MAX = 1027,     /* m/s, 0 to 99 */

    /* A new track is not confirmed while its velocity and the measured one differ by more than this */
    BT_PARAMETER_F32_PLAUSIBILISATION_RADIAL_VELOCITY_DIFF = 1028, /* m/s, 0 to 99 */

    /* Wind filter: a track is not confirmed before it has left the place where it started */
    BT_PARAMETER_F32_WIND_FILTER_DISTANCE = 1040, /* m, 0 to 99 */
    BT_PARAMETER_UI16_WIND_FILTER_ACTIVE = 1041,  /* 1: on */

    /* Stop and go: a track that stops is held in its place for a while. It counts as stopped when it has no moving
       target and was slower than the activation speed along the line of sight, a vehicle slower than three times that.
       So somebody who crosses the view and disappears is held, too. */
    BT_PARAMETER_UI16_STOP_AND_GO_MIN_AGE_COUNTER = 1056,     /* targets that it must have had, 0 to 999 */
    BT_PARAMETER_UI16_STOP_AND_GO_MAX_STATIC_FRAMES = 1057,   /* target lists for which it is held */
    BT_PARAMETER_F32_STOP_AND_GO_WINDOW_SIZE = 1058,          /* 0 to 99; a track that passes this close ends it */
    BT_PARAMETER_F32_STOP_AND_GO_MIN_DISTANCE_COVERED = 1059, /* m that it must have moved, 0 to 999 */
    BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED = 1060, /* m/s, from 0, below 99 */
    BT_PARAMETER_F32_STOP_AND_GO_EXCLUSION_RANGE = 1061,      /* m; tracks farther away never end it; 0 to 999 */

    /* 1 to 99: targets in crowded cells of angle and velocity are left out; 0: off; write only */
    BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE = 1062
};

BHT_API uint32_t bht_set_parameter_f32(bt_parameter_t id, float value);
BHT_API uint32_t bht_set_parameter_ui16(bt_parameter_t id, uint16_t value);
BHT_API uint32_t bht_set_parameter_si16(bt_parameter_t id, int16_t value);
BHT_API uint32_t bht_get_parameter_f32(bt_parameter_t id, float* value);
BHT_API uint32_t bht_get_parameter_ui16(bt_parameter_t id, uint16_t* value);
BHT_API uint32_t bht_get_parameter_ui32(bt_parameter_t id, uint32_t* value); /* needs no bht_init_tracker */
BHT_API uint32_t bht_get_parameter_si16(bt_parameter_t id, int16_t* value);

/* ---- Looking inside ---- */

/* Gives the tracker's state for reading between two calls; null before bht_init_tracker. It stays in its place until
   a bht_init_tracker fails. */
BHT_API uint32_t bht_get_tracker_handle(bt_handle_t** handle);

/* Writes "Mar 28 2023", whenever the library was built: 11 characters without a terminator.
   Needs no bht_init_tracker. */
BHT_API uint32_t bht_get_compilation_date(char* date, uint16_t* length);

#ifdef __cplusplus
}
#endif

#endif
