import { max, min } from 'date-fns';

export interface DateRange {
  start: Date;
  end: Date;
}

/** The range as far as it may reach; nothing when it ends before it starts. */
export function cutToNow(
  { start, end }: DateRange,
  futureDisabled: boolean,
  now: Date,
): DateRange | undefined {
  if (!futureDisabled) return end < start ? undefined : { start, end };
  const from = min([start, now]);
  return { start: from, end: max([from, min([end, now])]) };
}
