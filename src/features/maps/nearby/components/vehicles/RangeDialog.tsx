/*
 * Asks for a search range in the user's unit and sends the search for vehicles within it. The
 * typed text is kept as it is, and readRange turns it into kilometres at each render, for the
 * limit as well as for the request. Progress and failure come back from the store through
 * useNearbyVehicles. The dialog doesn't close itself on success: NearbyVehicles watches the same
 * search and then swaps the dialog for the sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCanAccessChildAccounts } from '@/core/access/accountFlags';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useUnits } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { getNearbyVehicles } from '@/features/data/vehicle/state/actions/nearby';
import { getCurrentPosition } from '@/features/maps/baseMap/getCurrentPosition';
import { useNearbyVehicles } from '@/features/maps/nearby/hooks/useNearbyVehicles';
import { useNearbyVehiclesVisibility } from '@/features/maps/nearby/hooks/useNearbyVehiclesVisibility';
import { MOST_KILOMETRES, readRange } from '@/features/maps/nearby/searchRange';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { DialogCard } from '@/ui/controls/DialogCard';
import { InputWithUnit } from '@/ui/controls/InputWithUnit';
import { Typography } from '@/ui/text/Typography';
import { startCase, withOneCapital } from '@/ui/text/textCase';

/** Starts the search, and stays until that has ended well. */
export function RangeDialog() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { Distance } = useUnits();
  const { getDistance } = useUnitsWithDecimals();
  const vehicleId = useCurrentVehicleId();
  const { canAccessChildAccounts } = useCanAccessChildAccounts();
  const { loading, error } = useNearbyVehicles();
  const { nearbyVehiclesModalVisible, setNearbyVehiclesModalVisible } = useNearbyVehiclesVisibility();
  // Counted in the unit on display: the same "10" means 10 km, or about 16.09 km where miles are
  // set.
  const [range, setRange] = useState('10');
  // In kilometres whatever the unit, so it compares directly with MOST_KILOMETRES. In miles, "31"
  // gives 49.89 and may be sent, while "32" gives about 51.5 and disables the submit button.
  const maxDist = readRange(range, Distance);
  const label = withOneCapital(t('vehicles within range'));

  // The store may still hold the error of an earlier search: show only that of one sent from this dialog.
  const [hasAsked, setAsked] = useState(false);

  const close = () => {
    // The backdrop, the back button and the card's own close control all end up here, so none of
    // them can dismiss the dialog during a search. NearbyVehicles opens the sheet only if the
    // dialog is still visible when the answer arrives.
    if (loading) return;
    // The component stays mounted while the modal is hidden, so this has to be reset by hand.
    // Otherwise the error of this search would greet the user at the next opening. The typed range
    // is kept.
    setAsked(false);
    setNearbyVehiclesModalVisible(false);
  };
  const submit = () => {
    setAsked(true);
    // Read at the press and not during render, so the search starts from the position of that
    // moment.
    const near = getCurrentPosition();
    // The search carries the vehicle's id because useNearbyVehicles shows a result only while its
    // vehicleId matches the vehicle in focus. Accounts without access to child accounts ask with
    // only_owner set.
    if (near) dispatch(getNearbyVehicles({ near, maxDist, vehicleId, only_owner: !canAccessChildAccounts }));
  };

  return (
    <CustomModal
      isVisible={nearbyVehiclesModalVisible}
      animation="fade"
      onBackdropPress={close}
      onBackButtonPress={close}
    >
      <DialogCard title={startCase(t('nearby vehicles'))} onClose={close}>
        <Typography semiBold>{label}</Typography>
        <InputWithUnit
          accessibilityLabel={label}
          keyboardType="numeric"
          unit={Distance.unit.symbol}
          value={range}
          onChangeText={setRange}
        />
        <Typography size={13} color="major">
          {`${t('maximum_allowed_range')} ${getDistance(MOST_KILOMETRES)}`}
        </Typography>
        {hasAsked && !loading && Boolean(error) && <AlertBox type="error" text="something went wrong" />}
        <View style={styles.buttons}>
          <Button mode="text" disabled={loading} onPress={close}>
            {t('cancel')}
          </Button>
          <Button
            mode="contained"
            loading={loading}
            disabled={loading || maxDist > MOST_KILOMETRES}
            onPress={submit}
          >
            {t('submit')}
          </Button>
        </View>
      </DialogCard>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 6 },
});
