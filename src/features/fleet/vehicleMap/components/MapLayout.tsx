/*
 * Puts together the map page: it reads which mode the map is in, runs the page's side effects and
 * decides which pieces lie on the map or over it. The modes come from shared hooks, so a button in
 * one piece can change what another shows without passing anything through here. What goes down as
 * props is mainly the tab, the layers and the actions that several pieces share. The recenter
 * button picks its action by the same modes.
 */
import { View } from 'react-native';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { ButtonRow } from '@/features/maps/baseMap/components/ButtonRow';
import { MapActionMenu } from '@/features/maps/baseMap/components/MapActionMenu';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { MarkerWithLabel } from '@/features/maps/baseMap/components/markers/MarkerWithLabel';
import { RecenterButton } from '@/features/maps/baseMap/components/RecenterButton';
import { FloatingMapInfoCard } from '@/features/maps/baseMap/components/serviceArea/FloatingMapInfoCard';
import { ServiceArea } from '@/features/maps/baseMap/components/serviceArea/ServiceArea';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { CreateGeofenceAction } from '@/features/maps/geofences/components/CreateGeofenceAction';
import { Geofence } from '@/features/maps/geofences/components/layer/Geofence';
import { CurrentNearbyHub } from '@/features/maps/nearby/components/hubs/CurrentNearbyHub';
import { NearbyHubs } from '@/features/maps/nearby/components/hubs/NearbyHubs';
import { NearestGeofenceUpdater } from '@/features/maps/nearby/components/hubs/NearestGeofenceUpdater';
import { NearbyVehicles } from '@/features/maps/nearby/components/vehicles/NearbyVehicles';
import { NearbyVehiclesMarkers } from '@/features/maps/nearby/components/vehicles/NearbyVehiclesMarkers';
import { useZoomToNearbyVehicles } from '@/features/maps/nearby/hooks/useZoomToNearbyVehicles';
import { NearbyRudvalenServiceHubs } from '@/features/maps/serviceNetwork/components/NearbyRudvalenServiceHubs';
import { NearbyServiceCenters } from '@/features/maps/serviceNetwork/components/NearbyServiceCenters';
import { useZoomToNearbyNetwork } from '@/features/maps/serviceNetwork/hooks/useZoomToNearbyNetwork';
import { SharableLink } from '@/features/maps/trackingLinks/components/SharableLink';
import { FitToScreenButton } from '@/features/maps/tripHistory/components/map/FitToScreenButton';
import { useClusterIncidents } from '@/features/maps/tripHistory/hooks/useClusterIncidents';
import { sheetHeights } from '@/features/shared/bottomSheet/sheetHeights';
import { UserLocationButton } from '@/features/shared/location/components/UserLocationButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useFocusToVehicle } from '../hooks/useFocusToVehicle';
import { useRecenterToHistoryVehicle } from '../hooks/useHistoryLocation';
import { useIsOTVTab } from '../hooks/useIsOTVTab';
import { useMapPageActions } from '../hooks/useMapPageActions';
import { useMapPageResets } from '../hooks/useMapPageResets';
import { useSheetHeightOnFocus } from '../hooks/useSheetHeightOnFocus';
import { FitUserLocationButton } from './FitUserLocationButton';
import { HistoryButton } from './HistoryButton';
import { LiveInfoWindow } from './LiveInfoWindow';
import { MapHistoryComponents } from './MapHistoryComponents';
import { MapHistoryElements } from './MapHistoryElements';
import { NoDataPopup } from './NoDataPopup';
import { NearbyDropdown } from './nearbyMenu/NearbyDropdown';
import { VehicleMap } from './VehicleMap';

/** Where the three buttons in the upper right corner end. */
const UNDER_TOP_BUTTONS = 160;

