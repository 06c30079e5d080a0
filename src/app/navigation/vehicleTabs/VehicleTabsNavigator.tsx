/*
 * Draws the tabs of one vehicle from the registry's 'vehicleTab' rows. The route's params name the
 * vehicle, and `useFetchVehicle` puts it in focus and requests its data. The record in the store
 * then decides what appears: `AwaitedVehicle` holds back each tab's content until there is one,
 * and the sheet with its own fetch mounts beside the tabs only from then on. The context around
 * both lets what is inside them switch tabs.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import {
  type NavigationProp,
  type RouteProp,
  TabActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { useMixpanelForTabs } from '@/core/analytics/useMixpanelForTabs';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getRoutesIn } from '@/core/navigation/routeRegistry';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useCanAccessTabs } from '@/features/data/vehicle/hooks/useCanAccessTabs';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { selectHasLastState } from '@/features/data/vehicle/state/selectHasLastState';
import { useCloseMapOverlaysOnLeave } from '@/features/fleet/vehicleMap/hooks/useCloseMapOverlaysOnLeave';
import { BottomSheetView } from '@/features/fleet/vehicleSheet/components/BottomSheetView';
import { useVehicleData } from '@/features/fleet/vehicleSheet/hooks/useVehicleData';
import { createVehiclePageModules } from '@/features/fleet/vehicleSheet/module';
import { MapLayoutProvider } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { VehicleBottomSheetHelper } from '@/features/shared/bottomSheet/components/VehicleBottomSheetHelper';
import { VehicleTabsContext } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { useTranslation } from '@/i18n';
import { forCapitals } from '@/i18n/letterCase';
import { useTopTabOptions } from '@/ui/controls/useTopTabOptions';
import { guardScreen } from '../guardScreen';
import { AwaitedVehicle } from './AwaitedVehicle';
import { selectIsVehicleHeld } from './selectIsVehicleHeld';
import { TabFaultNotice } from './TabFaultNotice';
import { useFetchVehicle } from './useFetchVehicle';
import { useLeaveWithAccount } from './useLeaveWithAccount';
import { VisitedTab } from './VisitedTab';

const Tabs = createMaterialTopTabNavigator<RouteParamList>();

/** The tabs need their first fetch also where there is no sheet. */
function SheetAndData({ isOTVSelected }: { isOTVSelected?: boolean }) {
  const hasLastState = useSelector(selectHasLastState);
  useVehicleData();
  return hasLastState ? <BottomSheetView isOTVSelected={isOTVSelected} /> : null;
}

/**
 * One vehicle: its map, and further tabs as its equipment and the user's rights allow. The navigator outlives the
 * vehicle, but its tabs and its sheet are built anew for each visit, so none of them has to forget the one before.
 * Their modules come with the list too, but only after its first cards, and one of these may have been pressed by then.
 */
export const VehicleTabsNavigator = () => (
  <ModuleLoader modules={createVehiclePageModules}>
    <VehicleTabs />
  </ModuleLoader>
);

function VehicleTabs() {
  const { t } = useTranslation();
  const tabOptions = useTopTabOptions();
  const { width } = useWindowDimensions();
  const navigation = useNavigation<NavigationProp<RouteParamList, 'VehicleTabsNavigator'>>();
  const { params } = useRoute<RouteProp<RouteParamList, 'VehicleTabsNavigator'>>();
  const { screenListeners } = useMixpanelForTabs();
  const visible = useCanAccessTabs();
  const isObd = useCurrentVehicleField('is_obd');
  // Serves as the key of the tabs' content and the sheet. Vehicle 7 entered at 100 and again at
  // 200 gives "7 100" and "7 200", so React discards the old state, while a return to the same
  // entry keeps it.
  const visit = `${useCurrentVehicleId()} ${params?.timestamp}`;
  // Must stay before `useFetchVehicle`: layout effects run in the order of their hooks, so an
  // entry of another account is left first and the fetch then finds the screen out of focus.
  useLeaveWithAccount(params?.accountId);
  // The access to fuel is part of the request, so a change from false to true while the screen is
  // in focus fetches again, this time with fuel data.
  const fetchVehicle = useFetchVehicle(params?.vehicleId, visible?.fuel ?? false, params?.timestamp);
  const isHeld = useSelector(selectIsVehicleHeld);
  useCloseMapOverlaysOnLeave();

  // A row without `shownWith` is always there; the others need the access it names, and stay out
  // while the access is unknown. `filter` makes a new array, so `sort` leaves the registry's order
  // alone.
  const tabs = getRoutesIn('vehicleTab')
    .filter(({ shownWith }) => !shownWith || visible?.[shownWith])
    .sort((one, other) => one.order - other.order);
  // Without a bar the sheet's cards lead to the other tabs.
  const hasBar = visible?.faults || visible?.fuel || (visible?.health && isObd);

  const lacksAskedTab = Boolean(params?.screen) && !tabs.some(({ name }) => name === params?.screen);
  // A route can ask for a tab that this vehicle or user doesn't have. Its `screen` param is then
  // changed to the map, and the other params stay, as `setParams` merges. With no `screen` asked
  // for, nothing is changed.
  useEffect(() => {
    if (lacksAskedTab) navigation.setParams({ screen: 'MapScreen' });
  }, [lacksAskedTab, navigation]);

  return (
    <VehicleBottomSheetHelper>
      <MapLayoutProvider>
        <Tabs.Navigator
          backBehavior="none"
          keyboardDismissMode="none"
          initialLayout={{ width }}
          screenListeners={screenListeners}
          screenLayout={(screen) => (
            <VisitedTab key={visit}>
              <AwaitedVehicle onTryAgain={fetchVehicle}>
                {guardScreen({ ...screen, fallback: (retry) => <TabFaultNotice onRetry={retry} /> })}
              </AwaitedVehicle>
            </VisitedTab>
          )}
          layout={({ children, state, navigation: { dispatch } }) => (
            <VehicleTabsContext
              value={{
                names: state.routeNames,
                // The sheet lies outside the tab screens, so it is handed the tab navigator's own
                // `dispatch`.
                jumpTo: (name) => dispatch(TabActions.jumpTo(name)),
                mapParams: params?.params,
              }}
            >
              {children}
              {isHeld && <SheetAndData key={visit} isOTVSelected={params?.isOTVSelected} />}
            </VehicleTabsContext>
          )}
          tabBar={hasBar ? undefined : () => null}
          screenOptions={tabOptions}
        >
          {tabs.map(({ name, title, testID, component }) => (
            <Tabs.Screen
              key={name}
              name={name}
              component={component}
              // A sideways drag on the map moves the map.
              options={{
                title: forCapitals(t(title)),
                tabBarButtonTestID: testID,
                swipeEnabled: name !== 'MapScreen',
              }}
            />
          ))}
        </Tabs.Navigator>
      </MapLayoutProvider>
    </VehicleBottomSheetHelper>
  );
}
