interface LevelColors {
  high: string;
  middle: string;
  low: string;
}

/** By how full a tank is, from 0 to 1. An unknown share counts as low. */
export function getLevelColor(ratio: number, { high, middle, low }: LevelColors): string {
  if (ratio > 0.5) return high;
  return ratio > 0.2 ? middle : low;
}
