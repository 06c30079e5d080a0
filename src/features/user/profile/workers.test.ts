import { getConfig, setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { showAlert } from '@/core/http/sessionAlert';
import { createAppStore } from '@/core/store/createAppStore';
import { createAppUtilsModule } from '@/features/services/uiState/module';
import { setIsSessionExpired } from '@/features/services/uiState/state/appUtils';
import { createUserSettingsModule } from './module';
import { changePasswordStart, resetUserState, updateUserStart, verifyOtpStart } from './state/userSettings';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/sessionAlert');
const answerWith = jest.mocked(httpPost).mockResolvedValue;
const get: jest.Mock = jest.mocked(httpGet);

const failWith = (error: unknown) => {
  throw error;
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

function start() {
  const store = createAppStore(failWith);
  store.addModules([createUserSettingsModule(), createAppUtilsModule()]);
  return { dispatch: store.dispatch, read: () => store.getState().userSettings };
}

const verification = { phone: '9822012345', countryCode: '91', otp: '1234', userId: '7' };

test.each([
  ['a yes sent as text', { status: { code: '200' }, result: { verified: true } }, { otpVerified: true }],
  [
    'a yes that verified nothing',
    { status: { code: 200 }, result: {} },
    { error: 'OTP verification failed' },
  ],
  [
    'a wrong code',
    { status: { code: 200 }, result: { verified: false } },
    { error: 'Entered OTP is incorrect. Please try again', phoneNumber: null },
  ],
  ['a limit', { status: { code: 400 }, error: 'Too many attempts' }, { error: 'Too many attempts' }],
  ['no answer at all', undefined, { error: 'Something went wrong' }],
])('a verification ends with %s', async (_, answer, outcome) => {
  answerWith(answer);
  const { dispatch, read } = start();
  dispatch(verifyOtpStart(verification));
  await settle();
  expect(read()).toMatchObject({ loading: false, otpVerified: false, ...outcome });
});

test('a verification of one number does not vouch for the next', async () => {
  answerWith({ status: { code: 200 }, result: { verified: true } });
  const { dispatch, read } = start();
  dispatch(verifyOtpStart(verification));
  dispatch(resetUserState());
  await settle();
  expect(read()?.otpVerified).toBe(false);
});

const HELD = { id: '7', firstName: 'held' };
const SAVED = { id: '7', firstName: 'saved' };
const savedFields = (fields: object) => ({
  status: { code: 200 },
  user: { ...SAVED, __updated_fields: fields },
});

test.each([
  ['notification phones are saved', savedFields({ notify_phones: true }), undefined],
  ['a login phone is saved', savedFields({ phone_obj: true }), undefined],
  ['nothing was saved', savedFields({}), 'User update failed'],
  ['a refusal has a reason', { status: { code: 400, err: 'Phone is taken' } }, 'Phone is taken'],
  ['a refusal has none', { status: { code: 400 }, message: 'Try later' }, 'Try later'],
])('an update: %s', async (_, answer, failure) => {
  answerWith(answer);
  get.mockResolvedValue({ status: { code: 200 }, user: HELD });
  setConfig({ user: HELD, token: 't' });
  const { dispatch, read } = start();
  dispatch(updateUserStart({ userData: { notify_phones: ['9'] }, acc_id: '1', lang: 'en' }));
  await settle();
  expect(getConfig().user?.firstName).toBe(failure ? 'held' : 'saved');
  expect(read()).toMatchObject({ updateSuccess: !failure, error: failure ?? null });
});

const isLost = () => Promise.reject(new NoAnswerError());
const namesNothing = () => Promise.resolve(savedFields({}));

test.each([
  ['whose answer is lost has saved the phones that the record has by then', isLost, ['9'], true],
  ['whose answer is lost has not saved those that it lacks', isLost, ['1'], false],
  ['of phones that another device has saved already succeeds', namesNothing, ['9'], true],
])('an update %s', async (_, answer, notify_phones, updateSuccess) => {
  jest.mocked(httpPost).mockImplementation(answer);
  get.mockResolvedValue({ status: { code: 200 }, user: { ...HELD, notify_phones } });
  setConfig({ user: HELD, token: 't' });
  const { dispatch, read } = start();
  dispatch(updateUserStart({ userData: { notify_phones: ['9'] }, acc_id: '1', lang: 'en' }));
  await settle();
  expect(read()).toMatchObject({ updateSuccess });
  expect(getConfig().user).toMatchObject({ notify_phones });
});

const newPassword = { old_pwd: 'a', new_pwd: 'b', username: 'u', acc_id: '1', lang: 'en' };

test.each([
  ['asks whoever is signed in to do so again', false, 1],
  ['asks nothing of whoever is logging out', true, 0],
])('a new password %s', async (_, isLoggingOut, alerts) => {
  jest.mocked(showAlert).mockClear();
  answerWith({ status: { code: 200 } });
  const { dispatch } = start();
  dispatch(changePasswordStart(newPassword));
  dispatch(setIsSessionExpired(isLoggingOut));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test.each([
  ['has ended the session', { status: { code: 12000 } }, true],
  ['has not', { status: { code: 200 } }, false],
])('a password whose answer is lost is changed if it %s', async (_, session, passwordChanged) => {
  jest.mocked(httpPost).mockRejectedValue(new NoAnswerError());
  get.mockResolvedValue(session);
  const { dispatch, read } = start();
  dispatch(changePasswordStart(newPassword));
  await settle();
  expect(read()).toMatchObject({ passwordChanged });
});
