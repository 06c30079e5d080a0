import { createHandle, type StandingMap } from './createHandle';
import { between } from './glide';
import { fitInsets } from './guards';

const standing = () =>
  ({
    show: jest.fn(),
    look: jest.fn(),
    fit: jest.fn(),
    getCamera: jest.fn(),
    holdPicture: jest.fn(),
  }) satisfies StandingMap;
const pune = { latitude: 18.5, longitude: 73.8 };

test('a move that comes before the map waits for it, and a region without extent is shown from near', () => {
  const { handle, attach } = createHandle();
  const map = standing();
  handle.fitToCoordinates([pune, pune]);
  attach(map);
  expect(map.show).toHaveBeenCalledWith({ ...pune, latitudeDelta: 0.002, longitudeDelta: 0.002 }, 500);
});

test.each([
  { latitude: 95, longitude: 200 },
  { latitude: Number.NaN, longitude: 73.8 },
])('%j never reaches the map', (center) => {
  const { handle, attach } = createHandle();
  const map = standing();
  attach(map);
  handle.animateToRegion({ ...center, latitudeDelta: 1, longitudeDelta: 1 });
  handle.animateCamera({ center });
  handle.fitToCoordinates([center]);
  expect([map.show, map.look, map.fit].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

test('insets leave a part of a low map free', () => {
  expect(fitInsets(800, 400, { top: 100, left: 10 }, { bottom: 500 })).toEqual({
    top: 50,
    bottom: 250,
    left: 10,
    right: 0,
  });
});

test.each([
  [350, 10, 360],
  [10, 350, 0],
  [720, 90, 765],
])('from %d° to %d° a marker passes %d°', (from, to, halfway) => {
  expect(between({ ...pune, rotation: from }, { ...pune, rotation: to }, 0.5).rotation).toBe(halfway);
});
