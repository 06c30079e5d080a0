import { measureAdBlue } from './adBlueTank';

test.each([
  ['the specification wins over the reading', { def_capacity: 40 }, 75, 40],
  ['the reading stands in for a missing capacity', {}, 50, 60],
  ['nothing is guessed before the specification has come', null, Number.NaN, Number.NaN],
])('%s', (_, spec, percent, capacity) => {
  expect(measureAdBlue({ lvl: 30, per: 50 }, spec)).toEqual({ percent, capacity });
});
