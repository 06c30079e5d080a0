/*
 * Starts one sandbox with a fixed seed and clock and checks over HTTP that summaries, queries,
 * charts, alert lists and exported files agree with each other. Many tests fetch the same quantity
 * in two ways and compare the results, instead of holding literal figures. The region and the
 * token are shared by the tests: signIn sets both, and request reads both. A second world, built
 * here from the same seed, supplies vehicle ids and expected owners.
 */
import { strFromU8, unzipSync } from 'fflate';
import { type Sandbox, startSandbox } from '../startSandbox';
import { accountNamed } from '../world/accounts';
import { DAY, HOUR } from '../world/fleet/calendar';
import { driversOf } from '../world/fleet/drivers';
import { rounded } from '../world/fleet/fixRecord';
import { kmBetween } from '../world/fleet/roads';
import { sumOf } from '../world/fleet/totals';
import { createVehicles } from '../world/fleet/vehicles';
import { SAMPLE_PASSWORD } from '../world/people';

/**
 * The seed and the fleet size go both to the sandbox and to createVehicles below. They have to be
 * the same in both places, or the ids picked here would name other vehicles there.
 */
const SEED = 1;
const FLEET = 60;
const ACCOUNT = accountNamed('sahyadri').id;
// Neither end is a midnight, and both cut into somebody's drive.
const TO = Date.UTC(2025, 2, 20, 7, 13);
/**
 * This is 02:13 UTC on 11 March, which is already the 11th in Kolkata but still the 10th in
 * Chicago.
 */
const FROM = TO - 9 * DAY - 5 * HOUR;

let sandbox: Sandbox;
let token: string;

type Figures = Record<string, number>;

/**
 * Names the setting that holds the base URL for requests.
 */
let region: 'BASE_URL' | 'US_BASE_URL' = 'BASE_URL';

/**
 * A body makes the request a POST, its absence a GET. The token is still unset at the first login,
 * hence the empty text.
 */
const request = (path: string, body?: object, timeZone = 'Asia/Kolkata') =>
  fetch(`${sandbox.settings[region]}${path}`, {
    method: body ? 'POST' : 'GET',
    headers: {
      'content-type': 'application/json',
      'marsolv-user-token': token ?? '',
      'marsolv-user-tz': timeZone,
    },
    body: body && JSON.stringify(body),
  });

const ask = async (...args: Parameters<typeof request>) => (await request(...args)).json();
const query = async (body: object, timeZone?: string) =>
  (await ask('dashboard_apis/fetch?', body, timeZone)).result;

const OWNER = 'meera@sahyadri.example';
const BUS_OPERATOR = 'neha@deccanfreight.example';

/**
 * The region is set first because the login itself already goes to that region's URL. Leaving out
 * the second argument switches back to the default one.
 */
async function signIn(username: string, into: typeof region = 'BASE_URL'): Promise<void> {
  region = into;
  ({ token } = await ask('v2/user/login?', { username, pwd: SAMPLE_PASSWORD }));
}

beforeAll(async () => {
  // The clock starts at the end of the examined period, so the whole period is past for the
  // server.
  sandbox = await startSandbox({ port: 0, seed: SEED, vehicles: FLEET, startsAt: TO });
});
// Also undoes the region and user of the test before. A beforeEach inside a describe runs after
// this one and can sign in somebody else.
beforeEach(() => signIn(OWNER));
afterAll(() => sandbox.stop());

const world = createVehicles(SEED, FLEET);
const vehicles = world.filter(({ owner }) => owner.id === ACCOUNT);
/**
 * Takes the first vehicle whose model contains the text, or an empty id if there is none.
 */
const idOf = (model: string) => world.find(({ spec }) => String(spec.model).includes(model))?.id ?? '';
const LORRY = idOf('haulmark 4228');

/**
 * An xlsx file is a zip archive, and its first sheet is searched as raw XML. If the sheet is not
 * in the archive the text is empty, so the caller's expectation fails.
 */
async function sheetFrom(...args: Parameters<typeof request>): Promise<string> {
  const file = new Uint8Array(await (await request(...args)).arrayBuffer());
  return strFromU8(unzipSync(file)['xl/worksheets/sheet1.xml'] ?? new Uint8Array());
}

