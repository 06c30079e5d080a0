import { View } from 'react-native';
import { useVehicleBottomSheet } from '@/features/shared/vehicleTabs/hooks/useVehicleBottomSheet';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Filters } from '../components/rawLogs/Filters';
import { Logs } from '../components/rawLogs/Logs';

/** What a device has sent, message by message. The vehicle list declares its module. */
export function RawLogsScreen() {
  const styles = useStyles();
  const SheetSpacer = useVehicleBottomSheet();
  return (
    <View style={styles.screen}>
      <Filters />
      <Logs />
      <SheetSpacer />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
