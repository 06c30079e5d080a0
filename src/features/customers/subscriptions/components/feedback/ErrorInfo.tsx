/*
 * Tells the user that something went wrong and offers a single button, whose effect is left wholly
 * to the caller.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { NoticeCard } from '../NoticeCard';

/**
 * Holds no error details and does not retry or navigate by itself. The caller must make onOkay
 * remove or replace this notice, since pressing the button changes nothing here.
 */
export function ErrorInfo({ onOkay }: { onOkay: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <NoticeCard>
      <Ionicons name="warning" size={60} color={colors.critical} />
      <Typography semiBold size={20} color="critical">
        {t('Oops!')}
      </Typography>
      <Typography size={15}>{t('something went wrong')}</Typography>
      <Typography size={15}>{t('Please try again later')}</Typography>
      <Button mode="contained" style={styles.button} onPress={onOkay}>
        Okay
      </Button>
    </NoticeCard>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 112, marginTop: 10 } });
