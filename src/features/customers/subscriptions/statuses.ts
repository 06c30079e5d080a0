import { getShowableString } from '@/core/format/text';
import type { SubscriptionStatus, SubscriptionStatusCount } from './types';

const STATUS_COLORS = new Map<unknown, 'good' | 'major' | 'critical' | 'muted_text'>([
  ['active', 'good'],
  ['due', 'major'],
  ['overdue', 'critical'],
  ['inactive', 'muted_text'],
  ['safe_custody', 'muted_text'],
  ['suspended', 'muted_text'],
  ['orphan', 'muted_text'],
]);

/** The name of a theme colour. */
export const getStatusColor = (status?: SubscriptionStatus | null) => STATUS_COLORS.get(status) ?? 'primary';

export const getStatusLabel = (status: SubscriptionStatus) =>
  status === 'inactive' ? 'Safe Custody' : getShowableString(status);

export const isRenewable = (status?: SubscriptionStatus | null) => status === 'due' || status === 'overdue';

const LEADING_STATUSES: readonly SubscriptionStatusCount['status'][] = [
  'active',
  'overdue',
  'due',
  'inactive',
];

/** The leading statuses first, then the others as the back end listed them. */
export const orderCounts = (counts: readonly SubscriptionStatusCount[]) => [
  ...LEADING_STATUSES.flatMap((leading) => counts.filter(({ status }) => status === leading)),
  ...counts.filter(({ status }) => !LEADING_STATUSES.includes(status)),
];
