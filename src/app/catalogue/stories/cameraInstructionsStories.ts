import { CameraCalibrationInstructions } from '@/features/onboarding/installer/components/calibration/CameraCalibrationInstructions';
import { defineStories } from '../story';
import { Centred } from '../wrappers';

export const cameraInstructionsStories = defineStories({
  title: 'CameraInstructions',
  component: CameraCalibrationInstructions,
  Wrapper: Centred,
  stories: { DriverFacing: { cameraFacing: 'driver' }, RoadFacing: { cameraFacing: 'road' } },
});
