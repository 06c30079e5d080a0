/*
 * Tests the details screen on a real store, with HTTP replaced by promises that stay open until a
 * test settles them. That lets a test look at the screen while a request is pending, or answer
 * requests in the wrong order. The params go through mockParams, which the mocked useRoute reads
 * on each render.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CanceledError } from 'axios';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { createEntityModule } from '@/features/data/entity/module';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { createAlertModule } from '../module';
import { getPushedNotification } from '../state/pushedNotifications';
import type { AlertDetailsParams } from '../types';
import { AlertDetailsScreen } from './AlertDetailsScreen';

/**
 * Jest moves jest.mock calls above the imports and lets their factories refer only to outer
 * variables whose names start with "mock".
 */
let mockParams: AlertDetailsParams;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: mockParams }),
  useIsFocused: () => true,
  useFocusEffect: () => {},
  useNavigation: () => ({ canGoBack: () => true }),
}));
jest.mock('../components/details/CameraTabs', () => ({
  CameraTabs: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));

let requests: { url: string; resolve: (body: never) => void; reject: (error: unknown) => void }[];
/**
 * Finds requests by a part of their address, in the order in which they were made.
 */
const asked = (part: string) => requests.filter(({ url }) => url.includes(part));
/**
 * Answers the latest matching request and lets the screen react to it. A body gets a status of 200
 * added, and without a body the request resolves to undefined. If nothing matches, nothing
 * happens.
 */
const answer = (part: string, body?: object) =>
  act(async () =>
    asked(part)
      .at(-1)
      ?.resolve((body && { status: { code: 200 }, ...body }) as never),
  );

beforeEach(() => {
  // Lets the tests step through the wait before a repeated request.
  jest.useFakeTimers();
  requests = [];
  jest
    .mocked(httpGet)
    .mockImplementation(
      (url) => new Promise<never>((resolve, reject) => requests.push({ url, resolve, reject })),
    );
  setConfig({ baseUrl: 'https://api.example/', token: 'secret' });
});
afterEach(() => jest.useRealTimers());

/**
 * Draws the screen and returns a function that draws it again with other params on the same store,
 * as when another alert is opened in its place. An error reported to the store is thrown.
 */
function open(first: AlertDetailsParams) {
  const store = createAppStore((error) => {
    throw error;
  });
  store.addModules([createEntityModule(), createAlertModule(true)]);
  // Asked for before the first draw, so the screen finds the request already under way.
  if (first.notificationId) store.dispatch(getPushedNotification(first.notificationId));
  function draw(params: AlertDetailsParams) {
    mockParams = params;
    return (
      <Provider store={store}>
        <ConfigProvider>
          <AlertDetailsScreen />
        </ConfigProvider>
      </Provider>
    );
  }
  renderWithTheme(draw(first));
  return (next: AlertDetailsParams) => screen.rerender(draw(next));
}

const PUSH = { notificationId: 'ab', subtype: 'fuel_chori', loc: [18.5, 73.8] };

test('an opened push has its title and place at once, and the rest when its notification arrives', async () => {
  open(PUSH);
  expect(screen.getByText('Fuel Theft Details')).toBeTruthy();
  expect(screen.getByTestId('alert-marker')).toBeTruthy();
  // The push alone names no vehicle and no time, so the details can't be asked for yet.
  expect(asked('entity/details')).toEqual([]);

  const notificationData = {
    alert_type: 'fuel_chori',
    timestamp: 17,
    amount: 40,
    vehicle: 'Tipper 7',
    is_verified: true,
  };
  // The push calls the notification "ab" and the answer "a-b"; the two have to match all the same.
  await answer('notification/get', {
    result: { data: [{ not_id: 'a-b', vehicle_id: 'v1', account_name: 'Deccan', notificationData }] },
  });
  for (const text of ['40 L', 'Tipper 7', 'Deccan', /verified/i]) expect(screen.getByText(text)).toBeTruthy();
  // The key is put together from the notification: vehicle v1, type fuel_chori, timestamp 17.
  expect(asked('entity/details/alert_log/v1-fuel_chori-17')).toHaveLength(1);
});

test('a notification that could not be fetched is asked for again', async () => {
  open(PUSH);
  expect(screen.queryByText('Something went wrong')).toBeNull();
  // An answer without a body counts as a failure, which brings up the button.
  await answer('notification/get');
  fireEvent.press(screen.getByText(/try again/i));
  expect(asked('notification/get')).toHaveLength(2);
  // The second request is still open, so the error must go as soon as it is made, not when it is
  // answered.
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('an address is asked for again after a time-out, and no more once the screen is closed', async () => {
  open({ data: { type: 'idling', timestamp: 17, loc: [18.5, 73.8] } });
  const timeOut = () => act(async () => asked('geo/address').at(-1)?.reject(new CanceledError()));
  await timeOut();
  // One second is enough for the repeated request to go out.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked('geo/address')).toHaveLength(2);
  expect(screen.getByText('Fetching Address...')).toBeTruthy();

  await timeOut();
  screen.unmount();
  // Well beyond the wait above, so a repeat still scheduled after closing would show up as a third
  // request.
  await jest.advanceTimersByTimeAsync(5000);
  expect(asked('geo/address')).toHaveLength(2);
});

test("a late answer never stands for another alert's driver, and nobody is left to call from a fuel alert", async () => {
  const seen = (detected_driver: string) => ({
    data: {
      alert_type: 'fcw',
      timestamp: 17,
      alert_values: { detected_driver, detected_driver_type: 'drivers' },
    },
  });
  const reopen = open(seen('d1'));
  reopen(seen('d2'));
  // The current alert's driver is answered first and the former one's last, so a screen that took
  // the latest answer would show Salim.
  await answer('ids=d2', { result: [{ id: 'd2', name: 'Anita', phone: ['98600'] }] });
  await answer('ids=d1', { result: [{ id: 'd1', name: 'Salim', phone: ['98601'] }] });
  expect(screen.getByText('Anita')).toBeTruthy();
  expect(screen.getByLabelText(/call driver/i)).toBeTruthy();

  // This alert names no driver, though both drivers have been fetched by now.
  reopen({ data: { type: 'fuel_bhara', timestamp: 18 } });
  expect(screen.queryByLabelText(/call driver/i)).toBeNull();
});
