import { canSavePhones, toPhoneNumber } from './phoneNumbers';

test('a pasted number loses its blanks and dashes before it is cut', () => {
  expect(toPhoneNumber('98220-123 456')).toBe('9822012345');
});

const [A, B] = ['9822012345', '9822012346'];

test.each([
  ['another number', [A], [B], true],
  ['one less', [A, B], [B], true],
  ['another order', [A, B], [B, A], false],
  ['an emptied field', [A], [''], false],
  ['a short number in front', ['982', A, B], ['982', A], false],
])('notification phones, %s', (_, stored, edited, canSave) => {
  expect(canSavePhones(stored, edited)).toBe(canSave);
});
