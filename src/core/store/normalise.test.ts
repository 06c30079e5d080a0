/*
 * Checks how pages and single vehicles are reshaped on their way into the store. Page tests expect
 * ids in place of the records under `result` and the records themselves under `entities`; most
 * vehicle tests call `reverseVehicleObject` directly, which `normalizeVehicles` applies to each
 * record of its list.
 */
import { normalizeDrivers, normalizeSpecs, normalizeVehicles, reverseVehicleObject } from './normalise';

test('a page keeps its order and its other fields, and its records go by id', () => {
  const { result, entities } = normalizeDrivers({
    drivers: [{ id: '20', name: 'Asha' }, { id: '3' }, { id: '20', ext_driver_id: 'B7' }],
    paging: { total: 9 },
  });
  expect(result).toEqual({ drivers: ['20', '3', '20'], paging: { total: 9 } });
  // The repeated id stays twice in the list, but its two records merge: the later adds its field
  // without losing the name.
  expect(entities.drivers).toEqual({
    '20': { id: '20', name: 'Asha', ext_driver_id: 'B7' },
    '3': { id: '3' },
  });
});

test.each([{ list: [] }, {}])('the page %j has no records', (page) => {
  // `toEqual` ignores properties that are undefined, so `{ vehicles: undefined }` passes as an
  // empty object.
  expect(normalizeVehicles(page)).toEqual({ result: { list: [] }, entities: {} });
});

test('a vehicle arrives complete', () => {
  const status = (health_status: number) => ({ algos: { health_status } });
  // Only dpf and bat count: ect is 0, and "other" isn't among the known algorithms, so its 3 must
  // not become the maximum. The 125 seconds leave 55 to spare before a slow run would reach three
  // minutes.
  const received = {
    id: '1',
    health_algos: { dpf: status(2), bat: status(1), ect: status(0), other: status(3) },
    status_object: { last_update: Date.now() - 125_000 },
    polyline: [{ lat: 1, lng: 2 }],
    drivers: ['7', { id: '8' }],
  };
  expect(reverseVehicleObject(received)).toMatchObject({
    healthSummary: { healthCount: 2, maxHealthStatus: 2 },
    timeSince: [2, 'min'],
    polyline: [],
    drivers: ['7'],
  });
  // Without a last update the elapsed time is zero, yet it is expected to read as one second.
  expect(reverseVehicleObject({ id: '2' })).toEqual({
    id: '2',
    healthSummary: { healthCount: 0, maxHealthStatus: 0 },
    timeSince: [1, 's'],
    polyline: [],
  });
});

test('a null among the fault codes is none of them', () => {
  const code = { code: '100-1', status: 1 };
  expect(reverseVehicleObject({ id: '1', dtcs_new: [null, code, null] }).dtcs_new).toEqual([code]);
  expect(reverseVehicleObject({ id: '1', dtcs_new: null }).dtcs_new).toEqual([]);
});

test('severities that come as texts are numbers, and fault codes that are no list are none', () => {
  const received = JSON.parse(
    '{ "id": "1", "dtcs_new": {}, "health_info": { "score": "2" }, "health_algos": { "bat": { "time": 5, "algos": { "health_status": "3" } } } }',
  );
  expect(reverseVehicleObject(received)).toMatchObject({
    dtcs_new: [],
    health_info: { score: 2 },
    health_algos: { bat: { time: 5, algos: { health_status: 3 } } },
    healthSummary: { healthCount: 1, maxHealthStatus: 3 },
  });
});

test('JSON copies replace their fields, unless they are broken', () => {
  const { entities } = normalizeVehicles({
    list: [
      { id: '1', location: [1, 2], __location: '[3,4]', __drivers: '["7",{"id":"8"}]' },
      { id: '2', location: [1, 2], __location: '[3,' },
    ],
  });
  expect(entities.vehicles?.['1']).toMatchObject({ location: [3, 4], drivers: ['7'] });
  // The cut-off JSON fails to parse, so the received location survives.
  expect(entities.vehicles?.['2']).toMatchObject({ location: [1, 2] });
});

test('a specification gets its labels and its code versions', () => {
  // M66 and m66 share one field, where the later entry wins; X has none and the null is dropped.
  const versions = [{ name: 'M66', v: 1 }, null, { name: 'L1' }, { name: 'm66', v: 2 }, { name: 'X' }];
  const { entities } = normalizeSpecs({
    specs: [{ id: '1', manufacturer: 'bharat_benz', model: 'PRO 3015', code_versions: versions }],
  });
  const spec = entities.specs?.['1'];
  expect(spec).toMatchObject({
    display_manufacturer: 'Bharat Benz',
    display_model: 'Pro 3015',
    L1: { name: 'L1' },
    m66: { v: 2 },
  });
  expect(spec).not.toHaveProperty('L2');
});
