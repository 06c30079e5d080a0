import type { Coordinate } from '@/platform/map/types';

/** Brackets would end the label, and `encodeURIComponent` leaves them alone. */
const encodeLabel = (label: string) =>
  encodeURIComponent(label).replaceAll('(', '%28').replaceAll(')', '%29');

/** For `openUrl`: has the phone's maps show a place under a name. */
export const getDirectionsLink = ({ latitude, longitude }: Coordinate, label = '') =>
  `geo:0,0?q=${latitude},${longitude}${label && `(${encodeLabel(label)})`}`;
