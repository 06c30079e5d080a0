import type { VehicleRecord } from '@/core/records/vehicle';

export const ADBLUE_COLOR = '#45b7cd';

/**
 * How full the tank is. If the specification names no capacity, it is worked out from the percentage in the reading.
 * Without a specification both figures are NaN.
 */
export function measureAdBlue(
  { lvl, per }: NonNullable<VehicleRecord['ad_blue']>,
  spec: { def_capacity?: number } | null | undefined,
) {
  const level = lvl ?? Number.NaN;
  if (spec && !spec.def_capacity && per) return { percent: per, capacity: Math.round((level / per) * 100) };
  const capacity = spec?.def_capacity ?? Number.NaN;
  return { percent: (level / capacity) * 100, capacity };
}
