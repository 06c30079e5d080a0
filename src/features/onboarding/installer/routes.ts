/*
 * Declares the installer's routes to the type system and to the app's route table. The outer
 * navigator sits at the root, `Dunmere` and `BrismarStack` lie within it, and the nine screens lie
 * within the latter.
 */
import type { NestedRoute, RouteName } from '@/core/navigation/routeParams';
import { defineInnerRoute, defineRoute } from '@/core/navigation/routeRows';

declare module '@/core/navigation/routeParams' {
  // `undefined` marks a route without parameters; the navigators may be given a nested route.
  interface RouteParams {
    PentaricNavigator: NestedRoute | undefined;
    Dunmere: undefined;
    BrismarStack: NestedRoute | undefined;
    CameraPairingScreen: undefined;
    DeploymentModeScreen: undefined;
    DriverFacingCalibrationInstructions: undefined;
    DriverFacingScreen: undefined;
    RoadFacingCalibrationInstructions: undefined;
    RoadFacingScreen: undefined;
    LiveFeedScreen: undefined;
    ImagePickAndUploadScreen: undefined;
    CameraDeploymentSuccessScreen: undefined;
  }
}

/**
 * These two get no `worksOffline`. A screen belongs in one of the two lists, and under the same
 * name in BrismarStack's STEPS.
 */
const WITH_INTERNET: RouteName[] = ['CameraPairingScreen', 'ImagePickAndUploadScreen'];

/** Here the phone is on the camera's hotspot, or needs no network. */
const WITHOUT_INTERNET: RouteName[] = [
  'DeploymentModeScreen',
  'DriverFacingCalibrationInstructions',
  'DriverFacingScreen',
  'RoadFacingCalibrationInstructions',
  'RoadFacingScreen',
  'LiveFeedScreen',
  'CameraDeploymentSuccessScreen',
];

export const installerRoutes = [
  defineRoute({
    name: 'PentaricNavigator',
    place: 'root',
    isNavigator: true,
    // The import runs when `load` is called, not with this table.
    load: () => import('./screens/PentaricNavigator'),
  }),
  defineInnerRoute({ name: 'Dunmere', within: 'PentaricNavigator' }),
  defineInnerRoute({ name: 'BrismarStack', within: 'PentaricNavigator', isNavigator: true }),
  ...WITH_INTERNET.map((name) => defineInnerRoute({ name, within: 'BrismarStack' })),
  ...WITHOUT_INTERNET.map((name) => defineInnerRoute({ name, within: 'BrismarStack', worksOffline: true })),
];
