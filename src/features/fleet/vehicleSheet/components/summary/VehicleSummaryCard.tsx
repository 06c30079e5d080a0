/*
 * Stacks the plate with its chips, the spec, the address with the directions button, and the
 * running figures into one card. The id of the vehicle in focus is read here and passed to the
 * parts that take one; SummaryChips and MapNavigation find the vehicle themselves. A change of
 * focus therefore needs no prop from the parent, which decides only about the OTV icon.
 */
import { View } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { InGeofenceData } from '@/features/data/vehicle/components/InGeofenceData';
import { Spec } from '@/features/data/vehicle/components/Spec';
import { ConnectedVehicleAddress } from '@/features/data/vehicle/components/VehicleAddress';
import { AppIcon } from '@/ui/icons/AppIcon';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { MapNavigation } from './MapNavigation';
import { SummaryChips } from './SummaryChips';
import { SummaryFigures } from './SummaryFigures';

/** The first card of the vehicle's sheet: which vehicle it is, how it is and where. It only reads the store. */
export function VehicleSummaryCard({ isOTVSelected = false }: { isOTVSelected?: boolean }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // Undefined while no vehicle is in focus: InGeofenceData is then not mounted, while the other
  // parts are handed the missing id.
  const vehicleId = useCurrentVehicleId();
  return (
    <View style={styles.card} testID="vehicle-summary-card">
      <View style={styles.row}>
        <ConnectedPlate vehicleId={vehicleId} />
        {isOTVSelected && <AppIcon name="otv_vehicle" size={20} color={colors.otvIconBackground} />}
        <SummaryChips />
      </View>
      <Spec vehicleId={vehicleId} size={13} />
      <View style={styles.row}>
        <View style={styles.place}>
          <ConnectedVehicleAddress vehicleId={vehicleId} />
          {vehicleId ? <InGeofenceData vehicleId={vehicleId} /> : null}
        </View>
        <MapNavigation />
      </View>
      <SummaryFigures vehicleId={vehicleId} />
    </View>
  );
}

/**
 * The place fills the width that the button leaves, so a long address cannot push the button out
 * of the row.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { gap: 2, paddingHorizontal: 15, paddingBottom: 12, backgroundColor: colors.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { flex: 1, gap: 3, marginRight: 12, paddingVertical: 4 },
}));
