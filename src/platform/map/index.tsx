import { PhoneMapView } from './phone/PhoneMapView';
import { PhoneMarker } from './phone/PhoneMarker';
import { PhoneCircle, PhonePolygon, PhonePolyline } from './phone/shapes';
import type { MapFacility } from './types';

export const MapView: MapFacility['MapView'] = PhoneMapView;
export const Marker: MapFacility['Marker'] = PhoneMarker;
export const Polyline: MapFacility['Polyline'] = PhonePolyline;
export const Polygon: MapFacility['Polygon'] = PhonePolygon;
export const Circle: MapFacility['Circle'] = PhoneCircle;
