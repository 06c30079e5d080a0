import { splitPlateGroups } from './plate';

test.each([
  ['MH12AB1234', 'MH 12 AB 1234'],
  ['KA-01-HH-1234', 'KA 01 HH 1234'],
  ['DL1C4567', 'DL 1 C 4567'],
  ['1234AB', ' 1234 AB'],
  ['Tipper no. 7-B', 'Tipper no. 7-B'],
])('%s is written "%s"', (plate, grouped) => {
  expect(splitPlateGroups(plate)).toBe(grouped);
});
