/*
 * Checks the countdown and the elapsed time that a card gives for a lapsed subscription, with the
 * clock frozen at `NOW` so that both are exact.
 */
import { subHours } from 'date-fns';
import { describeLapse, type LapsedStatus } from './lapsedSubscription';

const NOW = new Date(2026, 0, 20, 22);
const ACTIVATE = 'To prevent data loss, activate your subscription';

beforeEach(() => void jest.useFakeTimers({ now: NOW }));
afterEach(() => void jest.useRealTimers());

// Hours count back from `NOW`, so -24 is an end still to come. An end 14 days and 20 hours ago
// leaves 4 hours of the 15 days' grace; under a day, the countdown switches to hours.
test.each<[LapsedStatus, number, string, string]>([
  ['overdue', 72, `${ACTIVATE} within 12 days`, 'since 3 days'],
  ['overdue', 14 * 24 + 20, `${ACTIVATE} within 4 hours`, 'since 14 days'],
  ['overdue', 16 * 24, ACTIVATE, 'since 16 days'],
  ['overdue', 5.2, `${ACTIVATE} within 14 days`, 'since 5 hours 12 minutes'],
  ['overdue', -24, `${ACTIVATE} within 16 days`, ''],
  ['inactive', 70 * 24, 'The device will be suspended after 20 days', 'since 70 days'],
  ['inactive', 91 * 24, '', 'since 91 days'],
  ['suspended', 24, '', 'since 1 day'],
])('%s, ended %d hours ago', (status, hours, countdown, since) => {
  expect(describeLapse(status, subHours(NOW, hours))).toEqual({ countdown, since });
});

test('says nothing of an end that is not known', () => {
  expect(describeLapse('overdue', undefined)).toEqual({ countdown: '', since: '' });
});
