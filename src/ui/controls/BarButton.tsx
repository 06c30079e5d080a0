import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface BarButtonProps {
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  /** For screen readers. */
  label: string;
  onPress: () => void;
}

/** An icon to press in an `AppBar`. */
export function BarButton({ icon, label, onPress }: BarButtonProps) {
  const { colors } = useAppTheme();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <MaterialCommunityIcons name={icon} size={25} color={colors.text} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
