import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { pathOf } from '@/core/http/pathOf';
import type { Assignment } from '../types';

async function send(path: string, overrides: ConfigOverrides) {
  const { baseUrl, token } = getConfig(overrides);
  return requireSuccess(await httpPost<ResponseEnvelope>(baseUrl + path, { token, body: {} }));
}

/** The server releases the driver from the vehicle before. */
export const assignDriverAPI = ({ driverId, vehicleId = '', ...overrides }: Assignment & ConfigOverrides) =>
  send(pathOf`driver/${driverId}/vehicle/${vehicleId}/assign?`, overrides);

export const unassignDriverAPI = (options: Assignment & ConfigOverrides) =>
  send(pathOf`driver/${options.driverId}/unassign?`, options);
