import { readSettings } from '@/core/env/settings';
import { getPushAppId } from './getPushAppId';
import { getPushUserTags } from './getPushUserTags';

const IDS = { MARSOLV_ONESIGNAL_APP_ID: 'm', ORTEX_ONESIGNAL_APP_ID: 'o', ZELT_ONESIGNAL_APP_ID: 'z' };

test.each([
  [{}, 'm'],
  [{ THIRD_PARTY: 'ortex' }, 'o'],
  [{ THIRD_PARTY: 'zelt' }, 'z'],
  [{ THIRD_PARTY: 'zelt', ZELT_ONESIGNAL_APP_ID: '' }, ''],
  [{ THIRD_PARTY: 'zelt', ONESIGNAL_APP_ID: 'any' }, 'any'],
])('the build %j registers with the app "%s"', (settings, id) => {
  expect(getPushAppId(readSettings({ ...IDS, ...settings }))).toBe(id);
});

test('what a user lacks is tagged as missing, in the order that the service is told', () => {
  const settings = readSettings({ THIRD_PARTY: 'ortex', VERSION_NAME: '1.2' });
  expect(Object.entries(getPushUserTags({ id: 'u', phone_obj: { country_code: '91' } }, settings))).toEqual([
    ['firstName', 'no-first-name'],
    ['username', 'no-username'],
    ['lastName', 'no-last-name'],
    ['email', 'no-user-email'],
    ['accountId', 'no-account-id'],
    ['countryCode', '91'],
    ['phone', '91'],
    ['marsolv_client', 'ortex_app'],
    ['appVersion', '1.2'],
  ]);
  expect(getPushUserTags({ id: 'u' }, settings)).not.toHaveProperty('phone');
});
