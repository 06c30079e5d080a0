/*
 * Request and state shapes for the insight panels of a single vehicle. Requests carry a vehicle id
 * and mostly a period; answers land in VehicleSliceState, wrapped in an Outcome that holds the
 * loading flag and the error message. Result adds a data field to that, while some panels spread
 * their values beside the flags instead.
 */
import type { ReceivedVehicle } from '@/core/records/vehicle';

export interface Outcome {
  loading: boolean;
  errorMessage: string | null;
}

export interface Result<Data> extends Outcome {
  data: Data;
}

export interface Period {
  startTime: number;
  endTime: number;
}

/** Which of a vehicle's tabs exist beside its map. */
export interface VehicleVisibleTabs {
  faults?: boolean;
  health?: boolean;
  soc?: boolean;
  fuel?: boolean;
  adblue?: boolean;
  performance?: boolean;
  /** The device and its raw logs. */
  internalLogs?: boolean;
}

export type InsightRow = Record<string, unknown>;

export interface BriefDataRequest {
  vId: string;
  getMeanMileage?: boolean;
  minThreshold?: number;
}

/**
 * The chart rows and the real-time reports lie beside data, so replacing data alone leaves them as
 * they were.
 */
export interface BriefData extends Result<{ reports?: InsightRow[] } | null> {
  healthChartData?: InsightRow[];
  realTimePipelineData?: { reports?: InsightRow[] } | null;
}

/**
 * Names its bounds start and end, so a Period can't be passed on here without renaming.
 */
export interface BriefDailyReportRequest {
  vId: string;
  start: number;
  end: number;
}

export interface AlgoLogsCountRequest extends Period {
  vId: string;
  algoName: string;
  healthStatus?: number | string;
  accId?: string;
}

export interface MileageFactorsRequest extends Period {
  vId: string;
  /** "monthly" or "aggregate". */
  format: string;
  specId?: string;
}

/** "--" stands for an unknown value. */
interface EngineHours extends Outcome {
  value?: number | string | null;
  realTimeEngineHourSumValue?: number | string;
}

export interface FuelLossRequest extends Period {
  vehicleId: string;
  minThreshold?: number;
}

/**
 * These keys end in "Loss" and differ from those of Losses, so the two can't be swapped. An Amount
 * may be text: convert it before adding, as "12" + 3 gives "123".
 */
interface FuelLoss extends Outcome {
  value?: number | null;
  details?: Record<'idlingLoss' | 'theftLoss' | 'badHealthLoss' | 'others', Amount>;
}

export interface LossSummaryRequest extends Period {
  vid: string;
  minThreshold?: number;
}

/** The back end sends some as numeric texts. Null when it didn't pass the vehicle's threshold. */
export type Amount = number | string | null;

/** Quantities of fuel, but for the time. */
export interface Losses extends Record<'idleTime' | 'idling' | 'theft' | 'badHealth' | 'others', Amount> {
  /**
   * Unlike the parts, the total can't be text, so it can be used in sums once null is ruled out.
   */
  totalLoss: number | null;
}

export type LossRow = Record<string, unknown>;

/**
 * Rows gathered so far plus the paging marks needed to ask for more; LossDetailPage adds the page
 * size and the request's outcome.
 */
export interface LossRows {
  data: LossRow[];
  /** The last page that was fetched. */
  pnum: number;
  isLastPage: boolean;
  totalCount: number | null;
}

export interface LossDetailPage extends Outcome, LossRows {
  psize: number;
}

export interface NearbyList {
  list?: string[];
  hashedVehicles?: Record<string, ReceivedVehicle>;
}

interface Place {
  lat: number | null;
  lng: number | null;
}

/**
 * Every field is null while unknown. A speed of 0 is a real reading, so test for null and not for
 * falsiness.
 */
export interface VehicleGeo {
  speed: number | null;
  hd: number | null;
  loc: Place | null;
  laststateTimestamp: number | null;
}

/**
 * The sums appear in two forms: nested under data, and flat beside the flags in totalLoss, where
 * the total itself is read as totalLoss.totalLoss.
 */
export interface LossState extends Result<Losses> {
  lossDetails: {
    idling: LossDetailPage;
    theft: LossDetailPage;
    badHealth: LossDetailPage & { detailsView: { isOpen: boolean; row: LossRow | null; data: null } };
  };
  selectedRow: { row: LossRow | null; isSingleRowSelected: boolean };
  totalLoss: Outcome & Losses;
}

export interface VehicleSliceState {
  vehicleVisibleTabs: VehicleVisibleTabs;
  vehicleSummaryType: string;
  /** `resetTimer` counts the reloads that have ended, well or not. */
  reloadVehicles: { reloading: boolean; resetTimer: number; error?: unknown };
  vehicleBriefData: BriefData & { start: number; end: number };
  vehicleEngineHourValue: EngineHours;
  vehicleFuelLoss: FuelLoss;
  vehicleGeoLocation: { initialLoc: Place; vehicleGeo: VehicleGeo };
  vehicleSummaryLossDetails: LossState;
  /**
   * The type keeps data at null; the vehicles found are in list and hashedVehicles.
   */
  nearByVehicles: Result<null> & NearbyList & { selectedVehicle: null };
  updateVehicleHealthAlgoLogsCount: Result<number | undefined>;
  updateVehicleCurrentAddress: Result<InsightRow | null | undefined>;
  updateVehicleDTCHistoryList: Result<InsightRow[] | null | undefined>;
  updateVehicleBriefDailyReport: Result<InsightRow[] | null>;
  /** By format. */
  updateVehiceMileageWithLSTFactors: Record<string, Result<InsightRow[] | undefined>>;
}
