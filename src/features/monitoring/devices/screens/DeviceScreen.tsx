import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AttachDetachLogs } from '../components/history/AttachDetachLogs';
import { createIdeviceModule } from '../module';

const createModules = () => [createIdeviceModule()];

/** Which devices the vehicle has carried. */
export function DeviceScreen() {
  const styles = useStyles();
  const SheetSpacer = useVehicleBottomSheet();
  return (
    <ModuleLoader modules={createModules}>
      <View style={styles.screen}>
        <AttachDetachLogs />
        <SheetSpacer />
      </View>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
}));
