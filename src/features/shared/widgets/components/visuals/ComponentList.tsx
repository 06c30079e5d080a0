/*
 * Draws the result as a list with one configured component for each row. Rows come ordered from
 * the translation, and the paging hook supplies the handlers for scrolling, reaching the end and
 * reloading. The same reload serves both pull to refresh and the retry button of the empty state.
 */
import type { ListRenderItemInfo } from 'react-native';
import { useListPaging } from '@/features/shared/widgets/hooks/useListPaging';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { RowPosition, VisualProps, WidgetResult } from '@/features/shared/widgets/types';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { cellOf } from './cells';
import { translateDataForList } from './translateDataForList';

/**
 * The widget id whose empty state gets the alert wording below; for other ids the spread adds
 * nothing.
 */
const ALERT_LOGS = 'alerts/alert-logs';
const NO_ALERTS = { type: 'alerts', title: 'No alerts found' } as const;

/**
 * The first test wins, so a lone row is "start" and never "end". Three rows give "start",
 * "between", "end".
 */
function positionOf(index: number, count: number): RowPosition {
  if (index === 0) return 'start';
  return index === count - 1 ? 'end' : 'between';
}

/** One component for each row of the result, page after page. */
export function ComponentList<Row extends object, Extra extends object>({
  widgetId,
  RenderComponent,
  PlaceholderComponent,
  placeholderCount = 8,
  extraData,
  normalizingKey,
  orderBy,
  widgetOptions,
  pullToRefreshEnabled,
  emptyIconEnabled,
  anotherWidgetRefreshId,
  listProps,
  styles,
  testID,
}: VisualProps<Row, Extra>) {
  const { colors } = useAppTheme();
  const { data: rows } = translateDataForList(useWidgetData<WidgetResult<Row>>({ widgetId }), orderBy);
  const isFetching = useWidgetKey(widgetId, 'fetchingData');
  const isFetched = useWidgetKey(widgetId, 'fetchedData');
  const isPaged = !widgetOptions?.disablePagination;
  const { onEndReached, onScroll, reload } = useListPaging({ widgetId, isPaged, anotherWidgetRefreshId });

  // Both flags are needed: the empty state must not show before the first answer, nor while a new
  // fetch is running.
  if (emptyIconEnabled && isFetched && !isFetching && rows.length === 0) {
    return <EmptyStateInfographic {...(widgetId === ALERT_LOGS && NO_ALERTS)} onTryAgain={reload} />;
  }

  const renderItem = ({ item, index }: ListRenderItemInfo<Row>) => {
    // `extraData` is copied last, so an entry named `data` or `position` replaces the one set
    // here. When it is undefined, `Object.assign` skips it.
    const rowProps = Object.assign({ data: item, position: positionOf(index, rows.length) }, extraData);
    return RenderComponent ? <RenderComponent {...rowProps} /> : null;
  };

  // The index in the key keeps rows apart when the `normalizingKey` value repeats or is missing.
  // `listProps` is spread last and overrides what is set before it.
  return (
    <ListWithPlaceholder<Row>
      testID={testID}
      data={rows}
      renderItem={renderItem}
      keyExtractor={(row, index) => `${cellOf(row, normalizingKey)}-${index}`}
      loading={isFetching}
      placeholder={PlaceholderComponent && <PlaceholderComponent />}
      placeholderCount={placeholderCount}
      onEndReached={onEndReached}
      onScroll={onScroll}
      onRefresh={pullToRefreshEnabled ? reload : undefined}
      viewStyle={[{ backgroundColor: colors.greySearchColor }, styles]}
      {...listProps}
    />
  );
}
