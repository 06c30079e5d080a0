import type { TranslationTable } from './types';

/** The mixed spellings are the codes that phones have stored and the back end reads. */
export const LanguageCodes = {
  EN: 'en',
  EN_IN: 'en-IN',
  TR: 'tr',
  VI: 'vi',
  HI: 'hi',
  ES: 'es',
  EN_US: 'en_US',
  EN_CA: 'en_CA',
  FR_CA: 'fr_ca',
  TL: 'tl',
  CEB: 'ceb',
} as const;

export type LanguageCode = (typeof LanguageCodes)[keyof typeof LanguageCodes];

export const CountryCodes = {
  INDIA: 'in',
  TURKEY: 'tr',
  VIETNAM: 'vi',
  SPAIN: 'es',
  US: 'us',
  CANADA: 'ca',
} as const;

type CountryCode = (typeof CountryCodes)[keyof typeof CountryCodes];

/** The language of an API region whose users don't speak the fallback. */
export const RegionWiseLanguage = { us: LanguageCodes.EN_US } as const;

interface LanguageInfo {
  name: string;
  nativeName?: string;
  /** Brings the texts when the language is chosen. */
  resource: () => Promise<{ default: TranslationTable }>;
  flag?: string;
  countryCode?: CountryCode;
  enabled: boolean;
}

const loadEnglish = () => import('./tables/en');

/**
 * The app reads only `resource`. Which languages it offers is decided in `languagesList.ts`; `enabled` doesn't tell,
 * and like the other fields it is fixed from outside.
 */
export const languagesInfo: Readonly<Record<LanguageCode, LanguageInfo>> = {
  en_US: {
    name: 'English (US)',
    nativeName: 'English (US)',
    resource: () => import('./tables/en_US'),
    flag: '🇺🇸',
    countryCode: CountryCodes.US,
    enabled: true,
  },
  en_CA: {
    name: 'English (CA)',
    nativeName: 'English (CA)',
    resource: () => import('./tables/en_CA'),
    flag: '🇨🇦',
    countryCode: CountryCodes.CANADA,
    enabled: true,
  },
  fr_ca: {
    name: 'French (CA)',
    nativeName: 'Français Québécois (CA)',
    resource: () => import('./tables/fr_ca'),
    flag: '🇨🇦',
    countryCode: CountryCodes.CANADA,
    enabled: true,
  },
  es: {
    name: 'Spanish',
    nativeName: 'Rioplatense Spanish (AR)',
    resource: () => import('./tables/es'),
    flag: '🇪🇸',
    countryCode: CountryCodes.SPAIN,
    enabled: true,
  },
  tr: {
    name: 'Turkish',
    nativeName: 'Türkçe (TR)',
    resource: () => import('./tables/tr'),
    flag: '🇹🇷',
    countryCode: CountryCodes.TURKEY,
    enabled: true,
  },
  en: {
    name: 'English',
    nativeName: 'English',
    resource: loadEnglish,
    flag: '🇮🇳',
    countryCode: CountryCodes.INDIA,
    enabled: true,
  },
  'en-IN': {
    name: 'English (IN)',
    nativeName: 'English (IN)',
    resource: loadEnglish,
    flag: '🇮🇳',
    countryCode: CountryCodes.INDIA,
    enabled: false,
  },
  vi: {
    name: 'Vietnamese',
    nativeName: 'Tiếng Việt',
    resource: () => import('./tables/vi'),
    flag: '🇻🇳',
    countryCode: CountryCodes.VIETNAM,
    enabled: false,
  },
  hi: {
    name: 'Hindi',
    nativeName: 'हिन्दी',
    resource: () => import('./tables/hi'),
    flag: '🇮🇳',
    countryCode: CountryCodes.INDIA,
    enabled: false,
  },
  tl: { name: 'Tagalog', resource: () => import('./tables/tl'), enabled: true },
  ceb: { name: 'Cebuano', resource: () => import('./tables/ceb'), enabled: true },
};

const isLanguageCode = (code: string): code is LanguageCode => Object.hasOwn(languagesInfo, code);

/** The texts of a language; none for a language that the app has no texts of. */
export async function loadTable(code: string): Promise<TranslationTable | undefined> {
  return isLanguageCode(code) ? (await languagesInfo[code].resource()).default : undefined;
}
