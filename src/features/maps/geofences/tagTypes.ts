import type { GeofenceRecord } from '@/features/data/geofenceList/types';

const LABELS = {
  parking: 'Parking',
  pickup_drop_point: 'Pickup Drop Point',
  restaurant: 'Restaurant',
  rest_area: 'Rest Area',
  fuel_station: 'Fuel Station',
  workshop: 'Workshop',
  loading_unloading: 'Loading/Unloading',
  loading: 'Loading',
  unloading: 'Unloading',
  // Spelt as the back end stores it.
  maintainance_workshop: 'Maintainance Workshop',
  toll_plaza: 'Toll Plaza',
  other: 'Other',
};

/** What the form offers, in this order; the labels are translation keys. */
export const geofenceTypes = Object.entries(LABELS).map(([value, label]) => ({ id: value, value, label }));

/** A stored tag type is a bare text, or a record of both. */
export const readTagType = (type: GeofenceRecord['fence_tag_type'], field: 'value' | 'label') =>
  typeof type === 'string' ? type : type?.[field];
