import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { isNorthAmericanTimezone } from '@/core/env/timeZones';
import { httpPost } from '@/core/http/httpPost';
import { appStorage } from '@/core/storage/appStorage';
import { createAppStore } from '@/core/store/createAppStore';
import { platformDouble } from '@/platform/browser/platformDouble';
import { getReachability } from '@/platform/network';
import { createLoginModule } from '../module';
import { useLoginForm } from './useLoginForm';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/platform/network', () => ({ getReachability: jest.fn() }));
jest.mock('@/core/env/timeZones', () => ({
  isNorthAmericanTimezone: jest.fn(() => false),
  isEuropeanUnionTimezones: () => false,
}));
const post = jest.mocked(httpPost);

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ status: { code: 200 } });
  jest.mocked(getReachability).mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function openForm() {
  const store = createAppStore(() => {});
  store.addModules([createLoginModule()]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ConfigProvider>{children}</ConfigProvider>
    </Provider>
  );
  const { result, unmount } = renderHook(useLoginForm, { wrapper });
  await pass(0);
  return { form: () => result.current, unmount };
}

const receiveCode = () => act(async () => platformDouble.deliver('sms', 'Marsolv OTP - 1234 is your code'));

test('a double tap signs in once; after a failure the button works again', async () => {
  const { form } = await openForm();
  act(() => form().handleUsernameChange('meera@sahyadri.example'));
  act(() => form().handlePwdChange('x'));
  post.mockResolvedValue({ status: { code: 401, msg: 'Incorrect password' } });
  const press = () => act(() => void form().onLoginPress());
  press();
  press();
  await pass(200);
  expect(post).toHaveBeenCalledTimes(1);
  expect(form()).toMatchObject({ errorText: 'Incorrect password', isLoadingVisible: false });
  press();
  await pass(200);
  expect(post).toHaveBeenCalledTimes(2);
});

test('without the internet nothing is sent', async () => {
  jest.mocked(getReachability).mockResolvedValue(null);
  const { form } = await openForm();
  act(() => form().handleUsernameChange('meera@sahyadri.example'));
  act(() => form().handlePwdChange('x'));
  act(() => void form().onLoginPress());
  await pass(200);
  expect(form().errorText).toBe('no internet connection');
  expect(post).not.toHaveBeenCalled();
});

test.each([
  [null, 'en_US'],
  ['fr_ca', 'fr_ca'],
])('in North America, where %s was chosen, the phone keeps %s', async (chosen, language) => {
  jest.mocked(isNorthAmericanTimezone).mockReturnValue(true);
  if (chosen) await appStorage.setItem('language', chosen);
  await openForm();
  expect(await appStorage.getItem('language')).toBe(language);
  await Promise.all(['language', 'baseUrl'].map(appStorage.removeItem));
  jest.mocked(isNorthAmericanTimezone).mockReturnValue(false);
});

test('a session that has outlasted a failed start is not moved to the region of the time zone', async () => {
  jest.mocked(isNorthAmericanTimezone).mockReturnValue(true);
  setConfig({ token: 'kept' });
  await openForm();
  expect(await appStorage.getItem('baseUrl')).toBeNull();
  setConfig({ token: '' });
  jest.mocked(isNorthAmericanTimezone).mockReturnValue(false);
});

test("phone numbers are the region's from the start, also when a link over the form has changed it", async () => {
  setConfig({ baseUrl: buildConfig.US_BASE_URL });
  const { form } = await openForm();
  expect(form()).toMatchObject({ country: 'US', countryNumber: '+1' });
  act(() => setConfig({ baseUrl: buildConfig.BASE_URL }));
  expect(form()).toMatchObject({ country: 'IN', countryNumber: '+91' });
});

async function askForCode() {
  const { form, ...rest } = await openForm();
  act(() => form().setToggleOtpCheckBox(true));
  act(() => form().handleUsernameChange('919822012345'));
  act(() => void form().onLoginPress());
  await pass(200);
  expect(post.mock.calls[0]?.[1].body).toMatchObject({ phone_number: '919822012345', phone: '9822012345' });
  expect(form().showOtpPopup).toBe(true);
  post.mockClear();
  return { form, ...rest };
}

test('a number that was mistyped does not hold up the right one', async () => {
  const { form } = await openForm();
  act(() => form().setToggleOtpCheckBox(true));
  const press = async () => {
    act(() => void form().onLoginPress());
    await pass(200);
  };
  let refuse = (_: Error) => {};
  post.mockReturnValueOnce(
    new Promise((_, reject) => {
      refuse = reject;
    }),
  );
  act(() => form().handleUsernameChange('9822012344'));
  await press();
  await press();
  expect(post).toHaveBeenCalledTimes(1);

  act(() => form().handleUsernameChange('9822012345'));
  await act(async () => refuse(new Error('unknown number')));
  expect(form().errorText).toBe('');
  await press();
  expect(post).toHaveBeenCalledTimes(2);
  expect(form().showOtpPopup).toBe(true);
});

test('a text message signs in, and its code is sent once', async () => {
  const { form } = await askForCode();
  post.mockReturnValue(new Promise(() => {}));
  await receiveCode();
  act(() => form().OtpSubmitHandler('1234'));
  expect(post).toHaveBeenCalledTimes(1);
  expect(post.mock.calls[0]?.[1].body).toEqual({ phone: '9822012345', country_code: '91', otp: '1234' });
});

test.each([
  ['the form is gone', (_: ReturnType<typeof useLoginForm>, unmount: () => void) => unmount()],
  ['the code entry is closed', (form: ReturnType<typeof useLoginForm>) => form.hideModel()],
  ['another user name is typed', (form: ReturnType<typeof useLoginForm>) => form.handleUsernameChange('9')],
])('a text message that comes after %s signs nobody in', async (_, leave) => {
  const { form, unmount } = await askForCode();
  act(() => leave(form(), unmount));
  await receiveCode();
  expect(post).not.toHaveBeenCalled();
});
