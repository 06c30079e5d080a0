import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Marker } from '@/platform/map';
import type { MarkerHandle } from '@/platform/map/types';
import { useGeofenceMarkerContext, usePlaceMarker } from './GeofenceMarkerHelper';

/** A phone shows no callout for a marker that its map hasn't taken in yet. */
const CALLOUT_DELAY = 100;

/** Nothing is seen of it but its callout. */
export function GeofenceNameMarker() {
  const markerRef = useRef<MarkerHandle>(null);
  const marker = useGeofenceMarkerContext();
  const placeMarker = usePlaceMarker();

  useEffect(() => {
    if (!marker.isCalloutWanted) return;
    const timer = setTimeout(() => {
      markerRef.current?.showCallout();
      placeMarker({ ...marker, isCalloutWanted: false });
    }, CALLOUT_DELAY);
    return () => clearTimeout(timer);
  }, [marker, placeMarker]);

  const { coordinates, geofenceMarkerText } = marker;
  if (!coordinates) return null;
  return (
    // Made anew at each place: a callout that is open would move along.
    <Marker
      key={`${coordinates.latitude},${coordinates.longitude}`}
      ref={markerRef}
      coordinate={coordinates}
      title={geofenceMarkerText}
    >
      <View style={styles.blank} />
    </Marker>
  );
}

const styles = StyleSheet.create({ blank: { width: 2, height: 2 } });
