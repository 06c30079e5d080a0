/*
 * Holds the languages offered for choice, in the order the list shows them, and picks the default
 * by time zone. Both defaults are rows of the list too, so the default always has a row to check.
 */
import { isNorthAmericanTimezone } from '@/core/env/timeZones';
import { type LanguageCode, LanguageCodes } from '@/i18n/languages';
import { getFlag } from '@/ui/media/getFlag';

export interface OfferedLanguage {
  /** In the language itself, so never translated. */
  name: string;
  imageSrc: { uri: string };
  /**
   * Serves as the language's identity: it is stored, compared and used as the React key, so no two
   * rows may share one.
   */
  code: LanguageCode;
}

/**
 * Carries the plain English code, so a stored en shows as English (IN).
 */
const ENGLISH_IN: OfferedLanguage = {
  name: 'English (IN)',
  imageSrc: getFlag('in'),
  code: LanguageCodes.EN,
};
const ENGLISH_US: OfferedLanguage = {
  name: 'English (US)',
  imageSrc: getFlag('us'),
  code: LanguageCodes.EN_US,
};

export const LANGUAGES_LIST: readonly OfferedLanguage[] = [
  ENGLISH_IN,
  ENGLISH_US,
  { name: 'English (CA)', imageSrc: getFlag('ca'), code: LanguageCodes.EN_CA },
  { name: 'Français Québécois (CA)', imageSrc: getFlag('ca'), code: LanguageCodes.FR_CA },
  { name: 'Rioplatense Spanish (AR)', imageSrc: getFlag('ar'), code: LanguageCodes.ES },
  { name: 'Türkçe (TR)', imageSrc: getFlag('tr'), code: LanguageCodes.TR },
];

/** What the button shows while nothing that is offered has been chosen. */
export const getDefaultLanguage = () => (isNorthAmericanTimezone() ? ENGLISH_US : ENGLISH_IN);
