import type { Activity } from './segments';
import { isUnderWay, type Stretch } from './stretches';
import type { Vehicle } from './vehicles';

/** The back end's names of the gears, from the lowest. */
export const GEAR_ORDINALS =
  `first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth
  thirteenth fourteenth fifteenth sixteenth seventeenth eighteenth`.split(/\s+/);

const secondsOf = ({ from, to }: Stretch): number => (to - from) / 1000;

export const shiftsByHand = (stretch: Stretch, { spec }: Vehicle): boolean =>
  isUnderWay(stretch) && spec.transmission === 'manual';

const TOP_GEAR_KMH = 60;
/** Of a drive's time, by how many gears below the one that suits its speed. */
const SHARES_BELOW = [0.62, 0.23, 0.1, 0.05];

export function secondsInGear(stretch: Stretch, { spec }: Vehicle, gear: number): number {
  const speed = stretch.km / stretch.engineHours;
  const cruising = Math.ceil(spec.no_of_gears * Math.min(1, speed / TOP_GEAR_KMH));
  const share = SHARES_BELOW.filter((_, below) => Math.max(1, cruising - below) === gear).reduce(
    (a, b) => a + b,
    0,
  );
  return share * secondsOf(stretch);
}

export const hasTorqueBand = ({ spec }: Vehicle): boolean => spec.peak_torque_rpm_array !== undefined;

type BandShares = Record<'below' | 'between' | 'above', number>;

/** Of the engine's time, by its speed against the band of peak torque. */
const BAND_SHARES: Partial<Record<Activity, BandShares>> = {
  driving: { below: 0.14, between: 0.74, above: 0.12 },
  speeding: { below: 0, between: 0.2, above: 0.8 },
  crawling: { below: 0.7, between: 0.3, above: 0 },
};
const WITHOUT_LOAD: BandShares = { below: 1, between: 0, above: 0 };

export const secondsInBand =
  (band: keyof BandShares) =>
  (stretch: Stretch): number =>
    (BAND_SHARES[stretch.segment.activity] ?? WITHOUT_LOAD)[band] * secondsOf(stretch);
