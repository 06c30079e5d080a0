/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { executeJobAPI } from '@/core/shared/executeJob';
import { store } from '@/core/store/store';
import {
  accountListQuery,
  getSubscriptionListAPI,
} from '@/features/customers/subscriptions/api/getSubscriptionList';
import { createSubscriptionsModule } from '@/features/customers/subscriptions/module';
import { revertCancelSubscriptions } from '@/features/customers/subscriptions/state/subscriptions';
import {
  calculateNearbyVehiclesDistance,
  getNearestGeofences,
} from '@/features/data/geofenceList/portal/geofenceActions';
import { getNearByGeofenceDistance } from '@/features/data/geofenceList/state/geofence';
import { createUserModule } from '@/features/data/users/module';
import { updateUserInfo } from '@/features/data/users/portal/userActions';
import { getUsersList } from '@/features/data/users/state/user';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { getAllVehicles } from '@/features/data/vehicle/portal/listActions';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { getCountOfVehiclesInsideHub, getVehiclesInsideHub } from '@/features/maps/geofences/portal/hubs';
import { getGeofenceIds } from '@/features/maps/geofences/state/selectors';
import { getRelatedAlertsAPI } from '@/features/monitoring/alerts/portal/alertRequests';
import { getChargingSessionQuery } from '@/features/monitoring/evCharge/chargingSessionQuery';
import { createSocModule } from '@/features/monitoring/evCharge/module';
import { sendSocExport } from '@/features/monitoring/evCharge/portal/export';
import { createFuelModule } from '@/features/monitoring/fuel/module';
import { ignoreAlertAction } from '@/features/monitoring/fuel/state/fuel';
import { createJobExecuterModule } from '@/features/services/jobs/module';
import {
  excuteJobAndDownload,
  excuteJobAndUpload,
  executeJob,
} from '@/features/services/jobs/portal/jobExecuter';
import { jobPolling } from '@/features/services/jobs/portal/jobPolling';
import { createInfraStatusModule } from '@/features/shared/outage/module';
import { getInfraStatus } from '@/features/shared/outage/portal/infraStatusState';
import { identifierUrlMapper } from '@/features/shared/widgets/topoJson/api/fetchTopoJson';
import { createTopoJsonModule } from '@/features/shared/widgets/topoJson/module';
import { getTopoJsonFromS3 } from '@/features/shared/widgets/topoJson/state/topoJson';
import { saveFile } from '@/platform/files';
import { forkSandbox } from './forkSandbox';
import { settle, signIn } from './requestSteps';

// The recorded calls stand for the saved files. The tests below read the file name from the first
// argument.
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), shareFile: jest.fn() }));
// Gives the same id for each call and keeps the rest of the library real.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// Workers of several features that no screen starts.
const sandbox = forkSandbox();

/**
 * The same instant at which sandboxProcess starts its clock, so periods counted back from it fall
 * within the sandbox's time.
 */
const NOW = Date.parse('2026-03-11T10:00:00+05:30');
const DAY = 86_400_000;

const state = () => store.getState();
/**
 * Sorted, so that two groups of records can be compared without regard to their order.
 */
const idsOf = (records: { id: string }[]) => records.map(({ id }) => id).sort();

beforeAll(async () => {
  // Comes before the modules are added, since the geofence module starts a fetch by itself, which
  // needs a signed-in user.
  await signIn(sandbox(), 'meera@sahyadri.example');
  store.addModules([
    createVehicleModule(),
    createGeofenceModule({ getGeofences: true }),
    createJobExecuterModule(),
    createInfraStatusModule(),
    createUserModule(),
    createSocModule(),
    createFuelModule(),
    createSubscriptionsModule(),
    createTopoJsonModule(),
  ]);
});

test("a hub's count is the length of its list", async () => {
  // No action asks for the geofences here: the module fetches them once it is added.
  await waitFor(() => expect(getGeofenceIds(state())).not.toHaveLength(0), { timeout: 10_000 });
  const inside = (hubId: string) => state().hubs?.vehiclesInside[hubId];
  const hubIds = getGeofenceIds(state());
  // The counts run side by side, as each hub has a loading flag of its own.
  await Promise.all(hubIds.map((id) => settle(getCountOfVehiclesInsideHub(id), () => inside(id)?.loading)));
  // Passes over hubs with a count of zero, for which an empty list would prove little.
  const hubId = hubIds.find((id) => inside(id)?.count) ?? '';
  // NaN is not a valid length, so the check below fails if no hub has a vehicle inside, where a
  // zero could have matched an empty list.
  const count = inside(hubId)?.count ?? Number.NaN;

  await settle(getVehiclesInsideHub({ insideGeofenceId: hubId }), () => inside(hubId)?.loadingVehicles);
  expect(inside(hubId)?.list).toHaveLength(count);
});

