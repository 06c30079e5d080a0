import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultRegionIndia } from '@/core/geo/regions';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ButtonRow } from '@/features/maps/baseMap/components/ButtonRow';
import { RecenterButton } from '@/features/maps/baseMap/components/RecenterButton';
import { MapView } from '@/platform/map';
import type { MapHandle, Region } from '@/platform/map/types';
import { Geofence } from '../components/layer/Geofence';
import { GeofenceMarkerHelper } from '../components/layer/GeofenceMarkerHelper';
import { getGeofenceBounds } from '../shapes';

const FIT = { insets: { top: 100, right: 100, bottom: 100, left: 100 }, animated: false };

/** One geofence on a map, among the others of its account. */
export function GeofenceDetailsScreen() {
  const { geofence } = useRoute<RouteProp<RouteParamList, 'GeofenceDetailsScreen'>>().params;
  const mapRef = useRef<MapHandle>(null);
  const [region, setRegion] = useState<Region>();
  const bounds = getGeofenceBounds(geofence);
  useEffect(() => mapRef.current?.fitToCoordinates(bounds, FIT), [bounds]);

  return (
    <GeofenceMarkerHelper>
      <View style={styles.fill}>
        <MapView
          ref={mapRef}
          testID="geofence-map"
          style={styles.fill}
          initialRegion={defaultRegionIndia}
          onRegionChangeComplete={setRegion}
        >
          <Geofence disableRegionFiltering currentGeofenceId={geofence.id} region={region} />
        </MapView>
        <ButtonRow bottom={12}>
          <RecenterButton onPress={() => mapRef.current?.fitToCoordinates(bounds, FIT)} />
        </ButtonRow>
      </View>
    </GeofenceMarkerHelper>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
