import { addDays } from 'date-fns';
import { formatDuration } from '@/core/format/duration';
import { type DateInput, getDaysOrTimeSince, toDate } from '@/ui/dates/standardDates';

const DAY = 86_400_000;
const ACTIVATE = 'To prevent data loss, activate your subscription';

/** For how many days after the subscription's end something can still be saved, and what is said of them. */
const GRACE = {
  overdue: { days: 15, during: `${ACTIVATE} within`, after: ACTIVATE },
  inactive: { days: 90, during: 'The device will be suspended after', after: '' },
  suspended: undefined,
} as const;

export type LapsedStatus = keyof typeof GRACE;

function getCountdown(status: LapsedStatus, end: Date): string {
  const grace = GRACE[status];
  if (!grace) return '';
  const remaining = addDays(end, grace.days).getTime() - Date.now();
  if (remaining <= 0) return grace.after;
  const units = remaining < DAY ? (['hour'] as const) : (['year', 'month', 'day'] as const);
  return `${grace.during} ${formatDuration(remaining, { units, noCommas: true })}`;
}

/** What a card says of a subscription that has ended; nothing where the end isn't known. */
export function describeLapse(status: LapsedStatus, endsAt: DateInput) {
  const end = toDate(endsAt);
  return {
    countdown: end ? getCountdown(status, end) : '',
    since: end && Date.now() > end.getTime() ? `since ${getDaysOrTimeSince(end)}` : '',
  };
}
