/*
 * Reads and sets which card floats over the map; the value lives in the store, so the pin and the
 * card share it.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { type FloatingMapInfo, setFloatingMapInfo } from '@/features/data/mapState/state/map';

export function useFloatingMapInfo() {
  const dispatch = useDispatch();
  const floatingMapInfo = useStateAtPath('map.floatingMapInfo') ?? null;
  return {
    floatingMapInfo,
    /** Without a card, closes the open one. */
    setFloatingMapInfo: (card?: FloatingMapInfo | null) => void dispatch(setFloatingMapInfo(card ?? null)),
  };
}
