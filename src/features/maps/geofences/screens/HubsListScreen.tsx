import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFABProvider';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AddGeofenceButton } from '../components/list/AddGeofenceButton';
import { GeofenceRemoval } from '../components/list/GeofenceRemoval';
import { HubSearch } from '../components/list/HubSearch';
import { HubsList } from '../components/list/HubsList';
import { HubsListHelper } from '../components/list/HubsListHelper';
import { createGeofenceModule } from '../module';

/** The account's geofences. They are fetched only where no vehicle list beneath keeps them in the store. */
export const HubsListScreen = () => (
  <ModuleLoader modules={[createGeofenceModule({ getGeofences: true })]}>
    <Geofences />
  </ModuleLoader>
);

function Geofences() {
  const styles = useStyles();
  return (
    <AnimatedFABProvider>
      <HubsListHelper>
        <View style={styles.page}>
          <HubSearch />
          <GeofenceRemoval>
            <HubsList />
          </GeofenceRemoval>
          <AddGeofenceButton />
        </View>
      </HubsListHelper>
    </AnimatedFABProvider>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.lightBackground },
}));
