import { View } from 'react-native';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFAB';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AddGeofenceButton } from '../components/list/AddGeofenceButton';
import { HubSearch } from '../components/list/HubSearch';
import { HubsList } from '../components/list/HubsList';
import { HubsListHelper } from '../components/list/HubsListHelper';
import { useDeletionOutcome } from '../hooks/useDeletionOutcome';

/** The account's geofences. It loads nothing: the vehicle list beneath it keeps them in the store. */
export function HubsListScreen() {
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
