/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { store } from '@/core/store/store';
import { createUserModule } from '@/features/data/users/module';
import { getUsersList, updateUserInfo } from '@/features/data/users/state/user';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { getCountOfVehiclesInsideHub, getVehiclesInsideHub } from '@/features/maps/geofences/state/hubs';
import { getGeofenceIds } from '@/features/maps/geofences/state/selectors';
import { createJobExecuterModule } from '@/features/services/jobs/module';
import { excuteJobAndDownload, excuteJobAndUpload } from '@/features/services/jobs/state/jobExecuter';
import { createInfraStatusModule } from '@/features/shared/outage/module';
import { getInfraStatus } from '@/features/shared/outage/state/infraStatus';
import { fetchTopoJson } from '@/features/shared/widgets/topoJson/api/fetchTopoJson';
import { saveFile } from '@/platform/files';
import { forkSandbox } from './forkSandbox';
import { settle, signIn } from './requestSteps';

jest.mock('@/platform/files', () => ({ saveFile: jest.fn() }));
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// Workers of several features that no screen starts.
const sandbox = forkSandbox();

const state = () => store.getState();

beforeAll(async () => {
  await signIn(sandbox(), 'meera@sahyadri.example');
  store.addModules([
    createVehicleModule(),
    createGeofenceModule({ getGeofences: true }),
    createJobExecuterModule(),
    createInfraStatusModule(),
    createUserModule(),
  ]);
});

test("a hub's count is the length of its list", async () => {
  await waitFor(() => expect(getGeofenceIds(state())).not.toHaveLength(0), { timeout: 10_000 });
  const inside = (hubId: string) => state().hubs?.vehiclesInside[hubId];
  const hubIds = getGeofenceIds(state());
  await Promise.all(hubIds.map((id) => settle(getCountOfVehiclesInsideHub(id), () => inside(id)?.loading)));
  const hubId = hubIds.find((id) => inside(id)?.count) ?? '';
  const count = inside(hubId)?.count ?? Number.NaN;

  await settle(getVehiclesInsideHub({ insideGeofenceId: hubId }), () => inside(hubId)?.loadingVehicles);
  expect(inside(hubId)?.list).toHaveLength(count);
});

test.each([
  ['geofence_export', true],
  ['unknown', false],
])('the job "%s" is started for an upload: %s', async (tag, isUploaded) => {
  const job = excuteJobAndUpload({ jobBody: { tag, input: {} }, fileType: 'xlsx' });
  await settle(job, () => state().jobExecuter?.uploading);
  expect(state().jobExecuter?.isUploaded).toBe(isUploaded);
});

test("a job's file is saved once the job is done", async () => {
  store.dispatch(excuteJobAndDownload({ jobBody: { tag: 'geofence_export', input: {} }, fileName: 'hubs' }));
  await waitFor(() => expect(saveFile).toHaveBeenCalled(), { timeout: 20_000 });
  expect(jest.mocked(saveFile).mock.calls[0]?.[0]).toMatch(/^hubs-\d+\.xlsx$/);
}, 30_000);

test('the status service tells of all its services', async () => {
  jest.replaceProperty(buildConfig, 'INFRA_STATUS_URL', sandbox().settings.INFRA_STATUS_URL ?? '');
  await settle(getInfraStatus({}), () => state().infraStatus?.loading);
  expect(Object.values(state().infraStatus?.data ?? {})).toContain('up');
});

test('a user changes their own record, and staff find their colleagues', async () => {
  await settle(updateUserInfo({ notify_phones: ['9822000001'] }), () => state().user?.loading);
  expect(getConfig().user).toMatchObject({ notify_phones: ['9822000001'] });

  await signIn(sandbox(), 'asha@marsolv.example');
  await settle(getUsersList(), () => state().user?.usersList.fetching);
  expect(state().user?.usersList.data).toContainEqual(
    expect.objectContaining({ username: 'vikram@marsolv.example' }),
  );
});

test.each(['india-states', 'india-districts'])('the shapes "%s" are unpacked', async (name) => {
  const [shapes] = await fetchTopoJson({
    url: `${sandbox().settings.ASSETS_URL}topo-json/India/${name}.tar.gz`,
  });
  expect(shapes?.type).toBe('Topology');
});
