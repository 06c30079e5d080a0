/*
 * Checks createI18n with two small tables: how a key finds its text, what a missing key, value or
 * language gives, and which of two overlapping switches stays. Each test makes its own instance,
 * so a switch in one doesn't reach another.
 */
import { createI18n } from './createI18n';
import type { TranslationTable } from './types';

/**
 * Keys with a dot, a colon or a blank at the end would fail in a lookup that splits or trims them.
 */
const english: TranslationTable = {
  translation: {
    'BCT.ideal_range': 'ideal range',
    'Error: Invalid Credentials': 'Invalid Credentials',
    Details: 'Details',
    details: 'details',
    'entered ': 'Entered ',
    'out of': '{{count}} out of {{count}}',
    hello: 'Hello {{name}}',
    'only here': 'Only here',
  },
};
const turkish: TranslationTable = { translation: { hello: 'Merhaba {{name}}' } };

/**
 * Only "tr" has a table; another code loads undefined, as a language without texts does.
 */
const create = () => createI18n(english, async (code) => (code === 'tr' ? turkish : undefined));

test.each([
  ['a dotted key is one key', 'BCT.ideal_range', undefined, 'ideal range'],
  ['a colon is part of the key', 'Error: Invalid Credentials', undefined, 'Invalid Credentials'],
  ['a missing key is its own text', 'Error: no. such key', undefined, 'Error: no. such key'],
  ['letter case counts', 'Details', undefined, 'Details'],
  ['blanks count', 'entered', undefined, 'entered'],
  ['what every object has is no text', 'constructor', undefined, 'constructor'],
  ['a count only fills its places', 'out of', { count: 4 }, '4 out of 4'],
  ['a value goes in as it is', 'hello', { name: "<b>$& $$ {{name}} & $'" }, "Hello <b>$& $$ {{name}} & $'"],
  ['a missing value leaves nothing', 'hello', {}, 'Hello '],
])('%s', (_, key, values, text) => {
  // The "$&" row holds because fillIn replaces through a function, whose result isn't read for $
  // patterns, and goes over the text once, so a "{{name}}" inside a value stays.
  expect(create().t(key, values)).toBe(text);
});

test('has no language before the first switch, nor after one to nothing', async () => {
  const i18n = create();
  // Null returns before anything loads, so the fallback stays current.
  await i18n.changeLanguage(null);
  expect(i18n.language).toBeUndefined();
  expect(i18n.t('hello', { name: 'Ada' })).toBe('Hello Ada');
});

test('a language falls back to English, also one without texts', async () => {
  const i18n = create();
  await i18n.changeLanguage('tr');
  expect([i18n.language, i18n.t('hello', { name: 'Ada' }), i18n.t('only here')]).toEqual([
    'tr',
    'Merhaba Ada',
    'Only here',
  ]);
  // The language becomes "xx" although nothing was loaded, and the Turkish greeting must not
  // linger.
  await i18n.changeLanguage('xx');
  expect([i18n.language, i18n.t('hello', { name: 'Ada' })]).toEqual(['xx', 'Hello Ada']);
});

test('the later of two switches wins even when its texts arrive first', async () => {
  const arrivals: Record<string, (table: TranslationTable) => void> = {};
  const i18n = createI18n(
    english,
    (code) =>
      new Promise((resolve) => {
        arrivals[code] = resolve;
      }),
  );
  // Both calls run up to their await at once, so both resolvers are in arrivals before the next
  // line uses them.
  const switches = [i18n.changeLanguage('tr'), i18n.changeLanguage('en')];
  arrivals.en?.(english);
  // This table belongs to switch 1 while lastSwitch is already 2, so it is dropped.
  arrivals.tr?.(turkish);
  await Promise.all(switches);
  expect(i18n.language).toBe('en');
});
