import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisableBackAction } from '@/core/navigation/useBackButtonHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { CameraHandle } from '@/platform/camera/types';
import { useKeepAwake } from '@/platform/keepAwake';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { RING, RING_RADIUS } from '../analysis/geometry';
import { AnalysisCamera } from '../components/AnalysisCamera';
import { BottomButton } from '../components/BottomButton';
import { CameraMaskedView } from '../components/CameraMaskedView';
import { CameraMessage } from '../components/CameraMessage';
import { LoadingModal } from '../components/LoadingModal';
import { RecordingIndicator } from '../components/RecordingIndicator';
import { SwitchCameraButton } from '../components/SwitchCameraButton';
import { RECORDING_SECONDS, useBlinkRecording } from '../hooks/useBlinkRecording';
import { useCameraDevice } from '../hooks/useCameraDevice';
import { useDriverAccountId } from '../hooks/useDriverAccountId';
import { videoKey } from '../objectKeys';

const BEFORE_THE_START = 'After clicking the start button, please blink your eyes 3 times within 10 seconds';
const AFTER_THE_START = 'Slowly blink your eyes 3 times';

/** The blinks show that the camera saw a person and not a photo. */
export function DriverEyeBlinkScreen() {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const driverId = useStateAtPath('visionDriver.currentDriver');
  const { driverAccountId } = useDriverAccountId();
  const { device, cameraFormat, switchFacing } = useCameraDevice();
  const cameraRef = useRef<CameraHandle>(null);
  const { phase, progress, ...recording } = useBlinkRecording(
    cameraRef,
    videoKey(driverAccountId, driverId),
    () =>
      navigation.dispatch(
        StackActions.replace('DriverInfoConfirmationScreen', { isFinalConfirmation: true }),
      ),
  );
  useDisableBackAction();
  useKeepAwake();
  if (!device) return null;

  const isRecording = phase === 'recording';
  return (
    <View style={styles.fill}>
      <ProgressBar
        progress={1 - recording.secondsLeft / RECORDING_SECONDS}
        color={colors.primary}
        style={styles.progress}
      />
      <View style={styles.fill}>
        <AnalysisCamera
          isVideo
          cameraRef={cameraRef}
          device={device}
          cameraFormat={cameraFormat}
          frameProcessor={recording.frameProcessor}
        />
        <CameraMaskedView rect={RING} radius={RING_RADIUS} />
        <View pointerEvents="none" style={styles.top}>
          <CameraMessage text={recording.hasStarted ? AFTER_THE_START : BEFORE_THE_START} color="primary" />
          <CameraMessage text={recording.feedback} color="danger" />
        </View>
        <View pointerEvents="none" style={styles.bottom}>
          <CameraMessage text={recording.error} color="danger" />
        </View>
        <RecordingIndicator isVisible={isRecording} style={styles.indicator} />
        {isRecording ? (
          <View accessible style={styles.count}>
            <Typography semiBold size={30}>
              {recording.blinkCount}
            </Typography>
            <Typography>blinks detected</Typography>
          </View>
        ) : (
          <SwitchCameraButton
            onPress={switchFacing}
            disabled={phase !== 'ready'}
            containerStyle={styles.switch}
          />
        )}
      </View>
      <BottomButton label="Start Recording" disabled={phase !== 'ready'} onPress={recording.start} />
      <LoadingModal
        isVisible={phase === 'uploading'}
        label={progress > 0 ? 'Uploading Video' : 'Processing Video'}
        progress={progress}
        showProgress={progress > 0}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  progress: { width: '100%', height: 8, borderRadius: 0 },
  top: { position: 'absolute', top: 20, left: 16, right: 16, gap: 8 },
  bottom: { position: 'absolute', bottom: 12, left: 16, right: 16 },
  indicator: { position: 'absolute', right: 15, bottom: 15 },
  count: {
    position: 'absolute',
    left: 15,
    bottom: 15,
    alignItems: 'center',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  switch: { bottom: 80 },
});
