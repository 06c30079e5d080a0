/*
 * Connects the pose processor to React state, sound and uploads. The processor is made once and
 * reports through callbacks: announceCapture when a pose is taken, uploadFrame to store its
 * picture, and confirmUpload when that is done. These set the state that the screen shows, while
 * an effect switches the processing of faces on and off with the screen. Delays go through one set
 * of timers, which is cleared on unmounting.
 */
import { useEffect, useState } from 'react';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import { SoundManager } from '@/ui/media/SoundManager';
import { createPoseProcessor } from '../analysis/createPoseProcessor';
import { useFaceDeflectionHelper } from '../components/FaceDeflectionHelper';
import { imageKey } from '../objectKeys';
import { getPositionFromIndex, type Position } from '../poses';
import { uploadManager } from '../uploadManager';
import { useDriverAccountId } from './useDriverAccountId';

const FLASH_TIME = 350;
const LABEL_TIME = 2000;
const CLOSING_TIME = 200;

/**
 * Keeps track of the timeouts still to fire, so that one call can cancel them together.
 */
function createTimers() {
  const pending = new Set<ReturnType<typeof setTimeout>>();
  return {
    after(milliseconds: number, action: () => void) {
      const timer = setTimeout(() => {
        pending.delete(timer);
        action();
      }, milliseconds);
      pending.add(timer);
    },
    clear() {
      for (const timer of pending) clearTimeout(timer);
    },
  };
}

/** One visit of the capture, for the driver and account that it began with: what to show, and the camera's processor. */
export function usePoseCapture(driverId: string | null | undefined) {
  const { driverAccountId } = useDriverAccountId();
  const helper = useFaceDeflectionHelper();
  const isActive = useIsScreenActive();

  const [feedback, setFeedback] = useState('');
  const [isFaceValid, setFaceValid] = useState(false);
  const [isCountdownVisible, setCountdownVisible] = useState(false);
  const [isFlashVisible, setFlashVisible] = useState(false);
  const [currentFrameIndex, setCurrentFrameIndex] = useState(-1);
  const [captured, setCaptured] = useState<readonly Position[]>([]);
  /** The pose that has just been taken. */
  const [facePosition, setFacePosition] = useState<Position>();
  /** Those whose picture couldn't be stored. */
  const [failed, setFailed] = useState<readonly Position[]>([]);
  const [isFaceDetectionCompleted, setCompleted] = useState(false);

  const [timers] = useState(createTimers);
  // Returns clear as the cleanup, so no delayed action runs after the screen has gone. It can be
  // passed on bare because it doesn't use this.
  useEffect(() => timers.clear, [timers]);

  async function uploadFrame(base64: string, frameIndex: number): Promise<void> {
    try {
      // Frames are counted from 0 but the keys from 1, so frame 0 is stored under number 1.
      await uploadManager.uploadFrame(base64, { name: imageKey(driverAccountId, driverId, frameIndex + 1) });
    } catch (failure) {
      setFacePosition(undefined);
      setFailed((before) => [...before, getPositionFromIndex(frameIndex)]);
      // The addresses may be missing or too old, and the next try would fail with them too.
      if (driverId && driverAccountId) void uploadManager.initialize(driverId, driverAccountId);
      // Thrown again so that the processor learns of the failure too.
      throw failure;
    }
  }

  // The initializer runs on the first render and its callbacks keep that render's values. They
  // therefore change state through updaters or with their own arguments, and never read it
  // directly.
  const [frameProcessor] = useState(() =>
    createPoseProcessor(helper, {
      setFeedback,
      setFaceValid,
      setCountdownVisible,
      after: timers.after,
      announceCapture(frameIndex) {
        const position = getPositionFromIndex(frameIndex);
        SoundManager.getInstance().playSound();
        setFlashVisible(true);
        timers.after(FLASH_TIME, () => setFlashVisible(false));
        setCurrentFrameIndex(frameIndex);
        // A pose taken again after a failure isn't added twice, which keeps the progress from
        // passing its end.
        setCaptured((before) => (before.includes(position) ? before : [...before, position]));
        setFacePosition(position);
        // A new picture clears the earlier failures of its pose, however many there were.
        setFailed((before) => before.filter((other) => other !== position));
      },
      uploadFrame,
      confirmUpload(frameIndex, areAllUploaded) {
        const position = getPositionFromIndex(frameIndex);
        // By then the label may be that of the next pose, which has its own time.
        timers.after(LABEL_TIME, () => setFacePosition((shown) => (shown === position ? undefined : shown)));
        setCompleted(areAllUploaded);
      },
    }),
  );

  useEffect(() => {
    const { isProcessingFaces } = frameProcessor;
    // Processing follows the screen until the capture is complete. After that it runs on for
    // another 200 ms, unless the screen goes inactive, which ends it at once.
    if (!isActive || !isFaceDetectionCompleted) return isProcessingFaces.set(isActive);
    const timer = setTimeout(() => isProcessingFaces.set(false), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [frameProcessor, isActive, isFaceDetectionCompleted]);

  // Of several failed poses the one that failed first is reported, and the next moves up once that
  // is taken again.
  return {
    frameProcessor,
    feedback,
    isFaceValid,
    isCountdownVisible,
    isFlashVisible,
    currentFrameIndex,
    captured,
    facePosition,
    failedPosition: failed[0],
    isFaceDetectionCompleted,
  };
}
