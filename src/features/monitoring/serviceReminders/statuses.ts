import type { ServiceReminderStatus } from '@/core/records/serviceReminder';
import type { ColorRole } from '@/ui/theme/appTheme';
import type { StatusCounts } from './types';

export const STATUSES: readonly ServiceReminderStatus[] = ['due', 'over_due', 'up_coming'];

/** Labels are translation keys. */
export const STATUS_LOOKS = {
  all: { label: 'all', color: 'text' },
  due: { label: 'due', color: 'major' },
  over_due: { label: 'overdue', color: 'danger' },
  up_coming: { label: 'upcoming', color: 'primary' },
} as const satisfies Record<ServiceReminderStatus | 'all', { label: string; color: ColorRole }>;

export interface StatusSelection {
  /** In the order of choosing; none stands for all. */
  filters: readonly ServiceReminderStatus[];
  setFilters: (filters: readonly ServiceReminderStatus[]) => void;
}

/** Choosing the last status that was left is choosing all. */
export function toggleStatus(chosen: readonly ServiceReminderStatus[], status: ServiceReminderStatus) {
  if (chosen.includes(status)) return chosen.filter((other) => other !== status);
  return chosen.length + 1 === STATUSES.length ? [] : [...chosen, status];
}

export const countOf = (counts: StatusCounts | undefined, statuses: readonly ServiceReminderStatus[]) =>
  statuses.reduce((sum, status) => sum + (Number(counts?.[status]) || 0), 0);
