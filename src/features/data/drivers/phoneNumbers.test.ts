/*
 * Checks which number is dialled: the last one that holds a digit, cut to digits and a leading
 * plus.
 */
import { getNumberToDial } from './phoneNumbers';

test.each([
  [['9860011111', 9860022222], '9860022222'],
  [['9860011111/ +91 98600-33333'], '+919860033333'],
  ['98600;*21#?body=x', '9860021'],
  [['9860011111', ''], '9860011111'],
  ['(+91) 98600 33333', '+919860033333'],
  [[], undefined],
])('of %j, %s is dialled', (phones, number) => {
  expect(getNumberToDial(phones)).toBe(number);
});
