import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { MapViewComponent } from '@/features/maps/tripHistory/components/map/MapViewComponent';
import { BottomsheetContainer } from '@/features/maps/tripHistory/components/sheet/BottomsheetContainer';
import { useMapHistory } from '@/features/maps/tripHistory/hooks/useMapHistory';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DateFilterBar } from '../components/DateFilterBar';
import { VehicleCard } from '../components/VehicleCard';

/**
 * The replay on a screen of its own. It stands on the vehicle's map page beneath it: that page holds the track's
 * module, and the sheet plays the vehicle in focus only while the page is in history mode.
 */
export function MapHistoryScreen() {
  const styles = useStyles();
  const { params } = useRoute<RouteProp<RouteParamList, 'MapHistoryScreen'>>();
  const { vehicleId, time: given, isRouteReplay } = params ?? {};
  const { time, setTime } = useMapHistory(true);

  useEffect(() => {
    if (given?.startTime) setTime(given);
  }, [given, setTime]);

  return (
    <View style={styles.page}>
      <DateFilterBar disabled hideCalendar />
      <VehicleCard vehicleId={vehicleId} />
      <View style={styles.rest}>
        <MapViewComponent vehicleId={vehicleId} isRouteReplay={isRouteReplay} />
      </View>
      <BottomsheetContainer time={time} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
  rest: { flex: 1 },
}));
