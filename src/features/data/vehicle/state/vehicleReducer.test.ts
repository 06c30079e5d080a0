/*
 * Tests the vehicle reducer from outside: each test folds a row of actions over initialState and
 * looks at the state that comes out. The first group covers how the list and the map fill, empty
 * and fail, the second live positions, the third changes to one record. Many checks use toBe,
 * because unchanged parts must stay the same objects and not merely equal ones.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { NoAnswerError } from '@/core/http/envelope';
import type { LiveLocationMessage, ReceivedVehicle } from '@/core/records/vehicle';
import { accountChanged } from '@/core/store/accountChanged';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import * as list from './actions/list';
import * as records from './actions/records';
import { initialState } from './initialState';
import { LONGEST_TRAIL } from './liveLocation';
import { vehicleReducer } from './vehicleReducer';

const stateAfter = (...actions: UnknownAction[]) => actions.reduce(vehicleReducer, initialState);
const pageOf = (...v: ReceivedVehicle[]) =>
  normalizeVehicleListResponse({ v, paging: { pnum: 1, psize: 20, total: 9 } });
const listed = (...v: ReceivedVehicle[]) => list.getVehicleListSuccess(pageOf(...v));

/**
 * Its last state is dated 1000 and the fixes below 2000 by default, so a plain fix counts as
 * newer.
 */
const A = { id: 'a', v_id: 'a', tag: 'MH12', last_state: { timestamp: 1000, address: 'Pune' } };
const B = { id: 'b' };
/**
 * The given fields override the defaults, even when they are undefined: that is how a fix loses
 * its geocode below.
 */
const fix = (tracker: LiveLocationMessage['tracker'], id = 'a') =>
  records.vehicleLiveLocationReceived({
    vehicle: { id },
    tracker: { geocode: { lat: 18, lng: 73 }, timestamp: 2000, ...tracker },
  });

describe('the list', () => {
  test('pages that overlap list a vehicle once, where it first stood, with its later record', () => {
    // The fix gives a one trail point before the second page arrives. That page's record replaces
    // the held one whole, so the trail is empty again and the tag is gone.
    const { vehicleList } = stateAfter(listed(A, B), fix({}), listed({ id: 'c' }, { id: 'a' }));
    expect(vehicleList.list).toEqual(['a', 'b', 'c']);
    expect(vehicleList.hashedVehicles.a).toMatchObject({ polyline: [] });
    expect(vehicleList.hashedVehicles.a?.tag).toBeUndefined();
  });

  test('a first page forgets paging and addresses too; a further page forgets nothing', () => {
    const held = stateAfter(listed(A), records.setCurrentVehicleAddress('a', 'Pune'));
    const asked = (append: boolean) =>
      vehicleReducer(held, list.getDebounceVehicleList({ append })).vehicleList;
    // toEqual takes a key that holds undefined for a missing one, so this passes whether paging
    // and addresses are removed or set to undefined.
    expect(asked(false)).toEqual({ list: [], hashedVehicles: {}, loading: true, loaded: false, error: null });
    expect(asked(true)).toEqual({ ...held.vehicleList, loading: true });
  });

  test.each([
    ['reset', list.resetVehicleList()],
    ['asked for anew', list.getDebounceVehicleList({})],
    ['lost to a failure', list.getVehicleListFailed()],
  ])('when it is %s, only the vehicle in focus stays, until the account changes', (_, emptied) => {
    const held = stateAfter(listed(A, B), records.setCurrentVehicle('a'));
    expect(vehicleReducer(held, emptied).vehicleList).toMatchObject({
      list: [],
      hashedVehicles: { a: held.vehicleList.hashedVehicles.a },
    });
    // The focus goes with the account, so the same emptying then finds no vehicle to keep.
    const elsewhere = vehicleReducer(held, accountChanged({ accountId: 'other' }));
    expect(vehicleReducer(elsewhere, emptied)).toMatchObject({ vehicleList: { hashedVehicles: {} } });
    expect(elsewhere.currentVehicle).toBeUndefined();
  });

  // With append the rows stay and the message inside the failure becomes the error. Without it the
  // rows go and the failure itself is the error, or a NoAnswerError if there is none.
  test.each([
    [{ append: true, error: 'down' }, ['a'], 'down'],
    [{ error: 'down' }, [], { error: 'down' }],
    [null, [], new NoAnswerError()],
  ])('the failure %j leaves %j', (failure, ids, error) => {
    const { vehicleList } = stateAfter(listed(A), list.getVehicleListFailed(failure));
    expect(vehicleList).toMatchObject({ list: ids, error, loading: false, loaded: false });
    expect(Object.keys(vehicleList.hashedVehicles)).toEqual(ids);
  });

  // Without reset the vehicles on the map outlast both the request and its failure; with reset
  // they are gone, and the failure doesn't bring them back.
  test.each([
    [false, ['a']],
    [true, []],
  ])('a failed fetch of the map with reset %s leaves %j on it', (reset, ids) => {
    const { allVehicles } = stateAfter(
      list.getAllVehiclesForClusteringSuccess(pageOf(A)),
      list.getAllVehiclesForClustering({}, { reset }),
      list.getAllVehiclesForClusteringFailed('down'),
    );
    expect(allVehicles).toMatchObject({ allVehicles: ids, loading: false, error: 'down' });
  });
});

