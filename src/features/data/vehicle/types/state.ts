import type { ListPaging } from '@/core/store/listPaging';
import type { HistoryState, IncidentsState } from './history';
import type { StateCounts, StatesCountQuery, VehiclesById } from './list';
import type { NearbyVehicleEntry } from './nearby';
import type {
  HubReportRow,
  HubStoppageRow,
  MileageRow,
  OdoReportRow,
  PagedReport,
  ReportTime,
  UtilizationRow,
} from './reports';
import type { DRVSummary, HistorySummary, VehicleSummaryState } from './summaries';

interface Fetched {
  loading: boolean;
  loaded: boolean;
  error: unknown;
}

export interface VehicleListState extends Fetched {
  /** Ids in the order in which they are shown. */
  list: string[];
  /** Also holds vehicles that were fetched by id and aren't listed. */
  hashedVehicles: VehiclesById;
  hashedAddresses?: Record<string, string>;
  /** Of the last page received. */
  paging?: ListPaging;
}

export interface FleetState {
  /** The home list. */
  vehicleList: VehicleListState;
  /** The whole fleet, as the cluster map fetched it; live positions don't move it. */
  allVehicles: Fetched & { allVehicles: string[]; hashedVehicles: VehiclesById };
  /** The one whose tabs are open. It outlives the list, and may name a vehicle without a record. */
  currentVehicle?: string;
  selectedVehicles: string[];
  /** True while a vehicle is being fetched by its id. */
  vehicleLoaders: Record<string, boolean>;
  /** With what was asked for last. */
  statesCounts: { counts: StateCounts; error: unknown; loading?: boolean; query?: StatesCountQuery };
  vehicles_buffering: boolean;
  viewNearbyVehicles?: boolean;
  viewInHubWithNearbyVehicles?: boolean;
  vehicleInfoModalPosition?: object;
}

interface ResultsState {
  history: HistoryState;
  incidents?: IncidentsState;
  /** These two and the mileage report are by vehicle. */
  historySummary: { loading: boolean; error?: unknown; data?: Record<string, HistorySummary> };
  drvHistorySummary: { loading: boolean; error?: unknown; data?: Record<string, DRVSummary> };
  mileageReport: { loading: boolean; error: unknown; data?: Record<string, { output?: MileageRow[] }> };
  vehicleSummary: VehicleSummaryState;
  vehicleUtilization: { data: UtilizationRow; error: unknown; fetching: boolean; fetched: boolean };
  hubReport: PagedReport<HubReportRow>;
  odoReport: PagedReport<OdoReportRow> & { time: ReportTime };
  hubStoppageReport: PagedReport<HubStoppageRow> & { time: ReportTime };
  vehicleExportReportLoader: boolean;
  /** Of the last search, which was made around this vehicle. */
  nearbyVehicles: Fetched & { vehicleId?: string; list: NearbyVehicleEntry[] };
  nearbyVehiclesVisible: boolean;
  nearbyVehiclesModalVisible?: boolean;
  nearbyVehicleRadius: number;
  CO2Emission: {
    co2TotalVehicles: boolean;
    co2IndividualVehicle: boolean;
    loading?: boolean;
    error?: unknown;
    totalFuelConsumed?: number;
  };
  cameraDevicesStatus: { isLoading: boolean; hasError: boolean; data: Record<string, unknown> };
}

export interface VehicleStoreState extends FleetState, ResultsState {}
