/*
 * Shows the account name of one vehicle on at most two lines.
 */
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';

/** Whose vehicle it is. */
export function ChildAccount({ vehicleId }: { vehicleId: string }) {
  // A missing or empty name gives null, so no blank line is left in the card.
  const name = useVehicleValue('account_name', vehicleId);
  return name ? (
    <Typography size={13} color="darkBlue" numberOfLines={2}>
      {name}
    </Typography>
  ) : null;
}
