/*
 * Shows the fleet size beside the deployed and total device counts, all from useDeviceCount. A
 * spinner replaces the three figures while devices load.
 */
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useDeviceCount } from '@/features/customers/accountOverview/hooks/useDeviceCount';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { OverviewCard } from '../OverviewCard';
import { OverviewStat } from './OverviewStat';

export function FleetSizeCard() {
  const { fleetSize, devices, devicesLoading, onTryAgain } = useDeviceCount();
  // A fleetSize of 0 turns into "--", but a device count of 0 is kept and prints as "0"; only a
  // missing one becomes "--". The retry line waits until loading is over, so it never stands under
  // the spinner.
  return (
    <OverviewCard testID="fleet-size" title="Fleet Size">
      <View style={styles.row}>
        {devicesLoading ? (
          <ActivityIndicator size="small" />
        ) : (
          <>
            <OverviewStat label="Fleet Size" count={fleetSize || '--'} />
            <OverviewStat label="Devices Deployed" count={devices?.deployed ?? '--'} />
            <OverviewStat label="Total Devices" count={devices?.total ?? '--'} />
          </>
        )}
      </View>
      {onTryAgain && !devicesLoading && <FailureLine onTryAgain={onTryAgain} />}
    </OverviewCard>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});
