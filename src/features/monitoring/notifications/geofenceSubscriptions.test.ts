/*
 * Checks the pure functions that turn stored geofence recipients into a user's choice and a form's
 * choice into an update body.
 */
import { getSubscriptionBody, getUsersWithGefence, readFences } from './geofenceSubscriptions';

test('a subscription to all geofences hides single ones, wherever it stands', () => {
  // User "a" meets all_fences between g1 and g2, so both the earlier and the later geofence must
  // vanish. The null entry of g3 must be skipped without an error.
  const recipients = {
    g1: { users: ['a', 'b'] },
    all_fences: { users: ['a'] },
    g2: { users: ['b', 'a'] },
    g3: null,
  };
  expect(getUsersWithGefence(recipients)).toEqual({ a: ['all_fences'], b: ['g1', 'g2'] });
});

test('geofences that the app does not hold are not taken for all of them', () => {
  expect(readFences(['all_fences'], {})).toEqual({ allSelected: true, selectedHub: [] });
  expect(readFences(['g1', 'g2'], { g1: { id: 'g1', tag: 'Pune' } })).toMatchObject({
    allSelected: false,
    selectedHub: [{ label: 'Pune' }, { id: 'g2', label: 'g2' }],
  });
});

test('geofences that are no longer chosen are removed, unless all are chosen', () => {
  const subscription = { userIds: ['u'], isForAll: false, geofenceIds: ['g1'], methods: ['push'] } as const;
  // Only push is chosen, so email, the other geofence method, is listed for removal.
  const change = {
    alert_types: ['geofence'],
    account_ids: ['a'],
    user_ids: ['u'],
    add_notification_methods: ['push'],
    remove_notification_methods: ['email'],
    all_geofences: false,
    geofence_ids: ['g1'],
  };
  // Of the former g1, g2 and g3 only g1 is still chosen, which leaves g2 and g3 to remove.
  expect(getSubscriptionBody('a', subscription, ['g1', 'g2', 'g3'])).toEqual({
    add: [change],
    remove: [{ ...change, geofence_ids: ['g2', 'g3'] }],
  });
  expect(getSubscriptionBody('a', { ...subscription, isForAll: true }, ['g2'])).toEqual({
    add: [{ ...change, all_geofences: true }],
    remove: [],
  });
});
