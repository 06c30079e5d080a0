import { cloneElement, type ReactElement, type ReactNode, useSyncExternalStore } from 'react';
import { createI18n, type Translation } from './createI18n';
import { fillIn, type Values } from './fillIn';
import { loadTable } from './languages';
import english from './tables/en';

/** The one translation instance. Components take `t` from `useTranslation`, or they miss a switch. */
const i18n = createI18n(english, loadTable);

export default i18n;

/** The translation function and the current language; a switch draws the component again. */
export const useTranslation = (): Translation => useSyncExternalStore(i18n.subscribe, i18n.getTranslation);

interface TransProps {
  i18nKey: string;
  values?: Values;
  /** Component N draws the stretch between <N> and </N>. */
  components: readonly ReactElement[];
}

/** A text with marked stretches, to stand inside a text component. */
export function Trans({ i18nKey, values = {}, components }: TransProps): ReactNode {
  const { t } = useTranslation();
  // Values go in after the split: a tag that stands in a value is text.
  return t(i18nKey)
    .split(/(<\d+>.*?<\/\d+>)/)
    .map((piece) => {
      const [, index, marked = piece] = piece.match(/^<(\d+)>(.*)<\/\d+>$/) ?? [];
      const component = components[Number(index)];
      const text = fillIn(marked, values);
      return component ? cloneElement(component, { key: index }, text) : text;
    });
}
