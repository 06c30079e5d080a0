import { StyleSheet } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const HEIGHT = 33;

interface ChipWithCountProps {
  /** A translation key. */
  label: string;
  /** Null for a chip that only narrows. */
  count?: number | string | null;
  isSelected: boolean;
  /** Of the selected chip, in place of the primary colour. */
  customColor?: string;
  /** Of the text while the chip isn't selected. */
  unselectedColor?: ColorRole;
  toUpper?: boolean;
  onPress: () => void;
}

/** One of a row of chips that each count a kind of thing and narrow a list to it. */
export function ChipWithCount({
  label,
  count = 0,
  isSelected,
  customColor,
  unselectedColor = 'lightBlack',
  toUpper,
  onPress,
}: ChipWithCountProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const color = customColor ?? colors.primary;
  const look = isSelected
    ? { backgroundColor: hexToRgbA(color, 0.2), borderColor: 'transparent' }
    : { backgroundColor: colors.background, borderColor: colors.border };
  return (
    <TouchableRipple
      borderless
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.chip, look]}
    >
      <Typography
        semiBold
        toUpper={toUpper}
        size={14}
        style={[styles.text, { color: isSelected ? color : colors[unselectedColor] }]}
      >
        {count === null ? t(label) : `${t(label)} ${count}`}
      </Typography>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: HEIGHT / 2,
    borderWidth: 0.5,
  },
  text: { letterSpacing: 0.5 },
});
