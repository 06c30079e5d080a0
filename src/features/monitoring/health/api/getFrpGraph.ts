import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { HealthAlgorithm } from '@/core/records/vehicle';

/** The fuel rail pressure as it is now. */
export async function getFrpGraphAPI(vehicleId: string) {
  const { baseUrl, token } = getConfig();
  const url = baseUrl + pathOf`streaming/graph/frp/${vehicleId}`;
  return requireSuccess(await httpGet<ResponseEnvelope<HealthAlgorithm>>(url, { token }));
}
