import type { VehicleRecord } from '@/core/records/vehicle';

export const ADBLUE_COLOR = '#45b7cd';

/**
 * How full the tank is. A specification without a capacity lets the reading's own percentage tell it; without the
 * specification both are no numbers.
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
