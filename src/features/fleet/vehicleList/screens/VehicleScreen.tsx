import { getConfig } from '@/core/config/configStore';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createAccountModule } from '@/features/customers/accounts/module';
import { SubscriptionModal } from '@/features/customers/subscriptions/components/reminder/SubscriptionModal';
import { createGroupModule } from '@/features/data/groups/module';
import { createSpecsModule } from '@/features/data/specifications/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { createVehiclePageModules } from '@/features/fleet/vehicleSheet/module';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { createIdeviceModule } from '@/features/monitoring/devices/module';
import { createAlertGeofenceModule } from '@/features/monitoring/notifications/module';
import { useRegionalConfig } from '@/features/services/session/hooks/useRegionalConfig';
import { createFilterModule } from '@/features/shared/filters/module';
import { Later } from '@/ui/controls/Later';
import { VehicleList } from '../components/VehicleList';
import { useAccountData } from '../hooks/useAccountData';
import { useCatalogues } from '../hooks/useCatalogues';
import { useIsRestDue } from '../hooks/useIsRestDue';
import { useLiveLocations } from '../hooks/useLiveLocations';

/** What the first cards need. No module fetches by itself: the cards come first. */
const createFirstModules = () => [
  createVehicleModule({ retained: true }),
  createSpecsModule(false),
  createAccountModule(),
  // Seeded, because the reset of the filters on a first visit comes before their module.
  createFilterModule({ currentAccountId: getConfig().accountId }, { fetchOnLoad: false }),
];

/** What the rest of the list needs, and the vehicle's pages behind it. */
const createModules = () => [
  createIdeviceModule(false),
  createGeofenceModule(),
  ...createVehiclePageModules(),
  createAlertGeofenceModule(),
  createGroupModule(null),
];

function AccountFleet() {
  const isRestDue = useIsRestDue();
  useAccountData(isRestDue);
  useCatalogues(isRestDue);
  // The feed's library is large, and the first cards shouldn't wait for it.
  useLiveLocations(isRestDue);
  return <VehicleList />;
}

export function VehicleScreen() {
  useRegionalConfig();
  return (
    <ModuleLoader modules={createFirstModules}>
      <AccountFleet />
      <Later>
        {() => (
          <ModuleLoader modules={createModules}>
            <SubscriptionModal />
          </ModuleLoader>
        )}
      </Later>
    </ModuleLoader>
  );
}
