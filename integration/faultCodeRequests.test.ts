/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { createDtcModule } from '@/features/monitoring/faultCodes/module';
import * as actions from '@/features/monitoring/faultCodes/portal/actions';
import { getAllDtcsAPI } from '@/features/monitoring/faultCodes/portal/catalogueRequests';
import { fetchNoDtcVehiclesData } from '@/features/monitoring/faultCodes/portal/dtcInfoSlice';
import { getDtcInfo } from '@/features/monitoring/faultCodes/state/actions';
import { createHealthAlgosModule } from '@/features/monitoring/health/module';
import { getOBDDataForVehicleOrTrip } from '@/features/monitoring/health/state/healthAlgos';
import { forkSandbox } from './forkSandbox';
import { settle, signIn } from './requestSteps';

// All but `randomUUID` stays real. That one gives a constant, so ids made here do not differ from
// each other.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// Most of these requests have no screen, so no journey would notice that the sandbox refuses them.
const sandbox = forkSandbox();

const NOW = Date.parse('2026-03-11T10:00:00+05:30');
/**
 * A code for which the sandbox has no description at first. The last test gives it one, so tests
 * that need it undescribed must come before that.
 */
const UNDESCRIBED = { code: '520372', fmi: '16', dtc_mid: 0 };

const dtcs = () => store.getState().dtcs;
const undescribed = () => store.getState().dtcSlice?.noInfoDtcVehicles;

beforeAll(async () => {
  await signIn(sandbox(), 'meera@sahyadri.example');
  store.addModules([createDtcModule(), createHealthAlgosModule()]);
});

test('a description is fetched once for each maker, and the history does not cut the tab off', async () => {
  const codes = [{ code: '110-0', mid: 0, status: 1 }];
  store.dispatch(getDtcInfo(codes, 'rudvalen', 'SAE J1939', 'in0001'));
  // Sent before the first request is answered, for the same vehicle but with no codes. It must
  // neither replace the live count of 1 nor stop the description from arriving.
  store.dispatch(getDtcInfo([], 'rudvalen', '', 'in0001', '', { isGettingHistory: true }));
  expect(dtcs()?.codeSummaries.in0001?.liveCount).toBe(1);
  // The key joins the code, its `mid` and the maker: `110-0`, 0 and `rudvalen`. The maker is part
  // of it because one code can be described differently by each.
  await waitFor(() => expect(dtcs()?.dtcInfo['110-0@0+rudvalen']?.severity_level).toBe(3));

  store.dispatch(getDtcInfo(codes, 'rudvalen'));
  // Checked right after the dispatch: the description is held, so no request begins. The other
  // maker below has none yet, and its request does begin.
  expect(dtcs()?.gettingInfo).toBe(false);
  store.dispatch(getDtcInfo(codes, 'voz'));
  expect(dtcs()?.gettingInfo).toBe(true);
});

test('the vehicles that had a code have it in their logs', async () => {
  // Ninety days, the same period for both requests, or the count and the logs could not be
  // compared.
  const period = { start: NOW - 90 * 86_400_000, end: NOW };
  await settle(
    actions.getVehiclesHavingDtc('168-18', period.start, period.end),
    () => dtcs()?.gettingVehicles,
  );
  // `Object` turns a missing vehicle into an empty object, so that the test fails at its check and
  // not while taking the fields out.
  const { vehicle_id, count } = Object(dtcs()?.vehiclesHavingDtc['168-18']?.[0]);
  await settle(
    actions.getDtcLogs('168-18', vehicle_id, 1, period),
    () => dtcs()?.dtcLogs[vehicle_id]?.logsLoading,
  );
  // Only page 1 was read, so this also needs all the occurrences to fit on it.
  expect(dtcs()?.dtcLogs[vehicle_id]?.logs['168-18']?.list).toHaveLength(count);
});

test("a trip's codes and graphs are filed under the trip", async () => {
  const { v = [] } = await getVehicleListAPI({ pnum: 1, psize: 60 });
  // Any vehicle with a trip under way will do, so the first one found is taken.
  const tripId = v.find((vehicle) => vehicle.manual_trip_status)?.manual_trip_status?.id ?? '';
  // A vehicle `x` is named along with the trip. The trip must win: the summary is filed under its
  // id, and nothing under `x`.
  await settle(getDtcInfo(undefined, '', '', 'x', '', { tripId }), () => dtcs()?.gettingInfo);
  expect(Object.keys(dtcs()?.codeSummariesByTrip ?? {})).toEqual([tripId]);
  expect(dtcs()?.codeSummaries.x).toBeUndefined();

  await settle(getOBDDataForVehicleOrTrip({ tripId }), () => store.getState().healthAlgos?.obdData.loader);
  expect(store.getState().healthAlgos?.obdData).toMatchObject({ tripId, error: null });
});

test('only staff can describe a code, after which no vehicle lacks a description', async () => {
  const record = { ...UNDESCRIBED, severity_level: 1, description: 'Cab fan stalls' };
  // Used before and after the code is described, so that the two totals come from the same
  // question. The blank plate does not narrow it, as vehicles are found.
  const listUndescribed = () =>
    settle(
      fetchNoDtcVehiclesData({ noinfodtc: true, filters: { plate: ' ' } }),
      () => undescribed()?.loading,
    );
  // A change may still be reading the catalogue when its own flag is down, so both flags have to
  // be.
  const isSaving = () => dtcs()?.loading || dtcs()?.allDtcs.loading;

  await settle(actions.createDtcs(record), isSaving);
  // The fleet's own user is refused, and the total below shows that the code still lacks its
  // description.
  expect(dtcs()?.error).toMatchObject({ status: { code: 403 } });
  await listUndescribed();
  expect(undescribed()?.total).toBeGreaterThan(0);

  await signIn(sandbox(), 'asha@marsolv.example');
  await settle(actions.createDtcs(record), isSaving);
  expect(dtcs()?.allDtcs.ids).toHaveLength(10);
  // Reads the catalogue from the back end, so it shows what was saved.
  const findCreated = async () => (await getAllDtcsAPI({ filters: { code: record.code } })).dtcs?.[0];
  // Only the severity is sent. The check after it expects 2 in place of 1 and all the other fields
  // as they were created.
  await settle(actions.updateDtcsInfo({ id: (await findCreated())?.id ?? '', severity_level: 2 }), isSaving);
  expect(await findCreated()).toMatchObject({ ...record, severity_level: 2 });

  // Back to the first user, whose vehicles lacked the description before.
  await signIn(sandbox(), 'meera@sahyadri.example');
  await listUndescribed();
  // The null error tells an empty result from a request that failed.
  expect(undescribed()).toMatchObject({ total: 0, data: [], errorMessage: null });
});
