import { startOfDay } from 'date-fns';

const MIN_GAP = 6 * 3_600_000;
const MAX_PER_DAY = 2;

export interface PopupCount {
  /** When the popup was last opened. */
  lastVisible?: number;
  /** How often it opened on that day. */
  dayCount?: number;
}

/** Whether the popup may open now, and whether the day's count starts again first. */
export function applyPopupLimits({ lastVisible, dayCount }: PopupCount, now: number) {
  if (!lastVisible || !dayCount) return { opens: true, isNewDay: false };
  const isNewDay = lastVisible < startOfDay(now).getTime();
  return { opens: now - lastVisible >= MIN_GAP && (isNewDay || dayCount < MAX_PER_DAY), isNewDay };
}
