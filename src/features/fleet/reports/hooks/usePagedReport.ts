import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { usePagination } from '@/core/shared/usePagination';
import type { HubStoppageRequest, PagedReport } from '@/features/data/vehicle/types/reports';
import { useReportReturns } from './useReportReturns';
import { useReportScope } from './useReportScope';

export const PAGE_SIZE = 10;

interface Source<Row> {
  /** Its key in the state of the vehicles, and what stands there. */
  name: 'hubReport' | 'odoReport' | 'hubStoppageReport';
  report: PagedReport<Row> | undefined;
  ask: (request: HubStoppageRequest) => UnknownAction;
  hubId?: string | null;
}

export interface PagedRows<Row> {
  loading: boolean;
  /** Nothing before the first answer. */
  data: Row[] | undefined;
  reloadList: () => void;
  onEndReached: () => void;
  /** Given after a failed request only. */
  onTryAgain?: () => void;
}

/**
 * Fetches a report's first page whenever its account, period or filters change or somebody comes back to it, and further
 * pages when asked.
 */
export function usePagedReport<Row>({ name, report, ask, hubId }: Source<Row>): PagedRows<Row> {
  const dispatch = useDispatch();
  const { accountId, startTime: start, endTime: end, vehicleIds } = useReportScope();
  const data = report?.data?.[accountId];
  const returns = useReportReturns(data);
  const askFor = (pnum: number) =>
    ask({ accountId, start, end, vehicleIds, psize: PAGE_SIZE, pnum, ...(hubId && { hubIds: [hubId] }) });

  // Before anything is painted: the store may still hold the rows of another period.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are all that the request is made of, and a return
  useLayoutEffect(() => void dispatch(askFor(1)), [accountId, start, end, vehicleIds, hubId, returns]);

  const reloadList = () => void dispatch(askFor(1));
  const { onEndReached, tryAgain } = usePagination({
    pagingKey: `vehicle.${name}.paging`,
    loadingKey: `vehicle.${name}.loading`,
    // Without rows, ask for no further page: after a failed first page, the stored paging is still that of the period
    // before.
    actionOnEndReached: (pnum) => (data?.length ? askFor(pnum) : undefined),
    reload: reloadList,
  });
  return {
    loading: report?.loading ?? false,
    data,
    reloadList,
    onEndReached,
    onTryAgain: report?.hasFailed ? tryAgain : undefined,
  };
}
