/**
 * Sets the contract between the app and the phone's health stores: the names of what can be read,
 * the shape of a request and the connection that answers it. Credentials are exchanged for a
 * connection, on which a store is checked, enabled and then asked for permissions. The reads share
 * a time range and a filter, and each adds its own choice of data. Statistics and metrics are
 * separate vocabularies: "steps" is in both, but "distance_total" is only a statistic and plain
 * "distance" only a metric.
 */
export type Provider = "apple" | "healthConnect" | "samsungHealthData";
/** The stores that an Android phone can have. */
export type HealthStore = Exclude<Provider, "apple">;
export type Availability = "NOT_INSTALLED" | "UPDATE_REQUIRED" | "INSTALLED";

/**
 * The constant and the type below share a name, so one import serves both as a value and as a
 * type. `as const` keeps the literal strings; without it the type would widen to `string`.
 */
export const StatisticsType = {
  steps: "steps",
  distanceTotal: "distance_total",
  distanceWalking: "distance_walking",
  distanceCycling: "distance_cycling",
  distanceRunning: "distance_running",
  caloriesBurnedTotal: "calories_burned_total",
  caloriesBurnedBasal: "calories_burned_basal",
  caloriesBurnedActive: "calories_burned_active",
  sleepScore: "sleep_score",
  stressScore: "stress_score",
  recoveryScore: "recovery_score",
  activityScore: "activity_score",
  sleepDurationTotal: "sleep_duration_total",
  heartrate: "heartrate",
  heartrateMax: "heartrate_max",
  heartrateMin: "heartrate_min",
  heartrateResting: "heartrate_resting",
  sleepSkinTemperatureDeviation: "sleep_skin_temperature_deviation",
  hrvRmssd: "hrv_rmssd",
  hrvSdnn: "hrv_sdnn",
} as const;
export type StatisticsType = (typeof StatisticsType)[keyof typeof StatisticsType];

/**
 * The groups are literal tuples so that the lists spread from them keep the exact names, from
 * which `MetricType` is derived.
 */
const HEART = ["heartrate_max", "heartrate_min", "heartrate", "heartrate_resting"] as const;
const MOVEMENT = [
  "steps",
  "floors_climbed",
  "distance",
  "distance_walking",
  "distance_running",
  "distance_cycling",
  "calories_burned",
  "calories_burned_active",
  "calories_burned_basal",
] as const;
const SLEEP = [
  "sleep_duration",
  "sleep_duration_deep",
  "sleep_duration_light",
  "sleep_duration_rem",
  "sleep_duration_awake",
] as const;

/**
 * The lists for the two requests are subsets of `all`. A name added to `HEART` reaches all three,
 * while one added to `SLEEP` does not reach activity requests. Height, weight and body mass index
 * are in `all` alone.
 */
export const MetricType = {
  all: [...HEART, ...MOVEMENT, ...SLEEP, "height", "weight", "body_mass_index"],
  availableForActivitiesRequest: [...HEART, ...MOVEMENT],
  availableForSleepRequest: [...HEART, ...SLEEP],
} as const;
/**
 * Derived from `all`, so a metric has to be listed there before a config can name it.
 */
export type MetricType = (typeof MetricType.all)[number];

export type StatisticsInterval = "hour";

export interface StatisticsFilter {
  excludeManual: boolean;
  providers: Provider[];
}

export interface SleepConfig {
  includeMetricTypes: readonly MetricType[];
}

/**
 * The inherited metric list accepts any `MetricType`. The compiler does not hold it to
 * `availableForActivitiesRequest`, so the caller has to choose from that list.
 */
export interface ActivityConfig extends SleepConfig {
  activityCategories: ("workout" | "mindfulness")[];
  includeAdditionalData: ("splits" | "laps" | "route_points" | "sessions")[];
}

/** The kinds of data that a permission, or delivery in the background, covers. */
export interface DataKinds {
  statisticTypes: readonly StatisticsType[];
  metricTypes?: readonly MetricType[];
  activityConfigs?: ActivityConfig[];
  sleepConfigs?: SleepConfig[];
}

export interface PermissionRequest extends DataKinds {
  /**
   * Required, unlike the enhanced permissions, so each request has to say whether it covers
   * reading in the background.
   */
  includeBackgroundDelivery: boolean;
  includeEnhancedPermissions?: boolean;
}

export interface ReadRange {
  from: Date;
  to: Date;
  filter: StatisticsFilter;
}

/** One user's link to the phone's health stores. What it reads also travels to the fitness back end. Any call may fail. */
export interface HealthConnection {
  getStatistics(read: ReadRange & { ofTypes: StatisticsType[]; interval: StatisticsInterval }): Promise<object>;
  getActivities(read: ReadRange & { config: ActivityConfig }): Promise<object>;
  getSleep(read: ReadRange & { config: SleepConfig }): Promise<object>;
  enableBackgroundDelivery(kinds: DataKinds): Promise<void>;

  checkHealthConnectAvailability(): Promise<Availability>;
  openHealthConnectInstallation(): Promise<void>;
  enableHealthConnectIntegration(): Promise<void>;
  /** Resolves when the user leaves the permission screen, whatever they chose. */
  requestHealthPermissions(request: PermissionRequest): Promise<void>;
  /**
   * These are plain strings, not `StatisticsType`, so the compiler does not vouch that they match
   * the names that were requested.
   */
  getGrantedHealthConnectPermissions(): Promise<string[]>;
  revokeAllHealthConnectPermissions(): Promise<void>;

  /**
   * The status comes wrapped in an object here, while the Health Connect check gives the bare
   * word. Code that handles both stores has to unwrap this one.
   */
  checkSamsungHealthDataAvailability(): Promise<{ status: Availability }>;
  enableSamsungHealthDataIntegration(): Promise<void>;
  requestPermissionsFromSamsungHealthData(request: PermissionRequest): Promise<void>;
  getGrantedSamsungHealthDataPermissions(): Promise<string[]>;
}

export interface HealthCredentials {
  applicationId: string;
  signature: string;
  endUserId: string;
}

/** Fails when the native part is missing or the credentials are refused. */
export type CreateConnection = (credentials: HealthCredentials) => Promise<HealthConnection>;

export const HEALTH_CONNECT_STORE_PAGE =
  "https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata&hl=en";
