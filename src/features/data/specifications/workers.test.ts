import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { groupSpecsByModel } from './groupSpecsByModel';
import { createSpecsModule } from './module';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

test('opening one vehicle does not cost the fleet its specifications', async () => {
  const status = { code: 200 };
  get.mockResolvedValueOnce({ status, specs: [{ id: 'fleet' }] });
  get.mockResolvedValueOnce({ status, result: { id: 'one', model: 'city bus' } });
  const store = createAppStore(jest.fn());
  store.addModules([createSpecsModule(false)]);
  store.dispatch(getSpecsList({}));
  store.dispatch(getSpecsList({ specId: 'one' }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().specs?.hashedSpecs).toMatchObject({
    fleet: {},
    one: { display_model: 'City Bus' },
  });
});

test("one vehicle's specification does not hide that the fleet's have failed", async () => {
  get.mockResolvedValueOnce(undefined);
  get.mockResolvedValueOnce({ status: { code: 200 }, result: { id: 'one' } });
  const store = createAppStore(jest.fn());
  store.addModules([createSpecsModule(false)]);
  for (const options of [{}, { specId: 'one' }]) {
    store.dispatch(getSpecsList(options));
    await new Promise((resolve) => setTimeout(resolve));
  }
  expect(store.getState().specs).toMatchObject({ list: ['one'], hasListFailed: true });
});

const LIST = 'specs/GET_SPECS_LIST';
const CATALOGUES = [
  'GET_MANUFACTURERS_LIST',
  'GET_ALL_SPECIFICATIONS',
  'GET_VEHICLE_TYPES',
  'GET_EMISSION_STANDARDS',
  'GET_ALL_CONNECTORS',
];

test.each<[Parameters<typeof createSpecsModule>, string[]]>([
  [[], [LIST, ...CATALOGUES]],
  [[false, false, true], []],
  [[false, true], ['GET_MANUFACTURERS_LIST']],
  [
    [true, false, true, {}, true],
    [...CATALOGUES, 'GET_HW_CONFIG_LIST', 'GET_HW_PART_LIST'],
  ],
])('the module of %j begins with %j', (settings, types) => {
  expect(createSpecsModule(...settings).initialActions?.map(({ type }) => type)).toEqual(types);
});

test('models are grouped in any case, also those that are numbers or missing', () => {
  const specs = [{ id: 'a', model: 'X1' }, { id: 'b', model: 1109 }, { id: 'c', model: 'x1' }, { id: 'd' }];
  expect(groupSpecsByModel({ specs }).specs).toEqual([
    { id: 'a', model: 'X1', f: 'x1', specIds: ['a', 'c'] },
    { id: 'b', model: 1109, f: '1109', specIds: ['b'] },
    { id: 'd', f: '', specIds: ['d'] },
  ]);
});
