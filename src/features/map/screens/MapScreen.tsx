import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { GeofenceMarkerHelper } from '@/features/geofences/components/layer/GeofenceMarkerHelper';
import { createGeofenceModule } from '@/features/geofences/module';
import { createNearbyServiceNetworkModule } from '@/features/serviceNetwork/module';
import { createSpecsModule } from '@/features/specifications/module';
import { createLocationHistoryModule } from '@/features/tripHistory/module';
import { createVehicleModule } from '@/features/vehicle/module';
import { MapLayout } from '../components/page/MapLayout';
import { createMapModule } from '../module';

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
  const [modules] = useState(createModules);
  const { params } = useRoute<RouteProp<RouteParamList, 'MapScreen'>>();
  return (
    <ModuleLoader modules={modules}>
      <GeofenceMarkerHelper>
        <MapLayout params={params} />
      </GeofenceMarkerHelper>
    </ModuleLoader>
  );
}
