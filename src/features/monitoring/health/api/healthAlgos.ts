/*
 * Fetches the results of the health algorithms for a vehicle or for a single trip. Both calls
 * build their path and share one request; only the trip insists on its ids.
 */
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag } from '@/core/http/query';
import type { HealthAlgosAnswer } from '../types';

export interface HealthAlgosRequest {
  accId?: string | null;
  dpf?: boolean;
}

async function getHealthAlgosAt(path: string, { accId, dpf }: HealthAlgosRequest, signal?: AbortSignal) {
  return getOwn<HealthAlgosAnswer>(
    `${path}?`,
    // The account is named here and once more by the request function, which is how the back end knows this address.
    { acc_id: accId ?? '', dpf: flag(dpf) },
    { as: { accountId: accId || undefined }, signal },
  );
}

export const getVehicleHealthAlgosAPI = (
  { vehicleId = '', ...request }: HealthAlgosRequest & { vehicleId?: string },
  signal?: AbortSignal,
) => getHealthAlgosAt(pathOf`vehicle/${vehicleId}/health_algos`, request, signal);

export async function getTripHealthAlgosAPI(
  { tripId, ...request }: HealthAlgosRequest & { tripId?: string },
  signal?: AbortSignal,
) {
  // Both checks come before the request, and as the function is async they reject the promise
  // instead of throwing at the call.
  if (!tripId) throw new Error('Trip id is mandatory to get trip health algo data');
  if (!request.accId) throw new Error('accId is mandatory to get trip health algo data');
  return getHealthAlgosAt(pathOf`trip/${tripId}/gethealthalgos`, request, signal);
}
