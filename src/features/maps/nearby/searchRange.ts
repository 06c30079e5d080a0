import type { Converter } from '@/core/units/convert';

export const MOST_KILOMETRES = 50;

/**
 * The typed range in kilometres, unrounded: else 50.1 would pass the limit. What is no positive number has none. Keypads
 * of some regions have a comma in place of the point.
 */
export function readRange(text: string, Distance: Converter): number {
  const range = text.replace(',', '.');
  return Math.max(
    0,
    Distance(range, { providedIn: Distance.unit, requiredIn: 'km', decimalPlaces: null }) || 0,
  );
}