/**
 * Groups are added to the period as further conditions, and a vehicle or row has to meet all that
 * apply to it.
 */
const within = (...groups: object[]) => [{ timestamp: { gt: FROM, lt: TO } }, ...groups];
/**
 * Number accepts counts, which come as text, and takes null as 0, so a day without a figure adds
 * nothing.
 */
const total = (rows: Figures[], name: string) => sumOf(rows, (row) => Number(row[name]));

/**
 * The names given here are the keys by which the tests read the rows. The distance is summed first
 * and divided by 1000 afterwards.
 */
const TRIP_SUMS = {
  'trip.distance': { sum: true, div: 1000, as: 'km' },
  'trip.fuel': { sum: true, as: 'fuel' },
  'trip.calibrated_kwh_consumed': { sum: true, as: 'kwh' },
  'trip.engine_hours': { sum: true, as: 'hours' },
  'trip.mileage': { value: true, as: 'mileage' },
};
/**
 * fill_gap adds a blank row at each midnight of the period, so a day without trips still forms a
 * group.
 */
const BY_DAY = { timestamp: { per_time: 'day', fill_gap: true, as: 'day' } };

/** What the utilization report tells of a vehicle. */
async function utilizationOf(
  id: string,
): Promise<Record<'km' | 'fuel' | 'charge' | 'hours' | 'idle' | 'idleFuel', number>> {
  const { output } = await query({
    filter: within({ 'vehicle.id': [id] }),
    select: {
      ...TRIP_SUMS,
      'trip.calibrated_charge_consumed': { sum: true, as: 'charge' },
      'alert_idling.idletime': { sum: true, as: 'idle' },
      'alert_idling.fuel_consumed': { sum: true, as: 'idleFuel' },
    },
    group_by: ['vehicle.id'],
    timeseries: true,
  });
  // Grouping by the single vehicle asked for leaves its totals in the first row.
  return output[0];
}

/**
 * One page of 1000 is taken for the whole list, so a period with more alerts would make the sums
 * fall short. The template joins the types with commas, as in "idling,overspeed".
 */
const alertsOf = async (id: string, types: string[]): Promise<Figures[]> =>
  (
    await ask(
      `alertlog/logsV2/${FROM}/${TO}?pnum=1&psize=1000&sort=timestamp desc&vehicles=${id}&types=${types}`,
    )
  ).logs;

const EXCEPTIONS = ['idling', 'overspeed', 'hard_brake', 'stoppage', 'freerun', 'harsh_acceleration'];
/**
 * The electric vehicle is looked up in the whole world, not just in the owner's account, so its
 * tests sign in as the bus operator.
 */
const [GAS, ELECTRIC] = [idOf('cng'), idOf('ostreva')];

