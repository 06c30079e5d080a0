/*
 * Checks that the stored number of plays limits the hint.
 */
import { playScrollHint } from './playScrollHint';

test('the hint plays three times on a phone, and then never again', async () => {
  jest.useFakeTimers();
  const places: number[] = [];
  for (let visit = 0; visit < 5; visit++) {
    // The clock must advance while the hint is pending, or its pause of 750 ms would never end.
    await Promise.all([playScrollHint((x) => places.push(x)), jest.advanceTimersByTimeAsync(1000)]);
  }
  jest.useRealTimers();
  expect(places).toEqual([150, 0, 150, 0, 150, 0]);
});
