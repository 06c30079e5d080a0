/*
 * Turns the state of the geofence editor into the object to be sent. The shape goes out either as
 * a centre with a radius or as a list of points, never as both. Callers have to expect undefined
 * while the form is incomplete.
 */
import { removeSpaces } from '@/core/format/text';
import type { GeofenceObject } from '@/features/data/geofenceList/types';
import type { Coordinate } from '@/platform/map/types';
import { getCircle, getDistinctPoints, isShapeComplete } from './shapes';
import type { NewGeofenceState } from './state/newGeofence';

/**
 * A name of spaces alone counts as empty.
 */
export const isValidName = (name: string) => removeSpaces(name) !== '';

const toSent = ({ latitude, longitude }: Coordinate) => ({ lat: latitude, lng: longitude });

/** What the form sends; nothing while it lacks a name or a shape. */
export function buildGeofenceObject(editor: NewGeofenceState): GeofenceObject | undefined {
  const { geofenceName: name, geofenceTag, hubMarked, editingGeofenceId: id } = editor;
  if (!isValidName(name) || !isShapeComplete(editor)) return undefined;

  // Checked first: only where there is no circle are the polygon's points sent, without repeats.
  const circle = getCircle(editor);
  const gobj = {
    options: { isHub: hubMarked },
    name,
    addTags: [geofenceTag],
    apply_all: true,
    fence_tag_type: geofenceTag,
    is_hub: hubMarked,
    ...(circle
      ? { center: toSent(circle.center), radius: circle.radius }
      : { points: getDistinctPoints(editor.polygonPoints).map(toSent) }),
  };
  const geofence = { gobj, name };
  // The back end wants a change twice: in `gobj` and beside it.
  const change = id ? { ...gobj, id, update: true } : {};
  // Without an id the change is empty, so a new geofence carries no id and no update mark. The hub
  // mark goes out under both spellings in either case.
  return { ...geofence, ...change, isHub: hubMarked, is_hub: hubMarked };
}
