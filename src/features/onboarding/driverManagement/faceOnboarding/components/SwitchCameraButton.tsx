/*
 * Draws a round, half-transparent button with a flip icon in the bottom right corner of its
 * parent. Which camera comes next is left to onPress.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  /**
   * Applied after the button's own style, so it can override the absolute position as well as the
   * look.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function SwitchCameraButton({ onPress, disabled = false, containerStyle }: Props) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Switch camera"
      disabled={disabled}
      onPress={onPress}
      style={[styles.container, containerStyle]}
    >
      <MaterialCommunityIcons name="camera-flip" size={30} style={styles.icon} />
    </TouchableOpacity>
  );
}

/**
 * The position is absolute, so the button lies over the camera picture and takes no room in the
 * layout.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  container: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    padding: 10,
    borderRadius: 50,
    backgroundColor: hexToRgbA(colors.colorBlack, 0.3),
  },
  icon: { color: colors.background },
}));
