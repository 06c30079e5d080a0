import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFABProvider';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AddGeofenceButton } from '../components/list/AddGeofenceButton';
import { HubSearch } from '../components/list/HubSearch';
import { HubsList } from '../components/list/HubsList';
import { HubsListHelper } from '../components/list/HubsListHelper';
import { useDeletionOutcome } from '../hooks/useDeletionOutcome';
import { createGeofenceModule } from '../module';

/** The account's geofences. They are fetched only where no vehicle list beneath keeps them in the store. */
export const HubsListScreen = () => (
  <ModuleLoader modules={[createGeofenceModule({ getGeofences: true })]}>
    <Geofences />
  </ModuleLoader>
);

function Geofences() {
  const styles = useStyles();
  useDeletionOutcome();
  return (
    <AnimatedFABProvider>
      <HubsListHelper>
        <View style={styles.page}>
          <HubSearch />
          <HubsList />
          <AddGeofenceButton />
        </View>
      </HubsListHelper>
    </AnimatedFABProvider>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.lightBackground },
}));
