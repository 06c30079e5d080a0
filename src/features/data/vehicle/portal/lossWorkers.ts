/*
 * Works out how much fuel a vehicle lost and loads the details behind it. The summary, fuel loss
 * and total workers differ in where vehicle and period come from, the action or the state, but
 * share `fetchLosses`, which drops amounts not above the threshold and adds up the rest. The other
 * two fetch the fault codes of an opened bad health row and the fuel burnt by filter
 * regenerations. Each worker catches what is thrown and dispatches it as a failure.
 */
import { latest, type Run } from '@/core/store/workers';
import { failed, failureText } from '../failureText';
import { SETTLED } from '../state/initialSliceState';
import * as slice from '../state/vehicleSlice';
import type { Amount, Losses } from '../types/insights';
import {
  currentLossParameters,
  lossParametersOf,
  lossPeriodOf,
  lossThresholdOf,
  requireCurrentVehicle,
} from './lossFilters';
import * as queries from './lossQueries';
import { getExcessFuelConsumedData, getLossAlertActiveDtcsAlgos, queryLosses } from './lossRequests';
import { badHealthDataFormatter } from './lossRows';
import * as extended from './vehicleSliceExtended';

const SUMMARY_FAILED = 'Error occurred while fetching vehicle summary loss details';

/** Four requests at once, all or nothing. */
async function fetchLosses(
  parameters: queries.LossParameters,
  { getState, signal }: Run,
  inclusive = false,
): Promise<Losses> {
  const { vehicleId, startTime, endTime } = parameters;
  // Without a threshold this is no number, and no amount passes.
  const threshold = Number(lossThresholdOf(getState(), vehicleId));
  // The limit itself doesn't pass: with a threshold of 5, an amount of 5 gives null and 7.5 stays.
  // The amount keeps its type, so text stays text.
  const passing = (amount: Amount = null) => (Number(amount) > threshold ? amount : null);
  // The total queries sum over one vehicle, so the first row holds the answer; no rows give
  // undefined and later a null amount.
  const firstRow = async (query: queries.LossQuery) =>
    (await queryLosses<Record<string, Amount>>(query, parameters, signal))?.output?.[0];

  const [idling, theft, badHealth, regeneration] = await Promise.all([
    firstRow(queries.queryMutationForIdling(queries.VEHICLE_FUEL_LOSS_IDLING_QUERY, parameters, inclusive)),
    firstRow(queries.queryMutationForTheft(queries.VEHICLE_FUEL_LOSS_THEFT_QUERY, parameters)),
    firstRow(
      queries.queryMutationForBadHealth(queries.VEHICLE_BAD_HEALTH_TOTAL_LOSS_DETAILS_QUERY, parameters),
    ),
    getExcessFuelConsumedData({ vid: vehicleId, start: startTime, end: endTime }, signal),
  ]);
  const amounts = {
    idling: passing(idling?.fuel_consumed),
    theft: passing(theft?.amount),
    badHealth: passing(badHealth?.excess_fuel_consumed),
    others: passing(regeneration.result?.excess_fuel_consumed),
  };
  // Null adds 0, so 7.5 for idling and 3 for theft give 10.5, and no passing amount gives a total
  // of 0. The idle time goes with its fuel: it is null when the idling amount didn't pass.
  return {
    ...amounts,
    idleTime: amounts.idling === null ? null : (idling?.idle_time ?? null),
    totalLoss: Object.values(amounts).reduce<number>((sum, amount) => sum + Number(amount), 0),
  };
}

export const lossWorkers = [
  latest(slice.getVehicleSummaryLossDetails, async ({ payload: { vid, ...request } }, run) => {
    try {
      const data = await fetchLosses(lossParametersOf(run.getState(), { ...request, vehicleId: vid }), run);
      run.dispatch(slice.getVehicleSummaryLossDetailsSuccess({ data }));
    } catch (failure) {
      run.dispatch(slice.getVehicleSummaryLossDetailsFailure(failureText(failure, SUMMARY_FAILED)));
    }
  }),

  latest(slice.getVehicleFuelLoss, async ({ payload }, run) => {
    try {
      // Here idling events exactly at the start or end of the period count too; theft keeps its
      // open edges.
      const { totalLoss, idling, theft, badHealth, others } = await fetchLosses(
        lossParametersOf(run.getState(), payload),
        run,
        true,
      );
      const details = { idlingLoss: idling, theftLoss: theft, badHealthLoss: badHealth, others };
      run.dispatch(slice.updateVehicleFuelLoss({ ...SETTLED, errorMessage: '', value: totalLoss, details }));
    } catch (failure) {
      const outcome = failed(failure, 'Error occured while getting accessing vehicle fuel loss');
      run.dispatch(slice.updateVehicleFuelLoss({ ...outcome, value: 0 }));
    }
  }),

  latest(slice.getTotalVehicleLoss, async (_, run) => {
    try {
      run.dispatch(
        slice.getTotalVehicleLossSuccess(await fetchLosses(currentLossParameters(run.getState()), run)),
      );
    } catch (failure) {
      run.dispatch(slice.getTotalVehicleLossFailure(failureText(failure, SUMMARY_FAILED)));
    }
  }),

  latest(slice.setBadHealthDetailsView, async ({ payload }, { dispatch, signal }) => {
    // The slice's case for the same action opens the view; this starts the loading of its
    // contents.
    dispatch(extended.getVehicleSummaryBadHelathDetails());
    try {
      const answer = await getLossAlertActiveDtcsAlgos(payload, signal);
      // An answer without a list is thrown whole, so that it ends as a failure and not as an empty
      // table.
      if (!Array.isArray(answer.result)) throw answer;
      dispatch(extended.getVehicleSummaryBadHelathDetailsSuccess(badHealthDataFormatter(answer.result)));
    } catch (failure) {
      const message = failureText(failure, 'Error occurred while fetching vehicle bad health loss details');
      dispatch(extended.getVehicleSummaryBadHelathDetailsFailure(message));
    }
  }),

  latest(extended.getDPFRegenLoss, async ({ payload }, { dispatch, getState, signal }) => {
    try {
      const { startTime, endTime } = lossPeriodOf(getState());
      // A start or end from the action wins over the filters, each on its own: with just a start
      // given, the end still comes from the filters.
      const request = {
        vid: requireCurrentVehicle(getState()),
        start: payload?.start ?? startTime,
        end: payload?.end ?? endTime,
      };
      const { result } = await getExcessFuelConsumedData(request, signal);
      dispatch(extended.getDPFRegenLossSuccess({ excessFuel: result?.excess_fuel_consumed }));
    } catch (failure) {
      dispatch(extended.getDPFRegenLossFailure(failureText(failure, `${SUMMARY_FAILED} : dpf regen loss`)));
    }
  }),
];
