/*
 * Draws one option as a pressable row with an icon and a text. Whether the kind of filter allows
 * several choices decides both the icon and the role told to screen readers; the parent works out
 * whether the row is selected and handles the press.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface FilterOptionRowProps {
  label: string;
  isMulti: boolean;
  selected: boolean;
  onPress: () => void;
}

export function FilterOptionRow({ label, isMulti, selected, onPress }: FilterOptionRowProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // Translation keys are in lower case, so "Zone A" is looked up as "zone a"; the capitals are put
  // on after the lookup.
  const text = toUpperCase(t(label.toLowerCase()));
  // Used for single choices only. With several choices the tick is drawn in either state, and its
  // colour tells whether it is set.
  const radio = selected ? 'radiobox-marked' : 'radiobox-blank';
  return (
    <TouchableRipple
      accessibilityRole={isMulti ? 'checkbox' : 'radio'}
      accessibilityLabel={text}
      aria-checked={selected}
      onPress={onPress}
      style={styles.row}
    >
      <>
        <MaterialCommunityIcons
          name={isMulti ? 'check' : radio}
          size={20}
          color={selected ? colors.primary : colors.lightgrey}
        />
        <Typography
          semiBold={selected}
          size={14}
          color={selected ? 'primary' : 'text'}
          numberOfLines={2}
          style={styles.label}
        >
          {text}
        </Typography>
      </>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  label: { flex: 1 },
});
