/*
 * Checks when useOnboardingStatus stops waiting and when it stops reading, which are separate
 * matters. The read is mocked and the timers are fake, so 30 s or a slow answer costs no real
 * time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getDriversByIdsAPI } from '@/features/data/drivers/api/driversByIds';
import { useOnboardingStatus } from './useOnboardingStatus';

jest.mock('@/features/data/drivers/api/driversByIds');

const read = jest.mocked(getDriversByIdsAPI);
const answer = (fields: object) => ({ result: [{ id: 'd', ...fields }] });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const watch = () => renderHook(() => useOnboardingStatus('d'));

beforeEach(() => {
  jest.useFakeTimers();
  read.mockReset().mockResolvedValue(answer({ onboarding: 'started' }));
});
afterEach(() => jest.useRealTimers());

// The first read comes at once and the second after 5 s. The latter is final, so a further minute
// adds none.
test('a final status ends the wait and the reads', async () => {
  const { result } = watch();
  read.mockResolvedValue(answer({ onboarding: 'failed', onboarding_remarks: 'Too dark' }));
  await pass(5000);
  expect(result.current).toEqual({ status: 'failed', remarks: 'Too dark', isDone: true });
  await pass(60_000);
  expect(read).toHaveBeenCalledTimes(2);
});

// Seven reads fall at 0, 5 and so on up to 30 s. One that is rejected ends the reading after a
// single call, yet the wait still lasts its full 30 s.
test.each([
  ['stays "started"', () => {}, 'started', 7],
  ['is unknown', () => read.mockResolvedValue(answer({ onboarding: 'queued' })), 'pending', 7],
  ['has no record', () => read.mockResolvedValue({ result: [] }), 'pending', 7],
  ['cannot be read', () => read.mockRejectedValue(new Error('Network Error')), 'pending', 1],
])('when the status %s, the wait ends after 30 s', async (_, arrange, status, reads) => {
  arrange();
  const { result } = watch();
  await pass(29_999);
  expect(result.current.isDone).toBe(false);
  await pass(30_000);
  expect(result.current).toMatchObject({ status, isDone: true });
  expect(read).toHaveBeenCalledTimes(reads);
});

// The answer needs 40 s, ten more than the wait, and must not be dropped for being late.
test('an answer that comes after the wait still shows', async () => {
  read.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve(answer({ onboarding: 'success' })), 40_000)),
  );
  const { result } = watch();
  await pass(40_000);
  expect(result.current.status).toBe('success');
});

test('leaving ends the reads', async () => {
  const { unmount } = watch();
  await pass(1000);
  unmount();
  await pass(60_000);
  expect(read).toHaveBeenCalledTimes(1);
});
