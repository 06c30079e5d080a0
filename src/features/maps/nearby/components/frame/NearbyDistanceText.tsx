/*
 * Renders a nearby place's distance as one muted, translated line.
 */
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';

/** The distance is given in kilometres. */
export function NearbyDistanceText({ distance }: { distance?: number }) {
  const { t } = useTranslation();
  const { getDistance } = useUnitsWithDecimals();
  // Zero is dropped together with undefined, so a distance of 0 shows no line at all.
  if (!distance) return null;
  return (
    <Typography size={13} color="muted_text">
      {t('nearby.distance', { distance: getDistance(distance) })}
    </Typography>
  );
}
