import { ScrollView } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { createWidgetsModule } from '@/features/shared/widgets/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ChargingCycleCard } from '../components/ChargingCycleCard';
import { SocCard } from '../components/SocCard';
import { SocDetails } from '../components/SocDetails';
import { TimeToCharge } from '../components/TimeToCharge';

export function SocDetailsScreen() {
  const styles = useStyles();
  const Spacer = useVehicleBottomSheet();
  return (
    <ModuleLoader modules={[createWidgetsModule()]}>
      <ScrollView testID="soc-tab" style={styles.page} contentContainerStyle={styles.content}>
        <SocCard isDisable isReloadButton containerStyle={styles.card} />
        <ChargingCycleCard containerStyle={styles.card} />
        <SocDetails containerStyle={styles.card} />
        <TimeToCharge containerStyle={styles.card} />
        <Spacer />
      </ScrollView>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.paleWhite },
  content: { gap: 10, padding: 10 },
  card: { margin: 0, marginBottom: 0, borderWidth: 1, borderColor: colors.border_color },
}));
