import { isValidNumber, isValidPhoneNumber, toInternationalNumber } from './contacts';

test.each([
  ['9822012345', '+919822012345'],
  ['09822012345', '+919822012345'],
  ['+91 98220 12345', '+919822012345'],
  ['\u202a+91 98220 12345\u202c', '+919822012345'],
  ['+12025550148', undefined],
  ['98220abc12345', undefined],
  ['call 9822012345', undefined],
  ['12345', undefined],
  ['', undefined],
])('%p as an Indian number is %p', (text, number) => {
  expect(toInternationalNumber(text, 'IN')).toBe(number);
  expect(isValidPhoneNumber(text, 'IN')).toBe(number !== undefined);
});

test('the login takes a foreign number with its own calling code', () => {
  expect(isValidNumber('+12025550148', 'IN')).toBe(true);
});