/** The vehicle's map and all that lies on and over it. It reads no position: each piece selects its own. */
export function MapLayout({ params }: { params: RouteParams['MapScreen'] }) {
  const styles = useStyles();
  // Worked out once and handed down, so that the map, the info window and the menu agree on the
  // tab.
  const isOTVTab = useIsOTVTab(params);
  // A maker has none of its own, only that of a dealer it has chosen.
  const hasTerritory = Boolean(useTerritory().center);
  // The same layers go to VehicleMap and MapHistoryElements, which keeps the replay's line in step
  // with the satellite choice.
  const { mapRef, layers } = useMapLayout();
  const { isHistory, isNearbyHubs, isNearbyVehicles, isNearbyNetwork } = useMapOverlays();
  const { showServiceArea, showGeofence } = useOTVTabSelected();
  // Recentering is offered while this flag is set. FollowVehicle reads it too and rests meanwhile.
  const { isRegionChanged, setRegionChanged } = useChangeRegion();
  const { recenterAndTidy, showCallout, hideMapHistory } = useMapPageActions(isOTVTab);
  // Shared by the recenter button and the replay's vehicle marker, so both bring the map back in
  // the same way.
  const recenterToHistoryVehicle = useRecenterToHistoryVehicle();
  const { zoomToNearbyVehicles } = useZoomToNearbyVehicles();
  const { zoomToNearbyNetwork } = useZoomToNearbyNetwork();
  // Handed to VehicleMap as its clustering; if it is undefined, the map falls back to an empty set
  // of clusters.
  const incidents = useClusterIncidents();

  // These hooks return nothing that the page uses; they are called for their effects and must stay
  // mounted with it.
  useMapPageResets();
  useFocusToVehicle();
  useSheetHeightOnFocus();
  // The action is the one behind the arrow that VehicleMap shows in history mode, so both ways out
  // do the same.
  useBackHandler(hideMapHistory, isHistory);

  // The first mode that holds wins, and history is asked first: with history and nearby vehicles
  // both on, the map goes to the replayed vehicle. Nearby hubs have no branch of their own and end
  // in recenterAndTidy.
  const handleRecenter = () => {
    if (isHistory) recenterToHistoryVehicle();
    else if (isNearbyVehicles) zoomToNearbyVehicles();
    else if (isNearbyNetwork) zoomToNearbyNetwork();
    else recenterAndTidy();
  };

  // Children of VehicleMap are drawn on the map and mount once it has a region and a height; the
  // siblings after it lie over the map and don't wait for that. Among siblings, a later one lies
  // above an earlier one where they overlap. The live marker makes room for the replay's own in
  // history mode, and the geofence is left out on the OTV tab. Going to the user's location sets
  // the changed-region flag, as otherwise FollowVehicle would pull the map back to the vehicle.
  return (
    <View style={styles.page}>
      <VehicleMap isOTVTab={isOTVTab} layers={layers} clustering={incidents}>
        {!isHistory && <MarkerWithLabel showCallout={showCallout} />}
        {showGeofence && !isOTVTab && <Geofence />}
        <NearbyVehiclesMarkers />
        <NearbyRudvalenServiceHubs />
        <MapHistoryElements mapType={layers.mapType} recenterToHistoryVehicle={recenterToHistoryVehicle} />
        {showServiceArea && hasTerritory && <ServiceArea isOTVTab={isOTVTab} />}
      </VehicleMap>
      {!isHistory && <CreateGeofenceAction />}
      <FitUserLocationButton />
      <ButtonRow top={UNDER_TOP_BUTTONS} bottom={sheetHeights.large}>
        {isRegionChanged && <RecenterButton onPress={handleRecenter} />}
        <MapActionMenu isOTVTab={isOTVTab}>
          {!isHistory && (
            <UserLocationButton mapRef={mapRef} onNavigateToUser={() => setRegionChanged(true)} />
          )}
          {!isHistory && !isOTVTab && <SharableLink getVehicleListpayload={params?.getVehicleListpayload} />}
        </MapActionMenu>
      </ButtonRow>
      <FitToScreenButton mapRef={mapRef} />
      <NoDataPopup />
      <FloatingMapInfoCard />
      <LiveInfoWindow isOTVTab={isOTVTab}>
        {!isOTVTab && <NearbyDropdown />}
        <HistoryButton />
      </LiveInfoWindow>
      <CurrentNearbyHub />
      <NearestGeofenceUpdater />
      {isNearbyHubs && <NearbyHubs hideNearbyHubs={hideMapHistory} />}
      <NearbyVehicles />
      <NearbyServiceCenters />
      <MapHistoryComponents />
    </View>
  );
}

/**
 * Clips whatever reaches past the page's edges.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
}));
