/*
 * Wraps the fleet map in what it depends on: the specifications module of the store outermost,
 * then the map context, then the geofence markers.
 */
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createSpecsModule } from '@/features/data/specifications/module';
import { GeofenceMarkerHelper } from '@/features/maps/geofences/components/layer/GeofenceMarkerHelper';
import { FleetMap } from '../components/FleetMap';
import { MapContextProvider } from '../components/MapContextProvider';

/**
 * Defined outside the component, so the loader gets the same function at each render.
 */
const createModules = () => [createSpecsModule()];

/** The whole fleet on one map. */
export function ClusterMapScreen() {
  return (
    <ModuleLoader modules={createModules}>
      <MapContextProvider>
        <GeofenceMarkerHelper>
          <FleetMap />
        </GeofenceMarkerHelper>
      </MapContextProvider>
    </ModuleLoader>
  );
}
