import { StyleSheet, View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { EmptyText } from '@/features/monitoring/fuel/components/EmptyText';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { AdBlueDetails } from '../components/AdBlueDetails';
import { useAdBlueTank } from '../hooks/useAdBlueTank';
import { createAdBlueModule } from '../module';

function Unavailable() {
  useVehicleBottomSheet();
  return (
    <View style={styles.middle}>
      <EmptyText text="data unavailable" />
    </View>
  );
}

export function AdBlueScreen() {
  const vehicleId = useCurrentVehicleId();
  const hasTank = Boolean(useAdBlueTank(vehicleId));
  if (!vehicleId || !hasTank) return <Unavailable />;
  return (
    <ModuleLoader modules={[createVehicleModule(), createAdBlueModule()]}>
      <AdBlueDetails vehicleId={vehicleId} />
    </ModuleLoader>
  );
}

const styles = StyleSheet.create({ middle: { minHeight: 300, justifyContent: 'center' } });
