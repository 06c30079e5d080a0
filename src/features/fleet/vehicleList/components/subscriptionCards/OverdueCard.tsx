/*
 * Shows a vehicle whose subscription is overdue, and on a press brings up the reminder about it.
 * LapsedCard does the drawing.
 */
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSubsModalVisible } from '@/features/customers/subscriptions/hooks/useSubsModalVisible';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LapsedCard } from './LapsedCard';

export function OverdueCard({ vehicleId }: { vehicleId: string }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { setModalVisible } = useSubsModalVisible();
  // The reminder that a press opens lives in the strip.
  const isStripShown = useStateAtPath('appUtils.subscriptions.subscriptionStripVisbile');
  // The chip's text is lower-cased before startCase, so its look doesn't depend on the case of the
  // translation.
  return (
    <LapsedCard
      vehicleId={vehicleId}
      status="overdue"
      title={
        <Typography>
          Subscription <Typography semiBold>Expired</Typography>
        </Typography>
      }
      chipText={startCase(toLowerCase(t('over due')))}
      color={colors.critical}
      opacity={0.1}
      onPress={isStripShown ? () => setModalVisible(true) : undefined}
    />
  );
}
