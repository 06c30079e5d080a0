/*
 * Builds the addresses of the instruction pictures and can fetch them ahead of use.
 */
import { Image } from 'expo-image';
import { ASSETS_URL } from '@/core/env/constants';

/**
 * Nothing is put between the base and the folder, so ASSETS_URL must bring its own slash.
 */
const instruction = (name: string) => `${ASSETS_URL}quelmar/instructions/${name}.png`;

export const InstallerAssets = {
  driverFacingBubbleIndicator: instruction('driver_facing_bubble_indicator'),
  driverCabinSnapshotFaceBounds: instruction('driver_cabin_snapshot_face_bounds'),
  driverCabinSnapshot: instruction('driver_cabin_snapshot'),
  roadCalibrationIndicator: instruction('road_calibration_indicator'),
  driverCabinUnoccupied: instruction('driver-cabin-unoccupied'),
  dmsCameraBubbleLevel: instruction('dms-camera-bubble-level'),
  driverRoiBounds: instruction('driver-roi-bounds'),
};

/** They are shown while the phone is on the camera's hotspot, which has no internet. */
export function preloadInstallerAssets(): void {
  // A failed prefetch is ignored, so it neither holds up nor stops the caller.
  Image.prefetch(Object.values(InstallerAssets)).catch(() => {});
}
