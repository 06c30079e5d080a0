import type { AccountId } from '@/core/http/sendOnce';
import type { GeofenceObject, GeofenceRecord, SentShape } from '@/features/data/geofenceList/types';
import type { Coordinate } from '@/platform/map/types';
import { readTagType } from '../tagTypes';
import { listNamed } from './listNamed';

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

/** Whether a changed geofence also has the new hub mark and tag type, and none of the corners that were taken away. */
const hasTheRest = (record: GeofenceRecord, { is_hub, gobj: { points, fence_tag_type } }: GeofenceObject) =>
  Boolean(record.is_hub) === is_hub &&
  (readTagType(record.fence_tag_type, 'value') ?? '') === fence_tag_type &&
  (!points || (record.points ?? []).every((point) => points.some((corner) => isAt(point, corner))));

/**
 * Whether a geofence is there as it was sent. A new one is known by its name and shape: a stricter look
 * could miss it, and it would be added twice. A change may have left both as they were.
 */
export async function isSaved(sent: GeofenceObject, accountId: AccountId): Promise<boolean> {
  const { id, name, gobj } = sent;
  const isIt = (record: GeofenceRecord) =>
    record.tag?.trim() === name.trim() &&
    hasShape(record, gobj) &&
    (!id || (record.id === id && hasTheRest(record, sent)));
  return (await listNamed(name, accountId)).some(isIt);
}

export async function isDeleted({ id, tag }: GeofenceRecord, accountId: AccountId): Promise<boolean> {
  return !(await listNamed(tag || '*', accountId)).some((record) => record.id === id);
}
