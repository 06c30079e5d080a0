/*
 * Checks the URL that a source requests and the rows it makes of an answer, reaching each source
 * by its key in the registry. Both HTTP functions are mocks, so nothing is sent: rowsFrom sets the
 * answer and calls the source, and the tests look at the recorded call or at the rows.
 */
import { setConfig } from '@/core/config/configStore';
import { downloadFile } from '@/core/http/downloadFile';
import { httpGet } from '@/core/http/httpGet';
import { getDataSource } from './registry';

// Jest lifts these calls above the imports, so the registry already loads the mocks.
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/downloadFile', () => ({ downloadFile: jest.fn() }));
const get = jest.mocked(httpGet);
const download = jest.mocked(downloadFile);

const BASE = 'https://api.example/';
const OK = { status: { code: 200 } };
const PERIOD = { startTime: 1, endTime: 2 };

beforeEach(() => {
  // The URL test reads the first recorded call, so calls of earlier tests have to be gone.
  jest.resetAllMocks();
  setConfig({ baseUrl: BASE, token: 'secret', accountId: 'own' });
});

function rowsFrom(key: string, answer: object | undefined, params = {}) {
  get.mockImplementation(jest.fn().mockResolvedValue(answer));
  // `params` comes last and can replace the period or the widget format. An unknown key gives
  // undefined.
  return getDataSource(key)?.getData({ ...PERIOD, widgetFormatted: true, ...params });
}

// URLs are compared as text, so the order of the parameters counts too. A `limit` of 0 is left out
// and doesn't become the default 5, while `otv_tab` keeps its 0. Empty lists of accounts and hubs
// vanish, and the `baseUrl` among the parameters of an export is ignored.
test.each([
  [
    'Vehicle/getHealthWiseCount',
    { health: 2 },
    'vehicle/health/count?&lastloc=true&obd=true&spec_id=&code_severity=2&health=2',
  ],
  [
    'Dtc/latestActiveDtcLogs',
    {
      specId: 'a',
      specIds: ['b', 'c'],
      limit: 0,
      readFromSecondary: false,
      accountsWithAccess: true,
      accountIds: [],
    },
    'livedtclogs/latest_active?&spec_ids=a&spec_ids=b,c&accounts_with_access=own&in_grace_period=false',
  ],
  [
    'Dtc/exportDtcsWithDtcInfo',
    { baseUrl: 'https://elsewhere.example/', spec_model: 'A&B #1' },
    'aggregation/active_dtcs_by_dtcinfo/1/2/export?__read_from_secondary=true&__read_from_secondary=true&limit=5&group_by=system&spec_model=A%26B%20%231',
  ],
  [
    'ServiceReminders/exportServiceReminders',
    { groupId: 'g' },
    'reminder/listServiceReminder/export?&psize=10&pnum=1&grp=g',
  ],
  [
    'Vehicle/exportVehicleList',
    {
      query: '&acc_id=x',
      otv_tab: 0,
      obd: true,
      hubs: [],
      sorting: [{ property: 'a' }, { property: 'b', isasc: true }],
    },
    'vehicle/list/export?pnum=1&psize=50&query=%26acc_id%3Dx&otv_tab=0&obd=true&sort=health%20desc&sort=a%20descb%20asc',
  ],
])('%s asks in its own words', async (key, params, path) => {
  await rowsFrom(key, OK, params);
  // A list source calls httpGet and an export downloadFile; whichever was used holds the URL.
  expect((get.mock.calls[0] ?? download.mock.calls[0])?.[0]).toBe(BASE + path);
});

test('the health count reads missing severities as 0, but a refusal as a failure', async () => {
  const count = [
    { _id: 0, count: 5 },
    { _id: 3, count: 1 },
  ];
  expect(await rowsFrom('Vehicle/getHealthWiseCount', { count })).toEqual([
    { good: 5, minor: 0, major: 0, critical: 1, total: 6, id: null },
  ]);
  await expect(rowsFrom('Vehicle/getHealthWiseCount', { status: { code: 500 } })).rejects.toBeDefined();
  // Without an answer the source throws that very undefined, so the promise rejects with it.
  await expect(rowsFrom('Vehicle/getHealthWiseCount', undefined)).rejects.toBeUndefined();
});

test('the latest logs name their control unit and come once each', async () => {
  const log = { type: '520', mid: '61', timestamp: '2026-01-01T00:00:00Z', vehicle_id: 'v', account_id: 'a' };
  // The second log repeats the first and is dropped; the third differs by its account and stays.
  // "00" has no description, so it is shown as it is.
  const result = [log, log, { ...log, account_id: 'b', mid: '00' }];
  expect(await rowsFrom('Dtc/latestActiveDtcLogs', { ...OK, result })).toMatchObject([
    { midDescription: 'Exhaust Emission Controller - 61', key: '520_1767225600000_v_a' },
    { midDescription: '00' },
  ]);
});

test('FMI 0 and MID 0 belong to a code string', async () => {
  // A check for truthiness would lose the zeros and fall back to the `mid` 7.
  const result = [{ type: '520', tags: ['sid'], fmi: 0, dtc_mid: 0, mid: 7 }];
  expect(await rowsFrom('Dtc/mostFrequentDtcs', { ...OK, result })).toMatchObject([
    { codeString: '520|1-0@0' },
  ]);
});

test('subsystems come by count, under their system where they have no name', async () => {
  const result = [
    { dtc_count: 3, system: 'Engine', subsystem: '' },
    { dtc_count: 7, system: 'Brakes', subsystem: 'ABS' },
  ];
  // The counts arrive as 3 and 7 and must come back with 7 first.
  const rows = await rowsFrom('Dtc/systemSubsystemWithDtcs', { ...OK, result }, { groupBy: 'subsystem' });
  expect(rows).toMatchObject([{ label: 'ABS' }, { label: 'Engine' }]);
});
