import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { flag, withQuery } from '@/core/http/query';
import type { HealthAlgosAnswer } from '../types';

export interface HealthAlgosRequest {
  accId?: string | null;
  dpf?: boolean;
}

async function getHealthAlgosAt(path: string, { accId, dpf }: HealthAlgosRequest, signal?: AbortSignal) {
  const { baseUrl, token, accountId } = getConfig();
  // The account is named here and once more by the request function, which is how the back end knows this address.
  const url = withQuery(`${baseUrl}${path}?`, { acc_id: accId ?? '', dpf: flag(dpf) });
  return requireSuccess(
    await httpGet<HealthAlgosAnswer>(url, { token, accountId: accId || accountId, signal }),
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
  if (!tripId) throw new Error('Trip id is mandatory to get trip health algo data');
  if (!request.accId) throw new Error('accId is mandatory to get trip health algo data');
  return getHealthAlgosAt(pathOf`trip/${tripId}/gethealthalgos`, request, signal);
}
