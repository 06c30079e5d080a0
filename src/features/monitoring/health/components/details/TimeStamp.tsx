/*
 * Shows the time of a finding as a labelled date, with the raw value read by readResultTime first.
 */
import { readResultTime } from '@/features/monitoring/health/algorithms';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { withOneCapital } from '@/ui/text/textCase';
import { Fact } from './Fact';

export function TimeStamp({ time }: { time?: number | string | null }) {
  const { t } = useTranslation();
  // A time of 0 counts as missing, just like null.
  if (!time) return null;
  return (
    <Fact label={withOneCapital(t('set at'))}>
      <ConfigText.Date>{readResultTime(time)}</ConfigText.Date>
    </Fact>
  );
}
