/*
 * Points the user to support for safe-custody and suspended subscriptions, and renders nothing
 * when there are none of either. One button sets a flag in the store, which the modal mounted at
 * the bottom reads to show itself; the other calls support. The modal lives inside the bar, so it
 * goes when the bar goes.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSubscriptionsCount } from '@/features/customers/payments/hooks/selection';
import { setInactiveListModalVisible } from '@/features/customers/subscriptions/state/vehicleSelect';
import { callCommandCenterPhone } from '@/features/shared/support/callCommandCenterPhone';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { InactiveSubscriptionsModal } from './InactiveSubscriptionsModal';

/** Subscriptions in safe custody or suspended are renewed by the support only. */
export function InactiveMessageBar() {
  const dispatch = useDispatch();
  const styles = useStyles();
  const { safeCustodyCount, suspendedCount } = useSubscriptionsCount();
  // A count of 0 stays in the array as 0 until the filter drops it. With 2 in safe custody and 0
  // suspended, only "Safe Custody" is left; with both above 0, the text reads "Safe Custody &
  // Suspended".
  const statuses = [safeCustodyCount && 'Safe Custody', suspendedCount && 'Suspended'].filter(Boolean);
  if (statuses.length === 0) return null;
  return (
    <View style={styles.bar}>
      <Typography>
        {'To renew '}
        <Typography bold>{statuses.join(' & ')}</Typography>
        {' subscriptions, please contact our support team'}
      </Typography>
      <View style={styles.buttons}>
        <Button compact onPress={() => dispatch(setInactiveListModalVisible(true))}>
          view vehicles
        </Button>
        <Button compact onPress={callCommandCenterPhone}>
          call support
        </Button>
      </View>
      <InactiveSubscriptionsModal />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    paddingTop: 8,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: colors.border,
    backgroundColor: hexToRgbA(colors.lightBlack, 0.1),
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
}));
