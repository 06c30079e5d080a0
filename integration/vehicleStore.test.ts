/** @jest-environment node */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID } from '@/core/constants/partners';
import { store } from '@/core/store/store';
import { createGroupModule } from '@/features/data/groups/module';
import { getAllGroupsByAccountId } from '@/features/data/groups/portal/allGroups';
import { getGroupList } from '@/features/data/groups/state/groups';
import { fetchVehicleHistory } from '@/features/data/positionHistory/api/fetchVehicleHistory';
import { createTripSummaryModule } from '@/features/data/tripSummary/module';
import { getTripSummary } from '@/features/data/tripSummary/state/tripSummary';
import { fetchAllVehiclePages } from '@/features/data/vehicle/api/fetchAllVehiclePages';
import { getVehicleStatesCountAPI } from '@/features/data/vehicle/api/getVehicleStatesCount';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { getCameraDevicesStatus } from '@/features/data/vehicle/portal/camerasActions';
import { getTotalFuelConsumed } from '@/features/data/vehicle/portal/emissionsActions';
import { exportVehiclesViaEmail } from '@/features/data/vehicle/portal/exportVehiclesViaEmail';
import { getAllHistory } from '@/features/data/vehicle/portal/historyActions';
import { getAllVehicles, getBufferedVehicleList } from '@/features/data/vehicle/portal/listActions';
import { exportVehicleAction } from '@/features/data/vehicle/portal/reportActions';
import { getAllIncidents } from '@/features/data/vehicle/state/actions/history';
import { getNearbyVehicles } from '@/features/data/vehicle/state/actions/nearby';
import { triggerVehiclesReload } from '@/features/data/vehicle/state/vehicleSlice';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { createModalModule } from '@/features/services/uiState/modal/module';
import { MODAL_CONSTANTS, setModalState } from '@/features/services/uiState/modal/state/modalActions';
import { loginAPI } from '@/features/user/auth/api/login';
import { forkSandbox } from './forkSandbox';

// The store's requests against the sandbox, which refuses every key that it doesn't know.
const sandbox = forkSandbox();

const HOUR = 3_600_000;
/** The sandbox's clock starts here. */
const end = Date.parse('2026-03-11T10:00:00+05:30');

const vehicle = () => store.getState().vehicle;
const fleet = () => Object.values(vehicle()?.vehicleList.hashedVehicles ?? {});
const idsOf = (vehicles: { id: string }[] = []) => vehicles.map(({ id }) => id);
const listed = async (options: VehicleListQuery) => idsOf((await fetchAllVehiclePages(options)).v);

type Progress = { loading?: boolean; isLoading?: boolean; fetching?: boolean } | undefined;

async function settled<Part extends Progress>(action: Action, read: () => Part) {
  store.dispatch(action);
  const isBusy = (part: Progress) => part?.loading || part?.isLoading || part?.fetching;
  await waitFor(() => expect(isBusy(read())).toBeFalsy(), { timeout: 10_000, interval: 10 });
  return read();
}

async function signIn(role: string) {
  const { username = '', password = '' } = sandbox().sampleUsers.find((user) => user.role === role) ?? {};
  await loginAPI({ username, pwd: password });
}

beforeAll(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(end);
  setConfig({ baseUrl: sandbox().settings.BASE_URL });
  await signIn('fleet owner');
  store.addModules([
    createVehicleModule(),
    createGroupModule(),
    createTripSummaryModule(),
    createModalModule(),
  ]);
  await settled(getAllVehicles({ psize: 25, lastLoc: true }), () => vehicle()?.vehicleList);
});

test('the sample fleet has a vehicle for everything that a card can show', async () => {
  const fields = ['deviceId', 'demo_vehicle', 'cargo_temperature', 'active_driver'] as const;
  expect(fields.filter((field) => !fleet().some((record) => record[field]))).toEqual([]);
  expect(new Set(fleet().map(({ subscription }) => subscription?.status)).size).toBeGreaterThanOrEqual(4);

  await signIn('electric buses');
  const { v: buses } = await fetchAllVehiclePages({});
  await signIn('fleet owner');
  expect(buses.some(({ bsa }) => bsa)).toBe(true);
});

test('lists and counts choose the vehicles whose records say so', async () => {
  const parked = idsOf(fleet().filter(({ status }) => status === 'PARKED'));
  const unwell = idsOf(fleet().filter(({ health_info }) => (health_info?.score ?? 0) >= 2));
  const { v: standing } = await fetchAllVehiclePages({ state: ['parked'], status: 'PARKED,MOVING' });
  expect(new Set(standing.map(({ status }) => status))).toEqual(new Set(['PARKED']));
  expect(idsOf(standing)).toEqual(expect.arrayContaining(parked.slice(0, 3)));
  expect(await listed({ healths: '2,3' })).toEqual(unwell);

  const { states = {} } = await getVehicleStatesCountAPI({ healths: '2,3', connectionStates: true });
  expect(Object.values(states).reduce<number>((sum, count = 0) => sum + count, 0)).toBe(unwell.length);
  expect(Math.min(parked.length, unwell.length)).toBeGreaterThan(2);
});

test('a hub holds the same vehicles as a circle and as a polygon', async () => {
  const [one] = fleet().filter(({ geofence, status }) => geofence?.inhub && status === 'PARKED');
  const { lat = 0, lng = 0 } = one?.last_state?.loc ?? {};
  const square = [
    [1, 1],
    [1, -1],
    [-1, -1],
    [-1, 1],
  ].map(([north = 0, east = 0]) => [lat + north / 1000, lng + east / 1000]);
  const inside = await listed({ inside_polygon: square.join('|') });
  expect(inside).toContain(one?.id);
  expect(await listed({ hubs: [one?.geofence?.id ?? ''], inside_hub: true })).toEqual(
    expect.arrayContaining(inside),
  );

  const near = { latitude: lat, longitude: lng };
  const nearby = await settled(
    getNearbyVehicles({ near, maxDist: 0.1, vehicleId: one?.id }),
    () => vehicle()?.nearbyVehicles,
  );
  expect(idsOf(nearby?.list).sort()).toEqual(inside.filter((id) => id !== one?.id));
});

