/*
 * Ties the fleet's data to the map and the controls above it. The chosen tab shapes the request,
 * the request yields ids and records, and these become the clustered points and the region that
 * frames them. That region serves both the map and the button that returns to the whole fleet.
 * Loading, failure and a selected geofence decide which controls appear. What this screen leaves
 * in the shared map state is cleared when it closes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useOTV } from '@/core/access/territory';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  setFloatingMapInfo,
  setSelectedGeofence,
  setRegionChanged as setVehicleMapMoved,
} from '@/features/data/mapState/state/map';
import { ButtonRow } from '@/features/maps/baseMap/components/ButtonRow';
import { MapActionMenu } from '@/features/maps/baseMap/components/MapActionMenu';
import { RecenterButton } from '@/features/maps/baseMap/components/RecenterButton';
import { FloatingMapInfoCard } from '@/features/maps/baseMap/components/serviceArea/FloatingMapInfoCard';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { GeofenceBottomSheet } from '@/features/maps/geofences/components/sheet/GeofenceBottomSheet';
import { SharableLink } from '@/features/maps/trackingLinks/components/SharableLink';
import { UserLocationButton } from '@/features/shared/location/components/UserLocationButton';
import { useTranslation } from '@/i18n';
import type { MapHandle } from '@/platform/map/types';
import { CustomModal } from '@/ui/controls/CustomModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { MapAction } from '@/ui/map/MapAction';
import { MapLayerSelector } from '@/ui/map/MapLayerSelector';
import { useMapLayerSelector } from '@/ui/map/useMapLayerSelector';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getClusterVehicles } from '../getClusterVehicles';
import { getFleetLayout } from '../getFleetLayout';
import { useFitToFleet } from '../hooks/useFitToFleet';
import { useFleet } from '../hooks/useFleet';
import { useFleetRequest } from '../hooks/useFleetRequest';
import { ClusterMapView } from './ClusterMapView';
import { FleetPickers } from './FleetPickers';
import { LoadingPopup } from './LoadingPopup';
import { useMapContext } from './MapContextProvider';
import { OTVTabSelectorView } from './OTVTabSelectorView';

/** Indexing thousands of vehicles takes a moment: only a new fleet or service area may ask for it. */
function useClusterVehicles(...[ids, records, center]: Parameters<typeof getClusterVehicles>) {
  // The centre is reduced to its two numbers, so other fields of it don't reach the calculation.
  // Unless both are there, the fleet is framed without a centre.
  const { latitude, longitude } = center ?? {};
  return getClusterVehicles(ids, records, latitude && longitude ? { latitude, longitude } : undefined);
}

