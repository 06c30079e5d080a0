/*
 * Builds the navigation stack of driver management and picks its first screen by whether video
 * telematics is on: the dashboard with its status cards, or the plain list. Screens get the shared
 * header unless their options hide it, and each is wrapped in an error boundary of its own, so a
 * screen that throws is replaced by a notice with a retry while the rest of the stack stays up.
 * The title of the list follows the list type selected in the store.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { useDispatch } from 'react-redux';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useOrientationLock } from '@/core/navigation/useOrientationLock';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useDriverSelectedListType } from '@/features/data/drivers/hooks/useDriverSelectedListType';
import { setSelectedListType } from '@/features/data/drivers/state/visionDriver';
import type { DriverListType } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { FaultNotice } from '@/ui/controls/FaultNotice';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { DriverManagementHeader } from '../components/DriverManagementHeader';
import { HeaderBar } from '../components/HeaderBar';
import { DriverCreationSuccessScreen } from './DriverCreationSuccessScreen';
import { DriverInfoConfirmationScreen } from './DriverInfoConfirmationScreen';
import { DriverKycFormScreen } from './DriverKycFormScreen';
import { DriverSelectionScreen } from './DriverSelectionScreen';
import { OnboardingDriversDashboard } from './OnboardingDriversDashboard';

/**
 * The type parameter ties the screen names and their parameters to RouteParamList, so a misspelt
 * route name fails to compile.
 */
const Stack = createStackNavigator<RouteParamList>();

// The camera's libraries load only for those who go on to the capture.
const FaceCaptureGuidelinesScreen = lazyScreen(
  'FaceCaptureGuidelinesScreen',
  () => import('../faceOnboarding/screens/FaceCaptureGuidelinesScreen'),
);
/**
 * Created once at module level, like the other lazy screens. A component made during render would
 * be a new type each time, and React would remount the screen and lose its state.
 */
const DriverFaceOrientationScreen = lazyScreen(
  'DriverFaceOrientationScreen',
  () => import('../faceOnboarding/screens/DriverFaceOrientationScreen'),
);
const DriverEyeBlinkScreen = lazyScreen(
  'DriverEyeBlinkScreen',
  () => import('../faceOnboarding/screens/DriverEyeBlinkScreen'),
);
const DriverOnboardingSuccessScreen = lazyScreen(
  'DriverOnboardingSuccessScreen',
  () => import('../faceOnboarding/screens/DriverOnboardingSuccessScreen'),
);

/**
 * Record demands an entry for each DriverListType, so a new type without a title fails to compile.
 * The titles also serve as the keys handed to t().
 */
const LIST_TITLES: Record<DriverListType, string> = {
  pending: 'Onboarding Pending Drivers',
  unverified: 'Unverified Drivers',
  onboarded: 'Onboarded Drivers',
};

/**
 * With no list type selected the title falls back to the general word: null gives 'drivers',
 * 'pending' gives 'Onboarding Pending Drivers'.
 */
const getListTypeTitle = (type: DriverListType | null) => (type ? LIST_TITLES[type] : 'drivers');

/**
 * Shared by the screens that do without the stack's header. The form spreads it to add
 * `gestureEnabled: false`, so that a swipe can't close a form that is half filled in.
 */
const WITHOUT_HEADER: StackNavigationOptions = { headerShown: false };

/** Driver management: the lists, a driver's form and details, and the onboarding of their face. */
export function TolvaneStack() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  // Read here and not in the list screen, because the title is set in the options below: a new
  // selection renders the navigator again, and the title with it.
  const { selectedListType } = useDriverSelectedListType();
  useOrientationLock('portrait');

  // Without video telematics there is one undivided list, so a type left in the store from before
  // is removed. Otherwise the list screen would keep the title of that type.
  useEffect(() => {
    if (!isVideoTelematicsEnabled) dispatch(setSelectedListType(null));
  }, [dispatch, isVideoTelematicsEnabled]);

  // A development build's warnings would cover the camera.
  useEffect(() => LogBox.ignoreAllLogs(), []);

  // React Navigation takes the initial route when the navigator first mounts. A flag that changes
  // later affects the effect above, but doesn't move the user to the other first screen.
  return (
    <Stack.Navigator
      initialRouteName={isVideoTelematicsEnabled ? 'OnboardingDriversDashboard' : 'DriverSelectionScreen'}
      screenOptions={{
        // A default for all screens. The options of a single screen are merged over it, which is
        // how `headerShown: false` wins.
        header: (props) => <DriverManagementHeader {...props} />,
        headerMode: 'screen',
        cardStyle: { flex: 1, backgroundColor: colors.background },
      }}
      screenLayout={({ options, children }) => (
        <ErrorBoundary
          fallback={(retry) => (
            <>
              {/* A screen that draws its own bar loses it with the rest. */}
              {options.headerShown === false && <HeaderBar title="" />}
              <FaultNotice onRetry={retry} />
            </>
          )}
        >
          {children}
        </ErrorBoundary>
      )}
    >
      <Stack.Screen
        name="OnboardingDriversDashboard"
        component={OnboardingDriversDashboard}
        options={{ headerTitle: startCase(t('driver management')) }}
      />
      <Stack.Screen
        name="DriverSelectionScreen"
        component={DriverSelectionScreen}
        options={{ headerTitle: startCase(t(getListTypeTitle(selectedListType))) }}
      />
      <Stack.Screen
        name="DriverKycFormScreen"
        component={DriverKycFormScreen}
        options={{ ...WITHOUT_HEADER, gestureEnabled: false }}
      />
      <Stack.Screen
        name="DriverInfoConfirmationScreen"
        component={DriverInfoConfirmationScreen}
        options={WITHOUT_HEADER}
      />
      <Stack.Screen
        name="DriverCreationSuccessScreen"
        component={DriverCreationSuccessScreen}
        options={WITHOUT_HEADER}
      />
      <Stack.Screen
        name="FaceCaptureGuidelinesScreen"
        component={FaceCaptureGuidelinesScreen}
        options={{ headerTitle: 'Face Capture' }}
      />
      <Stack.Screen
        name="DriverFaceOrientationScreen"
        component={DriverFaceOrientationScreen}
        options={{ headerTitle: 'Face Orientation Detect' }}
      />
      <Stack.Screen
        name="DriverEyeBlinkScreen"
        component={DriverEyeBlinkScreen}
        options={{ headerTitle: 'Eye Blink Detect' }}
      />
      <Stack.Screen
        name="DriverOnboardingSuccessScreen"
        component={DriverOnboardingSuccessScreen}
        options={WITHOUT_HEADER}
      />
    </Stack.Navigator>
  );
}
