import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { rudvalenNetworkSlice } from './state/rudvalenNetwork';
import { nearbyNetworkWorker } from './workers';

export const createNearbyServiceNetworkModule = (): FeatureModule => ({
  id: MODULE_IDS.NEARBY_SERVICE_NETWORK,
  reducerMap: { rudvalenNetwork: rudvalenNetworkSlice.reducer },
  workers: [nearbyNetworkWorker],
});
