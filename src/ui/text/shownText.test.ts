import { shownText, type TextFlags } from './shownText';

const TEXTS: Record<string, string> = {
  'no results found': 'No Results Found',
  'yes logout': 'Yes, Log out',
  'map type': 'Map Type',
};
const t = (key: string) => TEXTS[key] ?? key;

test.each<[string, TextFlags, string]>([
  ['no results found', { translatable: true }, 'no results found'],
  ['no results found', { translatable: true, capitalize: true }, 'No results found'],
  ['no results found', { translatable: true, startCase: true }, 'No Results Found'],
  ['yes logout', { translate: true, startCase: true }, 'Yes, Log out'],
  ['Map Type', { translatable: true, lowerBeforeTranslate: true, toUpper: true }, 'MAP TYPE'],
  ['yes LOGOUT', { translatable: true }, 'yes logout'],
  ['Yes Logout', { lowerBeforeTranslate: true }, 'Yes Logout'],
  ['MH 12 AB', { hiddenText: true, translate: true }, '** ** **'],
])('%j with %j shows %j', (text, flags, expected) => {
  expect(shownText(text, flags, t)).toBe(expected);
});
