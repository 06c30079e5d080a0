import { recordCall } from '@/platform/browser/platformDouble';
import type { CreateAnalytics } from './types';

/** Browser runs are tests and trials, which must not count as use: the calls are only noted. */
export const createAnalytics: CreateAnalytics = () => ({
  track: (...args) => recordCall('analytics', 'track', ...args),
  identify: (...args) => recordCall('analytics', 'identify', ...args),
  getPeople: () => ({ set: (...args) => recordCall('analytics', 'setPeople', ...args) }),
  reset: () => recordCall('analytics', 'reset'),
});
