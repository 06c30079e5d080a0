/*
 * Shows the subscriptions menu and hosts the dialogs behind it. Choosing an entry closes the
 * popover and then either navigates or opens a dialog. The managing and cancelling dialogs are
 * opened through flags in the store, whereas the popover and the notice about a running payment
 * use local state. Because the store outlives the screen, the flags are cleared when this
 * component unmounts or the account changes.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { navigate } from '@/core/navigation/navigation';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { closeDialogs, openCancelDialog, openManageDialog } from '@/features/customers/subscriptions/dialogs';
import { useMenuEntries } from '@/features/customers/subscriptions/hooks/useMenuEntries';
import type { MenuEntry } from '@/features/customers/subscriptions/menuEntries';
import { setCancelSubsModalVisible, setFilterModalVisible } from '@/features/services/uiState/state/appUtils';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ManageCancelSubsModal } from '../cancel/ManageCancelSubsModal';
import { ManageSubsVehiclesModal } from '../manage/ManageSubsVehiclesModal';
import { RenewalProcessingModal } from './RenewalProcessingModal';

/** The menu in the header of the subscriptions screen, and the dialogs that it opens. */
export function HandleSubscriptionMenu() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const { entries, isPaymentOngoing } = useMenuEntries();
  // Both flags are read by a path given as text, so renaming the state fields means changing these
  // strings too.
  const isManaging = Boolean(useStateAtPath('appUtils.subscriptions.filterModalVisible'));
  const isCancelling = Boolean(useStateAtPath('appUtils.subscriptions.cancelSubsModalVisible'));
  const [visible, setVisible] = useState(false);
  const [alertVisible, setAlertVisible] = useState(false);
  // Used only as a dependency of the effect below. That effect does nothing when it runs; its
  // cleanup closes the dialogs, and React calls it on unmount and before each rerun, so on a
  // change of account as well.
  const accountId = useCurrentAccountIdInConfig();

  // A push or an expired session leaves the screen with a dialog open, which the next visit or person would find.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a dialog also ends with its account
  useEffect(() => () => closeDialogs(dispatch), [accountId, dispatch]);

  // Must stay below the hooks, which have to run in the same order on every render. Without
  // entries the dialogs aren't rendered either, even if their flags are set.
  if (!entries) return null;

  // The Record type demands a handler for each menu entry, so adding an entry without one fails to
  // compile. While a payment is ongoing, renewing shows the notice instead of the selection
  // screen.
  const actions: Record<MenuEntry, () => void> = {
    'Payment History': () => navigate('PaymentHistoryScreen'),
    'Renew Subscriptions': () =>
      isPaymentOngoing ? setAlertVisible(true) : navigate('SubscriptionSelectScreen'),
    'Enable/Disable Vehicles': () => openManageDialog(dispatch),
    'Cancel Subscriptions': () => openCancelDialog(dispatch),
  };
  const choose = (entry: MenuEntry) => {
    // Choosing an entry doesn't go through onOpenChange here, so the popover is closed by hand;
    // otherwise it could stay open behind the dialog.
    setVisible(false);
    actions[entry]();
  };
  // Each of these serves the backdrop, the back button and the dialog's own buttons, so every way
  // of closing clears the same flag. The void drops the result of dispatch.
  const hideManage = () => void dispatch(setFilterModalVisible(false));
  const hideCancel = () => void dispatch(setCancelSubsModalVisible(false));

  return (
    <>
      <Popover
        label={t('Subscription options')}
        anchor={<MaterialCommunityIcons name="dots-vertical" size={22} color={colors.text} />}
        color={colors.background}
        isOpen={visible}
        onOpenChange={setVisible}
      >
        {entries.map((entry) => (
          <MenuItem key={entry} title={t(entry)} translate={false} onPress={() => choose(entry)} />
        ))}
      </Popover>
      <CustomModal
        isVisible={isManaging}
        animation="fade"
        onBackdropPress={hideManage}
        onBackButtonPress={hideManage}
      >
        <ManageSubsVehiclesModal hideModal={hideManage} />
      </CustomModal>
      <CustomModal
        isVisible={isCancelling}
        animation="fade"
        onBackdropPress={hideCancel}
        onBackButtonPress={hideCancel}
      >
        <ManageCancelSubsModal hideModal={hideCancel} />
      </CustomModal>
      <RenewalProcessingModal visible={alertVisible} setVisible={setAlertVisible} />
    </>
  );
}