describe.each([
  ['diesel', LORRY, OWNER],
  ['gas', GAS, OWNER],
  ['electric', ELECTRIC, BUS_OPERATOR],
])('%s vehicle: the figures', (_, id, username) => {
  beforeEach(() => signIn(username));

  test('end on the odometer that the vehicle list shows', async () => {
    // A page as large as the fleet is sure to hold the vehicle.
    const { v } = await ask(`vehicle/getlist?pnum=1&psize=${FLEET}`);
    const { odom } = v.find((vehicle: { id: string }) => vehicle.id === id);
    const { result } = await ask(`reports/odometer/${FROM}/${TO}?pnum=1&psize=10&vids=${id}`);
    // The list has the tracker's last report, which may be a minute old.
    expect(Math.abs(result.reports[0].report.end.odo_km - odom.vehicle_odo_km)).toBeLessThan(2);
  });

  test('of idling and the exceptions are those of the alert list', async () => {
    const [{ idle, idleFuel }, idlings] = await Promise.all([utilizationOf(id), alertsOf(id, ['idling'])]);
    // Single alerts of an electric vehicle tell kilowatt-hours, their sum is percent of the battery.
    const { result } = await ask(`vehicle/${id}/summary/${FROM}/${TO}`);
    // Kilowatt-hours for one percent, taken from the summary of the same period. If 60 kWh were 40
    // percent, the unit would be 1.5, and 10 percent spent idling would be compared as 15 kWh.
    const unit = id === ELECTRIC ? result.calibrated_kwh_consumed / result.calibrated_charge_consumed : 1;
    // Without alerts the comparisons below would have nothing to compare.
    expect(idlings.length).toBeGreaterThan(0);
    expect(idle).toBeCloseTo(total(idlings, 'idle_time'));
    expect(idleFuel * unit).toBeCloseTo(total(idlings, 'fuel_consumed'));

    // The limit equals the page size in alertsOf, so both lists are cut at the same length.
    const { output } = await query({
      filter: within({ 'vehicle.id': id }, { 'alert_log.type': EXCEPTIONS }),
      select: { timestamp: { value: true, time_format: 'epoch', as: 'timestamp' } },
      order_by: { timestamp: -1 },
      limit: 1000,
    });
    const timesOf = (rows: Figures[]) => rows.map(({ timestamp }) => Number(timestamp));
    // Compares the order too: both sides ask for the newest first.
    expect(timesOf(output)).toEqual(timesOf(await alertsOf(id, EXCEPTIONS)));
  });

  test('of distance are the length of the replayed track', async () => {
    const { hist } = await ask(`vehicle/${id}/history/${FROM}/${TO}?pnum=1&psize=100000`);
    // Records without a fix are left out, since they have no position to measure from.
    const track: [number, number][] = hist.flatMap(({ fix, loc }: { fix: number; loc: Figures }) =>
      fix ? [[loc.lat, loc.lng]] : [],
    );
    // Each point is measured from the one before it; the first has none and is measured from
    // itself, which adds no distance.
    const km = sumOf([...track.entries()], ([index, point]) => kmBetween(track[index - 1] ?? point, point));
    // A ratio makes the tolerance relative: one decimal allows a difference of less than 0.05,
    // which is about five percent of the distance for short and long tracks alike.
    expect(km / (await utilizationOf(id)).km).toBeCloseTo(1, 1);
  });

  test('are the same in the summary, by day and on the odometer', async () => {
    const { result: summary } = await ask(`vehicle/${id}/summary/${FROM}/${TO}`);
    const filter = within({ 'vehicle.id': [id] });
    // "day" is no column but the name that BY_DAY gives its output, and grouping finds it by that
    // name.
    const { output: days } = await query({ filter, select: { ...TRIP_SUMS, ...BY_DAY }, group_by: ['day'] });
    const {
      output: [whole],
    } = await query({ filter, select: TRIP_SUMS });

    // Makes sure that the vehicle has driven, as equal zeros would prove little.
    expect(summary.distance).toBeGreaterThan(100);
    expect(total(days, 'km')).toBeCloseTo(summary.distance);
    expect(total(days, 'hours')).toBeCloseTo(summary.engine_hours);
    // A figure that the summary leaves out counts as 0, just as total counts the null of a day.
    expect(total(days, 'fuel')).toBeCloseTo(summary.fuel_consumed ?? 0);
    expect(total(days, 'kwh')).toBeCloseTo(summary.calibrated_kwh_consumed ?? 0);
    // Daily mileages cannot be added up, so this one comes from the query over the whole period.
    expect(Number(whole.mileage)).toBeCloseTo(summary.mileage ?? 0);

    const { result } = await ask(`reports/odometer/${FROM}/${TO}?pnum=1&psize=10&vids=${id}`);
    const { start, end } = result.reports[0].report;
    // Zero decimals allow a difference of less than half a kilometre.
    expect(end.odo_km - start.odo_km).toBeCloseTo(summary.distance, 0);
  });

  test('of a trip between hubs are those of its time, exceptions included', async () => {
    const { reports } = await ask(
      `reports/hubV2/?start=${FROM}&end=${TO}&psize=3&pnum=1&no_total=true&driver_info=true&get_route_polyline=true&vehicles=${id}`,
    );
    // The loop below would pass without checking anything if there were no trips, so the full page
    // of three is required.
    expect(reports).toHaveLength(3);
    for (const trip of reports) {
      // The trip's own start and end become the period of the summary and of the query, so all
      // three cover the same time.
      const { result } = await ask(`vehicle/${id}/summary/${trip.start_time}/${trip.end_time}`);
      expect(trip.device_distance / 1000).toBeCloseTo(result.distance);
      const { paging } = await query({
        filter: [
          { timestamp: { gt: trip.start_time, lt: trip.end_time }, 'vehicle.id': id },
          { 'alert_log.type': EXCEPTIONS },
        ],
        select: { timestamp: true },
      });
      // With neither a grouping nor an aggregate each row is a group of its own, so the paging
      // total is the number of alerts.
      expect(trip.exceptions).toBe(paging.total);
    }
  });
});

