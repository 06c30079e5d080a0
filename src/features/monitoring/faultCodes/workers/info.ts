/*
 * Looks up descriptions for the fault codes that the store doesn't hold yet. The codes come with
 * the action or, for a trip without them, from a request of their own. Their summary is stored
 * first, then narrowed to candidates, and the answer is matched to those before it is stored.
 * History runs take the same path but leave the vehicle's summary and the current code alone.
 */
import { readSeverity } from '@/core/records/readSeverity';
import { latestPer, type Run } from '@/core/store/workers';
import { getDtcInfoListAPI } from '../api/getDtcInfoList';
import { getDtcCodesByTripAPI } from '../api/getTripDtcs';
import { getCodesSummary } from '../codeStrings';
import { getInfoKey, matchInfo } from '../matchInfo';
import {
  getDtcInfo,
  getDtcInfoFailed,
  getDtcInfoSuccess,
  setCodeSummaryForVehicle,
  setCurrentDtcCode,
  setDtcCodesByTrip,
} from '../state/actions';

const PAGE_SIZE = 20;

/**
 * Rejects when a request fails; infoWorker below turns that into getDtcInfoFailed.
 */
async function describeCodes(action: ReturnType<typeof getDtcInfo>, { dispatch, getState, signal }: Run) {
  const { dtcs, manufacturer, protocol, vehicleId, emissionStandard, options } = action;
  const { tripId, isGettingHistory, psize, ...query } = options;
  const summary = getCodesSummary(
    tripId && !dtcs ? (await getDtcCodesByTripAPI({ tripId }, signal)).dtcs : dtcs,
  );

  // Before the request: a live fault must show even when its description doesn't come.
  if (tripId) dispatch(setDtcCodesByTrip(summary, tripId));
  else if (vehicleId && !isGettingHistory) dispatch(setCodeSummaryForVehicle(summary, vehicleId));

  const held = getState().dtcs?.dtcInfo;
  // The Set keeps a repeated code string from being asked for twice, and a string without an entry
  // in uniqueCodes adds nothing.
  const candidates = [...new Set(summary.uniqueCodeStrings)]
    .filter((codeString) => !held?.[getInfoKey(codeString, manufacturer)])
    .flatMap((codeString) => summary.uniqueCodes[codeString] ?? [])
    // A fault without a code has no description, and the back end refuses a request for none.
    .filter(({ code }) => code);
  if (candidates.length === 0) {
    dispatch(getDtcInfoSuccess({}));
    return;
  }

  const codes = candidates.map(({ codeString }) => codeString);
  // The page has to hold all the codes asked for: 5 codes give a page of 20, 33 codes one of 33. A
  // psize in the options wins unless it is 0.
  const request = {
    ...query,
    codes,
    manufacturer,
    protocol,
    vehicleId,
    emissionStandard,
    psize: psize || Math.max(PAGE_SIZE, codes.length),
  };
  const answer = await getDtcInfoListAPI(request, signal);
  const described = (answer.dtcs ?? []).map((record) => ({
    ...record,
    severity_level: readSeverity(record.severity_level),
  }));
  if (!isGettingHistory) dispatch(setCurrentDtcCode(summary.liveCodes[0], manufacturer));
  dispatch(getDtcInfoSuccess(matchInfo(candidates, described, manufacturer)));
}

/** The history's runs and the tab's don't replace each other. */
export const infoWorker = latestPer(
  ({ options }) => Boolean(options.isGettingHistory),
  getDtcInfo,
  (action, run) => describeCodes(action, run).catch((failure) => run.dispatch(getDtcInfoFailed(failure))),
);
