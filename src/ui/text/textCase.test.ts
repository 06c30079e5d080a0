import { capitalizeWords, startCase, withOneCapital } from './textCase';

test.each([
  ['no data available!', 'No Data Available'],
  ["what's new", 'Whats New'],
  ['what’s new', 'Whats New'],
  ['fuelLevelHTMLReport', 'Fuel Level HTML Report'],
  ['last 2nd of 24h', 'Last 2nd Of 24 H'],
  ['1ST gear', '1ST Gear'],
  ['años de vehículos', 'Años De Vehículos'],
  ['İSTANBUL'.toLowerCase(), 'İstanbul'.normalize('NFD')],
  ['AÑOS'.normalize('NFD'), 'AÑOS'.normalize('NFD')],
  ['', ''],
])('start case of %j is %j', (text, expected) => {
  expect(startCase(text)).toBe(expected);
});

test.each([
  ['  live\nlocation ', 'Live Location'],
  ["don't", "Don'T"],
  ['vehículos año', 'Vehículos Año'],
  ['over_speed AND-more', 'Over_speed AND-More'],
])('title case of %j is %j', (text, expected) => {
  expect(capitalizeWords(text)).toBe(expected);
});

test('one capital is left', () => {
  expect(withOneCapital('No Results FOUND')).toBe('No results found');
  expect(withOneCapital('¿Seguro que querés SALIR?')).toBe('¿Seguro que querés salir?');
});
