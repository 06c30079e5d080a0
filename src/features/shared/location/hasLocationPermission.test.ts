/*
 * Checks for three permission states what `hasLocationPermission` returns and that only 'blocked'
 * brings up an alert, using a platform double that supplies the status.
 */
import { showNativeAlert } from '@/platform/alert';
import { platformDouble } from '@/platform/browser/platformDouble';
import { hasLocationPermission } from './hasLocationPermission';

jest.mock('@/platform/alert');

test.each([
  ['granted', true, 0],
  ['denied', false, 0],
  ['blocked', false, 1],
] as const)('a permission that is %s gives %s, with %d alerts', async (status, isAllowed, alerts) => {
  // The rows share one mocked alert, so its count must start from zero each time.
  jest.clearAllMocks();
  platformDouble.answers.permissions.location = status;
  expect(await hasLocationPermission()).toBe(isAllowed);
  expect(showNativeAlert).toHaveBeenCalledTimes(alerts);
});
