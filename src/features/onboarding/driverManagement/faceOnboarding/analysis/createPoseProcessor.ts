import { scheduleOnRN } from 'react-native-worklets';
import { BOUNDS_DIVISOR, createShared } from '@/platform/camera';
import type { CameraFrame, Face, FrameProcessor } from '@/platform/camera/types';
import type { DeflectionHelper } from './createDeflectionHelper';
import { extractFrFrame, type PoseResult } from './extractFrFrame';
import {
  convertCoordinatesToScreenRelative,
  getDominantFaceByAreaWorklet,
  isInCheckBounds,
  PreviewSize,
  type Size,
} from './geometry';
import { getFaceMetadata, saveFrame } from './saveFrame';
import { NO_FACE, validateFace } from './validateFace';

/** The countdown before the first picture. */
export const FIRST_WAIT_TIME = 3000;
const MIN_VALID_FACE_COUNT = 3;
/** So many qualifying results are let pass, with a pause after each; the next one is captured. */
const MAX_HOLD_COUNT = 2;
const HOLD_PAUSE = 50;

/** What the analysis asks of the logic thread. */
export interface PoseCalls {
  setFeedback(text: string): void;
  setFaceValid(isValid: boolean): void;
  setCountdownVisible(isVisible: boolean): void;
  /** The pose is being taken; its picture follows. */
  announceCapture(frameIndex: number): void;
  /** Rejects unless the picture was stored. */
  uploadFrame(base64: string, frameIndex: number): Promise<void>;
  confirmUpload(frameIndex: number, areAllUploaded: boolean): void;
  after(milliseconds: number, action: () => void): void;
}

type Result = PoseResult | { canUploadFrame: false; feedbackMessage: string };

/** Decides for each frame whether it becomes the picture of a pose. One processor serves one visit. */
export function createPoseProcessor(helper: DeflectionHelper, calls: PoseCalls): FrameProcessor {
  const { updateDeflectionBuffer, getUploadedFramesStateAtIndex } = helper;
  const { setFeedback, setFaceValid, announceCapture } = calls;

  const imageSize = createShared<Size>({ width: 0, height: 0 });
  const validFaceCount = createShared(0);
  const countdownStarted = createShared(false);
  const showCountdownVal = createShared(false);
  const isCenterFaceCaptured = createShared(false);
  const isSavingFrame = createShared(false);
  const isWaiting = createShared(false);
  const holdCount = createShared(0);

  // On the logic thread.

  const startCountdown = () => {
    calls.setCountdownVisible(true);
    calls.after(FIRST_WAIT_TIME, () => {
      showCountdownVal.set(false);
      calls.setCountdownVisible(false);
    });
  };

  const disableWaiting = () => calls.after(HOLD_PAUSE, () => isWaiting.set(false));

  const postFrameUpload = (base64: string, frameIndex: number) => {
    const complete = () => {
      helper.setUploadedFramesStateAtIndex(frameIndex);
      isSavingFrame.set(false);
      calls.confirmUpload(frameIndex, helper.checkIfAllFramesUploaded());
    };
    // After a failure the pose stays open, and is taken again once the head has left it and come back.
    calls.uploadFrame(base64, frameIndex).then(complete, () => {});
  };

  // On the frame thread. A worklet captures what it names when it is made, so each stands below those that it calls.

  const faceDetectionHandler = (face: Face, isFaceInCheckBounds: boolean, size: Size): Result | undefined => {
    'worklet';
    const validation = validateFace({
      face,
      cameraResolution: size,
      isFaceInCheckBounds,
      shouldCheckForAlignment: !isCenterFaceCaptured.get(),
    });
    scheduleOnRN(setFaceValid, validation.isFaceValid);
    if (!validation.isFaceValid)
      return { canUploadFrame: false, feedbackMessage: validation.feedbackMessage };

    validFaceCount.set(validFaceCount.get() + 1);
    if (validFaceCount.get() < MIN_VALID_FACE_COUNT) return undefined;
    if (!countdownStarted.get()) {
      countdownStarted.set(true);
      showCountdownVal.set(true);
      scheduleOnRN(startCountdown);
    }
    if (showCountdownVal.get()) return undefined;

    return extractFrFrame({
      yaw: updateDeflectionBuffer('yaw', face.yawAngle),
      pitch: updateDeflectionBuffer('pitch', face.pitchAngle),
      getUploadedFramesStateAtIndex,
    });
  };

  const holdThenCapture = (frameIndex: number, face: Face, frame: CameraFrame) => {
    'worklet';
    if (isWaiting.get()) return;
    holdCount.set(holdCount.get() + 1);
    if (holdCount.get() <= MAX_HOLD_COUNT) {
      isWaiting.set(true);
      scheduleOnRN(disableWaiting);
      return;
    }
    if (frameIndex === 0) isCenterFaceCaptured.set(true);
    if (!isCenterFaceCaptured.get()) return;

    scheduleOnRN(announceCapture, frameIndex);
    isSavingFrame.set(true);
    scheduleOnRN(postFrameUpload, saveFrame(frame, getFaceMetadata(face)), frameIndex);
  };

  const onFacesDetected = (faces: Face[], frame: CameraFrame) => {
    'worklet';
    const known = imageSize.get();
    const size = known.width && known.height ? known : { width: frame.width, height: frame.height };
    if (size !== known) imageSize.set(size);

    const face = getDominantFaceByAreaWorklet(faces);
    if (!face) {
      scheduleOnRN(setFeedback, NO_FACE);
      return;
    }

    const { relativeBoundingBoxScaled } = convertCoordinatesToScreenRelative(
      face,
      PreviewSize.width,
      PreviewSize.height,
      { width: size.width / BOUNDS_DIVISOR, height: size.height / BOUNDS_DIVISOR },
    );
    const result =
      size.width && size.height
        ? faceDetectionHandler(face, isInCheckBounds(relativeBoundingBoxScaled), size)
        : undefined;

    if (!result) {
      scheduleOnRN(setFeedback, '');
      isSavingFrame.set(false);
    } else if (result.canUploadFrame && !isSavingFrame.get()) {
      holdThenCapture(result.frameIndex, face, frame);
    } else {
      isWaiting.set(false);
      holdCount.set(0);
      if (result.feedbackMessage) scheduleOnRN(setFeedback, result.feedbackMessage);
    }
  };

  return { performanceMode: 'accurate', isProcessingFaces: createShared(true), onFacesDetected };
}
