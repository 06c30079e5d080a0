import type { Drawing } from '../state/newGeofence';
import { useEditorValue } from './useEditorValue';

/** The shape that is being drawn; the same record until that changes. */
export const useDrawingValues = (): Drawing => ({
  mode: useEditorValue('mode'),
  polygonPoints: useEditorValue('polygonPoints'),
  circleCenter: useEditorValue('circleCenter'),
  circleMapRadius: useEditorValue('circleMapRadius'),
});
