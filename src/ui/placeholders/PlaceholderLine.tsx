import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface PlaceholderLineProps {
  width?: DimensionValue;
  height?: number;
  /** A pill or, as wide as high, a circle. */
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A grey bar where a text or picture will stand; it belongs inside a `Placeholder`. */
export function PlaceholderLine({ width = '100%', height = 12, round = false, style }: PlaceholderLineProps) {
  const { colors } = useAppTheme();
  const borderRadius = round ? height / 2 : 4;
  return <View style={[{ width, height, borderRadius, backgroundColor: colors.border_color }, style]} />;
}
