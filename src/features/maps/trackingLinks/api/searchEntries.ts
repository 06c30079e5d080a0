import { withoutSessionOverrides } from '@/core/http/withoutSessionOverrides';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { FIRST_PAGE, isShareable } from '../entries';

/** Searches within the list that `base` asked for, and fetches the vehicle `alsoId` whatever its subscription. */
export async function searchEntries(
  base: VehicleListQuery,
  text: string,
  signal: AbortSignal,
  alsoId?: string,
) {
  const options = { ...withoutSessionOverrides(base), getAccountNames: true, pnum: 1, signal };
  const [found, also] = await Promise.all([
    getVehicleListAPI({
      ...options,
      psize: FIRST_PAGE,
      lastLoc: true,
      algos_only: true,
      sort_by_health: true,
      query: text,
    }),
    alsoId ? getVehicleListAPI({ ...options, vids: [alsoId] }) : undefined,
  ]);
  return { found: (found.v ?? []).filter(isShareable), also: also?.v?.[0] };
}
