import type { AlertUser } from '@/features/data/users/state/user';
import {
  getChannelsOn,
  getDisableAllBody,
  getRows,
  getSaveBody,
  rowWith,
  withSavedRows,
  withSavedType,
} from './typeSettings';

const ALL = { is_enabled: true, notification_method: ['email', 'push', 'sms'] } as const;
const user: AlertUser = {
  id: 'u',
  notification_config: {
    alert: { dtc: ALL, speeding: ALL, freerun: ALL, geofence: ALL, venting: { ...ALL, is_enabled: false } },
    _accounts: { a: ['dtc'] },
  },
};
const subject = { user, accountId: 'a', fences: [] };

test('a channel is on only where the user has it enabled and the account lists the user', () => {
  const listed = { users: ['u'] };
  const alert_config = {
    dtc: listed,
    speeding: listed,
    venting: listed,
    freerun: null,
    geofence: { g1: listed },
  };
  const rows = getRows(user, { id: 'a', alert_config });
  expect(rows).toHaveLength(25);
  expect(rows.filter((row) => getChannelsOn(row).length > 0)).toStrictEqual([
    { name: 'dtc', sms: true, push: true, email: true },
    { name: 'speeding', push: true, email: true },
    { name: 'geofence', push: true, email: true },
  ]);
});

test('an account with cameras offers their alerts too', () => {
  expect(getRows(null, { id: 'a', config: { ui: { video_telematics: { is_enabled: true } } } })).toHaveLength(
    32,
  );
});

test('a type is removed only when all three channels are switched off', () => {
  const bodyOf = (type: string) => getSaveBody(subject, { row: rowWith(type, []), language: 'en' });
  const change = { account_ids: ['a'], user_ids: ['u'], add_notification_methods: [] };
  const theft = {
    ...change,
    alert_types: ['fuel_chori'],
    remove_notification_methods: ['push', 'sms', 'email'],
  };
  expect(bodyOf('fuel_chori')).toStrictEqual({
    add: [{ ...theft, lang_pref: { add: 'en' } }],
    remove: [theft],
  });
  expect(bodyOf('geofence')).toStrictEqual({
    add: [
      {
        ...change,
        alert_types: ['geofence'],
        all_geofences: true,
        remove_notification_methods: ['push', 'email'],
      },
    ],
    remove: [],
  });
});

test('switching a type off in one account leaves its channels to the others', () => {
  const { alert, _accounts } = user.notification_config ?? {};
  const parent = { ...user, notification_config: { alert, _accounts: { ..._accounts, b: ['dtc'] } } };
  const choice = { row: rowWith('dtc', []), language: 'en' };
  const body = getSaveBody({ ...subject, user: parent }, choice);
  expect(body).toEqual({ add: [], remove: [expect.objectContaining({ account_ids: ['a'] })] });
  expect(withSavedType(parent, 'a', choice).notification_config).toMatchObject({
    alert: { dtc: ALL },
    _accounts: { a: [], b: ['dtc'] },
  });
});

test.each([
  [['g1', 'g2', 'g3'], { all_geofences: false, geofence_ids: ['g1', 'g2', 'g3'] }],
  [['all_fences'], { all_geofences: true }],
  [[], { all_geofences: true }],
])('an update keeps to the geofences that the user has: %j', (fences, named) => {
  const body = getSaveBody({ ...subject, fences }, { row: rowWith('geofence', ['push']), language: 'en' });
  expect(body.add).toEqual([expect.objectContaining(named)]);
  expect(getDisableAllBody({ ...subject, fences }, ['dtc', 'geofence']).remove).toEqual([
    expect.objectContaining(named),
  ]);
});

test("the app's copy of the user follows a save, language included", () => {
  const on = withSavedType(user, 'a', { row: rowWith('fuel_chori', ['push', 'sms']), language: 'hin' });
  const off = withSavedType(on, 'a', { row: rowWith('dtc', []), language: 'en' });
  expect(off.notification_config).toEqual({
    alert: {
      ...user.notification_config?.alert,
      fuel_chori: { is_enabled: true, notification_method: ['sms', 'push'], lang_pref: 'hin' },
      dtc: { is_enabled: true, notification_method: [] },
    },
    _accounts: { a: ['fuel_chori'] },
  });
});

test("the app's copy of the account lists exactly those who get a type after a save", () => {
  const account = { id: 'a', alertConfig: { dtc: { users: ['other', 'u'], config: 1 } } };
  const saved = withSavedRows(account, 'u', [rowWith('dtc', []), rowWith('speeding', ['push'])]);
  expect(saved.alert_config).toEqual({ dtc: { users: ['other'], config: 1 }, speeding: { users: ['u'] } });
});

test.each([
  [
    'of single geofences',
    { g1: ['u'], g2: ['u', 'o'] },
    { g1: ['u'], g2: ['u', 'o'] },
    { g1: [], g2: ['o'] },
  ],
  ['of all', { all_fences: ['o', 'u'] }, { all_fences: ['o', 'u'] }, { all_fences: ['o'] }],
  ['of none', { g1: ['o'] }, { g1: ['o'], all_fences: ['u'] }, { g1: ['o'] }],
])('somebody who gets the alerts %s changes the channels, or ends them', (_, before, whenOn, whenOff) => {
  const recipientsOf = (users: Record<string, string[] | undefined>) =>
    Object.fromEntries(Object.entries(users).map(([fence, ids]) => [fence, { users: ids }]));
  const account = { id: 'a', alert_config: { geofence: recipientsOf(before) } };
  const save = (row: ReturnType<typeof rowWith>) => withSavedRows(account, 'u', [row]).alert_config?.geofence;
  expect(save(rowWith('geofence', ['email']))).toEqual(recipientsOf(whenOn));
  expect(save(rowWith('geofence', []))).toEqual(recipientsOf(whenOff));
});
