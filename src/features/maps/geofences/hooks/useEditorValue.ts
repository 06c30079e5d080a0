import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { initialSliceState, type NewGeofenceState } from '../state/newGeofence';

/** One field of the geofence that is being made: typing its name redraws no map. */
export const useEditorValue = <Field extends keyof NewGeofenceState>(field: Field) =>
  useSelector(({ newGeofence = initialSliceState }: AppState) => newGeofence[field]);
