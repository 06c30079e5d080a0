/*
 * Offers a check-out in two shapes: an icon that only calls showModal, and a button that sends the
 * request. Only the button mounts useVisitCall, and with it the question for the phone's position.
 * When the check-out succeeds, the times go to the caller's onCheckoutSuccess, or to announce if
 * there is none.
 */
import { StyleSheet } from 'react-native';
import { ActivityIndicator, IconButton } from 'react-native-paper';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useVisitCall } from '@/features/customers/visits/hooks/useVisitCall';
import type { VisitTimes } from '@/features/customers/visits/types';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /** The account that the user works in when absent. */
  accountId?: string;
  /** The button that checks out; otherwise the icon that leads to it. */
  buttonType?: 'contained' | 'icon';
  showModal?: () => void;
  onCheckoutSuccess?: (times?: VisitTimes) => void;
}

/**
 * A missing buttonType counts as 'icon'. The icon gets nothing but showModal, so accountId and
 * onCheckoutSuccess have an effect only with 'contained'.
 */
export const CheckoutButton = ({ buttonType, showModal, ...action }: Props) =>
  buttonType === 'contained' ? <CheckoutAction {...action} /> : <CheckoutIcon onPress={showModal} />;

/** Stands on a card, so it doesn't ask where the phone is: whoever has refused that would be told at every scroll. */
function CheckoutIcon({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // The path holds no account id, so the icons of all the cards turn into spinners together.
  const isLoading = useStateAtPath('amCheckin.loading');
  return (
    <IconButton
      icon={isLoading ? () => <ActivityIndicator size="small" color={colors.disabled} /> : 'logout'}
      size={26}
      iconColor={colors.critical}
      accessibilityLabel={t('Checkout')}
      style={styles.icon}
      onPress={onPress}
    />
  );
}

function CheckoutAction({ accountId, onCheckoutSuccess }: Pick<Props, 'accountId' | 'onCheckoutSuccess'>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const currentAccountId = useCurrentAccountIdInConfig();
  const { accountName, isLoading, checkOut } = useVisitCall(accountId ?? currentAccountId);

  const announce = (times?: VisitTimes) => {
    // Speaks up only when both times came back; an answer without one of them shows no message.
    if (times?.checkinTime && times.checkoutTime)
      showSnackbar(`Checked out from ${accountName}`, { color: 'good' });
  };
  return (
    <Button
      mode="contained"
      uppercase={false}
      textColor={colors.background}
      loading={isLoading}
      disabled={isLoading}
      onPress={() => checkOut(onCheckoutSuccess ?? announce)}
    >
      {t('Checkout')}
    </Button>
  );
}

const styles = StyleSheet.create({ icon: { margin: 0 } });
