import { StyleSheet, View } from 'react-native';
import { Button } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';

interface Props {
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Stays open until its owner hides it. */
export function LogoutConfirmationModal({ visible, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  return (
    <CustomModal isVisible={visible} onBackdropPress={onCancel} onBackButtonPress={onCancel}>
      <View style={styles.card}>
        <Typography translatable startCase semiBold size={18}>
          logout
        </Typography>
        <Typography translatable capitalize size={16}>
          Are you sure you want to
        </Typography>
        <View style={styles.buttons}>
          <Button mode="text" onPress={onCancel}>
            <Typography translatable startCase>
              Cancel
            </Typography>
          </Button>
          <Button mode="contained" onPress={onConfirm}>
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