test('a doubt about a filling is set aside', async () => {
  const period = { startTime: NOW - 30 * DAY, endTime: NOW, types: ['fuel_bhara'] };
  const list = async () => (await getRelatedAlertsAPI({ ...period, vehicleId: 'in0001' })).result ?? [];
  // Takes the first filling that is marked as doubtful. It has to be one that the 30 days of the
  // period take in.
  const id = (await list()).find((filling) => filling.probable_variation)?.id ?? '';
  // Sent with the value false, it comes back from the list as ignore: true.
  store.dispatch(ignoreAlertAction({ action: 'variation', alert: id, value: false }));
  // The list is fetched anew at each attempt until the mark shows up, so the check rests on what
  // the back end keeps and not on the store.
  await waitFor(async () =>
    expect((await list()).find((filling) => filling.id === id)).toMatchObject({
      ignore_prob_variation: { ignore: true },
    }),
  );
});

test('a cancelled subscription is brought back', async () => {
  const query = accountListQuery(getConfig().accountId);
  async function listCancelled() {
    const { result } = await getSubscriptionListAPI({ ...query, status: ['due'] });
    // An item without an id or without actions gives an empty array, which flatMap drops.
    return (result ?? []).flatMap(({ id, actions }) => (id && actions ? id : []));
  }
  const itemIds = await listCancelled();
  // Without this, the empty list at the end could also come from there having been nothing to
  // bring back.
  expect(itemIds).toHaveLength(1);
  await settle(
    revertCancelSubscriptions({ itemIds }),
    () => state().subscriptions?.revertCancelSubscriptions.loading,
  );
  expect(await listCancelled()).toEqual([]);
});

test('distances that the store works out agree with the back end', async () => {
  // A page of 60 holds the whole fleet, as the sandbox is started with 60 vehicles.
  await settle(getAllVehicles({ psize: 60, lastLoc: true }), () => state().vehicle?.vehicleList.loading);
  const fleet = Object.values(state().vehicle?.vehicleList.hashedVehicles ?? {});
  // Relies on the geofences that the first test waited for; run alone, this test might find none
  // yet and stop with the error below.
  const [hub] = Object.values(state().geofence?.hashedGeofence ?? {});
  if (!hub) throw new Error('The fleet has no hub.');

  store.dispatch(calculateNearbyVehiclesDistance(hub));
  const { list = [] } = state().geofence?.nearbyVehicleDistances ?? {};
  // Strictly less than the radius: with a radius of 200, a distance of 150 is inside and 200 is
  // not. A hub without a radius takes in no vehicle.
  const near = list.filter(({ distance }) => distance < (hub.radius ?? 0));
  // The back end's own view, taken from the geofence in the vehicle's record, against which the
  // computed distances are held.
  const inside = fleet.filter(({ geofence }) => geofence?.inhub && geofence.id === hub.id);
  expect(idsOf(near)).toEqual(idsOf(inside));

  store.dispatch(getNearestGeofences());
  const outside = fleet.filter(({ geofence }) => !geofence?.inhub);
  const nearest = () => state().geofence?.hashedNearestGeofences ?? {};
  // The store works out a nearest geofence for just those vehicles that are in no hub.
  expect(Object.keys(nearest()).sort()).toEqual(idsOf(outside));

  // Vehicles inside a hub were left out above, so they are asked for by id. The first of them must
  // then have one entry, this hub, at distance 0.
  store.dispatch(getNearByGeofenceDistance({ vids: idsOf(inside), lastloc: true }));
  const told = { hub_id: hub.id, distance: 0 };
  await waitFor(() => expect(nearest()).toMatchObject({ [idsOf(inside)[0] ?? '']: [told] }));
});

