import type { LatLng, Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { StandingMap } from '../createHandle';
import { toShowable, WHOLE_EARTH } from '../guards';
import type { MapViewProps } from '../types';
import { approach, type Steering, steer, visibleRegion } from './camera';
import { createMap } from './createMap';
import { STYLE_SHEET, useTiles } from './ground';
import { MapContext } from './MapContext';
import { OwnPlace } from './OwnPlace';

const LOOKS = { standard: 'plain', satellite: 'satellite', hybrid: 'hybrid' };
const FILL = { position: 'absolute', inset: 0 } as const;

interface Props extends Omit<MapViewProps, 'ref' | 'style' | 'testID'> {
  /** Hands the map to its handle. */
  attach: (map?: StandingMap) => void;
}

/** Fills its parent. */
export function DrawnMap({
  attach,
  initialRegion,
  mapType = 'standard',
  showsTraffic = false,
  showsUserLocation = false,
  isStill = false,
  insets,
  onReady,
  onPress,
  onRegionChange,
  onRegionChangeComplete,
  children,
}: Props) {
  const host = useRef<HTMLDivElement>(null);
  const steering = useRef<Steering>({ isGesture: false });
  const [map, setMap] = useState<LeafletMap>();
  useLayoutEffect(() => {
    steering.current.insets = insets;
  }, [insets]);

  const press = useEffectEvent(({ lat, lng }: LatLng) => onPress?.({ latitude: lat, longitude: lng }));
  // Where taps draw, a quick second one is another point and no wish to see more.
  const zoomIn = useEffectEvent((sized: LeafletMap, place: LatLng) => {
    if (!onPress) approach(sized, place);
  });
  const report = useEffectEvent((sized: LeafletMap, isComplete: boolean) => {
    const region = visibleRegion(sized, insets);
    const change = { isGesture: steering.current.isGesture };
    if (!isComplete) onRegionChange?.(region, change);
    // The map draws itself anew at this moment: what its page does about it would lengthen the same frame.
    else if (onRegionChangeComplete) setTimeout(onRegionChangeComplete, 0, region, change);
  });
  const start = useEffectEvent((sized: LeafletMap) => {
    const standing = steer(sized, steering.current);
    standing.show(toShowable(initialRegion) ?? WHOLE_EARTH, 0);
    attach(standing);
    sized.on('click', ({ latlng }) => press(latlng));
    sized.on('dblclick', ({ latlng }) => zoomIn(sized, latlng));
    sized.on('move', () => report(sized, false));
    sized.on('moveend', () => report(sized, true));
    setMap(sized);
    onReady?.();
    report(sized, true);
  });
  useEffect(() => {
    const takeDown = host.current && createMap(host.current, steering.current, (sized) => start(sized));
    return () => {
      attach();
      takeDown?.();
    };
  }, [attach]);

  useTiles(map, LOOKS[mapType], 1);
  useTiles(map, showsTraffic ? 'traffic' : undefined, 2);

  // One portal for all markers: React adds some 160 listeners to the container of each.
  const markers = map?.getPane('markerPane');
  return (
    <>
      <style href="map" precedence="low">
        {STYLE_SHEET}
      </style>
      <div ref={host} style={FILL} inert={isStill} />
      {markers &&
        createPortal(
          <MapContext value={map}>
            {children}
            {showsUserLocation && <OwnPlace />}
          </MapContext>,
          markers,
        )}
    </>
  );
}
