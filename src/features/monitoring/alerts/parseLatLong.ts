import type { Coordinate } from '@/platform/map/types';

const POINT = /POINT\((-?\d+(?:\.\d+)?) +(-?\d+(?:\.\d+)?)\)/;

/** The position in a text such as "POINT(73.85 18.52)", which names the longitude first. */
export function parseLatLong(text: string): Coordinate | null {
  const [, longitude, latitude] = POINT.exec(text) ?? [];
  return longitude && latitude ? { latitude: Number(latitude), longitude: Number(longitude) } : null;
}
