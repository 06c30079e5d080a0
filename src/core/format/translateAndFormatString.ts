import type { Translate } from '@/i18n/createI18n';
import { toLowerCase, toUpperCase } from '@/i18n/letterCase';
import { capitalizeFirstChar } from './text';

/** In the order in which they apply. In spite of its name, "capitalize" does so to every letter. */
const CASINGS = [
  ['capitalize', toUpperCase],
  ['toLowerCase', toLowerCase],
  ['toUpperCase', toUpperCase],
  ['capitalizeFirstLetter', capitalizeFirstChar<string>],
] as const;

type Format = Partial<Record<(typeof CASINGS)[number][0] | 'lowerBeforeTranslate', boolean>>;

export function translateAndFormatString(
  key: string | undefined,
  t: Translate,
  format: Format = {},
  values?: Parameters<Translate>[1],
): string {
  const translated = t((format.lowerBeforeTranslate ? key?.toLowerCase() : key) ?? '', { ...values }) || '';
  return CASINGS.reduce((text, [name, change]) => (format[name] ? change(text) : text), translated);
}
