import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type StyleProp, TextInput, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface SearchFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Shown as given. */
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** Takes the text that a list is searched for. */
export function SearchField({ value, onChangeText, placeholder, style }: SearchFieldProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <MaterialCommunityIcons name="magnify" size={23} color="grey" />
      <TextInput
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={colors.text_muted}
        accessibilityLabel={placeholder || t('search')}
        autoCorrect={false}
        style={styles.input}
      />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingLeft: 10,
    borderRadius: 10,
    backgroundColor: colors.greySearchColor,
  },
  input: {
    flex: 1,
    height: '100%',
    marginLeft: 10,
    fontFamily: fonts.regular.fontFamily,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
