/** Any figure of an answer may come as a numeric text, or be missing. */
export type Figure = number | string | null | undefined;

type Figures<Field extends string> = Partial<Record<Field, Figure>>;

export type ByVehicle<Item> = Record<string, Item>;

/** Fuel rate, fuel and engine hours of a construction machine, a field for each work mode. */
export type ModeRecord = Figures<string>;

export interface PerformanceRecord extends Figures<'fe' | 'engine_load' | 'fuel_consumed'> {
  fuel_wastage?: Figures<'theft_fuel_consumed' | 'idling_fuel_consumed'> | null;
  drevant_modes?: Figures<'light_dur' | 'heavy_dur' | 'turbo_dur'> | null;
  /** By the keys of `GEAR_NAME_LIST`. */
  gear_utilisation?: Figures<string> | null;
  above_peak_torque?: Figures<'abv_dur_time' | 'btw_dur_time' | 'below_dur_time'> | null;
  mode_wise_data?: ModeRecord | null;
}

export type UsageRecord = Figures<
  'engine_running_hrs' | 'distance_covered' | 'fuel_consumed' | 'adblue_consumed' | 'avg_speed'
>;

export interface BehaviorRecord {
  engine_hours?: Figure;
  /** By kind of alert. Durations are seconds; the `sum` is too, but that of "over_speed" is milliseconds. */
  alerts?: Partial<Record<string, Figures<'count' | 'duration' | 'sum'> | null>> | null;
}

export type TripRecord = Figures<
  | 'total_engine_hrs'
  | 'major_critical_health_condition'
  | 'minor_good_health_condition'
  | 'uphill'
  | 'downhill'
  | 'flat'
  | 'total_tracked_distance'
  | 'slope'
  | 'slope_count'
>;

/** The parts of a whole, such as the shares of the gears. */
export type Breakdown = Figures<string>;

/** What one row of the comparison shows of one vehicle. */
export type Entry = Figure | Breakdown;

/** One vehicle's entries in one section, under the keys that the section's items name. */
export type ParsedRecord = Partial<Record<string, Entry>>;

export type ResultName =
  | 'summary'
  | 'vehicleUsage'
  | 'gearUtilization'
  | 'currentStatus'
  | 'drivingBehavior'
  | 'vehicleHealth'
  | 'route';
