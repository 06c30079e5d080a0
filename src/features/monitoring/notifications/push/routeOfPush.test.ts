import { routeOfPush } from './routeOfPush';

const ACCOUNT = { account_id: 'a1', accountDisplayName: ['Sahyadri'] };

test.each([
  [{ subtype: 'dtc' }, 'FaultCodeTabsNavigator'],
  [{ subtype: 'algo_output' }, 'VehicleHealthDetailsScreen'],
  [{ subtype: 'diesel_particulate_filter' }, 'VehicleHealthDetailsScreen'],
  [{ subtype: 'def_low_level' }, undefined],
  [{ subtype: 'over_speed' }, 'AlertDetailsScreen'],
  [{}, 'AlertDetailsScreen'],
])('the alert %j is fetched, opens %s and switches no account', (payload, name) => {
  const { notificationId, account, destination } = routeOfPush(
    { ...ACCOUNT, not_id: 'a-b-c', ...payload },
    true,
  );
  expect([notificationId, account, destination?.name]).toEqual(['abc', undefined, name]);
});

test.each([
  undefined,
  'text',
  { info_type: 'invoice_raised', not_id: 'n' },
  { info_type: 'payment_settlement' },
])('%j does nothing', (payload) => expect(routeOfPush(payload, true)).toEqual({}));

test.each([
  [ACCOUNT, { accountId: 'a1', displayName: 'Sahyadri' }],
  [{ account_id: 'a1', accountDisplayName: [] }, { accountId: 'a1' }],
  [{ account_id: 'a1', accountDisplayName: 'Sahyadri' }, { accountId: 'a1' }],
  [{ ...ACCOUNT, account_id: ' ' }, undefined],
  [{ ...ACCOUNT, account_id: 7, not_id: 7 }, undefined],
])('a subscription push with %j switches to %j, and opens the subscriptions', (payload, account) => {
  for (const info_type of ['subs', 'inform_subscription_transition_ortex']) {
    expect(routeOfPush({ info_type, ...payload }, true)).toEqual({
      account,
      destination: { name: 'SubscriptionsInfoScreen' },
    });
  }
});

test('a daily report that may not be opened still switches the account', () => {
  const payload = { ...ACCOUNT, info_type: 'fleet_daily_report', start_time: 5 };
  expect(routeOfPush(payload, true).destination?.params).toMatchObject({ params: { startTime: 5 } });
  expect(routeOfPush(payload, false)).toEqual({ account: { accountId: 'a1', displayName: 'Sahyadri' } });
});