test.each([
  ['diesel truck', LORRY, OWNER],
  ['gas truck', GAS, OWNER],
  ['electric bus', ELECTRIC, BUS_OPERATOR],
  ['genset', idOf('voltbank'), OWNER],
])(
  "the performance tab, which asks for trips with a duration, tells all of a %s's work",
  async (_, id, username) => {
    await signIn(username);
    // Unlike utilizationOf, this query has a condition on the duration. Equal sums show that the
    // condition drops no trip that has hours or fuel.
    const { output } = await query({
      filter: [{ 'trip.start_time': { gt: FROM, lt: TO }, 'trip.duration': { gt: 0 }, 'vehicle.id': id }],
      select: TRIP_SUMS,
    });
    const { fuel, hours } = await utilizationOf(id);
    expect(output[0].hours).toBeCloseTo(hours);
    // Number turns null into 0 on both sides, for a vehicle that has no fuel figure.
    expect(Number(output[0].fuel)).toBeCloseTo(Number(fuel));
  },
);

test.each([
  ['diesel', LORRY],
  ['gas', GAS],
])('the %s that a report counts is what left the tank in the fuel chart', async (_, id) => {
  const { result: levels, fuel_alerts } = await ask(`fuel/infoV2/${id}/${FROM}/${TO}/?testIndex=true`);
  const { km, fuel, hours } = await utilizationOf(id);
  // Only the ends of the chart matter, as what happened between them is taken from the alerts.
  const [first, last] = [levels[0], levels.at(-1)];
  // Levels are litres; gas is reported by weight.
  const density = fuel_alerts[0].density ?? 1;
  const moved = (type: string) =>
    total(
      fuel_alerts.filter((alert: { type: string }) => alert.type === type),
      'amount',
    );
  // Starting at 200 with 100 of fuel_bhara, 10 of fuel_chori, no venting and 150 at the end, 140
  // were burnt. Leaving out one of the alert types would count its amount as consumption, or hide
  // some.
  const burnt =
    first.fuel_level + moved('fuel_bhara') - moved('fuel_chori') - moved('venting') - last.fuel_level;
  // The tolerance is half a unit, wider than the default, as it is for the distance below.
  expect(burnt * density).toBeCloseTo(fuel, 0);
  expect((last.odo - first.odo) / 1000).toBeCloseTo(km, 0);
  expect(last.engine_hours - first.engine_hours).toBeCloseTo(hours, 1);
});

test('the energy that a report counts is what left the battery in the charge chart', async () => {
  await signIn(BUS_OPERATOR);
  // The levels have to be in order of time, because the sum below compares neighbours. The limit
  // has to exceed the number of readings, or the end of the period would be missing.
  const { output } = await query({
    filter: within({ 'vehicle.id': ELECTRIC }),
    select: { timestamp: true, 'electric_vehicle_processed_data.soc': { value: true, as: 'soc' } },
    order_by: { timestamp: 1 },
    limit: 5000,
  });
  const levels: number[] = output.map(({ soc }: Figures) => soc);
  // Only drops count, and a rise while charging adds 0. Levels of 80, 75, 90 and 85 give 5 + 0 + 5
  // = 10, where the difference of the ends would give -5.
  const used = sumOf([...levels.entries()], ([index, level]) =>
    Math.max(0, (levels[index - 1] ?? level) - level),
  );
  expect(used / (await utilizationOf(ELECTRIC)).charge).toBeCloseTo(1, 1);
});

