import { type Action, isAnyOf } from '@reduxjs/toolkit';
import type { OTVFlags } from '@/core/access/territory';
import { getComparisonAccount, getComparisonTerritory } from '@/core/access/vehicleComparison';
import { RUDVALEN_ID, VOZ_OEM_ID } from '@/core/constants/partners';
import { isOrtexBuild } from '@/core/env/variants';
import { isCancelled } from '@/core/http/client';
import { NoAnswerError } from '@/core/http/envelope';
import { withinLimit } from '@/core/http/withinLimit';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { latest, type Run } from '@/core/store/workers';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { type ComparisonQuery, getDrivingBehavior, getVCSummary, getVehicleHealth } from './api/compare';
import { getGearCount } from './getGearCount';
import { parseDrivingBehaviorData } from './parsers/behavior';
import { parseCurrentStatusData, parseVehicleHealthData } from './parsers/condition';
import { parseVOZSummaryData, parseVOZVehicleUsageData } from './parsers/construction';
import { parseGearUtilizationData } from './parsers/gears';
import { parseRoutesData, parseSummaryData, parseVehicleUsageData } from './parsers/trucks';
import * as comparison from './state/vehicleComparision';
import type { ByVehicle, ParsedRecord } from './types';

const SEARCH_PAGE_SIZE = 20;

/** Keeps a search to the vehicles of the account's maker. The back end knows the construction maker as "kvq". */
function ofOwnMaker({ isParentOem, isParentRudvalen, isParentVOZ }: OTVFlags): VehicleListQuery {
  if (!isOrtexBuild) return {};
  return {
    spec_manufacturer: isParentVOZ ? 'kvq' : 'rudvalen',
    ...(isParentOem && { oem_selected_accounts_with_access: [isParentRudvalen ? RUDVALEN_ID : VOZ_OEM_ID] }),
  };
}

const vcNormalizeVehicles = ({ list }: { list: ReceivedVehicle[] }): comparison.SearchResult => ({
  entities: { vehicles: Object.fromEntries(list.map((vehicle) => [vehicle.id, { ...vehicle }])) },
  result: { list: list.map(({ id }) => id) },
});

/** Each search starts at once, and aborts the one before it. */
const debounceFetchVehicles = latest(
  comparison.vcSearchVehicle,
  async ({ payload }, { dispatch, getState, signal }) => {
    try {
      const { v } = await withinLimit(
        getVehicleListAPI({
          lastLoc: true,
          psize: SEARCH_PAGE_SIZE,
          non_empty_specid: true,
          ...ofOwnMaker(getComparisonTerritory(getState())),
          signal,
          query: payload?.query || undefined,
        }),
      );
      dispatch(comparison.vcVehicleListSuccess(vcNormalizeVehicles({ list: v ?? [] })));
    } catch (failure) {
      // A list that was given up rejects with null, which would be stored as "no error".
      if (!isCancelled(failure)) dispatch(comparison.vcVehicleListFailed(failure ?? new NoAnswerError()));
    }
  },
);

/** What a refresh asks about. */
interface Refresh {
  state: comparison.VehicleComparisionState;
  query: ComparisonQuery;
  perVehicle: <Parsed extends ParsedRecord>(parse: (vehicleId: string) => Parsed) => ByVehicle<Parsed>;
}

/** Fills the sections that one request feeds, or fails them all. */
async function fill(
  { dispatch, getState, signal }: Run,
  failures: ((failure: unknown) => Action)[],
  fetchResults: (refresh: Refresh) => Promise<Action[]>,
) {
  const state = getState().vehicleComparision;
  if (!state) return;
  const account = getComparisonAccount(getState());
  const { selectedVehicles, timings } = state;
  const outcome = await fetchResults({
    state,
    query: { ...timings, selectedVehicles, accountId: account?.id || account?.accountId, signal },
    perVehicle: (parse) => Object.fromEntries(selectedVehicles.map((id) => [id, parse(id)])),
    // A request that gets no answer rejects with nothing, which would be stored as "no error".
  }).catch((failure: unknown) => failures.map((fail) => fail(failure ?? new NoAnswerError())));

  // On the selection screen the period changes without a refresh that would replace this one.
  const shown = getState().vehicleComparision?.timings;
  if (!shown || !comparison.isSamePeriod(shown, timings)) return;
  for (const action of outcome) dispatch(action);
}

