import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { isPolygonComplete } from '../shapes';
import { clearAllDrawings, clearLocationSearchValues } from '../state/newGeofence';
import { useDrawingValues } from './useDrawingValues';

/** Leaving the draw screen forgets its searches, and corners that are too few for a polygon. */
export function useClearLocationSearches(): void {
  const dispatch = useDispatch();
  const drawing = useDrawingValues();
  useBeforeRemove(() => {
    dispatch(clearLocationSearchValues());
    if (drawing.mode === 'polygon' && !isPolygonComplete(drawing)) dispatch(clearAllDrawings());
  });
}
