import { use, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { glide, type Pose } from '../glide';
import { isOnEarth } from '../guards';
import type { MarkerProps } from '../types';
import { toTuple } from './camera';
import { listenToPresses } from './listenToPresses';
import { MapContext } from './MapContext';

/** One element a marker, in a layer of its own: the browser then neither lays out nor paints while the map moves. */
const MARKER = {
  position: 'absolute',
  width: 'max-content',
  transformOrigin: '0 0',
  willChange: 'translate',
} as const;
const BUBBLE = {
  maxWidth: 260,
  padding: '6px 10px',
  borderRadius: 8,
  background: '#fff',
  font: '14px SourceSansPro-SemiBold, sans-serif',
  boxShadow: '0 1px 6px #0006',
};
const CALLOUT_LEVEL = 1000;
const CALLOUT_GAP = 6;
const MIDDLE = { x: 0.5, y: 0.5 };
const TIP = { x: 0.5, y: 1 };

const PIN = (
  <svg width={26} height={36} viewBox="0 0 26 36" display="block" aria-hidden>
    <path d="M13 36C5 24 1 19 1 13a12 12 0 0 1 24 0c0 6-4 11-12 23Z" fill="#d63b32" stroke="#9c241d" />
    <circle cx={13} cy={13} r={4.5} fill="#7c1510" />
  </svg>
);

function PlacedMarker({
  ref,
  coordinate: { latitude, longitude },
  rotation = 0,
  glideMilliseconds = 0,
  anchor,
  zIndex = 0,
  title,
  callout,
  accessibilityLabel,
  testID,
  onPress,
  children,
}: MarkerProps) {
  const map = use(MapContext);
  const element = useRef<HTMLDivElement>(null);
  const bubble = useRef<HTMLDivElement>(null);
  const pose = useRef<Pose>({ latitude, longitude, rotation });
  /** Pixels from the coordinate up to the callout, while it is open. */
  const [lift, setLift] = useState<number>();
  const { x, y } = anchor ?? (children ? MIDDLE : TIP);

  const place = useEffectEvent(() => {
    if (!map || !element.current) return;
    const spot = map.project(toTuple(pose.current)).subtract(map.getPixelOrigin());
    // Between two pixels a glide is smoother, but letters blur.
    const { x: left, y: top } = glideMilliseconds ? spot : spot.round();
    for (const part of [element.current, bubble.current])
      part?.style.setProperty('translate', `${left}px ${top}px`);
    element.current.style.setProperty('rotate', `${pose.current.rotation}deg`);
  });
  const showCallout = () => void map?.fire('callout', { marker: element.current });
  const press = useEffectEvent(() => {
    showCallout();
    onPress?.();
  });
  // A tap on the map closes every callout, the call for one closes the others.
  const toggle = useEffectEvent((event: object) => {
    const own = element.current;
    setLift(
      own && 'marker' in event && event.marker === own ? own.offsetHeight * y + CALLOUT_GAP : undefined,
    );
  });
  useLayoutEffect(() => {
    if (!map || !element.current) return;
    const listeners = { 'zoom viewreset': () => place(), 'click callout': (event: object) => toggle(event) };
    const stopListening = listenToPresses(element.current, () => press());
    for (const [names, listener] of Object.entries(listeners)) map.on(names, listener);
    return () => {
      stopListening();
      for (const [names, listener] of Object.entries(listeners)) map.off(names, listener);
    };
  }, [map]);

  const goTo = useEffectEvent((target: Pose) =>
    glide(pose.current, target, glideMilliseconds, (reached) => {
      pose.current = reached;
      place();
    }),
  );
  useLayoutEffect(() => goTo({ latitude, longitude, rotation }), [latitude, longitude, rotation]);

  const isOpen = lift !== undefined && Boolean(callout ?? title);
  useLayoutEffect(() => {
    if (isOpen) place();
  }, [isOpen]);

  useImperativeHandle(ref, () => ({ showCallout, hideCallout: () => setLift(undefined), redraw: () => {} }));

  return (
    <>
      <div
        ref={element}
        role="img"
        aria-label={accessibilityLabel ?? title}
        data-testid={testID}
        style={{
          ...MARKER,
          zIndex,
          cursor: onPress && 'pointer',
          transform: `translate(${-100 * x}%, ${-100 * y}%)`,
        }}
      >
        {children ?? PIN}
      </div>
      {isOpen && (
        <div
          ref={bubble}
          style={{ ...MARKER, zIndex: CALLOUT_LEVEL, transform: `translate(-50%, calc(-100% - ${lift}px))` }}
        >
          {callout ?? <div style={BUBBLE}>{title}</div>}
        </div>
      )}
    </>
  );
}

export const WebMarker = (props: MarkerProps) => isOnEarth(props.coordinate) && <PlacedMarker {...props} />;
