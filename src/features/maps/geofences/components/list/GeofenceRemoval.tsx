/*
 * Runs deletions of geofences for the components below it and shares which ones are under way. A
 * caller passes an id to remove, which lists the id, sends the request, reports the outcome and
 * then takes the id off again.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import { deleteGeofence } from '@/features/maps/geofences/state/deleteGeofence';
import { removeGeofence } from '@/features/maps/geofences/workers/changes';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';

interface Removal {
  /** The geofences whose deletion is under way. */
  removedIds: readonly string[];
  remove: (geofenceId: string) => void;
}

/**
 * Without a provider above, remove does nothing and raises no error.
 */
const RemovalContext = createContext<Removal>({ removedIds: [], remove: () => {} });

export const useGeofenceRemoval = () => use(RemovalContext);

/** Stands around the list, since a card goes with its geofence before it could tell how the deletion went. */
export function GeofenceRemoval({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  // A list, because a second deletion may start before the first has settled.
  const [removedIds, setRemovedIds] = useState<readonly string[]>([]);
  const { send } = useSave(removeGeofence);

  const remove = (geofenceId: string) => {
    // The updater form builds on the latest list; one captured at render could drop the id of an
    // overlapping deletion.
    setRemovedIds((ids) => [...ids, geofenceId]);
    // The id is taken off after failure too, so a geofence that couldn't be deleted doesn't stay
    // marked as under way.
    send(deleteGeofence({ geofenceId }))
      .then(
        () => showSnackbar(t('Geofence deleted successfully'), { color: 'good' }),
        () => showSnackbar(t('Failed to delete geofence'), { color: 'danger' }),
      )
      .finally(() => setRemovedIds((ids) => ids.filter((id) => id !== geofenceId)));
  };
  return <RemovalContext value={{ removedIds, remove }}>{children}</RemovalContext>;
}
