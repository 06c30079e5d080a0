/*
 * Bundles the installer's reducer and workers under one module id, for a store to take in through
 * addModules.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type VisionInstallerState, visionInstallerSlice } from './state/visionInstaller';
import { installerWorkers } from './workers';

declare module '@/core/store/appState' {
  // Optional, because a store without this module has no such branch.
  interface AppState {
    visionInstaller?: VisionInstallerState;
  }
}

export const createVisionInstallerModule = (): FeatureModule => ({
  id: MODULE_IDS.VISION_INSTALLER,
  reducerMap: { visionInstaller: visionInstallerSlice.reducer },
  workers: installerWorkers,
});
