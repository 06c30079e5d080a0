import BottomSheet from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { isPlace } from '@/core/geo/toCoordinate';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { useSelectedGeofence } from '@/features/maps/geofences/hooks/useSelectedGeofence';
import { getGeofenceBounds } from '@/features/maps/geofences/shapes';
import { getHashedGeofences } from '@/features/maps/geofences/state/selectors';
import type { MapRef } from '@/platform/map/types';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { WhiteHandle } from '@/ui/sheets/WhiteHandle';
import { SelectedGeofence } from '../card/SelectedGeofence';
import { usePlaceMarker } from '../layer/GeofenceMarkerHelper';
import { GeofenceList } from './GeofenceList';

const SNAP_POINTS = ['26%', '90%'];
/** By then the map knows of the room that the sheet has left it. */
const FRAME_DELAY = 100;

interface Props {
  mapRef: MapRef;
  /** The map is about to be taken to a geofence. */
  onView: () => void;
  /** The phone's back key has let go of the geofence. */
  handleAnimation?: () => void;
}

/** Over the fleet map: the table of geofences, or the card of the one that was picked from it. */
export function GeofenceBottomSheet({ mapRef, onView, handleAnimation }: Props) {
  const sheet = useRef<BottomSheet>(null);
  const { width, height } = useWindowDimensions();
  const placeMarker = usePlaceMarker();
  const records = useSelector(getHashedGeofences);
  const { selectedGeofence, setSelectedGeofence } = useSelectedGeofence(handleAnimation);

  const view = (geofence: GeofenceRecord) => {
    const { id, tag, fence_center } = geofence;
    if (!isPlace(fence_center)) return;
    placeMarker({ coordinates: fence_center, geofenceMarkerText: tag || 'Geofence', isCalloutWanted: true });
    setSelectedGeofence(id);
    onView();
    const region = getRegionForCoordinates(getGeofenceBounds(geofence));
    if (region) setTimeout(() => mapRef.current?.animateToRegion(region), FRAME_DELAY);
  };

  if (selectedGeofence) {
    // There is no record while the list reloads.
    const geofence = records[selectedGeofence];
    return geofence && <SelectedGeofence selectedGeofence={geofence} />;
  }
  return (
    <BottomSheet
      key={width > height ? 'lying' : 'upright'}
      ref={sheet}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      accessible={false}
      handleComponent={WhiteHandle}
      containerStyle={styles.layer}
      backgroundStyle={styles.ground}
    >
      <GeofenceList onSearchFocus={() => sheet.current?.snapToIndex(1)} onView={view} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ layer: { zIndex: 3 }, ground: { boxShadow: OVER_MAP_SHADOW } });
