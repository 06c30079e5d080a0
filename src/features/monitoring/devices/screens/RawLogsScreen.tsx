import { useWindowDimensions, View } from 'react-native';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Filters } from '../components/rawLogs/Filters';
import { Logs } from '../components/rawLogs/Logs';
import { useRawLogsRequest } from '../hooks/useRawLogsRequest';

/** What a device has sent, message by message. The vehicle list declares its module. */
export function RawLogsScreen() {
  const styles = useStyles();
  const SheetSpacer = useVehicleBottomSheet();
  const { width, height } = useWindowDimensions();
  // On its side a phone has no height to spare for filters that stay in place.
  const isOnItsSide = width > height;
  useRawLogsRequest();
  return (
    <View style={styles.screen}>
      {!isOnItsSide && <Filters />}
      <Logs scrollingHeader={isOnItsSide ? <Filters /> : undefined} />
      <SheetSpacer />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
