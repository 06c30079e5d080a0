/*
 * Checks how typed ranges become kilometres: decimals with a point or comma, miles, and input that
 * counts as 0.
 */
import { chooseUnits, NO_ACCOUNT } from '@/core/units/accountUnits';
import { createConverters } from '@/core/units/converters';
import { imperialConfig } from '@/core/units/tables';
import { readRange } from './searchRange';

const metric = chooseUnits(NO_ACCOUNT);
const UNITS = { km: metric, miles: { ...metric, ...imperialConfig } };

test.each([
  ['50.1', 'km', 50.1],
  ['7,5', 'km', 7.5],
  ['10', 'miles', 16.09],
  ['31', 'miles', 49.89],
  ['', 'km', 0],
  ['far', 'miles', 0],
  ['-5', 'km', 0],
] as const)('"%s" %s are %d km', (text, unit, kilometres) => {
  // Compares to two decimals: 10 miles are 16.09344 km, which passes as 16.09.
  expect(readRange(text, createConverters(UNITS[unit]).Distance)).toBeCloseTo(kilometres);
});
