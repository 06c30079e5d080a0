/*
 * Draws one rounded chip with a text and a close button. It holds no state: the label comes from
 * the parent, is translated here only on request, and a press on the button calls back to the
 * parent, which takes the filter away.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { toChipText } from '../getChips';

interface FilterChipProps {
  label: string;
  translatable?: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A choice that narrows a list, with the button that takes it back. */
export function FilterChip({ label, translatable = false, onClose, style }: FilterChipProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  // Labels from getChips have been through toChipText already and may end in a count such as " +
  // 2", so they are passed without translatable; a raw label needs it.
  const text = translatable ? toChipText(label, t) : label;
  return (
    <View style={[styles.chip, style]}>
      <Typography semiBold size={14} color="primary" numberOfLines={1} style={styles.label}>
        {text}
      </Typography>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('remove')} ${text}`}
        hitSlop={8}
        onPress={onClose}
        style={styles.close}
      >
        <MaterialCommunityIcons name="close-circle" size={18} color={colors.primary} />
      </Pressable>
    </View>
  );
}

/**
 * The label shrinks and the button has a fixed width, so a long name is cut at 260 while the
 * button stays whole.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: 260,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.primary,
    backgroundColor: colors.primarySuperLight,
  },
  label: { flexShrink: 1 },
  close: { width: 32, height: 30, alignItems: 'center', justifyContent: 'center' },
}));
