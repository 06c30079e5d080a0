/*
 * Puts a driver on a vehicle or takes the driver off, each by a POST with an empty body. The IDs
 * travel in the path alone, and the caller's config overrides go along with the request.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import type { Assignment } from '../types';

async function send(path: string, overrides: ConfigOverrides) {
  return postOwn<ResponseEnvelope>(path, {}, { as: overrides, without: 'account' });
}

/** The server releases the driver from the vehicle before. */
export const assignDriverAPI = ({ driverId, vehicleId = '', ...overrides }: Assignment & ConfigOverrides) =>
  send(pathOf`driver/${driverId}/vehicle/${vehicleId}/assign?`, overrides);

export const unassignDriverAPI = (options: Assignment & ConfigOverrides) =>
  send(pathOf`driver/${options.driverId}/unassign?`, options);
