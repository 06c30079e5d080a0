/*
 * Turns a vehicle's alerts into rates that can be compared between vehicles, along with the raw
 * incident counts. It needs the parsed usage record of the same vehicle, since the distance comes
 * from there.
 */
import type { BehaviorRecord, Figure, ParsedRecord } from '../types';
import {
  fixDecimalObject,
  getHrMins,
  getPercentage,
  getPermille,
  getTotal,
  isNonZero,
  milisecondsToMin,
  secondsToHr,
  secondsToMin,
} from './figures';

/**
 * A missing count is 0, and a fraction is cut off, not rounded.
 */
const wholeCount = (count: Figure) => Number.parseInt(String(count ?? 0), 10);

/** Times per 100 engine hours, and counts per 1000 km of the distance that the usage section shows. */
export function parseDrivingBehaviorData(
  behavior: BehaviorRecord | null | undefined,
  usage: ParsedRecord | undefined,
): ParsedRecord {
  const { alerts, engine_hours: hours } = behavior ?? {};
  const distance = Number(usage?.totalDistance);
  // No rate can be formed without engine hours and distance. A missing usage record makes the
  // distance NaN, which ends here too.
  if (!alerts || !isNonZero(hours) || !distance) return {};

  // Stoppage is taken out first, so that it does not count towards the total.
  const { stoppage, ...incidentKinds } = alerts;
  const stoppages = getHrMins(stoppage?.duration ?? 0, true);
  const total = getTotal(Object.values(incidentKinds).map((kind) => kind?.count));
  // A total of zero, or NaN from an unreadable count, leaves the stoppages alone.
  if (!total) return { stoppages };

  const { idling, freerun, over_speed, hard_brake, over_acc } = incidentKinds;
  const incidents = {
    freeRunning: wholeCount(freerun?.count),
    overSpeeding: wholeCount(over_speed?.count),
    hardBreaking: wholeCount(hard_brake?.count),
    harshAcceleration: wholeCount(over_acc?.count),
  };
  // Free running for 600 s is 10 min, which over 50 engine hours gives 20; 6 incidents over 2000
  // km give 3.
  const figures = {
    incidentsCount: getPermille(total, distance),
    idling: getPercentage(secondsToHr(idling?.duration), hours),
    freeRunning: getPercentage(secondsToMin(freerun?.sum), hours),
    overSpeeding: getPercentage(milisecondsToMin(over_speed?.sum), hours),
    hardBreaking: getPermille(hard_brake?.count, distance),
    harshAcceleration: getPermille(over_acc?.count, distance),
  };
  return {
    stoppages,
    ...fixDecimalObject(figures, 0),
    incidents: Object.values(incidents).some(isNonZero) ? incidents : null,
  };
}
