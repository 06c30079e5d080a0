import {
  capitalize,
  convertToHiddenText,
  getShowableString,
  specLabel,
  toSentenceCase,
  toTitleCase,
} from './text';

test.each([
  [['fuel_chori'], 'Fuel Theft'],
  [['FUEL_CHORI'], 'Fuel Chori'],
  [['unauthorized_stoppage_start'], 'Unauthorized Stoppage Start'],
  [['HARD_BRAKE', false], 'HARD BRAKE'],
  [['a__b'], 'A  B'],
  [['constructor'], 'Constructor'],
  [[''], ''],
  [[undefined], ''],
  [[null], undefined],
  [[42], '42'],
  [[true], 'true'],
] as [[unknown, boolean?], string | undefined][])('shows the raw value %j as %j', (args, shown) => {
  expect(getShowableString(...args)).toBe(shown);
});

test.each([
  ['mercedes-benz ünal\nx', 'Mercedes-benz Ünal\nX', 'Mercedes-Benz Ünal\nX'],
  ['BHARAT_BENZ 10t', 'BHARAT_BENZ 10t', 'Bharat_benz 10t'],
  [' Cng ', ' Cng ', 'CNG'],
  ['', '', ''],
])('%j in capitalised words and in title case', (text, capitalised, titled) => {
  expect(capitalize(text)).toBe(capitalised);
  expect(toTitleCase(text)).toBe(titled);
});

test('title case joins lines on demand', () => {
  expect(toTitleCase('fuel\nlow', true)).toBe('Fuel Low');
});

test.each([
  [' engine is hot. stop now.', 'Engine is hot. stop now.'],
  ['a.b.c', 'A.B.C'],
  ['  ', ''],
])('%j as a sentence', (text, sentence) => {
  expect(toSentenceCase(text)).toBe(sentence);
});

test('labels of specification fields know no special ids and no empty text', () => {
  expect(specLabel('dtc')).toBe('Dtc');
  expect(specLabel('BS6', false)).toBe('BS6');
  expect(specLabel('')).toBeUndefined();
});

test('hidden text keeps its blanks, whatever the mask', () => {
  expect(convertToHiddenText('ab c\nd')).toBe('** *\n*');
  expect(convertToHiddenText('ab', '$&')).toBe('$&$&');
  expect(convertToHiddenText(12)).toBe(12);
});
