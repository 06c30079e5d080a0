import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { getEditActions } from '../getEditActions';
import { useFormParams } from './useFormParams';

/** Fills the editor with the geofence that the form was opened for. */
export function useGetEditDetails(): void {
  const dispatch = useDispatch();
  const { currentGeofenceDetails } = useFormParams();
  useLayoutEffect(() => {
    for (const action of getEditActions(currentGeofenceDetails)) dispatch(action);
  }, [dispatch, currentGeofenceDetails]);
}
