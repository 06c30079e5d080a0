import { StyleSheet } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';

interface Props {
  isPaying: boolean;
  onPress: () => void;
}

export function RazorpayButton({ isPaying, onPress }: Props) {
  const { t } = useTranslation();
  // Also true while another account's payment is under way.
  const loading = useStateAtPath('payments.loading');
  return (
    <Button mode="contained" disabled={loading || isPaying} contentStyle={styles.button} onPress={onPress}>
      {t('next')}
    </Button>
  );
}

const styles = StyleSheet.create({ button: { height: 44, minWidth: 180 } });
