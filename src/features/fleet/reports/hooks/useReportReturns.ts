import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useReturnCount } from '@/core/shared/useReturnCount';

/** How often somebody has come back to a report with these rows: each time is a reason to fetch it anew. */
export const useReportReturns = (rows: readonly unknown[] | null | undefined) =>
  useReturnCount(Boolean(rows?.length), useShownDrawerRoute() === 'ReportsNavigator');
