/*
 * Loads vehicle lists into the store in two ways: one worker gathers all pages and stores them at
 * once, the other stores each page as it arrives. Both normalize the answer, dispatch it, and then
 * let `followUp` select a vehicle, navigate or call back. `isOver` is asked along the way so that
 * a finished run starts no further page and no navigation.
 */
import { pathHistory } from '@/core/shared/pathHistory';
import { latest, type Run } from '@/core/store/workers';
import { getNearByGeofenceDistance } from '@/features/data/geofenceList/state/geofence';
import { fetchAllVehiclePages } from '../api/fetchAllVehiclePages';
import { getVehicleListAPI } from '../api/getVehicleList';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import { getVehicleListFailed, getVehicleListSuccess } from '../state/actions/list';
import { setCurrentVehicle } from '../state/actions/records';
import type { FleetOptions, VehicleListAnswer, VehiclePage } from '../types/list';
import { applyZeroSpeedRule } from '../zeroSpeed';
import { getAllVehicles, getBufferedVehicleList, setBuffering } from './listActions';
import { addRemoveFromSelectedVehicles } from './recordActions';

/** What the caller wants done once vehicles are stored. */
function followUp(
  options: FleetOptions | undefined,
  answer: VehicleListAnswer,
  page: VehiclePage,
  { dispatch, isOver }: Run,
) {
  const first = page.list?.[0];
  // Navigation needs a current vehicle too, so `navigateTo` alone also selects the first one. An
  // empty page selects nothing.
  if (first && (options?.setFirstVehicle || options?.navigateTo)) {
    dispatch(setCurrentVehicle(first));
    dispatch(addRemoveFromSelectedVehicles(first, { dontRemove: true }));
  }
  if (isOver()) return;
  // The id is encoded so that a slash or a question mark in it stays within its path segment.
  if (first && options?.navigateTo)
    pathHistory.push(options.navigateTo.replace(':vehicleId', encodeURIComponent(first)));
  options?.onListFetched?.(answer, page);
}

export const allVehiclesWorker = latest(getAllVehicles, async ({ body = {}, options }, run) => {
  const { vehiclesNearGeofence = false, vehiclesInHubWithNearGeofence = false } = body;
  try {
    // The body is spread last, so a `signal` in it would replace the run's own.
    const answer = await fetchAllVehiclePages({ signal: run.signal, ...body }, run.isOver);
    const page = normalizeVehicleListResponse(answer);
    run.dispatch(getVehicleListSuccess(page, vehiclesNearGeofence, vehiclesInHubWithNearGeofence));
    followUp(options, answer, page, run);
  } catch (failure) {
    run.dispatch(getVehicleListFailed(failure));
  }
});

/**
 * True once the pages up to this one cover the total or the limit, whichever is smaller. With
 * pages of 50 and a total of 120, page 3 is the last (150 >= 120); with a limit of 100 it is page
 * 2. Without paging details the product is 0, so an empty page is what ends the list.
 */
function isLastPageChecker({ v, paging }: VehicleListAnswer, limit = Number.POSITIVE_INFINITY): boolean {
  const { pnum = 1, psize = 0, total = limit } = paging ?? {};
  return !v?.length || pnum * psize >= Math.min(limit, total);
}

export const bufferedListWorker = latest(getBufferedVehicleList, async ({ body = {}, options }, run) => {
  const { dispatch, signal, isOver } = run;

  // Catches its own errors, so a page that can't be stored is reported as failed while the loop
  // goes on to the next one.
  function storePage(answer: VehicleListAnswer) {
    try {
      const page = normalizeVehicleListResponse({ ...answer, v: applyZeroSpeedRule(answer.v) });
      dispatch(getVehicleListSuccess(page, body.vehiclesNearGeofence ?? false));
      followUp(options, answer, page, run);
      if (options?.getNearestGeofences)
        dispatch(getNearByGeofenceDistance({ vids: page.list, lastloc: true }));
    } catch (failure) {
      dispatch(getVehicleListFailed(failure));
    }
  }

  try {
    for (let pnum = body.pnum ?? 1; !isOver(); pnum += 1) {
      // `pnum` comes after the body to override the start page that the body may hold.
      const answer = await getVehicleListAPI({ signal, ...body, pnum });
      storePage(answer);
      if (isLastPageChecker(answer, options?.limit)) break;
    }
    dispatch(setBuffering(false));
  } catch (failure) {
    dispatch(getVehicleListFailed(failure));
  }
});
