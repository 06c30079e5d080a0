import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { getSpecsList } from '@/features/data/specList/state/specs';
import { createSpecsModule } from './module';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
const get: jest.Mock = jest.mocked(httpGet);

test('opening one vehicle does not cost the fleet its specifications', async () => {
  const status = { code: 200 };
  get.mockResolvedValueOnce({ status, specs: [{ id: 'fleet' }] });
  get.mockResolvedValueOnce({ status, result: { id: 'one', model: 'city bus' } });
  const store = createAppStore(jest.fn());
  store.addModules([createSpecsModule()]);
  store.dispatch(getSpecsList({ specId: 'one' }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().specs?.hashedSpecs).toMatchObject({
    fleet: {},
    one: { display_model: 'City Bus' },
  });
});
