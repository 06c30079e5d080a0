/*
 * Draws one option of a choice between shapes, with an icon above its label. It holds no state:
 * the parent says whether it is selected and is expected to change that in answer to onPress.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  label: string;
  /**
   * Drives the background, the icon and text colours and the checked state told to screen readers,
   * so that these can't disagree.
   */
  isSelected: boolean;
  onPress: () => void;
}

/** One half of the switch between the shapes. */
export function ShapeButton({ icon, label, isSelected, onPress }: Props) {
  const { colors } = useAppTheme();
  return (
    <TouchableRipple
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isSelected}
      style={[styles.half, isSelected && { backgroundColor: colors.primaryShade }]}
      onPress={onPress}
    >
      <View style={styles.content}>
        <MaterialCommunityIcons name={icon} size={25} color={isSelected ? colors.primary : colors.backdrop} />
        <Typography semiBold color={isSelected ? 'primary' : 'muted_text'}>
          {label}
        </Typography>
      </View>
    </TouchableRipple>
  );
}

/**
 * With flex 1, buttons next to each other in a row share its width equally.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: 5 },
});
