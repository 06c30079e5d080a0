/*
 * Registers the screens of an installation in a stack navigator, with the header and gesture
 * options of each. STEPS is the table from which they are rendered. Moving from step to step is
 * left to the screens themselves; as the stack unmounts, it releases the network.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, useEffect } from 'react';
import type { RouteName, RouteParamList } from '@/core/navigation/routeParams';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { releaseNetwork } from '@/platform/wifi';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { CameraCalibrationInstructions } from '../components/calibration/CameraCalibrationInstructions';
import { headerOptions } from '../components/headerOptions';
import { CameraDeploymentSuccessScreen } from './CameraDeploymentSuccessScreen';
import { CameraPairingScreen } from './CameraPairingScreen';
import { DeploymentModeScreen } from './DeploymentModeScreen';
import { DriverFacingScreen } from './DriverFacingScreen';
import { ImagePickAndUploadScreen } from './ImagePickAndUploadScreen';
import { VisionStream as LiveFeedScreen } from './LiveFeedScreen';
import { VisionStream as RoadFacingScreen } from './RoadFacingScreen';

const Stack = createStackNavigator<RouteParamList>();

/**
 * Made at module level, like RoadInstructions, so that its identity holds between renders; an
 * inline component would be mounted anew and lose its state.
 */
function DriverInstructions() {
  // Only while they are shown: they stay mounted under screens on which the back key must work.
  useBackHandler(() => {}, true);
  return <CameraCalibrationInstructions cameraFacing="driver" />;
}

const RoadInstructions = () => <CameraCalibrationInstructions cameraFacing="road" />;

/**
 * Turns off the swipe gesture alone; the hardware back key isn't covered by it.
 */
const NO_SWIPE = { gestureEnabled: false };
/**
 * Takes away the header's back button and the swipe together, since either one left in place would
 * still lead back.
 */
const noWayBack = (title: string) => ({ ...headerOptions(title, { hasBackButton: false }), ...NO_SWIPE });

/**
 * The stack opens on the first entry unless the navigation names another. The last gets no header
 * options, so the navigator's `headerShown: false` holds there.
 */
const STEPS: [RouteName, ComponentType, StackNavigationOptions][] = [
  ['CameraPairingScreen', CameraPairingScreen, headerOptions('Connect Camera')],
  ['DeploymentModeScreen', DeploymentModeScreen, noWayBack('Connecting Camera')],
  ['DriverFacingCalibrationInstructions', DriverInstructions, noWayBack('Fix camera for Driver')],
  ['DriverFacingScreen', DriverFacingScreen, headerOptions('Driver Facing View')],
  [
    'RoadFacingCalibrationInstructions',
    RoadInstructions,
    { ...headerOptions('Adjust Road Facing Camera'), ...NO_SWIPE },
  ],
  ['RoadFacingScreen', RoadFacingScreen, headerOptions('Road Facing View')],
  ['LiveFeedScreen', LiveFeedScreen, headerOptions('Confirm Preview')],
  ['ImagePickAndUploadScreen', ImagePickAndUploadScreen, noWayBack('Upload Installation Images')],
  ['CameraDeploymentSuccessScreen', CameraDeploymentSuccessScreen, NO_SWIPE],
];

/** One camera's installation, from its pairing to its photos. */
export function BrismarStack() {
  // An installation that is given up must not leave the app on a network without internet.
  useEffect(() => () => void releaseNetwork().catch(() => {}), []);

  // The boundary goes around each screen by itself, so a step that throws while rendering leaves
  // the navigator standing.
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
    >
      {STEPS.map(([name, component, options]) => (
        <Stack.Screen key={name} name={name} component={component} options={options} />
      ))}
    </Stack.Navigator>
  );
}
