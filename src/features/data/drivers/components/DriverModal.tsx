/*
 * Lists the given drivers by name with buttons that call them. The component requests the records
 * by dispatching getDriversByIds and reads them from the store by ID, so a row is there at once
 * and fills when its record arrives. Each ID should occur once, as it is the row's React key.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { Typography } from '@/ui/text/Typography';
import { useSameContent } from '@/ui/text/useSameContent';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { listPhoneNumbers } from '../phoneNumbers';
import { getDriversByIds } from '../state/driver';
import { DriverButton } from './DriverButton';
import { DriversFailure } from './DriversFailure';

/** The content of a sheet that lists drivers, with a button for each of their numbers. */
export function DriverModal({ driverIds }: { driverIds: readonly string[] }) {
  const dispatch = useDispatch();
  const styles = useStyles();
  const drivers = useStateAtPath('driver.hashedDrivers');
  // The effect runs again when this reference changes. With driverIds itself, a parent that builds
  // the array while rendering would set off a dispatch after each render.
  const ids = useSameContent(driverIds);
  useEffect(() => {
    dispatch(getDriversByIds(ids));
  }, [dispatch, ids]);

  // The Set drops repeated numbers, because the number is the button's key and React needs keys
  // that differ among siblings.
  return (
    <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
      <Typography translate semiBold size={18} accessibilityRole="header">
        Drivers
      </Typography>
      <DriversFailure driverIds={ids} />
      {ids.map((id) => (
        <View key={id} style={styles.driver}>
          <Typography size={16}>{drivers?.[id]?.name}</Typography>
          <View style={styles.numbers}>
            {[...new Set(listPhoneNumbers(drivers?.[id]?.phone))].map((phone) => (
              <DriverButton key={phone} phone={phone} />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: {
    flexGrow: 0,
    maxHeight: '70%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.background,
  },
  content: { gap: 16, padding: 20, paddingBottom: 36 },
  driver: { gap: 8 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
