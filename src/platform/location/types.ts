import type { Coordinate } from '@/platform/map/types';

export interface PositionOptions {
  highAccuracy: boolean;
  /** Milliseconds to wait for a fix. */
  timeout: number;
  /** Milliseconds that a known position may be old. */
  maximumAge: number;
}

export interface Location {
  /** Where the phone is; ask for the permission first. Android offers to turn its location services on. */
  getPosition(options: PositionOptions): Promise<Coordinate>;
}