const SUMMARY_FAILURES = [
  comparison.fetchVCSummaryFailed,
  comparison.fetchVCVehicleUsageFailed,
  comparison.fetchVCGearUtilizationFailed,
  comparison.fetchVCCurrentStatusFailed,
];

const fetchSummary = latest(comparison.fetchVCSummary, (_, run) =>
  fill(run, SUMMARY_FAILURES, async ({ state: { hashedSelectedVehicles: picked }, query, perVehicle }) => {
    const { isParentVOZ } = getComparisonTerritory(run.getState());
    const { answer, exportUrl } = await getVCSummary({ ...query, isParentVOZ });
    const { summary, usage } = answer.result ?? {};
    if (!summary || !usage) throw new Error('The comparison has no summary or no usage');

    const performanceOf = (id: string) => {
      const performance = summary[id];
      if (performance === null) throw new Error('The comparison has an unreadable performance record');
      return performance ?? {};
    };
    const gearsOf = (id: string) => {
      const { gear_utilisation, above_peak_torque } = performanceOf(id);
      return parseGearUtilizationData(gear_utilisation, above_peak_torque, getGearCount(run.getState(), id));
    };
    const gears = isParentVOZ ? {} : perVehicle(gearsOf);
    const summaryOf = (id: string) =>
      isParentVOZ ? parseVOZSummaryData(performanceOf(id)) : parseSummaryData(performanceOf(id), gears[id]);
    const usageOf = (id: string) =>
      isParentVOZ
        ? parseVOZVehicleUsageData(usage[id], performanceOf(id).mode_wise_data)
        : parseVehicleUsageData(usage[id]);

    return [
      comparison.fetchVCSummarySuccess(perVehicle(summaryOf)),
      comparison.fetchVCVehicleUsageSuccess(perVehicle(usageOf)),
      comparison.fetchVCGearUtilizationSuccess(gears),
      comparison.fetchVCCurrentStatusSuccess(perVehicle((id) => parseCurrentStatusData(picked[id]))),
      comparison.setVCExportUrl(exportUrl),
    ];
  }),
);

const isBehaviorStep = isAnyOf(
  comparison.fetchVCDrivingBehavior,
  comparison.fetchVCCurrentStatusSuccess,
  comparison.fetchVCCurrentStatusFailed,
);

/**
 * Behaviour is told per distance, which the summary brings. So a refresh only ends the run before it; the summary's
 * last section then sends the request, or fails this section too.
 */
const fetchDrivingBehavior = latest({ match: isBehaviorStep }, async (action, run) => {
  if (comparison.fetchVCCurrentStatusFailed.match(action)) {
    run.dispatch(comparison.fetchVCDrivingBehaviorFailed(action.payload));
  } else if (comparison.fetchVCCurrentStatusSuccess.match(action)) {
    await fill(run, [comparison.fetchVCDrivingBehaviorFailed], async ({ state, query, perVehicle }) => {
      const { result } = await getDrivingBehavior(query);
      const behaviorOf = (id: string) => parseDrivingBehaviorData(result?.[id], state.vehicleUsage.data[id]);
      return [comparison.fetchVCDrivingBehaviorSuccess(perVehicle(behaviorOf))];
    });
  }
});

const TRIP_FAILURES = [comparison.fetchVCVehicleHealthFailed, comparison.fetchVCRouteFailed];

const fetchVehicleHealth = latest(comparison.fetchVCVehicleHealth, (_, run) =>
  fill(run, TRIP_FAILURES, async ({ state, query, perVehicle }) => {
    const { result } = await getVehicleHealth(query);
    const healthOf = (id: string) => parseVehicleHealthData(result?.[id], state.hashedSelectedVehicles[id]);
    return [
      comparison.fetchVCVehicleHealthSuccess(perVehicle(healthOf)),
      comparison.fetchVCRouteSuccess(perVehicle((id) => parseRoutesData(result?.[id]))),
    ];
  }),
);

export const vehicleComparisonWorkers = [
  debounceFetchVehicles,
  fetchSummary,
  fetchDrivingBehavior,
  fetchVehicleHealth,
];
