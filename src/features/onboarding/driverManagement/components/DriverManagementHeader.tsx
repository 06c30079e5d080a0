/*
 * Gives the driver management screens a header with a title, a back arrow or a menu button, and
 * the support chat. The route's name decides between arrow and menu.
 */
import { DrawerActions } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { Keyboard } from 'react-native';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { FreshChatButton } from '@/features/shared/support/components/FreshChatButton';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { BackArrow, FlatBar } from './HeaderBar';

const BACK_ARROW_ROUTES = [
  'DriverKycFormScreen',
  'DriverInfoConfirmationScreen',
  'DriverFaceOrientationScreen',
  'DriverEyeBlinkScreen',
  'FaceCaptureGuidelinesScreen',
];

export function DriverManagementHeader({ navigation, options, route }: StackHeaderProps) {
  const { t } = useTranslation();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  // A route that isn't listed gets the menu button, except 'DriverSelectionScreen' when video
  // telematics is on.
  const hasBackArrow =
    BACK_ARROW_ROUTES.includes(route.name) ||
    (isVideoTelematicsEnabled && route.name === 'DriverSelectionScreen');

  const openDrawer = () => {
    // Otherwise the keyboard could stay up over the open drawer.
    Keyboard.dismiss();
    navigation.dispatch(DrawerActions.openDrawer());
  };

  // headerTitle may also be a render function, which can't serve as text, so the plain title steps
  // in.
  return (
    <FlatBar
      title={typeof options.headerTitle === 'string' ? options.headerTitle : options.title}
      start={hasBackArrow ? <BackArrow /> : <BarButton icon="menu" label={t('Menu')} onPress={openDrawer} />}
      end={<FreshChatButton />}
    />
  );
}