test("an owner's groups share out the fleet", async () => {
  const groups = await settled(getGroupList({ psize: 500, tags_nin: 'otv' }), () => store.getState().group);
  const members = await Promise.all((groups?.list ?? []).map((id) => listed({ groups: id })));
  expect(members.flat().sort()).toEqual(idsOf(fleet()));
});

test('the history is the same road by pages, by chunks and through the demo vehicle, with its incidents on it', async () => {
  const { id = '', location_vehicle_id: vid = '' } = fleet().find(({ demo_vehicle }) => demo_vehicle) ?? {};
  const span = { start: end - 54 * HOUR, end };
  const { hist } = await fetchVehicleHistory({ vid, ...span, chunked: false });
  const history = await settled(getAllHistory({ vid: id, ...span }), () => vehicle()?.history);
  expect(hist.length).toBeGreaterThan(1000);
  expect(history?.list).toEqual(hist);

  const incidents = await settled(getAllIncidents({ vid, ...span }), () => vehicle()?.incidents);
  const idling = incidents?.list?.find(({ type }) => type === 'idling');
  expect(hist.find(({ timestamp }) => timestamp === idling?.timestamp)?.sp).toBe(0);
});

test('a running trip has come part of its way', async () => {
  const tripId =
    fleet().find(({ manual_trip_status }) => manual_trip_status?.status === 'on_going')?.manual_trip_status
      ?.id ?? '';
  const summary = await settled(getTripSummary({ tripId }), () => store.getState().tripSummary);
  const { start_odometer = 0, end_odometer = 0, total_distance } = summary?.hashedTripSummary?.[tripId] ?? {};
  expect(end_odometer - start_odometer).toBeGreaterThan(0);
  expect(end_odometer - start_odometer).toBeLessThan(total_distance ?? 0);
});

test('the fleet comes page by page, and its vehicles are fetched anew in their places', async () => {
  const before = vehicle()?.vehicleList.list;
  store.dispatch(getBufferedVehicleList({ psize: 25, lastLoc: true }));
  await waitFor(() => expect(vehicle()?.vehicles_buffering).toBe(false), { timeout: 10_000 });
  expect(vehicle()?.vehicleList.list).toEqual(before);

  const reload = () => store.getState().vehicleSlice?.reloadVehicles;
  store.dispatch(triggerVehiclesReload());
  await waitFor(() => expect(reload()?.reloading).toBe(false), { timeout: 10_000 });
  expect(reload()?.error).toBeUndefined();
  expect(vehicle()?.vehicleList.list).toEqual(before);
});

test('fuel total, cameras and export are answered', async () => {
  const emission = await settled(
    getTotalFuelConsumed({ pnum: 1, psize: 50, only_owner: true }),
    () => vehicle()?.CO2Emission,
  );
  expect(emission?.totalFuelConsumed).toBeGreaterThan(1000);
  const cameras = await settled(
    getCameraDevicesStatus({ ids: idsOf(fleet()) }),
    () => vehicle()?.cameraDevicesStatus,
  );
  expect(Object.keys(cameras?.data ?? {})).toHaveLength(1);
  const sort = [{ property: 'last_msg', isasc: true }];
  const mail = exportVehiclesViaEmail({
    emails: ['a@b.example'],
    sort,
    msort: sort,
    sendEmail: true,
    drivers: true,
  });
  expect(await mail).toMatchObject({ result: { vehicles: fleet().length } });

  const dialog = () => store.getState().modal?.[MODAL_CONSTANTS.EXPORT_VEHICLE_MODAL];
  store.dispatch(setModalState(MODAL_CONSTANTS.EXPORT_VEHICLE_MODAL, true));
  store.dispatch(exportVehicleAction(['a@b.example']));
  await waitFor(() => expect(dialog()?.state).toEqual({ open: false }), { timeout: 10_000 });
});

test("a dealer's two tabs share no vehicle, and a stranger's account shows none", async () => {
  const owner = fleet()[0]?.account_id;
  await signIn('dealer');
  const sold = await listed({ get_sale_vehicles: true, otv_tab: false });
  const visiting = await listed({ otv: true, otv_tab: true });
  expect(Math.min(sold.length, visiting.length)).toBeGreaterThan(3);
  expect(sold.filter((id) => visiting.includes(id))).toEqual([]);
  expect(await listed({ vids: visiting, noAccount: true })).toEqual(visiting);
  expect(await listed({ accounts_with_access: owner })).toEqual([]);
});

test("a maker's zones change with its tab", async () => {
  await signIn('vehicle maker');
  setConfig({ account: { id: RUDVALEN_ID, accounts_with_access: [RUDVALEN_ID] } });
  const group = await settled(getGroupList({ tags: 'otv' }), () => store.getState().group);
  expect(new Set(Object.values(group?.hashedGroups ?? {}).map(({ tags }) => tags?.includes('otv')))).toEqual(
    new Set([true]),
  );

  const all = await settled(
    getAllGroupsByAccountId(RUDVALEN_ID),
    () => store.getState().group?.allGroupsByAccountId,
  );
  expect(new Set(all?.data.zones.map(({ label }) => label))).toEqual(new Set(['North', 'West']));
});
