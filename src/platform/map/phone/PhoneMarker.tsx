import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { Callout, type MapMarker, Marker } from 'react-native-maps';
import { glide, type Pose } from '../glide';
import { isOnEarth } from '../guards';
import type { MarkerProps } from '../types';
import { isPhonesOwnMap } from './provider';

const MIDDLE = { x: 0.5, y: 0.5 };
/** By then new content has been laid out and its glyphs are drawn. */
const REDRAW_MILLISECONDS = 250;

/** iPhones have no gliding of their own on this map, so the pose is stepped on both systems. */
function useGlide({ latitude, longitude, rotation }: Pose, milliseconds: number): Pose {
  const [reached, setReached] = useState<Pose>({ latitude, longitude, rotation });
  const goTo = useEffectEvent((target: Pose) =>
    milliseconds ? glide(reached, target, milliseconds, setReached) : setReached(target),
  );
  useEffect(() => goTo({ latitude, longitude, rotation }), [latitude, longitude, rotation]);
  return reached;
}

function PlacedMarker({
  ref,
  coordinate,
  rotation = 0,
  glideMilliseconds = 0,
  anchor,
  callout,
  tracksViewChanges = false,
  onPress,
  children,
  ...props
}: MarkerProps) {
  const marker = useRef<MapMarker>(null);
  const { rotation: turn, ...place } = useGlide({ ...coordinate, rotation }, glideMilliseconds);
  const [size, setSize] = useState<LayoutRectangle>();
  useImperativeHandle(ref, () => ({
    showCallout: () => marker.current?.showCallout(),
    hideCallout: () => marker.current?.hideCallout(),
    redraw: () => marker.current?.redraw(),
  }));

  // The map shows a picture of the content, which doesn't follow it.
  useEffect(() => {
    if (tracksViewChanges || !children) return;
    const timer = setTimeout(() => marker.current?.redraw(), REDRAW_MILLISECONDS);
    return () => clearTimeout(timer);
  }, [tracksViewChanges, children]);

  // The phone's own map knows neither rotation nor anchor, but it shows the content itself, which can be turned.
  const turned = isPhonesOwnMap && { transform: [{ rotate: `${turn}deg` }] };
  const centerOffset = anchor &&
    size && { x: (MIDDLE.x - anchor.x) * size.width, y: (MIDDLE.y - anchor.y) * size.height };

  return (
    <Marker
      {...props}
      ref={marker}
      coordinate={place}
      rotation={turn}
      flat={glideMilliseconds > 0}
      anchor={anchor ?? (children ? MIDDLE : undefined)}
      centerOffset={centerOffset}
      tracksViewChanges={tracksViewChanges}
      tracksInfoWindowChanges={false}
      stopPropagation
      onPress={() => onPress?.()}
    >
      {children && (
        <View
          collapsable={false}
          style={turned}
          onLayout={isPhonesOwnMap ? ({ nativeEvent }) => setSize(nativeEvent.layout) : undefined}
        >
          {children}
        </View>
      )}
      {callout && <Callout tooltip>{callout}</Callout>}
    </Marker>
  );
}

export const PhoneMarker = (props: MarkerProps) => isOnEarth(props.coordinate) && <PlacedMarker {...props} />;
