import { memo, type ReactNode, startTransition, useState } from 'react';
import { MapView } from '@/platform/map';
import type { MapRef, MapViewProps, RegionListener } from '@/platform/map/types';
import { type Cluster, type ClusterPoint, indexClusters, type Sight } from './clusters';

export interface Clustering<Point extends ClusterPoint> {
  data: readonly Point[];
  /** Both must stay the same function for markers that stay the same. */
  renderMarker: (point: Point) => ReactNode;
  renderCluster: (cluster: Cluster, zoomIn: () => void) => ReactNode;
}

interface ClusteredMapViewProps<Point extends ClusterPoint>
  extends Omit<MapViewProps, 'ref'>,
    Clustering<Point> {
  /** Filled with the map when it is there. */
  mapRef: MapRef;
}

/** A press goes a little further in than the cluster needs, so that its members stand clear of each other. */
const OPENING_STEP = 0.4;

function Draw<Item>({ item, draw }: { item: Item; draw: (item: Item) => ReactNode }) {
  return draw(item);
}
/** Spares the markers that a move of the map leaves as they are. `memo` forgets the type parameter. */
const Drawn = memo(Draw) as typeof Draw;

interface MarkersProps<Point extends ClusterPoint> extends Omit<Clustering<Point>, 'data'> {
  index: ReturnType<typeof indexClusters<Point>>;
  sight: Sight;
  mapRef: MapRef;
}

function Markers<Point extends ClusterPoint>({
  index,
  sight,
  mapRef,
  renderMarker,
  renderCluster,
}: MarkersProps<Point>) {
  const { clusters, singles } = index.findIn(sight);
  const drawCluster = (cluster: Cluster) =>
    renderCluster(cluster, () =>
      mapRef.current?.animateCamera({
        center: cluster.coordinate,
        zoom: index.getOpeningZoom(cluster) + OPENING_STEP,
      }),
    );
  return (
    <>
      {singles.map((point) => (
        <Drawn key={point.id} item={point} draw={renderMarker} />
      ))}
      {clusters.map((cluster) => (
        <Drawn key={cluster.clusterId} item={cluster} draw={drawCluster} />
      ))}
    </>
  );
}

/** A map that draws the points in sight, and joins those that stand close. A press on a cluster zooms into it. */
export function ClusteredMapView<Point extends ClusterPoint>({
  mapRef,
  data,
  renderMarker,
  renderCluster,
  onRegionChangeComplete,
  children,
  ...props
}: ClusteredMapViewProps<Point>) {
  const [sight, setSight] = useState<Sight>();
  const index = indexClusters(data);
  const covered = Math.max(0, ...Object.values(props.insets ?? {}));

  const settle: RegionListener = (region, change) => {
    onRegionChangeComplete?.(region, change);
    // A hundred new markers take a while: in a transition they don't hold up the finger that moves on.
    void mapRef.current
      ?.getCamera()
      .then(({ zoom }) => startTransition(() => setSight({ region, zoom, covered })));
  };

  return (
    <MapView {...props} ref={mapRef} onRegionChangeComplete={settle}>
      {sight && (
        <Markers
          index={index}
          sight={sight}
          mapRef={mapRef}
          renderMarker={renderMarker}
          renderCluster={renderCluster}
        />
      )}
      {children}
    </MapView>
  );
}
