import type { Coordinate, Insets, Region } from './types';

/** Degrees; a region without extent, as one vehicle has it, is shown this wide. */
const SMALLEST_SPAN = 0.002;
/** Where the flat map ends. */
const LAST_LATITUDE = 85;
/** Share of the map that insets must leave, on a phone that lies on its side too. */
const LEAST_FREE = 0.25;

export const WHOLE_EARTH: Region = { latitude: 0, longitude: 0, latitudeDelta: 140, longitudeDelta: 300 };

/** The phones' maps end the app on anything else. */
export const isOnEarth = ({ latitude, longitude }: Coordinate) =>
  Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

/** The region as a map can show it. */
export function toShowable(region: Region): Region | undefined {
  if (!isOnEarth(region)) return undefined;
  const latitude = Math.max(-LAST_LATITUDE, Math.min(LAST_LATITUDE, region.latitude));
  const span = (wanted: number, most: number) => Math.max(SMALLEST_SPAN, Math.min(wanted || 0, most));
  return {
    latitude,
    longitude: region.longitude,
    latitudeDelta: span(region.latitudeDelta, 2 * (LAST_LATITUDE - Math.abs(latitude))),
    longitudeDelta: span(region.longitudeDelta, 359),
  };
}

/** The sum of the insets, shrunk where they would leave too little of a map of that size. */
export function fitInsets(width: number, height: number, ...all: (Insets | undefined)[]): Required<Insets> {
  const sum = (side: keyof Insets) => all.reduce((total, insets) => total + (insets?.[side] ?? 0), 0);
  const scale = (covered: number, size: number) =>
    covered ? Math.min(1, (size * (1 - LEAST_FREE)) / covered) : 1;
  const across = scale(sum('left') + sum('right'), width);
  const down = scale(sum('top') + sum('bottom'), height);
  return {
    top: sum('top') * down,
    bottom: sum('bottom') * down,
    left: sum('left') * across,
    right: sum('right') * across,
  };
}
