import type { Paging } from '@/core/http/fetchAllPages';
import type { GeofenceListAnswer, GeofenceRecord } from '../types';

export interface GeofencePaging extends Paging {
  /** Numbers of the page's first and last geofence, counted from 1. */
  start?: number;
  end?: number;
  pages?: number;
}

const BOOKKEEPING = ['__createdby', '__lastcreatedtime', '__lastupdatetime', '__thirdParty', '__updatedby'];

export function getGeofenceObject(received: GeofenceRecord): GeofenceRecord {
  const geofence = { ...received };
  for (const field of BOOKKEEPING) delete geofence[field];
  return geofence;
}

/** The back end may send its figures as texts. */
function toPaging(received: Paging): GeofencePaging {
  const [pnum, psize, total] = [Number(received.pnum), Number(received.psize), Number(received.total)];
  return {
    pnum,
    total,
    psize,
    start: (pnum - 1) * psize + 1,
    end: Math.min(pnum * psize, total),
    pages: Math.ceil(total / psize),
  };
}

export const normalizeGeofences = ({ gf = [], paging }: GeofenceListAnswer = {}) => ({
  list: gf.map(({ id }) => id),
  paging: paging ? toPaging(paging) : {},
  entities: {
    geofences: Object.fromEntries(gf.map((geofence) => [geofence.id, getGeofenceObject(geofence)])),
  },
});

export type NormalisedGeofences = ReturnType<typeof normalizeGeofences>;
