import type { Paging } from '@/core/http/fetchAllPages';
import type { DtcCodesSummary, DtcInfoRecord, DtcInfoStore, ListedFault } from '../types';

export type HistoryStatus = 'active' | 'removed';

export interface HistoryPeriod {
  startDate: Date;
  endDate: Date;
}

type HeldSummary = Partial<DtcCodesSummary> & { loading: boolean };

interface VehicleLogs {
  logsLoading?: boolean;
  logsLoaded?: boolean;
  error?: unknown;
  /** By code string. */
  logs: Record<string, { list?: unknown[]; paging?: Paging }>;
}

export interface HeldCatalogue {
  ids?: string[];
  /** The same ids. */
  dtcs?: string[];
  hashed_dtcs?: Record<string, DtcInfoRecord>;
  paging?: Paging;
  loading?: boolean;
}

export interface DtcState {
  /** Shared by all vehicles. */
  dtcInfo: DtcInfoStore;
  gettingInfo?: boolean;
  /** By vehicle id. */
  codeSummaries: Partial<Record<string, HeldSummary>>;
  codeSummariesByTrip: Partial<Record<string, HeldSummary>>;
  /** The code in focus. */
  details: { currentCode?: ListedFault; manufacturer?: string };
  error?: unknown;

  statusValue: HistoryStatus;
  /** Chosen by the user; until then the history shows the last week. */
  dtcHistoryTime?: HistoryPeriod;
  searchValue: string;
  /** Of `dtcHistoryVehicleId`. After a failure it has an `error`, and `data` answers an earlier request. */
  dtcHistoryData?: { data?: ListedFault[]; error?: unknown };
  dtcHistoryVehicleId?: string;

  /** Of one code at a time. */
  vehiclesHavingDtc: Record<string, unknown[] | undefined>;
  gettingVehicles?: boolean;
  /** Of one vehicle at a time. */
  dtcLogs: Partial<Record<string, VehicleLogs>>;
  mapView: boolean;

  allDtcs: HeldCatalogue;
  /** A description is being saved. */
  loading?: boolean;
}
