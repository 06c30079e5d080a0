import type { AccountRecord } from '@/core/records/account';
import type { Coordinate } from '@/platform/map/types';

/** A dealer or workshop. Position and distance are added by a search around a place. */
export interface ServiceNetworkAccount extends AccountRecord, Partial<Coordinate> {
  /** Metres. */
  distanceFromCurrentLocation?: number;
  locationCoordinates?: Coordinate;
}

export interface DealershipOptions {
  token?: string;
  baseUrl?: string;
  psize?: number;
  /** Only this page. */
  pnum?: number;
  getAll?: boolean;
  accIds?: readonly string[];
  status?: string;
  query?: string;
  stage?: string;
  typeFilter?: string;
  getRates?: boolean;
  getUserInfo?: boolean;
  searchDealerId?: boolean;
  groups?: string | readonly string[];
  parent?: string;
  /** Account types between commas. */
  type?: string;
  state?: string;
  city?: string;
  service_center?: boolean;
  isGenset?: boolean;
}

export interface NetworkSearch extends DealershipOptions {
  /** Its coordinates are no numbers for a vehicle without a position. */
  location?: Coordinate;
}
