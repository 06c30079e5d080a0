import { act, renderHook } from '@testing-library/react-native';
import axios, { AxiosError } from 'axios';
import { startOfDay } from 'date-fns';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { STORED_IN_MONGO_FOR_LAST } from '@/core/env/constants';
import { httpGet } from '@/core/http/httpGet';
import { store } from '@/core/store/store';
import { useHistoryInterval } from './hooks/useHistoryInterval';
import { createLocationHistoryModule } from './module';
import * as actions from './state/locationHistory';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get = jest.mocked<(url: string) => Promise<unknown>>(httpGet);

const HOUR = 3_600_000;
const NOW = new Date(2026, 2, 11, 10).getTime();
const SEAM = startOfDay(NOW).getTime() - STORED_IN_MONGO_FOR_LAST;

const read = () => store.getState().locationHistory;
const times = () => read()?.path.map(({ timestamp }) => timestamp);
const rangeOf = (url: string) => (/history\/(\d+)\/(\d+)/.exec(url) ?? []).slice(1).map(Number);
/** In a zigzag, so that simplification keeps them all. */
const fixes = (...moments: number[]) =>
  moments.map((timestamp, index) => ({ timestamp, loc: { lat: 10 + 5 * (index % 2), lng: 70 + index } }));
const pageOf = (...moments: number[]) => ({ hist: fixes(...moments), paging: { isLastPage: true } });

function fetchHours(startTime: number, hours: number) {
  const period = { startTime, endTime: startTime + hours * HOUR };
  store.dispatch(actions.setLocationHistoryTime(period));
  store.dispatch(actions.getVehicleLocationHistory({ ...period, vehicleId: 'a/b' }));
}

beforeAll(() => store.addModules([createLocationHistoryModule()]));
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  get.mockReset();
});

test('windows follow each other a millisecond apart, and an empty one leaves no chunk', async () => {
  const start = NOW - 20 * HOUR;
  get.mockResolvedValueOnce(pageOf(start, start + 1)).mockResolvedValueOnce(pageOf());
  get.mockResolvedValueOnce(pageOf(start + 11 * HOUR));
  fetchHours(start, 12);
  await jest.runAllTimersAsync();

  expect(get.mock.calls.map(([url]) => rangeOf(url).map((time) => time - start))).toEqual([
    [0, 5 * HOUR],
    [5 * HOUR + 1, 10 * HOUR + 1],
    [10 * HOUR + 2, 12 * HOUR],
  ]);
  expect(get.mock.lastCall?.[0]).toMatch(
    /vehicle\/a%2Fb\/history\/\d+\/\d+\/\?pnum=1&psize=500&no_total=true$/,
  );
  expect(read()).toMatchObject({
    pathChunks: [
      [0, 1],
      [2, 2],
    ],
    currentPosition: { timestamp: start },
    buffering: false,
  });
});

test('a window that keeps failing ends the fetch and keeps what came before; the next fetch forgets the error', async () => {
  get.mockResolvedValueOnce(pageOf(NOW - 20 * HOUR));
  fetchHours(NOW - 20 * HOUR, 20);
  await jest.runAllTimersAsync();
  expect(get).toHaveBeenCalledTimes(1 + 5);
  expect(read()).toMatchObject({ path: [{}], buffering: true, error: new Error('API request failed') });

  fetchHours(NOW, -1);
  await jest.runAllTimersAsync();
  expect(read()).toMatchObject({ path: [], buffering: false, error: undefined });
});

test('only what a failed fetch still owes is asked for again, and what had come stays meanwhile', async () => {
  const start = NOW - 20 * HOUR;
  // Archives overshoot a window.
  const [overshot, later] = [start + 5 * HOUR + 2, start + 6 * HOUR];
  const askForRest = async () => {
    get.mockClear();
    const period = { startTime: start, endTime: start + 12 * HOUR };
    store.dispatch(actions.getVehicleLocationHistory({ ...period, vehicleId: 'a', rest: read()?.rest }));
    expect(times()).toEqual([start, overshot]);
    await jest.runAllTimersAsync();
  };
  get.mockResolvedValueOnce(pageOf(start, overshot));
  fetchHours(start, 12);
  await jest.runAllTimersAsync();

  await askForRest();
  expect(read()).toMatchObject({ buffering: true, error: new Error('API request failed') });
  get.mockResolvedValueOnce(pageOf(overshot, later)).mockResolvedValueOnce(pageOf());
  await askForRest();
  expect(get.mock.calls.map(([url]) => (rangeOf(url)[0] ?? 0) - start)).toEqual([
    5 * HOUR + 1,
    10 * HOUR + 2,
  ]);
  expect(times()).toEqual([start, overshot, later]);
  expect(read()).toMatchObject({ buffering: false, error: undefined });
});

