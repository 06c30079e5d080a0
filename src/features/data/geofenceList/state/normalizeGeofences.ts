import { toListPaging } from '@/core/store/listPaging';
import type { Coordinate } from '@/platform/map/types';
import type { GeofenceListAnswer, GeofenceRecord } from '../types';

const BOOKKEEPING = ['__createdby', '__lastcreatedtime', '__lastupdatetime', '__thirdParty', '__updatedby'];

/** Some geofences were stored with their degrees as texts. */
const inNumbers = (point: Coordinate): Coordinate => ({
  ...point,
  latitude: Number(point.latitude),
  longitude: Number(point.longitude),
});

export function getGeofenceObject(received: GeofenceRecord): GeofenceRecord {
  const geofence = { ...received };
  for (const field of BOOKKEEPING) delete geofence[field];
  // A name of digits alone may come as a number.
  if (received.tag) geofence.tag = String(received.tag);
  if (received.fence_center) geofence.fence_center = inNumbers(received.fence_center);
  if (Array.isArray(received.points)) geofence.points = received.points.map(inNumbers);
  return geofence;
}

/** The back end takes a record as it gave it. */
export const reverseGeofenceObject = (geofence?: GeofenceRecord): Partial<GeofenceRecord> => ({
  ...geofence,
});

export function normalizeGeofences({ gf, paging }: GeofenceListAnswer = {}) {
  const received = gf ?? [];
  return {
    list: received.map(({ id }) => id),
    paging: toListPaging(paging),
    entities: {
      geofences: Object.fromEntries(received.map((geofence) => [geofence.id, getGeofenceObject(geofence)])),
    },
  };
}

export type NormalisedGeofences = ReturnType<typeof normalizeGeofences>;
