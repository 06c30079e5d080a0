/*
 * Shows the photo, name and phone numbers of the driver at an alert. The ID and type are read from
 * the alert, useDriverDetails turns them into a record, and an effect copies that record into the
 * store.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AlertLog } from '@/core/records/alert';
import { ImageWithLoading } from '@/ui/media/ImageWithLoading';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useDriverDetails } from '../hooks/useDriverDetails';
import { listPhoneNumbers } from '../phoneNumbers';
import { setCurrentDriver } from '../state/driverSlice';

/**
 * Compared as whole words, while findDriver looks for "unverified" anywhere in the type. A new
 * spelling has to be added here too, or the card would show the record's name.
 */
const UNVERIFIED_TYPES = ['unverified_drivers', 'unverified_driver', 'unverified'];
const PHOTO_SIZE = 50;

/** The driver whom a camera saw at an alert. While this is shown, that is the store's current driver. */
export function DriverInfo({ alertInfo }: { alertInfo: AlertLog }) {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const { alert_values: values, detected_driver, vehicle_id, account_id } = alertInfo;
  // The values inside alert_values go before the alert's own field, and "||" also passes over
  // empty strings. An empty ID at the end means that the alert names nobody, and the icon takes
  // the photo's place.
  const driverId = values?.detected_driver || values?.matching_driver || detected_driver || '';
  // Without a type the driver counts as unverified. Only then does an alert without an ID lead to
  // a lookup by its vehicle.
  const driverType = values?.detected_driver_type || values?.driver_type || 'unverified_drivers';
  const driver = useDriverDetails(driverId, driverType, vehicle_id, account_id);

  // The record arrives twice, first without its photo and then with it. Each change runs the
  // cleanup before the new record is set.
  useEffect(() => {
    dispatch(setCurrentDriver(driver));
    // Or the next alert would offer to call this one's driver.
    return () => void dispatch(setCurrentDriver(undefined));
  }, [dispatch, driver]);

  // An unverified driver keeps the fixed label even if the record has a name. For a registered one
  // "--" stands until the record is there.
  const name = UNVERIFIED_TYPES.includes(driverType) ? 'Unverified Driver' : driver?.name || '--';
  const phones = listPhoneNumbers(driver?.phone);
  return (
    <View testID="alert-driver" style={styles.row}>
      {driverId ? (
        <ImageWithLoading source={{ uri: driver?.img }} accessibilityLabel={name} style={styles.photo} />
      ) : (
        <MaterialCommunityIcons name="account-circle" size={PHOTO_SIZE} color={colors.lightgrey} />
      )}
      <View style={styles.texts}>
        <Typography semiBold size={14} color="text">
          {name}
        </Typography>
        {phones.length > 0 && (
          <View style={styles.phones}>
            <MaterialCommunityIcons name="phone" size={16} color={colors.muted_text} />
            <Typography selectable style={styles.texts}>
              {phones.join(', ')}
            </Typography>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: { width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: 30 },
  texts: { flexShrink: 1, gap: 2 },
  phones: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
