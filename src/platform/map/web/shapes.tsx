import { Circle, type Map as LeafletMap, type Path, Polygon, Polyline } from 'leaflet';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { isOnEarth } from '../guards';
import type { CircleProps, Coordinate, LineStyle, PolygonProps, PolylineProps } from '../types';
import { toTuple } from './camera';
import { MapContext } from './MapContext';

interface Look extends LineStyle {
  fillColor?: string;
  onPress?: () => void;
}

/** Shapes that stand above the others, with their `zIndex`. */
const raised = new Map<Path, number>();

/** One canvas draws all shapes in the order in which they came: those that belong above a new one come again. */
function addBelowRaised(map: LeafletMap, shape: Path, zIndex: number): void {
  shape.addTo(map);
  const above = [...raised].filter(([path, height]) => height > zIndex && map.hasLayer(path));
  for (const [path] of above.sort(([, one], [, other]) => one - other)) path.bringToFront();
  if (zIndex > 0) raised.set(shape, zIndex);
}

function useShape<Shape extends Path>(create: () => Shape, look: Look) {
  const map = use(MapContext);
  const shape = useRef<Shape>(null);
  const { strokeColor, strokeWidth, fillColor, lineDashPattern, zIndex = 0, onPress } = look;
  const dashArray = lineDashPattern?.join(' ');
  const isPressable = Boolean(onPress);

  const press = useEffectEvent(() => onPress?.());
  const build = useEffectEvent(() => create().on('click', () => press()));
  useLayoutEffect(() => {
    const built = build();
    shape.current = built;
    // At once: the canvas asks for another frame, which fails on a map that is gone.
    return () => void built.remove();
  }, []);
  useLayoutEffect(() => {
    shape.current?.setStyle({
      color: strokeColor,
      weight: strokeWidth,
      fillColor,
      fillOpacity: fillColor ? 1 : 0,
      dashArray,
      interactive: isPressable,
      bubblingMouseEvents: false,
    });
  }, [strokeColor, strokeWidth, fillColor, dashArray, isPressable]);
  // Last, as each change so far would draw it anew, and after React's own work: hundreds come at once.
  useEffect(() => {
    const added = shape.current;
    if (!map || !added) return;
    addBelowRaised(map, added, zIndex);
    return () => {
      raised.delete(added);
      added.remove();
    };
  }, [map, zIndex]);
  return shape;
}

const toLine = (coordinates: readonly Coordinate[]) => coordinates.filter(isOnEarth).map(toTuple);

export function WebPolyline({ coordinates, ...look }: PolylineProps) {
  const points = toLine(coordinates);
  const line = useShape(() => new Polyline(points, { smoothFactor: 1.5 }), look);
  useLayoutEffect(() => void line.current?.setLatLngs(points), [line, points]);
  return null;
}

export function WebPolygon({ coordinates, ...look }: PolygonProps) {
  const corners = toLine(coordinates);
  const shape = useShape(() => new Polygon(corners), look);
  useLayoutEffect(() => void shape.current?.setLatLngs(corners), [shape, corners]);
  return null;
}

function PlacedCircle({ center: { latitude, longitude }, radius, ...look }: CircleProps) {
  const shape = useShape(() => new Circle([latitude, longitude], { radius }), look);
  useLayoutEffect(
    () => void shape.current?.setLatLng([latitude, longitude]).setRadius(radius),
    [shape, latitude, longitude, radius],
  );
  return null;
}

export const WebCircle = (props: CircleProps) =>
  isOnEarth(props.center) && props.radius > 0 && <PlacedCircle {...props} />;
