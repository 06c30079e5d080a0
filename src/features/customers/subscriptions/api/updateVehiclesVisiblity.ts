import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import type { VisibilityChange } from '../types';

export async function updateVehiclesVisiblity({ vehicles, target = 'vehicle' }: VisibilityChange) {
  const { baseUrl, token } = getConfig();
  const url = baseUrl + pathOf`subscription/status/${target}?`;
  return requireSuccess(await httpPost<ResponseEnvelope>(url, { token, body: vehicles }));
}
