/*
 * Turns a box into scaled edges: x 100, width 60 and divisor 2 give left 50 and right 80.
 */
import type { Bounds, Box } from './types';

export function toRelativeBounds({ x, y, width, height }: Box, divisor: number): Bounds {
  'worklet';
  return {
    left: x / divisor,
    top: y / divisor,
    right: (x + width) / divisor,
    bottom: (y + height) / divisor,
  };
}
