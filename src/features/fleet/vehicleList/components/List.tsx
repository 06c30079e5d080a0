import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedFABScroll } from '@/ui/controls/AnimatedFABProvider';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { DRAWING_AHEAD, type ListHandle, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { CardSkeleton } from '@/ui/placeholders/CardSkeleton';
import { useAppStateForList } from '../hooks/useAppStateForList';
import type { ListQuery } from '../hooks/useListQuery';
import { useVehiclePages } from '../hooks/useVehiclePages';
import { FailedCard } from './card/FailedCard';
import { VehicleCard } from './card/VehicleCard';
import { RefreshListPopup } from './RefreshListPopup';
import { useVehicleListContext } from './VehicleListContext';

/** What a phone's screen holds. */
const FIRST_CARDS = 5;

const keyOf = (vehicleId: string) => `vehicle-card-${vehicleId}`;

function NoVehicles({ onTryAgain }: { onTryAgain: () => void }) {
  const isSearch = useVehicleListContext().searchText !== '';
  return (
    <EmptyStateInfographic
      type={isSearch ? 'search' : 'vehicles'}
      title="No vehicles found"
      titleProps={{ toTitleCase: true }}
      subtitle={isSearch ? 'Try searching again' : ' '}
      onTryAgain={isSearch ? onTryAgain : undefined}
    />
  );
}

/** The cards, page by page. */
export function List({ query }: { query: ListQuery }) {
  const listRef = useRef<ListHandle<string>>(null);
  const hasAsked = useRef(false);
  const onScroll = useAnimatedFABScroll();
  const { refreshPopupVisible, setRefreshPopupVisible } = useAppStateForList();
  const { phase, isLoading, isRefreshing, refresh, reloadAll, tryAgain, fetchNextPage } = useVehiclePages(
    query,
    (page) => {
      setRefreshPopupVisible(false);
      // At first it is at its top already, and an order to go there would lay out the empty screen at once.
      if (page === 1 && hasAsked.current) listRef.current?.scrollToOffset({ offset: 0, animated: false });
      hasAsked.current = true;
    },
  );
  const { getVehicleListpayload } = query;

  return (
    <>
      <RefreshListPopup visible={refreshPopupVisible} reloadList={reloadAll} />
      <ListWithPlaceholder
        ref={listRef}
        testID="vehicle-list"
        dataKey="vehicle.vehicleList.list"
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <VehicleCard vehicleId={item} getVehicleListpayload={getVehicleListpayload} />
        )}
        FailedRow={FailedCard}
        initialNumToRender={FIRST_CARDS}
        {...DRAWING_AHEAD}
        loading={isLoading}
        placeholder={<CardSkeleton />}
        placeholderCount={FIRST_CARDS}
        ListFooterComponent={isLoading ? undefined : <View style={styles.end} />}
        ListEmptyComponent={
          tryAgain ? (
            <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />
          ) : phase === 'loaded' ? (
            <NoVehicles onTryAgain={reloadAll} />
          ) : undefined
        }
        onTryAgain={tryAgain}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={1}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // Lets the last card scroll clear of the floating button.
  end: { height: 150 },
});
