/*
 * Shows a login or logout icon with a caption under it, chosen by whether the account's record
 * names the signed-in user as checked in. Icon and caption both call showModal, which freezes that
 * answer in isCheckoutMode and opens the dialog. CheckinForm works from the frozen answer, and
 * closeModal ends the round by flipping the flag that makes the account list search again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useIsCurrentUserCheckedIn } from '@/features/customers/visits/hooks/useIsCurrentUserCheckedIn';
import { useToggleAccountRefresh } from '@/features/customers/visits/hooks/useToggleAccountRefresh';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { CheckinForm } from './CheckinForm';
import { CheckoutButton } from './CheckoutButton';

/** On an account's card: begins a visit there, or ends the one that is going on. */
export function CheckinButton({ accountId }: { accountId: string }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { isCurrentUserCheckedIn } = useIsCurrentUserCheckedIn(accountId);
  const { setRefreshAccounts } = useToggleAccountRefresh();
  const [isVisible, setVisible] = useState(false);
  // As it was opened: the account's record changes while the dialog still tells the outcome.
  const [isCheckoutMode, setCheckoutMode] = useState(false);

  const showModal = () => {
    // React applies both updates in one render, so the dialog doesn't appear with the mode of its
    // previous opening.
    setCheckoutMode(isCurrentUserCheckedIn);
    setVisible(true);
  };
  const closeModal = () => {
    // Runs at every close, after Cancel as well as after Done, so a dismissed dialog also repeats
    // the list's search.
    setRefreshAccounts();
    setVisible(false);
  };

  return (
    <View style={styles.control}>
      {isCurrentUserCheckedIn ? (
        <CheckoutButton accountId={accountId} showModal={showModal} />
      ) : (
        <IconButton
          icon="login"
          size={28}
          iconColor={colors.primary}
          accessibilityLabel={t('check_in')}
          style={styles.icon}
          onPress={showModal}
        />
      )}
      <Typography
        translatable
        toTitleCase
        size={12}
        color={isCurrentUserCheckedIn ? 'critical' : 'primary'}
        onPress={showModal}
        accessible={false}
      >
        {isCurrentUserCheckedIn ? 'check_out' : 'check_in'}
      </Typography>
      <CustomModal isVisible={isVisible} animation="fade">
        <CheckinForm accountId={accountId} showCheckoutDirectly={isCheckoutMode} closeModal={closeModal} />
      </CustomModal>
    </View>
  );
}

const styles = StyleSheet.create({ control: { alignItems: 'center' }, icon: { margin: 0 } });
