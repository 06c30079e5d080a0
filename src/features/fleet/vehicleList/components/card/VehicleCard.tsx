/*
 * Chooses which card a vehicle gets from its subscription status and wraps it in the row's
 * spacing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { InactiveVehicleCard } from '../subscriptionCards/InactiveVehicleCard';
import { OverdueCard } from '../subscriptionCards/OverdueCard';
import { LiveCard, type VehicleCardProps } from './LiveCard';

/** One row of the list. Memoised by hand, because the list makes its elements anew whenever it scrolls on. */
export const VehicleCard = memo(function VehicleCard(props: VehicleCardProps) {
  const { vehicleId } = props;
  const status = useVehicleValue('subscription.status', vehicleId);
  // The three cases exclude each other, so one card is drawn. A missing or unfamiliar status falls
  // through to LiveCard.
  const isInactive = status === 'inactive' || status === 'suspended';
  return (
    <View testID="vehicle-card" style={styles.row}>
      {status === 'overdue' && <OverdueCard vehicleId={vehicleId} />}
      {isInactive && <InactiveVehicleCard vehicleId={vehicleId} status={status} />}
      {status !== 'overdue' && !isInactive && <LiveCard {...props} />}
    </View>
  );
});

/**
 * The 12 above each card leaves room for the connection pill, which rises 10 over the card's edge.
 */
const styles = StyleSheet.create({ row: { paddingTop: 12, paddingHorizontal: 12 } });
