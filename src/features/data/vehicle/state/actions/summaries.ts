import { flatAction } from '@/core/store/flatAction';
import type {
  DRVSummary,
  DRVSummaryRequest,
  HistorySummary,
  HistorySummaryRequest,
} from '@/features/data/vehicle/types/summaries';

export const getHistorySummary = flatAction(
  'vehicle/GET_HISTORY_SUMMARY',
  (options: HistorySummaryRequest) => ({ options }),
);
export const getHistorySummarySuccess = flatAction(
  'vehicle/GET_HISTORY_SUMMARY_SUCCESS',
  (result: HistorySummary, vehicleId: string) => ({ result, vehicleId }),
);
export const getHistorySummaryFailed = flatAction(
  'vehicle/GET_HISTORY_SUMMARY_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);

export const getDRVHistorySummary = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY',
  (options: DRVSummaryRequest) => ({ options }),
);
export const getDRVHistorySummarySuccess = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY_SUCCESS',
  (result: { data: DRVSummary; vehicleId: string }, vehicleId?: string) => ({ result, vehicleId }),
);
export const getDRVHistorySummaryFailed = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);
