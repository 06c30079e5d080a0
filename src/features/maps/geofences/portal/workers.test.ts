import type { Action } from '@reduxjs/toolkit';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { createAppStore } from '@/core/store/createAppStore';
import {
  calculateNearbyVehiclesDistance,
  getNearestGeofences,
} from '@/features/data/geofenceList/portal/geofenceActions';
import { getGeofenceListSuccess } from '@/features/data/geofenceList/state/geofence';
import { normalizeGeofences } from '@/features/data/geofenceList/state/normalizeGeofences';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { createGeofenceModule } from '../module';
import { getCountOfVehiclesInsideHub, getVehiclesInsideHub } from './hubs';

jest.mock('@/features/data/vehicle/api/getVehicleList', () => ({ getVehicleListAPI: jest.fn() }));
const list: jest.Mock = jest.mocked(getVehicleListAPI);

const vehicleAt = (id: string, lat: number, inhub = false): ReceivedVehicle => ({
  id,
  location: [73, lat],
  last_state: { loc: { lat, lng: 73 } },
  geofence: { inhub },
});
const FLEET = [vehicleAt('unseen', 0), vehicleAt('north', 19), vehicleAt('parked', 18, true)];
const CENTRE = { latitude: 18, longitude: 73 };

function start(fleet = FLEET) {
  list.mockReset().mockImplementation(async ({ pnum, psize }) => ({
    v: fleet.slice((pnum - 1) * psize, pnum * psize),
    paging: { pnum, psize, total: fleet.length },
  }));
  const store = createAppStore(jest.fn());
  store.addModules([createVehicleModule(), createGeofenceModule()]);
  return async (action: Action) => {
    store.dispatch(action);
    await new Promise((resolve) => setTimeout(resolve));
    return store.getState();
  };
}

test.each([
  [3, 2, 1],
  [3, 6, 2],
  [0, 2, 2],
])('a count of %d, asked again after %d minutes, has cost %d requests', async (count, minutes, requests) => {
  const run = start(FLEET.slice(0, count));
  const now = jest.spyOn(Date, 'now').mockReturnValue(1);
  await run(getCountOfVehiclesInsideHub('h'));
  now.mockReturnValue(minutes * 60_000);
  const { hubs } = await run(getCountOfVehiclesInsideHub('h'));
  now.mockRestore();
  expect(hubs?.vehiclesInside.h).toMatchObject({ count, loaded: true });
  expect(list).toHaveBeenCalledTimes(requests);
});

test("a hub's pages add up, and a failed one keeps those before it", async () => {
  const run = start();
  const page = async (pnum: number) =>
    (await run(getVehiclesInsideHub({ insideGeofenceId: 'h', psize: 2, pnum, append: pnum > 1 }))).hubs
      ?.vehiclesInside.h;
  expect((await page(1))?.paging?.isLastPage).toBe(false);
  list.mockRejectedValueOnce(new Error('down'));
  expect(await page(2)).toMatchObject({ vehiclesFailed: true, list: ['unseen', 'north'] });
  expect(await page(2)).toMatchObject({
    count: 3,
    list: ['unseen', 'north', 'parked'],
    paging: { isLastPage: true },
  });
});

test('distances are worked out from the store', async () => {
  const run = start();
  await run(getVehiclesInsideHub({ insideGeofenceId: 'h' }));
  const gf = [
    { id: 'centreless' },
    { id: 'first', fence_center: CENTRE },
    { id: 'second', fence_center: CENTRE },
  ];
  await run(getGeofenceListSuccess(normalizeGeofences({ gf })));

  const ofAll = (await run(getNearestGeofences())).geofence?.hashedNearestGeofences;
  expect(ofAll?.north).toEqual({ id: 'second', distance: 111_319, location: { lat: 18, lng: 73 } });
  expect(ofAll?.parked).toBeUndefined();
  const ofOne = (await run(getNearestGeofences(undefined, 'parked'))).geofence?.hashedNearestGeofences;
  expect(ofOne?.parked).toMatchObject({ id: 'first', distance: 0 });

  const { geofence } = await run(calculateNearbyVehiclesDistance({ center: CENTRE }));
  expect(geofence?.nearbyVehicleDistances?.list?.map(({ id }) => id)).toEqual(['parked', 'north', 'unseen']);
});
