import { hasWorkModes } from './circumstances';
import type { Vehicle } from './vehicles';

/** What an engine does while its vehicle stands. */
interface Standstill {
  activity: 'idling' | 'digging';
  hours: number;
  /** How much it burns, against the mean of the day's standstills. */
  thirst: number;
}

/** A backhoe that stands for so many minutes has nothing to dig, and idling for so long is worth an alert. */
export const LONG_IDLING = 15;
/** It burns so much less then, and as much more while it digs: the day takes the fuel that its engine hours tell. */
const IDLE_THIRST = 0.4;

const total = (hours: readonly number[]) => hours.reduce((sum, one) => sum + one, 0);

/** The standstills of a day, of which a backhoe digs in the shortest at least. */
export function standstillsOf(vehicle: Vehicle, all: readonly number[]): Standstill[] {
  if (!hasWorkModes(vehicle)) return all.map((hours) => ({ activity: 'idling', hours, thirst: 1 }));
  const shortest = Math.min(...all);
  const isIdle = (hours: number) => hours > shortest && hours * 60 >= LONG_IDLING;
  const idleHours = total(all.filter(isIdle));
  const digThirst = (total(all) - idleHours * IDLE_THIRST) / (total(all) - idleHours);
  return all.map((hours) =>
    isIdle(hours)
      ? { activity: 'idling', hours, thirst: IDLE_THIRST }
      : { activity: 'digging', hours, thirst: digThirst },
  );
}
