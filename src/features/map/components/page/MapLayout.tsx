import { View } from 'react-native';
import type { RouteParams } from '@/core/navigation/routeParams';
import { UserLocationButton } from '@/features/location/components/UserLocationButton';
import { useBackHandler } from '@/features/map/hooks/useBackHandler';
import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { useFocusToVehicle } from '@/features/map/hooks/useFocusToVehicle';
import { useIsOTVTab } from '@/features/map/hooks/useIsOTVTab';
import { useMapOverlays } from '@/features/map/hooks/useMapOverlays';
import { useMapPageActions } from '@/features/map/hooks/useMapPageActions';
import { useMapPageResets } from '@/features/map/hooks/useMapPageResets';
import { useOTVTabSelected } from '@/features/map/hooks/useOTVTabSelected';
import { useSheetHeightOnFocus } from '@/features/map/hooks/useSheetHeightOnFocus';
import { useTerritory } from '@/features/map/hooks/useTerritory';
import { SharableLink } from '@/features/shareLink/components/SharableLink';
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
import { LiveInfoWindow } from './LiveInfoWindow';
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

  useMapPageResets();
  useFocusToVehicle();
  useSheetHeightOnFocus();
  useBackHandler(hideMapHistory, isHistory);

  const handleRecenter = recenterAndTidy;

  return (
    <View style={styles.page}>
      <VehicleMap isOTVTab={isOTVTab} layers={layers}>
        {!isHistory && <MarkerWithLabel showCallout={showCallout} />}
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
      <NoDataPopup />
      <FloatingMapInfoCard />
      <LiveInfoWindow isOTVTab={isOTVTab} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
}));
