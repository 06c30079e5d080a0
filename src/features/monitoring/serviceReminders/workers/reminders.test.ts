import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { createServiceReminderModule } from '../module';
import { createMaintenanceHistory } from '../state/reminders';
import { createMaintenanceHistorySaga } from './reminders';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));

test.each([
  ['the next service', [{ id: 'next' }]],
  ['no other service', []],
])('a log whose answer is lost is found by %s in the account that it was saved in', async (_, reminders) => {
  const get: jest.Mock = jest.mocked(httpGet);
  get.mockResolvedValue({ status: { code: 200 }, result: { reminders } });
  jest.mocked(httpPost).mockImplementation(async () => {
    // A tapped push leads to another account meanwhile.
    setConfig({ accountId: 'b' });
    throw new NoAnswerError();
  });
  setConfig({ accountId: 'a', token: 't' });
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createServiceReminderModule()]);
  const log = createMaintenanceHistory({
    entity_id: 'v',
    reminders_done: ['done'],
    accounts_with_access: [],
    end_date: 0,
    complete_odo: 0,
    complete_engine_hours: 0,
    service_cost: { value: 1, currency: 'INR' },
    comment: '',
  });
  store.dispatch(log);
  await createMaintenanceHistorySaga.runOf(log);
  expect(get.mock.lastCall).toEqual([
    expect.stringContaining('accounts_with_access=a'),
    expect.objectContaining({ accountId: 'a' }),
  ]);
});
