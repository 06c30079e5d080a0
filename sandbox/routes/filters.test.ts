/** @jest-environment node */
import { SandboxControl } from '../SandboxControl';
import { type Sandbox, startSandbox } from '../startSandbox';
import { DAY } from '../world/fleet/calendar';
import { sumOf } from '../world/fleet/totals';
import { SAMPLE_PASSWORD } from '../world/people';

// A key that is accepted and then forgotten would let a screen's filter seem to work.

const NOW = Date.UTC(2025, 2, 20, 7, 13);
const PERIOD = `${NOW - 3 * DAY}/${NOW}`;
/**
 * One row per page is enough, as the counts come from paging.total. Sorting by time, latest first,
 * makes that single row the most recent match.
 */
const LOGS = `alertlog/logsV2/${PERIOD}?pnum=1&psize=1&sort=timestamp desc`;

let sandbox: Sandbox;
let token = '';

/**
 * Sends a POST when there is a body and a GET otherwise. The HTTP status is not looked at, so a
 * refusal shows only in the JSON that comes back.
 */
async function ask(path: string, body?: object) {
  const response = await fetch(sandbox.settings.BASE_URL + path, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', 'marsolv-user-token': token },
    body: body && JSON.stringify(body),
  });
  return response.json();
}

const setClock = (time: number) => new SandboxControl(sandbox).setClock(time);

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, seed: 1, vehicles: 60 });
  await setClock(NOW);
  // The login itself goes out with the empty token; later calls to ask send the one stored here.
  ({ token } = await ask('v2/user/login?', { username: 'meera@sahyadri.example', pwd: SAMPLE_PASSWORD }));
});
// Tests below move the clock of the shared sandbox, so each one starts by setting it back.
beforeEach(() => setClock(NOW));
afterAll(() => sandbox.stop());

/** How many rows an endpoint finds with these keys. */
const COUNTS = {
  alerts: async (keys: string) => (await ask(`${LOGS}&${keys}`)).paging.total,
  vehicles: async (keys: string) => (await ask(`vehicle/getlist?pnum=1&psize=1&${keys}`)).paging.total,
  reminders: async (keys: string) =>
    (await ask(`reminder/listServiceReminder?pnum=1&psize=1&${keys}`)).result.paging.total,
  // This endpoint has no paging total. It counts vehicles per score, and the sum of those counts
  // is the number found.
  health: async (keys: string) =>
    sumOf<{ count: number }>((await ask(`vehicle/health/count?${keys}`)).count, ({ count }) => count),
};

test.each([
  ['alerts', 'inside_hub=true', ''],
  ['alerts', 'types=overspeed', ''],
  ['vehicles', 'inside_hub=false', ''],
  ['vehicles', 'healths=1,2&moving=true', 'healths=1,2'],
  ['reminders', 'health=2', ''],
  ['reminders', 'code_severity=2', ''],
  ['health', 'code_severity=2', ''],
  ['health', 'algo_issues=true', ''],
  ['health', 'algo_issues=true&health=2', 'algo_issues=true&health=2&or_filter=true'],
] as const)('%s: "%s" finds some, and fewer than "%s"', async (rows, narrow, wide) => {
  // Without this first check, a filter that dropped everything would pass as well, since 0 is
  // fewer than any other count.
  const found = await COUNTS[rows](narrow);
  expect(found).toBeGreaterThan(0);
  expect(found).toBeLessThan(await COUNTS[rows](wide));
});

test('a filling is left out while it is unverified or ignored, of the log and of its tank alike', async () => {
  const [{ id, vehicle_id, end_time }] = (await ask(`${LOGS}&types=fuel_bhara`)).logs;
  // Gives a pair: whether the filling is in the alert log, and whether it is among the fuel alerts
  // of its vehicle.
  const isTold = async (keys: string) => {
    const { logs } = await ask(`${LOGS}&types=fuel_bhara&vehicles=${vehicle_id}&${keys}`);
    const { fuel_alerts } = await ask(`fuel/infoV2/${vehicle_id}/${PERIOD}/?testIndex=true&${keys}`);
    return [logs, fuel_alerts].map((events: { id: string }[]) => events.some((event) => event.id === id));
  };

  // One minute after its end the filling is still unverified, so only verified=false finds it.
  await setClock(end_time + 60_000);
  expect(await isTold('verified=false&ignore=false')).toEqual([true, true]);
  expect(await isTold('verified=true')).toEqual([false, false]);

  // An hour past NOW the same filling counts as verified. The period in the paths stays fixed, so
  // only the clock has changed.
  await setClock(NOW + DAY / 24);
  await ask(`v2/alertlog/${id}/ignore`, { is_ignored: true, reason: 'Counted twice' });
  // Being ignored hides the filling only from requests that ask for ignore=false.
  expect(await isTold('verified=true')).toEqual([true, true]);
  expect(await isTold('ignore=false')).toEqual([false, false]);
});

test('a fault code is in its grace period only when it is new', async () => {
  const latest = async (isInGrace: boolean) =>
    (await ask(`livedtclogs/latest_active?limit=1&in_grace_period=${isInGrace}`)).result;
  const [log] = await latest(false);
  // Five minutes after the code was raised lies within the ten minutes of grace, so the same log
  // has to move from the "false" list to the "true" list.
  await setClock(Date.parse(log.timestamp) + 5 * 60_000);
  expect(await latest(true)).toEqual([log]);
  expect(await latest(false)).not.toEqual([log]);
});
