/*
 * Shows a warning line on a subscription's card if `isCancelled` holds for the item, and renders
 * nothing otherwise, so a card can include it without a check of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { isCancelled } from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** On the card of a subscription that ends with its cycle. */
export function CancelledMark({ item }: { item: SubscriptionItem }) {
  // Stays above the early return, since hooks must run in the same order on every render.
  const { colors } = useAppTheme();
  if (!isCancelled(item)) return null;
  return (
    <View style={styles.mark}>
      <Ionicons name="warning-outline" size={18} color={colors.critical} />
      <Typography translatable toUpper semiBold size={12} color="critical">
        Subscription Cancelled
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ mark: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
