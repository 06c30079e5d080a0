export interface CodeVersion {
  name?: string;
}

/** What kind of vehicle it is, as the back end gives it. */
export interface ReceivedSpecification {
  id: string;
  manufacturer?: string;
  /** Some are plain numbers: 1109. */
  model?: string | number;
  vehicle_type?: string;
  fuel?: { type?: string };
  /** km per litre. */
  mileage?: { city?: number | string | null; highway?: number | string | null };
  tank_capacity?: number;
  /** One name, dot included. */
  'config.capacity'?: number;
  fuel_capacity?: number;
  def_capacity?: number;
  /** kWh. */
  battery_capacity?: number;
  /** The back end's spelling. */
  emmission_standard?: string;
  dtc_protocol?: string;
  transmission?: string;
  no_of_gears?: number | string;
  /** Tonnes. */
  max_load_capacity?: number | string;
  /** The word by which a maker's own marker pictures are chosen. */
  platform?: string;
  /** The lowest and the highest engine speed of the peak torque. */
  peak_torque_rpm_array?: (number | string)[];
  tags?: string[];
  /** Names the dataset that its trackers run. */
  spec_config_id?: string;
  configs?: { section: string; name?: string; value: unknown }[];
  code_versions?: (CodeVersion | null)[] | null;
}

/** A specification as the store keeps it. */
export interface VehicleSpec extends ReceivedSpecification {
  display_manufacturer?: string;
  display_model?: string;
  L1?: CodeVersion;
  L2?: CodeVersion;
  m66?: CodeVersion;
}
