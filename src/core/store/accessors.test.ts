import {
  getCurrentFilterBasedOnWidget,
  getCurrentVehicle,
  getCurrentVehicleId,
  getDriversByIdsFromStore,
  getMapStoreValue,
  getStoreValue,
  getVehicleByIdFromStore,
} from './accessors';
import type { AppState } from './appState';
import { store } from './store';

const load = (state: AppState) => jest.spyOn(store, 'getState').mockReturnValue(state);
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
  expect(getCurrentVehicleId({ vehicle: { currentVehicle: '2' } })).toBe('2');
  expect(getDriversByIdsFromStore(['c', 'b', 'a'])).toEqual([{ id: 'c' }, { id: 'a' }]);
});

test('a widget takes its share of the filters, and the period', () => {
  const timeRange = { start: new Date(1000), end: new Date(2000) };
  load({
    filters: { groups: ['g'], tags: ['t'], timeRange },
    widgets: { past: { filters: {}, globalFilters: ['groups', 'models'] } },
  });
  expect(getCurrentFilterBasedOnWidget('past')).toStrictEqual({
    groups: ['g'],
    models: undefined,
    startTime: 1000,
    endTime: 2000,
  });
});
