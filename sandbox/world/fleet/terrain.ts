import { drawBetween } from './draw';
import type { Road } from './roads';
import { isUnderWay, type Stretch } from './stretches';

/** A road keeps its gradient for so long. */
const PIECE_KM = 2;
/** Percent up to which a road counts as flat. */
const FLAT = 2;
/** What rounding leaves of the next piece when a drive ends just at its beginning. */
const RESIDUE_KM = 1e-6;

/** Percent, seen from the road's beginning. Some roads cross the hills, others keep to the plain. */
const gradientOf = ({ name }: Road, piece: number): number =>
  drawBetween([2.5, 5.5], 0, name) * drawBetween([-1, 1], 1, name, piece);

interface Leg {
  km: number;
  gradient: number;
}

/** The pieces of road that a stretch covers, with their gradients as the vehicle meets them. */
function* legsOf({ segment, from, km }: Stretch): Generator<Leg> {
  const { road, fromKm, toKm, start, end } = segment;
  const direction = Math.sign(toKm - fromKm);
  const setsOut = fromKm + ((toKm - fromKm) * (from - start)) / (end - start);
  const low = Math.min(setsOut, setsOut + direction * km);
  for (let piece = Math.floor(low / PIECE_KM); piece * PIECE_KM < low + km; piece += 1) {
    const covered = Math.min(low + km, (piece + 1) * PIECE_KM) - Math.max(low, piece * PIECE_KM);
    if (covered > RESIDUE_KM) yield { km: covered, gradient: direction * gradientOf(road, piece) };
  }
}

/** The legs of some driving by their lie. What is uphill on the way out is downhill on the way back. */
export function terrainOf(stretches: readonly Stretch[]): Record<'uphill' | 'downhill' | 'flat', Leg[]> {
  const legs = stretches.filter(isUnderWay).flatMap((stretch) => [...legsOf(stretch)]);
  return {
    uphill: legs.filter(({ gradient }) => gradient > FLAT),
    downhill: legs.filter(({ gradient }) => gradient < -FLAT),
    flat: legs.filter(({ gradient }) => Math.abs(gradient) <= FLAT),
  };
}
