/*
 * Drives the whole `Widget` through the real store, with the query runner and the topic registry
 * mocked, and judges it by the requests sent and the text on screen. `show` mounts a widget and
 * returns a function that redraws it with other filters. `sent` then lists one variable of each
 * request so far, in order, and `settle` lets pending answers land between the steps. The tests
 * share one store and mostly the widget id `w`, so the cleanup after each test matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FlatList, RefreshControl, Text } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { widgetTopicRegistry } from '@/features/services/realtime/widgetTopicRegistry';
import { ThemeWrapper } from '@/ui/theme/renderWithTheme';
import { setFilterValueInWidget } from '../portal/actions';
import type { FollowedFilters, RowProps, WidgetConfig } from '../types';
import { Widget } from './Widget';

jest.mock('@/features/services/dashboardQuery/runDashboardQuery');
jest.mock('@/features/services/realtime/widgetTopicRegistry');
const run = jest.mocked(runDashboardQuery);
/**
 * A request without the key gives `undefined`, which is how a first page shows up in the lists of
 * `pnum`.
 */
const sent = (key: string) => run.mock.calls.map(([, variables]) => variables?.[key]);

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeWrapper>{children}</ThemeWrapper>
  </Provider>
);
/**
 * An empty async `act` still lets waiting promises and the renders they cause finish.
 */
const settle = () => act(async () => {});

async function show(config: WidgetConfig, filters?: FollowedFilters) {
  const { rerender } = render(<Widget config={config} filters={filters} />, { wrapper });
  await settle();
  return async (next: FollowedFilters) => {
    rerender(<Widget config={config} filters={next} />);
    await settle();
  };
}

beforeEach(() => {
  // The row holds the number of the page asked for, or 1 when none was given, so the screen tells
  // which pages arrived.
  run.mockReset().mockImplementation(async (_, { pnum = 1 } = {}) => ({
    status: { code: 200 },
    result: { fields: ['n'], output: [{ n: pnum }], paging: { pnum: Number(pnum) } },
  }));
});
afterEach(() => {
  store.endRetention();
  jest.useRealTimers();
});

const STAT: WidgetConfig = { widgetId: 'w', chartType: 'stat', query: {}, globalFilters: ['ids', 'endTime'] };

test('one mount is one request, and only a followed value that is not the same gives another', async () => {
  // Kept in a variable because arrays are compared by identity: the same one gives no request,
  // while the copy with equal members below does. The unfollowed `other` gives none either.
  const ids = ['1'];
  const follow = await show(STAT, { ids, endTime: 2000 });
  await follow({ ids, endTime: 2000, other: true });
  expect(sent('endTime')).toEqual([2000]);
  await follow({ ids, endTime: 3000 });
  await follow({ ids: [...ids], endTime: 3000 });
  expect(sent('endTime')).toEqual([2000, 3000, 3000]);
  expect(screen.getByText('1')).toBeTruthy();
});

test('a widget that comes back is fetched again, once', async () => {
  await show(STAT, { endTime: 1 });
  screen.unmount();
  await show(STAT, { endTime: 2 });
  expect(sent('endTime')).toEqual([1, 2]);
});

test.each([
  [false, [2, 3]],
  [true, [undefined]],
])('the period is followed unless the widget is current (%s)', async (current, ends) => {
  const until = (end: number) => ({ timeRange: { start: new Date(1), end: new Date(end) } });
  // `until` makes new dates each time, but they are compared as milliseconds, so the second
  // `until(2)` is no change. A current widget doesn't take the period at all and sends its one
  // request without an end.
  const follow = await show({ ...STAT, globalFilters: [], current }, until(2));
  await follow(until(2));
  await follow(until(3));
  expect(sent('endTime')).toEqual(ends);
});

