import type { Coordinate, Region } from '@/platform/map/types';

/** Degrees that a map spans around one vehicle or the phone. */
export const LAT_LONG_DELTA = 0.04;

export const regionAround = ({ latitude, longitude }: Coordinate, span = LAT_LONG_DELTA): Region => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** Leaves a margin: 1.5 shows half as much again. */
export const widenRegion = (region: Region, factor: number): Region => ({
  ...region,
  latitudeDelta: region.latitudeDelta * factor,
  longitudeDelta: region.longitudeDelta * factor,
});

/** What a map shows before it knows of any vehicle. */
export const initialIndiaRegion = regionAround({ latitude: 21.162642, longitude: 82.680239 }, 24);
export const initialAmericanRegion = regionAround({ latitude: 36.8057794, longitude: -104.3499992 }, 24);

/** All of India with its neighbours, for a map that has no place to show. */
export const defaultRegionIndia: Region = {
  latitude: 17.240676762663814,
  longitude: 82.3199057020247,
  latitudeDelta: 57.21325202128018,
  longitudeDelta: 33.51316262036562,
};

/** Whether it names a place and has an extent; 0 counts as missing. */
export const isValidRegion = (region: Region | null | undefined): region is Region =>
  Boolean(region?.latitude && region.longitude && region.latitudeDelta && region.longitudeDelta);
