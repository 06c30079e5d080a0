import type { AccountRecord } from '@/core/records/account';
import type { DealershipOptions } from '@/features/data/accountList/api/dealershipAccounts';
import type { Coordinate } from '@/platform/map/types';

/** A dealer or workshop. Position and distance are added by a search around a place. */
export interface ServiceNetworkAccount extends AccountRecord, Partial<Coordinate> {
  /** Metres. */
  distanceFromCurrentLocation?: number;
  locationCoordinates?: Coordinate;
}

export interface NetworkSearch extends DealershipOptions {
  /** Its coordinates are no numbers for a vehicle without a position. */
  location?: Coordinate;
}