/** The fleet's map and all that lies over it. */
export function FleetMap() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const flags = useOTV();
  const layers = useMapLayerSelector();
  // One handle for the map, the recenter action, the user's location and the geofence sheet, which
  // all move the same map.
  const mapRef = useRef<MapHandle>(null);
  const { setRegionChanged } = useMapContext();
  // Only whether a geofence is selected matters here, not which one.
  const hasGeofence = Boolean(useStateAtPath('map.selectedGeofence'));
  // The flag sets the first tab only; React ignores the initial value on later renders.
  const [isOTVSelected, setOTVSelected] = useState(flags.makeOnlyOtvVisible);
  // Stays true until the screen is left, so a popup that was dismissed doesn't return with the
  // next load.
  const [isPopupDismissed, setPopupDismissed] = useState(false);

  const request = useFleetRequest(isOTVSelected);
  const { ids, records, loading, loaded, hasFailed, refresh } = useFleet(request);
  // There may be no region yet, in which case the map below isn't drawn at all.
  const { clusterVehicles, totalRegion } = useClusterVehicles(ids, records, useTerritory().center);
  const fitToFleet = useFitToFleet(mapRef, totalRegion, loaded);

  // Does nothing on mounting; the returned function is the cleanup. As dispatch stays the same, it
  // runs when the screen is left.
  useEffect(
    () => () => {
      // The store outlives this screen, so a card or geofence left in it would still be there on
      // the next visit.
      dispatch(setFloatingMapInfo(null));
      dispatch(setSelectedGeofence(null));
      // The dealer's pin stops the vehicle's map from following, also when it is pressed here.
      dispatch(setVehicleMapMoved(false));
    },
    [dispatch],
  );

  const changeTab = (isOTV: boolean) => {
    // Pressing the tab that is already selected must not close an open card.
    if (isOTV === isOTVSelected) return;
    setOTVSelected(isOTV);
    // The card may describe something that the other tab doesn't draw, such as a geofence.
    dispatch(setFloatingMapInfo(null));
  };
  const leaveGeofence = () => {
    // Without a selection the refresh button takes the place of the arrow, and geofences are again
    // drawn from near only.
    dispatch(setSelectedGeofence(null));
    fitToFleet();
  };

  // The same top places the arrow, the refresh button and the layer selector, so they stay in line
  // when the tab or the geofence changes the layout.
  const { top, bottom, insets } = getFleetLayout(flags, { isOTVSelected, hasGeofence, height });
  // A failed refresh with vehicles still held isn't shown as a failure: the old fleet stays on the
  // map, and the pickers get no retry.
  const isMissing = hasFailed && ids.length === 0;
  // With no vehicles and a running request the popup covers the map; with 300 already shown, the
  // same request only sets the refresh button loading.
  const isWaiting = ids.length === 0 && loading && !isPopupDismissed;
  return (
    <View style={styles.page}>
      {totalRegion && (
        <ClusterMapView
          mapRef={mapRef}
          layers={layers}
          insets={insets}
          clusterRegion={totalRegion}
          clusterVehicles={clusterVehicles}
          isLoaded={loaded}
          hasGeofence={hasGeofence}
          isOTVSelected={isOTVSelected}
        />
      )}
      {flags.isOTVAvailable && (
        <OTVTabSelectorView isLocal localOTVSelected={isOTVSelected} localSetOTVSelected={changeTab} />
      )}
      {isMissing && (
        <View style={styles.failure}>
          <EmptyStateInfographic hasFailed disableFullscreen onTryAgain={refresh} />
        </View>
      )}
      <FleetPickers
        ids={ids}
        records={records}
        request={request}
        isOTVSelected={isOTVSelected}
        loading={loading}
        onTryAgain={isMissing ? refresh : undefined}
      />
      {hasGeofence && (
        <MapAction
          icon="arrow-left"
          accessibilityLabel={t('Whole fleet')}
          position={{ top, left: 7 }}
          onPress={leaveGeofence}
        />
      )}
      {!hasGeofence && !isWaiting && (
        <MapAction
          icon="refresh"
          accessibilityLabel={t('Refresh')}
          loading={loading}
          position={{ top, left: 7 }}
          onPress={refresh}
        />
      )}
      <MapLayerSelector {...layers} position={{ top, right: 7 }} />
      <ButtonRow top={insets.top} bottom={bottom}>
        <RecenterButton onPress={fitToFleet} />
        <MapActionMenu isOTVTab={isOTVSelected} hasPlates>
          <UserLocationButton mapRef={mapRef} onNavigateToUser={() => setRegionChanged(true)} />
          {!isOTVSelected && <SharableLink isFromClusterScreen getVehicleListpayload={request} />}
        </MapActionMenu>
      </ButtonRow>
      <FloatingMapInfoCard />
      {!isOTVSelected && (
        <GeofenceBottomSheet
          mapRef={mapRef}
          onView={() => setRegionChanged(true)}
          handleAnimation={fitToFleet}
        />
      )}
      <CustomModal isVisible={isWaiting} backdropOpacity={0.3} onBackButtonPress={() => navigation.goBack()}>
        <LoadingPopup hideLoadingModal={() => setPopupDismissed(true)} />
      </CustomModal>
    </View>
  );
}

/**
 * The failure notice is placed absolutely, so it lies over the map without taking space from it,
 * and spans the full width.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.lightBackground },
  failure: { position: 'absolute', top: 100, left: 0, right: 0 },
}));
