import { defineTable } from '../dashboard/table';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { totalsIn } from '../world/fleet/totals';

interface DrivenDay {
  start: number;
  km: number;
  alerts: Alert[];
}

/** A day begins at 100, and each such alert within 100 km costs ten points. */
const scoreWithout =
  (...types: string[]) =>
  ({ km, alerts }: DrivenDay) => {
    const count = alerts.filter(({ type }) => types.includes(type)).length;
    return Math.max(0, 100 - (1000 * count) / Math.max(km, 100));
  };

/** How a vehicle was driven, one row for each day on which it moved. */
export const smartReport = defineTable<DrivenDay>({
  itemsOf: (vehicle, { days, from, to, now }) =>
    days.flatMap((midnight, index) => {
      const day = { from: Math.max(midnight, from), to: Math.min(days[index + 1] ?? to, to) };
      const { km } = totalsIn(vehicle, day);
      return km > 0 ? { start: day.from, km, alerts: alertsBetween(vehicle, day.from, day.to, now) } : [];
    }),
  timeOf: ({ start }) => start,
  timeColumn: 'timestamp',
  columns: {
    safety_score: scoreWithout('over_speed', 'hard_brake'),
    performance_score: scoreWithout('idling', 'freerun'),
  },
});
