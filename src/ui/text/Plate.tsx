import type { StyleProp, TextStyle } from 'react-native';
import { isGroupablePlate, splitPlateGroups } from '@/core/format/plate';
import { Typography } from './Typography';

/** Longer ones are chassis numbers or names. */
const LONGEST_PLATE = 14;

export interface PlateProps {
  plate?: string | null;
  /** Of the grouped form only. */
  styles?: StyleProp<TextStyle>;
}

/** A registration plate in groups; the last one, by which people call the vehicle, is bold. */
export function Plate({ plate, styles }: PlateProps) {
  if (!plate) return null;
  if (plate.length > LONGEST_PLATE || !isGroupablePlate(plate)) return <Typography bold>{plate}</Typography>;

  // A plate that begins with a digit comes with a blank before it.
  const grouped = splitPlateGroups(plate).trim();
  const lastGroup = grouped.lastIndexOf(' ') + 1;
  return (
    <Typography size={18} style={styles}>
      {grouped.slice(0, lastGroup)}
      <Typography bold>{grouped.slice(lastGroup)}</Typography>
    </Typography>
  );
}
