import { scheduleOnRN } from 'react-native-worklets';
import { createShared } from '@/platform/camera';
import type { Face, FrameProcessor } from '@/platform/camera/types';
import { getDominantFaceByAreaWorklet } from './geometry';
import { NO_FACE } from './validateFace';

const BLINK_EYE_OPEN_THRESHOLD = 0.3;

interface BlinkCalls {
  setFeedback(text: string): void;
  setBlinkCount(count: number): void;
}

/** A blink is a face with an open eye followed by one with both closed, whatever faceless frames lie between. */
export function createBlinkCounter({ setFeedback, setBlinkCount }: BlinkCalls) {
  const isProcessingFaces = createShared(false);
  const blinkCount = createShared(0);
  /** An eye was open in the last frame that had a face. */
  const previousFrameBlink = createShared(false);

  const onFacesDetected = (faces: Face[]) => {
    'worklet';
    const face = getDominantFaceByAreaWorklet(faces);
    scheduleOnRN(setFeedback, face ? '' : NO_FACE);
    if (!face) return;

    const wider = Math.max(face.leftEyeOpenProbability ?? 0, face.rightEyeOpenProbability ?? 0);
    const isOpen = wider >= BLINK_EYE_OPEN_THRESHOLD;
    if (!isOpen && previousFrameBlink.get()) {
      blinkCount.set(blinkCount.get() + 1);
      scheduleOnRN(setBlinkCount, blinkCount.get());
    }
    previousFrameBlink.set(isOpen);
  };

  const frameProcessor: FrameProcessor = { performanceMode: 'fast', isProcessingFaces, onFacesDetected };
  return {
    frameProcessor,
    start() {
      blinkCount.set(0);
      previousFrameBlink.set(false);
      setBlinkCount(0);
      isProcessingFaces.set(true);
    },
    /** Gives the blinks since the start. */
    stop() {
      isProcessingFaces.set(false);
      return blinkCount.get();
    },
  };
}
