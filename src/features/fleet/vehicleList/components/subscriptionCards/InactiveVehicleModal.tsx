/*
 * Asks whether to manage subscriptions, and either closes or leads to the subscriptions screen and
 * opens its dialog there. The parent owns the visibility, so both buttons go through `closeModal`.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { ButtonRow } from '@/features/customers/subscriptions/components/ButtonRow';
import { openManageDialog } from '@/features/customers/subscriptions/dialogs';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Time for this dialog to close and for the subscriptions screen to arrive. */
const OPENING_DELAY = 300;

/** Offers to go where vehicles without a subscription can be disabled. */
export function InactiveVehicleModal({ closeModal }: { closeModal: () => void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const styles = useStyles();

  // The order matters: this dialog closes first, then the screen changes, and only 300 ms later is
  // the next dialog asked for, so that it doesn't open while this one is still leaving.
  const manage = () => {
    closeModal();
    navigate('SubscriptionsInfoScreen');
    // The timer isn't tied to this component, which may be gone by the time it fires. That works
    // because the callback needs only the store's `dispatch` and touches no state of this dialog.
    setTimeout(() => openManageDialog(dispatch), OPENING_DELAY);
  };

  return (
    <View style={styles.card}>
      <Typography semiBold size={20}>
        {t('Do you want to manage vehicle subscriptions?')}
      </Typography>
      <Typography size={15}>
        {t(
          "You can disable safe custody or suspended vehicles and they won't be visible in any other screens except the subscription screen. ",
        )}
      </Typography>
      <ButtonRow>
        <Button onPress={closeModal}>{t('close')}</Button>
        <Button mode="contained" onPress={manage}>
          {t('Manage')}
        </Button>
      </ButtonRow>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 420,
    gap: 12,
    padding: 16,
    borderRadius: 14,
    backgroundColor: colors.background,
  },
}));
