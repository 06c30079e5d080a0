import { StyleSheet } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const HEIGHT = 33;

interface ChipWithCountProps {
  /** A translation key. */
  label: string;
  count?: number | string;
  isSelected: boolean;
  /** Of the selected chip, in place of the primary colour. */
  customColor?: string;
  onPress: () => void;
}

/** One of a row of chips that each count a kind of thing and narrow a list to it. */
export function ChipWithCount({ label, count = 0, isSelected, customColor, onPress }: ChipWithCountProps) {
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
      <Typography semiBold size={14} style={[styles.text, { color: isSelected ? color : colors.lightBlack }]}>
        {`${t(label)} ${count}`}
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
