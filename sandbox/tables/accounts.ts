import { defineAccountTable, type Scope } from '../dashboard/table';
import type { Account } from '../world/accounts';
import { DAY, HOUR } from '../world/fleet/calendar';
import { draw, drawBetween } from '../world/fleet/draw';
import type { Stamp, Visit } from '../world/visits';

/** What every row knows through its account, by column path. */
export const ACCOUNT_COLUMNS = new Map<string, (account: Account) => unknown>([
  ['account.id', ({ id }) => id],
  ['account.display_name', ({ display_name }) => display_name],
  ['account.stage', ({ stage }) => stage.toLowerCase()],
  ['account.type', ({ type }) => type],
]);

const dateOf = (stamp?: Stamp) => stamp && new Date(stamp.time);
const geographyOf = (stamp?: Stamp) => stamp && `${stamp.place.lng},${stamp.place.lat}`;

export const userActivity = defineAccountTable<Visit>({
  timeColumn: 'start_timestamp',
  itemsOf: ({ id }, { visits }) => visits.filter(({ accountId }) => accountId === id),
  timeOf: ({ checkin }) => checkin.time,
  columns: {
    id: ({ id }) => id,
    type: ({ type }) => type,
    user_id: ({ visitor }) => visitor.record.id,
    'user.firstname': ({ visitor }) => visitor.record.firstName,
    'user.lastname': ({ visitor }) => visitor.record.lastName,
    location: ({ checkin, checkout }) => geographyOf(checkout ?? checkin),
    end_timestamp: ({ checkout }) => dateOf(checkout),
    duration: ({ checkin, checkout }) => checkout && checkout.time - checkin.time,
    checkin_timestamp: ({ checkin }) => dateOf(checkin),
    checkin_location: ({ checkin }) => geographyOf(checkin),
    checkout_timestamp: ({ checkout }) => dateOf(checkout),
    checkout_location: ({ checkout }) => geographyOf(checkout),
    status: ({ checkout }) => (checkout ? 'completed' : 'ongoing'),
  },
});

/** The app's pages, each with its group and how often a day at the highest level of engagement opens it. */
const PAGES: readonly [page: string, group: string, views: number][] = [
  ['vehicle_list', 'vehicles', 60],
  ['live_map', 'maps', 45],
  ['alert_list', 'alerts', 30],
  ['fuel_details', 'fuel', 22],
  ['trip_history', 'maps', 18],
  ['alert_details', 'alerts', 14],
  ['utilisation_report', 'reports', 12],
  ['fault_codes', 'health', 9],
  ['vehicle_health', 'health', 7],
  ['odometer_report', 'reports', 5],
  ['geofences', 'maps', 4],
  ['fuel_logs', 'fuel', 3],
];
const HIGHEST_LEVEL = 5;

/** Each day is judged in its first hour. An account has a level of its own, from 1 to 5, that its days stray from. */
function daysOf({ id, stage }: Account, { days }: Scope) {
  const key = Number(id.slice(-6));
  const usual = drawBetween([1.5, 4.5], key, 'engagement');
  return (stage === 'CLOSED' ? [] : days).map((midnight) => {
    const day = Math.round(midnight / DAY);
    const level = Math.round(usual + drawBetween([-1, 1], key, 'daily engagement', day));
    return { key, day, time: midnight + HOUR / 2, level: Math.min(level, HIGHEST_LEVEL) };
  });
}

export const dailyEngagement = defineAccountTable({
  timeColumn: 'timestamp',
  itemsOf: daysOf,
  timeOf: ({ time }) => time,
  columns: { level: ({ level }) => level },
});

export const usage = defineAccountTable({
  timeColumn: 'timestamp',
  itemsOf: (account, scope) =>
    daysOf(account, scope).flatMap(({ key, day, time, level }) =>
      PAGES.map(([page, group, views]) => {
        const liking = 0.25 + draw(key, page) + draw(key, page, day) / 2;
        return { time, page, group, count: Math.ceil((views * liking * level) / HIGHEST_LEVEL) };
      }),
    ),
  timeOf: ({ time }) => time,
  columns: {
    'data.page': ({ page }) => page,
    'data.page_group': ({ group }) => group,
    'data.count': ({ count }) => count,
  },
});
