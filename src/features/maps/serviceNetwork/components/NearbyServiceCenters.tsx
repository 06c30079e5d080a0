import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { MapLayoutBottomSheetList } from '@/features/maps/nearby/components/frame/MapLayoutBottomSheetList';
import { NearbySheet } from '@/features/maps/nearby/components/frame/NearbySheet';
import { NearbySheetProvider } from '@/features/maps/nearby/components/frame/NearbySheetProvider';
import { AlertBox } from '@/ui/controls/AlertBox';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useNearbyNetworkState } from '../hooks/useNearbyNetworkState';
import { useNearbyNetworkVisible } from '../hooks/useNearbyNetworkVisible';
import { useNearbyServiceCenters } from '../hooks/useNearbyServiceCenters';
import { useZoomToNearbyNetwork } from '../hooks/useZoomToNearbyNetwork';
import { ServiceCenterCard } from './ServiceCenterCard';

export const getOemName = () => (isZeltBuild ? 'Zelt' : isOrtexBuild ? 'Rudvalen' : '');

function NearbyServiceHubs() {
  const { colors } = useAppTheme();
  const listRef = useRef<BottomSheetScrollViewMethods>(null);
  const { nearbyServiceAccounts, loading, loaded, error } = useNearbyNetworkState();
  const { getNearbyServiceCenters } = useNearbyServiceCenters();
  const { toggleNearbyNetworkVisible } = useNearbyNetworkVisible();
  const { zoomToNearbyNetwork } = useZoomToNearbyNetwork();

  const showAll = useEffectEvent(zoomToNearbyNetwork);
  useEffect(() => {
    if (loaded) showAll();
  }, [loaded]);

  return (
    <MapLayoutBottomSheetList
      title={`Nearby ${getOemName()} Network`}
      listRef={listRef}
      onCloseBottomSheet={() => toggleNearbyNetworkVisible(false)}
    >
      {nearbyServiceAccounts.map((account) => (
        <ServiceCenterCard
          key={`nearby-service-center-${account.id}`}
          data={account}
          onShow={() => listRef.current?.scrollTo({ y: 0 })}
        />
      ))}
      {loading && <ActivityIndicator size="small" color={colors.primary} style={styles.busy} />}
      {loaded && nearbyServiceAccounts.length === 0 && (
        <AlertBox type="warning" text="No nearby service centers" />
      )}
      {error ? <FailureLine onTryAgain={getNearbyServiceCenters} /> : null}
    </MapLayoutBottomSheetList>
  );
}

/** The sheet of the maker's dealers and workshops nearest to the vehicle in focus. */
export function NearbyServiceCenters() {
  const { rudvalenNetworkVisible } = useNearbyNetworkVisible();
  if (!rudvalenNetworkVisible) return null;
  return (
    <NearbySheetProvider>
      <NearbySheet>
        <NearbyServiceHubs />
      </NearbySheet>
    </NearbySheetProvider>
  );
}

const styles = StyleSheet.create({ busy: { marginTop: 20 } });
