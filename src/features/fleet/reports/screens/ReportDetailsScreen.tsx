/*
 * Draws one trip from the row in its route params: a map of the way taken and a bottom sheet with
 * hubs, figures, exceptions and drivers. Fuel, mileage and distance pass through totalsOfTrip and
 * the hook for electric vehicles before they reach the StatCard, whereas the average speed is
 * worked out from the row itself. If no route can be made, the map is left out and the sheet fills
 * the body.
 */
import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { SheetHandle } from '@/ui/sheets/SheetHandle';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getHubToHubReportAverageSpeed } from '../averageSpeed';
import { AppBar } from '../components/AppBar';
import { DriverCard } from '../components/tripDetails/DriverCard';
import { ExceptionsListWrapper } from '../components/tripDetails/ExceptionsListWrapper';
import { ReportLocation } from '../components/tripDetails/ReportLocation';
import { StartEndHubs } from '../components/tripDetails/StartEndHubs';
import { StatCard } from '../components/tripDetails/StatCard';
import { WithFilters } from '../components/WithFilters';
import { useEVmileageModifyHook } from '../hooks/useEVmileageModifyHook';
import { totalsOfTrip } from '../totals';
import { getTripRoute } from '../tripRoute';

/**
 * The sheet's index points into this list: 0 opens it at 47% with the map visible above, 1 at full
 * height. Reordering or adding a point changes what the index below means. Being outside the
 * component, the array stays the same between renders.
 */
const SNAP_POINTS = ['47%', '100%'];

/** One trip between hubs: its way on a map, under a sheet of its figures, exceptions and drivers. */
export function ReportDetailsScreen() {
  const styles = useStyles();
  // `data` must be a complete row, as the cards below read from it directly. A missing
  // bottomSheetOpen counts as false and leaves the sheet at its lower point if there is a map.
  const { data, bottomSheetOpen } = useRoute<RouteProp<RouteParamList, 'ReportDetailsScreen'>>().params;
  // Needs the stored geofences besides the trip. Its result decides two things at once, whether
  // the map is rendered and at which height the sheet opens, so both must go on testing the same
  // value.
  const route = getTripRoute(data, useStateAtPath('geofence.hashedGeofence'));
  // Looked up for the trip's vehicle, which need not be the one in focus in the app. The spec id
  // comes from the row too.
  const fuel = useVehicleFuel({ vehicleId: data.vehicle_id, specId: data.spec_id });
  // Take these three from modifiedData and not from the row, or the card would show figures that
  // the hook has not adapted.
  const { fuel_consumed, mileage, distance } = useEVmileageModifyHook(totalsOfTrip(data)).modifiedData;

  return (
    <WithFilters seed={{ currentVehicleId: data.vehicle_id }}>
      <AppBar plate={data.vehicle_plate} />
      <View style={styles.body}>
        {route && <ReportLocation {...route} start_hub={data.start_hub} end_hub={data.end_hub} />}
        <BottomSheet
          snapPoints={SNAP_POINTS}
          // Without a map there is nothing above the sheet to look at.
          index={bottomSheetOpen || !route ? 1 : 0}
          enableDynamicSizing={false}
          accessible={false}
          handleComponent={SheetHandle}
          backgroundStyle={styles.sheet}
          handleIndicatorStyle={styles.handle}
        >
          <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <StartEndHubs data={data} />
            <StatCard
              fuelConsumed={fuel_consumed}
              mileage={mileage}
              averageSpeed={getHubToHubReportAverageSpeed(data)}
              distance={distance}
              fuel={fuel}
            />
            <ExceptionsListWrapper data={data} />
            <DriverCard data={data} />
          </BottomSheetScrollView>
        </BottomSheet>
      </View>
    </WithFilters>
  );
}

/**
 * Body and sheet share one background colour, so no seam shows when the sheet covers the whole
 * body. The hidden overflow keeps the map and the sheet within the body, below the app bar.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  body: { flex: 1, overflow: 'hidden', backgroundColor: colors.greySearchColor },
  sheet: { backgroundColor: colors.greySearchColor },
  handle: { width: 40, backgroundColor: colors.lightgrey },
  content: { paddingBottom: 15 },
}));
