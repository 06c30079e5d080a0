import { WAIT_LIMIT } from '@/core/http/limits';
import type { AccountId } from '@/core/http/sendOnce';
import { getGeofenceObject } from '@/features/data/geofenceList/state/normalizeGeofences';
import { fetchAllGeofences } from './fetchAllGeofences';

/** The geofences whose names hold a text; all of them for "*". */
export async function listNamed(name: string, accountId?: AccountId) {
  const { items } = await fetchAllGeofences({ query: name.trim(), accountId }, { timeout: WAIT_LIMIT });
  return items.map(getGeofenceObject);
}
