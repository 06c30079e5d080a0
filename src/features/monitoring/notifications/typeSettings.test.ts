import type { AlertUser } from '@/features/data/users/state/user';
import { getChannelsOn, getRows, getSaveBody, rowWith, withSavedRows, withSavedType } from './typeSettings';

const ALL = { is_enabled: true, notification_method: ['email', 'push', 'sms'] } as const;
const user: AlertUser = {
  id: 'u',
  notification_config: {
    alert: { dtc: ALL, speeding: ALL, freerun: ALL, geofence: ALL, venting: { ...ALL, is_enabled: false } },
    _accounts: { a: ['dtc'] },
  },
};
const subject = { user, accountId: 'a' };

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
  const geofence = { g1: { users: ['u'] }, all_fences: { users: ['other'] } };
  const account = { id: 'a', alertConfig: { dtc: { users: ['other', 'u'], config: 1 }, geofence } };
  const saved = withSavedRows(account, 'u', [
    rowWith('dtc', []),
    rowWith('speeding', ['push']),
    rowWith('geofence', ['email']),
  ]);
  expect(saved.alert_config).toEqual({
    dtc: { users: ['other'], config: 1 },
    speeding: { users: ['u'] },
    geofence: { g1: { users: ['u'] }, all_fences: { users: ['other', 'u'] } },
  });
});
