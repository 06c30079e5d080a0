/** @jest-environment node */
import { vehiclesOpenTo } from '../world/access';
import { Clock } from '../world/clock';
import { DAY } from '../world/fleet/calendar';
import { createVehicles } from '../world/fleet/vehicles';
import type { Change } from '../world/notificationPreferences';
import { ObjectStore } from '../world/objectStore';
import { RegionWorld } from '../world/regionWorld';
import { Secrets } from '../world/secrets';
import { KEPT_FOR, notificationsOf } from './notifications';

const NOW = Date.parse('2026-03-11T10:00:00+05:30');
const fleet = createVehicles(1, 60).filter(({ owner }) => owner.region === 'in');

/**
 * Each call builds its own clock and region, so settings changed in one test don't reach the next.
 * The fleet is shared, and the same list serves both the region and the look-up of open vehicles.
 */
function asFleetOwner() {
  const clock = new Clock(NOW);
  const region = new RegionWorld('in', clock, fleet, 1, new ObjectStore(clock, new Secrets('objects')));
  const person = region.personByUsername('meera@sahyadri.example');
  if (!person) throw new Error('The sample world has lost its fleet owner');
  // Both lists start empty and are spread before the change, so a test names a method only where
  // it matters.
  const methods = { add_notification_methods: [], remove_notification_methods: [] };
  return {
    change: (kind: 'add' | 'remove', change: Partial<Change> & Pick<Change, 'alert_types'>) =>
      region.preferences.change(person, person.record.accountId, kind, { ...methods, ...change }),
    sent: (from: number, to: number) =>
      notificationsOf(region, person, vehiclesOpenTo(person, fleet), { from, to }),
  };
}

const kindsOf = (notifications: { kind: string }[]) => [...new Set(notifications.map(({ kind }) => kind))];

test('any week holds a notification for each button beside the phone', () => {
  const { sent } = asFleetOwner();
  // The start is a Wednesday, and 100 and 290 days later come a Friday and a Saturday. Seven days
  // hold one Monday wherever they end, so the weekly subscription reminder falls into each window.
  for (const now of [NOW, NOW + 100 * DAY, NOW + 290 * DAY]) {
    expect(kindsOf(sent(now - KEPT_FOR, now))).toEqual(
      expect.arrayContaining([
        'fuel_chori',
        'dtc',
        'algo_output',
        'diesel_particulate_filter',
        'geofence',
        'fleet_daily_report',
        'subscription_is_about_to_end',
      ]),
    );
  }
});

test('a change of the settings decides what is sent from then on, and leaves the past', () => {
  const { change, sent } = asFleetOwner();
  change('remove', { alert_types: ['fuel_bhara'] });
  change('add', { alert_types: ['speeding'], add_notification_methods: ['push'] });
  const kindsBetween = (from: number, to: number) =>
    kindsOf(sent(from, to)).filter((kind) => ['fuel_bhara', 'speeding'].includes(kind));
  // The clock stays at the start, so both changes take effect there. Earlier notifications are
  // filtered by the settings of their own time, which is why fuel_bhara is still there and
  // speeding isn't.
  expect(kindsBetween(NOW - 2 * DAY, NOW)).toEqual(['fuel_bhara']);
  expect(kindsBetween(NOW + DAY, NOW + 3 * DAY)).toEqual(['speeding']);
});

test('single geofences take the place of all, and an empty removal takes none away', () => {
  const { change, sent } = asFleetOwner();
  const entry = { alert_types: ['geofence'], all_geofences: false };
  change('add', { ...entry, all_geofences: true });
  change('add', { ...entry, geofence_ids: ['in-fence-1'] });
  change('remove', { ...entry, geofence_ids: [] });
  // Reports carry no alert, and other alerts may name no fence; the empty list lets flatMap drop
  // them.
  const fences = sent(NOW + DAY, NOW + 2 * DAY).flatMap(({ alert }) => alert?.facts.fence_id ?? []);
  expect([...new Set(fences)]).toEqual(['in-fence-1']);
});
