/*
 * Asks whether to log out, in a card over a backdrop, with one button to cancel and one to
 * confirm. It neither logs out nor closes itself: the owner controls visible and acts on the two
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';

interface Props {
  visible: boolean;
  onConfirm: () => void;
  /**
   * Also called for a press on the backdrop or the back button, so every way out except the
   * confirm button counts as a cancel.
   */
  onCancel: () => void;
}

/** Stays open until its owner hides it. */
export function LogoutConfirmationModal({ visible, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  // The cancel label is lowered before startCase raises its first letters, so that a translation
  // such as "CANCEL" comes out as "Cancel".
  return (
    <CustomModal isVisible={visible} animation="fade" onBackdropPress={onCancel} onBackButtonPress={onCancel}>
      <View role="alertdialog" aria-label={t('logout')} style={styles.card}>
        <Typography translatable startCase semiBold size={20}>
          logout
        </Typography>
        <Typography translatable capitalize size={16}>
          Are you sure you want to
        </Typography>
        <View style={styles.buttons}>
          <Button uppercase={false} onPress={onCancel}>
            {startCase(toLowerCase(t('Cancel')))}
          </Button>
          <Button mode="contained" uppercase={false} onPress={onConfirm}>
            {t('yes logout')}
          </Button>
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20, borderRadius: 12, backgroundColor: '#fff' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
});
