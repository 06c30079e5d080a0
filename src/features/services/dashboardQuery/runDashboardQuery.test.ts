/*
 * Checks how templates become request bodies and how answers come back, with the HTTP post
 * replaced by a mock. The filter and grouping cases call `buildDashboardQuery` directly; the rest
 * go through `runDashboardQuery` and look at what reached the mock.
 */
import { setConfig } from '@/core/config/configStore';
import { httpPost } from '@/core/http/httpPost';
import { buildDashboardQuery } from './buildDashboardQuery';
import { runDashboardQuery } from './runDashboardQuery';

// Jest hoists this call above the imports, so the modules under test receive the mock as well.
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
const post = jest.mocked(httpPost);

// The reset clears recorded calls and prepared answers, so that no test sees those of an earlier
// one. The config supplies the address and token that the requests are checked for.
beforeEach(() => {
  post.mockReset();
  setConfig({ baseUrl: 'https://api.example/', token: 'secret' });
});

// Each row holds a title, a condition group, the parameters and the group expected from them.
test.each([
  ['a text is a list', { id: '<id>' }, { id: 'a,b' }, { id: ['a', 'b'] }],
  ['a number drops its condition', { id: '<id>', on: 'ON' }, { id: 42 }, { on: 'ON' }],
  ['false and null are values', { a: '<a>', b: '<b>' }, { a: false, b: null }, { a: false, b: null }],
  ['a dotted name is a path', { id: '<car.id>' }, { car: { id: 'a' } }, { id: ['a'] }],
  ['a missing bound is left out', { time: '<timeRange>' }, { startTime: 1 }, { time: { gt: 1 } }],
  [
    'one end of the range',
    { time: '<timeRange>.<endTime>' },
    { startTime: 1, endTime: 2 },
    { time: { lt: 2 } },
  ],
  [
    'nested placeholders stay',
    { time: { gte: '<a>' }, id: ['<a>'] },
    { a: 'x' },
    { time: { gte: '<a>' }, id: ['<a>'] },
  ],
  [
    'like and notIn',
    { a: { like: '<a>' }, b: { notIn: '<b>' } },
    { a: 'x,y', b: '' },
    { a: { like: ['x', 'y'] } },
  ],
  [
    'a key that ends in like',
    { 'vehicle.tag.like': '<a>' },
    { a: 'x,y' },
    { 'vehicle.tag': { like: ['x', 'y'] } },
  ],
])('conditions: %s', (_, group, parameters, resolved) => {
  // The strict comparison also fails on a key that is present but undefined, so a dropped
  // condition must really be gone.
  expect(buildDashboardQuery({ filter: [group] }, parameters).filter).toStrictEqual([resolved]);
});

test('grouping, order and page are laid over a template, which stays as it was', () => {
  const template = {
    filter: [{ 'vehicle.tag': { not_null: true }, 'vehicle.tag.like': '<id>' }],
    select: { day: { per_time: 'day' }, off: false, fuel: { sum: { filter: [{ id: '<id>' }] } } },
    order_by: { day: 1 },
    limit: 10,
  };
  // A text copy taken beforehand reveals any write into the template, even deep inside it.
  const before = JSON.stringify(template);
  // The `psize` of 0 shows that zero replaces the template's limit of 10 and isn't taken for a
  // missing value.
  const body = buildDashboardQuery(template, { id: 'a', orderBy: { fuel: -1 }, pnum: 3, psize: 0 }, [
    'day',
    'id',
  ]);
  expect(body).toStrictEqual({
    filter: [{ 'vehicle.tag': { not_null: true, like: ['a'] } }],
    select: { day: { per_time: 'day' }, fuel: { sum: { filter: [{ id: ['a'] }] } }, id: true },
    options: { day: true, id: true },
    group_by: ['day', 'id'],
    order_by: { fuel: -1 },
    pnum: 3,
    limit: 0,
  });
  expect(JSON.stringify(template)).toBe(before);
  expect(buildDashboardQuery(template, { orderBy: {} }).order_by).toEqual({ day: 1 });
});

test('an empty template is sent with all its parts, and a refusal comes back as it is', async () => {
  post.mockResolvedValue({ status: { code: 500 } });
  expect(await runDashboardQuery({})).toEqual({ status: { code: 500 } });
  // This matcher treats undefined members as absent, so the unset `signal` and
  // `onDownloadProgress` needn't be listed.
  expect(post).toHaveBeenCalledWith('https://api.example/dashboard_apis/fetch?', {
    token: 'secret',
    body: { filter: [], select: {}, options: {}, order_by: {} },
  });
});

test('a row whose record is gone is left out', async () => {
  post.mockResolvedValue({ result: { output: [{ id: 1 }, null, { id: 2 }] } });
  expect(await runDashboardQuery({})).toEqual({ result: { output: [{ id: 1 }, { id: 2 }] } });
});

test('nothing is sent while the select is not known', async () => {
  // The placeholder has no parameter, so the body lacks its select and the run ends before the
  // post.
  expect(await runDashboardQuery({ select: '<selectionQuery>' })).toBeUndefined();
  expect(post).not.toHaveBeenCalled();
});

test('a job gets the body with its own inputs laid over it', async () => {
  post.mockResolvedValue({ status: { code: 200 } });
  await runDashboardQuery({ limit: 5 }, {}, [], {
    isJobExport: true,
    jobParams: { tag: 'report', limit: 9 },
  });
  // Only the listed members are compared. The limit of 9 from the job's inputs must win over the
  // template's 5, while the empty filter from the built body stays.
  expect(post.mock.calls[0]).toMatchObject([
    expect.stringContaining('job/execute'),
    { body: { tag: 'report', input: { limit: 9, filter: [] } } },
  ]);
});
