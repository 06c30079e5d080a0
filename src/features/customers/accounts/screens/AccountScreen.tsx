import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createAmCheckinModule } from '@/features/customers/visits/module';
import { createSpecsModule } from '@/features/data/specifications/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { useRegionalConfig } from '@/features/services/session/hooks/useRegionalConfig';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AccountFilters } from '../components/AccountFilters';
import { AccountList } from '../components/AccountList';
import { createAccountModule } from '../module';

/** What the list needs, and what a switch of account dispatches to. */
const createModules = () => [
  createAccountModule(),
  createSpecsModule(false),
  createVehicleModule(),
  createAmCheckinModule(),
];

/** Where people who work across several accounts choose the one to work in. */
export function AccountScreen() {
  const styles = useStyles();
  useRegionalConfig();
  return (
    <ModuleLoader modules={createModules}>
      <View style={styles.screen}>
        <AccountFilters />
        <AccountList />
      </View>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.lightBackground },
}));
