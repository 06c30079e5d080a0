/*
 * Keeps two kinds of history summary, each by vehicle id. A request empties the data and the
 * error; the success or failure that follows files its result under the vehicle it belongs to.
 */
import * as actions from '../actions/summaries';
import { failedWith } from '../initialState';
import { within } from './on';

const onHistory = within('historySummary');
const onModes = within('drvHistorySummary');

/**
 * Summaries of other vehicles stay, so several answers to one request can gather here.
 */
const answered = <Summary>(
  held: { data?: Record<string, Summary> },
  vehicleId: string,
  summary: Summary,
) => ({
  loading: false,
  data: { ...held.data, [vehicleId]: summary },
});

/**
 * A failure files an empty summary for its vehicle, and failedWith makes sure that the error is
 * never null, even if the request rejected with nothing.
 */
export const summaryCases = [
  onHistory(actions.getHistorySummary, () => ({ loading: true, error: null, data: {} })),
  onHistory(actions.getHistorySummarySuccess, (held, { result, vehicleId }) =>
    answered(held, vehicleId, result),
  ),
  onHistory(actions.getHistorySummaryFailed, (held, { error, vehicleId }) => ({
    ...answered(held, vehicleId, {}),
    error: failedWith(error).error,
  })),

  onModes(actions.getDRVHistorySummary, () => ({ loading: true, error: null, data: {} })),
  onModes(actions.getDRVHistorySummarySuccess, (held, { result }) =>
    answered(held, result.vehicleId, result.data),
  ),
  onModes(actions.getDRVHistorySummaryFailed, (held, { error, vehicleId }) => ({
    ...answered(held, vehicleId, {}),
    error: failedWith(error).error,
  })),
];
