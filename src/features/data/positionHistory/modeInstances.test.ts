import { type ModeInstance, simplifyInstances } from './modeInstances';
import { processMultiModeData, processPolylinePaths, simplifyPath } from './portal/multiModeData';

const points = [10, 20, 30, 40, 50].map((t) => ({ lat: t, lng: 0, t }));
const light: ModeInstance = { start_time: '10', end_time: '30', to: 'MODE_LIGHT' };
const turbo: ModeInstance = { start_time: 25, end_time: 60, from: 'MODE_LIGHT', to: 'MODE_TURBO' };
const later: ModeInstance = { start_time: 100, end_time: 200, from: 'MODE_TURBO', to: 'MODE_HEAVY' };

function draw(instances: ModeInstance[]) {
  const [lines, colors, markers] = processPolylinePaths(points, instances);
  return {
    lines: lines.map((line, index) => `${line.map(({ lat }) => lat)} ${colors[index]?.stroke}`),
    markers: markers.map(({ text, loc }) => `${loc.lat}:${text}`),
  };
}

test.each([
  ['no span', [], [], []],
  ['one span', [light], ['10,20,30,40,50 #2AC3CB'], ['10: to Light', '50: to Light']],
  [
    'two spans',
    [light, turbo],
    ['10,20,30 #2AC3CB', '30,40,50 #EE502F'],
    ['10: to Light', '30:Light to Turbo', '50:Light to Turbo'],
  ],
  [
    'a span that begins after its end',
    [light, turbo, later],
    ['10,20,30 #2AC3CB', '30,40,50 #EE502F'],
    ['10: to Light', '30:Light to Turbo'],
  ],
])('a track is drawn whole with %s', (_, instances, lines, markers) => {
  expect(draw(instances)).toEqual({ lines, markers });
});

test('a point on the bound of a span counts for no mode', () => {
  expect(processMultiModeData(points, [light, turbo, { ...turbo, to: 'MODE_OTHER' }])).toEqual([1, 0, 3]);
});

test('spans are ordered by their start as a number, past a mode that was never engaged', () => {
  const rdv_multi_mode = [{ instances: [later, light] }, undefined, { instances: [turbo] }];
  expect(simplifyInstances({ rdv_multi_mode })).toEqual([light, turbo, later]);
});

test('a flat path keeps only points with a position', () => {
  const path = [{ lat: 1, lng: 2, timestamp: 1 }, [{ timestamp: 2 }, { lat: 0, lng: 4, timestamp: 3 }]];
  expect(simplifyPath(path, true).map(({ t }) => t)).toEqual([1, 3]);
});
