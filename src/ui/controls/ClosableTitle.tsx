import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /** Shown as given. */
  title: string;
  /** There is no button without it. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The large title of a dialog or sheet, with the button that closes it. */
export function ClosableTitle({ title, onClose, style }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <View style={[styles.row, style]}>
      <Typography semiBold size={20} role="heading" style={styles.title}>
        {title}
      </Typography>
      {onClose && (
        <IconButton
          icon="close"
          iconColor={colors.muted_text}
          accessibilityLabel={t('close')}
          onPress={onClose}
          style={styles.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingVertical: 7 },
  close: { margin: 0 },
});
