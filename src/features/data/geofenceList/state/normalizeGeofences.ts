import { toListPaging } from '@/core/store/listPaging';
import type { GeofenceListAnswer, GeofenceRecord } from '../types';

const BOOKKEEPING = ['__createdby', '__lastcreatedtime', '__lastupdatetime', '__thirdParty', '__updatedby'];

export function getGeofenceObject(received: GeofenceRecord): GeofenceRecord {
  const geofence = { ...received };
  for (const field of BOOKKEEPING) delete geofence[field];
  return geofence;
}

/** The back end takes a record as it gave it. */
export const reverseGeofenceObject = (geofence?: GeofenceRecord): Partial<GeofenceRecord> => ({
  ...geofence,
});

export const normalizeGeofences = ({ gf = [], paging }: GeofenceListAnswer = {}) => ({
  list: gf.map(({ id }) => id),
  paging: toListPaging(paging),
  entities: {
    geofences: Object.fromEntries(gf.map((geofence) => [geofence.id, getGeofenceObject(geofence)])),
  },
});

export type NormalisedGeofences = ReturnType<typeof normalizeGeofences>;
