/*
 * Drives a blink recording as a chain of phases: ready, starting, recording, uploading, leaving.
 * One effect reacts to the phase and sets up its timer or recording, and the cleanup of that
 * effect ends it. When the clip arrives, finish either sends the phase back to ready with a reason
 * or uploads the clip and moves on to leaving, after which onUploaded is called. The blink counter
 * is shared by the whole visit, and is started and stopped with each recording.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import type { CameraHandle, Clip } from '@/platform/camera/types';
import { createBlinkCounter } from '../analysis/createBlinkCounter';
import type { OnboardingObjectKey } from '../objectKeys';
import { uploadManager } from '../uploadManager';

export const RECORDING_SECONDS = 10;
const BLINKS_REQUIRED = 3;
const STARTING_TIME = 100;
const LEAVING_TIME = 1000;

const TRY_AGAIN = 'Please try again';
const TOO_FEW_BLINKS = 'Could not detect 3 blinks. Please try again';

type Phase = 'ready' | 'starting' | 'recording' | 'uploading' | 'leaving';

/** Records the driver for ten seconds, and uploads the clip if they blinked three times in it. */
export function useBlinkRecording(
  cameraRef: RefObject<CameraHandle | null>,
  name: OnboardingObjectKey,
  onUploaded: () => void,
) {
  const isActive = useIsScreenActive();
  const [phase, setPhase] = useState<Phase>('ready');
  const [hasStarted, setHasStarted] = useState(false);
  const [secondsLeft, setSecondsLeft] = useState(RECORDING_SECONDS);
  const [progress, setProgress] = useState(0);
  const [error, setError] = useState('');
  const [feedback, setFeedback] = useState('');
  const [blinkCount, setBlinkCount] = useState(0);
  const [counter] = useState(() => createBlinkCounter({ setFeedback, setBlinkCount }));
  // Set by the running recording, so that the effect watching the screen can end it from outside.
  const interrupt = useRef<() => void>(undefined);

  const getReady = (reason: string) => {
    setError(reason);
    setProgress(0);
    setPhase('ready');
  };

  /** A camera that failed leaves no clip, and no message. */
  const finish = useEffectEvent(async (clip: Clip | undefined, wasInterrupted: boolean) => {
    const blinks = counter.stop();
    setSecondsLeft(RECORDING_SECONDS);
    // The order decides the message: an interruption counts before a missing clip, and both before
    // too few blinks.
    if (wasInterrupted || !isActive) return getReady(TRY_AGAIN);
    if (!clip) return getReady('');
    if (blinks < BLINKS_REQUIRED) return getReady(TOO_FEW_BLINKS);

    setPhase('uploading');
    // Both outcomes are handled here, so a failed upload doesn't reject and takeClip still gets to
    // delete the clip. Progress is a share, 50 of 200 giving 0.25, and an unknown total of 0 is
    // skipped.
    await uploadManager
      .uploadVideo(clip.uri, { name }, ({ loaded, total }) => total > 0 && setProgress(loaded / total))
      .then(
        () => setPhase('leaving'),
        () => getReady(TRY_AGAIN),
      );
  });

  const record = useEffectEvent(() => {
    // Without a mounted camera this is undefined, and the phase soon returns to ready as it does
    // after a camera failure.
    const recording = cameraRef.current?.startRecording();
    let wasInterrupted = false;
    let isOver = false;
    // A local count, since the interval's closure wouldn't see newer state. Ten ticks take it from
    // 10 to 0, so 0 stays on show for a second.
    let left = RECORDING_SECONDS;
    const stop = () => {
      clearInterval(countdown);
      recording?.stop();
    };
    // The tick that finds the count at zero ends the recording.
    const countdown = setInterval(() => {
      if (left === 0) return stop();
      left -= 1;
      setSecondsLeft(left);
    }, 1000);

    counter.start();
    // Noted at once: the camera may hand over the clip only when the app is back.
    interrupt.current = () => {
      wasInterrupted = true;
      stop();
    };
    const takeClip = async () => {
      const clip = await recording?.finished.catch(() => undefined);
      // After the cleanup nobody waits for the result, but the clip still has to be deleted.
      if (!isOver) await finish(clip, wasInterrupted);
      clip?.delete();
    };
    void takeClip();

    // Runs on leaving the screen and also when finish changes the phase. In that case finish is
    // already past the check of isOver, so its upload goes on.
    return () => {
      isOver = true;
      counter.stop();
      stop();
    };
  });

  const leave = useEffectEvent(onUploaded);

  useEffect(() => {
    if (phase === 'recording') return record();
    if (phase !== 'starting' && phase !== 'leaving') return;
    const begin = () => {
      setError('');
      setHasStarted(true);
      setPhase('recording');
    };
    const timer =
      phase === 'starting' ? setTimeout(begin, STARTING_TIME) : setTimeout(() => leave(), LEAVING_TIME);
    return () => clearTimeout(timer);
  }, [phase]);

  useEffect(() => {
    if (phase === 'recording' && !isActive) interrupt.current?.();
  }, [phase, isActive]);

  return {
    frameProcessor: counter.frameProcessor,
    phase,
    hasStarted,
    secondsLeft,
    progress,
    error,
    feedback,
    blinkCount,
    // Checked against the current phase inside the updater, so two quick presses start one
    // recording.
    start: () => setPhase((current) => (current === 'ready' ? 'starting' : current)),
  };
}
