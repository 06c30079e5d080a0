import { useVehicleValue } from '@/core/store/selectors';
import { Plate, type PlateProps } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';

/** The plate of a stored vehicle; `plate` stands in for one that the store doesn't hold. */
export function ConnectedPlate({ vehicleId, plate, styles }: PlateProps & { vehicleId?: string | null }) {
  const text = useVehicleValue('tag', vehicleId) || plate;
  return text ? <Plate plate={text} styles={styles} /> : <Typography>--</Typography>;
}
