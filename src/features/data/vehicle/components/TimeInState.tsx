import { useVehicleValue } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** "since 3 hr": the largest unit of the time that a vehicle has been in its state. */
export function TimeInState({ vehicleId, ...look }: TypographyProps & { vehicleId?: string }) {
  const { t } = useTranslation();
  // Read one by one: every live position brings a new list, mostly with the same content, which would redraw the text.
  const amount = useVehicleValue('timeSince.0', vehicleId);
  const unit = useVehicleValue('timeSince.1', vehicleId);
  if (!unit) return null;
  return <Typography {...look}>{`${t('since')} ${amount} ${unit}`}</Typography>;
}
