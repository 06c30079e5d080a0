import type { ResponseEnvelope } from '@/core/http/envelope';
import type { Paging } from '@/core/http/fetchAllPages';
import type { Coordinate } from '@/platform/map/types';

export interface GeofenceRecord {
  id: string;
  /** Its name. */
  tag?: string;
  /** Of circles and polygons alike. */
  fence_center?: Coordinate;
  /** Metres. With a radius other than 0 it is a circle, else the polygon of `points`. */
  radius?: number;
  points?: Coordinate[];
  is_hub?: boolean;
  fence_tag_type?: string | { value: string; label: string };
  [field: string]: unknown;
}

export interface GeofenceListFilters {
  psize?: number;
  pnum?: number;
  otv_tab?: boolean | null;
  query?: string;
  /** The current account unless given. */
  accountId?: string | null;
}

export interface GeofenceListAnswer extends ResponseEnvelope {
  gf?: GeofenceRecord[];
  paging?: Paging;
}

export type GeofenceTypesAnswer = ResponseEnvelope<{ types?: Record<string, unknown> }>;

export interface NearestGeofenceDistance {
  hub_id?: string;
  hub_name?: string;
  /** Metres; 0 inside it. */
  distance?: number;
}

/** By vehicle, the nearest first. */
export type NearestGeofences = Record<string, NearestGeofenceDistance[]>;

export interface NearestGeofenceOptions {
  vids: readonly string[];
  lastloc?: boolean;
  geofenceCount?: number;
  distance?: number;
  accountId?: string | null;
}
