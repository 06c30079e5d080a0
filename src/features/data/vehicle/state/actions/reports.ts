import { failureAction, flatAction } from '@/core/store/flatAction';
import type { ListPaging } from '@/core/store/listPaging';
import type {
  HubReportRow,
  HubStoppageRequest,
  HubStoppageRow,
  MileageReportRequest,
  MileageRow,
  OdoReportRow,
  PagedReportRequest,
  ReportPage,
  UtilizationRequest,
  UtilizationRow,
} from '@/features/data/vehicle/types/reports';

export const getVehicleUtilization = flatAction(
  'vehicle/GET_VEHICLE_UTILIZATION',
  (filters: UtilizationRequest = {}) => ({ filters }),
);
export const getVehicleUtilizationSuccess = flatAction(
  'vehicle/GET_VEHICLE_UTILIZATION_SUCCESS',
  (data: UtilizationRow = {}) => ({ data }),
);
export const getVehicleUtilizationFailure = failureAction('vehicle/GET_VEHICLE_UTILIZATION_FAILURE');

export const getVehicleMileageReport = flatAction(
  'vehicle/GET_VEHICLE_MILEAGE_REPORT',
  (options: MileageReportRequest) => ({ options }),
);
export const getVehicleMileageReportSuccess = flatAction(
  'vehicle/GET_VEHICLE_MILEAGE_REPORT_SUCCESS',
  (result: { result?: { output?: MileageRow[] }; vehicleId: string }) => ({ result }),
);
export const getVehicleMileageReportFailed = failureAction('vehicle/GET_VEHICLE_MILEAGE_REPORT_FAILED');

export const getVehicleHubReport = flatAction(
  'vehicle/GET_HUB_TO_HUB_REPORT',
  (options: PagedReportRequest) => ({ options }),
);
export const getVehicleHubReportSuccess = flatAction(
  'vehicle/GET_HUB_TO_HUB_REPORT_SUCCESS',
  (result: ReportPage<HubReportRow>) => ({ result }),
);
export const getVehicleHubReportFailed = failureAction('vehicle/GET_HUB_TO_HUB_REPORT_FAILED');

export const getOdoReport = flatAction('vehicle/GET_ODO_REPORT', (options: PagedReportRequest) => ({
  options,
}));
export const getOdoReportSuccess = flatAction(
  'vehicle/GET_ODO_REPORT_SUCCESS',
  (result: { reports?: OdoReportRow[] } | undefined, accountId: string, paging?: ListPaging) => ({
    result,
    accountId,
    paging,
  }),
);
export const getOdoReportFailed = flatAction(
  'vehicle/GET_ODO_REPORT_FAILED',
  (error: unknown, accountId: string) => ({ error, accountId }),
);
export const getHubStoppageReport = flatAction(
  'vehicle/GET_HUB_STOPPAGE_REPORT',
  (options: HubStoppageRequest) => ({ options }),
);
export const getHubStoppageReportSuccess = flatAction(
  'vehicle/GET_HUB_STOPPAGE_REPORT_SUCCESS',
  (result: ReportPage<HubStoppageRow>, accountId?: string) => ({ result, accountId }),
);
export const getHubStoppageReportFailed = failureAction('vehicle/GET_HUB_STOPPAGE_REPORT_FAILED');
/** Flips the flag: once when a download starts, and once when it ends. */
export const setVehicleExportReportLoader = flatAction('vehicle/SET_VEHICLE_EXPORT_REPORT_LOADER');
