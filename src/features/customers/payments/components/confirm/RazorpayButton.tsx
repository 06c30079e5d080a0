import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { Notice } from '@/features/customers/payments/components/SupportAlert';
import { SupportAlert } from '@/features/customers/payments/components/SupportAlert';
import { useCheckout } from '@/features/customers/payments/hooks/useCheckout';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function RazorpayButton() {
  const { t } = useTranslation();
  const styles = useStyles();
  const loading = useStateAtPath('payments.loading');
  const [notice, setNotice] = useState<Notice>();
  const { pay, progress } = useCheckout(setNotice);
  const isBusy = progress !== undefined;
  return (
    <>
      <Button mode="contained" disabled={loading || isBusy} contentStyle={styles.button} onPress={pay}>
        {t('next')}
      </Button>
      <OverlayModal isVisible={isBusy} label={progress} />
      <SupportAlert notice={notice} onClose={() => setNotice(undefined)} />
    </>
  );
}

/** Covers the app, and can't be dismissed. */
function OverlayModal({ isVisible, label = '' }: { isVisible: boolean; label?: string }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <CustomModal isVisible style={styles.area}>
      <View style={styles.overlay}>
        <ActivityIndicator size="large" color={colors.primary} />
        <Typography size={18}>{label}</Typography>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: { height: 44, minWidth: 180 },
  area: { margin: 0 },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: colors.background,
  },
}));
