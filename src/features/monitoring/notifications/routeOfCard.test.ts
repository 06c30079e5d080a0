import type { AlertLog } from '@/core/records/alert';
import { routeOfCard } from './routeOfCard';

const tap = (notificationData?: AlertLog) =>
  routeOfCard(
    { not_id: 'n', vehicle_id: 'v', account_id: 'a', account_name: 'Sahyadri', notificationData },
    { t: (key) => key, mayOpenDailyReport: true },
  );

test.each([
  [[{ name: 'ect', alert_msg: 'Boost pressure is low' }], 'Air Intake Diagnostics'],
  [[{ name: 'ect' }], 'Engine Temperature Check'],
  [[{ name: 'frp' }], 'Vehicle Health'],
  [null, 'Vehicle Health'],
])('the finding %j is titled "%s"', (alerts_meta, name) => {
  expect(tap({ alert_type: 'algo_output', alerts_meta })?.params).toMatchObject({ name, vehicleId: 'v' });
});

test('a card opens its screen with whatever its record has', () => {
  expect(tap({ alert_type: 'def_low_level' })).toBeUndefined();
  expect(tap({ alert_type: 'dtc' })?.name).toBe('FaultCodeTabsNavigator');
  expect(tap({ alert_type: 'diesel_particulate_filter' })?.params).toMatchObject({
    dpf: true,
    accountId: 'a',
  });
  expect(tap()).toMatchObject({ name: 'AlertDetailsScreen', params: { data: { account_name: 'Sahyadri' } } });
});
