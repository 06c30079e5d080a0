import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useRaiseInvoiceHandler } from '../hooks/useRaiseInvoiceHandler';
import type { Notice } from './SupportAlert';
import { SupportAlert } from './SupportAlert';

interface Props {
  /** Raises the estimate once by itself, and draws no button. */
  autoRaiseInvoice?: boolean;
  /** The raise has failed, or the automatic one had nothing to raise. */
  onNotRaised?: () => void;
}

export function RaiseInvoiceButton({ autoRaiseInvoice = false, onNotRaised }: Props) {
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const [notice, setNotice] = useState<Notice>();
  const { handleRaiseInvoice, loading, isEmpty } = useRaiseInvoiceHandler((subtitle) => {
    setNotice({ title: 'Failed to raise invoice', subtitle });
    onNotRaised?.();
  });

  // Every raise mails the customer an estimate, so an effect that runs twice mustn't send a second.
  const hasRaised = useRef(false);
  const raiseOnce = useEffectEvent(() => {
    if (hasRaised.current) return;
    hasRaised.current = true;
    if (!handleRaiseInvoice()) onNotRaised?.();
  });
  useEffect(() => {
    if (autoRaiseInvoice) raiseOnce();
  }, [autoRaiseInvoice]);

  const isDimmed = loading || isEmpty;
  return (
    <>
      {!autoRaiseInvoice && (
        <Button
          mode="contained"
          loading={loading}
          buttonColor={colors.background}
          textColor={isDimmed ? colors.disabled : colors.primary}
          style={isDimmed && styles.dimmed}
          contentStyle={styles.content}
          // A tap while the confirmation slides in would clear the estimate that it is about to show.
          onPress={() => navigation.isFocused() && handleRaiseInvoice()}
        >
          Proceed
        </Button>
      )}
      <SupportAlert notice={notice} onClose={() => setNotice(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { height: 44 },
  dimmed: { opacity: 0.8, elevation: 0, boxShadow: 'none' },
});
