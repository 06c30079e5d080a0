/*
 * Lists the health cards of the current vehicle. `useShowAlgoBaseOnSeverityHook` supplies finished
 * elements, an electric vehicle gets the `BCT` card after them, and the spacer of the bottom sheet
 * closes the list.
 */
import { ScrollView, View } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BCT } from '../components/cards/BCT';
import { useShowAlgoBaseOnSeverityHook } from '../hooks/useShowAlgoBaseOnSeverityHook';

export function VehicleHealthScreen() {
  const styles = useStyles();
  const isElectric = useVehicleFuel({ vehicleId: useCurrentVehicleId() }).energy === 'electricity';
  const { componentArray } = useShowAlgoBaseOnSeverityHook();
  const SheetSpacer = useVehicleBottomSheet();

  // An electric vehicle passes even without other cards, since `BCT` is drawn for it in any case.
  // The hooks stand above this return so that they run in both cases.
  if (!isElectric && componentArray.length === 0) {
    return (
      <Typography translate size={16} style={styles.nothing}>
        no data available
      </Typography>
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
      <View style={styles.cards}>
        {componentArray}
        {isElectric && <BCT />}
      </View>
      <SheetSpacer />
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.lightBackground },
  cards: { gap: 15, margin: 15 },
  nothing: { marginTop: 250, textAlign: 'center' },
}));
