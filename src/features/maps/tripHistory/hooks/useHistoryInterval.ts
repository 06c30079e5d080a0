import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { getStoreValue } from '@/core/store/accessors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setCurrentTimeValue, toggleAnimation } from '../state/locationHistory';

const BETWEEN_STEPS = 300;
/** Milliseconds of history that a step covers at the speed 1. */
const STEP = 10_000;

/**
 * Repeats a step until it returns false. Each waits for an animation frame, so the replay pauses while the app is
 * hidden. Returns the function that ends it.
 */
function repeat(step: () => boolean): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let frame = 0;
  function schedule() {
    timer = setTimeout(() => {
      frame = requestAnimationFrame(() => step() && schedule());
    }, BETWEEN_STEPS);
  }
  schedule();
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}

/** The replay's clock: while playback is on, it moves the time on until the period ends. */
export function useHistoryInterval(): void {
  const dispatch = useDispatch();
  const [start, end] = useStateAtPath('locationHistory.brushValues') ?? [];
  const isPlaying = useStateAtPath('locationHistory.animationEnabled');
  const speed = useStateAtPath('locationHistory.playbackSpeed') ?? 1;

  useEffect(() => {
    if (!isPlaying || start === undefined || end === undefined) return;
    return repeat(() => {
      // Read afresh: the slider may have moved it since the last step.
      const time = (getStoreValue(null, 'locationHistory.currentValue') ?? start) + STEP * speed;
      dispatch(setCurrentTimeValue(Math.min(time, end)));
      if (time >= end) dispatch(toggleAnimation(false));
      return time < end;
    });
  }, [dispatch, isPlaying, start, end, speed]);
}
