import { group, sort } from 'd3-array';
import { distanceBetween } from '@/core/geo/distance';
import type { Incident } from '@/features/data/positionHistory/types';
import type { Coordinate } from '@/platform/map/types';
import { getIncidentPlace } from './incidentTypes';

export interface IncidentPoint {
  id: string;
  type: string;
  location: Coordinate;
}

/** By type, the type of the nearest point first. */
export type ClusterGroups = ReadonlyMap<string, readonly IncidentPoint[]>;

/** Incidents without a place drop out. */
export const toIncidentPoints = (incidents: readonly Incident[] = []): IncidentPoint[] =>
  incidents.flatMap((incident) => {
    const location = getIncidentPlace(incident);
    return location ? [{ id: incident.id, type: incident.type ?? '', location }] : [];
  });

/** A cluster shows as many points as it has members: those nearest to its centre. */
export function getPointsInCluster(
  points: readonly IncidentPoint[],
  centre: Coordinate,
  pointCount: number,
): ClusterGroups {
  const nearest = sort(points, ({ location }) => distanceBetween(centre, location)).slice(0, pointCount);
  return group(nearest, ({ type }) => type);
}
