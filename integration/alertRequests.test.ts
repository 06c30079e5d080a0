/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { getConfig } from '@/core/config/configStore';
import { store } from '@/core/store/store';
import {
  alertTypeSelections,
  getSelectionQuery,
} from '@/features/monitoring/alerts/list/alertTypeSelections';
import { logQuery } from '@/features/monitoring/alerts/list/logQuery';
import { createAlertModule } from '@/features/monitoring/alerts/module';
import {
  getAddressForLoc,
  getAlertLogCounts,
  getRelatedAlerts,
  getVehicleForPreviewAlert,
  setAlertAsResolved,
  updateAlertLog,
} from '@/features/monitoring/alerts/portal/actions';
import { getRelatedAlertsAPI } from '@/features/monitoring/alerts/portal/alertRequests';
import { getVehicleAlertLogCountData } from '@/features/monitoring/alerts/portal/vehicleAlertCount';
import { createFuelModule } from '@/features/monitoring/fuel/module';
import { ignoreAlertAction } from '@/features/monitoring/fuel/state/fuel';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { forkSandbox } from './forkSandbox';
import { settle, signIn } from './requestSteps';

// Only `randomUUID` is replaced, and the rest of the library stays real. Each id drawn from it in
// this file is the same string, so no step may depend on two of them differing.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// No screen sends these requests.
const sandbox = forkSandbox();

const end = Date.parse('2026-03-10T00:00:00+05:30');
/**
 * Fourteen days before the end: from 24 February 2026 to 10 March 2026, both at midnight in
 * India's time.
 */
const start = end - 14 * 86_400_000;
const vid = 'in0001';
const types = ['fuel_bhara'];
const fillings = { vehicleId: vid, startTime: start, endTime: end, types };

const alerts = () => store.getState().alert;
/**
 * Goes to the API and not to the store, so it tells what the back end holds now. It gives
 * undefined when the period has no filling.
 */
const readFirstFilling = async () => (await getRelatedAlertsAPI(fillings)).result?.[0];
const soon = (check: () => unknown) => waitFor(check, { timeout: 10_000, interval: 20 });

// Signing in comes before the modules are added. Until they are, their parts of the state may be
// missing, hence the `?.` in the readers.
beforeAll(async () => {
  await signIn(sandbox(), 'meera@sahyadri.example');
  store.addModules([createAlertModule(), createFuelModule()]);
});

test("both counts agree with a vehicle's related alerts", async () => {
  await settle(getRelatedAlerts(fillings), () => alerts()?.relatedAlerts.isLoading);
  const counts = { fuel_bhara: alerts()?.relatedAlerts.logs.length };
  // Without this, two counts of zero would agree and prove nothing.
  expect(counts.fuel_bhara).toBeGreaterThan(0);

  const ofVehicle = () => store.getState().alertSlice?.updateVehicleAlertLogCount;
  await settle(getVehicleAlertLogCountData({ vid, start, end, types }), () => ofVehicle()?.loading);
  expect(ofVehicle()?.data).toEqual(counts);

  const alertFilters = { selectedTimeRange: { start, end }, vehicleFilter: [{ value: vid }] };
  // No loading flag is watched here: the wait ends once any counts are there. That is enough
  // because nothing earlier in this file asks for them; a second request would find the first
  // answer and not wait.
  await settle(getAlertLogCounts({ alertTypes: types, alertFilters }), () => !alerts()?.alertCounts);
  expect(alerts()?.alertCounts).toMatchObject({ result: counts });
});

test('an alert is resolved, updated and ignored, and an unknown one is not', async () => {
  const id = (await readFirstFilling())?.id ?? '';
  const resolve = (alert_id: string) =>
    settle(setAlertAsResolved({ alert_id, status: 'resolved' }), () => alerts()?.settingResolved);

  await resolve(id);
  expect(alerts()).toMatchObject({
    resolvedError: null,
    showDetailsForAlert: { id, issue: { status: 'resolved' } },
  });

  // These two are sent one right after the other, with no wait between them.
  store.dispatch(updateAlertLog(id, { remark: 'Seen' }));
  store.dispatch(ignoreAlertAction({ action: 'alert', alert: id, value: false }));
  // Each try reads the record from the back end again, so it passes only when both changes have
  // been stored there and neither has undone the other.
  await soon(async () => expect(await readFirstFilling()).toMatchObject({ remark: 'Seen', ignore: true }));

  await resolve('unknown');
  // The successful call above left `resolvedError` null, so a string here can only come from this
  // attempt.
  expect(alerts()?.resolvedError).toEqual(expect.any(String));
});

test("an alert's preview gets its address and its vehicle", async () => {
  await settle(getAddressForLoc(18.52, 73.85), () => alerts()?.address?.fetchingAdd);
  // One letter or digit is enough, as the wording of the address is not fixed. A blank one fails.
  expect(alerts()?.address?.endLocAddress).toMatch(/\w/);

  store.dispatch(getVehicleForPreviewAlert({ vids: [vid] }));
  await soon(() => expect(alerts()?.showDetailsForAlert?.vehicleDetails).toMatchObject({ id: vid }));
});

test.each(Object.keys(alertTypeSelections))('the log of "%s" has its columns', async (type) => {
  const selectionQuery = getSelectionQuery([type]);
  const answer = await runDashboardQuery(logQuery, {
    startTime: start,
    endTime: end,
    currentAccountId: getConfig().accountId,
    selected_alert_types: [type],
    selectionQuery,
  });
  // With no rows, `row` becomes an empty object with 0 columns, which fails for a type that
  // selects at least one.
  const [row = {}] = answer?.result?.output ?? [];
  // A row may carry more columns than were selected, so the number is a lower bound.
  expect(Object.keys(row).length).toBeGreaterThanOrEqual(Object.keys(selectionQuery).length);
});
