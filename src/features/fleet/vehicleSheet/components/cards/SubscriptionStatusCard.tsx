import { TouchableOpacity } from 'react-native';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSubsModalVisible } from '@/features/customers/subscriptions/hooks/useSubsModalVisible';
import { useSubStatus } from '@/features/data/vehicle/hooks/useSubStatus';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export function SubscriptionStatusCard() {
  const styles = useStyles();
  const vehicleId = useCurrentVehicleId();
  const isDue = useSubStatus('due', vehicleId);
  const end = useVehicleValue('subscription.end', vehicleId);
  const hasStrip = useStateAtPath('appUtils.subscriptions.subscriptionStripVisbile');
  const { setModalVisible } = useSubsModalVisible();
  if (!isDue) return null;

  return (
    <SheetCard title="Subscription Status">
      {/* The reminder opens only with the strip, so without it the chip doesn't look pressed. */}
      <TouchableOpacity
        activeOpacity={hasStrip ? 0.2 : 1}
        onPress={() => setModalVisible(true)}
        style={styles.chip}
      >
        <Typography semiBold size={16} color="major">
          Subscription is Due
        </Typography>
      </TouchableOpacity>
      <Typography color="muted_text">
        {`Please activate your subscription before ${end ? getStandardDateString(end, 'date') : 'it ends'}`}
      </Typography>
    </SheetCard>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  chip: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: hexToRgbA(colors.major, 0.12),
  },
}));
