import { useDispatch } from 'react-redux';
import { clearAllDrawings, type DrawingMode, setMode } from '../state/newGeofence';
import { useEditorValue } from './useEditorValue';

export function useDrawingModes() {
  const dispatch = useDispatch();
  const mode = useEditorValue('mode');
  return {
    mode,
    /** Another shape begins on an empty map. */
    setMode(next: DrawingMode) {
      if (next !== mode) dispatch(clearAllDrawings());
      dispatch(setMode(next));
    },
  };
}
