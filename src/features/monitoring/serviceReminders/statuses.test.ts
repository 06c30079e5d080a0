import { countOf, STATUSES, toggleStatus } from './statuses';

test.each([
  [['up_coming'], 'due', ['up_coming', 'due']],
  [['due'], 'due', []],
  [['due', 'over_due'], 'up_coming', []],
] as const)('with %j chosen, pressing %s leaves %j', (chosen, pressed, left) => {
  expect(toggleStatus(chosen, pressed)).toEqual(left);
});

test('counts that come as texts are added as numbers', () => {
  expect(countOf({ due: '3', up_coming: '2' }, STATUSES)).toBe(5);
});
