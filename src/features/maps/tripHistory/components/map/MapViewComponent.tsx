import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialIndiaRegion, regionAround } from '@/core/geo/regions';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { RecenterButton } from '@/features/maps/baseMap/components/RecenterButton';
import { MapView } from '@/platform/map';
import type { MapHandle } from '@/platform/map/types';
import { MapLayerSelector } from '@/ui/map/MapLayerSelector';
import { useMapLayerSelector } from '@/ui/map/useMapLayerSelector';
import { HistoryVehicleMarker } from './HistoryVehicleMarker';
import { IncidentsMarker } from './IncidentMarker';
import { ActivePolyline, TrackPolyline } from './trackLines';

/** Degrees around the replay's position. */
const SPAN = 2.5;

interface Props {
  vehicleId?: string;
  isRouteReplay?: boolean;
  /** In place of going back to the replay's position. */
  handleRecenter?: () => void;
}

/** A map for the replay alone. It goes to the marker at every step, whatever zoom the user chose. */
export function MapViewComponent({ vehicleId, isRouteReplay, handleRecenter }: Props) {
  const mapRef = useRef<MapHandle>(null);
  const layers = useMapLayerSelector();
  const latitude = useStateAtPath('locationHistory.currentPosition.latitude');
  const longitude = useStateAtPath('locationHistory.currentPosition.longitude');
  const region = latitude && longitude ? regionAround({ latitude, longitude }, SPAN) : initialIndiaRegion;
  const [initialRegion] = useState(region);

  useEffect(() => mapRef.current?.animateToRegion(region), [region]);

  return (
    <View style={{ height: isRouteReplay ? '90%' : '83%' }}>
      <MapView
        ref={mapRef}
        isUpright
        style={StyleSheet.absoluteFill}
        initialRegion={initialRegion}
        mapType={layers.mapType}
        showsTraffic={layers.trafficEnabled}
      >
        <HistoryVehicleMarker vehicleId={vehicleId} />
        <ActivePolyline isSatellite={layers.mapType === 'satellite'} />
        <TrackPolyline />
        <IncidentsMarker />
      </MapView>
      <RecenterButton
        style={styles.recenter}
        onPress={handleRecenter ?? (() => mapRef.current?.animateToRegion(region))}
      />
      <MapLayerSelector {...layers} />
    </View>
  );
}

const styles = StyleSheet.create({ recenter: { position: 'absolute', top: '66%', alignSelf: 'center' } });
