/*
 * Supplies a clustering map with the incidents as points, and with the ways to draw one point or a
 * cluster. The points come from the store through `toIncidentPoints`; the map hands back a
 * cluster's centre and count, from which `getPointsInCluster` works out the members to show.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { setRegionChanged } from '@/features/data/mapState/state/map';
import { useTranslation } from '@/i18n';
import { Marker } from '@/platform/map';
import type { Clustering } from '@/ui/map/ClusteredMapView';
import { IncidentCluster } from '../components/map/IncidentCluster';
import { IncidentMarker } from '../components/map/IncidentMarker';
import { getPointsInCluster, type IncidentPoint, toIncidentPoints } from '../getPointsInCluster';

/**
 * Outside the hook, so the function stays the same from one render to the next.
 */
const renderMarker = (point: IncidentPoint) => <IncidentMarker datum={point} />;

/** The period's incidents for a map that clusters; none outside history mode. */
export function useClusterIncidents(): Clustering<IncidentPoint> {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const incidents = useStateAtPath('vehicle.incidents.list');
  const { mapHistoryVisible } = useMapHistoryState();
  const data = toIncidentPoints(mapHistoryVisible ? incidents : undefined);
  return {
    data,
    renderMarker,
    // Must search the same `data` that the map clusters, or the count wouldn't fit the points. A
    // count of 3 takes the three points nearest to `coordinate` and groups them by type.
    renderCluster: ({ coordinate, pointCount }, zoomIn) => (
      <Marker
        coordinate={coordinate}
        accessibilityLabel={t('{{count}} incidents', { count: pointCount })}
        testID="incident-cluster"
        onPress={() => {
          // As much the user's move as a pinch: the map stops following, and offers to recenter.
          dispatch(setRegionChanged(true));
          zoomIn();
        }}
      >
        <IncidentCluster clusterGroups={getPointsInCluster(data, coordinate, pointCount)} />
      </Marker>
    ),
  };
}
