import { getSocConfig } from './socConfig';

const session = (ct: string, x: number | null) => ({ ct, x, y: 90, fullData: { end_time: '7000' } });
const SESSIONS = [session('fast', 100.6), session('slow', null), session('wireless', 300)];

test.each([
  ['odometer', false, [[101], []]],
  ['time', true, [[7000], [7000]]],
])('fast and slow sessions that have a place on the %s axis are its dots', (_, isTimeAxis, places) => {
  const dots = getSocConfig(isTimeAxis, String).reduxConfig?.getScatterConfig?.(SESSIONS);
  expect(dots?.dataSets.map(({ values }) => values.map(({ x }) => x))).toEqual(places);
});
