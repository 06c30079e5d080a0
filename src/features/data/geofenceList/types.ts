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
  fence_tag_type?: string | { value?: string; label?: string };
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
  gf?: GeofenceRecord[] | null;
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

/** Worked out in the app, where the back end's answer is a list. */
export interface LocalNearestEntry {
  id: string;
  /** Metres to its centre, which `location` names. */
  distance: number;
  location: { lat?: number; lng?: number };
}

export interface VehicleDistance {
  id: string;
  /** Metres from a geofence's centre. */
  distance: number;
  tag?: string;
}

export interface NearbyHub extends GeofenceRecord {
  /** Metres from the vehicle in focus to its centre. */
  distanceFromVehicle: number;
}

interface SentPoint {
  lat: number;
  lng: number;
}

/** A centre with a radius, or corners. */
export interface SentShape {
  center?: SentPoint;
  radius?: number;
  points?: SentPoint[];
}

interface SentGeofence extends SentShape {
  options: { isHub: boolean };
  name: string;
  addTags: string[];
  apply_all: boolean;
  fence_tag_type: string;
  is_hub: boolean;
}

/** What the form hands over. A change has an id, and repeats the fields of `gobj` beside it. */
export interface GeofenceObject extends Partial<SentGeofence> {
  gobj: SentGeofence;
  name: string;
  isHub: boolean;
  is_hub: boolean;
  id?: string;
  update?: boolean;
}
