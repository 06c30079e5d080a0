import { drawFrom } from './draw';
import type { Activity, Segment } from './segments';
import { isUnderWay, type Period, type Stretch, stretchesIn } from './stretches';
import type { Vehicle } from './vehicles';

/** With the torque that the engine gives and that the driver asks for in each, in percent. */
export const DRIVING_MODES = [
  { mode: 'MODE_LIGHT', name: 'light', actualTorque: 38, demandedTorque: 44 },
  { mode: 'MODE_HEAVY', name: 'heavy', actualTorque: 57, demandedTorque: 61 },
  { mode: 'MODE_TURBO', name: 'turbo', actualTorque: 78, demandedTorque: 86 },
] as const;

type DrivingMode = (typeof DRIVING_MODES)[number]['mode'];

const USUAL: DrivingMode[] = ['MODE_LIGHT', 'MODE_LIGHT', 'MODE_HEAVY', 'MODE_HEAVY', 'MODE_TURBO'];
const BY_ACTIVITY: Partial<Record<Activity, DrivingMode>> = {
  speeding: 'MODE_TURBO',
  crawling: 'MODE_HEAVY',
};

/** Drivers choose a mode when they set out, and another when the road asks for it. */
const modeIn = ({ key }: Vehicle, { activity, start }: Segment): DrivingMode =>
  BY_ACTIVITY[activity] ?? drawFrom(USUAL, key, 'mode', Math.floor(start / 1000));

export const hasDrivingModes = ({ spec }: Vehicle): boolean => spec.tags.includes('drevant');

/** The driving from one switch to the next. */
interface ModeSpan extends Period {
  mode: DrivingMode;
  /** The mode before the switch; the first span of a period has none. */
  previous?: DrivingMode;
  stretches: Stretch[];
}

export function modeSpansIn(vehicle: Vehicle, period: Period): ModeSpan[] {
  const spans: ModeSpan[] = [];
  for (const stretch of stretchesIn(vehicle, period).filter(isUnderWay)) {
    const mode = modeIn(vehicle, stretch.segment);
    const last = spans.at(-1);
    if (last) last.to = last.mode === mode ? stretch.to : stretch.from;
    if (last?.mode === mode) last.stretches.push(stretch);
    else spans.push({ mode, previous: last?.mode, from: stretch.from, to: stretch.to, stretches: [stretch] });
  }
  return spans;
}
