import i18n from '@/i18n';
import { getLastUpdated } from '@/ui/dates/timeAgo';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** "2 hrs 5 min ago", rounded in other languages than English. A tracker's clock may run ahead, so a time to come counts as one that has passed. */
export function formatTimeAgo(timestamp: number | null | undefined, now: number): string {
  if (!timestamp) return '--';
  if (i18n.dateWords) return getLastUpdated(timestamp, now);
  const elapsed = Math.abs(now - timestamp);
  const days = Math.floor(elapsed / DAY);
  const hours = Math.floor((elapsed % DAY) / HOUR);
  const minutes = `${Math.floor((elapsed % HOUR) / MINUTE)} min ago`;
  if (days > 0) return `${days} days ${hours} hrs ${minutes}`;
  return hours > 0 ? `${hours} hrs ${minutes}` : minutes;
}
