/*
 * Compares `withRecord` with plain spread copies, then checks that it leaves untouched records
 * unread and accepts frozen input.
 */
import { withRecord } from './withRecord';

const fleet = (size: number) =>
  Object.fromEntries(Array.from({ length: size }, (_, index) => [`v${index}`, 0]));

test('every version reads like a copy, however it is read, and none changes afterwards', () => {
  let records = fleet(200);
  let plain = { ...records };
  const versions = [];
  for (let step = 1; step <= 400; step += 1) {
    // Some of these ids are new.
    const id = `v${(step * 7) % 203}`;
    records = withRecord(records, id, step);
    plain = { ...plain, [id]: step };
    versions.push({ records, plain });
  }
  // Comparing only after the last step exposes a change that leaks into an earlier version; the
  // JSON texts also compare key order.
  for (const version of versions) {
    expect(JSON.stringify(version.records)).toBe(JSON.stringify(version.plain));
    expect(Object.values({ ...version.records })).toEqual(Object.values(version.plain));
  }
});

test('a change leaves the other records unread', () => {
  const read = jest.fn();
  // Spreading the records would call this getter, so a full copy fails the test.
  const records = Object.defineProperty(fleet(3), 'other', { enumerable: true, get: read });
  expect(withRecord(withRecord(records, 'v0', 1), 'v1', 2).v0).toBe(1);
  expect(read).not.toHaveBeenCalled();
});

test('frozen records can be changed too', () => {
  // A proxy may not report a different value for a frozen property, so this needs a real copy.
  expect(withRecord(Object.freeze(fleet(2)), 'v1', 5)).toEqual({ v0: 0, v1: 5 });
});
