/*
 * Shapes for what a vehicle did over a period: driving modes, totals and behaviour figures.
 * HistorySummary and DRVSummary both list modes under rdv_multi_mode, but with different
 * guarantees, and VehicleSummaryState gathers the results for display.
 */
import type { ModeInstance } from '@/features/data/positionHistory/modeInstances';
import type { VehicleSpan } from './history';

export interface DrivingModeEntry {
  mode: string;
  /** Seconds. */
  duration: number;
  distance?: number;
  fuel_consumed?: number;
  /** Averages, in percent. */
  actual_torque?: number;
  driver_demand_torque?: number;
  /**
   * A whole number once simplified; durations of 2 and 1 become 67 and 33.
   */
  percent?: number;
  instances?: ModeInstance[];
}

/** What a vehicle did over a period. */
export interface HistorySummary {
  distance?: number;
  distance_obd?: number;
  fuel_consumed?: number;
  mileage?: number;
  engine_hours?: number;
  calibrated_kwh_consumed?: number;
  calibrated_charge_consumed?: number;
  total_regeneration?: number;
  /** Light, heavy, turbo; a mode that was never engaged leaves a hole. */
  rdv_multi_mode?: (DrivingModeEntry | undefined)[];
  /**
   * Lets unlisted figures through as unknown, so a misspelt name still compiles and must be
   * narrowed before use.
   */
  [figure: string]: unknown;
}

export interface SummaryRequest extends VehicleSpan {
  drvEnabled?: boolean;
}

export interface HistorySummaryRequest extends SummaryRequest {
  /** Is told how long the request took. */
  mixpanel?: { track: (event: string, properties?: Record<string, unknown>) => void } | null;
}

export interface DRVSummaryRequest {
  startTime?: number;
  endTime?: number;
  vehicleId: string;
}

/**
 * Unlike in DrivingModeEntry, percent and both torques are required, so a mode without data needs
 * a number such as 0.
 */
export interface DRVModeRow {
  mode: string;
  distance?: number;
  fuel_consumed?: number;
  duration?: number;
  driver_demand_torque: number;
  actual_torque: number;
  percent: number;
}

export interface DRVSummary {
  rdv_multi_mode?: DRVModeRow[];
}

export interface BehaviourStatRow {
  title: string;
  /**
   * May be finished text such as "1 min" as well as a bare number, so don't calculate with it
   * unchecked.
   */
  value?: number | string | null;
  unit: string;
  is_fuel?: boolean;
  is_speed?: boolean;
}

/** By alert type. */
export type BehaviourSummary = Record<string, BehaviourStatRow[]>;

export interface VehicleSummaryState {
  loading: boolean;
  selectedVehicle: unknown;
  time: { start: number; end: number };
  /**
   * The behaviour rows have a loader of their own, apart from the loading flag above.
   */
  data: { summaryData?: HistorySummary; behaviourData?: BehaviourSummary; behaviourDataLoader?: boolean };
  error: unknown;
  showFuelAlert: boolean;
  showAdBlueAlert: boolean;
  fuelData: { loading: boolean; data: BehaviourSummary };
  adBlueData: { loading: boolean; data: BehaviourSummary };
}
