import type { AlertLog } from '@/core/records/alert';
import type { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import type { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';

export type Formatter = ReturnType<typeof useUnitsWithDecimals>;
export type EvEfficiency = ReturnType<typeof useGetCalculatedEvEfficiency>['getCalculatedEvEfficiency'];

/** A sum is null where there was nothing to add up. */
type Figure = number | null;

export interface Period {
  startTime: number;
  endTime: number;
}

/** What one vehicle did over some time. */
export interface Totals {
  vehicle_id?: string;
  spec_id?: string;
  /** Kilometres. */
  distance?: Figure;
  /** Kilometres for a litre or a kilogram. */
  mileage?: Figure;
  /** Litres, or kilograms of gas. */
  fuel_consumed?: Figure;
  /** Of electric vehicles: percent of the battery. */
  fuel_consumed_on_idle?: Figure;
  calibrated_kwh_consumed?: Figure;
  /** Percent of the battery. */
  calibrated_charge_consumed?: Figure;
  engine_hours?: Figure;
  /** Seconds. */
  idle_time?: Figure;
}

export interface DailyReportRow extends Totals {
  plate?: string;
  /** Seconds. */
  running_time?: Figure;
}

export interface UtilizationExportRow extends Omit<DailyReportRow, 'plate'> {
  vehicle_tag?: string;
}

export interface DailyDetailsRow extends Totals {
  /** The day's start as an ISO text. */
  day?: string;
  /** Seconds. */
  total_moving_time?: Figure;
}

/** Which figures a row has depends on its type. */
export interface ExceptionRow extends AlertLog {
  /** Minutes. */
  idle_time?: Figure;
  idling_fuel_consumed?: Figure;
  /** Milliseconds. */
  stoppage_duration?: Figure;
  /** Minutes. */
  freerun_duration?: Figure;
  freerun_max_speed?: Figure;
  freerun_distance?: Figure;
  /** Milliseconds. */
  over_speed_duration?: Figure;
  over_speed_max?: Figure;
  overspeed_distance_covered?: Figure;
}

/** The vehicle that a list of exceptions is about; its rows don't say. */
export interface ReportVehicle {
  vehicleId?: string;
  plate?: string;
  specId?: string;
}

export type ExportFormat = 'excel' | 'pdf';

/** What all widgets of the performance tab follow. */
export type PerformanceFilters = {
  startTime: number;
  endTime: number;
  currentVehicleId: string;
  currentAccountId: string | undefined;
};