test.each([
  ['Asia/Kolkata', '2025-03-10T18:30:00.000Z'],
  ['America/Chicago', '2025-03-10T05:00:00.000Z'],
])('days begin at the midnights of %s, and a day of rest has its row', async (timeZone, firstDay) => {
  // Date objects become ISO texts in the JSON body, so this also covers bounds that are not
  // milliseconds. The select repeats "day" in the way that outputsOf has to tolerate.
  const { output } = await query(
    {
      filter: [{ timestamp: { gt: new Date(FROM), lt: new Date(TO) }, 'vehicle.id': idOf('quarrix') }],
      select: { ...TRIP_SUMS, ...BY_DAY, day: true },
      group_by: ['day', 'vehicle.id'],
      order_by: { day: 1 },
    },
    timeZone,
  );
  const starts: number[] = output.map(({ day }: { day: string }) => Date.parse(day));
  // For Kolkata, 5:30 ahead of UTC, the 11th began at 18:30 UTC on the 10th. For Chicago, five
  // hours behind in summer time, the 10th began at 05:00 UTC.
  expect(output[0].day).toBe(firstDay);
  // The slice starts at the second day, so the same index in the full list is the day before.
  // Steps of exactly one DAY hold because neither zone changes its clocks within the period;
  // Chicago did so on 9 March.
  expect(starts.slice(1).map((start, index) => start - (starts[index] ?? 0))).toEqual(
    Array(starts.length - 1).fill(DAY),
  );
  // The last row has to be the day that contains the end of the period.
  expect(starts.at(-1)).toBeGreaterThan(TO - DAY);
});

test('driving modes divide the distance, and each switch names the mode that it leaves', async () => {
  const { result } = await ask(`vehicle/${LORRY}/summary/${FROM}/${TO}`);
  expect(total(result.rdv_multi_mode, 'distance')).toBeCloseTo(result.distance);
  // Instances are listed under their mode, so flattening them loses the order of time, which the
  // sort below restores.
  const switches: { start_time: number; from?: string; to: string }[] = result.rdv_multi_mode.flatMap(
    ({ instances }: { instances: object[] }) => instances,
  );
  switches.sort((one, other) => one.start_time - other.start_time);
  // Shifted by one: the second switch must leave the mode that the first one entered, and so on.
  // The first switch has no predecessor and is not compared.
  expect(switches.slice(1).map(({ from }) => from)).toEqual(switches.slice(0, -1).map(({ to }) => to));
});

describe('alerts', () => {
  // Idle time and speed belong to different kinds of alert, so a row of one kind has null for the
  // other's value.
  const LOG = {
    timestamp: { value: true, time_format: 'epoch', as: 'timestamp' },
    'alert_log.type': { value: true, as: 'type' },
    'alert_idling.idletime': { value: true, as: 'idle' },
    'alert_overspeed.max_speed': { value: true, round: 2, as: 'speed' },
  };

  test('the log pages through exactly what was counted, newest first', async () => {
    // The empty group at the end adds no condition and has to be accepted.
    const filter = within({ 'vehicle.id': LORRY }, { 'alert_log.type': ['idling', 'overspeed'] }, {});
    const {
      output: [counts],
    } = await query({
      filter,
      select: {
        'alert_idling.id': { count: true, as: 'idling' },
        'alert_overspeed.id': { count: true, as: 'overspeed' },
        'alert_overacc.id': { count: true, as: 'overacc' },
      },
    });
    const rows: Figures[] = [];
    // The server's isLastPage ends the loop. The small limit of 7 forces several pages, so a row
    // lost or repeated at a page boundary would change the number of rows.
    for (let pnum = 1, isLastPage = false; !isLastPage; pnum += 1) {
      const { output, paging } = await query({
        filter,
        select: LOG,
        order_by: { timestamp: -1 },
        limit: 7,
        pnum,
      });
      rows.push(...output);
      isLastPage = paging.isLastPage;
    }
    // This kind is not among the types asked for, yet its count is there, as the text "0" and not
    // as null.
    expect(counts.overacc).toBe('0');
    // More than one page has to have been read for the paging to be tested.
    expect(rows.length).toBeGreaterThan(7);
    expect(rows).toHaveLength(Number(counts.idling) + Number(counts.overspeed));
    // Only overspeed alerts have a speed, so this tells the two kinds apart within the mixed log.
    expect(rows.filter(({ speed }) => speed !== null)).toHaveLength(Number(counts.overspeed));
    // toSorted is stable, so alerts of the same moment may come in either order without failing.
    expect(rows).toEqual(rows.toSorted((one, other) => Number(other.timestamp) - Number(one.timestamp)));
  });

  test("a condition on one kind's column leaves the other kinds alone", async () => {
    const { output } = await query({
      filter: within({ 'alert_idling.idletime': { gte: 1800 } }),
      select: LOG,
    });
    // Rows of a kind that lacks the column skip the condition, so overspeed alerts have to remain.
    expect(output.some(({ speed }: Figures) => speed)).toBe(true);
    // flatMap drops the nulls of other kinds, which Math.min would take for 0.
    expect(Math.min(...output.flatMap(({ idle }: Figures) => idle ?? []))).toBeGreaterThanOrEqual(1800);
  });

  test('the export holds the same rows, with times that people can read', async () => {
    const body = { filter: within({ 'vehicle.id': LORRY }), select: LOG };
    const sheet = await sheetFrom('dashboard_apis/export?&is_alert_export=true', body);
    // LOG has one column of times, so the number of matches is the number of rows.
    expect(sheet.match(/2025-03-\d\d \d\d:\d\d:\d\d/g)).toHaveLength((await query(body)).paging.total);
  });
});

