/*
 * Lays out the pose capture screen and decides nothing about the poses itself. useCameraDevice
 * supplies the camera and the side it faces, and usePoseCapture supplies the state of the capture
 * together with the frame processor that goes to AnalysisCamera. What the processor finds comes
 * back as state, from which the ring colour, the instruction, the arrow and the progress are
 * worked out on each render. Once the capture is complete, the arrow and the top message go, and
 * the next button leads on to the eye blink screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { RING, RING_RADIUS } from '../analysis/geometry';
import { useCameraDevice } from '../hooks/useCameraDevice';
import { usePoseCapture } from '../hooks/usePoseCapture';
import {
  getFaceFeedbackMessage,
  getFailureMessage,
  getNextArrowDirection,
  getOutputForFace,
  POSITIONS,
} from '../poses';
import { AnalysisCamera } from './AnalysisCamera';
import { BottomButton } from './BottomButton';
import { CameraMaskedView } from './CameraMaskedView';
import { CameraMessage } from './CameraMessage';
import { FaceMoveArrow } from './FaceMoveArrow';
import { InitialCountdownTimer } from './InitialCountdownTimer';
import { SwitchCameraButton } from './SwitchCameraButton';

/** Takes the driver's face from the front, the right and the left, each once the head holds that pose. */
export function FaceDetector({ driverId }: { driverId: string | null | undefined }) {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const { device, cameraFormat, facing, switchFacing } = useCameraDevice();
  const capture = usePoseCapture(driverId);
  const { captured, facePosition, feedback, isCountdownVisible, isFaceDetectionCompleted: isDone } = capture;
  // This return has to stay below the hooks, which React needs in the same order on each render,
  // with or without a camera.
  if (!device) return null;

  const ringColor = isDone || capture.isFaceValid ? colors.good : colors.error;
  const instruction = isCountdownVisible
    ? 'Get Ready'
    : getFaceFeedbackMessage(capture.currentFrameIndex, facing);
  // Live feedback comes before an earlier failed upload. An empty feedback falls through to the
  // failure, and with neither there is no warning.
  const warning = feedback || (capture.failedPosition && getFailureMessage(capture.failedPosition));
  // During the countdown a warning is held back, so that 'Get Ready' stays readable.
  const isWarning = Boolean(warning) && !isCountdownVisible;
  const label = facePosition ? getOutputForFace(facePosition) : '';

  // The key on the inner view mounts the camera and its overlays afresh when the side changes. The
  // poses taken so far survive this, because their state is held by the hooks above that view.
  // Leaving uses replace, so going back from the next screen doesn't return to this one.
  return (
    <View style={styles.fill}>
      <ProgressBar
        progress={captured.length / POSITIONS.length}
        color={colors.good}
        style={styles.progress}
      />
      <View key={facing} style={styles.fill}>
        <AnalysisCamera device={device} cameraFormat={cameraFormat} frameProcessor={capture.frameProcessor} />
        <CameraMaskedView
          rect={RING}
          radius={RING_RADIUS}
          color={capture.isFlashVisible ? colors.background : colors.text}
        />
        {isCountdownVisible ? (
          <InitialCountdownTimer visible />
        ) : (
          <>
            <View pointerEvents="none" style={styles.arrow}>
              {!isDone && <FaceMoveArrow direction={getNextArrowDirection(captured, facing)} />}
            </View>
            <View pointerEvents="none" style={[styles.ring, { borderColor: ringColor }]} />
          </>
        )}
        <View pointerEvents="none" style={styles.top}>
          {!isDone && (
            <CameraMessage
              text={(isWarning && warning) || instruction}
              color={isWarning ? 'danger' : 'primary'}
            />
          )}
        </View>
        <View pointerEvents="none" style={styles.bottom}>
          <CameraMessage text={isDone ? 'Press Next to continue' : label} color="good" />
        </View>
        <SwitchCameraButton onPress={switchFacing} />
      </View>
      <BottomButton
        capitalize
        label="next"
        disabled={!isDone}
        onPress={() => navigation.dispatch(StackActions.replace('DriverEyeBlinkScreen'))}
      />
    </View>
  );
}

/**
 * The arrow and the ring take their place from RING, as the mask does, so the three stay aligned
 * when it changes.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  progress: { width: '100%', height: 8, borderRadius: 0 },
  arrow: { position: 'absolute', left: RING.x, top: RING.y },
  ring: {
    position: 'absolute',
    left: RING.x,
    top: RING.y,
    width: RING.width,
    height: RING.height,
    borderWidth: 5,
    borderRadius: RING_RADIUS,
  },
  top: { position: 'absolute', top: 20, left: 16, right: 16 },
  bottom: { position: 'absolute', bottom: 22, left: 66, right: 66 },
});
