/*
 * Checks the arithmetic of the custom range against a fixed moment, without rendering anything.
 * Most cases start from the default values and change single fields, then compare the range, its
 * label or the limits of a dialog. The clock-change cases run in child processes, because they
 * need time zones of their own.
 */
import { execFileSync } from 'node:child_process';
import { format } from 'date-fns';
import { dialogFor, initialSectionValues, sectionValue, startsAfterEnd, tabValue } from './customRange';

/** Wednesday, 12 March 2025 at a clock time. */
const at = (hours: number, minutes = 0, day = 12) => new Date(2025, 2, day, hours, minutes);
const now = at(10);
/**
 * The four rule sets cover both switches: whether clock times count, and whether the range must
 * stop at the present moment.
 */
const withTimes = { timeEnabled: true, futureDisabled: false };
const untilNow = { timeEnabled: true, futureDisabled: true };
const daysUntilNow = { timeEnabled: false, futureDisabled: true };
const onlyDays = { timeEnabled: false, futureDisabled: false };

/**
 * Lets undefined through, so a refused range can be compared too. The month is left out, as these
 * cases stay within March.
 */
const instant = (time: number | undefined) => time && format(time, 'd HH:mm:ss.SSS');

test.each([
  ['default times end without milliseconds', withTimes, {}, '5 00:00:00.000', '12 23:59:59.000'],
  ['a default end lies ahead and is cut', untilNow, {}, '5 00:00:00.000', '12 10:00:00.000'],
  [
    'whole days end with their last instant',
    onlyDays,
    { endDate: at(9, 0, 11) },
    '5 00:00:00.000',
    '11 23:59:59.999',
  ],
  ['today ends at the chosen moment', daysUntilNow, { endDate: at(9) }, '5 00:00:00.000', '12 09:00:00.000'],
  [
    'a start keeps its time of day',
    onlyDays,
    { startDate: at(8, 30, 6) },
    '6 08:30:00.000',
    '12 23:59:59.999',
  ],
  [
    'neither end lies ahead',
    untilNow,
    { startDate: at(0), startTime: at(18), endTime: at(19) },
    '12 10:00:00.000',
    '12 10:00:00.000',
  ],
  [
    'an end before the start is held at it',
    untilNow,
    { startDate: at(0, 0, 11), endDate: at(0, 0, 11), startTime: at(18), endTime: at(9) },
    '11 18:00:00.000',
    '11 18:00:00.000',
  ],
  [
    'an end before the start is refused',
    withTimes,
    { startDate: at(0), startTime: at(18), endTime: at(9) },
    undefined,
    undefined,
  ],
])('%s', (_, rules, changes, start, end) => {
  // Without a passed range the values start at 5 March, 00:00, and end on 12 March, 23:59:59.999.
  // Setting 18:00 to 19:00 today with the future disabled pulls both ends back to 10:00. With the
  // future allowed, 18:00 to 9:00 on one day gives no value at all.
  const value = sectionValue({ ...initialSectionValues(null, now), ...changes }, rules, now);
  expect([instant(value?.startTime), instant(value?.endTime)]).toEqual([start, end]);
});

// The section's label still says 11:59 pm although its end is cut to 10:00, while the tab's label
// is made from the cut end and says 10:00 AM.
test('the label names the range before it is cut', () => {
  const values = initialSectionValues(undefined, now);
  expect(sectionValue(values, untilNow, now)?.timeString).toBe(
    '5 Mar 2025, 12:00 am - 12 Mar 2025, 11:59 pm',
  );
  expect(sectionValue(values, daysUntilNow, now)?.timeString).toBe('5 Mar 2025 - 12 Mar 2025');
  expect(tabValue(values, untilNow, now)?.timeString).toBe('05 March 2025 12:00 AM - 12 March 2025 10:00 AM');
});

test('the applied range seeds the values, as dates or milliseconds', () => {
  const values = initialSectionValues({ startTime: 0, endTime: at(8) }, now);
  // The start of 0 counts as missing, so its day falls back to a week ago and its clock time to
  // midnight. The given end fills both the end day and the end time.
  expect(values).toMatchObject({ startDate: at(0, 0, 5), startTime: at(0), endDate: at(8), endTime: at(8) });
  expect(initialSectionValues({ startTime: at(7).getTime() }, now).startTime).toEqual(at(7));
});

test('the end time is bounded only where the day bounds it', () => {
  const values = { ...initialSectionValues(null, now), startTime: at(14) };
  const limits = (startDate: Date, endDate: Date) => {
    // The start time of 14:00 is moved onto the start day before it serves as a limit.
    const dialog = dialogFor('endTime', { ...values, startDate, endDate }, untilNow, now);
    return [dialog.minimumDate, dialog.maximumDate];
  };
  // Different days and an end before today: neither limit applies.
  expect(limits(at(0, 0, 10), at(0, 0, 11))).toEqual([undefined, undefined]);
  // On one shared day the end can't come before 14:00 of that day.
  expect(limits(at(0, 0, 11), at(0, 0, 11))).toEqual([at(14, 0, 11), undefined]);
  // An end day of today is limited by the present moment, and the earlier start day sets no
  // minimum.
  expect(limits(at(0, 0, 11), at(0))).toEqual([undefined, now]);
});

test('days are compared without their clock times', () => {
  const values = { ...initialSectionValues(null, now), endDate: at(9) };
  // The picked 23:00 is later than the end's 9:00, but it is cut to midnight of the same day
  // first.
  expect(startsAfterEnd(at(23), values)).toBe(false);
  expect(startsAfterEnd(at(0, 0, 13), values)).toBe(true);
});

// Clocks change on these days. Adding ten hours to midnight would give 11:00 on the spring days
// and 9:00 on the autumn one.
test.each([
  ['America/New_York', '2025-03-09'],
  ['America/New_York', '2025-11-02'],
  ['Europe/Madrid', '2025-03-30'],
])('in %s a picked 10:00 stays 10:00 on %s', (zone, day) => {
  // The time is picked on a January day, so only its clock fields may carry over. Strings without
  // an offset are read in the child's own zone, and the relative path needs the project root as
  // working directory.
  const script = `
    const { sectionValue } = require('./src/ui/datePicker/customRange.ts');
    const day = new Date('${day}T00:00'), time = new Date('2025-01-15T10:00');
    const values = { startDate: day, endDate: day, startTime: time, endTime: time };
    const { startTime } = sectionValue(values, { timeEnabled: true, futureDisabled: false }, day);
    console.log(new Date(startTime).toTimeString().slice(0, 5));`;
  // The zone is set for the child alone, and the tsx hook lets it require TypeScript. A child that
  // fails makes this call throw, which fails the test.
  const output = execFileSync(process.execPath, ['--require', 'tsx/cjs', '-e', script], {
    env: { ...process.env, TZ: zone },
    encoding: 'utf8',
  });
  expect(output.trim()).toBe('10:00');
});
