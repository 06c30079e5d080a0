/*
 * Tests the slice's own reducer, starting from initialSliceState: how pages of losses gather and
 * are reset, and which shapes of nearby vehicles it accepts.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { initialSliceState } from './initialSliceState';
import * as slice from './vehicleSlice';

const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(slice.vehicleSlice.reducer, initialSliceState);
/**
 * Page 2 is marked as the last one.
 */
const thefts = (pnum: number, ...data: number[]) => ({
  type: slice.getVehicleLossDetailsForTheftSuccess.type,
  payload: { data, pnum, isLastPage: pnum === 2, totalCount: 3 },
});

test('each list of losses grows by itself, survives a failure and starts anew after a reset', () => {
  const actions = [thefts(1, 1, 2), thefts(2, 3), slice.getVehicleLossDetailsForTheftFailure('down')];
  const { theft, idling } = stateAfter(...actions).vehicleSummaryLossDetails.lossDetails;
  // The failure adds its message but keeps rows, page number and end mark, so loading can go on
  // from there.
  expect(theft).toMatchObject({ data: [1, 2, 3], pnum: 2, isLastPage: true, errorMessage: 'down' });
  expect(idling.data).toEqual([]);
  const anew = stateAfter(...actions, slice.resetVehicleLossDetails(), thefts(1, 4));
  expect(anew.vehicleSummaryLossDetails.lossDetails.theft.data).toEqual([4]);
});

// Bare records are turned into a list, and a list that comes with its records is taken as it is. A
// list without records counts as empty, while null keeps the vehicles held before.
test.each([
  [[{ id: 'b', v_id: 'b' }], ['b']],
  [{ list: ['c'], hashedVehicles: {} }, ['c']],
  [{ list: ['c'] }, []],
  [null, ['a']],
])('nearby vehicles given as %j are %j', (data, list) => {
  const update = (vehicles: typeof data) =>
    slice.updateNearByVehicleList({ loading: false, errorMessage: null, data: vehicles });
  expect(stateAfter(update([{ id: 'a', v_id: 'a' }]), update(data)).nearByVehicles.list).toEqual(list);
});
