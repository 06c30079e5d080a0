import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface CheckBoxProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  size?: 'small' | 'large';
  /** Shown as given; callers translate it. */
  title?: string;
  /** Names a box without a title to screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
}

/** Shows the value that it is given and reports a press; ticking is up to the owner of the value. */
export const CheckBox = memo(function CheckBox({
  value = false,
  onValueChange,
  disabled = false,
  size,
  title,
  accessibilityLabel = title,
  style,
}: CheckBoxProps) {
  const { colors } = useAppTheme();
  const color = disabled ? colors.disabled : value ? colors.primary : colors.text_muted;

  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      activeOpacity={0.2}
      hitSlop={5}
      onPress={() => onValueChange?.(!value)}
      style={styles.row}
    >
      <MaterialCommunityIcons
        name={value ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={size === 'large' ? 28 : 24}
        color={color}
        style={[styles.box, style]}
      />
      {title ? <Typography style={styles.title}>{title}</Typography> : null}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  box: { margin: 5 },
  title: { flexShrink: 1 },
});
