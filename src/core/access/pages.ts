/*
 * Decides which pages a user may open, from is_branch_manager and the ui_pages list in the user's
 * config. A missing user passes, while a branch manager without a list is refused everywhere.
 */
import { useUserInConfig } from '@/core/config/ConfigProvider';
import type { UserRecord } from '@/core/records/user';

export type PageKey =
  | 'daily_report'
  | 'h2h_report'
  | 'odo_report'
  | 'stoppage_report'
  | 'vehicle_health'
  | 'fuel'
  | 'adblue'
  | 'performance';

const REPORT_PAGES: PageKey[] = ['daily_report', 'h2h_report', 'odo_report', 'stoppage_report'];

/** Branch managers see the pages that their list names, everybody else sees all. */
export const canAccessPage = (user: UserRecord | null | undefined, page: PageKey): boolean =>
  !user?.is_branch_manager || Boolean(user.config?.ui_pages?.includes(page));

/**
 * One permitted report is enough: ui_pages of ['odo_report'] passes, ['fuel'] doesn't.
 */
export const canAccessReports = (user: UserRecord | null | undefined): boolean =>
  REPORT_PAGES.some((page) => canAccessPage(user, page));

export function useCanAccessPage() {
  const user = useUserInConfig();
  return { canAccessPage: (page: PageKey) => canAccessPage(user, page) };
}
