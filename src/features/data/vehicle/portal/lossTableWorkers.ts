/*
 * Loads the three loss tables page by page, with one worker built from each entry of `TABLES`. A
 * request action makes the worker read vehicle, period and order from the state, run the entry's
 * query, format the rows and dispatch success, whose case adds them to the table. The page number
 * lives in the slice, so the success case must store it before the next request.
 */
import { latest } from '@/core/store/workers';
import { failureText } from '../failureText';
import * as slice from '../state/vehicleSlice';
import { currentLossParameters, lossOrderOf } from './lossFilters';
import * as queries from './lossQueries';
import { queryLosses } from './lossRequests';
import {
  vehicleBadHealthDataFormatter,
  vehicleIdlingDataFormatter,
  vehicleTheftDataFormatter,
} from './lossRows';

const TABLES = [
  {
    kind: 'idling',
    cause: 'idling',
    queryOf: () => queries.VEHICLE_IDLING_LOSS_DETAILS_QUERY,
    format: vehicleIdlingDataFormatter,
    request: slice.getVehicleLossDetailsForIdling,
    success: slice.getVehicleLossDetailsForIdlingSuccess,
    failure: slice.getVehicleLossDetailsForIdlingFailure,
  },
  {
    kind: 'theft',
    cause: 'theft',
    queryOf: () => queries.VEHICLE_THEFT_LOSS_DETAILS_QUERY,
    format: vehicleTheftDataFormatter,
    request: slice.getVehicleLossDetailsForTheft,
    success: slice.getVehicleLossDetailsForTheftSuccess,
    failure: slice.getVehicleLossDetailsForTheftFailure,
  },
  {
    kind: 'badHealth',
    cause: 'bad health',
    // Unlike the other two, this template has no conditions until they are set here.
    queryOf: (parameters: queries.LossParameters) =>
      queries.queryMutationForBadHealth(queries.VEHICLE_BAD_HEALTH_LOSS_DETAILS_QUERY, parameters),
    format: vehicleBadHealthDataFormatter,
    request: slice.getVehicleLossDetailsForBadHealth,
    success: slice.getVehicleLossDetailsForBadHealthSuccess,
    failure: slice.getVehicleLossDetailsForBadHealthFailure,
  },
] as const;

/** Each request fetches the page after the last one that its table holds. */
export const lossTableWorkers = TABLES.map(({ kind, cause, queryOf, format, request, success, failure }) =>
  latest<ReturnType<typeof request>>(request, async (_, { dispatch, getState, signal }) => {
    // Reading the parameters belongs inside: a missing vehicle or period throws, and the table
    // must then leave its pending state.
    try {
      const state = getState();
      const parameters = currentLossParameters(state);
      // With `pnum` 2 held this asks for page 3, and with none for page 1.
      const pnum = (state.vehicleSlice?.vehicleSummaryLossDetails.lossDetails[kind].pnum ?? 0) + 1;
      const page = { ...parameters, pnum, orderBy: lossOrderOf(state) };
      // No result counts as an empty page that isn't marked as the last.
      const { output = [], paging } = (await queryLosses(queryOf(parameters), page, signal)) ?? {};
      const { isLastPage = false, total = null } = paging ?? {};
      dispatch(success({ data: format(output), pnum, isLastPage, totalCount: total }));
    } catch (error) {
      dispatch(failure(failureText(error, `Error occurred while fetching vehicle loss details by ${cause}`)));
    }
  }),
);
