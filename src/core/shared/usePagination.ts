import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getAtPath, type KnownPath } from '@/core/store/path';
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

interface Options<Paging extends string, Loading extends string> {
  /** Dotted path of the paging record in the store. */
  pagingKey: KnownPath<AppState, Paging>;
  actionOnEndReached?: (page: number) => UnknownAction | undefined;
  /** Dotted path of a flag that is set while a page is being fetched. */
  loadingKey?: KnownPath<AppState, Loading>;
  /** Asks for the first page anew. */
  reload?: () => void;
}

/** Milliseconds within which a list has laid itself out without its placeholders. */
const SETTLING_TIME = 1000;

/**
 * Asks for the next page when a list comes to its end. A list reports its end anew whenever its height changes, so also
 * when a page fails and the placeholders go; that page waits until the person scrolls to the end again. A button
 * for another try takes `tryAgain`: it asks for the page that has failed, a later one or the first.
 */
export function usePagination<Paging extends string, Loading extends string>({
  pagingKey,
  actionOnEndReached,
  loadingKey,
  reload,
}: Options<Paging, Loading>) {
  const dispatch = useDispatch();
  const store = useStore();
  const paging = useStateAtPath(pagingKey) as StoredPaging | undefined;
  const isLoading = useSelector((state: AppState) => Boolean(loadingKey && getAtPath(state, loadingKey)));
  const asked = useRef<{ after: StoredPaging; endedAt?: number }>(undefined);

  useLayoutEffect(() => {
    if (!isLoading && asked.current) asked.current = { endedAt: Date.now(), ...asked.current };
  }, [isLoading]);

  /** Tells whether there was a page to ask for. */
  const askForNextPage = (): boolean => {
    const state = store.getState();
    const current = getAtPath(state, pagingKey) as StoredPaging | undefined;
    if (!current || (loadingKey && getAtPath(state, loadingKey))) return false;
    const nextPage = getNextPage(current);
    const action = nextPage === undefined ? undefined : actionOnEndReached?.(nextPage);
    if (!action?.type) return false;
    asked.current = { after: current };
    dispatch(action);
    return true;
  };

  const onEndReached = () => {
    const { after, endedAt = 0 } = asked.current ?? {};
    const hasJustFailed =
      after === getAtPath(store.getState(), pagingKey) && Date.now() - endedAt < SETTLING_TIME;
    if (!hasJustFailed) askForNextPage();
  };
  const tryAgain = () => {
    if (!askForNextPage()) reload?.();
  };
  return { paging, onEndReached, askForNextPage, tryAgain };
}