test("a retry keeps the screen's own filters", async () => {
  // Only the first request fails; the retry falls back to the default answer.
  run.mockRejectedValueOnce(new Error('Network Error'));
  await show(STAT, { endTime: 2000 });
  expect(screen.getByText('Network Error')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  await settle();
  expect(screen.queryByText('Network Error')).toBeNull();
  expect(sent('endTime')).toEqual([2000, 2000]);
});

test("a widget's own content gives way to the news of a failure, until a retry", async () => {
  run.mockRejectedValueOnce(new Error('Network Error'));
  render(
    <Widget config={STAT}>
      <Text>content</Text>
    </Widget>,
    { wrapper },
  );
  await settle();
  expect(screen.queryByText('content')).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  await settle();
  expect(screen.getByText('content')).toBeTruthy();
});

test('topics follow the filters and end with the widget', async () => {
  const follow = await show({ ...STAT, topicGenerator: ({ ids }) => [`live/${ids}/#`] }, { ids: '1' });
  await follow({ ids: '2' });
  expect(widgetTopicRegistry.subscribeAll).toHaveBeenLastCalledWith(['live/2/#'], 'w');
  // The topics are also unsubscribed at each filter check. Without clearing those calls the last
  // expectation would pass even if unmounting did nothing.
  jest.mocked(widgetTopicRegistry.unsubscribeAll).mockClear();
  screen.unmount();
  expect(widgetTopicRegistry.unsubscribeAll).toHaveBeenCalledWith('w');
});

test('the timer fetches behind the figure on screen, and ends with the widget', async () => {
  // Comes before the mount, so that the widget's interval is set on the fake clock.
  jest.useFakeTimers();
  await show({ ...STAT, refreshInterval: 5000 }, { endTime: 7 });
  // This answer never arrives, so the 1 on screen can only be the old figure, kept while the fetch
  // runs.
  run.mockReturnValue(new Promise(() => {}));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('1')).toBeTruthy();
  screen.unmount();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(sent('endTime')).toEqual([7, 7]);
});

test('rows of the live feed go to the front, without repeats', async () => {
  await show({
    widgetId: 'w',
    messageProcessStrategy: (topic) => [{ topic }],
    dedupeStrategy: (rows) => [...new Map(rows.map((row) => [JSON.stringify(row), row])).values()],
  });
  const [, hear] = jest.mocked(widgetTopicRegistry.setHandler).mock.lastCall ?? [];
  // Each row goes in at index 0: `a`, then `b, a`, then `b, b, a`, which the strategy cuts to `b,
  // a`. A Map keeps a repeated key at its first place.
  for (const topic of ['a', 'b', 'b']) await act(async () => hear?.(topic, {}));
  expect(store.getState().widgets?.w?.data).toEqual([{ topic: 'b' }, { topic: 'a' }]);
});

const Line = ({ data, position }: RowProps<Record<string, unknown>>) => (
  <Text>{`${data.n} ${position}`}</Text>
);

