import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { getPageInsets } from '@/features/maps/baseMap/pageLayout';
import { useTranslation } from '@/i18n';
import { ClusteredMapView, type Clustering } from '@/ui/map/ClusteredMapView';
import type { ClusterPoint } from '@/ui/map/clusters';
import { MapAction } from '@/ui/map/MapAction';
import { MapLayerSelector } from '@/ui/map/MapLayerSelector';
import type { LayerChoice } from '@/ui/map/useMapLayerSelector';
import { useFirstRegion } from '../hooks/useFirstRegion';
import { useMapPageActions } from '../hooks/useMapPageActions';
import { useRegionListeners } from '../hooks/useRegionListeners';
import { FollowVehicle } from './FollowVehicle';

const NO_CLUSTERS = { data: [], renderMarker: () => null, renderCluster: () => null };
/** The replay's date bar takes the top of the page. */
const UNDER_DATE_BAR = 55;

interface Props<Point extends ClusterPoint> {
  isOTVTab: boolean;
  layers: LayerChoice;
  /** Points that are drawn in clusters. */
  clustering?: Clustering<Point>;
  /** What lies on the map. */
  children: ReactNode;
}

/** The map that follows the vehicle in focus, with its choice of layers. There is none before the first position. */
export function VehicleMap<Point extends ClusterPoint>({
  isOTVTab,
  layers,
  clustering,
  children,
}: Props<Point>) {
  const { t } = useTranslation();
  const { mapRef } = useMapLayout();
  const { mapHistoryVisible } = useMapHistoryState();
  const { recenter, hideMapHistory } = useMapPageActions(isOTVTab);
  const listeners = useRegionListeners();
  const region = useFirstRegion(isOTVTab);
  const [height, setHeight] = useState(0);

  return (
    <>
      <View
        style={StyleSheet.absoluteFill}
        // A page behind another may be told that it has no height.
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
      >
        {region && height > 0 && (
          <ClusteredMapView<Point>
            {...(clustering ?? NO_CLUSTERS)}
            {...listeners}
            mapRef={mapRef}
            testID="vehicle-map"
            style={StyleSheet.absoluteFill}
            initialRegion={region}
            insets={getPageInsets(height)}
            mapType={layers.mapType === 'satellite' ? 'hybrid' : 'standard'}
            showsTraffic={layers.trafficEnabled}
            showsUserLocation
            onReady={recenter}
          >
            {children}
          </ClusteredMapView>
        )}
      </View>
      {/* Anew when the phone is turned, which moves the map's middle. */}
      <FollowVehicle key={height} isOTVTab={isOTVTab} />
      {region && (
        <MapLayerSelector {...layers} position={{ top: mapHistoryVisible ? UNDER_DATE_BAR : 10, right: 7 }} />
      )}
      {mapHistoryVisible && (
        <MapAction
          icon="arrow-left"
          accessibilityLabel={`${t('close')} ${t('history')}`}
          position={{ top: UNDER_DATE_BAR, left: 7 }}
          onPress={hideMapHistory}
        />
      )}
    </>
  );
}
