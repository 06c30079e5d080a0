import { View } from 'react-native';
import type { RouteParams } from '@/core/navigation/routeParams';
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

/** The vehicle's map and all that lies on and over it. It reads no position: each piece selects its own. */
export function MapLayout({ params }: { params: RouteParams['MapScreen'] }) {
  const styles = useStyles();
  const isOTVTab = useIsOTVTab(params);
  const layers = useMapLayerSelector();
  // A maker has none of its own, only that of a dealer it has chosen.
  const hasTerritory = Boolean(useTerritory().center);
  const { mapRef } = useMapLayout();
  const { isHistory } = useMapOverlays();
  const { showServiceArea } = useOTVTabSelected();
  const { isRegionChanged, setRegionChanged } = useChangeRegion();
  const { recenterAndTidy, showCallout, hideMapHistory } = useMapPageActions(isOTVTab);
  const recenterToHistoryVehicle = useRecenterToHistoryVehicle();
  const incidents = useClusterIncidents();

  useMapPageResets();
  useFocusToVehicle();
  useSheetHeightOnFocus();
  useBackHandler(hideMapHistory, isHistory);

  const handleRecenter = isHistory ? recenterToHistoryVehicle : recenterAndTidy;

  return (
    <View style={styles.page}>
      <VehicleMap isOTVTab={isOTVTab} layers={layers} clustering={incidents}>
        {!isHistory && <MarkerWithLabel showCallout={showCallout} />}
        <MapHistoryElements mapType={layers.mapType} recenterToHistoryVehicle={recenterToHistoryVehicle} />
        {showServiceArea && hasTerritory && <ServiceArea isOTVTab={isOTVTab} />}
      </VehicleMap>
      <FitUserLocationButton />
      <ButtonRow bottom={sheetHeights.large}>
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
        <HistoryButton />
      </LiveInfoWindow>
      <MapHistoryComponents />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
}));
