import type { Translate } from './createI18n';

/** A title that the back end gave or that was made of an id: its capitals need not be those of its key. */
export function translateTitle(title: string, t: Translate): string {
  const key = [title, title.toLowerCase()].find((candidate) => t(candidate) !== candidate);
  return key === undefined ? title : t(key);
}
