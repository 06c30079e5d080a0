import { toTitleCase } from '@/core/format/text';
import i18n from '@/i18n';
import { shownText, type TextFlags } from './shownText';

jest.mock('@/i18n/languages', () => {
  const tables: Record<string, object> = {
    tr: { cancel: 'İptal', light: 'Işık ikazı' },
    fr_ca: { today: "aujourd'hui", oil: "niveau d'huile, sous-total" },
    es: { leave: '¿querés salir?' },
  };
  return {
    ...jest.requireActual('@/i18n/languages'),
    loadTable: async (code: string) => ({ translation: tables[code] }),
  };
});

test.each<[string, string, TextFlags, string]>([
  ['tr', 'cancel', { translatable: true }, 'iptal'],
  ['tr', 'cancel', { translatable: true, capitalize: true }, 'İptal'],
  ['tr', 'light', { translatable: true, startCase: true }, 'Işık İkazı'],
  ['tr', 'light', { translatable: true, toUpper: true }, 'IŞIK İKAZI'],
  ['tr', 'mini bus', { toUpper: true }, 'MINI BUS'],
  ['fr_ca', 'today', { translatable: true, startCase: true }, "Aujourd'hui"],
  ['fr_ca', 'oil', { translatable: true, toTitleCase: true }, "Niveau D'huile, Sous-total"],
  ['fr_ca', 'hard_brake', { startCase: true }, 'Hard Brake'],
  ['es', 'leave', { translatable: true, startCase: true }, '¿Querés Salir?'],
])('in %s "%s" with %o reads "%s"', async (language, text, flags, shown) => {
  await i18n.changeLanguage(language);
  expect(shownText(text, flags, i18n.t)).toBe(shown);
});

test('an accent ends no word', () => {
  expect(toTitleCase('véhicules')).toBe('Véhicules');
});
