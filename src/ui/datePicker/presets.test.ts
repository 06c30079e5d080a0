/*
 * Runs a selection of presets at one fixed moment and compares their ends and subtitles, then
 * checks that disabling the future caps the end.
 */
import { format } from 'date-fns';
import { PRESET_TABS, presetValue } from './presets';

/** A Wednesday. */
const now = new Date(2025, 2, 12, 10, 0);

// The two moments show the day without its month, which only the subtitle reveals. Thirty days
// before 12 March is 10 February, as February 2025 has 28 days.
test.each([
  ['last 15 minutes', '12 09:45:00.000', '12 10:00:00.000', '9:45 am - 10:00 am'],
  ['last 24 hours', '11 10:00:00.000', '12 10:00:00.000', '11 Mar 2025, 10:00 am - 12 Mar 2025, 10:00 am'],
  ['Today', '12 00:00:00.000', '12 23:59:59.999', 'Wednesday, Mar 12'],
  ['Yesterday', '11 00:00:00.000', '11 23:59:59.999', 'Tuesday, Mar 11'],
  ['last 2 days', '11 00:00:00.000', '12 23:59:59.999', '11 Mar 2025 - 12 Mar 2025'],
  ['last 7 days', '05 00:00:00.000', '12 23:59:59.999', '5 Mar 2025 - 12 Mar 2025'],
  ['this week', '09 00:00:00.000', '15 23:59:59.999', '9 Mar 2025 - 15 Mar 2025'],
  ['last week', '02 00:00:00.000', '08 23:59:59.999', '2 Mar 2025 - 8 Mar 2025'],
  ['last 30 days', '10 00:00:00.000', '12 23:59:59.999', '10 Feb 2025 - 12 Mar 2025'],
  ['last month', '01 00:00:00.000', '28 23:59:59.999', '1 Feb 2025 - 28 Feb 2025'],
])('%s', (key, start, end, subtitle) => {
  const preset = PRESET_TABS.flatMap(({ presets }) => presets).find((candidate) => candidate.key === key);
  // A mistyped key fails here with its name.
  if (!preset) throw new Error(`no preset ${key}`);
  const range = preset.getRange(now);
  expect([range.start, range.end].map((date) => format(date, 'dd HH:mm:ss.SSS'))).toEqual([start, end]);
  expect(preset.describe(range)).toBe(subtitle);

  const untilNow = presetValue(preset, key, true, now);
  // Yesterday's end lies behind and stays, while this week's falls from the 15th to the 12th,
  // 10:00.
  expect(untilNow.endTime).toBe(Math.min(range.end.getTime(), now.getTime()));
});
