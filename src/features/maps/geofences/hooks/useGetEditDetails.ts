import { useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { listNamed } from '../api/listNamed';
import { getEditActions } from '../getEditActions';
import { clearAllDrawings } from '../state/newGeofence';
import { useFormParams } from './useFormParams';

/** The geofence as it is by now, unless it has been deleted. It may have got another name. */
async function readAnew({ id, tag }: GeofenceRecord): Promise<GeofenceRecord | undefined> {
  const findNamed = async (name: string) => (await listNamed(name)).find((record) => record.id === id);
  return (tag && (await findNamed(tag))) || findNamed('*');
}

/**
 * Fills the editor with the geofence that the form was opened for. A save sends the whole record, and the list may be
 * hours old: so the geofence is read anew, and fills the editor again unless the person has changed something by then.
 */
export function useGetEditDetails(): void {
  const store = useStore<AppState>();
  const { currentGeofenceDetails: listed } = useFormParams();
  useLayoutEffect(() => {
    if (!listed) return;
    const fill = (geofence: GeofenceRecord) => {
      for (const action of getEditActions(geofence)) store.dispatch(action);
    };
    fill(listed);
    const untouched = store.getState().newGeofence;
    readAnew(listed).then(
      (current) => {
        if (!current || hasSameContent(current, listed)) return;
        if (!hasSameContent(store.getState().newGeofence, untouched)) return;
        store.dispatch(clearAllDrawings());
        fill(current);
      },
      // The form stays as the list had it.
      () => {},
    );
  }, [store, listed]);
}
