import { removeSpaces } from '@/core/format/text';
import type { Coordinate } from '@/platform/map/types';

const PAIR = /^(-?\d+(?:\.\d+)?),\s*(-?\d+(?:\.\d+)?)$/;

/** Reads "latitude,longitude" by its form alone: "95,200" passes, and moves no map. */
export function readCoordinatePair(text: string): Coordinate | undefined {
  const pair = PAIR.exec(removeSpaces(text));
  return pair ? { latitude: Number(pair[1]), longitude: Number(pair[2]) } : undefined;
}

export const writeCoordinatePair = ({ latitude, longitude }: Coordinate) => `${latitude},${longitude}`;
