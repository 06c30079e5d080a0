import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useStore } from 'react-redux';
import { getAtPath } from '@/core/store/path';
import { useStateAtPath } from '@/core/store/useStateAtPath';

/** Some features write `pageNumber` and `pageSize`, and some no `isLastPage`. */
export interface StoredPaging {
  pnum?: number;
  psize?: number;
  pageNumber?: number;
  pageSize?: number;
  total?: number;
  isLastPage?: boolean;
}

/** The page after the stored one, or nothing when that was the last. */
export function getNextPage(paging: StoredPaging): number | undefined {
  const pnum = 'pnum' in paging ? paging.pnum : paging.pageNumber;
  const psize = 'psize' in paging ? paging.psize : paging.pageSize;
  const isPastTotal = 'total' in paging && (pnum ?? 0) * (psize ?? 0) > (paging.total ?? 0);
  const isLastPage = 'isLastPage' in paging ? paging.isLastPage : isPastTotal;
  return isLastPage ? undefined : (pnum ?? 0) + 1;
}

interface Options {
  /** Dotted path of the paging record in the store. */
  pagingKey: string;
  actionOnEndReached?: (page: number) => UnknownAction | undefined;
  /** Dotted path of a flag that is set while a page is being fetched. */
  loadingKey?: string;
}

/** Asks for the next page when a list comes to its end. */
export function usePagination({ pagingKey, actionOnEndReached, loadingKey }: Options) {
  const dispatch = useDispatch();
  const store = useStore();
  const paging = useStateAtPath(pagingKey) as StoredPaging | undefined;

  const onEndReached = () => {
    const state = store.getState();
    const current = getAtPath(state, pagingKey) as StoredPaging | undefined;
    if (!current || (loadingKey && getAtPath(state, loadingKey))) return;
    const nextPage = getNextPage(current);
    const action = nextPage === undefined ? undefined : actionOnEndReached?.(nextPage);
    if (action?.type) dispatch(action);
  };
  return { paging, onEndReached };
}
