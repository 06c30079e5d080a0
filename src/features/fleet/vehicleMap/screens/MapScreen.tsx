import { use } from 'react';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createMapModule } from '@/features/data/mapState/module';
import { createSpecsModule } from '@/features/data/specifications/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { GeofenceMarkerHelper } from '@/features/maps/geofences/components/layer/GeofenceMarkerHelper';
import { createGeofenceModule } from '@/features/maps/geofences/module';
import { createNearbyServiceNetworkModule } from '@/features/maps/serviceNetwork/module';
import { createLocationHistoryModule } from '@/features/maps/tripHistory/module';
import { VehicleTabsContext } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { MapLayout } from '../components/MapLayout';

const createModules = () => [
  createMapModule(MAIN_MAP_PAGE),
  createSpecsModule(),
  createGeofenceModule(),
  createLocationHistoryModule(),
  createVehicleModule(),
  createNearbyServiceNetworkModule(),
];

/** The first tab of a vehicle. */
export function MapScreen() {
  const params = use(VehicleTabsContext)?.mapParams;
  return (
    <ModuleLoader modules={createModules}>
      <GeofenceMarkerHelper>
        <MapLayout params={params} />
      </GeofenceMarkerHelper>
    </ModuleLoader>
  );
}
