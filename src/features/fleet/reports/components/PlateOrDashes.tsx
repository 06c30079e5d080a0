/*
 * Shows a plate, or the MISSING text when the plate is undefined or empty.
 */
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { MISSING } from '../totals';

export const PlateOrDashes = ({ plate }: { plate?: string }) =>
  plate ? <Plate plate={plate} /> : <Typography size={18}>{MISSING}</Typography>;
