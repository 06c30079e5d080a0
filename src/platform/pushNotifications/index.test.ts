import type { PushNotifications } from './types';

const mockListeners: [string, (event: unknown) => void][] = [];
const mockLibrary = {
  initialize: jest.fn(),
  login: jest.fn(),
  logout: jest.fn(),
  User: { addTag: jest.fn(), pushSubscription: { optIn: jest.fn(), optOut: jest.fn() } },
  Notifications: {
    addEventListener: (...listener: (typeof mockListeners)[number]) => mockListeners.push(listener),
    getPermissionAsync: async () => false,
    clearAll: jest.fn(),
  },
};
jest.mock('react-native-onesignal', () => ({ OneSignal: mockLibrary }));

function emit(name: string, event: unknown) {
  for (const [heard, listener] of mockListeners) if (heard === name) listener(event);
}

let phone: PushNotifications;
beforeEach(() => {
  jest.resetModules();
  jest.clearAllMocks();
  mockListeners.length = 0;
  phone = jest.requireActual('./index.ts');
});

test('without an app id the library is never called', () => {
  phone.startPushNotifications('');
  phone.setExternalUserId('u');
  phone.sendPushTag('key', 'value');
  phone.setOpenedHandler(() => {});
  phone.disablePushNotifications();
  const { initialize, login, logout, User } = mockLibrary;
  expect([initialize, login, logout, User.addTag].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(mockListeners).toEqual([]);
});

test('a tap reaches the newest handler once, and none after the logout', () => {
  const [former, newest] = [jest.fn(), jest.fn()];
  phone.startPushNotifications('app');
  phone.setOpenedHandler(former);
  phone.setOpenedHandler(newest);
  emit('click', { notification: { additionalData: 'first' } });
  phone.disablePushNotifications();
  emit('click', { notification: { additionalData: 'second' } });
  expect([former.mock.calls, newest.mock.calls]).toEqual([[], [['first']]]);
});

test('a tap waits for the screens, but not for the next person', () => {
  jest.useFakeTimers();
  const handler = jest.fn();
  const tapAndOpen = (additionalData: string) => {
    emit('click', { notification: { additionalData } });
    phone.setOpenedHandler(handler);
    phone.setOpenedHandler(handler);
    jest.runAllTimers();
  };
  phone.startPushNotifications('app');
  tapAndOpen('starts the app');
  phone.setOpenedHandler(undefined);
  tapAndOpen('brings its screens back');
  phone.disablePushNotifications();
  tapAndOpen('comes after the logout');
  jest.useRealTimers();
  expect(handler.mock.calls).toEqual([['starts the app'], ['brings its screens back']]);
});

test('a tap under a share sheet waits for its end, but not for the next person', async () => {
  jest.useFakeTimers();
  const { openPhoneDialog } = jest.requireActual<typeof import('../phoneDialogs')>('../phoneDialogs');
  const handler = jest.fn();
  const tapUnderSheet = (additionalData: string) => {
    void openPhoneDialog(async () => {});
    emit('click', { notification: { additionalData } });
    expect(handler).not.toHaveBeenCalledWith(additionalData);
  };
  phone.startPushNotifications('app');
  phone.setOpenedHandler(handler);
  tapUnderSheet('shared');
  await jest.runAllTimersAsync();
  tapUnderSheet('logged out');
  phone.disablePushNotifications();
  phone.setOpenedHandler(handler);
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(handler.mock.calls).toEqual([['shared']]);
});

test('opting in, which would prompt again, waits for the permission', async () => {
  phone.startPushNotifications('app');
  phone.enablePushNotifications();
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockLibrary.User.pushSubscription.optIn).not.toHaveBeenCalled();
  emit('permissionChange', true);
  expect(mockLibrary.User.pushSubscription.optIn).toHaveBeenCalledTimes(1);
});
