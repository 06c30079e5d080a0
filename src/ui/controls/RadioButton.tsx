import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface RadioButtonProps {
  checked?: boolean;
  /** Shown as given, and only together with `onPress`. */
  label?: string;
  /** Without it the button is a bare circle, for rows that are pressed as a whole. */
  onPress?: () => void;
  /** Style of the circle. */
  style?: StyleProp<ViewStyle>;
}

export const RadioButton = memo(function RadioButton({
  checked = false,
  label,
  onPress,
  style,
}: RadioButtonProps) {
  const styles = useStyles(checked);
  const circle = <View style={[styles.circle, style]}>{checked && <View style={styles.dot} />}</View>;
  if (!label || !onPress) return circle;

  return (
    <View style={styles.frame}>
      <TouchableRipple
        accessibilityRole="radio"
        aria-checked={checked}
        accessibilityLabel={label}
        onPress={onPress}
      >
        <View style={styles.row}>
          {circle}
          <Typography size={15}>{label}</Typography>
        </View>
      </TouchableRipple>
    </View>
  );
});

const useStyles = makeThemedStyles(({ colors }) => ({
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: (checked: boolean) => (checked ? colors.primary : colors.text_muted),
    marginRight: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary },
  frame: { borderRadius: 10, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 34, marginVertical: 5, marginHorizontal: 10 },
}));
