/*
 * Defines the actions for descriptions, summaries, the code in focus and the history. Their fields
 * lie on the action itself and not under `payload`, so the reducers in `dtcs.ts` destructure them
 * directly. Requests come with matching success and failure actions, while the setters carry a
 * finished value to store.
 */
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { DtcInfoQuery, VehicleTraits } from '../api/getDtcInfoList';
import type { DtcHistoryRequest } from '../api/getVehicleDtcHistory';
import type { DtcCodesSummary, DtcInfoStore, FaultRecord, ListedFault } from '../types';
import type { HistoryPeriod, HistoryStatus } from './types';

interface DtcInfoOptions extends DtcInfoQuery {
  /** Files the summary under this trip, and takes its codes where none are given. */
  tripId?: string;
  /** Only the descriptions are wanted: no summary, no code in focus. */
  isGettingHistory?: boolean;
}

/**
 * Every argument may be left out, but `options` then becomes an empty object, so its fields can be
 * read without a check.
 */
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
/**
 * Called without a code, this clears the focus, because the reducer stores both arguments even
 * when they are undefined.
 */
export const setCurrentDtcCode = flatAction(
  'dtc/SET_CURRENT_DTC_CODE',
  (code?: ListedFault, manufacturer?: string) => ({ code, manufacturer }),
);
/**
 * The type string differs from the creator's name, which matters when looking for this action in a
 * log or matching on its type.
 */
export const setDtcCodesByTrip = flatAction(
  'dtc/GET_DTC_CODES_BY_TRIP_SUCCESS',
  (codeSummary: DtcCodesSummary, tripId: string) => ({ codeSummary, tripId }),
);
/**
 * The whole request is nested under `options`; the reducer reads `vehicleId` there to tell whether
 * the held history belongs to the same vehicle.
 */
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
