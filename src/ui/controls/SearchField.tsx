import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { Ref } from 'react';
import {
  Pressable,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BareInput } from './BareInput';

interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  value: string;
  onChangeText: (text: string) => void;
  /** Shown as given. */
  placeholder?: string;
  /** What the clear button does in place of changing the text to none. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInputInstance>;
}

/** Takes the text that a list is searched for. */
export function SearchField({
  value,
  onChangeText,
  placeholder,
  onClear,
  style,
  ...inputProps
}: SearchFieldProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <MaterialCommunityIcons name="magnify" size={23} color="grey" />
      <BareInput
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={colors.text_muted}
        accessibilityLabel={placeholder || t('search')}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        {...inputProps}
        style={styles.input}
      />
      {value ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('clear')}
          hitSlop={4}
          onPress={onClear ?? (() => onChangeText(''))}
          style={styles.clear}
        >
          <MaterialCommunityIcons name="close-circle" size={18} color={colors.text_muted} />
        </Pressable>
      ) : null}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingLeft: 10,
    borderRadius: 10,
    backgroundColor: colors.greySearchColor,
  },
  input: { marginLeft: 10 },
  clear: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
}));
