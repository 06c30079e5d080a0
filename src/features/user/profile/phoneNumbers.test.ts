/*
 * Pins down how a pasted text is cut to a national number, and which edits of the notification
 * phones can be saved.
 */
import { canSavePhones, toPhoneNumber } from './phoneNumbers';

// The last number begins with 91 too, but has only ten digits, so nothing is cut off.
test.each([
  ['98220-123 456', '9822012345'],
  ['+91 98220 12345', '9822012345'],
  ['098220 12345', '9822012345'],
  ['9198220123', '9198220123'],
])('a pasted %s becomes a national number', (text, number) => {
  expect(toPhoneNumber(text, '+91')).toBe(number);
});

const [A, B] = ['9822012345', '9822012346'];

// The last list has changed and is still refused, as its first number is too short.
test.each([
  ['another number', [A], [B], true],
  ['one less', [A, B], [B], true],
  ['another order', [A, B], [B, A], false],
  ['an emptied field', [A], [''], false],
  ['a short number in front', ['982', A, B], ['982', A], false],
])('notification phones, %s', (_, stored, edited, canSave) => {
  expect(canSavePhones(stored, edited)).toBe(canSave);
});
