import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Keyboard, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { usePagination } from '@/core/shared/usePagination';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { accountList, debouncedAccountList } from '@/features/data/accountList/state/accountList';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { DRAWING_AHEAD, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { useAccountSearchQuery } from '../hooks/useAccountSearchQuery';
import { AccountCard, AccountListPlaceholder } from './AccountCard';

const renderAccountCard = ({ item }: ListRenderItemInfo<string>) => <AccountCard accountId={item} />;

/** The accounts that are open to the user, page after page. */
export function AccountList() {
  const dispatch = useDispatch();
  const { searchQuery } = useAccountSearchQuery();
  const list = useStateAtPath('accountList.list');
  const isFetching = useStateAtPath('accountList.fetching');
  const isFetched = useStateAtPath('accountList.fetched');
  const error = useStateAtPath('accountList.error');
  const request = { getCheckedInUser: true, ...(searchQuery && { query: searchQuery.trim() }) };

  // At its first showing only, which is later than its mounting when a push or a link has opened something over it.
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!wasShown.current) dispatch(accountList({ getCheckedInUser: true }));
      wasShown.current = true;
    }, [dispatch]),
  );

  const reload = () => dispatch(searchQuery ? debouncedAccountList(request) : accountList(request));
  const { onEndReached, tryAgain } = usePagination({
    pagingKey: 'accountList.paging',
    loadingKey: 'accountList.fetching',
    actionOnEndReached: (pnum) => accountList({ ...request, pnum }),
    reload,
  });
  const hasFailed = Boolean(error) && !isFetching && !isFetched;

  if (hasFailed && !list?.length) {
    return (
      <EmptyStateInfographic
        type="network"
        title="Error in fetching accounts"
        subtitle=" "
        onTryAgain={reload}
      />
    );
  }
  if (isFetched && list?.length === 0) {
    return (
      <EmptyStateInfographic
        type={searchQuery ? 'search' : undefined}
        title="No accounts found"
        subtitle={searchQuery ? 'Try searching again' : ' '}
        onTryAgain={reload}
      />
    );
  }
  return (
    <ListWithPlaceholder
      testID="account-list"
      data={list}
      renderItem={renderAccountCard}
      keyExtractor={(id) => id}
      // What a phone's screen holds.
      initialNumToRender={7}
      {...DRAWING_AHEAD}
      loading={isFetching}
      placeholder={<AccountListPlaceholder />}
      onEndReached={() => {
        if (!Keyboard.isVisible()) onEndReached();
      }}
      onTryAgain={hasFailed ? tryAgain : undefined}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({ cards: { paddingBottom: 12 } });
