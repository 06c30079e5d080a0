import type { MapFacility } from './types';
import { WebCircle, WebPolygon, WebPolyline } from './web/shapes';
import { WebMapView } from './web/WebMapView';
import { WebMarker } from './web/WebMarker';

export const MapView: MapFacility['MapView'] = WebMapView;
export const Marker: MapFacility['Marker'] = WebMarker;
export const Polyline: MapFacility['Polyline'] = WebPolyline;
export const Polygon: MapFacility['Polygon'] = WebPolygon;
export const Circle: MapFacility['Circle'] = WebCircle;
