import { View } from 'react-native';
import { isSmallDevice } from '@/ui/theme/isSmallDevice';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DrawGeofenceHelper } from '../components/draw/DrawGeofenceHelper';
import { DrawingButtons } from '../components/draw/DrawingButtons';
import { DrawingMap } from '../components/draw/DrawingMap';
import { EditingActionsSlide } from '../components/draw/EditingActionsSlide';
import { PlacesSearchBar } from '../components/draw/PlacesSearchBar';
import { GeofenceMarkerHelper } from '../components/layer/GeofenceMarkerHelper';
import { useClearLocationSearches } from '../hooks/useClearLocationSearches';

/** Where a geofence gets its shape. All that is drawn goes into the editor's state at once, so leaving loses nothing. */
export function DrawGeofenceScreen() {
  const styles = useStyles();
  useClearLocationSearches();
  return (
    <DrawGeofenceHelper>
      <GeofenceMarkerHelper>
        <View style={styles.map}>
          <DrawingMap />
          <PlacesSearchBar />
          <DrawingButtons />
        </View>
        <View style={styles.panel}>
          <EditingActionsSlide />
        </View>
      </GeofenceMarkerHelper>
    </DrawGeofenceHelper>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  map: { flex: 7.4, backgroundColor: colors.lightBackground },
  // Its height never follows its content, lest the map move under the finger.
  panel: { flex: isSmallDevice ? 3.8 : 2.6, minHeight: 190, backgroundColor: colors.background },
}));
