interface SliderRange {
  min: number;
  max: number;
  /** 0 for none. */
  step: number;
}

export const clampToRange = (value: number, { min, max }: SliderRange) => Math.max(min, Math.min(max, value));

/** The value at a share of the track. Its end is always `max`, also where the steps don't lead there. */
export function valueAtShare(share: number, range: SliderRange): number {
  const { min, max, step } = range;
  if (share >= 1) return max;
  const distance = share * (max - min);
  return clampToRange(min + (step > 0 ? Math.round(distance / step) * step : distance), range);
}

export const shareOfValue = (value: number, range: SliderRange) =>
  range.max > range.min ? (clampToRange(value, range) - range.min) / (range.max - range.min) || 0 : 0;
