/*
 * Draws the two buttons below the selection: one opens the picker to add a vehicle, the other goes
 * to the comparison screen. The number of selected vehicles alone decides which of them can be
 * pressed.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { navigate } from '@/core/navigation/navigation';
import { useSelectedVehiclesLength } from '@/features/fleet/vehicleComparison/hooks/useSelectedVehiclesLength';
import { useShowVehicleList } from '@/features/fleet/vehicleComparison/hooks/useShowVehicleList';
import {
  setShowBackWarning,
  VEHICLES_FOR_COMPARISION_COUNT,
} from '@/features/fleet/vehicleComparison/state/vehicleComparision';
import { Button } from '@/ui/controls/Button';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export function AddVehicleCompareButton() {
  const styles = useStyles();
  const dispatch = useDispatch();
  const mixpanel = useMixpanel();
  const { openPicker } = useShowVehicleList();
  // Both bounds are strict, hence the minus one: with a limit of 4, the selection is full once its
  // length is more than 3. Comparing takes at least two vehicles.
  const { isMoreThanCount: isFull, isLessThanCount: isTooFew } = useSelectedVehiclesLength({
    moreThan: VEHICLES_FOR_COMPARISION_COUNT - 1,
    lessThan: 2,
  });

  const compare = () => {
    // Without an analytics client the event is skipped, and the navigation still goes ahead.
    mixpanel?.track('AppV2: Clicked on Compare button');
    navigate('VCComparisionScreen');
    dispatch(setShowBackWarning(false));
  };

  const look = { uppercase: false, contentStyle: styles.content, labelStyle: styles.label };
  // The picker is opened through an arrow function, as the press event would otherwise arrive as
  // the id of a vehicle to replace.
  return (
    <View style={styles.row}>
      <Button {...look} mode="contained" disabled={isFull} style={styles.button} onPress={() => openPicker()}>
        Add Vehicle
      </Button>
      <Button
        {...look}
        mode="outlined"
        disabled={isTooFew}
        style={[styles.button, !isTooFew && styles.outlined]}
        onPress={compare}
      >
        Compare
      </Button>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 12 },
  button: { width: '49%', borderRadius: 10, elevation: 0, boxShadow: 'none' },
  outlined: { borderWidth: 1, borderColor: colors.primary, backgroundColor: colors.white },
  content: { height: 44 },
  label: { fontSize: 16, letterSpacing: 0 },
}));
