import { WAIT_LIMIT } from '@/core/http/limits';
import { getGeofenceObject } from '@/features/data/geofenceList/state/normalizeGeofences';
import type { GeofenceObject, GeofenceRecord, SentShape } from '@/features/data/geofenceList/types';
import type { Coordinate } from '@/platform/map/types';
import { fetchAllGeofences } from './fetchAllGeofences';

/** Degrees; about a metre. */
const TOLERANCE = 1e-5;

const isAt = (place: Coordinate | undefined, sent: SentShape['center']) =>
  place !== undefined &&
  sent !== undefined &&
  Math.abs(place.latitude - sent.lat) < TOLERANCE &&
  Math.abs(place.longitude - sent.lng) < TOLERANCE;

const hasShape = ({ fence_center, radius, points = [] }: GeofenceRecord, sent: SentShape) =>
  sent.points
    ? sent.points.every((corner) => points.some((point) => isAt(point, corner)))
    : radius === sent.radius && isAt(fence_center, sent.center);

async function listNamed(name: string, accountId: string | null | undefined) {
  const { items } = await fetchAllGeofences({ query: name.trim(), accountId }, { timeout: WAIT_LIMIT });
  return items.map(getGeofenceObject);
}

/** Whether a geofence is there as it was sent; nothing if not. */
export async function findSaved(
  { id, name, gobj }: GeofenceObject,
  accountId: string | null | undefined,
): Promise<true | undefined> {
  const isIt = (record: GeofenceRecord) =>
    (!id || record.id === id) && record.tag?.trim() === name.trim() && hasShape(record, gobj);
  return (await listNamed(name, accountId)).some(isIt) || undefined;
}

/** Whether a geofence is gone; nothing if not. */
export async function findDeleted(
  { id, tag = '*' }: GeofenceRecord,
  accountId: string | null | undefined,
): Promise<true | undefined> {
  return !(await listNamed(tag, accountId)).some((record) => record.id === id) || undefined;
}
