import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useTranslation } from '@/i18n';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

const MINUTE = 60_000;

/** A card has room for the date alone. */
type Variant = 'card' | 'map';

export function LastUpdated({ timestamp, variant }: { timestamp?: number; variant?: Variant }) {
  const { t } = useTranslation();
  const label = variant === 'card' ? '' : `${withOneCapital(t('last updated on'))} `;
  // After a label the line may be too short: the date then goes to the next one whole.
  const date = getStandardDateString(timestamp);
  const text = label ? label + date.replaceAll(' ', '\u00a0') : date;
  return (
    <Typography semiBold size={14} color="text">
      {timestamp ? text : ''}
    </Typography>
  );
}

export function ConnectedLastUpdated({ vehicleId = '', variant }: { vehicleId?: string; variant?: Variant }) {
  // Seconds aren't shown, so they needn't redraw the line.
  const minute = useSelector(({ vehicle }: AppState) =>
    Math.floor((vehicle?.vehicleList?.hashedVehicles?.[vehicleId]?.last_state?.timestamp || 0) / MINUTE),
  );
  return <LastUpdated timestamp={minute * MINUTE} variant={variant} />;
}
