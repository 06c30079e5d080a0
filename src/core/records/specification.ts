export interface CodeVersion {
  name?: string;
  [field: string]: unknown;
}

/** What kind of vehicle it is, as the back end gives it. */
export interface ReceivedSpecification {
  id: string;
  manufacturer?: string;
  /** Some are plain numbers: 1109. */
  model?: string | number;
  vehicle_type?: string;
  fuel?: { type?: string; [field: string]: unknown };
  /** km per litre. */
  mileage?: { city?: number | string | null; highway?: number | string | null };
  tank_capacity?: number;
  fuel_capacity?: number;
  def_capacity?: number;
  /** kWh. */
  battery_capacity?: number;
  /** The back end's spelling. */
  emmission_standard?: string;
  dtc_protocol?: string;
  transmission?: string;
  /** The lowest and the highest engine speed of the peak torque. */
  peak_torque_rpm_array?: (number | string)[];
  tags?: string[];
  code_versions?: CodeVersion[];
  [field: string]: unknown;
}

/** A specification as the store keeps it. */
export interface VehicleSpec extends ReceivedSpecification {
  display_manufacturer?: string;
  display_model?: string;
  L1?: CodeVersion;
  L2?: CodeVersion;
  m66?: CodeVersion;
}
