import { againstBare, isOverBudget } from './figures';

const LIMIT = { times: 1.3, slack: 17 };

test.each([
  ['a short frame may last one tick of the screen longer', 50, 66.7, false],
  ['but not two', 50, 83.3, true],
  ['a long one may last 1.3 times as long', 100, 129, false],
  ['but no longer', 100, 133.3, true],
  ['no figure is a failure', 50, Number.NaN, true],
])('%s', (_, bare, value, expected) => {
  expect(isOverBudget(againstBare('longest frame, ms', value, bare, LIMIT))).toBe(expected);
});

test('without slack only the ratio counts', () => {
  expect(isOverBudget(againstBare('work, ms', 14, 10, { times: 1.35 }))).toBe(true);
  expect(isOverBudget(againstBare('work, ms', 13, 10, { times: 1.35 }))).toBe(false);
});
