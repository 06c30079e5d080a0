import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { CodeScanner } from '@/platform/codeScanner';
import { MODULE_DOWNLOADING } from '@/platform/codeScanner/types';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const RETRY_DELAY = 5000;

interface ScanProps {
  /** Every scan ends here, with a code or without. */
  onClose: () => void;
  onReadCode: (code: string) => void;
}

export const CameraScanner = ({ visible, ...scan }: ScanProps & { visible: boolean }) =>
  visible ? <Scan {...scan} /> : null;

function Scan({ onClose, onReadCode }: ScanProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isDownloading, setDownloading] = useState(false);

  useEffect(() => {
    if (!isDownloading) return;
    const timer = setTimeout(() => setDownloading(false), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [isDownloading]);

  // The camera covers the whole app, also what a tapped push opens.
  useBlurHandler(onClose, true);

  if (isDownloading) {
    return (
      <CustomModal isVisible onBackButtonPress={onClose} onBackdropPress={onClose}>
        <View style={styles.card}>
          <ActivityIndicator size="large" color={colors.primary} />
          <Typography size={16} style={styles.text}>
            {'Loading Code Scanner\nPlease wait'}
          </Typography>
        </View>
      </CustomModal>
    );
  }
  return (
    <CodeScanner
      onRead={(code) => {
        onReadCode(code);
        onClose();
      }}
      onMessage={(message) => (message === MODULE_DOWNLOADING ? setDownloading(true) : onClose())}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { alignSelf: 'center', gap: 16, padding: 28, borderRadius: 10, backgroundColor: colors.white },
  text: { textAlign: 'center' },
}));
