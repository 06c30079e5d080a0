import { every } from '@/core/store/workers';
import { getTripDefinitions } from './api/getTripDefinitions';
import {
  getTripSummary,
  getTripSummaryFailed,
  getTripSummarySuccess,
  toUITripSummaryList,
} from './state/tripSummary';

export const watchGetTripSummary = every(getTripSummary, async ({ payload }, { dispatch }) => {
  try {
    const trips = await getTripDefinitions(payload);
    if (trips?.length) dispatch(getTripSummarySuccess(toUITripSummaryList(trips)));
  } catch (failure) {
    dispatch(getTripSummaryFailed(failure));
  }
});
