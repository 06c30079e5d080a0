import { useStateAtPath } from '@/core/store/useStateAtPath';
import { dial, getNumberToDial } from '@/features/data/drivers/phoneNumbers';
import { type BottomAction, BottomActions } from '@/ui/controls/BottomActions';

/** The given actions, and a call to the driver whom the alert shows. */
export function AlertFooter({ actions = [] }: { actions?: readonly BottomAction[] }) {
  const phone = useStateAtPath('driverSlice.currentDriver')?.phone;
  const call: BottomAction = { label: 'Call Driver', icon: 'phone', onPress: () => dial(phone, 'tel:') };
  return <BottomActions actions={getNumberToDial(phone) ? [...actions, call] : actions} />;
}