test('a file tells its figures in the units of its account', async () => {
  await signIn('grace@prairieline.example', 'US_BASE_URL');
  // A page of one trip makes the first report and the first line of the file the same trip.
  const scope = `pnum=1&psize=1&start=${FROM}&end=${TO}`;
  const { reports } = await ask(
    `reports/hubV2/?${scope}&no_total=true&driver_info=true&get_route_polyline=true`,
  );
  const trips = await sheetFrom(`reports/hub/exportV2?${scope}`);
  expect(trips).toContain('Distance (mi)');
  // A mile has 1609.344 metres. The angle brackets make the number match the whole content of a
  // cell and not a part of a longer number.
  expect(trips).toContain(`>${rounded(reports[0].device_distance / 1609.344)}<`);
});

// A gallon has 3.785411784 litres and a pound 0.45359237 kilograms. The last two cases take the
// same vehicle with different users and factors, so the unit has to follow the account that asks.
test.each([
  ['gallons of diesel', 'grace@prairieline.example', idOf('prairie 680'), 1 / 3.785411784],
  ["a gas fleet's gallons", 'daniel@bluemesa.example', idOf('prairie 680 cng'), 0.35],
  [
    'pounds of gas, which its maker weighs,',
    'helen@corvane.example',
    idOf('prairie 680 cng'),
    1 / 0.45359237,
  ],
])('an American file tells %s as the screens do', async (_, username, id, factor) => {
  await signIn(username, 'US_BASE_URL');
  const idling = { 'alert_idling.fuel_consumed': { value: true, as: 'burnt' } };
  // The same body goes to the screen's query and to the export, so the limit of 1 picks the same
  // alert in both.
  const alerts = {
    filter: within({ 'vehicle.id': id, 'alert_log.type': ['idling'] }),
    select: idling,
    limit: 1,
  };
  const [{ burnt }] = (await query(alerts)).output;
  expect(await sheetFrom('dashboard_apis/export?', alerts)).toContain(`>${rounded(burnt * factor)}<`);
});

test('a backhoe idles for as long in its alerts as in its idle mode, and burns the same', async () => {
  const id = idOf('sillant');
  // Both queries consist of sums without a grouping, so their answer is in a single row.
  const only = async (body: object): Promise<Figures> => (await query(body)).output[0];
  const alerts = await only({
    filter: within({ 'vehicle.id': id }),
    select: {
      'alert_idling.idletime': { sum: true, as: 'hours', div: 3600 },
      'alert_idling.fuel_consumed': { sum: true, as: 'litres' },
    },
  });
  // Idle time is divided by 3600 in the alerts and by HOUR in the modes, which brings both to
  // hours before they are compared.
  const mode = await only({
    filter: [{ 'bhl_fc.time': { gt: FROM, lt: TO }, 'bhl_fc.vehicle_id': [id] }],
    select: {
      'bhl_fc.data': {
        mode_idle_dur: { sum: true, as: 'hours', div: HOUR },
        mode_idle_fc: { sum: true, as: 'litres' },
      },
    },
  });
  expect(Number(mode.hours)).toBeGreaterThan(1);
  expect(Number(alerts.hours)).toBeCloseTo(Number(mode.hours));
  // Each alert has its litres rounded to two decimals.
  expect(Number(alerts.litres)).toBeCloseTo(Number(mode.litres), 1);
});