test.each([
  ['refused', { status: { code: 500 } }],
  ['without an answer for its file', { s3_location_results: ['file.json'] }],
])('an archive that is %s fails, and is no period without history', async (_, listing) => {
  const download = jest.spyOn(axios, 'get').mockRejectedValue(new AxiosError('Network Error'));
  get.mockResolvedValue(listing);
  fetchHours(SEAM - 20 * HOUR, 1);
  await jest.runAllTimersAsync();
  expect(read()).toMatchObject({ path: [], error: new Error('API request failed') });
  download.mockRestore();
});

test('an abandoned month asks for no further window, and nothing of it reaches the track', async () => {
  get.mockImplementation(
    (url) => new Promise((resolve) => setTimeout(resolve, 100, pageOf(...rangeOf(url)))),
  );
  fetchHours(NOW - 720 * HOUR, 720);
  await jest.advanceTimersByTimeAsync(150);
  fetchHours(NOW - HOUR, 1);
  await jest.runAllTimersAsync();
  expect(get).toHaveBeenCalledTimes(2 + 1);
  expect(times()).toEqual([NOW - HOUR, NOW]);
});

test('times never fall, where archives overshoot a window or reach into the recent history', async () => {
  const hours = (...counts: number[]) => counts.map((count) => SEAM + count * HOUR);
  const files = [fixes(...hours(-8, -7, -2.5, -2)), fixes(...hours(-2.5, -2, -1, 0, 1))];
  jest.spyOn(axios, 'get').mockImplementation(async () => ({ data: files.shift() }));
  get.mockImplementation(async (url) =>
    url.includes('multiple_sources') ? { s3_location_results: ['file.json'] } : pageOf(...hours(0, 1)),
  );
  // A listing that fails must not read as five hours without history.
  get.mockResolvedValueOnce(undefined);
  fetchHours(SEAM - 8 * HOUR, 10);
  await jest.runAllTimersAsync();

  const moments = times() ?? [];
  expect(moments).toEqual([...new Set(moments)].sort());
  expect(moments).toEqual(expect.arrayContaining(hours(-8, -2.5, -1, 0, 1)));
});

test('a null among the records, or among the positions of one, leaves no gap in the track', async () => {
  const [first, second, last] = fixes(SEAM - 3, SEAM - 2, SEAM - 1);
  const several = { ...second, multi_geo: [null, { geocode: second?.loc }, { geocode: null }] };
  jest.spyOn(axios, 'get').mockResolvedValue({ data: [null, first, several, null, last] });
  get.mockImplementation(async (url) =>
    url.includes('multiple_sources')
      ? { s3_location_results: [null, 'file.json'] }
      : { hist: [null, ...fixes(SEAM + 1), null], paging: { isLastPage: true } },
  );
  fetchHours(SEAM - HOUR, 2);
  await jest.runAllTimersAsync();
  expect(times()).toEqual([SEAM - 3, SEAM - 2, SEAM - 1, SEAM + 1]);
});

test('the clock goes on from wherever the time was put, at the latest speed, and stops exactly at the end', () => {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { unmount } = renderHook(useHistoryInterval, { wrapper });
  const after = (action: Parameters<typeof store.dispatch>[0], milliseconds: number) => {
    act(() => void store.dispatch(action));
    act(() => jest.advanceTimersByTime(milliseconds));
    return read()?.currentValue;
  };

  expect(after(actions.setLocationHistoryTime({ startTime: 1000, endTime: 555_000 }), 1000)).toBe(1000);
  expect(after(actions.toggleAnimation(), 700)).toBe(201_000);
  expect(after(actions.setCurrentSpeed(1), 350)).toBe(211_000);
  expect(after(actions.setCurrentTimeValue(540_000), 300)).toBe(550_000);
  act(() => jest.advanceTimersByTime(2000));
  expect(read()).toMatchObject({ currentValue: 555_000, animationEnabled: false });

  after(actions.resetCurrentTimeValue(), 0);
  after(actions.toggleAnimation(true), 0);
  unmount();
  jest.advanceTimersByTime(1000);
  expect(read()?.currentValue).toBe(1000);
});
