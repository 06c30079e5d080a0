import type { Coordinate } from '@/platform/map/types';

const FIRST_CHARACTER = 63;
const GOES_ON = 32;
const PER_DEGREE = 1e5;

/** Each character holds five bits of a number, the lowest first; a number's own lowest bit is its sign. */
function readSteps(encoded: string): number[] {
  const steps: number[] = [];
  let [value, shift] = [0, 0];
  for (const character of encoded) {
    const bits = character.charCodeAt(0) - FIRST_CHARACTER;
    value |= (bits % GOES_ON) << shift;
    shift += 5;
    if (bits >= GOES_ON) continue;
    steps.push(value & 1 ? ~(value >> 1) : value >> 1);
    [value, shift] = [0, 0];
  }
  return steps;
}

/** The points of a text in the encoded polyline format. One that is cut off gives the points before the cut. */
export function decodePolyline(encoded: string): Coordinate[] {
  const steps = readSteps(encoded);
  let [latitude, longitude] = [0, 0];
  return Array.from({ length: Math.floor(steps.length / 2) }, (_, index) => {
    latitude += steps[2 * index] ?? 0;
    longitude += steps[2 * index + 1] ?? 0;
    return { latitude: latitude / PER_DEGREE, longitude: longitude / PER_DEGREE };
  });
}
