/** The value that this share of all values, from 0 to 1, doesn't exceed. */
export function percentile(values: readonly number[], share: number): number {
  const sorted = values.toSorted((one, other) => one - other);
  return sorted[Math.max(0, Math.ceil(sorted.length * share) - 1)] ?? Number.NaN;
}

export const median = (values: readonly number[]) => percentile(values, 0.5);

/**
 * The mean without the lowest and the highest value. Frames last whole refreshes of the screen, so their median would
 * jump by a third from three of them to four.
 */
export function middleMean(values: readonly number[]): number {
  const middle = values.toSorted((one, other) => one - other).slice(1, -1);
  return middle.reduce((sum, value) => sum + value, 0) / middle.length;
}