test.each([
  ['geofence_export', true],
  ['unknown', false],
])('the job "%s" is started for an upload and for a mail: %s', async (tag, isStarted) => {
  const jobBody = { tag, input: {} };
  // One after the other, since both starts write to the same part of the store and the second
  // would otherwise overlap the first.
  await settle(excuteJobAndUpload({ jobBody, fileType: 'xlsx' }), () => state().jobExecuter?.uploading);
  await settle(executeJob(jobBody, true), () => state().jobExecuter?.loading);
  const type = isStarted ? 'success' : 'error';
  expect(state().jobExecuter).toMatchObject({ isUploaded: isStarted, type });
});

test('a job is debugged on our own back end, and never sent to another', async () => {
  const { baseUrl } = getConfig();
  const start = (defUrl: string) =>
    executeJobAPI({ body: { tag: 'geofence_export', input: {} }, debug: true, defUrl });
  await expect(start(baseUrl)).resolves.toMatchObject({ result: [{ id: expect.any(String) }] });
  await expect(start(baseUrl.replace('//', '//another.'))).rejects.toThrow('only to our own back end');
});

test("a job's file is saved once the job is done", async () => {
  store.dispatch(excuteJobAndDownload({ jobBody: { tag: 'geofence_export', input: {} }, fileName: 'hubs' }));
  // There is no flag to wait for, so the call itself is awaited. Its 20 seconds stay below the
  // test's own limit of 30.
  await waitFor(() => expect(saveFile).toHaveBeenCalled(), { timeout: 20_000 });
  // A number stands between the name and the ending: "hubs-123.xlsx" fits, "hubs.xlsx" does not.
  expect(jest.mocked(saveFile).mock.calls[0]?.[0]).toMatch(/^hubs-\d+\.xlsx$/);
}, 30_000);

test("a job's workbook is read, sheet by sheet", async () => {
  const jobDefinition = { tag: 'geofence_export', input: {} };
  const aHub = expect.objectContaining({ Name: 'Pune hub', Hub: 'Yes' });
  // The result is keyed by the sheet's name, and its rows by the column headings. The matcher
  // leaves other columns and rows open.
  const sheets = await jobPolling({ jobDefinition, responseKey: 'download_link', responseType: 'xlsx' });
  expect(sheets).toMatchObject({ Geofences: expect.arrayContaining([aHub]) });
}, 30_000);

test("a vehicle's charging sessions are saved as a sheet", async () => {
  const query = getChargingSessionQuery({
    startTime: new Date(NOW - 7 * DAY),
    endTime: new Date(NOW),
    currentAccountId: [getConfig().accountId ?? ''],
    vehicleIds: [],
  });
  await settle(sendSocExport(query, 'MH12'), () => state().soc?.isLoading);
  // The last call, because the mock may still hold the one from the export of the hubs.
  expect(jest.mocked(saveFile).mock.lastCall?.[0]).toMatch(/^charging_sessions-MH12/);
});

test('the status service tells of all its services', async () => {
  // Has to be in place before the request, which takes its address from this setting.
  jest.replaceProperty(buildConfig, 'INFRA_STATUS_URL', sandbox().settings.INFRA_STATUS_URL ?? '');
  await settle(getInfraStatus({}), () => state().infraStatus?.loading);
  expect(Object.values(state().infraStatus?.data ?? {})).toContain('up');
});

test('a user changes their own record, and staff find their colleagues', async () => {
  await settle(updateUserInfo({ notify_phones: ['9822000001'] }), () => state().user?.loading);
  // No id is given with the change; it lands in the configuration's copy of the signed-in user.
  expect(getConfig().user).toMatchObject({ notify_phones: ['9822000001'] });

  // From here on the file runs as this member of staff, the test of the shapes included.
  await signIn(sandbox(), 'asha@marsolv.example');
  await settle(getUsersList(), () => state().user?.usersList.fetching);
  expect(state().user?.usersList.data).toContainEqual(
    expect.objectContaining({ username: 'vikram@marsolv.example' }),
  );
});

test.each(['india-states', 'india-districts'])('the shapes "%s" are unpacked', async (name) => {
  const url = `${sandbox().settings.ASSETS_URL}topo-json/India/${name}.tar.gz`;
  // Whatever identifier is looked up now leads to the sandbox's archive, so the download doesn't
  // leave the machine.
  jest.spyOn(identifierUrlMapper, 'get').mockReturnValue(url);
  await settle(getTopoJsonFromS3(name), () => state().topoJson?.[name]?.fetching);
  // "Topology" is the type at the root of a TopoJSON file, so it shows that the archive was
  // unpacked and its content parsed.
  expect(state().topoJson?.[name]?.data?.type).toBe('Topology');
});