describe('a live position', () => {
  test.each([
    ['of a vehicle that is not held', fix({}, 'gone')],
    ['as old as the held one', fix({ timestamp: 1000 })],
    ['at zero and zero', fix({ geocode: { lat: 0, lng: 0 } })],
    ['without a place', fix({ geocode: undefined })],
    ['without a message', records.vehicleLiveLocationReceived()],
  ])('%s leaves the very same state', (_, action) => {
    const state = stateAfter(listed(A));
    // An equal copy would not do: whatever compares states by reference would take it for a
    // change.
    expect(vehicleReducer(state, action)).toBe(state);
  });

  test('moves its vehicle and touches nothing else', () => {
    const before = stateAfter(listed(A, B));
    // A latitude of zero is a real place on the equator; a fix is dropped only if both numbers are
    // zero.
    const geocode = { lat: 0, lng: 73 };
    const { vehicleList, allVehicles } = vehicleReducer(
      before,
      fix({ geocode, sp: 40, cargo_temperature: 4, cargo_humidity: '80' }),
    );
    const { last_state, location, polyline, cargo_humidity, ...moved } = vehicleList.hashedVehicles.a ?? {};
    // The fix says nothing of its quality, so it counts as 3.
    expect(last_state).toEqual({ loc: geocode, fix: 3, sp: 40, timestamp: 2000 });
    // The location puts longitude first, while loc and the trail name their coordinates. The
    // humidity came as text, so it is skipped, though the temperature beside it is taken.
    expect([location, polyline, cargo_humidity]).toEqual([[73, 0], [geocode], undefined]);
    expect(moved).toMatchObject({ tag: 'MH12', cargo_temperature: 4, cargoLastUpdatedTime: 2000 });
    expect(vehicleList.hashedVehicles.b).toBe(before.vehicleList.hashedVehicles.b);
    expect(vehicleList.list).toBe(before.vehicleList.list);
    expect(allVehicles).toBe(before.allVehicles);
    // The state before still holds its old last state, so the move was made on a copy.
    expect(before.vehicleList.hashedVehicles.a?.last_state).toBe(A.last_state);
  });

  test('drops the oldest point of a full trail', () => {
    // One fix more than fits: latitudes 0 to 2000, each a millisecond newer than the last so that
    // none is skipped as old. The last one pushes out latitude 0, which leaves 2000 points from 1
    // to 2000.
    const fixes = Array.from({ length: LONGEST_TRAIL + 1 }, (_, step) =>
      fix({ geocode: { lat: step, lng: 73 }, timestamp: 2000 + step }),
    );
    const trail = stateAfter(listed(A), ...fixes).vehicleList.hashedVehicles.a?.polyline ?? [];
    expect([trail.length, trail[0]?.lat, trail.at(-1)?.lat]).toEqual([LONGEST_TRAIL, 1, LONGEST_TRAIL]);
  });
});

describe('one record', () => {
  // The held state is dated 1000. An older one loses, one of the same age wins and takes the
  // address away with it, and details without a last state leave the held one alone.
  test.each([
    [{ timestamp: 999 }, A.last_state],
    [{ timestamp: 1000 }, { timestamp: 1000 }],
    [undefined, A.last_state],
  ])('fresh details with the last state %j keep %j', (last_state, kept) => {
    // The key is left out and not set to undefined, because an undefined last_state would be laid
    // over the held one.
    const details = records.setVehicleDetails({
      v_id: 'a',
      status: 'PARKED',
      ...(last_state && { last_state }),
    });
    const vehicle = stateAfter(listed(A), details).vehicleList.hashedVehicles.a;
    expect(vehicle).toMatchObject({ tag: 'MH12', status: 'PARKED' });
    expect(vehicle?.last_state).toEqual(kept);
  });

  // A lead of 4 minutes is put up with, so the live position wins as the newer one. At 180 minutes
  // it counts as dated ahead and gives way to the fetched one.
  test.each([
    [4, true],
    [180, false],
  ])("a live position %i minutes ahead of the phone's clock outlasts a fetched one: %s", (minutes, stays) => {
    const [live, fetched] = [Date.now() + minutes * 60_000, Date.now()];
    const details = records.setVehicleDetails({ v_id: 'a', last_state: { timestamp: fetched } });
    const held = stateAfter(listed(A), fix({ timestamp: live }), details).vehicleList.hashedVehicles.a;
    expect(held?.last_state?.timestamp).toBe(stays ? live : fetched);
  });

  test('rail pressure values build their path, but never a vehicle', () => {
    const values = records.setVehicleAlgoDetails({ v_id: 'a', algos: { values: { frp_type: 'good' } } });
    // The record had no health_algos before, so every level down to the values is made here.
    expect(stateAfter(listed(A), values).vehicleList.hashedVehicles.a?.health_algos).toEqual({
      frp: { algos: { values: { frp_type: 'good' } } },
    });
    // No record is held for a, so the answer is dropped and the very same state comes back.
    expect(stateAfter(values)).toBe(initialState);
  });

  test('the vehicle in focus joins the list once, and outlives it', () => {
    const focus = records.setCurrentVehicle('b', { addToList: true });
    // The second focus finds b in the list already and adds nothing.
    expect(stateAfter(listed(A), focus, focus).vehicleList.list).toEqual(['a', 'b']);
    // The focus is kept beside the list and not in it, so emptying the list doesn't clear it.
    expect(stateAfter(focus, list.resetVehicleList()).currentVehicle).toBe('b');
  });
});
