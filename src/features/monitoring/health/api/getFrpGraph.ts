/*
 * Fetches one vehicle's rail pressure graph, with the id escaped for the path and the account left
 * out of the request.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { HealthAlgorithm } from '@/core/records/vehicle';

/** The fuel rail pressure as it is now. */
export async function getFrpGraphAPI(vehicleId: string) {
  return getOwn<ResponseEnvelope<HealthAlgorithm>>(
    pathOf`streaming/graph/frp/${vehicleId}`,
    {},
    { without: 'account' },
  );
}
