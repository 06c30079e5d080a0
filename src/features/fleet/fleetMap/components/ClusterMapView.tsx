/*
 * Draws the fleet on a clustered map and decides when the map may move by itself. Single vehicles
 * and clusters are rendered by id and by count, with the geofences and the service area as further
 * layers. While the map moves, the change goes to the map context and an open card is closed. Once
 * it rests, the region is stored for the geofences and the zoom is read to decide whether they are
 * drawn.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { initialAmericanRegion, initialIndiaRegion } from '@/core/geo/regions';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { setGeofenceRegion } from '@/features/data/mapState/state/map';
import { ServiceArea } from '@/features/maps/baseMap/components/serviceArea/ServiceArea';
import { useFloatingMapInfo } from '@/features/maps/baseMap/hooks/useFloatingMapInfo';
import { Geofence } from '@/features/maps/geofences/components/layer/Geofence';
import type { Insets, MapRef, Region, RegionListener } from '@/platform/map/types';
import { ClusteredMapView } from '@/ui/map/ClusteredMapView';
import type { Cluster, ClusterPoint } from '@/ui/map/clusters';
import type { LayerChoice } from '@/ui/map/useMapLayerSelector';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { ClusterBubble } from './ClusterBubble';
import { useMapContext } from './MapContextProvider';
import { VehicleMarkerWrapper } from './VehicleMarkerWrapper';

/** From further away geofences are specks, and too many. */
const GEOFENCE_ZOOM = 13;

interface Props {
  /**
   * Shared with the owner, whose buttons move the same map.
   */
  mapRef: MapRef;
  layers: LayerChoice;
  insets: Insets;
  clusterRegion: Region;
  clusterVehicles: readonly ClusterPoint[];
  /**
   * While this is false, a changed region is held back, except for the very first one.
   */
  isLoaded: boolean;
  isOTVSelected: boolean;
  /**
   * A geofence was picked from the sheet. Geofences are then drawn at any zoom, since a large one is framed from far
   * away.
   */
  hasGeofence: boolean;
}

/** Shows the first region, and that of each loaded fleet that differs from it, wherever the user has taken the map. */
function useFleetRegion(mapRef: MapRef, region: Region, isLoaded: boolean): void {
  // A ref, since remembering the region needn't draw the map again.
  const shown = useRef<Region>(undefined);
  useEffect(() => {
    // The first region passes even before the fleet is loaded. Later ones need a loaded fleet and
    // other numbers: a new object with the same content leaves the map where the user has taken
    // it.
    if (shown.current && (!isLoaded || hasSameContent(shown.current, region))) return;
    shown.current = region;
    mapRef.current?.animateToRegion(region);
  }, [mapRef, region, isLoaded]);
}

/** The fleet in clusters, with the service area and, from near, the geofences. */
export function ClusterMapView({
  mapRef,
  layers,
  insets,
  clusterRegion,
  clusterVehicles,
  isLoaded,
  isOTVSelected,
  hasGeofence,
}: Props) {
  const dispatch = useDispatch();
  const isAmerican = useIsAmericanApi();
  const { showServiceArea, showGeofence, showVehicleTag } = useOTVTabSelected();
  const { floatingMapInfo, setFloatingMapInfo } = useFloatingMapInfo();
  const { handleRegionChange, setRegionChanged } = useMapContext();
  const [isNear, setNear] = useState(false);
  useFleetRegion(mapRef, clusterRegion, isLoaded);

  const renderMarker = ({ id }: ClusterPoint) => (
    <VehicleMarkerWrapper vehicleId={id} hideTitle={!showVehicleTag} />
  );
  const renderCluster = (cluster: Cluster, zoomIn: () => void) => (
    <ClusterBubble
      cluster={cluster}
      onPress={() => {
        // As much the user's move as a pinch.
        setRegionChanged(true);
        // Comes after the mark, so the move that follows already counts as the user's.
        zoomIn();
      }}
    />
  );

  const move: RegionListener = (region, change) => {
    handleRegionChange(region, change);
    // Moves report many steps; checking first avoids clearing a card that is already gone.
    if (floatingMapInfo) setFloatingMapInfo(null);
  };
  const settle: RegionListener = (region) => {
    dispatch(setGeofenceRegion(region));
    // Exactly 13 is not yet near, 13.5 is. The camera answers later, and if the map is gone by now
    // nothing is asked and the old value stays.
    void mapRef.current?.getCamera().then(({ zoom }) => setNear(zoom > GEOFENCE_ZOOM));
  };

  return (
    <ClusteredMapView
      mapRef={mapRef}
      testID="fleet-map"
      style={StyleSheet.absoluteFill}
      initialRegion={isAmerican ? initialAmericanRegion : initialIndiaRegion}
      insets={insets}
      mapType={layers.mapType}
      showsTraffic={layers.trafficEnabled}
      showsUserLocation
      isUpright
      data={clusterVehicles}
      renderMarker={renderMarker}
      renderCluster={renderCluster}
      onRegionChange={move}
      onRegionChangeComplete={settle}
    >
      {(isNear || hasGeofence) && showGeofence && !isOTVSelected && <Geofence />}
      {showServiceArea && <ServiceArea isOTVTab={isOTVSelected} />}
    </ClusteredMapView>
  );
}
