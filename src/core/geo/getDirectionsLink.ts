import type { Coordinate } from '@/platform/map/types';

/** Only what would change the link; blanks and brackets stay as the name has them. */
const encodeLabel = (label: string) => label.replace(/[%&#+]/g, encodeURIComponent);

/** For `openUrl`: has the phone's maps show a place under a name. */
export const getDirectionsLink = ({ latitude, longitude }: Coordinate, label = '') =>
  `geo:0,0?q=${latitude},${longitude}${label && `(${encodeLabel(label)})`}`;
