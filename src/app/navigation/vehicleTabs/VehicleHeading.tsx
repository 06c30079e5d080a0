/*
 * Shows the plate and specs of the vehicle in focus, grouped as a header for accessibility.
 * Without a vehicle the account's heading takes its place, so the bar isn't left empty.
 */
import { View } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { Spec } from '@/features/data/vehicle/components/Spec';
import { AccountHeading } from '@/features/services/session/components/AccountHeading';

/** Names the vehicle above its tabs. */
export function VehicleHeading() {
  const vehicleId = useCurrentVehicleId();
  if (!vehicleId) return <AccountHeading />;
  return (
    <View accessibilityRole="header">
      <ConnectedPlate vehicleId={vehicleId} />
      <Spec vehicleId={vehicleId} numberOfLines={1} />
    </View>
  );
}
