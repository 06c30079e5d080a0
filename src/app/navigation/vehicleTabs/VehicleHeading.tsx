import { View } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { AccountHeading } from '@/features/session/components/AccountHeading';
import { ConnectedPlate } from '@/features/vehicle/components/ConnectedPlate';
import { Spec } from '@/features/vehicle/components/Spec';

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
