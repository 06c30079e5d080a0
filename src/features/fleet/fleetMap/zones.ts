import { startCase } from '@/ui/text/textCase';

const ZONE_KINDS: readonly unknown[] = ['area_office', 'zone'];

/** "North-East2" and "north east 2" are one name. */
const normalise = (name: string) => startCase(name).toLowerCase();

/** The id of the zone or area office that a typed text names in full; of two with one name the later. */
export function findZoneId(groups: readonly { id: string; name?: string; label?: string }[], text: string) {
  const wanted = normalise(text);
  return groups.findLast(
    ({ name = '', label }) => wanted && ZONE_KINDS.includes(label) && normalise(name) === wanted,
  )?.id;
}

/** "West | Pune"; without the prefix that the maker puts before the names of its area offices. */
export const getZoneLine = ({ zone, area_office }: { zone?: string; area_office?: string }) =>
  [zone, area_office?.replace(/KVR /gi, '')].filter(Boolean).join(' | ');
