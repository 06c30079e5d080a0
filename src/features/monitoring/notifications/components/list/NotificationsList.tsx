/*
 * Lists the notifications page by page. The store supplies the ids, the paging and the two fetch
 * flags; each card looks up its own record by id. Pulling down refreshes, and reaching the end
 * asks for the next page, whose results are joined to those already there. The fetch flags
 * together decide between placeholder, empty state and failure, and which gestures may ask again.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { usePagination } from '@/core/shared/usePagination';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  getNotifications,
  selectNotificationById,
  selectNotificationIds,
} from '@/features/monitoring/alerts/state/notifications';
import { useNotificationFetches } from '@/features/monitoring/notifications/hooks/useNotificationFetches';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { type ListHandle, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { PlainRow } from '@/ui/lists/PlainRow';
import type { FailedRowProps } from '@/ui/lists/RowBoundary';
import { AlertListItemPlaceholder } from '@/ui/placeholders/AlertListItemPlaceholder';
import { AlertListItem } from './AlertListItem';

/**
 * Empty ids get a key from their position, since several of them would otherwise share one key.
 * renderCard draws nothing for such an item.
 */
const keyOf = (id: string, index: number) => id || `no-alert-${index}`;
const renderCard = ({ item }: { item: string }) => (item ? <AlertListItem id={item} /> : null);

/** Names the vehicle of a notification whose card can't be drawn. */
function FailedCard({ item: id }: FailedRowProps<string>) {
  // The record may be missing; spreading undefined adds nothing, so the row still gets an object.
  // Fields of notificationData win over fields of the same name in the record.
  const record = useSelector((state: AppState) => selectNotificationById(state, id));
  return <PlainRow item={{ ...record, ...record?.notificationData }} />;
}

export function NotificationsList() {
  const list = useRef<ListHandle<string>>(null);
  const { refresh } = useNotificationFetches();
  const ids = useSelector(selectNotificationIds);
  const isFetching = useStateAtPath('pushNotifications.fetching') ?? false;
  const isFetched = useStateAtPath('pushNotifications.fetched') ?? false;
  const { paging, askForNextPage: getNextPage } = usePagination({
    pagingKey: 'pushNotifications.paging',
    loadingKey: 'pushNotifications.fetching',
    // With concat set, the page is meant to extend the list rather than replace it.
    actionOnEndReached: (pnum) => getNotifications({ pnum, concat: true, sort: 'desc' }),
  });

  // True once the first page is there. Going on to page 2 makes it false, so the effect doesn't
  // pull the reader back to the top, while a newly loaded first page makes it true again and
  // scrolls up.
  const isAtFirstPage = isFetched && paging?.pageNumber === 1;
  useEffect(() => {
    if (isAtFirstPage) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isAtFirstPage]);

  // Neither running nor done. This switches off loading at the end of the list, switches on the
  // ways to ask again, and gives the empty state its failed form.
  const hasFailed = !isFetching && !isFetched;

  return (
    <ListWithPlaceholder
      ref={list}
      testID="notification-list"
      data={ids}
      keyExtractor={keyOf}
      renderItem={renderCard}
      FailedRow={FailedCard}
      loading={isFetching}
      placeholder={<AlertListItemPlaceholder />}
      onRefresh={refresh}
      onEndReached={isFetched ? getNextPage : undefined}
      // After a failure the list comes to its end by itself, as the placeholders go: only the user asks again.
      onScrollEndDrag={hasFailed ? getNextPage : undefined}
      onTryAgain={hasFailed ? getNextPage : undefined}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        isFetching ? undefined : (
          <EmptyStateInfographic
            hasFailed={hasFailed}
            type="notifications"
            title="no notifications found"
            onTryAgain={refresh}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 10 } });
