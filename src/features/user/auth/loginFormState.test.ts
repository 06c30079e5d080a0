import * as variants from '@/core/env/variants';
import {
  EMPTY_FORM,
  isUserUnknown,
  type LoginFormState,
  selectUser,
  showFailure,
  switchMode,
  tickOtp,
  typeUsername,
} from './loginFormState';
import { planSubmission } from './planSubmission';

jest.mock('@/core/env/variants', () => ({ __esModule: true, isOrtexBuild: false }));

const form = (changes: Partial<LoginFormState>) => ({ ...EMPTY_FORM, ...changes });

test.each([
  ['a national number gets its calling code', '9822012345', '+919822012345'],
  ['a number that has it keeps it', '+919822012345', '+919822012345'],
  [
    'an e-mail address goes out trimmed and in small letters',
    ' Meera@Sahyadri.example ',
    'meera@sahyadri.example',
  ],
])('%s', (_, username, sent) => {
  const submission = planSubmission(form({ username, pwd: ' Highway@66 ' }));
  expect(submission).toEqual({ kind: 'password', username: sent, pwd: 'Highway@66' });
});

test.each([
  [
    { username: '', pwd: '' },
    { isInputValid: false, isPasswordValid: false },
  ],
  [
    { username: 'meera@sahyadri.example', pwd: '  ' },
    { isPasswordValid: false, errorText: '' },
  ],
  [{ username: '98220', pwd: 'x', toggleOtpCheckBox: true }, { isInputValid: false }],
])('%j sends nothing and marks %j', (entry, marks) => {
  expect(planSubmission(form(entry))).toEqual({ kind: 'incomplete', marks });
});

test('by one-time code a number asks for one, an e-mail address still signs in by password', () => {
  const submit = (username: string) => planSubmission(form({ username, pwd: 'x', toggleOtpCheckBox: true }));
  expect(submit('9822012345').kind).toBe('code');
  expect(submit('a@b.example').kind).toBe('password');
});

test('typing abandons the code that was sent and refuses what no number has', () => {
  const waiting = form({
    username: '982',
    showOtpPopup: true,
    otpValue: '12',
    awaitedSms: 1,
    errorText: 'no',
  });
  const abandoned = { showOtpPopup: false, otpValue: '', awaitedSms: null, errorText: '' };
  expect(typeUsername(waiting, '9820')).toMatchObject({
    ...abandoned,
    username: '9820',
    isInputValid: false,
  });
  expect(typeUsername(waiting, '982.')).toMatchObject({ ...abandoned, username: '982' });
  expect(typeUsername(waiting, '982,')).toMatchObject({ username: '982' });
  expect(typeUsername(waiting, 'j.doe@b.example')).toMatchObject({ isInputValid: true });
});

test('the first partner takes any entry, but no letters where a code is sent', () => {
  const build = jest.replaceProperty(variants, 'isOrtexBuild', true);
  expect(typeUsername(form({}), 'x')).toMatchObject({ username: 'x', isInputValid: true });
  expect(typeUsername(form({ toggleOtpCheckBox: true, username: '98' }), '98x').username).toBe('98');
  build.restore();
});

test('a remembered phone takes the place of the user name when a code is asked for', () => {
  const selectedUser = { username: 'meera', name: 'Meera', phone: '9822012345' };
  expect(tickOtp(form({ username: 'meera', selectedUser }), true).username).toBe('9822012345');
  expect(tickOtp(form({ username: '98', selectedUser: null }), true).username).toBe('98');
});

test('a remembered user can always go on, with or without a phone', () => {
  const meera = { username: 'meera@b.example', name: 'Meera', phone: '9822012345' };
  const arun = { username: 'arun@b.example', name: 'Arun' };
  const byCode = form({ toggleOtpCheckBox: true });
  expect(selectUser(byCode, meera)).toMatchObject({ toggleOtpCheckBox: true, username: meera.phone });
  expect(selectUser(byCode, arun)).toMatchObject({ toggleOtpCheckBox: false, username: arun.username });

  const chosen = selectUser(form({}), meera);
  expect(switchMode(chosen)).toMatchObject({ selectedUser: meera, username: meera.phone });
  expect(switchMode(switchMode(chosen))).toMatchObject({ selectedUser: meera, username: meera.username });
  expect(switchMode(selectUser(form({}), arun))).toMatchObject({ selectedUser: null, username: '' });
});

test.each([
  [{ code: 12005 }, true, '12005'],
  [{ code: 'E7', msg: 'Account is locked' }, false, 'Account is locked'],
  ['Incorrect password', false, 'Incorrect password'],
])('the failure %j', (failure, isUnknown, errorText) => {
  const shown = showFailure(form({ isLoadingVisible: true }), failure);
  expect(shown).toMatchObject({ errorText, isInputValid: !isUnknown, isLoadingVisible: false });
  expect(isUserUnknown(shown)).toBe(isUnknown);
});
