/*
 * Gets the options of one filter kind for a search text, from the kind's own loader if it has one
 * and otherwise from its fixed list. The fixed list is first cut down to what suits the build and
 * the account, then searched by translated label.
 */
import { isZeltBuild } from '@/core/env/variants';
import type { Translate } from '@/i18n/createI18n';
import { toUpperCase } from '@/i18n/letterCase';
import type { FilterDefinition, FilterOption, LoaderContext } from '../types';
import { matchingLabels } from './localOptions';

interface Setting {
  context: LoaderContext;
  isEvAccount: boolean;
  t: Translate;
}

/** What the filters screen offers of one kind for a search text. */
export async function loadOptions(
  entry: FilterDefinition,
  text: string,
  { context, isEvAccount, t }: Setting,
): Promise<readonly FilterOption[]> {
  // No `params` are passed from here, so loaders that read them use their defaults.
  if (entry.getOptionsAsync) return entry.getOptionsAsync(text, undefined, context);

  const options: readonly FilterOption[] = entry.options ?? [];
  const offered = options.filter(
    ({ group }) => !(group === 'fuel' && isZeltBuild) && !(group === 'ev_charged' && !isEvAccount),
  );
  // Without a text the labels come back as they are defined; a search returns them translated.
  if (!text) return offered;
  // People search for what they read.
  return matchingLabels(
    offered.map((option) => ({ ...option, label: toUpperCase(t(option.label.toLowerCase())) })),
    text,
  );
}
