import { DrawnMap } from './DrawnMap';
import { WebCircle, WebPolygon, WebPolyline } from './shapes';
import { WebMarker } from './WebMarker';

/** All that needs the map library, as one piece to load. */
export const drawing = {
  Map: DrawnMap,
  Marker: WebMarker,
  Polyline: WebPolyline,
  Polygon: WebPolygon,
  Circle: WebCircle,
};