test("a backhoe's modes add up to its engine hours, and a series divides two outputs", async () => {
  const id = idOf('sillant');
  // Gives column names such as "mode_idle_dur".
  const modes = ['idle', 'loader', 'transit', 'backhoe_eco', 'backhoe_power'].map(
    (mode) => `mode_${mode}_dur`,
  );
  // Each sum keeps its field's name as its alias, because the params of the series look values up
  // under the names in the finished row.
  const {
    output: [row],
  } = await query({
    filter: [{ 'bhl_fc.time': { gt: FROM, lt: TO }, 'bhl_fc.vehicle_id': [id] }],
    select: {
      'bhl_fc.data': Object.fromEntries(
        [...modes, 'total_dur'].map((as) => [as, { sum: true, as, div: HOUR }]),
      ),
    },
    series: {
      series_info: [
        { property: { name: 'idle', compute_type: 'div', round: 2, params: ['mode_idle_dur', 'total_dur'] } },
      ],
    },
  });
  const { result } = await ask(`vehicle/${id}/summary/${FROM}/${TO}`);
  expect(sumOf(modes, (mode) => row[mode])).toBeCloseTo(result.engine_hours);
  // The series is rounded to two decimals, so the check allows a difference of up to 0.05.
  expect(row.idle).toBeCloseTo(row.mode_idle_dur / result.engine_hours, 1);
});

test("a column that names a driver can bring the driver's name along", async () => {
  // The period is 90 days here, not the nine of the other tests, and the second group limits it to
  // vehicles with a dash camera.
  const { output } = await query({
    filter: [
      { timestamp: { gt: TO - 90 * DAY, lt: TO }, 'alert_log_drowsiness.driver': { not_null: true } },
      { 'vehicle.id': vehicles.filter(({ hasDashCamera }) => hasDashCamera).map(({ id }) => id) },
    ],
    select: {
      'alert_log_drowsiness.driver': {
        value: true,
        as: 'id',
        props: { 'driver.name': { value: true, as: 'name' } },
      },
    },
    limit: 1,
  });
  const [{ id, name }] = output;
  // The id and the name have to belong to the same driver, so a right name beside a wrong id would
  // fail.
  expect(vehicles.flatMap(driversOf)).toContainEqual(expect.objectContaining({ id, name }));
});

test("nobody learns of other people's vehicles, whatever account they name", async () => {
  // The alias keeps the count easy to read; it arrives as text, which is why the expectations are
  // strings.
  const count = async (...filter: object[]) =>
    (await query({ filter, select: { 'vehicle.id': { count: true, as: 'c' } } })).output[0].c;
  // Without a condition the count covers the vehicles open to the signed-in owner, not the whole
  // world.
  expect(await count()).toBe(String(vehicles.length));
  // Conditions narrow the asker's own vehicles, so naming a different account leaves none instead
  // of opening that account's.
  expect(await count({ 'vehicle.accounts_with_access': [accountNamed('deccan').id] })).toBe('0');
  // The code is read from the body of the answer, not from the HTTP status.
  expect((await ask(`vehicle/dn0001/summary/${FROM}/${TO}`)).status.code).toBe(404);
});

test.each([
  ['an unknown column', { select: { 'trip.speed': true } }],
  [
    'a placeholder left in a list',
    { filter: [{ 'vehicle.id': ['<vehicleId>'] }], select: { 'vehicle.id': true } },
  ],
  ['a placeholder left in bounds', { filter: [{ timestamp: { gte: '<startTime>' } }], select: TRIP_SUMS }],
])('%s is refused', async (_, body) => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Uses request and not ask, because the HTTP status is lost once the body has been parsed.
  expect((await request('dashboard_apis/fetch?', body)).status).toBe(400);
});
