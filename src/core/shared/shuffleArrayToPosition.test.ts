import { shuffleArrayToPosition } from './shuffleArrayToPosition';

test.each([
  [{ id: 'c' }, 0, 'c,a,b'],
  [{ id: 'a' }, 1, 'b,a,c'],
  [{ id: 'a' }, 3, 'b,c,,a'],
  [{ id: 'x' }, 0, 'a,b,c'],
  [undefined, 0, 'a,b,c'],
])('%j moved to %i gives %s', (target, position, order) => {
  const list = ['a', 'b', 'c'].map((id) => ({ id }));
  expect(shuffleArrayToPosition(list, target, 'id', position)).toBe(list);
  expect(list.map(({ id }) => id).join()).toBe(order);
});
