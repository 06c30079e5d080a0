import { ASSETS_URL } from '@/core/env/constants';

/** Images for engines that burn too lean or too rich, which no glyph tells apart. */
const PATHS = {
  critical_lean: 'misc/critical_lean.png',
  critical_rich: 'misc/critical_rich.png',
  minor_lean: 'misc/minor_lean.png',
  minor_rich: 'misc/minor_rich.png',
  major_lean: 'icons/misc/Major_Lean.png',
  major_rich: 'icons/misc/Major_Rich.png',
} as const;

export type AlgoIconName = keyof typeof PATHS;

export function getAlgoIcons(): Partial<Record<string, string>> {
  return Object.fromEntries(Object.entries(PATHS).map(([name, path]) => [name, `${ASSETS_URL}${path}`]));
}
