/*
 * Runs live positions through the real handler, reducers and workers of a fresh store, and reads
 * the outcome from the state. The handler keeps its waiting positions outside the store, shared by
 * the tests, so each test has to let a frame pass before it ends.
 */
import { createAppStore } from '@/core/store/createAppStore';
import { handleVehicleLiveLocation } from './liveLocationHandler';
import { createVehicleModule } from './module';
import { normalizeVehicleListResponse } from './normalizeVehicleListResponse';
import { getVehicleListSuccess } from './state/actions/list';

jest.useFakeTimers();

/**
 * 100 ms is the handler's own pause between updates; a shorter step would leave the positions
 * waiting.
 */
const passFrame = () => jest.advanceTimersByTime(100);

/**
 * The timestamp is that of the listed position, which the live ones must replace.
 */
function start(timestamp = 0) {
  const onError = jest.fn();
  const store = createAppStore(onError);
  store.addModules([createVehicleModule()]);
  store.dispatch(
    getVehicleListSuccess(normalizeVehicleListResponse({ v: [{ id: '1', last_state: { timestamp } }] })),
  );
  return {
    store,
    onError,
    receive: (message: unknown) => handleVehicleLiveLocation({ message }, store.dispatch),
    readFix: () => store.getState().vehicle?.vehicleList.hashedVehicles['1']?.last_state,
  };
}

const fixAt = (timestamp: unknown, lat: unknown = 18.5) => ({
  vehicle: { id: '1' },
  tracker: { timestamp, geocode: { lat, lng: lat } },
});

test('a hundred positions within a frame draw the screen once', () => {
  const { store, receive, readFix } = start();
  const draw = jest.fn();
  store.subscribe(draw);
  for (let time = 1; time <= 100; time += 1) receive(fixAt(time));
  passFrame();
  expect(readFix()?.timestamp).toBe(100);
  expect(store.getState().vehicle?.vehicleList.hashedVehicles['1']?.polyline).toHaveLength(100);
  expect(draw).toHaveBeenCalledTimes(1);
});

test("positions don't pile up while no frame is drawn", () => {
  const { receive, readFix } = start();
  // The 500th and the 1000th position each empty the queue at once, so 1000 is stored before any
  // timer runs. The other 200 wait for the frame.
  for (let time = 1; time <= 1200; time += 1) receive(fixAt(time));
  expect(readFix()?.timestamp).toBe(1000);
  passFrame();
  expect(readFix()?.timestamp).toBe(1200);
});

test('a listed fix from the far future gives way to the next live one', () => {
  const { receive, readFix } = start(1e18);
  receive(fixAt(5));
  passFrame();
  expect(readFix()?.timestamp).toBe(5);
});

// The handler itself drops the latitude of 95 and the far date. The position in words and the id
// "constructor" pass it, so there the reducers must leave the state alone.
test.each([
  ['no message', undefined],
  ['no tracker', { vehicle: { id: '1' }, tracker: null }],
  ['a position in words', fixAt(5, 'north')],
  ['a position off the globe', fixAt(5, 95)],
  ['a time in the far future', fixAt(1e18)],
  ['an id that every object answers to', { ...fixAt(5), vehicle: { id: 'constructor' } }],
])('%s changes nothing', (_, message) => {
  const { store, onError, receive } = start();
  const before = store.getState();
  receive(message);
  passFrame();
  // The very same object is expected: an equal copy would still make the selectors run again.
  expect(store.getState()).toBe(before);
  expect(onError).not.toHaveBeenCalled();
});