describe('a list', () => {
  const LIST: WidgetConfig = {
    ...STAT,
    chartType: 'component-list',
    RenderComponent: Line,
    // Without a placeholder `QueryRenderer` would swap the list for a spinner during each fetch.
    PlaceholderComponent: () => null,
    localFilters: [{ filterKey: 'type' }],
  };
  // Calls the handlers directly, since no real layout or scrolling happens in a test.
  const tell = (event: 'onScroll' | 'onEndReached') =>
    act(async () => screen.UNSAFE_getByType(FlatList).props[event]());
  async function scrollToEnd() {
    await tell('onScroll');
    await tell('onEndReached');
  }

  test('asks for no page without a scroll, and for the one it owes with the first', async () => {
    await show(LIST);
    await tell('onEndReached');
    expect(sent('pnum')).toEqual([undefined]);
    await tell('onScroll');
    await tell('onEndReached');
    expect(sent('pnum')).toEqual([undefined, 2]);
  });

  test('skips no page after a failed one or a new filter', async () => {
    await show(LIST);
    // The first scroll fails on page 2, the second asks for 2 again and the third for 3. The new
    // filter then starts from the first page, and the next scroll asks for 2, not 4.
    run.mockRejectedValueOnce(new Error('Network Error'));
    await scrollToEnd();
    await scrollToEnd();
    await scrollToEnd();
    expect(screen.getAllByText(/^\d /).map(({ props }) => props.children)).toEqual([
      '1 start',
      '2 between',
      '3 end',
    ]);
    await act(async () => store.dispatch(setFilterValueInWidget('type', 'idling', 'w')));
    await scrollToEnd();
    expect(sent('pnum')).toEqual([undefined, 2, 2, 3, undefined, 2]);
  });

  test('keeps its rows when a page fails, and asks for that page at a retry', async () => {
    await show(LIST);
    run.mockRejectedValueOnce(new Error('Network Error'));
    await scrollToEnd();
    fireEvent.press(screen.getByText('Retry'));
    await settle();
    expect(sent('pnum')).toEqual([undefined, 2, 2]);
    expect(screen.getByText('1 start')).toBeTruthy();
    expect(screen.getByText('2 end')).toBeTruthy();
  });

  test('adds no page of a new filter to the rows of the old one', async () => {
    await show(LIST);
    // The fetch for the new filter fails, so there is no first page to continue from and the
    // scroll must send nothing.
    run.mockRejectedValueOnce(new Error('Network Error'));
    await act(async () => store.dispatch(setFilterValueInWidget('type', 'idling', 'w')));
    await scrollToEnd();
    expect(sent('pnum')).toEqual([undefined, undefined]);
  });

  test('shows no old rows when a page and then a new filter have failed, and starts again at a retry', async () => {
    await show(LIST);
    // The first failure meets page 2, the second the new filter's first page. The retry must
    // therefore start afresh, not ask for page 2 of the old filter.
    run.mockRejectedValueOnce(new Error('Network Error')).mockRejectedValueOnce(new Error('Network Error'));
    await scrollToEnd();
    await act(async () => store.dispatch(setFilterValueInWidget('type', 'idling', 'w')));
    await scrollToEnd();
    expect(screen.queryByText('1 start')).toBeNull();
    fireEvent.press(screen.getByText('Retry'));
    await settle();
    expect(sent('pnum')).toEqual([undefined, 2, undefined, undefined]);
    expect(screen.getByText('1 start')).toBeTruthy();
  });

  test('asks for a further page with the period of the first', async () => {
    await show({ ...LIST, localFilters: [{ filterKey: 'endTime' }] }, { endTime: 1 });
    // The widget's own filter now says 2 while the screen still passes 1, and page 2 has to carry
    // the 2.
    await act(async () => store.dispatch(setFilterValueInWidget('endTime', 2, 'w')));
    await scrollToEnd();
    expect(sent('pnum')).toEqual([undefined, undefined, 2]);
    expect(sent('endTime')).toEqual([1, 2, 2]);
  });

  test.each([
    ['pulled', () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh()],
    ['retried', () => fireEvent.press(screen.getByText('Retry'))],
  ])("that is %s refreshes its companion with the companion's own filters", async (_, refresh) => {
    // Everything fails, so the retry button is there to press. `getByText` accepts just one match,
    // so the raw companion must not show a second.
    run.mockRejectedValue(new Error('Network Error'));
    render(
      <>
        <Widget config={{ ...STAT, widgetId: 'counts', raw: true }} filters={{ ids: 'counted' }} />
        <Widget
          config={{ ...LIST, pullToRefreshEnabled: true, anotherWidgetRefreshId: 'counts' }}
          filters={{ ids: 'listed' }}
        />
      </>,
      { wrapper },
    );
    await settle();
    // Forgets the requests of the mount but keeps the failing answer.
    run.mockClear();
    await act(async () => refresh());
    expect(sent('ids')).toEqual(['counted', 'listed']);
  });

  test('that is empty tries again with the period of its last fetch', async () => {
    // Holds for each request, so the list stays empty after the filter changes and still offers
    // another try.
    run.mockResolvedValue({ status: { code: 200 }, result: { fields: [], output: [] } });
    await show({ ...LIST, emptyIconEnabled: true, localFilters: [{ filterKey: 'endTime' }] }, { endTime: 1 });
    await act(async () => store.dispatch(setFilterValueInWidget('endTime', 2, 'w')));
    fireEvent.press(screen.getByText(/try again/i));
    await settle();
    expect(sent('endTime')).toEqual([1, 2, 2]);
  });
});
