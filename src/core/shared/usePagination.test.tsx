import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type StoredPaging, usePagination } from './usePagination';

declare module '@/core/store/appState' {
  interface AppState {
    pages?: { paging: StoredPaging; loading: boolean };
  }
}

const FIRST_PAGE = { paging: { pnum: 1 }, loading: false };

test('a page that failed is not asked for again merely because its placeholders went', () => {
  jest.useFakeTimers();
  const store = configureStore({
    reducer: {
      pages: (state: object = FIRST_PAGE, { type: _, ...changes }: UnknownAction) => ({
        ...state,
        ...changes,
      }),
    },
  });
  const asked: number[] = [];
  const actionOnEndReached = (page: number) => {
    asked.push(page);
    return { type: 'ask', loading: true };
  };
  const { result } = renderHook(
    () => usePagination({ pagingKey: 'pages.paging', loadingKey: 'pages.loading', actionOnEndReached }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  const reachEnd = () => act(() => result.current.onEndReached());
  const answer = (changes?: object) =>
    act(() => void store.dispatch({ type: 'answer', loading: false, ...changes }));

  reachEnd();
  answer();
  reachEnd();
  expect(asked).toEqual([2]);

  jest.setSystemTime(Date.now() + 2000);
  reachEnd();
  answer({ paging: { pnum: 2 } });
  reachEnd();
  expect(asked).toEqual([2, 2, 3]);
  jest.useRealTimers();
});
