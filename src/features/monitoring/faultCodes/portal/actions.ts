/*
 * Defines the actions for code summaries, occurrence logs, affected vehicles and the catalogue of
 * descriptions. The longer operations come as a request with a success and a failure action. The
 * creators only shape their arguments into fields; the work is left to the reducers and workers
 * that receive them.
 */
import type { Paging } from '@/core/http/fetchAllPages';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { DtcHistoryByCodeRequest } from '@/features/data/vehicle/portal/getDtcHistoryByCode';
import type { DtcState, HeldCatalogue } from '../state/types';
import type { DtcInfoRecord } from '../types';
import type { PageRequest } from './catalogueRequests';

export const setVehicleSummaryLoading = flatAction(
  'dtc/SET_CODE_SUMMARY_FOR_VEHICLE_LOADING_STATE',
  (vehicleId: string) => ({ vehicleId }),
);

export const setTripSummaryLoading = flatAction(
  'dtc/SET_CODE_SUMMARY_FOR_TRIP_LOADING_STATE',
  (tripId: string) => ({ tripId }),
);

export const getDtcCodesByTrip = flatAction('dtc/GET_DTC_CODES_BY_TRIP', (tripId: string) => ({ tripId }));

export const getDtcCodesByTripFailed = flatAction(
  'dtc/GET_DTC_CODES_BY_TRIP_FAILED',
  (error: unknown, tripId: string) => ({ error, tripId }),
);

export const resetDtcLogs = flatAction('dtc/RESET_DTC_LOGS', (vehicleId: string, code: string) => ({
  vehicleId,
  code,
}));

/**
 * A union of [key, value] pairs, one for each field of `DtcState`, which ties the type of a value
 * to its key. `-?` keeps optional fields from adding a bare undefined to the union.
 */
type KeyAndValue = { [Key in keyof DtcState]-?: [key: Key, value: DtcState[Key]] }[keyof DtcState];
/**
 * Taking the pair as rest parameters lets callers pass two plain arguments and still have a
 * mismatched key and value rejected by the type checker.
 */
export const changeKeyValue = flatAction('dtc/CHANGE_KEY_VALUE', (...[key, value]: KeyAndValue) => ({
  key,
  value,
}));

export const SetUseForMapV2 = flatAction('dtc/SET_USE_FOR_MAP_V2', (payload: boolean) => ({ payload }));

/**
 * Both times are plain numbers, so the type checker can't notice a swapped start and end.
 */
export const getVehiclesHavingDtc = flatAction(
  'dtc/GET_VEHICLES_HAVING_DTC',
  (code: string, startTime: number, endTime: number) => ({ body: { startTime, endTime, code } }),
);
export const getVehiclesHavingDtcSuccess = flatAction(
  'dtc/GET_VEHICLES_HAVING_DTC_SUCCESS',
  (code: string, vehiclesHavingDtc?: unknown[]) => ({ code, vehiclesHavingDtc }),
);
export const getVehiclesHavingDtcFailed = failureAction('dtc/GET_VEHICLES_HAVING_DTC_FAILED');

/**
 * The code comes before the vehicle id here, but after it in `getDtcLogsSuccess` and
 * `resetDtcLogs`. Both are strings, so a mix-up compiles.
 */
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
/**
 * Carries the vehicle id next to the error, so that a failure can be assigned to the vehicle whose
 * logs were requested.
 */
export const getDtcLogsFailed = flatAction(
  'dtc/GET_DTC_LOGS_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);

/**
 * Picks out the two paging fields, so anything else on the passed object stays out of the action.
 */
export const getAllDtcs = flatAction('dtc/GET_ALL_DTCS', ({ pnum, psize }: PageRequest) => ({ pnum, psize }));
export const getAllDtcsSuccess = flatAction('dtc/GET_ALL_DTCS_SUCCESS', (allDtcs: HeldCatalogue) => ({
  allDtcs,
}));
export const getAllDtcsFailed = failureAction('dtc/GET_ALL_DTCS_FAILED');
export const createDtcs = flatAction('dtc/CREATE_DTCS', (dtcs: DtcInfoRecord) => ({ dtcs }));
export const createDtcsSuccess = flatAction('dtc/CREATE_DTCS_SUCCESS');
/**
 * The spelling of the type is part of the contract: code that matches on the string must use
 * exactly this one. The same goes for the failed update below.
 */
export const createDtcsFailed = failureAction('dtc/CREATE_DTCS_FAILD');
/**
 * An update needs the id of an existing description, which the type makes mandatory; `createDtcs`
 * doesn't ask for one.
 */
export const updateDtcsInfo = flatAction('dtc/UPDATE_DTCS', (dtcs: DtcInfoRecord & { id: string }) => ({
  dtcs,
}));
export const updateDtcsInfoSuccess = flatAction('dtc/UPDATE_DTCS_SUCCESS');
export const updateDtcsInfoFailed = failureAction('dtc/UPDATE_DTCS_FAILD');
