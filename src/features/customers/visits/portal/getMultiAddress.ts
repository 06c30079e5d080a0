import { getAddressAPI } from '@/core/geo/getAddress';
import type { Coordinate } from '@/platform/map/types';

/** Addresses by id. A place whose look-up fails is left out. */
export async function getMultiAddress(
  places: readonly (Coordinate & { id: string })[],
): Promise<Record<string, string>> {
  const found = await Promise.all(
    places.map(async ({ id, latitude, longitude }) => {
      const answer = await getAddressAPI(latitude, longitude).catch(() => undefined);
      return answer?.address ? [[id, answer.address] as const] : [];
    }),
  );
  return Object.fromEntries(found.flat());
}
