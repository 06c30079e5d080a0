/*
 * Shows the floating button that opens the screen for creating a geofence, and records the tap
 * before it navigates.
 */
import { StyleSheet } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { navigate } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { AnimatedFAB } from '@/ui/controls/AnimatedFAB';
import { AppIcon } from '@/ui/icons/AppIcon';
import { withOneCapital } from '@/ui/text/textCase';

/**
 * Kept outside the component so that the button gets the same function at each render. The colour
 * is supplied by whoever calls it.
 */
const drawIcon = ({ color }: { color: string }) => <AppIcon name="geofence-plus" size={25} color={color} />;

export function AddGeofenceButton() {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  const label = withOneCapital(t('add geofence'));
  // Analytics may be absent; the tap then goes unrecorded but still navigates.
  const add = () => {
    analytics?.track('AppV2: Create Geofence Clicked - Geofence List Screen');
    navigate('CreateGeofenceScreen', {});
  };
  return (
    <AnimatedFAB
      icon={drawIcon}
      label={label}
      accessibilityLabel={label}
      uppercase={false}
      style={styles.button}
      onPress={add}
    />
  );
}

const styles = StyleSheet.create({ button: { right: 12, bottom: 12 } });
