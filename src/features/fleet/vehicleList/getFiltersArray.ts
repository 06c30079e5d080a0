/*
 * Pairs each filter with the condition for offering it, then keeps the names that pass, in the
 * table's order.
 */
import { isZeltBuild } from '@/core/env/variants';
import type { FilterName } from '@/features/shared/filters/types';

/** The kinds of filter that the list offers. */
export function getFiltersArray(
  isOtvTab: boolean,
  isDpfEnabled: boolean,
  isOemAccount: boolean,
  isParentOem: boolean,
): FilterName[] {
  const isMaker = isOemAccount && isParentOem;
  const offers: [FilterName, boolean][] = [
    ['models', true],
    ['groups', !isZeltBuild],
    ['hubs', !isOtvTab],
    ['health', true],
    ['dpfhealthfilter', isDpfEnabled],
    ['zone', isMaker],
    ['area_office', isMaker],
    ['dealer_name', isMaker],
  ];
  // flatMap drops an empty array and keeps a bare name, so filtering needs no second pass.
  return offers.flatMap(([name, isOffered]) => (isOffered ? name : []));
}
