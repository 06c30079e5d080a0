import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { initializeMap, type MapId, mapReducer } from './state/map';

export const createMapModule = (mapId: MapId): FeatureModule => ({
  id: MODULE_IDS.MAP_MODULE,
  reducerMap: { map: mapReducer },
  workers: [],
  initialActions: [initializeMap(mapId)],
});
