import { getValueWithUnit } from './getValueWithUnit';

/**
 * Four litres make a gallon here, so 8 reads "2 gal".
 */
const inGallons = (litres: number) => `${litres / 4} gal`;
const formatters = {
  getFuel: inGallons,
  getVolume: inGallons,
  getMileage: String,
  getDistance: String,
  getSpeed: String,
  getHoursString: String,
};

// An empty formatter name means that the unit "%" is appended. Parts without a finite number drop
// out, and a count such as hardBreaking loses the "%".
test.each([
  [0, '', '0 %'],
  ['', '', 'NA'],
  ['n/a', 'getFuel', 'NA'],
  [8, 'getFuel', '2 gal'],
  ['2 Hr', 'overrideUnitConverter', '2 Hr'],
  [{ flat: 0, uphill: null, downhill: Number.NaN }, '', { flat: '0 %' }],
  [{ hardBreaking: 3 }, '', { hardBreaking: '3' }],
  [{ major: null, minor: null }, '', 'NA'],
] as const)('%j under the formatter "%s" reads %j', (entry, formatter, text) => {
  expect(getValueWithUnit(entry, formatters, formatter, '%')).toEqual(text);
});

test.each([
  [5.2, '2 gal (5.2 %)'],
  [0, '2 gal'],
  ['', '2 gal'],
])('with a second entry of %j it reads %j', (second, text) => {
  expect(getValueWithUnit(8, formatters, 'getFuel', 'L', second, '%')).toBe(text);
});
