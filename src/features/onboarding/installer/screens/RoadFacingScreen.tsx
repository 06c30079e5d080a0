import { StyleSheet } from 'react-native';
import { KeyboardScrollView } from '@/platform/keyboard';
import { CurrentStreamType, useCurrentStream } from '../cameraLink/useCurrentStream';
import { HeightInputForm } from '../components/calibration/HeightInputForm';
import { HorizonBounds } from '../components/video/HorizonBounds';
import { VideoBox } from '../components/video/VideoBox';
import { VideoPlayer } from '../components/video/VideoPlayer';

/** The fitter aims the camera at the road and says how high it is mounted. */
export function VisionStream() {
  useCurrentStream(CurrentStreamType.ROAD);
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={40}
      contentContainerStyle={styles.page}
    >
      <VideoBox>
        <HorizonBounds />
        <VideoPlayer facing="road" />
      </VideoBox>
      <HeightInputForm />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
