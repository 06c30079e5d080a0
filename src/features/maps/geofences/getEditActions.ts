import type { UnknownAction } from '@reduxjs/toolkit';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import {
  setCircleCenter,
  setCircleMapRadius,
  setEditingGeofenceId,
  setGeofenceName,
  setGeofenceTag,
  setHubMarked,
  setMode,
  setPolygonPoints,
} from './state/newGeofence';
import { readTagType } from './tagTypes';

/** Corners are taken as they are stored: a concave shape stays so until somebody taps. */
function getShapeActions({ fence_center, radius, points }: GeofenceRecord) {
  if (radius) return [setCircleCenter(fence_center ?? null), setCircleMapRadius(radius), setMode('circle')];
  return points?.length ? [setMode('polygon'), setPolygonPoints(points)] : [];
}

/** What loads a stored geofence into the editor. */
export function getEditActions(geofence: GeofenceRecord | undefined): UnknownAction[] {
  if (!geofence?.id) return [];
  return [
    setHubMarked(Boolean(geofence.is_hub)),
    setEditingGeofenceId(geofence.id),
    setGeofenceName(geofence.tag || ''),
    setGeofenceTag(readTagType(geofence.fence_tag_type, 'value') ?? ''),
    ...getShapeActions(geofence),
  ];
}
