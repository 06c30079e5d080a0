/*
 * Lists the inactive and suspended subscriptions in a dialog, with the phone number and email
 * address of support above them. Visibility is a flag in the store, so whatever dispatches it can
 * open the dialog, and closing it dispatches the same flag as false. The rows come from the
 * renewal list already in the store; opening the dialog requests nothing by itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { TextLink } from '@/features/customers/payments/components/TextLink';
import { useRenewalList } from '@/features/customers/payments/hooks/selection';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { setInactiveListModalVisible } from '@/features/customers/subscriptions/state/vehicleSelect';
import { getStatusColor, getStatusLabel } from '@/features/customers/subscriptions/statuses';
import { getItemId, getItemPlate } from '@/features/customers/subscriptions/subscriptionItem';
import {
  callCommandCenterPhone,
  getCommandCenterPhoneNumber,
} from '@/features/shared/support/callCommandCenterPhone';
import { commandCenterEmail, getCommandCenterEmail } from '@/features/shared/support/commandCenterEmail';
import { CustomModal } from '@/ui/controls/CustomModal';
import { DialogCard } from '@/ui/controls/DialogCard';
import { Plate } from '@/ui/text/Plate';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function InactiveSubscriptionsModal() {
  const dispatch = useDispatch();
  const { noun } = useTarget();
  // Without a value in the store the dialog counts as closed.
  const isVisible = useStateAtPath('vehicleSelect.inactiveListModalVisible') ?? false;
  // Shared by the backdrop, the back button and the card's own close control, so each way out
  // clears the store's flag. Were one to skip this, the dialog would stay open.
  const close = () => dispatch(setInactiveListModalVisible(false));
  return (
    <CustomModal isVisible={isVisible} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
      <DialogCard title={`Safe Custody & Suspended ${noun}s`} titleLines={2} onClose={close}>
        <SupportContacts noun={noun} />
        <InactiveList />
      </DialogCard>
    </CustomModal>
  );
}

/** Mounted with the dialog, and so reads the contacts as they are by then. */
function SupportContacts({ noun }: { noun: string }) {
  return (
    <Typography color="muted_text">
      {`To renew Safe Custody and Suspended ${noun}s, please contact us at `}
      <TextLink text={getCommandCenterPhoneNumber()} onPress={callCommandCenterPhone} />
      {' or write to '}
      <TextLink text={getCommandCenterEmail()} onPress={commandCenterEmail} />
    </Typography>
  );
}

function InactiveList() {
  const { colors } = useAppTheme();
  // Filters the whole loaded list, so the screen's search text and status filters have no effect
  // here. The status 'inactive' is the one shown to users as Safe Custody. From a due, an inactive
  // and a suspended item, the last two are listed.
  const items = useRenewalList().filter(({ status }) => status === 'inactive' || status === 'suspended');
  // The vehicle's tag comes before the item's plate, and because of || an empty tag falls back to
  // the plate just as a missing one does.
  return (
    <ScrollView style={styles.list}>
      {items.map((item) => (
        <View key={getItemId(item)} style={styles.row}>
          <View style={styles.plate}>
            <Plate plate={item.vehicle?.tag || getItemPlate(item)} />
          </View>
          <View style={styles.status}>
            <StatusText
              text={getStatusLabel(item.status ?? '')}
              color={colors[getStatusColor(item.status)]}
            />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The cap on height makes a long list scroll inside the dialog.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 240 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  plate: { flex: 1 },
  status: { minWidth: 112 },
});
