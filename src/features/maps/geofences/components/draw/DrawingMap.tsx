import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { regionAround } from '@/core/geo/regions';
import { isPlace } from '@/core/geo/toCoordinate';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getConvexHull } from '@/features/maps/geofences/convexHull';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { useEditorValue } from '@/features/maps/geofences/hooks/useEditorValue';
import { getCircle, isSamePoint } from '@/features/maps/geofences/shapes';
import { setCircleCenter, setPolygonPoints } from '@/features/maps/geofences/state/newGeofence';
import { Circle, MapView } from '@/platform/map';
import { isOnEarth } from '@/platform/map/guards';
import type { Coordinate } from '@/platform/map/types';
import { GeofencePolygon } from '../form/GeofencePolygon';
import { SearchedPlaceMarker } from '../form/SearchedPlaceMarker';
import { Geofence } from '../layer/Geofence';
import { useDrawGeofenceHelper } from './DrawGeofenceHelper';

const UNDER_SEARCH_BAR = { top: 40 };
const CIRCLE = { strokeColor: '#a82226', strokeWidth: 2, fillColor: 'rgba(245, 188, 188, 0.4)', zIndex: 1 };

/** The map on which a tap adds a corner or places the circle, over the account's other geofences. */
export function DrawingMap() {
  const dispatch = useDispatch();
  const { initialRegion, vehicleLocation } =
    useRoute<RouteProp<RouteParamList, 'DrawGeofenceScreen'>>().params;
  const { mapRef, fitToDrawing } = useDrawGeofenceHelper();
  const [region, setRegion] = useState(initialRegion);
  const editingGeofenceId = useEditorValue('editingGeofenceId');
  const searchedPlace = useEditorValue('searchedPlace');
  const drawing = useDrawingValues();
  const { mode, polygonPoints, circleCenter } = drawing;
  const circle = getCircle(drawing);

  useEffect(() => {
    if (isPlace(searchedPlace)) mapRef.current?.animateToRegion(regionAround(searchedPlace));
  }, [mapRef, searchedPlace]);

  const addCorner = (tap: Coordinate) => {
    if (polygonPoints.some((corner) => isSamePoint(tap, corner))) return;
    dispatch(setPolygonPoints(getConvexHull([...polygonPoints, tap])));
  };
  const handleTap = (tap: Coordinate) => {
    if (!isOnEarth(tap)) return;
    if (mode === 'polygon') addCorner(tap);
    else if (isSamePoint(tap, circleCenter)) fitToDrawing(drawing);
    else dispatch(setCircleCenter(tap));
  };

  return (
    <MapView
      ref={mapRef}
      testID="drawing-map"
      style={StyleSheet.absoluteFill}
      initialRegion={initialRegion}
      insets={UNDER_SEARCH_BAR}
      onPress={handleTap}
      onRegionChangeComplete={setRegion}
    >
      <GeofencePolygon polyline={polygonPoints} />
      <SearchedPlaceMarker vehicleLocation={vehicleLocation} onMarkerClicked={handleTap} />
      <Geofence disableTap disableRegionFiltering hideIds={[editingGeofenceId]} region={region} />
      {circle && <Circle {...circle} {...CIRCLE} />}
    </MapView>
  );
}
