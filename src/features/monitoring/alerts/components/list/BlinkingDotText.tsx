/*
 * Shows a bold text after a round dot that blinks; the text itself stays steady.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useBlinkAnimation } from '@/ui/controls/useBlinkAnimation';
import { Typography } from '@/ui/text/Typography';

interface BlinkingDotTextProps {
  text: string;
  dotColor: string;
  textColor: string;
  /** Of the dot. */
  size?: number;
  fontSize?: number;
}

export function BlinkingDotText({
  text,
  dotColor,
  textColor,
  size = 8,
  fontSize = 13,
}: BlinkingDotTextProps) {
  // Drives the dot's opacity alone. The radius is half the size, so the default of 8 gives a
  // radius of 4 and a circle.
  const opacity = useBlinkAnimation();
  return (
    <View style={styles.row}>
      <Animated.View
        style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: dotColor, opacity }}
      />
      <Typography bold size={fontSize} style={{ color: textColor }}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
