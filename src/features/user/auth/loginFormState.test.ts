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
  ['a calling code without its plus counts as one', '919822012345', '+919822012345'],
  ['a number that merely begins like one gets another', '9198220123', '+919198220123'],
  ['a number goes out without what contacts write in it', '\u202a+91 (0) 98220-12345\u202c', '+919822012345'],
  ['a foreign number keeps its own calling code', '+49 1512 3456789', '+4915123456789'],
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
  [{ username: '91919822012345', pwd: 'x', toggleOtpCheckBox: true }, { isInputValid: false }],
])('%j sends nothing and marks %j', (entry, marks) => {
  expect(planSubmission(form(entry))).toEqual({ kind: 'incomplete', marks });
});

test.each([
  ['9822012345', '+91', '9822012345'],
  ['919822012345', '+91', '9822012345'],
  ['+91 98220 12345', '+91', '9822012345'],
  ['+86 138 1234 5678', '+86', '13812345678'],
])('a one-time code for %s goes to %s %s', (username, callingCode, number) => {
  const submission = planSubmission(form({ username, toggleOtpCheckBox: true }));
  expect(submission).toEqual({ kind: 'code', phone: { callingCode, number } });
});

test('where codes are asked for, an e-mail address still signs in by password', () => {
  const byCode = form({ username: 'a@b.example', pwd: 'x', toggleOtpCheckBox: true });
  expect(planSubmission(byCode).kind).toBe('password');
});

test.each([
  ['meera@sahyadri.example', 'meera@sahyadri.example'],
  ['919822012345', '+919822012345'],
  ['Meera.J', 'Meera.J'],
])('the remembered user %s signs in as %s', (username, sent) => {
  const chosen = selectUser(form({ pwd: 'x' }), { username, name: 'Meera' });
  expect(chosen.isInputValid).toBe(true);
  expect(planSubmission(chosen)).toMatchObject({ kind: 'password', username: sent });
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
  expect(typeUsername(waiting, '+91 98220 12345')).toMatchObject({ isInputValid: true });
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
