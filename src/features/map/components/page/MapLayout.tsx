import { View } from 'react-native';
import type { RouteParams } from '@/core/navigation/routeParams';
import { CreateGeofenceAction } from '@/features/geofences/components/CreateGeofenceAction';
import { Geofence } from '@/features/geofences/components/layer/Geofence';
import { UserLocationButton } from '@/features/location/components/UserLocationButton';
import { useBackHandler } from '@/features/map/hooks/useBackHandler';
import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { useFocusToVehicle } from '@/features/map/hooks/useFocusToVehicle';
import { useRecenterToHistoryVehicle } from '@/features/map/hooks/useHistoryLocation';
import { useIsOTVTab } from '@/features/map/hooks/useIsOTVTab';
import { useMapOverlays } from '@/features/map/hooks/useMapOverlays';
import { useMapPageActions } from '@/features/map/hooks/useMapPageActions';
import { useMapPageResets } from '@/features/map/hooks/useMapPageResets';
import { useOTVTabSelected } from '@/features/map/hooks/useOTVTabSelected';
import { useSheetHeightOnFocus } from '@/features/map/hooks/useSheetHeightOnFocus';
import { useTerritory } from '@/features/map/hooks/useTerritory';
import { CurrentNearbyHub } from '@/features/nearby/components/hubs/CurrentNearbyHub';
import { NearbyHubs } from '@/features/nearby/components/hubs/NearbyHubs';
import { NearestGeofenceUpdater } from '@/features/nearby/components/hubs/NearestGeofenceUpdater';
import { NearbyDropdown } from '@/features/nearby/components/menu/NearbyDropdown';
import { NearbyVehicles } from '@/features/nearby/components/vehicles/NearbyVehicles';
import { NearbyVehiclesMarkers } from '@/features/nearby/components/vehicles/NearbyVehiclesMarkers';
import { useZoomToNearbyVehicles } from '@/features/nearby/hooks/useZoomToNearbyVehicles';
import { NearbyRudvalenServiceHubs } from '@/features/serviceNetwork/components/NearbyRudvalenServiceHubs';
import { NearbyServiceCenters } from '@/features/serviceNetwork/components/NearbyServiceCenters';
import { useZoomToNearbyNetwork } from '@/features/serviceNetwork/hooks/useZoomToNearbyNetwork';
import { SharableLink } from '@/features/shareLink/components/SharableLink';
import { FitToScreenButton } from '@/features/tripHistory/components/map/FitToScreenButton';
import { useClusterIncidents } from '@/features/tripHistory/hooks/useClusterIncidents';
import { sheetHeights } from '@/features/vehicleSheet/sheetHeights';
import { useMapLayerSelector } from '@/ui/map/useMapLayerSelector';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ButtonRow } from '../ButtonRow';
import { MapActionMenu } from '../MapActionMenu';
import { useMapLayout } from '../MapLayoutProvider';
import { MarkerWithLabel } from '../markers/MarkerWithLabel';
import { RecenterButton } from '../RecenterButton';
import { FloatingMapInfoCard } from '../serviceArea/FloatingMapInfoCard';
import { ServiceArea } from '../serviceArea/ServiceArea';
import { FitUserLocationButton } from './FitUserLocationButton';
import { HistoryButton } from './HistoryButton';
import { LiveInfoWindow } from './LiveInfoWindow';
import { MapHistoryComponents } from './MapHistoryComponents';
import { MapHistoryElements } from './MapHistoryElements';
import { NoDataPopup } from './NoDataPopup';
import { VehicleMap } from './VehicleMap';

/** Where the three buttons in the upper right corner end. */
const UNDER_TOP_BUTTONS = 160;

/** The vehicle's map and all that lies on and over it. It reads no position: each piece selects its own. */
export function MapLayout({ params }: { params: RouteParams['MapScreen'] }) {
  const styles = useStyles();
  const isOTVTab = useIsOTVTab(params);
  const layers = useMapLayerSelector();
  // A maker has none of its own, only that of a dealer it has chosen.
  const hasTerritory = Boolean(useTerritory().center);
  const { mapRef } = useMapLayout();
  const { isHistory, isNearbyHubs, isNearbyVehicles, isNearbyNetwork } = useMapOverlays();
  const { showServiceArea, showGeofence } = useOTVTabSelected();
  const { isRegionChanged, setRegionChanged } = useChangeRegion();
  const { recenterAndTidy, showCallout, hideMapHistory } = useMapPageActions(isOTVTab);
  const recenterToHistoryVehicle = useRecenterToHistoryVehicle();
  const { zoomToNearbyVehicles } = useZoomToNearbyVehicles();
  const { zoomToNearbyNetwork } = useZoomToNearbyNetwork();
  const incidents = useClusterIncidents();

  useMapPageResets();
  useFocusToVehicle();
  useSheetHeightOnFocus();
  useBackHandler(hideMapHistory, isHistory);

  const handleRecenter = () => {
    if (isHistory) recenterToHistoryVehicle();
    else if (isNearbyVehicles) zoomToNearbyVehicles();
    else if (isNearbyNetwork) zoomToNearbyNetwork();
    else recenterAndTidy();
  };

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

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
}));
