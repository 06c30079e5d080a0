/*
 * Requests, rows and stored pages of the vehicle reports. A paged request names an account, its
 * ReportPage comes back with the same kind of id, and PagedReport keeps the rows under such ids.
 * Units differ between the reports, so check them before combining figures.
 */
import type { ListPaging } from '@/core/store/listPaging';

export interface UtilizationRequest {
  vehicleId?: string;
  /** Dates travel as ISO texts. */
  startTime?: number | Date;
  endTime?: number | Date;
}

/** A sum is null where there was nothing to add up. */
type Figure = number | null;

/**
 * A figure can be absent, null or 0, and only 0 is a measured sum; a falsy test would mix up all
 * three.
 */
export interface UtilizationRow {
  /** Kilometres. */
  Distance?: Figure;
  Odometer_Distance?: Figure;
  Engine_Hours?: Figure;
  /** Seconds. */
  Duration?: Figure;
  /** Kilowatt-hours. */
  Energy_Consumed?: Figure;
  Total_Regeneration?: Figure;
  calibrated_charge_consumed?: Figure;
  Fuel_Consumed?: Figure;
  /** Distance per unit of fuel. */
  Mileage?: Figure;
  /** Fuel per engine hour. */
  Mileage_LPH?: Figure;
}

export interface MileageReportRequest {
  vehicleId: string;
  start: number;
  end: number;
  psize?: number;
  pnum?: number;
  isElectricVehicle?: boolean;
}

/**
 * Duration is in seconds here but total_time in HubRow is in milliseconds: one hour is 3,600 in
 * the one and 3,600,000 in the other.
 */
export interface MileageRow {
  /** The day's start as an ISO text. */
  day: string;
  Mileage?: Figure;
  /** Kilometres. */
  distance?: Figure;
  engineHours?: Figure;
  /** Seconds. */
  duration?: Figure;
  fuelConsumed?: Figure;
  fuelConsumedInKwh?: Figure;
  calibrated_charge_consumed?: Figure;
}

export interface PagedReportRequest {
  accountId: string;
  start: number;
  end: number;
  psize?: number;
  pnum?: number;
  vehicleIds?: string[];
}

export interface HubStoppageRequest extends PagedReportRequest {
  hubIds?: string[];
}

interface HubDriver {
  _id: string;
  name?: string;
  phone?: string[];
}

interface HubRow {
  id?: string;
  vehicle_id?: string;
  vehicle_plate?: string;
  vehicle_tag?: string;
  start_time?: number;
  end_time?: number;
  /** Milliseconds. */
  total_time?: number | null;
}

/**
 * A driver list may hold null entries, and drivers itself may be absent, so guard both levels when
 * reading names.
 */
export interface HubReportRow extends HubRow {
  spec_id?: string;
  start_hub?: string;
  end_hub?: string;
  start_geo_id?: string;
  end_geo_id?: string;
  /** Metres. */
  device_distance?: number;
  distance?: number;
  fuel_consumed?: number;
  calibrated_kwh_consumed?: number;
  calibrated_charge_consumed?: number;
  avg_speed?: number;
  exceptions?: number;
  /** The trip's drivers are its first element. */
  drivers?: (HubDriver | null)[][];
  active_driver_info?: HubDriver;
  static_map_data?: {
    start?: { lat?: number; lng?: number };
    end?: { lat?: number; lng?: number };
    /** In the encoded polyline format. */
    polyline?: string;
  };
}

interface OdoReading {
  odo_km?: number | null;
  engine_hours?: number | null;
  timestamp?: number;
}

/**
 * Either reading may be missing, and odo_km may be null within one, so a difference between end
 * and start needs both checked.
 */
export interface OdoReportRow {
  v?: { id?: string; plate?: string; tag?: string };
  report?: { start?: OdoReading; end?: OdoReading };
}

/**
 * The vehicle's id has two optional places, vehicle_id and v.id.
 */
export interface HubStoppageRow extends HubRow {
  hub?: string;
  v?: { id?: string };
}

export interface ReportPage<Row> {
  result?: Row[];
  accountId: string;
  paging?: ListPaging;
}

export interface ReportTime {
  startTime: number;
  endTime: number;
  timeString?: string;
}

/**
 * One loading flag and one paging serve all accounts in data, so they can't tell which account
 * they belong to.
 */
export interface PagedReport<Row> {
  loading: boolean;
  hasFailed?: boolean;
  /** By account. */
  data?: Record<string, Row[]>;
  paging?: ListPaging;
}
