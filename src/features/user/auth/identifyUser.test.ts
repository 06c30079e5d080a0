import { describePhone, UNKNOWN_DEVICE } from './deviceFacts';
import { identifyUser } from './identifyUser';

const phone = { totalMemory: 0, totalStorage: 0, freeStorage: 0, model: '', deviceName: '', hardware: '' };

test.each([
  [{ width: 400, height: 900, scale: 2.625 }, 2.625, '6 inch'],
  [{ width: 600, height: 800, scale: 1 }, 1, '6.5 inch'],
])('the diagonal of %j is told to the nearest half inch', (screen, ratio, diagonal) => {
  expect(describePhone(phone, screen, ratio).displaySize.physicalSize).toBe(diagonal);
});

test('a login tells analytics of the person and the phone, in this order', () => {
  const calls: unknown[][] = [];
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  const analytics = {
    identify: record('identify'),
    track: record('track'),
    reset: record('reset'),
    getPeople: () => ({ set: record('set') }),
  };
  identifyUser({ id: '7', firstName: 'Meera', type: 'customer' }, analytics, UNKNOWN_DEVICE);
  expect(calls).toEqual([
    ['identify', '7'],
    ['track', 'AppV2: Login'],
    ['set', '$first_name', 'Meera'],
    ['set', '$last_name', undefined],
    ['set', '$email', undefined],
    ['set', 'account_id', ''],
    ['set', 'user_type', 'customer'],
    ['set', 'marsolv-client', 'marsolv_app'],
    ['set', 'device_name', ''],
    ['set', 'device_model', ''],
    ['set', 'cpu', ''],
    ['set', 'Ram', '0 GB'],
    ['set', 'free_storage', '0 GB'],
    ['set', 'total_storage', ''],
    ['set', 'display', ''],
    ['set', 'display_size', '0x0'],
    ['set', 'display_Resolution', '0x0'],
  ]);
});
