/** @jest-environment node */
import { type Sandbox, startSandbox } from '../startSandbox';
import { accountNamed } from '../world/accounts';
import { DAY } from '../world/fleet/calendar';
import { SAMPLE_PASSWORD } from '../world/people';

/**
 * A fixed clock keeps the tests independent of the day on which they run.
 */
const NOW = Date.UTC(2026, 2, 11, 4, 30);
const WEEK = `start_time=${NOW - 7 * DAY}&end_time=${NOW - 1}`;

let sandbox: Sandbox;

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the address has to be read from the sandbox's
  // settings. All the tests share this one world, which they can do because they only sign in and
  // read.
  sandbox = await startSandbox({ port: 0, seed: 1, vehicles: 60, startsAt: NOW });
});
afterAll(() => sandbox.stop());

/**
 * Returns a function that asks as this user. It reads the token variable anew at each call, so the
 * sign-in itself goes out before there is a token and later calls carry the one it returned. A
 * body makes the call a POST.
 */
async function signIn(username: string) {
  let token = '';
  const ask = async (path: string, body?: object) => {
    const response = await fetch(sandbox.settings.BASE_URL + path, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json', 'marsolv-user-token': token },
      body: body && JSON.stringify(body),
    });
    return response.json();
  };
  // The parentheses are needed: a statement that starts with a brace would be read as a block, not
  // as an assignment.
  ({ token } = await ask('v2/user/login?', { username, pwd: SAMPLE_PASSWORD }));
  return ask;
}

test('the parts of a week add up to what the vehicle’s summary tells', async () => {
  const ask = await signIn('divya@rudvalen.example');
  const { result: told } = await ask(`vehicle/in0003/summary/${NOW - 7 * DAY}/${NOW - 1}`);
  const { usage } = (await ask(`vehicle/compare/vehicle-performance?${WEEK}&vehicle_ids=in0003`)).result;
  const trip = (await ask(`vehicle/compare/trip-data?${WEEK}&vehicle_ids=in0003`)).result.in0003;

  expect(usage.in0003).toMatchObject({ distance_covered: told.distance, fuel_consumed: told.fuel_consumed });
  expect(trip.uphill).toBeGreaterThan(0);
  // Sums of fractions may differ in the last digits, hence toBeCloseTo; the totals above come out
  // equal and are compared exactly.
  expect(trip.uphill + trip.downhill + trip.flat).toBeCloseTo(told.distance);
  // This vehicle ails.
  expect(trip.major_critical_health_condition).toBeGreaterThan(0);
  // Each engine hour is either major or minor, so the two must make up the whole.
  expect(trip.major_critical_health_condition + trip.minor_good_health_condition).toBeCloseTo(
    told.engine_hours,
  );
});

test('what a gas truck lost is weighed, as what it burnt is', async () => {
  const ask = await signIn('divya@rudvalen.example');
  const { fuel_alerts } = await ask(`fuel/infoV2/in0002/${NOW - 7 * DAY}/${NOW - 1}/?testIndex=true`);
  // Only the first theft is read, while the comparison sums all of them, so the equality below
  // needs the seeded week to hold just one.
  const [lost] = fuel_alerts.filter(({ type }: { type: string }) => type === 'fuel_chori');
  const { summary } = (await ask(`vehicle/compare/vehicle-performance?${WEEK}&vehicle_ids=in0002`)).result;
  expect(lost.amount_in_kgs).toBeGreaterThan(0);
  expect(summary.in0002.fuel_wastage.theft_fuel_consumed).toBe(lost.amount_in_kgs);
});

test('naming its maker opens nobody else’s vehicles to a customer', async () => {
  const ask = await signIn('sunita@krishnavalley.example');
  const { v } = await ask(
    `vehicle/getlist?pnum=1&psize=20&accounts_with_access=${accountNamed('rudvalen').id}`,
  );
  expect(v.map(({ id }: { id: string }) => id.slice(0, 2))).toEqual(Array(5).fill('kr'));

  const compared = async (keys: string) =>
    Object.keys((await ask(`vehicle/compare/trip-data?${WEEK}${keys}`)).result);
  // %2C is an encoded comma. The vehicle that isn't open to her is left out silently, without
  // failing the request.
  expect(await compared('&vehicle_ids=kr0001%2Cin0001')).toEqual(['kr0001']);
  expect(await compared('')).toEqual([]);
});
