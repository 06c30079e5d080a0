import { Image } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AppIcon } from './AppIcon';
import { getIconColor, getIconName, getIconSize, type IconSize, isFuelTrimAlert } from './alertIconRules';
import type { AlertRecord } from './alertRecord';
import { getAlgoIcons } from './algoIcons';

interface AlertIconProps {
  data?: AlertRecord | null;
  size?: IconSize;
  style?: StyleProp<ViewStyle>;
}

/** An alert's glyph in a circle, both in the colour that says how serious it is. */
export const AlertIcon = memo(function AlertIcon({ data, size, style }: AlertIconProps) {
  const theme = useAppTheme();
  const name = getIconName(data);
  const pixels = getIconSize(data, size);
  const color = getIconColor(data, theme);
  const image = name && isFuelTrimAlert(data) ? getAlgoIcons()[name] : undefined;

  return (
    <View style={[styles.circle, { backgroundColor: hexToRgbA(color, 0.1) }, style, styles.round]}>
      {image ? (
        <Image source={image} contentFit="contain" style={{ width: pixels, height: pixels }} />
      ) : (
        <AppIcon name={name} size={pixels} color={color} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  round: { borderRadius: 30 },
});
