import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useState } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { selectListPhase } from '@/features/data/vehicle/state/selectListPhase';

const selectHasPageEnded = (state: AppState) => ['loaded', 'failed'].includes(selectListPhase(state));

/**
 * Whether to fetch what no card shows: from the moment that the first page is on screen or has failed, or that another
 * screen, which may need it, is opened.
 */
export function useIsRestDue(): boolean {
  const hasPageEnded = useSelector(selectHasPageEnded);
  const isFocused = useIsFocused();
  const [isDue, setDue] = useState(false);
  if (!isDue && (hasPageEnded || !isFocused)) setDue(true);
  // Effects of the render that brings the cards would run before these are painted.
  return useDeferredValue(isDue);
}
