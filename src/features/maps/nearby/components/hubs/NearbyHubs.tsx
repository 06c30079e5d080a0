/*
 * Lists the geofences nearest to the vehicle in focus and lets one be picked. The list comes from
 * useNearbyHubs, and an effect copies it to the store together with the index of the pick, from
 * where CurrentNearbyHub reads the hub for its card over the map. A press on a card stores the
 * index, places a marker, lowers the sheet and moves the map. The screen must stand inside
 * NearbySheetProvider, as it reaches the sheet through that context.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { regionAround } from '@/core/geo/regions';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { NearbyHub } from '@/features/data/geofenceList/types';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { SelectedGeofence } from '@/features/maps/geofences/components/card/SelectedGeofence';
import { usePlaceMarker } from '@/features/maps/geofences/components/layer/GeofenceMarkerHelper';
import { useCurrentGeofenceIndex } from '@/features/maps/nearby/hooks/useCurrentGeofenceIndex';
import { useNearbyHubs } from '@/features/maps/nearby/hooks/useNearbyHubs';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { startCase } from '@/ui/text/textCase';
import { NearbySheet } from '../frame/NearbySheet';
import { NearbySheetProvider, useNearbySheetContext } from '../frame/NearbySheetProvider';
import { SheetPage } from '../frame/SheetPage';

/** Degrees that the map spans around a picked hub. */
const HUB_SPAN = 0.009;

interface Props {
  hideNearbyHubs: () => void;
}

function NearbyHubsScreen({ hideNearbyHubs }: Props) {
  const { t } = useTranslation();
  const { mapRef } = useMapLayout();
  const { nearbySheetRef } = useNearbySheetContext();
  const { setRegionChanged } = useChangeRegion();
  const placeMarker = usePlaceMarker();
  const dispatch = useDispatch();
  const hubs = useNearbyHubs();
  const haveGeofencesFailed = Boolean(useStateAtPath('geofence.error'));
  const { selectedHub, setCurrentGeofenceIndex, setNearbyHubsToVehicle } = useCurrentGeofenceIndex();

  // The order changes as the vehicle drives: the index goes along with the hub that was picked.
  const store = useEffectEvent((listed: NearbyHub[]) => {
    // Here selectedHub still comes from the list stored before. With B picked out of A, B, C and a
    // new order C, A, B, the index goes from 1 to 2.
    const index = listed.findIndex(({ id }) => id === selectedHub?.id);
    setNearbyHubsToVehicle(listed);
    // A hub that is no longer listed gives -1, which clears the pick.
    setCurrentGeofenceIndex(index < 0 ? null : index);
  });
  // Only a new list runs this. As an effect event, store reads the latest pick without making each
  // pick run the effect again.
  useEffect(() => store(hubs), [hubs]);

  const pick = ({ tag, fence_center }: NearbyHub, index: number) => {
    // Without a centre there is nothing to mark or move to, so the press leaves everything as it
    // was.
    if (!fence_center) return;
    setCurrentGeofenceIndex(index);
    placeMarker({ coordinates: fence_center, geofenceMarkerText: tag || 'Geofence' });
    // CurrentNearbyHub takes an unchanged region without an overlay for a map that follows the
    // vehicle, and would then hide the card of this pick.
    setRegionChanged(true);
    // Index 0 is the lower of the sheet's two heights, which uncovers the map before it moves to
    // the hub.
    nearbySheetRef.current?.snapToIndex(0);
    mapRef.current?.animateToRegion(regionAround(fence_center, HUB_SPAN));
  };
  // The pick lives in the store and would outlast this screen, so it is cleared first. That also
  // takes the floating card off the map.
  const goBack = () => {
    setCurrentGeofenceIndex(null);
    hideNearbyHubs();
  };

  return (
    <SheetPage title={startCase(t('nearby hubs'))} onBack={goBack}>
      {hubs.map((hub, index) => (
        <SelectedGeofence
          key={hub.id}
          selectedGeofence={hub}
          position="relative"
          isCurrent={hub.id === selectedHub?.id}
          onPress={() => pick(hub, index)}
        />
      ))}
      {hubs.length === 0 &&
        (haveGeofencesFailed ? (
          <FailureLine onTryAgain={() => dispatch(getGeofenceList())} />
        ) : (
          <AlertBox type="info" text="no nearby hubs found" />
        ))}
    </SheetPage>
  );
}

/** The sheet of the five geofences nearest to the vehicle in focus. */
export const NearbyHubs = (props: Props) => (
  <NearbySheetProvider>
    <NearbySheet>
      <NearbyHubsScreen {...props} />
    </NearbySheet>
  </NearbySheetProvider>
);
