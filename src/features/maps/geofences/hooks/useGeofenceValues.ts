import { bindActionCreators } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import {
  setCheckValidity,
  setEditingGeofenceId,
  setGeofenceName,
  setGeofenceTag,
  setHubMarked,
} from '../state/newGeofence';
import { useEditorValue } from './useEditorValue';

const SETTERS = { setGeofenceName, setGeofenceTag, setHubMarked, setCheckValidity, setEditingGeofenceId };

/** The fields of the form. */
export function useGeofenceValues() {
  const setters = bindActionCreators(SETTERS, useDispatch());
  return {
    geofenceName: useEditorValue('geofenceName'),
    geofenceTag: useEditorValue('geofenceTag'),
    hubMarked: useEditorValue('hubMarked'),
    checkValidity: useEditorValue('checkValidity'),
    editingGeofenceId: useEditorValue('editingGeofenceId'),
    ...setters,
  };
}
