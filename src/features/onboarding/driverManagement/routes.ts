import type { RouteName } from '@/core/navigation/routeParams';
import { type DrawerFrame, defineInnerRoute, defineRoute } from '@/core/navigation/routeRows';
import { appIcon } from '@/ui/icons/routeIcons';
import { startCase } from '@/ui/text/textCase';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    TolvaneStack: NestedRoute | undefined;
    OnboardingDriversDashboard: undefined;
    DriverSelectionScreen: undefined;
    DriverKycFormScreen: undefined;
    /** It is the final confirmation after the face capture, or else a preview. */
    DriverInfoConfirmationScreen: { isFinalConfirmation?: boolean } | undefined;
    DriverCreationSuccessScreen: undefined;
    FaceCaptureGuidelinesScreen: undefined;
    DriverFaceOrientationScreen: undefined;
    DriverEyeBlinkScreen: undefined;
    DriverOnboardingSuccessScreen: undefined;
    /** The drivers that the vehicle in focus has now. */
    AddDriverScreen: { driverIds: readonly string[] };
  }
}

const inStack = (name: RouteName, frame?: DrawerFrame) =>
  defineInnerRoute({
    name,
    within: 'TolvaneStack',
    showsBottomTabs: false,
    allowsSwipe: () => false,
    ...frame,
  });

export const driverManagementRoutes = [
  // Its frame is that of its first screen: the drawer learns of the stack's state only with the first step.
  defineRoute({
    name: 'TolvaneStack',
    place: 'drawer',
    scope: 'account',
    isNavigator: true,
    startsAfresh: true,
    showsBottomTabs: true,
    label: 'Driver Management',
    item: { Icon: appIcon('driver-icon'), order: 12 },
    load: () => import('./screens/TolvaneStack'),
  }),
  inStack('OnboardingDriversDashboard', { allowsSwipe: (access) => access.isVideoTelematicsEnabled }),
  inStack('DriverSelectionScreen', {
    showsBottomTabs: true,
    allowsSwipe: (access) => !access.isVideoTelematicsEnabled,
  }),
  inStack('DriverKycFormScreen'),
  inStack('DriverInfoConfirmationScreen'),
  inStack('DriverCreationSuccessScreen'),
  inStack('FaceCaptureGuidelinesScreen'),
  inStack('DriverFaceOrientationScreen'),
  inStack('DriverEyeBlinkScreen'),
  inStack('DriverOnboardingSuccessScreen'),
  defineRoute({
    name: 'AddDriverScreen',
    place: 'modal',
    header: { title: (t) => startCase(t('assign drivers')), look: 'flat' },
    fromBottom: true,
    load: () => import('./screens/AddDriverScreen'),
  }),
];
