/*
 * Lets the user filter, search and pick the subscriptions to pay for, with a summary of the choice
 * at the bottom. The hooks called at the top load the data and tend the selection, while the bars,
 * the list and the summary get theirs from shared state instead of props. A failed load leaves
 * only the list area, which then shows the failure and a retry.
 */
import { View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { SubsCardPlaceholder } from '@/features/customers/subscriptions/components/SubsCardPlaceholder';
import { getItemId } from '@/features/customers/subscriptions/subscriptionItem';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { FilterBar } from '../components/selection/FilterBar';
import { InactiveMessageBar } from '../components/selection/InactiveMessageBar';
import { PaymentSummaryCard } from '../components/selection/PaymentSummaryCard';
import { SelectAndSearchBar } from '../components/selection/SelectAndSearchBar';
import { VehicleSelectionCard } from '../components/selection/VehicleSelectionCard';
import { useBillingAccount } from '../hooks/billingCustomer';
import {
  useClearDataOnUnmount,
  useCurrentData,
  useCustomPlanPruning,
  useOutdatedEstimateDropping,
  useVehicleSelectData,
} from '../hooks/selection';

export function SubscriptionSelectScreen() {
  const styles = useStyles();
  const reload = useVehicleSelectData();
  // Called for what the hook does by itself; its result is not needed here.
  useBillingAccount();
  // Nobody knows then what there is to pay for: counts and totals of zero would be untrue.
  const hasFailed = Boolean(useStateAtPath('vehicleSelect.error'));
  // These hooks must run on every render in the same order, so they cannot be moved behind
  // hasFailed.
  useCustomPlanPruning();
  useOutdatedEstimateDropping();
  useClearDataOnUnmount();
  return (
    <View style={styles.screen}>
      {!hasFailed && (
        <>
          <FilterBar />
          <SelectAndSearchBar />
          <InactiveMessageBar />
        </>
      )}
      <View style={styles.ground}>
        <RenewalList reload={reload} />
      </View>
      {!hasFailed && <PaymentSummaryCard />}
    </View>
  );
}

function RenewalList({ reload }: { reload: () => void }) {
  const styles = useStyles();
  const { filteredList } = useCurrentData();
  const loaded = useStateAtPath('vehicleSelect.loaded');
  const error = useStateAtPath('vehicleSelect.error');
  // The first render comes before the request, and counts as waiting too.
  const isWaiting = !loaded && !error;
  // Reached both by a filter that matches nothing and by a failed load. Only the failure gets a
  // retry, since loading again would not help a filter. If rows are there despite an error, they
  // stay in view.
  if (!isWaiting && filteredList.length === 0) {
    return (
      <View style={[styles.empty, styles.clearOfSummary]}>
        <EmptyStateInfographic
          hasFailed={Boolean(error)}
          disableFullscreen
          title="No subscriptions found for selected filter"
          onTryAgain={error ? reload : undefined}
        />
      </View>
    );
  }
  // An item without an id is keyed by its position.
  return (
    <ListWithPlaceholder
      data={filteredList}
      loading={isWaiting}
      keyExtractor={(item, place) => getItemId(item) ?? String(place)}
      renderItem={({ item }) => <VehicleSelectionCard data={item} />}
      placeholder={<SubsCardPlaceholder minimal />}
      contentContainerStyle={styles.clearOfSummary}
    />
  );
}

/**
 * The list and the empty view share the bottom padding of 128, which keeps their content clear of
 * the summary card.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  ground: { flex: 1, backgroundColor: colors.greySearchColor },
  empty: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  clearOfSummary: { paddingBottom: 128 },
}));
