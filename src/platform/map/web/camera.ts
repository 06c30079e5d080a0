import { type LatLng, LatLngBounds, type LatLngTuple, type Map as LeafletMap, Point } from 'leaflet';
import type { StandingMap } from '../createHandle';
import { fitInsets } from '../guards';
import type { Coordinate, Insets, Region } from '../types';

/** Zooms that differ by less are the same to the eye. */
const SAME_ZOOM = 0.02;
/** Pixels; a shorter way is one step behind a moving vehicle, taken as evenly as its marker takes it. */
const STEP = 60;

export const toTuple = ({ latitude, longitude }: Coordinate): LatLngTuple => [latitude, longitude];

export interface Steering {
  insets?: Insets;
  /** Whether a finger or a mouse moves the map; otherwise the app does. */
  isGesture: boolean;
}

function freeArea(map: LeafletMap, ...insets: (Insets | undefined)[]) {
  const size = map.getSize();
  const { top, right, bottom, left } = fitInsets(size.x, size.y, ...insets);
  return {
    corners: [new Point(left, top), new Point(size.x - right, size.y - bottom)] as const,
    covered: new Point(left + right, top + bottom),
    /** From its middle to that of the whole map. */
    shift: new Point((right - left) / 2, (bottom - top) / 2),
  };
}

export function visibleRegion(map: LeafletMap, insets?: Insets): Region {
  const [topLeft, bottomRight] = freeArea(map, insets).corners;
  const [northWest, southEast] = [
    map.containerPointToLatLng(topLeft),
    map.containerPointToLatLng(bottomRight),
  ];
  return {
    latitude: (northWest.lat + southEast.lat) / 2,
    longitude: (northWest.lng + southEast.lng) / 2,
    latitudeDelta: northWest.lat - southEast.lat,
    longitudeDelta: southEast.lng - northWest.lng,
  };
}

/** Doubles the scale around a place, which stays where it is on the screen. */
export function approach(map: LeafletMap, place: LatLng): void {
  const middle = map.project(map.getCenter()).add(map.project(place)).divideBy(2);
  map.flyTo(map.unproject(middle), map.getZoom() + 1, { duration: 0.25 });
}

function move(map: LeafletMap, center: LatLng, zoom: number, milliseconds: number): void {
  const duration = milliseconds / 1000;
  const way = map.project(center).distanceTo(map.project(map.getCenter()));
  if (!milliseconds) map.setView(center, zoom, { animate: false });
  else if (Math.abs(zoom - map.getZoom()) > SAME_ZOOM || way > map.getSize().x)
    map.flyTo(center, zoom, { duration });
  else map.setView(center, map.getZoom(), { animate: true, duration, easeLinearity: way < STEP ? 1 : 0.3 });
}

export function steer(map: LeafletMap, steering: Steering): StandingMap {
  let isFlying = false;
  map.on('zoomstart zoomend', ({ type }) => {
    isFlying = type === 'zoomstart';
  });

  /** Brings a spot of the world at that zoom to the middle of what the insets leave free. */
  const centre = (spot: Point, zoom: number, milliseconds: number, margins?: Insets) => {
    steering.isGesture = false;
    // A flight only scales the last picture. Where one keeps replacing another, as under a slider, none would land.
    if (isFlying) map.fire('viewreset');
    const { shift } = freeArea(map, steering.insets, margins);
    move(map, map.unproject(spot.add(shift), zoom), zoom, milliseconds);
  };
  const frame = (bounds: LatLngBounds, milliseconds: number, margins?: Insets) => {
    const zoom = map.getBoundsZoom(bounds, false, freeArea(map, steering.insets, margins).covered);
    const sum = map.project(bounds.getSouthWest(), zoom).add(map.project(bounds.getNorthEast(), zoom));
    centre(sum.divideBy(2), zoom, milliseconds, margins);
  };
  const middle = () =>
    map.unproject(map.project(map.getCenter()).subtract(freeArea(map, steering.insets).shift));

  return {
    show({ latitude, longitude, latitudeDelta, longitudeDelta }, milliseconds) {
      const corner = (side: number): LatLngTuple => [
        latitude + (side * latitudeDelta) / 2,
        longitude + (side * longitudeDelta) / 2,
      ];
      frame(new LatLngBounds(corner(-1), corner(1)), milliseconds);
    },
    look({ center, zoom = map.getZoom() }, milliseconds) {
      const possible = Math.max(map.getMinZoom(), Math.min(map.getMaxZoom(), zoom));
      centre(map.project(center ? toTuple(center) : middle(), possible), possible, milliseconds);
    },
    fit: (points, margins, milliseconds) =>
      frame(new LatLngBounds(points.map(toTuple)), milliseconds, margins),
    getCamera() {
      const { lat, lng } = middle();
      return { center: { latitude: lat, longitude: lng }, zoom: map.getZoom() };
    },
    // A page's screenshot has the map in it.
    holdPicture: async () => () => {},
  };
}
