import { capitalize, toTitleCase } from '@/core/format/text';
import i18n from '@/i18n';
import { shownText, type TextFlags } from './shownText';

jest.mock('@/i18n/languages', () => {
  const tables: Record<string, object> = {
    tr: { cancel: 'İptal', light: 'Işık ikazı', level: 'AdBlue seviyesi', 'to you': 'size' },
    fr_ca: {
      today: "Aujourd'hui",
      oil: "Niveau d'huile, sous-total",
      network: 'Réseau Rudvalen',
      left: 'DEF restant',
      pump: 'Station-service',
      push: 'Notifications push',
    },
    es: { leave: '¿Querés salir? Guardá antes.', filling: 'Carga de AdBlue' },
  };
  return {
    ...jest.requireActual('@/i18n/languages'),
    loadTable: async (code: string) => ({ translation: tables[code] }),
  };
});

test.each<[string, string, TextFlags, string]>([
  ['tr', 'cancel', { translatable: true }, 'iptal'],
  ['tr', 'cancel', { translatable: true, capitalize: true }, 'İptal'],
  ['tr', 'light', { translatable: true }, 'ışık ikazı'],
  ['tr', 'light', { translatable: true, startCase: true }, 'Işık İkazı'],
  ['tr', 'light', { translatable: true, toUpper: true }, 'IŞIK İKAZI'],
  ['tr', 'level', { translatable: true, capitalize: true }, 'AdBlue seviyesi'],
  ['tr', 'mini bus', { toUpper: true }, 'MINI BUS'],
  ['tr', 'fleet size', { toUpper: true }, 'FLEET SIZE'],
  ['fr_ca', 'today', { translatable: true, startCase: true }, "Aujourd'hui"],
  ['fr_ca', 'oil', { translatable: true, toTitleCase: true }, "Niveau d'huile, sous-total"],
  ['fr_ca', 'network', { translatable: true }, 'réseau Rudvalen'],
  ['fr_ca', 'network', { translatable: true, capitalize: true }, 'Réseau Rudvalen'],
  ['fr_ca', 'left', { translatable: true }, 'DEF restant'],
  ['fr_ca', 'push', { translatable: true, startCase: true }, 'Notifications push'],
  ['fr_ca', 'hard_brake', { startCase: true }, 'Hard Brake'],
  ['es', 'leave', { translatable: true, startCase: true }, '¿Querés salir? Guardá antes.'],
  ['es', 'filling', { translatable: true, startCase: true }, 'Carga de AdBlue'],
])('in %s "%s" with %o reads "%s"', async (language, text, flags, shown) => {
  await i18n.changeLanguage(language);
  expect(shownText(text, flags, i18n.t)).toBe(shown);
});

test.each([
  ['fr_ca', 'réseau Rudvalen', 'Réseau Rudvalen', 'Réseau Rudvalen'],
  ['fr_ca', 'fuel station', 'Fuel Station', 'Fuel Station'],
  ['tr', 'AdBlue seviyesi', 'AdBlue Seviyesi', 'AdBlue Seviyesi'],
  ['es', 'toll-free plaza', 'Toll-free Plaza', 'Toll-Free Plaza'],
])('in %s the formats show "%s" as "%s" and "%s"', async (language, text, capitalised, titled) => {
  await i18n.changeLanguage(language);
  expect(capitalize(text, true)).toBe(capitalised);
  expect(toTitleCase(text)).toBe(titled);
});

test('an accent ends no word', () => {
  expect(toTitleCase('véhicules')).toBe('Véhicules');
});
