/*
 * Lists the invoices that the history hook delivers, with placeholders while they load and an
 * infographic when there are none. The hook's loader serves both the pull to refresh and the
 * retry.
 */
import { View } from 'react-native';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { InvoiceCardPlaceholder, PaymentHistoryCard } from '../components/history/PaymentHistoryCard';
import { useGetPaymentHistory } from '../hooks/useGetPaymentHistory';

export function PaymentHistoryScreen() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <InvoiceList />
    </View>
  );
}

function InvoiceList() {
  const styles = useStyles();
  const { loadPaymentHistory, refreshing, hasFailed, list } = useGetPaymentHistory();
  // Loading comes first, so an empty list is not called empty before the answer is there. Rows
  // that are present stay in view even when hasFailed is set. The retry is offered after a failure
  // only.
  if (!refreshing && !list?.length) {
    return (
      <View style={styles.empty}>
        <EmptyStateInfographic
          hasFailed={hasFailed}
          title="No invoices found"
          subtitle=" "
          onTryAgain={hasFailed ? loadPaymentHistory : undefined}
        />
      </View>
    );
  }
  // Keys are positions, as a payment row carries no id of its own.
  return (
    <ListWithPlaceholder
      data={list}
      loading={refreshing}
      onRefresh={loadPaymentHistory}
      keyExtractor={(_, place) => `payment-history-card-${place}`}
      renderItem={({ item }) => <PaymentHistoryCard invoice={item} />}
      placeholder={<InvoiceCardPlaceholder />}
      contentContainerStyle={styles.list}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.greySearchColor },
  empty: { height: 500 },
  list: { paddingBottom: 16 },
}));
