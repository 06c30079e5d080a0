import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useIsOnline } from './useIsOnline';

/** After a shorter absence somebody goes on reading. */
const READING_PAUSE = 5 * 60_000;

function useIsInFront(): boolean {
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // An iPhone calls the app inactive before and after the background, but also under a mere notice.
      if (state !== 'inactive') setInFront(state !== 'background');
    });
    return () => subscription.remove();
  }, []);
  return isInFront;
}

/**
 * How often somebody has come back, to the app in front and online: each time, what it shows may have become outdated.
 * While there is something to read, only a longer absence counts, since the newest rows take the place of the others. A
 * page of the drawer that tells whether it is shown counts other pages as an absence too. A screen that lies behind
 * another one by then hears of it when it is in front again.
 */
export function useReturnCount(isReading = false, isShown = true): number {
  const [count, countReturn] = useReducer((before: number) => before + 1, 0);
  const isInFront = useIsInFront();
  const isOnline = useIsOnline();
  const isHere = isInFront && isOnline && isShown;

  /** Short absences add up, or somebody who looks every few minutes would never see anything newer. */
  const awayFor = useRef(0);
  // Rows that are fetched anew follow an empty list, and are newer than any absence before them.
  useEffect(() => {
    if (!isReading) awayFor.current = 0;
  }, [isReading]);
  const onReturn = useEffectEvent((leftAt: number) => {
    awayFor.current += Date.now() - leftAt;
    if (isReading && awayFor.current <= READING_PAUSE) return;
    awayFor.current = 0;
    countReturn();
  });
  // Before the paint, which would show the old rows once more.
  useLayoutEffect(() => {
    if (isHere) return;
    const leftAt = Date.now();
    return () => onReturn(leftAt);
  }, [isHere]);

  const isFocused = useIsFocused();
  const [heard, setHeard] = useState(count);
  if (isFocused && isHere && heard !== count) setHeard(count);
  return heard;
}
