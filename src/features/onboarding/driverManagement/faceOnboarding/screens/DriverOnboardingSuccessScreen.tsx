import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { popTo } from '@/core/navigation/navigation';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { resetVisionDriver } from '@/features/data/drivers/state/visionDriver';
import { SoundManager } from '@/ui/media/SoundManager';
import { CheckOnboardingStatus } from '../components/CheckOnboardingStatus';

export function DriverOnboardingSuccessScreen() {
  const dispatch = useDispatch();
  const driverId = useStateAtPath('visionDriver.currentDriver');
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  useDisableBackAction();

  const goHome = () => {
    dispatch(resetVisionDriver());
    SoundManager.getInstance().releaseSound();
    popTo(isVideoTelematicsEnabled ? 'OnboardingDriversDashboard' : 'DriverSelectionScreen');
  };

  return (
    <View style={styles.page}>
      {driverId ? <CheckOnboardingStatus driverId={driverId} onHomePress={goHome} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
