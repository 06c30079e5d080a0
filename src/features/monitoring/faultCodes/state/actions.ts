import type { Paging } from '@/core/http/fetchAllPages';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { DtcHistoryByCodeRequest } from '@/features/data/vehicle/api/getDtcHistoryByCode';
import type { PageRequest } from '../api/catalogue';
import type { DtcInfoQuery, VehicleTraits } from '../api/getDtcInfoList';
import type { DtcHistoryRequest } from '../api/getVehicleDtcHistory';
import type { DtcCodesSummary, DtcInfoRecord, DtcInfoStore, FaultRecord, ListedFault } from '../types';
import type { DtcState, HeldCatalogue, HistoryPeriod, HistoryStatus } from './types';

interface DtcInfoOptions extends DtcInfoQuery {
  /** Files the summary under this trip, and takes its codes where none are given. */
  tripId?: string;
  /** Only the descriptions are wanted: no summary, no code in focus. */
  isGettingHistory?: boolean;
}

export const getDtcInfo = flatAction(
  'dtc/GET_DTC_INFO',
  (
    dtcs?: readonly FaultRecord[],
    manufacturer?: string,
    protocol?: string,
    vehicleId?: string,
    emissionStandard?: string,
    options: DtcInfoOptions = {},
  ) => ({ dtcs, manufacturer, protocol, vehicleId, emissionStandard, options }),
);
export const getDtcInfoSuccess = flatAction('dtc/GET_DTC_INFO_SUCCESS', (dtcInfo: DtcInfoStore) => ({
  dtcInfo,
}));
export const getDtcInfoFailed = failureAction('dtc/GET_DTC_INFO_FAILED');
export const setCodeSummaryForVehicle = flatAction(
  'dtc/SET_CODE_SUMMARY_FOR_VEHICLE',
  (codeSummary: DtcCodesSummary, vehicleId: string) => ({ codeSummary, vehicleId }),
);
export const setCurrentDtcCode = flatAction(
  'dtc/SET_CURRENT_DTC_CODE',
  (code?: ListedFault, manufacturer?: string) => ({ code, manufacturer }),
);
export const setDtcCodesByTrip = flatAction(
  'dtc/GET_DTC_CODES_BY_TRIP_SUCCESS',
  (codeSummary: DtcCodesSummary, tripId: string) => ({ codeSummary, tripId }),
);
export const getVehiclesHavingDtc = flatAction(
  'dtc/GET_VEHICLES_HAVING_DTC',
  (code: string, startTime: number, endTime: number) => ({ body: { startTime, endTime, code } }),
);
export const getVehiclesHavingDtcSuccess = flatAction(
  'dtc/GET_VEHICLES_HAVING_DTC_SUCCESS',
  (code: string, vehiclesHavingDtc?: unknown[]) => ({ code, vehiclesHavingDtc }),
);
export const getVehiclesHavingDtcFailed = failureAction('dtc/GET_VEHICLES_HAVING_DTC_FAILED');

export const getDtcLogs = flatAction(
  'dtc/GET_DTC_LOGS',
  (code: string, vehicleId: string, pnum?: number, options?: DtcHistoryByCodeRequest) => ({
    code,
    vehicleId,
    pnum,
    options,
  }),
);
export const getDtcLogsSuccess = flatAction(
  'dtc/GET_DTC_LOGS_SUCCESS',
  (logs: unknown[] | undefined, paging: Paging | undefined, vehicleId: string, code: string) => ({
    logs,
    paging,
    vehicleId,
    code,
  }),
);
export const getDtcLogsFailed = flatAction(
  'dtc/GET_DTC_LOGS_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);
export const getDtcHistory = flatAction(
  'dtc/GET_DTC_HISTORY',
  (options: DtcHistoryRequest & VehicleTraits) => ({ options }),
);
export const getDtcHistorySuccess = flatAction(
  'dtc/GET_DTC_HISTORY_SUCCESS',
  (dtcHistoryData: readonly ListedFault[]) => ({ dtcHistoryData }),
);
export const getDtcHistoryFailed = failureAction('dtc/GET_DTC_HISTORY_FAILED');
export const setDtcHistoryTime = flatAction('dtc/SET_DTC_HISTORY_TIME', (time: HistoryPeriod) => ({ time }));
export const setDtcHistoryStatusValue = flatAction(
  'dtc/SET_DTC_HISTORY_STATUS_VALUE',
  (status: HistoryStatus) => ({ status }),
);
export const setDtcSearchValue = flatAction('dtc/SET_DTC_SEARCH_VALUE', (input: string) => ({ input }));

export type KeyAndValue = { [Key in keyof DtcState]-?: [key: Key, value: DtcState[Key]] }[keyof DtcState];
export const getAllDtcs = flatAction('dtc/GET_ALL_DTCS', ({ pnum, psize }: PageRequest) => ({ pnum, psize }));
export const getAllDtcsSuccess = flatAction('dtc/GET_ALL_DTCS_SUCCESS', (allDtcs: HeldCatalogue) => ({
  allDtcs,
}));
export const getAllDtcsFailed = failureAction('dtc/GET_ALL_DTCS_FAILED');
export const createDtcs = flatAction('dtc/CREATE_DTCS', (dtcs: DtcInfoRecord) => ({ dtcs }));
export const createDtcsSuccess = flatAction('dtc/CREATE_DTCS_SUCCESS');
export const createDtcsFailed = failureAction('dtc/CREATE_DTCS_FAILD');
export const updateDtcsInfo = flatAction('dtc/UPDATE_DTCS', (dtcs: DtcInfoRecord & { id: string }) => ({
  dtcs,
}));
export const updateDtcsInfoSuccess = flatAction('dtc/UPDATE_DTCS_SUCCESS');
export const updateDtcsInfoFailed = failureAction('dtc/UPDATE_DTCS_FAILD');
