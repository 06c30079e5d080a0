/*
 * Calls the accessors first on the store as it starts, where they have to give empty answers
 * instead of throwing, and then on states that `load` puts in its place. Since the accessors call
 * `store.getState()` anew each time, replacing that one method is enough to feed them all.
 */
import {
  getCurrentFilterBasedOnWidget,
  getCurrentVehicle,
  getCurrentVehicleId,
  getDemoAwareVehicleId,
  getDriversByIdsFromStore,
  getStoreValue,
  getVehicleByIdFromStore,
} from './accessors';
import { getMapStoreValue } from './portalAccessors';
import { store } from './store';

/** Only what is read needs to be there. */
const load = (state: object) => jest.spyOn(store, 'getState').mockReturnValue(state);
// Puts the real `getState` back, so that no test reads the state of the one before.
afterEach(() => jest.restoreAllMocks());

test('before any feature is loaded there is nothing to read', () => {
  expect(getStoreValue(null, 'vehicle.currentVehicle')).toBeUndefined();
  expect(getCurrentVehicle()).toBeNull();
  expect(getVehicleByIdFromStore('1')).toBeNull();
  expect(getDriversByIdsFromStore(['1'])).toEqual([]);
  expect(getMapStoreValue('main-map-page', 'selectedStateFilter')).toBeUndefined();
  expect(getCurrentFilterBasedOnWidget('w')).toEqual({});
});

test('records are read by id, in the order asked', () => {
  load({
    vehicle: { currentVehicle: '1', vehicleList: { hashedVehicles: { '1': { id: '1' } } } },
    driver: { hashedDrivers: { a: { id: 'a' }, c: { id: 'c' } } },
  });
  expect(getCurrentVehicle()).toEqual({ id: '1' });
  // A state that is passed in wins over the store: the store holds '1', yet the empty object gives
  // nothing.
  expect(getCurrentVehicleId({})).toBeUndefined();
  // The unknown 'b' leaves no gap in the list.
  expect(getDriversByIdsFromStore(['c', 'b', 'a'])).toEqual([{ id: 'c' }, { id: 'a' }]);
});

test('only a demo vehicle borrows its data, and only the kinds that it names', () => {
  const borrowed = { location_vehicle_id: 'source' };
  load({
    vehicle: {
      vehicleList: { hashedVehicles: { demo: { demo_vehicle: true, ...borrowed }, real: borrowed } },
    },
  });
  // 'real' names a source too but lacks the `demo_vehicle` flag, and 'gone' has no record, so both
  // keep their own id.
  expect(['demo', 'real', 'gone'].map((id) => getDemoAwareVehicleId(id, 'location'))).toEqual([
    'source',
    'real',
    'gone',
  ]);
  expect(getDemoAwareVehicleId('demo', 'fuel')).toBe('demo');
});

test('a widget takes its share of the filters, and the period', () => {
  const timeRange = { start: new Date(1000), end: new Date(2000) };
  load({
    filters: { groups: ['g'], tags: ['t'], timeRange },
    widgets: { past: { filters: {}, globalFilters: ['groups', 'models'] } },
  });
  // Strict equality also demands the key `models`, which the widget asks for though no such filter
  // is set; `tags` is set but not asked for.
  expect(getCurrentFilterBasedOnWidget('past')).toStrictEqual({
    groups: ['g'],
    models: undefined,
    startTime: 1000,
    endTime: 2000,
  });
});
