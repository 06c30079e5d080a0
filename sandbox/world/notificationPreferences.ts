import { accountNamed } from './accounts';
import type { Clock } from './clock';
import { initialGeofences } from './geofences';
import type { Person } from './people';

export const METHODS = ['push', 'sms', 'email'] as const;
export const ALL_FENCES = 'all_fences';

type Method = (typeof METHODS)[number];

/** One person's settings. Channels and language hold in every account in which they get the type. */
export interface Preferences {
  channels: Record<string, { methods: Method[]; language?: string }>;
  /** By account id, the alert types. */
  types: Record<string, string[]>;
  /** By account id: ids of geofences, or just "all_fences". */
  fences: Record<string, string[]>;
}

/** What a client asks to add or to take away, for one person in one account. */
export interface Change {
  alert_types: string[];
  add_notification_methods: Method[];
  remove_notification_methods: Method[];
  /** Concerns the subscription to every geofence, and no single ones. */
  all_geofences?: boolean;
  geofence_ids?: string[];
  lang_pref?: { add: string };
}

/** Nobody wants a push for every stop and every hard brake. */
const USUAL_TYPES =
  `dtc fuel_bhara fuel_chori fuel_low_level algo_output diesel_particulate_filter def_bhara def_chori def_low_level
  dev_disconn freerun unscheduled_driving venting fcw pcw tailgating mobile_phone distracted_driving
  no_driver_detected lens_covered`.split(/\s+/);

const union = <Item>(items: readonly Item[] = [], more: readonly Item[] = []) => [
  ...new Set([...items, ...more]),
];
const without = <Item>(items: readonly Item[] = [], others: readonly Item[] = []) =>
  items.filter((item) => !others.includes(item));

function leave(preferences: Preferences, accountId: string, type: string): void {
  const { channels, types, fences } = preferences;
  types[accountId] = without(types[accountId], [type]);
  if (type === 'geofence') delete fences[accountId];
  const channel = channels[type];
  if (channel && !Object.values(types).flat().includes(type)) channel.methods = [];
}

function add(preferences: Preferences, accountId: string, change: Change): void {
  const { channels, types, fences } = preferences;
  for (const type of change.alert_types) {
    const before = channels[type];
    const methods = without(
      union(before?.methods, change.add_notification_methods),
      change.remove_notification_methods,
    );
    channels[type] = { methods, language: change.lang_pref?.add ?? before?.language };
    if (methods.length === 0) {
      for (const id of Object.keys(types)) leave(preferences, id, type);
      continue;
    }
    types[accountId] = union(types[accountId], [type]);
    if (type !== 'geofence') continue;
    fences[accountId] = change.all_geofences
      ? [ALL_FENCES]
      : union(without(fences[accountId], [ALL_FENCES]), change.geofence_ids);
  }
}

function remove(preferences: Preferences, accountId: string, change: Change): void {
  const ended = change.all_geofences ? [ALL_FENCES] : change.geofence_ids;
  for (const type of change.alert_types) {
    const left = type === 'geofence' ? without(preferences.fences[accountId], ended) : [];
    if (left.length > 0) preferences.fences[accountId] = left;
    else leave(preferences, accountId, type);
  }
}

function samplePreferencesOf({ record, purpose, region }: Person): Preferences {
  const preferences: Preferences = { channels: {}, types: {}, fences: {} };
  const subscribe = (accountId: string, alert_types: string[], methods: Method[], fences?: Partial<Change>) =>
    add(preferences, accountId, {
      alert_types,
      add_notification_methods: methods,
      remove_notification_methods: [],
      ...fences,
    });

  subscribe(record.accountId, USUAL_TYPES, ['push']);
  subscribe(record.accountId, ['dtc'], ['email']);
  if (purpose === 'fleet owner') {
    // Not the first hubs, whose buses would ring the phone every minute.
    const geofence_ids = initialGeofences(region)
      .slice(2, 5)
      .map(({ id }) => id);
    subscribe(record.accountId, ['geofence'], ['push'], { geofence_ids });
  }
  if (record.username === 'farhan@sahyadri.example') {
    subscribe(record.accountId, ['geofence'], ['push', 'email'], { all_geofences: true });
  }
  if (record.username === 'vikram@marsolv.example') {
    subscribe(accountNamed('sahyadri').id, ['geofence'], ['email'], { all_geofences: true });
  }
  return preferences;
}

/** In the form in which a user's record tells them. */
const notificationConfigOf = ({ channels, types }: Preferences) => ({
  alert: Object.fromEntries(
    Object.entries(channels).map(([type, { methods, language }]) => [
      type,
      { is_enabled: methods.length > 0, notification_method: methods, lang_pref: language },
    ]),
  ),
  _accounts: types,
});

/** Who gets which alerts of a region, and how. Earlier settings are kept: they decided what was sent in their time. */
export class NotificationPreferences {
  /** The newest last. */
  private readonly history = new Map<Person, { since: number; preferences: Preferences }[]>();

  constructor(
    people: readonly Person[],
    private readonly clock: Clock,
  ) {
    for (const person of people) this.keep(person, samplePreferencesOf(person), -Infinity);
  }

  private keep(person: Person, preferences: Preferences, since: number): void {
    this.history.set(person, [...(this.history.get(person) ?? []), { since, preferences }]);
    person.record.notification_config = notificationConfigOf(preferences);
  }

  /** The present ones, unless a time is given. */
  of(person: Person, time = Infinity): Preferences {
    const kept = this.history.get(person)?.findLast(({ since }) => since <= time);
    return kept?.preferences ?? { channels: {}, types: {}, fences: {} };
  }

  change(person: Person, accountId: string, kind: 'add' | 'remove', change: Change): void {
    const preferences = structuredClone(this.of(person));
    ({ add, remove })[kind](preferences, accountId, change);
    this.keep(person, preferences, this.clock.now());
  }

  /** The ids of an account's users, by alert type and by geofence. */
  recipientsIn(accountId: string) {
    const byType: Record<string, string[]> = {};
    const byFence: Record<string, string[]> = {};
    for (const person of this.history.keys()) {
      const { types, fences } = this.of(person);
      const { id } = person.record;
      for (const type of without(types[accountId], ['geofence'])) byType[type] = union(byType[type], [id]);
      for (const fence of fences[accountId] ?? []) byFence[fence] = union(byFence[fence], [id]);
    }
    return { byType, byFence };
  }
}
