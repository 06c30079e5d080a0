import { formatDistance, isValid } from 'date-fns';
import i18n from '@/i18n';

/** "4 minutes ago"; nothing for what is no time. A reading is never from the future, whatever the phone's clock says. */
export const getLastUpdated = (time: unknown, now: number): string =>
  typeof time === 'number' && isValid(time + 1)
    ? formatDistance(time, Math.max(now, time + 1), { addSuffix: true, locale: i18n.dateWords })
    : '';

/** The short form, which only English has: "59 min ago", "3 hrs ago", "1 days 0 hrs ago". */
export function formatTimeAgo(time: number, now: number): string {
  if (i18n.dateWords) return getLastUpdated(time, now);
  const minutes = Math.floor(Math.abs(now - time) / 60_000);
  const hours = Math.floor(minutes / 60);
  if (hours < 1) return `${minutes} min ago`;
  return hours < 24 ? `${hours} hrs ago` : `${Math.floor(hours / 24)} days ${hours % 24} hrs ago`;
}
