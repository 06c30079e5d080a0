/*
 * Holds the texts and pictures that guide the fitter, as data: a camera facing leads to its steps,
 * a step to its instructions. The driver's camera has three steps, of four, one and one
 * instructions; the road camera has one step of four.
 */
import { InstallerAssets } from './installerAssets';
import type { RichText } from './richText';

/**
 * Also the key to the stream's address in VideoPlayer, so a new facing needs a stream there as
 * well as steps here.
 */
export type CameraFacing = 'driver' | 'road';

export interface Instruction {
  /**
   * RichText where a part is to be stressed, as "Allen Key" in the road camera's last instruction.
   */
  label: string | RichText;
  imageSrc?: string;
  /** What the fitter must confirm before leaving the step. */
  confirmationText?: string;
}

/** The steps of each camera; the instructions of one step share a page. */
export const ONBOARDING_INSTRUCTIONS: Record<CameraFacing, Instruction[][]> = {
  driver: [
    [
      {
        label: 'Place level sensor as shown in the image',
        imageSrc: InstallerAssets.driverFacingBubbleIndicator,
      },
      { label: 'Place the camera in at marked location on windshield' },
      { label: 'Ensure flat level' },
      { label: 'Fix camera' },
    ],
    [
      {
        label: 'Position the DMS camera parallel to the ground',
        imageSrc: InstallerAssets.dmsCameraBubbleLevel,
        confirmationText: 'Ensure to place the level sensor as shown in the image',
      },
    ],
    [
      {
        label: 'Adjust DMS camera till green box around driver is seen and fix DMS camera with allen key',
        imageSrc: InstallerAssets.driverRoiBounds,
      },
    ],
  ],
  road: [
    [
      { label: 'Ensure vehicle on flat surface (not on slope/ramp)' },
      {
        label: 'Place level sensor on ADAS camera as shown in the image',
        imageSrc: InstallerAssets.roadCalibrationIndicator,
      },
      { label: 'Rotate camera until level sensor is flat' },
      { label: ['Fix camera with the ', { semiBold: 'Allen Key' }] },
    ],
  ],
};
