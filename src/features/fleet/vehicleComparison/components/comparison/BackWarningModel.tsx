import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  changeVehiclePlateVisibility,
  setSelectedVehicles,
  setShowBackWarning,
} from '@/features/fleet/vehicleComparison/state/vehicleComparision';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const RED = '#dc2626';

/** The only way back from a comparison, since leaving it empties the choice of vehicles. */
export function BackWarningModel() {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isShown = useStateAtPath('vehicleComparision.showBackWarning') ?? false;
  useBackHandler(() => dispatch(setShowBackWarning(true)), true);

  const close = () => dispatch(setShowBackWarning(false));
  const leave = () => {
    // The dialog takes taps while it fades, and a second one would go back twice.
    if (!isShown) return;
    close();
    navigation.goBack();
    dispatch(setSelectedVehicles(null));
    dispatch(changeVehiclePlateVisibility(true));
  };

  const look = { uppercase: false, style: styles.button, labelStyle: styles.label };
  return (
    <CustomModal isVisible={isShown} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
      <View role="alertdialog" aria-label="Go back?" style={styles.dialog}>
        <Typography semiBold size={18}>
          Go back?
        </Typography>
        <Typography size={14}>Current vehicle comparison will be lost.</Typography>
        <View style={styles.buttons}>
          <Button {...look} mode="contained" buttonColor={RED} textColor={colors.white} onPress={leave}>
            Yes
          </Button>
          <Button {...look} mode="outlined" textColor={colors.text} onPress={close}>
            Cancel
          </Button>
        </View>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  dialog: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400,
    gap: 8,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1, borderRadius: 8 },
  label: { fontSize: 15, letterSpacing: 0 },
}));
