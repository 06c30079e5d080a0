/*
 * Shows the subscriptions as an endless list of cards, or a picture in its place when there is
 * nothing to list. Data, paging and retrying come from one hook, and the chosen statuses from the
 * shared context. This component only decides which of the two views to show and when the list
 * starts afresh.
 */
import { useSubsContext } from '@/features/customers/subscriptions/hooks/useSubsContext';
import { useSubsList } from '@/features/customers/subscriptions/hooks/useSubsList';
import { getItemId } from '@/features/customers/subscriptions/subscriptionItem';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { SubsCardPlaceholder } from '../SubsCardPlaceholder';
import { SubItemCard } from './SubItemCard';

export function SubsList() {
  const styles = useStyles();
  const { selectedLabels } = useSubsContext();
  const { data, loading, showEmptyImage, refresh, onEndReached, onTryAgain } = useSubsList();
  // The same picture serves an empty result and a failed load; the presence of onTryAgain tells
  // them apart.
  if (showEmptyImage) {
    return (
      <EmptyStateInfographic
        hasFailed={Boolean(onTryAgain)}
        title="no subscriptions available"
        subtitle=" "
        onTryAgain={onTryAgain}
      />
    );
  }
  // The key is the joined selection, '' for none and 'a,b' for two, and a new key makes React
  // discard the old list with its scroll position. The order counts as well: 'b,a' is another list
  // than 'a,b'. Items without an id fall back to their index, which holds only as long as their
  // position does.
  return (
    <ListWithPlaceholder
      // Other chips begin a new list, scrolled to the top.
      key={selectedLabels.join()}
      testID="subscription-list"
      data={data}
      loading={loading}
      keyExtractor={(item, index) => getItemId(item) ?? String(index)}
      renderItem={({ item }) => <SubItemCard data={item} />}
      placeholder={<SubsCardPlaceholder />}
      onEndReached={onEndReached}
      onTryAgain={onTryAgain}
      onRefresh={refresh}
      viewStyle={styles.ground}
      contentContainerStyle={styles.content}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  ground: { backgroundColor: colors.lightBackground },
  content: { paddingBottom: 12 },
}));
