import type { Converter } from '@/core/units/convert';

export const MOST_KILOMETRES = 50;

/** The typed range in kilometres, unrounded: else 50.1 would pass the limit. What is no positive number has none. */
export const readRange = (text: string, Distance: Converter): number =>
  Math.max(0, Distance(text, { providedIn: Distance.unit, requiredIn: 'km', decimalPlaces: null }) || 0);
