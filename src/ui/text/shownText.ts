import { convertToHiddenText } from '@/core/format/text';
import type { Translate } from '@/i18n/createI18n';
import { toLowerCase, toUpperCase } from '@/i18n/letterCase';
import { capitalizeWords, startCase, withOneCapital } from './textCase';

export interface TextFlags {
  /** Shows the translation as it is; no casing applies. */
  translate?: boolean;
  /** Shows the translation in lower case, then cased as the other flags say. */
  translatable?: boolean;
  /** With `translatable`: looks the text up in lower case. */
  lowerBeforeTranslate?: boolean;
  capitalize?: boolean;
  startCase?: boolean;
  toTitleCase?: boolean;
  toUpper?: boolean;
  /** Masks everything but the blanks. */
  hiddenText?: boolean;
}

export function shownText(text: string, flags: TextFlags, t: Translate): string {
  if (flags.hiddenText) return convertToHiddenText(text);
  if (flags.translate) return t(text);

  const key = flags.lowerBeforeTranslate ? text.toLowerCase() : text;
  const casings = [
    flags.capitalize && withOneCapital,
    flags.startCase && startCase,
    flags.toTitleCase && capitalizeWords,
    flags.toUpper && toUpperCase,
  ];
  return casings.reduce(
    (shown, casing) => (casing ? casing(shown) : shown),
    flags.translatable ? toLowerCase(t(key)) : text,
  );
}
