import { Canvas, Map as LeafletMap } from 'leaflet';
import type { Steering } from './camera';
import { NEAREST_ZOOM } from './ground';

/**
 * Builds a map in the element and says when it has a size: a region can't be fitted into a screen that isn't laid
 * out yet. Returns what takes it down again.
 */
export function createMap(element: HTMLElement, steering: Steering, onSized: (map: LeafletMap) => void) {
  const map = new LeafletMap(element, {
    center: [0, 0],
    zoom: 2,
    attributionControl: false,
    zoomControl: false,
    zoomSnap: 0,
    // It would send each marker through a transition of its own, with three events that React listens to.
    zoomAnimation: false,
    minZoom: 2,
    maxZoom: NEAREST_ZOOM,
    doubleClickZoom: false,
    keyboard: false,
    trackResize: false,
    worldCopyJump: true,
    renderer: new Canvas({ tolerance: 6, padding: 0.3 }),
  });

  // A mere touch is no gesture: a tap on a marker may fall into a move of the app's.
  const takeOver = () => {
    steering.isGesture = true;
  };
  const listening = new AbortController();
  const early = { capture: true, passive: true, signal: listening.signal };
  map.on('dragstart dblclick', takeOver);
  element.addEventListener('wheel', takeOver, early);
  element.addEventListener('touchstart', ({ touches }) => touches.length > 1 && takeOver(), early);

  let isSized = false;
  const sizes = new ResizeObserver(() => {
    // A screen behind another has no size, and keeps its view for its return.
    if (!element.clientHeight) return;
    steering.isGesture = false;
    map.invalidateSize({ animate: false });
    if (!isSized) onSized(map);
    isSized = true;
  });
  sizes.observe(element);

  return () => {
    sizes.disconnect();
    listening.abort();
    map.off('click dblclick move moveend');
    // The canvas may have asked for one more frame, which fails on a map that is gone.
    requestAnimationFrame(() => map.remove());
  };
}
