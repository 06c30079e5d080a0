import type { DurationPair } from '@/core/format/duration';

export interface HealthAlgorithm {
  algos?: {
    /** From 0 (good) to 3 (critical). */
    health_status?: number;
    [field: string]: unknown;
  };
  [field: string]: unknown;
}

export interface HealthSummary {
  /** Algorithms that report a problem. */
  healthCount: number;
  maxHealthStatus: number;
}

/** A vehicle as the back end gives it; screens read many more fields by their path. */
export interface ReceivedVehicle {
  id: string;
  tag?: string;
  spec_id?: string;
  account_id?: string;
  vehicle_type?: string;
  status?: string;
  status_object?: { state?: string; last_update?: number };
  last_state?: VehicleState;
  /** Longitude first. */
  location?: [longitude: number, latitude: number];
  health_algos?: Partial<Record<string, HealthAlgorithm>>;
  /** Driver ids; older records hold whole drivers among them. */
  drivers?: unknown[];
  [field: string]: unknown;
}

/** What the last tracker fix said. */
export interface VehicleState {
  loc?: { lat: number; lng: number };
  /** Speed in km/h. */
  sp?: number;
  /** Heading in degrees. */
  hd?: number;
  fix?: number;
  /** Voltage of the vehicle's own battery. */
  exb?: number;
  timestamp?: number;
  [field: string]: unknown;
}

/** A vehicle as the store keeps it. */
export interface VehicleRecord extends ReceivedVehicle {
  drivers?: string[];
  healthSummary?: HealthSummary;
  /** Since the last change of its status. */
  timeSince?: DurationPair;
  /** The trail drawn behind it since its record was last received. */
  polyline?: { lat: number; lng: number }[];
}
