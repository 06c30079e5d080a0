import { isAllowedPassword } from './validatePassword';

test.each([
  ['Abcdef1!', true],
  ['Abcdefghijklmnopq1!*', true],
  ['Abcde1!', false],
  ['Abcdefghijklmnopqr1!*', false],
  ['ÁÉbcdef1!', false],
  ['Abcdef1_', false],
  ['Abcdefg!', false],
])('%s is allowed: %s', (password, isAllowed) => {
  expect(isAllowedPassword(password)).toBe(isAllowed);
});
