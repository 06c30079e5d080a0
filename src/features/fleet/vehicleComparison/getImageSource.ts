/*
 * Chooses the drawing for an item, either fixed by the item's icon or, for 'getFromValue', looked
 * up from the state that the entry names.
 */
import { replaceUnderScore } from '@/core/format/text';
import type { GlyphName } from '@/ui/icons/AppIcon';
import type { ComparisonItem } from './sections';

export type ImageSource = GlyphName | 'pie' | 'halfpie' | 'column';

/**
 * The keys are in lower case, as the lookup lowers the entry first.
 */
const GLYPHS_OF_STATES = new Map<string, GlyphName>([
  ['moving', 'vehicle_move'],
  ['idling', 'idling'],
  ['stopped', 'stoppage1'],
  ['parked', 'parked'],
  ['no fix', 'unauthorised_filling'],
  ['offline', 'no_wifi'],
  ['out of network', 'no_wifi'],
  ['on', 'on_toggle'],
  ['off', 'off_toggle'],
  ['connected', 'device_connected'],
  ['disconnected', 'device_diconnected'],
  ['no external power', 'no_plug'],
]);

/** What an item draws above an entry, if anything. */
export function getImageSource(icon: ComparisonItem['icon'], entry: unknown): ImageSource | undefined {
  // "Moving" finds 'vehicle_move'; a state that is not listed, or a missing entry, gives
  // undefined.
  if (icon === 'getFromValue') return GLYPHS_OF_STATES.get(replaceUnderScore(String(entry)).toLowerCase());
  return icon === 'speedometer' ? 'speed' : icon || undefined;
}
