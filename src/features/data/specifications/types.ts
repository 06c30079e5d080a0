import type { ConfigOverrides } from '@/core/config/configStore';
import type { VehicleSpec } from '@/core/records/specification';

/** What every read of this feature takes beside its own options. */
export interface Reading extends ConfigOverrides {
  signal?: AbortSignal;
}

export type Fields = Record<string, unknown>;

/** A specification with what only its editor reads. */
export interface EditedSpecification extends VehicleSpec {
  country?: string;
  year?: string | number;
  cc?: string | number;
  engine_displacement?: string | number;
  cylinders?: string | number;
  has_turbo?: boolean | number;
  vehicle_fuel_enabled?: boolean | number;
  vehicle_def_enabled?: boolean | number;
  vehicle_class?: string;
  drive_type?: string;
  obd_connectors?: unknown;
  hw_configs?: Fields;
  STM?: unknown;
  additional_info?: Fields;
  pid_threshold?: unknown;
}

export interface Choice {
  display?: string;
  value: unknown;
}

export interface Connector extends Fields {
  id: string;
}

export interface HwConfigOptions extends Reading {
  is_aux?: string;
  pSize?: number;
}

type Criterion = string | number | boolean | readonly (string | number)[] | null;

export interface SpecCriteria extends Reading {
  psize?: number;
  pnum?: number;
  /** A ready-made piece of a query, "&" included. It is sent as it is, so it must never hold what somebody typed. */
  searchQuery?: string;
  use_textsearch?: boolean;
  sort?: string;
  manufacturer?: Criterion;
  vehicleType?: Criterion;
  fuel_capacity?: Criterion;
  fuelType?: Criterion;
  emissionStandards?: Criterion;
  spec_id?: Criterion;
  display_model?: Criterion;
  engine_type?: Criterion;
  peak_hp?: Criterion;
  year?: Criterion;
  axle_ratio?: Criterion;
  transmission?: Criterion;
  no_of_gears?: Criterion;
  query?: Criterion;
  engine_displacement?: Criterion;
}

export interface AllSpecsOptions {
  /** Puts the page into the account's list too. */
  normalize?: boolean;
  retainList?: boolean;
}

export interface SpecConfigValues {
  scale_params?: unknown;
  /** `scale_params` is JSON text. */
  is_json?: boolean;
  sensor_calibration_tank_capacity?: string | number;
  consumption_reset_lower_bound?: string | number;
  allow_code_clear?: string;
}

export interface Attachment extends ConfigOverrides {
  vehicleId: string;
  specId: string;
}

export interface ModelSummaryRow {
  spec_id: string;
  total_distance?: number | null;
  total_fuel?: number | null;
  mileage?: number | null;
}
