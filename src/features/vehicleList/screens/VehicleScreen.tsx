import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { getConfig } from '@/core/config/configStore';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useOwnAccount } from '@/features/accounts/hooks/useOwnAccount';
import { createAccountModule } from '@/features/accounts/module';
import { createAdBlueModule } from '@/features/adblue/module';
import { createDriverModule } from '@/features/drivers/module';
import { createDtcModule } from '@/features/faultCodes/module';
import { createFilterModule } from '@/features/filters/module';
import { createFuelModule } from '@/features/fuel/module';
import { createGeofenceModule } from '@/features/geofences/module';
import { createGroupModule } from '@/features/groups/module';
import { createHealthAlgosModule } from '@/features/health/module';
import { useRegionalConfig } from '@/features/session/hooks/useRegionalConfig';
import { createSocModule } from '@/features/soc/module';
import { createSpecsModule } from '@/features/specifications/module';
import { createTripSummaryModule } from '@/features/tripSummary/module';
import { createVehicleModule } from '@/features/vehicle/module';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { VehicleList } from '../components/VehicleList';
import { useAccountData } from '../hooks/useAccountData';

/** What the list needs, and the vehicle's pages behind it. */
const createModules = () => [
  createVehicleModule({ retained: true }),
  // Fetched with the account's data: the operator's staff have no account yet.
  createSpecsModule(false),
  createGeofenceModule({ getGeofences: true }),
  createAccountModule(),
  // Seeded, because the reset of the filters on a first visit comes before their module.
  createFilterModule({ currentAccountId: getConfig().accountId }),
  createDtcModule(),
  createTripSummaryModule(),
  createFuelModule(),
  createDriverModule(),
  createAdBlueModule(),
  createSocModule(),
  createHealthAlgosModule(),
  createGroupModule({}),
];

function AccountFleet() {
  const { colors } = useAppTheme();
  const { isAccountReady } = useOwnAccount();
  useAccountData();
  return isAccountReady ? (
    <VehicleList />
  ) : (
    <ActivityIndicator size="large" color={colors.primary} style={styles.waiting} />
  );
}

export function VehicleScreen() {
  const [modules] = useState(createModules);
  useRegionalConfig();
  return (
    <ModuleLoader modules={modules}>
      <AccountFleet />
    </ModuleLoader>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
