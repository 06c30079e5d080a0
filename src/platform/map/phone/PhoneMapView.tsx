import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import NativeMap, { PROVIDER_GOOGLE } from 'react-native-maps';
import { createHandle, type StandingMap } from '../createHandle';
import { fitInsets, toShowable, WHOLE_EARTH } from '../guards';
import type { MapViewProps } from '../types';
import { isPhonesOwnMap } from './provider';

/** `showsPointsOfInterests` reaches the phone's own map only; the other provider needs a style. */
const NO_PLACES = [{ featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] }];
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

interface Picture {
  uri: string;
  onShown: () => void;
}

export function PhoneMapView({
  ref,
  initialRegion,
  mapType = 'standard',
  showsTraffic = false,
  showsUserLocation = false,
  isStill = false,
  isUpright = false,
  insets,
  style,
  testID,
  onReady,
  onPress,
  onRegionChange,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const native = useRef<NativeMap>(null);
  const [{ handle, attach }] = useState(createHandle);
  const [firstRegion] = useState(() => toShowable(initialRegion) ?? WHOLE_EARTH);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [isLoaded, setLoaded] = useState(false);
  const [picture, setPicture] = useState<Picture>();
  /** Whether a finger has moved the map: the phone's own map reports every move as one of the app's. */
  const isDragged = useRef(false);
  const noteDrag = () => {
    isDragged.current = true;
  };
  useImperativeHandle(ref, () => handle, [handle]);

  // Android refuses padding and moves before its map is both loaded and laid out.
  const stands = isLoaded && height > 0;
  const start = useEffectEvent((map: NativeMap) => {
    const standing: StandingMap = {
      show: (region, duration) => map.animateToRegion(region, Math.max(1, duration)),
      look: (camera, duration) => map.animateCamera(camera, { duration: Math.max(1, duration) }),
      fit: (points, margins, duration) =>
        map.fitToCoordinates(points, {
          edgePadding: fitInsets(width, height, margins),
          animated: duration > 0,
        }),
      getCamera: async () => {
        const { center, zoom } = await map.getCamera();
        if (zoom !== undefined) return { center, zoom };
        const { northEast, southWest } = await map.getMapBoundaries();
        return { center, zoom: Math.log2((width * 360) / 256 / (northEast.longitude - southWest.longitude)) };
      },
      holdPicture: async () => {
        const uri = await map.takeSnapshot({ result: 'file' });
        await new Promise<void>((onShown) => setPicture({ uri, onShown }));
        return () => setPicture(undefined);
      },
    };
    // The map came up on its first region as if nothing covered it, so it shows that again between the insets.
    if (insets) standing.show(firstRegion, 0);
    attach(standing);
    onReady?.();
  });
  useEffect(() => {
    if (stands && native.current) start(native.current);
  }, [stands]);

  return (
    <View
      style={[styles.frame, isStill && styles.still, style]}
      testID={testID}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <NativeMap
        ref={native}
        style={StyleSheet.absoluteFill}
        provider={isPhonesOwnMap ? undefined : PROVIDER_GOOGLE}
        initialRegion={firstRegion}
        mapType={mapType}
        mapPadding={stands ? fitInsets(width, height, insets) : NO_INSETS}
        legalLabelInsets={NO_INSETS}
        showsTraffic={showsTraffic}
        showsUserLocation={showsUserLocation}
        showsMyLocationButton={false}
        showsIndoors={false}
        showsBuildings={false}
        // A map that takes taps keeps its places, to be picked.
        showsPointsOfInterests={Boolean(onPress)}
        customMapStyle={onPress ? [] : NO_PLACES}
        showsCompass
        toolbarEnabled={false}
        moveOnMarkerPress={false}
        // The markers of the phone's own map wouldn't turn with it.
        rotateEnabled={!isUpright && !isPhonesOwnMap}
        zoomTapEnabled={!onPress}
        onMapReady={() => setLoaded(true)}
        onPress={({ nativeEvent }) =>
          nativeEvent.action !== 'marker-press' && onPress?.(nativeEvent.coordinate)
        }
        onPoiClick={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
        onPanDrag={isPhonesOwnMap ? noteDrag : undefined}
        onRegionChange={(region, { isGesture }) =>
          onRegionChange?.(region, { isGesture: isGesture || isDragged.current })
        }
        onRegionChangeComplete={(region, { isGesture }) => {
          onRegionChangeComplete?.(region, { isGesture: isGesture || isDragged.current });
          isDragged.current = false;
        }}
      >
        {children}
      </NativeMap>
      {picture && (
        <Image
          source={{ uri: picture.uri }}
          fadeDuration={0}
          style={StyleSheet.absoluteFill}
          onLoadEnd={picture.onShown}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  still: { pointerEvents: 'none' },
});
